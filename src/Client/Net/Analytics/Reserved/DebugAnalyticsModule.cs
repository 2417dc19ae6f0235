// The game shows its events with the analytics module alone.

namespace ZovFramework;

public sealed partial class DebugAnalyticsModule
{
    public void OnEvent(string key, Dictionary<string, object> dict, int value) { }

    public void OnEvent(string key, bool debug)
    {
        if (debug) Log.Error(key);
    }

    public void OnEvent(string key, string value, bool debug) => OnEvent($"{key} {value}", debug);
}
