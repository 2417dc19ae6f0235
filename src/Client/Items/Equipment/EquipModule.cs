using static ZovFramework.LocalModule;
using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>
/// The rules of the player's equipment. Nothing is put on or taken off: a hero gains from every owned piece of his creature.
/// </summary>
public sealed partial class EquipModule : Module<EquipModule>, FightValueInterface
{
    public const int LevelsInBand = 10;

    const int Slots = SuitModule.EquipLocalNum;
    /// <summary>From the second band on, formula ids that lie no further apart stand for all ids between them.</summary>
    const int WidestRange = 10;
    const int StepsOfALadder = 3;

    /// <summary>The wheel is among them because its prizes are granted before its light has stopped.</summary>
    static readonly FrameEnum[] RewardWindows = [FrameEnum.GetItemsFrame, FrameEnum.LuckyDrawFrame];

    /// <summary>By quality.</summary>
    static readonly (int ColorRow, string Ground)[] Looks =
        [(14, UI_CUT_weapon_16), (12, UI_CUT_weapon_17), (13, UI_CUT_weapon_18), (13, UI_CUT_weapon_22)];

    readonly Dictionary<int, List<int>> dict = [];
    Dictionary<int, List<int>> dict_EquipsWithQuality = [];
    /// <summary>Pieces found for the first time that the player has not been shown yet.</summary>
    readonly List<int> finds = [];

    /// <summary>The pieces that the latest grant gave for the first time.</summary>
    public List<int> EquipIDsNewGet { get; } = [];

    static IEnumerable<int> Levels => EquipData.GetKeys().Select(id => DataModule.GetEquip(id));

    public override void Init()
    {
        foreach (int creature in CreatureData.GetKeys()) dict[creature] = [.. new int[Slots]];
        foreach (var piece in EquipData.All)
            foreach (int creature in CreatureGroupData.Get(piece.CreatureGroupID).CreatureDArray.TakeWhile(id => id >= 1))
                if (piece.location < Slots) dict[creature][piece.location] = piece.EquipID;
                else dict[creature].Add(piece.EquipID);
        dict_EquipsWithQuality = EquipData.All
            .GroupBy(piece => (int)piece.Quality, piece => piece.EquipID)
            .ToDictionary(ids => ids.Key, Enumerable.ToList);
    }

    /// <summary>The pieces of the three slots, 0 for none, then the artifacts. The list is shared.</summary>
    public List<int> GetCreatureEquip(int creatureID) => dict[creatureID];

    /// <summary>The artifacts: pieces that serve a whole element or career.</summary>
    public List<int> GetGodEquip() => [.. EquipData.All.Where(piece => piece.location >= Slots).Select(piece => piece.EquipID)];

    public List<int>? GetEquipsIdListByQuality(int quality)
    {
        if (!dict_EquipsWithQuality.TryGetValue(quality, out var ids))
            Log.Error($"equip->GetEquipsIdListByQuality=>{quality} is not existed");
        return ids;
    }

    public bool CheckHave(int equipID) => DataModule.GetEquip(equipID) > 0;
    public int CurNum() => Levels.Count(level => level > 0);
    public int FullNum() => EquipData.GetNum();
    public int TotalLevel() => Levels.Sum();
    public int MaxLevel() => EquipData.All.Sum(piece => piece.MaxLevel);

    /// <summary>The nodes of the equipment tree that the total level unlocks.</summary>
    public int GetCanUnlockCount() => EquipTreeModule.NodesWithin(TotalLevel());

    /// <summary>The cost row of the step that ends at a level; 0 where there is no such step.</summary>
    public int CostOfLevel(int eid, int level)
    {
        var piece = EquipData.Get(eid);
        return level >= 2 && level <= piece.MaxLevel ? CostGroupData.Get(piece.CostGroupID).CostIDArray[level - 2] : 0;
    }

