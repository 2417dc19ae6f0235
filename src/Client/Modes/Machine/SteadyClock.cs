namespace ZovGame;

/// <summary>
/// The game's time without its steps back, in ticks of 100 ns. When the clock is set back this one walks on ahead of it,
/// and when it is set forward again that lead is used up first: no battery runs longer and no hour is paid twice.
/// </summary>
sealed class SteadyClock
{
    /// <summary>Less than this is the unevenness of frames.</summary>
    const long LeastStep = TimeSpan.TicksPerSecond / 2;

    long lastTime;
    double lastReal;

    /// <summary>How far it is ahead of the game's time. A moment is saved without that, for the next start begins with none.</summary>
    public long Lead { get; private set; }

    public long Now
    {
        get
        {
            long time = TimeModule.Instance.ServerNowSharpTick;
            double real = Stage.Current.Clock.Real;
            long step = time - lastTime - (long)((real - lastReal) * TimeSpan.TicksPerSecond);
            if (time < lastTime - LeastStep || step > LeastStep) Lead = Math.Max(Lead - step, 0);
            lastTime = time;
            lastReal = real;
            return time + Lead;
        }
    }
}
