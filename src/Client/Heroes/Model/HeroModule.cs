namespace ZovGame;

/// <summary>The rules of the player's heroes.</summary>
public sealed partial class HeroModule : Module<HeroModule>
{
    public const int NeedsStar = -201, NeedsGold = -202, NoSuchHero = -203, AtTheTop = -204, NeedsDust = -205, Resonates = -206;

    readonly HashSet<int> hsCreatureSets = [];
    int upNum;
    bool powerWaits;

    /// <summary>How many heroes could gain a star when <see cref="heroDataStarUp"/> was made.</summary>
    public int UpNum => upNum;
    public List<RealHeroData> heroDataStarUp { get; private set; } = [];

    protected override void WhenEnabled() => this.Listen(NoticeEnum.UPDATE_HEROS_POWER, UpdateHerosPower);

    /// <summary>
    /// Called by the login, inside its action. <c>Init</c> can come before the document, or where a write would break its digest.
    /// </summary>
    public void StartInit()
    {
        ResonanceModule.Instance.CheckAllHerosDataValid();
        UpdateHerosPower();
        HeroStarUpModule.Instance.RefreshDispatchIDs();
        RefreshHeroDataStarUp();
    }

    /// <summary>Whether the player has never owned the creature; <paramref name="change"/> also notes that they do now.</summary>
    public bool NewHeroCheck(int cid, bool change)
    {
        var known = DataModule.FirstGetHeroList;
        if (known.Contains(cid)) return false;
        if (!change) return true;
        DataModule.FirstGetHeroList = [.. known, cid];
        RedModule.RedPointTools.RegistNewHero(cid);
        return true;
    }

    public bool OverMaxLevel(RealHeroData? hero, int addlv) =>
        hero is null || hero.l + addlv > PhysiqueStarData2.Get(IDTools.GetPhysicsID(hero.c, hero.s)).LevelUpMax;

    /// <summary>0, or what keeps the hero from gaining so many levels. What other heroes' new levels will take is spoken for.</summary>
    public int CanLevelUp(int id, int addlv)
    {
        if (DataModule.GetHeroData(id) is not { } hero) return NoSuchHero;
        if (OverMaxLevel(hero, addlv)) return hero.s == hero.maxStar() ? AtTheTop : NeedsStar;
        var due = LevelUpModule.Instance.Due(except: id);
        if (LevelUpGoldCost(addlv, hero) > DataModule.Gold - due.Gold) return NeedsGold;
        if (LevelUpDustCost(addlv, hero) > DataModule.Dust - due.Dust) return NeedsDust;
        return hero.isResonance ? Resonates : 0;
    }

    public BigInteger LevelUpGoldCost(int addlv, RealHeroData hero) => GoldOfLevels(hero.l, addlv);

    public int LevelUpDustCost(int addlv, RealHeroData hero) => DustOfLevels(hero.l, addlv);

    public void RefreshCreatureList() => hsCreatureSets.UnionWith(DataModule.GetHeroDataDic().Values.Select(hero => hero.c));

    public bool CheckHeroIsExisted(int cId) => hsCreatureSets.Contains(cId);

    public void RefreshHeroDataStarUp() => heroDataStarUp = DataModule.GetHeroDataDicOrderStarUp(out upNum);

    /// <summary>
    /// Fills the main team's empty slots with the strongest heroes at home, one of each creature, until the player has made a full team.
    /// The document hears of it only when he changes the team: until then every start fills it anew.
    /// </summary>
    public List<int> AutoHeroTeam()
    {
        var team = DataModule.GetTeamList();
        if (!DataModule.AutoHeroTeamUp) return team;
        var creatures = DataModule.GetTeamHeroes().Select(hero => hero.c).ToHashSet();
        foreach (var hero in DataModule.GetHeroDataDicOrder1().Values)
        {
            int free = team.IndexOf(0);
            if (free >= 0 && !hero.isDisPatch && creatures.Add(hero.c)) team[free] = hero.id;
        }
        return team;
    }

    public bool HeroListOverMax() => DataModule.HeroCount >= DataModule.HeroListMax;

    public int GetTeamCount() => DataModule.GetTeamHeroes().Count;
    public int GetTeamResonanceCount() => DataModule.GetTeamHeroes().Count(hero => hero.isResonance);
    public bool IsTeamHaveResonanceHero() => DataModule.GetTeamHeroes().Any(hero => hero.isResonance);

    public bool IsTeamSameElement() => DataModule.GetTeamList() is not [var first, ..]
        || DataModule.GetHeroData(first) is { } leader && DataModule.GetTeamHeroes().All(hero => hero.ele() == leader.ele());

    public int GetTeamTopLevel() => DataModule.GetTeamHeroes().Select(hero => hero.l).DefaultIfEmpty().Max();
    public int GetTeamTopStar() => DataModule.GetTeamHeroes().Select(hero => hero.s).DefaultIfEmpty().Max();

    /// <param name="team">Hero ids; without them the main team.</param>
    public int GetCurTeamPower(List<int>? team = null) =>
        int.CreateSaturating(Power([.. (team ?? DataModule.GetTeamList()).Select(id => DataModule.GetHeroData(id)).OfType<RealHeroData>()]));

    public int GetCurDefencePower() => GetCurTeamPower(ArenaModule.Instance.GetDefenceTeam() is [_, ..] team ? team : null);

    /// <summary>Stops at the largest int; the saved <c>DataModule.Power</c> goes on.</summary>
    public int GetAllHerosTotalPower() => int.CreateSaturating(TotalPower());

    /// <summary>What the pieces of a creature add to each of its heroes.</summary>
    public static BigInteger GearPower(int creature) => Sum(EquipModule.Instance.GetCreatureEquip(creature).Select(PiecePower));

    /// <summary>The strength of heroes together, with their gear.</summary>
    // Formulas are slow, and every change of a hero sums up the whole roster: equal heroes and shared pieces are worked out once.
    public static BigInteger Power(List<RealHeroData> heroes) =>
        Sum(heroes.GroupBy(hero => (hero.l, hero.s, hero.rare())).Select(equals => equals.First().GetCE() * equals.Count()))
        + Sum(heroes.SelectMany(hero => EquipModule.Instance.GetCreatureEquip(hero.c))
            .CountBy(eid => eid).Select(worn => PiecePower(worn.Key) * worn.Value));

    public void UpdateHerosPower()
    {
        if (!powerWaits) DataModule.Power = TotalPower();
    }

    /// <summary>For a deed that writes many heroes: the whole roster is summed up once, at its end.</summary>
    public void WithOnePowerSum(Action deed)
    {
        bool outer = powerWaits;
        powerWaits = true;
        try { deed(); }
        finally { powerWaits = outer; }
        UpdateHerosPower();
    }

    /// <summary>What the hero would be at a level. Nothing is saved.</summary>
    public HeroDetailUIData GetLevelUpPropertyData(int heroId, int level)
    {
        var hero = DataModule.GetHeroData(heroId)!;
        hero.level = level;
        return HeroDetailUIData.Of(hero, hero.GetBaseInfo());
    }

    static BigInteger TotalPower() => Power([.. DataModule.GetHeroDataDic().Values]);

    static BigInteger Sum(IEnumerable<BigInteger> values) => values.Aggregate(BigInteger.Zero, BigInteger.Add);

    static BigInteger PiecePower(int eid)
    {
        int level = DataModule.GetEquip(eid);
        return level == 0 ? 0 : EquipModule.Instance.GetCENum(eid, level);
    }
}
