/*
 * Shows the branches of the egg tree, the player's eggs and the bin of eggs to collect. Tree
 * builds one row, one upgrade key and one ribbon per branch, Init ties the keys to their windows,
 * and UpdateUI writes the present state. Notices about eggs, the bin or the tree lead back to
 * UpdateUI, which redraws the whole state and so can be called at any time after Init. The arrays
 * follow the order of TreeModule.Branches, and one index serves them all.
 */
namespace ZovGame;

/// <summary>The egg tree's page: roots, branches and crown, each with its nest.</summary>
[Template("Prefabs/ui/TreeFrame")]
public sealed class TreeFrame : Page
{
    const float RowHeight = 330, RowPitch = 364, LowestRow = 226;

    public required TreeRow[] rows;
    public required Text egg, collectegg, Quip;
    public required Button tostorebtn, getallbtn, backbtn;
    public required Button[] upgradebtns;
    public required Node[] maxobjs;
    public required Node Remark;

    /// <summary>The tree is met together with the thieves who have its eggs.</summary>
    public static bool IsOpen => ExplorePages.IsOpen(ExplorePages.Eggs);

    protected override Node Tree()
    {
        // Keys and ribbons are made before the rows because each row takes its own pair as
        // children.
        upgradebtns = [.. TreeModule.Branches.Select(_ =>
            Skin.Key("ui_eggtree_up", Lacquer.Sun, At.TopRight(260, 108, 28, 30), "egg", 40))];
        maxobjs = [.. TreeModule.Branches.Select(_ =>
            Skin.Ribbon("sun", At.TopRight(270, 70, 32, 44), Skin.Title("ui_eggtree_top", 32, At.Inset(26, 6, 26, 14))))];
        rows = [.. TreeModule.Branches.Select((_, branch) =>
            TreeRow.OnTree(At.Bottom(RowHeight, LowestRow + branch * RowPitch), upgradebtns[branch], maxobjs[branch]))];
        return Frame(Wall.Blue, "ui_eggtree_title",
        [
            new Image { Sprite = TreeLooks.Picture("tree"), Catches = false }.On(At.Bottom(1640)),
            Skin.Figure("chirp", At.BottomLeft(260, 260, 70, 1356)),
            Skin.Picture(TreeLooks.Picture("nest"), At.BottomLeft(200, 100, 96, 1300)),
            Remark = Skin.Aside(At.BottomLeft(680, 150, 340, 1370), Quip = Skin.Words("", 34, At.Inset(32, 14, 32, 14))),
            .. rows,
            Skin.Currency("egg", egg = Skin.OnLacquer("", 44, Lacquer.Plum), At.TopRight(260, 64, 40, -98),
                tostorebtn = Skin.PlusKey()),
            getallbtn = TreeLooks.BinKey(At.BottomRight(330, 120, 36, 44), out collectegg),
            backbtn = Skin.BackKey(),
        ]);
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.EGG, Handle);
        this.Listen(NoticeEnum.COLLECT_EGG, Handle);
        this.Listen(NoticeEnum.UPDATE_TREE, Handle);
    }

    // The pop-ups bring remarks of their own, to the very same place.
    protected override void EachFrame()
    {
        // The remark is hidden while the last listed window is a pop-up. An empty list does not
        // match the pattern, so the remark then shows.
        if (ZovFrameManager.Instance is { } windows) Remark.Active = windows.Listed is not [.., Popup];
    }

    public static void Show() => ShowFrame(FrameEnum.TreeFrame);

    public override void Init(object[] objects)
    {
        tostorebtn.Clicked += () => StoreDoor.Store.Enter(tostorebtn, ConfigModule.Instance.StoreOpen);
        backbtn.Clicked += () => ShowFrame(FrameEnum.HomeUI);
        // Branches holds the start IDs. The position picks the row and key, while the start ID
        // names the branch to TreeModule and to the upgrade window.
        foreach (var (branch, start) in TreeModule.Branches.Index())
        {
            rows[branch].Init(start);
            upgradebtns[branch].Clicked += () => TreeUpGradeFrame.Show(start);
        }
        UpdateUI();
    }

    public void Handle(object[] objects) => UpdateUI();

    public void UpdateUI()
    {
        egg.Value = $"{DataModule.Egg}";
        collectegg.Value = $"{DataModule.CollectEgg}";
        // The lambda's branch is a start ID, not a position. The closing remark needs every branch
        // at its top; one unfinished branch keeps the usual one.
        Quip.Value = TreeModule.Branches.All(branch => TreeModule.IsTop(TreeModule.RowOf(branch))) ? "ui_eggtree_done" : "ui_eggtree_quip";
        // Grey below one egg, the same limit at which TreeActions refuses to collect.
        ColorTools.SetGray(getallbtn.Node, DataModule.CollectEgg < 1);
        foreach (var (branch, start) in TreeModule.Branches.Index())
        {
            var row = TreeModule.RowOf(start);
            rows[branch].UpdateUI(row.TreeID);
            // Ribbon and key share a corner of the row, so exactly one of them is active: the
            // ribbon at the top level, the key before it.
            maxobjs[branch].Active = TreeModule.IsTop(row);
            upgradebtns[branch].Node.Active = !TreeModule.IsTop(row);
        }
    }
}
