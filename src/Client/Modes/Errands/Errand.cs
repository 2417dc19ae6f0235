namespace ZovGame;

public enum DisType { None, ING, Done }

/// <summary>One of the three slots as the player's document keeps it: "task-start-state-hero/hero".</summary>
public sealed record Errand(int TaskID, long StartTime, DisType State, IReadOnlyList<int> Heroes)
{
    const string Nobody = "0";

    public DisPatchData Task => DisPatchData.Get(TaskID);

    /// <summary>A clock that stepped back lengthens no errand beyond its duration, and ends none.</summary>
    public long SecondsLeft =>
        Math.Max(Task.Time * TimeSpan.SecondsPerMinute - Math.Max(TimeModule.Instance.CurSeverTimeStamp() - StartTime, 0), 0);

    public bool IsOver => State == DisType.ING && SecondsLeft == 0;

    public static Errand Idle(int taskID) => new(taskID, 0, DisType.None, []);

    /// <summary>Null for a slot that is still empty, or whose task the table no longer has.</summary>
    public static Errand? Parse(string entry)
    {
        if (entry.Split('-') is not [var task, var start, var state, var heroes]) return null;
        int taskID = int.Parse(task);
        if (!DisPatchData.GetKeys().Contains(taskID)) return null;
        return new(taskID, long.Parse(start), (DisType)int.Parse(state), heroes == Nobody ? [] : [.. heroes.Split('/').Select(int.Parse)]);
    }

    public override string ToString() => $"{TaskID}-{StartTime}-{(int)State}-{(Heroes.Count == 0 ? Nobody : string.Join('/', Heroes))}";
}
