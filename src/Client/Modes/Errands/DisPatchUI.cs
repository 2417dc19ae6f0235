/*
 * Runs the errands page: it fills the board with rolled tasks, shows one note for each slot and
 * hosts the picker sheet. Init collects the candidate tasks, has SetPage create the notes, and
 * fills the board if it is not yet full. RefreshDisData rolls the task IDs, ErrandBoard.Offer puts
 * them on the board under a rule for what may be replaced, and ShowNotes binds the notes to the
 * saved errands. Init and Refresh do this inside EventModule.InOneUpload.
 */
using static EventReport.EventEnum;

namespace ZovGame;

/// <summary>The errands' page: three notes from the board at the crossroads, and the picker that says who goes.</summary>
[Template("Prefabs/ui/DisPatchUI")]
public sealed partial class DisPatchUI : TriesPage
{
    const float NoteScale = 1.1f, BelowTries = 35, WithoutTries = 10;

    public required Node ItemParent;
    public required Area ShowPart;
    public required Button RefreshBtn, TestBtn;

    /// <summary>
    /// One buffer for all rolls: RefreshDisData returns this very array, and the next roll
    /// overwrites it.
    /// </summary>
    readonly int[] SelectKeys = new int[ErrandBoard.Slots];
    /// <summary>
    /// The candidates for a roll, read once in Init.
    /// </summary>
    List<int> DataKeysList = [];

    public static int TriesLeft => Counters.GetCount(SpTaskUIData.Get(ExplorePages.Errands).DayCountLimitIndex);

    public List<DispatchItem> Notes { get; } = [];

