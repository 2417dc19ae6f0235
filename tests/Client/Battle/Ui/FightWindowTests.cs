/*
 * Plays through the windows around a fight as a player would: setting out, the battle controls,
 * the result and the way home. Each test opens a game from a named save, calls SetOut, and then
 * either lets the fight run or ends it at once with Room.TaskFinish. Result and Page wait for a
 * window and hand it over, and Tap presses its buttons. Faults spoil single server calls, to show
 * that slow or refused uploads do not change what the player sees. Planted rows and Some.Change
 * must come before the step that reads them.
 */
using static ZovGame.SpSkillBtn;

namespace Client.Tests;

public sealed class FightWindowTests : IDisposable
{
    /// <summary>
    /// Each test opens it itself, since the saves differ. Until then it is null, and Dispose relies
    /// on its having been set.
    /// </summary>
    Game game = null!;

    static GameController World => GameController.Instance;
    /// <summary>
    /// Looked up at each use, so it is the room of the current fight. It can be read only after
    /// setting out.
    /// </summary>
    static RoomFight Room => World.roomFight!;
    static CreatureRuntimeData FirstHero => BattlefieldModule.Instance.creatures[0];
    static ZovFrameManager Windows => ZovFrameManager.Instance!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void AWonLevelIsShownPaidTwiceAfterAPlayAndLeadsHomeToTheNext()
    {
        Strong("level6");
        Planted.Row(FloorFightData.Get(6), row => row.AdDouble = true);
        var fight = game.SetOut();
        game.RunUntil(() => !World.IsFight, limit: 120);
        Assert.Equal(0, fight.EnimyHpSlider.FSlider.Value);
        var result = game.Result<BattleResultFrame>();
        // Only active children count, since the list may also hold icons that are not in use.
        int icons = result.content1.Children.Count(icon => icon.Active);
        Assert.Equal(Room.Drops.Count + Room.FirstDrops.Count, icons);
        Assert.Contains(result.UICountItems, row => row.CauseDamSlider.Value > 0.99f);

        game.Tap(result.DoubleRewardBtn_2);
        // The doubled reward appears as additional icons, so growth in their number shows that it
        // has been paid. After that the button must be gone, or it could be paid again.
        game.RunUntil(() => result.content1.Children.Count(icon => icon.Active) > icons, limit: 60);
        game.Run(2);
        Assert.False(result.DoubleRewardBtn_2.Live);
        game.Tap(result.Back2MainBtn_2);

        Assert.Contains("7", game.Page<HomeUI>().Level.Value);
        // Back at home the banner for the next level comes within a second and leaves by itself.
        game.RunUntil(() => Windows.HaveFrame(FrameEnum.NextFloorFrame), limit: 1);
        game.Run(2.1f);
        Assert.False(Windows.HaveFrame(FrameEnum.NextFloorFrame));
    }

    [Fact]
    public void ALaterLevelsFewHundredGoldMoreCanBeRead()
    {
        game = Game.Home("level261");
        ZovFrame.ShowFrame(FrameEnum.NextFloorFrame);
        game.Run(0.5f);
        var banner = game.Window<NextFloorFrame>();

        // The gold of both levels is written in short form. If rounding made the two alike, the
        // banner would announce no gain.
        Assert.NotEqual(banner.LastText.Value, banner.CurText.Value);
    }

    [Theory]
    [InlineData(false, "ui_result_home", 4)]
    [InlineData(true, "Level 360", 1)]
    public void TheRoadsEndIsAnnouncedAndPaidOnce(bool wonBefore, string heading, int rewards)
    {
        Strong("level360");
        if (wonBefore) Some.Change(() => DataModule.RoadWon = true);

        var result = Win();

        // Compares the key behind the heading, not the displayed words: a text key the first time,
        // the plain level on a repeat.
        Assert.Equal(heading, ((TextEx)result.LvText).storekey);
        Assert.Equal(rewards, result.content1.Children.Count(icon => icon.Active));
    }

