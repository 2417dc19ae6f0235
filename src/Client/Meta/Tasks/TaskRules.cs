namespace ZovGame;

/// <summary>Whether a task, a chest, an achievement or a stage of achievement points has a reward to claim.</summary>
public static class TaskRules
{
    const int Daily = 1, Weekly = 2;

    public static bool AnyClaimable => DailyTask.All.Any(CanClaim) || AchievementTask.All.Any(CanClaim)
        || AchievementAccumulation.All.Any(CanClaim);

    public static bool CanClaim(DailyTask task) => DataModule.GetDailyTaskData(task.TaskID) is { isDnoe: false } record
        && (record.Value >= task.TaskProgress || ChestCounts(record.ID) is { } type && Claimed(type) >= task.TaskProgress);

    public static bool CanClaim(AchievementTask task) => DataModule.GetTaskAchievementData(task.TaskID) is { isDnoe: false } record
        && task.TaskProgress.Split(',').ElementAtOrDefault(record.AchieveLevel) is { } needed && record.Value >= long.Parse(needed);

    public static bool CanClaim(AchievementAccumulation stage) =>
        DataModule.GetAchievementInfo(stage.AchievementLevel) is { isDnoe: false } && DataModule.Achieve >= stage.need;

    /// <summary>The type of the tasks that fill a chest; null for what is no chest.</summary>
    static int? ChestCounts(int id) => id switch { >= 31 and <= 34 => Daily, >= 35 and <= 39 => Weekly, _ => null };

    static int Claimed(int type) => DailyTask.All.Count(task =>
        task.TaskType == type && DataModule.GetDailyTaskData(task.TaskID) is { isDnoe: true });
}
