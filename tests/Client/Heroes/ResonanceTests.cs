/*
 * Checks the resonance, in which heroes seated in slots take over the level of the fourth best
 * hero while their own level stays as it was. The constructor plants the opening levels and prices
 * of the slots and creates four strong and two weak heroes. Tests then go through the camp's page
 * with OpenCamp, or set up a seat directly with Seat, and read the outcome from the slot on screen
 * (Slot) or from the saved data (Saved). Slot and Saved count from 0, whereas SetHeroResonance
 * counts places from 1. Several tests tap on while windows change, hold back actions or move the
 * clock, to show that nothing is paid for or sent away twice.
 */
using static ZovGame.ResonanceSpaceState;

namespace Client.Tests;

/// <summary>Four heroes of levels 30, 25, 20 and 10, and two of level 1; two slots are open, and the third stands at the main level itself.</summary>
public sealed class ResonanceTests : GrowthTest
{
    const int MainLevel = 40, SlotPrice = 70;

    /// <summary>
    /// Ids in the order of the levels given to Band: best[0] has level 30 and best[3] has level 10,
    /// which makes best[3] the one who sets the shared level.
    /// </summary>
    readonly int[] best, weak;

    public ResonanceTests()
    {
        // The row names the last level that must be behind the player, so 39 here means that level
        // 40 opens the resonance.
        Planted.Row(SpTaskUIData.Get(7), row => row.UnlockLevel = MainLevel - 1);
        foreach (var slot in ResonanceCrystal.All)
            Planted.Row(slot, row =>
            {
                // Slot 1 gets 38, slot 2 gets 39 and slot 3 gets 40. At main level 40 the first
                // two are open and the third is still locked, because a slot opens above its level
                // and not at it.
                row.level = MainLevel - 3 + row.LatticeNum;
                row.GemNum = SlotPrice;
            });
        Some.Change(() => DataModule.MainLv = MainLevel);
        best = Band(Rhea, 2, 30, 25, 20, 10);
        weak = Band(Pepper, 2, 1, 1);
    }

    /// <summary>
    /// Reads the cell that the page has laid out, so the camp must be open before this is called.
    /// </summary>
    static ResonanceSpaceMini Slot(int index) => ((HeroResonanceNew)Manage.pagesResonance).looScrollRect.Cells[index].Get<ResonanceSpaceMini>()!;

    static ResonanceSpaceState Saved(int index) => DataModule.GetResonanceSpaceDataList()[index].state;

    /// <summary>
    /// The first row fails by the level alone and the second by the number of heroes alone; the
    /// third meets both conditions exactly.
    /// </summary>
    [Theory]
    [InlineData(MainLevel - 1, 5, "Opens after level 39 on the road.")]
    [InlineData(MainLevel, 4, "Resonance_number_less")]
    [InlineData(MainLevel, 5, null)]
    public void ItOpensAboveItsLevelWithFiveHeroes(int level, int heroes, string? tip)
    {
        Some.Change(() =>
        {
            DataModule.MainLv = level;
            // Four strong heroes remain in any case. With heroes = 5 the range starts at 1 and one
            // weak hero goes; with 4 it starts at 0 and both go.
            foreach (int id in weak[(heroes - 4)..]) Heroes.RemoveHero(id);
        });

        OpenCamp();

        // SingleOrDefault also fails the test if more than one message was said.
        Assert.Equal(tip, game.Said.SingleOrDefault());
        Assert.Equal(tip == null ? 10 : 1, Resonance.LevelResonance);
        Assert.Equal(tip == null, Manage.pagesResonance.Node.Active);
    }

