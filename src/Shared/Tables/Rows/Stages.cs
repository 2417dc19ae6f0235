/// <summary>A main level: its fight, and what the machines produce while the player stands on it.</summary>
public sealed class FloorFightData : Row<int, FloorFightData>
{
    public int Index;
    public Xint ThemeID, MapID, EnimyDGroupTag, PreviewLevel, EnimyLevelAdd, EnimyStarAdd, ExpSecond;
    public string GoldParticalTexture;
    /// <summary>The last thing in it is the prize that the road at home shows.</summary>
    public Xint BreakDropID;
    public Xbool AdDouble;
    public string GoldSecond;
    public Xfloat[] BoxSecondArray;
    public Xint ShowGoldOnetime, ShowGroundMax, ShowCharging;
}

/// <summary>A chapter's names, music and enemy element.</summary>
public sealed class ThemeData : Row<int, ThemeData>
{
    public int ThemeID;
    public string ThemeName, StageName;
    public Xint Index;
    public Xfloat Hue, Color, Light;
    public Xint EnimyElement;
}

/// <summary>A battle map.</summary>
public sealed class ZZZ_MapData : Row<int, ZZZ_MapData>
{
    public int mapID;
    public string Prefab;
}

/// <summary>A floor of one of the four dust towers.</summary>
public abstract class TowerFloor<TRow> : Row<int, TRow> where TRow : TowerFloor<TRow>
{
    public int Index;
    public Xint ThemeID, MapID, EnimyDGroupTag, PreviewLevel, EnimyLevelAdd, EnimyStarAdd, BreakDropID;
    public Xbool AdDouble;
}

/// <summary>The plain tower, which also gives height and maps to the other three.</summary>
public sealed class DustFightData : TowerFloor<DustFightData>;

/// <summary>The fire tower.</summary>
public sealed class DustFightData1 : TowerFloor<DustFightData1>;

/// <summary>The wind tower.</summary>
public sealed class DustFightData2 : TowerFloor<DustFightData2>;

/// <summary>The water tower.</summary>
public sealed class DustFightData3 : TowerFloor<DustFightData3>;
