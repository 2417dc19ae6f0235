// Nothing asks for these.

namespace ZovGame;

public static partial class ItemTools
{
    public const int Diamond_ItemIndex = 1001;
    public const int Exp_ItemIndex = 1003;
    public const int Egg_ItemIndex = 1006;
    public const int Theme_ItemIndex = 1120;

    public static string ItemTypeToStr(int itemtype) => IconStr(itemtype);
    /// <summary>
    /// Expects a table row such as 1001, not an item's id such as 2000; Held reads counts at this
    /// path.
    /// </summary>
    public static string GetItemKeyPath(int itype) => ItemData.Get(itype).KeyPath;
}
