/*
 * Opens boxes, takes a chosen piece of gear and clears the bag's new marks, each through an event.
 * The public methods raise the events, and the handlers below answer with 0 or a refusal code.
 * Both handlers that give gear check the request first, then settle what is found, and hand
 * Deliver one step that changes the data and one that shows the result. A refusal returns before
 * Deliver and leaves the stock as it was.
 */
namespace ZovGame;

/// <summary>The actions that open boxes and mark the bag as seen.</summary>
public static class BagActions
{
    /// <summary>
    /// Answers of the handlers when they refuse. 0 means accepted, so none of these may be 0.
    /// </summary>
    public const int NothingChosen = -1, NoSuchBoxes = -1401, HasCome = -1405;

    /// <summary>
    /// An int array is not an object array, so the pair travels as a single argument, and BOX_USE
    /// unpacks it from objs[0].
    /// </summary>
    public static void Open(int box, int count) => EventModule.Instance.HandleEvent(EventEnum.BOX_USE, new[] { box, count });

    /// <param name="offeredAsNew">The player has not agreed to a double.</param>
    public static void Choose(int piece, int box, bool offeredAsNew = false) =>
        EventModule.Instance.HandleEvent(EventEnum.SELESELF_EQUIP, piece, box, offeredAsNew);

    public static void ClearNew() => EventModule.Instance.HandleEvent(EventEnum.CLEAR_BAG_NEW);

    [Handles(EventEnum.BOX_USE)]
    static int BOX_USE(object[] objs)
    {
        var order = (int[])objs[0];
        var (box, count) = (order[0], order[1]);
        int held = DataModule.GetItem(box), drop = BoxData.Get(box).dropID;
        // Refuses zero, negative numbers and more boxes than are held.
        if (count < 1 || count > held) return NoSuchBoxes;

        // Draws once for each box and joins the results. This happens before Deliver, so the data
        // step and the window work with the same find.
        var found = EquipModule.Instance.HandleEquipDrop([.. Enumerable.Range(0, count).SelectMany(_ => ItemTools.GetDrops(drop))]);
        EventModule.Instance.Deliver(() =>
        {
            // Uses the number read at the start: 5 held and 2 opened leave 3.
            DataModule.SetItem(box, held - count);
            ItemModule.Instance.GetDrop(found);
            GameController.CountDeed(TaskKind.NewGear, count);
            GameController.CountAchievement(AchievementKind.NewGear, count);
            GameController.CountDeed(TaskKind.Box, count);
        }, show: () =>
        {
            RedModule.Announce(BagModule.RedPath);
            NoticeTool.Broadcast(NoticeEnum.ITEM_UPDATE);
            GetItemsFrame.ShowAny(found);
        });
        return 0;
    }

    /// <param name="objs">The piece, the box that pays for it if there is one, and whether it was offered as new.</param>
    [Handles(EventEnum.SELESELF_EQUIP)]
    static int SELESELF_EQUIP(object[] objs)
    {
        int piece = (int)objs[0];
        // A missing entry, a null and anything but an int all become null, which means that no box
        // pays for the piece.
        var box = objs.ElementAtOrDefault(1) as int?;
        if (!EquipData.Has(piece)) return NothingChosen;
        if (box != null && DataModule.GetItem(box.Value) < 1) return NoSuchBoxes;
        // On a slow line an earlier choice or a draw can bring it first. The list then shows that he has it.
        if (objs.ElementAtOrDefault(2) is true && EquipModule.Instance.CheckHave(piece))
        {
            NoticeTool.Broadcast(NoticeEnum.BOX_EQUIP_UPDATE);
            return HasCome;
        }

        var found = EquipModule.Instance.HandleEquipDrop([new(piece, 1)]);
        EventModule.Instance.Deliver(() =>
        {
            ItemModule.Instance.GetDrop(found);
            EquipModule.Instance.CountAsSeen(piece);
            GameController.CountDeed(TaskKind.Box);
            GameController.CountDeed(TaskKind.NewGear);
            GameController.CountAchievement(AchievementKind.NewGear);
            // Paid in the same step that gives the piece, so that the two are delivered together.
            if (box != null) UseUp(box.Value);
        }, show: () =>
        {
            GetItemsFrame.Show(found);
            NoticeTool.Broadcast(NoticeEnum.UPDATE_LOTTERY);
            RedModule.Announce(BagModule.RedPath);
        });
        return 0;
    }

    [Handles(EventEnum.CLEAR_BAG_NEW)]
    static int CLEAR_BAG_NEW(object[] objs)
    {
        DataModule.ClearItemState();
        RedModule.Announce(BagModule.RedPath);
        return 0;
    }

    /// <summary>
    /// DeleteBox reports through left how many remain. With 2 left the choice window is refreshed
    /// for the next pick; with none it closes.
    /// </summary>
    static void UseUp(int box)
    {
        int left = 0;
        ItemModule.Instance.DeleteBox(box, ref left);
        if (left > 0) NoticeTool.Broadcast(NoticeEnum.BOX_EQUIP_UPDATE);
        else ZovFrame.HideFrame(FrameEnum.BoxEquipFrame);
    }
}
