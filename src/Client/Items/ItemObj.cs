namespace ZovGame;

/// <summary>A stack of one item, as rewards, costs and displays pass it around.</summary>
public sealed class ItemObj
{
    public int ID;
    /// <summary>The count; for a hero its star; -1 for a piece of equipment that was owned already and has been converted.</summary>
    public int _value;

    public int Value => _value;
    public int Level { get; }
    public ItemData.ItemEnum ItemType => ItemTools.GetIDEnum(ID);

    public ItemObj() { }

    /// <summary>Splits the id of a hero with a star; an id that stands for other ids gives a stack of nothing.</summary>
    public ItemObj(int ID, int Value, int Level = 0)
    {
        if (!ItemTools.IsFinalID(ID))
        {
            Log.Error("创建物品不是最终ID" + ID);
            return;
        }
        (this.ID, _value) = ItemTools.IsHeroStarID(ID) ? Math.DivRem(ID, IDTools.StarDigits) : (ID, Value);
        this.Level = Level;
    }
}
