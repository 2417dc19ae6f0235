/// <summary>The layout of a grid map.</summary>
public sealed class GridMap : Row<int, GridMap>
{
    public int MapID;
    public string Scene;
    public Xint Rows, Columns, EntrancePortal;
    public Xint[] ExitPortal, EnemyGroup, ItemGroup;
}

/// <summary>A buff found on a grid map.</summary>
public sealed class GridMapBuff : Row<int, GridMapBuff>
{
    public int BuffID;
    public Xint Rare, TriggerType, Target;
    public Xint[] Type;
}

/// <summary>A run of grid maps and its boss.</summary>
public sealed class GridMapChapter : Row<int, GridMapChapter>
{
    public int ChapterID;
    public Xint[] Map;
    public Xint BossMapID, EnemyID, BossLevel, BossStar;
    public Xint[] BattleDrop;
    public Xint InitStep, MaxStep;
}

/// <summary>A reward on a grid map.</summary>
public sealed class GridMapDrop : Row<int, GridMapDrop>
{
    public int DropID;
    public Xint[] IDArray, Weight, NumMin, NumMax;
}

/// <summary>A group of enemies on a grid map.</summary>
public sealed class GridMapEnemy : Row<int, GridMapEnemy>
{
    public int EnemyGroup;
    public Xint Level, Star, MapDrop, Step;
    public Xbool isElite;
    public Xint[] BuffWeight;
    public Xint EnemyNum;
    public Xint[] EnemyID, EnemyPositon;
}

/// <summary>A group of items on a grid map.</summary>
public sealed class GridMapItem : Row<int, GridMapItem>
{
    public int ItemGroupID;
    public Xint totalItemNum;
    public Xint[] ItemID, ItemNum, ItemWeight, ItemPosition;
}

/// <summary>A prop of a scene.</summary>
public sealed class ZZZ_StaticSceneItemData : Row<int, ZZZ_StaticSceneItemData>
{
    public int ID;
    public string Name, PrefabPath, AnimatorPath;
    public Xbool IsAnimated, IsTrigger;
    public Xint TriggerType;
    public Xbool IsAnimatedAfterTrigger;
    public Xint Scale, ColliderType, ColliderFillParam1, ColliderFillParam2;
}
