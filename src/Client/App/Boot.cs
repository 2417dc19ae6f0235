namespace ZovFramework;

/// <summary>Makes an empty stage the stage of this game. The window, the tests and the pictures all start here.</summary>
public static class Boot
{
    public static void Prepare(Stage stage)
    {
        stage.Painter.Layers = Layers.BackToFront;
        stage.Bodies.Ignore(Layers.Bullet, Layers.Bullet);
        stage.Assets.AddFrom(typeof(Boot).Assembly);
    }
}
