namespace ZovGame;

/// <summary>The store's catalogue: which rows stand on which page, and what the platform asks for them.</summary>
public sealed class StoreModule : Module<StoreModule>
{
    const string RedPath = "store.free";
    const int FreeRow = 10;

    public bool GoodsInfoInited;
    /// <summary>The price text of each product id.</summary>
    public Dictionary<string, string> GoodsInfoData = [];

    Dictionary<int, List<int>> items = [];

    public bool Inited => GameAccountModule.Instance.Inited;

    protected override void WhenEnabled() => this.Listen(NoticeEnum.STORE_DATA_UPDATE, () => RedModule.Announce(RedPath));

    protected override void WhenDestroyed() => RedModule.UnRegist(RedPath);

    public void InitSDK()
    {
        items = StoreData.All.Where(row => row.Page >= 0).GroupBy(row => (int)row.Page, row => row.storeIndex).ToDictionary(page => page.Key, page => page.ToList());
        RedModule.Regist(RedPath, () => ConfigModule.Instance.StoreOpen && Inited ? TimeLeftCountModule.Instance.GetCount(StoreData.Get(FreeRow).DailyMaxKey) : 0);
    }

    public Dictionary<int, List<int>> Items() => items;

    /// <summary>-1 when no row sells the product.</summary>
    public int GetIndexByPurchaseID(string purchaseID) => StoreData.All.FirstOrDefault(row => row.ItemID == purchaseID)?.storeIndex ?? -1;
}
