namespace ZovGame;

// Levels gained, levels given back, and heroes who leave.
public sealed partial class HeroModule
{
    public const int AtFirstLevel = -401, ResetTooDear = -402, NobodyToReset = -403;
    /// <summary>The places in a creature's skill groups. The second is the plain attack, which no window shows.</summary>
    public const int MainSkill = 0, PlainAttack = 1, FirstSkill = 2, SecondSkill = 3;

    const int GuideLevel = 5, HighestResolvedStar = 6;

    /// <summary>A breakthrough is due, and its window has not opened yet.</summary>
    public bool isBreakThough { get; set; }

    /// <summary>Tests nothing.</summary>
    public void LevelUpHero(int id, int addlv)
    {
        var hero = DataModule.GetHeroData(id)!;
        var gold = LevelUpGoldCost(addlv, hero);
        int dust = LevelUpDustCost(addlv, hero);
        hero.l += addlv;
        DataModule.SetHeroData(id, hero);
        if (addlv > 0)
        {
            DataModule.Gold -= gold;
            DataModule.Dust -= dust;
        }
        if (LogicModule.Instance.IsPrepared(GuideStep.LevelUp) && hero.l >= GuideLevel) LogicModule.Instance.Active(GuideStep.LevelUp);
    }

    /// <summary>What is special about the level that the hero would reach. A better skill goes before a breakthrough.</summary>
    public SkillUpLv IsSpecialLv(int id, int addlv)
    {
        var hero = DataModule.GetHeroData(id)!;
        int level = hero.l + addlv;
        if (level == 1) return SkillUpLv.none;
        foreach (var kind in (SkillUpLv[])[SkillUpLv.main, SkillUpLv.nor1, SkillUpLv.nor2])
        {
            int group = SkillGroup(hero, kind);
            if (group != 0 && SkillGroupData.Get(group).LvArray.Any(step => step == level)) return kind;
        }
        CheckBreakThrough(level);
        return isBreakThough ? SkillUpLv.breakthrough : SkillUpLv.none;
    }

    /// <summary>0 where the hero has no such skill.</summary>
    public static int SkillGroup(RealHeroData hero, SkillUpLv kind)
    {
        int place = kind switch { SkillUpLv.main => MainSkill, SkillUpLv.nor1 => FirstSkill, _ => SecondSkill };
        var groups = CreatureData.Get(hero.c).SkillGroupArray;
        return place < groups.Length ? groups[place] : 0;
    }

    /// <summary>The skills that take a step at exactly the hero's own level. One that is new has itself as its earlier step.</summary>
    public static IEnumerable<SkillStep> ChangedSkills(RealHeroData hero)
    {
        var groups = CreatureData.Get(hero.c).SkillGroupArray.Where((_, place) => place != PlainAttack).TakeWhile(group => group != 0);
        foreach (var row in groups.Select(group => SkillGroupData.Get(group)))
        {
            int step = Array.FindIndex(row.LvArray, level => level == hero.level);
            if (step >= 0) yield return new(row.Icon, row.IDArray[Math.Max(step - 1, 0)], row.IDArray[step]);
        }
    }

    public void CheckBreakThrough(int level)
    {
        int dust = CreatureLevelData.Get(level - 1).DustCost;
        if (dust >= 1 && DataModule.Dust >= dust) isBreakThough = true;
    }

    /// <summary>Compares the level of the record with the one before.</summary>
    public void ShowHeroBreakThroughFrame(RealHeroData hero) =>
        HeroBreakThroughFrame.Show(GetLevelUpPropertyData(hero.id, hero.l - 1), GetLevelUpPropertyData(hero.id, hero.l));

    /// <summary>0, or what keeps the hero from going back to level 1. What the resonance lends him is not his to give back.</summary>
    public int CanResetHero(int id) => DataModule.GetHeroData(id) switch
    {
        null => NobodyToReset,
        { level: 1 } => AtFirstLevel,
        var hero => CostTool.CostCanAfford(CreatureLevelData.Get(hero.level).ResetCostID) ? 0 : ResetTooDear,
    };

    public static BigInteger GoldOfLevels(int from, int count) =>
        Sum(Enumerable.Range(from, count).Select(level => CalculateTool.Calculate2BigInt(level, CreatureLevelData.Get(level).CostID)));

    /// <summary>All the gold that it takes to reach a level.</summary>
    public BigInteger ResetGetGold(int lv) => GoldOfLevels(1, lv - 1);

    public int ResetGetDust(int lv) => DustOfLevels(1, lv - 1);

    public void ResetHero(int id)
    {
        (BigInteger Gold, int Dust) refund = default;
        EventModule.Instance.Deliver(() =>
        {
            var hero = DataModule.GetHeroData(id)!;
            refund = Refund(hero, extraDust: 0);
            hero.level = 1;
            DataModule.SetHeroData(id, hero);
        }, () =>
        {
            if (refund.Gold > 0) StarUpReturnFrame.Show(refund.Gold, refund.Dust);
        });
    }

    /// <summary>Why the hero has to stay, if anything says so.</summary>
    public ResolveType CheckResolve(RealHeroData hero)
    {
        if (hero.isDisPatch) return ResolveType.isDispatch;
        if (hero.s > HighestResolvedStar) return ResolveType.starMax;
        bool twin = DataModule.GetHeroDataDic().Values.Any(other => other.c == hero.c && other.id != hero.id && !other.IsDispatchInUpStarUI);
        return twin ? ResolveType.none : ResolveType.justone;
    }

    /// <summary>Refund and farewell go up together, so that no closing of the game leaves the player with both gold and hero.</summary>
    public void ResolveHero(int id, Action? callback)
    {
        (BigInteger Gold, int Dust) refund = default;
        EventModule.Instance.Deliver(() =>
        {
            var hero = DataModule.GetHeroData(id)!;
            var row = HeroResolve.Get(hero.s);
            refund = Refund(hero, hero.rare() switch { 0 => (int)row.Rare, 1 => (int)row.Epic, 2 => (int)row.Legendary, _ => 0 });
            RemoveHero(id);
        }, () =>
        {
            StarUpReturnFrame.Show(refund.Gold, refund.Dust);
            callback?.Invoke();
        });
    }

    /// <summary>Takes a hero out of the roster, the teams and the list of the resonance: the id will be given out again.</summary>
    public void RemoveHero(int id)
    {
        DataModule.RemoveFromTeams(id);
        ArenaModule.Instance.Forget(id);
        var resonating = DataModule.GetResonanceHeroDic();
        if (resonating.Remove($"{id}")) DataModule.SetResonanceHeroDic(resonating);
        CoreDataModule.Instance.Clear(DataModule.HeroDataStr(id));
        NoticeTool.Broadcast(NoticeEnum.UPDATE_HEROS_POWER);
    }

    (BigInteger Gold, int Dust) Refund(RealHeroData hero, int extraDust)
    {
        var gold = ResetGetGold(hero.level);
        int dust = ResetGetDust(hero.level) + extraDust;
        DataModule.Gold += gold;
        DataModule.Dust += dust;
        return (gold, dust);
    }

    static int DustOfLevels(int from, int count) => Enumerable.Range(from, count).Sum(level => CreatureLevelData.Get(level).DustCost);

    public enum SkillUpLv { none, main, nor1, nor2, breakthrough, guide }

    public enum ResolveType { none, isDispatch, justone, starMax }

    public readonly record struct SkillStep(string Icon, int Before, int After);
}
