namespace Engine;

/// <summary>Turns real time into whole frames, sixty a second on every screen.</summary>
public sealed class Pacer(Clock clock)
{
    const int MostFrames = 4;

    double owed;

    /// <summary>Seconds from the last <see cref="Pass"/> until the next frame is due.</summary>
    public double Rest => Clock.Frame - owed;

    /// <summary>How many frames to run now. What a stall leaves over is skipped, not caught up with.</summary>
    public int Pass(double seconds)
    {
        owed += seconds;
        int due = (int)(owed / Clock.Frame), frames = Math.Min(due, MostFrames);
        owed -= due * (double)Clock.Frame;
        clock.Skip(TimeSpan.FromSeconds((due - frames) * (double)Clock.Frame));
        return frames;
    }

    /// <summary>What the machine manages of sixty pictures a second. That a screen shows no more of them is not its fault.</summary>
    /// <param name="frames">How many went by for one picture.</param>
    /// <param name="refresh">Pictures that the screen shows in a second; 0 when it doesn't say.</param>
    public static float Rate(int frames, float refresh)
    {
        const float Most = Clock.FramesPerSecond;
        float shown = refresh > 0 ? Math.Min(refresh, Most) : Most;
        return Math.Min(Most / frames * Most / shown, Most);
    }
}
