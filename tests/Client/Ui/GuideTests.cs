/*
 * Checks the tutorial: which step is due, the darkness with a hole around the step's target, the
 * pointing finger, the skip button and what is saved. Guided.Reach brings the guide to a step,
 * Mark hangs up a button with a LogicTag for it, and after some frames the overlay finds that tag
 * and darkens the rest. Show does all this and makes sure that it is dark. Tests then tap, wait,
 * open dialogs or reopen the game, and read Dark, Finger, Guide and the collected analytics
 * reports.
 */
namespace Client.Tests;

public sealed class GuideTests : IDisposable
{
    // Steps of windows that these tests never open, so that theirs is the only marker.
    const int Lineup = 9, LeaveHero = 13, LeaveCard = 19;

    readonly List<AnalyticsEntry> reports = [];
    Game game = Game.Start();

    /// <summary>
    /// The field initialisers run before this body, so reports made while the game starts are not
    /// collected.
    /// </summary>
    public GuideTests() => AnalyticsService.Sink = reports.Add;

    static LogicModule Guide => LogicModule.Instance;
    ZovMaskManager Overlay => game.Stage.Scene.GetBelow<ZovMaskManager>()!;
    /// <summary>
    /// A finger that exists but is hidden counts as none, so tests can wait for null or not null.
    /// </summary>
    GuideFinger? Finger => Overlay.Node.GetBelow<GuideFinger>() is { Live: true } finger ? finger : null;
    bool Dark => Overlay.mask.Live;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A row gives the level, the steps done, the step asked for and whether it is due. Fight is
    /// due at level 5 after 97, 99 and 4, but no longer after 94, nor at level 6. The ids -1 and
    /// 777 are never due here.
    /// </summary>
    [Theory]
    [InlineData(1, new int[0], GuideStep.Start, true)]
    [InlineData(1, new[] { 0 }, GuideStep.Start, false)]
    [InlineData(1, new[] { 0, 1 }, GuideStep.SecondTouch, true)]
    [InlineData(1, new[] { 0, 1, 2 }, GuideStep.SecondTouch, false)]
    [InlineData(5, new[] { 97, 99, 4 }, GuideStep.Fight, true)]
    [InlineData(5, new[] { 97, 99, 4, 94 }, GuideStep.Fight, false)]
    [InlineData(6, new[] { 97, 99, 4 }, GuideStep.Fight, false)]
    [InlineData(1, new int[0], -1, false)]
    [InlineData(1, new[] { 777 }, 777, false)]
    public void AStepIsDueByItsFlagsUntilTheGuideIsOver(int level, int[] done, int step, bool due)
    {
        Guided.Reach(GuideStep.Start);
        Some.Change(() => DataModule.MainLv = level);

        foreach (int id in done) Guide.Active(id);

        Assert.Equal(due, Guide.IsPrepared(step));
    }

    [Fact]
    public void OnlyStepsThatStoreOutliveTheGame()
    {
        Guided.Reach(LeaveCard);
        Guide.Active(GuideStep.PageUnlocked);
        Guide.Active(LeaveCard);
        Assert.False(Guide.CheckLogicPrep(LeaveCard));

        // The end of LeaveCard is forgotten, so it is prepared again, while NewPage, prepared by
        // PageUnlocked, still is.
        game = game.Reopen();

        Assert.True(Guide.CheckLogicPrep(GuideStep.NewPage));
        Assert.True(Guide.CheckLogicPrep(LeaveCard));
    }

    [Theory]
    [InlineData(ExplorePages.Boss)]
    [InlineData(ExplorePages.Errands)]
    public void TheGuideNamesTheSideModeThatHasJustOpened(int page)
    {
        var row = SpTaskUIData.Get(page);
        Guided.Reach(GuideStep.NewPage);
        Some.Change(() => DataModule.MainLv = row.UnlockLevel + 1);

        game.RunUntil(() => Finger != null);
        game.Frame();

        Assert.Contains(LocalModule.Local(row.Title), Finger!.Words.Value);
    }

    [Fact]
    public void TheShopIsNotDarkenedForAKeyThatLiesBelowIt()
    {
        Guided.Reach(GuideStep.NewPage);
        Some.Change(() => DataModule.MainLv = SpTaskUIData.Get(ExplorePages.Boss).UnlockLevel + 1);
        var shop = ZovFrame.ShowFrame_v2<StoreFrame>(FrameEnum.StoreFrame)!;
        // The key lies below the shop, so the screen must stay bright however long the shop is
        // open. Hiding the shop lets the same step begin.
        game.Run(5);
        Assert.False(Dark);

        shop.Hide();
        game.RunUntil(() => Dark);
    }

