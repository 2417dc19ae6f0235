/*
 * Plays fights to their end and checks what is left of them: levels, drops, uploads, windows and
 * daily tasks. A test usually plants rows or sets the level, starts a fight, ends it with Win,
 * Lose or PlayOut, and compares DataModule with values read beforehand. Some reopen the game to
 * see what was really saved, and others build two fights before winning either, so that both rest
 * on the same progress. The constructor listens for windows and daily tasks before a fight starts,
 * and Opened looks a window up in what was heard.
 */
using static ZovGame.ConfigInGame;

namespace Client.Tests;

public sealed class OutcomeTests : FightTest
{
    const string Upload = "pvp/battle/upload";

    readonly List<object[]> opened, tasks;

    public OutcomeTests()
    {
        opened = Hear(NoticeEnum.FRAME_ADD);
        tasks = Hear(NoticeEnum.UPDATE_DAILYTASK);
    }

    [Fact]
    public void LossesAreCountedUntilAWinSavesTheNextLevel()
    {
        int level = DataModule.MainLv;
        for (int i = 0; i < 2; i++)
        {
            game.StartFight();
            game.Lose();
        }
        Assert.Equal((level, 2), (DataModule.MainLv, CoreDataModule.Instance.Get(DataModule.Key_Alv_failnum, 0)));
        Assert.Empty(tasks);

        game.StartFight();
        // Cleared after the start, so that the single upload counted below is the win's own:
        // everything the win changes has to be saved in one request.
        game.Server.Heard.Clear();
        game.Win();
        Assert.Equal([1, 16], tasks.Select(task => task[0]));
        Assert.Single(game.Server.Paths, "user/setmany");

        using var later = game.Reopen();
        // The default of -1 tells a saved count of 0 from one that is missing.
        Assert.Equal((level + 1, 0), (DataModule.MainLv, CoreDataModule.Instance.Get(DataModule.Key_Alv_failnum, -1)));
    }

    [Theory]
    [InlineData(TaskType.Task_Main)]
    [InlineData(TaskType.Task_Dust)]
    [InlineData(TaskType.Arena)]
    public void WhoClosesTheGameOnTheLastBlowHasWon(TaskType type)
    {
        var server = game.Server;
        Some.Change(() => DataModule.MainLv = 200);
        // Read before the fight, because the outcome is expected to be exactly one more, whichever
        // counter Reached uses for the type.
        int before = Reached();
        game.StartFight(type switch { TaskType.Task_Main => null, TaskType.Arena => Duel(), _ => FightBuild.DustTask() });
        // The condition also acts: it fells whoever stands at each check, so later waves fall too.
        // It stops at the decision, and the game is reopened without waiting for the result.
        game.RunUntil(() =>
        {
            Fights.Fell(CreatureType.enimy);
            return Field.Decided;
        });

        using var later = game.Reopen();
        // The server tells a tower's level some time after the login.
        later.Run(1);

        Assert.Equal(before + 1, Reached());

        // A duel leaves no level behind, so its uploads are counted instead. The server was kept
        // in a variable before the reopening and is the one asked both times.
        int Reached() => type switch
        {
            TaskType.Task_Main => DataModule.MainLv,
            TaskType.Arena => server.Paths.Count(path => path == Upload),
            _ => DataModule.GetSpTaskLv(type),
        };
    }

    [Fact]
    public void TheLastBossCanBeBeatenAgainAndAgainButIsNoDiamondMine()
    {
        int last = FloorFightData.GetNum();
        Some.Change(() => DataModule.MainLv = last);
        Beat();
        // Read after the first win, which may still pay diamonds; only the second must not.
        int diamonds = DataModule.Diamond;

        Beat();

        Assert.Equal(diamonds, DataModule.Diamond);

        void Beat()
        {
            var room = game.StartFight();
            game.Win();
            // There is no level after the last, so MainLv stays where it is although the fight is
            // won.
            Assert.Equal((true, last), (room.Won, DataModule.MainLv));
        }
    }

