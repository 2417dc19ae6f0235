/*
 * Shows working time, gold and boxes gathered by the machine and lets the player take them singly
 * or doubled. Init connects the keys, draws the sums through UpdateUI and then replays them with
 * CountUp; a timer calls UpdateUI again while the window is enabled, as the sums come live from
 * MachineModule. The window itself pays nothing: the keys send notices, the doubled one from the
 * callback given to AdShowCount. IsOffering tells other code that the sum is still on offer.
 */
namespace ZovGame;

/// <summary>Shows what the machine has made since the last collection, to be taken once or, after a play, twice.</summary>
[Template("Prefabs/ui/OfflineHarvestFrame")]
public sealed class OfflineHarvestFrame : Popup
{
    const float RedrawEvery = 5, CountingLasts = 1.1f;

    public required Text timespan, goldtext;
    public required Bar fullness;
    public required Button getbtn, adgetbtn;
    public required Node boxes, rewardcontent;
    public required IconUI icontemp;
    public required AdShowCount adshowcount;

    /// <summary>The player has the sum before him, or watches the play that doubles it: nothing else may collect it.</summary>
    public static bool IsOffering => AdModule.Instance.Shows(AdReason.OfflineDouble)
        || ZovFrameManager.Instance?.HaveFrame(FrameEnum.OfflineHarvestFrame) == true;

    protected override (string Who, string Says)? Quip => ("gruff", "ui_offline_quip");

    static MachineModule Model => MachineModule.Instance;

    protected override Node Tree()
    {
        fullness = Skin.Bar(Lacquer.Leaf, At.Inset(370, 8, 0, 8));
        goldtext = Skin.Title("", 104, At.Centre(0, 130));
        goldtext.Color = Color.Hex(0xFFE066);
        goldtext.Lettering = Lettering.Edged with { Low = Color.Hex(0xFFB62E) };
        var tree = Frame("ui_offline_title",
            MachinePortrait.Scene(At.Top(440, 0, 48), hot: false),
            new Node("Time", At.Top(60, 0, 56), Skin.Icon("clock", At.Left(60)),
                Skin.Label("ui_offline_time", 36, At.Left(280, 74), align: 0), fullness,
                timespan = Skin.Title("", 36, At.Inset(370))),
            Skin.Well(At.Top(200, 0, 48), Skin.Label("ui_offline_gold", 32, At.Top(44, 14, 24), Hues.Quiet),
                Skin.Amount("gold", goldtext, At.Bottom(130, 12))),
            boxes = Skin.Well(At.Top(232, 0, 48), Skin.Label("ui_offline_boxes", 32, At.Top(44, 14, 24), Hues.Quiet),
                rewardcontent = Skin.Row(At.Bottom(148, 22), 28, icontemp = IconUI.Make(At.Centre(148, 148)))),
            Skin.Row(At.Top(128), 28,
                adgetbtn = Skin.Key("ui_offline_double", Lacquer.Sky, At.Centre(430, 128), "watch_ad"),
                getbtn = Skin.Key("ui_offline_take", Lacquer.Sun, At.Centre(366, 128))));
        adshowcount = adgetbtn.Node.Add(new AdShowCount { reason = AdReason.OfflineDouble });
        // Serves as the pattern for the box cells. Being inactive, it is passed over wherever
        // UpdateUI and CountUp look for active children.
        icontemp.Node.Active = false;
        return tree;
    }

    protected override void WhenEnabled()
    {
        // The first redraw waits the full 5 seconds, because Init has drawn already and an earlier
        // one would write over the 1.1 seconds of counting.
        var redrawing = Every(RedrawEvery, UpdateUI, first: RedrawEvery);
        OnceDisabled(redrawing.Stop);
        StorageModule.PageStream += "M";
    }

    protected override void WhenDisabled() => StorageModule.PageStream += "A";

    public static void ShowForDrill(BigInteger gold, long seconds) => ShowFrame(FrameEnum.OfflineHarvestFrame, [gold, seconds]);

    public override void Init(object[] objects)
    {
        getbtn.Clicked += () =>
        {
            Hide();
            NoticeTool.Broadcast(NoticeEnum.HARVESTGROUND_OFFLINE);
        };
        adgetbtn.Clicked += () =>
        {
            adshowcount.Accept(() => NoticeTool.Broadcast(NoticeEnum.HARVESTGROUND_OFFILINE_DOUBLE));
            Hide();
        };
        // Also for whoever tapped the machine while the camera still glided home: it would come again by itself, under the play.
        OfflineModule.Instance.Announced = true;
        // Comes before the sums, but touches only the title and the quip, which Tree and Quip have
        // set for a player returning from away.
        if (!Model.WasAway) SpareTheWelcome();
        UpdateUI();
        CountUp();
    }

    public void UpdateUI()
    {
        ShowSums(Model.ClickTimeSpan(), Model.CalculateGroundGold());
        // Clears the cells of the last drawing but spares the inactive pattern. The list is copied
        // first, since destroying cells changes the children being walked.
        foreach (var cell in rewardcontent.Children.Where(child => child.Active).Reverse().ToArray()) cell.DestroyNow();
        foreach (var (kind, units) in Model.TotalBoxValues().Index())
        {
            // A kind with one unit or less gets no cell. The index of the kind, added to
            // ID_BoxValue, gives the item's ID.
            if (units <= 1) continue;
            var cell = icontemp.Copy();
            cell.Node.Active = true;
            cell.Init(new(ItemTools.ID_BoxValue + kind, (int)units), canClick: true);
        }
        // Hides the whole well, heading included, if no kind had enough units for a cell.
        boxes.Active = rewardcontent.Children.Any(child => child.Active);
    }

    /// <summary>The window opens also for a player who never left.</summary>
    void SpareTheWelcome()
    {
        title.Value = "ui_offline_title_ready";
        Node.GetBelow<Onlooker>()!.Say("ui_offline_quip_ready");
    }

    void ShowSums(long worked, BigInteger gold)
    {
        timespan.Value = TimeTools.ShortMachineTime(worked);
        goldtext.Value = UITools.ShowBigNumber(gold).TrimEnd();
        // The cast keeps the fraction in the division: half of MaxOfflineTick worked gives 0.5 on
        // the bar.
        fullness.Value = (float)worked / ConfigInGame.MaxOfflineTick;
    }

    /// <summary>The night runs by once more: clock and gold race to their sums, then the boxes drop in.</summary>
    void CountUp()
    {
        // The share is turned into thousandths because a BigInteger cannot be multiplied by a
        // float. Multiplying before dividing keeps small sums from vanishing: at share 0.5, gold
        // of 12345 shows 12345 * 500 / 1000 = 6172, and at share 1 the exact sum.
        const int Steps = 1000;
        long worked = Model.ClickTimeSpan();
        var gold = Model.CalculateGroundGold();
        this.Tween(CountingLasts,
            share => ShowSums(worked * (int)(share * Steps) / Steps, gold * (int)(share * Steps) / Steps), Eases.OutCubic, real: true);
        AudioModule.Instance.Sound_Custom("machine_happy");
        // Needs the cells that UpdateUI has just made, so Init calls it first. They pop in one
        // after another, at 0.45, 0.63, 0.81 seconds and so on.
        foreach (var (index, cell) in rewardcontent.Children.Where(child => child.Active).Index())
            cell.Add(new Pop { Delay = 0.45f + 0.18f * index });
    }
}