    /// <summary>Who taps "Fight!" in the frame in which the hint at a new page begins is in the line-up when it shows.</summary>
    [Fact]
    public void NoPageIsDarkenedForAKeyThatHasLeftWithTheLastOne()
    {
        // The target goes while its step is still due. The darkness must lift within a frame, or
        // it would block the screen with no hole to tap.
        Show(Lineup).Node.DestroyNow();
        game.Frame();
        Assert.False(Dark);

        Mark(Lineup);
        game.Frame();
        Assert.True(Dark);
    }

    [Fact]
    public void ATapInTheHoleReachesTheWidgetFirstAndThenCompletesTheStepOnce()
    {
        var key = Show(Lineup);
        bool? dueAtClick = null;
        // Read inside the click itself: true proves that the step was still due when the button
        // reacted, null would mean that no click came.
        key.Clicked += () => dueAtClick = Guide.IsPrepared(Lineup);

        game.Tap(key);
        game.Run(0.1f);

        Assert.True(dueAtClick);
        Assert.False(Guide.IsPrepared(Lineup) || Dark || Overlay.skipbtn.Live);
        Assert.Equal([Lineup], Reported("e_guide_completed"));
    }

    [Theory]
    [InlineData(540, 960, 0.5f)]
    [InlineData(400, 900, 400 / 1080f)]
    [InlineData(1600, 900, 900 / 1920f)]
    public void TheHoleEndsAtTheTargetsEdgeAlsoAfterAResize(int width, int height, float scale)
    {
        // The target is first laid out at full size, so the second resize has to move an existing
        // hole. The scale is the smaller of width / 1080 and height / 1920: for 400 by 900 that is
        // 0.37 and not 0.47.
        game.Stage.Resize(new(1080, 1920));
        var key = Show(Lineup, At.Bottom(120, 500, 300));
        game.Stage.Resize(new(width, height));
        game.Run(0.1f);
        var middle = game.Middle(key.Node);
        var half = key.Node.Area!.Size / 2 * scale;

        // Two pixels beyond the side and the lower or upper edge the mask takes the tap and the
        // step stays due.
        foreach (var beside in (Vector2[])[new(half.X + 2, 0), new(0, -half.Y - 2)])
        {
            Assert.Same(Overlay.mask, game.Stage.Pointer.Hit(middle + beside));
            TapAt(middle + beside);
        }
        Assert.True(Guide.IsPrepared(Lineup));

        // Two pixels inside the corner is enough to complete the step, so the hole reaches into
        // its corners.
        TapAt(middle + half - new Vector2(2));
        Assert.False(Guide.IsPrepared(Lineup));
    }

    [Fact]
    public void TheDarknessIsDrawnAroundTheTargetAndNotOnIt()
    {
        game.Stage.Resize(new(270, 480));
        var key = Show(Lineup, At.Centre(400, 400, -200, -400));
        new Node("white", At.Fill(), new RoundFill()) { Parent = key.Node.Parent };
        game.Run(2);

        using var pixels = game.Pixels();

        // At a quarter of full size the target spans 35 to 135 across and 290 to 390 down, so this
        // point lies in it. The next two lie where the hole would be if it were flipped vertically
        // or sideways.
        Assert.Equal(255, pixels.GetPixel(55, 310).Green);
        Assert.InRange(pixels.GetPixel(55, 110).Green, 60, 120);
        Assert.InRange(pixels.GetPixel(215, 340).Green, 60, 120);
    }

    [Fact]
    public void ATargetInTheWorldIsFollowedThroughTheCamera()
    {
        game.Stage.Resize(new(540, 960));
        Guided.Reach(Lineup);
        var thing = new Node("thing", At.Centre(1.5f, 1.5f), new LogicTag { LogicID = Lineup, iscamerapos = true }) { Parent = game.Stage.Scene };
        game.Run(0.5f);
        // Places the thing so that it appears at pixel (200, 300), the point the taps below are
        // measured from.
        thing.WorldPosition = game.Stage.Camera!.World(new(200, 300), 0);
        game.Stage.Camera.Enabled = false;
        game.Run(0.1f);

        // Forty pixels to the side miss, yet 35 by 35 along the diagonal, almost 50 away, hit: the
        // hole is a square, not a circle.
        TapAt(new(200 + 40, 300));
        Assert.True(Guide.IsPrepared(Lineup));
        TapAt(new(200 + 35, 300 - 35));
        Assert.False(Guide.IsPrepared(Lineup));
    }

