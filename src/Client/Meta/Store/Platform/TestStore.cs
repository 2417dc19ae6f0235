using System.Text;

namespace ZovGame;

public enum InitializationFailureReason { PurchasingUnavailable, NoProductsAvailable, AppNotKnown }

public enum PurchaseFailureReason { UserCancelled, NoConnection, StillPending }

public enum PurchaseProcessingResult { Complete, Pending }

/// <summary>Something that the platform sells, again and again. It has a receipt once it is paid.</summary>
public sealed record Product(string Id, string PriceText, bool AvailableToPurchase = true, string? Receipt = null);

/// <summary>What the platform's store tells the game.</summary>
public interface IStoreListener
{
    void OnInitializeFailed(InitializationFailureReason reason);
    PurchaseProcessingResult ProcessPurchase(Product purchase);
    void OnPurchaseFailed(Product product, PurchaseFailureReason reason);
    void OnInitialized(TestStore controller);
}

/// <summary>
/// The platform's store of a desktop: it asks once and takes no money.
/// A purchase stays on the device until the game confirms it, and is handed over again at each start.
/// </summary>
public sealed class TestStore : Component
{
    /// <summary>How the preferences begin that hold the receipts.</summary>
    public const string Receipts = "Purchase";
    const string Title = "ui_shop_test";

    IStoreListener listener = null!;
    ZovFrame? question;

    public List<Product> Products { get; private set; } = [];

    /// <summary>What is paid and not yet confirmed.</summary>
    public List<Product> Pending => [.. Products.Where(IsPending).Select(Paid)];

    /// <summary>Decides whether a purchase that was started outside the game may go on. Nothing on a desktop starts one.</summary>
    public Action<Product>? PromotionInterceptor { get; set; }

    public void Initialize(IStoreListener to, IEnumerable<string> productIds)
    {
        listener = to;
        Products = [.. productIds.Distinct().Select(id => new Product(id, "free"))];
        if (Products.Count == 0)
        {
            listener.OnInitializeFailed(InitializationFailureReason.NoProductsAvailable);
            return;
        }
        listener.OnInitialized(this);
        if (Pending is [_, ..] left) Run(HandOverAgain(left));
    }

    public Product? WithId(string id) => Products.Find(product => product.Id == id);

    public void InitiatePurchase(Product product, string? payload = null)
    {
        if (question != null && ZovFrameManager.Instance!.Listed.Contains(question)) return;
        // Or the first could be delivered while the question stands, and what is sold once would be paid for twice.
        if (IsPending(product))
        {
            Refuse(product, PurchaseFailureReason.StillPending, "have_bought");
            return;
        }
        ButtonData no = new("cancel", () => Answered(() => listener.OnPurchaseFailed(product, PurchaseFailureReason.UserCancelled)));
        ButtonData yes = new("ui_shop_test_ok", () => Answered(() => Charge(product, payload ?? "")));
        question = TipsFrame.Open(Title, "ui_shop_test_text", no, yes);
    }

    public void ConfirmPendingPurchase(Product product) => Stage.Preferences.Delete(ReceiptKey(product));

    static string ReceiptKey(Product product) => $"{Receipts}{CoreDataModule.Instance.Gid}_{product.Id}";

    /// <summary>The order lies four envelopes deep, each a JSON text inside the next.</summary>
    static string ReceiptFor(string payload) => ((string[])["developerPayload", "developerPayload", "json", "Payload"])
        .Aggregate(Convert.ToBase64String(Encoding.UTF8.GetBytes(payload)), (inner, name) => new Json { [name] = inner }.ToString());

    bool IsPending(Product product) => Stage.Preferences.Has(ReceiptKey(product));

    Product Paid(Product product) => product with { Receipt = Stage.Preferences.GetText(ReceiptKey(product)) };

    IEnumerator<Wait> HandOverAgain(List<Product> left)
    {
        yield return Wait.Until(() => ZovFrameManager.Instance?.FFrame != null && !EventModule.Instance.EventBusy);
        left.ForEach(HandOver);
    }

    void Answered(Action outcome)
    {
        if (question == null) return;
        question.Hide();
        question = null;
        outcome();
    }

    void Charge(Product product, string payload)
    {
        if (!ServerModule.Instance.Reachable) Refuse(product, PurchaseFailureReason.NoConnection, "Network_Needed");
        else
        {
            Stage.Preferences.SetText(ReceiptKey(product), ReceiptFor(payload));
            Stage.Preferences.Save();
            HandOver(Paid(product));
        }
    }

    void Refuse(Product product, PurchaseFailureReason reason, string why)
    {
        listener.OnPurchaseFailed(product, reason);
        ZovFrame.ShowTips(Title, why);
    }

    void HandOver(Product paid)
    {
        if (listener.ProcessPurchase(paid) == PurchaseProcessingResult.Complete) ConfirmPendingPurchase(paid);
    }
}