    [Fact]
    public void ADoubledRewardIsThatOfItsOwnFightHoweverLateTheLineIs()
    {
        StrongBeforeADiamond();
        // Level 7 pays an egg and level 6 a diamond, so a reward booked to the wrong fight can be
        // told by its kind.
        Planted.Row(FloorFightData.Get(7), row => row.BreakDropID = ItemTools.ID_Egg);
        int diamonds = DataModule.Diamond;
        var result = Win();
        game.Server.Spoil("user/setmany", Faults.Late(12));
        // Starts an upload that keeps the slowed line busy, so the doubling of the first reward is
        // still waiting when the second fight is won.
        EventModule.Instance.InOneUpload(() => DataModule.Dust++);

        game.Tap(result.DoubleRewardBtn_2);
        game.Tap(result.Back2MainBtn_2);
        game.Page<HomeUI>();
        game.Run(3);
        result = Win();
        game.Settle();

        // One diamond for the win and one for the doubling, but a single egg. The second result
        // must show just its own icon, although the late doubling ends while it is open.
        Assert.Equal((diamonds + 2, 1), (DataModule.Diamond, DataModule.Egg));
        Assert.Single(result.content1.Children, icon => icon.Active);
    }

    [Fact]
    public void ADoubledRewardIsShownAlsoWhenItsUploadIsRefused()
    {
        StrongBeforeADiamond();
        int diamonds = DataModule.Diamond;
        var result = Win();
        game.Server.Spoil("user/setmany", Faults.Result(0));

        game.Tap(result.DoubleRewardBtn_2);
        game.Run(1);

        // The upload fails, yet both diamonds are credited and both icons shown.
        Assert.Equal((diamonds + 2, 2), (DataModule.Diamond, result.content1.Children.Count(icon => icon.Active)));
    }

    /// <summary>
    /// The drop of the level is a hero. One who is new makes the band of four into five on the
    /// stage and changes the title; one whom the band already has leaves it at four.
    /// </summary>
    [Theory]
    [InlineData(600502, "Marlo joins!", 5)]
    [InlineData(600202, "Victory!", 4)]
    public void WhoeverJoinsByAWonLevelLeapsOntoTheStageUnlessTheBandHasHimAlready(int heroAndStar, string title, int onStage)
    {
        game = Game.Home();
        Planted.Row(FloorFightData.Get(6), row => row.BreakDropID = heroAndStar);
        var party = Win().VTitle;
        game.Run(2);

        Assert.Equal((title, onStage), (party.Ribbon.GetBelow<Text>()!.Value, party.Team.AllBelow<Showcase>().Count()));
        // The places together may not be wider than the stage they stand on, with one unit allowed
        // for rounding.
        Assert.InRange(party.Team.Children.Sum(place => place.Area!.Width), 0, party.Team.Area!.Width + 1);
    }

    [Theory]
    [InlineData("won", 1.3f)]
    [InlineData("lost", 1.3f)]
    [InlineData("against the clock", 1.3f)]
    [InlineData("won a friend", 2.1f)]
    public void WhoeverStillDrumsOnTheCardsSeesHowTheFightEnded(string end, float seconds)
    {
        game = Game.Home();
        if (end == "won a friend") Planted.Row(FloorFightData.Get(6), row => row.BreakDropID = 600502);
        // The second card gives the finger its spot. Tapping goes on there after the fight,
        // whatever window has come to lie on top.
        var name = game.SetOut(end == "against the clock" ? Outing.ToChallenge : null).Node.AllBelow<SpSkillBtn>().ElementAt(1).Name;
        var finger = game.Middle(name.Node);
        Room.TaskFinish(end != "lost");

        // The condition itself taps and lets time pass, about a tenth of a second per check. Hence
        // the tolerance of 0.3 around the expected time.
        game.RunUntil(() => Drummed() is ResultFrame, limit: 4);
        double since = game.Stage.Clock.Real;
        game.RunUntil(() => Drummed() is not ResultFrame, limit: 4);

        // The result has to withstand the tapping for about 1.3 seconds, or 2.1 when a hero joins,
        // and must give way soon after.
        Assert.InRange(game.Stage.Clock.Real - since, seconds - 0.3, seconds + 0.3);

        ZovFrame? Drummed()
        {
            game.Drag(finger, by: default, seconds: 0.05f);
            game.Run(0.05f);
            return Windows.FFrame;
        }
    }

