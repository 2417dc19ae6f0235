/*
 * Shows one slot of the errands' board and carries out what its keys ask. Init parses the slot's
 * entry from DataModule.DispatchList into errand and draws the note from it. Starting, calling
 * back and collecting write through ErrandBoard inside Act and lead to Rebuild, which reads the
 * entry again, so the document stays the source of truth; only an idle slot's choice lives here,
 * in HeroIDList. That choice comes from AutoSelectHero or, by broadcast, from ErrandPicker.
 * EachFrame follows the clock: it counts a running errand down to Done, and rebuilds the note if
 * the clock was put back.
 */
using static EventReport.EventEnum;

namespace ZovGame;

/// <summary>One note on the errands' board: the task, its party, the countdown, and the key that sends, calls back or collects.</summary>
[Template("Prefabs/ui/DisPatchItem")]
public sealed class DispatchItem : Component
{
    const float Width = 900, Height = 316, WalkLasts = 1.5f;
    const int MiddleGrade = 2, RefillStarsBelow = 4;

    static readonly Color TopLetter = new(253, 245, 30), MiddleLetter = new(243, 59, 255);
    /// <summary>The middle grade's color would glare on its dark seal.</summary>
    static readonly Look Milky = Look.Flash(Color.White.Fade(0.55f));

    public required Node ItemParent, Cover, Road, Sack;
    /// <summary>
    /// A hidden template. It hangs beside ItemParent, not in it, so clearing the old seats leaves
    /// it there to be copied again.
    /// </summary>
    public required ErrandSeat heroSelectItem;
    public required WishRow Wanted;
    public required Text Title, Level, Level2, GiftNum, Time, BtnText;
    public required Image LevelImage, LevelImage2, BGImage, OutImage;
    public required IconUI giftIcon;
    public required Button SendBtn, SelectBtn;

    /// <summary>
    /// Stands in until Init succeeds. Its start of 0 isn't ahead of the clock, so EachFrame leaves
    /// the note alone.
    /// </summary>
    Errand errand = Errand.Idle(0);
    /// <summary>
    /// The place in DataModule.DispatchList. LEVEL is the caller's own number for the slot, by
    /// which the picker's answer finds its way back.
    /// </summary>
    int curIndex;
    List<ErrandSeat> seats = [];

    public int LEVEL { get; private set; }
    /// <summary>
    /// What the note shows. It starts as WorkState and turns to Done when the time is up, while the
    /// entry itself stays ING until it is collected.
    /// </summary>
    public DisType Type { get; private set; }
    /// <summary>
    /// For an idle slot, a choice that the document doesn't hold yet; otherwise the heroes of the
    /// entry.
    /// </summary>
    public List<int> HeroIDList { get; private set; } = [];
    /// <summary>
    /// In seconds: the whole duration for an idle slot, and for a running one the value last drawn,
    /// which EachFrame compares with the clock.
    /// </summary>
    public long TaskNeedTime { get; private set; }
    public int TaskID => errand.TaskID;
    public long TimeInfo => Type == DisType.ING ? errand.StartTime : 0;
    /// <summary>As the entry has it, which knows no <see cref="DisType.Done"/>.</summary>
    public DisType WorkState => errand.State;

    /// <summary>
    /// Looked up anew at each read. It can be shorter than HeroIDList, as heroes missing from the
    /// data drop out.
    /// </summary>
    List<RealHeroData> Party => ErrandBoard.Party(HeroIDList);

    /// <summary>True once the clock was put back: an errand that it had ended is under way again, and one that had begun by it begins anew.</summary>
    bool WasPutBack => Type == DisType.Done
        ? !errand.IsOver
        : errand.StartTime > TimeModule.Instance.CurSeverTimeStamp() && !ErrandBoard.Has(curIndex, errand);

