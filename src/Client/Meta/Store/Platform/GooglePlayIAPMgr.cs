/*
 * Links the game to a TestStore component and hears back from it as its IStoreListener. Init
 * starts the store and a routine that retries until OnInitialized sets Controller, which also
 * publishes the prices. Buy opens a purchase; its end comes back through ProcessPurchase or
 * OnPurchaseFailed, and both end the waiting. A paid purchase goes on to StoreActions, which
 * confirms it here once its goods are stored.
 */
namespace ZovGame;

/// <summary>The adapter of the platform's store: starts purchases, and turns those that arrive into actions.</summary>
public sealed class GooglePlayIAPMgr : Module<GooglePlayIAPMgr>, IStoreListener
{
    const float RetryEvery = 120, LongestPurchase = ConfigInGame.BUY_WAITING_DURING, PromotionHeld = 5;

    Routine? retry;

    /// <summary>Null until the platform's store is ready.</summary>
    public TestStore? Controller { get; private set; }

    public override void Init()
    {
        if (IsInitialized()) return;
        InitStorePurchase(GetProductDatas());
        // The first retry waits a full 120 seconds, because the line above has just made an
        // attempt.
        retry = Every(RetryEvery, InvokeInit, first: RetryEvery);
    }

    public bool IsInitialized() => Controller != null;

    public List<IAPProductData> GetProductDatas() =>
        [.. StoreData.All.Where(row => !string.IsNullOrEmpty(row.ItemID)).Select(row => new IAPProductData(row.ItemID))];

    public void InitStorePurchase(List<IAPProductData> list)
    {
        if (IsInitialized()) return;
        // A retry finds the component of the attempt before and uses it again, so the node does
        // not gather several stores.
        var store = Node.Get<TestStore>() ?? Node.Add<TestStore>();
        store.PromotionInterceptor = OnPromotionalPurchase;
        store.Initialize(this, list.Select(product => product.ProductID));
    }

    /// <summary>
    /// Once the store is ready, the next tick ends the routine instead of starting another attempt.
    /// </summary>
    public void InvokeInit()
    {
        if (IsInitialized()) retry?.Stop();
        else InitStorePurchase(GetProductDatas());
    }

    /// <summary>The price text of each product id; it may be a key of the texts.</summary>
    public Dictionary<string, string> GetLocalPrice() =>
        (Controller?.Products ?? []).ToDictionary(product => product.Id, product => product.PriceText);

    public void Buy(string productID, string payload)
    {
        // The three refusals only log. They return before the loading frame is shown, so there is
        // nothing to take down.
        if (Controller == null) Log.Debug("BuyProductID FAIL. Not initialized.");
        else if (Controller.WithId(productID) is not { } product) Log.Debug($"productID={productID}的产品不存在");
        else if (!product.AvailableToPurchase)
        {
            Log.Debug($"productID={productID}的产品暂时不能购买");
            Log.Debug("BuyProductID: FAIL. Not purchasing product, either is not found or is not available for purchase");
        }
        else
        {
            // First, or a purchase that is refused at once would leave it over the screen.
            LoadingFrame.Show(LongestPurchase, "buying");
            // An empty payload is passed as null, the store's way of saying that no order came
            // along.
            Controller.InitiatePurchase(product, payload == "" ? null : payload);
        }
    }

    public void OnInitialized(TestStore controller)
    {
        // Must be set first: GetLocalPrice reads its products and would give an empty table. The
        // notice comes last, when its listeners can find the prices.
        Controller = controller;
        StoreModule.Instance.GoodsInfoData = GetLocalPrice();
        StoreModule.Instance.GoodsInfoInited = true;
        NoticeTool.Broadcast(NoticeEnum.STORE_DATA_UPDATE);
    }

    public void OnInitializeFailed(InitializationFailureReason reason)
    {
        if (reason == InitializationFailureReason.AppNotKnown) Log.Error("Is your App correctly uploaded on the relevant publisher console?");
        else Log.Debug(reason == InitializationFailureReason.PurchasingUnavailable
            ? "Billing disabled! Ask the user if billing is disabled in device settings."
            : "No products available for purchase! Developer configuration error; check product metadata!");
    }

    /// <summary>
    /// Whatever the reason, the waiting ends here; TestStore itself tells the player why it
    /// refused.
    /// </summary>
    public void OnPurchaseFailed(Product product, PurchaseFailureReason reason) => NoticeTool.Broadcast(NoticeEnum.BUY_WAIT_END);

    /// <summary>The purchase stays open until the server has stored its goods.</summary>
    public PurchaseProcessingResult ProcessPurchase(Product purchase)
    {
        NoticeTool.Broadcast(NoticeEnum.BUY_WAIT_END);
        int index = StoreModule.Instance.GetIndexByPurchaseID(purchase.Id);
        // Delivery starts a frame later, after Pending has been returned. The receipt is therefore
        // still held while the goods are booked, and an interrupted delivery is handed over again
        // at the next start.
        Run(TimeTools.DelayFrameCallback(1, () => StoreActions.CompleteEarned(index, purchase)));
        return PurchaseProcessingResult.Pending;
    }

    public void OnPromotionalPurchase(Product product) => Run(ContinuePromotionalPurchases(product));

    public IEnumerator<Wait> ContinuePromotionalPurchases(Product held)
    {
        yield return Wait.Seconds(PromotionHeld);
        // Without an order of its own it would be taken for one that has been delivered.
        string order = GameAccountModule.Instance.GetZovGameOrderID(CoreDataModule.Instance.Gid);
        // The order travels inside the payload and comes back in the receipt, where StoreActions
        // compares it with the last one stored for that row.
        Controller?.InitiatePurchase(held, Json.From(new PayExtra { goodsID = held.Id, zovgameOrderID = order }).ToString());
    }

    public void DoConfirmPendingPurchaseByID(string productID) => DoConfirmPendingPurchaseByProduct(Controller?.WithId(productID));

    /// <summary>
    /// Does nothing for null, which is what an unknown id or a store that is not ready yields, nor
    /// for a product that cannot be purchased.
    /// </summary>
    public void DoConfirmPendingPurchaseByProduct(Product? product)
    {
        if (product is { AvailableToPurchase: true }) Controller?.ConfirmPendingPurchase(product);
    }
}