    [Fact]
    public void AtHomeTheGuideLeadsFromTheMachineToTheFight()
    {
        // The game from the field initialiser is closed before another takes its place, as Dispose
        // closes only the one held last.
        game.Dispose();
        game = Game.Home();
        Guided.Reach(GuideStep.Machine);
        game.Run(1);
        var hole = Overlay.mask.touchRect;
        var button = game.Stage.Scene.GetBelow<Machine>()!.button.Node;

        // Just inside two opposite corners the tap must still find the machine's button, so the
        // hole is not larger than its target there.
        foreach (var corner in (Vector2[])[hole.Corner, -hole.Corner])
            Assert.Same(button, game.Stage.Pointer.Hit(Vector2.Transform(corner * 0.98f, hole.Node.World))?.Node);
        TapAt(hole.Middle);

        Assert.Equal(GuideStep.Fight, Overlay.logicID);
        Assert.Equal(0, Vector2.Distance(hole.Middle, game.Middle(game.Stage.Scene.GetBelow<HomeUI>()!.FightBtn.Node)), 0.5);
    }

    [Fact]
    public void TheFirstGoldIsSeenToFlyBeforeTheNextStepDarkensTheScreen()
    {
        game.Dispose();
        game = Game.Home();
        game.Stage.Resize(new(270, 480));
        Guided.Reach(GuideStep.Machine);
        game.Run(1);
        int dark = Meadow();

        TapAt(Overlay.mask.touchRect.Middle);
        game.Run(1);
        Assert.Equal(GuideStep.Fight, Overlay.logicID);
        // One second after the tap the next step is already current, but the meadow must still be
        // at least twice as bright as in the dark. A second later it has darkened again.
        Assert.InRange(Meadow(), 2 * dark, 255);
        game.Run(1);
        Assert.InRange(Meadow(), dark - 5, dark + 5);

        int Meadow()
        {
            using var pixels = game.Pixels();
            return pixels.GetPixel(30, 235).Green;
        }
    }

    [Fact]
    public void TheHoleClosesInFromFiveTimesTheLastTarget()
    {
        game.Tap(Show(Lineup, At.Centre(200, 50)));
        game.Run(0.1f);
        Guided.Reach(LeaveHero);
        Mark(LeaveHero, At.Centre(100, 100));

        game.Frame();
        // The hole for taps has its final size at once. The visible one starts at 5 x 200 by 5 x
        // 50, which is 1000 by 250, and covers a tenth of the way to 100 by 100 in the first
        // frame: 910 by 235.
        Assert.Equal((new Vector2(100), new Vector2(910, 235)), (Overlay.mask.touchRect.Size, Vector2.Round(Overlay.mask.lightRect.Size)));
        game.Run(2);
        Assert.Equal(100.95, Overlay.mask.lightRect.Width, 0.01);
    }

    [Fact]
    public void ADelayedMarkerWaitsInGameTimeAndStartsOverWhenItsStepLapses()
    {
        Guided.Reach(Lineup);
        Mark(Lineup).Node.Get<LogicTag>()!.delay = 2;
        // Makes the step lapse during its wait, so that the two seconds must begin anew when it is
        // reached again.
        Guide.Active(GuideStep.FightLoaded);
        game.Frame();
        Guided.Reach(Lineup);

        game.Run(1.9f);
        // The paused second must not count: 1.9 + 1 would already exceed the delay of 2, while 1.9
        // + 0.15 passes it only after the pause.
        AppControlModule.Instance.PauseAll(true);
        game.Run(1);
        Assert.False(Dark);
        AppControlModule.Instance.PauseAll(false);
        game.Run(0.15f);
        Assert.True(Dark);
    }

    [Fact]
    public void AMarkerThatOnlyShowsLetsTapsThroughWithoutEndingItsStep()
    {
        var (key, clicks) = (Show(Lineup), 0);
        // Without canactive the click still reaches the button, but the step does not end, so both
        // taps count and the darkness stays.
        key.Node.Get<LogicTag>()!.canactive = false;
        key.Clicked += () => clicks++;

        game.Tap(key);
        game.Tap(key);
        game.Run(0.1f);

        Assert.Equal((2, true), (clicks, Dark));
    }

    [Fact]
    public void TheFingerComesAfterAWaitEvenInAPauseAndTheTapEndsThePause()
    {
        var key = PauseForTheSpecialSkill();
        // Game time stands still here, so the finger's wait, between 0.7 and 0.9 seconds, must run
        // on real time.
        game.Run(0.7f);
        Assert.Null(Finger);
        game.Run(0.2f);
        Assert.Equal(LocalModule.Local("ui_guide_7"), Finger?.Words.Value);
        Assert.False(Overlay.skipbtn.Live);

        game.Tap(key);
        game.Run(0.1f);

        Assert.Equal((1, null), (game.Stage.Clock.Scale, Finger));
    }

