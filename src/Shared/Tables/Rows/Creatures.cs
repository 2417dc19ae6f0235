/// <summary>A kind of hero or enemy; element 0 stands for the element of the current theme.</summary>
public sealed class CreatureData : Row<int, CreatureData>
{
    public int ID;
    public string Name, IconPath, BigIconPath;
    public Xint Career, Element;
    public string PrefabPath;
    public Xbool IsDynamic, Repel;
    public Xint BornDisplayID, DieDisplayID, MaxStar, PhysicsGroupID;
    public Xfloat HPScale, ATKScale, DEFScale;
    public Xint[] SkillGroupArray;
    public Xfloat Range;
    public string Desc;
    public Xint Rare, SuitID;
    public Xint[] BondageArray;
    public Xint DustNum;
    public Xbool isHero;
    public Xfloat[] pivot;
    public Xint Offset_Big, Offset_Small;
}

/// <summary>A passing look of a creature's body: animation, effects, tint and flying number.</summary>
public sealed class CreatureDisplayData : Row<int, CreatureDisplayData>
{
    public int CreatureDisplayID;
    public string CreatureAction;
    public Xint ActionPriority;
    public string TopAdd, DownAdd, FrontAdd, BackAdd;
    public Xfloat Time;
    public string DigitalPrefab, BigAnim, LeftAnim, Color;
    public Xfloat ColorScale;
    public Xint ColorType, ColorPriority;
}

/// <summary>The creatures that wear a piece of equipment.</summary>
public sealed class CreatureGroupData : Row<int, CreatureGroupData>
{
    public int CreatureGroupID;
    public string[] IconArray;
    public Xint[] CreatureDArray;
}

/// <summary>Enemy groups that stages take in turns.</summary>
public sealed class EnimyDGroupData : Row<int, EnimyDGroupData>
{
    public int Index;
    public Xint[] Groups;
}

/// <summary>Enemies of one kind in wave indexTag of the group roomTag.</summary>
public sealed class ZZZ_EnimyData : Row<string, ZZZ_EnimyData>
{
    public string enimyID;
    public Xint roomTag, indexTag, CreatureID, Num, birthIndex, AddLv, AddStar;
}
