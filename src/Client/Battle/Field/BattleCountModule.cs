namespace ZovGame;

/// <summary>One change of a creature's health: the payload of <see cref="NoticeEnum.HURT"/>.</summary>
public sealed class HurtData
{
    /// <summary>A buff may have no giver.</summary>
    public BaseInfo? from;
    public required BaseInfo to;
    public int skillid;
    /// <summary>-1 for a bullet.</summary>
    public int buffid;
    /// <summary>The health that was lost; negative for healing.</summary>
    public float damage;
    /// <summary>Game time.</summary>
    public float time;
    public bool dead;
    /// <summary>What a bullet asked of an enemy, however little it had left; otherwise 0.</summary>
    public float curDamage;
}

/// <summary>Records every change of health in a fight, and sums them up for each hero afterwards.</summary>
public sealed class BattleCountModule : Module<BattleCountModule>
{
    public float startTime;
    public List<HurtData> hurtlist = [], deaddata = [];
    /// <summary>When each wave was beaten.</summary>
    public List<float> groupfinishlist = [];

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.HURT, objects => Record((HurtData)objects[0]));
        this.Listen(NoticeEnum.GROUPFINISH, objects => groupfinishlist.Add((float)objects[0]));
    }

    public static void WaveBeaten(float time) => NoticeTool.Broadcast(NoticeEnum.GROUPFINISH, time);

    public void BattleStartInit()
    {
        startTime = (float)Clock.Game;
        hurtlist = [];
        deaddata = [];
        groupfinishlist = [];
    }

    /// <summary>The wave that was being fought at a time.</summary>
    public int getdamageAtGroup(float time) => groupfinishlist.TakeWhile(beaten => beaten <= time).Count();

    public Dictionary<string, HeroCountData> AllPartnerData()
    {
        Dictionary<string, HeroCountData> heroes = [];
        foreach (var hurt in hurtlist)
        {
            Count(hurt.from, hurt, cause: true);
            Count(hurt.to, hurt, cause: false);
        }
        return heroes;

        void Count(BaseInfo? who, HurtData hurt, bool cause)
        {
            if (who is not { ctype: CreatureType.partner }) return;
            string key = HeroCountData.KeyOf(who);
            if (!heroes.TryGetValue(key, out var hero)) heroes[key] = hero = new() { herocountid = key, cid = who.creatureID };
            hero.AddDamageData(cause, getdamageAtGroup(hurt.time), hurt.damage, hurt.curDamage);
        }
    }

    /// <summary>The most that any hero dealt, took and healed: the full lengths of the result's bars.</summary>
    public float[] EachMax(Dictionary<string, HeroCountData> heroes)
    {
        return [Most(hero => hero.WholeCause()), Most(hero => hero.WholeGet()), Most(hero => hero.WholeHeal())];

        float Most(Func<HeroCountData, float> figure) => heroes.Values.Select(figure).Append(0).Max();
    }

    void Record(HurtData hurt)
    {
        hurtlist.Add(hurt);
        if (hurt.dead) deaddata.Add(hurt);
    }
}
