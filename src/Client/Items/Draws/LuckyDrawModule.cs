namespace ZovGame;

/// <summary>The seasons of the prize wheel.</summary>
public sealed class LuckyDrawModule : Module<LuckyDrawModule>
{
    const int OutOfSeason = 1;
    const string RedPath = "spin.newday";

    public LuckyDrawAccumulation Accumulation => LuckyDrawAccumulation.Get(Running is { } season ? season.CumulativeRewards : OutOfSeason);

    /// <summary>The most spins that count in this season.</summary>
    public int DrawTimesMax => Accumulation.Frequency[^1];

    public bool CanShowDrawHome { get; private set; }
    public bool CanShowEntrance => CanShowDrawHome && Running != null;

    /// <summary>The free spin of the day has not been taken.</summary>
    public bool IsNewDay => DayOf(DataModule.LuckyDrawDailyFirstTimeStamp) != DayOf(TimeModule.Instance.CurSeverTimeStamp());

    static LuckyDrawSeason? Running => LuckyDrawSeason.All.FirstOrDefault(IsRunning);
    static bool PastGate => DataModule.MainLv > Parameters.WheelAboveLevel;

    public void RefreshAccess() => CanShowDrawHome = PastGate;

    /// <summary>Whether the wheel should open by itself, which it does once in a player's life.</summary>
    public bool CheckShowUI() => !DataModule.HasShowLuckyDraw && PastGate;

    public void CheckHomeRedPoint()
    {
        if (!IsNewDay) return;
        RedModule.Regist(RedPath, () => 1);
        RedModule.Announce(RedPath);
    }

    static DateTime DayOf(long stamp) => GameController.Instance.ConvertIntDateTime(stamp).Date;

    static bool IsRunning(LuckyDrawSeason season) =>
        TimeModule.Instance.CurSeverTimeStamp() is var now
        && TimeTools.DateStringToTimeStamp($"{season.start}", false) <= now
        && now < TimeTools.DateStringToTimeStamp($"{season.end}", true);
}
