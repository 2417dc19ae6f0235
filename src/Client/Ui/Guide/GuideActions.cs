namespace ZovGame;

/// <summary>The gifts of the first minutes.</summary>
static class GuideActions
{
    [Handles(EventEnum.TUTORIAL_DROP)]
    static int TUTORIAL_DROP(object[] objs)
    {
        // A touch that missed the guide's hole has saved nothing, and an opening that is played again would pay again.
        LogicModule.Instance.Save();
        ItemModule.Instance.GetDrop(ItemTools.GetDrops(Con.Int("TutorialDrop")));
        return 0;
    }

    /// <summary>At once: the device knows already that the guide is over, and would never ask for its gift again.</summary>
    public static void Skip(int drop) => EventModule.Instance.HandleAtOnce(EventEnum.SKIPTUTORIAL, drop);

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
