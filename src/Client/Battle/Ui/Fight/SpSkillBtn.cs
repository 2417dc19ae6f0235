namespace ZovGame;

/// <summary>A hero's card in a fight: his health and energy, and the key that lets his special go.</summary>
[Template(Path)]
public sealed class SpSkillBtn : Component
{
    public const string Path = "Prefabs/ui/SpSkillBtn";

    const float Width = 192, TestsApart = 0.33f, BarsApart = 1, GuideAfter = 0.8f, Lift = 16, SignAbove = 34;
    /// <summary>The share of its way to a new value that a bar makes in a frame.</summary>
    const float BarSpeed = 0.12f;
    const int HighestStar = 10;

    static readonly MotionSet Motions = new("normal",
        new Clip("normal", 0, static (card, _) => card.Get<SpSkillBtn>()!.Raise(0)),
        new Clip("up", 0.3f, static (card, share) => card.Get<SpSkillBtn>()!.Spring(share)),
        new Clip("bob", 0.9f, static (card, share) => card.Get<SpSkillBtn>()!.Raise(1 + 0.3f * MathF.Sin(share * MathF.Tau)), loop: true))
    {
        Triggers = { ["normal"] = "normal", ["up"] = "up" },
        Then = { ["up"] = "bob" },
    };

    public required Animator Animator;
    public required Particles Particle;
    public required Button Button;
    public required Slider HpBar, EnergyBar;
    public required Text Name;
    public required Image IconImg, BGImg, Mask;
    public required Node Halo, Ready;
    /// <summary>The card with the sign on its upper edge: all of it takes taps, and the guide lights it.</summary>
    public required Image Whole;

    SkillRuntimeData? _spSkillRuntime;
    CreatureRuntimeData? data;
    double checkSpCanUseTime, checkSpRefreshTime;
    float health = 1, energy;
    bool pause;

    public SpSkillBtnState state { get; private set; }

    static LogicModule Guide => LogicModule.Instance;

    protected override Node Tree() => new(nameof(SpSkillBtn), this, At.Left(Width), Animator = new() { Motions = Motions, Real = true },
        Halo = Skin.Glow(At.Spot(Anchor.Top, 420, 480, y: -110), Lacquer.Sun.Face).Node,
        Button = Skin.Catcher(At.Top(Card.Place(Width).SizeDelta.Y), Skin.Click(),
            Whole = new Image().On(At.Inset(top: -SignAbove)),
            Card.Body(Width, BGImg = Card.Layer(), Card.Bust(IconImg = Card.Portrait()),
                Mask = Slot.Part(At.Centre(Card.Width, Card.Height)),
                Name = Skin.Title("", 32, At.Bottom(40, 10, 12))),
            Particle = Sparks().On(At.Spot(Anchor.Bottom, 0, 0, y: 60), new ParticleImage { Sprite = Art.Prop("spark") }),
            Ready = new(nameof(Ready), At.Top(54, -SignAbove, 10), new Plate { Lacquer = Lacquer.Sun, Lip = 6, Shadow = false, Catches = false },
                Skin.OnLacquer("ui_battle_ready", 32, Lacquer.Sun).On(At.Inset(8, 0, 8, 6)))),
        HpBar = Skin.Bar(Lacquer.Leaf, At.Bottom(24, 32, 4)),
        EnergyBar = Skin.Bar(Lacquer.Sky, At.Bottom(18, 0, 4)));

    protected override void EachFrame()
    {
        if (state == SpSkillBtnState.dead || data == null || _spSkillRuntime == null) return;
        if (Clock.Game - checkSpCanUseTime >= TestsApart) Test(data, _spSkillRuntime);
        Approach(HpBar, health);
        Approach(EnergyBar, energy);
    }

