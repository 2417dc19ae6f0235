/*
 * Checks that timers, daily counts and waits recover after the clock has run ahead and been set
 * right. Evening moves the clock forward and starts a series of things that store a moment; the
 * tests then go back by the same hours, in the running game or with a new start. StillToCome
 * searches the saved document for moments that still lie in the future. Here 15 hours stand for a
 * difference between systems and 30 * 24 for a month.
 */
using System.Text.RegularExpressions;

namespace Client.Tests;

/// <summary>The clock was ahead for an evening: by a month, or by the hours in which two systems on one computer differ.</summary>
public sealed partial class ClockAheadTests
{
    /// <summary>
    /// Slot counts from 0, as ErrandBoard, TakeOut and SettleSpace do. SetHeroResonance counts from
    /// 1 and is given Slot + 1.
    /// </summary>
    const int Tries = ErrandBoard.Tries, Slot = 0;

    static ResonanceModule Resonance => ResonanceModule.Instance;
    static LuckyDrawModule Wheel => LuckyDrawModule.Instance;
    static int TriesUsed => TimeLeftCountModule.Instance.UsedCount(Tries);

    [Theory]
    [InlineData(15, false)]
    [InlineData(30 * 24, false)]
    [InlineData(15, true)]
    [InlineData(30 * 24, true)]
    public void WhatBeganThatEveningWaitsNoLongerThanEver(int hours, bool whileItRuns)
    {
        var evening = Evening(hours);
        using var game = whileItRuns ? evening : evening.Reopen(TimeSpan.FromHours(-hours));
        // The running game gets no new start here, so it must notice by itself that the clock has
        // gone back.
        if (whileItRuns) game.Stage.Clock.Set(game.Stage.Clock.Now.AddHours(-hours));
        game.Run(1);
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Settle();

        Assert.Empty(StillToCome());
        // The errand must go on, not be finished or lost, when its start is moved.
        Assert.Equal(DisType.ING, ErrandBoard.At(Slot).State);
        // One ordinary wait from now has to be enough. Were the old moment still in force, the 15
        // hours or the month would come on top.
        game.Stage.Clock.Skip(TimeSpan.FromSeconds(ResonanceModule.WaitSeconds));
        game.Run(1);

        Resonance.SettleSpace(Slot);
        Assert.Equal(ResonanceSpaceState.ADD, DataModule.GetResonanceSpaceDataList()[Slot].state);
        Assert.Equal(0, ErrandBoard.At(Slot).SecondsLeft);
        Assert.Equal(0, CountdownModule.Instance.LeftTime_SmallTick_One(ConfigInGame.EverydayGoldAdCount, CountdownModule.EverydayGold));
        Assert.True(game.Stage.Root.GetBelow<BatteryGift>()!.button.Node.Active);
    }

    [Theory]
    [InlineData(15)]
    [InlineData(30 * 24)]
    public void TheDayThatTheClockHadBroughtTooEarlyIsWholeWhenItComes(int hours)
    {
        using var back = Evening(hours).Reopen(TimeSpan.FromHours(-hours));
        // One try was used that evening, on a day that has now not come yet, so it must not count.
        Assert.Equal(0, TriesUsed);

        using var game = back.Reopen(TimeSpan.FromHours(hours));

        // The same day arrives a second time, now rightly, and must offer its tries and its free
        // draw in full although both were used before.
        Assert.Equal((0, true), (TriesUsed, Wheel.IsNewDay));
        int heroes = DataModule.HeroCount;
        GrantModule.Instance.Draw(1, free: true, (_, _) => { }, () => Assert.Fail("The free draw was refused."));
        game.Settle();
        Assert.Equal(heroes + 1, DataModule.HeroCount);
    }

    /// <summary>Starts everything that counts from a moment.</summary>
    static Game Evening(int hoursAhead)
    {
        var game = Game.Home("veteran");
        // Must come before the deeds, because they store the moment at which they run.
        game.Stage.Clock.Set(game.Stage.Clock.Now.AddHours(hoursAhead));
        game.Run(1);
        Resonance.RefreshRealHeroDataList();
        // Two different heroes, because one goes into the resonance slot and the other on the
        // errand.
        int[] idle = [.. Resonance.RealHeroIdList.Select(hero => hero.id).TakeLast(2)];
        // The order counts: a hero must be in the slot before it can be taken out, which starts
        // the wait there, and errands must be offered before one can start.
        Action[] deeds =
        [
            () => EventModule.Instance.HandleEvent(EventEnum.BATTERY_GIFT),
            () => EventModule.Instance.HandleEvent(EventEnum.BATTERY_USE),
            () => MachineModule.Instance.Collect(MachineModule.TapCharge, saveNow: true),
            () => EventModule.Instance.HandleEvent(EventEnum.HARVEST_GROUNDGOLD, false, 0L),
            CountTaskActions.CountPlay,
            () => GrantModule.Instance.Draw(1, free: true, (_, _) => { }, null),
            () => Wheel.Draw(1, null, null),
            () => TimeLeftCountModule.Instance.Eat(Tries),
            () => Resonance.SetHeroResonance(idle[0], Slot + 1),
            () => Resonance.TakeOut(Slot),
            () => ErrandBoard.Offer([1, 2, 3], replaced: _ => true),
            () => ErrandBoard.Start(Slot, [idle[1]]),
        ];
        foreach (var deed in deeds)
        {
            deed();
            // Lets each deed finish and be saved before the next one builds on it.
            game.Settle();
        }
        return game;
    }

    /// <summary>The keys under which the document holds a moment after now, as Unix seconds or as ticks.</summary>
    static IEnumerable<string> StillToCome()
    {
        // The second added here keeps a moment stored just now from counting as a future one.
        var now = Stage.Current.Clock.Now.AddSeconds(1);
        // The upper bound of a year keeps other large numbers in the document from being taken for
        // moments. Both bounds are exclusive.
        long[] seconds = [Unix(now), Unix(now.AddYears(1))], ticks = [now.Ticks, now.AddYears(1).Ticks];
        return Json.Parse(CoreDataModule.Instance.ServerText).Members
            .Where(member => Numbers.Matches($"{member.Value}").Select(match => long.Parse(match.Value))
                .Any(number => Within(number, seconds) || Within(number, ticks)))
            .Select(member => member.Key);

        static long Unix(DateTime moment) => TimeModule.ToUnixTicks(moment);
        static bool Within(long number, long[] range) => number > range[0] && number < range[1];
    }

    /// <summary>
    /// Unix seconds have 10 digits at present and ticks 18. With no more than 18 digits, long.Parse
    /// cannot overflow, and the word boundaries keep it from matching a piece of a longer number.
    /// </summary>
    [GeneratedRegex(@"\b\d{10,18}\b")]
    private static partial Regex Numbers { get; }
}
