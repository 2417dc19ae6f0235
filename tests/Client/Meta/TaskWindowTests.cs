/*
 * Checks what the task window shows and pays: tasks, chests, achievement levels, the stages of the
 * points track, and the turn of day and week. TaskTest holds the steps for working the window, and
 * TaskWindowTests builds its cases on them. Tests prepare rows with Complete or Planted.Row, act
 * through the window, then compare rows, items and points. Rows belong to the tab that is open, so
 * Open comes before Row and Press. Wait moves the clock, and because the game starts on a
 * Wednesday at noon, the hours given to it decide the weekday.
 */
namespace Client.Tests;

/// <summary>A player with the task window before him.</summary>
public abstract class TaskTest : MetaTest
{
    /// <summary>
    /// Looked up anew at each use, so it follows a window that was closed and opened again.
    /// </summary>
    protected Dailytasks Tasks => game.Window<Dailytasks>();

    /// <summary>
    /// Needs the home page in front, since it taps a key there. The window opens on the daily tab,
    /// which therefore takes no second tap.
    /// </summary>
    protected void Open(TaskEnum tab = TaskEnum.Daily)
    {
        Tap(Home.Daily);
        if (tab != TaskEnum.Daily) Tap(tab == TaskEnum.Week ? Tasks.we : Tasks.ac);
    }

    /// <summary>
    /// Throws when the ID is missing or listed twice, so each use also checks that the row is there
    /// once.
    /// </summary>
    protected DailyItem Row(int id) => Tasks.Rows.Single(row => row.TaskID == id);

    protected void Press(int id)
    {
        // Rows hang at negative Y below the top, and the offset brings the wanted one to the
        // middle of the view: a row at -600 in a scroll 400 high gives 600 - 200 = 400. The frame
        // that follows lets the row move before it is tapped.
        Tasks.PointScroll.Offset = -Row(id).Node.Area!.Anchored.Y - Tasks.PointScroll.Node.Area!.Height / 2;
        game.Frame();
        Tap(Row(id).ButtonGet);
    }
}

public sealed class TaskWindowTests : TaskTest
{
    /// <summary>
    /// FirstChest is a row of the same DailyTask table as the tasks, while SideDeeds and GearDrawn
    /// are IDs of achievements.
    /// </summary>
    const int Screw = 44001, FirstChest = 31, SideDeeds = 2, GearDrawn = 4;

    public TaskWindowTests() => game = Game.Home();

    [Fact]
    public void OneKeyPaysEveryCompleteTaskOfItsTabOnceAndInOneUpload()
    {
        Complete(3, pays: 5);
        Complete(7, pays: 30);
        Complete(12, pays: 200);
        // The weekly twin of task 3. Its 1000 would stand out in the sum if a claim reached beyond
        // its own tab.
        Complete(18, pays: 1000);
        Open();
        // Complete tasks lead the list, ahead of the untouched task 1.
        Assert.Equal([3, 7, 12, 1], Tasks.Rows.Take(4).Select(row => row.TaskID));
        int before = Uploads;
        List<AnalyticsEntry> reports = [];
        AnalyticsService.Sink = reports.Add;

        game.Tap(Row(7).ButtonGet);
        // During a claim a tap throws. Calling BtnOnclick directly goes round the button and tests
        // that the handler does not start a second payment either.
        Assert.ThrowsAny<Exception>(() => game.Tap(Row(3).ButtonGet));
        Row(7).BtnOnclick();
        game.RunUntil(() => game.Shows(FrameEnum.GetItemsFrame));
        // The three rewards are the same item and are merged into one icon.
        Assert.Single(game.Window<GetItemsFrame>().icons);
        CloseRewards();

        Assert.Equal(before + 1, Uploads);
        // The task that was tapped is reported last. The 0.2 agrees with 3 claimed out of 15 daily
        // tasks.
        Assert.Equal(["3 0.2", "12 0.2", "7 0.2"], reports.Where(report => report is { Service: "first", Subject: "e_task_daily_complete" })
            .Select(report => $"{report.Properties!["task_id"]} {report.Properties["task_progress"]}"));
        Assert.Equal([3, 7, 12], Tasks.Rows.TakeLast(3).Select(row => row.TaskID).Order());
        Assert.All(Tasks.Rows.TakeLast(3), row => Assert.False(row.ButtonGet.Interactable));
        Reopen();
        // 5 + 30 + 200 = 235, without the 1000 of the weekly task.
        Assert.Equal(235, DataModule.GetItem(Screw));
        Assert.Equal((3, 0), (TaskRules.Claimed(TaskEnum.Daily), TaskRules.Claimed(TaskEnum.Week)));
    }

