/*
 * Shows the heroes that pass the career and element filter as a recycling grid of cards, with
 * their number over the limit. Init clears the filter, hooks up the switches and fills the grid.
 * After that a switch first changes the chosen numbers in HeroModule, and then the finish handler
 * works out the ids again and redraws. A card keeps only its index and reads the id from
 * HeroModule.HeroListSelectIds, which the grid shares, so the grid's count has to be refreshed
 * when that list changes.
 */
namespace ZovGame;

/// <summary>All the player's heroes as cards, the strongest first.</summary>
[Template("Prefabs/ui/HeroListUI")]
public sealed class HeroListUI : Page
{
    /// <summary>
    /// FewHeroes comes to 8, two full rows. With up to 8 heroes owned the Company figure still
    /// appears.
    /// </summary>
    const int Columns = 4, FewHeroes = 2 * Columns;
    const float NameRoom = 56;

    public required Text NumText;
    public required Button CollisionBtn;
    public required InitVirtualScroll scrollRectInit;
    public required RecyclingList loopRect;
    public required HeroScreen heroScreen;
    public required Node Nobody, Company;

    static HeroModule Heroes => HeroModule.Instance;

    protected override Node Tree()
    {
        scrollRectInit = Skin.List(At.Inset(0, HeroScreen.Height, 0, Navigation - 30), HeroListItemVirtual.Make(), Columns);
        loopRect = scrollRectInit.Node.Get<RecyclingList>()!;
        loopRect.Gap = new(32, Card.HatRoom + NameRoom);
        loopRect.Padding = new(Top: Card.HatRoom + 16, Bottom: 110);
        return Frame(Wall.Blue, "ui_heroes_title",
            Company = new("Company", At.Bottom(420, Navigation + 20),
                Skin.Glow(At.Spot(Anchor.Bottom, 440, 100, x: -300, y: 40), Hues.Dusk),
                Skin.Figure("big/pepper", At.Spot(Anchor.Bottom, 400, 400, x: -300, y: 230)),
                Skin.Aside(At.TopRight(600, 170, x: 50, y: 60), new Pop { Delay = 0.3f },
                    Skin.Words("ui_heroes_few", 36, At.Inset(32, 12, 32, 12)))),
            scrollRectInit,
            Nobody = new("Nobody", At.Centre(800, 520, y: 80),
                Skin.Figure("pim", At.Spot(Anchor.Top, 380, 380, y: -190)), Skin.Title("ui_heroes_nobody", 44, At.Bottom(70, 30))),
            heroScreen = HeroScreen.Make(At.Top(HeroScreen.Height, 0, 32)),
            Skin.Pill(At.TopRight(190, 58, x: 440, y: -92), NumText = Skin.Label("", 36, At.Inset(12, 0, 12), Hues.PaleGold)),
            CollisionBtn = Skin.Key("ui_heroes_collection", Lacquer.Sky, At.TopRight(384, 90, x: 36, y: -110), "heroes", 38)
                .WithDot("bottom.herolist.collision"));
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.HERO_LIST_UI_REFRESH, RefreshList);
        StorageModule.PageStream += "H";
    }

    public override void Init(object[] objects)
    {
        // The choices live in the HeroModule singleton and outlast the page. Without clearing them
        // first, a filter from an earlier visit would still thin out the list built below.
        Heroes.ClearSelectCareerNums();
        Heroes.ClearSelectEleNums();
        heroScreen.RegToggleHandlerCareer(OnCareerSelect);
        heroScreen.RegToggleHandlerElement(OnElementSelect);
        heroScreen.RegScreenFinishHandler(OnScreenEnd);
        CollisionBtn.Clicked += () => ShowFrame(FrameEnum.HeroCollisionFrame);

        Heroes.RefreshHeroIds();
        Heroes.RefreshHeroIdSelected();
        // The grid must know its count before ShowCount runs, because ShowCount reads it back from
        // loopRect.
        scrollRectInit.Init(Heroes.HeroListSelectIds.Count);
        ShowCount();
        // Only a count above the limit changes the color: with a limit of 100, 100 heroes keep the
        // pale gold and 101 turn coral.
        if (DataModule.HeroListMax < loopRect.Count) NumText.Color = Lacquer.Coral.Face;
    }

    /// <summary>
    /// Redraws from the ids as they stand and does not filter again. Whoever sends
    /// HERO_LIST_UI_REFRESH has to bring HeroListSelectIds up to date beforehand.
    /// </summary>
    public void RefreshList()
    {
        loopRect.Refresh(Heroes.HeroListSelectIds.Count);
        ShowCount();
    }

    static void OnCareerSelect(int career, bool on)
    {
        if (on) Heroes.AddSelectCareerNum(career);
        else Heroes.RemoveSelectCareerNum(career);
    }

    static void OnElementSelect(int element, bool on)
    {
        if (on) Heroes.AddSelectEleNums(element);
        else Heroes.RemoveSelectEleNum(element);
    }

    /// <summary>
    /// Runs after the career or element handler of the same switch, so the new choice is already in
    /// HeroModule when the ids are selected.
    /// </summary>
    void OnScreenEnd()
    {
        Heroes.RefreshHeroIdSelected();
        RefreshList();
    }

    /// <summary>
    /// Nobody depends on the filtered count, Company on all heroes owned, and the two are never
    /// shown together. With 3 heroes owned and a filter that none of them passes, Nobody shows and
    /// Company stays hidden.
    /// </summary>
    void ShowCount()
    {
        NumText.Value = $"{loopRect.Count}/{DataModule.HeroListMax}";
        Nobody.Active = loopRect.Count == 0;
        Company.Active = !Nobody.Active && DataModule.GetHeroDataDic().Count <= FewHeroes;
    }
}

/// <summary>One card of the hero list.</summary>
public sealed class HeroListItemVirtual : Component, VirtualListItem
{
    public required HeroItem heroItem;

    public int indexItem { get; private set; }

    static IReadOnlyList<int> Listed => HeroModule.Instance.HeroListSelectIds;

    public static HeroListItemVirtual Make()
    {
        var card = HeroItem.Make(222, named: true);
        return card.Node.Add(new HeroListItemVirtual { heroItem = card });
    }

    /// <summary>
    /// Called again when the grid gives this card another index, so whatever depends on the hero
    /// has to be set anew here.
    /// </summary>
    public void Init(int index)
    {
        indexItem = index;
        if (index < 0 || index >= Listed.Count)
        {
            Log.Error($"HeroListItem index  : {index}, Count: {Listed.Count}");
            return;
        }
        Node.Name = $"HeroItem_{index}_{Listed[index]}";
        // On a slow line a dismissed hero has left the document before the list hears of it.
        if (DataModule.GetHeroData(Listed[index]) is { } hero) heroItem.Init(hero, showFightStatus: false);
        var button = heroItem.InitForBtn();
        // The handler of the previous Init must go first. Otherwise a card filled three times
        // would open the detail window three times on one click.
        button.Forget();
        button.Clicked += ShowDetail;
    }

    /// <summary>
    /// Looks up the id at the time of the click, by the current index. If that hero is gone, the
    /// click does nothing.
    /// </summary>
    void ShowDetail()
    {
        if (DataModule.GetHeroData(Listed[indexItem]) is { } hero) HeroDetailFrame.Show(hero.id, "H");
    }
}
