namespace ZovGame;

/// <summary>The three lists of the task window.</summary>
public enum TaskEnum { Daily, Week, Ach }

/// <summary>Not complete, complete, and claimed.</summary>
public enum BtnType { GO, Get, Done }

/// <summary>How far a task or the current level of an achievement has come.</summary>
public readonly record struct TaskProgress(int Value, int Needed, bool Claimed)
{
    public bool Complete => Value >= Needed;
    public BtnType State => Claimed ? BtnType.Done : Complete ? BtnType.Get : BtnType.GO;
}

/// <summary>What tasks, chests, achievements and the stages of achievement points ask and pay, and whether they can be claimed.</summary>
public static class TaskRules
{
    public const int Daily = 1, Weekly = 2, DailyChest = 3, WeeklyChest = 4;
    public const int PointsItem = 3001;

    public static bool AnyClaimable => Enum.GetValues<TaskEnum>().Any(HasReward);

    /// <summary>The points at which the track of achievements ends.</summary>
    public static int TopPoints => AchievementAccumulation.Get(AchievementAccumulation.GetNum()).need;

    /// <summary>How many fights for main levels have been won.</summary>
    public static int LevelsWon => DataModule.GetTaskAchievementData((int)AchievementKind.MainLevels)?.Value ?? 0;

    /// <summary>The stage that gives the player a title; null below the first.</summary>
    public static AchievementAccumulation? ReachedStage =>
        AchievementAccumulation.All.LastOrDefault(stage => DataModule.Achieve >= stage.need);

    public static List<int> Tasks(TaskEnum tab) =>
        tab == TaskEnum.Ach ? [.. AchievementTask.GetKeys()] : OfType(tab == TaskEnum.Daily ? Daily : Weekly).FindAll(CanBeDone);

    public static List<int> Chests(TaskEnum tab) => tab == TaskEnum.Ach ? [] : OfType(tab == TaskEnum.Daily ? DailyChest : WeeklyChest);

    public static TaskProgress Progress(TaskEnum tab, int id)
    {
        if (tab != TaskEnum.Ach)
        {
            var task = DataModule.GetDailyTaskData(id) ?? new();
            return new(task.Value, DailyTask.Get(id).TaskProgress, task.isDnoe);
        }
        var record = DataModule.GetTaskAchievementData(id) ?? new();
        string needs = AchievementTask.Get(id).TaskProgress;
        // A level that a shortened table no longer has counts as the end.
        return new(record.Value, Entry(needs, record.AchieveLevel), record.isDnoe || record.AchieveLevel >= Levels(id));
    }

    public static int Levels(int achievement) => AchievementTask.Get(achievement).TaskProgress.Split(',').Length;

    public static int LevelOf(int achievement) => DataModule.GetTaskAchievementData(achievement)?.AchieveLevel ?? 0;

    public static int Diamonds(int achievement) => Entry(AchievementTask.Get(achievement).GemsNum, LevelOf(achievement));

    public static int Points(int achievement) => Entry(AchievementTask.Get(achievement).AchievementNum, LevelOf(achievement));

    public static ItemObj Reward(DailyTask row) => new(row.PropType, row.PropsNum);

    public static ItemObj Reward(AchievementAccumulation stage) => new(stage.PropType, stage.PropsNum);

    /// <summary>What these tasks of one tab pay together, in their order. The points of all achievements make one stack, the first.</summary>
    public static List<ItemObj> Rewards(TaskEnum tab, List<int> ids) => tab == TaskEnum.Ach
        ? [new(PointsItem, ids.Sum(Points)), .. ids.Select(id => new ItemObj(ItemTools.ID_Diamond, Diamonds(id)))]
        : [.. ids.Select(id => Reward(DailyTask.Get(id)))];

    public static List<int> Claimable(TaskEnum tab) => Tasks(tab).FindAll(id => Progress(tab, id).State == BtnType.Get);

    public static int Claimed(TaskEnum tab) => Tasks(tab).Count(id => Progress(tab, id).Claimed);

    /// <summary>From 0 to 1: the claimed tasks of a period, or the points on their track.</summary>
    public static float Share(TaskEnum tab) =>
        tab == TaskEnum.Ach ? (float)DataModule.Achieve / TopPoints : (float)Claimed(tab) / Tasks(tab).Count;

    public static bool CanOpen(TaskEnum tab, int chest) =>
        !Progress(tab, chest).Claimed && Claimed(tab) >= DailyTask.Get(chest).TaskProgress;

    public static bool CanClaim(AchievementAccumulation stage) => !IsClaimed(stage) && DataModule.Achieve >= stage.need;

    public static bool IsClaimed(AchievementAccumulation stage) => DataModule.GetAchievementInfo(stage.AchievementLevel)?.isDnoe == true;

    public static bool HasReward(TaskEnum tab) => Claimable(tab).Count > 0
        || (tab == TaskEnum.Ach ? AchievementAccumulation.All.Any(CanClaim) : Chests(tab).Any(chest => CanOpen(tab, chest)));

    /// <summary>What can be claimed first and what is claimed last; equals keep their order.</summary>
    public static List<int> Sorted(TaskEnum tab, List<int> ids) =>
    [
        .. ids.OrderBy(id => Progress(tab, id).Claimed)
            .ThenByDescending(id => Progress(tab, id).Complete)
            .ThenBy(id => !Progress(tab, id).Complete && TaskDeeds.Of(tab, id).Locked),
    ];

    /// <summary>Until the next midnight, or for the week until the midnight that begins a Sunday.</summary>
    public static TimeSpan TimeLeft(TaskEnum tab, DateTime now) => now.Date.AddDays(tab == TaskEnum.Daily ? 1 : 7 - (int)now.DayOfWeek) - now;

    /// <summary>A tower's floor is won only once, so its task leaves the list when fewer are left than it still asks for.</summary>
    static bool CanBeDone(int task)
    {
        if (DailyTask.Get(task).Kind != TaskKind.TowerFloor) return true;
        var record = DataModule.GetDailyTaskData(task) ?? new();
        return record.isDnoe || record.Value + Tower.FloorsLeft >= DailyTask.Get(task).TaskProgress;
    }

    static List<int> OfType(int type) => [.. DailyTask.All.Where(row => row.TaskType == type).Select(row => row.TaskID)];

    static int Entry(string list, int level)
    {
        string[] entries = list.Split(',');
        return int.Parse(entries[Math.Min(level, entries.Length - 1)]);
    }
}
