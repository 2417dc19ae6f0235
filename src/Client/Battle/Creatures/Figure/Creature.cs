namespace ZovGame;

/// <summary>
/// The figure of a creature in a fight: it walks, turns and falls. What it shows and how it shoots stand in the files beside this one.
/// </summary>
public sealed partial class Creature : Component
{
    public const string NAME_idle = "idle", NAME_idle2 = "idle_2", NAME_run = "run", NAME_run2 = "run_2", NAME_attack = "attack";
    public const string NAME_LayerRole = Layers.Role;

    /// <summary>Old Bramble has roots, and never turns.</summary>
    const int RootedBoss = 6201;
    /// <summary>Nearer to its target than this, it pushes with that share of its force.</summary>
    const float BrakeDistance = 0.6f, BrakeShare = 0.8f;
    const float BlendSeconds = 0.07f;
    /// <summary>Two real seconds, in frames: its volleys end with it, and a stall must not change a fight.</summary>
    const int LiesFrames = 120;
    const string FightArea = "activeroom";

    public int index;
    /// <summary>Where it walks to; the origin stands for nowhere.</summary>
    public Vector3 TargetPos;
    public BulletLauncher launcher = null!;
    public Node frontpoint = null!, backpoint = null!, toppoint = null!, bottompoint = null!, uipoint = null!;
    public Node flipXtrans = null!, box = null!, shadowpoint = null!;
    public FigureView bodyrenderer = null!;
    public Animator creatureAnimator = null!;
    public CreatureTopbar topbar = null!;
    public Node? RepulsionObj;
    public int themeID = -1;
    /// <summary>It has taken its second body, for the rest of the fight.</summary>
    public bool changeBody;

    CreatureRuntimeData? runtime;
    Circle? boxCollider2d;
    Node aim = null!;
    Body rigid = null!;
    Poise poise = null!;
    bool isQuit;

    string IdleMotion => changeBody ? NAME_idle2 : NAME_idle;
    string RunMotion => changeBody ? NAME_run2 : NAME_run;

    protected override void EachFrame()
    {
        CountDisplaysDown();
        if (TargetPos != Vector3.Zero) Walk();
    }

    protected override void WhenLeft(Collider other)
    {
        bool leftArea = other.Node.Name == FightArea || other.Node.Name.StartsWith(FightArea + "_", StringComparison.Ordinal);
        if (!leftArea || BattlefieldModule.Instance.BattleState != BattleState.fighting) return;
        if (runtime is { IsHero: false, runtimeState: RuntimeState.Active }) runtime.Hp = 0;
    }

    protected override void WhenApp(AppChange change) => isQuit |= change == AppChange.Quits;

    protected override void WhenDisabled()
    {
        if (isQuit) return;
        runtime?.UnRegist(this);
        launcher.routine?.Stop();
        if (_skillRoutine != null) OnScalingCompleted();
    }

    /// <summary>Bullets in the pool still know their last target, and would keep its whole fight in memory.</summary>
    protected override void WhenDestroyed() => runtime = null;

    public static Node CreateCreature(Node parent, int index)
    {
        var row = BattlefieldModule.Instance.creatures[index].Row;
        var figure = ObjTools.CreateFromTemplate(parent, row.PrefabPath)
            ?? throw new InvalidOperationException($"Creature {row.ID} has no figure.");
        FigureBodies.Fit(figure);
        figure.Add(new Creature { launcher = figure.GetBelow<BulletLauncher>()! }).Init(index);
        return figure;
    }

    public void Init(int index)
    {
        this.index = index;
        runtime = BattlefieldModule.Instance.creatures[index];
        FindNodes();
        poise = Node.Add(new Poise { View = bodyrenderer });
        runtime.Regist(this);
        runtime.LoadEquipStableBuff();
        runtime.BirthPos = Node.WorldPosition;
        OpenRepulsion(!runtime.IsHero);
        launcher.bulletparent = Node.Parent!;

        string barPath = runtime.IsHero ? CreatureTopbar.HeroPath : CreatureTopbar.EnemyPath;
        topbar = ObjTools.CreateFromTemplate(uipoint, barPath)!.Get<CreatureTopbar>()!;
        topbar.Node.WorldPosition = Node.WorldPosition;
        topbar.Name = "";
        topbar.HpMax = runtime.MaxHP;
        AddNewDisplay(runtime.Row.BornDisplayID, Endless);
        if (runtime.IsHero) poise.Ring = ObjTools.CreateFromTemplate(bottompoint.Parent, UITools.StarBottomCircle(runtime.baseInfo.star));
        else Meet();
        rigid.Kind = runtime.Row.IsDynamic ? BodyKind.Dynamic : BodyKind.Static;
        Elbowroom.Instance.Add(runtime, flipXtrans.Parent!, height: toppoint.Position.Y);
    }

    public CreatureRuntimeData? GetCurRuntimeData() => runtime;

    public RuntimeState GetCurState() => runtime?.runtimeState ?? RuntimeState.Dead;

    public float GetCircle() => boxCollider2d?.Radius ?? 0;

    public bool isBoss() => runtime?.baseInfo.creatureID == RootedBoss;