    protected override Node Tree()
    {
        Cover = new RoundFill { Color = Hues.Cream.Fade(0.45f), Radius = 32, Catches = false }.On(At.Fill()).Node;
        // Order matters where one part uses another: GiftNum has to be assigned before IconUI.Make
        // receives it. The two level pictures and texts overlap on purpose, since SetTitleType
        // shows only one pair.
        return new(nameof(DispatchItem), this, At.Centre(Width, Height),
            BGImage = Skin.Picture(null, At.Fill()), OutImage = Skin.Picture(null, At.Fill()),
            LevelImage = Skin.Picture(null, At.TopLeft(88, 88, 20, 2)).Swaying(9, 2.4f),
            LevelImage2 = Skin.Picture(null, At.TopLeft(88, 88, 20, 2)),
            Level = Skin.Title("", 44, At.TopLeft(88, 80, 20, 4)),
            Level2 = Skin.Label("", 44, At.TopLeft(88, 84, 20, 4)),
            Title = Skin.Label("", 34, At.TopLeft(730, 56, 120, 22), align: 0),
            ItemParent = Skin.Row(At.TopLeft(276, ErrandSeat.Side, 26, 98), 8),
            heroSelectItem = Template.Make<ErrandSeat>(),
            Skin.Pill(At.TopLeft(230, 50, 50, 238), Skin.Icon("clock", At.Left(46, 4)), Time = Skin.Title("", 30, At.Inset(52, 0, 14, 2))),
            Wanted = WishRow.Make(At.TopLeft(196, 116, 306, 130), 60),
            Skin.Well(At.TopLeft(126, 188, 512, 98),
                GiftNum = Skin.Label("", 36, At.Bottom(48, 8, 4)), giftIcon = IconUI.Make(At.Centre(98, 98, y: 28), count: GiftNum)),
            Sack = Skin.Picture(Art.Picture("Images/DisPatch/sack"), At.TopLeft(72, 78, 38, 220)).Swaying(7, 1.1f).Node,
            SendBtn = Skin.Key(Lacquer.Sun, At.TopRight(216, 96, 28, 96), Cover,
                BtnText = Skin.OnLacquer("", 38, Lacquer.Sun).On(At.Inset(12, 0, 12, 12))),
            SelectBtn = Skin.Key("ui_errands_auto", Lacquer.Sky, At.TopRight(216, 76, 28, 210), size: 30),
            Road = new(nameof(Road), At.Inset(10, 0, 10, 12), new Mask()));
    }

    protected override void WhenCreated()
    {
        SendBtn.Clicked += BtnOnClick;
        SelectBtn.Clicked += AutoSelectHero;
    }

    protected override void WhenEnabled()
    {
        // The payload is the one that Answer packs, and UpdateUI reads it by position.
        this.Listen(NoticeEnum.DISPATCH_ISREADY, UpdateUI);
        this.Listen(NoticeEnum.DISPATCH_REFRESHHERODISDATA, objects => SetHeroListData((bool)objects[0]));
    }

    // The back key is not the only way off the page, and a reserved hero is missing from every line-up.
    protected override void WhenDisabled()
    {
        if (Type != DisType.None || HeroIDList.Count == 0) return;
        ErrandBoard.Flag(HeroIDList, false);
    }

    protected override void EachFrame()
    {
        // Comes first, as it can turn Done back to ING. The line after it redraws only when the
        // whole second has changed.
        if (WasPutBack) Rebuild();
        if (Type == DisType.ING && errand.SecondsLeft != TaskNeedTime) RefreshTaskTime();
    }

    /// <summary>Every idle slot lets go of the heroes it had chosen.</summary>
    public static void ReleaseAll() => NoticeTool.Broadcast(NoticeEnum.DISPATCH_REFRESHHERODISDATA, false);

    /// <summary>
    /// Can be called again at any time, and replaces all that was shown. An entry that is null or
    /// can't be parsed leaves the note as it was.
    /// </summary>
    public void Init(int FixNum, string? dataString, int index)
    {
        if (dataString == null || Errand.Parse(dataString) is not { } entry) return;
        LEVEL = FixNum;
        curIndex = index;
        // An errand with a lost hero is called off in the document first, then read again as idle
        // with the same task.
        if (CheckErrInfo(entry.Heroes))
        {
            ErrandBoard.End(index);
            entry = ErrandBoard.At(index);
        }
        errand = entry;
        Type = WorkState;
        HeroIDList = [.. errand.Heroes];
        // Marks the entry's heroes as reserved once more; an idle entry names none, so nothing
        // happens.
        ErrandBoard.Flag(HeroIDList, true);
        // Must precede RefreshStartUI, which fills the seats that this call makes.
        ShowItemUIInfo(errand.Task);
        SetTitleType(TaskID);
        RefreshStartUI();
        TaskNeedTime = errand.Task.Time * TimeSpan.SecondsPerMinute;
        // Replaces the full duration with what is left. If that is nothing, the note goes straight
        // to Done and the party walks home.
        if (Type == DisType.ING) RefreshTaskTime();
    }

