/*
 * Builds and runs the hero page of the draw screen. Init ties the three draw keys to Draw, which
 * lets one draw run at a time and hands LotteryModule a callback for each outcome. Success comes
 * back through ShowGetCardsFrame, which frees the keys, opens the cards and redraws the page. The
 * panel at Point is managed separately: SetAdTask replaces it when the page is set up and after
 * certain claims.
 */
namespace ZovGame;

/// <summary>The hero side of the draw page: the machine between the two heroes of the guarantee, the chance, and the keys.</summary>
public sealed class LotteryHero : Component
{
    const string PaidSingleToStore = "LotteryHero/OnBtnOnePayClick/failAfford/ZovFrame.ShowTips";

    public required Button tenbtn, onepaybtn, FreeDailyBtn, oneadbtn, LHeroBtn, RHeroBtn, OddsBtn;
    public required Text onePayCostText, tenCostText, oneAdCostText, percentText, leftcounttext, lefttimetext;
    public required Node onepaynode, adnode, Point, First, Normal;
    public required AdShowCount adshowcount;
    public required LotterySlider LotterySlider;

    /// <summary>
    /// Together they mean that a draw is under way. Draw sets one of them, the free key counting as
    /// a single draw, and Release clears both.
    /// </summary>
    bool bBtnTenPay, bBtnOnePay;

    /// <summary>
    /// First and Normal are made only as patterns: they stay hidden, and SetAdTask copies one of
    /// them into Point.
    /// </summary>
    protected override Node Tree()
    {
        First = Template.Make<EverydayGoldHeroUI_f>().Node;
        Normal = Template.Make<EverydayGoldHeroUI_n>().Node;
        First.Active = Normal.Active = false;
        return new(nameof(LotteryHero), this, At.Fill(),
            DrawSkin.Scene("heroes", DrawSkin.PageFloor, DrawSkin.PaleRays(),
                LHeroBtn = Guest(LotteryPickAresChloe.LeftHero, x: -385),
                RHeroBtn = Guest(LotteryPickAresChloe.RightHero, x: 395),
                CapsuleMachine.Make("heroes", At.Centre(0, 0)),
                OddsBtn = Skin.Catcher(At.Centre(620, 64, y: -118), Skin.Click(), Skin.Pill(At.Fill(),
                    percentText = Skin.Label("", 32, At.Inset(28, 0, 76), Hues.PaleGold),
                    Skin.Icon("info", At.Spot(Anchor.Right, 56, 56, x: -36))))),
            Point = new("Point", At.Top(140, Page.TopBar + 118, 48)), First, Normal,
            LotterySlider = LotterySlider.Make("ui_draw_guarantee{0}", "ticket_hero"),
            onepaynode = new("onepaynode", At.Fill(),
                onepaybtn = DrawSkin.PriceKey("ui_draw_one", Lacquer.Sky, DrawSkin.KeyPlace(476, x: -254), out onePayCostText)),
            FreeDailyBtn = Skin.Key("ui_draw_free", Lacquer.Leaf, DrawSkin.KeyPlace(476, x: -254), "ticket_hero", 52),
            tenbtn = DrawSkin.PriceKey("ui_draw_ten", Lacquer.Sun, DrawSkin.KeyPlace(476, x: 254), out tenCostText),
            adnode = AdGroup());
    }

    protected override void WhenEnabled()
    {
        StorageModule.PageStream += "L";
        this.Listen(NoticeEnum.UPDATE_LOTTERY, Redraw);
        this.Listen(NoticeEnum.DIAMOND, Redraw);
        // The panel is rebuilt only if the claimed task, claim[0], is one of the PlayTasks and the
        // flag in claim[2] is true; other claims leave it as it is.
        this.Listen(NoticeEnum.COUNTTASK_REWARD, claim =>
        {
            if (CountTaskModule.PlayTasks.Contains((int)claim[0]) && (bool)claim[2]) SetAdTask();
        });
        UpdateUI(init: true);
    }

    /// <summary>
    /// Call it once for each instance, since every call adds the handlers, the guide tag and the
    /// shine anew. The slider's key opens the choice between the two heroes here, where the gear
    /// page claims directly.
    /// </summary>
    public void Init()
    {
        LotterySlider.Init(CountTaskModule.HeroGuarantee, LotteryPickAresChloe.Show);
        SetAdTask();
        FreeDailyBtn.Node.Add(new LogicTag { LogicID = GuideStep.FirstDraw, canactive = false });
        Skin.Shine().Node.Parent = FreeDailyBtn.Node;
        tenbtn.Clicked += () => Draw(tenbtn, DrawIndex.TenHeroes, ItemGetReason.LOTTERY_10, DrawSkin.OfferStore);
        onepaybtn.Clicked += () => Draw(onepaybtn, DrawIndex.OneHero, ItemGetReason.LOTTERY_1, OfferStoreForOne);
        FreeDailyBtn.Clicked += () => Draw(FreeDailyBtn, DrawIndex.FreeHero, ItemGetReason.LOTTERY_1_FREE_DAILY, null);
        LHeroBtn.Clicked += () => LotteryPickAresChloe.Preview(LotteryPickAresChloe.LeftHero);
        RHeroBtn.Clicked += () => LotteryPickAresChloe.Preview(LotteryPickAresChloe.RightHero);
        OddsBtn.Clicked += () => ZovFrame.ShowTips("ui_draw_chances", HeroOdds.OfTables().Text);
        oneAdCostText.Value = "$";
    }

