/*
 * Plays the animation for an egg-tree roll and then leads on to the pop-up for its outcome. Init
 * keeps the result it is given and starts the wobble, and Reveal swaps the egg for the chick or
 * the tumbled egg when the wobble ends. CloseSelf passes the kept values on, and it can run before
 * the wobble is over.
 */
namespace ZovGame;

/// <summary>Acts out a roll that is already saved: the egg wobbles, then hatches or tumbles out of the nest.</summary>
[Template("Prefabs/ui/TreeUpGradingFrame")]
public sealed class TreeUpGradingFrame : Popup
{
    const float WobbleLasts = 1.5f, Wobbles = 7;

    public required TreeRow row;
    public required Text setegg, successpercent;
    public required Button closebtn;
    public required Image Egg, Chick, Tumble;

    bool success;
    int startID, fromTreeID, inputegg;
    List<ItemObj>? drop;

    protected override Node Tree()
    {
        var tree = Frame("ui_eggtree_roll",
            row = TreeRow.OnBough(
                Egg = Skin.Icon("egg", At.Centre(210, 210, y: -10)), Chick = TreeLooks.Chick(), Tumble = TreeLooks.Tumble()),
            Skin.Well(At.Top(110, 0, 48), Skin.Amount("egg", setegg = Skin.Label("", 44, At.Centre(0, 70)), At.Left(380)),
                successpercent = Skin.Label("", 40, At.Right(420, 16))),
            Skin.Row(At.Top(124), 0, closebtn = Skin.Key("OK", Lacquer.Sun, At.Centre(400, 124))));
        // Both outcomes start hidden, and Reveal activates one of them.
        foreach (var outcome in (Node[])[Chick.Node, Tumble.Node])
        {
            outcome.Active = false;
            outcome.Add<Pop>();
        }
        return tree;
    }

    public static void Show(bool success, int startID, int fromTreeID, int eggs, List<ItemObj>? extra) =>
        ShowFrame_v2(FrameEnum.TreeUpGradingFrame, null, [success, startID, fromTreeID, eggs, extra]);

    public override void Init(object[] objects)
    {
        success = (bool)objects[1];
        startID = (int)objects[2];
        fromTreeID = (int)objects[3];
        inputegg = (int)objects[4];
        drop = (List<ItemObj>?)objects[5];
        row.Init(startID);
        // After a success the saved row is already the grown one, so the earlier row is drawn over
        // it to keep the result hidden.
        row.UpdateUI(fromTreeID);
        setegg.Value = TreeLooks.Stake(fromTreeID, inputegg);
        successpercent.Value = TreeLooks.Chance(fromTreeID, inputegg);
        closebtn.Clicked += CloseSelf;
        AudioModule.Instance.Sound_Custom("egg_wobble");
        // Squaring the share makes the swings quicken while they widen. Halfway, 0.25 of 7 turns
        // is 1.75, where the sine is -1, so the angle is -13. At the end the sine is back at 0 and
        // the egg stands upright.
        this.Tween(WobbleLasts, share => Egg.Node.Angle = 26 * share * MathF.Sin(share * share * MathF.Tau * Wobbles),
            real: true, then: Reveal);
    }

    public void CloseSelf()
    {
        Hide();
        if (success)
        {
            TreeUpGradeSuccessFrame.Show(startID, fromTreeID, drop);
            // Sent on closing, and only for a success, because a failure leaves the branch on its
            // row.
            NoticeTool.Broadcast(NoticeEnum.UPDATE_TREE, startID);
        }
        else TreeUpGradeFailedFrame.Show(startID, fromTreeID, inputegg);
    }

    /// <summary>
    /// Leaving must also lead to the outcome pop-up, or the drop would go unshown.
    /// </summary>
    protected override void Leave() => CloseSelf();

    void Reveal()
    {
        Egg.Node.Active = false;
        (success ? Chick : Tumble).Node.Active = true;
        title.Value = success ? "ui_eggtree_yes" : "ui_eggtree_no";
        AudioModule.Instance.Sound_Custom(success ? "egg_hatch" : "egg_tumble");
    }
}