    [Fact]
    public void AChestShowsWhatItHoldsUntilEnoughTasksAreClaimedAndThenOpensOnce()
    {
        // The chest needs two claimed tasks and pays 77 diamonds. The tasks pay screws, so the
        // change in diamonds measures the chest alone.
        Planted.Row(DailyTask.Get(FirstChest), row => (row.TaskProgress, row.PropsNum) = (2, 77));
        Complete(1);
        Complete(2);
        Open();
        int diamonds = DataModule.Diamond;

        Tap(Tasks.DailyPointList[0].Key);
        Assert.Equal((true, "x77"), (Tasks.TIp.Active, Tasks.GiftCount.Value));
        Tap(Tasks.CloseAll);
        // Task 2 is paid by the same press, which brings the claimed tasks to the two that the
        // chest needs.
        Press(1);
        CloseRewards();
        Assert.True(Tasks.Dredpoint.Enabled && Home.DailyDot.Enabled);
        Tap(Tasks.DailyPointList[0].Key);
        CloseRewards();
        // The chest is already open, so this tap must pay nothing; the sum at the end would
        // otherwise be 154.
        Tap(Tasks.DailyPointList[0].Key);
        Tap(Tasks.CloseAll);
        Assert.False(Tasks.Dredpoint.Enabled);
        Tap(Tasks.BackBtn);

        Assert.False(Home.DailyDot.Enabled);
        Reopen();
        Assert.Equal(diamonds + 77, DataModule.Diamond);
    }

    [Fact]
    public void AchievementsClimbOneLevelWithEachClaimAndEndAtTheirLast()
    {
        // The rest are put out of reach, because one claim pays whatever is complete on the tab
        // and would disturb the sums.
        foreach (var other in AchievementTask.All) Plant(other.TaskID, needs: "9999", diamonds: "1", points: "1");
        Plant(SideDeeds, needs: "5,10,20", diamonds: "1,2,4", points: "10,20,40");
        Plant(GearDrawn, needs: "3,50", diamonds: "100,200", points: "1,2");
        GameController.CountAchievement(AchievementKind.SideDeeds, 25);
        GameController.CountAchievement(AchievementKind.NewGear, 3);
        Open(TaskEnum.Ach);
        int diamonds = DataModule.Diamond;
        List<(int, int, BtnType)> seen = [];

        // The first claim also pays the gear achievement: 1 + 100 = 101 diamonds and 10 + 1 = 11
        // points. The next two add 2 and 4 diamonds and 20 and 40 points, giving 103 and 31, then
        // 107 and 71.
        for (int claim = 0; claim < 3; claim++)
        {
            Press(SideDeeds);
            CloseRewards();
            seen.Add((DataModule.Diamond - diamonds, DataModule.Achieve, Row(SideDeeds).State));
        }

        Assert.Equal([(101, 11, BtnType.Get), (103, 31, BtnType.Get), (107, 71, BtnType.Done)], seen);
        Assert.Equal("3/50", Row(GearDrawn).CurValue.Value);
        // AchieveLevel counts from zero and stays at the last level, 2, after the final claim.
        // Value keeps the 25 deeds and is not cut to the need of 20.
        Assert.Equivalent(new AchievementData { ID = SideDeeds, AchieveLevel = 2, Value = 25, isDnoe = true },
            DataModule.GetTaskAchievementData(SideDeeds));

        static void Plant(int id, string needs, string diamonds, string points) =>
            Planted.Row(AchievementTask.Get(id), row => (row.TaskProgress, row.GemsNum, row.AchievementNum) = (needs, diamonds, points));
    }

    [Fact]
    public void TheLastAchievementOfTheRoadCanBeClaimedAtItsEnd()
    {
        const int LevelsCleared = 1;
        // A list of needs has one comma fewer than entries, so the count is the zero-based index
        // of the last level: "5,10,20" gives 2.
        int last = AchievementTask.Get(LevelsCleared).TaskProgress.Count(',');
        Some.Change(() =>
        {
            DataModule.MainLv = FloorFightData.GetNum();
            DataModule.SetTaskAchievementTaskData(LevelsCleared, new() { ID = LevelsCleared, AchieveLevel = last, Value = DataModule.MainLv });
        });

        Open(TaskEnum.Ach);

        Assert.Equal(BtnType.Get, Row(LevelsCleared).State);
    }

