/*
 * Claims a day's gift through the event system: Claim notes where the click came from and raises
 * CHECKIN, and the handler takes the reward, shows it and tells the rest of the interface. The
 * event carries only the day, so the trigger travels beside it, through ThinkingModule, and must
 * be set first.
 */
namespace ZovGame;

/// <summary>Claims a day of the check-in.</summary>
public static class CheckinActions
{
    public static void Claim(int day, string trigger)
    {
        ThinkingModule.Instance.SetProperty(EventReport.EventEnum.E_CHECKIN_DONE, trigger);
        ItemModule.NoteSource(trigger, ItemGetReason.CHECKIN);
        EventModule.Instance.HandleEvent(EventEnum.CHECKIN, day);
    }

    [Handles(EventEnum.CHECKIN)]
    static int CHECKIN(object[] objs)
    {
        int day = (int)objs[0];
        List<ItemObj>? stacks = null;
        // The first callback fills stacks and show reads it, so the reward has to be taken before
        // show runs.
        EventModule.Instance.Deliver(() => stacks = CheckinModule.Instance.GetReward(day), show: () =>
        {
            GetItemsFrame.ShowAny(stacks ?? []);
            RedModule.Announce(CheckinModule.RedPath);
            NoticeTool.Broadcast(NoticeEnum.CHECKIN_UPDATE);
            if (CheckinModule.Instance.HideCheckInBtn(day)) NoticeTool.Broadcast(NoticeEnum.HideCheckInBtn);
        });
        string trigger = ThinkingModule.Instance.GetReportInfo(EventReport.EventEnum.E_CHECKIN_DONE)?[0] ?? ItemGetReason.UNKNOWN;
        AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_CHECKIN_DONE, trigger);
        return 0;
    }
}
