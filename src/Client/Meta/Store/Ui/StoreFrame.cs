/*
 * Lays out the store and carries a tap through to a purchase. Init takes the pages from
 * StoreModule, or the single one it was given, and copies tabs, pages and cards from hidden
 * templates; SetPage then shows one page and hides the rest. Each card gets two actions from here:
 * Select moves the marker and fills the board, and Buy asks the server for its time before
 * StoreModule may sell. The chosen row is kept in index, from which SetBoard also redraws the
 * board at a first recharge notice.
 */
using static ZovFramework.AnalyticsKeys;
using Reported = EventReport.EventEnum;

namespace ZovGame;

/// <summary>Pim's stall: a tab for each page of the catalogue, a card for each row, and a board that tells of the chosen one.</summary>
[Template("Prefabs/ui/StoreFrame")]
public sealed class StoreFrame : ZovFrame
{
    /// <summary>The row with which the server makes amends.</summary>
    const int NeverListed = 55;
    /// <summary>Real seconds after which nobody who has left the store expects a purchase any more.</summary>
    const float Patience = 5;
    /// <summary>
    /// TabsDown is 560 + 44 = 604 from the top, so the cards begin at 604 + 96 + 14 = 714.
    /// </summary>
    const float Margin = 32, TabsDown = Stall.Height + 44, TabHeight = 96;

    public required Button close, tabBtnTemp;
    public required StoreItem item_templete;
    public required StorePage pageTemp;
    public required Node select_tag, board, tabNode;
    public required Image board_icon;
    public required Text board_title, board_description;
    public required Stall Stall;

    /// <summary>
    /// Has the same keys as pagedict, since Init fills both for each page; SetPage relies on that
    /// when it looks up a tab.
    /// </summary>
    readonly Dictionary<int, Button> tabs = [];
    /// <summary>
    /// Zero until a card is chosen, which SetBoard takes as nothing to show.
    /// </summary>
    int index;

    public Dictionary<int, StorePage> pagedict { get; } = [];

