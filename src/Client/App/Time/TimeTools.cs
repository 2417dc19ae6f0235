using System.Globalization;

namespace ZovFramework;

/// <summary>Delays for <see cref="Component.Run"/>, the texts of durations, and dates.</summary>
public static class TimeTools
{
    const float SlowestScale = 0.1f;

    /// <summary>What turns game time back into real time, so that forces in a battle ignore its speed; 1 in a pause.</summary>
    public static float TimeUnit => Stage.Current.Clock.Scale > SlowestScale ? 1 / Stage.Current.Clock.Scale : 1;

    /// <summary>Waits in real time.</summary>
    public static IEnumerator<Wait> DelayCallback(float delay, Action callback) => Delay(Wait.RealSeconds(delay), callback);

    public static IEnumerator<Wait> DelayCallback(float delay,
        Action<float, Node, FrameData.FrameEnum>? callback, float value, Node obj, FrameData.FrameEnum frame) =>
        DelayCallback(delay, () => callback?.Invoke(value, obj, frame));

    /// <summary>Waits in game time.</summary>
    public static IEnumerator<Wait> DelayScaleCallback(float delay, Action callback) => Delay(Wait.Seconds(delay), callback);

    /// <summary>With no frames to wait, the callback runs inside the call that starts the routine.</summary>
    public static IEnumerator<Wait> DelayFrameCallback(int frame, Action callback)
    {
        if (frame > 0) yield return Wait.Frames(frame);
        callback();
    }

    public static string ShortTime(long smalltick, bool showmillisecond = false) => ShortTime(new TimeSpan(smalltick), showmillisecond);

    /// <summary>A countdown without leading zeros: "59", "1:00", "1 00:00:00".</summary>
    public static string ShortTime(TimeSpan ts, bool showmillisecond = false) => ts switch
    {
        { Days: > 0 } => $"{ts.Days} {ShortMachTime(ts)}",
        { Hours: > 0 } => $"{ts.Hours}:{ts.Minutes:00}:{ts.Seconds:00}",
        { Minutes: > 0 } => $"{ts.Minutes}:{ts.Seconds:00}",
        _ => $"{ts.Seconds}",
    } + (showmillisecond ? $".{ts.Milliseconds / 100}" : "");

    public static string ShortMachineTime(long smalltick) => ShortMachTime(new TimeSpan(smalltick));

    /// <summary>"01:01:01". Like the two texts below, it leaves whole days out.</summary>
    public static string ShortMachTime(TimeSpan ts) => $"{ts.Hours:00}:{ts.Minutes:00}:{ts.Seconds:00}";

    public static string Sec_to_hms(long duration) => Span(duration) switch
    {
        { Hours: > 0 } ts => ShortMachTime(ts),
        var ts => $"{ts.Minutes:00}:{ts.Seconds:00}",
    };

    public static string Sec_to_dhm(long duration) => Span(duration) switch
    {
        { Hours: > 0 } ts => $"{ts.Hours}h {ts.Minutes}m",
        { Minutes: > 0 } ts => $"{ts.Minutes}m",
        var ts => $"{ts.Seconds}s",
    };

    public static float Second(long sharptick) => (float)sharptick / TimeSpan.TicksPerSecond;

    /// <summary>The Unix seconds at which a "yyyyMMdd" day begins on this device, or of its last second.</summary>
    public static long DateStringToTimeStamp(string dateStr, bool isMidNight = false)
    {
        var day = DateOnly.ParseExact(dateStr.AsSpan(0, 8), "yyyyMMdd", CultureInfo.InvariantCulture);
        var local = day.ToDateTime(isMidNight ? new(23, 59, 59) : TimeOnly.MinValue);
        return new DateTimeOffset(local, Stage.Current.Device.Zone.GetUtcOffset(local)).ToUnixTimeSeconds();
    }

    /// <summary>Whether an arena season covers today on this device, and which; 0 between two seasons.</summary>
    public static bool IsBetweenTime(out int Season)
    {
        var today = Stage.Current.Device.Local(Stage.Current.Clock.Now).Date;
        var running = ArenaSeason.All.FirstOrDefault(row => Date(row.StartTime) <= today && today <= Date(row.EndTime));
        Season = running?.SeasonID ?? 0;
        return running != null;
    }

    /// <summary>First and last day as the player's language writes them. What follows the dates is left out.</summary>
    public static string Period(string first, string last)
    {
        return $"{Day(Date(first))} – {Day(Date(last))}";

        static string Day(DateTime day) => string.Format(LocalModule.Local("ui_date{0}{1}{2}"), day.Day, day.Month, day.Year);
    }

    static DateTime Date(string text) => DateTime.Parse(text, CultureInfo.InvariantCulture);

    static IEnumerator<Wait> Delay(Wait wait, Action callback)
    {
        yield return wait;
        callback();
    }

    static TimeSpan Span(long seconds) => TimeSpan.FromSeconds(checked((int)seconds));
}
