namespace ZovGame;

/// <summary>Ties the <see cref="HeroItem"/> on its node to one hero, in a list from which a team is picked.</summary>
public sealed class HeroListItem : Component
{
    const string SelectName = "Select";

    ButtonEx? button;
    HeroItem? _heroItem;
    int heroId, careerNum, eleNum;
    bool heldLong;

    public int HeroID { get => heroId; set => heroId = value; }

    /// <summary>Whether its child "Select" shows.</summary>
    public bool Selected { get => Node.Find(SelectName)?.Active == true; set => Node.Find(SelectName)?.Active = value; }

    HeroItem Item => _heroItem ?? Node.Get<HeroItem>()!;

    /// <summary>A card with the child "Select", switched off: the template of such a list's cells.</summary>
    public static HeroItem Cell(float width = Card.Width)
    {
        var card = HeroItem.Make(width);
        var tick = new RoundFill { Color = Color.White, Radius = 99, Line = 5, Catches = false }
            .On(At.Spot(Anchor.BottomRight, 46, 46, x: -10, y: 14), new Pop(), Skin.Icon("check", At.Fill(5)));
        _ = new Node(SelectName, At.Fill(), new Image { Sprite = Art.Kit("select"), Catches = false }.On(At.Inset(-8, -8, -8, -14)), tick)
        { Active = false, Parent = card.Node };
        card.Node.Active = false;
        return card;
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.HEROLV_CHANGED, ResetData);
        this.Listen(NoticeEnum.HERO_RESET, ResetData);
        this.Listen(NoticeEnum.TEAM_REMOVE, TeamRemove);
    }

    public void Init(int heroId)
    {
        this.heroId = heroId;
        if (DataModule.GetHeroData(heroId) is not { } hero) return;
        if (_heroItem == null)
        {
            _heroItem = Item;
            _heroItem.Init(hero, showFightStatus: false);
        }
        careerNum = hero.career();
        eleNum = hero.ele();
    }

    public void InitBtnClick(Action<Node, int> action)
    {
        if (button != null) return;
        button = Item.InitForBtn();
        button.Pushed += () => heldLong = false;
        button.Clicked += () =>
        {
            if (!heldLong) action(Node, heroId);
        };
    }

    /// <summary>The end of a long press is no click.</summary>
    public void InitBtnLongPress(Action action)
    {
        button ??= Item.InitForBtn();
        button.ForgetPresses();
        button.OnLongPress += () =>
        {
            heldLong = true;
            action();
        };
    }

    public void RefreshHero()
    {
        if (DataModule.GetHeroData(heroId) is { } hero) Item.Init(hero, showFightStatus: true);
    }

    public void ResetData(object[] objects)
    {
        if (objects is [int id, ..] && id == heroId) Init(heroId);
    }

    public void TeamRemove(object[] objects)
    {
        if (objects is [_, int id, ..] && id == heroId) Selected = false;
    }

    /// <summary>Shows the cell if it passes both filters. An empty one lets everybody pass.</summary>
    public void SetActive(List<int> careers, List<int> elements)
    {
        Node.Active = (careers.Count == 0 || careers.Contains(careerNum)) && (elements.Count == 0 || elements.Contains(eleNum));
        if (Node.Active) Init(heroId);
    }

    public void ShowFightState(bool show) => Item.ShowInTeam(show);
}
