/*
 * Handles the events that turn a purchase, an owed row or a gift code into goods. STORE and BUDAN
 * choose a row and check it, and both end in Deliver, which books the limits, takes the price,
 * gives the goods and then synchronises. Only when that has stored the changes is a money purchase
 * confirmed to the platform. GIFT follows a path of its own through EventModule.Deliver. What has
 * been used up is kept under Saved keys, which the checks read before anything is given.
 */
namespace ZovGame;

/// <summary>Completes purchases and redeems gift codes. Limit, price and goods of each go up in one upload.</summary>
public static class StoreActions
{
    const string GrowthFund = "growth_fund1", LastOrderN = "SOrder";
    const int Refused = -2601;

    public static void Complete(int storeID) => EventModule.Instance.HandleEvent(EventEnum.STORE, storeID);

    /// <param name="product">What the platform's store has been paid for. Nothing, where the price was a play.</param>
    public static void CompleteEarned(int storeID, Product? product = null) =>
        EventModule.Instance.HandleEarned(EventEnum.STORE, product == null ? [storeID] : [storeID, product]);

    /// <summary>Its window has closed, so it must not be dropped behind another code that waits.</summary>
    public static void Redeem(int giftID) => EventModule.Instance.HandleEarned(EventEnum.GIFT, giftID);

    public static bool IsRedeemed(int giftID) => Saved.Read(DataModule.CombineKey(DataModule.Key_GetGift, giftID), 0) > 0;

    /// <summary>
    /// The first argument is the row's index; a Product as the second means it is already paid.
    /// Such a purchase skips StoreRules.Refusal, while others must pass it at the moment they run.
    /// </summary>
    [Handles(EventEnum.STORE)]
    static int STORE(object[] objs)
    {
        if (StoreData.GetData((int)objs[0]) is not { } row) return Refused;
        if (objs.ElementAtOrDefault(1) is Product product) DeliverPaid(row, product);
        else if (StoreRules.Refusal(row) is not { } refusal) Deliver(row, null);
        else
        {
            // An action that ran first has used up the money or the limit.
            ZovFrame.ShowTips("Tips", refusal);
            return Refused;
        }
        return 0;
    }

    [Handles(EventEnum.BUDAN)]
    static int BUDAN(object[] objs)
    {
        // Zero means nothing is owed. An index without a row is cleared without goods, so it does
        // not come up again.
        int storeID = Saved.Read(DataModule.Key_Replenishment, 0);
        var row = storeID > 0 ? StoreData.GetData(storeID) : null;
        // A row with a price waits until the player can pay it.
        if (storeID <= 0 || (row != null && StoreRules.Shortage(row) != null)) return 0;
        Saved.Write(DataModule.Key_Replenishment, 0);
        // Raises the counter that ReplenishmentModule compares, so a reply to a question asked
        // before this delivery is ignored and cannot bring the row back.
        ReplenishmentModule.Instance.Delivered();
        if (row != null) Deliver(row, null);
        return 0;
    }

    [Handles(EventEnum.GIFT)]
    static int GIFT(object[] objs)
    {
        int giftID = (int)objs[0];
        if (IsRedeemed(giftID)) return Refused;
        List<ItemObj> stacks = [];
        EventModule.Instance.Deliver(() =>
        {
            // Filled here and read by the show callback, which thus relies on running second. The
            // redeemed mark is written in the same step as the goods.
            stacks = ItemModule.Give(ItemTools.GetDrops(GiftData.Get(giftID).DropID));
            Saved.Write(DataModule.CombineKey(DataModule.Key_GetGift, giftID), 1);
        }, show: () =>
        {
            NoticeTool.Broadcast(NoticeEnum.ITEM_UPDATE);
            GetItemsFrame.ShowAny(stacks);
        });
        return 0;
    }

    /// <summary>The platform hands over again what was stored but never confirmed; the order's id tells that from a new purchase.</summary>
    static void DeliverPaid(StoreData row, Product product)
    {
        // Only the latest order of each row is kept. If order A was stored but the game closed
        // before confirming, the platform hands A over again: it matches, so it is only confirmed
        // and brings no second goods.
        string key = DataModule.CombineKey(LastOrderN, row.storeIndex);
        string order = IDTools.TryPraseCpOrderID_receipt(product.Receipt);
        if (Saved.Read(key, "") == order) EventModule.Instance.SyncData(() => IAPModule.Instance.ConfirmPurchase(product));
        else
        {
            // Written before the goods, so both are part of the same synchronisation.
            Saved.Write(key, order);
            Deliver(row, product);
        }
    }