    protected override Node Tree()
    {
        var cards = new Node("content", At.Top(0), new Grid { Cell = StoreItem.Size, Gap = new(24, 30), Align = 0.5f, Fits = true });
        var scroll = Skin.Scroll(At.Inset(top: TabsDown + TabHeight + 14), 0, new Node("Room", At.Top(16)), cards);
        // The page sits on the node of the scroll, so that a copy of it brings a scroll and a grid
        // of its own.
        pageTemp = scroll.Node.Add(new StorePage { content = cards });
        return new(nameof(StoreFrame), this, At.Fill(), FrameClips.Ground(Wall.Peach), FrameClips.Panel(
            Stall = Template.Make<Stall>(),
            close = Skin.IconKey("close", At.TopLeft(96, 96, 28, 28), Lacquer.Plum, 22),
            Skin.Title("ui_shop_title", 66, At.TopLeft(370, 96, 146, 26), align: 0),
            Purse("dust", new DustSum(), 296),
            Purse("diamond", new DiamondText(), 40),
            Board(),
            tabNode = Skin.Row(At.Top(TabHeight, TabsDown, Margin), 22,
                tabBtnTemp = Skin.Key("", Lacquer.Sand, At.Centre(326, TabHeight), "store", 36)),
            scroll,
            item_templete = Template.Make<StoreItem>(),
            select_tag = new("select_tag", At.Fill(4),
                new RoundFill { Color = Color.None, Radius = 42, Line = 14, LineColor = Lacquer.Plum.Face, Catches = false })));
    }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.FIRST_RECHARGE_UPDATE, FirstRechargeHandler);

    /// <param name="page">The only page to show, or null for all.</param>
    public static void Show(int? page = null) => ShowFrame(FrameEnum.StoreFrame, page == null ? null : [page]);

    public override void Init(object[] objects)
    {
        close.Clicked += Hide;
        // The templates stay hidden for good, and what is copied from them has to be turned on by
        // hand. The marker and the board wait for the first choice.
        item_templete.Node.Active = tabBtnTemp.Node.Active = pageTemp.Node.Active = select_tag.Active = board.Active = false;
        // A single page counts only as an int in the second place of objects. Any other shape,
        // null included, shows the whole catalogue.
        List<int> pages = objects is [_, int only, ..] ? [only] : [.. StoreModule.Instance.Items().Keys];
        foreach (int page in pages)
        {
            AddTab(page);
            AddPage(page);
        }
        // An empty catalogue has no first page to open.
        if (pages.Count > 0) SetPage(pages[0]);
    }

    /// <summary>
    /// An index that has no page here hides all the cards and leaves no tab marked.
    /// </summary>
    public void SetPage(int pageIndex)
    {
        foreach (var (page, cards) in pagedict)
        {
            cards.Node.Active = page == pageIndex;
            Mark(tabs[page], chosen: page == pageIndex);
        }
    }

    public void SetBoard()
    {
        // The notice can come before any card has been chosen.
        if (index < 1) return;
        var row = StoreData.Get(index);
        board.Active = true;
        board_title.Value = row.Title;
        board_description.Value = StoreRules.IsFirstPurchase(row) ? row.FirstRechargeDescription : row.Description;
        board_icon.Sprite = Art.Picture(row.Icon);
        Stall.Hush();
    }

    public void FirstRechargeHandler() => SetBoard();

    static void Mark(Button tab, bool chosen)
    {
        Skin.Paint(tab, chosen ? Lacquer.Sun : Lacquer.Sand);
        var word = tab.Node.GetBelow<Text>()!;
        word.Color = chosen ? Color.White : Hues.Quiet;
        if (!chosen) word.Lettering = Lettering.Display;
    }

    static Node Purse(string icon, ZovCoinText counter, float fromRight)
    {
        var sum = new Text();
        var pill = Skin.Currency(icon, sum, At.TopRight(214, 56, fromRight, 48));
        sum.Node.Add(counter);
        return pill;
    }

    static void Report(Reported what, Component by, string property, object value) =>
        AnalyticsModule.Instance.ReportEvent(what, UITools.GetTriggerPath(by.Node), property, value);

    Node Board() => board = new("board", At.TopLeft(770, 336, Margin - 8, 206), new Pop(),
        new Plate { Lacquer = Lacquer.Plum, Radius = 40, Gloss = false },
        Skin.Rays(At.Spot(Anchor.Left, 230, 230, x: 120, y: 4)),
        board_icon = Skin.Picture(null, At.Spot(Anchor.Left, 190, 190, x: 120, y: 4)),
        board_title = Skin.Title("", 40, At.TopLeft(510, 60, 236, 26), align: 0),
        board_description = Description());

    static TextEx Description()
    {
        var words = Skin.Words("", 34, At.Inset(236, 92, 24, 26), Color.White, align: 0);
        words.Balanced = true;
        words.AlignY = 0;
        return words;
    }

    void AddTab(int page)
    {
        string icon = StorePageData.Get(page).Icon;
        var tab = tabs[page] = tabBtnTemp.Copy(tabNode);
        tab.Node.Active = true;
        tab.Node.GetBelow<Image>()!.Sprite = Art.Picture(icon);
        // A page has no name of its own in the table: "tab_daily" goes with "ui_shop_daily".
        tab.Node.GetBelow<Text>()!.Value = Path.GetFileName(icon).Replace("tab_", "ui_shop_");
        // Only a tap is reported; the page that Init opens goes straight to SetPage.
        tab.Clicked += () =>
        {
            SetPage(page);
            Report(Reported.E_STORE_TAB_UI_ENTER, tab, P_STORE_TAB, page);
        };
    }

    void AddPage(int page)
    {
        var cards = pagedict[page] = pageTemp.Copy();
        // FindAll makes a new list, so the module's own stays whole. A page asked for through Show
        // must be in the catalogue, as the indexer throws for an unknown one.
        var rows = StoreModule.Instance.Items()[page].FindAll(id => id != NeverListed);
        // Counted after the unlisted row is gone: five rows with that one among them still give
        // two columns.
        cards.SpreadFor(rows.Count);
        foreach (var (place, storeID) in rows.Index())
        {
            var cell = item_templete.Copy(cards.content);
            // Set while the copy is still hidden, so that the cards pop up one after another; the
            // tenth waits 0.36 seconds.
            cell.Node.Get<Pop>()!.Delay = 0.04f * place;
            cell.Init(storeID, () => Select(cell), () => Buy(cell));
            cell.Node.Active = true;
        }
    }

    void Select(StoreItem cell)
    {
        // Has to precede SetBoard, which reads the row from here.
        index = cell.index;
        SetBoard();
        // Played by hand because the board may be up already, from an earlier choice.
        board.Get<Pop>()!.Play();
        select_tag.Active = true;
        cell.SetBGSelect(select_tag);
        Report(Reported.E_STORE_ITEM_SELECT, cell.bgbtn, P_STORE_ITEM_ID, index);
    }

    void Buy(StoreItem cell)
    {
        int storeID = cell.index;
        string trigger = UITools.GetTriggerPath(cell.buybtn.Node);
        Report(Reported.E_STORE_ITEM_BUY_CLICK, cell.buybtn, P_STORE_ITEM_ID, StoreData.Get(storeID).ItemID);
        // The source is noted at the press, before the server has answered and thus before
        // anything can be bought.
        ItemModule.NoteSource(trigger, ItemGetReason.STORE_PURCHASE);
        ThinkingModule.Instance.SetProperty(Reported.E_STORE_ITEM_GET, trigger, ItemGetReason.STORE_PURCHASE);
        var goOn = EventModule.Instance.Keys.Ask();
        // Held in a local, as the frame may be gone by the time the reply comes.
        var clock = Clock;
        double asked = clock.Real;
        // Both outcomes go through goOn, even the failed one that has nothing to do, and a new way
        // out must do the same. With the frame closed, a reply after 3 seconds still buys and one
        // after 6 does not; with the frame open its age does not matter. BuyItem checks the row
        // only then, so it judges by the state at the reply.
        ServerModule.Instance.GetServerTime(reply => goOn(() =>
        {
            // Once a dead line is back the answer comes minutes late, perhaps into a fight.
            if (Gone && clock.Real - asked > Patience) return;
            if (reply.IsAccepted) StoreModule.Instance.BuyItem(storeID);
            else ShowTips("Tips", "Network_Needed");
        }), () => goOn(() => { }));
    }

    sealed class DustSum : ZovCoinText
    {
        public override int GetTargetValue() => DataModule.Dust;

        public override NoticeEnum ListenEnum() => NoticeEnum.DUST;
    }
}

/// <summary>One page of the store.</summary>
public sealed class StorePage : Component
{
    const float Width = 1044;

    public required Node content;

    /// <summary>Few cards stand in two columns, so that they fill the page as well.</summary>
    public void SpreadFor(int cards)
    {
        var grid = content.Get<Grid>()!;
        grid.Columns = cards <= 4 ? 2 : 3;
        // The gap of 24 is taken from each column's share: two columns give 1044 / 2 - 24 = 498
        // and three give 324. The height of the cell is kept.
        grid.Cell = grid.Cell with { X = Width / grid.Columns - grid.Gap.X };
    }
}
