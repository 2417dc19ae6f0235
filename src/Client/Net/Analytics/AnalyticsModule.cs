/*
 * Builds one property dictionary per event and sends it on. ReportEvent looks up the event's name
 * and calls EventTrack, which checks the pairs, shortens keys and texts, adds the common
 * properties and passes the result to OnEvent, from where ThinkingModule takes it.
 * AddLatestUserProperties is a separate path: it fills a dictionary that belongs to the caller,
 * for user data instead of events.
 */
namespace ZovFramework;

/// <summary>The one door for reports: names the event, bounds its properties and adds the player's state.</summary>
public sealed partial class AnalyticsModule : AnalyticsKeys
{
    const int LongestKey = 40, LongestText = 50;
    const string OpenApp = "OpenApp";

    public static int OpenAppNumber => Stage.Current.Preferences.GetInt(OpenApp);

    /// <summary>
    /// Each call adds one to the stored count, so calling it twice in one start would count two.
    /// </summary>
    public override void Init() => Stage.Preferences.SetInt(OpenApp, OpenAppNumber + 1);

    public void ReportEvent(EventReport.EventEnum evEnum, string trigger, params object?[] propertyKeyValue)
    {
        // An event without a row is dropped silently.
        if (EventReport.GetData(evEnum) is { } row) EventTrack(row.EventName, trigger, propertyKeyValue);
    }

    public void EventTrack(string eventname, string trigger, params object?[] keyvalue) => EventTrack(eventname, trigger, false, keyvalue);

    /// <param name="debug">Makes no difference: every event goes the same way.</param>
    public void EventTrack(string eventname, string trigger, bool debug, params object?[] keyvalue)
    {
        if (keyvalue.Length % 2 != 0)
        {
            Log.Error("EventKV param num error");
            return;
        }
        var properties = new Dictionary<string, object>();
        // Later pairs win: a repeated key, or two keys alike in their first 40 characters, leave
        // one entry. A key that is not a string throws at the cast.
        for (int i = 0; i < keyvalue.Length; i += 2)
            properties[Cut((string)keyvalue[i]!, LongestKey)] = keyvalue[i + 1] switch
            {
                null => "",
                string text => Cut(text, LongestText),
                var other => PlainValues.Unwrap(other),
            };
        // Added last, so a common property replaces an event's own one of the same key; these
        // values are not shortened.
        AddEventCommonProperties(properties, trigger);
        if (Log.DebugEnabled) Log.Debug($"{eventname} {Json.From(properties)}");
        OnEvent(eventname, properties);
    }

    public void OnEvent(string eventname, Dictionary<string, object> dict) => ThinkingModule.Instance.Track(eventname, dict, true);

    public void AddEventCommonProperties(Dictionary<string, object> properties, string trigger)
    {
        properties[P_C_TRIGGER] = trigger;
        properties[P_C_MAIN_LV] = DataModule.MainLv;
        properties[P_C_TEAM_LV] = DataModule.GetTeamListLvSum();
        properties[P_C_TEAM_STAR] = DataModule.GetTeamStarSum();
        properties[P_C_HERO_COUNT] = DataModule.HeroCount;
        // A gold figure beyond the range of long is held at long.MaxValue instead of overflowing.
        properties[P_C_CURS_GOLD_COUNT] = long.CreateSaturating(DataModule.Gold);
        properties[P_C_CURS_GOLD_TIME] = long.CreateSaturating(DataModule.GoldTime);
        properties[P_C_CURS_DIAMOND_COUNT] = DataModule.Diamond;
        properties[P_C_EQUIP_COUNT] = EquipModule.Instance.CurNum();
        properties[P_C_TEAM_TOP_LEVEL] = HeroModule.Instance.GetTeamTopLevel();
        properties[P_C_TEAM_TOP_STAR] = HeroModule.Instance.GetTeamTopStar();
        properties[P_C_HAVE_MONTH_VIP] = DataModule.SkipAd();
    }

    public void AddLatestUserProperties(Dictionary<string, object> properties)
    {
        properties[P_LATEST_MAIN_LV] = DataModule.MainLv;
        properties[P_LATEST_TEAM_LV] = DataModule.GetTeamListLvSum();
        properties[P_LATEST_TEAM_STAR] = DataModule.GetTeamStarSum();
        properties[P_LATEST_HERO_COUNT] = DataModule.HeroCount;
        // Sent as text, so the figure is not held to the range of long as it is in the common
        // properties.
        properties[P_LATEST_CURS_GOLD_COUNT] = $"{DataModule.Gold}";
        properties[P_LATEST_CUR_GOLD_TIME] = long.CreateSaturating(DataModule.GoldTime);
        properties[P_LATEST_CUR_DIAMOND_COUNT] = $"{DataModule.Diamond}";
        properties[P_LATEST_EQUIP_COUNT] = EquipModule.Instance.CurNum();
    }

    public void SetAccount(int serverID, string accountID)
    {
        AppServicesModule.Instance.SetAccount(serverID, accountID);
        DebugAnalyticsModule.Instance.SetAccount(serverID, accountID);
    }

    /// <summary>Error reports do not leave the game.</summary>
    public void ErrorLog(string title, string error, string detail) { }

    /// <inheritdoc cref="ErrorLog"/>
    public void OnErrorLog(bool serious, string message) { }

    /// <summary>
    /// At a limit of 50, a text of 51 characters loses its last one and a text of exactly 50 stays
    /// whole.
    /// </summary>
    static string Cut(string text, int length) => text.Length > length ? text[..length] : text;
}
