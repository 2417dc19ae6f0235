namespace ZovGame;

public enum CreatureType { partner, enimy }

/// <summary>Who a creature is, for all that adds to its fight values.</summary>
public sealed class BaseInfo
{
    /// <summary>The hero's id on the hero screens, 0 in a fight.</summary>
    public int id;
    public int creatureID;
    public int physiqueIDIndex;
    public int Lv;
    public int birthIndex;
    public int weaponID;
    public int[] equipslots = [];
    public CreatureType ctype;
    public int star;
    public Xint spskillid = 0;
}