    /// <param name="index">The hero's battle index.</param>
    public void Init(int index)
    {
        data = BattlefieldModule.Instance.GetCreatureRuntime(index);
        if (data == null) return;
        _spSkillRuntime = data.GetSpSkill();
        var row = CreatureData.Get(data.baseInfo.creatureID);
        Name.Value = row.Name;
        IconImg.Sprite = SpriteResMgr.Instance.GetSprite(row.BigIconPath);
        IconImg.TakeNativeSize();
        Mask.SetPicture($"Images/PreBattleFrame/battle_herocard_mask_{(data.baseInfo.star == HighestStar ? 0 : 1)}");
        BGImg.Sprite = SpriteResMgr.Instance.GetSprite(UITools.BattleHeroCardPath(data.baseInfo.star));
        HpBar.Value = 1;
        // The grey and the room for the sparks are fetched now, not in the middle of the fight.
        Particle.Emit(0);
        CacheModule.Instance.LoadResources<Look>(ColorTools.GrayMaterial);
        // Counted from the fight's start and not the stage's, so that a guide's pause comes at the same moment each time.
        checkSpCanUseTime = Clock.Game - TestsApart;
        checkSpRefreshTime = Clock.Game - BarsApart;
        Button.Clicked += Use;
        Enter(SpSkillBtnState.normal);
    }

    static Particles Sparks() => new()
    {
        Most = 12,
        Rate = 9,
        Life = (0.7f, 1.1f),
        Speed = (140, 240),
        Heading = 90,
        Field = new(Width, 80),
        Size = (22, 40),
        Growth = Eases.Hump,
        Colors = [Color.White, Lacquer.Sun.Light],
    };

    static void Approach(Slider bar, float value)
    {
        if (Math.Abs(bar.Value - value) > 0.001f) bar.Value = float.Lerp(bar.Value, value, BarSpeed);
    }

    void Spring(float share)
    {
        float sprung = Eases.OutBack(share);
        Raise(sprung + 1.2f * Eases.Hump(share));
        Ready.Scale = new(sprung, sprung, 1);
    }

    void Raise(float share) => Button.Node.Area!.Anchored = new(0, Lift * share);

    void Test(CreatureRuntimeData hero, SkillRuntimeData special)
    {
        checkSpCanUseTime = Clock.Game;
        if (hero.runtimeState != RuntimeState.Active)
        {
            Enter(SpSkillBtnState.dead);
            return;
        }
        float charge = special.curEnergy / special.NeedEnergy;
        var wanted = charge >= 1 ? SpSkillBtnState.canuse : SpSkillBtnState.normal;
        bool changes = wanted != state;
        if (changes) Enter(wanted);
        // A card that calls out "ready" over a bar that is not full would contradict itself.
        if (!changes && Clock.Game - checkSpRefreshTime < BarsApart) return;
        checkSpRefreshTime = Clock.Game;
        health = hero.Hp / hero.MaxHP;
        energy = Math.Min(charge, 1);
    }

    void Enter(SpSkillBtnState next)
    {
        state = next;
        bool ready = next == SpSkillBtnState.canuse;
        Animator.Trigger(ready ? "up" : "normal");
        Halo.Active = Ready.Active = ready;
        if (ready) Particle.Play();
        else Particle.Stop();
        if (next == SpSkillBtnState.dead)
        {
            HpBar.Node.Active = EnergyBar.Node.Active = false;
            ColorTools.SetGray(Node, true);
        }
        if (!ready) return;
        if (!ConfigInGame.AutoSpSkill) AudioModule.Instance.Sound_Custom("skill_ready");
        if (Guide.IsPrepared(GuideStep.SpecialReady)) After(GuideAfter, WaitForGuide, real: true);
    }

    void WaitForGuide()
    {
        if (pause || !Guide.IsPrepared(GuideStep.SpecialReady) || BattlefieldModule.Instance.Decided) return;
        // Between two waves the lesson would stand under the warning, and have nobody to hit.
        if (ZovFrameManager.Instance!.HaveFrame(FrameEnum.WarningFrame))
        {
            After(GuideAfter, WaitForGuide, real: true);
            return;
        }
        // Whoever has been quicker than the guide is not told to tap a card that is spent.
        if (state != SpSkillBtnState.canuse) return;
        pause = true;
        Whole.Marked(GuideStep.SpecialUsed);
        AppControlModule.Instance.PauseAll(true);
        Guide.Active(GuideStep.SpecialReady);
    }

    /// <summary>A tap before the energy is full waits until it is.</summary>
    void Use()
    {
        _spSkillRuntime?.use = true;
        if (StorageModule.LoadInt(StorageKey.FirstClickSpBtn) != 0) return;
        StorageModule.SaveInt(StorageKey.FirstClickSpBtn, 1);
        NoticeTool.Broadcast(NoticeEnum.SHOWAUTO);
    }

    public enum SpSkillBtnState { normal, canuse, dead }
}
