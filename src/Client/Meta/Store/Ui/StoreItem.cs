/*
 * Draws one card and keeps it in step with what its row still allows. Init ties the card to a row,
 * sets the parts that stay the same and calls Redraw, which renews the price, the ribbon and the
 * count. Redraw also runs at first recharge notices and when a bound card is enabled, while the
 * daily notices renew only the count and what hangs on it. Presses go to the actions the frame
 * handed to Init, those on the key by way of Guard.
 */
namespace ZovGame;

/// <summary>The card of one row of the store: what is got, how often, and the key with its price.</summary>
public sealed class StoreItem : Component
{
    /// <summary>
    /// FreeTag is compared with a row's TagText. The cost tag in StoreModule is spelled "free", so
    /// one cannot stand in for the other.
    /// </summary>
    const string FreeTag = "FREE", DiscountTag = ConfigInGame.FirstRechargeTag;

    public static readonly Vector2 Size = new(320, 556);

    public required Button bgbtn, buybtn;
    public required Image tagbg, icon, redpoint;
    public required Node ad;
    public required Text nametext, pricecache, pricevalue, tagtext, dailytext, Goods;
    /// <summary>
    /// Zero means that no row is bound yet. Row looks the row up by this at each use, so Init sets
    /// it before it reads anything from Row.
    /// </summary>
    public int index;

    ButtonFastLock buttonFastLock = null!;
    Action bgonClick = null!;

    StoreData Row => StoreData.Get(index);
    /// <summary>
    /// Leaf for free, money and play rows, Sun when the goods suffice, Sand when they do not. A
    /// Sand key still takes presses, and StoreModule then tells what is lacking.
    /// </summary>
    Lacquer KeyLacquer => !StoreRules.IsCostRow(Row) ? Lacquer.Leaf : StoreRules.Shortage(Row) == null ? Lacquer.Sun : Lacquer.Sand;

