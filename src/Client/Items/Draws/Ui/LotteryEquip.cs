/*
 * Builds and runs the gear page of the draw screen. Tree lays out the widgets and fills the
 * fields, Init ties the keys to their handlers, and UpdateUI writes the prices and the number of
 * plays left, on enabling and whenever the lottery or the diamonds change. A paid tap goes through
 * Buy and a play through Watch; both note the source for analytics before they call DrawActions.
 * The guarantee takes its own way, through ClaimGuarantee.
 */
namespace ZovGame;

/// <summary>The gear side of the draw page: the smith's machine, and keys for a play, for one piece and for ten.</summary>
public sealed class LotteryEquip : Component
{
    /// <summary>What costs diamonds stands at the sides: in the middle the rewards are closed, often with one tap too many.</summary>
    const float MiddleWidth = 408, SideWidth = 262, SideX = 360;

    public required Button tenbtn, onepaybtn, oneadbtn, TipBtn;
    public required Text onePayCostText, tenCostText, lefttimetext, Timeleft, TimeRight;
    public required Node onepaynode, LightObj;
    public required AdShowCount adshowcount;
    public required AdOffer Offer;
    public required LotterySlider slider;
    public required CapsuleMachine Machine;

    protected override Node Tree() => new(nameof(LotteryEquip), this, At.Fill(), DrawSkin.Steel.On(At.Inset(top: -40, bottom: -40)),
        DrawSkin.Scene("gear", DrawSkin.PageFloor, DrawSkin.PaleRays(),
            Skin.Figure("gruff", At.Centre(260, 360, -378, 164)),
            Skin.Figure("bolt", At.Centre(260, 400, 395, 184)).Facing(left: true),
            Machine = CapsuleMachine.Make("gear", At.Centre(0, 0))),
        Skin.Glass(At.Top(140, Page.TopBar + 118, 48),
            Skin.Words("ui_draw_gear_quip", 34, At.Inset(36, 10, 150, 10), DrawSkin.PaleWords, align: 0),
            TipBtn = Skin.IconKey("info", At.Spot(Anchor.Right, 96, 96, x: -80), Lacquer.Plum, 16)),
        slider = LotterySlider.Make("ui_draw_guarantee_equip{0}", "ticket_gear"),
        AdKey(),
        onepaynode = new("onepaynode", At.Fill(),
            onepaybtn = DrawSkin.PriceKey("ui_draw_one", Lacquer.Sky, DrawSkin.KeyPlace(SideWidth, x: -SideX), out onePayCostText)),
        tenbtn = DrawSkin.PriceKey("ui_draw_ten", Lacquer.Sun, DrawSkin.KeyPlace(SideWidth, x: SideX), out tenCostText));