    [Fact]
    public void TheLastPrizeComesOnceAndFromThenOnItsBossPaysLikeAnyLevel()
    {
        var (diamonds, dust) = PlantPrizes();

        var room = game.StartFight();
        game.Win();
        FightActions.Double(room);
        // The win pays one diamond and doubling pays it once more, which makes 2. The dust planted
        // for the level before must not come yet.
        Assert.Equal((diamonds + 2, dust), (DataModule.Diamond, DataModule.Dust));

        using var later = game.Reopen();
        room = later.StartFight();
        later.Win();
        // Now that the last prize is spent, the win pays the drop of the level before: one dust,
        // no diamond, and nothing else in Drops.
        Assert.Equal((diamonds + 2, dust + 1, ItemTools.ID_Dust), (DataModule.Diamond, DataModule.Dust, Assert.Single(room.Drops).ID));
    }

    [Fact]
    public void TheLastPrizeComesOnceAlsoWhenItsBossIsBeatenTwiceBeforeThatHasCounted()
    {
        var (diamonds, _) = PlantPrizes();
        // Both fights are built before either is won, so each is made while the last prize is
        // still open.
        FightStruct[] twins = [FightBuild.DownFloor(DataModule.MainLv), FightBuild.DownFloor(DataModule.MainLv)];

        foreach (var fight in twins)
        {
            var room = game.StartFight(fight);
            game.Win();
            FightActions.Double(room);
        }
        game.Settle();

        // The 2 are the first win and its doubling. The second fight, though doubled as well, must
        // add no diamond.
        Assert.Equal(diamonds + 2, DataModule.Diamond);
    }

    /// <summary>
    /// MainLv stays at the last level before and after its boss falls, so it cannot tell the two
    /// apart. The wins in achievement 1 can: as many as there are levels means beaten, one fewer
    /// means not.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    public void AnOldSaveKnowsByItsWinsWhetherTheLastBossIsBeaten(int more, bool won)
    {
        int last = FloorFightData.GetNum();
        Some.Change(() =>
        {
            DataModule.MainLv = last;
            DataModule.SetTaskAchievementTaskData(1, new() { ID = 1, Value = last + more });
        });

        using var later = game.Reopen();

        Assert.Equal(won, DataModule.HasWon(last));
    }

    [Fact]
    public void AWonLevelCountsThoughAnUploadIsStillOut()
    {
        int level = DataModule.MainLv;
        var room = game.StartFight();
        // The faults have to be in place before the upload below starts, as that is the one that
        // should stay out.
        game.Server.Spoil("user/setmany", Faults.NoConnection, Faults.NoConnection);
        EventModule.Instance.InOneUpload(() => DataModule.Dust++);

        // Fells the enemies frame by frame until the room closes; the limit of 1200 frames keeps a
        // fight that does not end from hanging the test.
        for (int frame = 0; frame < 1200 && room.Enabled; frame++, game.Frame()) Fights.Fell(CreatureType.enimy);

        // Shows that the upload was still out when the level was counted, without which the next
        // check would prove little.
        Assert.True(ServerModule.Instance.Busy);
        Assert.Equal(level + 1, DataModule.MainLv);
    }

