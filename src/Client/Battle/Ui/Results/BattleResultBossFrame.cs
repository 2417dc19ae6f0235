/*
 * Shows each hero's damage after a timed challenge and opens the earned boxes in turn. Init fills
 * the hero rows, adds the boxes switched off and starts ShowBoxSlider. From there ShowBoxSlider
 * and OpenBox call each other: the bar fills, a box is switched on, and curIndex moves on until it
 * passes the number of boxes. The order of GiftParent's children must match the order of the gifts
 * in Room, since boxes are opened by index.
 */
namespace ZovGame;

/// <summary>The end of a fight against the clock: each hero's damage, and the boxes that it earned, opened one by one.</summary>
[Template("Prefabs/ui/BattleResultBossFrame")]
public sealed class BattleResultBossFrame : ResultFrame
{
    const int InARow = 5;
    /// <summary>
    /// A row takes 132 + 18 = 150. For 7 boxes Init reckons (7 + 4) / 5 = 2 rows in whole numbers,
    /// and a height of 2 * 150 + 18 = 318.
    /// </summary>
    const float BoxSide = 132, BoxGap = 18, FillSeconds = 0.25f, ScrollSeconds = 0.1f;

    public required BattleCountBossItem[] UICountItems;
    public required Slider boxSlider;
    public required Node GiftItem, GiftParent, NoBoxes;
    public required Scroll boxScr;
    public required Text boxNumText;
    public required RollingNumber boxValueText;

    /// <summary>The number of the next box to open, from 1.</summary>
    int curIndex = 1;

    Grid Fitter => GiftParent.Get<Grid>()!;

    protected override Node Tree()
    {
        UICountItems = [.. Enumerable.Range(0, GameController.Slots).Select(_ => BattleCountBossItem.Make())];
        var bar = Skin.Gauge(Lacquer.Sun, At.Inset(190, 22, 20, 22));
        boxSlider = bar;
        boxValueText = bar.Count.Node.Add(new RollingNumber { Steps = 5, Seconds = 0.05f });
        GiftItem = BattleResultBossItem.Make().Node;
        GiftParent = new(nameof(GiftParent), At.Top(0),
            new Grid { Cell = new(BoxSide), Gap = new(BoxGap), Columns = InARow, Align = 0.5f, Padding = BoxGap });
        return Frame("ui_result_time_up", above: null,
            new Node("Heroes", [At.Top(392, 36, PaperMargin), new Stack { Gap = 8 }, .. UICountItems]),
            new Node("Boxes", At.Top(84, 436, PaperMargin),
                Skin.Icon("box_idle_1", At.Left(92, 10)), boxNumText = Skin.Label("", 50, At.Left(80, 110), align: 0), bar),
            Skin.Well(At.Bottom(312, 42, PaperMargin),
                boxScr = new Scroll { Content = GiftParent.Area }.On(At.Fill(), GiftParent), GiftItem,
                NoBoxes = new(nameof(NoBoxes), At.Fill(24),
                    Skin.Icon("box_idle_1", At.Spot(Anchor.Top, 140, 140, y: -76)).Swaying(5, 0.7f),
                    Skin.Words("ui_result_no_boxes", 34, At.Bottom(104, 0, 40)))));
    }

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        // Switches on the first box that is still hidden; with none left, the notice does nothing.
        this.Listen(NoticeEnum.BOSS_GETGIFT, () => GiftParent.Children.FirstOrDefault(box => !box.Active)?.Active = true);
    }

    /// <param name="earned">The amount of each item.</param>
    public static void Open(bool win, List<ItemObj> drops, Dictionary<int, int> earned, int boxes) =>
        ShowFrame(FrameEnum.BattleResultBossFrame, [win, drops, earned, boxes]);

    public override void Init(object[] objects)
    {
        bool win = (bool)objects[1];
        int boxes = (int)objects[4];
        DoubleRewardBtn_2.Node.Active = boxes > 0;
        Offer();
        Conclude(win, Back2Main);
        AudioModule.Instance.Sound_Custom("bgm_win");

        var heroes = BattleCountModule.Instance.AllPartnerData().Values;
        // Without heroes DefaultIfEmpty supplies a 0, where Max alone would throw.
        float most = heroes.Select(hero => hero.WholeBossCause()).DefaultIfEmpty().Max();
        // Zip stops at the shorter side, so rows without a hero are never filled and stay hidden.
        foreach (var (row, hero) in UICountItems.Zip(heroes)) row.Init(hero, hero.WholeBossCause(), most);

        NoBoxes.Active = boxes == 0;
        // With no boxes ShowBoxSlider sets the bar to 1 straight away; hiding the fill keeps it
        // from looking full.
        boxSlider.Fill!.Node.Active = boxes > 0;
        for (int box = 0; box < boxes; box++) AddBox(box);
        // Room for all from the start, so that the list can move up before a row begins to fill.
        GiftParent.Area!.Height = (boxes + InARow - 1) / InARow * (BoxSide + BoxGap) + BoxGap;
        boxNumText.Value = "0";
        ShowBoxSlider(boxes);
    }

    /// <summary>
    /// The boxes come from Room and not from items. They are added behind those already there and
    /// shown at once, without the filling bar. Init's height was reckoned without them, hence Fits.
    /// </summary>
    protected override void ShowExtra(List<ItemObj> items)
    {
        for (int box = 0; box < Room.BossItemNum; box++) AddBox(box).Active = true;
        Fitter.Fits = true;
        boxScr.Position = 0;
    }

    Node AddBox(int index)
    {
        var box = ObjTools.CopyObject(GiftParent, GiftItem);
        box.Get<BattleResultBossItem>()!.Init(new(Room.BOSSGiftID[index], Room.BOSSGiftNum[index]), canClick: false);
        return box;
    }

    /// <summary>
    /// Runs once per box. With 2 boxes it fills for 1 and for 2; then curIndex is 3, and the branch
    /// for the end is taken.
    /// </summary>
    void ShowBoxSlider(int boxes)
    {
        if (boxes < curIndex)
        {
            Fitter.Fits = true;
            boxSlider.Value = 1;
            return;
        }
        boxValueText.RollTo(Room.Tiers!.ValueOf(curIndex));
        this.Tween(FillSeconds, share => boxSlider.Value = share, then: () => OpenBox(boxes));
    }

    void OpenBox(int boxes)
    {
        int shown = curIndex++;
        GiftParent.Children[shown - 1].Active = true;
        boxNumText.Value = $"{shown}";
        // The sounds repeat with each row: boxes 1 to 5 play coin_1 to coin_5, and box 6 plays
        // coin_1 again.
        AudioModule.Instance.Sound_Custom($"coin_{(shown - 1) % InARow + 1}");
        if (shown % InARow != 0) ShowBoxSlider(boxes);
        else
        {
            // After box 5 the target is 0, after box 10 it is 150: the full row moves to the top
            // and the next has room below. The next box waits as long as the scroll takes.
            boxScr.Glide((BoxSide + BoxGap) * (shown / InARow - 1), ScrollSeconds);
            After(ScrollSeconds, () => ShowBoxSlider(boxes));
        }
    }

    void Back2Main()
    {
        GoBack();
        StorageModule.PageStream += "A";
    }
}
