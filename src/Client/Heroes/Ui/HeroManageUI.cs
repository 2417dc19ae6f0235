/*
 * Holds the star-up and resonance pages behind two tabs and feeds the red points on those tabs.
 * Init prepares both pages, wires the toggles and opens star-up; from then on a change of tab goes
 * through Turn, which hides one page and shows the other. The red point handlers are registered
 * under paths shared by all windows of this kind. A closing window therefore asks Succeeded before
 * it unregisters them or destroys its pages.
 */
namespace ZovGame;

/// <summary>One of the pages behind the tabs of <see cref="HeroManageUI"/>.</summary>
public abstract class HeroManagePage : Component
{
    /// <summary>The width of the picture at its top.</summary>
    public const float Width = 1016;

    /// <summary>
    /// Runs once from the window's Init, for both pages and before either gets PageOn.
    /// </summary>
    public virtual void InitPage() { }
    /// <summary>
    /// Not certain to run: the window skips it when a newer one has taken its place or the frame
    /// manager is no longer loaded.
    /// </summary>
    public virtual void DestroyPage() { }
    /// <summary>
    /// Runs with the page's node already active. It can come again without a PageOff between, when
    /// SetView asks for the tab that is already on, so a page has to bear repeats.
    /// </summary>
    public virtual void PageOn() { }
    /// <summary>
    /// Runs while the page's node is still active.
    /// </summary>
    public virtual void PageOff() { }

    /// <summary>A picture with round corners and an edge of ink.</summary>
    public static Node Framed(Area at, params ReadOnlySpan<Thing?> content) => new("Picture", at,
        new RoundFill { Color = Lacquer.Ink, Radius = 42 }.On(At.Fill(-6)),
        new Node("Inside", [At.Fill(), new Mask { Radius = 36 }, .. content]));
}

/// <summary>The two ways in which heroes lend each other strength: star-up and resonance.</summary>
[Template("Prefabs/ui/HeroStarUpUI")]
public sealed class HeroManageUI : ZovFrame
{
    const float TabsHeight = 92;

    static readonly Color Unchosen = ColorTools.ToColor("ff989898");

    public required HeroManagePage pagesStarUp, pagesResonance;
    public required ToggleEx toggleStarUp, toggleResonance;
    public required Image toggleIconStarUp, toggleIconResonance;

    static ResonanceModule Resonance => ResonanceModule.Instance;

    protected override Node Tree()
    {
        var tabs = Skin.Tabs(At.Top(TabsHeight, Page.TopBar, 24), "ui_starup_tab", "ui_resonance_tab");
        toggleStarUp = tabs.Toggles[0].WithDot(StringConfig.RED_POINT_PATH_STAR_UP);
        toggleResonance = tabs.Toggles[1].WithDot(StringConfig.RED_POINT_PATH_RESONANCE);
        toggleIconStarUp = TabIcon(toggleStarUp, "star_up");
        toggleIconResonance = TabIcon(toggleResonance, "resonance");
        pagesStarUp = Template.Make<HeroStarUpNew>();
        pagesResonance = Template.Make<HeroResonanceNew>();
        pagesResonance.Node.Active = false;
        return new(nameof(HeroManageUI), this, At.Fill(), FrameClips.Ground(Wall.Night),
            FrameClips.Panel(new Node("Pages", At.Inset(top: Page.TopBar + TabsHeight + 22), pagesStarUp, pagesResonance), tabs));
    }

    protected override void WhenEnabled()
    {
        RedModule.Regist(StringConfig.RED_POINT_PATH_STAR_UP, RedPointStarUp);
        RedModule.Regist(StringConfig.RED_POINT_PATH_RESONANCE, RedPointResonance);
        this.Listen(NoticeEnum.HERO_MANAGE_UI_REFRESH, UpdateUI);
    }

    // A closed window lingers for its clip, and must leave alone what a newer one has set up meanwhile.
    bool Succeeded => ZovFrameManager.Instance?.FFrame is HeroManageUI newer && newer != this;

