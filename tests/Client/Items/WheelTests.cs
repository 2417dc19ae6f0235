/*
 * Plays the lucky wheel from the button on Home to the prizes, with its price, its running light,
 * its uploads to the server and its seasons. The constructor lifts the player past the required
 * level and goes Home, which Booth needs in order to open the wheel. Prizes fills the season's
 * blocks with one item, so that a random spin has a known result. SpinAndSkip and CloseRewards
 * then bring a draw to its end. Tests that restart the game put the new one into the shared field
 * game, because the helpers work through it.
 */
using static EventReport.EventEnum;
using static ZovGame.LuckyDrawAccumulationState;

namespace Client.Tests;

public sealed class WheelTests : DrawTest
{
    /// <summary>
    /// Three stars are written as two digits behind the hero's number: a hero 6001 would become
    /// 600103.
    /// </summary>
    const int Diamond = ItemTools.ID_Diamond, SnowWithThreeStars = Snow * 100 + 3, Blocks = RunningLight.STEP_TOTAL;

    public WheelTests()
    {
        Some.Change(() => DataModule.MainLv = Parameters.WheelAboveLevel + 1);
        ComeHome();
    }

    static LuckyDrawModule Wheel => LuckyDrawModule.Instance;
    /// <summary>
    /// Looked up anew at each use, since the front page changes. The cast fails unless Home is that
    /// page, so ComeHome has to go first.
    /// </summary>
    static HomeUI Home => (HomeUI)ZovFrameManager.Instance!.FFrame!;
    static int RedPoints => RedModule.Instance.GetRedNum(LuckyDrawModule.RED_POINT_PATH_NEW_DAY);
    static int MultiPrice => LuckyDrawModule.Price(LuckyDrawModule.MultiCost);

    [Fact]
    public void EveryWheelKeepsItsOddsExactlyAndOverAHundredThousandSpins()
    {
        const int Spins = 100_000;
        Prizes(Screw);
        Wheel.Draw(5, null, null);
        foreach (var row in LuckyDrawAward.All)
        {
            // The season is pointed at one award table after another; Init follows, so that the
            // wheel takes up the new table before it is measured.
            Planted.Row(Wheel.Season, season => season.OrdinaryReward = row.Index);
            Wheel.Init();
            var hits = new int[Blocks];
            // The loop advances by the number of boxes per call: with five, 20,000 calls make
            // exactly 100,000 spins.
            for (int spun = 0; spun < Spins; spun += Wheel.DropBoxes.Count)
            {
                Wheel.GenerateDrops();
                foreach (int box in Wheel.DropBoxes) hits[box]++;
            }
            foreach (var (box, weight) in row.RewardWeight.Index())
            {
                float chance = weight.Value;
                // The exact half: of the rolls 0.00 to 0.99, a block weighing 0.15 must own 15.
                Assert.Equal(MathF.Round(chance * 100), Enumerable.Range(0, 100).Count(roll => Wheel.GetDropBox(roll / 100f) == box));
                // The random half allows 4.5 standard deviations. For a chance of 0.1 that is 4.5
                // * 94.9, or about 427 hits either side of 10,000, so a sound wheel hardly ever
                // fails by bad luck.
                Assert.Equal(Spins * chance, hits[box], tolerance: 4.5f * MathF.Sqrt(Spins * chance * (1 - chance)));
            }
        }
    }

    [Fact]
    public void TheFirstSpinOfADayIsFreeAndComesBackAfterMidnight()
    {
        Prizes(Screw);
        var booth = Booth();
        Assert.Equal((1, "free", true), (RedPoints, Key(booth.SpinOneTitle), booth.dailyTag.Active));
        SpinAndSkip(booth, booth.BtnSpinMulti);
        // Five spins are paid in full and leave the free one untouched, so the red point stays.
        Assert.Equal((Purse - MultiPrice, 1), (DataModule.Diamond, RedPoints));

        SpinAndSkip(booth, booth.BtnSpin);
        Assert.Equal((Purse - MultiPrice, 0, "spin"), (DataModule.Diamond, RedPoints, Key(booth.SpinOneTitle)));
        // Free, one spin, and progress 6: the five paid spins before it count as well.
        Assert.Equal("True 1 6", Reported(E_DRAW, "cost_free", "luckydraw_times", "luckydraw_progress"));
        SpinAndSkip(booth, booth.BtnSpin);
        Assert.Equal((Purse - MultiPrice - LuckyDrawModule.Price(LuckyDrawModule.SingleCost), 7), (DataModule.Diamond, DataModule.GetItem(Screw)));

        // Thirteen hours have to carry the clock over midnight, which they do from any start after
        // eleven in the morning.
        game.Stage.Clock.Skip(TimeSpan.FromHours(13));
        game.Frame();
        game.Settle();
        Assert.Equal((1, "free"), (RedPoints, Key(booth.SpinOneTitle)));
    }

