namespace ZovGame;

/// <summary>Keeps items that wait for the player's return, apart from what the machine produces.</summary>
public sealed partial class OfflineModule : Module<OfflineModule>
{
    /// <summary>The harvest shows itself once in a run; after that it waits for a tap on the machine.</summary>
    public bool Announced { get; set; }
    public bool HaveOffline => OfflineItems().Count > 0;

    public List<ItemObj> OfflineItems() => DataModule.OfflineItems;
}

/// <summary>Has no work of its own: batteries are run by <see cref="MachineModule"/>.</summary>
public sealed class BatteryModule : Module<BatteryModule>;