    /// <summary>Whether the player can pay at once for all steps from the owned level up to this one.</summary>
    public bool CanAfford(int eid, int endlv)
    {
        int owned = DataModule.GetEquip(eid);
        List<int> steps = [.. Enumerable.Range(owned + 1, Math.Max(0, endlv - owned)).Select(level => CostOfLevel(eid, level))];
        string lacking = "";
        return !steps.Contains(0) && CostTool.CostCanAfford(steps, ref lacking);
    }

    /// <summary>The combat power of a piece at a level.</summary>
    public int GetCENum(int eid, int lv) => (int)CalculateTool.CalculateFormula(Math.Max(lv, 1), Band(eid, lv)!.CEFomula, true);

    public double CalculateValue(BaseInfo baseinfo, FType ftype) =>
        Worn(baseinfo).Sum(piece => Values(SummedFormulas(piece.Id, piece.Level), piece.Level, ftype).Sum());

    public List<int>? GetAttribIDList(BaseInfo baseinfo, FType ftype) => ListedValues(baseinfo, ftype)?.Select(Convert.ToInt32).ToList();
    public List<float>? GetAttribValueList(BaseInfo baseinfo, FType ftype) =>
        ListedValues(baseinfo, ftype)?.Select(value => (float)value).ToList();
    public FType[] GetMask(BaseInfo baseinfo) => [];

    /// <summary>Of all enemies only a rival in the arena has equipment.</summary>
    public static bool IsEquipped(BaseInfo baseinfo) => baseinfo.ctype == CreatureType.partner || GameController.Instance.isArena;

    /// <summary>What a piece does at a level, a line for each effect.</summary>
    /// <param name="real">False for a preview, whose suit stands at the same level.</param>
    public string GetDesc(int id, int lv, bool real, bool showsuit)
    {
        string own = string.Concat(ListedFormulas(id, lv).Select(formula => Describe(AttributeFormulaData.Get(formula), lv)));
        var suits = SuitModule.Instance;
        int wearer = suits.EquipID2CreatureID(id);
        return wearer == 0 || !showsuit ? own : own + suits.GetAllDesc(id, real ? suits.MinEquipLevel(wearer) : lv);
    }

    public string GetSub(int i) =>
        i is >= 0 and < StepsOfALadder ? string.Format(Local("present_equip+{0}"), (i + 1) * LevelsInBand) : Local("present_equip+{0}");

    public string GetDescByQuality(Xint quality) => GetBgByQuality(quality) == null ? "" : $"EquipQua_{(int)quality}";
    public Color GetTitleColorByQuality(int quality) => ColorTools.ToColor(ColorData.Get(Looks[quality].ColorRow).ColorSerialNumber);

    /// <summary>The name of the frame around a piece of this quality.</summary>
    public string? GetBgByQuality(int quality) => Looks.ElementAtOrDefault(quality).Ground;

    /// <summary>Marks every piece that is owned, or comes twice, with the value -1, and appends what it gives instead.</summary>
    public List<ItemObj> HandleEquipDrop(List<ItemObj> list)
    {
        List<ItemObj> instead = [];
        HashSet<int> seen = [];
        foreach (var piece in list.Where(item => ItemTools.IsEquipID(item.ID) && item.Value > 0))
            if (!seen.Add(piece.ID) || CheckHave(piece.ID))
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
        RedModule.Announce(EquipTreeModule.RedPath);
        finds.Add(eid);
        if (finds.Count == 1) Run(PresentAfterTheRewards());
        return true;
    }

    /// <summary>
    /// What a window has just told all about is no surprise any more, and needs no red point. Only that of a newcomer's first piece stays:
    /// it shows him the way to his gear.
    /// </summary>
    public void CountAsSeen(params int[] pieces)
    {
        finds.RemoveAll(pieces.Contains);
        if (DataModule.FirstGetEquipList.Count == 1) return;
        EventModule.Instance.InOneUpload(() =>
        {
            foreach (int piece in pieces.Where(CheckHave)) EquipActions.See(piece);
        });
    }