    [Theory]
    [InlineData("a level")]
    [InlineData("a duel on a slow line")]
    public void WhoFoughtStandsOnTheRoadUntilTheResultHasCoveredIt(string fight)
    {
        game = Game.Home();
        bool duel = fight != "a level";
        game.SetOut(duel ? Outing.ToArena : null);
        // A duel waits for the server's answer before it shows the result, so the delay stretches
        // the time in which the road could stand empty.
        if (duel) game.Server.Spoil("pvp/battle/upload", Faults.Late(1));
        Room.TaskFinish(true);
        game.RunUntil(() => Room.Won != null);
        Assert.InRange(OnTheRoad(), GameController.Slots, 2 * GameController.Slots);
        // Just before the delayed answer arrives the fighters must still be there.
        if (duel) game.Run(0.9f);
        Assert.InRange(OnTheRoad(), GameController.Slots, 2 * GameController.Slots);

        game.Result<BattleResultFrame>();

        // Once the result covers the road, none of them may be live any longer.
        Assert.Equal(0, OnTheRoad());

        static int OnTheRoad() => World.roomobj!.AllBelow<FigureView>().Count(figure => figure.Live);
    }

    [Theory]
    [InlineData("a lost level")]
    [InlineData("a duel")]
    [InlineData("a challenge")]
    public void TheResultStaysInSightUntilHomeIsThereAndOnlyThen(string fight)
    {
        game = Game.Home();
        game.SetOut(fight switch { "a duel" => Outing.ToArena, "a challenge" => Outing.ToChallenge, _ => null });
        if (fight == "a duel") game.Server.Spoil("pvp/battle/upload", Faults.Reply("""{"result":0,"credit_diff":17}"""));
        Room.TaskFinish(fight != "a lost level");
        var result = game.Result<ResultFrame>();
        // Kept aside because the sheet has to be checked after its window has given way.
        var paper = result.Sheet;
        game.Tap(result.NodeDouble.Active ? result.Back2MainBtn_2 : result.Back2MainBtn_1);
        game.Run(0.8f);
        // For a while after the tap no window is in front. The sheet must still cover the stage,
        // or the player would look at a gap; it goes only once home has come.
        Assert.Equal((true, null), (paper.Exists() && paper.Active, Windows.FFrame));

        game.RunUntil(() => Windows.FFrame != null);
        game.Run(0.3f);
        Assert.False(paper.Exists());
    }

    [Fact]
    public void TheNewsOfMoreGoldDoesNotFollowWhoeverHurriesOnIntoTheNextFight()
    {
        game = Game.Home("level30");
        game.SetOut();
        Room.TaskFinish(true);
        var result = game.Result<BattleResultFrame>();
        game.Tap(result.NodeDouble.Active ? result.Back2MainBtn_2 : result.Back2MainBtn_1);
        game.RunUntil(() => Windows.HaveFrame(FrameEnum.NextFloorFrame), limit: 1);
        game.Run(0.4f);

        // Tapped while the banner is still up. A tenth of a second later it must be gone, without
        // waiting for its own time to run out.
        game.Tap(game.Page<HomeUI>().FightBtn);
        game.Run(0.1f);

        Assert.False(Windows.HaveFrame(FrameEnum.NextFloorFrame));
    }

    [Fact]
    public void AFightThatIsLostRightAfterTheStartDoesNotLeadTheCameraBackToTheTitle()
    {
        game = Game.Home("level80");
        game.SetOut();
        // Measured during the fight. A band that loses within seconds is decided while the opening
        // may still be moving the camera, and the height may not change by more than one unit
        // afterwards.
        float height = game.Stage.Camera!.Node.WorldPosition.Y;
        game.RunUntil(() => BattlefieldModule.Instance.Decided, limit: 6);

        game.RunUntil(() => Room.Won != null);

        Assert.InRange(game.Stage.Camera.Node.WorldPosition.Y, height - 1, height + 1);
    }

    [Fact]
    public void TheLastOfTheEnemiesHealthIsSeenBesideTheirSign()
    {
        game = Game.Home();
        var bar = game.SetOut().EnimyHpSlider;
        // Two pictures that differ only in the last four hundredths of health. Where they differ,
        // that strip of the bar can be seen.
        var (empty, little) = (Painted(0), Painted(0.04f));

        // The area of the strip in screen pixels: 0.04 of the width times the height, times the
        // scale squared because it applies in both directions. Fewer than half of these pixels
        // would mean that something hides the end of the bar.
        float whole = 0.04f * bar.Node.Area!.Width * bar.Node.Area.Height * MathF.Pow(bar.Node.World.M11, 2);
        Assert.InRange(empty.Zip(little).Count(pixel => pixel.First != pixel.Second), 0.5f * whole, 1.5f * whole);

        SkiaSharp.SKColor[] Painted(float health)
        {
            // Both sliders are set, so neither is still gliding after the other when the picture
            // is taken.
            bar.FSlider.Value = bar.BSlider.Value = health;
            using var pixels = game.Pixels();
            return pixels.Pixels;
        }
    }

