namespace ZovGame;

/// <summary>The rules of the player's equipment.</summary>
public sealed class EquipModule : Module<EquipModule>
{
    const int Slots = 3, LevelsInBand = 10;
    const string NewEquipShow = "newEquipShow";

    readonly Dictionary<int, List<int>> dict = [];

    /// <summary>The pieces that the latest grant gave for the first time.</summary>
    public List<int> EquipIDsNewGet { get; } = [];

    static IEnumerable<int> Levels => EquipData.GetKeys().Select(id => DataModule.GetEquip(id));

    public override void Init()
    {
        foreach (var creature in CreatureData.GetKeys()) dict[creature] = [.. new int[Slots]];
        foreach (var piece in EquipData.All)
            foreach (int creature in CreatureGroupData.Get(piece.CreatureGroupID).CreatureDArray.TakeWhile(id => id >= 1))
                if (piece.location < Slots) dict[creature][piece.location] = piece.EquipID;
                else dict[creature].Add(piece.EquipID);
    }

    /// <summary>The pieces of the three slots, 0 for none, then the artifacts. The list is shared.</summary>
    public List<int> GetCreatureEquip(int creatureID) => dict[creatureID];

    /// <summary>The combat power of a piece at a level.</summary>
    public int GetCENum(int eid, int lv)
    {
        var band = ChangeLevelData.Get(EquipData.Get(eid).ChangeLevelIDArray[lv / LevelsInBand]);
        return (int)CalculateTool.CalculateFormula(Math.Max(lv, 1), band.CEFomula, true);
    }

    /// <summary>The name of the frame around a piece of this quality.</summary>
    public string? GetBgByQuality(int quality) => quality switch { 0 => "UI_CUT_weapon_16", 1 => "UI_CUT_weapon_17", 2 => "UI_CUT_weapon_18", 3 => "UI_CUT_weapon_22", _ => null };

    public int CurNum() => Levels.Count(level => level > 0);
    public int TotalLevel() => Levels.Sum();

    /// <summary>The nodes of the equipment tree that the total level unlocks; their thresholds repeat round after round.</summary>
    public int GetCanUnlockCount()
    {
        var thresholds = EquipTree2Data.GetKeys();
        var (rounds, rest) = Math.DivRem(TotalLevel(), thresholds[^1]);
        return rounds * thresholds.Count + thresholds.Count(threshold => rest >= threshold);
    }

    /// <summary>Marks every piece that is owned, or comes twice, with the value -1, and appends what it gives instead.</summary>
    public List<ItemObj> HandleEquipDrop(List<ItemObj> list)
    {
        List<ItemObj> instead = [];
        HashSet<int> seen = [];
        foreach (var piece in list.Where(item => ItemTools.IsEquipID(item.ID) && item.Value > 0))
            if (!seen.Add(piece.ID) || DataModule.GetEquip(piece.ID) > 0)
            {
                piece._value = -1;
                instead.AddRange(ItemTools.GetDrops(EquipData.Get(piece.ID).RepeatDropID));
            }
        ItemTools.CombineDuplicate(ref instead);
        return [.. list, .. instead];
    }

    /// <summary>Notes a piece that the player has never owned, and tells whether it was one.</summary>
    public bool NewEquipCheckCID(int eid)
    {
        var known = DataModule.FirstGetEquipList;
        if (known.Contains(eid)) return false;
        DataModule.FirstGetEquipList = [.. known, eid];
        RedModule.RedPointTools.RegistNewEquip(eid);
        if (ZovFrameManager.CanShow(FrameEnum.EquipNewShowFrame))
            FrameAnimModule.Instance.AddStruct(NewEquipShow, new(FrameAniType.Out, AnimStage.End), new FrameAct(NewEquipShow, FrameEnum.EquipNewShowFrame, FrameAniType.In, objects: [eid]));
        return true;
    }
}
