/// <summary>What the buildings 101 to 109 do at one grade.</summary>
public sealed class BuildingGrade : Row<int, BuildingGrade>
{
    /// <summary>
    /// The key is found by position, as the first public field, so new columns must go below it.
    /// Being an int, it also lets ModifyExcelModule apply overrides to this table.
    /// </summary>
    public int ID;
    /// <summary>
    /// The number at the end of a name is the building that the column belongs to. Each is a
    /// separate field, so an override must give the full name, such as PropID_106.
    /// </summary>
    public Xint ArchitecturalGrade, Advanced_101, OrderQuantity_102, ArtifactLevel_103, Fuel_104, GridsNum_105, GridSupperLimit_105,
        ProductionMaterials_106, ProductionMaterialsNum_106, PropID_106, PropNum_106, ProductionTime_106, ProductionQueue_106,
        ProductionMaterials_107, ProductionMaterialsNum_107, PropID_107, PropNum_107, ProductionTime_107, ProductionQueue_107,
        ProductionMaterials_108, ProductionMaterialsNum_108, PropID_108, PropNum_108, ProductionTime_108, ProductionQueue_108, PropID_109,
        PropNum_109, ProductionTime_109, ProductionQueue_109;
}

/// <summary>What a building's next grade takes.</summary>
public sealed class BuildingUpgrade : Row<int, BuildingUpgrade>
{
    public int ID;
    public string BuildingName;
    public Xint BuildingGrade, BuildingGradeRequired, Upgradetime, ThreadLevel;
    /// <summary>
    /// Two separate columns: an override changes one entry of one array, so replacing a material
    /// and its amount takes two steps.
    /// </summary>
    public Xint[] MaterialID, MaterialNum;
}

/// <summary>What an artifact's next level takes.</summary>
public sealed class Artifact : Row<int, Artifact>
{
    public int ID;
    public Xint Level, SuccessRate, Time;
    /// <summary>
    /// Entries are text, so an override stores its value here as it stands, without a check that it
    /// is a number.
    /// </summary>
    public string[] Material_80501, Material_80502, Material_80503, Material_80504, Material_80505;
    public string[] Material_80506, Material_80507, Material_80508, Material_80509;
}

/// <summary>A building material.</summary>
public sealed class MaterialData : Row<int, MaterialData>
{
    public int typeID;
    public string Name;
    /// <summary>
    /// Overrides go through bool.Parse, which takes true or false but refuses 1 and 0.
    /// </summary>
    public Xbool CanCombine;
    public string[] IconArray;
    public string Desc;
}

/// <summary>An exchange of materials for rewards.</summary>
public sealed class Transaction : Row<int, Transaction>
{
    public int id;
    public Xint level;
    public Xint[] MaterialID, MaterialNum, Reward, RewardNun;
}

/// <summary>Finds of the drilling machine.</summary>
public sealed class DrillingMachineReward : Row<int, DrillingMachineReward>
{
    public int ID;
    public Xint[] PropID, PropNum;
    /// <summary>
    /// Overrides are read with the invariant culture: 0.5 needs a point, whatever the device's
    /// language.
    /// </summary>
    public Xfloat[] PropWeight;
}