    [Fact]
    public void APauseBeforeDoubleSpeedSetsInLeavesTheFightersAsFastAsTheirBullets()
    {
        game = Game.Home("veteran");
        ConfigInGame.DoubleSpeed = true;
        game.SetOut();
        // Pauses immediately after setting out, before the double speed has been applied. It then
        // has to be in force after the pause as if nothing had come between.
        AppControlModule.Instance.PauseInFighting();
        game.Run(1);
        AppControlModule.Instance.ContinueFighting();
        game.Run(0.1f);

        FirstHero.BusyTime = 10;
        game.Run(0.5f);

        Assert.Equal(2, game.Stage.Clock.Scale);
        // Half a second at double speed is one second of game time, so 10 becomes 9. The tolerance
        // covers a tick of a tenth.
        Assert.Equal(9, FirstHero.BusyTime, tolerance: 0.15);
    }

    [Fact]
    public void ALostLevelGreysTheCardsAndItsShortcutLeadsToTheDraws()
    {
        game = Game.Home("level200");
        var fight = game.SetOut();
        // This band is too weak for its level and loses without help, so TaskFinish is not needed.
        game.RunUntil(() => !World.IsFight, limit: 120);
        game.Run(0.5f);
        Assert.All(fight.Node.AllBelow<SpSkillBtn>(), card => Assert.Equal(SpSkillBtnState.dead, card.state));
        var result = game.Result<BattleResultFrame>();
        Assert.True(result.DTitle.Live && !result.VTitle.Live && !result.DoubleRewardBtn_2.Live);

        game.Tap(result.ToLotteryBtn);
        // After the first tap the result accepts no other, so the player cannot leave in two
        // directions at once. Tap throws when its button cannot be pressed.
        Assert.Throws<InvalidOperationException>(() => game.Tap(result.Back2MainBtn_1));

        game.Page<LotteryFrame>();
        Assert.Equal(200, DataModule.MainLv);
    }

    [Fact]
    public void APauseKeepsTheSpeedAndGivingUpIsADefeatAfterWhichNobodyCanPause()
    {
        game = Game.Home();
        var fight = game.SetOut();
        game.Tap(fight.DoubleTog);
        var pause = game.Pause();
        Assert.Equal(0, game.Stage.Clock.Scale);
        game.Tap(pause.ContinueBtn);
        game.Run(0.4f);
        // The parameter is in ten-thousandths, so 20000 would stand for a scale of 2.
        Assert.Equal(Parameters.DoubleSpeed / 10000f, game.Stage.Clock.Scale);

        game.Tap(game.Pause().GiveUpBtn);
        // Leaving the app during a fight would open the pause window. After giving up it must not,
        // and the option button is gone as well.
        game.Stage.Tell(AppChange.Paused);
        Assert.False(Windows.HaveFrame(FrameEnum.BattleOptionUI) || fight.OptionBtn.Live);
        game.Stage.Tell(AppChange.Resumed);
        game.Tap(game.Result<BattleResultFrame>().Back2MainBtn_1);

        game.Page<HomeUI>();
        // A defeat leaves the player on level 6, and home runs at normal speed although the fight
        // was at double.
        Assert.Equal((6, 1f), (DataModule.MainLv, game.Stage.Clock.Scale));
    }

    [Fact]
    public void WithoutAutoAnEarlyTapWaitsForTheEnergyAloneAndTheSpeedSwitchDoesNotThawTheCutIn()
    {
        game = Game.Home();
        var fight = game.SetOut();
        game.Tap(fight.AutoTog);
        // Busy for much longer than the test lasts. If the special begins all the same, it has
        // waited for nothing but its energy.
        FirstHero.BusyTime = 20;
        game.Tap(fight.Node.GetBelow<SpSkillBtn>()!.Button);
        game.Run(0.3f);
        // Tapped without enough energy, the card neither starts a cut-in nor frees the hero from
        // what he is doing.
        Assert.Equal((false, true), (fight.CutIn.Freezes, FirstHero.BusyTime > 19));

        FirstHero.GetSpSkill()!.curEnergy = FirstHero.GetSpSkill()!.NeedEnergy;
        game.RunUntil(() => fight.CutIn.Freezes, limit: 5);
        // The switch changes the speed while the cut-in holds the clock at zero. The new speed may
        // only show when the cut-in is over.
        game.Tap(fight.DoubleTog);
        Assert.Equal(0, game.Stage.Clock.Scale);

        game.RunUntil(() => fight.CutIn.openTimes == 0, limit: 1.2f);
        Assert.Equal(Parameters.DoubleSpeed / 10000f, game.Stage.Clock.Scale);
        Assert.False(ConfigInGame.AutoSpSkill);
    }