    /// <summary>
    /// Both ends count: with a best hero of 9 stars, the pool holds the tasks that ask for 5 to 8.
    /// </summary>
    public static List<int> GetRandKeyInfo() => ErrandBoard.TasksOf(ErrandBoard.BestStar - RefillStarsBelow, ErrandBoard.BestStar - 1);

    public static bool CheckTaskCount() => ErrandBoard.HasTry;

    /// <summary>
    /// True if at least one of the heroes is missing from the data; an empty list gives false.
    /// </summary>
    public static bool CheckErrInfo(IEnumerable<int> IDArray) => IDArray.Any(id => DataModule.GetHeroData(id) == null);

    public void BtnOnClick()
    {
        if (Type == DisType.None) Start();
        else if (Type == DisType.ING) AskToAbort();
        else Collect();
    }

    public void AutoSelectHero()
    {
        if (Type == DisType.None) Act(() =>
        {
            if (!this.Exists()) return;
            // Frees the earlier choice first, because Pick passes over reserved heroes. If no
            // party is found, the slot is left empty.
            SetHeroListData(false);
            if (new Wishes(errand.Task).Pick(Wishes.Bench()) is not { } party) SystemTip.Show("Dispatch009");
            else
            {
                Choose([.. party.Select(hero => hero.id)]);
                ErrandBoard.Flag(HeroIDList, true);
                AudioModule.Instance.Sound_Custom("hero_steps_in");
            }
        });
    }

    public void SetHeroListData(bool taken)
    {
        // A broadcast reaches running and finished slots too, and their heroes must stay reserved.
        if (Type != DisType.None) return;
        // Has to run while HeroIDList still names the heroes, before Choose empties it.
        ErrandBoard.Flag(HeroIDList, taken);
        Choose([]);
    }

    public static void Answer(bool ok, List<int> heroes, int slotNumber, int taskID) =>
        NoticeTool.Broadcast(NoticeEnum.DISPATCH_ISREADY, ok, heroes, slotNumber, taskID);

    public void UpdateUI(object[] objects)
    {
        // Each note hears each answer, so slot and task must both match. A cancelled answer
        // changes nothing, and the slot stays as OpenPicker emptied it.
        if ((int)objects[2] == LEVEL && (int)objects[3] == TaskID && (bool)objects[0]) Choose([.. (List<int>)objects[1]]);
    }

    /// <summary>Read from the clock every time, so neither the game's speed nor a pause can bend it.</summary>
    void RefreshTaskTime()
    {
        TaskNeedTime = errand.SecondsLeft;
        if (TaskNeedTime > 0) Time.Value = TimeModule.Instance.ReturnHMS(TaskNeedTime);
        else
        {
            // Only the note changes here, not the entry. As Type is no longer ING, EachFrame stops
            // counting and the walk home isn't repeated.
            Type = DisType.Done;
            RefreshStartUI();
            Walk(homewards: true);
        }
    }

    void ShowItemUIInfo(DisPatchData task)
    {
        int grade = task.Bg;
        Title.Value = task.MultilingualDescription;
        giftIcon.Init(new(task.PropType, task.PropsNum), canClick: true);
        BGImage.SetPicture($"Images/DisPatch/Disbg_{grade}");
        OutImage.SetPicture($"Images/DisPatch/Disfram{grade}");
        Wanted.Show(task);
        DeletAllChild();
        // One seat for each element asked for, so the number of seats follows ELELIST and not the
        // task's People.
        seats = [.. new Wishes(task).ELELIST.Select(_ => heroSelectItem.Copy(ItemParent))];
        foreach (var seat in seats)
        {
            seat.Node.Active = true;
            seat.Key.Clicked += OpenPicker;
        }
    }

