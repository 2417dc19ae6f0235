/*
 * Three popups about single pieces, all drawing the piece through EquipDetailUI. EquipDetailFrame
 * picks one of three modes in Init from the arguments its Show methods pack: own piece, preview,
 * or choice out of a box. EquipNewShowFrame presents one or several finds, with a row of toggles
 * that redraw the same detail view. EquipDrawTips pairs a sample piece of each quality with what a
 * double of it gives. In each, Init reads its own arguments from index 1 on, so a changed order in
 * a Show method must be matched there.
 */
using static ZovFramework.AnalyticsKeys;
using Report = EventReport.EventEnum;

namespace ZovGame;

/// <summary>
/// One piece: the player's own with the way to raise it, a preview with the way to find it, or the choice out of a parcel.
/// </summary>
[Template("Prefabs/ui/EquipDetailFrame")]
public sealed class EquipDetailFrame : Popup
{
    /// <summary>A parcel shows what the player lacks with all its bonuses lit.</summary>
    const int OfferedLevel = 30;

    public required EquipDetailUI EquipDetailUI;
    public required Button LvUpBtn, TurnLotteryEquipBtn, ConfirmEquipBtn;
    public required Node PreviewPart, Gain, Keys;
    public required Text DoubleWarning, GainText;

    /// <summary>
    /// Read from EquipData in Init, which must happen before ShowByCurLv compares a level with it.
    /// </summary>
    int maxlv;

    public int id { get; private set; }
    /// <summary>False for a preview.</summary>
    public bool real { get; private set; }
    /// <summary>The window that offers the piece, if one does.</summary>
    public FrameEnum frameType { get; private set; } = FrameEnum.None;
    public Button BackBtn => Cross;

    protected override Node Tree() => Frame("item_equip", EquipDetailUI = Template.Make<EquipDetailUI>(),
        Gain = Skin.Well(At.Top(88, 0, 44),
            Skin.Label("ui_parcel_gain", 36, At.Inset(32, 0, 400), Hues.Quiet, 0), GainText = Skin.Label("", 44, At.Right(360, 32), align: 1)),
        DoubleWarning = Skin.Paragraph("Auto_Resolve", 32, Lacquer.Coral.Lip),
        Keys = Skin.Row(At.Top(130), 0,
            LvUpBtn = Skin.Key("ui_belongings_upgrade", Lacquer.Sun, At.Centre(560, 130), size: 52),
            ConfirmEquipBtn = Skin.Key("ui_belongings_choose", Lacquer.Sun, At.Centre(560, 130), size: 52),
            PreviewPart = new("PreviewPart", At.Centre(620, 130),
                TurnLotteryEquipBtn = Skin.Key("ui_belongings_get", Lacquer.Sky, At.Fill(), "draw"))));

    protected override void WhenEnabled() => this.Listen(NoticeEnum.EQUIP_UPGRADED, upgrade =>
    {
        // The notice carries the piece's id and then its new level. Other pieces and previews
        // ignore it. Only the upgrade key is refreshed here, so that it greys out when the last
        // level is reached.
        if (real && (int)upgrade[0] == id) ShowByCurLv((int)upgrade[1]);
    });

    // A draw's late answer can put cards below it.
    protected override void EachFrame() => Keys.Active = !PreviewPart.Active || !ZovFrameManager.Instance!.MustStay;

    public static void ShowOwn(int id) => ShowFrame(FrameEnum.EquipDetailFrame, [id, true]);

    public static void ShowPreview(int id, int level) => Show(id, own: false, level);

    /// <param name="level">Only a preview reads it.</param>
    public static void Show(int id, bool own, int level) => ShowFrame(FrameEnum.EquipDetailFrame, [id, own, level]);

    /// <summary>
    /// The caller stands at index 3, where a preview has its level, and the box follows at index 4.
    /// Init tells the two apart by the type of the boxed value.
    /// </summary>
    public static void ShowChoice(int id, int box) => ShowFrame(FrameEnum.EquipDetailFrame, [id, false, FrameEnum.BoxEquipFrame, box]);

    public override void Init(object[] objects)
    {
        id = (int)objects[1];
        real = (bool)objects[2];
        maxlv = EquipData.Get(id).MaxLevel;
        // The optional parts start switched off and each mode turns on what it needs. LvUpBtn is
        // the opposite: it stays on unless a preview or a choice hides it.
        ConfirmEquipBtn.Node.Active = PreviewPart.Active = Gain.Active = DoubleWarning.Node.Active = false;
        // An own piece passes nothing at index 3 and a preview passes an int there. Neither
        // matches FrameEnum, so frameType stays None for both.
        if (objects.ElementAtOrDefault(3) is FrameEnum caller) frameType = caller;

        if (frameType == FrameEnum.BoxEquipFrame) InitChoice(box: (int)objects[4]);
        else if (frameType == FrameEnum.None && real) InitOwn();
        else if (frameType == FrameEnum.None) InitPreview(level: (int)objects[3]);
        AnalyticsModule.Instance.ReportEvent(Report.E_EQUIP_DETAIL_CLICK, "EquipDetailFrame/Init", P_EQUIP_ID, id);
    }

