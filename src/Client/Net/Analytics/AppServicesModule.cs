using static ZovFramework.AnalyticsService;

namespace ZovFramework;

/// <summary>What an analytics adapter hears of the account and of errors.</summary>
public interface iAnalytics
{
    void SetAccount(int serverID, string accountID);
    void OnErrorLog(bool serious, string message);
}

/// <summary>The adapter of the app services. It says nothing until <see cref="InitComponents"/> has run.</summary>
public sealed class AppServicesModule : Module<AppServicesModule>, iAnalytics
{
    public static bool InitedAAID, InitedAppServicesID;

    /// <summary>A desktop has no advertising id and no instance id: both stay empty.</summary>
    public string AAID = "", AppServicesID = "";

    AnalyticsService? app;
    bool isCompInited;

    public static bool Inited => InitedAAID && InitedAppServicesID;

    public void InitComponents()
    {
        if (isCompInited) return;
        isCompInited = true;
        app = App;
        app.Send("identify", Fingerprint.Of(ZovExtern.DeviceBundleID()), new Dictionary<string, object>
        {
            ["u_mcc"] = ZovExtern.MCC(),
            ["u_mnc"] = ZovExtern.MNC(),
            ["u_os_country"] = ZovExtern.OSCOUNTRY(),
            ["u_os_lang"] = ZovExtern.OSLANG(),
            ["u_signature_md5"] = Stage.Device.Build,
            ["channel"] = ChannelConfigs.ChannelSign,
        });
    }

    public void SetAccount(int serverID, string accountID)
    {
        Log.Debug("3.SetAccount");
        SetUserProperty("u_gid", accountID);
    }

    public void SetMainlvAccount(string serverID, string MainLV)
    {
        Log.Debug("4.SetMainlvAccount");
        SetUserProperty(serverID, MainLV);
    }

    public void OnErrorLog(bool serious, string message)
    {
        Log.Debug("6.OnEvent");
        app?.Send("crash_log", message);
    }

    public void OnEvent(string key, Dictionary<string, object> dict, bool debug)
    {
        Log.Debug("5.OnEvent");
        if (app == null) return;
        if (debug) Log.Error($"{key} {string.Join(' ', dict.Select(pair => $"{pair.Key}:{pair.Value}"))}");
        app.Send("track", key, dict.ToDictionary(pair => pair.Key, pair => Typed(pair.Value)));
    }

    /// <summary>All that the local service depends on is a place to write to.</summary>
    public void CheckDependencies(Action<bool> callback)
    {
        if (Sink == null) Log.Warning("The app services are not available: analytics is switched off.");
        callback(Sink != null);
    }

    void SetUserProperty(string name, string value) =>
        app?.Send($"{UserDataOp.UserSet}", "", new Dictionary<string, object> { [name] = value });

    static object Typed(object value)
    {
        if (value is string) return value;
        if (value is int or long) return Convert.ToInt64(value);
        if (value is float or double or decimal) return Convert.ToDouble(value);
        Log.Error($"zzz Error Parameter {value.GetType()}");
        return $"{value}";
    }
}

/// <summary>An adapter that sends nothing; asked to, it shows an event in the log.</summary>
public sealed class DebugAnalyticsModule : Module<DebugAnalyticsModule>, iAnalytics
{
    public void SetAccount(int serverID, string accountID) { }

    public void OnErrorLog(bool serious, string message) { }

    public void OnEvent(string key, Dictionary<string, object> dict, int value) { }

    public void OnEvent(string key, bool debug)
    {
        if (debug) Log.Error(key);
    }

    public void OnEvent(string key, string value, bool debug) => OnEvent($"{key} {value}", debug);
}
