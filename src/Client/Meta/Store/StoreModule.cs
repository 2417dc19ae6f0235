/*
 * Keeps the catalogue as lists of row ids by page and sends each purchase down the path its cost
 * type calls for: a play, a direct action or the account's payment. InitSDK has to run before
 * Items returns anything, since the map starts empty. It also registers the count behind the
 * store's red dot, which a store data notice announces again.
 */
namespace ZovGame;

/// <summary>The store's catalogue, and the way by which each kind of row is bought.</summary>
public sealed class StoreModule : Module<StoreModule>
{
    public const string FREE_TAG = "free", MONEY_TAG = "money", AD_TAG = "ad", COST_TAG = "costid";
    public const string DROP_TAG = "drop", SKIPADS_TAG = "skipads";

    const string RedPath = "store.free";
    const int FreeRow = ConfigInGame.StoreRedpointStoreID;

    public string AdSeq = "";
    public bool GoodsInfoInited;
    /// <summary>The price text of each product id.</summary>
    public Dictionary<string, string> GoodsInfoData = [];

    Dictionary<int, List<int>> items = [];

    public bool Inited => GameAccountModule.Instance.Inited;

    protected override void WhenEnabled() => this.Listen(NoticeEnum.STORE_DATA_UPDATE, () => RedModule.Announce(RedPath));

    protected override void WhenDestroyed() => RedModule.UnRegist(RedPath);

    public void InitSDK()
    {
        // Rows with a negative Page are left out, and a page without rows gets no key at all.
        // Within a page the rows keep the order of the table.
        items = StoreData.All.Where(row => row.Page >= 0).GroupBy(row => (int)row.Page, row => row.storeIndex)
            .ToDictionary(page => page.Key, page => page.ToList());
        RedModule.Regist(RedPath, () =>
            ConfigModule.Instance.StoreOpen && Inited ? TimeLeftCountModule.Instance.GetCount(StoreData.Get(FreeRow).DailyMaxKey) : 0);
    }

    public Dictionary<int, List<int>> Items() => items;

    /// <summary>-1 when no row sells the product.</summary>
    public int GetIndexByPurchaseID(string purchaseID) => StoreData.All.FirstOrDefault(row => row.ItemID == purchaseID)?.storeIndex ?? -1;

    /// <summary>What stands on the key of a money row; it may be a key of the texts.</summary>
    public string PriceText(StoreData row) =>
        GoodsInfoInited && GoodsInfoData.TryGetValue(row.ItemID, out string? price) ? price : $"${(int)row.Cost}";

    public void BuyItem(int index)
    {
        var row = StoreData.Get(index);
        // The refusal is asked first, so a sold out row never starts a play or a payment. Free
        // rows and rows paid in goods both end in Complete; only money needs the account to be
        // ready.
        if (StoreRules.Refusal(row) is { } refusal) Tip(refusal);
        else if (row.CostType == AD_TAG) AdModule.Instance.CheckAndShow(AdReason.Store, AdSeq, Watched, () => Tip("no_tv_ad"));
        else if (row.CostType != MONEY_TAG) StoreActions.Complete(index);
        else if (!Inited) Tip("shop_not_ready");
        else Purchase();

        void Purchase() => GameAccountModule.Instance.Purchase(
            row.ItemID, row.Cost, row.GetValue, LocalModule.Local(row.QuickPayItemName), row.QuickPayUnitName);

        void Watched(AdReason reason, bool earned)
        {
            // A play that was not earned ends here without a purchase or a tip.
            if (earned) StoreActions.CompleteEarned(index);
        }
    }

    static void Tip(string text) => ZovFrame.ShowTips("Tips", text);
}
