/*
 * Ties the paths of red points to functions that count what waits there. DataModule registers them
 * in Init and removes them in WhenDestroyed. The functions read their data when called, so the
 * table can be built before the document is filled.
 */
namespace ZovGame;

/// <summary>The red points that follow from the document alone.</summary>
static class FacadeRedPoints
{
    static readonly Dictionary<string, Func<int>> Counters = new()
    {
        ["bottom.heroX"] = () => DataModule.HaveStarUpHero() ? 1 : 0,
        ["bottom.lottery"] = () => DrawWaits() ? 1 : 0,
        ["prebattle.hukebtn"] = () => StorageModule.LoadInt(StorageKey.HukeBtnUnclick, 1),
        ["rightlist.bag"] = () => HoldsBox() ? 1 : DataModule.GetItemNewCount(),
    };

    public static void Regist()
    {
        foreach (var (path, counter) in Counters) RedModule.Regist(path, counter);
    }

    public static void UnRegist()
    {
        // One path more than Regist adds is removed here, since "rightlist.daily" is not in the
        // table.
        foreach (string path in Counters.Keys.Append("rightlist.daily")) RedModule.UnRegist(path);
    }

    /// <summary>
    /// One true condition is enough. In the stage check, Zip pairs numbers and marks by position
    /// and stops at the shorter: with numbers 3 and 5, marks 1 and 0 and a C of 5, the second pair
    /// matches.
    /// </summary>
    static bool DrawWaits() =>
        IsFullAndUnclaimed(CountTaskModule.FirstAdHero)
        || DataModule.GetRealCountTask(CountTaskModule.DailyAdHeroes) is { } task && task.DropCountNums()
            .Zip(task.L).Any(stage => task.C >= stage.First && stage.Second == 0)
        || DataModule.DailyLotteyOne_Times >= 1
        || IsFullAndUnclaimed(CountTaskModule.HeroGuarantee)
        || CostTool.CostCanAfford(Con.Int("TenPayCostID"));

    /// <summary>
    /// A missing record or an empty L gives false, because the pattern needs a first element that
    /// is 0.
    /// </summary>
    static bool IsFullAndUnclaimed(int id) => DataModule.GetRealCountTask(id) is { L: [0, ..] } task && task.C >= task.FullCount();

    static bool HoldsBox() => ItemData.All.Any(kind => ItemTools.IsBox(kind.ItemType) && DataModule.GetItem(kind.MinID) > 0);
}
