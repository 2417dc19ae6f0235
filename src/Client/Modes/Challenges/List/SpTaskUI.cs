/*
 * Fills a scrolling page with one row per entry and scrolls to the level that comes next. Show
 * opens the page, Init reads its number and SetPage does the building; TriesPage calls ClearPage
 * and SetPage again when the page is switched. The rows come from the template named in
 * SpTaskUIData, and the key for extra tries is tied to the ChallengeMode that shares its counter.
 */
namespace ZovGame;

/// <summary>A row of the list page.</summary>
public interface ISpTaskItem
{
    /// <summary>True for the level that is the next to clear.</summary>
    bool Init(SpTaskItemData data);
}

/// <summary>Lists the entries of a page, each as the row that the page names. No key leads here.</summary>
[Template("Prefabs/ui/SpTaskUI")]
public sealed class SpTaskUI : TriesPage
{
    const float TriesHeight = 110, Gap = 20;

    public required Scroll ShowPart;

    public Node ItemParent => ShowPart.Content!.Node;

    protected override Node Tree() => Frame(Wall.Blue, "",
        ShowPart = Skin.Scroll(At.Inset(20, 0, 20, 190), Gap),
        Tries(At.Top(TriesHeight, 0, 44)),
        BackBtn = Skin.BackKey());

    public static void Show(int page) => ShowFrame(FrameEnum.SpTaskUI, [page]);

    /// <summary>
    /// Keeps the order of SpTaskItemData.All, and SetPage relies on that order for the place of
    /// each row.
    /// </summary>
    public static List<SpTaskItemData> GetItemDatas(SpTaskUIData uidata) =>
        [.. SpTaskItemData.All.Where(entry => entry.Page == uidata.Index)];

    /// <summary>
    /// The page number is read at index 1, though Show passes it as the sole argument, so slot 0
    /// has to be filled on the way here.
    /// </summary>
    public override void Init(object[] objects) => SetPage((int)objects[1]);

    public override void SetPage(int pageIndex)
    {
        var uidata = SpTaskUIData.Get(pageIndex);
        Title.Value = uidata.Title;
        base.SetPage(pageIndex);
        var view = ShowPart.Node.Area!;
        // With a tries counter the list starts 110 + 20 = 130 lower, to leave room for the strip;
        // without one it uses the full height.
        view.OffsetMax = view.OffsetMax with { Y = uidata.DayCountLimitIndex != 0 ? -TriesHeight - Gap : 0 };
        int mark = 0;
        float height = 0;
        foreach (var (place, entry) in GetItemDatas(uidata).Index())
        {
            var row = ObjTools.CreateFromTemplate(ItemParent, uidata.ItemPrefab)!;
            height = row.Area!.Height;
            // One less than the marked place, so that the row before it stays in view. If several
            // rows answer true, the last one wins.
            if (row.Get<ISpTaskItem>()!.Init(entry)) mark = place - 1;
        }
        ItemParent.Get<Stack>()!.Place();
        // A mark at place 3 gives 2, so the offset is one gap and two row heights. Places 0 and 1
        // give -1 and 0, which both end at the top. The height is that of the last row made, so
        // the rows of a page must be equally high.
        ShowPart.Offset = Gap * Math.Max(mark - 1, 0) + height * Math.Max(mark, 0);
    }

    public override void ClearPage()
    {
        base.ClearPage();
        // Without this, ResetPage would add the new rows below the old ones.
        ObjTools.ClearChild(ItemParent);
    }

    protected override void SetAddTimeBtn(SpTaskUIData uidata)
    {
        // TriesPage has already dropped the key's old handlers, so a counter that matches no mode
        // leaves the key without work.
        if (Array.Find(ChallengeMode.All, mode => mode.Extra.Plays == uidata.AdCountLimitIndex) is not { } mode) return;
        AddRedPoint.UpdatePath(mode.Extra.ListRedPath);
        AddTimeBtn.Clicked += () =>
        {
            if (Counters.GetCount(uidata.AdCountLimitIndex) < 1) ShowTips("TIPS", "no_challenge_times");
            else mode.Offer(Added);
        };

        void Added()
        {
            if (mode == ChallengeMode.Boss) NoticeTool.Broadcast(NoticeEnum.DIAMOND);
            AnnounceTry(uidata.DayCountLimitIndex);
        }
    }
}
