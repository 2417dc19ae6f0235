namespace ZovFramework;

/// <summary>The one door for reports: names the event, bounds its properties and adds the player's state.</summary>
public sealed class AnalyticsModule : AnalyticsKeys
{
    const int LongestKey = 40, LongestText = 50;

    public void ReportEvent(EventReport.EventEnum evEnum, string trigger, params object?[] propertyKeyValue)
    {
        if (EventReport.GetData(evEnum) is { } row) EventTrack(row.EventName, trigger, propertyKeyValue);
    }

    public void EventTrack(string eventname, string trigger, params object?[] keyvalue)
    {
        if (keyvalue.Length % 2 != 0)
        {
            Log.Error("EventKV param num error");
            return;
        }
        var properties = new Dictionary<string, object>();
        for (int i = 0; i < keyvalue.Length; i += 2)
            properties[Cut((string)keyvalue[i]!, LongestKey)] = keyvalue[i + 1] switch { null => "", string text => Cut(text, LongestText), var other => other };
        AddEventCommonProperties(properties, trigger);
        OnEvent(eventname, properties);
    }

    public void OnEvent(string eventname, Dictionary<string, object> dict) => ThinkingModule.Instance.Track(eventname, dict, true);

    public void AddEventCommonProperties(Dictionary<string, object> properties, string trigger)
    {
        properties[P_C_TRIGGER] = trigger;
    }

    public void AddLatestUserProperties(Dictionary<string, object> properties)
    {
    }

    /// <summary>Error reports do not leave the game.</summary>
    public void ErrorLog(string title, string error, string detail) { }

    /// <inheritdoc cref="ErrorLog"/>
    public void OnErrorLog(bool serious, string message) { }

    static string Cut(string text, int length) => text.Length > length ? text[..length] : text;
}