    void DeletAllChild() => ObjTools.ClearChild(ItemParent);

    void SetTitleType(int TaskID)
    {
        var task = DisPatchData.Get(TaskID);
        bool top = task.Bg == ErrandBoard.TopGrade;
        // Both pairs are filled, then one is switched on: the swaying picture with the title
        // lettering for the top grade, the still one for the others.
        Level.Value = Level2.Value = task.Grade;
        LevelImage.Sprite = LevelImage2.Sprite = Art.Picture($"Images/DisPatch/rectangle{(int)task.Bg}");
        Level.Node.Active = LevelImage.Node.Active = top;
        Level2.Node.Active = LevelImage2.Node.Active = !top;
        Level.Color = TopLetter;
        Level2.Look = Milky;
        Level2.Color = task.Bg == MiddleGrade ? MiddleLetter : Color.White;
    }

    void RefreshStartUI()
    {
        BtnText.Value = Type switch { DisType.None => "Dispatch025", DisType.ING => "Dispatch026", _ => "Dispatch027" };
        Skin.Paint(SendBtn, Type switch { DisType.None => Lacquer.Sun, DisType.ING => Lacquer.Coral, _ => Lacquer.Leaf });
        if (Type == DisType.None) Time.Value = string.Format(LocalModule.Local("Dispatch003{0}"), (int)errand.Task.Time);
        if (Type == DisType.Done) Time.Value = "ui_errands_done";
        // Settles the cover for a running errand only. For an idle one SetBtnType decides later,
        // through ShowSelectHeroInfo, so that call has to come after this.
        Cover.Active = Type == DisType.ING;
        Sack.Active = Type == DisType.Done;
        SelectBtn.Interactable = Type == DisType.None;
        CleanUIState(isShow: Type == DisType.None);
        ShowSelectHeroInfo();
    }

    void CleanUIState(bool isShow)
    {
        foreach (var seat in seats) seat.Well.Active = isShow;
    }

    void ShowSelectHeroInfo()
    {
        var party = Party;
        // Seats fill in the party's order, not by element. With three seats and two heroes, the
        // third gets null and shows its plus.
        foreach (var (place, seat) in seats.Index()) seat.Show(party.ElementAtOrDefault(place));
        SetParentUI();
    }

    void SetParentUI()
    {
        Wanted.Light(Party);
        SetBtnType();
    }

    void SetBtnType()
    {
        // This alters the look alone. A press still reaches Start, where ErrandBoard.Obstacle
        // names what is lacking.
        if (Type == DisType.None) Cover.Active = !new Wishes(errand.Task).AreMetBy(Party);
    }

    void OpenPicker()
    {
        if (Type != DisType.None) return;
        // Copied before ReleaseAll, whose broadcast also comes back to this note and empties its
        // choice. Releasing first puts the chosen heroes back among those the picker offers.
        List<int> chosen = [.. HeroIDList];
        ReleaseAll();
        DisPatchUI.AskWho(LEVEL, TaskID, chosen);
    }

    /// <summary>
    /// Swaps the list and redraws, but reserves nobody; a caller that wants that calls
    /// ErrandBoard.Flag itself.
    /// </summary>
    void Choose(List<int> heroes)
    {
        HeroIDList = heroes;
        RefreshStartUI();
    }

    /// <summary>A deed about the errand that the note shows now. By its turn another may hang there, and the page may have closed.</summary>
    void Act(Action deed)
    {
        // Has compares the whole entry, so the same task with another start, state or party also
        // counts as a different errand.
        var shown = errand;
        EventModule.Instance.InOneUpload(() =>
        {
            if (ErrandBoard.Has(curIndex, shown)) deed();
        });
    }

    void Start()
    {
        // Taken at the press, so a later change of the choice doesn't alter who leaves.
        var heroes = HeroIDList;
        Act(() =>
        {
            string? obstacle = ErrandBoard.Obstacle(errand, heroes);
            if (obstacle == ErrandBoard.NoTries) ZovFrame.ShowTips("TIPS", obstacle);
            else if (obstacle != null) SystemTip.Show(obstacle);
            else Leave(heroes);
        });
    }

