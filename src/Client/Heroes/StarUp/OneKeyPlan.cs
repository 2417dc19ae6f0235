namespace ZovGame;

/// <summary>One star-up of a plan. A helper who is not needed is -1.</summary>
public readonly record struct HeroOneKeyData(int MainId, int MixedId1, int MixedId2, int CreatureId, int TargetStar, int TargetLevel)
{
    public int[] Materials => [.. new[] { MixedId1, MixedId2 }.Where(id => id > 0)];

    public override string ToString() =>
        $"<角色ID>： {CreatureId} --- <Main.ID>:{MainId} --- <MixedId1.ID>:{MixedId1} --- "
        + $"<MixedId2.ID>:{MixedId2} --- <TargetStar>:{TargetStar}";
}

/// <summary>Finds every star-up that takes only doubles of the hero himself. Nobody stands in a plan twice.</summary>
public static class OneKeyPlan
{
    const int HighestStar = 9, MostHelpers = 2;

    /// <summary>Creature by creature, the highest star first. Among equals the earlier hero gains and the later ones help.</summary>
    public static List<HeroOneKeyData> Of(IEnumerable<RealHeroData> heroes)
    {
        List<HeroOneKeyData> plan = [];
        HashSet<int> placed = [];
        foreach (var creature in heroes.Where(NeedsDoubles).GroupBy(hero => hero.c))
        {
            var byStar = creature.ToLookup(hero => hero.s);
            for (int star = HighestStar; star >= 1; star--)
                foreach (var run in Runs(byStar, star))
                {
                    if (run.Any(hero => placed.Contains(hero.id))) continue;
                    placed.UnionWith(run.Select(hero => hero.id));
                    plan.Add(Entry(run[0], run[1..]));
                }
        }
        return plan;
    }

    static bool NeedsDoubles(RealHeroData hero) =>
        !hero.IsDispatchInUpStarUI && hero.s < hero.maxStar() && CreatureStarUpData.Get(hero.s).IsSameCreature;

    /// <summary>Each is a hero followed by his helpers.</summary>
    static IEnumerable<RealHeroData[]> Runs(ILookup<int, RealHeroData> byStar, int star)
    {
        var row = CreatureStarUpData.Get(star);
        int helpers = row.CostNum;
        var runs = row.CostStar == star
            ? byStar[star].Chunk(helpers + 1)
            : byStar[star].Zip(byStar[row.CostStar].Chunk(Math.Max(helpers, 1)), (hero, lesser) => lesser.Prepend(hero).ToArray());
        return runs.Where(run => run.Length > helpers);
    }

    static HeroOneKeyData Entry(RealHeroData hero, RealHeroData[] helpers)
    {
        return new(hero.id, Helper(0), Helper(1), hero.c, hero.s + 1, hero.l);

        int Helper(int place) => place < helpers.Length && helpers.Length <= MostHelpers ? helpers[place].id : HeroStarUpModule.Nobody;
    }
}