    [Fact]
    public void AHeroJoinsInOneUploadAndLeavesASlotThatWaitsADay()
    {
        OpenCamp();
        Assert.Equal([ADD, ADD, LOCK], Enumerable.Range(0, 3).Select(Saved));
        var list = game.Enter<ResonanceSelectUI>(Slot(0));
        // The four best lend their level and are not offered, which leaves the two weak ones.
        Assert.Equal(weak, Resonance.ResonanceSelectList.Select(hero => hero.id));
        Assert.False(list.resonanceBtn.Interactable);
        game.Tap(list.loopScrollRect.Cells[1]);
        var result = game.Enter<HeroResonanceShowFrame>(game.Enter<HeroResonanceAskFrame>(list.resonanceBtn).OKBtn);
        game.Run(2);

        Assert.Equal("Lv.10", result.LevelTxt.Value);
        // The field l carries the level that counts, here the shared 10, while the hero's own
        // level is still 1.
        Assert.Equal((10, 1), (DataModule.GetHeroData(weak[1])!.l, LevelOf(weak[1])));
        Assert.Single(game.Server.Paths, Uploads);

        Press(result.OkBtn);
        game.Tap(Slot(0));
        game.Answer();
        // Taking the hero out returns him to level 1 at once, but the slot has to wait a day
        // before it can be used again.
        Assert.Equal((1, WAIT), (DataModule.GetHeroData(weak[1])!.l, Saved(0)));
        Assert.Empty(DataModule.GetResonanceHeroDic());

        // Dates the start of the wait so that 3 of its 86,400 seconds remain. One second later the
        // slot shows 2, and after 2.5 more the wait is over both on screen and in the data.
        Resonance.SetResonanceTimeStampByIndex(0, TimeModule.Instance.CurSeverTimeStamp() - 86_400 + 3);
        game.Run(1);
        Assert.Equal("00:00:02", Slot(0).resonanceCoolDown.timeTxt.Value);
        game.Run(2.5f);
        Assert.Equal((ADD, ADD), (Slot(0).spaceState, Saved(0)));
    }

    [Fact]
    public void TheTagAtHomeShowsTheLevelThatCounts()
    {
        Some.Team(DataModule.GetHeroData(weak[0]));
        GameController.Instance.CreateFakeCreatures();
        game.Run(1);
        var tag = game.Stage.Root.AllBelow<FakeCreatureUI>().Single().LvText;

        Seat(weak[0]);
        // "10" does not end in "1", so the two endings tell the shared level from the hero's own.
        Assert.EndsWith("10", tag.Value);
        Resonance.TakeOut(0);
        game.Settle();
        Assert.EndsWith("1", tag.Value);
    }

    [Fact]
    public void TheListKeepsItsOneChoiceWhileItScrolls()
    {
        // Seventy more heroes make the list longer than its view, so its cells are reused for
        // other heroes on scrolling. A mark that stuck to the cell instead of the hero would show
        // up at the far end.
        Band(Linnet, 1, [.. Enumerable.Repeat(1, 70)]);
        OpenCamp();
        var window = game.Enter<ResonanceSelectUI>(Slot(0));
        var list = window.loopScrollRect;
        game.Tap(list.Cells[0]);
        // The second tap has to replace the first choice and not add to it.
        game.Tap(list.Cells[1]);

        list.ScrollTo(list.Count - 1);
        Assert.Empty(Marked());
        list.ScrollTo(0);

        Assert.Equal([weak[1]], Marked());
        Assert.Equal(weak[1], Resonance.CurSelectHeroId);

        IEnumerable<int> Marked() =>
            list.Cells.Select(cell => cell.Get<ResonanceSelectVirtual>()!).Where(cell => cell.selectImg.Active).Select(cell => cell.HeroId);
    }

    [Theory]
    [InlineData(SlotPrice - 1, false, SlotPrice - 1, LOCK)]
    [InlineData(SlotPrice, false, 0, ADD)]
    [InlineData(SlotPrice, true, 0, ADD)]
    public void DiamondsAndTheSlotThatTheyBuyChangeTogether(int diamonds, bool replyLost, int left, ResonanceSpaceState state)
    {
        Some.Change(() => DataModule.Diamond = diamonds);
        OpenCamp();
        // The fourth slot lies behind the one that is next for sale, so tapping it may not raise a
        // question.
        Press(Slot(3), wait: 3);
        Assert.Empty(game.Boxes);
        if (replyLost) game.Server.Spoil(Uploads, Faults.NoAnswer);

        game.Tap(Slot(2));
        game.Answer();
        game.Run(1);
        // Only the server's copy is left after this. It must hold the payment together with the
        // slot, or neither of them.
        Kill(deviceLost: true);

        Assert.Equal((left, state), (DataModule.Diamond, Saved(2)));
    }

