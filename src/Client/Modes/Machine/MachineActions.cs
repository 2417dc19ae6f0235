namespace ZovGame;

/// <summary>The actions that save the machines' harvests, and give and use batteries.</summary>
static class MachineActions
{
    [Handles(EventEnum.MACHINE_CLICK)]
    static int MACHINE_CLICK(object[] objs)
    {
        var flags = (bool[])objs[0];
        var machine = MachineModule.Instance;
        if (flags[0]) CountPlay();
        var items = machine.Event_StartSync(offlinex2: flags[1], getbox: flags[2]);
        foreach (var item in items) Log.Debug($"{item.ID}<------>{item.Value}");
        ItemModule.Instance.GetDrop(items);
        EventModule.Instance.SyncData(() =>
        {
            machine.Event_FinishSync();
            ShowReward(items);
        });
        return 0;
    }

    /// <param name="objs">Whether it counts as the player's own harvest.</param>
    [Handles(EventEnum.HARVEST_GROUNDGOLD)]
    static int HARVEST_GROUNDGOLD(object[] objs)
    {
        DrillingModule.Instance.HarvestGroundGold();
        if ((bool)objs[0]) Saved.Write(DataModule.Key_Alv_ground, Saved.Read(DataModule.Key_Alv_ground, 0) + 1);
        EventModule.Instance.SyncData();
        return 0;
    }

    [Handles(EventEnum.BATTERY_USE)]
    static int BATTERY_USE(object[] objs)
    {
        int result = MachineModule.Instance.UseBattery();
        EventModule.Instance.SyncData(result == 0 ? () => NoticeTool.Broadcast(NoticeEnum.BATTERY_IN) : null);
        return result;
    }

    [Handles(EventEnum.BATTERY_GIFT)]
    static int BATTERY_GIFT(object[] objs)
    {
        CountPlay();
        TimeLeftCountModule.Instance.Eat(BatteryGift.DailyCounter);
        CountdownModule.Instance.StartCount(CountdownModule.BatteryGift);
        var items = GrantBatteries();
        EventModule.Instance.SyncData(() =>
        {
            ShowReward(items);
            NoticeTool.Broadcast(NoticeEnum.BatteryGiftUpdate);
        });
        return 0;
    }

    [Handles(EventEnum.LEVELPASS_BATTERY)]
    static int LEVELPASS_BATTERY(object[] objs)
    {
        GrantBatteries();
        EventModule.Instance.SyncData();
        return 0;
    }

    static void CountPlay()
    {
        DataModule.AdNum++;
        CountTaskModule.Instance.AddOne([1, 2]);
    }

    static List<ItemObj> GrantBatteries()
    {
        var items = ItemTools.GetDrops(Con.Int("BatteryGiftDropID"));
        ItemModule.Instance.GetDrop(items);
        return items;
    }

    static void ShowReward(List<ItemObj> items)
    {
        if (items.Count > 0) ZovFrame.ShowFrame(FrameEnum.GetItemsFrame, [items]);
    }
}
