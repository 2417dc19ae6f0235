/*
 * Builds the pop-ups that follow an egg-tree roll, one for a grown branch and one for a failed
 * attempt, and the pop-up that gives back the eggs in the bin. Both outcome pop-ups get the row as
 * it was before the roll and work out what to show from the tree's table. Their Show methods pack
 * the values and Init unpacks them by position, so the two must change together. The failure and
 * bin pop-ups hand their follow-up action to AdShowCount.Accept and then hide.
 */
namespace ZovGame;

/// <summary>Shows what a branch has grown into.</summary>
[Template("Prefabs/ui/TreeUpGradeSuccessFrame")]
public sealed class TreeUpGradeSuccessFrame : Popup
{
    public required TreeRow row;
    public required Image fromchapter, fromicon, tochapter, toicon;
    public required Text fromlv, tolv, fromdesc, todesc, extratips, extra;
    public required Button backbtn;

    /// <summary>
    /// Held from Init until Leave, which opens the window of received items. Null or an empty list
    /// opens none.
    /// </summary>
    List<ItemObj>? drop;

    protected override Node Tree() => Frame("",
        row = TreeRow.OnBough(Skin.Rays(At.Centre(700, 700)), TreeLooks.Chick()),
        new Node("Steps", At.Top(330, 0, 48),
            TreeLooks.Step(At.Left(376), out fromchapter, out fromicon, out fromlv, out fromdesc), TreeLooks.Arrow(),
            new Node("Grown", At.Right(376), new Pop { Delay = 0.3f },
                TreeLooks.Step(At.Fill(), out tochapter, out toicon, out tolv, out todesc))),
        Skin.Well(At.Top(110, 0, 48), extratips = Skin.Label("", 38, At.Inset(32, 0, 240), align: 0),
            Skin.Amount("egg", extra = Skin.Label("", 48, At.Centre(0, 76)), At.Right(230))),
        Skin.Row(At.Top(124), 0, backbtn = Skin.Key("OK", Lacquer.Sun, At.Centre(400, 124))));

    /// <summary>
    /// fromTreeID is the row before the growth; Init finds the new one through its NextID.
    /// </summary>
    public static void Show(int startID, int fromTreeID, List<ItemObj>? extra) =>
        ShowFrame(FrameEnum.TreeUpGradeSuccessFrame, [startID, fromTreeID, extra]);

    /// <summary>
    /// The casts follow the order in Show, moved up by one, because index 0 holds none of Show's
    /// values.
    /// </summary>
    public override void Init(object[] objects)
    {
        int startID = (int)objects[1];
        var from = TreeData.Get((int)objects[2]);
        drop = (List<ItemObj>?)objects[3];
        row.Init(startID);
        // row.Init has just drawn the saved row; this draws the successor of the old row instead.
        // A top row has no successor and is drawn itself.
        row.UpdateUI(TreeModule.IsTop(from) ? from.TreeID : from.NextID);
        title.Value = TreeData.Get(startID).Name;
        backbtn.Clicked += Leave;
        // A NextID below 1 names no row to look up, so both steps and the egg line keep the blanks
        // they were built with.
        if (TreeModule.IsTop(from)) return;
        TreeLooks.Show(from, fromchapter, fromicon, fromlv, fromdesc);
        TreeLooks.Show(TreeData.Get(from.NextID), tochapter, toicon, tolv, todesc);
        // The bonus hangs on the row that was left, just as UpgradeEvent builds its drop from the
        // AddEgg of the row it starts from.
        extratips.Value = TreeLooks.Say("success_get:{0}", (int)from.AddEgg);
        extra.Value = TreeLooks.Say("+{0}", (int)from.AddEgg);
    }

    protected override void Leave()
    {
        if (drop is [_, ..]) GetItemsFrame.Show(drop);
        Hide();
    }
}

/// <summary>Tells where the eggs of a failed attempt went, and offers another roll for a play.</summary>
[Template("Prefabs/ui/TreeUpGradeFailedFrame")]
public sealed class TreeUpGradeFailedFrame : Popup
{
    public required TreeRow row;
    public required Text lv, desc, successpercent, losttips;
    public required Image chapter, icon;
    public required Button upgradebtn;
    public required AdShowCount adshowcount;