    [Fact]
    public void ATapOnATabOfHomeBuysNoSpinsOfAWheelThatHasJustComeOverIt()
    {
        Prizes(Screw);
        game.LetWheelCome();
        // The place is noted while the tab can still be seen; the wheel will soon lie over it.
        var tab = game.Middle(ZovFrameManager.Instance!.bottom!.SpTaskTog.Node);
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(0.9f);
        Assert.True(game.Shows(FrameEnum.LuckyDrawFrame));
        game.Drag(tab, default, Clock.Frame);
        game.Run(0.5f);
        // The wheel has just come up by itself, so this tap was meant for Home and must cost
        // nothing.
        Assert.Equal((Purse, 0), (DataModule.Diamond, DataModule.LuckyDrawTimes));

        game.Drag(tab, default);
        game.Settle();
        // The same point half a second later buys five spins, which proves that it does lie on the
        // key and that the first tap was held back by time alone.
        Assert.Equal((Purse - MultiPrice, 5), (DataModule.Diamond, DataModule.LuckyDrawTimes));
    }

    [Fact]
    public void WhoOpensTheWheelHimselfSpinsAtOnceAlsoWhereItIsStillToComeByItself()
    {
        Prizes(Screw);
        game.LetWheelCome();
        game.Tap(Home.luckydrawBtn);
        // 0.6 seconds are enough here, although the wheel was also due to come by itself: a player
        // who opened it is not made to wait.
        game.Run(0.6f);

        game.Tap(game.Window<LuckyDrawFrame>().BtnSpinMulti);
        game.Settle();

        Assert.Equal((Purse - MultiPrice, 5), (DataModule.Diamond, DataModule.LuckyDrawTimes));
    }

    /// <summary>He has looked at a prize, and taps the key that he sees beside that paper.</summary>
    [Fact]
    public void WhoClosesAPaperByATapBesideItIsHeardThereSoon()
    {
        Prizes(44001);
        var booth = Booth();
        Press(booth.Blocks[4]);
        Assert.True(game.Shows(FrameEnum.ItemFrame));
        var key = game.Middle(booth.BtnSpinMulti.Node);

        for (int tap = 0; tap < 4; tap++)
        {
            game.Drag(key, default, Clock.Frame);
            game.Run(0.4f);
        }

        // The first tap closes the paper and a later one reaches the key. Five means that one draw
        // began, and that the remaining taps bought no second.
        Assert.Equal(5, DataModule.LuckyDrawTimes);
    }

    [Fact]
    public void ATapOnSkipThatComesTooLateBuysNoFurtherSpins()
    {
        Prizes(Screw);
        var booth = Booth();
        var key = game.Middle(booth.BtnSpinMulti.Node);
        game.Tap(booth.BtnSpin);
        game.RunUntil(() => booth.BtnSkip.Live);
        // This is the very moment at which the light has stopped and the key for five is back,
        // under a finger that was aiming at skip.
        game.RunUntil(() => booth.BtnSpinMulti.Live);
        // On a slow computer a whole tap fits between two frames.
        game.Stage.Pointer.Press(key);
        game.Stage.Pointer.Release(key);
        game.Run(1);
        // The single spin was the free one of the day, so an untouched purse and a count of 1 mean
        // that no paid draw followed.
        Assert.Equal((Purse, 1), (DataModule.Diamond, DataModule.LuckyDrawTimes));
    }

