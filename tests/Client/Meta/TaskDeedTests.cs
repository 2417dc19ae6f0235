/*
 * Follows tasks and achievements from their rows in the task window to the pages they lead to,
 * then carries out the deeds and reads the counters. A test opens a tab with Open, uses Press on a
 * row, compares Place with the page expected, lets Do act there and reads the outcome through
 * Moved. Do casts InFront to the page that Press should have reached, so no change of page may
 * come between them. The tests share the field game, which the constructor sets to the level40
 * game and Do replaces when a deed needs a relaunch.
 */
namespace Client.Tests;

/// <summary>Every task is followed through its key "Go" to its deed, and the deed is done.</summary>
public sealed class TaskDeedTests : TaskTest
{
    /// <summary>
    /// A weekly task has the ID of its daily twin plus Weekly, so daily task 10 goes with weekly
    /// task 25.
    /// </summary>
    const int Weekly = 15, LastTask = 15, Tin = 2101, FineParcel = 43002, Sword = 41011;

    public TaskDeedTests() => game = Game.Home("level40");

    /// <summary>The newest sheet or paper, else the page.</summary>
    static ZovFrame InFront => ZovFrameManager.Instance!.Listed.LastOrDefault(frame => frame is Popup or HeroDetailFrame or EquipCollisionFrame)
        ?? ZovFrameManager.Instance.FFrame!;

    /// <summary>
    /// Both kinds of draw live in LotteryFrame, so the frame's name alone could not tell the wrong
    /// tab from the right one.
    /// </summary>
    static string Place => InFront is LotteryFrame page ? page.EquipTog.IsOn ? "gear draw" : "hero draw" : $"{InFront.FrameEnum}";

    [Fact]
    public void ATaskThatIsDoneAtHomeLightsItsPointThereAndMidnightPutsItOut()
    {
        var dot = ((HomeUI)ZovFrameManager.Instance!.FFrame!).DailyDot;
        Assert.False(dot.Enabled);

        while (!TaskRules.AnyClaimable) GameController.CountDeed(TaskKind.LevelUp);
        game.Settle();
        Assert.True(dot.Enabled);

        // The one deed after midnight begins the new day and is too little to complete a task, so
        // yesterday's unclaimed reward no longer lights the point.
        PassMidnight();
        GameController.CountDeed(TaskKind.LevelUp);
        game.Settle();
        Assert.False(dot.Enabled);
    }

    [Fact]
    public void TheirPointGoesOutAlsoWhenAStageIsPaidAfterTheWindowWasClosed()
    {
        // With the achievements marked as done and the points exactly at the need of stage 1, that
        // stage is what lights the point.
        Some.Change(() =>
        {
            foreach (int id in AchievementTask.GetKeys()) DataModule.SetTaskAchievementTaskData(id, new() { ID = id, isDnoe = true });
            DataModule.Achieve = AchievementAccumulation.Get(1).need;
        });
        var window = game.Open<Dailytasks>(FrameEnum.Dailytasks);
        Tap(window.ac);
        var dot = ((HomeUI)ZovFrameManager.Instance!.FFrame!).DailyDot;
        Assert.True(dot.Enabled);
        // Holding the events lets the window close between the tap on the stage and its payment.
        // If release came before BackBtn, the window would still be there to put the point out
        // itself.
        var release = EventModule.Instance.Hold();
        Tap(window.AchPointList[0].Key);
        Tap(window.BackBtn);

        release();
        CloseRewards();

        Assert.False(dot.Enabled);
    }

