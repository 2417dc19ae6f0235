namespace Client.Tests;

/// <summary>Days on which the clock is set back and right again, the computer sleeps, and the game is left alone, minimised and closed.</summary>
public sealed class ClockLeapTests : MachineTest
{
    const int Turns = 40, Boosted = 60 * 2;

    TimeSpan wrong, setBack;
    int batteries;

    DateTime TrueTime => game.Stage.Clock.Now - wrong;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void EachSecondIsPaidOnceWhateverTheClockDoes(int seed)
    {
        var chance = new Random(seed);
        var start = TrueTime;
        Action[] turns =
        [
            () => Skip(Minutes().TotalSeconds),
            () => Leap(Minutes(), real: true),
            () => game = Close(Minutes()),
            () => Leap(TimeSpan.FromHours(-chance.Next(1, 14))),
            () =>
            {
                Skip(Minutes().TotalSeconds);
                Leap(TimeSpan.FromHours(-chance.Next(1, 14)));
            },
            () => Leap(setBack),
            UseBattery,
        ];

        for (int turn = 0; turn < Turns; turn++)
        {
            // Ten hours are the most that one collection pays.
            if (turn % 8 == 0) Collect(save: chance.Next(2) == 0);
            turns[chance.Next(turns.Length)]();
            game.Run(1);
            game.Settle();
        }
        game.Run(60);

        double worth = (double)(DataModule.Gold + Model.CalculateGroundGold()) / Rate;
        Assert.Equal((TrueTime - start).TotalSeconds + batteries * Boosted, worth, 5.0);

        TimeSpan Minutes() => TimeSpan.FromMinutes(chance.Next(3, 50));
    }

    /// <summary>An upload is still under way when the clock is set, and the game is closed before that is answered.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void ClosingRightAfterALeapPaysEachSecondOnceToo(bool putRight, bool taps)
    {
        var start = TrueTime;
        if (putRight)
        {
            Leap(TimeSpan.FromDays(-1));
            game.Run(1);
            game.Settle();
        }
        Skip(300);
        game.Server.Spoil(Upload, Faults.Late(1));
        EventModule.Instance.InOneUpload(() => DataModule.Exp++);

        Leap(putRight ? setBack : TimeSpan.FromDays(-1));
        game.Run(0.1f);
        if (taps) Collect();
        game = Close(default);

        AssertWorth((TrueTime - start).TotalSeconds);
    }

    /// <param name="real">The computer slept: its clock is as right as before.</param>
    void Leap(TimeSpan by, bool real = false)
    {
        game.Stage.Clock.Set(game.Stage.Clock.Now + by);
        if (real) return;
        wrong += by;
        setBack = by < default(TimeSpan) ? -by : default;
    }

    /// <summary>Nobody can tell the next start whether the clock was wrong before or is now.</summary>
    Game Close(TimeSpan time)
    {
        setBack = default;
        return game.Reopen(time);
    }

    void UseBattery() => EventModule.Instance.InOneUpload(() =>
    {
        if (Model.IsEnergy()) return;
        DataModule.Battery++;
        Assert.Equal(0, Model.UseBattery());
        batteries++;
    });
}
