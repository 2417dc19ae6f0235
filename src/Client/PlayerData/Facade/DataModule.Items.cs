using static ZovGame.Saved;

namespace ZovGame;

// The bag, the equipment and the rewards that wait for harvest.
public sealed partial class DataModule
{
    const int NeverHeld = 0, New = 1, Seen = 2;

    public static List<ItemObj> OfflineItems { get => Read<List<ItemObj>>(Key_OfflineList, []); set => Write(Key_OfflineList, value); }

    public static int GetItem(int id) => Read(CombineKey(Key_ItemN, id), 0);

    /// <summary>An item that the player holds for the first time is marked as new.</summary>
    public static void SetItem(int id, int count)
    {
        Write(CombineKey(Key_ItemN, id), count);
        if (count > 0 && State(id) == NeverHeld) Write(CombineKey(Key_ItemState, id), New);
    }

    public static List<ItemObj> GetItems() =>
        [.. ReadAll<int>(Key_ItemN).Where(item => item.Value >= 1).Select(item => new ItemObj(int.Parse(item.Key), item.Value))];

    public static bool GetItemIsNew(int id) => State(id) == New;
    public static int GetItemNewCount() => NewItems().Count();

    public static void ClearItemState()
    {
        foreach (string id in NewItems()) Write(Key_ItemState + id, Seen);
    }

    /// <summary>The level of a piece; 0 while it is not owned.</summary>
    public static int GetEquip(int id) => Read(CombineKey(Key_EquipN, id), 0);
    public static void SetEquip(int id, int level) => Write(CombineKey(Key_EquipN, id), level);

    static int State(int id) => Read(CombineKey(Key_ItemState, id), NeverHeld);
    static IEnumerable<string> NewItems() => ReadAll<int>(Key_ItemState).Where(item => item.Value == New).Select(item => item.Key);
}
