namespace ZovGame;

/// <summary>Whether a row of the store can be bought. Key, module and action all ask here.</summary>
public static class StoreRules
{
    public const int DaysWithoutAds = 30;

    public static string BoughtKey(StoreData row) => DataModule.CombineKey(DataModule.Key_StoreBuyCountN, row.storeIndex);

    public static int TimesBought(StoreData row) => Saved.Read(BoughtKey(row), 0);

    public static bool IsFirstPurchase(StoreData row) => row.FirstRechargeEffect && TimesBought(row) == 0;

    public static bool GoneForToday(StoreData row) => row.DailyMaxKey >= 1 && TimeLeftCountModule.Instance.GetCount(row.DailyMaxKey) <= 0;

    public static bool GoneForGood(StoreData row) => row.AccountMax >= 1 && TimesBought(row) >= row.AccountMax;

    public static bool IsCostRow(StoreData row) => row.CostType is not (StoreModule.FREE_TAG or StoreModule.MONEY_TAG or StoreModule.AD_TAG);

    /// <summary>The text that says why not, or null.</summary>
    public static string? Refusal(StoreData row) => GoneForToday(row) ? "today_finish" : GoneForGood(row) ? "have_bought" : Shortage(row);

    /// <summary>The text that names what the player lacks, or null.</summary>
    public static string? Shortage(StoreData row)
    {
        string lacking = "";
        return IsCostRow(row) && !CostTool.CostCanAfford(row.Cost, ref lacking) ? lacking : null;
    }

    /// <summary>The row of a typed gift code. Blanks do not count, the case of its letters does.</summary>
    public static GiftData? GiftOf(string typed)
    {
        string code = string.Concat(typed.Where(letter => letter is not ('\t' or '\n' or '\r' or ' ')));
        return code == "" ? null : GiftData.All.FirstOrDefault(row => row.text == code);
    }
}