    [Fact]
    public void TheGloveStillTapsInAGameThatWasLeftOpenForMonths()
    {
        Guided.Reach(GuideStep.Fight);
        game.RunUntil(() => Finger != null);
        // 120 days are 10,368,000 seconds, where a float can hold only whole seconds. A motion
        // reckoned from such a number would jump once a second instead of passing through 30
        // angles or more.
        game.Stage.Clock.Skip(TimeSpan.FromDays(120));
        HashSet<float> angles = [];

        for (int frame = 0; frame < Clock.FramesPerSecond; frame++)
        {
            game.Frame();
            angles.Add(Finger!.Hand.Node.Angle);
        }

        Assert.InRange(angles.Count, 30, Clock.FramesPerSecond);
    }

    [Theory]
    [InlineData(GuideStep.Fight)]
    [InlineData(GuideStep.FightAgain)]
    public void AtHomeItsWordsLieBelowTheBandAndTheKey(int step)
    {
        Guided.Reach(step);
        game.Run(4);

        // Y grows upwards, so the smaller value is the lower place.
        Assert.True(Finger!.Slip.Area!.Middle.Y < game.Stage.Root.GetBelow<HomeUI>()!.FightBtn.Node.Area!.Middle.Y);
    }

    [Fact]
    public void SkippingEndsThePauseOfTheGuide()
    {
        // The paused step loses its target and another step takes over, so skipping must end a
        // pause that did not begin with the step on show.
        PauseForTheSpecialSkill().Node.DestroyNow();
        Show(LeaveHero);

        Skip();

        Assert.Equal(1, game.Stage.Clock.Scale);
    }

    [Fact]
    public void ADialogThatTakesTheHoleAwayEndsThePauseToo()
    {
        PauseForTheSpecialSkill();
        game.Run(1);

        ZovFrame.ShowTips("TIPS", "account_connected");

        // No frame runs after the dialog opens, so the pause has to end within that call.
        Assert.Equal(1, game.Stage.Clock.Scale);
    }

    [Theory]
    [InlineData(LeaveHero, 1)]
    [InlineData(LeaveCard, 0)]
    public void SkippingBringsTheStepsGiftAndEndsTheGuideForGoodButNotThePlayersOwnPause(int step, int heroes)
    {
        Show(step);
        int before = DataModule.HeroCount;
        // This pause is the player's own. Skipping must leave it alone, hence the clock's scale of
        // 0 further down.
        AppControlModule.Instance.PauseAll(true);
        // The answer to the upload started in the next line comes late, so the skip falls into an
        // upload that is still under way.
        game.Server.Spoil("user/setmany", Faults.Late(1.5f));
        EventModule.Instance.InOneUpload(() => DataModule.Dust++);

        game.Tap(Overlay.skipbtn);
        game.Run(0.1f);
        Assert.Equal(0, game.Stage.Clock.Scale);
        Assert.Equal([step], Reported("e_guide_skip"));
        game = game.Reopen();

        Assert.Equal(before + heroes, DataModule.HeroCount);
        // Asked after the reopen, so this reads what was saved: no step that has a prefab may be
        // prepared any more.
        Assert.DoesNotContain(LogicData.All, row => row.Prefab != "" && Guide.CheckLogicPrep(row.LogicID));
    }

    [Theory]
    [InlineData(Lineup)]
    [InlineData(GuideStep.Fight)]
    public void AStepGoesOnAfterAMessageAndAReward(int step)
    {
        Show(step, At.TopLeft(100, 100));

        ZovFrame.ShowTips("TIPS", "account_connected");
        Assert.False(Dark);
        game.Answer();
        game.Run(1);
        Assert.Equal((0, true), (game.Boxes.Count, Dark));

        GetItemsFrame.Show(ItemTools.GetDrops(Con.Int("TutorialDrop")));
        game.Run(3);
        Assert.False(Dark);
        game.Tap(ZovFrameManager.Instance!.Listed.OfType<GetItemsFrame>().Single().close);
        game.Run(1);
        Assert.True(Dark);
    }

    [Fact]
    public void AStepThatFallsDueUnderADialogBeginsOnceThatIsAnswered()
    {
        ZovFrame.ShowTips("TIPS", "account_connected");
        Guided.Reach(Lineup);
        // Step and marker arrive while the dialog is already open, unlike in the test before,
        // where the step was lit first.
        Mark(Lineup, At.TopLeft(100, 100));

        game.Answer();
        game.Run(1);

        Assert.Equal((0, true), (game.Boxes.Count, Dark));
    }

