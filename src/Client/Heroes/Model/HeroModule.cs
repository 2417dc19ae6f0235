namespace ZovGame;

/// <summary>The rules of the player's heroes.</summary>
public sealed class HeroModule : Module<HeroModule>
{
    protected override void WhenEnabled() => this.Listen(NoticeEnum.UPDATE_HEROS_POWER, UpdateHerosPower);

    /// <summary>Called by the login, inside its action. <c>Init</c> can come before the document, or where a write would break its digest.</summary>
    public void StartInit()
    {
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

    public void RefreshHeroDataStarUp() => DataModule.GetHeroDataDicOrderStarUp(out _);

    public int GetTeamCount() => DataModule.GetTeamHeroes().Count();
    public bool IsTeamHaveResonanceHero() => DataModule.GetTeamHeroes().Any(hero => hero.isResonance);

    public bool IsTeamSameElement() => DataModule.GetTeamList() is not [var first, ..]
        || DataModule.GetHeroData(first) is { } leader && DataModule.GetTeamHeroes().All(hero => hero.ele() == leader.ele());

    public int GetTeamTopLevel() => DataModule.GetTeamHeroes().Select(hero => hero.l).DefaultIfEmpty().Max();
    public int GetTeamTopStar() => DataModule.GetTeamHeroes().Select(hero => hero.s).DefaultIfEmpty().Max();

    public int GetAllHerosTotalPower() =>
        int.CreateSaturating(DataModule.GetHeroDataDic().Values.Aggregate(BigInteger.Zero, (sum, hero) => sum + Power(hero)));

    public void UpdateHerosPower() => DataModule.Power = GetAllHerosTotalPower();

    static BigInteger Power(RealHeroData hero) => hero.GetCE() + EquipModule.Instance.GetCreatureEquip(hero.c)
        .Sum(eid => DataModule.GetEquip(eid) is var level and not 0 ? (long)EquipModule.Instance.GetCENum(eid, level) : 0);
}
