// There are no bonds: their table is empty.

namespace ZovGame;

/// <summary>Works out which bonds hold between the heroes of a team. A bond's key is its id with its level as one more digit.</summary>
public static class BondageTool
{
    const int Levels = 10, FewestMembers = 2, BesideHero = 3;
    const string NoRow = "这个bondage没有配好";

    public static List<BondageDecsData> GetHeroBuffDesc(int heroId)
    {
        var hero = DataModule.GetHeroData(heroId)!;
        List<BondageDecsData> bonds = [];
        foreach (int bond in BondsOf(hero).Where(bond => bond != 0))
        {
            if (BondageData.GetData(bond * Levels + hero.s / 2) is not { } row) Log.Error("羁绊不存在");
            else if (row.ShowDesc && row.DescArray.ElementAtOrDefault(BesideHero) is { Length: > 0 } text)
                bonds.Add(new() { desc = $"{row.Name}\n{text}", iconpaths = [.. row.IconPathArray.Where(path => path != "")] });
        }
        return bonds;
    }

    public static Dictionary<string, string> GetBuffDesc(List<int> team) => GetDescdicData(GetBondageDicData(team));

    public static List<int> GetBuffIDList(List<int> team) => GetBuffList(GetBondageDicData(team));

    /// <summary>
    /// The members of each bond by its key: the team's own bonds, then those that these add. Where both have a key, the own one holds.
    /// </summary>
    public static Dictionary<int, int> GetBondageDicData(List<int> team)
    {
        Dictionary<int, int> own = [], added = [];
        foreach (var hero in team.Select(id => DataModule.GetHeroData(id)).OfType<RealHeroData>())
            foreach (var bond in BondsOf(hero)) AddBondageNum(own, bond, hero.s / 2);
        foreach (var active in Active(own, Log.Error))
            foreach (var bond in active.Row.BondageArray) AddBondageNum(added, bond, active.Row.BondageID % Levels);
        return own.Concat(added).DistinctBy(entry => entry.Key).ToDictionary();
    }

    public static Dictionary<string, string> GetDescdicData(Dictionary<int, int> dict) => Active(dict, Log.Warning)
        .DistinctBy(active => active.Row.Name)
        .ToDictionary(active => active.Row.Name, active => active.Row.DescArray[active.Tier]);

    public static List<int> GetBuffList(Dictionary<int, int> dict)
    {
        List<int> buffs = [];
        foreach (var active in Active(dict, Log.Error)) AddBuffid2List(buffs, active.Buffs);
        return buffs;
    }

    /// <summary>Counts one more member. The entry takes the highest level among them; members of level 0 count like the rest.</summary>
    public static void AddBondageNum(Dictionary<int, int> dict, Xint bond, int level)
    {
        if (bond == 0) return;
        int key = bond * Levels + level;
        int earlier = dict.Keys.FirstOrDefault(known => known / Levels == bond, key);
        dict.Remove(earlier, out int members);
        dict[Math.Max(key, earlier)] = members + 1;
    }

    public static void AddBuffid2List(List<int> list, Xint[] buffs) => AddBuffid2List(list, Array.ConvertAll(buffs, buff => (int)buff));

    public static void AddBuffid2List(List<int> list, int[] buffs) => list.AddRange(buffs.Where(buff => buff != 0));

    static Xint[] BondsOf(RealHeroData hero) => CreatureData.Get(hero.c).BondageArray;

    /// <summary>The bonds that grant something, each with the best of its tiers that it has members for.</summary>
    static IEnumerable<(BondageData Row, int Tier, Xint[] Buffs)> Active(Dictionary<int, int> dict, Action<string> complain)
    {
        foreach (var (key, members) in dict.Where(entry => entry.Value >= FewestMembers))
        {
            if (BondageData.GetData(key) is not { } row)
            {
                complain(NoRow);
                continue;
            }
            Xint[][] tiers = [row.E2BuffArray, row.E3BuffArray, row.E4BuffArray];
            int best = Math.Min(members - FewestMembers, tiers.Length - 1);
            int tier = Array.FindLastIndex(tiers, best, buffs => buffs.Length > 0 && buffs[0] != 0);
            if (tier >= 0) yield return (row, tier, tiers[tier]);
        }
    }
}
