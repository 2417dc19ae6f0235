/*
 * Checks on the home page that a tap harvests the drill, with a window only after a longer wait,
 * and that the drill burns a battery for one minute.
 */
namespace Client.Tests;

public sealed class DrillTests
{
    [Theory]
    [InlineData(590, false)]
    [InlineData(610, true)]
    public void ATapHarvestsTheDrillAndOpensTheWindowAfterTenMinutes(int seconds, bool window)
    {
        using var game = Game.Home();
        var drill = ErrandScreens.PlaceDrill();
        // Dates the last collection back, so that 590 and 610 seconds lie just on either side of
        // the 600 that open the window.
        Some.Change(() => CoreDataModule.Instance.Set(DataModule.Key_GetGoldTime, game.Stage.Clock.Now.AddSeconds(-seconds).Ticks));
        game.Run(0.2f);

        game.Tap(drill.button);
        game.Run(0.5f);

        Assert.Equal(1, CoreDataModule.Instance.Get(DataModule.Key_Alv_ground, 0));
        Assert.Equal(window, ZovFrameManager.Instance!.HaveFrame(FrameEnum.OfflineHarvestFrame));
    }

    [Fact]
    public void ADrillBurnsABatteryByItselfAndThrowsItOutAfterAMinute()
    {
        using var game = Game.Home();
        Some.Change(() => DataModule.Battery = 0);
        // Two minutes without a battery let any earlier boost run out, so the one added below is
        // burnt at once.
        game.Stage.Clock.Skip(TimeSpan.FromMinutes(2));
        game.Run(1);
        var drill = ErrandScreens.PlaceDrill();
        Some.Change(() => DataModule.Battery = 1);
        game.Run(1);
        Assert.Equal((0, true), (DataModule.Battery, drill.text.Live));
        Assert.False(drill.batteryout.Active);

        game.Stage.Clock.Skip(TimeSpan.FromMinutes(1));
        game.Run(1.5f);

        Assert.Equal((true, false), (drill.batteryout.Active, drill.text.Live));
    }
}
