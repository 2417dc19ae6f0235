/*
 * Builds the check-in window, with one CheckinItem row for each key of CheckinData, and reports
 * the visit to analytics. WhenEnabled notes the reward count and the time, Init reports the
 * opening and creates the rows, and Close reports the count again with the duration before it
 * hides the window. Claims happen in the rows, so the count can differ between the two reports.
 */
using static ZovFramework.AnalyticsKeys;
using Reported = EventReport.EventEnum;

namespace ZovGame;

/// <summary>Lists the days of the check-in below Tilda's tea table.</summary>
[Template("Prefabs/ui/CheckinFrame")]
public sealed class CheckinFrame : PaperSheet
{
    const float ScrollAfter = 0.2f, ScrollSeconds = 0.5f;

    public required Node content;
    public required CheckinItem itemtemp;
    public required Scroll Days;

    int openrewardnum;
    bool autoopen;
    DateTime startime;

    public Button mask => maskbtn;
    public Button close => Cross;

    static CheckinModule Checkin => CheckinModule.Instance;

    /// <summary>
    /// Built anew at each read, but openrewardnum keeps its value from the opening, so the closing
    /// report can set the counts before and after side by side.
    /// </summary>
    object[] VisitProperties => [P_AUTO_OPEN, autoopen, P_LOGIN_DAYS, CheckinModule.LoginDays, P_CHECKIN_REWARD_NUM_BEFORE, openrewardnum];

    protected override Node Tree()
    {
        Days = Skin.Scroll(At.Inset(36, 620, 28, 34), 0, itemtemp = Template.Make<CheckinItem>());
        content = Days.Content!.Node;
        return Frame("ui_checkin_title", Template.Make<TeaTable>(), Skin.Words("ui_checkin_text", 32, At.Top(100, 516, 60)), Days);
    }

    protected override void WhenEnabled()
    {
        openrewardnum = Checkin.RewardNumber();
        startime = Clock.Now;
        StorageModule.PageStream += "N";
    }

    protected override void WhenDisabled() => StorageModule.PageStream += "A";

    public static void Show(bool byItself, string trigger) => ShowFrame(FrameEnum.CheckinFrame, [byItself, trigger]);

    public override void Init(object[] objects)
    {
        // The arguments of Show start at index 1 here: byItself is 1 and trigger is 2.
        autoopen = (bool)objects[1];
        Checkin.ShowUIFlag();
        close.Press = () => Close(close);
        mask.Press = () => Close(mask);
        itemtemp.Node.Active = false;
        AnalyticsModule.Instance.ReportEvent(Reported.E_CHECKIN_UI_ENTER, (string)objects[2], VisitProperties);
        foreach (int day in CheckinData.GetKeys())
        {
            var row = itemtemp.Copy(content);
            row.Node.Active = true;
            row.UpdateUI(day);
        }
        // Counts the unbroken run of claimed days from the start: Got, Got, Ready gives 2. The
        // list then glides to 2 * 196 = 392, which puts the next day on top, or stops at the end
        // of its range if that comes sooner.
        int claimed = CheckinData.GetKeys().TakeWhile(day => Checkin.GetState(day) == CheckinStateEnum.Got).Count();
        if (claimed > 0) this.Tween(ScrollSeconds,
            share => Days.Offset = share * Math.Min(claimed * CheckinItem.Height, Days.Range), delay: ScrollAfter, real: true);
    }

    void Close(Button by)
    {
        AnalyticsModule.Instance.ReportEvent(Reported.E_CHECKIN_UI_CLOSED, UITools.GetTriggerPath(by.Node),
            [.. VisitProperties, P_CHECKIN_REWARD_NUM_AFTER, Checkin.RewardNumber(),
                P_CHECKIN_DURING_TIME, (float)(Clock.Now - startime).TotalSeconds]);
        Hide();
    }
}
