namespace ZovGame;

/// <summary>The gifts of the first minutes.</summary>
static class GuideActions
{
    [Handles(EventEnum.TUTORIAL_DROP)]
    static int TUTORIAL_DROP(object[] objs)
    {
        ItemModule.Instance.GetDrop(ItemTools.GetDrops(Con.Int("TutorialDrop")));
        EventModule.Instance.SyncData();
        return 0;
    }

    public static void Skip(int drop) => EventModule.Instance.HandleEvent(EventEnum.SKIPTUTORIAL, drop);

    /// <summary>Whoever skips the guide still gets what it would have brought him.</summary>
    [Handles(EventEnum.SKIPTUTORIAL)]
    static int SKIPTUTORIAL(object[] objs)
    {
        var drops = ItemModule.Give(ItemTools.GetDrops((int)objs[0]));
        EventModule.Instance.SyncData(() =>
        {
            NoticeTool.Broadcast(NoticeEnum.ITEM_UPDATE);
            if (drops.Count > 0) GetItemsFrame.Show(drops);
        });
        return 0;
    }
}