    static void Deliver(StoreData row, Product? product)
    {
        // Must come before Book, which sets the mark of the account's first purchase; afterwards
        // IsAccountsFirst is false and that extra drop would be missing.
        var drops = DropsOf(row);
        Book(row);
        Pay(row);
        var stacks = Is(row.GotType, StoreModule.DROP_TAG)
            ? EquipModule.Instance.HandleEquipDrop([.. drops.SelectMany(id => ItemTools.GetDrops(id))])
            : [];
        if (stacks.Count > 0) ItemModule.Instance.GetDrop(stacks);
        // Time still running is extended, not replaced: if it ends on day 110 and today is 100,
        // the new days count from 110. Once it has run out they count from 100.
        if (Is(row.GotType, StoreModule.SKIPADS_TAG))
            DataModule.SkipAdTime = (DataModule.SkipAd() ? DataModule.SkipAdTime : TimeModule.Instance.Days) + StoreRules.DaysWithoutAds;
        if (row.ItemID == GrowthFund) DataModule.GrowthFundPay = 1;

        EventModule.Instance.SyncData_v2(stored =>
        {
            // Unconfirmed, the platform hands it over again.
            if (stored && Is(row.CostType, StoreModule.MONEY_TAG)) Confirm(row, product);
            // Runs whether or not the upload succeeded, since the goods are already in the
            // player's hands; only the confirmation depends on it.
            Announce(row, stacks);
        });
        if (row.ItemID != GrowthFund) return;
        Log.Debug("购买基金");
        NoticeTool.Broadcast(NoticeEnum.UPDATE_FUNDWINDOW);
        NoticeTool.Broadcast(NoticeEnum.UPDATE_FUNDITEM);
        RedModule.Announce(GrowthFundDataMgr.RedPath);
    }

    /// <summary>
    /// Up to three drops: the row's own, one for its first purchase and one for the account's
    /// first. An id of 0 means no drop and is filtered out.
    /// </summary>
    static List<int> DropsOf(StoreData row)
    {
        List<int> drops = [row.GetValue];
        if (StoreRules.IsFirstPurchase(row)) drops.Add(row.FirstRechargeExtraDrop);
        if (IsAccountsFirst(row)) drops.Add(Con.Int("AccountFirstBuyDropID"));
        return drops.FindAll(id => id > 0);
    }

    static bool IsAccountsFirst(StoreData row) => row.TotalFirstChargeEffect && Saved.Read(DataModule.Key_AccountFirstBuy, 0) == 0;

    static void Book(StoreData row)
    {
        if (row.CostType == StoreModule.AD_TAG) CountTaskModule.Instance.AddOne(CountTaskModule.PlayTasks);
        Saved.Write(StoreRules.BoughtKey(row), StoreRules.TimesBought(row) + 1);
        if (IsAccountsFirst(row)) Saved.Write(DataModule.Key_AccountFirstBuy, 1);
        // Rows without a daily key have no daily count, and one that is used up for today is not
        // lowered further.
        if (row.DailyMaxKey > 0 && !StoreRules.GoneForToday(row)) TimeLeftCountModule.Instance.Use(row.DailyMaxKey);
    }

    /// <summary>
    /// A money row takes nothing here, as the platform has charged for it.
    /// </summary>
    static void Pay(StoreData row)
    {
        if (Is(row.CostType, StoreModule.COST_TAG)) CostTool.PayCost(row.Cost, "store");
        else if (Is(row.CostType, StoreModule.AD_TAG)) DataModule.AdNum++;
    }

    /// <summary>
    /// A row that came without a Product, such as one owed by the server, is confirmed by its
    /// ItemID.
    /// </summary>
    static void Confirm(StoreData row, Product? product)
    {
        if (product != null) IAPModule.Instance.ConfirmPurchase(product);
        else IAPModule.Instance.ConfirmPurchase(row.ItemID);
    }

    static void Announce(StoreData row, List<ItemObj> stacks)
    {
        GetItemsFrame.ShowAny(stacks);
        NoticeTool.Broadcast(NoticeEnum.STORE_DATA_UPDATE);
        NoticeTool.Broadcast(NoticeEnum.PURCHUSE_FINISH);
        NoticeTool.Broadcast(NoticeEnum.FIRST_RECHARGE_UPDATE);
        // These notices close an open PackFrame, and the pack's red dot is announced just before.
        if (row.storeIndex == PromotionsModule.NovastoreID) AnnouncePack(PromotionsModule.NovaRedPath, NoticeEnum.BOUGHT_NOVA);
        if (row.storeIndex == PromotionsModule.GizmostoreID) AnnouncePack(PromotionsModule.GizmoRedPath, NoticeEnum.BOUGHT_GIZMO);
        if (!Is(row.GotType, StoreModule.SKIPADS_TAG)) return;
        ZovFrame.ShowFrame(FrameEnum.NoAdFrame);
        NoticeTool.Broadcast(NoticeEnum.BUY_ADSKIP);
    }

    static void AnnouncePack(string redPath, NoticeEnum bought)
    {
        RedModule.Announce(redPath);
        NoticeTool.Broadcast(bought);
    }

    /// <summary>
    /// Ignores case, and accepts null on either side without throwing.
    /// </summary>
    static bool Is(string type, string tag) => string.Equals(type, tag, StringComparison.OrdinalIgnoreCase);
}
