/*
 * Tests the world behind the home page: map, band, camera, music and rivals, and what follows a
 * won level, such as batteries, news and windows that come by themselves. A test starts a game,
 * moves its clock with Run, RunUntil or Settle, and reads singletons such as World and DataModule,
 * so the game has to exist before they are touched. A win is either played with SetOut and a
 * fight, or reported by setting MainLv and then calling MainLvFinished or broadcasting its notice.
 * Reopen stands for closing and restarting, and shows what was saved.
 */
using static ZovGame.ConfigInGame;

namespace Client.Tests;

public sealed class HomeWorldTests
{
    static readonly object[] Home = [FrameEnum.HomeUI];

    static GameController World => GameController.Instance;

    [Fact]
    public void ComingHomeAgainAndAgainLeavesOneMapOneBandAndTheSameView()
    {
        using var game = Game.Home();
        // The camera needs time to come to rest, or the view taken here would be no fixed point to
        // compare with.
        game.Run(10);
        var view = game.Stage.Camera!.Node.WorldPosition;
        var machine = World.GetMachine()!;
        Assert.Equal(World.OnMap(GameController.MachinePlace)!.WorldPosition, machine.WorldPosition);

        for (int trip = 0; trip < 3; trip++)
        {
            World.ActiveMachineObj(false);
            World.PreBattleTargetGroup();
            // Before a fight the group has four members of equal weight, while at home a fifth
            // leads with weight 10. Each return must therefore rebuild the group; merely adding to
            // it would leave more than five after three trips.
            Assert.Equal([1f, 1, 1, 1], World.TargetGroup.Members.Select(member => member.Weight));
            World.ClearAllFake();
            CameraModule.Instance.SetVCamFollowOffsetForMainTask();
            World.ToMainDelayed(Home);
            game.Run(1.5f);
        }

        Assert.Single(game.Stage.Scene.AllBelow<Backdrop>());
        Assert.Equal(["rhea", "gruff", "pepper", "linnet"], game.Stage.Scene.AllBelow<Antics>().Select(figure => figure.Node.Name));
        Assert.Equal([10f, 1, 1, 1, 1], World.TargetGroup.Members.Select(member => member.Weight));
        Assert.Equal(view, game.Stage.Camera.Node.WorldPosition);
        Assert.True(machine.ActiveInTree);
        Assert.True(ZovFrameManager.Instance!.HaveFrame(FrameEnum.HomeUI));
        // One entry after three trips means that the music plays on and isn't started again by
        // each homecoming.
        Assert.Single(game.Heard, sound => sound.EndsWith("bgm_home"));
    }

    [Theory]
    [InlineData("band", false)]
    [InlineData("band-drag", true)]
    public void RingsShowOnlyWhileAHeroIsCarried(string screen, bool shown)
    {
        using var game = ScreenAttribute.All()[screen](new());

        // A ring that isn't shown still exists, scaled to zero, so its scale is what tells.
        Assert.Equal(shown, game.Stage.Root.AllBelow<Antics>().Any(hero => hero.Ring!.Scale.X > 0));
    }

    [Theory]
    [InlineData("new")]
    [InlineData("veteran")]
    public void APlayerReachesHomeWithoutAnErrorInTheLog(string player)
    {
        List<string> errors = [];
        // Subscribed before the launch, so that errors during the start are caught too. The event
        // is static: without the removal in the finally block, this test would go on listening to
        // later games.
        Log.Written += Note;
        try
        {
            Game.Home(player).Dispose();
        }
        finally
        {
            Log.Written -= Note;
        }

        Assert.Empty(errors);

        void Note(LogLevel level, string line)
        {
            if (level == LogLevel.Error) errors.Add(line);
        }
    }

