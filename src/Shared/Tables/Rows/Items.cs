/// <summary>A range of item ids and their kind; the first row that holds an id decides.</summary>
public sealed class ItemData : Row<int, ItemData>
{
    public int typeID;
    public string Name;
    public ItemEnum ItemType;
    public Xint MinID, MaxID;
    public Xbool CanCombine;
    public string[] IconArray;
    public Xint TextStyle, TextColor;
    public string TextIcon;
    public Xint Quality;
    public string KeyPath, Desc;

    /// <summary>
    /// What lies in the bag (Material, Box, EquipmentBox) needs no more than its row, its texts and its picture in the baker's IconShelf.
    /// A new kind is also granted in ItemModule, which passes over those that it does not know, and allowed in the baker's RewardRules.
    /// </summary>
    public enum ItemEnum
    {
        None, Item, Diamond, Gold, Exp, Battery, Creature, Egg, Dust, Material, Box, RogueBattery, RogueCoin, RogueTicket, CreatureStar,
        PhysicGroup, PhysicStar, Physic, Skill, Fire, SkillCondition, SingleCondition, AttachBuff, Buff, Genus, Attribute, Display, Bullet,
        Element, Levelup, Starup, Cost, Drop, Theme, Map, Floor, RoomTag, TextStyle, Random, Index, Color, Lottery, Tree, AttributeFomula,
        ChangeLevel, Equip, CostGroup, CreatureGroup, Suit, Gift, Achieve, Management, EquipmentBox,
    }
}

/// <summary>A reward that gives all its entries.</summary>
public sealed class DropData : Row<int, DropData>
{
    public int DropID;
    public Xint[] IDArray, NumArray;
}

/// <summary>A reward that gives one entry, picked by weight.</summary>
public sealed class RandomData : Row<int, RandomData>
{
    public int RandomID;
    public Xint[] IDArray;
    public Xfloat[] PArray;
}

/// <summary>A list from which a theme picks by its position.</summary>
public sealed class IndexData : Row<int, IndexData>
{
    public int IndexID;
    public Xint[] IDArray;
}

/// <summary>The reward inside a box.</summary>
public sealed class BoxData : Row<int, BoxData>
{
    public int boxID;
    public Xint dropID;
    public string desc;
}

/// <summary>A price.</summary>
public sealed class CostData : Row<int, CostData>
{
    public int CostID;
    public Xint[] IDArray, NumArray;
}
