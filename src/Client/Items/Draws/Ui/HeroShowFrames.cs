namespace ZovGame;

/// <summary>Introduces a hero whom the player never had before.</summary>
[Template("Prefabs/ui/HeroNewShowFrame")]
public sealed class HeroNewShowFrame : Popup
{
    const string Turns = "newHeroShow";
    const float EffectDelay = 0.5f;

    public required Button OkBtn;
    public required Node effect;

    protected override Node Tree() => Frame("ui_draw_new", 1400,
        OkBtn = Skin.Key("ui_continue", Lacquer.Sun, At.Spot(Anchor.Bottom, 480, 130, y: 110), size: 52),
        effect = new("effect", At.Fill(), Skin.Film("confetti", At.Spot(Anchor.Top, 1300, 1300, y: -300))) { Active = false });

    protected override void WhenEnabled() => LogicModule.Instance.Active(GuideStep.NewHeroShown);

    protected override void WhenDisabled()
    {
        if (!RootModule.restartflag) LogicModule.Instance.Active(GuideStep.NewHeroClosed);
    }

    /// <summary>Several new heroes come one after the other.</summary>
    public static void Queue(int creature, int star) => FrameAnimModule.Instance.AddStruct(Turns, new(FrameAniType.Out, AnimStage.End),
        new FrameAct(Turns, FrameEnum.HeroNewShowFrame, FrameAniType.In, 0, [creature, star]));

    public override void Init(object[] objects)
    {
        OkBtn.Clicked += Hide;
        After(EffectDelay, real: true, action: () =>
        {
            effect.Active = true;
            AudioModule.Instance.Sound_Custom("ui_reward");
        });
    }
}

/// <summary>A look at a hero who is on offer or has just been drawn.</summary>
[Template("Prefabs/ui/HeroBuyShowFrame")]
public sealed class HeroBuyShowFrame : Popup
{
    public required Button OkBtn;

    protected override Node Tree() => Frame("ui_draw_heroes", 1400,
        OkBtn = Skin.Key("OK", Lacquer.Sun, At.Spot(Anchor.Bottom, 480, 130, y: 110), size: 52));

    public static void Show(int creature, int level, int star) => ShowFrame(FrameEnum.HeroBuyShowFrame, [creature, level, star]);

    public override void Init(object[] objects)
    {
        OkBtn.Clicked += Hide;
    }
}
