namespace ZovGame;

/// <summary>Introduces a hero whom the player never had before.</summary>
[Template("Prefabs/ui/HeroNewShowFrame")]
public sealed class HeroNewShowFrame : ZovFrame
{
    public const string Turns = "newHeroShow";
    const float EffectDelay = 0.5f, PlinthScale = 0.84f, PlinthDrop = 48;

    public required Button OkBtn;
    public required HeroDetailUI detailPart;
    public required Node effect;

    protected override Node Tree()
    {
        detailPart = HeroDetailUI.Make(top: 124, OkBtn = Skin.Key("ui_continue", Lacquer.Sun, At.Centre(520, 132), size: 54));
        // The ribbon pushes the words down, and the hero needs room to leap below them.
        detailPart.IconImg.Node.Scale = new(PlinthScale, PlinthScale, 1);
        detailPart.IconImg.Node.Area!.Anchored -= new Vector2(0, PlinthDrop);
        // With the plinth, so that it flies behind the words.
        effect = new("effect", At.Fill(), Celebration.Confetti(At.Centre(0, 0, y: -380)))
        { Active = false, Parent = detailPart.IconImg.Node };
        return new(nameof(HeroNewShowFrame), this, At.Fill(), new Image(), FrameClips.Panel(detailPart,
            Skin.Ribbon("coral", At.Spot(Anchor.Top, 620, 100, y: -68), new Pop { Delay = 0.15f },
                Skin.Title("ui_draw_new", 60, At.Inset(70, 0, 70, 6)))));
    }

    protected override void WhenEnabled() => LogicModule.Instance.Active(GuideStep.NewHeroShown);

    protected override void WhenDisabled() => LogicModule.Instance.Active(GuideStep.NewHeroClosed);

    /// <summary>Several new heroes come one after the other.</summary>
    public static void Queue(int creature, int star) => FrameAnimModule.Instance.AddStruct(Turns, new(FrameAniType.Out, AnimStage.End),
        new FrameAct(Turns, FrameEnum.HeroNewShowFrame, FrameAniType.In, 0, [creature, star]));

    public override void Init(object[] objects)
    {
        detailPart.Init(new RealHeroData { c = (int)objects[1], level = 1, s = (int)objects[2] }, isCollect: false);
        detailPart.EquipInit(real: true, canclick: false, lv: 0);
        detailPart.ShowCE();
        OkBtn.Clicked += Hide;
        After(EffectDelay, Cheer, real: true);
    }

    void Cheer()
    {
        effect.Active = true;
        foreach (var confetti in effect.AllBelow<Particles>()) confetti.Emit(8);
        detailPart.IconImg.Ring();
        AudioModule.Instance.Sound_Custom("hero_new");
    }
}

/// <summary>A look at a hero who is on offer or has just been drawn.</summary>
[Template("Prefabs/ui/HeroBuyShowFrame")]
public sealed class HeroBuyShowFrame : ZovFrame
{
    public required Button OkBtn;
    public required HeroDetailUI detailPart;

    protected override Node Tree() => new(nameof(HeroBuyShowFrame), this, At.Fill(), new Image(), FrameClips.Panel(
        detailPart = HeroDetailUI.Make(keys: OkBtn = Skin.Key("ui_back", Lacquer.Sky, At.Centre(520, 132), size: 54))));

    /// <summary>Under the new heroes' tag, so that no introduction covers it.</summary>
    public static void Show(int creature, int level, int star) => FrameAnimModule.Instance.AddStruct(HeroNewShowFrame.Turns, null,
        new FrameAct(HeroNewShowFrame.Turns, FrameEnum.HeroBuyShowFrame, FrameAniType.In, objects: [creature, level, star]));

    public override void Init(object[] objects)
    {
        detailPart.Init(new RealHeroData { c = (int)objects[1], level = (int)objects[2], s = (int)objects[3] }, isCollect: false);
        detailPart.EquipInit(real: false, canclick: true, lv: 0);
        detailPart.ShowCE();
        OkBtn.Clicked += Hide;
    }
}