    [Fact]
    public void TheFightThatWaitsForTheGuidedTapStillWaitsWhenTheWindowComesBack()
    {
        game = Game.Home();
        Guided.Reach(GuideStep.SpecialReady);
        Some.Change(() => DataModule.MainLv = 1);
        game.SetOut();
        FirstHero.GetSpSkill()!.curEnergy = FirstHero.GetSpSkill()!.NeedEnergy;
        // At this step the guide has stopped the fight until the player taps the card. Leaving the
        // app and returning must not lift that stop, though it may lift an ordinary one.
        game.RunUntil(() => LogicModule.Instance.IsPrepared(GuideStep.SpecialUsed));

        game.Stage.Tell(AppChange.Paused);
        game.Stage.Tell(AppChange.Resumed);
        game.Run(0.5f);

        Assert.True(AppControlModule.Instance.IsPause);
    }

    [Fact]
    public void TheFirstFightHasNoSwitchesAndWaitsForTheGuidedTapOnAReadyCard()
    {
        game = Game.Home();
        Guided.Reach(GuideStep.SpecialReady);
        Some.Change(() => DataModule.MainLv = 1);
        var fight = game.SetOut();
        Assert.False(fight.AutoTog.Live || fight.DoubleTog.Live || fight.OptionBtn.Live);

        FirstHero.GetSpSkill()!.curEnergy = FirstHero.GetSpSkill()!.NeedEnergy;
        game.RunUntil(() => AppControlModule.Instance.IsPause, limit: 1.3f);
        // Gives the guide's highlight time to settle before its position is read. The fight stands
        // still meanwhile.
        game.Run(1.5f);
        var sign = fight.Node.GetBelow<SpSkillBtn>()!.Ready;
        // A point just inside the lower or upper edge of the sign: 0.45 of its height from the
        // middle, where 0.5 would be the edge. The highlight has to let taps through over the
        // whole sign, not only in its centre.
        var edge = game.Middle(sign) + new Vector2(0, 0.45f * sign.Area!.Height * sign.World.M22);
        Assert.True(game.Stage.Root.GetBelow<GuideHighlightMask>()!.touchRect.Contains(edge));
        game.Drag(edge, by: default, seconds: 0.05f);

        game.RunUntil(() => fight.CutIn.Freezes, limit: 5);
        // The switch for automatic specials appears after the guided tap, and it is off.
        Assert.True(fight.AutoTog.Live && !fight.AutoTog.IsOn);
    }

    [Fact]
    public void OverlappingCutInsCloseWithTheLastAndNoneOutlivesItsFight()
    {
        game = Game.Home();
        var overlay = game.SetOut().CutIn;
        void Show() => overlay.HandleFrameShown((int)CreatureElement.fire, show: true, skillId: -1, creatureId: -1);
        Show();
        Show();
        // Two are open and one is closed, so the overlay must stay. The second is left open on
        // purpose: the end of the fight has to clear it away.
        overlay.HandleFrameShown(-1, show: false, -1, -1);
        Assert.True(overlay.UIWind.Active);

        Room.TaskFinish(false);
        game.Result<BattleResultFrame>();
        Assert.Null(game.Stage.Root.GetBelow<SkillEffectFrame>());
    }

    [Fact]
    public void ARewardThatNobodyTapsReachesItsCounterWhileTheFightGoesOn()
    {
        Strong("level20");
        var board = game.SetOut(Outing.ToChallenge).BossShow;

        // Nobody taps the reward, so a changed counter means that it was collected by itself. The
        // fight must still be on, since its end would settle everything anyway.
        game.RunUntil(() => board.CoinNumText.Value != "0", limit: 20);

        Assert.True(World.IsFight);
    }

