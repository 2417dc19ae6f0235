/*
 * Passes logins, events and user properties to the first analytics service and, through Mirror, a
 * selection of them to the second. InitSDK introduces the game to both and creates the dynamic
 * properties that Track merges into events. Apart from that, contexts keeps the last texts set for
 * a key, which SetProperty writes and GetReportInfo reads; Track does not send them.
 */
using static ZovFramework.AnalyticsService;

namespace ZovFramework;

/// <summary>Hands events and user properties to both analytics services, and remembers for each event who last gave cause for it.</summary>
public sealed class ThinkingModule : Module<ThinkingModule>
{
    const int AppStart = 1, AppEnd = 2, AppInstall = 32;

    readonly Dictionary<string, string[]> contexts = [];
    DynamicProp? dynamic;

    public void InitSDK()
    {
        First.Send("identify", Fingerprint.Of(ZovExtern.DeviceBundleID()));
        First.Send("calibrate", TD.NtpServer);
        First.Send("auto_track", $"{AppStart | AppEnd | AppInstall}");
        dynamic = new();
        Second.Send("attribution", Fingerprint.Of(ZovExtern.DeviceBundleID()));
    }

    public void Login(string param_gid)
    {
        First.Send("login", param_gid);
        Mirror("login", param_gid);
    }

    public void Track(string event_name, Dictionary<string, object>? properties, bool roi)
    {
        // The event's own properties overwrite dynamic ones of the same key. The second service
        // gets a copy without the dynamic ones; before InitSDK there are none.
        var all = dynamic?.GetDynamicSuperProperties() ?? [];
        foreach (var (key, value) in properties ?? []) all[key] = value;
        First.Send("track", event_name, all.Count > 0 ? all : null);
        if (roi) Mirror("track", event_name, new(properties ?? []));
    }

    public void UserData(UserDataOp op, Dictionary<string, object> properties)
    {
        if (op == UserDataOp.UserUnset) First.Send($"{op}", string.Join(',', properties.Keys));
        else First.Send($"{op}", "", properties);

        // The second service hears of UserAdd under the name UserSet; UserUnset and UserAppend do
        // not reach it.
        if (op is UserDataOp.UserSet or UserDataOp.UserAdd) Mirror($"{UserDataOp.UserSet}", "", properties);
        if (op is UserDataOp.UserSetOnce) Mirror($"{op}", "", properties);
    }

    public void UserSetData()
    {
        if (!CoreDataModule.DataInited) return;
        var properties = new Dictionary<string, object>();
        AnalyticsModule.Instance.AddLatestUserProperties(properties);
        UserData(UserDataOp.UserSet, properties);
    }

    public void SetProperty(EventReport.EventEnum eventEnum, params string[] strParam) =>
        SetProperty(GetKeyByEventAndProp(eventEnum), strParam);

    public void SetProperty(string key, params string[] strParam) => contexts[key] = strParam;

    public string[]? GetReportInfo(EventReport.EventEnum eventEnum) => GetReportInfo(GetKeyByEventAndProp(eventEnum));

    public string[]? GetReportInfo(string key) => contexts.GetValueOrDefault(key);

    /// <summary>
    /// Falls back to the enum member's name when the event has no row. An event named a with the
    /// property b gives a_b.
    /// </summary>
    public string GetKeyByEventAndProp(EventReport.EventEnum evEnum, params string[] propNames) =>
        string.Join('_', [EventReport.GetData(evEnum)?.EventName ?? $"{evEnum}", .. propNames]);

    /// <summary>
    /// Only the second service is shielded: its exception becomes a warning, while one from the
    /// first reaches the caller.
    /// </summary>
    static void Mirror(string operation, string subject, Dictionary<string, object>? properties = null)
    {
        try { Second.Send(operation, subject, properties); }
        catch (Exception error) { Log.Warning($"The second analytics service failed: {error.Message}"); }
    }
}

/// <summary>
/// The member names are sent as operation names, so renaming one changes the output.
/// </summary>
public enum UserDataOp { UserSet, UserSetOnce, UserAdd, UserUnset, UserAppend }

/// <summary>
/// Properties that the first service adds to every event when it is sent; the hub's common ones leave nothing for it to add.
/// </summary>
public sealed class DynamicProp
{
    /// <summary>
    /// Gives a new dictionary for each call, because Track writes the event's properties into it.
    /// </summary>
    public Dictionary<string, object> GetDynamicSuperProperties() => [];
}
