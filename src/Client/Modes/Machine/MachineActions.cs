namespace ZovGame;

/// <summary>The actions that save the machines' harvests, and give and use batteries.</summary>
static class MachineActions
{
    public static void Save(MachineSave save) => EventModule.Instance.HandleEvent(EventEnum.MACHINE_CLICK, save.Flags);

    [Handles(EventEnum.MACHINE_CLICK)]
    static int MACHINE_CLICK(object[] objs)
    {
        var save = MachineModule.Instance.NextSave;
        save.Ask((bool[])objs[0]);
        List<ItemObj> items = [];
        EventModule.Instance.SyncData(MachineModule.Instance.Event_FinishSync);
        EventModule.Instance.Deliver(() => items = Book(save), show: () => GetItemsFrame.ShowAny(items));
        return 0;
    }

    /// <summary>Writes the harvest, its boxes, its play and what it counts for into the document. The caller uploads them.</summary>
    public static List<ItemObj> Book(MachineSave save)
    {
        if (save.Played) CountTaskModule.BookPlay();
        if (save.Boxes) GameController.CountDeed(TaskKind.Harvest);
        if (save.Heats)
        {
            CountTaskModule.BookPlay();
            GameController.CountDeed(TaskKind.Heating);
        }
        var items = MachineModule.Instance.Event_StartSync(offlinex2: save.Doubled, getbox: save.Boxes);
        foreach (var item in items) Log.Debug($"{item.ID}<------>{item.Value}");
        ItemModule.Instance.GetDrop(items);
        return items;
    }

    public static void HarvestDrill(bool byPlayer, long elapsed = 0) =>
        EventModule.Instance.HandleEvent(EventEnum.HARVEST_GROUNDGOLD, byPlayer, elapsed);

    [Handles(EventEnum.HARVEST_GROUNDGOLD)]
    static int HARVEST_GROUNDGOLD(object[] objs)
    {
        DrillingModule.Instance.HarvestGroundGold();
        if ((bool)objs[0]) Saved.Count(DataModule.Key_Alv_ground);
        return 0;
    }

    [Handles(EventEnum.BATTERY_USE)]
    static int BATTERY_USE(object[] objs)
    {
        // It collects first. By its turn a harvest may be on offer.
        if (OfflineHarvestFrame.IsOffering) return MachineModule.NoBattery;
        int result = 0;
        EventModule.Instance.Deliver(() => result = MachineModule.Instance.UseBattery(), show: () =>
        {
            if (result == 0) NoticeTool.Broadcast(NoticeEnum.BATTERY_IN);
        });
        return result;
    }

    [Handles(EventEnum.BATTERY_GIFT)]
    static int BATTERY_GIFT(object[] objs)
    {
        if (TimeLeftCountModule.Instance.GetCount(BatteryGift.DailyCounter) < 1) return TimeLeftCountModule.NoneLeftToday;
        List<ItemObj> items = [];
        EventModule.Instance.Deliver(() =>
        {
            CountTaskModule.BookPlay();
            TimeLeftCountModule.Instance.Use(BatteryGift.DailyCounter);
            CountdownModule.Instance.StartCount(CountdownModule.BatteryGift);
            items = GrantBatteries();
        }, show: () =>
        {
            GetItemsFrame.ShowAny(items);
            NoticeTool.Broadcast(NoticeEnum.BatteryGiftUpdate);
        });
        return 0;
    }

    /// <summary>At once: while one waited in the queue, that of the next level would be dropped.</summary>
    public static void RewardLevel(string trigger) =>
        EventModule.Instance.HandleAtOnce(EventEnum.LEVELPASS_BATTERY, trigger, ItemGetReason.BATTERY_LEVEL_PASS);

    [Handles(EventEnum.LEVELPASS_BATTERY)]
    static int LEVELPASS_BATTERY(object[] objs)
    {
        GrantBatteries();
        DataModule.LevelEndOwed = false;
        return 0;
    }

    static List<ItemObj> GrantBatteries()
    {
        var items = ItemTools.GetDrops(Con.Int("BatteryGiftDropID"));
        ItemModule.Instance.GetDrop(items);
        return items;
    }
}

/// <summary>
/// What the machine's next save is to do: all that was asked for since the last one began, also while an action for it waits its turn.
/// </summary>
sealed class MachineSave
{
    /// <summary>What the action takes.</summary>
    public bool[] Flags { get; } = new bool[3];

    /// <summary>For the harvest: a heating has a play of its own.</summary>
    public ref bool Played => ref Flags[0];
    public ref bool Doubled => ref Flags[1];
    public ref bool Boxes => ref Flags[2];
    public bool Heats { get; set; }

    public void Ask(bool[] flags)
    {
        for (int i = 0; i < Flags.Length; i++) Flags[i] |= flags[i];
    }

    public void Clear()
    {
        Array.Clear(Flags);
        Heats = false;
    }
}