    public void SetAdTask()
    {
        while (Point.Children.Count > 0) Point.Children[^1].Destroy();
        // Without a record of the DailyAdHeroes task the player gets First, otherwise Normal. The
        // pattern is hidden, so the copy has to be switched on before it is used.
        var panel = (DataModule.GetRealCountTask(CountTaskModule.DailyAdHeroes) == null ? First : Normal).Copy(Point);
        panel.Active = true;
        panel.Get<AdHeroPanel>()!.Init();
    }

    /// <summary>
    /// The free key and the paid single key stand in the same place, so exactly one of them is
    /// active: with a free draw waiting, the paid one goes.
    /// </summary>
    public void UpdateUI(bool init)
    {
        bool free = LotteryModule.Instance.IsFreeDaily();
        onepaynode.Active = !free;
        FreeDailyBtn.Node.Active = free;
        // The shown chance is that of the ten-hero draw, whichever key the player is about to
        // press.
        percentText.Value =
            string.Format(LocalModule.Numbers, LocalModule.Local(StringConfig.LotteryBetterPercent),
                LotteryModule.GetPercent(DrawIndex.TenHeroes));
        leftcounttext.Value =
            string.Format(LocalModule.Local(StringConfig.LotteryLeftCount),
                TimeLeftCountModule.Instance.GetCount(LotteryModule.HeroAdsLeft));
        onePayCostText.Value = CostTool.CostString(Con.Int(Con.OnePayCostID));
        tenCostText.Value = CostTool.CostString(Con.Int(Con.TenPayCostID));
    }

    /// <summary>The cards are shown also when the page has been left meanwhile.</summary>
    public void ShowGetCardsFrame(int lotteryIndex, List<ItemObj> drops, List<int> newlist)
    {
        // The keys are freed first, so that they work again whatever becomes of the cards or the
        // page. Only TenHeroes opens the window for ten cards; the paid and the free single draw
        // share the other.
        Release();
        CardsFrame.Show(lotteryIndex == DrawIndex.TenHeroes ? FrameEnum.GetTenCardFrame : FrameEnum.GetOneCardFrame, drops, newlist);
        RefreshFrameAfterDraw(lotteryIndex);
    }

    /// <summary>
    /// The answer to a draw can come after the page is gone, and its texts must not be written
    /// then.
    /// </summary>
    public void RefreshFrameAfterDraw(int lotteryIndex)
    {
        if (this.Exists()) Redraw();
    }

    /// <summary>
    /// Both guests look towards the machine in the middle: the one at x = 395 is turned left, the
    /// one at -385 is not.
    /// </summary>
    static Button Guest(int creature, float x) =>
        Skin.Catcher(At.Centre(260, 400, x, 184), Skin.Click(),
            Skin.Figure(CreatureData.Get(creature), At.Centre(260, 400)).Facing(left: x > 0));

    /// <summary>No hero is drawn for a play, so this stays hidden.</summary>
    Node AdGroup()
    {
        oneadbtn = DrawSkin.PriceKey("ui_draw_watch", Lacquer.Leaf, At.Centre(300, DrawSkin.KeyHeight), out oneAdCostText);
        lefttimetext = Skin.Title("", 28, At.Centre(400, 40, y: -110));
        var offer = new AdOffer
        {
            Key = oneadbtn,
            Wait = lefttimetext,
            Reason = AdReason.Lottery,
            Countdown = CountdownModule.LotteryFree,
            Period = ConfigInGame.LotteryAdFreeCount,
            Counter = LotteryModule.HeroAdsLeft,
        };
        return new("adnode", At.Fill(), offer, adshowcount = new() { reason = AdReason.Lottery }, oneadbtn, lefttimetext,
            leftcounttext = Skin.Title("", 28, At.Centre(400, 40, y: 110)))
        { Active = false };
    }

    void Redraw() => UpdateUI(init: false);

    void Draw(Button key, int index, string reason, Action? tooPoor)
    {
        // One draw at a time, whichever key: a second would open its cards over those of the first.
        if (bBtnOnePay || bBtnTenPay || ZovFrameManager.Instance!.StillCloses()) return;
        // One that was asked for before the page was left still waits for its turn, and the queue would drop this one with its answer.
        if (EventModule.Instance.Waits(EventEnum.LOTTERY)) return;
        // Set only after both guards above have passed; a tap that returned early would otherwise
        // lock the keys with no callback to free them.
        bBtnTenPay = key == tenbtn;
        bBtnOnePay = !bBtnTenPay;
        LotteryModule.NoteSource(key, reason, free: key == FreeDailyBtn);
        // Held as a delegate so that + can chain a second step to it. With the ten key, a player
        // who is too poor gets Release and then OfferStore; with the free key tooPoor is null, and
        // adding null leaves Release alone.
        Action release = Release;
        LotteryModule.Instance.DrawHeroes(index, ShowGetCardsFrame, failed: release, release + DrawSkin.SayListIsFull, release + tooPoor);
    }

    /// <summary>
    /// Belongs to every outcome handed to DrawHeroes. An outcome without it would leave all three
    /// draw keys dead for as long as this page lives.
    /// </summary>
    void Release() => bBtnOnePay = bBtnTenPay = false;

    /// <summary>
    /// Differs from DrawSkin.OfferStore, which the ten key uses, in that it passes its own source
    /// path to the store.
    /// </summary>
    static void OfferStoreForOne() => ZovFrame.ShowStore(StringConfig.Tips_Title, StringConfig.Turnto_StoreDiamond, 0, PaidSingleToStore);
}
