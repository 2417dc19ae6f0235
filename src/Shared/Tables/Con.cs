/*
 * Gives callers a compiler-checked name for each tuned constant and reads its row from ConfigData.
 * Through nameof, the text of each constant is its own identifier, and that text is the key of the
 * row. Callers pass it to Int, Float or Long, which differ in the member of the row that they
 * return; nothing is kept here between calls.
 */
namespace ZovGame;

/// <summary>The named constants that designers tune in <see cref="ConfigData"/>. A missing one is logged and reads as zero.</summary>
public static class Con
{
    /// <summary>
    /// Renaming this constant or a sibling also changes the key that is looked up, so the row in
    /// the table must be renamed with it.
    /// </summary>
    public const string Ten_LotteryID = nameof(Ten_LotteryID);
    public const string One_PayLotteryID = nameof(One_PayLotteryID);
    public const string One_AdLotteryID = nameof(One_AdLotteryID);
    public const string One_DailyFreeLotteryID = nameof(One_DailyFreeLotteryID);
    public const string OnePayCostID = nameof(OnePayCostID);
    public const string TenPayCostID = nameof(TenPayCostID);
    public const string BatteryGiftDropID = nameof(BatteryGiftDropID);
    public const string FirstDropID = nameof(FirstDropID);
    public const string FirstLotteryDropID = nameof(FirstLotteryDropID);
    public const string TutorialDrop = nameof(TutorialDrop);
    public const string HitEnergy = nameof(HitEnergy);
    public const string BatteryDrillingScale = nameof(BatteryDrillingScale);
    public const string LvR = nameof(LvR);
    public const string FormulaID_CE = nameof(FormulaID_CE);
    public const string AccountFirstBuyDropID = nameof(AccountFirstBuyDropID);
    public const string Ten_LotteryID_Equip = nameof(Ten_LotteryID_Equip);
    public const string One_PayLotteryID_Equip = nameof(One_PayLotteryID_Equip);
    public const string One_AdLotteryID_Equip = nameof(One_AdLotteryID_Equip);
    public const string OnePayCostID_Equip = nameof(OnePayCostID_Equip);
    public const string TenPayCostID_Equip = nameof(TenPayCostID_Equip);
    public const string LuckyDrawTimes_One = nameof(LuckyDrawTimes_One);
    public const string LuckyDrawTimes_Five = nameof(LuckyDrawTimes_Five);

    /// <summary>
    /// Since null becomes 0, a caller can't tell a missing row from one that holds 0.
    /// </summary>
    public static int Int(string key) => ConfigData.GetData(key)?.Int.Value ?? 0;

    public static float Float(string key) => ConfigData.GetData(key)?.Float.Value ?? 0;

    public static long Long(string key) => ConfigData.GetData(key)?.Long ?? 0;
}
