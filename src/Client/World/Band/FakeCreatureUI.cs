namespace ZovGame;

/// <summary>The tag at a figure's feet, with its level and what can be done with the hero, and the handle by which it is dragged.</summary>
[Template("Prefabs/ui/FakeCreatureUI")]
public sealed class FakeCreatureUI : Component
{
    const int Begins = 1, Ends = 2, Moves = 3;
    /// <summary>The tag is laid out in the pixels of the windows, of which a unit of the world has 385 at home.</summary>
    const float WindowPixel = 100 / 385f;
    /// <summary>A press that wanders less than this, in units of the world, only lifts the hero.</summary>
    const float Slack = 0.03f;
    /// <summary>The arena's camera stands so much further away.</summary>
    const float ArenaZoom = 1.2f;
    const float FadeSeconds = 0.12f;

    /// <summary>From a carried hero's feet to the hand: pointing at somebody's middle means their slot.</summary>
    static readonly Vector3 Grip = new(0, 0.28f, 0);

    public required Button TeamDownBtn, UpgradeBtn, StarUpBtn, LongPressBtn;
    public required Text LvText;
    public required Image EleImage, LvBG;
    public required Group Tag;

    RealHeroData? Rdata, atFirst;
    int id, iBirthIDX;
    bool bIsPressBtnHolding, wandered;
    TeamDrag drag = null!;
    Antics antics = null!;

    public FrameEnum frameState { get; private set; }

    Node StarUpHint => StarUpBtn.Node.Parent!;
    Node Element => EleImage.Node.Parent!;

    protected override Node Tree() => new("FakeCreatureUI", this, At.Centre(0, 0), new WorldCanvas { Layer = Layers.Top },
        new Node("Widgets", At.Centre(0, 0),
            LongPressBtn = Skin.Catcher(At.Centre(150, 230, 0, 95), Skin.Tick()),
            Tag = new Group().On(At.Centre(260, 110, 0, -27),
                LvBG = new Image { Sprite = Art.Kit("pill"), Catches = false }.On(At.Centre(136, 40)),
                LvText = Skin.Label("", 27, At.Centre(108, 40, 0, 1), Color.White),
                new Node("Element", At.Centre(46, 46, -76), EleImage = Skin.Picture(null, At.Fill())) { Active = false },
                UpgradeBtn = Badge("arrow_up", Lacquer.Cream, Beside(), new Beckon()),
                new Node("StarUp", Beside(), StarUpBtn = Badge("star", Lacquer.Plum, At.Fill(), new Beckon())),
                TeamDownBtn = Badge("minus", Lacquer.Coral, Beside())))
        { Scale = new(WindowPixel, WindowPixel, 1) });

