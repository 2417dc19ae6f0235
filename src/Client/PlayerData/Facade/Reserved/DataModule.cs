// Parts of the document that nothing reads or writes. The server counts the draws that lead to a guarantee.

using static ZovGame.Saved;

namespace ZovGame;

public sealed partial class DataModule
{
    /// <summary>
    /// Differs from Key_DailyRefreshNew only in its first letter, which is enough to make it a
    /// separate entry.
    /// </summary>
    public const string Key_DailyRefresh = "IDailyRefresh";
    public const string Key_batteryend = "Ibatteryend";
    public const string Key_cache_sync_timestamp = "Lsynctime";
    /// <summary>
    /// Separate from Key_Dispatch, which holds the slots that DispatchList reads.
    /// </summary>
    public const string Key_DispatchData = "ODispatchData";
    public const string Key_CurDispatchInfo = "OKey_CurDispatchInfo";
    public const string Key_Timestamp = "Ltimestamp";
    public const string Key_PublicMaillist = "OPublicMail";
    /// <summary>
    /// Not the switch that GetCanOpenResonance reads, which stands under Key_OpenResonance. Setting
    /// one leaves the other unchanged.
    /// </summary>
    public const string Key_HasUnlockResonance = "BUnlockResonance";
    public const string Key_PlayerAchieveValue = "OAchievementValue";
    public const string Key_RankTime = "IRank";
    public const string Key_RankAddLevel = "IRankADD";
    public const string Key_legendCardMax = "IlegendCardMax";
    public const string Key_epicCardMax = "IepicCardMax";
    public const string Key_normalCardMax = "InormalCardMax";
    public const string Key_RankDic = "ORank_Tower";
    public const string Key_OfflineTime = "Lofflinetime";

    public static int LegendCardCount { get => Read(Key_legendCardMax, 0); set => Write(Key_legendCardMax, value); }
    /// <summary>
    /// Starts from Parameters.FirstEpicCount while nothing is stored, unlike the two counts beside
    /// it, which start from 0.
    /// </summary>
    public static int EpicCardCount { get => Read(Key_epicCardMax, Parameters.FirstEpicCount); set => Write(Key_epicCardMax, value); }
    public static int NormalCardCount { get => Read(Key_normalCardMax, 0); set => Write(Key_normalCardMax, value); }
    public static bool IsUnlockResonance { get => Read(Key_HasUnlockResonance, false); set => Write(Key_HasUnlockResonance, value); }
    public static int AchValue { get => Read(Key_PlayerAchieveValue, 0); set => Write(Key_PlayerAchieveValue, value); }
    public static int RankLastUtc { get => Read(Key_RankTime, 0); set => Write(Key_RankTime, value); }
    public static int RankADDLevel { get => Read(Key_RankAddLevel, 0); set => Write(Key_RankAddLevel, value); }

    /// <summary>
    /// Covers the heroes of the whole document, in a team or not, and gives 0 when there are none.
    /// </summary>
    public static int GetAllHeroStarSum() => GetHeroDataDic().Values.Sum(hero => CommonTools.HeroStarScore(hero.s));
    /// <summary>
    /// Passes each hero's s through HeroStarScore before adding, whereas GetTeamStarSum adds s as
    /// it is. The two sums are therefore not interchangeable. Empty slots are left out.
    /// </summary>
    public static int GetTeamListStarSum() => GetTeamHeroes().Sum(hero => CommonTools.HeroStarScore(hero.s));

    public static string RankDataStr(int id) => CombineKey(Key_RankDic, id);
    /// <summary>
    /// Null when the record is absent or cleared, so a caller has to check before use. For id 3 the
    /// key is "ORank_Tower3".
    /// </summary>
    public static RankDataInfo? GetRankDataInfo(int id) => ReadRecord<RankDataInfo>(RankDataStr(id));
    /// <summary>
    /// Queues no notice, so screens are not told of the change.
    /// </summary>
    public static void SetRankDataInfo(int id, RankDataInfo record) => Write(RankDataStr(id), record);

    /// <summary>Always null: mail is no part of the document.</summary>
    public static List<Mail>? GetMails() => null;
}
