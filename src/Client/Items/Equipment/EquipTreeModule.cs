/*
 * Converts the total level of the equipment into reachable nodes, and the lit nodes into a fight
 * bonus. NodesWithin and NodeAt are inverse walks over the same repeating thresholds.
 * DataModule.EquipTreeLv holds the number of lit nodes; CanLight and the red point compare it with
 * what EquipModule says can be unlocked, and CalculateValue spreads it over the rows.
 */
namespace ZovGame;

/// <summary>A chain of bonuses for all heroes that grows with the total level of the equipment. Its rows repeat round after round.</summary>
public sealed class EquipTreeModule : Module<EquipTreeModule>, FightValueInterface
{
    public const string RedPath = "bottom.homeui.equipcollision.tree";

    static IReadOnlyList<int> Thresholds => EquipTree2Data.GetKeys();

    protected override void WhenDestroyed() => RedModule.UnRegist(RedPath);

    /// <summary>How many nodes a total level reaches.</summary>
    public static int NodesWithin(int totalLevel)
    {
        // The last threshold is the length of a round, so it must be the highest. With keys 10,
        // 20, 30 a total of 50 is one round and 20 over: 3 + 2 = 5 nodes.
        var (rounds, rest) = Math.DivRem(totalLevel, Thresholds[^1]);
        return rounds * Thresholds.Count + Thresholds.Count(threshold => rest >= threshold);
    }

    /// <summary>Nodes and rounds count from 1.</summary>
    public static (EquipTree2Data Row, int Round, int TotalLevel) NodeAt(int lv)
    {
        // With those keys lv 5 gives 4 / 3: round 2, index 1, total 20 + 30 = 50. An lv of 0 would
        // give index -1 and throw.
        var (rounds, index) = Math.DivRem(lv - 1, Thresholds.Count);
        return (EquipTree2Data.Get(Thresholds[index]), rounds + 1, Thresholds[index] + rounds * Thresholds[^1]);
    }

    /// <summary>The lanterns are lit one after the other.</summary>
    public static bool CanLight(int lv) => lv == DataModule.EquipTreeLv + 1 && lv <= EquipModule.Instance.GetCanUnlockCount();

    public void RedPointInit()
    {
        RedModule.Regist(RedPath, () => DataModule.EquipTreeLv < EquipModule.Instance.GetCanUnlockCount() ? 1 : 0);
        RedModule.Announce(RedPath);
    }

    public double CalculateValue(BaseInfo baseinfo, FType ftype)
    {
        if (!EquipModule.IsEquipped(baseinfo) || NodeOf(ftype) is not var (index, row)) return 0;
        int level = baseinfo.ctype == CreatureType.partner ? DataModule.EquipTreeLv : ArenaModule.Instance.OtherEquipTreeLv;
        // Rows before the remainder have been lit once more: 5 lit nodes on 3 rows count twice for
        // the first two, once for the third.
        var (rounds, rest) = Math.DivRem(level, EquipTree2Data.GetNum());
        return CalculateTool.CalculateFormula(index < rest ? rounds + 1 : rounds, AttributeFormulaData.Get(row.AttriFormulaID).Formula, true);
    }

    public List<int>? GetAttribIDList(BaseInfo baseinfo, FType ftype) => null;
    public List<float>? GetAttribValueList(BaseInfo baseinfo, FType ftype) => null;
    public FType[] GetMask(BaseInfo baseinfo) => [];

    static (int Index, EquipTree2Data Row)? NodeOf(FType ftype)
    {
        int index = 0;
        foreach (var row in EquipTree2Data.All)
        {
            if (row.FTypeNum == (int)ftype) return (index, row);
            index++;
        }
        return null;
    }
}
