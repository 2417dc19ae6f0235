/*
 * Checks the arithmetic of the machine: what an interval yields under a burning charge and a
 * battery, how taps add charge, when a harvest is offered, and how absences and a changed clock
 * are paid. The first tests feed numbers straight into MachineModule, while the later ones move
 * the clock or reopen the game and compare the gold with the seconds worked. A closed game is paid
 * for ten hours at most. The last tests cover the drill and the handing out of items and boxes.
 */
namespace Client.Tests;

/// <summary>The stages end at 120, 300, 600 and 1080 s and multiply by 1.5, 2, 2.5 and 4; a battery by 3.</summary>
public sealed class ProductionTests : MachineTest
{
    /// <summary>
    /// A battery put in 1000 s before the start has long run out, as it lasts only 60 s.
    /// </summary>
    const int Never = -1000;

    /// <summary>
    /// The charge burns down one second per second, through the stages from the top. From 350 s, an
    /// interval of 300 s spends 50 s at 2.5, 180 s at 2 and 70 s at 1.5. A battery triples what its
    /// own seconds yield, written here as the plain sum plus twice that part. An interval that ends
    /// before it starts yields 0.
    /// </summary>
    [Theory]
    [InlineData(0, Never, 500, 500)]
    [InlineData(100, Never, 40, 60)]
    [InlineData(100, Never, 250, 150 + 150)]
    [InlineData(350, Never, 300, 50 * 2.5 + 180 * 2 + 70 * 1.5)]
    [InlineData(1080, Never, 2000, 1920 + 750 + 360 + 180 + 920)]
    [InlineData(0, 10, 100, 100 + 60 * 2)]
    [InlineData(0, -30, 100, 100 + 30 * 2)]
    [InlineData(0, 80, 100, 100 + 20 * 2)]
    [InlineData(140, 0, 200, 20 * 2 + 180 + 60 + (20 * 2 + 40 * 1.5) * 2)]
    [InlineData(30, 0, 60, (45 + 30) * 3)]
    [InlineData(600, Never, -50, 0)]
    public void AnIntervalYieldsWhatItsStagesAndItsBatteryAddUpTo(int charge, int batteryFrom, int seconds, double yield)
    {
        long start = Game.FirstDay.Ticks;

        // The result is in ticks of plain work, before any gold rate: 40 s at 1.5 come out as 60
        // s.
        long ticks = Model.CalculateGroundGold(start, charge * Second, start + batteryFrom * Second, 60 * Second, start + seconds * Second);

        Assert.Equal(yield, (double)ticks / Second, 0.001);
    }

    /// <summary>
    /// A tap adds a tenth of what is missing to 600 s, but at least ten seconds, and stops there:
    /// 60 + 54 = 114, 550 + 10 = 560, and 595 ends at 600. A charge already above that is left as
    /// it is. The end of a stage still belongs to it, so 600 s is stage three.
    /// </summary>
    [Theory]
    [InlineData(0, 60, 1)]
    [InlineData(60, 114, 1)]
    [InlineData(114, 162.6, 2)]
    [InlineData(550, 560, 3)]
    [InlineData(595, 600, 3)]
    [InlineData(700, 700, 4)]
    public void ATapAddsATenthOfWhatIsMissingAndStopsBelowTheTopStage(int before, double after, int stage)
    {
        Model.Active_dst_now = before * Second;

        Collect(MachineModule.TapCharge);

        Assert.Equal(((long)(after * Second), stage), (Model.Active_dst_now, Model.ActiveIDNow));
    }

    /// <summary>
    /// At level 6 the offer stands above 590 s and below 600 s, and at level 4 it is not made at
    /// all.
    /// </summary>
    [Theory]
    [InlineData(6, 590, false)]
    [InlineData(6, 591, true)]
    [InlineData(6, 600, false)]
    [InlineData(4, 595, false)]
    public void ThePlayIsOfferedOnlyJustBelowWhatTapsCanReach(int level, int charge, bool offered)
    {
        Some.Change(() => DataModule.MainLv = level);
        Model.Active_dst_now = charge * Second;

        Assert.Equal(offered, Model.ShowAdTag());
    }

    /// <summary>
    /// At level 6 the first moment past 600 s is enough, though only 0.36 of a box is there. At
    /// level 5 the time does not count and a whole box is needed: 1600 * 0.0006 = 0.96 is too
    /// little, 1700 * 0.0006 = 1.02 is enough.
    /// </summary>
    [Theory]
    [InlineData(6, 600, false)]
    [InlineData(6, 600.001, true)]
    [InlineData(5, 1600, false)]
    [InlineData(5, 1700, true)]
    public void AHarvestGetsItsWindowAfterTenMinutesOrWithAWholeBox(int level, double away, bool window)
    {
        Planted.Row(FloorFightData.Get(level), row => row.BoxSecondArray = [0.0006f, 0, 0]);
        Some.Change(() => DataModule.MainLv = level);

        Skip(away);

        Assert.Equal(window, Model.ShowOffline());
    }