    [Theory]
    [InlineData(5, 0)]
    [InlineData(6, 2)]
    public void EveryWonLevelAfterTheGuideBringsABattery(int level, int batteries)
    {
        using var game = Game.Start();
        Planted.Row(FloorFightData.Get(level), row => row.GoldSecond = "18");
        Some.Change(() => DataModule.MainLv = level);

        // The same level is reported twice. At level 6 each report brings a battery, which makes
        // two; at level 5 neither does, and the planted rate of 18 isn't stored either.
        for (int win = 0; win < 2; win++)
        {
            // The cast keeps the array whole as the first argument, the same shape as
            // MainLvFinished([Home]); without it the array itself could be taken for the argument
            // list.
            NoticeTool.Broadcast(NoticeEnum.MainLvFinish, (object)Home);
            game.Settle();
        }

        Assert.Equal(batteries, DataModule.Battery);
        Assert.Equal(batteries == 0 ? 0 : 18, game.Stage.Preferences.GetInt("GoldSecond"));
    }

    [Theory]
    [InlineData("on the victory's window")]
    [InlineData("on the journey")]
    [InlineData("at home")]
    public void AWonLevelBringsOneBatteryAndItsNewsWhereverTheGameIsClosed(string closed)
    {
        int border = FloorFightData.All.First(level => level.ThemeID != FloorFightData.Get(1).ThemeID).Index;
        // Puts the unlock on the last level before the new country, so that one win brings both a
        // journey and a new side mode.
        Planted.Row(SpTaskUIData.Get(ExplorePages.Boss), row => row.UnlockLevel = border - 1);
        using var game = Game.Home($"level{border - 1}");
        game.SetOut();
        game.Win();
        var result = game.Result<BattleResultFrame>();
        // With a battery running, none is taken out of the stock.
        Some.Change(() => CoreDataModule.Instance.Set(DataModule.Key_BatteryStartST, game.Stage.Clock.Now.Ticks));
        // Read after the win but before the way home: this level's battery isn't in the stock yet,
        // and must be there after the restart.
        int before = DataModule.Battery;
        // The result window has two layouts, each with its own way back, and only the active one
        // can be tapped.
        if (closed != "on the victory's window") game.Tap(result.NodeDouble.Active ? result.Back2MainBtn_2 : result.Back2MainBtn_1);
        if (closed == "on the journey") game.RunUntil(() => World.TimelineObj.Exists());
        if (closed == "at home") game.Page<HomeUI>();

        using var again = game.Reopen();
        Assert.Equal((before + 1, true), (DataModule.Battery, LogicModule.Instance.CheckLogicPrep(GuideStep.NewPage)));
        // Closed at home, the game starts again with no unlock pending; closed earlier, it has to
        // find the unlock again by itself.
        Assert.Equal(closed == "at home" ? 0 : border, ZovFrameManager.Instance!.UnlockExploreId);

        // A second restart shows that the battery isn't paid out once more.
        using var later = again.Reopen();
        Assert.Equal(before + 1, DataModule.Battery);
    }

    [Fact]
    public void EachLevelWonBringsItsBatteryHoweverLateTheAnswers()
    {
        const int Wins = 3;
        using var game = Game.Home("level80");
        // With a battery running all the time, none is taken out of the stock.
        Some.Change(() => CoreDataModule.Instance.Set(DataModule.Key_BatteryStartST, game.Stage.Clock.Now.AddHours(1).Ticks));
        int before = DataModule.Battery;
        // Thirty late answers keep uploads under way while the next levels are already being won,
        // so an answer that carries old data could overwrite a newer stock.
        game.Server.Spoil("user/setmany", Enumerable.Repeat(Faults.Late(9), 30));

        for (int win = 0; win < Wins; win++)
        {
            game.SetOut();
            // The condition itself acts: whenever it is asked, it fells the enemies present, so
            // those that appear later fall too, until the fight is decided.
            game.RunUntil(() =>
            {
                Fights.Fell(CreatureType.enimy);
                return World.roomFight!.Won != null;
            });
            var result = game.Result<BattleResultFrame>();
            game.Tap(result.NodeDouble.Active ? result.Back2MainBtn_2 : result.Back2MainBtn_1);
            game.Page<HomeUI>();
            game.Run(1);
        }
        // Leaves time for the late answers to come in before the stock is counted.
        game.Settle(300);

        Assert.Equal(before + Wins, DataModule.Battery);
    }

