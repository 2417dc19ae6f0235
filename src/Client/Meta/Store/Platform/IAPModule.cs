namespace ZovGame;

/// <summary>The door to the platform's store.</summary>
public sealed class IAPModule : Module<IAPModule>
{
    public GooglePlayIAPMgr Mgr { get; private set; } = null!;

    public override void Init() => Mgr = GooglePlayIAPMgr.Instance;

    public bool IsInitialzed() => Mgr.IsInitialized();

    public void Buy(string productID, string payload) => Mgr.Buy(productID, payload);

    public void ConfirmPurchase(string productID) => Mgr.DoConfirmPendingPurchaseByID(productID);

    public void ConfirmPurchase(Product product) => Mgr.DoConfirmPendingPurchaseByProduct(product);
}

/// <summary>The order that travels with a purchase.</summary>
public sealed class PayExtra
{
    public string goodsID = "";
    public string? name;
    public int value;
    public string zovgameOrderID = "";
    public bool infirstrechargerange;
}

/// <summary>What a platform's store says about one purchase.</summary>
public sealed class PayData
{
    public string transaction_id = "", product_id = "", in_app_ownership_type = "";
}

public sealed record IAPProductData(string ProductID);
