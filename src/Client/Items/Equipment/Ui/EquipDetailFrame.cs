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
    public required Node PreviewPart;
    public required Text DoubleWarning;

    int maxlv;

    public int id { get; private set; }
    /// <summary>False for a preview.</summary>
    public bool real { get; private set; }
    /// <summary>The window that offers the piece, if one does.</summary>
    public FrameEnum frameType { get; private set; } = FrameEnum.None;
    public Button BackBtn => Cross;

    protected override Node Tree() => Frame("item_equip", EquipDetailUI = Template.Make<EquipDetailUI>(),
        DoubleWarning = Skin.Paragraph("Auto_Resolve", 32, Lacquer.Coral.Lip),
        Skin.Row(At.Top(130), 0,
            LvUpBtn = Skin.Key("ui_belongings_upgrade", Lacquer.Sun, At.Centre(560, 130), size: 52),
            ConfirmEquipBtn = Skin.Key("ui_belongings_choose", Lacquer.Sun, At.Centre(560, 130), size: 52),
            PreviewPart = new("PreviewPart", At.Centre(620, 130),
                TurnLotteryEquipBtn = Skin.Key("ui_belongings_get", Lacquer.Sky, At.Fill(), "draw"))));

    protected override void WhenEnabled() => this.Listen(NoticeEnum.EQUIP_UPGRADED, upgrade =>
    {
        if (real && (int)upgrade[0] == id) ShowByCurLv((int)upgrade[1]);
    });

    public static void ShowOwn(int id) => ShowFrame(FrameEnum.EquipDetailFrame, [id, true]);

    public static void ShowPreview(int id, int level) => Show(id, own: false, level);

    /// <param name="level">Only a preview reads it.</param>
    public static void Show(int id, bool own, int level) => ShowFrame(FrameEnum.EquipDetailFrame, [id, own, level]);

    public static void ShowChoice(int id, int box) => ShowFrame(FrameEnum.EquipDetailFrame, [id, false, FrameEnum.BoxEquipFrame, box]);

    public override void Init(object[] objects)
    {
        id = (int)objects[1];
        real = (bool)objects[2];
        maxlv = EquipData.Get(id).MaxLevel;
        ConfirmEquipBtn.Node.Active = PreviewPart.Active = DoubleWarning.Node.Active = false;
        if (objects.ElementAtOrDefault(3) is FrameEnum caller) frameType = caller;

        if (frameType == FrameEnum.BoxEquipFrame) InitChoice(box: (int)objects[4]);
        else if (frameType == FrameEnum.None && real) InitOwn();
        else if (frameType == FrameEnum.None) InitPreview(level: (int)objects[3]);
        AnalyticsModule.Instance.ReportEvent(Report.E_EQUIP_DETAIL_CLICK, "EquipDetailFrame/Init", P_EQUIP_ID, id);
    }

    public void ShowByCurLv(int lv) => LabelUpgradeKey(LvUpBtn, atTheTop: lv >= maxlv);

    public static void LabelUpgradeKey(Button key, bool atTheTop)
    {
        key.Interactable = !atTheTop;
        key.Node.GetBelow<Text>()!.Value = atTheTop ? "equip_max_level" : "ui_belongings_upgrade";
        Skin.Paint(key, atTheTop ? Lacquer.Off : Lacquer.Sun);
    }

    void InitOwn()
    {
        int owned = DataModule.GetEquip(id);
        if (owned == 0) InitPreview(level: 1);
        else Present(owned);
        LvUpBtn.Clicked += () =>
        {
            EquipUpgradeFrame.Show(id);
            AnalyticsModule.Instance.ReportEvent(Report.E_EQUIP_DETAIL_LV_UCLICK, UITools.GetTriggerPath(LvUpBtn.Node),
                P_EQUIP_ID, id, P_EQUIP_CAN_LEVELUP, EquipModule.Instance.CanAfford(id, DataModule.GetEquip(id) + 1));
        };
        EquipActions.See(id);
    }

    void InitPreview(int level)
    {
        LvUpBtn.Node.Active = false;
        PreviewPart.Active = true;
        // A draw's late answer can bring it over a fight, which only its own keys may end.
        TurnLotteryEquipBtn.Node.Active = ZovFrameManager.Instance!.FFrame is not (BattleBottomFrame or ResultFrame);
        TurnLotteryEquipBtn.Clicked += () => LotteryFrame.TurnTo(LotteryFrame.Tag.equip);
        Present(level);
    }

    void InitChoice(int box)
    {
        int owned = DataModule.GetEquip(id);
        LvUpBtn.Node.Active = false;
        ConfirmEquipBtn.Node.Active = true;
        DoubleWarning.Node.Active = owned > 0;
        if (owned > 0) EquipDetailUI.Init(id, real: true, owned, OwnedMark.Owned);
        else EquipDetailUI.Init(id, real: false, OfferedLevel, OwnedMark.NotOwned);
        ConfirmEquipBtn.Clicked += () =>
        {
            Hide();
            string trigger = UITools.GetTriggerPath(ConfirmEquipBtn.Node);
            ThinkingModule.Instance.SetProperty(Report.E_EQUIP_GET, trigger, ItemGetReason.BOX_SELF_SELLECT);
            BagActions.Choose(id, box);
        };
    }

    void Present(int level)
    {
        EquipDetailUI.Init(id, real, level);
        ShowByCurLv(level);
    }
}

/// <summary>Presents a piece that was found for the first time.</summary>
[Template("Prefabs/ui/EquipNewShowFrame")]
public sealed class EquipNewShowFrame : Popup
{
    const string Turns = "newEquipShow";

    public required EquipDetailUI EquipDetailUI;
    public required Button BackBtn;

    protected override Node Tree() => Frame("item_equip", EquipDetailUI = Template.Make<EquipDetailUI>(),
        Skin.Row(At.Top(130), 0, BackBtn = Skin.Key("ui_continue", Lacquer.Sun, At.Centre(480, 130), size: 52)));

    public static void Show(int id) => ShowFrame(FrameEnum.EquipNewShowFrame, [id]);

    /// <summary>Several finds come one after the other.</summary>
    public static void Queue(int id) => FrameAnimModule.Instance.AddStruct(Turns, new(FrameAniType.Out, AnimStage.End),
        new FrameAct(Turns, FrameEnum.EquipNewShowFrame, FrameAniType.In, objects: [id]));

    public override void Init(object[] objects)
    {
        BackBtn.Clicked += Hide;
        EquipDetailUI.Init((int)objects[1], real: false, lv: 1);
        // An icon opens it too, for a piece that may be nobody's yet; only a find comes with a tag.
        if (frametag != null) title.Value = "ui_belongings_new";
        EquipDetailUI.Bench.Shine();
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
        foreach (var piece in EquipData.All.DistinctBy(piece => (int)piece.Quality).OrderBy(piece => (int)piece.Quality))
        {
            var before = new IconLoader().On(At.Top(150, 26));
            var after = IconUI.Make(At.Bottom(150, 26));
            _ = new Node("Double", At.Centre(150, 440), before, EquipDetailUI.ArrowDown(At.Centre(64, 64)), after) { Parent = Doubles };
            before.Init(new(piece.EquipID, 1), canClick: false);
            before.Node.GetBelow<IconItem>()!.linedown.Node.Active = false;
            after.Init(ItemTools.GetDrops(piece.RepeatDropID)[0]);
        }
    }
}
