/*
 * Builds the growth fund's window: a piggy bank scene with the buy button, and below it a scroll
 * with a row for each entry of FundDataList. Tree makes the nodes, then Init fills them, adds the
 * rows, sets the scroll and starts the coins. UpdateUI runs from Init and again at each
 * UPDATE_FUNDWINDOW notice, which StoreActions broadcasts when the fund is delivered. The window
 * itself grants nothing: BuyItem passes the purchase to StoreModule, and the outcome is read back
 * from DataModule.GrowthFundPay.
 */
using static ZovFramework.AnalyticsKeys;

namespace ZovGame;

/// <summary>The fund's steps below a piggy bank, into which a coin drops for each floor.</summary>
[Template("Prefabs/ui/GrowthFundWindow")]
public sealed class GrowthFundWindow : PaperSheet
{
    const int MostCoins = 12, CoinNotes = 5;
    const float SceneHeight = 400, Slit = 18, CoinX = 12, CoinSeconds = 0.32f;

    public required Button BuyBtn;
    public required Text Price, CurLevel;
    public required Scroll FundPatentScr;
    public required FundItemLong ItemTemplateLong;
    public required Image Piggy, Coin;

    public Button BackBtn => Cross;
    public Node FundParent => FundPatentScr.Content!.Node;

    static GrowthFundDataMgr Fund => GrowthFundDataMgr.Instance;

    /// <summary>
    /// Coin precedes Piggy among Bank's children, so the piggy is drawn over it and the coin sinks
    /// behind it. Price lies inside BuyBtn and is hidden along with it.
    /// </summary>
    protected override Node Tree() => Frame("ui_fund_title", At.Inset(40, 130, 40, 70),
        new Node("Scene", At.Top(SceneHeight, 76, 30), new RoundFill { Color = Hues.Dusk, Radius = 36, Line = 5 },
            new Node("View", At.Fill(5), new Mask { Radius = 32 }, new Node("Bank", At.Left(400),
                Skin.Rays(At.Centre(560, 560, y: -30), Lacquer.Plum.Light),
                Coin = Skin.Picture(Art.Prop("coin"), At.Centre(76, 76, x: CoinX)),
                Piggy = Skin.Picture(Art.Picture("Images/explore/piggy"), At.Centre(320, 320, y: -36)))),
            CurLevel = Skin.Title("", 46, At.TopRight(510, 66, 26, 24)),
            Skin.Words("ui_fund_text", 32, At.TopRight(510, 150, 26, 92), Color.White),
            BuyBtn = Skin.Key(Lacquer.Sun, At.BottomRight(500, 116, 30, 30),
                Skin.OnLacquer("ui_fund_buy", 44, Lacquer.Sun).On(At.Inset(22, 0, 300, 10)),
                Price = Skin.Words("", 34, At.Inset(210, 6, 22, 16)))),
        Skin.Label("ui_fund_free", 36, At.TopLeft(450, 60, 40, SceneHeight + 92), Hues.Quiet),
        Skin.Label("ui_fund_paid", 36, At.TopRight(450, 60, 40, SceneHeight + 92), Lacquer.Coral.Lip),
        FundPatentScr = Skin.Scroll(At.Inset(14, SceneHeight + 156, 14, 36), 18),
        ItemTemplateLong = Template.Make<FundItemLong>());

    protected override void WhenEnabled() => this.Listen(NoticeEnum.UPDATE_FUNDWINDOW, UpdateUI);

    public static void Show() => ShowFrame(FrameEnum.GrowthFundWindow);

    public static void BuyItem() => StoreModule.Instance.BuyItem(GrowthFundDataMgr.GrouthFundID);

    public override void Init(object[] objects)
    {
        // The template stays hidden and serves only to be copied; CreatItem switches on each copy
        // instead. The coin waits for DropCoins.
        ItemTemplateLong.Node.Active = Coin.Node.Active = false;
        BuyBtn.Clicked += BuyItem;
        // Must come first: the title, the scroll position and the number of coins are all taken
        // from CurLv.
        Fund.RefreshCurLv();
        CurLevel.Value = string.Format(LocalModule.Local("Tower011{0}"), Fund.CurLv);
        UpdateUI();
        CreatItem();
        // Needs the rows that CreatItem has just added, as it lays out their parent before it
        // scrolls.
        ShowScrollPosFirst();
        Run(DropCoins());
        AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_EXPLORE_TOWER_FIGHT_FUND_UI_ENTER, "GrowthFundWindow/Init",
            P_EXPLORE_TOWER_FUND_CLAIMED_COUNT_FREE, Fund.GetCurFreeAvailableCount(),
            P_EXPLORE_TOWER_FUND_CLAIMED_COUNT_PAID, Fund.GetCurPaidAvailableCount());
    }

    public void UpdateUI()
    {
        bool bought = DataModule.GrowthFundPay >= 1;
        Price.Value = bought ? "Tower018" : StoreModule.Instance.PriceText(StoreData.Get(GrowthFundDataMgr.GrouthFundID));
        BuyBtn.Node.Active = BuyBtn.Interactable = !bought;
    }

    protected override void Leave()
    {
        NoticeTool.Broadcast(NoticeEnum.UPDATE_FUNDRED);
        Hide();
    }

    void CreatItem()
    {
        foreach (var row in Fund.FundDataList)
        {
            var step = ItemTemplateLong.Copy(FundParent);
            step.Init(row);
            step.Node.Active = true;
        }
    }

    /// <summary>Shows the last step that is reached; the top when that is none or all of them.</summary>
    void ShowScrollPosFirst()
    {
        var rows = Fund.FundDataList;
        // FindIndex gives -1 when each step is reached and 0 when none is, so "ahead < 1" covers
        // both. This relies on rows sorted by NeedLevel and on TaskID counting from 1. With 10
        // rows and ahead = 4, the row at index 3 has TaskID 4, and the position is 1 - 3 / 10 =
        // 0.7, where 1 is the top.
        int ahead = rows.FindIndex(row => row.NeedLevel > Fund.CurLv);
        FundParent.Get<Stack>()!.Place();
        FundPatentScr.Position = ahead < 1 ? 1 : 1 - (rows[ahead - 1].TaskID - 1f) / rows.Count;
    }

    IEnumerator<Wait> DropCoins()
    {
        yield return Wait.RealSeconds(0.3f);
        // Level 3 drops three coins, level 30 only twelve, level 0 none.
        for (int floor = 0; floor < Math.Min(Fund.CurLv, MostCoins); floor++)
        {
            Coin.Node.Active = true;
            this.Tween(CoinSeconds, share => Coin.Node.Area!.Anchored = new(CoinX, float.Lerp(SceneHeight / 2 + 40, Slit, share)),
                Eases.InQuad, real: true);
            // Waits just as long as the fall takes, so that the sound and the piggy's squash come
            // as the coin lands.
            yield return Wait.RealSeconds(CoinSeconds);
            // The notes run from coin_1 to coin_5 and start over, so the sixth coin plays coin_1
            // again.
            AudioModule.Instance.Sound_Custom($"coin_{floor % CoinNotes + 1}");
            this.Tween(0.18f, share => Piggy.Node.Scale = new(1 + 0.06f * share, 1 - 0.06f * share, 1), Eases.Hump, real: true);
        }
        Coin.Node.Active = false;
    }
}
