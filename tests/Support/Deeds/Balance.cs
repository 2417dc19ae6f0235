/*
 * Takes stock of the player's goods by name, so that two moments can be compared. Now reads the
 * game's modules through Goods, and subtracting an earlier balance from a later one gives what a
 * deed has changed. Both operators only join entries and leave the adding up to the constructor.
 */
namespace Support;

/// <summary>All that a player has, in one balance: a sum of changes, or what there is now.</summary>
public sealed class Balance : SortedDictionary<string, long>
{
    public Balance(params IEnumerable<(string What, long Count)> entries)
    {
        // The same name may come more than once and is summed: gold 5 and gold -2 give gold 3.
        foreach (var (what, count) in entries) this[what] = this.GetValueOrDefault(what) + count;
    }

    public static Balance Now => new(Goods());

    public static Balance operator +(Balance one, Balance other) => new([.. one.Entries, .. other.Entries]);
    /// <summary>
    /// What only the other has comes out negative: eggs 3 less eggs 1 and dust 5 gives eggs 2, dust
    /// -5.
    /// </summary>
    public static Balance operator -(Balance one, Balance other) =>
        new([.. one.Entries, .. other.Entries.Select(entry => (entry.What, -entry.Count))]);

    /// <summary>
    /// Kinds that cancel out stay in as 0, so the values are checked and not the number of entries.
    /// An empty balance is nothing too.
    /// </summary>
    public bool IsNothing => Values.All(count => count == 0);

    IEnumerable<(string What, long Count)> Entries => this.Select(entry => (entry.Key, entry.Value));

    /// <summary>Only what is not 0, as in "diamonds -60, screws +1".</summary>
    public override string ToString() => string.Join(", ", this.Where(entry => entry.Value != 0).Select(entry => $"{entry.Key} {entry.Value:+0;-0}"));

    static IEnumerable<(string, long)> Goods()
    {
        yield return ("diamonds", DataModule.Diamond);
        yield return ("eggs", DataModule.Egg);
        yield return ("nest", DataModule.CollectEgg);
        yield return ("batteries", DataModule.Battery);
        yield return ("points", DataModule.Achieve);
        yield return ("plays", DataModule.AdNum);
        yield return ("fund", DataModule.GrowthFundPay);
        yield return ("lanterns", DataModule.EquipTreeLv);
        // Counted from the branch's own number: a branch 100 that stands at 104 adds 4.
        yield return ("twigs", TreeModule.Branches.Sum(branch => DataModule.treeData[branch] - branch));

        // What a hero's levels have cost is still there: it can be had back.
        var heroes = DataModule.GetHeroDataDic().Values;
        // With 100 in the purse and heroes who would return 40 and 60, this is 200. A reset that
        // pays back just that changes nothing here.
        yield return ("gold", (long)heroes.Aggregate(DataModule.Gold, (sum, hero) => sum + HeroModule.Instance.ResetGetGold(hero.level)));
        yield return ("dust", DataModule.Dust + heroes.Sum(hero => HeroModule.Instance.ResetGetDust(hero.level)));
        yield return ("heroes", heroes.Count);
        yield return ("stars", heroes.Sum(hero => hero.s));
        yield return ("away", ErrandBoard.All.Where(errand => errand.State != DisType.None).Sum(errand => errand.Heroes.Count));
        yield return ("lent", heroes.Count(hero => hero.isResonance));
        yield return ("places", DataModule.GetResonanceSpaceDataList().Count(place => place.state == ResonanceSpaceState.ADD));

        // Level 0 is a piece he does not have. Levels 0, 1 and 3 make 2 pieces and 2 blows, as the
        // first level counts as the piece itself.
        int[] pieces = [.. EquipData.GetKeys().Select(piece => DataModule.GetEquip(piece)).Where(level => level > 0)];
        yield return ("pieces", pieces.Length);
        yield return ("blows", pieces.Sum(level => level - 1));
        // The first five letters of an item's name are cut off, so each name must be at least that
        // long.
        foreach (var stack in DataModule.GetItems()) yield return (ItemTools.KindOf(stack.ID)!.Name["item_".Length..], stack.Value);
        foreach (int counter in EverydayCountData.GetKeys()) yield return ($"tries of {counter}", TimeLeftCountModule.Instance.GetCount(counter));
    }
}
