/*
 * Turns a tap on one of five tabs into a change of page. Tree builds the bar, WhenCreated joins
 * the tabs to one group, and Init ties each tab to its page through Attach. A tap then raises
 * Changed, and ToggleClick queues the old page's exit and the new page's entry with
 * FrameAnimModule. lastTog and currentFrame remember the last choice, and WhenEnabled takes
 * currentFrame afresh from the frame manager.
 */
namespace ZovGame;

/// <summary>The five tabs below every page. A page has left before the next one comes.</summary>
[Template("Prefabs/ui/MainBottom")]
public sealed class MainBottom : ZovFrame
{
    const string Tag = "mainbottom";
    const int spTaskPageNum = 1;

    public required MainTab HomeTog, HeroListTog, HeroStarUpTog, StoreTog, SpTaskTog;

    Toggle? lastTog;
    FrameEnum currentFrame;

    MainTab[] Tabs => [HomeTog, HeroListTog, HeroStarUpTog, StoreTog, SpTaskTog];

    protected override Node Tree() => new(nameof(MainBottom), this, At.Fill(),
        new Node("Bar",
            [At.Bottom(204), new Image { Sprite = Art.Kit("navigation") }, new ToggleGroup(), .. Enumerable.Range(1, 4).Select(Divider),
                HomeTog = MainTab.Make(0, "home", "ui_tab_home").Marked(GuideStep.Home),
                HeroListTog = MainTab.Make(1, "heroes", "ui_tab_heroes", "bottom.herolist"),
                HeroStarUpTog = MainTab.Make(2, "star_up", "ui_tab_stars", "bottom.heroX"),
                StoreTog = MainTab.Make(3, "draw", "ui_tab_draw", "bottom.lottery").Marked(GuideStep.DrawTab),
                SpTaskTog = MainTab.Make(4, "explore", "ui_tab_explore", "bottom.tanxian").Marked(GuideStep.NewPage, delay: 2.5f)]));

    protected override void WhenCreated()
    {
        // The group sits on the Bar node above the tabs, so it can be looked up only once the tree
        // stands.
        foreach (var tab in Tabs) tab.Group = tab.Node.GetAbove<ToggleGroup>();
    }

    protected override void WhenEnabled()
    {
        if (ZovFrameManager.Instance?.FFrame is not { } page) return;
        currentFrame = page.FrameEnum;
        TabOf(currentFrame)?.IsOn = true;
        // This has to follow IsOn: WhenDisabled locked the tabs, and ToggleClick ignores a locked
        // tab, so lighting the current page's tab does not open that page again.
        AllToggleInteractable(true);
    }

    protected override void WhenDisabled() => AllToggleInteractable(false);

    public override void Init(object[] objects)
    {
        this.Tween(0.2f, share => Node.Area!.Anchored = new(0, -240 * (1 - share)), Eases.OutCubic, real: true);
        Attach(HomeTog, "HomeTog", FrameEnum.HomeUI);
        Attach(HeroListTog, "heroListTab", FrameEnum.HeroListUI);
        Attach(HeroStarUpTog, "heroStarUpTab", FrameEnum.HeroStarUpUI);
        Attach(StoreTog, "lotteryTab", FrameEnum.LotteryFrame, [LotteryFrame.Tag.hero]);
        Attach(SpTaskTog, "exploreTab", FrameEnum.ExploreUI, [spTaskPageNum]);
        LotteryModule.Instance.RefreshFreeDraws();
    }

    public void ToggleClick(Toggle toggle, bool ison, FrameEnum frameEnum, object[]? objects)
    {
        // The tab that goes out also raises Changed, with false; only the one that goes on may
        // turn the page.
        if (!ison || !toggle.Interactable) return;
        ZovTouchManager.Block(seconds: 0.1f);
        if (toggle == lastTog) return;
        var turns = FrameAnimModule.Instance;
        // From HomeUI to the draw tab this queues HomeUI's Out, then LotteryFrame's In, tied to
        // the end of an Out. lastTog and currentFrame move on at once, so the next tap counts from
        // LotteryFrame even while the turn still runs.
        if (currentFrame != FrameEnum.None) turns.AddStruct(Tag, null, new FrameAct(Tag, currentFrame, FrameAniType.Out));
        turns.AddStruct(Tag, new(FrameAniType.Out, AnimStage.End), new FrameAct(Tag, frameEnum, FrameAniType.In, 0, objects));
        lastTog = toggle;
        currentFrame = frameEnum;
        AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_UI_HOME_TAB_ENTER,
            "MainBottom/ToggleClick", AnalyticsModule.P_TAB_NAME, toggle.Node.Name);
    }

    public void AllToggleInteractable(bool use)
    {
        foreach (var tab in Tabs) tab.Interactable = use;
    }

    /// <summary>
    /// The argument is the number of tabs to the left: 1 to 4 put the lines at 0.2, 0.4, 0.6 and
    /// 0.8 of the width.
    /// </summary>
    static Node Divider(int before) => new("Divider", At.Spot(new(before / 5f, 1), 3, 120, y: -94),
        new RoundFill { Color = Lacquer.Ink.WithAlpha(0.35f) });

    /// <summary>
    /// Three pages share the explore tab. A page without a tab gives null, and WhenEnabled then
    /// lights nothing.
    /// </summary>
    MainTab? TabOf(FrameEnum page) => page switch
    {
        FrameEnum.HomeUI => HomeTog,
        FrameEnum.HeroListUI => HeroListTog,
        FrameEnum.HeroStarUpUI => HeroStarUpTog,
        FrameEnum.LotteryFrame => StoreTog,
        FrameEnum.ExploreUI or FrameEnum.SpTaskUI or FrameEnum.DustTaskUI => SpTaskTog,
        _ => null,
    };

    void Attach(MainTab tab, string name, FrameEnum page, object[]? objects = null)
    {
        // ToggleClick reports this name to analytics, so changing it changes the reported data.
        tab.Node.Name = name;
        tab.Changed += ison => ToggleClick(tab, ison, page, objects);
        tab.SetCanClick(true);
    }
}
