namespace ZovGame;

/// <summary>
/// A page behind the hub that shows a row of <see cref="SpTaskUIData"/>: the way back, the tries left and the key that adds one.
/// </summary>
public abstract class TriesPage : Page
{
    public required Text DayLeftText;
    public required Tickets Tickets;
    public required Button BackBtn, AddTimeBtn;
    public required Redpoint AddRedPoint;

    int counter;

    public Text Title => title;

    protected static TimeLeftCountModule Counters => TimeLeftCountModule.Instance;

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.SPTASKUI_CHANGE, objects => ResetPage((int)objects[0]));
        this.Listen(NoticeEnum.TASK_COUNT_CHANGE, OnHandler);
        this.Listen(NoticeEnum.UPDATE_DAYS, CountAnew);
    }

    public static void SwitchTo(int page) => NoticeTool.Broadcast(NoticeEnum.SPTASKUI_CHANGE, page);

    public static void TriesChanged(int counter) => NoticeTool.Broadcast(NoticeEnum.TASK_COUNT_CHANGE, counter);

    public virtual void SetPage(int pageIndex)
    {
        var uidata = SpTaskUIData.Get(pageIndex);
        BackBtn.Node.Active = true;
        BackBtn.Clicked += ExploreUI.Show;
        DayLeftText.Node.Parent!.Active = uidata.DayCountLimitIndex != 0;
        if (uidata.DayCountLimitIndex != 0) ChangeTimeNum(uidata.DayCountLimitIndex);
        AddTimeBtn.Node.Active = uidata.AdCountLimitIndex != 0;
        AddTimeBtn.Forget();
        SetAddTimeBtn(uidata);
    }

    public virtual void ClearPage()
    {
        BackBtn.Forget();
        BackBtn.Node.Active = false;
    }

    public void ResetPage(int pageIndex)
    {
        ClearPage();
        SetPage(pageIndex);
    }

    public void OnHandler(object[] objects) => ChangeTimeNum((int)objects[0]);

    public void ChangeTimeNum(int index)
    {
        counter = index;
        DayLeftText.Value = ExtraTry.LeftToday(index);
        Tickets.Show(index);
        AddRedPoint.UpdateUI();
    }

    /// <summary>Midnight may pass while the page is open.</summary>
    protected void CountAnew()
    {
        if (counter != 0) ChangeTimeNum(counter);
    }

    /// <summary>Gives the plus key its work and its red point, if the row's counter is one that this page knows.</summary>
    protected abstract void SetAddTimeBtn(SpTaskUIData uidata);

    /// <summary>A row of paper, 110 high.</summary>
    protected Node Tries(Area at)
    {
        AddRedPoint = Skin.Dot("bottom.explore.none");
        AddTimeBtn = Skin.IconKey("plus", At.Right(110), Lacquer.Leaf, 24);
        AddRedPoint.Node.Parent = AddTimeBtn.Node;
        return new(nameof(Tries), at,
            Skin.Well(At.Inset(right: 126),
                Tickets = Tickets.Make(At.Left(456, 18)),
                DayLeftText = Skin.Label("", 36, At.Inset(470, 0, 26), align: 1)),
            AddTimeBtn);
    }

    /// <summary>The play may end after the page has gone.</summary>
    protected void AnnounceTry(int counter)
    {
        if (this.Exists()) ChangeTimeNum(counter);
        ShowTips("TIPS", "buy_success");
        AudioModule.Instance.Sound_Custom("ui_reward");
    }
}