    /// <param name="tasks">Every daily task that moves, with its amount; the weekly ones must move alike.</param>
    [Theory]
    [InlineData(1, "HomeUI", "1:1", "1:1")]
    [InlineData(2, "SpTaskTree", "2:1", "2:1")]
    [InlineData(3, "SpTaskDragon", "3:1", "2:1")]
    [InlineData(4, "SpTaskTower", "4:1", "2:1")]
    [InlineData(5, "DustTaskUI", "5:1", "2:1")]
    [InlineData(6, "DisPatchUI", "6:1", "2:1")]
    [InlineData(7, "hero draw", "7:10", "")]
    [InlineData(8, "HeroDetailFrame", "8:1", "")]
    [InlineData(9, "HeroStarUpUI", "9:1", "")]
    [InlineData(10, "gear draw", "10:10", "4:10")]
    [InlineData(11, "EquipCollisionFrame", "11:1", "")]
    [InlineData(12, "HomeUI", "12:1 15:1", "")]
    [InlineData(13, "HomeUI", "13:1", "")]
    [InlineData(14, "BagFrame", "10:4 14:4", "4:4")]
    [InlineData(15, "HomeUI", "15:1", "")]
    public void GoLeadsToTheDeedAndTheDeedCountsForTheDayTheWeekAndItsAchievement(int task, string place, string tasks, string achievements)
    {
        // The diamonds are there for the ten draws of tasks 7 and 10.
        Some.Change(() => (DataModule.Diamond, DataModule.Battery) = (50_000, 0));
        Open(TaskEnum.Week);
        // The weekly key is only followed, its deed left undone; going home again gives the daily
        // key the same starting point.
        Press(task + Weekly);
        Assert.Equal(place, Place);
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(1);
        Open();
        Press(task);
        Assert.Equal(place, Place);

        Do(task);
        game.Run(1);
        Reopen();

        // Whole strings are compared, so a counter that moves without cause fails too. Three tins
        // and one parcel make 4 for task 14, and also 4 for task 10 and achievement 4, while the
        // ad of task 12 counts for task 15 as well.
        Assert.Equal((tasks, tasks, achievements), (Moved(TaskEnum.Daily), Moved(TaskEnum.Week, Weekly), Moved(TaskEnum.Ach)));
    }

    [Theory]
    [InlineData(1, "HomeUI")]
    [InlineData(2, "ExploreUI")]
    [InlineData(3, "hero draw")]
    [InlineData(4, "gear draw")]
    [InlineData(5, "HomeUI")]
    [InlineData(6, "EquipCollisionFrame")]
    [InlineData(7, "ExploreUI")]
    public void GoLeadsFromAnAchievementToItsPlace(int achievement, string place)
    {
        // A need out of reach keeps the achievement incomplete, so its key leads to a place
        // instead of claiming.
        Planted.Row(AchievementTask.Get(achievement), row => row.TaskProgress = "9999");
        Open(TaskEnum.Ach);
        Press(achievement);

        Assert.Equal(place, Place);
    }

    [Theory]
    [InlineData(0, 0, false, false)]
    [InlineData(0, 1, true, false)]
    [InlineData(1, 1, true, false)]
    [InlineData(2, 1, true, true)]
    public void NoTaskAsksForMoreFloorsThanTheTowersHaveLeft(int left, int won, bool today, bool thisWeek)
    {
        const int Day = 5, Week = 20;
        Planted.Row(DailyTask.Get(Day), task => task.TaskProgress = 1);
        Planted.Row(DailyTask.Get(Week), task => task.TaskProgress = 3);
        // The fire tower is left floors short of its top, the others have none to give. A task is
        // listed while its need minus won is no more than left: with 1 left and 1 won, the day
        // needs 1 - 1 = 0 and stays, but the week needs 3 - 1 = 2 and is missing until 2 are left.
        Some.Change(() =>
        {
            foreach (var tower in Tower.All) DataModule.SetSpTaskLv(tower.Type, DustFightData.GetNum() - (tower == Tower.Fire ? left : 0));
            foreach (int task in (int[])[Day, Week]) DataModule.SetDailyTaskData(task, new() { ID = task, Value = won });
        });
        game.Settle();

        Open();
        Assert.Equal(today, Tasks.Rows.Any(row => row.TaskID == Day));
        Tap(Tasks.we);
        Assert.Equal(thisWeek, Tasks.Rows.Any(row => row.TaskID == Week));
    }

    [Fact]
    public void WhatThePlayerHasIsMeasuredWhenTheAchievementsOpen()
    {
        // Read before the new hero joins, because the heroes of the level40 game count too.
        int heroes = DataModule.HeroCount;
        Some.Hero(level: 33);
        Some.Change(() =>
        {
            DataModule.EquipTreeLv = 3;
            DataModule.SetSpTaskLv(ConfigInGame.TaskType.Task_Dust, 7);
            DataModule.SetSpTaskLv(ConfigInGame.TaskType.Water_Dust, 2);
        });
        game.Run(1);
        Open(TaskEnum.Ach);
        Reopen();

        // No deed is counted here; the figures come from the player's state. The 7 and 2 floors of
        // two towers add up to 9 for achievement 7, and the 39 comes from the level40 game.
        Assert.Equal($"1:39 3:{heroes + 1} 5:33 6:3 7:9", Moved(TaskEnum.Ach));
    }

