namespace ZovGame;

// Counts what the player does for tasks and achievements, and begins the tasks anew each day and each Sunday.
public sealed partial class GameController
{
    const int RefreshRecord = 666;

    DateTime Today => ConvertIntDateTime(TimeModule.Instance.CurSeverTimeStamp());
    bool DayHasBegun => LastBegun?.Date == Today.Date;

    /// <summary>When the tasks were begun anew.</summary>
    public DateTime? LastBegun => DataModule.GetDailyTime(RefreshRecord) is { } record ? ConvertIntDateTime(record.Value) : null;

    public static bool IsSameWeek(DateTime dt1, DateTime dt2) => SundayOf(dt1) == SundayOf(dt2);

    /// <summary>The date and time on this device of a server time stamp.</summary>
    public DateTime ConvertIntDateTime(double utc) => Stage.Device.Local(DateTime.UnixEpoch.AddSeconds(utc));

    /// <summary>Called whenever the home window opens, and before a deed is counted.</summary>
    public void SetDailyTime()
    {
        if (DayHasBegun) return;
        EventModule.Instance.InOneUpload(() =>
        {
            // While this one waited, another may have begun the day, and deeds may have counted for it.
            if (!DayHasBegun) BeginDay();
        });
    }

    /// <summary>For the task window. Home may be open since yesterday, and its red point has promised what a new day would wipe.</summary>
    public void SetDailyTimeUnlessOwed()
    {
        bool weekEnds = LastBegun is { } last && !IsSameWeek(last, Today);
        if (!TaskRules.HasReward(TaskEnum.Daily) && !(weekEnds && TaskRules.HasReward(TaskEnum.Week))) SetDailyTime();
    }

    /// <summary>Counts a deed for its task of the day and for that of the week.</summary>
    public static void CountDeed(TaskKind kind, int times = 1) => EventModule.Instance.InOneUpload(() =>
    {
        CountDailyTask((int)kind, times);
        CountDailyTask((int)kind + DailyTask.WeeklyOffset, times);
    });

    public static void CountDailyTask(int id, int amount = 1) => NoticeTool.Broadcast(NoticeEnum.UPDATE_DAILYTASK, id, amount);

    public void UpdateDailyTask(object[] objects)
    {
        if (objects.Length == 0) return;
        int id = (int)objects[0];
        int amount = (int)objects[1];
        EventModule.Instance.InOneUpload(() =>
        {
            // Else a deed after midnight would count for yesterday, and be wiped with it.
            SetDailyTime();
            var task = DataModule.GetDailyTaskData(id) ?? new() { ID = id };
            task.Value += amount;
            DataModule.SetDailyTaskData(id, task);
        });
    }

    public static void CountAchievement(AchievementKind kind, int amount = 1) =>
        NoticeTool.Broadcast(NoticeEnum.UPDATE_ACHIEVEMENTTASK, (int)kind, amount);

    public static void SetAchievement(AchievementKind kind, int value) =>
        NoticeTool.Broadcast(NoticeEnum.UPDATE_ACHIEVEMENTTASK, (int)kind, value, true);

    public void UpdateAcvhievementTask(object[] objects)
    {
        if (objects.Length == 0) return;
        int id = (int)objects[0];
        int amount = (int)objects[1];
        bool replaces = objects.Length == 3;
        EventModule.Instance.InOneUpload(() =>
        {
            var achievement = DataModule.GetTaskAchievementData(id);
            int before = achievement?.Value ?? 0, value = replaces ? amount : before + amount;
            if (achievement != null && value == before) return;
            achievement ??= new() { ID = id };
            achievement.Value = value;
            DataModule.SetTaskAchievementTaskData(id, achievement);
        });
    }

    /// <summary>Whether a reward of the growth fund can be claimed.</summary>
    public bool CheckFundRedPoint()
    {
        int level = Tower.AllLevels;
        for (int id = 1; id <= FundFrameData.GetNum() && DataModule.GetFundDataInfo(id) is { } step; id++)
            if (level >= FundFrameData.Get(id).NeedLevel && (!step.Free || (DataModule.GrowthFundPay == 1 && !step.Pay))) return true;
        return false;
    }

    /// <summary>0 without heroes.</summary>
    public int GetMaxHeroLv() => DataModule.GetHeroDataDic().Values.Select(hero => hero.l).DefaultIfEmpty().Max();

    void BeginDay()
    {
        if (LastBegun is { } last)
        {
            if (!IsSameWeek(last, Today))
            {
                Log.Debug("刷新每周任务");
                Reset(TaskRules.Weekly, TaskRules.WeeklyChest);
            }
            Reset(TaskRules.Daily, TaskRules.DailyChest);
        }
        DataModule.SetDailyTimeData(RefreshRecord, new() { ID = RefreshRecord, Value = TimeModule.Instance.CurSeverTimeStamp() });
    }

    static DateTime SundayOf(DateTime day) => day.Date.AddDays(-(int)day.DayOfWeek);

    static void Reset(params int[] types)
    {
        foreach (var task in DailyTask.All.Where(task => types.Contains(task.TaskType)))
            DataModule.SetDailyTaskData(task.TaskID, new() { ID = task.TaskID });
    }
}
