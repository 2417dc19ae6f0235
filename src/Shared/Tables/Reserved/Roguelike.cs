/// <summary>A stage of the explore map.</summary>
public sealed class ExplorMainData : Row<int, ExplorMainData>
{
    public int Index;
    public Xint ThemeID, MapID;
    /// <summary>
    /// An array here but a single number in RogueFightData, so an override of this column needs an
    /// ArrayIndex, counted from 0, and one there does not.
    /// </summary>
    public Xint[] EnimyDGroupTag;
    public Xint EnimyLevelAdd, EnimyStarAdd, BreakDropID;
    public Xbool AdDouble;
}

/// <summary>A fight of a roguelike run.</summary>
public sealed class RogueFightData : Row<int, RogueFightData>
{
    public int Index;
    public Xint ThemeID, MapID, EnimyDGroupTag, PreviewLevel, EnimyLevelAdd, EnimyStarAdd, ExpSecond;
    public string GoldParticalTexture;
    public Xint BreakDropID;
    public Xbool AdDouble;
    /// <summary>
    /// Text, unlike ExpSecond above: an override is stored unparsed, so a malformed number would
    /// only show when the text is read.
    /// </summary>
    public string GoldSecond;
    public Xfloat[] BoxSecondArray;
    public Xint ShowGoldOnetime, ShowGroundMax, ShowCharging;
}

/// <summary>A line of the roguelike ranking.</summary>
public sealed class RogueRankData : Row<int, RogueRankData>
{
    public int RankID;
    public string Name;
    public Xint RogueLevel, Headportrait, Power;
}

/// <summary>A product of the roguelike shop.</summary>
public sealed class RogueStoreData : Row<int, RogueStoreData>
{
    /// <summary>
    /// Serves as the key because it is the first public field, not because of its name; a column
    /// put above it would take its place.
    /// </summary>
    public int storeIndex;
    public Xint ItemID;
    public string info;
    public Xint Cost, ItemNum, dailyBuyCountKey;
}

/// <summary>An event of a roguelike run.</summary>
public sealed class RoguelikeEven : Row<int, RoguelikeEven>
{
    public int Index;
    public Xint Rounds, Type;
    public string Garrison, SacredObjects;
    public Xint BatteryReward, CoinReward, RecoveryValue;
    public string HeroConfiguration;
    public Xint Quantity;
}

/// <summary>A relic.</summary>
public sealed class RoguelikeSacred : Row<int, RoguelikeSacred>
{
    public int ID;
    public string SacredName, SacredDesc;
    public Xbool isShow;
    public Xint Trigger, Target, Skill, CD, Inteval, Count;
    public Xint[] DataArray;
    /// <summary>
    /// A text array beside the numeric DataArray; an override can change an existing entry of
    /// either, but can't lengthen them, since an index past the end is refused.
    /// </summary>
    public string[] ParamsArray;
    public Xint Price;
    public string IconPath;
    public Xint[] Power;
    /// <summary>
    /// Three columns rather than an array, so an override picks one by name, such as weight2, and
    /// its ArrayIndex is not looked at.
    /// </summary>
    public Xfloat weight1, weight2, weight3;
}