    [Fact]
    public void WhatAnEnemyHasDroppedStaysWhenItVanishes()
    {
        game = Game.Home();
        var stage = SpTaskFightData.All.First(row => row.TaskType == (int)ConfigInGame.TaskType.Task_Egg);
        game.StartFight(FightBuild.Sptask(stage.Index, 0, EverydayCountData.GetKeys()[0], ConfigInGame.TaskType.Task_Egg, isBoss: true));
        game.RunUntil(() => Fights.Standing(CreatureType.enimy).Count > 0);
        var board = game.Page<BattleBottomFrame>().BossShow;
        var enemy = Fights.Standing(CreatureType.enimy)[0];
        // Damage of exactly one tier, reported by notice, earns exactly one reward. The enemy's
        // own health is not touched by it.
        NoticeTool.Broadcast(NoticeEnum.HURT, new HurtData { to = enemy.baseInfo, curDamage = Room.Tiers!.DamageValue });
        Assert.Equal(1, Room.BossItemNum);

        Fights.Fell(CreatureType.enimy);
        game.Run(5.5f);

        Text[] counters = [board.CoinNumText, board.DiaNumText, board.DustNumText, board.BoxNumText];
        // The reward has reached one of the four counters although the enemy that dropped it has
        // vanished. Its kind is drawn, so any of them may be the one.
        Assert.Single(counters, counter => counter.Value != "0");
    }

    [Fact]
    public void TheStrongestBandsGoldCounterStopsAtTheMostThatAFightPays()
    {
        Strong("level20");
        var board = game.SetOut(Outing.ToChallenge).BossShow;

        // Twice 2,000,000,000 exceeds the largest int, 2,147,483,647. The counter must stop there
        // instead of turning negative.
        for (int box = 0; box < 2; box++) ChallengeBoard.Credit(ItemTools.ID_Gold, 2_000_000_000);

        Assert.Equal("2,147 M", board.CoinNumText.Value);
    }

    [Fact]
    public void EggThievesCountEggsUnderAnEgg()
    {
        Strong("level20");
        var board = game.SetOut(() => GameController.Instance.SpTask2PreBattleFrame(SpTaskItemData.Get(7001))).BossShow;
        ChallengeBoard.Credit(ItemTools.ID_Egg, 3);
        ChallengeBoard.Credit(ItemTools.ID_Egg, 1);

        // Eggs are added up in the box counter, so the icon beside it has to be changed to an egg.
        Assert.Equal(("4", Art.Icon("egg")), (board.BoxNumText.Value, board.BoxNumText.Node.Parent!.Find("Icon")!.Get<Image>()!.Sprite));
    }

    [Fact]
    public void AChallengeCountsATappedRewardAndOpensEveryBoxAtTheEnd()
    {
        Strong("level20");
        var board = game.SetOut(Outing.ToChallenge).BossShow;
        Text[] counters = [board.CoinNumText, board.DiaNumText, board.DustNumText, board.BoxNumText];
        game.RunUntil(() => Room.BossItemNum == 1);
        var reward = game.Stage.Root.GetBelow<BossRewardItem>()!;
        game.Tap(reward.button);
        game.RunUntil(() => !reward.Exists(), limit: 3);
        string shown = Assert.Single(counters, counter => counter.Value != "0").Value;
        // Gold counts by its amount, anything else by the piece. The short form may end in a
        // space, which the counter does not show.
        Assert.Equal(reward.ID == ItemTools.ID_Gold ? UITools.ShowBigNumber(reward.Value).TrimEnd() : "1", shown);

        // Enough boxes to overfill the view, so that the list must have scrolled by the time the
        // last is opened.
        game.RunUntil(() => Room.BossItemNum >= 12, limit: 60);
        game.Tap(game.Pause().GiveUpBtn);
        var result = game.Result<BattleResultBossFrame>();
        // The number climbs as the boxes open one after another. Reaching the full count marks the
        // end of that show.
        game.RunUntil(() => result.boxNumText.Value == $"{Room.BossItemNum}", limit: 10);

        Assert.Equal(Room.BossItemNum, result.GiftParent.Children.Count(box => box.Active));
        Assert.True(result.boxScr.Offset > 0);
        var dealt = BattleCountModule.Instance.AllPartnerData().Values.First().WholeBossCause();
        Assert.Equal(new BigInteger(dealt), result.UICountItems[0].CauseDamText.current);
        game.Tap(result.NodeDouble.Active ? result.Back2MainBtn_2 : result.Back2MainBtn_1);
        game.RunUntil(() => World.GetMachine()!.Active, limit: 1.2f);
    }

