using static ZovGame.Saved;

namespace ZovGame;

// The guarantee counters of the hero draw and the state of the prize wheel.
public sealed partial class DataModule
{
    const int FreeDrawCounter = 49;

    public static int LegendCardCount { get => Read(Key_legendCardMax, 0); set => Write(Key_legendCardMax, value); }
    public static int EpicCardCount { get => Read(Key_epicCardMax, Parameters.FirstEpicCount); set => Write(Key_epicCardMax, value); }
    public static int NormalCardCount { get => Read(Key_normalCardMax, 0); set => Write(Key_normalCardMax, value); }
    public static string LuckyDrawLastSeason { get => Read(Key_luckyDrawLastSeason, ""); set => Write(Key_luckyDrawLastSeason, value); }
    public static bool HasShowLuckyDraw { get => Read(Key_luckyDrawShow, false); set => Write(Key_luckyDrawShow, value); }

    public static List<int> LuckyDrawAccumulationList
    {
        get => Read<List<int>>(Key_LuckyDrawAccumulationList, []);
        set => Write(Key_LuckyDrawAccumulationList, value);
    }

    public static int LuckyDrawTimes
    {
        get => Read(Key_LuckyDrawTimes, 0);
        set => Write(Key_LuckyDrawTimes, Math.Min(value, LuckyDrawModule.Instance.DrawTimesMax));
    }

    /// <summary>Writing it syncs at once.</summary>
    public static long LuckyDrawDailyFirstTimeStamp
    {
        get => Read(Key_LuckyDrawDailyFirstTimeStamp, 0L);
        set
        {
            Write(Key_LuckyDrawDailyFirstTimeStamp, value);
            EventModule.Instance.SyncData();
        }
    }

    /// <summary>The free single draws that were left today at the last refresh.</summary>
    public static int DailyLotteyOne_Times => Instance._dailyLotteyTimesOneTimes;

    public static void RefreshDailyFreeLotteryOne_Times() =>
        Instance._dailyLotteyTimesOneTimes = Math.Max(TimeLeftCountModule.Instance.GetCount(FreeDrawCounter), 0);
}