    [Theory]
    [InlineData(TaskType.Task_Main)]
    [InlineData(TaskType.Task_Dust)]
    [InlineData(TaskType.Water_Dust)]
    public void AFightThatIsWonTwiceBeforeItHasCountedCountsOnce(TaskType type)
    {
        Some.Change(() => DataModule.MainLv = 200);
        // Built together, so both fights are for the same level, and the second win has nothing
        // new to reach.
        FightStruct[] twins = [Next(), Next()];
        int diamonds = DataModule.Diamond, level = Level();

        foreach (var fight in twins)
        {
            game.StartFight(fight);
            game.Win();
        }
        game.Settle();

        // Two wins would pay two diamonds and climb two levels if each counted; one of each is
        // expected.
        Assert.Equal((diamonds + 1, level + 1), (DataModule.Diamond, Level()));

        int Level() => type == TaskType.Task_Main ? DataModule.MainLv : DataModule.GetSpTaskLv(type);

        FightStruct Next()
        {
            // The tower has to be chosen before its fight is built.
            if (type == TaskType.Water_Dust) World.TA = GameController.TowerAttribute.water;
            var fight = type switch
            {
                TaskType.Task_Main => FightBuild.DownFloor(DataModule.MainLv),
                TaskType.Task_Dust => FightBuild.DustTask()!,
                _ => FightBuild.DustWaterTask()!,
            };
            // Replaces the drop by a single diamond, so that the payments can be counted.
            fight.DropID = ItemTools.ID_Diamond;
            return fight;
        }
    }

    [Fact]
    public void WhatTheResultShowsIsWhatThePlayerGets()
    {
        var luck = RandomData.All.First();
        var drop = DropData.Get(FloorFightData.Get(DataModule.MainLv).BreakDropID);
        // Equal weights make diamonds and gold equally likely, so 2000 draws bring about 1000
        // diamonds.
        Planted.Row(luck, row =>
        {
            row.IDArray = [ItemTools.ID_Diamond, ItemTools.ID_Gold];
            row.PArray = [1f, 1f];
        });
        Planted.Row(drop, row =>
        {
            // Names the random row by the first key, which has to be the row planted above.
            row.IDArray = [RandomData.GetKeys()[0]];
            row.NumArray = [2000];
        });
        int diamonds = DataModule.Diamond;

        game.StartFight();
        game.Win();

        // Index 0 is the kind of window and 1 its tag, so 3 is the second argument.
        var shown = (List<ItemObj>)Opened(FrameEnum.BattleResultFrame)[3];
        Assert.InRange(DataModule.Diamond - diamonds, 800, 1200);
        // With 2000 draws a second roll would hardly give the same number, so equality shows that
        // the items shown are the ones paid.
        Assert.Equal(shown.Where(item => item.ID == ItemTools.ID_Diamond).Sum(item => item.Value), DataModule.Diamond - diamonds);
    }

    [Fact]
    public void AChallengeCostsATryRunsOutAndPaysItsPicksAndNothingElse()
    {
        Planted.Row(Parameter.Get(1), row => row.Data = 5);
        PlantBoxes(ItemTools.ID_Diamond, 7);
        var fight = GoldChallenge();
        // The drops are set to diamonds on purpose: if the challenge paid them besides its boxes,
        // the sum below would be too high.
        fight.DropID = fight.FirstDropID = ItemTools.ID_Diamond;
        int diamonds = DataModule.Diamond;

        var room = game.StartFight(fight);
        // Nobody is felled here, so the fight is decided by its time running out.
        game.RunUntil(() => Field.Decided);
        Assert.Equal(5, World.BossLeftTime);
        Assert.True(game.PlayOut(2));

        Assert.InRange(room.BossItemNum, 2, BossRewardData.GetNum());
        // Each box holds 7 diamonds, so 3 boxes would pay 21.
        Assert.Equal(diamonds + 7 * room.BossItemNum, DataModule.Diamond);
        Assert.Equal(room.BossItemNum, Opened(FrameEnum.BattleResultBossFrame)[5]);
        Assert.Equal((1, fight.TaskLv), (TimeLeftCountModule.Instance.UsedCount(fight.DayCountIndex), DataModule.GetSpTaskLv(fight.Type)));

        FightActions.Double(room);
        // Doubling pays the same sum again, so 14 per box counts both payments.
        Assert.Equal(diamonds + 14 * room.BossItemNum, DataModule.Diamond);
    }