    [Fact]
    public void FiveSpinsAreOneUploadAndTheLightStopsOnEachPrizeBeforeAllAreShown()
    {
        // Block 0 holds one screw, block 1 two and so on, so a stack's size tells which block it
        // came from.
        Prizes(Screw, count: box => box + 1);
        var booth = Booth();
        game.Tap(booth.BtnSpinMulti);
        List<int> stops = [];
        for (int spin = 0; spin < 5; spin++)
        {
            game.RunUntil(() => booth.IsDrawing);
            Assert.False(booth.BtnClose.Interactable || game.Shows(FrameEnum.GetItemsFrame));
            game.RunUntil(() => !booth.IsDrawing);
            // Single fails unless exactly one block is lit. The index plus one equals the number
            // of screws in that block.
            stops.Add(Array.IndexOf(booth.Blocks, booth.Blocks.Single(block => block.cardlight.Live)) + 1);
        }
        game.Run(1);

        var shown = game.Window<GetItemsFrame>().icons.Select(icon => icon.lineup.Value.Trim());
        // A stack of one shows no number, one of four shows "x4"; order matters, so the prizes
        // must appear as the light met them.
        Assert.Equal(stops.Select(count => count == 1 ? "" : $"x{count}"), shown);
        Assert.Equal((stops.Sum(), 1, "5"), (DataModule.GetItem(Screw), UploadCount, booth.CurSpinTime.Value));
        Assert.Equal(5, game.Heard.Count(sound => sound == SoundData.Get("luckydrawend").sound));
    }