    void Leave(List<int> heroes)
    {
        // Read before the slot is rewritten, so the report carries the count from before the
        // start.
        int idle = DataModule.GetDispatchIdleCount();
        ErrandBoard.Start(curIndex, heroes);
        Report(E_EXPLORE_DISPATCH_START, idle);
        // Walk takes its party from HeroIDList, which this sets from the entry just written.
        Rebuild();
        Walk(homewards: false);
    }

    void AskToAbort()
    {
        int idle = DataModule.GetDispatchIdleCount();
        // Act is entered on the answer, not on the question, so it checks the errand shown at that
        // moment.
        ZovFrame.Ask("EndDisPatch_Desc", () => Act(() =>
        {
            // The party may have come home with its reward while the question stood.
            if (errand.State != DisType.ING || errand.IsOver) return;
            ErrandBoard.End(curIndex);
            Report(E_EXPLORE_DISPATCH_ABORT, idle);
            Rebuild();
            AudioModule.Instance.Sound_Custom("errand_returns");
        }));
    }

    /// <summary>The try, the reward and the next task go up together, so no moment of closing the game parts them.</summary>
    void Collect() => Act(() =>
    {
        if (!errand.IsOver) return;
        int idle = DataModule.GetDispatchIdleCount();
        TimeLeftCountModule.Instance.Use(ErrandBoard.Tries);
        TriesPage.TriesChanged(ErrandBoard.Tries);
        // Frees the heroes and leaves the finished task in the slot, which keeps Refill from
        // drawing it again at once.
        ErrandBoard.End(curIndex);
        // The errand field still holds the collected errand here. Reward and report both read it,
        // so they must come before RefreshCurTaskInfo.
        AddDiaInfo(errand.Task.PropType, errand.Task.PropsNum);
        Report(E_EXPLORE_DISPATCH_VICTORY, idle, AnalyticsKeys.P_EXPLORE_DISPATCH_REMAIN_TIMES, DisPatchUI.TriesLeft);
        RefreshCurTaskInfo();
    });

    void AddDiaInfo(int ItemID, int Value)
    {
        List<ItemObj> reward = [new(ItemID, Value)];
        ItemModule.NoteSource(UITools.GetTriggerPath(SendBtn.Node), ItemGetReason.DISPATCH);
        EventModule.Instance.Deliver(() => ItemModule.Instance.GetDrop(reward), show: () => GetItemsFrame.Show(reward));
    }

    void RefreshCurTaskInfo()
    {
        ErrandBoard.Refill(curIndex, GetRandKeyInfo(), Stage.Random);
        Rebuild();
    }

    void Rebuild()
    {
        // If the note is gone, only the drawing is skipped; what was written to the document
        // stands.
        if (this.Exists()) Init(LEVEL, DataModule.DispatchList[curIndex], curIndex);
    }

    void Report(EventReport.EventEnum deed, int idle, params object[] more) =>
        AnalyticsModule.Instance.ReportEvent(deed, UITools.GetTriggerPath(SendBtn.Node),
            [AnalyticsKeys.P_EXPLORE_DISPATCH_IDLE_COUNT, idle, .. more, AnalyticsKeys.P_EXPLORE_DISPATCH_ID, TaskID]);

    /// <summary>The party runs off the note, or back onto it.</summary>
    void Walk(bool homewards)
    {
        if (!this.Exists()) return;
        AudioModule.Instance.Sound_Custom(homewards ? "errand_returns" : "errand_leaves");
        foreach (var (place, hero) in Party.Index())
        {
            var walker = Skin.Figure(Path.GetFileName(CreatureData.Get(hero.c).PrefabPath), At.Centre(260, 260), "run");
            // The first hero's seat is at 0.75 × 128 − 450 = −354 and his far end at 546, beyond
            // the half width of 450. Homewards he runs the same stretch backwards, mirrored.
            float seat = (place + 0.75f) * ErrandSeat.Side - Width / 2, beyond = seat + Width;
            walker.Node.Scale = new(homewards ? -1 : 1, 1, 1);
            walker.Node.Parent = Road;
            walker.Tween(WalkLasts, share => walker.Node.Area!.Anchored = new(float.Lerp(seat, beyond, homewards ? 1 - share : share), 0),
                real: true, then: walker.Node.Destroy);
        }
    }
}