    public void MoveTo(Vector3 pos)
    {
        ChangeBodyAnim(RunMotion);
        TargetPos = pos;
    }

    public void Move(Vector2 dir)
    {
        ChangeBodyAnim(RunMotion);
        Node.WorldPosition += new Vector3(dir, 0);
        Face(dir.X);
    }

    public void Idle()
    {
        ChangeBodyAnim(IdleMotion);
        TargetPos = Vector3.Zero;
    }

    public void SetFaceToward(int index) => Face(BattlefieldModule.Instance.creatures[index].Pos.X - Node.WorldPosition.X);

    public void AddForce(Vector2 force) => rigid.AddForce(force * TimeTools.TimeUnit);

    /// <summary>The motion that a display asks for goes before any other.</summary>
    public void ChangeBodyAnim(string name)
    {
        string motion = InOwnBody(curAnim ?? name);
        if (creatureAnimator.State == motion) return;
        bodyrenderer.CrossFade(BlendSeconds);
        creatureAnimator.Play(motion);
    }

    public void OpenRepulsion(bool v)
    {
        if (v) RepulsionObj ??= ObjTools.CreateFromTemplate(Node, Repulsion.Path);
        RepulsionObj?.Active = v;
    }

    /// <summary>A monster without an element of its own is painted in the one with which it fights.</summary>
    public void SetTheme(int themeID)
    {
        this.themeID = themeID;
        if (runtime?.Row.Element.Value != 0) return;
        if (Stage.Assets.Peek<MotionSet>($"{Cast.MotionSets}{Node.Name}{runtime.GetElement()}") is { } dyed) creatureAnimator.Motions = dyed;
    }

    public void SetBulletForward()
    {
        launcher.Node.Parent = aim;
        launcher.Node.Position = FigureBodies.Muzzle;
    }

    /// <summary>Takes the second body, if it has one: equipment can leave a buff of that skill on whoever it hits.</summary>
    public void Transform()
    {
        if (changeBody || creatureAnimator.Motions?.Find(NAME_idle2) == null) return;
        changeBody = true;
        poise.Appear();
        ChangeBodyAnim(IdleMotion);
    }

    public void Die()
    {
        TargetPos = Vector3.Zero;
        isInBigSkillStep1 = isInBigSkillStep2 = false;
        bodyrenderer.Node.Layer = Layers.Creature;
        ClearAllPoint();
        // The fallen lie behind everybody; what their death throws up stays in front.
        LayDown(Node);
        AddNewDisplay(runtime!.Row.DieDisplayID, Endless);
        poise.Fall(bursts: !runtime.Row.isHero);
        topbar.Hp = 0;
        box.Active = false;
        fire_routine?.Stop();
        Run(TimeTools.DelayFrameCallback(LiesFrames, () => topbar.Node.Active = Node.Active = false));
    }

    void FindNodes()
    {
        bodyrenderer = Node.Find("body")!.Get<FigureView>()!;
        shadowpoint = Node.Find("shadow")!;
        frontpoint = Node.Find("frontpoint")!;
        backpoint = Node.Find("backpoint")!;
        toppoint = Node.Find("toppoint")!;
        bottompoint = Node.Find("bottompoint")!;
        uipoint = Node.Find("uipoint")!;
        flipXtrans = Node.Find("flipX")!;
        aim = Node.Find("aim")!;
        box = Node.Find("box")!;
        boxCollider2d = box.Get<Circle>();
        creatureAnimator = Node.Get<Animator>()!;
        rigid = Node.Get<Body>()!;
    }

    /// <summary>Figures are drawn looking to the right, but an enemy comes in looking at the heroes.</summary>
    void Meet()
    {
        flipXtrans.Scale = aim.Scale = new(-1, 1, 0);
        poise.Appear();
    }

    void Walk()
    {
        var way = (TargetPos - Node.WorldPosition).AsVector2();
        float distance = way.Length();
        if (distance == 0) return;
        rigid.AddForce(way / distance * Clock.Delta * ConfigInGame.moveSpeed * (distance <= BrakeDistance ? BrakeShare : 1));
        Face(way.X);
    }

    void LayDown(Node part)
    {
        if (part == uipoint) return;
        part.Get<Visual>()?.Layer = Layers.Ground;
        for (int i = 0; i < part.Children.Count; i++) LayDown(part.Children[i]);
    }

    void Face(float x)
    {
        float side = x > 0 ? 1 : -1;
        if (flipXtrans.Scale.X != side && !isBoss()) flipXtrans.Scale = aim.Scale = new(side, 1, 0);
    }

    /// <summary>The second body has every motion of the first, with "_2" behind its name.</summary>
    string InOwnBody(string motion)
    {
        if (!changeBody) return motion;
        foreach (var clip in creatureAnimator.Motions!.States)
            if (clip.Name.StartsWith(motion, StringComparison.Ordinal) && clip.Name.AsSpan(motion.Length) is Cast.SecondBody)
                return clip.Name;
        return motion;
    }
}

/// <summary>Marks a figure that only stands in a window.</summary>
public sealed class CreatureForUI : Component;
