namespace ZovGame;

/// <summary>A bullet from its start to its return to the pool: it flies, homes, ends, and launches what follows it.</summary>
public sealed partial class Bullet : Component
{
    /// <summary>A bullet stays this much longer than its follow-ups need to leave from it.</summary>
    const float Lingering = 1.5f;
    /// <summary>Twelve frames are 0.2 s, however the two were rounded.</summary>
    const double Slack = 1e-5;

    public Body rigid = null!;
    public BulletLauncher launcher = null!;
    public Node boxtrans = null!;
    public Animator? animator;
    public Node spritepoint = null!;

    bool dead = true;
    float lifetime;
    int leftcollision;
    float maxradius, maxangle;
    bool selfcontinue;
    BulletData bulletdata = null!;
    FireData firedata = null!;
    BattlefieldModule field = null!;
    /// <summary>The frame in which it ended, and the game time at which it goes back to the pool.</summary>
    (long Since, double Until)? dying;
    int sputterNum, sputterSkillId;
    float sputterField;

    public BulletStaticCarry StaticCarry { get; set; } = null!;
    public BulletDynamicCarry DynamicCarry { get; private set; }
    public int FireID => DynamicCarry.Firenode.fireID;
    public int BulletID { get; private set; }

    public bool Ended => dead;
    /// <summary>It has made its last hit, or met a wall.</summary>
    public bool Spent => leftcollision < 1;

    /// <summary>Tells a volley that began at this bullet that the bullet has since gone back to the pool.</summary>
    public int FlightsEnded { get; private set; }

    /// <summary>The way it flies; at rest, the way its node is turned.</summary>
    float TravelAngle =>
        AngleTools.GetAngle(rigid.Velocity == default && animator != null ? AngleTools.Direction(Node.Angle) : rigid.Velocity);

    protected override void EachFrame()
    {
        if (dead) return;
        lifetime -= Clock.Delta;
        if (lifetime <= 0 || Spent || field.BattleState == BattleState.normal) End();
        else if (maxradius > 0 && Clock.Delta > 0) UpdateFollow();
    }

    /// <summary>Late, so that its follow-ups have left; and without a routine, which every bullet would have to allocate.</summary>
    protected override void LateInFrame()
    {
        if (dying is var (since, until) && Clock.Frames > since && Clock.Game + Slack >= until) DeleteSelf();
    }

    protected override void WhenDisabled() => FlightsEnded++;

    public void LoadArmature(int bulletID)
    {
        animator = Node.Get<Animator>();
        if (BulletData.Get(bulletID).AnimControllerPath is { Length: > 0 } path)
            animator?.Motions = CacheModule.Instance.LoadResources<MotionSet>(path);
        spritepoint = Node.Find("spritepoint")!;
    }

    public void InitBullet(int bulletID, BulletStaticCarry staticCarry, BulletDynamicCarry dynamicCarry)
    {
        dead = false;
        BulletID = bulletID;
        StaticCarry = staticCarry;
        DynamicCarry = dynamicCarry;
        field = BattlefieldModule.Instance;
        firedata = FireData.Get(FireID);
        bulletdata = BulletData.Get(bulletID);
        lifetime = firedata.BulletLastTime;
        if (lifetime < 0) lifetime = Length(bulletdata.FlyAction);
        maxradius = (int)firedata.FollowRange;
        maxangle = firedata.FollowAngle;
        leftcollision = bulletdata.OnlyCollisionOnetime;
        animator?.Play(bulletdata.FlyAction);
        launcher.bulletparent = Node.Parent;
        AudioModule.Instance.Sound_BulletShow(bulletID);
    }

    public void SetShowUp(float up)
    {
        if (BulletID > 0 && !bulletdata.Ground) spritepoint.Position = new(0, up, 0);
    }

    /// <summary>Turns picture and collider to an angle in degrees.</summary>
    /// <param name="isRotate">Mirrors the picture, if the shot's target is an enemy.</param>
    public void SetQuaternion(float rotation, bool isRotate)
    {
        spritepoint.Angle = boxtrans.Angle = rotation;
        bool atEnemy = field.GetCreatureRuntime(StaticCarry.TargetIndex)?.baseInfo.ctype == CreatureType.enimy;
        if (atEnemy) spritepoint.Scale = new(isRotate ? -1 : 1, 1, 1);
    }

    public void SetSelfcontinue() => selfcontinue = true;

    public void SetSputterInfo(int num, float field, float speed, int sputSkillId)
    {
        Log.Debug($"{BulletID}  {num}");
        sputterNum = num;
        sputterField = field;
        sputterSkillId = sputSkillId;
    }

    /// <summary>Undoes all that a pattern may have done to it.</summary>
    internal void Reset()
    {
        dead = true;
        dying = null;
        selfcontinue = false;
        sputterNum = 0;
        rigid.Kind = BodyKind.Dynamic;
        rigid.Velocity = default;
        Node.Get<CircleMove>()?.Remove();
        Node.Angle = spritepoint.Angle = boxtrans.Angle = 0;
        Node.Scale = spritepoint.Scale = Vector3.One;
    }

    /// <summary>One turn towards the target, the sharper the nearer that is.</summary>
    void UpdateFollow()
    {
        if (field.GetCreatureRuntime(StaticCarry.TargetIndex) is not { runtimeState: RuntimeState.Active } runtime) return;
        if (StaticCarry.TargetTrans is not { ActiveInTree: true } target) return;
        var way = target.World.Translation - Node.World.Translation;
        float distance = way.Length();
        if (distance >= maxradius) return;
        float turn = maxangle * (maxradius - distance) / maxradius;
        float heading = AngleTools.CalculateNewAngle(AngleTools.GetAngle(rigid.Velocity), AngleTools.GetAngle(way), turn);
        rigid.Velocity = rigid.Velocity.Length() * AngleTools.Direction(heading);
        SetQuaternion(heading, isRotate: runtime.creature?.flipXtrans.Scale.X > 0);
    }

    /// <summary>It keeps its speed, and goes on hitting, for as long as its end is shown.</summary>
    void End()
    {
        dead = true;
        var own = DynamicCarry.Firenode;
        float delay = Length(bulletdata.HitAction);
        if (selfcontinue && lifetime > 0) delay = Lingering * MathF.Max(delay, Follow(own));
        else if (own.next.Count > 0)
        {
            foreach (var child in own.next) delay = MathF.Max(delay, Follow(child));
            delay *= Lingering;
        }
        dying = (Clock.Frames, Clock.Game + delay);
        animator?.Play(bulletdata.HitAction);
    }

    /// <summary>Starts a follow-up, and says how long it will wait.</summary>
    float Follow(FireNode next)
    {
        Run(Fire(next.fireID, StaticCarry, new(Collisions: 0, next, Node, TravelAngle, DynamicCarry.Generation + 1)));
        return FireData.Get(next.fireID).FireDelay;
    }

    IEnumerator<Wait> Fire(int fireID, BulletStaticCarry staticcarry, BulletDynamicCarry dynamiccarry)
    {
        var fire = FireData.Get(fireID);
        if (fire.BulletID < 1) yield break;
        yield return Wait.Seconds(fire.FireDelay);
        launcher.Launch(fireID, staticcarry, dynamiccarry);
    }

    void DeleteSelf()
    {
        dying = null;
        // Or it would keep the figures of this fight alive for as long as it sleeps.
        StaticCarry = null!;
        DynamicCarry = default;
        launcher.bulletparent = null;
        launcher.routine = null;
        BulletPool.Instance.Recycle(BulletID, Node);
    }

    float Length(string clip) => SkillTools.GetAnimatonTime(animator, clip);
}