    [Theory]
    [InlineData(9, 9)]
    [InlineData(24, 10)]
    [InlineData(7 * 24, 10)]
    public void AClosedGameGoesOnForTenHoursWithTheChargeAndTheBatteryItWasLeftWith(int hoursAway, int hoursPaid)
    {
        Collect(MachineModule.FullCharge);
        Give(1);
        Assert.Equal(0, Some.Change(Model.UseBattery));

        game = game.Reopen(TimeSpan.FromHours(hoursAway));

        double worked = (double)Model.ClickTimeSpan() / Second;
        // Below the limit of ten hours the seconds spent on closing and arriving are paid too,
        // hence the 30 s of play. At the limit nothing may be added.
        Assert.InRange(worked, hoursPaid * 3600, hoursPaid * 3600 + (hoursAway < 10 ? 30 : 0));
        // The full charge turns 1080 s into 1920 + 750 + 360 + 180 = 3210. The battery's 60 s fall
        // into the top stage and add twice their fourfold yield.
        AssertWorth(worked - 1080 + 3210 + 60 * 4 * 2);
    }

    [Fact]
    public void TheNightInWhichSummerTimeBeginsIsAsLongAsItIs()
    {
        var change = TimeZoneInfo.TransitionTime.CreateFixedDateRule;
        var summer = TimeZoneInfo.AdjustmentRule.CreateAdjustmentRule(new(2027, 1, 1), new(2027, 12, 31), TimeSpan.FromHours(1),
            change(new(1, 1, 1, 16, 0, 0), 1, 6), change(new(1, 1, 1, 3, 0, 0), 10, 1));
        game.Stage.Device.Zone = TimeZoneInfo.CreateCustomTimeZone("test", TimeSpan.FromHours(1), "test", "winter", "summer", [summer]);
        var left = game.Stage.Clock.Now;
        var evening = game.Stage.Device.Local(game.Stage.Clock.Now);

        game = game.Reopen(TimeSpan.FromHours(8));

        // The local clock moves on by nine hours during eight real ones, and the gold must follow
        // the real ones.
        Assert.Equal(9, (game.Stage.Device.Local(game.Stage.Clock.Now) - evening).Hours);
        AssertWorth((game.Stage.Clock.Now - left).TotalSeconds);
    }

    [Fact]
    public void AClockSetBackNeitherTakesGoldNorAddsCharge()
    {
        Skip(100);
        Collect(MachineModule.TapCharge);
        game.Stage.Clock.Set(game.Stage.Clock.Now.AddHours(-1));

        // Collects at a moment before the last collection. The negative span must neither cost
        // gold nor change the charge, and production counts on from the earlier time.
        Collect();

        Assert.Equal((100 * Rate, 60 * Second), (Gold, Model.Active_dst_now));
        Assert.All(Model.TotalBoxValues(), units => Assert.True(units > 0));
        Skip(10);
        // Ten seconds at 1.5 are worth 15, which shows that the machine does not stand still until
        // the clock has caught up.
        Assert.Equal(15 * Rate, (double)Model.CalculateGroundGold(), 1.0);
    }

    [Fact]
    public void AClockSetBackAndRightAgainPaysNoHourTwice()
    {
        game.Stage.Clock.Set(game.Stage.Clock.Now.AddHours(-1));
        Skip(10);
        Collect(save: true);
        game.Settle();
        // The moment of the collection as the corrected clock will tell it, from which the
        // remaining seconds are counted.
        var collected = game.Stage.Clock.Now.AddHours(1);

        game.Stage.Clock.Set(game.Stage.Clock.Now.AddHours(1));
        // The clock jumps forward by an hour, but that hour was paid before it was set back, so
        // only the ten seconds count.
        AssertWorth(10);
        game.Settle();
        game = game.Reopen();

        AssertWorth(10 + (game.Stage.Clock.Now - collected).TotalSeconds);
    }

