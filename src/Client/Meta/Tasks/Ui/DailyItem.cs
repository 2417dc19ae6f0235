/*
 * Draws one task or achievement and handles its key. Tree builds the nodes, Make and Init bind
 * them to a tab and an id, and ShowItem fills them from TaskRules. A tap on an unfinished row
 * closes the window and goes to the deed; a tap on a complete one slides out all complete rows,
 * pays them together and broadcasts UPDATE_ITEMBTN, on which the other rows of the tab redraw
 * themselves. The true state lives in the saved records, and a row remembers just what it last
 * showed.
 */
using Reported = EventReport.EventEnum;

namespace ZovGame;

/// <summary>The row of a task or an achievement. Its key leads to the deed, or claims everything of its tab that is complete.</summary>
[Template(Path)]
public sealed class DailyItem : ZovFrame
{
    public const string Path = "Prefabs/ui/DailyItem";
    public const string greenPath = "Images/progress/home_progress_bar_1", bluePath = "Images/progress/home_progress_bar_0";

    const float Height = 160, SlideWay = 2000, SlideSeconds = 0.3f;
    const float WordsLeft = 140, RewardsRight = 236, RewardWidth = 96;

    public required Button ButtonGet;
    public required Text Title, achValue1, achValue2, giftNum, CurValue, BtnText;
    public required Node ach, Daily, Getbg, GetImage, par, MaskObj, Words;
    public required Slider Slider;
    public required Image StateImage, FillSprite, Sign;

    /// <summary>The state that the player sees.</summary>
    BtnType shown;

    public TaskEnum itemTaskEnum { get; private set; }
    public int TaskID { get; private set; }
    public BtnType State => Progress.State;

    /// <summary>
    /// Computed from the saved record at each read, so State can already be ahead of what the row
    /// shows until ShowItem runs.
    /// </summary>
    TaskProgress Progress => TaskRules.Progress(itemTaskEnum, TaskID);
    bool IsAchievement => itemTaskEnum == TaskEnum.Ach;

