namespace ZovFramework;

/// <summary>What an analytics adapter hears of the account and of errors.</summary>
public interface iAnalytics
{
    void SetAccount(int serverID, string accountID);
    void OnErrorLog(bool serious, string message);
}

/// <summary>The adapter of the app services. It says nothing until <see cref="InitComponents"/> has run.</summary>
public sealed partial class AppServicesModule : Module<AppServicesModule>, iAnalytics
{
    /// <summary>A desktop has no advertising id and no instance id: both stay empty.</summary>
    public string AAID = "", AppServicesID = "";

    AnalyticsService? app;

    public void SetAccount(int serverID, string accountID)
    {
        Log.Debug("3.SetAccount");
        SetUserProperty("u_gid", accountID);
    }

    public void OnErrorLog(bool serious, string message)
    {
        Log.Debug("6.OnEvent");
        app?.Send("crash_log", message);
    }

    void SetUserProperty(string name, string value) =>
        app?.Send($"{UserDataOp.UserSet}", "", new Dictionary<string, object> { [name] = value });
}

/// <summary>An adapter that sends nothing; asked to, it shows an event in the log.</summary>
public sealed partial class DebugAnalyticsModule : Module<DebugAnalyticsModule>, iAnalytics
{
    public void SetAccount(int serverID, string accountID) { }

    public void OnErrorLog(bool serious, string message) { }
}
