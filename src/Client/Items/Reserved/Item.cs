// Only the notes of a fight would hold these.

public enum ItemType { Gold, Diamond, AdShown, NoAd, Hero, Weapon, Equip, Unknown }

/// <summary>An entry of a battle's pick list. Its bands of ids are its own, not those of the item table.</summary>
public sealed class Item(int id, int num)
{
    public int ID = id;
    public int Num = num;

    public bool IsNormalType => ID <= 1000;

    public ItemType Type => ID switch
    {
        >= 0 and <= 3 => (ItemType)ID,
        >= 1001 and <= 2000 => ItemType.Hero,
        >= 10001 and <= 20000 => ItemType.Weapon,
        >= 20001 and <= 30000 => ItemType.Equip,
        _ => ItemType.Unknown,
    };
}
