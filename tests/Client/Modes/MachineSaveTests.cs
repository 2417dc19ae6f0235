/*
 * Tests how collected gold, boxes and counted plays reach the server when uploads fail, come late
 * or queue up behind one another, and when the game closes or crashes in between. Server faults
 * are planted on the upload path, then time is skipped and harvests are collected directly or by
 * notices. The main check compares all gold, in hand and on the ground, with the seconds passed
 * since the constructor ran. It holds because MachineTest leaves the machine empty and the gold at
 * zero.
 */
namespace Client.Tests;

/// <summary>However a save ends, the player owns what the time that has passed is worth: no more and no less.</summary>
public sealed class MachineSaveTests : MachineTest
{
    /// <summary>
    /// The theory passes only the names, which keeps each case readable in the test list, and looks
    /// up the fault here.
    /// </summary>
    static readonly Dictionary<string, Fault> Mishaps = new()
    {
        ["refused"] = Faults.Result(0),
        ["server error"] = Faults.Status(500),
        ["never arrives"] = Faults.NoConnection,
        ["reply lost"] = Faults.NoAnswer,
        ["arrives twice"] = Faults.Twice,
    };

    readonly DateTime start;

    /// <summary>
    /// Each mishap runs twice, once with the game going on and once with a crash: five names make
    /// ten cases.
    /// </summary>
    public static IEnumerable<object[]> Cases => Mishaps.Keys.SelectMany(name => (object[][])[[name, false], [name, true]]);

    /// <summary>
    /// Counts from the start of the server, uploads made while setting up included, so compare it
    /// with an earlier reading.
    /// </summary>
    int Saves => game.Server.Paths.Count(path => path == Upload);
    double Passed => (game.Stage.Clock.Now - start).TotalSeconds;

    public MachineSaveTests()
    {
        // Taken before the uploads settle: the base constructor has put the clock back to the
        // moment of the last collection, so the production begins exactly here.
        start = game.Stage.Clock.Now;
        game.Settle();
    }

    [Theory]
    [MemberData(nameof(Cases))]
    public void ASaveThatGoesWrongNeitherLosesNorDoubles(string mishap, bool crashes)
    {
        game.Server.Spoil(Upload, Mishaps[mishap]);
        Skip(200);
        Collect(save: true);
        game.Run(0.5f);
        // Another 100 s are collected after the save that goes wrong, so there is also gold that
        // was never part of it.
        Skip(100);
        Collect();
        AssertAllThere();

        // A stopped server receives nothing more, not even what the game sends while closing. In
        // the other branch 20 s are enough to repeat the save and empty the cache.
        if (crashes) game.Server.Stop();
        else
        {
            game.Run(20);
            AssertAllThere();
            Assert.Equal(0, DataModule.GoldCache);
        }
        Restart();

        AssertAllThere();
    }

