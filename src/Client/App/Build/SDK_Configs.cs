namespace ZovFramework;

/// <summary>The version of this build, and whether it is a developer's.</summary>
public static partial class SDK_Configs
{
    /// <summary>The three parts of the game's version, as protected integers store them.</summary>
    public const string a = "MQ==", b = "NQ==", c = "NQ==";
    public const string PublishVersion = "Publish";

    /// <summary>Shows the debug tools; false until the logo scene has read the <see cref="GameSettingScript"/>.</summary>
    public static bool GM;

    static SDK_Configs() => Boot.Resetting += () => GM = false;
}
