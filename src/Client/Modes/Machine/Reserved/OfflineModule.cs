// Nothing in the game makes items wait.

namespace ZovGame;

public sealed partial class OfflineModule
{
    public string OfflineTime() => TimeTools.ShortTime(Saved.Read(DataModule.Key_OfflineTime, 0L));

    public void AddOfflineItems(List<ItemObj> items)
    {
        // Old and new items go into one fresh list, so duplicates are merged across both.
        List<ItemObj> all = [.. items, .. OfflineItems()];
        ItemTools.CombineDuplicate(ref all);
        DataModule.OfflineItems = all;
    }

    /// <summary>Grants what waits.</summary>
    public List<ItemObj> Harvest()
    {
        // The items are granted before the list is emptied, so they still wait if granting throws.
        var items = ItemModule.Give(OfflineItems());
        DataModule.OfflineItems = [];
        Saved.Write(DataModule.Key_OfflineTime, 0L);
        return items;
    }
}