    protected override Node Tree() => new(nameof(StoreItem), this, At.Centre(Size.X, Size.Y), new Pop(),
        bgbtn = Skin.Catcher(At.Fill(), Skin.Click(), Skin.Paper(At.Fill(),
            new RoundFill { Color = Color.Hex(0xC8EBFA), Radius = 26 }.On(At.Top(256, 22, 22),
                Skin.Glow(At.Centre(280, 240, y: 10), Color.White.Fade(0.8f)),
                icon = Skin.Picture(null, At.Centre(196, 196, y: 18)),
                Goods = Skin.Title("", 42, At.Bottom(56, 2, 8))),
            nametext = Skin.Words("", 32, At.Top(88, 288, 22)),
            dailytext = Skin.Label("", 28, At.Top(38, 380, 20), Hues.Quiet))),
        buybtn = Skin.Key(Lacquer.Leaf, At.Bottom(92, 32, 22),
            pricecache = Skin.OnLacquer("", 34, Lacquer.Leaf).On(At.Inset(14, 0, 14, 10)),
            pricevalue = Skin.OnLacquer("", 42, Lacquer.Leaf).On(At.Inset(14, 0, 14, 10)),
            ad = Watch(),
            redpoint = Skin.Icon("red_dot", At.Spot(Anchor.TopRight, 48, 48, x: -8, y: -6))),
        tagbg = Skin.Picture(null, At.Spot(Anchor.TopLeft, 200, 68, x: 88, y: -14)),
        tagtext = Skin.Title("", 28, At.Spot(Anchor.TopLeft, 140, 44, x: 88, y: -12)));

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.FIRST_RECHARGE_UPDATE, Redraw);
        this.Listen(NoticeEnum.TimeLeftCountEat, UpdateDailyCount);
        this.Listen(NoticeEnum.UPDATE_DAYS, UpdateDailyCount);
        // A card on a hidden page has missed what was bought meanwhile.
        if (index > 0) Redraw();
    }

    public void Init(int storeIndex, Action select, Action buy)
    {
        // Taken if the node has one already, so a second Init does not add another lock.
        buttonFastLock = Node.Get<ButtonFastLock>() ?? Node.Add<ButtonFastLock>();
        index = storeIndex;
        bgonClick = select;
        // Assigned, not added, so a second Init replaces the old actions.
        bgbtn.Press = () => bgonClick();
        buybtn.Press = () => Guard(buy);
        icon.Sprite = Art.Picture(Row.Icon);
        nametext.Value = Row.Title;
        Goods.Value = Row.GotType == StoreModule.SKIPADS_TAG
            ? string.Format(LocalModule.Local("ui_shop_days{0}"), StoreRules.DaysWithoutAds)
            : Row.GotType == StoreModule.DROP_TAG ? string.Join(' ', ItemTools.GetDrops(Row.GetValue).Select(Amount)) : "";
        ad.Active = Row.CostType == StoreModule.AD_TAG;
        // Exactly one of the three faces shows: the play sign, the cost in goods, or the text for
        // money and free rows. This must be settled before Redraw, which writes the cost only if
        // its text is active.
        pricevalue.Node.Active = StoreRules.IsCostRow(Row);
        pricecache.Node.Active = Row.CostType is StoreModule.MONEY_TAG or StoreModule.FREE_TAG;
        pricecache.Value = Row.CostType == StoreModule.MONEY_TAG ? StoreModule.Instance.PriceText(Row) : "free";
        Redraw();
    }

    public void SetBGSelect(Node marker) => marker.Parent = bgbtn.Node;

    public void FirstRechargeHandler()
    {
        // The first purchase offer takes the place of the row's own ribbon, which returns once the
        // row has been bought. A row without a tag then shows no ribbon.
        var (sprite, text) = StoreRules.IsFirstPurchase(Row) ? (DiscountTag, "first_charge_text") : (Row.Tag, Row.TagText);
        tagbg.Node.Active = tagtext.Node.Active = !string.IsNullOrEmpty(sprite);
        if (!tagbg.Node.Active) return;
        tagbg.Sprite = Art.Picture(sprite);
        // Must follow the sprite, from which the size is taken.
        tagbg.TakeNativeSize();
        tagtext.Value = text;
    }

    public void UpdateDailyCount()
    {
        bool gone = StoreRules.GoneForToday(Row) || StoreRules.GoneForGood(Row);
        // A row with no daily key and an AccountMax of 3 shows no line here, whatever text is set
        // below.
        dailytext.Node.Active = Row.DailyMaxKey > 0 || Row.AccountMax == 1;
        // Without a daily key the line says "once", then "gone" after the purchase. With one it
        // gives the count left today, or "none" when either limit is reached.
        dailytext.Value = Row.DailyMaxKey <= 0 ? gone ? "ui_shop_gone" : "ui_shop_once"
            : gone ? "today_none"
            : string.Format(LocalModule.Local("left{0}today"), TimeLeftCountModule.Instance.GetCount(Row.DailyMaxKey));
        // A row that is gone is painted Off even if the player could pay for it.
        Skin.Paint(buybtn, gone ? Lacquer.Off : KeyLacquer);
        // A red price is lost inside a dark edge.
        if (StoreRules.Shortage(Row) != null) pricevalue.Lettering = Lettering.Display;
        icon.Color = Color.White.Fade(gone ? 0.45f : 1);
        redpoint.Node.Active = Row.CostType == StoreModule.FREE_TAG && !gone;
    }

    static Node Watch()
    {
        var word = Skin.OnLacquer("ui_shop_watch", 34, Lacquer.Leaf).On(At.Inset(78, 0, 14, 10));
        return new("ad", At.Fill(), Skin.SignBefore(word, "watch_ad", 54), word);
    }

    /// <summary>
    /// A kind without a sign of its own, or an unknown one, gets an x: a stack of 5 reads "x5".
    /// </summary>
    static string Amount(ItemObj stack) => $"{(ItemTools.KindOf(stack.ID)?.TextIcon is { Length: > 0 } sign ? sign : "x")}{stack.Value}";

    void Redraw()
    {
        if (pricevalue.Node.Active) pricevalue.Value = CostTool.CostString(Row.Cost);
        FirstRechargeHandler();
        UpdateDailyCount();
    }

    /// <summary>
    /// Drops the press while a frame is still closing or the lock holds. The lock is set before buy
    /// runs, so a quick second press cannot ask twice.
    /// </summary>
    void Guard(Action buy)
    {
        if (ZovFrameManager.Instance!.StillCloses()) return;
        if (buttonFastLock.IsLock)
        {
            Log.Debug("Lock");
            return;
        }
        buttonFastLock.IsLock = true;
        // The dot goes at once, without waiting for the server; the next UpdateDailyCount decides
        // anew whether it shows.
        if (Row.TagText == FreeTag) redpoint.Node.Active = false;
        buy();
    }
}
