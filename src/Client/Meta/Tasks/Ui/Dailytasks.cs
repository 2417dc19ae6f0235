/*
 * Shows three tabs of tasks in one window: daily and weekly ones under a bar of chests,
 * achievements under a scrolling track of stages. Init renews the records, reads the id lists and
 * opens the daily tab; after that ShowTab sets the current tab, on which the lists, markers and
 * bars all depend, then sorts the ids and builds the rows. Claims go through TaskBook, and
 * broadcasts bring the window up to date: REFRESH_DAILYINFO for the bars, UPDATE_DAILYRED for the
 * red dots. TurnDay rebuilds the lists when a new day has begun while the window is open.
 */
using Reported = EventReport.EventEnum;

namespace ZovGame;

/// <summary>The tasks of the day and of the week below their chests, and the achievements below their track of points.</summary>
[Template("Prefabs/ui/Dailytasks")]
public sealed class Dailytasks : PaperSheet
{
    const float BarLine = 62, BarHeight = 32, ChestBarWidth = 760, TrackWidth = 4165, TrackMargin = 110, TrackEnd = 70;
    const float ListTop = 476, TitleHeight = 78;
    const string Counting = "ui_tasks_quip", AllDone = "ui_tasks_empty";

    public required Button CloseAll;
    public required ToggleEx da, we, ac;
    public required Text TaskName, DailyTime, AchTitle, Achprogress, GiftCount;
    public required Bar DailySlider, WeekSlider, AchSlider;
    public required Scroll AchScroll, PointScroll;
    public required Image Dredpoint, Wredpoint, Aredpoint, GiftPicture;
    public required Node ItemParent, baseAch, kuang, TIp, GiftItem, Deaf;
    public required Node BaseDailyParent, BaseWeekParent, BaseAchParent, PointParentDaily, PointParentWeek;

    public readonly List<TaskMarker> DailyPointList = [], WeekPointList = [], AchPointList = [];

    /// <summary>
    /// The ids of each tab as InitData last read them. The task lists get sorted for display, while
    /// the chest lists keep their order because markers refer to chests by index.
    /// </summary>
    List<int> DailyIDlist = [], WeekIDlist = [], AchIDlist = [], DailyPointIDlist = [], WeekPointIDlist = [];
    /// <summary>
    /// The tab whose rows stand in the list now; null makes CreatItemMessage build them again.
    /// </summary>
    TaskEnum? listed;
    /// <summary>
    /// The LastBegun for which the lists were read. TurnDay compares it with the current one to see
    /// whether they are stale.
    /// </summary>
    DateTime? begun;
    /// <summary>
    /// The onlooker's last remark, kept so that the same one is not said again at each refresh.
    /// </summary>
    string said = Counting;

    public TaskEnum TaskEnum { get; private set; }
    public Button BackBtn => Cross;
    /// <summary>
    /// Walks the live children, so copy it before removing rows.
    /// </summary>
    public IEnumerable<DailyItem> Rows => ItemParent.Children.Select(row => row.Get<DailyItem>()!);

    /// <summary>While rows slide out to be paid, the window takes no tap.</summary>
    public bool Claiming { get => Deaf.Active; set => Deaf.Active = value; }

    protected override (string, string?)? Quip => ("merino", Counting);

    /// <summary>
    /// A reference to the field and not just its list, so that SortList can put a new list in place
    /// for the current tab.
    /// </summary>
    ref List<int> Ids => ref TaskEnum == TaskEnum.Daily ? ref DailyIDlist : ref TaskEnum == TaskEnum.Week ? ref WeekIDlist : ref AchIDlist;
    /// <summary>
    /// Falls through to the weekly chests on the achievement tab too, so callers check the tab
    /// first.
    /// </summary>
    List<int> Chests => TaskEnum == TaskEnum.Daily ? DailyPointIDlist : WeekPointIDlist;
    List<TaskMarker> ChestMarkers => TaskEnum == TaskEnum.Daily ? DailyPointList : WeekPointList;

