namespace ZovGame;

// A star gained, and the helpers who are used up for it.
public sealed partial class HeroModule
{
    public const int AtLastStar = -301, WrongMaterials = -303, NobodyToStarUp = -304;

    /// <summary>0, or what keeps the hero from gaining a star with these helpers. An id that is named twice counts once.</summary>
    public int CanStarUp(int upid, int[] remids)
    {
        if (DataModule.GetHeroData(upid) is not { } target) return NobodyToStarUp;
        if (IsMaxStar(target)) return AtLastStar;
        return StarUpCreatureCheck(target, Owned(remids)) ? 0 : WrongMaterials;
    }

    public bool IsMaxStar(RealHeroData? hero) => hero is null || hero.s == hero.maxStar();

    public bool IsMaxStar(int id) => IsMaxStar(DataModule.GetHeroData(id));

    public bool StarUpCreatureCheck(RealHeroData target, List<RealHeroData> materials) =>
        materials.Count == CreatureStarUpData.Get(target.s).CostNum && materials.All(material => Suits(target, material));

    /// <summary>An errand names its heroes by ids, which are given out again: who is away can't be used up.</summary>
    public static bool Suits(RealHeroData target, RealHeroData material)
    {
        var row = CreatureStarUpData.Get(target.s);
        return !material.isDisPatch
            && material.s == row.CostStar
            && (!row.IsSameElement || material.ele() == target.ele())
            && (!row.IsSameCreature || material.c == target.c);
    }

    /// <summary>Who is left, and as what, once these have a star more and their helpers are gone. Nothing is saved.</summary>
    public static List<RealHeroData> RosterAfter(IEnumerable<(int Hero, int[] Helpers)> starUps)
    {
        var heroes = DataModule.GetHeroDataDic().Values.ToDictionary(hero => hero.id);
        foreach (var (hero, helpers) in starUps)
        {
            if (heroes.TryGetValue(hero, out var riser)) riser.s++;
            foreach (int helper in helpers) heroes.Remove(helper);
        }
        List<RealHeroData> left = [.. heroes.Values];
        ResonanceModule.Instance.ForetellLevels(left);
        return left;
    }

    /// <summary>Tests nothing. Gives what the helpers' own levels have cost; paying it back is left to the caller.</summary>
    public (BigInteger Gold, int Dust) StarUpAndRemove(int upid, int[] remids)
    {
        var target = DataModule.GetHeroData(upid)!;
        target.s++;
        DataModule.SetHeroData(upid, target);

        var materials = Owned(remids);
        foreach (var material in materials)
        {
            if (material.isResonance) ResonanceModule.Instance.RemoveHeroFromSpace(material.id);
            RemoveHero(material.id);
        }
        return (Sum(materials.Select(material => ResetGetGold(material.level))), materials.Sum(material => ResetGetDust(material.level)));
    }

    /// <summary>The records of those ids that name a hero.</summary>
    public static List<RealHeroData> Owned(IEnumerable<int> ids) =>
        [.. ids.Where(id => id > 0).Distinct().Select(id => DataModule.GetHeroData(id)).OfType<RealHeroData>()];
}