    [Fact]
    public void AWonLevelsBatteryIsSavedAndOnlyANewGoldRateIsAnnounced()
    {
        using var game = Game.Start();
        int announced = 0;
        game.Stage.Assets.Remove(FrameData.Get(FrameEnum.NextFloorFrame).PrefabPathFile);
        // The prefab's factory runs once for each window built, so counting in it counts the
        // announcements. The real prefab is removed first to free its path.
        game.Stage.Assets.Add(FrameData.Get(FrameEnum.NextFloorFrame).PrefabPathFile, () => new Node($"{++announced}", new Announcement(), At.Fill()));
        // A level whose rate equals that of the level before it, so winning it has no news to
        // tell.
        var same = FloorFightData.All.First(level => level.Index > 6 && level.GoldSecond == FloorFightData.Get(level.Index - 1).GoldSecond).Index;
        Some.Change(() =>
        {
            // With a battery running, none is taken out of the stock.
            CoreDataModule.Instance.Set(DataModule.Key_BatteryStartST, game.Stage.Clock.Now.Ticks);
            // The wheel would come at level 100, and the news wait for it.
            DataModule.HasShowLuckyDraw = true;
        });

        // The first win brings a new rate (1), the second the same rate (still 1), level 100 a new
        // one again (2). All three still bring a battery, hence the 3 after the restart.
        Assert.Equal([1, 1, 2], ((int[])[same - 1, same, 100]).Select(Win).ToList());

        using var again = game.Reopen();
        Assert.Equal((3, (int)MachineModule.GoldSecond(100)), (DataModule.Battery, World.OldGoldSecond));

        int Win(int level)
        {
            // Clears away the previous round's announcement, since news waits while a window has
            // the player.
            ZovFrame.HideAllFrame();
            game.Run(1);
            Some.Change(() => DataModule.MainLv = level);
            World.MainLvFinished([Home]);
            game.Run(0.1f);
            Assert.Equal("flash", game.Stage.Root.GetBelow<MachineTag>()!.UIflashAnimator.State);
            return announced;
        }
    }

    [Theory]
    [InlineData(FrameEnum.TipsFrame)]
    [InlineData(FrameEnum.GetItemsFrame)]
    [InlineData(FrameEnum.StoreFrame)]
    [InlineData(FrameEnum.LuckyDrawFrame)]
    public void WhatComesByItselfWaitsForTheWindowThatHasThePlayerAndThenTakesTurns(FrameEnum kind)
    {
        using var game = Game.Home("level16").LetHarvestCome();
        Settings.Current = Settings.Current with { StorePage = "http://localhost/" };
        game.Stage.Clock.Skip(TimeSpan.FromHours(1));
        var window = AnyWindow.Show(kind);
        OfflineModule.Instance.Announced = false;
        // With an old rate of zero, the current one counts as news.
        World.OldGoldSecond = 0;
        World.MainLvFinished([Home]);
        game.Run(2);
        Assert.Empty(Shown());

        window.Hide();
        foreach (var next in (FrameEnum[])[FrameEnum.OfflineHarvestFrame, FrameEnum.NextFloorFrame, FrameEnum.RateGame])
        {
            game.RunUntil(() => Shown().Any(), limit: 4);
            // The extra time would let a second window join the first if they didn't take turns.
            game.Run(1.5f);
            Assert.Equal([next], Shown());
            ZovFrame.HideFrame(next);
        }

        // Only the windows that come by themselves are counted, so the one opened by the test
        // doesn't disturb the comparison.
        IEnumerable<FrameEnum> Shown() => ZovFrameManager.Instance!.Listed.Select(frame => frame.FrameEnum)
            .Where(shown => shown is FrameEnum.OfflineHarvestFrame or FrameEnum.NextFloorFrame or FrameEnum.RateGame);
    }

