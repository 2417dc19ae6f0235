namespace ZovGame;

/// <summary>The actions that feed the egg tree and empty its bin.</summary>
public static class TreeActions
{
    const int Refused = -1;

    public static void Collect() => EventModule.Instance.HandleEvent(EventEnum.TREE_COLLECT);

    [Handles(EventEnum.TREE_COLLECT)]
    static int TREE_COLLECT(object[] objs)
    {
        List<ItemObj> eggs = [];
        EventModule.Instance.InOneUpload(() => eggs = EmptyBinForPlay(), () => GetItemsFrame.Show(eggs));
        return 0;
    }

    public static void Feed(int startID, int eggs) => EventModule.Instance.HandleEvent(EventEnum.TREE_UPGRADE, startID, eggs);

    [Handles(EventEnum.TREE_UPGRADE)]
    static int TREE_UPGRADE(object[] objs) => Attempt((int)objs[0], (int)objs[1]);

    public static void Retry(int startID, int eggs) => EventModule.Instance.HandleEvent(EventEnum.TREE_REUPGRADE, startID, eggs);

    [Handles(EventEnum.TREE_REUPGRADE)]
    static int TREE_REUPGRADE(object[] objs)
    {
        int result = 0;
        EventModule.Instance.InOneUpload(() =>
        {
            EmptyBinForPlay();
            result = Attempt((int)objs[0], (int)objs[1]);
        });
        return result;
    }

    static List<ItemObj> EmptyBinForPlay()
    {
        CountTaskModule.BookPlay();
        return TreeModule.Instance.CollectEggEvent();
    }

    static int Attempt(int startID, int eggs)
    {
        if (!TreeModule.CanFeed(startID, eggs)) return Refused;
        int fromTreeID = DataModule.treeData[startID];
        bool success = TreeModule.Instance.UpgradeEvent(startID, eggs, out var extra);
        EventModule.Instance.SyncData(() =>
        {
            TreeUpGradingFrame.Show(success, startID, fromTreeID, eggs, extra);
            NoticeTool.Broadcast(NoticeEnum.UPDATE_TREE);
        });
        return 0;
    }
}