    /// <summary>The next slot that is for sale lies under the answer.</summary>
    [Fact]
    public void WhoGoesOnTappingWhereHeHasPaidForTheRestOfAWaitBuysNoSlot()
    {
        // The purse has to cover the wait and a slot as well; otherwise the slot would stay locked
        // for want of diamonds and the test would prove nothing.
        const int Purse = 1000;
        Some.Change(() => DataModule.Diamond = Purse);
        Seat(weak[0]);
        Resonance.TakeOut(0);
        OpenCamp();
        game.Run(1);
        game.Tap(Slot(0));
        game.Run(0.5f);
        // The point is taken while the box is open, because the later taps must land on the same
        // spot after it has closed.
        var yes = game.Middle(game.Boxes.Single().Key);

        for (int tap = 0; tap < 4; tap++)
        {
            // A drag of no distance that lasts one frame is a tap on a fixed point, so it hits
            // whatever lies there by then.
            game.Drag(yes, default, Clock.Frame);
            game.Run(0.25f);
        }
        game.Settle();

        Assert.Equal((Purse - Parameters.ResonanceWaitPrice, ADD, LOCK), (DataModule.Diamond, Saved(0), Saved(2)));
    }

    /// <summary>The hero in the third slot sits under the answer.</summary>
    [Fact]
    public void WhoGoesOnTappingWhereHeHasSentAHeroFromTheFireSendsNoOther()
    {
        // With each slot's level at 1, far below the main level of 40, the check that follows can
        // open them all and four heroes can be seated.
        foreach (var slot in ResonanceCrystal.All) Planted.Row(slot, row => row.level = 1);
        Resonance.CheckOpenResonance();
        foreach (var (place, id) in ((int[])[.. weak, .. Band(Linnet, 1, 1, 1)]).Index())
        {
            // The index starts at 0 and the places at 1. Saving after each hero keeps the seatings
            // apart.
            Resonance.SetHeroResonance(id, place + 1);
            Save();
        }
        OpenCamp();
        game.Run(1);
        game.Tap(Slot(0));
        game.Run(0.5f);
        var yes = game.Middle(game.Boxes.Single().Key);

        for (int tap = 0; tap < 4; tap++)
        {
            game.Drag(yes, default, Clock.Frame);
            game.Run(0.4f);
        }

        // Four were seated and one was sent away, so three remain however often the same point is
        // tapped.
        Assert.Equal(3, DataModule.GetResonanceHeroDic().Count);
    }

    [Fact]
    public void AWaitThatIsLookedAtBeginsAnewWhenTheClockIsPutRight()
    {
        // The wait is started with the clock 30 days ahead. Once the clock goes back, its start
        // lies in the future, and without a new beginning the slot would be closed for a month.
        game.Stage.Clock.Set(game.Stage.Clock.Now.AddDays(30));
        game.Run(1);
        Seat(weak[0]);
        Resonance.TakeOut(0);
        OpenCamp();

        game.Stage.Clock.Set(game.Stage.Clock.Now.AddDays(-30));
        game.Run(3);

        // A wait begun anew counts down from 24 hours, so some three seconds later it stands near
        // 23:59:57. The prefix leaves room for a few frames more or less.
        Assert.StartsWith("23:59:5", Slot(0).resonanceCoolDown.timeTxt.Value);
    }

    /// <summary>It falls beside the question, which is shorter than the list.</summary>
    [Fact]
    public void ASecondTapOnJoinLeavesTheQuestionOpen()
    {
        OpenCamp();
        var list = game.Enter<ResonanceSelectUI>(Slot(0));
        game.Tap(list.loopScrollRect.Cells[0]);
        game.Run(0.5f);
        var join = game.Middle(list.resonanceBtn.Node);

        // These taps follow quickly on the question's opening and must not count as a tap beside
        // it. After a longer pause one more tap on the same point must leave the list showing.
        for (int tap = 0; tap < 3; tap++)
        {
            game.Drag(join, default, Clock.Frame);
            game.Run(0.25f);
        }
        Assert.True(game.Shows(FrameEnum.HeroResonanceAskFrame));

        game.Run(0.5f);
        game.Drag(join, default, Clock.Frame);
        game.Run(0.5f);
        Assert.True(game.Shows(FrameEnum.ResonanceSelectUI));
    }