    public Button backbtn => Cross;

    protected override Node Tree()
    {
        var tree = Frame("",
            row = TreeRow.OnBough(TreeLooks.Tumble().Swaying(4, 1.6f)),
            new Node("Loss", At.Top(330, 0, 48), TreeLooks.Step(At.Left(376), out chapter, out icon, out lv, out desc),
                losttips = Skin.Words("", 38, At.Inset(408))),
            successpercent = Skin.Words("", 36, At.Top(96, 0, 48)),
            Skin.Row(At.Top(128), 0, upgradebtn = Skin.Key("ui_eggtree_retry", Lacquer.Sky, At.Centre(720, 128), "watch_ad")));
        // Added only after Frame has run, since upgradebtn gets its value while the tree is being
        // built.
        adshowcount = upgradebtn.Node.Add(new AdShowCount { reason = AdReason.EggReupgrade });
        return tree;
    }

    public static void Show(int startID, int fromTreeID, int eggs) =>
        ShowFrame(FrameEnum.TreeUpGradeFailedFrame, [startID, fromTreeID, eggs]);

    public override void Init(object[] objects)
    {
        int startID = (int)objects[1], fromTreeID = (int)objects[2], eggs = (int)objects[3];
        // The retry stakes the lost eggs plus ExtraEggs: 5 lost eggs are offered as 7.
        int more = eggs + TreeModule.ExtraEggs;
        float chance = TreeModule.GetPercentage(fromTreeID, eggs);
        row.Init(startID);
        row.UpdateUI(fromTreeID);
        title.Value = TreeData.Get(startID).Name;
        losttips.Value = TreeLooks.Say("give_up_lost{0}", eggs);
        TreeLooks.Show(TreeData.Get(fromTreeID), chapter, icon, lv, desc);
        // The second number is the gain, not the new total. If NeedEgg is 10, 5 eggs give 0.5 and
        // 7 give 0.7, so it shows 0.5 and 0.2 as percentages. GetPercentage stops at 1, so after 9
        // eggs the gain is only 0.1.
        successpercent.Value = TreeLooks.Say("present_rate:{0:P1}+{1:P1}", chance, TreeModule.GetPercentage(fromTreeID, more) - chance);
        upgradebtn.Clicked += () =>
        {
            // The callback captures the locals startID and more, so it needs nothing from the
            // pop-up once that is hidden.
            adshowcount.Accept(() => TreeActions.Retry(startID, more));
            Hide();
        };
    }
}

/// <summary>Offers the eggs of failed attempts back for a play.</summary>
[Template("Prefabs/ui/CollectFrame")]
public sealed class CollectFrame : Popup
{
    public required Text collectegg, tips;
    public required Button okbtn;
    public required AdShowCount adshowcount;

    public Button closebtn => Cross;

    protected override (string, string?)? Quip => ("pim", "ui_eggtree_nest_quip");

    protected override Node Tree()
    {
        var tree = Frame("ui_eggtree_nest",
            TreeLooks.Bough(At.Top(400, 0, 48), TreeLooks.Clutch()),
            collectegg = Skin.Label("", 48, At.Top(64, 0, 48)),
            tips = Skin.Words("", 38, At.Top(110, 0, 64)),
            Skin.Row(At.Top(128), 0, okbtn = Skin.Key("ui_machine_hot_ok", Lacquer.Sky, At.Centre(520, 128), "watch_ad")));
        adshowcount = okbtn.Node.Add(new AdShowCount { reason = AdReason.CollectEgg });
        return tree;
    }

    public override void Init(object[] objects)
    {
        collectegg.Value = TreeLooks.Say("recycle_bin_egg:{0}", DataModule.CollectEgg);
        // CollectEggEvent adds the same constant: 6 eggs in the bin come back as 6 and 2.
        tips.Value = TreeLooks.Say("get_egg_extra:{0}", TreeModule.ExtraEggs);
        okbtn.Clicked += () =>
        {
            adshowcount.Accept(TreeActions.Collect);
            Hide();
        };
    }
}
