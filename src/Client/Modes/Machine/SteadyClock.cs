namespace ZovGame;

/// <summary>
/// The game's time without its steps back, in ticks of 100 ns. When the clock is set back this one walks on ahead of it,
/// and when that is undone the lead is used up: no battery runs longer and no hour is paid twice.
/// </summary>
sealed class SteadyClock
{
    /// <summary>Smaller steps come from asking the server for the time again.</summary>
    public const long LeastLeap = 60 * TimeSpan.TicksPerSecond;

    /// <summary>Less than this is the unevenness of frames.</summary>
    const long LeastStep = TimeSpan.TicksPerSecond / 2;

    long lastTime, setBack;
    double lastReal;

    /// <summary>How far it is ahead of the game's time.</summary>
    public long Lead { get; private set; }

    public long Now
    {
        get
        {
            long time = TimeModule.Instance.ServerNowSharpTick;
            double real = Stage.Current.Clock.Real;
            long step = time - lastTime - (long)((real - lastReal) * TimeSpan.TicksPerSecond);
            if (Math.Abs(step) > LeastStep) Follow(step);
            lastTime = time;
            lastReal = real;
            return time + Lead;
        }
    }

    /// <summary>A night in which the computer slept looks like a clock set forward. Only a leap as long as the last one back undoes that.</summary>
    void Follow(long step)
    {
        bool leaps = Math.Abs(step) > LeastLeap;
        if (leaps && step > 0 && Math.Abs(step - setBack) > LeastLeap) return;
        Lead = Math.Max(Lead - step, 0);
        if (leaps) setBack = -step;
    }
}
