/*
 * Shows one of four towers as a scrolling stack of floors between a sky and a gate. Init and the
 * tabs lead to ShowTower, which sets the tower's title and gate and calls Build; Build replaces
 * the floors with copies of ItemTemplate and, after a win, lets Climb play the step upwards.
 * EachFrame rebuilds when the tower's level no longer matches shownLevel, because the level can
 * arrive after the page has opened. The chosen tower is also kept in GameController.TA, which Init
 * reads.
 */
using static ZovGame.GameController;

namespace ZovGame;

/// <summary>One tower from the side: the floors around the player's level, and clouds where it goes on.</summary>
[Template("Prefabs/ui/DustTaskUI")]
public sealed class DustTaskUI : Page
{
    const float CloudsHeight = 330, Ledge = 196, SkyHeight = 70, RoofHeight = 380;

    public required Scroll View;
    public required DustTaskItem ItemTemplate;
    public required Node Gate, Sky, Roof;
    public required Button BackBtn, RankBtn, FundBtn;
    public required Toggle NomalTower, Fire, Wind, Water;
    public required Text InfoText, Sentence;

    readonly List<DustTaskItem> floors = [];
    Tower tower = Tower.Dust;
    /// <summary>
    /// The level the floors were last built for. Build sets it before creating them, which stops
    /// EachFrame from building again.
    /// </summary>
    int shownLevel;
    /// <summary>
    /// Set when the page opens after a win and used up by Climb, so the step is played once.
    /// Switching to another tower drops it.
    /// </summary>
    bool justPassed;

    public Text TitleName => title;
    public Node ItemParent => View.Content!.Node;
    /// <summary>The highest first.</summary>
    public IReadOnlyList<DustTaskItem> Floors => floors;

    (Toggle Tab, Tower Tower)[] Tabs => [(NomalTower, Tower.Dust), (Fire, Tower.Fire), (Wind, Tower.Wind), (Water, Tower.Water)];

    protected override Node Tree()
    {
        var tabs = new ToggleGroup();
        var dust = new Text();
        var purse = Skin.Currency("dust", dust, At.TopRight(240, 56, 40, -92));
        dust.Node.Add<DustText>();
        ItemTemplate = Template.Make<DustTaskItem>();
        // Stays inactive as a pattern; Build switches on each copy.
        ItemTemplate.Node.Active = false;
        return Frame(Wall.Blue, Tower.Dust.Title,
            View = Skin.Scroll(At.Inset(top: CloudsHeight - 110, bottom: Ledge - 10), 0, Sky = Top(), Gate = Foot()),
            ItemTemplate,
            Clouds(),
            purse,
            new Node(nameof(Ledge), At.Bottom(Ledge + 20, -20, -10), new RoundFill { Color = Hues.Night, Line = 6 }),
            BackBtn = Skin.BackKey(),
            new Node("Towers", At.BottomRight(830, 124, 30, 42), tabs,
                NomalTower = SignTabs.Make(Tower.Dust.Sign, 0, 4, tabs),
                Fire = SignTabs.Make(Tower.Fire.Sign, 1, 4, tabs),
                Wind = SignTabs.Make(Tower.Wind.Sign, 2, 4, tabs),
                Water = SignTabs.Make(Tower.Water.Sign, 3, 4, tabs)));
    }

    // The server tells the level some time after a win, or after the login.
    protected override void EachFrame()
    {
        // Compared each frame, so any change of level, early or late, leads to a rebuild.
        if (tower.Level == shownLevel) return;
        Build();
        RedModule.Announce(GrowthFundDataMgr.RedPath);
    }

    /// <summary>Opens at the plain tower.</summary>
    public static void Show()
    {
        GameController.Instance.TA = TowerAttribute.none;
        ShowFrame(FrameEnum.DustTaskUI, [false]);
    }

    public static void Suggest(string why, string label) => Turn2Tips("WARNING", why, label, FrameEnum.DustTaskUI, [false]);

    public override void Init(object[] objects)
    {
        // True only if a second argument is there and is true: [false] opens the page plainly,
        // [false, true] plays the climb.
        justPassed = objects is [_, true, ..];
        var attribute = GameController.Instance.TA;
        ShowTower(attribute, attribute == TowerAttribute.none ? "" : "DuskTaskUI/OtherTower");
        // Asks for the levels if at least one tower is unsettled, but not while the server module
        // is busy.
        if (!Tower.All.All(each => each.Settled) && !ServerModule.Instance.Busy) DataModule.GetAllTaskLv();
        BackBtn.Clicked += ExploreUI.Show;
        RankBtn.Clicked += RankWindow.Show;
        FundBtn.Clicked += GrowthFundWindow.Show;
        // Comes after ShowTower, which switches a tab on. Were the handlers attached earlier, that
        // could run OtherTower, which clears justPassed and shows the tower a second time.
        SetTowerClick();
        NoticeTool.Broadcast(NoticeEnum.UPDATE_FUNDRED);
        CheckIsNew();
        RedModule.Announce(GrowthFundDataMgr.RedPath);
    }

    public void OtherTower(TowerAttribute TA)
    {
        justPassed = false;
        ShowTower(TA, "DuskTaskUI/OtherTower");
    }

