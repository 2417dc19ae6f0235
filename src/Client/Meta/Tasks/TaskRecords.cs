namespace ZovGame;

/// <summary>The saved progress of a daily or weekly task.</summary>
public sealed class DailyData
{
    public int ID, Value;
    public bool isDnoe;
}

/// <summary>The saved progress of an achievement, or of a stage of achievement points.</summary>
public sealed class AchievementData
{
    public int ID, AchieveLevel, Value;
    public bool isDnoe;
}

/// <summary>The Unix second at which something was last renewed.</summary>
public sealed class DailyTimeRefresh
{
    public int ID;
    public long Value;
}