    /// <summary>
    /// After 100 seconds most of the day is still to run and the price is taken. After 86,400 the
    /// wait is over by itself, so the slot opens and the diamonds stay.
    /// </summary>
    [Theory]
    [InlineData(100, true)]
    [InlineData(86_400, false)]
    public void OnlyAWaitThatStillRunsIsPaidFor(int waited, bool paid)
    {
        Some.Change(() => DataModule.Diamond = Parameters.ResonanceWaitPrice);
        Seat(weak[0]);
        Resonance.TakeOut(0);
        Resonance.SetResonanceTimeStampByIndex(0, TimeModule.Instance.CurSeverTimeStamp() - waited);

        Resonance.UnlockSpaceByDia(0, Parameters.ResonanceWaitPrice, isUnlockSlot: false);

        Assert.Equal((paid, ADD), (DataModule.Diamond == 0, Saved(0)));
    }

    [Fact]
    public void ASeatThatWasFreedWhileTheQuestionStoodDoesNotWaitADay()
    {
        Seat(weak[0]);
        OpenCamp();
        game.Tap(Slot(0));
        game.Run(0.5f);

        // The seated hero is used up as a helper while the question about him is still open, which
        // frees his slot. The answer given afterwards finds nobody to send away and may not start
        // a wait.
        StarUp(best[0], weak[0], weak[1]);
        game.Run(1);
        game.Tap(game.Boxes.Single().Key);
        game.Settle();

        Assert.Equal(ADD, Saved(0));
    }

    [Fact]
    public void AWaitThatIsEndedTwiceWhileADrawIsOutIsPaidForOnce()
    {
        // Enough for two payments, so that paying twice would leave 0 instead of one price.
        Some.Change(() => DataModule.Diamond = 2 * Parameters.ResonanceWaitPrice);
        Seat(weak[0]);
        Resonance.TakeOut(0);
        OpenCamp();
        game.Run(1);
        // Actions are held back from here, so both taps are answered before the first one has had
        // any effect.
        var release = EventModule.Instance.Hold();

        for (int time = 0; time < 2; time++)
        {
            game.Tap(Slot(0));
            game.Answer();
            game.Run(1);
        }
        release();
        game.Settle();

        Assert.Equal((Parameters.ResonanceWaitPrice, ADD), (DataModule.Diamond, Saved(0)));
    }

    /// <summary>
    /// From 30, 25, 20, 10 and several of level 1: raising the 10 gives 11, and raising a 1 by 12
    /// levels gives 13, which then is the fourth best. When one of the four is reset, dismissed or
    /// used up, a level 1 moves into fourth place.
    /// </summary>
    [Theory]
    [InlineData("the fourth gains a level", 11)]
    [InlineData("another passes the fourth", 13)]
    [InlineData("the first is reset", 1)]
    [InlineData("the first is dismissed", 1)]
    [InlineData("the fourth is used up", 1)]
    [InlineData("only three are left", 10)]
    public void TheSharedLevelFollowsTheFourthBest(string deed, int level)
    {
        Given(level: 1, gold: 100_000, diamonds: ResetPrice);
        Seat(weak[0]);
        int spare = weak[1];

        if (deed == "the fourth gains a level") HeroActions.LevelUp(best[3], 1);
        else if (deed == "another passes the fourth") HeroActions.LevelUp(spare, 12);
        else if (deed == "the first is reset") HeroActions.Reset(best[0]);
        else if (deed == "the first is dismissed") HeroActions.Resolve(best[0]);
        else if (deed == "the fourth is used up") StarUp(best[0], best[3], spare);
        else
        {
            StarUp(best[0], best[3], spare);
            // The first star-up has already brought the shared level down to 1, so 10 is set again
            // by hand. The second leaves three heroes, and with fewer than four the level has to
            // stay as it was.
            Some.Change(() => DataModule.SetResonanceLevel(level));
            StarUp(best[1], best[2], weak[0]);
        }
        game.Run(1);

        Assert.Equal(level, Resonance.LevelResonance);
        Assert.Equal(Heroes.GetAllHerosTotalPower(), DataModule.Power);
        Assert.DoesNotContain(DataModule.GetHeroDataDic().Values, hero => hero is { isResonance: true, isCrystalSacrifice: true });
        // The slot must agree with the hero: it is taken while he exists and resonates, and it is
        // free at once if he was used up or let go.
        Assert.Equal(DataModule.GetHeroData(weak[0]) is { isResonance: true } ? RESONANCE : ADD, Saved(0));
    }