    /// <summary>
    /// Gives each fund from 1 to GetNum() an entry if it has none and leaves existing ones alone.
    /// All new entries go into one upload.
    /// </summary>
    static void CheckIsNew() => EventModule.Instance.InOneUpload(() =>
    {
        for (int id = 1; id <= FundFrameData.GetNum(); id++)
            if (DataModule.GetFundDataInfo(id) == null) DataModule.SetFundDataInfo(id, new() { FundID = id });
    });

    Node Clouds() => new(nameof(Clouds), At.Top(CloudsHeight),
        new Image { Sprite = Art.Picture("Images/explore/clouds"), Catches = false }.On(At.Inset(-20, 70, -20, -20)),
        Skin.Figure("dustbunny", At.TopLeft(170, 290, 20, -30)),
        Skin.Aside(At.TopLeft(490, 150, 210, 14), Sentence = Skin.Words("", 30, At.Inset(24, 10, 24, 10))),
        RankBtn = Skin.SideKey("ranks", "ui_towers_rank", At.TopRight(132, 132, 214, 20)),
        FundBtn = Skin.SideKey("fund", "ui_towers_fund", At.TopRight(132, 132, 40, 20), GrowthFundDataMgr.RedPath));

    /// <summary>
    /// The roof is placed by its centre: 380 / 2 - 6 = 184 above the lower edge of the sky, so it
    /// dips 6 into the floor below.
    /// </summary>
    Node Top() => new(nameof(Sky), At.Top(SkyHeight),
        Roof = Skin.Picture(Art.Picture("Images/explore/roof"), At.Spot(Anchor.Bottom, 960, RoofHeight, y: RoofHeight / 2 - 6)).Node);

    /// <summary>Tall enough for the grass to reach the lower edge below a tower of two floors.</summary>
    Node Foot() => new(nameof(Gate), At.Top(520),
        new Node("Grass", At.Top(1200, 290, -20), new RoundFill { Color = Lacquer.Leaf.Face, Line = 6, LineColor = Lacquer.Leaf.Lip }),
        new Image().On(At.Spot(Anchor.Top, 960, 380, y: -190)),
        InfoText = Skin.Title("", 44, At.Top(70, 22, 200)),
        Skin.Figure("rhea", At.Spot(Anchor.Top, 240, 280, x: -250, y: -300)));

    void SetTowerClick()
    {
        foreach (var (tab, chosen) in Tabs)
            tab.Changed += on =>
            {
                // A switch raises Changed on the tab going off as well; only the one going on
                // picks the tower, and it stores TA in the same step.
                if (on) OtherTower(GameController.Instance.TA = chosen.Attribute);
            };
    }

    void ShowTower(TowerAttribute attribute, string trigger)
    {
        tower = Tower.Of(attribute);
        Tabs.First(tab => tab.Tower == tower).Tab.IsOn = true;
        TitleName.Value = InfoText.Value = tower.Title;
        Gate.GetBelow<Image>()!.Sprite = Art.Picture($"Images/explore/{tower.Look}_gate");
        Build();
        AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_EXPLORE_TOWER_UI_ENTER, trigger,
            AnalyticsKeys.P_EXPLORE_TOWER_TYPE, tower.Name, AnalyticsKeys.P_EXPLORE_TOWER_LV, shownLevel);
    }

    /// <summary>
    /// Relies on FloorsInView giving at least one floor, the highest first, since the first entry
    /// decides about the roof and the last about the gate.
    /// </summary>
    void Build()
    {
        DeleChild();
        shownLevel = tower.Level;
        Sentence.Value = shownLevel == DustFightData.GetNum() ? "tips_tower_top" : tower == Tower.Dust ? "ui_towers_text" : "ui_towers_element";
        foreach (int floor in tower.FloorsInView)
        {
            var entry = ItemTemplate.Copy(ItemParent);
            entry.Node.Active = true;
            entry.Init(floor, tower.Type);
            floors.Add(entry);
        }
        Roof.Active = floors[0].Floor == DustFightData.GetNum();
        // With the roof on show the sky grows from 70 to 2 * 70 + 380 = 520 to make room for it.
        Sky.Area!.Height = Roof.Active ? 2 * SkyHeight + RoofHeight : SkyHeight;
        // The copies were added behind the gate, so it has to go back to the end to stand below
        // floor 1. It shows only if that floor is in view.
        Gate.MoveToEnd();
        Gate.Active = floors[^1].Floor == 1;
        ItemParent.Get<Stack>()!.Place();
        View.Offset = 0;
        // If the tower is not settled yet, justPassed stays set and a later Build, such as the one
        // after the level arrives, plays the climb.
        if (justPassed && tower.Settled) Climb();
    }

    void DeleChild()
    {
        foreach (var entry in floors) entry.Node.Destroy();
        floors.Clear();
    }

    /// <summary>By their numbers: at the top of the tower the list is shorter, and no floor opens.</summary>
    void Climb()
    {
        // After reaching level 7, floor 8 is locked again and the view starts one floor (320)
        // lower. Floor 7 lights up for 0.5 seconds, the view glides up for another 0.5, and then
        // floor 8 opens. At the top there is no floor to open, so only the lights are played.
        justPassed = false;
        var opened = floors.Find(entry => entry.Floor == shownLevel + 1);
        opened?.LockState();
        if (opened != null) View.Offset = DustTaskItem.Height;
        floors.Find(entry => entry.Floor == shownLevel)?.Open2Finish(() =>
        {
            View.Glide(0, DustTaskItem.FadeSeconds);
            opened?.After(DustTaskItem.FadeSeconds, opened.Lock2Open, real: true);
        });
    }
}
