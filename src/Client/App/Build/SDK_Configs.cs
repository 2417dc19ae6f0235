namespace ZovFramework;

/// <summary>The version and the switches of this build.</summary>
public static class SDK_Configs
{
    /// <summary>The three parts of the game's version, as protected integers store them.</summary>
    public const string a = "MQ==", b = "NQ==", c = "NQ==";
    public const string PublishVersion = "Publish";
    public const bool Tutorial = true;
    public const bool OpenStore = true;

    /// <summary>Shows the debug tools; false until the logo scene has read the <see cref="GameSettingScript"/>.</summary>
    public static bool GM;

    static SDK_Configs() => Boot.Resetting += () => GM = false;
}
