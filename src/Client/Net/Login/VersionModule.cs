namespace ZovFramework;

/// <summary>
/// The version check of the login. It asks no server, so there is neither an update nor an urgent notice unless someone fills them in.
/// </summary>
public sealed class VersionModule : Module<VersionModule>
{
    public bool Inited, Error, HaveRead;
    public string UrgentNotice = "";

    string verjson = "";

    public bool HaveNotice => !string.IsNullOrEmpty(UrgentNotice);
    public string VerJson => verjson;

    public void LoadVersion()
    {
        ServerModule.Instance.InitUrl();
        Inited = true;
        UrgentNotice = "";
        verjson = "";
        LoginProcessModule.Instance.StateDone();
    }
}

/// <summary>What a server answers to a version check.</summary>
public sealed class UpdateInfo
{
    public Groups? groups;
    public int update;
}

public sealed class Groups
{
    public string? button_test;
}
