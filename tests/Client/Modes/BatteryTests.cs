namespace Client.Tests;

public sealed class BatteryTests : MachineTest
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void BatteriesGoInOneAfterTheOtherAndEachPaysWhetherOrNotTheMachineIsSeen(bool seen)
    {
        var (start, ins, outs) = (game.Stage.Clock.Now, Hear(NoticeEnum.BATTERY_IN), Hear(NoticeEnum.BATTERY_OUT));
        GameController.Instance.ActiveMachineObj(seen);
        Give(2);

        game.Run(59);
        Assert.Equal((1, 1, 0), (DataModule.Battery, ins.Count, outs.Count));
        game.Run(70);

        Assert.Equal((0, 2, 2), (DataModule.Battery, ins.Count, outs.Count));
        AssertWorth((game.Stage.Clock.Now - start).TotalSeconds + 2 * 60 * 2);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void WithoutStockOrWhileOneRunsABatteryIsRefusedInSilence(int stock)
    {
        Give(stock);
        Model.UseBattery();
        game.Run(1);
        var (before, ins) = ((DataModule.Battery, Model.BatteryLeftTime() + game.Stage.Clock.Now.Ticks), Hear(NoticeEnum.BATTERY_IN));

        EventModule.Instance.HandleEvent(EventEnum.BATTERY_USE);
        game.Settle();

        Assert.Equal(stock / 2, DataModule.Battery);
        Assert.Equal(before, (DataModule.Battery, Model.BatteryLeftTime() + game.Stage.Clock.Now.Ticks));
        Assert.Empty(ins);
    }
}
