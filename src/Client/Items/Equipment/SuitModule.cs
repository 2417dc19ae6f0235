using static ZovFramework.LocalModule;

namespace ZovGame;

/// <summary>A creature's three own pieces are its suit. The lowest of their levels unlocks up to four bonuses.</summary>
public sealed class SuitModule : Module<SuitModule>, FightValueInterface
{
    public const int MaxEquipLevel = 50, EquipLocalNum = 3, NotActiveColorID = ConfigInGame.NotActiveColorID, ActiveColorID = ConfigInGame.ActiveColorID;

    static readonly int[] TierLevels = [3, 10, 20, 30];

    public int CreatureID2SuitID(int creatureID) => CreatureData.Get(creatureID).SuitID;

    /// <summary>0 for an artifact.</summary>
    public int EquipID2CreatureID(int equipID)
    {
        var piece = EquipData.Get(equipID);
        return piece.location < EquipLocalNum ? CreatureGroupData.Get(piece.CreatureGroupID).CreatureDArray[0] : 0;
    }

    public int EquipID2SuitID(int equipID)
    {
        int creature = EquipID2CreatureID(equipID);
        return creature >= 1 ? CreatureID2SuitID(creature) : 0;
    }

    public int MinEquipLevel(int creatureID) =>
        Math.Min(MaxEquipLevel, EquipModule.Instance.GetCreatureEquip(creatureID).Take(EquipLocalNum).Min(id => DataModule.GetEquip(id)));

    /// <summary>How many bonuses this lowest level unlocks.</summary>
    public int SuitIndex(int minlevel) => TierLevels.Count(level => minlevel >= level);

    /// <summary>The unlocked attributes. Also a rival's follow the player's own levels.</summary>
    public List<int> AttrList(BaseInfo baseinfo) =>
        [.. Bonuses(CreatureID2SuitID(baseinfo.creatureID)).Take(SuitIndex(MinEquipLevel(baseinfo.creatureID)))];

    public double CalculateValue(BaseInfo baseinfo, FType ftype) => GetAttribValueList(baseinfo, ftype)?.Sum(value => (double)value) ?? 0;

    public List<int>? GetAttribIDList(BaseInfo baseinfo, FType ftype) => GetAttribValueList(baseinfo, ftype)?.ConvertAll(Convert.ToInt32);

    public List<float>? GetAttribValueList(BaseInfo baseinfo, FType ftype) =>
        EquipModule.IsEquipped(baseinfo) && Offers(baseinfo.creatureID, ftype) ? Unlocked(baseinfo, ftype) : null;

    public FType[] GetMask(BaseInfo baseinfo) => [];

    public string GetSub(int i) =>
        i >= 0 && i < TierLevels.Length ? string.Format(Local("role_equip+{0}"), TierLevels[i]) : Local("role_equip+{0}");

    /// <summary>A heading and a line for each bonus of the piece's suit; nothing for a piece without one.</summary>
    public string GetAllDesc(int eid, int minlevel)
    {
        var lines = Bonuses(EquipID2SuitID(eid))
            .Select((id, i) => Line(GetSub(i) + AttribTools.GetAttrDesc(id, false), i < SuitIndex(minlevel))).ToList();
        return lines is [] ? "" : $"{Local("suit_info:")}\n{string.Concat(lines)}";
    }

    /// <summary>The highest bonus that a level unlocks.</summary>
    public string GetSingleDesc(int cid, int elv)
    {
        int[] bonuses = Bonuses(CreatureID2SuitID(cid));
        if (bonuses is []) return "";
        int tier = SuitIndex(elv);
        return tier == 0 ? Local("not_active_suit") : AttribTools.GetAttrDesc(bonuses[tier - 1], false);
    }

    /// <summary>A line of a description, in the color of what is reached or of what is still to come.</summary>
    public static string Line(string text, bool reached) =>
        string.Format(ColorData.Get(reached ? ActiveColorID : NotActiveColorID).ColorTextCode, text) + "\n";

    /// <summary>A fight asks for dozens of kinds, and a suit has four at most: the others must cost nothing.</summary>
    bool Offers(int creatureID, FType ftype)
    {
        int suit = CreatureID2SuitID(creatureID);
        if (suit < 1) return false;
        foreach (int id in SuitData.Get(suit).AttrArray)
            if (AttributeData.Get(id).FTypeNum == (int)ftype) return true;
        return false;
    }

    List<float> Unlocked(BaseInfo baseinfo, FType ftype) =>
        [.. AttrList(baseinfo).Select(AttributeData.Get).Where(row => row.FTypeNum == (int)ftype).Select(row => (float)row.Value)];

    static int[] Bonuses(int suit) => suit >= 1 ? [.. SuitData.Get(suit).AttrArray.Select(id => (int)id)] : [];
}