    [Fact]
    public void AChallengeThatFindsMoreGoldThanFitsIntoOneSumPaysTheMostThatDoes()
    {
        // One box is just below the largest int, so a single one still fits and two exceed it.
        // That is why the run goes on until more than one is earned.
        PlantBoxes(ItemTools.ID_Gold, int.MaxValue - 1);
        var room = game.StartFight(GoldChallenge());
        game.RunUntil(() => room.BossItemNum > 1);
        var gold = DataModule.Gold;

        game.Win();

        // The sum is expected to stop at int.MaxValue instead of wrapping round to a negative
        // number.
        Assert.Equal(gold + int.MaxValue, DataModule.Gold);
    }

    /// <summary>The last box pays nothing, so its bar must stay beyond the reach of the strongest band that there can be.</summary>
    [Theory]
    [InlineData(TaskType.Task_Coin)]
    [InlineData(TaskType.Task_Diamond)]
    [InlineData(TaskType.Task_Egg)]
    public void NoBandGetsAsFarAsAChallengesLastBox(TaskType mode)
    {
        // The twelve heroes with the most stars, the rarer first among equals, fight below in
        // bands of Slots.
        var best = CreatureData.All.Where(row => row.isHero).OrderByDescending(row => (int)row.MaxStar).ThenByDescending(row => (int)row.Rare).Take(12);
        foreach (var piece in EquipData.All) Some.Piece(piece.EquipID, piece.MaxLevel);
        // All pieces, the equipment tree and each branch of the other tree are raised to their
        // top, so that the band is as strong as the tables allow.
        Some.Change(() =>
        {
            DataModule.EquipTreeLv = EquipModule.Instance.GetCanUnlockCount();
            foreach (var (branch, top) in TreeModule.Branches.Zip(TreeData.All.Where(TreeModule.IsTop))) DataModule.treeData[branch] = top.TreeID;
        });
        int boxes = mode switch
        {
            TaskType.Task_Coin => BossRewardData.GetNum(),
            TaskType.Task_Diamond => HeroRewardData.GetNum(),
            _ => MobsRewardData.GetNum(),
        };
        var item = Stage(mode);

        foreach (var band in best.Chunk(GameController.Slots))
        {
            Some.Team([.. band.Select(row => Some.Hero(row.ID, CreatureLevelData.GetNum(), row.MaxStar))]);
            var room = game.StartFight(FightBuild.Sptask(item.BattleID, item.Page, item.DayCountLimitIndex, mode, isBoss: true));
            game.PlayOut();

            // The lower bound matters too: a band that hardly scratched the boss would stay below
            // the last box without proving anything.
            Assert.InRange(room.Tiers!.DamageIndex, boxes / 2, boxes - 1);
        }
    }

    [Fact]
    public void AChallengeIsWonAlsoWhenTheBandFalls()
    {
        var room = game.StartFight(GoldChallenge());

        game.Lose();

        // A challenge pays by damage done, so the fall of the band ends it as a win and daily
        // tasks are reported as well.
        Assert.True(room.Won);
        Assert.Equal([3, 18], tasks.Select(task => task[0]));
    }

    [Theory]
    [InlineData(GameController.TowerAttribute.none, TaskType.Task_Dust, true)]
    [InlineData(GameController.TowerAttribute.water, TaskType.Water_Dust, true)]
    [InlineData(GameController.TowerAttribute.wind, TaskType.Wind_Dust, false)]
    public void OnlyAWinClimbsTheTowerThatWasEntered(GameController.TowerAttribute tower, TaskType type, bool win)
    {
        Some.Change(() => DataModule.MainLv = 200);
        World.TA = tower;
        World.DustTask2PreBattleFrame();
        var fight = (FightStruct)Opened(FrameEnum.PreBattleFrame)[2];
        // The fight comes from the window without the player's band, so the heroes are filled in
        // by hand before it starts.
        fight.herobuildlist = FightBuild.SetHeroBuildList(DataModule.GetTeamList());
        int dust = DataModule.Dust;

        game.StartFight(fight);
        if (win) game.Win(); else game.Lose();
        game.Settle();

        Assert.Equal((type, win ? 1 : 0), (fight.Type, DataModule.GetSpTaskLv(type)));
        // The fire tower was not entered in any of the cases, so its level has to stay 0.
        Assert.Equal(0, DataModule.GetSpTaskLv(TaskType.Fire_Dust));
        Assert.Equal(win, DataModule.Dust > dust);
        Assert.Equal([FrameEnum.DustTaskUI, win], fight.Back2Framedatas);
    }