    public void ShowByCurLv(int lv) => LabelUpgradeKey(LvUpBtn, atTheTop: lv >= maxlv);

    /// <summary>
    /// Static and free of the window's state, so another window can label its own upgrade key the
    /// same way. The key must have a Text below it.
    /// </summary>
    public static void LabelUpgradeKey(Button key, bool atTheTop)
    {
        key.Interactable = !atTheTop;
        key.Node.GetBelow<Text>()!.Value = atTheTop ? "equip_max_level" : "ui_belongings_upgrade";
        Skin.Paint(key, atTheTop ? Lacquer.Off : Lacquer.Sun);
    }

    void InitOwn()
    {
        int owned = DataModule.GetEquip(id);
        // A piece that is not owned yet has level 0. It is shown as a preview at level 1, with the
        // way to the draw in place of the upgrade key.
        if (owned == 0) InitPreview(level: 1);
        else Present(owned);
        LvUpBtn.Clicked += () =>
        {
            EquipUpgradeFrame.Show(id);
            // Also reports whether the next level, the present one plus 1, can be afforded.
            AnalyticsModule.Instance.ReportEvent(Report.E_EQUIP_DETAIL_LV_UCLICK, UITools.GetTriggerPath(LvUpBtn.Node),
                P_EQUIP_ID, id, P_EQUIP_CAN_LEVELUP, EquipModule.Instance.CanAfford(id, DataModule.GetEquip(id) + 1));
        };
        EquipActions.See(id);
    }

    void InitPreview(int level)
    {
        LvUpBtn.Node.Active = false;
        PreviewPart.Active = true;
        TurnLotteryEquipBtn.Clicked += () => LotteryFrame.TurnTo(LotteryFrame.Tag.equip);
        Present(level);
    }

    void InitChoice(int box)
    {
        // Read once on opening. It decides the gain, the warning, the level shown and later
        // offeredAsNew, so these agree with each other even if the stored level changes meanwhile.
        int owned = DataModule.GetEquip(id);
        LvUpBtn.Node.Active = false;
        ConfirmEquipBtn.Node.Active = true;
        Gain.Active = true;
        // A double turns into material, so its gain is that material's icon and amount. A new
        // piece counts as +1 with the fight value of level 1.
        GainText.Value = owned > 0 ? Material() : $"+1  <sprite name=\"icon_fight\">{EquipModule.Instance.GetCENum(id, 1)}";
        DoubleWarning.Node.Active = owned > 0;
        // An owned piece appears at its real level. One that is lacking appears at level 30, which
        // is also the highest tier level in SuitModule.
        if (owned > 0) EquipDetailUI.Init(id, real: true, owned, OwnedMark.Owned);
        else EquipDetailUI.Init(id, real: false, OfferedLevel, OwnedMark.NotOwned);
        ConfirmEquipBtn.Clicked += () =>
        {
            Hide();
            string trigger = UITools.GetTriggerPath(ConfirmEquipBtn.Node);
            // The reason for the gain is set before Choose asks for the piece, so that it is in
            // place when the piece arrives.
            ThinkingModule.Instance.SetProperty(Report.E_EQUIP_GET, trigger, ItemGetReason.BOX_SELF_SELLECT);
            BagActions.Choose(id, box, offeredAsNew: owned == 0);
        };

        string Material()
        {
            // Takes the first drop alone; a RepeatDropID must therefore yield at least one. A
            // stack of 5 reads as the icon followed by x5.
            var stack = ItemTools.GetDrops(EquipData.Get(id).RepeatDropID)[0];
            return $"{ItemTools.KindOf(stack.ID)!.TextIcon}x{stack.Value}";
        }
    }

    void Present(int level)
    {
        EquipDetailUI.Init(id, real, level);
        ShowByCurLv(level);
    }
}

/// <summary>Presents pieces that were found for the first time. Opened with the id of each; those found together share the window.</summary>
[Template("Prefabs/ui/EquipNewShowFrame")]
public sealed class EquipNewShowFrame : Popup
{
    public const int MostTogether = 10;

    /// <summary>
    /// Names the queue in FrameAnimModule. Queue passes it both as the key of the line and to the
    /// act itself, and the two must match.
    /// </summary>
    const string Turns = "newEquipShow";
    const int InARow = 5;
    const float Cell = 132, Gap = 24;

    /// <summary>A key for each piece, if there are several.</summary>
    public required ToggleGroup Finds;
    public required EquipDetailUI EquipDetailUI;
    public required Button BackBtn;

