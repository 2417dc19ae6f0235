namespace ZovGame;

/// <summary>Keeps the key of a play grey while the stage is being swept after the last one, and says for how long.</summary>
public sealed class AdOffer : Component
{
    public required Button Key;
    public required Text Wait;
    public required AdReason Reason;
    public required int Countdown;
    public required long Period;
    /// <summary>The daily counter that limits the plays, if one does.</summary>
    public int Counter;

    (long Seconds, bool Gone, bool Ready)? shown;

    public bool GoneForToday => Counter != 0 && TimeLeftCountModule.Instance.GetCount(Counter) < 1;

    public long TicksLeft =>
        CountdownModule.Instance.HaveCountdown(Countdown) ? CountdownModule.Instance.LeftTime_SmallTick_One(Period, Countdown) : 0;

    protected override void WhenEnabled() => EachFrame();

    protected override void EachFrame()
    {
        bool gone = GoneForToday, ready = AdModule.Instance.ReadyReward(Reason);
        long seconds = gone ? 0 : (TicksLeft + TimeSpan.TicksPerSecond - 1) / TimeSpan.TicksPerSecond;
        if (shown == (seconds, gone, ready)) return;
        shown = (seconds, gone, ready);

        bool open = !gone && seconds == 0 && ready;
        // When the day's plays are over it still answers a tap, to say so.
        Key.Interactable = open || gone;
        ColorTools.SetGray(Key.Node, !open);
        Wait.Value = open || gone ? ""
            : seconds == 0 ? StringConfig.TipsAdNotLoad
            : string.Format(LocalModule.Local(StringConfig.LotteryTimeCount), $"{seconds / 60}:{seconds % 60:00}");
    }
}
