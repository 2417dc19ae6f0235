namespace ZovGame;

/// <summary>The asset through which the logo scene learns what kind of build it starts.</summary>
public sealed record GameSettingScript(bool GM, int VersionCodeInBuild)
{
    public const string Path = "GameSettings/GameSettings";
}