    protected override Node Tree()
    {
        var tabs = Skin.Tabs(At.Top(92, 84, 36), "Task001", "Task002", "Task003");
        // The toggles are indexed by the enum's values, so the order of the captions in Tabs must
        // match TaskEnum.
        da = tabs.Toggles[(int)TaskEnum.Daily];
        we = tabs.Toggles[(int)TaskEnum.Week];
        ac = tabs.Toggles[(int)TaskEnum.Ach];
        Dredpoint = DotOn(da);
        Wredpoint = DotOn(we);
        Aredpoint = DotOn(ac);
        PointScroll = Skin.Scroll(At.Inset(36, ListTop, 16, 34), 16);
        ItemParent = PointScroll.Content!.Node;
        kuang = Skin.Ribbon("plum", At.Top(TitleHeight - 10, ListTop + 14, 150), AchTitle = Skin.Title("", 34, At.Inset(50, 0, 50, 6)));
        var window = Frame("ui_tasks_title", tabs, Header(), kuang, PointScroll);
        Tip().Parent = window;
        // Attached after everything else, the tip included, so that it covers the whole window
        // when Claiming turns it on.
        Deaf = new("Deaf", At.Fill(), new Image()) { Active = false, Parent = window };
        return window;
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.REFRESH_DAILYINFO, RefreshTaskInfo);
        this.Listen(NoticeEnum.UPDATE_DAILYRED, CheckDailyRedPoint);
        this.Listen(NoticeEnum.UPDATE_DAILYRED, TurnDay);
        this.Listen(NoticeEnum.UPDATE_DAYS, TurnDay);
    }

    public static Sprite? PictureOf(int item) => Art.Picture(ItemTools.KindOf(item)!.IconArray[0]);

    /// <summary>
    /// The order matters: records are renewed and created before the lists are read, and the
    /// markers of the track exist before the achievement tab can be shown, as GetPlayerAchieveValue
    /// reaches them by index.
    /// </summary>
    public override void Init(object[] objects)
    {
        SetNullValue();
        InitData();
        SetAchTopBtnInfo();
        CloseAll.Press = () => TIp.Active = false;
        da.Changed += on => Switch(on, TaskEnum.Daily, Reported.E_TASK_DAILY_UI_ENTER, nameof(da));
        we.Changed += on => Switch(on, TaskEnum.Week, Reported.E_TASK_WEEKLY_UI_ENTER, nameof(we));
        ac.Changed += on => Switch(on, TaskEnum.Ach, Reported.E_TASK_ACHV_UI_ENTER, nameof(ac));
        ShowTab(TaskEnum.Daily);
        AnalyticsModule.Instance.ReportEvent(Reported.E_TASK_UI_ENTER, "Dailytasks/Init");
    }

    public static void SetNullValue() => EventModule.Instance.InOneUpload(() =>
    {
        GameController.Instance.SetDailyTimeUnlessOwed();
        TaskBook.CreateMissing();
    });

    public void InitData()
    {
        begun = GameController.Instance.LastBegun;
        DailyIDlist = TaskRules.Tasks(TaskEnum.Daily);
        WeekIDlist = TaskRules.Tasks(TaskEnum.Week);
        AchIDlist = TaskRules.Tasks(TaskEnum.Ach);
        DailyPointIDlist = TaskRules.Chests(TaskEnum.Daily);
        WeekPointIDlist = TaskRules.Chests(TaskEnum.Week);
    }

    public static void AchToolsValueSet() => EventModule.Instance.InOneUpload(TaskBook.Measure);

    /// <summary>
    /// Reorders the ids alone. Rows already built stay where they are until CreatItemMessage
    /// rebuilds them, or move to the end by themselves in DailyItem.Advance.
    /// </summary>
    public void SortList() => Ids = TaskRules.Sorted(TaskEnum, Ids);

    public bool CheckDailyWeekValue(int index) => TaskEnum != TaskEnum.Ach && TaskRules.CanOpen(TaskEnum, Chests[index]);

    /// <summary>Claims a chest of the current tab, or a stage of the track.</summary>
    public void AddItem(int index)
    {
        // Taken at the tap, so that the index keeps pointing into the same list if the tab changes
        // before the action runs.
        var tab = TaskEnum;
        EventModule.Instance.InOneUpload(() =>
        {
            var stacks = tab == TaskEnum.Ach ? TaskBook.ClaimStage(StageAt(index)) : TaskBook.OpenChest(tab, TaskRules.Chests(tab)[index]);
            // TaskBook checks again whether the reward is due and gives an empty list if not, so a
            // repeated tap brings no sound and no reward window.
            if (stacks.Count == 0) return;
            AudioModule.Instance.Sound_Custom("box_open");
            GetItemsFrame.Show(stacks);
            if (!this.Exists()) return;
            RefreshTaskInfo();
            CheckDailyRedPoint();
        });
    }

    public void RefreshTaskInfo()
    {
        ShowSliderValue();
        SortList();
    }

    public void CheckDailyRedPoint()
    {
        Dredpoint.Enabled = TaskRules.HasReward(TaskEnum.Daily);
        Wredpoint.Enabled = TaskRules.HasReward(TaskEnum.Week);
        Aredpoint.Enabled = TaskRules.HasReward(TaskEnum.Ach);
    }

    protected override void Leave()
    {
        NoticeTool.Broadcast(NoticeEnum.UPDATE_DAILYRED);
        Hide();
    }

    static Image DotOn(Toggle tab)
    {
        var dot = Skin.Icon("red_dot", At.Spot(Anchor.TopRight, 46, 46, x: -12, y: -2));
        dot.Node.Parent = tab.Node;
        return dot;
    }

    Node Header()
    {
        BaseDailyParent = ChestBar(nameof(BaseDailyParent), out DailySlider, out PointParentDaily);
        BaseWeekParent = ChestBar(nameof(BaseWeekParent), out WeekSlider, out PointParentWeek);
        var track = new Node("Track", At.Left(TrackWidth + 2 * TrackMargin),
            AchSlider = Skin.Bar(Lacquer.Sun, OnBarLine(TrackWidth)), BaseAchParent = new(nameof(BaseAchParent), OnBarLine(TrackWidth)));
        AchScroll = new Scroll { Across = true, Content = track.Area }.On(At.Fill(), track);
        return Skin.Well(At.Top(276, 194, 44),
            TaskName = Skin.Label("", 36, At.TopLeft(340, 56, 28, 12), align: 0),
            DailyTime = Skin.Words("", 30, At.TopRight(520, 56, 28, 12), Hues.Quiet, align: 1),
            BaseDailyParent, BaseWeekParent,
            baseAch = new(nameof(baseAch), At.Fill(),
                new Node("Sight", At.Inset(8, 64, 8), AchScroll, End(At.Left(TrackEnd)), End(At.Right(TrackEnd, off: TrackEnd), turned: true)),
                Skin.Amount("achievement", Achprogress = Skin.Label("", 34, At.Centre(0, 56)), At.TopRight(280, 56, 12, 12))));

        static Area OnBarLine(float width) => At.Spot(Anchor.Bottom, width, BarHeight, y: BarLine);

        // Turned round over its right edge, which therefore lies where the left one shall be.
        static Node End(Area at, bool turned = false) =>
            new("End", at, new Image { Sprite = Art.Kit("well_end"), Catches = false }) { Scale = new(turned ? -1 : 1, 1, 1) };

        static Node ChestBar(string name, out Bar bar, out Node markers) => new(name, At.Inset(right: 56),
            bar = Skin.Bar(Lacquer.Sun, OnBarLine(ChestBarWidth)), markers = new("PointParent", OnBarLine(ChestBarWidth)));
    }

    Node Tip() => TIp = new(nameof(TIp), At.Fill(), CloseAll = Skin.Catcher(At.Fill(), Skin.Tick()),
        GiftItem = Skin.Hint(At.Centre(240, 116),
            GiftPicture = Skin.Picture(null, At.Spot(Anchor.Left, 88, 88, x: 62)), GiftCount = Skin.Title("", 40, At.Inset(110, 0, 14))))
    { Active = false };

    void SetAchTopBtnInfo()
    {
        foreach (var (index, stage) in AchievementAccumulation.All.Index())
        {
            var marker = Marker(BaseAchParent, stage.need, TaskRules.TopPoints, () => BtnPointAchieveOnClick(index));
            // Stages that are not to be shown still get a marker, shrunk to nothing, because the
            // index of a marker must equal that of its stage.
            marker.Node.Scale = stage.Show >= 1 ? Vector3.One : Vector3.Zero;
            AchPointList.Add(marker);
        }
    }

    void InitTaskPoints()
    {
        // The markers of each bar are made once, on the first visit to its tab, and ShowChests
        // just updates them later.
        if (ChestMarkers.Count > 0) return;
        var bar = TaskEnum == TaskEnum.Daily ? PointParentDaily : PointParentWeek;
        // The last chest marks the end of the bar, so it must ask for the most claimed tasks.
        int top = DailyTask.Get(Chests[^1]).TaskProgress;
        foreach (var (index, chest) in Chests.Index())
            ChestMarkers.Add(Marker(bar, DailyTask.Get(chest).TaskProgress, top, () => BtnPointOnClick(index)));
    }

    static TaskMarker Marker(Node bar, int need, int top, Action press)
    {
        var marker = Template.Make<TaskMarker>();
        marker.Num.Value = $"{need}";
        marker.Key.Press = press;
        // Placed in proportion to the need: on a bar 760 wide, a chest for 3 tasks with a top of 6
        // lies at 380.
        marker.Node.Area!.Anchored = new(bar.Area!.SizeDelta.X * need / top, 0);
        marker.Node.Parent = bar;
        return marker;
    }

    void Switch(bool on, TaskEnum tab, Reported entered, string toggle)
    {
        // A change of tab also reports the toggle that goes off; just the one that comes on
        // counts.
        if (!on) return;
        ShowTab(tab);
        AnalyticsModule.Instance.ReportEvent(entered, $"Dailytasks/{toggle}/onValueChanged",
            AnalyticsKeys.P_TASK_PROGRESS, TaskRules.Share(tab));
    }

    void ShowTab(TaskEnum tab)
    {
        // Set first, because Ids, Chests and ChestMarkers all pick their list by it.
        TaskEnum = tab;
        PointScroll.Offset = 0;
        BaseDailyParent.Active = tab == TaskEnum.Daily;
        BaseWeekParent.Active = tab == TaskEnum.Week;
        baseAch.Active = tab == TaskEnum.Ach;
        DailyTime.Node.Active = tab != TaskEnum.Ach;
        // Measured before the sort, which depends on the progress of each achievement.
        if (tab == TaskEnum.Ach) AchToolsValueSet();
        else InitTaskPoints();
        SortList();
        CreatItemMessage();
        NoticeTool.Broadcast(NoticeEnum.UPDATE_DAILYRED);
    }

    void CreatItemMessage()
    {
        if (listed == TaskEnum) return;
        listed = TaskEnum;
        // Copied to an array because destroying a row changes the children being walked.
        foreach (var row in Rows.ToArray()) row.Node.DestroyNow();
        // Rows are made in the order of the ids, so SortList has to run before this.
        foreach (int id in Ids) DailyItem.Make(ItemParent, TaskEnum, id);
        if (TaskEnum != TaskEnum.Ach) ShowLeftTime();
        ShowSliderValue();
    }

    /// <summary>Midnight may have passed since home or this window opened. The new tasks come with the last claim of the old ones.</summary>
    void TurnDay()
    {
        if (TaskEnum != TaskEnum.Ach) ShowLeftTime();
        // A rebuild now would destroy the rows that are sliding out. The claim broadcasts
        // UPDATE_DAILYRED when it is done, which leads here again.
        if (Claiming) return;
        GameController.Instance.SetDailyTimeUnlessOwed();
        if (begun == GameController.Instance.LastBegun) return;
        InitData();
        // Achievements know no day, and their bar would jump.
        if (TaskEnum == TaskEnum.Ach) return;
        // The tab is the same but its tasks may not be, so the early return in CreatItemMessage
        // has to be lifted.
        listed = null;
        SortList();
        CreatItemMessage();
    }

    void ShowLeftTime()
    {
        var left = TaskRules.TimeLeft(TaskEnum, TimeModule.Instance.ReturnCurDateTime());
        // TotalHours and not Hours, since exactly at midnight 24 hours are left, which Hours would
        // give as 0. For the week, a Wednesday at 18:00 leaves 3 days and 6 hours.
        DailyTime.Value = TaskEnum == TaskEnum.Daily
            ? string.Format(LocalModule.Local("Task004{0}{1}"), (int)left.TotalHours, left.Minutes)
            : string.Format(LocalModule.Local("Task058{0}{1}"), left.Days, left.Hours);
    }

    void ShowSliderValue()
    {
        TaskName.Value = TaskEnum switch { TaskEnum.Daily => "Task001", TaskEnum.Week => "Task002", _ => "Task003" };
        if (TaskEnum == TaskEnum.Ach) GetPlayerAchieveValue();
        else ShowChests();
        kuang.Active = TaskEnum == TaskEnum.Ach && TaskRules.ReachedStage != null;
        var list = PointScroll.Node.Area!;
        // The list starts 84 lower when the ribbon with the title is shown, at 560 instead of 476.
        list.OffsetMax = list.OffsetMax with { Y = -ListTop - (kuang.Active ? TitleHeight + 6 : 0) };

        var onlooker = Node.GetBelow<Onlooker>()!;
        // An empty list counts as all done too, as 0 of 0 are claimed.
        string remark = TaskRules.Claimed(TaskEnum) == Ids.Count ? AllDone : Counting;
        if (remark == said) return;
        said = remark;
        onlooker.Say(remark);
    }

    void ShowChests()
    {
        var bar = TaskEnum == TaskEnum.Daily ? DailySlider : WeekSlider;
        // Measured against the need of the last chest and not the number of tasks, to agree with
        // the places of the markers.
        bar.Glide((float)TaskRules.Claimed(TaskEnum) / DailyTask.Get(Chests[^1]).TaskProgress);
        foreach (var (index, marker) in ChestMarkers.Index())
        {
            bool claimed = TaskRules.Progress(TaskEnum, Chests[index]).Claimed;
            // An unclaimed chest looks richer further along: of five, the first two take
            // box_idle_1, the next two box_idle_2 and the last box_idle_3.
            string picture = claimed ? "chest_open"
                : index == Chests.Count - 1 ? "box_idle_3"
                : index >= Chests.Count / 2 ? "box_idle_2" : "box_idle_1";
            marker.Show(Art.Icon(picture), CheckDailyWeekValue(index), claimed);
        }
    }

    void GetPlayerAchieveValue()
    {
        int top = TaskRules.TopPoints;
        // Points beyond the last stage are cut off in the saved data as well, so the figure and
        // the bar never pass the end.
        if (DataModule.Achieve > top)
            EventModule.Instance.InOneUpload(() => DataModule.Achieve = top);
        Achprogress.Value = string.Format(LocalModule.Local("Task021{0}{1}"), DataModule.Achieve, top);
        AchSlider.Value = TaskRules.Share(TaskEnum.Ach);
        foreach (var (index, stage) in AchievementAccumulation.All.Index())
            AchPointList[index].Show(PictureOf(stage.PropType), TaskRules.CanClaim(stage), TaskRules.IsClaimed(stage));

        // Looks for the first stage that can be claimed, or else the player's own points, and sets
        // the right edge of the view half a width beyond it, but no nearer than one full width, so
        // that the offset cannot fall below 0.
        int inSight = AchievementAccumulation.All.FirstOrDefault(TaskRules.CanClaim)?.need ?? DataModule.Achieve;
        float width = AchScroll.Node.Area!.Width, end = Math.Max(OnTrack(inSight) + width / 2, width);
        // The last figure in sight stands clear of the end, where the bar fades.
        var last = AchievementAccumulation.All.FirstOrDefault(stage => OnTrack(stage.need) + TrackMargin >= end);
        // The view ends one margin past the chosen stage. With a view 900 wide, a top of 1000 and
        // 400 points, the edge would be at 2226; a next stage at 500 lies at 2192.5, so the offset
        // becomes 1402.5. If no stage reaches that far, the track's end is shown.
        AchScroll.Offset = OnTrack(last?.need ?? top) + TrackMargin - width;

        var reached = TaskRules.ReachedStage;
        AchTitle.Value = reached?.TitleDescription ?? "";
        AchTitle.Color = reached == null || reached.Type == 0 ? Color.White : Lacquer.Sun.Face;

        float OnTrack(int points) => TrackMargin + TrackWidth * points / top;
    }

    void BtnPointOnClick(int index)
    {
        // A chest already claimed is not due either, so a tap on it shows what it held.
        if (CheckDailyWeekValue(index)) AddItem(index);
        else ShowTip(TaskRules.Reward(DailyTask.Get(Chests[index])), ChestMarkers[index]);
    }

    void BtnPointAchieveOnClick(int index)
    {
        if (TaskRules.CanClaim(StageAt(index))) AddItem(index);
        else ShowTip(TaskRules.Reward(StageAt(index)), AchPointList[index]);
    }

    void ShowTip(ItemObj reward, TaskMarker marker)
    {
        GiftPicture.Sprite = PictureOf(reward.ID);
        GiftCount.Value = $"x{reward.Value}";
        // The marker lies under another parent, which may be scrolled, so its middle is converted
        // to the tip's own coordinates before the hint is set 100 below it.
        GiftItem.Area!.Anchored = TIp.ToLocal(marker.Num.Node.Area!.Middle) - new Vector2(0, 100);
        TIp.Active = true;
    }

    /// <summary>
    /// Markers count from 0 and the table's keys from 1, so marker 0 stands for stage 1. This needs
    /// keys without gaps, in the order of All.
    /// </summary>
    static AchievementAccumulation StageAt(int index) => AchievementAccumulation.Get(index + 1);
}