    [Fact]
    public void TheNewsOfMoreGoldWaitsForWhoeverHasLeftHomeThroughAWindowAndThenComesOnce()
    {
        using var game = Game.Home("level16");
        AnyWindow.Show(FrameEnum.TipsFrame);
        Win();
        ZovFrame.TurnFrame(FrameEnum.HeroListUI);
        game.Run(1);
        Assert.DoesNotContain(game.Heard, IsNews);

        Win();
        game.Run(1);

        // Two wins but one sound: the news held back by the first win must not be played on top of
        // the second's.
        Assert.Single(game.Heard, IsNews);

        static void Win()
        {
            World.OldGoldSecond = 0;
            World.MainLvFinished([Home]);
        }

        static bool IsNews(string sound) => sound.EndsWith("road_onward");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheFirstStartPlaysTheTutorialOnAnEmptyMeadowAndWhoeverHasBegunGoesHome(bool first)
    {
        using var game = first ? Game.FirstStart() : Game.Start();

        game.Run(1.1f);

        // The timeline and the tutorial's saved mark belong to a first start only, while the Start
        // step must be unprepared in both cases.
        Assert.Equal((first, first, true),
            (World.TimelineObj.Exists(), StorageModule.HasStruct(StorageKey.Tutorial), !LogicModule.Instance.IsPrepared(GuideStep.Start)));
        Assert.Equal((!first, !first), (game.Shows(FrameEnum.HomeUI), World.FakeCreatueList.Any(figure => figure != null)));
        Assert.Single(game.Heard, sound => sound.EndsWith("bgm_home"));
    }

    [Fact]
    public void InAFightTheCameraLooksAheadOfThoseWhoStillStand()
    {
        using var game = Game.Home();
        game.Run(10);
        World.ClearTargetGroup();
        var (left, right) = (Fighter(-1), Fighter(2));

        // The left fighter is added twice but counts once: (-1 * 2 + 2 * 1) / 3 = 0, and the
        // camera looks 0.25 ahead of that. Counted twice, he would pull it to -0.15. Once he is
        // removed, the right one alone gives 2 + 0.25.
        foreach (var fighter in (Node[])[left, right, left]) World.Add2TargetGroup(fighter, fighter == left ? 2 : 1, 0, new());
        game.Frame();
        Assert.Equal(0.25f, game.Stage.Camera!.Node.WorldPosition.X, 0.001f);

        World.RemoveFromTargetGroup(left);
        game.Frame();
        Assert.Equal(2.25f, game.Stage.Camera.Node.WorldPosition.X, 0.001f);

        Node Fighter(float x) => new("fighter") { Position = new(x, 0, 0), Parent = World.UnitsLayer };
    }

    [Fact]
    public void AShakeRattlesTheViewAndLeavesItWhereItWasEvenIfAnotherCutsIn()
    {
        using var game = Game.Home();
        game.Run(10);
        var camera = game.Find("CM vcam1");
        var rest = camera.WorldPosition;
        List<float> heights = [];

        for (int frame = 0; frame < 60; frame++)
        {
            // The second impulse comes while the first is still shaking, so a shake that took its
            // rest position from the moving camera would end in the wrong place.
            if (frame is 0 or 10) camera.Get<CameraShake>()!.GenerateImpulse();
            game.Frame();
            heights.Add(camera.WorldPosition.Y - rest.Y);
        }

        // The view must move visibly both up and down, by at least 0.02, but stay within 0.1.
        Assert.InRange(heights.Max(), 0.02f, 0.1f);
        Assert.InRange(heights.Min(), -0.1f, -0.02f);
        Assert.Equal(rest, camera.WorldPosition);
    }

    [Fact]
    public void TheJourneyToANewCountryEndsAtHomeThere()
    {
        using var game = Game.Home();
        var meadow = game.Stage.Scene.GetBelow<Backdrop>()!.Pictures;
        Some.Change(() => DataModule.MainLv = FloorFightData.All.First(level => level.ThemeID != FloorFightData.Get(1).ThemeID).Index);
        ZovFrame.HideAllFrame();

        NoticeTool.Broadcast(NoticeEnum.NewThemeReturn);
        game.RunUntil(() => ZovFrameManager.Instance!.HaveFrame(FrameEnum.HomeUI));
        game.Run(10);

        // Exactly one backdrop with other pictures: the meadow was replaced, not covered.
        Assert.NotSame(meadow, Assert.Single(game.Stage.Scene.AllBelow<Backdrop>()).Pictures);
        Assert.Equal(5, World.TargetGroup.Members.Count);
    }

    [Fact]
    public void ASideModeIsAnnouncedRightAfterItsLevelIsWon()
    {
        using var game = Game.Home();
        int unlock = SpTaskUIData.Get(3).UnlockLevel;
        // MainLv is the level to be played next, so a won unlock level shows as unlock + 1. No
        // time passes before the checks: the call itself must do the announcing.
        Some.Change(() => DataModule.MainLv = unlock + 1);

        World.MainLvFinished([Home]);

        Assert.Equal(unlock + 1, ZovFrameManager.Instance!.UnlockExploreId);
        Assert.True(LogicModule.Instance.CheckLogicPrep(GuideStep.NewPage));
        Assert.False(World.CheckCurLevelSpTaskOpened(1));
    }

    [Theory]
    [InlineData(TaskType.Task_Main, true)]
    [InlineData(TaskType.Task_Dust, false)]
    public void TheCameraGlidesBackOnlyAfterAMainLevel(TaskType fight, bool glides)
    {
        using var game = Game.Start();
        var camera = game.Stage.Camera!;
        CameraModule.Instance.SetVCamFollowOffsetForMainTask(fight);
        Assert.Equal(-11, camera.Offset.Z);

        CameraModule.Instance.SetVCamFollowOffsetNormal();
        game.Run(0.05f);
        // After 0.05 the camera is still between -11 and -10 if it glides, and outside that range
        // if it jumps. By 0.15 both ways have ended at -10.
        Assert.Equal(glides, camera.Offset.Z is > -11 and < -10);
        game.Run(0.1f);
        Assert.Equal(-10, camera.Offset.Z);
    }

    [Fact]
    public void ExactlyTheHeroesThatAnErrandNamesAreAway()
    {
        using var game = Game.Home();
        // Hero 1 is marked as away though no errand names him, so the check has to clear old marks
        // as well as set new ones.
        var stale = DataModule.GetHeroData(1)!;
        stale.isDisPatch = true;
        Some.Change(() =>
        {
            DataModule.SetHeroData(1, stale);
            // The heroes are listed in the fourth part, split by slashes. The 99 matches none of
            // the player's heroes and is passed over, and the second errand has no fourth part, so
            // its 3 doesn't send hero 3 away.
            DataModule.DispatchList = ["7-100-1-2/4/99", "8-100-3", "", ""];
        });

        World.CheckHeroDispatch();

        Assert.Equal([2, 4], DataModule.GetHeroDataDic().Values.Where(hero => hero.isDisPatch).Select(hero => hero.id));
    }

    [Fact]
    public void RivalsStandMirroredAtTheirOwnPlacesAndLeaveWithTheArena()
    {
        using var game = Game.Home();
        World.Fight = FightBuild.ArenaFs([]);
        ArenaModule.Instance.OtherDefenceInfo = [new() { id = 6005, lv = 33, star = 2, pos = 3 }, new() { id = 6006, lv = 7, star = 1 }];

        World.CreateFakeCreatures(DataModule.GetTeamList());
        // Places count from one, so pos 3 is index 2. The rival without a place ends up at index
        // 1.
        Assert.Equal([null, "pim", "marlo", null], World.FakeArenaCreatueList.Select(figure => figure?.Name));
        var marlo = World.FakeArenaCreatueList[2]!;
        var level = World.FakeArenaCreatueList[2]!.GetBelow<FakeCreatureUI>()!.LvText;
        // A negative M11 means that the figure is mirrored; the label inside it must be turned
        // back, or its text would read backwards.
        Assert.Equal((string.Format(LocalModule.Local("LV {0}"), 33), true, true), (level.Value, marlo.World.M11 < 0, level.Node.World.M11 > 0));

        World.ToMainFrameState();
        game.Frame();
        // The four left are the player's own heroes.
        Assert.Equal(4, game.Stage.Scene.AllBelow<Antics>().Count());
    }

    [Fact]
    public void UnclaimedLettersLightTheMailButton()
    {
        var server = new TestServer();
        // Set up before the start, because the mail is asked for on the way in. Letters 1 and 3
        // lack the USED mark, which gives the count of 2.
        server.Spoil("user/mail_display", Enumerable.Repeat(Faults.Reply("""{"result":1,"detail":[{"MailID":1},{"MailID":2,"USED":true},{"MailID":3}]}"""), 2));

        using var game = Game.Start(server);

        Assert.Equal(2, RedModule.Instance.GetRedNum("rightlist.mail"));
    }

    sealed class Announcement : ZovFrame;
}
