namespace ZovGame;

// The orders in which the screens and the automatic choices see the heroes. Ties keep the order of the document.
public sealed partial class DataModule
{
    /// <summary>The roster, strongest first. Power breaks no tie: it follows from level, star and creature.</summary>
    public static Dictionary<string, RealHeroData> GetHeroDataDicOrder1() => GetHeroDataDic().Values
        .OrderByDescending(hero => hero.l)
        .ThenByDescending(hero => hero.s)
        .ThenBy(hero => hero.career())
        .ThenBy(hero => hero.c)
        .ThenBy(hero => hero.ele())
        .ToDictionary(hero => $"{hero.id}");

    /// <summary>
    /// The heroes at home, first the <paramref name="upNum"/> who could gain a star now. Rebuilds the list of the star-up screen.
    /// </summary>
    public static List<RealHeroData> GetHeroDataDicOrderStarUp(out int upNum)
    {
        var atHome = GetHeroDataDic().Values.Where(hero => !hero.IsDispatchInUpStarUI).ToList();
        var ready = ReadyForStar(atHome);
        List<RealHeroData> ordered = [.. atHome
            .OrderByDescending(ready.Contains)
            .ThenByDescending(hero => hero.s)
            .ThenBy(hero => hero.ele())
            .ThenByDescending(hero => hero.rare())
            .ThenBy(hero => hero.c)
            .ThenByDescending(hero => hero.l)];

        var entries = HeroStarUpModule.Instance.StarUpListItemDatasTotal;
        entries.Clear();
        entries.AddRange(ordered.Select(hero => new StarUpListItemData(hero.id) { redpoint = ready.Contains(hero) }));
        upNum = ready.Count;
        return ordered;
    }

    /// <summary>Those for whose next star the others would do as material.</summary>
    internal static HashSet<RealHeroData> ReadyForStar(List<RealHeroData> heroes)
    {
        var have = heroes.SelectMany(Serves).CountBy(material => material).ToDictionary();
        return [.. heroes.Where(hero =>
        {
            if (hero.s >= hero.maxStar()) return false;
            var row = CreatureStarUpData.Get(hero.s);
            int itself = hero.s == row.CostStar ? 1 : 0;
            return have.GetValueOrDefault(Needs(hero, row)) - itself >= row.CostNum;
        })];
    }

    static IEnumerable<Material> Serves(RealHeroData hero) => [new(hero.s, Creature: hero.c), new(hero.s, Element: hero.ele()), new(hero.s)];

    static Material Needs(RealHeroData hero, CreatureStarUpData row) =>
        row.IsSameCreature
            ? new(row.CostStar, Creature: hero.c)
            : row.IsSameElement ? new(row.CostStar, Element: hero.ele()) : new(row.CostStar);

    readonly record struct Material(int Star, int? Creature = null, int? Element = null);
}
