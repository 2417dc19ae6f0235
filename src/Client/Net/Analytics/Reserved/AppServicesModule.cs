// Nothing starts the app services, so they send nothing.

using static ZovFramework.AnalyticsService;

namespace ZovFramework;

public sealed partial class AppServicesModule
{
    public static bool InitedAAID, InitedAppServicesID;

    bool isCompInited;

    public static bool Inited => InitedAAID && InitedAppServicesID;

    /// <summary>
    /// Until this has run, app is null and whatever the other methods send through it is dropped.
    /// The flag is set before the send, so a second call returns at once and identify goes out a
    /// single time.
    /// </summary>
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

    /// <summary>
    /// The first argument is used as the name of the user property, such as u_MainLv, and the
    /// second as its value.
    /// </summary>
    public void SetMainlvAccount(string serverID, string MainLV)
    {
        Log.Debug("4.SetMainlvAccount");
        SetUserProperty(serverID, MainLV);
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

    /// <summary>
    /// An int or long becomes a long and a fraction a double, so int 5 is sent as 5L and 0.5f as
    /// the double 0.5. Another type, a bool for instance, is logged as an error and sent as its
    /// text.
    /// </summary>
    static object Typed(object value)
    {
        if (value is string) return value;
        if (value is int or long) return Convert.ToInt64(value);
        if (value is float or double or decimal) return Convert.ToDouble(value);
        Log.Error($"zzz Error Parameter {value.GetType()}");
        return $"{value}";
    }
}