    [Theory]
    [InlineData("won")]
    [InlineData("lost")]
    [InlineData("won, but the report got lost")]
    public void OnlyAWonTowerShowsTheHeroesWhoFoughtThereOnItsBoard(string end)
    {
        game = Game.Home("level40");
        var band = Outing.Harmony(CreatureElement.wind);
        // Only the third place of the tower team is filled. The board must show the hero there,
        // with the other places empty and nobody moved up.
        Some.Change(() => CoreDataModule.Instance.Set(DataModule.Key_WindTeam, new List<int> { 0, band[2].id, 0, 0 }));
        game.SetOut(Outing.ToTower(GameController.TowerAttribute.wind));
        if (end.EndsWith("got lost")) game.Server.Spoil("user/tower_score_set", Faults.Result(0));
        Room.TaskFinish(win: end != "lost");
        game.Result<BattleResultFrame>();
        game.Settle();
        // The first report was refused. This call has to lead to the result reaching the server
        // after all, since the same entry is expected as for a plain win.
        if (end.EndsWith("got lost")) DataModule.GetAllTaskLv();
        game.Settle();
        List<Ranked_info> shown = [];
        // Asks for the player's own rank first and then for the board from that rank to the same,
        // which is a single row.
        ServerModule.Instance.TowerRankGet("Wind", own => ServerModule.Instance.TowerTop("Wind", own["rank"]!.Int, own["rank"]!.Int, true,
            board => shown = board.To<tower_topRes>().ranked_users!), null);
        game.Settle();
        int[][] expected = end == "lost" ? [] : [[0, band[2].c, 0, 0]];
        Assert.Equal(expected, shown.Select(player => player.hero_id!.ToArray()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OnlyTheLastLevelOfACountryBeginsTheJourney(bool last)
    {
        // The first level of the second country. One before it is the last of the first country,
        // two before it an ordinary level.
        int border = FloorFightData.All.First(level => level.ThemeID != FloorFightData.Get(1).ThemeID).Index;
        game = Game.Home($"level{border - (last ? 1 : 2)}");
        game.SetOut();
        Room.TaskFinish(true);
        var result = game.Result<BattleResultFrame>();
        bool journey = false;
        // Registered before the tap, because the notice is sent at once and the check follows
        // without a frame in between.
        World.Listen(NoticeEnum.NewThemeReturn, () => journey = true);

        game.Tap(result.NodeDouble.Active ? result.Back2MainBtn_2 : result.Back2MainBtn_1);

        Assert.Equal(last, journey);
        game.Page<HomeUI>();
    }

    [Theory]
    [InlineData(true, 17, "+17")]
    [InlineData(false, 17, "-17")]
    [InlineData(false, 0, "0")]
    public void ADuelShowsItsPointsAndNeitherRewardsNorAdvice(bool win, int change, string points)
    {
        game = Game.Home();
        Assert.Equal("Barnaby Quince", game.SetOut(Outing.ToArena).ArenaInfo.ArenaOtherName.Value);
        // The server reports the size of the change. The sign comes from winning or losing, and
        // zero has none.
        game.Server.Spoil("pvp/battle/upload", Faults.Reply($$"""{"result":0,"credit_diff":{{change}}}"""));
        Room.TaskFinish(win);
        var result = game.Result<BattleResultFrame>();

        Assert.Equal(points, result.ArenaScore.Value);
        Assert.False(result.RewardGo.Active || result.FailTipGo.Active || result.NodeDouble.Active);
        game.Tap(result.Back2MainBtn_1);
        Assert.True(World.isArenaBack);
    }

    [Fact]
    public void ADuelInANarrowWindowCutsNobodyInHalf()
    {
        game = Game.Home();
        game.Stage.Resize(new(400, 900));
        game.SetOut(Outing.ToArena);

        // Checks a point 0.16 to either side of each duellist, so that not just the middle but the
        // width of the figure lies inside the 400 pixels.
        foreach (var side in (float[])[-0.16f, 0.16f])
            Assert.All(BattlefieldModule.Instance.creatures, duellist =>
                Assert.InRange(game.Stage.Camera!.Screen(new(duellist.Pos + new Vector2(side, 0), 0)).X, 0, 400));
    }

    [Fact]
    public void TheRivalsBarShowsTheHealthThatTheirGearGivesThem()
    {
        game = Game.Home("veteran");
        var fight = game.SetOut(() =>
        {
            Outing.ToArena();
            // Put on after the rivals are known and before the fight is built from them, so that
            // their health includes the gear.
            foreach (var rival in ArenaModule.Instance.OtherDefenceInfo) rival.equip1 = rival.equip2 = rival.equip3 = 40;
        });
        // Taken once before anyone is hurt, because the fallen still belong to the total. With
        // four rivals of equal health, two fallen and one halved leave 1.5 of 4, or 0.375.
        var rivals = Fights.Standing(CreatureType.enimy);
        foreach (var rival in rivals.Take(2)) Hurt(rival, rival.Hp);
        Hurt(rivals[2], rivals[2].Hp / 2);

        Assert.Equal(rivals.Sum(rival => rival.Hp) / rivals.Sum(rival => rival.MaxHP), fight.EnimyHpSlider.FSlider.Value, tolerance: 0.01);

        static void Hurt(CreatureRuntimeData rival, float damage)
        {
            // The health is lowered first, then reported: the bar is brought up to date by the
            // notice and must find the new value.
            rival.Hp -= damage;
            NoticeTool.Broadcast(NoticeEnum.HURT, new HurtData { to = rival.baseInfo, damage = damage });
        }
    }

    [Fact]
    public void AFightThatNeitherSideCanWinSaysWhyItIsLostAndInShortFiguresWhatWasDone()
    {
        game = Game.Home();
        game.SetOut();
        // Only reported, so the hero lives on while the statistics hold a figure long enough to
        // need the short form.
        NoticeTool.Broadcast(NoticeEnum.HURT, new HurtData { to = FirstHero.baseInfo, damage = 56_035_808 });
        game.Idle();

        var result = game.Result<BattleResultFrame>();

        Assert.Equal(LocalModule.Local("ui_result_undecided"), result.Advice.Value);
        Assert.Equal("56 M", result.UICountItems[0].GetDamText.Value);
    }

    [Fact]
    public void TheBoxesOfAChallengeCanBeHadTwiceAndTheWayOnIsWhereItAlwaysIs()
    {
        Strong("level20");
        // All challenges, since the one that Outing.ToChallenge picks is not known here.
        foreach (var challenge in SpTaskFightData.All) Planted.Row(challenge, row => row.AdDouble = true);
        Some.Change(() => DataModule.SkipAdTime = TimeModule.Instance.Days);
        game.SetOut(Outing.ToChallenge);
        game.RunUntil(() => Room.BossItemNum >= 3, limit: 60);
        Room.TaskFinish(true);
        var result = game.Result<BattleResultBossFrame>();
        game.Run(1);
        // Each layout has its own way out. Both must lie on the same spot, so that the player
        // finds the button wherever he is used to it.
        Assert.Equal(result.Back2MainBtn_1.Node.Area!.Middle, result.Back2MainBtn_2.Node.Area!.Middle);

        game.Tap(result.DoubleRewardBtn_2);
        game.Run(1);

        Assert.Equal(2 * Room.BossItemNum, result.GiftParent.Children.Count(box => box.Active));
    }

    /// <summary>On a level that pays one diamond, with the right to double it without a play.</summary>
    void StrongBeforeADiamond()
    {
        // First, because it opens the game whose tables and player the following lines change.
        Strong("level6");
        Planted.Row(FloorFightData.Get(6), row =>
        {
            row.BreakDropID = ItemTools.ID_Diamond;
            row.AdDouble = true;
        });
        Some.Change(() => DataModule.SkipAdTime = TimeModule.Instance.Days);
    }

    /// <summary>
    /// Wins without fighting: the room is told the outcome as soon as the band has set out. The
    /// game must be open already. It can be called again for the next level once home is reached.
    /// </summary>
    BattleResultFrame Win()
    {
        game.SetOut();
        Room.TaskFinish(true);
        return game.Result<BattleResultFrame>();
    }

    void Strong(string player)
    {
        game = Game.Home(player);
        // A harmonious team at level 60 is far ahead of these early levels, so the fights are won
        // by play. It changes the current player and so has to follow Game.Home.
        Outing.Harmony(CreatureElement.fire, level: 60);
    }
}