    /// <summary>It went on pointing at where the light had been, often at something better.</summary>
    [Theory]
    [InlineData(1, 1.2f)]
    [InlineData(5, 0.1f)]
    public void AfterASkippedSpinTheHandPointsAtTheLastPrize(int spins, float seconds)
    {
        // Counts start at 2, because a single item shows no number and there would be nothing to
        // parse below.
        Prizes(Screw, count: box => box + 2);
        var booth = Booth();
        game.Tap(spins == 1 ? booth.BtnSpin : booth.BtnSpinMulti);
        game.RunUntil(() => booth.BtnSkip.Interactable);
        game.Run(seconds);
        Press(booth.BtnSkip);

        int won = int.Parse(game.Window<GetItemsFrame>().icons[^1].lineup.Value.Trim('x', ' ')) - 2;
        // Angle 0 points up, as (0, 1), and 90 points left, as (-1, 0). A dot product of 1 with
        // the direction to the block means that the hand points straight at it.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(booth.Hand.Angle));
        var aim = Vector2.Normalize(booth.Blocks[won].Node.Area!.Anchored);
        Assert.Equal(1, Vector2.Dot(aim, new(-sin, cos)), 0.001f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ThePurseDoesNotGiveAPrizeAwayWhileTheLightRuns(bool leaves)
    {
        const int Prize = 1000;
        Prizes(Diamond, count: _ => Prize);
        var booth = Booth();
        var purse = ZovFrameManager.Instance!.TopBar!.diamonds.Node.Get<Text>()!;
        game.Tap(booth.BtnSpinMulti);
        for (int frame = 0; frame < 90; frame++)
        {
            game.Frame();
            // The prizes are diamonds too, so the display might rise as soon as they are booked;
            // until the light is done it may show the payment and nothing else.
            Assert.InRange(int.Parse(purse.Value), Purse - MultiPrice, Purse);
        }
        Assert.Equal($"{Purse - MultiPrice}", purse.Value);

        if (leaves) booth.Hide(); else game.Tap(booth.BtnSkip);
        game.Run(3);
        Assert.Equal($"{Purse - MultiPrice + 5 * Prize}", purse.Value);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(15)]
    public void TheLightRunsAWholeLapAndSlowsOverItsLastThreeBlocks(int won)
    {
        var light = new RunningLight();
        light.StartDrawing(quick: false);
        light.RewardBlockIndex = won;
        List<(int Block, int Frame)> lit = [];
        // The limit of 600 frames keeps a light that does not stop from hanging the test.
        for (int frame = 0; light.IsDrawing && frame < 600; frame++)
            if (light.Advance(Clock.Frame) is { } block) lit.Add((block, frame));

        // One lap from block 0 and then on to the prize, both ends included: for block 2 that is
        // Blocks + 3 lights.
        Assert.Equal((won, Blocks + won + 1), (lit[^1].Block, lit.Count));
        // The waits between lights, cut to the slow end and one steady wait before it. Block 0 has
        // a single slow step, so two waits are taken; blocks 2 and 15 have three, so four are.
        int[] waits = [.. lit.Zip(lit.Skip(1), (earlier, later) => later.Frame - earlier.Frame).TakeLast(Math.Min(won, 2) + 2)];
        // Sorting and removing duplicates changes nothing only if each wait is longer than the one
        // before.
        Assert.Equal(waits.Order().Distinct(), waits);
    }

    [Fact]
    public void WonHeroesAreIntroducedOneByOneAfterTheRewards()
    {
        Prizes(SnowWithThreeStars);
        int heroes = DataModule.HeroCount;
        var booth = Booth();
        Press(booth.BtnSpinMulti);
        Press(booth.BtnSkip);
        Assert.False(game.Shows(FrameEnum.HeroNewShowFrame));
        CloseRewards();

        Assert.Equal((5, heroes + 5), (MeetNewHeroes(), DataModule.HeroCount));
    }

    [Theory]
    [InlineData(0.05f, false)]
    [InlineData(0.05f, true)]
    [InlineData(1, true)]
    [InlineData(4, false)]
    public void ClosingTheGameDuringASpinLosesNothing(float seconds, bool killed)
    {
        Prizes(Screw);
        var booth = Booth();
        // Answers take 0.2 seconds, so at 0.05 the game closes with its upload unanswered, while
        // at 1 and 4 the answer is in and the light or the prizes are left behind.
        game.Server.Spoil(Uploads, Faults.Late(0.2f));
        Press(booth.BtnSpinMulti, seconds);
        // With the server gone before the restart, a last upload on closing cannot get through;
        // the spins must survive on the device.
        if (killed) game.Server.Stop();
        game = game.Relaunch();
        game.Server.Calm();
        game.Arrive().Settle();

        Assert.Equal((Purse - MultiPrice, 5, 5), (DataModule.Diamond, DataModule.GetItem(Screw), DataModule.LuckyDrawTimes));
    }

    [Fact]
    public void PrizesWhoseAnswerFindsTheBoothClosedAreStillShown()
    {
        Prizes(Screw);
        var booth = Booth();
        game.Server.Spoil(Uploads, Faults.Late(1));
        game.Tap(booth.BtnSpin);
        // While the answer is awaited the keys are locked, yet the booth itself can be left.
        Assert.False(booth.BtnSpinMulti.Interactable);
        booth.Hide();
        game.Run(2);

        Assert.Equal(Screw, game.Window<GetItemsFrame>().icons.Single().ItemID);
    }

    [Fact]
    public void TwoDrawsWhoseAnswersAreStillToComeEachShowTheirOwnPrizes()
    {
        Prizes(Screw);
        List<int> shown = [];
        NoticeTool.RegisterNotice(NoticeEnum.FRAME_ADD, (_, window) =>
        {
            // Records how many stacks each rewards window is opened with; other windows do not fit
            // the pattern.
            if (window is [FrameEnum.GetItemsFrame, _, List<ItemObj> stacks]) shown.Add(stacks.Count);
        });
        game.Server.Delay = 2;
        var booth = Booth();
        Press(booth.BtnSpin, 0.3f);
        booth.Hide();
        game.Run(0.3f);

        SpinAndSkipLate(Booth());

        Assert.Equal([1, 5], shown);

        void SpinAndSkipLate(LuckyDrawFrame next)
        {
            game.Tap(next.BtnSpinMulti);
            // The answer to the draw that was left comes first and lays its window over the new
            // booth. It has to be closed before the second draw can be skipped.
            game.RunUntil(() => game.Shows(FrameEnum.GetItemsFrame));
            CloseRewards();
            game.RunUntil(() => next.BtnSkip.Live && next.BtnSkip.Interactable);
            Press(next.BtnSkip);
        }
    }

    [Fact]
    public void TheLightStopsOnceForASpinWhoseAnswerComesRightBehindThatOfADrawThatWasLeft()
    {
        Prizes(Screw);
        using var errors = new ErrorLog();
        game.Server.Spoil(Uploads, Faults.Late(3));
        var left = Booth();
        Press(left.BtnSpinMulti, 0.3f);
        left.Hide();
        // The two draws start a fraction of a second apart and both wait three seconds, so their
        // answers arrive almost together.
        game.Run(0.3f);

        game.Tap(Booth().BtnSpin);
        game.Run(8);

        // The verdict rests on the error log, which has been listening since before the first
        // draw.
        Assert.Empty(errors.Lines);
    }

    [Fact]
    public void ARefusedUploadShowsThePrizesAndKeepsThemTogetherWithTheirPrice()
    {
        Prizes(Screw);
        var booth = Booth();
        game.Server.Spoil(Uploads, Faults.Result(0));
        Press(booth.BtnSpinMulti, 0.5f);
        Assert.True(booth.IsDrawing);

        game = game.Reopen();
        game.Settle();
        // After a refusal either outcome is allowed, nothing paid and nothing won or both
        // together; a mixture is not.
        Assert.Contains((DataModule.Diamond, DataModule.GetItem(Screw)), ((int, int)[])[(Purse, 0), (Purse - MultiPrice, 5)]);
    }

    [Fact]
    public void WhoCannotPayIsToldSoAndMayTryAgain()
    {
        // One diamond short. The one added below makes the sum exact, and an exact sum must be
        // enough to turn the price white.
        EventModule.Instance.InOneUpload(() => DataModule.Diamond = MultiPrice - 1);
        var booth = Booth();
        Press(booth.BtnSpinMulti, 0.3f);

        Assert.True(game.Shows(FrameEnum.SystemTip) && booth.BtnSpinMulti.Interactable);
        Assert.Equal((MultiPrice - 1, 0, 0), (DataModule.Diamond, DataModule.LuckyDrawTimes, UploadCount));
        Assert.NotEqual(Color.White, booth.Spin5Price.Color);

        EventModule.Instance.InOneUpload(() => DataModule.Diamond += 1);
        game.Settle();
        Assert.Equal(Color.White, booth.Spin5Price.Color);
    }

    [Fact]
    public void ClosingTheGameDuringAHeroDrawPaysNoSpinWithItsDiamonds()
    {
        Prizes(Screw);
        // One diamond too few for both draws. The hero draw is sent first and gets no answer, so
        // its price is still in the purse when the wheel asks.
        EventModule.Instance.InOneUpload(() => DataModule.Diamond = Price(Con.TenPayCostID) + MultiPrice - 1);
        game.Settle();
        game.Server.Spoil(Draws, Faults.NoAnswer);
        LotteryModule.Instance.HandleLottery([Con.Int(Con.TenPayCostID), DrawIndex.TenHeroes], success: null, fails: null);
        game.Run(0.5f);
        Wheel.Draw(5, null, null);

        game = game.Reopen();
        game.Settle();

        // After the restart the hero draw has been paid and the wheel has neither taken diamonds
        // nor given screws.
        Assert.Equal((MultiPrice - 1, 0, 0), (DataModule.Diamond, DataModule.GetItem(Screw), DataModule.LuckyDrawTimes));
    }

    [Fact]
    public void ASpinLeavesTheDiamondsAloneThatAHeroDrawUnderWayWillTake()
    {
        Prizes(Screw);
        EventModule.Instance.InOneUpload(() => DataModule.Diamond = Price(Con.TenPayCostID) + MultiPrice - 1);
        var booth = Booth();
        game.Server.Spoil(Draws, Faults.Late(2));
        LotteryModule.Instance.HandleLottery([Con.Int(Con.TenPayCostID), DrawIndex.TenHeroes], success: null, fails: null);
        // Any answer lifts the overlay of the draw.
        ServerModule.Instance.GetServerTime(null);
        game.Run(0.5f);
        // The purse still looks full enough, but the pending hero draw has a claim on it, so the
        // spin must be refused with a tip.
        Press(booth.BtnSpinMulti, 0.5f);
        game.Settle();

        Assert.Equal((MultiPrice - 1, 0, 0), (DataModule.Diamond, DataModule.GetItem(Screw), DataModule.LuckyDrawTimes));
        Assert.True(game.Shows(FrameEnum.SystemTip) && booth.BtnSpinMulti.Interactable);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 0.5f)]
    [InlineData(6, 1)]
    [InlineData(10, 1.5f)]
    [InlineData(55, 2)]
    public void TheBarComesToEachRewardsTileWithItsNumberOfSpins(int spins, float tiles)
    {
        // Each reward's mark sits in the middle of its tile, at 0.5, 1.5 and 2.5, and the bar runs
        // evenly between marks. Six spins are halfway from 2 to 10, so 0.5 + 0.5 = 1 tile; 55 are
        // halfway from 10 to 100, so 2.
        Planted.Row(Wheel.Accumulation, row =>
        {
            row.Frequency = [2, 10, 100];
            row.RewardID = [Diamond, Diamond, Diamond];
            row.RewardNum = [1, 1, 1];
        });
        var booth = Booth();

        Some.Change(() => DataModule.LuckyDrawTimes = spins);
        // The counter was changed behind the booth's back, so the booth has to be told to redraw.
        NoticeTool.Broadcast(NoticeEnum.UPDATE_LUCKY_DRAW_UI);

        Assert.Equal(tiles / 3, booth.ProgressBar.Share, precision: 4);
    }

    [Fact]
    public void ARewardForSpinsIsOneUploadAndIsPaidOnce()
    {
        Planted.Row(Wheel.Accumulation, row =>
        {
            row.Frequency = [2, 3, 4];
            row.RewardID = [Rivet, Diamond, Diamond];
            row.RewardNum = [7, 1, 1];
        });
        Prizes(Screw);
        var booth = Booth();
        var tile = booth.BoxParent.Children[1].Get<ItemDrawAccumulation>()!;
        // Before its spins are reached, a tile explains its reward in a window instead of paying
        // it.
        Press(tile);
        Press(game.Window<ItemFrame>().Cross);
        SpinAndSkip(booth, booth.BtnSpinMulti);
        // Five spins count as 4 here, since progress stops at the last reward's number.
        Assert.Equal((4, 1f), (DataModule.LuckyDrawTimes, booth.ProgressBar.Share));

        game.Server.Heard.Clear();
        game.Server.Spoil(Uploads, Faults.Late(0.5f));
        game.Tap(tile);
        // A second request for the same reward while the first is unanswered; one upload and seven
        // rivets show that it is ignored.
        Wheel.GetAccumulationRewardByIndex(0);
        game.Run(2);
        CloseRewards();

        Assert.Equal((7, 1, true), (DataModule.GetItem(Rivet), UploadCount, tile.Mask.Active));
        Assert.Equal([GOT, AVAILIBLE, AVAILIBLE], Enumerable.Range(0, 3).Select(LuckyDrawModule.StateOf));
        Assert.Equal($"{Rivet} 7 4", Reported(E_DRAW_ACCUMULATION_REWARD_GET, "reward_id", "reward_count", "luckydraw_progress"));
    }

    [Fact]
    public void RewardsThatAreTakenInQuickSuccessionEachShowTheirOwnGoods()
    {
        Wheel.SetAccumulationDatas([(int)AVAILIBLE, (int)AVAILIBLE]);
        List<int> shown = [];

        Wheel.TakeAccumulationReward(0, new(Rivet, 1), given => shown.Add(given[0].ID));
        // Taken without waiting for the first answer, so each callback has to be handed the goods
        // of its own request.
        Wheel.TakeAccumulationReward(1, new(Screw, 1), given => shown.Add(given[0].ID));
        game.Settle();

        Assert.Equal([Rivet, Screw], shown);
    }

    [Theory]
    [InlineData(0.3f)]
    [InlineData(2.2f)]
    [InlineData(3.5f)]
    public void ASeasonThatEndsDuringASpinShowsItsPrizesClosesTheBoothAndCountsAnew(float seconds)
    {
        Prizes(Screw);
        var booth = Booth();
        // Kept aside, because Wheel.Season will already be the next one when the numbers are
        // compared.
        var old = Wheel.Season;
        Press(booth.BtnSpinMulti, seconds);
        EndTheSeason();
        game.Run(4);

        Assert.False(game.Shows(FrameEnum.LuckyDrawFrame));
        // The change of season closes the booth, but the five prizes already paid for are still
        // shown and kept.
        Assert.Equal((5, 5), (game.Window<GetItemsFrame>().icons.Count, DataModule.GetItem(Screw)));
        Assert.Equal((old.Index + 1, 0, LOCK), (Wheel.Season.Index, DataModule.LuckyDrawTimes, LuckyDrawModule.StateOf(0)));
        CloseRewards();
        Assert.Equal("2/1/2027 – 2/28/2027", Booth().ActiveDuration.Value);
    }

    [Fact]
    public void ASeasonThatOnlyAWrongClockHadBegunLeavesWhenThatIsPutRight()
    {
        int season = Wheel.Season.Index;
        game.Stage.Clock.Set(game.Stage.Clock.Now.AddDays(30));
        game.Run(4);
        Assert.Equal(season + 1, Wheel.Season.Index);

        game.Stage.Clock.Set(game.Stage.Clock.Now.AddDays(-30));
        game.Run(4);

        Assert.Equal(season, Wheel.Season.Index);
    }

    [Fact]
    public void BetweenTwoSeasonsTheEntranceIsShutUntilTheNextBegins()
    {
        // The next season is made to start one later, which opens a gap that the single day
        // skipped below is enough to cross.
        Planted.Row(LuckyDrawSeason.Get(Wheel.Season.Index + 1), next => next.start += 1);
        EndTheSeason();
        game.Run(3);
        Assert.False(Home.luckydrawBtn.Live);

        game.Stage.Clock.Skip(TimeSpan.FromDays(1));
        game.Run(3);
        Assert.True(Home.luckydrawBtn.Live);
    }

    [Fact]
    public void TheBoothThatOpensByItselfMakesTheMorningsHarvestWait()
    {
        game.LetWheelCome().Settle();
        // The wheel has been set to come, and five hours away bring a harvest as well, so after
        // the restart both want to open.
        game = game.Relaunch(TimeSpan.FromHours(5)).LetHarvestCome().Arrive();
        game.Run(2);
        Assert.False(game.Shows(FrameEnum.OfflineHarvestFrame));

        Press(game.Window<LuckyDrawFrame>().BtnClose);
        Assert.True(game.Shows(FrameEnum.OfflineHarvestFrame));
    }

    /// <summary>Every block of the season's wheel holds this item.</summary>
    static void Prizes(int item, Func<int, int>? count = null)
    {
        Planted.Row(LuckyDrawAward.Get(Wheel.Season.OrdinaryReward), row =>
        {
            row.RewardID = [.. Enumerable.Repeat((Xint)item, Blocks)];
            row.RewardNum = [.. Enumerable.Range(0, Blocks).Select(box => (Xint)(count?.Invoke(box) ?? 1))];
        });
        // Init comes after the change so that the wheel works with the new prizes. Only the table
        // of the current season is replaced.
        Wheel.Init();
    }

    void ComeHome()
    {
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(1);
    }

    LuckyDrawFrame Booth()
    {
        Press(Home.luckydrawBtn);
        // Earlier calls are forgotten here, so uploads are counted from the opening of the booth.
        game.Server.Heard.Clear();
        return game.Window<LuckyDrawFrame>();
    }

    void SpinAndSkip(LuckyDrawFrame booth, Button key)
    {
        Press(key, 0.5f);
        Press(booth.BtnSkip);
        CloseRewards();
    }

    void CloseRewards()
    {
        var rewards = game.Window<GetItemsFrame>();
        // The button goes live when the reveal is over; a press before that would not close the
        // window.
        game.RunUntil(() => rewards.close.Live);
        game.Run(0.5f);
        Press(rewards.close);
    }

    /// <summary>
    /// The skip is the distance from the server's present time to the season's end, so it lands on
    /// the end itself and the tests run on for a few seconds to pass it.
    /// </summary>
    void EndTheSeason() => game.Stage.Clock.Skip(
        TimeSpan.FromSeconds(TimeTools.DateStringToTimeStamp($"{Wheel.Season.end}", true) - TimeModule.Instance.CurSeverTimeStamp()));
}
