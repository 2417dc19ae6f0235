/// <summary>A piece of equipment; locations 0 to 2 are a hero's own, higher ones serve every wearer.</summary>
public sealed class EquipData : Row<int, EquipData>
{
    public int EquipID;
    public string Name, Icon;
    public Xint location, CreatureGroupID, Quality, CostGroupID, MaxLevel;
    public string Desc, CreatureDesc;
    public Xint RepeatDropID;
    public Xint[] ChangeLevelIDArray;
}

/// <summary>A piece's attributes and power during a band of ten levels.</summary>
public sealed class ChangeLevelData : Row<int, ChangeLevelData>
{
    public int ChangeLevelID;
    public Xint[] AttrFomulaArray;
    public string CEFomula;
}

/// <summary>The prices of a piece's upgrades, from level 1 on.</summary>
public sealed class CostGroupData : Row<int, CostGroupData>
{
    public int CostGroupID;
    public Xint[] CostIDArray;
}

/// <summary>The bonuses of a hero's three pieces, in the order in which they wake.</summary>
public sealed class SuitData : Row<int, SuitData>
{
    public int SuitID;
    public string Name;
    public Xint[] AttrArray;
}

/// <summary>A node of the equipment tree; the id is the total equipment level that it needs.</summary>
public sealed class EquipTree2Data : Row<int, EquipTree2Data>
{
    public int TreeID;
    public string SubTitle;
    public Xint FTypeNum, AttriFormulaID;
    public string Icon;
}