    /// <summary>The reward window opens when the grant's upload is answered, and would cover the pieces.</summary>
    IEnumerator<Wait> PresentAfterTheRewards()
    {
        // The upload begins only after the grant.
        yield return Wait.Frame;
        yield return Wait.Until(() => !EventModule.Instance.EventBusy && !RewardWindows.Any(IsOpen));
        foreach (int[] together in finds.Chunk(EquipNewShowFrame.MostTogether)) EquipNewShowFrame.Queue(together);
        finds.Clear();

        static bool IsOpen(FrameEnum kind) => ZovFrameManager.Instance?.HaveFrame(kind) == true;
    }

    static ChangeLevelData? Band(int eid, int level)
    {
        int band = EquipData.Get(eid).ChangeLevelIDArray[level / LevelsInBand];
        return band >= 1 ? ChangeLevelData.Get(band) : null;
    }

    static IEnumerable<int> ListedFormulas(int eid, int level) =>
        (Band(eid, level)?.AttrFomulaArray ?? []).Select(id => (int)id).Where(id => id >= 1);

    static IEnumerable<int> SummedFormulas(int eid, int level)
    {
        int[] ids = [.. (Band(eid, level)?.AttrFomulaArray ?? []).Select(id => (int)id)];
        if (ids is not [>= 1 and var first, ..]) return [];
        int last = ids.Last(id => id >= 1);
        bool isRange = level >= LevelsInBand && Math.Abs(last - first) <= WidestRange;
        return isRange ? Enumerable.Range(first, Math.Max(0, last - first + 1)) : ids.TakeWhile(id => id >= 1);
    }

    static IEnumerable<double> Values(IEnumerable<int> formulas, int level, FType kind) =>
        from id in formulas
        let row = AttributeFormulaData.Get(id)
        where row.FTypeNum == (int)kind
        select CalculateTool.CalculateFormula(level, row.Formula, true);

    IEnumerable<(int Id, int Level)> Worn(BaseInfo baseinfo)
    {
        if (!IsEquipped(baseinfo)) return [];
        if (baseinfo.ctype == CreatureType.partner) return Owned(baseinfo.creatureID);
        if (ArenaModule.Instance.OtherDefenceInfo.Find(entry => entry.id == baseinfo.creatureID) is not { } rival) return [];
        return Present(GetCreatureEquip(rival.id).Zip([rival.equip1, rival.equip2, rival.equip3, rival.artifact1, rival.artifact2]));
    }

    IEnumerable<(int Id, int Level)> Owned(int creature) => Present(GetCreatureEquip(creature).Select(id => (id, DataModule.GetEquip(id))));

    static IEnumerable<(int Id, int Level)> Present(IEnumerable<(int Id, int Level)> pieces) => pieces.Where(piece => piece is ( >= 1, >= 1));

    // Also a rival's lists follow the player's own levels.
    IEnumerable<double>? ListedValues(BaseInfo baseinfo, FType kind) => IsEquipped(baseinfo)
        ? Owned(baseinfo.creatureID).SelectMany(piece => Values(ListedFormulas(piece.Id, piece.Level), piece.Level, kind))
        : null;

    /// <summary>A formula that belongs to a ladder shows all of it, lit up to its own step.</summary>
    string Describe(AttributeFormulaData formula, int level)
    {
        int[] ladder = [.. formula.ShowWithArr.Select(id => (int)id).Where(id => id != 0)];
        if (ladder is []) return AttribTools.GetAttrFomulaDesc(formula.AttrFormulaID, level, false) + "\n";
        bool reached = formula.FTypeNum != (int)FType.MAX;
        string lines = "";
        foreach (var (step, id) in ladder.Index())
        {
            lines += SuitModule.Line(GetSub(step) + AttribTools.GetAttrFomulaDesc(id, level, false), reached);
            reached &= id != formula.AttrFormulaID;
        }
        return lines;
    }
}
