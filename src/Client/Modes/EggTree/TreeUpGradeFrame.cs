/*
 * Lets the player choose how many eggs to stake on a branch and hands the attempt to
 * TreeActions.Feed. The amount keys all go through Put, which clamps the number and has UpdatePut
 * redraw the stake, the chance and the bar. UpdateUI redraws the whole window, on opening and
 * whenever one of three notices arrives. It ends by staking the full stock, so an amount set by
 * hand does not outlast such a notice.
 */
namespace ZovGame;

/// <summary>Asks how many eggs a branch shall be fed.</summary>
[Template("Prefabs/ui/TreeUpGradeFrame")]
public sealed class TreeUpGradeFrame : Popup
{
    public required Text fromlv, tolv, fromdesc, todesc, lv, desc, egg, setegg, successpercent, collectegg;
    public required Image fromchapter, fromicon, tochapter, toicon, chapter, icon;
    public required Button addbtn, delbtn, maxbtn, upgradebtn, getallbtn;
    /// <summary>
    /// UpdateUI keeps just one of the two active: full for a top row, notfull for a row that can
    /// still grow.
    /// </summary>
    public required Node full, notfull;
    public required Bar Chance;

    /// <summary>
    /// Only Put writes inputegg, which keeps it between 0 and the stock at that moment.
    /// </summary>
    int startID, inputegg;

    public Button backbtn => Cross;

    protected override (string, string?)? Quip => ("pepper", "ui_eggtree_feed_quip");

    protected override Node Tree() => Frame("",
        full = new(nameof(full), At.Top(430, 0, 48),
            TreeLooks.Step(At.Top(330, 0, 160), out chapter, out icon, out lv, out desc),
            Skin.Ribbon("sun", At.Bottom(74, 0, 200), Skin.Title("ui_eggtree_top", 36, At.Inset(36, 6, 36, 14)))),
        notfull = new(nameof(notfull), At.Top(810, 0, 48),
            new Node("Steps", At.Top(330),
                TreeLooks.Step(At.Left(376), out fromchapter, out fromicon, out fromlv, out fromdesc), TreeLooks.Arrow(),
                TreeLooks.Step(At.Right(376), out tochapter, out toicon, out tolv, out todesc)),
            Skin.Row(At.Top(110, 366), 18,
                delbtn = Skin.IconKey("minus", At.Centre(110, 110), Lacquer.Sky, 24),
                Skin.Well(At.Centre(360, 110), setegg = Skin.Label("", 52, At.Fill(12))),
                addbtn = Skin.IconKey("plus", At.Centre(110, 110), Lacquer.Sky, 24),
                maxbtn = Skin.Key("ui_max", Lacquer.Sky, At.Centre(180, 110), size: 40)),
            successpercent = Skin.Label("", 40, At.Top(56, 504)),
            Chance = Skin.Bar(Lacquer.Leaf, At.Top(40, 572, 60)),
            upgradebtn = Skin.Key("ui_eggtree_up", Lacquer.Sun, At.Bottom(140, 10, 180), "egg", 56)),
        new Node("Eggs", At.Top(120, 0, 48),
            Skin.Well(At.Left(376), Skin.Amount("egg", egg = Skin.Label("", 48, At.Centre(0, 76)), At.Fill())),
            getallbtn = TreeLooks.BinKey(At.Right(376), out collectegg)));

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.EGG, Handle);
        this.Listen(NoticeEnum.COLLECT_EGG, Handle);
        this.Listen(NoticeEnum.UPDATE_TREE, Handle);
    }

    public static void Show(int startID) => ShowFrame(FrameEnum.TreeUpGradeFrame, [startID]);

    public override void Init(object[] objects)
    {
        startID = (int)objects[1];
        title.Value = TreeData.Get(startID).Name;
        // Needs startID, which is why that is set first.
        UpdateUI();
        addbtn.Clicked += () => Put(inputegg + 1);
        delbtn.Clicked += () => Put(inputegg - 1);
        maxbtn.Clicked += () => Put(DataModule.Egg);
        upgradebtn.Clicked += () =>
        {
            // Grayed or not, the key still has to answer for an empty stake, whose chance is 0.
            if (inputegg < 1) ShowTips("TIPS", "tips_put_in_egg");
            else TreeActions.Feed(startID, inputegg);
        };
    }

    /// <summary>
    /// The payload is ignored and everything is read afresh from DataModule, so a notice must come
    /// after the data has changed.
    /// </summary>
    public void Handle(object[] objects) => UpdateUI();

    public void UpdateUI()
    {
        var row = TreeModule.RowOf(startID);
        full.Active = TreeModule.IsTop(row);
        notfull.Active = !full.Active;
        if (full.Active) TreeLooks.Show(row, chapter, icon, lv, desc);
        else
        {
            TreeLooks.Show(row, fromchapter, fromicon, fromlv, fromdesc);
            // Reached only below the top, where NextID leads to a row.
            TreeLooks.Show(TreeData.Get(row.NextID), tochapter, toicon, tolv, todesc);
        }
        ColorTools.SetGray(getallbtn.Node, DataModule.CollectEgg < 1);
        egg.Value = $"{DataModule.Egg}";
        collectegg.Value = $"{DataModule.CollectEgg}";
        // Staking more than needed costs nothing: with 30 eggs and a NeedEgg of 10 the chance is
        // capped at 1, and UpgradeEvent takes eggs only on a failure.
        Put(DataModule.Egg);
    }

    public void UpdatePut()
    {
        int treeID = DataModule.treeData[startID];
        setegg.Value = TreeLooks.Stake(treeID, inputegg);
        successpercent.Value = TreeLooks.Chance(treeID, inputegg);
        Chance.Glide(TreeModule.GetPercentage(treeID, inputegg));
        ColorTools.SetGray(upgradebtn.Node, inputegg < 1);
    }

    /// <summary>
    /// With 3 eggs in stock, plus at 3 stays at 3 and minus at 0 stays at 0. The stock must not be
    /// negative, or Clamp throws.
    /// </summary>
    void Put(int eggs)
    {
        inputegg = Math.Clamp(eggs, 0, DataModule.Egg);
        UpdatePut();
    }
}