    [Fact]
    public void AStageShowsItsOwnItemAndPaysADoubleAsMaterial()
    {
        var piece = EquipData.All.First();
        var material = ItemTools.GetDrops(piece.RepeatDropID)[0];
        Planted.Row(AchievementAccumulation.Get(1), row => (row.PropType, row.PropsNum) = (piece.EquipID, 1));
        Planted.Row(AchievementAccumulation.Get(2), row => row.PropType = Screw);
        // Owning the piece beforehand makes the one from stage 1 a double, which is paid as the
        // drop of RepeatDropID. The holding is read only after this, so that it measures the stage
        // alone.
        Some.Piece(piece.EquipID, 1);
        Some.Change(() => DataModule.Achieve = AchievementAccumulation.Get(1).need);
        var before = ItemModule.Held(material.ID);
        Open(TaskEnum.Ach);
        AssertThatNoFigureIsCutAtTheEnd();

        // The points reach just to stage 1, so a tap on stage 2 shows its content without paying.
        Tap(Tasks.AchPointList[1].Key);
        Assert.Same(Dailytasks.PictureOf(Screw), Tasks.GiftPicture.Sprite);
        Tap(Tasks.CloseAll);
        Tap(Tasks.AchPointList[0].Key);
        CloseRewards();
        // A second tap on the claimed stage must leave the material as it is.
        Tap(Tasks.AchPointList[0].Key);

        Reopen();
        Assert.Equal(before + material.Value, ItemModule.Held(material.ID));
    }

    [Fact]
    public void PointsStopAtTheEndOfTheTrackWhichShowsItsTitleAndTheFirstStageThatWaits()
    {
        const int Waiting = 12;
        Some.Change(() =>
        {
            // The points start 200 beyond the end of the track and must be back at TopPoints by
            // the last check. Stages 1 to 11 are claimed, which leaves 12 as the first that waits.
            DataModule.Achieve = TaskRules.TopPoints + 200;
            for (int stage = 1; stage < Waiting; stage++) DataModule.SetAchievementInfo(stage, new() { ID = stage, isDnoe = true });
        });
        Open(TaskEnum.Ach);

        Assert.Equal(LocalModule.Local(AchievementAccumulation.All.Last().TitleDescription), LocalModule.Local(Tasks.AchTitle.Value));
        AssertThatNoFigureIsCutAtTheEnd();
        // Nothing scrolls here beforehand, so the tap relies on the window having brought stage 12
        // into view itself. Stages count from 1, the list from 0.
        Tap(Tasks.AchPointList[Waiting - 1].Key);
        Reopen();
        Assert.Equal((TaskRules.TopPoints, true), (DataModule.Achieve, DataModule.GetAchievementInfo(Waiting)!.isDnoe));
    }

    /// <summary>The game begins on a Wednesday at noon, and is never left.</summary>
    [Theory]
    [InlineData(11, 6, 6)]
    [InlineData(13, 1, 6)]
    [InlineData(85, 1, 1)]
    public void ADeedAfterMidnightCountsForTheNewDayAndOnSundayForTheNewWeek(int hours, int daily, int weekly)
    {
        // From Wednesday noon, 11 hours end at 23:00 the same day and 13 at 01:00 on Thursday,
        // where only the daily count starts again at 1. 85 hours end at 01:00 on Sunday, and the
        // weekly count starts again too.
        Count(5);
        Wait(hours);
        Count(1);
        Reopen();

        Assert.Equal((daily, weekly), (DataModule.GetDailyTaskData(8)!.Value, DataModule.GetDailyTaskData(23)!.Value));

        void Count(int amount)
        {
            GameController.CountDailyTask(8, amount);
            GameController.CountDailyTask(23, amount);
            game.Settle();
        }
    }

    [Fact]
    public void TheWindowTurnsTheDayAndCountsDownToTheSundayOnWhichTheWeekTurns()
    {
        Complete(1);
        Complete(16);
        // Leads to Saturday 18:30, about five and a half hours before both day and week turn.
        Wait(hours: 78.5);
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(1);

        Open();
        Assert.Equal((BtnType.GO, "New tasks in 5 h 29 min"), (Row(1).State, Tasks.DailyTime.Value));
        Tap(Tasks.we);
        Assert.Equal((BtnType.Get, "New tasks in 0 d 5 h"), (Row(16).State, Tasks.DailyTime.Value));
        Tap(Tasks.BackBtn);
        // Now it is Sunday, 00:30: the weekly reward left unclaimed is gone and nearly seven days
        // lie ahead.
        Wait(hours: 6);
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(1);

        Open(TaskEnum.Week);
        Assert.Equal((BtnType.GO, "New tasks in 6 d 23 h"), (Row(16).State, Tasks.DailyTime.Value));
    }