    /// <summary>
    /// Draws once by itself after it has begun to listen, so that a page coming back from behind
    /// the other tab shows current prices and counts.
    /// </summary>
    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.UPDATE_LOTTERY, Redraw);
        this.Listen(NoticeEnum.DIAMOND, Redraw);
        UpdateUI(init: true);
    }

    /// <summary>
    /// Call it once for each instance: the handlers are added with +=, so after a second call one
    /// tap would buy twice.
    /// </summary>
    public void Init()
    {
        slider.Init(CountTaskModule.EquipGuarantee, ClaimGuarantee);
        TipBtn.Clicked += EquipDrawTips.Show;
        onepaybtn.Clicked += () => Buy(onepaybtn, DrawIndex.OnePiece, Con.Int(Con.OnePayCostID_Equip), ItemGetReason.LOTTERY_EQUIP_1);
        tenbtn.Clicked += () => Buy(tenbtn, DrawIndex.TenPieces, Con.Int(Con.TenPayCostID_Equip), ItemGetReason.LOTTERY_EQUIP_10);
        oneadbtn.Clicked += Watch;
    }

    public void UpdateUI(bool init)
    {
        onePayCostText.Value = CostTool.CostString(Con.Int(Con.OnePayCostID_Equip));
        tenCostText.Value = CostTool.CostString(Con.Int(Con.TenPayCostID_Equip));
        SetLeftCount();
    }

    /// <summary>
    /// With 3 of 5 plays left it writes a white 3 beside "/5" and keeps the shine; at 0 the number
    /// turns coral and the shine goes out.
    /// </summary>
    public void SetLeftCount()
    {
        int left = TimeLeftCountModule.Instance.GetCount(LotteryModule.EquipAdsLeft);
        Timeleft.Value = $"{left}";
        Timeleft.Color = left > 0 ? Color.White : Lacquer.Coral.Face;
        TimeRight.Value = $"/{TimeLeftCountModule.Instance.MaxCount(LotteryModule.EquipAdsLeft)}";
        LightObj.Active = left > 0;
    }

    /// <summary>
    /// The key and the waiting text are made first, because AdOffer takes both. Its Counter is the
    /// same EquipAdsLeft that SetLeftCount reads, so the offer and the shown number count the same
    /// plays.
    /// </summary>
    Node AdKey()
    {
        oneadbtn = Skin.Key(Lacquer.Leaf, At.Fill(), LightObj = Skin.Shine().Node,
            Skin.OnLacquer("ui_draw_watch", 50, Lacquer.Leaf).On(At.Top(66, 14, 20)),
            Skin.Icon("watch_ad", At.Spot(Anchor.Bottom, 56, 56, x: -50, y: 52)));
        lefttimetext = Skin.Label("", 28, At.Bottom(40, -46, -24));
        Offer = new()
        {
            Key = oneadbtn,
            Wait = lefttimetext,
            Reason = AdReason.Lottery_Equip,
            Countdown = CountdownModule.LotteryFree_Equip,
            Period = ConfigInGame.LotteryAdFreeCount,
            Counter = LotteryModule.EquipAdsLeft,
        };
        // The count lies over the key and is no part of it, so that its red does not turn grey.
        return new("Play", DrawSkin.KeyPlace(MiddleWidth, x: 0),
            Offer, adshowcount = new() { reason = AdReason.Lottery_Equip }, oneadbtn, lefttimetext,
            Timeleft = Skin.Title("", 40, At.Spot(Anchor.Bottom, 44, 54, x: -2, y: 51), align: 1),
            TimeRight = Skin.Title("", 40, At.Spot(Anchor.Bottom, 80, 54, x: 60, y: 51), align: 0));
    }

    void Redraw() => UpdateUI(init: false);

    /// <summary>
    /// Only NotReached is answered here, with a tip; every other result goes on to Claim.
    /// </summary>
    void ClaimGuarantee()
    {
        if (CountTaskModule.Refusal(CountTaskModule.EquipGuarantee, 0) == CountTaskModule.NotReached)
        {
            ZovFrame.ShowTips(StringConfig.Tips_Title, StringConfig.Need_More_Equip);
            return;
        }
        ItemModule.NoteSource(UITools.GetTriggerPath(slider.Button.Node), ItemGetReason.LOTTERY_EQUIP_20x);
        CountTaskActions.Claim(CountTaskModule.EquipGuarantee, 0);
    }

    /// <summary>
    /// The cost is the id of a cost row that CostTool resolves, not an amount. The machine rattles
    /// only once the cost is known to be affordable, so a tap that ends in the store leaves it
    /// still.
    /// </summary>
    void Buy(Button key, int index, int cost, string reason)
    {
        if (ZovFrameManager.Instance!.StillCloses()) return;
        if (!CostTool.CostCanAfford(cost))
        {
            DrawSkin.OfferStore();
            return;
        }
        Machine.Rattle();
        NoteSource(UITools.GetTriggerPath(key.Node), reason);
        DrawActions.Equipment(index, cost);
    }

    /// <summary>
    /// The daily limit is checked before the countdown, so a player without plays left is not told
    /// to wait for the next one.
    /// </summary>
    void Watch()
    {
        if (ZovFrameManager.Instance!.StillCloses()) return;
        // Read at the tap and captured by Earned, so the report names the place where the play was
        // asked for.
        string trigger = UITools.GetTriggerPath(oneadbtn.Node);
        if (Offer.GoneForToday) ZovFrame.ShowTips(StringConfig.Tips_Title, StringConfig.Tips_LotteryAdTimeLeft_EquipCount);
        else if (Offer.TicksLeft > 0) ZovFrame.ShowTips(StringConfig.Tips_Title, StringConfig.Tips_LotteryAdTimeLeft_Equip);
        else adshowcount.Accept(Earned);

        void Earned()
        {
            NoteSource(trigger, ItemGetReason.LOTTERY_EQUIP_WATCH_AD_20x);
            DrawActions.EquipmentForPlay();
        }
    }

    /// <summary>
    /// Two events get the same trigger and reason, one for the draw and one for the gear it yields.
    /// </summary>
    static void NoteSource(string trigger, string reason)
    {
        ThinkingModule.Instance.SetProperty(EventReport.EventEnum.E_LOTTERY_EQUIP, trigger, reason);
        ThinkingModule.Instance.SetProperty(EventReport.EventEnum.E_EQUIP_GET, trigger, reason);
    }
}