    [Theory]
    [InlineData(2, 5, "unlock_egg_info")]
    [InlineData(3, 3, "unlock_gold_info")]
    [InlineData(4, 4, "unlock_diamond_info")]
    [InlineData(5, 8, "unlock_dust_info")]
    [InlineData(6, 6, "unlock_dispatch_info")]
    public void ATaskOfALockedPageStandsBehindTheOthersAndOnlySaysWhenItOpens(int task, int page, string tip)
    {
        // A player who stands exactly at UnlockLevel still finds the page locked.
        Some.Change(() => DataModule.MainLv = SpTaskUIData.Get(page).UnlockLevel);
        Open();
        // Y grows upwards, so the smaller middle lies lower in the list. Sorted by ID alone, task
        // 15 would come after tasks 2 to 6 and this would fail.
        Assert.True(Row(task).Node.Area!.Middle.Y < Row(LastTask).Node.Area!.Middle.Y);
        Press(task);

        Assert.Equal([tip], game.Said);
        game.Answer();
        Assert.Equal("HomeUI", Place);
    }

    [Fact]
    public void GoFindsAHeroToLevelWhenTheFirstPlaceOfTheTeamIsEmpty()
    {
        var hero = Some.Hero(creature: 6015);
        Some.Team(null, null, hero);
        Open();
        Press(8);
        Do(8);

        // Level 2 shows that the page opened by the key belonged to this hero, though two empty
        // places come before him.
        Assert.Equal(2, DataModule.GetHeroData(hero.id)!.l);
    }

    /// <summary>
    /// Gives "id:value" pairs in the order of TaskRules.Tasks and leaves out those still at zero.
    /// The offset turns weekly IDs into daily ones: task 25 at 10, with offset 15, reads "10:10".
    /// </summary>
    static string Moved(TaskEnum tab, int offset = 0) => string.Join(' ', TaskRules.Tasks(tab)
        .Select(id => (Id: id - offset, TaskRules.Progress(tab, id).Value)).Where(task => task.Value > 0).Select(task => $"{task.Id}:{task.Value}"));

    /// <summary>
    /// Cases 9, 11, 14 and 15 call the game's actions directly; the others go through a page or
    /// window. The Settle at the end serves them all, before the counters are read.
    /// </summary>
    void Do(int task)
    {
        switch (task)
        {
            case 1: Win(Home.FightBtn); break;
            case 2 or 3 or 4: Win(((ChallengePage)InFront).FightBtn); break;
            // Single also demands that exactly one floor can be fought.
            case 5: Win(((DustTaskUI)InFront).Floors.Single(floor => floor.Btn.Live).Btn); break;
            case 6: SendErrand(((DisPatchUI)InFront).Notes[0]); break;
            case 7: Tap(((LotteryFrame)InFront).LotteryHero.tenbtn); break;
            case 8: Tap(((HeroDetailFrame)InFront).UpGradeBtn); break;
            case 9: StarUp(); break;
            case 10: Tap(((LotteryFrame)InFront).LotteryEquip.tenbtn); break;
            case 11:
                Some.Items(44001, 1000);
                EquipActions.Upgrade(Sword, DataModule.GetEquip(Sword) + 1);
                break;
            case 12:
                ZovFrame.ShowFrame(FrameEnum.MachineAdTips);
                game.Run(0.7f);
                Tap(game.Window<MachineAdTips>().okbtn);
                // The deed is complete only when the ad has been counted, so this waits for the
                // counter and not for a fixed time.
                game.RunUntil(() => DataModule.AdNum == 1);
                break;
            case 13:
                // The relaunch returns another game object; it must replace the field, or the
                // later steps would address the old one.
                game = game.Relaunch(TimeSpan.FromHours(5)).LetHarvestCome().Arrive();
                game.Run(3);
                Tap(game.Window<OfflineHarvestFrame>().getbtn);
                break;
            case 14:
                Some.Items(Tin, 3);
                Some.Items(FineParcel, 1);
                BagActions.Open(Tin, 3);
                BagActions.Choose(Sword, FineParcel);
                break;
            case 15: StoreModule.Instance.BuyItem(StoreData.All.First(row => row.CostType == StoreModule.AD_TAG).storeIndex); break;
        }
        game.Settle();
    }

    void SendErrand(DispatchItem note)
    {
        // One hero of one star, of whatever element or occupation, now satisfies the errand, so
        // the single hero made below is enough.
        Planted.Row(DisPatchData.Get(note.TaskID), errand =>
        {
            errand.People = 1;
            errand.RequiredStars = 1;
            errand.RequiredElement = [];
            errand.RequiredOccupation = [];
        });
        Some.Hero(star: 6);
        Tap(note.SelectBtn);
        Tap(note.SendBtn);
    }

    static void StarUp() => StarUpActions.StarUp(Some.Hero().id, [Some.Hero().id, Some.Hero().id]);

    void Win(Button fight)
    {
        game.SetOut(() => game.Tap(fight));
        game.Win();
    }
}