    /// <summary>The red point at home has promised it. A reward of the week has until Sunday.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AfterAMidnightAtHomeTheNewDayWaitsUntilNothingOfTheOldOneIsLeftToClaim(bool openAllNight)
    {
        Complete(1);
        Complete(3, pays: 5);
        Complete(16);
        if (openAllNight) Open();
        PassMidnight();
        if (!openAllNight) Open();
        Assert.Equal((BtnType.Get, "New tasks in 22 h 59 min"), (Row(3).State, Tasks.DailyTime.Value));

        Press(3);
        CloseRewards();

        // Yesterday's tasks 1 and 3 pay 1 + 5 = 6. Only after that does row 1 show the new day
        // with nothing done.
        Assert.Equal(6, DataModule.GetItem(Screw));
        Assert.Equal(("Task055", "0/1"), (((TextEx)Row(1).BtnText).storekey, Row(1).CurValue.Value));
    }

    /// <summary>From a Wednesday to a Thursday.</summary>
    [Theory]
    [InlineData(TaskEnum.Daily)]
    [InlineData(TaskEnum.Week)]
    [InlineData(TaskEnum.Ach)]
    public void AtMidnightAListStaysWhereItWasScrolledTo(TaskEnum tab)
    {
        Complete(16);
        Open(tab);
        Tasks.PointScroll.Offset = 200;

        PassMidnight();
        Assert.Equal(200, Tasks.PointScroll.Offset);

        Tap(Tasks.da);
        // Proves that the day did turn, so the offset was not kept merely because nothing had
        // happened.
        Assert.Equal(DateOnly.FromDateTime(Game.FirstDay.AddDays(1)), DateOnly.FromDateTime(GameController.Instance.LastBegun!.Value));
    }

    [Fact]
    public void AnAchievementThatIsClaimedOnTheStrokeOfMidnightIsPaid()
    {
        GameController.CountAchievement(AchievementKind.SideDeeds, 1000);
        Open(TaskEnum.Ach);
        int points = DataModule.Achieve;
        // Stops a tenth of a second before midnight, so the claim begins on the old day and ends
        // on the new one.
        game.Stage.Clock.Skip(Game.FirstDay.Date.AddDays(1) - game.Stage.Clock.Now - TimeSpan.FromSeconds(0.1));

        game.Tap(Row(SideDeeds).ButtonGet);
        CloseRewards();

        Assert.True(DataModule.Achieve > points);
        Assert.False(Tasks.Claiming);
    }

    [Fact]
    public void AtTheStrokeOfMidnightAWholeDayIsLeft()
    {
        var left = TaskRules.TimeLeft(TaskEnum.Daily, TimeModule.Instance.ReturnCurDateTime());
        // Wait itself runs 1.5 seconds more, so less than 10 seconds remain when the window opens
        // and the later Run(10) crosses midnight.
        Wait((left - TimeSpan.FromSeconds(10)).TotalHours);
        Open();
        Assert.Equal("New tasks in 0 h 0 min", Tasks.DailyTime.Value);

        game.Run(10);

        Assert.Equal("New tasks in 24 h 0 min", Tasks.DailyTime.Value);
    }

    /// <summary>
    /// Counts one more than the task needs, so reaching the need exactly is not what is tested. The
    /// reward becomes screws, to make payments easy to add up.
    /// </summary>
    void Complete(int id, int pays = 1)
    {
        Planted.Row(DailyTask.Get(id), row => (row.PropType, row.PropsNum) = (Screw, pays));
        GameController.CountDailyTask(id, DailyTask.Get(id).TaskProgress + 1);
        game.Settle();
    }

    /// <summary>
    /// The clock jumps in one step, which can bring up the offline harvest; it is hidden so that it
    /// does not cover the page. In all, 1.5 seconds pass beyond the hours given.
    /// </summary>
    void Wait(double hours)
    {
        game.Stage.Clock.Skip(TimeSpan.FromHours(hours));
        game.Run(1);
        ZovFrame.HideFrame(FrameEnum.OfflineHarvestFrame);
        game.Run(0.5f);
    }

    /// <summary>
    /// A picture is cut when its middle lies within half its width of the right end of the track:
    /// with the end at 1000 and a width of 80, a middle at 970 fails and one at 950 passes.
    /// </summary>
    void AssertThatNoFigureIsCutAtTheEnd()
    {
        var track = Tasks.AchScroll.Node.Area!;
        float end = Vector2.Transform(track.Corner + track.Size, track.Node.World).X;
        Assert.DoesNotContain(Tasks.AchPointList, marker => Math.Abs(marker.Picture.Node.Area!.Middle.X - end) < marker.Picture.Node.Area.Width / 2);
    }
}