    protected override void WhenCreated()
    {
        drag = GameController.Instance.Drag;
        antics = Node.GetAbove<Antics>()!;
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.GOLD, () =>
        {
            if (frameState == FrameEnum.HomeUI) OfferLevel();
        });
        this.Listen(NoticeEnum.HEROLV_CHANGED, () => SetBaseInfo(id));
        this.Listen(NoticeEnum.HERO_RESET, () => SetBaseInfo(id));
        this.Listen(NoticeEnum.UPDATE_RESONANCELEVEL, ShowLentLevel);
        this.Listen(NoticeEnum.REFRESH_RESONANCE_SPACE_UI, ShowLentLevel);
        this.Listen(NoticeEnum.HERO_STARUP, objects =>
        {
            if (objects is [int hero, ..] && hero == id) SetBaseInfo(id);
        });
    }

    protected override void EachFrame()
    {
        HandleWithLongPress(Moves);
        antics.Noticed = LongPressBtn.Hovered && drag.Settled;
        // While heroes change places, tags would pass over faces.
        Tag.Alpha = Math.Clamp(Tag.Alpha + (drag.Settled ? 1 : -1) * Clock.Frame / FadeSeconds, 0, 1);
    }

    protected override void WhenDisabled()
    {
        if (bIsPressBtnHolding) drag.Cancel();
        bIsPressBtnHolding = false;
    }

    /// <param name="Rda">The record of a rival, who is not in the player's document.</param>
    public void Init(int rid, int birthindex, RealHeroData? Rda)
    {
        id = rid;
        iBirthIDX = birthindex;
        Rdata = Rda;
        atFirst = Rda ?? DataModule.GetHeroData(rid);
        TeamDownBtn.Node.Active = UpgradeBtn.Node.Active = StarUpHint.Active = LongPressBtn.Node.Active = false;
        Element.Active = Rda != null;
        if (GameController.Instance.isArena) Tag.Node.Parent!.Scale = new(new Vector2(WindowPixel * ArenaZoom), 1);
        Tag.Alpha = drag.Settled ? 1 : 0;
        if (birthindex == 0 && Rda == null) MarkForGuide();
        SetBaseInfo(rid);
        TeamDownBtn.Clicked += () => PreBattleFrame.SendOff(place: birthindex, heroId: rid);
        UpgradeBtn.Clicked += OpenHero;
        StarUpBtn.Clicked += OfferStar;
        // At the press itself: a quick mouse has left the figure before any wait is over.
        LongPressBtn.Pushed += () => HandleWithLongPress(Begins);
        LongPressBtn.LetGo += () => HandleWithLongPress(Ends);
    }

    /// <summary>Whether the figure still looks like this hero. An id may have a new owner, and the ring on the floor shows the star.</summary>
    public bool IsOf(RealHeroData? hero) => hero != null && hero.id == id && hero.c == atFirst?.c && hero.s == atFirst.s;

    public void SetBaseInfo(int rid)
    {
        if ((Rdata ?? DataModule.GetHeroData(rid)) is not { } hero) return;
        ShowLevel(hero);
        EleImage.SetEleIcon(hero.ele());
        if (frameState == FrameEnum.HomeUI) SetHomeState();
    }

    public void SetHomeState()
    {
        frameState = FrameEnum.HomeUI;
        TeamDownBtn.Node.Active = false;
        Element.Active = false;
        LongPressBtn.Node.Active = false;
        int code = OfferLevel();
        StarUpHint.Active = code != 0 && HeroStarUpModule.Instance.CanStarUpBeforeBattleById(id);
        if (code == HeroModule.NeedsStar && !StorageModule.HasStruct(StorageKey.TopUpstar)) StorageModule.SaveInt(StorageKey.TopUpstar, 1);
        if (code == 0)
            AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_HERO_LEVELUP_HOME_TIP_SHOW, "FakeCreatureUI/SetHomeState");
    }

    public void SetPrebattleUIState()
    {
        frameState = FrameEnum.PreBattleFrame;
        TeamDownBtn.Node.Active = DataModule.HeroCount > GameController.Slots;
        UpgradeBtn.Node.Active = false;
        StarUpHint.Active = false;
        Element.Active = true;
        LongPressBtn.Node.Active = true;
    }

    public void HandleWithLongPress(int inputType)
    {
        switch (inputType)
        {
            case Begins: PickUp(); break;
            case Moves when bIsPressBtnHolding: Carry(); break;
            case Ends when bIsPressBtnHolding: PutDown(); break;
        }
    }

    static Area Beside() => At.Centre(48, 50, 80, 1);

    static Button Badge(string icon, Lacquer lacquer, Area at, Beckon? beckon = null) =>
        new Button().On(at, new Plate { Lacquer = lacquer, Radius = 24, Lip = 5, Shadow = false },
            Skin.Click(), new Pop(), beckon, Skin.Icon(icon, At.Inset(6, 4, 6, 9)));

    /// <summary>The guide measures in units of the world.</summary>
    void MarkForGuide() => _ = new Node("Guide", At.Centre(0.8f, 0.8f),
        new LogicTag { LogicID = GuideStep.Hero, iscamerapos = true })
    { Parent = UpgradeBtn.Node };

    int OfferLevel()
    {
        int code = HeroModule.Instance.CanLevelUp(id, LevelUpModule.Instance.Of(id) + 1);
        UpgradeBtn.Node.Active = code == 0;
        // The two badges share a place.
        if (code == 0) StarUpHint.Active = false;
        return code;
    }

    void OpenHero()
    {
        HeroDetailFrame.Show(id, "A");
        AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_HERO_LEVELUP_HOME_TIP_CLICK, "FakeCreatureUI/Init/UpgradeBtn/onClick");
    }

    void OfferStar() => HeroManageUI.OfferStarFor(id);

    void PickUp()
    {
        bIsPressBtnHolding = true;
        wandered = false;
        drag.UpdateHeroPosList();
        antics.PickUp();
    }

    void Carry()
    {
        if (drag.ReturnDragablePoint(iBirthIDX) is not { } holder || Stage.Camera is not { } camera) return;
        var hand = camera.World(Stage.Pointer.Position);
        wandered |= Vector3.Distance(hand, camera.World(Stage.Pointer.Start)) > Slack;
        if (!wandered) return;
        holder.WorldPosition = hand - Grip;
        drag.FakeCheckAndSwitchPos(hand - Grip, iBirthIDX);
    }

    void PutDown()
    {
        Carry();
        bIsPressBtnHolding = false;
        antics.LetGo();
        drag.FakeCheckAndSwitchPos(TeamDrag.Dropped, iBirthIDX);
    }

    void ShowLentLevel()
    {
        if ((Rdata ?? DataModule.GetHeroData(id)) is { } hero) ShowLevel(hero);
    }

    void ShowLevel(RealHeroData hero)
    {
        LvText.Value = string.Format(LocalModule.Local("LV {0}"), hero.l);
        LvText.Color = hero.isResonance ? ResonanceModule.Instance.ColorLv : Color.White;
    }
}