    protected override Node Tree()
    {
        FillSprite = new Image { Sprite = Art.Picture(greenPath), Catches = false }.On(At.Fill());
        Slider = new Slider { Interactable = false, Fill = FillSprite.Node.Area }.On(At.Bottom(38, 20),
            new RoundFill { Color = Hues.Trough, Radius = 99, Line = 4 },
            new Node("Inside", At.Fill(), new Mask { Radius = 99 }, FillSprite),
            CurValue = Skin.Title("", 28, At.Fill()));
        Title = Skin.Words("", 31, At.Top(88, 10), align: 0);
        Title.Balanced = true;
        ButtonGet = Skin.Key(Lacquer.Sky, At.Spot(Anchor.Right, 208, 104, x: -122),
            BtnText = Skin.OnLacquer("", 38, Lacquer.Sky).On(At.Inset(16, 0, 16, 10)), GetImage = Skin.Shine().Node);
        return new(nameof(DailyItem), this, At.Top(Height),
            par = new("par", At.Inset(8, 0, 28), new RoundFill { Color = Hues.Sand, Radius = 28 },
                Getbg = new("Getbg", At.Fill(),
                    new RoundFill { Color = Hues.PaleGold, Radius = 28, Line = 5, LineColor = Lacquer.Sun.Lip }),
                new Node("Badge", At.Spot(Anchor.Left, 106, 110, x: 70),
                    new Plate { Lacquer = Lacquer.Cream, Lip = 8, Radius = 28, Shadow = false },
                    Sign = Skin.Picture(null, At.Centre(84, 84, y: 4))),
                Words = new("Words", At.Inset(WordsLeft), Title, Slider),
                Daily = Reward("Daily", 0, StateImage = Picture(null), giftNum = Count()),
                ach = new("ach", At.Fill(),
                    Reward("Diamonds", 1, Picture(Art.Icon("diamond")), achValue1 = Count()),
                    Reward("Points", 0, Picture(Art.Icon("achievement")), achValue2 = Count())),
                ButtonGet,
                MaskObj = new("MaskObj", At.Fill(), new RoundFill { Color = Hues.Cream.Fade(0.4f), Radius = 28, Catches = false },
                    Skin.Icon("check", At.Spot(Anchor.Left, 64, 64, x: 104, y: -34)))));

        static Image Picture(Sprite? sprite) => Skin.Picture(sprite, At.Centre(76, 76, y: 20));
        static Text Count() => Skin.Label("", 30, At.Centre(RewardWidth, 40, y: -40));
        static Node Reward(string name, int place, Image picture, Text count) =>
            new(name, At.Right(RewardWidth, RewardsRight + place * RewardWidth), picture, count);
    }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.UPDATE_ITEMBTN, objects => ShowBtnAnima(objects));

    public static void Make(Node list, TaskEnum tab, int id) => ObjTools.CreateFromTemplate(list, Path)!.Get<DailyItem>()!.Init([tab, id]);

    public override void Init(object[] objects)
    {
        if (objects.Length == 0) return;
        itemTaskEnum = (TaskEnum)objects[0];
        TaskID = (int)objects[1];
        Sign.Sprite = Art.Icon(TaskDeeds.Of(itemTaskEnum, TaskID).Icon);
        // The words end 8 short of the leftmost reward: 236 + 96 + 8 = 340 from the right edge for
        // a task, 436 for an achievement with its two rewards.
        Words.Area!.OffsetMax = new(-RewardsRight - (IsAchievement ? 2 : 1) * RewardWidth - 8, 0);
        ButtonGet.Press = BtnOnclick;
        ShowItem();
    }

    public void BtnOnclick()
    {
        if (State == BtnType.GO) JunpToWindow(TaskID, itemTaskEnum);
        else if (State == BtnType.Get) SlideAndClaim();
    }

    public static void JunpToWindow(int TaskID, TaskEnum enumTask)
    {
        HideFrame(FrameEnum.Dailytasks);
        // A deed without a Go is done at home, so hiding the window is all that happens.
        TaskDeeds.Of(enumTask, TaskID).Go?.Invoke();
    }

    /// <summary>Another row was claimed, which pays all of the tab that are complete.</summary>
    public void ShowBtnAnima(object[] objects)
    {
        // The row that was tapped is left out because Claim advances it itself; a second Advance
        // would find nothing changed.
        if ((TaskEnum)objects[0] == itemTaskEnum && (int)objects[1] != TaskID) Advance();
    }

    /// <summary>Appends the other tasks of the tab that can be claimed.</summary>
    public void AddAllGiftNum(TaskEnum tab, List<int> taskIds) => taskIds.AddRange(TaskRules.Claimable(tab).Where(id => id != TaskID));

    void ShowItem()
    {
        var progress = Progress;
        ach.Active = IsAchievement;
        Daily.Active = !IsAchievement;
        string description = IsAchievement ? ShowAchItem(AchievementTask.Get(TaskID)) : ShowDailyItem(DailyTask.Get(TaskID));
        Title.Value = string.Format(LocalModule.Local(description), progress.Needed);
        Slider.Value = (float)progress.Value / progress.Needed;
        // The figure stops at the goal: 7 of 5 reads 5/5.
        CurValue.Value = $"{Math.Min(progress.Value, progress.Needed)}/{progress.Needed}";
        ShowBtnInfo(progress.State);
    }

    string ShowAchItem(AchievementTask row)
    {
        achValue1.Value = $"x{TaskRules.Diamonds(TaskID)}";
        achValue2.Value = $"x{TaskRules.Points(TaskID)}";
        return row.MultilingualDescription;
    }

    string ShowDailyItem(DailyTask row)
    {
        giftNum.Value = $"x{(int)row.PropsNum}";
        StateImage.Sprite = Dailytasks.PictureOf(row.PropType);
        return row.MultilingualDescription;
    }

    void ShowBtnInfo(BtnType state)
    {
        shown = state;
        BtnText.Value = state switch { BtnType.GO => "Task055", BtnType.Get => "Task056", _ => "Task057" };
        // A complete task is painted as claimable even if its place is locked, since the lock
        // concerns just the way there.
        Skin.Paint(ButtonGet, state == BtnType.Get ? Lacquer.Sun : TaskDeeds.Of(itemTaskEnum, TaskID).Locked ? Lacquer.Off : Lacquer.Sky);
        ButtonGet.Interactable = state != BtnType.Done;
        MaskObj.Active = state == BtnType.Done;
        Getbg.Active = GetImage.Active = state == BtnType.Get;
        // A claimed row keeps the fill it had, which is green if it was complete when last drawn,
        // or the green from Tree if it was built as claimed.
        if (state != BtnType.Done) FillSprite.Sprite = Art.Picture(state == BtnType.Get ? greenPath : bluePath);
    }

    void SlideAndClaim()
    {
        var window = Node.GetAbove<Dailytasks>()!;
        if (window.Claiming) return;
        window.Claiming = true;
        string trigger = UITools.GetTriggerPath(ButtonGet.Node);
        // Fixed as an array before the claim. The states change when it pays, and a query run
        // again would miss the rows that have to be moved back.
        var leaving = window.Rows.Where(row => row.State == BtnType.Get).Select(row => row.par.Area!).ToArray();
        // One resting place serves all rows, because each par has the same layout inside its own
        // row.
        var rest = par.Area!.Anchored;
        AudioModule.Instance.Sound_Custom("task_stamp");
        // Squaring the share makes the rows start slowly and speed up: at half the time they have
        // gone 500 of the 2000.
        this.Tween(SlideSeconds, share => Shift(SlideWay * share * share), real: true, then: () =>
        {
            // The flag has to fall before Claim, whose broadcast of UPDATE_DAILYRED reaches
            // Dailytasks.TurnDay, and that does not renew the lists while Claiming is set. The
            // rows also return to their places first, so that Advance redraws them where they can
            // be seen.
            window.Claiming = false;
            Shift(0);
            Claim(trigger);
        });

        void Shift(float x)
        {
            foreach (var area in leaving) area.Anchored = rest + new Vector2(x, 0);
        }
    }

    void Claim(string trigger) => EventModule.Instance.Deliver(() =>
    {
        // Asked again inside the delivery: if the task is no longer claimable by then, nothing is
        // paid and the row is just redrawn.
        if (State == BtnType.Get)
        {
            List<int> others = [];
            // Collected before the payment, after which Claimable would no longer find the tasks
            // just claimed.
            AddAllGiftNum(itemTaskEnum, others);
            GetItemsFrame.Show(TaskBook.Claim(itemTaskEnum, [TaskID, .. others]));
            NoticeTool.Broadcast(NoticeEnum.UPDATE_ITEMBTN, itemTaskEnum, TaskID);
            foreach (int id in others.Append(TaskID)) Report(id, trigger);
        }
        // The reward is paid even if the window has gone meanwhile; just the redraw needs a living
        // row.
        if (this.Exists()) Advance();
    }, show: () =>
    {
        NoticeTool.Broadcast(NoticeEnum.UPDATE_DAILYRED);
        NoticeTool.Broadcast(NoticeEnum.REFRESH_DAILYINFO);
    });

    /// <summary>Shows where the task stands by now. One that is claimed makes room for the others.</summary>
    void Advance()
    {
        var before = shown;
        ShowItem();
        // A paid task turns from Get to Done and goes to the end, as does an achievement whose
        // next level is unfinished. An achievement whose next level is already complete still
        // shows Get and stays where it is, ready for another claim.
        if (shown != before && shown != BtnType.Get) Node.MoveToEnd();
    }

    void Report(int id, string trigger)
    {
        var completed = itemTaskEnum switch
        {
            TaskEnum.Daily => Reported.E_TASK_DAILY_COMPLETE,
            TaskEnum.Week => Reported.E_TASK_WEEKLY_COMPLETE,
            _ => Reported.E_TASK_ACHV_COMPLETE,
        };
        // The share is read after the whole payment, so the reports of one claim carry the same
        // progress.
        AnalyticsModule.Instance.ReportEvent(completed, trigger,
            AnalyticsKeys.P_TASK_ID, id, AnalyticsKeys.P_TASK_PROGRESS, TaskRules.Share(itemTaskEnum));
    }
}