    [Theory]
    [InlineData(5, false)]
    [InlineData(5, true)]
    [InlineData(15, false)]
    [InlineData(15, true)]
    public void AfterAClockWasPutRightTheNightIsPaidInFull(int hoursAhead, bool collectsAgain)
    {
        game = game.Reopen(TimeSpan.FromHours(hoursAhead));
        // Saves a collection time that lies in the future once the clock is put right. The 5 and
        // 15 hours lie on either side of the ten-hour limit.
        Collect(save: true);
        game.Settle();
        Skip(3600);
        game.Stage.Clock.Set(game.Stage.Clock.Now.AddHours(-hoursAhead));
        game.Run(1);
        if (collectsAgain) Collect(save: true);
        game.Settle();

        game = game.Reopen(TimeSpan.FromHours(8));

        // The hour skipped before the correction is still uncollected, so it is added to the
        // night's eight unless it was collected in between.
        int hours = collectsAgain ? 8 : 9;
        Assert.InRange((double)Model.ClickTimeSpan() / Second, hours * 3600, hours * 3600 + 30);
    }

    [Theory]
    [InlineData(1, 1.5f, 5400 * Rate)]
    [InlineData(2.5f, 1, 2 * 3600 * Rate)]
    public void GoldForHoursComesOnTopOfWhatWasTapped(float machines, float hours, int gold)
    {
        Skip(10);
        Collect();
        GMModule.Instance.MachineCount = machines;

        Some.Change(() => Model.HarvestGroundGoldByTime(hours));

        // 1.5 hours are 5400 s. Of 2.5 machines only the two whole ones count, and the 10 s tapped
        // before stay untouched.
        Assert.Equal(10 * Rate + gold, Gold);
    }

    /// <summary>The drill counts whole seconds, and a battery adds three times the rate instead of tripling it.</summary>
    [Theory]
    [InlineData(59.9, 0, true, 59)]
    [InlineData(20, 1, true, 20 + 20 * 3)]
    [InlineData(37_800, 1, false, 36_000 + 60 * 3)]
    public void TheDrillsHarvestPaysItsTimeOnce(double seconds, int batteries, bool counted, int worth)
    {
        Some.Change(() => CoreDataModule.Instance.Set(DataModule.Key_GetGoldTime, game.Stage.Clock.Now.Ticks));
        Give(batteries);
        Some.Change(() => Model.UseBattery());
        game.Settle();
        Skip(seconds);

        EventModule.Instance.HandleEvent(EventEnum.HARVEST_GROUNDGOLD, counted, 0L);

        // 59.9 s count as 59, and 10.5 hours are cut to 36,000 s. The battery adds three times its
        // own seconds, 20 or the full 60.
        Assert.InRange(Gold, worth * Rate, worth * Rate + 3);
        Assert.Equal((0, counted ? 1 : 0), ((int)DrillingModule.Instance.CalculateGroundGold(), CoreDataModule.Instance.Get(DataModule.Key_Alv_ground, 0)));
    }

    [Fact]
    public void ItemsThatWaitAreMergedAndGrantedOnce()
    {
        var offline = OfflineModule.Instance;
        Some.Change(() => offline.AddOfflineItems([new(2101, 2)]));
        Some.Change(() => offline.AddOfflineItems([new(2102, 1), new(2101, 3)]));

        // The two lots of item 2101 become one of 5. The list is sorted because the order of the
        // items is not part of the promise.
        Assert.Equal([(2101, 5), (2102, 1)], Some.Change(offline.Harvest).Select(item => (item.ID, item.Value)).Order());
        Assert.Empty(Some.Change(offline.Harvest));
        Assert.Equal(5, DataModule.GetItem(2101));
    }

    [Fact]
    public void ANewPlayerWhoNeverTappedFindsTheNightsGold()
    {
        game.Dispose();

        game = Game.Start().Reopen(TimeSpan.FromHours(11));

        // Eleven hours are paid as ten, 36,000 s at the 15 gold of a new player's level, although
        // no tap ever started the count.
        Assert.Equal(15 * 36_000, Model.CalculateGroundGold());
    }

    [Theory]
    [InlineData(1.0, false, 0, 1.0)]
    [InlineData(1.25, false, 1, 0.25)]
    [InlineData(3.5, true, 6, 0.5)]
    public void OnlyMoreThanAWholeBoxIsHandedOutAndTheFractionStays(double units, bool doubled, int boxes, double left)
    {
        Some.Change(() => CoreDataModule.Instance.Set("DBoxValue1", units));
        // The total also includes a local cache, which is emptied so that only the planted units
        // count.
        CoreDataModule.Instance.Set("DBoxValueCache1", 0.0, isserver: false);

        var items = Some.Change(() => Model.Event_StartSync(doubled, getbox: true));

        // Exactly 1.0 gives nothing, as more than one whole box is required. Of 3.5 units three
        // are taken and doubled to 6, while the half that stays is not doubled.
        Assert.Equal(boxes == 0 ? [] : [(2102, boxes)], items.Select(item => (item.ID, item.Value)));
        Assert.Equal(left, Model.TotalBoxValues()[1], 6);
    }
}
