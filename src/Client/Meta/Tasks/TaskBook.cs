using static ZovGame.DataModule;

namespace ZovGame;

/// <summary>Writes the records of tasks and achievements, and pays their rewards.</summary>
public static class TaskBook
{
    public static void CreateMissing()
    {
        foreach (int id in DailyTask.GetKeys().Where(id => GetDailyTaskData(id) == null)) SetDailyTaskData(id, new() { ID = id });
        foreach (int id in AchievementTask.GetKeys().Where(id => GetTaskAchievementData(id) == null))
            SetTaskAchievementTaskData(id, new() { ID = id });
        foreach (int id in AchievementAccumulation.GetKeys().Where(id => GetAchievementInfo(id) == null))
            SetAchievementInfo(id, new() { ID = id });
    }

    /// <summary>Sets the achievements that are not counted but read from what the player has.</summary>
    public static void Measure()
    {
        GameController.SetAchievement(AchievementKind.Heroes, GetHeroDataDic().Count);
        GameController.SetAchievement(AchievementKind.MainLevels, MainLv - 1);
        GameController.SetAchievement(AchievementKind.HighestHero, GameController.Instance.GetMaxHeroLv());
        GameController.SetAchievement(AchievementKind.TowerFloors, Tower.AllLevels);
        GameController.SetAchievement(AchievementKind.TreeLevel, EquipTreeLv);
    }

    /// <summary>Marks a task or a chest as claimed; an achievement climbs by one level, or ends at its last.</summary>
    public static void Tick(TaskEnum tab, int id)
    {
        if (tab == TaskEnum.Ach)
        {
            var achievement = GetTaskAchievementData(id) ?? new() { ID = id };
            if (achievement.AchieveLevel + 1 == TaskRules.Levels(id)) achievement.isDnoe = true;
            else achievement.AchieveLevel++;
            SetTaskAchievementTaskData(id, achievement);
        }
        else
        {
            var task = GetDailyTaskData(id) ?? new() { ID = id };
            task.isDnoe = true;
            SetDailyTaskData(id, task);
        }
    }

    /// <summary>Pays these tasks of one tab together, and ticks off what it pays.</summary>
    public static List<ItemObj> Claim(TaskEnum tab, List<int> ids)
    {
        // An achievement pays for the level that the tick leaves behind.
        var rewards = TaskRules.Rewards(tab, ids);
        foreach (int id in ids) Tick(tab, id);
        return ItemModule.Give(rewards);
    }

    /// <summary>Gives nothing for a chest that is not due.</summary>
    public static List<ItemObj> OpenChest(TaskEnum tab, int chest)
    {
        if (!TaskRules.CanOpen(tab, chest)) return [];
        Tick(tab, chest);
        return ItemModule.Give([TaskRules.Reward(DailyTask.Get(chest))]);
    }

    /// <summary>Gives nothing for a stage that is not due.</summary>
    public static List<ItemObj> ClaimStage(AchievementAccumulation stage)
    {
        if (!TaskRules.CanClaim(stage)) return [];
        SetAchievementInfo(stage.AchievementLevel, new() { ID = stage.AchievementLevel, isDnoe = true });
        return ItemModule.Give([TaskRules.Reward(stage)]);
    }
}
