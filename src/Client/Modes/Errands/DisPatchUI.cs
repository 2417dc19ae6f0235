using static EventReport.EventEnum;

namespace ZovGame;

/// <summary>The errands' page: three notes from the board at the crossroads, and the picker that says who goes.</summary>
[Template("Prefabs/ui/DisPatchUI")]
public sealed class DisPatchUI : TriesPage
{
    const float NoteScale = 1.1f;

    public required Node ItemParent;
    public required Button RefreshBtn, TestBtn;
    public required ErrandPicker Picker;

    readonly int[] SelectKeys = new int[ErrandBoard.Slots];
    List<int> DataKeysList = [];

    public static int TriesLeft => Counters.GetCount(SpTaskUIData.Get(ExplorePages.Errands).DayCountLimitIndex);

    public List<DispatchItem> Notes { get; } = [];

    protected override Node Tree()
    {
        var tree = Frame(Wall.Mint, "ui_errands_title",
            new Node("Crossroads", At.Top(250, 0, 40), new Mask { Radius = 32 },
                new Image { Sprite = Art.Picture("Images/DisPatch/crossroads"), Catches = false }.On(At.Fill()),
                Skin.Figure("pim", At.BottomLeft(230, 230, 190, 14)),
                Skin.Bubble(At.TopLeft(470, 176, 378, 14), Skin.Words("ui_errands_text", 30, At.Inset(28, 12, 22, 34)))),
            Tries(At.Top(110, 266, 44)),
            ItemParent = new(nameof(ItemParent), At.Inset(0, 392, 0, 176), new Stack { Gap = 38, Align = 0.5f }),
            RefreshBtn = Skin.Key("ui_errands_refresh", Lacquer.Sky, At.BottomRight(380, 120, 36, 44)),
            TestBtn = Skin.IconKey("cog", At.BottomLeft(120, 120, 220, 44), Lacquer.Coral),
            BackBtn = Skin.BackKey());
        (Picker = Template.Make<ErrandPicker>()).Node.Parent = tree;
        return tree;
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.TASK_COUNT_CHANGE, objects => ChangeTimeNum((int)objects[0]));
        this.Listen(NoticeEnum.DISPATCH_SHOWHERO, GetPatchHeroInfo);
    }

    public static void Show() => ShowFrame(FrameEnum.DisPatchUI, [false]);

    public override void Init(object[] objects)
    {
        BackBtn.Press = DispatchItem.ReleaseAll;
        TestBtn.Node.Active = SDK_Configs.GM;
        DataKeysList = ErrandBoard.Pool();
        if (DataKeysList.Count < ErrandBoard.Slots)
        {
            BackBtn.Clicked += ExploreUI.Show;
            return;
        }
        RefreshBtn.Clicked += OnBtnRefreshClick;
        TestBtn.Clicked += FreeEverybody;
        var entries = DataModule.DispatchList;
        if (entries.Count != ErrandBoard.Slots || entries.Exists(entry => Errand.Parse(entry) == null))
            ErrandBoard.Offer(RefreshDisData(), replaced: _ => false);
        SetPage(ExplorePages.Errands);
        Report(E_EXPLORE_DISPATCH_UI_ENTER, "DispatchUI/Init");
    }

    public override void SetPage(int pageIndex)
    {
        base.SetPage(pageIndex);
        title.Value = SpTaskUIData.Get(pageIndex).Title;
        while (Notes.Count < ErrandBoard.Slots)
        {
            var note = Template.Make<DispatchItem>();
            note.Node.Scale = new(NoteScale);
            note.Node.Parent = ItemParent;
            Notes.Add(note);
        }
        ShowNotes();
    }

    public static void AskWho(int slotNumber, int taskID, List<int> chosen) =>
        NoticeTool.Broadcast(NoticeEnum.DISPATCH_SHOWHERO, slotNumber, taskID, chosen);

    public void GetPatchHeroInfo(object[] objects) => Picker.Open((int)objects[0], (int)objects[1], (List<int>)objects[2]);

    public int[] RefreshDisData()
    {
        ErrandBoard.Roll(DataKeysList, SelectKeys, Stage.Random);
        return SelectKeys;
    }

    public void ShowCurDisPatchData() => ErrandBoard.Offer(RefreshDisData(), replaced: errand => errand.State == DisType.None);

    public void OnBtnRefreshClick()
    {
        if (ErrandBoard.HasTopGrade()) Ask("RefreshDisPatch_Desc", Refresh);
        else Refresh();
        Report(E_EXPLORE_DISPATCH_REFRESH, UITools.GetTriggerPath(RefreshBtn.Node));
    }

    protected override void SetAddTimeBtn(SpTaskUIData uidata)
    {
        var extra = ExtraTry.Dispatch;
        if (uidata.AdCountLimitIndex != extra.Plays) return;
        string trigger = UITools.GetTriggerPath(AddTimeBtn.Node);
        AddRedPoint.UpdatePath(extra.RedPath);
        AddTimeBtn.Clicked += () => extra.Ask(uidata, SpTaskAddTools.DIsAddTip, () =>
        {
            AnnounceTry(uidata.DayCountLimitIndex);
            Report(E_EXPLORE_DISPATCH_ADD_TIMES_BY_AD, trigger);
        });
    }

    static void Report(EventReport.EventEnum deed, string trigger) => AnalyticsModule.Instance.ReportEvent(deed, trigger,
        AnalyticsKeys.P_EXPLORE_DISPATCH_IDLE_COUNT, DataModule.GetDispatchIdleCount(), AnalyticsKeys.P_EXPLORE_DISPATCH_REMAIN_TIMES, TriesLeft);

    static void FreeEverybody()
    {
        foreach (var hero in DataModule.GetHeroDataDicOrder1().Values)
        {
            hero.isDisPatch = false;
            DataModule.SetHeroData(hero.id, hero);
        }
        EventModule.Instance.SyncData();
    }

    void Refresh() => EventModule.Instance.InOneUpload(() =>
    {
        DispatchItem.ReleaseAll();
        ShowCurDisPatchData();
        ShowNotes();
        AudioModule.Instance.Sound_Custom("card_n");
    });

    void ShowNotes()
    {
        foreach (var (slot, note) in Notes.Index()) note.Init(slot + 1, DataModule.DispatchList[slot], slot);
    }
}
