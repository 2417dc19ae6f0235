/*
 * Turns requests to feed the egg tree or empty its bin into events and carries them out. Collect,
 * Feed and Retry raise an event, and the handler marked for it checks the request, changes
 * TreeModule through Deliver and shows the result. A handler returns 0 when it has done its work
 * and -1 when it refuses. Arguments travel as start ID, then eggs, and are cast back in that
 * order.
 */
namespace ZovGame;

/// <summary>The actions that feed the egg tree and empty its bin.</summary>
public static class TreeActions
{
    const int Refused = -1;

    public static void Collect() => EventModule.Instance.HandleEarned(EventEnum.TREE_COLLECT);

    [Handles(EventEnum.TREE_COLLECT)]
    static int TREE_COLLECT(object[] objs)
    {
        if (DataModule.CollectEgg < 1) return Refused;
        List<ItemObj> eggs = [];
        // The list is filled by the first step and read by the second, so the window depends on
        // the delivery having run.
        EventModule.Instance.Deliver(() => eggs = EmptyBinForPlay(), show: () => GetItemsFrame.Show(eggs));
        return 0;
    }

    public static void Feed(int startID, int eggs) => EventModule.Instance.HandleEvent(EventEnum.TREE_UPGRADE, startID, eggs);

    [Handles(EventEnum.TREE_UPGRADE)]
    static int TREE_UPGRADE(object[] objs) => Attempt((int)objs[0], (int)objs[1]);

    public static void Retry(int startID, int eggs) => EventModule.Instance.HandleEarned(EventEnum.TREE_REUPGRADE, startID, eggs);

    [Handles(EventEnum.TREE_REUPGRADE)]
    static int TREE_REUPGRADE(object[] objs)
    {
        // The bin is emptied first, so CanFeed judges the state after that. The result is 0 even
        // if the attempt is refused, because the bin has been emptied by then.
        EmptyBinForPlay();
        Attempt((int)objs[0], (int)objs[1]);
        return 0;
    }

    static List<ItemObj> EmptyBinForPlay()
    {
        CountTaskModule.BookPlay();
        return TreeModule.Instance.CollectEggEvent();
    }

    static int Attempt(int startID, int eggs)
    {
        if (!TreeModule.CanFeed(startID, eggs)) return Refused;
        // Read before the upgrade, which may change this entry; the window needs the tree ID from
        // which the attempt started.
        int fromTreeID = DataModule.treeData[startID];
        bool success = false;
        List<ItemObj>? extra = null;
        EventModule.Instance.Deliver(() => success = TreeModule.Instance.UpgradeEvent(startID, eggs, out extra), show: () =>
        {
            TreeUpGradingFrame.Show(success, startID, fromTreeID, eggs, extra);
            NoticeTool.Broadcast(NoticeEnum.UPDATE_TREE);
        });
        return 0;
    }
}