    [Fact]
    public void ATapDuringASaveStaysInTheCacheForTheNext()
    {
        game.Server.Spoil(Upload, Faults.Late(1));
        Skip(200);
        Collect(save: true);
        long saved = Gold;
        Skip(0.5);
        Collect();

        game.Settle();

        // Half a second at 18 gold makes 9. Gold already includes them, while the cache still
        // marks them as unsaved when the first save has ended.
        Assert.Equal((9, saved + 9), ((long)DataModule.GoldCache, Gold));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void GoldThatIsSpentBeforeItsOwnSaveIsNotProducedAgain(bool saveUnderWay)
    {
        game.Server.Spoil(Upload, Faults.Late(0.5f));
        Skip(300);
        Collect(save: saveUnderWay);
        // 300 s yield 5400 gold, so the 5000 can only be paid with gold whose own save has not
        // ended, or not even begun.
        Some.Change(() => DataModule.Gold -= 5000);
        EventModule.Instance.SyncData();
        game.Run(1);
        AssertAllThere(spent: 5000);

        game.Server.Stop();
        Restart();

        // If the spending were saved without the collection that paid for it, the same 300 s would
        // yield their gold once more after the crash.
        AssertAllThere(spent: 5000);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ClosingOrRestartingTheGameSavesTheLastTapsWithTheirCharge(bool restarts)
    {
        Skip(100);
        Collect(MachineModule.TapCharge);
        long gold = Gold;

        if (restarts)
        {
            RootModule.Restart();
            game.ArriveAgain();
        }
        else game = game.Reopen();

        Assert.Equal(gold, Gold);
        // The tap left 60 s of charge, and leaving and coming back may burn at most 20 of them.
        Assert.InRange(Model.Active_dst_now, 40 * Second, 60 * Second);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(7)]
    public void AValueFromTheServerCostsNoUnsavedGold(int owedPurchase)
    {
        Skip(100);
        Collect();
        game.Server.Spoil("user/get", Faults.Reply($$"""{"result":1,"value":"{{owedPurchase}}"}"""));
        // The delivery would clear the value again.
        EventModule.Instance.Handlers.Remove(EventEnum.BUDAN);

        NoticeTool.Broadcast(NoticeEnum.CHECK_Replenishment);
        game.Run(0.5f);

        // The default of -1 tells a value that never arrived from a 0 that the server sent.
        Assert.Equal(owedPurchase, CoreDataModule.Instance.Get(DataModule.Key_Replenishment, -1));
        AssertAllThere();
    }

    [Theory]
    [InlineData(50, 0)]
    [InlineData(51, 1)]
    public void TapsAreSavedAfterFiveSecondsOfRestOrAtTheFiftyFirst(int taps, int savesAtOnce)
    {
        int before = Saves;
        for (int tap = 0; tap < taps; tap++)
        {
            // Taps 0.2 s apart never leave five seconds of rest, so during the row only the number
            // of taps can cause a save.
            game.Run(0.2f);
            Collect();
        }
        game.Run(4.8f);
        Assert.Equal(savesAtOnce, Saves - before);

        // Now 5.2 s have passed since the last tap. The 50 taps get their save, while the 51 were
        // saved at once and must not cause a second one.
        game.Run(0.4f);

        Assert.Equal(1, Saves - before);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AHarvestBehindAWaitingSaveStillGetsItsDoubledBoxesAndCountsItsPlay(bool closes)
    {
        game.Server.Spoil(Upload, Faults.Late(1));
        Collect(save: true);
        // The first save is held up for a second and this one queues behind it, so the harvest
        // below finds a save waiting.
        Collect(save: true);
        game.Stage.Clock.Set(game.Stage.Clock.Now.AddHours(1));

        NoticeTool.Broadcast(NoticeEnum.HARVESTGROUND_OFFILINE_DOUBLE);
        if (closes) game = game.Reopen();
        else game.Run(2);

        // One hour gives 3600 * 0.000598 = 2.15, so two whole boxes, and the play makes them four.
        // They must arrive even if the game closes before their turn.
        Assert.Equal((4, 1, 1), (DataModule.GetItem(2101), DataModule.AdNum, Counted(TaskKind.Harvest)));
    }

    /// <summary>Played, doubled, boxes.</summary>
    [Theory]
    [InlineData(new[] { false, false, false }, 0, 0)]
    [InlineData(new[] { true, false, false }, 0, 1)]
    [InlineData(new[] { false, false, true }, 2, 0)]
    [InlineData(new[] { true, true, true }, 4, 1)]
    public void TheMachinesActionTakesThreeFlags(bool[] flags, int tins, int plays)
    {
        Skip(3600);
        // The gold is collected beforehand, so the action only has to save it: the flag for
        // doubling changes the boxes and leaves this gold alone.
        Collect();
        long gold = Gold;

        EventModule.Instance.HandleEvent(EventEnum.MACHINE_CLICK, flags);
        game.Settle();

        Assert.Equal((gold, 0), (Gold, (int)DataModule.GoldCache));
        Assert.Equal((tins, plays), (DataModule.GetItem(2101), DataModule.AdNum));
    }

    [Fact]
    public void APlainSaveThatWaitsTakesNothingFromTheHarvestBehindIt()
    {
        game.Server.Spoil(Upload, Faults.Late(1));
        Collect(save: true);
        // Three false flags ask for a plain save. It stands in the queue before the harvest and
        // must leave the boxes and the play to it.
        EventModule.Instance.HandleEvent(EventEnum.MACHINE_CLICK, new bool[3]);
        game.Stage.Clock.Set(game.Stage.Clock.Now.AddHours(1));

        NoticeTool.Broadcast(NoticeEnum.HARVESTGROUND_OFFILINE_DOUBLE);
        game.Run(2);

        Assert.Equal((4, 1, 1), (DataModule.GetItem(2101), DataModule.AdNum, Counted(TaskKind.Harvest)));
    }

    [Fact]
    public void AHeatingAndADoubledHarvestThatWaitTogetherCountAsTwoPlays()
    {
        game.Server.Spoil(Upload, Faults.Late(1));
        Collect(save: true);

        NoticeTool.Broadcast(NoticeEnum.HARVESTGROUND_X5);
        NoticeTool.Broadcast(NoticeEnum.HARVESTGROUND_OFFILINE_DOUBLE);
        game.Run(2);

        // Both wait for the same upload, yet they may not melt into one: each keeps its play and
        // its own daily task.
        Assert.Equal((2, 1, 1), (DataModule.AdNum, Counted(TaskKind.Heating), Counted(TaskKind.Harvest)));
    }

    [Fact]
    public void BoxesWhoseHarvestWaitsForItsTurnAreNotOfferedAgain()
    {
        game.Server.Spoil(Upload, Faults.Late(1));
        Collect(save: true);
        game.Stage.Clock.Set(game.Stage.Clock.Now.AddHours(1));
        Assert.True(Model.ShowOffline());

        NoticeTool.Broadcast(NoticeEnum.HARVESTGROUND_OFFLINE);

        // Nothing has been granted yet, but the boxes already belong to the waiting harvest. Were
        // they offered again, a second tap could claim them twice.
        Assert.Equal((0, false), (DataModule.GetItem(2101), Model.ShowOffline()));
        game.Run(2);
        Assert.Equal((2, false), (DataModule.GetItem(2101), Model.ShowOffline()));
    }

    [Theory]
    [InlineData(NoticeEnum.HARVESTGROUND_OFFLINE, 1, 0, TaskKind.Harvest)]
    [InlineData(NoticeEnum.HARVESTGROUND_X5, 1, 1, TaskKind.Heating)]
    [InlineData(NoticeEnum.HARVESTGROUND_OFFILINE_DOUBLE, 2, 1, TaskKind.Harvest)]
    public void OnlyTheDoubledHarvestPaysTwiceAndAllThatOneCountsIsSavedWithItsGold(NoticeEnum harvest, int times, int plays, TaskKind task)
    {
        Some.Change(() => CountTaskModule.SetNew(2));
        Skip(100);
        long waiting = (long)Model.CalculateGroundGold();
        game.Settle();
        int before = Saves;

        NoticeTool.Broadcast(harvest);
        game.Settle();

        // A single upload has to carry everything, so that no failure can separate the gold from
        // the tasks and plays counted with it.
        Assert.Equal((waiting * times, 1), (Gold, Saves - before));
        Assert.Equal([task], ((TaskKind[])[TaskKind.Harvest, TaskKind.Heating]).Where(kind => Counted(kind) == 1));
        var counts = DataModule.GetCountTaskDataDic().Values.ToDictionary(task => task.ID, task => (int)task.C);
        Assert.Equal((plays, plays), (counts[1], counts[2]));
    }

    /// <summary>
    /// A task without an entry counts as 0.
    /// </summary>
    static int Counted(TaskKind task) => DataModule.GetDailyTaskData((int)task)?.Value ?? 0;

    /// <summary>With the server stopped before, nothing that the game sends on closing arrives: a crash.</summary>
    void Restart()
    {
        // The order matters: the old game closes while the server may still be stopped, and the
        // server must run again before the new game arrives and loads its data.
        game = game.Relaunch();
        game.Server.Start();
        game.Arrive();
    }

    void AssertAllThere(int spent = 0)
    {
        AssertWorth(Passed, spent);
        // Boxes are checked as well as gold. No whole one has been handed out, so the units must
        // equal the seconds times the rate of the first kind.
        Assert.Equal(Passed * FloorFightData.Get(DataModule.MainLv).BoxSecondArray[0], Model.TotalBoxValues()[0], 0.01);
    }
}
