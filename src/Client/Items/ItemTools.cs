using ItemEnum = ItemData.ItemEnum;

namespace ZovGame;

/// <summary>Tells what an id is, and turns the ids that stand for other ids into stacks.</summary>
public static partial class ItemTools
{
    // Rows of the item table.
    public const int Item_ItemIndex = 1000;
    public const int Gold_ItemIndex = 1002;
    public const int Dust_ItemIndex = 1007;
    public const int CreatureStar_ItemIndex = 1101;
    public const int Drop_ItemIndex = 1119;
    public const int Random_ItemIndex = 1125;
    public const int Index_ItemIndex = 1126;

    // Ids of items.
    public const int ID_Diamond = 2000;
    public const int ID_Dust = 2001;
    public const int ID_BoxValue = 2101;
    public const int ID_Gold = 3000;
    public const int ID_Egg = 7000;

    /// <summary>The first row of the item table whose range holds the id.</summary>
    public static ItemData? KindOf(int ID)
    {
        var kind = ItemData.All.FirstOrDefault(row => Holds(row, ID));
        if (kind is null) Log.Error("错误物品类型 ID:" + ID);
        return kind;
    }

    public static int GetIDType(int ID) => KindOf(ID)?.typeID ?? 0;
    public static int GetItemID(int ID) => GetIDType(ID);
    public static ItemEnum GetIDEnum(int ID) => KindOf(ID)?.ItemType ?? ItemEnum.None;

    public static bool IsRandomID(int ID) => Holds(ItemData.Get(Random_ItemIndex), ID);
    public static bool IsIndexID(int ID) => Holds(ItemData.Get(Index_ItemIndex), ID);
    public static bool IsDropID(int ID) => Holds(ItemData.Get(Drop_ItemIndex), ID);
    public static bool IsHeroStarID(int ID) => Holds(ItemData.Get(CreatureStar_ItemIndex), ID);
    public static bool IsFinalID(int ID) => !IsRandomID(ID) && !IsDropID(ID);
    public static bool IsEquipID(int ID) => GetIDEnum(ID) == ItemEnum.Equip;
    public static bool CanCombine(int ID) => KindOf(ID) is { } kind && kind.CanCombine;
    public static bool IsBox(ItemEnum kind) => kind is ItemEnum.Box or ItemEnum.EquipmentBox;

    /// <summary>A creature's four digits, alone or followed by the two of a star.</summary>
    public static bool IsHeroID(int ID) => ID switch
    {
        >= 1000 and <= 9999 => GetIDEnum(ID) == ItemEnum.Creature,
        >= 100000 and <= 999999 => IsHeroID(ID / IDTools.StarDigits),
        _ => false,
    };

    public static string IconStr(int itemID) => ItemData.Get(itemID).TextIcon;

    /// <summary>Merges the stacks that can be merged and puts them behind the others, the one met last first.</summary>
    public static void CombineDuplicate(ref List<ItemObj> objs)
    {
        var merged = Enumerable.Reverse(objs).Where(stack => CanCombine(stack.ID)).GroupBy(stack => stack.ID)
            .Select(stacks => new ItemObj(stacks.Key, stacks.Sum(stack => stack.Value))).ToList();
        objs.RemoveAll(stack => CanCombine(stack.ID));
        objs.AddRange(merged);
    }

    /// <summary>
    /// Unfolds an id level by level into final stacks, which it does not merge. <paramref name="index"/> chooses in every index row.
    /// </summary>
    public static List<ItemObj> GetDrops(int dropID, int index = 0)
    {
        List<ItemObj> stacks = [];
        Queue<(int Id, int Count)> open = new([(dropID, 1)]);
        while (open.TryDequeue(out var next))
        {
            var (id, count) = next;
            if (Unfold(id, count, index) is { } inner)
                foreach (var entry in inner.Where(entry => entry is ( >= 1, >= 1))) open.Enqueue(entry);
            else if (CanCombine(id)) stacks.Add(new(id, count));
            else stacks.AddRange(Times(count, () => new ItemObj(id, 1)));
        }
        return stacks;
    }

    static bool Holds(ItemData kind, int id) => kind.MinID <= id && id <= kind.MaxID;

    // Null for a final id; nothing for an id whose row is missing.
    static IEnumerable<(int Id, int Count)>? Unfold(int id, int count, int index)
    {
        if (IsRandomID(id))
            return RandomData.GetData(id) is { } row ? Times(count, () => ((int)row.IDArray[IDTools.RandPick(row.PArray)], 1)) : [];
        if (IsIndexID(id)) return IndexData.GetData(id) is { } row ? Times(count, () => ((int)row.IDArray[index], 1)) : [];
        if (IsDropID(id))
            return DropData.GetData(id) is { } row ? row.IDArray.Zip(row.NumArray, (inner, each) => ((int)inner, count * each)) : [];
        return null;
    }

    static IEnumerable<T> Times<T>(int count, Func<T> make) => Enumerable.Range(0, count).Select(_ => make());
}
