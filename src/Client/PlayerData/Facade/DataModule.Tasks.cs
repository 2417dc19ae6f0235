/*
 * Gives typed access to the records of tasks, achievements, funds and errands, one entry for each
 * id. A family's key method builds the key, and its getter and setter both use it, so they meet at
 * the same entry. The setters of daily tasks and of both achievement families also queue
 * UPDATE_DAILYRED; the others store in silence.
 */
using static ZovGame.Saved;

namespace ZovGame;

// Tasks, achievements, the growth fund and the errands. A record that is absent or cleared reads as null.
public sealed partial class DataModule
{
    public static int GrowthFundPay { get => Read(Key_DustFundPay, 0); set => Write(Key_DustFundPay, value); }

    /// <summary>A text for each slot: task, start time, state and heroes, joined by "-".</summary>
    public static List<string> DispatchList
    {
        // Four empty slots stand in while nothing is stored.
        get => Read<List<string>>(Key_Dispatch, ["", "", "", ""]);
        set
        {
            Write(Key_Dispatch, value);
            // Comes after the write, so that a refresh which reads the list finds the new slots.
            HeroStarUpModule.Instance.RefreshDispatchIDs();
        }
    }

    /// <summary>
    /// Counts the slots whose third part is exactly "0". "12-500-0" and "12-500-0-7" count,
    /// "12-500-1-7" does not. An empty slot splits into a single part and is not counted, so the
    /// default list gives 0.
    /// </summary>
    public static int GetDispatchIdleCount() => DispatchList.Count(slot => slot.Split('-') is [_, _, "0", ..]);

    public static string DailyDataStr(int id) => CombineKey(Key_NewTaskDailyDic, id);
    public static DailyData? GetDailyTaskData(int id) => ReadRecord<DailyData>(DailyDataStr(id));
    public static void SetDailyTaskData(int id, DailyData record) => Write(DailyDataStr(id), record, NoticeEnum.UPDATE_DAILYRED);

    public static string AchievementDataStr(int id) => CombineKey(Key_TaskAchievementDic, id);
    public static AchievementData? GetTaskAchievementData(int id) => ReadRecord<AchievementData>(AchievementDataStr(id));
    public static void SetTaskAchievementTaskData(int id, AchievementData record) =>
        Write(AchievementDataStr(id), record, NoticeEnum.UPDATE_DAILYRED);

    public static string AchievementInfoStr(int id) => CombineKey(Key_PlayerAchieveInfo, id);
    public static AchievementData? GetAchievementInfo(int id) => ReadRecord<AchievementData>(AchievementInfoStr(id));
    public static void SetAchievementInfo(int id, AchievementData record) =>
        Write(AchievementInfoStr(id), record, NoticeEnum.UPDATE_DAILYRED);

    public static string DailyTimeStr(int id) => CombineKey(Key_DailyRefreshNew, id);
    public static DailyTimeRefresh? GetDailyTime(int id) => ReadRecord<DailyTimeRefresh>(DailyTimeStr(id));
    public static void SetDailyTimeData(int id, DailyTimeRefresh record) => Write(DailyTimeStr(id), record);

    public static string FundData(int id) => CombineKey(Key_DustFund, id);
    public static FundDataInfo? GetFundDataInfo(int id) => ReadRecord<FundDataInfo>(FundData(id));
    public static void SetFundDataInfo(int id, FundDataInfo record) => Write(FundData(id), record);

    public static string CountTaskDataStr(int id) => CombineKey(Key_NewCountTaskDic, id);
    public static RealCountTask? GetRealCountTask(int id) => ReadRecord<RealCountTask>(CountTaskDataStr(id));
    public static void SetRealCountTask(int id, RealCountTask record) => Write(CountTaskDataStr(id), record);
    /// <summary>
    /// Fetches the whole family at once, where GetRealCountTask reads the record of one id.
    /// </summary>
    public static Dictionary<string, RealCountTask> GetCountTaskDataDic() => ReadAll<RealCountTask>(Key_NewCountTaskDic);
}
