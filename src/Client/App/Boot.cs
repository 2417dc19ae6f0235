namespace ZovFramework;

/// <summary>Makes an empty stage the stage of this game. The window, the tests and the pictures all start here.</summary>
public static class Boot
{
    /// <summary>A new game begins in this process. Statics that outlive a restart go back to their first values here.</summary>
    public static event Action? Resetting;

    public static void Prepare(Stage stage)
    {
        Resetting?.Invoke();
        stage.Painter.Layers = Layers.BackToFront;
        stage.Bodies.Ignore(Layers.Bullet, Layers.Bullet);
        stage.Assets.Mount(Baked.Resources);
        stage.Fonts = GameFonts.For(stage.Device.Language);
        stage.Assets.AddFrom(typeof(Boot).Assembly);
    }
}