    [Fact]
    public void AHelperFreesHisSlotAtOnceAndGivesBackOnlyHisOwnLevels()
    {
        Seat(weak[0]);

        StarUp(best[0], weak[0], weak[1]);

        // The hero's own level is 1, which gives back nothing. Counting the shared level 10 would
        // have paid 100 × (1 + … + 9) = 4,500 gold.
        Assert.Equal((ADD, 0), (Saved(0), (int)DataModule.Gold));
        Assert.Empty(DataModule.GetResonanceHeroDic());
    }

    [Fact]
    public void TheActionRefusesATakenSlotAndAHeroWhoLends()
    {
        Seat(weak[0]);

        // The first call aims at the place where weak[0] sits. The second aims at a free place but
        // brings one of the four who set the level. Both go straight to the action, past the
        // checks of the windows.
        EventModule.Instance.HandleAtOnce(EventEnum.HERO_RESONANCE, weak[1], 1);
        EventModule.Instance.HandleAtOnce(EventEnum.HERO_RESONANCE, best[0], 2);

        Assert.Equal([weak[0]], DataModule.GetHeroDataDic().Values.Where(hero => hero.isResonance).Select(hero => hero.id));
    }

    [Fact]
    public void TheWorkshopClearsTheResonance()
    {
        Seat(weak[0]);
        SDK_Configs.GM = true;

        GMModule.Send(GMCommand.ClearResonance, "");
        Save();
        Kill(deviceLost: true);

        Assert.Equal((false, ADD), (Resonance.IsOpenResonance, Saved(0)));
        Assert.DoesNotContain(DataModule.GetHeroDataDic().Values, hero => hero.isResonance || hero.isCrystalSacrifice);
    }

    [Fact]
    public void TheLoginFreesAHeroWhoResonatesWithoutASlot()
    {
        Seat(weak[0]);
        // This hero carries the mark of resonating although no slot names him. The login has to
        // remove it without touching the hero who really is seated.
        int stray = Some.Hero(Linnet, resonating: true).id;
        Save();

        Kill();

        Assert.Equal((true, false), (DataModule.GetHeroData(weak[0])!.isResonance, DataModule.GetHeroData(stray)!.isResonance));
        Assert.True(CoreDataModule.Instance.Verify());
    }

    [Fact]
    public void TheStageOutOfSightDrawsItsHeroesIntoAPictureAndNotIntoTheWorld()
    {
        var stage = RenderHeroModule.Instance;
        // Taken before a hero is added, to be compared with the picture afterwards: the hidden
        // stage may not change a pixel of what the player sees.
        byte[] world = game.Picture();
        stage.AddHero(DataModule.GetHeroData(best[0])!, 0);
        Assert.Equal(world, game.Picture());

        var widget = new RawImage().On(At.Fill());
        stage.InitRenderTexResonance(64, 64, 0);
        // The second call asks for another size, but the texture made first stays in use, hence
        // the width of 64.
        stage.InitRenderTexResonance(32, 32, 0);
        stage.SetRenderTexToRawImgResonance(widget);
        Assert.Equal((64, true), (widget.Picture!.Width, Painted()));

        stage.ClearHeros();
        // The cleared stage needs a moment to be drawn again before the picture is empty.
        game.Run(0.1f);
        Assert.False(Painted());

        // A pixel with any opacity counts as drawn, because the background of the picture is
        // transparent.
        bool Painted()
        {
            using var pixels = SkiaSharp.SKBitmap.FromImage(widget.Picture);
            return pixels.Pixels.Any(pixel => pixel.Alpha > 0);
        }
    }

    void OpenCamp()
    {
        OpenPage();
        Press(Manage.toggleResonance);
        Save();
    }

    /// <summary>
    /// Seats a hero in the first slot without the windows. The check comes first because the
    /// resonance has to be open before a place can be given.
    /// </summary>
    void Seat(int id)
    {
        Resonance.CheckOpenResonance();
        Resonance.SetHeroResonance(id, 1);
        Save();
    }

    /// <summary>
    /// Uses up the two helpers through the same action as the one-key window, then lets its windows
    /// and uploads finish.
    /// </summary>
    void StarUp(int id, int first, int second)
    {
        StarUpActions.OneKey([new(id, first, second, Rhea, 3, 1)]);
        game.Settle();
    }
}
