namespace ZovFramework;

/// <summary>Makes an empty stage the stage of this game. The window, the tests and the pictures all start here.</summary>
public static class Boot
{
    /// <summary>A new game begins in this process. Statics that outlive a restart go back to their first values here.</summary>
    public static event Action? Resetting;

    public static void Prepare(Stage stage)
    {
        Resetting?.Invoke();
        Settings.Current = Settings.Read(AppContext.BaseDirectory, stage.Device.DataFolder);
        Introduce(stage.Device);
        stage.Painter.Layers = Layers.BackToFront;
        stage.Bodies.Ignore(Layers.Bullet, Layers.Bullet);
        stage.Bodies.Ignore(Layers.Creature, Layers.Creature);
        stage.Assets.Mount(Baked.Resources);
        stage.Fonts = GameFonts.For(LocalModule.OfDevice);
        stage.Assets.Add(GameSettingScript.Path, new GameSettingScript(Settings.Current.GM, Settings.Current.VersionCode));
        stage.Assets.Add(ColorTools.GrayMaterial, Look.Grey);
        Art.Register(stage);
        FightLooks.Register(stage.Assets);
        FrameClips.Register(stage.Assets);
        IconClips.Register(stage.Assets);
        PreBattleFrame.Register(stage.Assets);
        LuckyDrawFrame.Register(stage.Assets);
        stage.Assets.AddFrom(typeof(Boot).Assembly);
        TableFiles.Shared.Source = DataTools.TableBytes;
        TableFiles.Shared.LogError = Log.Error;
    }

    static void Introduce(Device device)
    {
        device.AppName = "Gildwerk";
        device.Package = "game.gildwerk";
        device.Version = CommonTools.GetGameVersion();
        device.Build = typeof(Boot).Module.ModuleVersionId.ToString("N");
        device.ShippedFolder = Baked.Folder;
    }
}
