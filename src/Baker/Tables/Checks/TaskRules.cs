/*
 * Checks the tasks of the day and week with their chests, the achievements and their milestones,
 * the count tasks and the seven days of the check-in. Much of it asks whether a target can be
 * reached at all: Task compares it with the tries that the counters allow, Achievements with the
 * levels, heroes and points that other tables offer. Several rules go by fixed ids, so rows can't
 * be added or renumbered in the tables without changing the code here.
 */
using ZovGame;

namespace Baker.Tables.Checks;

/// <summary>Daily and weekly tasks, achievements, count tasks and the check-in.</summary>
sealed class TaskRules(Content content) : RewardRules(content)
{
    /// <summary>Four evenings get anybody through the list of a week, also if he begins in the middle of it.</summary>
    const int DaysForAWeek = 4;

    /// <summary>The counters of the tries that these take.</summary>
    static readonly Dictionary<TaskKind, int> Tries = new()
    {
        [TaskKind.EggChallenge] = ConfigInGame.EggTaskTime,
        [TaskKind.BossChallenge] = ConfigInGame.GoldTaskTime,
        [TaskKind.LadderChallenge] = ConfigInGame.DiamondTaskTime,
        [TaskKind.Errand] = ConfigInGame.DisTaskTime,
    };

    protected override void Check()
    {
        Numbered<DailyTask>(atLeast: 39, atMost: 39);
        Each<DailyTask>(Task);
        // Chests must ask for more from one to the next, but just within their type: the first of
        // type 4 starts afresh after the last of type 3.
        Neighbours<DailyTask>((above, chest) =>
        {
            if (chest.TaskType >= 3 && chest.TaskType == above.TaskType) AtLeast(chest.TaskProgress, above.TaskProgress + 1);
        });
        Achievements();
        CountTasks();
        Numbered<CheckinData>(first: 0, atLeast: 7, atMost: 7);
        Each<CheckinData>(day =>
        {
            Text(day.Info);
            SureDrop(day.DropID);
        });
    }

    void Task(DailyTask task)
    {
        // The id alone fixes the type: 1 to 15 are tasks of type 1, 16 to 30 of type 2, 31 to 34
        // and 35 to 39 the two rows of chests.
        Is(task.TaskType.Value, task.TaskID switch { <= 15 => 1, <= 30 => 2, <= 34 => 3, _ => 4 });
        Positive(task.TaskProgress);
        Final(task.PropType);
        Positive(task.PropsNum);
        if (task.TaskType >= 3)
        {
            Expect(task.PropType == Diamonds, "a chest is always drawn with diamonds");
            Expect(task.TaskProgress <= 12, "of the fifteen tasks two need advertisements and one a floor that is left, and no chest may wait for those");
        }
        // With a MaxCount of 3 a task of type 1 may ask for 3, one of another type for 3 * 4 = 12.
        // Kinds that are not in Tries have no such limit.
        if (Tries.TryGetValue(task.Kind, out int counter))
            Expect(task.TaskProgress <= Get<EverydayCountData>(counter).MaxCount * (task.TaskType == 1 ? 1 : DaysForAWeek), "there are fewer tries");
        Text(task.MultilingualDescription, room: 44);
        Expect(English(task.MultilingualDescription).Contains("{0}"), "the text must show the target as {0}");
    }

    void Achievements()
    {
        // Numbers with commas between them, such as "5,10,20". Nine digits at most keep each below
        // 2147483647, the largest that int.Parse takes.
        const string numbers = "[0-9]{1,9}(,[0-9]{1,9})*";
        Numbered<AchievementTask>(atLeast: 7, atMost: 7);
        Each<AchievementTask>(achievement =>
        {
            Text(achievement.MultilingualDescription);
            Shaped(achievement.TaskProgress, numbers);
            Shaped(achievement.GemsNum, numbers);
            Shaped(achievement.AchievementNum, numbers);
            Expect(Rises(List(achievement.TaskProgress)), "must rise");
            // The three lists run in parallel: each target has its gems and its points at the same
            // place.
            Length(List(achievement.GemsNum), List(achievement.TaskProgress).Length);
            Length(List(achievement.AchievementNum), List(achievement.TaskProgress).Length);
        });
        // It counts the levels behind the player, and he never leaves the last.
        Named<AchievementTask>([1], wins =>
            Expect(List(wins.TaskProgress)[^1] < Count<FloorFightData>(), "asks for more main levels than can be left behind"));

        // Star-ups use heroes up: whoever goes on with them has little more than one of each.
        Named<AchievementTask>([3], owned => Expect(List(owned.TaskProgress)[^1] <= Heroes.Count(), "asks for more heroes than there are"));

        Numbered<AchievementAccumulation>(atLeast: 20, atMost: 20);
        Neighbours<AchievementAccumulation>((above, milestone) => AtLeast(milestone.need, above.need + 1));
        // The needs rise from row to row, so the last is the greatest and stands for all the
        // others. It is held against the points of all steps of all achievements.
        Last<AchievementAccumulation>(milestone =>
            Expect(milestone.need <= Rows<AchievementTask>().Sum(achievement => List(achievement.AchievementNum).Sum()),
                "all achievements together give less"));
        Each<AchievementAccumulation>(milestone =>
        {
            Final(milestone.PropType);
            Positive(milestone.PropsNum);
            Text(milestone.TitleDescription, room: 30);
        });
    }

    /// <summary>
    /// Turns "5,10,20" into three numbers. int.Parse throws on an empty or odd part, so the cell
    /// must have the shape that Achievements asks for.
    /// </summary>
    static int[] List(string cell) => [.. cell.Split(',').Select(int.Parse)];

    void CountTasks()
    {
        // Task 2 differs from 1, 3 and 4: it does not add by itself and has two steps instead of
        // one.
        Named<CountTaskData>([1, 2, 3, 4], task =>
        {
            Is(task.AutoAdd.Value, task.ID != 2);
            Length(task.DropCountNums, task.ID == 2 ? 2 : 1);
        });
        // Task 1 leads on to 2, and 2 to itself, so it repeats. The limits are joined to one
        // string so that their number and order are compared too.
        Named<CountTaskData>([1, 2], task =>
        {
            Is(task.AfterTaskID.Value, 2);
            Is(string.Join('|', Plain(task.LimitIndexs)), task.ID == 1 ? "11" : "10|11");
        });
        Named<CountTaskData>([3], guarantee => Expect(Plain(guarantee.DropIDs) is [0], "must be 0: the player's pick grants the hero"));
        Each<CountTaskData>(task =>
        {
            for (int step = 0; step < task.DropIDs.Length; step++) MayReward(task.DropIDs[step]);
            MayLink<EverydayCountData>(task.LimitIndexs);
            MayLink<CountTaskData>(task.AfterTaskID);
            Length(task.DropIDs, task.DropCountNums.Length);
            // The last step is also the full count: with steps at 10 and 30 it must be 30.
            Is(task.FullCount, task.DropCountNums[^1]);
        });
    }
}
