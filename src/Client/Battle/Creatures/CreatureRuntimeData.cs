namespace ZovGame;

/// <summary>Enemies of a wave that has not entered yet are <see cref="Preload"/>.</summary>
public enum RuntimeState { Preload, Active, Dead }

/// <summary>How far another creature is: from one's own middle to the edge of its circle.</summary>
public record struct OtherDistance(int index, float distance, CreatureType type, float point = 0);

/// <summary>A hero or an enemy as the rules of a fight know it. Its damage, buffs and skills stand in the files beside this one.</summary>
public sealed partial class CreatureRuntimeData : IAppControl
{
    const float Stale = float.NaN;

    /// <summary>Its place in the battlefield's list.</summary>
    public readonly int index;
    public readonly BaseInfo baseInfo;
    public readonly CreatureData Row;
    /// <summary>Everybody in play, itself too, the nearest first.</summary>
    public readonly List<OtherDistance> OtherDistanceList = [];
    public Creature? creature;
    public bool InView;
    /// <summary>Seconds for which it chooses no skill.</summary>
    public float BusyTime;
    public RuntimeState runtimeState;
    /// <summary>An enemy's place in its wave.</summary>
    public int Pass;
    /// <summary>The area in which an enemy enters.</summary>
    public int BirthIndex;
    public Vector3 BirthPos;

    readonly BattlefieldModule battle = BattlefieldModule.Instance;
    readonly float[] cachedfloats = new float[(int)FType.MAX], cachedProducts = new float[(int)FType.MAX];
    /// <summary>The share of level and equipment, which no buff changes.</summary>
    readonly float[] provided = new float[(int)FType.MAX];
    readonly List<int>?[] cachedIds = new List<int>?[(int)FType.MAX];
    float _hp;

    public bool IsHero => baseInfo.ctype == CreatureType.partner;
    public float MaxHP => GetFightValue(FType.MAXHP) * (GetFightValue(FType.HP_P) + 1);
    /// <summary>Bullets can push it back.</summary>
    public bool Repel => Row.Repel;
    public float Circle => creature?.GetCircle() ?? 0;

    public float Hp
    {
        get => _hp = Possible(_hp);
        set
        {
            bool lived = _hp > 0;
            _hp = Possible(value);
            if (lived && _hp == 0 && (IsHero || !IsGoldChallenge)) Die();
        }
    }

    public Vector2 Pos
    {
        get => creature?.Node.World.Translation ?? default;
        set => creature!.Node.WorldPosition = new(value, 0);
    }

    /// <summary>There the enemy never falls, and its blows grow by the second.</summary>
    static bool IsGoldChallenge => GameController.Instance is { Invicible: true, InvicibleChange: false };

    /// <summary>The arena's rivals are heroes too, with all that equipment grants.</summary>
    bool WearsEquipment => IsHero || GameController.Instance.isArena;

    /// <param name="birthIndex">A hero's slot in the line-up.</param>
    public CreatureRuntimeData(int index, CreatureType ctype, int creatureID, int physiqueID, int lv, int star, int birthIndex = 0)
    {
        this.index = index;
        baseInfo = new()
        {
            creatureID = creatureID,
            ctype = ctype,
            physiqueIDIndex = physiqueID,
            Lv = lv,
            star = star,
            birthIndex = birthIndex,
        };
        Row = CreatureData.Get(creatureID);
        Array.Fill(cachedfloats, Stale);
        Array.Fill(cachedProducts, Stale);
        Array.Fill(provided, Stale);
        Hp = MaxHP;
        SetSkill(creatureID);
        OnTimeScale(AppControlModule.Instance.ScaleTimeNum);
    }

    /// <summary>What level, equipment and buffs give together. It is kept until a buff changes it.</summary>
    public float GetFightValue(FType ftype)
    {
        ref float kept = ref cachedfloats[(int)ftype];
        if (!float.IsNaN(kept)) return kept;
        ref float own = ref provided[(int)ftype];
        if (float.IsNaN(own)) own = FightValueModule.Instance.CalculateValue(baseInfo, ftype);
        return kept = own + Sum(stablebuffdict, ftype) + Sum(runningbuffdict, ftype);
    }

    public float GetFightPercent(FType uptype, FType downtype) => GetFightValue(uptype) - GetFightValue(downtype);

    /// <summary>The share that is left after all reductions of one kind: two of a fifth leave 0.64.</summary>
    public float GetFightValueXXX(FType ftype)
    {
        ref float kept = ref cachedProducts[(int)ftype];
        if (!float.IsNaN(kept)) return kept;
        float left = 1;
        foreach (float reduction in FightValueModule.Instance.GetAttribValueList(baseInfo, ftype)) left *= 1 - reduction;
        return kept = Reduce(Reduce(left, stablebuffdict, ftype), runningbuffdict, ftype);
    }

    public void Regist(Creature figure)
    {
        creature = figure;
        AppControlModule.Instance.Add(this);
    }

    public void UnRegist(Creature? figure)
    {
        if (creature == figure) creature = null;
        AppControlModule.Instance.Remove(this);
    }

    public void Idle() => creature?.Idle();

    public void MoveTo(Vector3 pos) => creature?.MoveTo(pos);

    public void FaceToward(int other)
    {
        if (other != index) creature?.SetFaceToward(other);
    }

    public CreatureType GetHostileType() => IsHero ? CreatureType.enimy : CreatureType.partner;

    float Possible(float hp) => Math.Max(Math.Min(hp, MaxHP), 0);

    void Die()
    {
        runtimeState = RuntimeState.Dead;
        creature?.Die();
        NoticeTool.Broadcast(IsHero ? NoticeEnum.HERO_DEAD : NoticeEnum.ENIMY_DEAD, index);
    }

    /// <summary>The buffs or skills of one kind that equipment grants. The list is shared.</summary>
    List<int> Granted(FType ftype) => cachedIds[(int)ftype] ??= FightValueModule.Instance.GetAttribIDList(baseInfo, ftype);
}
