/*
 * Checks when batteries go into the machine, how long they run and what they pay, also across
 * absences and changes of the clock. Give supplies the stock, and the tests then let the game run
 * or call Model.UseBattery themselves. They read the stock, the time left and the notices, while
 * AssertWorth takes the expected yield in seconds of production: a battery of 60 seconds adds 60 *
 * 2 to the time elapsed.
 */
namespace Client.Tests;

public sealed class BatteryTests : MachineTest
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void BatteriesGoInOneAfterTheOtherAndEachPaysWhetherOrNotTheMachineIsSeen(bool seen)
    {
        var start = game.Stage.Clock.Now;
        var ins = Hear(NoticeEnum.BATTERY_IN);
        var outs = Hear(NoticeEnum.BATTERY_OUT);
        GameController.Instance.ActiveMachineObj(seen);
        Give(2);

        game.Run(59);
        Assert.Equal((1, 1, 0), (DataModule.Battery, ins.Count, outs.Count));
        // 129 seconds have now passed, enough for two batteries of 60 seconds in succession.
        game.Run(70);

        Assert.Equal((0, 2, 2), (DataModule.Battery, ins.Count, outs.Count));
        AssertWorth((game.Stage.Clock.Now - start).TotalSeconds + 2 * 60 * 2);
    }

    [Fact]
    public void ABatteryWhoseUploadIsRefusedIsSeenToGoInAllTheSame()
    {
        var ins = Hear(NoticeEnum.BATTERY_IN);
        game.Server.Spoil(Upload, Faults.Result(-9));
        Give(1);

        game.Run(4);

        Assert.Equal((0, 1), (DataModule.Battery, ins.Count));
    }

    [Theory]
    [InlineData(20, 20)]
    [InlineData(20, 3600)]
    [InlineData(70, 30)]
    public void AClockSetBackNeitherLengthensABatteryNorWakesASpentOne(int after, int back)
    {
        Give(1);
        Some.Change(() => Model.UseBattery());
        Skip(after);
        game.Frame();

        game.Stage.Clock.Set(game.Stage.Clock.Now.AddSeconds(-back));
        game.Frame();

        // The setting back is not added to the time left: after 20 seconds 40 remain. After 70 the
        // result is -10, so a spent battery stays spent.
        Assert.Equal(60 - after, (double)Model.BatteryLeftTime() / Second, 0.1);
        Skip(100);
        AssertWorth(after + 2 * Clock.Frame + 100 + 60 * 2);
    }

    [Fact]
    public void ABoxThatWaitsHoldsUpNoBatteryAndIsNotLostToOne()
    {
        Some.Change(() => CoreDataModule.Instance.Set(DataModule.Key_BoxValue + 0, 1.5));
        Give(1);

        game.Run(3.5f);

        Assert.Equal((0, true), (DataModule.Battery, Model.ShowOffline()));
    }

    [Theory]
    [InlineData("none", 0, 11, false)]
    [InlineData("minimised", 11, 0, true)]
    [InlineData("minimised", 2, 11, false)]
    [InlineData("clock jumps", 11, 0, true)]
    [InlineData("closed", 11, 0, true)]
    [InlineData("closed", 2, 11, false)]
    public void OnlyAfterALongAbsenceABatteryWaitsForTheHarvestToBeOpened(string absence, int minutesAway, int minutesBack, bool waits)
    {
        var time = TimeSpan.FromMinutes(minutesAway);
        if (absence == "minimised") Minimise(time);
        else if (absence == "clock jumps") game.Stage.Clock.Set(game.Stage.Clock.Now + time);
        else if (absence == "closed") game = game.Reopen(time);
        game.Run(minutesBack * 60);
        game.Frame();

        // An absence of 11 minutes makes the battery wait for Collect. One of 2 minutes does not,
        // even with 11 minutes of play after it.
        Give(1);
        game.Run(4);
        Assert.Equal((waits, waits), (DataModule.Battery == 1, Model.ShowOffline()));

        Collect();
        game.Run(4);
        Assert.Equal((0, false), (DataModule.Battery, Model.ShowOffline()));
    }

    [Fact]
    public void ABatteryFromBeforeTheClockWasSetBackDoesNotHoldUpTheNext()
    {
        Give(2);
        Some.Change(() => Model.UseBattery());

        game = game.Reopen(TimeSpan.FromHours(-1));
        game.Run(3);

        Assert.Equal(0, DataModule.Battery);
        // Without a fresh start for the second battery, the hour set back would show up in the
        // time left.
        Assert.InRange(Model.BatteryLeftTime(), 50 * Second, 60 * Second);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void WithoutStockOrWhileOneRunsABatteryIsRefusedInSilence(int stock)
    {
        Give(stock);
        Some.Change(() => Model.UseBattery());
        game.Run(1);
        // Time left plus the present moment is the battery's end, which stays the same as time
        // passes and would move if another went in.
        var before = (DataModule.Battery, Model.BatteryLeftTime() + game.Stage.Clock.Now.Ticks);
        var ins = Hear(NoticeEnum.BATTERY_IN);

        EventModule.Instance.HandleEvent(EventEnum.BATTERY_USE);
        game.Settle();

        Assert.Equal(stock / 2, DataModule.Battery);
        Assert.Equal(before, (DataModule.Battery, Model.BatteryLeftTime() + game.Stage.Clock.Now.Ticks));
        Assert.Empty(ins);
    }

    void Minimise(TimeSpan time)
    {
        // The clock moves between the two messages, so the whole time falls into the pause.
        game.Stage.Tell(AppChange.Paused);
        game.Stage.Clock.Skip(time);
        game.Stage.Tell(AppChange.Resumed);
    }
}
