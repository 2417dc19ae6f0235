using ZovGame;

/// <summary>By TaskType: 1 a daily task, 2 a weekly one, 3 and 4 their point chests.</summary>
public sealed class DailyTask : Row<int, DailyTask>
{
    /// <summary>A weekly task counts the deed of the daily one whose id is this much lower.</summary>
    public const int WeeklyOffset = 15;

    public int TaskID;
    public Xint TaskType;
    public string TaskDescription;
    public Xint TaskProgress, PropType, PropsNum, Jump;
    public string MultilingualDescription;

    /// <summary>None for a chest.</summary>
    public TaskKind Kind => TaskType.Value switch { 1 => (TaskKind)TaskID, 2 => (TaskKind)(TaskID - WeeklyOffset), _ => 0 };
}

/// <summary>An achievement; targets and rewards are comma lists with one entry a level.</summary>
public sealed class AchievementTask : Row<int, AchievementTask>
{
    public int TaskID;
    public string TaskDescription, TaskProgress, GemsNum, AchievementNum;
    public Xint jump;
    public string MultilingualDescription;
}

/// <summary>A milestone of achievement points.</summary>
public sealed class AchievementAccumulation : Row<int, AchievementAccumulation>
{
    public int AchievementLevel;
    public Xint need;
    public string Title;
    public Xint PropType, PropsNum, PeopleNum, Jump, Show;
    public string TitleDescription;
    public Xint Type;
}

/// <summary>A counter with rewards on the way.</summary>
public sealed class CountTaskData : Row<int, CountTaskData>
{
    public int ID;
    public Xint FullCount;
    public Xint[] DropCountNums, DropIDs, LimitIndexs;
    public Xint AfterTaskID;
    public Xbool AutoAdd;
}

/// <summary>A day of the check-in calendar.</summary>
public sealed class CheckinData : Row<int, CheckinData>
{
    public int CheckinID;
    public string Desc, Info;
    public Xint DropID;
}

/// <summary>How often something may be done in a day.</summary>
public sealed class EverydayCountData : Row<int, EverydayCountData>
{
    public int index;
    public Xint MaxCount;
}