    protected override Node Tree()
    {
        var tree = Frame(Wall.Mint, "ui_errands_title",
            new Node("Crossroads", At.Top(250, 0, 40), new Mask { Radius = 32 },
                new Image { Sprite = Art.Picture("Images/DisPatch/crossroads"), Catches = false }.On(At.Fill()),
                Skin.Figure("pim", At.BottomLeft(230, 230, 176, 14)),
                Skin.Aside(At.TopLeft(424, 160, 418, 36), Skin.Words("ui_errands_text", 30, At.Inset(18, 8, 18, 8)))),
            Tries(At.Top(110, 266, 44)),
            new Node("Board", At.Inset(0, 357, 0, 176),
                ItemParent = new(nameof(ItemParent), ShowPart = At.Fill(), new Stack { Gap = 38, Align = 0.5f })),
            RefreshBtn = Skin.Key("ui_errands_refresh", Lacquer.Sky, At.BottomRight(380, 120, 36, 44)),
            TestBtn = Skin.IconKey("cog", At.BottomLeft(120, 120, 220, 44), Lacquer.Coral),
            BackBtn = Skin.BackKey());
        // Attached after the page's own nodes, because the sheet fills the whole frame and has to
        // cover them.
        Picker().Parent = tree;
        return tree;
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.TASK_COUNT_CHANGE, OnHandler);
        this.Listen(NoticeEnum.UPDATE_DAYS, CountAnew);
        this.Listen(NoticeEnum.DISPATCH_SHOWHERO, GetPatchHeroInfo);
        this.Listen(NoticeEnum.DISPATCH_SELECT, ChangeSelectInfo);
    }

    public static void Show() => ShowFrame(FrameEnum.DisPatchUI, [false]);

    public override void Init(object[] objects)
    {
        BackBtn.Press = DispatchItem.ReleaseAll;
        OkBtn.Clicked += () => SelectInfo(isOK: true);
        BackSelect.Clicked += () => SelectInfo(isOK: false);
        TestBtn.Node.Active = SDK_Configs.GM;
        DataKeysList = GetRandKeyInfo();
        // With fewer candidates than slots the page offers no errands. The return skips SetPage,
        // so no notes are created, and the back key gets its target here.
        if (DataKeysList.Count < ErrandBoard.Slots)
        {
            DayLeftText.Node.Parent!.Parent!.Active = RefreshBtn.Node.Active = false;
            BackBtn.Clicked += ExploreUI.Show;
            return;
        }
        RefreshBtn.Clicked += OnBtnRefreshClick;
        TestBtn.Clicked += FreeEverybody;
        SetPage(ExplorePages.Errands);
        // On a full board SetPage has already shown the notes. Otherwise it has hidden them, and
        // they appear once the board is filled.
        if (!ErrandBoard.IsFull) EventModule.Instance.InOneUpload(() =>
        {
            // The rule refuses each replacement, so errands already on the board stay and only the
            // gaps are filled.
            ErrandBoard.Offer(RefreshDisData(), replaced: _ => false);
            // The page may be gone when this runs; the board is filled all the same, and only the
            // drawing is skipped.
            if (this.Exists()) ShowNotes();
        });
        Report(E_EXPLORE_DISPATCH_UI_ENTER, "DispatchUI/Init");
    }

    public override void SetPage(int pageIndex)
    {
        var uidata = SpTaskUIData.Get(pageIndex);
        base.SetPage(pageIndex);
        Title.Value = uidata.Title;
        // The board's upper edge drops by 35 where a daily limit calls for the tries above it, and
        // by 10 where there is none.
        ShowPart.OffsetMax = new(0, uidata.DayCountLimitIndex != 0 ? -BelowTries : -WithoutTries);
        // Notes are created only up to the number of slots, so a second call reuses them.
        while (Notes.Count < ErrandBoard.Slots)
        {
            var note = ObjTools.CreateFromTemplate(ItemParent, uidata.ItemPrefab)!.Get<DispatchItem>()!;
            note.Node.Scale = new(NoteScale);
            Notes.Add(note);
        }
        ShowNotes();
    }

    public static List<int> GetRandKeyInfo() => ErrandBoard.TasksOf(0, ErrandBoard.BestStar);

    /// <summary>
    /// One errand of the top grade is enough, whatever its state; OnBtnRefreshClick then asks
    /// before it refreshes.
    /// </summary>
    public static bool CheckSSSTask() => ErrandBoard.All.Any(errand => errand.Task.Bg == ErrandBoard.TopGrade);

    /// <summary>Nothing to do: each note follows the clock by itself.</summary>
    public static void CheckDisPatchInfoRefresh() { }

    public int[] RefreshDisData()
    {
        ErrandBoard.Roll(DataKeysList, SelectKeys, Stage.Random);
        return SelectKeys;
    }

    /// <summary>
    /// Only errands in the state None may be replaced; those in another state keep their slot.
    /// </summary>
    public void ShowCurDisPatchData() => ErrandBoard.Offer(RefreshDisData(), replaced: errand => errand.State == DisType.None);

    /// <summary>For trying things out: it replaces running errands too.</summary>
    public void ShowCurDisPatchData(string Test) => ErrandBoard.Offer(RefreshDisData(), replaced: _ => true);

    public void OnBtnRefreshClick()
    {
        if (CheckSSSTask()) Ask("RefreshDisPatch_Desc", Refresh);
        else Refresh();
        Report(E_EXPLORE_DISPATCH_REFRESH, UITools.GetTriggerPath(RefreshBtn.Node));
    }

    protected override void SetAddTimeBtn(SpTaskUIData uidata)
    {
        var extra = ExtraTry.Dispatch;
        // Another play counter means that the button belongs to a different kind of extra try, so
        // nothing is wired to it.
        if (uidata.AdCountLimitIndex != extra.Plays) return;
        // Read now and captured as a string, so the report does not need the button later.
        string trigger = UITools.GetTriggerPath(AddTimeBtn.Node);
        AddRedPoint.UpdatePath(extra.PlusRedPath);
        AddTimeBtn.Clicked += () => extra.Ask(uidata, SpTaskAddTools.DIsAddTip, () =>
        {
            AnnounceTry(uidata.DayCountLimitIndex);
            Report(E_EXPLORE_DISPATCH_ADD_TIMES_BY_AD, trigger);
        });
    }

    static void Report(EventReport.EventEnum deed, string trigger) => AnalyticsModule.Instance.ReportEvent(deed, trigger,
        AnalyticsKeys.P_EXPLORE_DISPATCH_IDLE_COUNT, DataModule.GetDispatchIdleCount(),
            AnalyticsKeys.P_EXPLORE_DISPATCH_REMAIN_TIMES, TriesLeft);

    /// <summary>
    /// Clears only the heroes' own flags and saves each hero; the errands on the board are not
    /// touched.
    /// </summary>
    static void FreeEverybody() => EventModule.Instance.InOneUpload(() =>
    {
        foreach (var hero in DataModule.GetHeroDataDicOrder1().Values)
        {
            hero.isDisPatch = false;
            DataModule.SetHeroData(hero.id, hero);
        }
    });

    void Refresh() => EventModule.Instance.InOneUpload(() =>
    {
        // Checked inside the callback, since the page can close before it runs. In that case
        // nothing is rolled or replaced.
        if (!this.Exists()) return;
        // Comes before the roll, while the notes still stand for the old errands. The notes are
        // drawn again only once the new ones are on the board.
        DispatchItem.ReleaseAll();
        SelectList.Clear();
        ShowCurDisPatchData();
        ShowNotes();
        AudioModule.Instance.Sound_Custom("paper_shuffle");
    });

    void ShowNotes()
    {
        // Blank ones would hear the page's notices, and have no task to answer with.
        ItemParent.Active = ErrandBoard.IsFull;
        if (!ErrandBoard.IsFull) return;
        // A note gets its slot twice, counted from 1 and from 0: the first note receives 1,
        // DispatchList[0] and 0.
        foreach (var (slot, note) in Notes.Index()) note.Init(slot + 1, DataModule.DispatchList[slot], slot);
    }
}