    [Theory]
    [InlineData(GameController.TowerAttribute.fire, FrameEnum.TipsFrame)]
    [InlineData(GameController.TowerAttribute.water, FrameEnum.PreBattleFrame)]
    public void TheTopOfTheFireTowerClosesNoOther(GameController.TowerAttribute tower, FrameEnum window)
    {
        Some.Change(() => DataModule.MainLv = 200);
        // Puts the player on the top level of the fire tower. Entering it then brings a tip, while
        // the water tower must still open its preparation.
        DataModule.SetSpTaskLv(TaskType.Fire_Dust, DustFightData1.GetNum());
        game.Settle();
        World.TA = tower;

        World.DustTask2PreBattleFrame();

        Assert.True(Manager.HaveFrame(window));
    }

    [Theory]
    [InlineData("""{"result":1,"credit_diff":12}""", 12)]
    [InlineData("""{"result":-1003,"detail":"No"}""", null)]
    public void ADuelsResultWaitsForTheServerAndShowsAlsoWhenItRefuses(string reply, int? credit)
    {
        // Has to be set before the duel ends, since the reply answers the upload of the result.
        game.Server.Spoil(Upload, Faults.Reply(reply));
        game.StartFight(Duel());

        game.Win();

        Assert.Contains(Upload, game.Server.Paths);
        Assert.Equal(credit, ArenaModule.Instance.battleEndInfo?.credit_diff);
        // The result window comes in both cases; a refusal adds a tip and leaves battleEndInfo
        // null, so no credit is known.
        Assert.Equal((true, credit == null), (Manager.HaveFrame(FrameEnum.BattleResultFrame), Manager.HaveFrame(FrameEnum.TipsFrame)));
        Assert.Empty(tasks);
    }

    /// <summary>Kind, tag and arguments of the one window of this kind that was asked for.</summary>
    object[] Opened(FrameEnum kind) => opened.Single(window => kind.Equals(window[0]));

    /// <summary>Every hit on the boss of the day earns this.</summary>
    static void PlantBoxes(int item, int amount)
    {
        // A hit passes one tier at most, so with a bar of 1 each hit opens one box until the last
        // tier is reached. The three arrays run in parallel, and a single entry makes the pick
        // certain.
        foreach (var tier in BossRewardData.All)
            Planted.Row(tier, row =>
            {
                row.DamageValue = 1;
                row.PropID = [item];
                row.PropNum = [amount];
                row.PropWeight = [1f];
            });
    }

    /// <summary>The last level pays a diamond, and the one before it dust.</summary>
    static (int Diamonds, int Dust) PlantPrizes()
    {
        int last = FloorFightData.GetNum();
        Planted.Row(FloorFightData.Get(last), row => row.BreakDropID = ItemTools.ID_Diamond);
        // Once the last prize is spent, its boss pays what this level pays, so dust and diamonds
        // show which of the two prizes a win brought.
        Planted.Row(FloorFightData.Get(last - 1), row => row.BreakDropID = ItemTools.ID_Dust);
        Some.Change(() => DataModule.MainLv = last);
        // Read after the level is set and before any fight, so that tests can compare against
        // them.
        return (DataModule.Diamond, DataModule.Dust);
    }
}
