namespace ZovGame;

/// <summary>The seasons of the prize wheel.</summary>
public sealed class LuckyDrawModule : Module<LuckyDrawModule>
{
    const int OutOfSeason = 1;

    public LuckyDrawAccumulation Accumulation => LuckyDrawAccumulation.Get(Running is { } season ? season.CumulativeRewards : OutOfSeason);

    /// <summary>The most spins that count in this season.</summary>
    public int DrawTimesMax => Accumulation.Frequency[^1];

    static LuckyDrawSeason? Running => LuckyDrawSeason.All.FirstOrDefault(IsRunning);

    static bool IsRunning(LuckyDrawSeason season) =>
        TimeModule.Instance.CurSeverTimeStamp() is var now
        && TimeTools.DateStringToTimeStamp($"{season.start}", false) <= now
        && now < TimeTools.DateStringToTimeStamp($"{season.end}", true);
}