    protected override void WhenDisabled()
    {
        // The newer window has registered its own handlers under the same two paths. Unregistering
        // here would remove those and leave its tabs without red points.
        if (Succeeded) return;
        RedModule.UnRegist(StringConfig.RED_POINT_PATH_STAR_UP);
        RedModule.UnRegist(StringConfig.RED_POINT_PATH_RESONANCE);
    }

    protected override void WhenDestroyed()
    {
        if (Succeeded || !ZovFrameManager.isFrameManagerLoaded) return;
        pagesStarUp.DestroyPage();
        pagesResonance.DestroyPage();
    }

    public static void OfferStarFor(int heroId) =>
        Turn2Tips("WARNING", "tips_star_up_text", "jump to evolve", FrameEnum.HeroStarUpUI, [heroId]);

    public override void Init(object[] objects)
    {
        // Both pages must be prepared before SetView below, which leads to PageOn.
        pagesStarUp.InitPage();
        pagesResonance.InitPage();
        toggleStarUp.Changed += on => Turn(pagesStarUp, toggleIconStarUp, on);
        toggleResonance.Changed += OnResonanceTab;
        // While resonance is locked the tab refuses clicks, and ShowLockTip tells the player why.
        toggleResonance.SetCanClick(Resonance.IsOpenResonance);
        toggleResonance.SetCallBack(ShowLockTip);
        SetView(isStarUp: true);
        UpdateUI();
    }

    /// <summary>
    /// Turning a toggle on raises Changed, and the handler from Init shows the page. A toggle that
    /// is already on raises nothing, so the last two branches call the same code directly. The
    /// other icon is dimmed by hand, since its toggle may not change at all.
    /// </summary>
    public void SetView(bool isStarUp)
    {
        var tab = isStarUp ? toggleStarUp : toggleResonance;
        (isStarUp ? toggleIconResonance : toggleIconStarUp).Color = Unchosen;
        if (!tab.IsOn) tab.IsOn = true;
        else if (isStarUp) Turn(pagesStarUp, toggleIconStarUp, on: true);
        else OnResonanceTab(on: true);
    }

    public void UpdateUI()
    {
        RedModule.Announce(StringConfig.RED_POINT_PATH_RESONANCE);
        RedModule.Announce(StringConfig.RED_POINT_PATH_STAR_UP);
    }

    public int RedPointStarUp() => HeroStarUpModule.Instance.RedPoint() ? 1 : 0;

    public int RedPointResonance() => Resonance.RedPoint() ? 1 : 0;

    static Image TabIcon(Toggle tab, string name)
    {
        var icon = Skin.Icon(name, At.Spot(Anchor.Left, 76, 76, x: 60, y: 6));
        icon.Node.Parent = tab.Node;
        return icon;
    }

    /// <summary>
    /// PageOff comes before the node is switched off and PageOn after it is switched on, so both
    /// find the page active.
    /// </summary>
    static void Turn(HeroManagePage page, Image icon, bool on)
    {
        icon.Color = on ? Color.White : Unchosen;
        if (!on) page.PageOff();
        page.Node.Active = on;
        if (on) page.PageOn();
    }

    void OnResonanceTab(bool on)
    {
        // SetView can lead here although clicks on the locked tab are refused. The permission is
        // then stored through an upload and the red point announced again; the page is turned on
        // in either case.
        if (on && !Resonance.IsOpenResonance)
        {
            EventModule.Instance.InOneUpload(() => DataModule.SetCanOpenResonance(true),
                () => RedModule.Announce(StringConfig.RED_POINT_PATH_RESONANCE));
        }
        Turn(pagesResonance, toggleIconResonance, on);
    }

    static void ShowLockTip()
    {
        // The number of heroes matters only once MainLv is above UnlockLevel. With an UnlockLevel
        // of 40, a player at level 40 is still told the level, and one at 41 with no more than
        // CrystalSacrificeCount heroes is told that he has too few.
        string few = DataModule.HeroCount <= ResonanceModule.CrystalSacrificeCount ? "Resonance_number_less" : "";
        ShowTips("TIPS",
            DataModule.MainLv > Resonance.UnlockLevel ? few : ResonanceSlot.Words("Resonance_unlock_after{0}", Resonance.UnlockLevel));
    }
}
