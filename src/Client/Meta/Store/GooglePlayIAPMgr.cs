/*
 * Plays the part of a store without asking or charging anyone. InitStorePurchase lists the
 * products and hands their prices to StoreModule; until then Buy only logs. Buy notes the order in
 * pending and lets ProcessPurchase raise EventEnum.STORE for the product's row. The order stays in
 * Pending until DoConfirmPendingPurchaseByID removes it.
 */
namespace ZovGame;

/// <summary>The adapter of the platform's store. A desktop has none, so every purchase is a test that takes no money.</summary>
public sealed class GooglePlayIAPMgr : Module<GooglePlayIAPMgr>
{
    readonly Dictionary<string, string> pending = [];
    List<IAPProductData>? products;

    /// <summary>The order of each product that was bought and not yet confirmed.</summary>
    public IReadOnlyDictionary<string, string> Pending => pending;

    public override void Init() => InitStorePurchase(GetProductDatas());

    public bool IsInitialized() => products != null;

    public List<IAPProductData> GetProductDatas() =>
        [.. StoreData.All.Where(row => !string.IsNullOrEmpty(row.ItemID)).Select(row => new IAPProductData(row.ItemID))];

    public void InitStorePurchase(List<IAPProductData> list)
    {
        // Only the first list counts; a later call changes neither products nor prices.
        if (IsInitialized()) return;
        products = list;
        StoreModule.Instance.GoodsInfoData = GetLocalPrice();
        StoreModule.Instance.GoodsInfoInited = true;
        NoticeTool.Broadcast(NoticeEnum.STORE_DATA_UPDATE);
    }

    /// <summary>
    /// Distinct compares records by value, so two rows with one ItemID become one product;
    /// ToDictionary would throw on the repeated key. A Cost of 5 gives "$5", and one of 0 an empty
    /// text.
    /// </summary>
    public Dictionary<string, string> GetLocalPrice() => (products ?? []).Distinct().ToDictionary(product => product.ProductID, product =>
        (int)StoreData.Get(StoreModule.Instance.GetIndexByPurchaseID(product.ProductID)).Cost is > 0 and var dollars ? $"${dollars}" : "");

    public void Buy(string productID, string payload)
    {
        if (products?.Find(product => product.ProductID == productID) is not { } bought)
        {
            Log.Debug(IsInitialized() ? $"productID={productID}的产品不存在" : "BuyProductID FAIL. Not initialized.");
            return;
        }
        // There is one entry for each product, so buying it again before it is confirmed replaces
        // the earlier order.
        pending[productID] = payload;
        LoadingFrame.Show(30f, "buying");
        After(0, () => ProcessPurchase(bought), real: true);
    }

    public void DoConfirmPendingPurchaseByID(string productID) => pending.Remove(productID);

    void ProcessPurchase(IAPProductData product)
    {
        NoticeTool.Broadcast(NoticeEnum.BUY_WAIT_END);
        int index = StoreModule.Instance.GetIndexByPurchaseID(product.ProductID);
        // The row's event follows a frame after BUY_WAIT_END, so listeners to that notice have run
        // by then.
        Run(TimeTools.DelayFrameCallback(1, () => EventModule.Instance.HandleEvent(EventEnum.STORE, index, product)));
    }
}
