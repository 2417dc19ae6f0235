/*
 * Gives the draw and wheel state as properties over saved keys, each with a default for a key that
 * is absent. The free single draws are different: their number is a field of the instance, which
 * only the refresh method fills.
 */
using static ZovGame.Saved;

namespace ZovGame;

// The free hero draws, and the state of the prize wheel.
public sealed partial class DataModule
{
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
        // Only the upper end is limited: with a maximum of 10, 12 is stored as 10.
        set => Write(Key_LuckyDrawTimes, Math.Min(value, LuckyDrawModule.Instance.DrawTimesMax));
    }

    public static long LuckyDrawDailyFirstTimeStamp
    {
        get => Read(Key_LuckyDrawDailyFirstTimeStamp, 0L);
        set => Write(Key_LuckyDrawDailyFirstTimeStamp, value);
    }

    /// <summary>The free single draws that were left today at the last refresh.</summary>
    public static int DailyLotteyOne_Times => Instance._dailyLotteyTimesOneTimes;

    /// <summary>
    /// A negative count becomes 0. Until this runs again, the property above keeps giving the old
    /// number.
    /// </summary>
    public static void RefreshDailyFreeLotteryOne_Times() =>
        Instance._dailyLotteyTimesOneTimes = Math.Max(TimeLeftCountModule.Instance.GetCount(ConfigInGame.Lottery_One_Free_Daily_ID), 0);
}
