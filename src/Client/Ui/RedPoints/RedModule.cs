namespace ZovGame;

/// <summary>Counts what waits for the player. Counters have dotted paths, and a path sums all that begin with it.</summary>
public sealed class RedModule : Module<RedModule>
{
    static readonly Dictionary<string, Func<int>> dict = [];

    static RedModule() => Boot.Resetting += dict.Clear;

    protected override void WhenDestroyed() => dict.Clear();

    public static void Regist(string path, Func<int> counter) => dict[path] = counter;

    public static void UnRegist(string path) => dict.Remove(path);

    /// <summary>Refreshes the dots on this path and on its prefixes.</summary>
    public static void Announce(string path) => NoticeTool.Broadcast(NoticeEnum.UPDATE_REDPOINT, path);

    public bool Contains(string path) => dict.ContainsKey(path);

    // Over a copy: a counter may be the first to ask for a module, which then registers its own.
    public int GetRedNum(string path) => Under(path).Sum(entry => entry.Value());

    static KeyValuePair<string, Func<int>>[] Under(string prefix) => [.. dict.Where(entry => entry.Key.StartsWith(prefix, StringComparison.Ordinal))];
}
