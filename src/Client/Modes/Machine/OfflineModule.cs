namespace ZovGame;

/// <summary>Keeps items that wait for the player's return, apart from what the machine produces.</summary>
public sealed class OfflineModule : Module<OfflineModule>
{
    /// <summary>The harvest shows itself once in a run; after that it waits for a tap on the machine.</summary>
    public bool Announced { get; set; }
    public bool HaveOffline => OfflineItems().Count > 0;

    public List<ItemObj> OfflineItems() => DataModule.OfflineItems;
    public string OfflineTime() => TimeTools.ShortTime(Saved.Read(DataModule.Key_OfflineTime, 0L));

    public void AddOfflineItems(List<ItemObj> items)
    {
        List<ItemObj> all = [.. items, .. OfflineItems()];
        ItemTools.CombineDuplicate(ref all);
        DataModule.OfflineItems = all;
    }

    /// <summary>Grants what waits.</summary>
    public List<ItemObj> Harvest()
    {
        var items = ItemModule.Give(OfflineItems());
        DataModule.OfflineItems = [];
        Saved.Write(DataModule.Key_OfflineTime, 0L);
        return items;
    }
}

/// <summary>Has no work of its own: batteries are run by <see cref="MachineModule"/>.</summary>
public sealed class BatteryModule : Module<BatteryModule>;