    [Theory]
    [InlineData(Lineup)]
    [InlineData(GuideStep.NewPage)]
    public void TheNetworkErrorCanBeAnswered(int step)
    {
        Show(step, At.TopLeft(100, 100));

        var error = ZovFrame.ShowFrame_v2<NetTip>(FrameEnum.NetTip)!;
        game.Run(1);
        // The tap has to reach the retry button although a step is due, or the player could not
        // get past the error.
        game.Tap(error.retrybtn);

        game.ArriveAgain();
    }

    [Fact]
    public void TheHintAtANewPageComesEveryTimeAlsoAfterTheGuide()
    {
        Some.Change(() => DataModule.MainLv = 20);
        ZovFrame.HideAllFrame();
        var key = Mark(GuideStep.NewPage);

        // The second round proves that the hint is not used up by its first tap: PageUnlocked
        // makes it due again.
        for (int page = 0; page < 2; page++)
        {
            Guide.Active(GuideStep.PageUnlocked);
            game.Run(0.5f);
            Assert.Equal((true, false), (Dark, Overlay.skipbtn.Live));
            game.Tap(key);
            game.Run(0.1f);
            Assert.False(Dark);
        }
    }

    [Fact]
    public void AHighlightWithoutAStepCompletesNothingAndLastsUntilItIsCleared()
    {
        // With the marker gone, only the notice below can darken the screen, while the step itself
        // stays due.
        Show(Lineup).Node.DestroyNow();

        NoticeTool.Broadcast(NoticeEnum.MASK_SHOW_WITHOUT_ID, new Vector2(100), new Vector2(150), false, true);
        game.Run(1);
        TapAt(new(100));

        Assert.Equal((true, true, false, null), (Dark, Guide.IsPrepared(Lineup), Overlay.skipbtn.Live, Finger));
        NoticeTool.Broadcast(NoticeEnum.MASK_CLEAR);
        Assert.False(Dark);
    }

    [Fact]
    public void TheSneezeOfTheOpeningIsSaved()
    {
        var before = DataModule.Gold;

        EventModule.Instance.HandleEvent(EventEnum.TUTORIAL_DROP);
        // Lets the saving finish before the game is reopened, since the gold is compared
        // afterwards.
        game.Settle();
        game = game.Reopen();

        Assert.Equal(before + ItemTools.GetDrops(Con.Int("TutorialDrop")).Single().Value, DataModule.Gold);
    }

    /// <summary>
    /// Only hangs up the target and does not make its step due, so tests can choose the order of
    /// the two.
    /// </summary>
    static Button Mark(int step, Area? at = null) =>
        new Node("target", at ?? At.Centre(300, 120), new Image(), new Button(),
            new LogicTag { LogicID = step })
        { Parent = ZovFrameManager.Instance!.GetTransform(4) }.Get<Button>()!;

    Button Show(int step, Area? at = null)
    {
        Guided.Reach(step);
        var key = Mark(step, at);
        // Gives the overlay time to find the marker. The assertion then stops a test early if its
        // starting point, a dark screen, is not reached.
        game.Run(0.5f);
        Assert.True(Dark);
        return key;
    }

    Button PauseForTheSpecialSkill()
    {
        Guided.Reach(GuideStep.SpecialReady);
        var key = Mark(GuideStep.SpecialUsed);
        // The pause comes before SpecialReady is completed, so the marked step SpecialUsed falls
        // due in a game that already stands still.
        AppControlModule.Instance.PauseAll(true);
        Guide.Active(GuideStep.SpecialReady);
        return key;
    }

    void Skip()
    {
        game.Tap(Overlay.skipbtn);
        game.Run(0.1f);
        game.Settle();
    }

    void TapAt(Vector2 pixel)
    {
        // A drag without movement, held for 0.05 seconds, is a tap at a fixed pixel, whatever lies
        // there. The short run after it lets the guide react.
        game.Drag(pixel, default, 0.05f);
        game.Run(0.1f);
    }

    /// <summary>
    /// An event can be reported to several services. Only the first service's entries are taken, so
    /// a step completed once appears once. Without any such event, First throws and the test fails.
    /// </summary>
    int[] Reported(string name) =>
        [.. reports.Where(entry => entry.Subject == name).GroupBy(entry => entry.Service)
            .First().Select(entry => Convert.ToInt32(entry.Properties!["guide_step_index"]))];
}
