/*
 * Shows the task window on its tabs and the two packs at several moments. Open writes the progress
 * of the tasks first, then shows the window and turns to the tab. The tip and sliding screens go
 * on from there with a tap. Pack does the same work for the packs, which must be let in before
 * they are shown.
 */
namespace Support;

/// <summary>The task window and the two packs.</summary>
static class TaskScreens
{
    /// <summary>
    /// Throws unless exactly one task window is listed, so use it only after Open.
    /// </summary>
    static Dailytasks Tasks => ZovFrameManager.Instance!.Listed.OfType<Dailytasks>().Single();

    [Screen("tasks")]
    static Game Today(Sitting sitting) => Game.Sit(sitting, () => Open(TaskEnum.Daily, claimed: 7));

    [Screen("tasks-week")]
    static Game Week(Sitting sitting) => Game.Sit(sitting, () => Open(TaskEnum.Week, claimed: 11));

    [Screen("tasks-done")]
    static Game Done(Sitting sitting) => Game.Sit(sitting, () => Open(TaskEnum.Daily, claimed: 15));

    [Screen("tasks-achievements")]
    static Game Achievements(Sitting sitting) => Game.Sit(sitting, () =>
    {
        Some.Change(() =>
        {
            // Set before Open, so that the window is built with these points and the first three
            // achievements already taken.
            DataModule.Achieve = 220;
            DataModule.MainLv = 13;
            for (int stage = 1; stage <= 3; stage++) DataModule.SetAchievementInfo(stage, new() { ID = stage, isDnoe = true });
        });
        Open(TaskEnum.Ach, claimed: 0);
    });

    [Screen("tasks-tip")]
    static Game Tip(Sitting sitting)
    {
        var game = Game.Sit(sitting, () => Open(TaskEnum.Ach, claimed: 0));
        game.Tap(Tasks.AchPointList[3].Key);
        game.Run(0.5f);
        return game;
    }

    [Screen("tasks-sliding")]
    static Game Sliding(Sitting sitting)
    {
        var game = Today(sitting);
        game.Tap(Tasks.Rows.First().ButtonGet);
        game.Run(0.12f);
        return game;
    }

    [Screen("pack-basket")]
    static Game Basket(Sitting sitting) => Pack(sitting, FrameEnum.PromotionsFrame, seconds: 2);

    [Screen("pack-crate")]
    static Game Crate(Sitting sitting) => Pack(sitting, FrameEnum.PromotionsGizmoFrame, seconds: 2);

    /// <summary>
    /// The same basket as in pack-basket, stopped after half a second instead of two.
    /// </summary>
    [Screen("pack-covered")]
    static Game Covered(Sitting sitting) => Pack(sitting, FrameEnum.PromotionsFrame, seconds: 0.5f);

    [Screen("pack-pulled")]
    static Game Pulled(Sitting sitting) => Pack(sitting, FrameEnum.PromotionsGizmoFrame, seconds: 0.92f);

    /// <summary>The last tasks are claimed with the first chest, two more wait, and the others are under way.</summary>
    static void Open(TaskEnum tab, int claimed)
    {
        // The achievements have no daily data to write, so for that tab claimed has no effect.
        if (tab != TaskEnum.Ach) Some.Change(() =>
        {
            // Reversed, so place 0 is the last task in the list.
            foreach (var (place, id) in Enumerable.Reverse(TaskRules.Tasks(tab)).Index())
            {
                int needed = DailyTask.Get(id).TaskProgress;
                // With claimed 7, places 0 to 6 are full and claimed, 7 and 8 are full but not
                // claimed, and from 9 on they are half done. The half is rounded down, so a task
                // that needs 1 stands at 0.
                DataModule.SetDailyTaskData(id, new() { ID = id, Value = place < claimed + 2 ? needed : needed / 2, isDnoe = place < claimed });
            }
            int chest = TaskRules.Chests(tab)[0];
            DataModule.SetDailyTaskData(chest, new() { ID = chest, isDnoe = true });
        });
        ZovFrame.ShowFrame(FrameEnum.Dailytasks);
        // The enum's value is used as the tab's index, so the two orders must stay the same.
        Tasks.Node.GetBelow<Tabs>()!.Index = (int)tab;
    }

    static Game Pack(Sitting sitting, FrameEnum kind, float seconds)
    {
        var game = Game.Sit(sitting).LetPacksCome();
        ZovFrame.ShowFrame(kind);
        game.Run(seconds);
        return game;
    }
}
