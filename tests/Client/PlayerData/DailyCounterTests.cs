/*
 * Moves the test clock to check tries that refill each day and countdowns that measure periods
 * from a start time. Used tries are written to the document, but their return at midnight follows
 * from reading the date. The red point for exploring depends on both the main level and the tries
 * left.
 */
namespace Client.Tests;

public sealed class DailyCounterTests : DocumentTest
{
    const int BossTries = 4;

    static TimeLeftCountModule Counters => TimeLeftCountModule.Instance;
    static int Full => Counters.MaxCount(BossTries);

    [Fact]
    public void AUsedTryIsUploadedAndComesBackAtMidnightWithoutAWrite()
    {
        Counters.Eat(BossTries);
        Assert.Equal($"{Full - 1}", Json.Parse(Upload)["Ieverydaycountleft4"]!.Text);
        Answer();

        // Eleven hours, 59 minutes and 59 seconds still belong to the same day; one more second
        // crosses midnight.
        Skip(TimeSpan.FromHours(12) - TimeSpan.FromSeconds(1));
        Assert.Equal(1, Counters.UsedCount(BossTries));
        Skip(TimeSpan.FromSeconds(1));
        Assert.Equal(0, Counters.UsedCount(BossTries));
        Assert.Empty(Core.DirtyKeys);
    }

    [Fact]
    public void AnExtraTryAddsToTodaysAndIsGoneTomorrow()
    {
        Counters.Eat(BossTries);
        Skip(TimeSpan.FromDays(1));

        // The day has changed since the used try, so the extra one is added to a full count and
        // not to yesterday's remainder.
        Counters.AddCount(BossTries);
        Assert.Equal(Full + 1, Counters.GetCount(BossTries));

        Skip(TimeSpan.FromDays(1));
        Assert.Equal(Full, Counters.GetCount(BossTries));
    }

    [Fact]
    public void TheExplorePointNeedsAPageThatIsOpenAndHasATry()
    {
        Counters.InitRed();
        DataModule.MainLv = SpTaskUIData.Get(3).UnlockLevel;
        Assert.Equal(0, Red("bottom.tanxian"));

        // Reaching the unlock level is not enough; the level must be past it.
        DataModule.MainLv++;
        Assert.Equal(1, Red("bottom.tanxian"));

        while (Counters.GetCount(BossTries) > 0) Counters.Eat(BossTries);
        Assert.Equal((0, 0), (Red("bottom.tanxian"), Red("boss.red.ad")));
    }

    /// <summary>
    /// After 45 seconds one period of 30 is complete and 15 seconds remain of the second. A clock
    /// set back by 10 seconds lengthens the wait to 40.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 30, 30)]
    [InlineData(30, 1, 30, 0)]
    [InlineData(45, 1, 15, 0)]
    [InlineData(-10, 0, 40, 40)]
    public void ACountdownTellsWholePeriodsAndWhatIsLeft(int passed, int periods, int left, int leftOfFirst)
    {
        const long second = TimeSpan.TicksPerSecond, period = 30 * second;
        const int gift = CountdownModule.BatteryGift;
        var countdowns = CountdownModule.Instance;
        countdowns.StartCount(gift);
        Skip(TimeSpan.FromSeconds(passed));

        Assert.Equal(
            (periods, left * second, leftOfFirst * second),
            (countdowns.CheckCount(period, gift), countdowns.LeftTime_SmallTick(period, gift), countdowns.LeftTime_SmallTick_One(period, gift)));
    }

    void Skip(TimeSpan time) => Game.Stage.Clock.Skip(time);
}