    protected override Node Tree() => Frame("item_equip",
        Finds = new ToggleGroup().On(At.Top(0), new Grid { Cell = new(Cell), Gap = new(Gap), Align = 0.5f, Fits = true }),
        EquipDetailUI = Template.Make<EquipDetailUI>(),
        Skin.Row(At.Top(130), 0, BackBtn = Skin.Key("ui_continue", Lacquer.Sun, At.Centre(480, 130), size: 52)));

    public static void Show(int id) => ShowFrame(FrameEnum.EquipNewShowFrame, [id]);

    /// <summary>Later finds wait until the window has closed.</summary>
    public static void Queue(int[] ids) => FrameAnimModule.Instance.AddStruct(Turns, new(FrameAniType.Out, AnimStage.End),
        new FrameAct(Turns, FrameEnum.EquipNewShowFrame, FrameAniType.In, objects: [.. ids]));

    public override void Init(object[] objects)
    {
        // Index 0 is not a piece, the ids follow it. At least one is needed: none would make rows
        // 0 and the division for the columns fail.
        int[] pieces = [.. objects[1..].Cast<int>()];
        BackBtn.Clicked += Hide;
        // An icon opens it too, for a piece that may be nobody's yet; only a find comes with a tag.
        if (frametag != null) title.Value = "ui_belongings_new";
        Finds.Node.Active = pieces.Length > 1;
        // Both divisions round up, which keeps the rows even. 7 pieces: (7 + 4) / 5 = 2 rows, then
        // (7 + 1) / 2 = 4 columns, so 4 and 3 rather than 5 and 2.
        int rows = (pieces.Length + InARow - 1) / InARow;
        Finds.Node.Get<Grid>()!.Columns = (pieces.Length + rows - 1) / rows;
        if (Finds.Node.Active)
            foreach (int piece in pieces) AddKey(piece);
        EquipModule.Instance.CountAsSeen(pieces);
        // The first key is already on when its handler is attached, so the first piece has to be
        // presented here.
        Present(pieces[0]);
        EquipDetailUI.Bench.Shine();
    }

    void Present(int piece) => EquipDetailUI.Init(piece, real: false, lv: 1);

    void AddKey(int piece)
    {
        var ring = new RoundFill { Color = Color.None, Radius = 32, Line = 9, LineColor = Lacquer.Sun.Face, Catches = false }.On(At.Fill(-9));
        var (ground, picture) = (Slot.Ground(), Slot.Picture(0.74f, 1));
        var slot = Slot.Of(ground, picture);
        // The first key is recognised by Finds having no children yet. This holds because the key
        // gets its parent only at the end of the method; attaching it earlier would leave no key
        // on.
        var key = new Toggle { Mark = ring.Node, Group = Finds, IsOn = Finds.Node.Children.Count == 0 }
            .On(At.Fill(), slot, new Image(), new ToggleSound { On = "ui_tab" }, ring, slot.Body);
        EquipDetailUI.Draw(EquipData.Get(piece), ground, picture);
        key.Changed += on =>
        {
            // The key that goes off changes too, and must not draw its piece over the new choice.
            if (on) Present(piece);
        };
        key.Node.Parent = Finds.Node;
    }
}

/// <summary>Explains the equipment draw, with what a double of each quality turns into.</summary>
[Template("Prefabs/ui/EquipDrawTips")]
public sealed class EquipDrawTips : Popup
{
    public required Node Doubles;

    public Button mask => maskbtn;
    public Button backBtn => Cross;

    protected override (string, string?)? Quip => ("gruff", null);

    protected override Node Tree() => Frame("ui_draw_belongings", Skin.Paragraph("ui_draw_equip_text", 38),
        Doubles = Skin.Well(At.Top(440, 0, 44), new Stack { Across = true, Align = 0.5f, Gap = 44 }));

    public static void Show() => ShowFrame(FrameEnum.EquipDrawTips);

    public override void Init(object[] objects)
    {
        // The first piece of each quality in the table stands for that quality, and the columns
        // run from the lowest quality up.
        foreach (var piece in EquipData.All.DistinctBy(piece => (int)piece.Quality).OrderBy(piece => (int)piece.Quality))
        {
            var before = new IconLoader().On(At.Top(150, 26));
            var after = IconUI.Make(At.Bottom(150, 26));
            // A column 440 high, as the well is: the piece at the top, its material at the bottom
            // and the arrow between them.
            _ = new Node("Double", At.Centre(150, 440), before, EquipDetailUI.ArrowDown(At.Centre(64, 64)), after) { Parent = Doubles };
            before.Init(new(piece.EquipID, 1), canClick: false);
            // Looked up after Init, and an IconItem must be below the node by then. The line under
            // the sample icon is switched off.
            before.Node.GetBelow<IconItem>()!.linedown.Node.Active = false;
            // Shows the first drop alone, the same one that a choice out of a box names as its
            // gain.
            after.Init(ItemTools.GetDrops(piece.RepeatDropID)[0]);
        }
    }
}
