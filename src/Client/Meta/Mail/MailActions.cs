/*
 * Turns requests about letters into events, and handles those events by asking the server. Read
 * and ReadAll both end in Claim, which goes through GrantModule, while Delete ends in
 * ServerModule.OperateMail. Letters are marked only in the callbacks, and EMAIL_UPDATE then tells
 * the windows to redraw.
 */
using static ZovFramework.AnalyticsKeys;
using Reported = EventReport.EventEnum;

namespace ZovGame;

/// <summary>Claims and deletes letters, each after the server has agreed.</summary>
public static class MailActions
{
    public static void Read(int mailID) => EventModule.Instance.HandleEvent(EventEnum.MAIL_READ, mailID);

    /// <summary>
    /// The outer brackets make the whole array one argument, which the handler reads as objs[0].
    /// </summary>
    public static void ReadAll(int[] mailIDs) => EventModule.Instance.HandleEvent(EventEnum.MAIL_GETALL, [mailIDs]);

    public static void Delete(List<int> mailIDs) => EventModule.Instance.HandleEvent(EventEnum.MAIL_DELETEALL, mailIDs);

    [Handles(EventEnum.LOAD_MAIL)]
    static int LOAD_MAIL(object[] objs) => 0;

    [Handles(EventEnum.MAIL_READ)]
    static int MAIL_READ(object[] objs)
    {
        int mailID = (int)objs[0];
        Claim([mailID], () => AnalyticsModule.Instance.ReportEvent(Reported.E_MAIL_GET, "EventModule/MAIL_READ", P_MAIL_ID, mailID));
        return 0;
    }

    [Handles(EventEnum.MAIL_GETALL)]
    static int MAIL_GETALL(object[] objs)
    {
        Claim((int[])objs[0], () => AnalyticsModule.Instance.ReportEvent(Reported.E_MAIL_GET_ALL, "EventModule/MAIL_GETALL/SyncData"));
        return 0;
    }

    [Handles(EventEnum.MAIL_DELETEALL)]
    static int MAIL_DELETEALL(object[] objs)
    {
        ServerModule.Instance.OperateMail("DELETE", (List<int>)objs[0], reply =>
        {
            NoticeTool.Broadcast(NoticeEnum.EMAIL_UPDATE);
            AnalyticsModule.Instance.ReportEvent(Reported.E_MAIL_DELETE_READ, "EventModule/MAIL_DELETEALL/OperateMail");
            // A refusal leaves the letters in the list. Once accepted, they are marked as deleted
            // whether or not the sync succeeds, and DeleteAllRead broadcasts again so that the
            // list redraws without them.
            if (reply.IsAccepted) EventModule.Instance.SyncData(MailModule.Instance.DeleteAllRead, failed: MailModule.Instance.DeleteAllRead);
        });
        return 0;
    }

    static void Claim(int[] mailIDs, Action report)
    {
        var mailbox = MailModule.Instance;
        // The server refuses the whole list for one spent reward, and an action that waited may name one.
        int[] open = [.. mailIDs.Where(id => mailbox.CanClaim(id) || mailbox.GetMail(id) is { DropID: < 1 })];
        // With nothing left there is no request, no notice and no report. An id that the mailbox
        // does not know is dropped by the filter as well.
        if (open.Length == 0) return;
        GrantModule.Instance.ClaimMails(open, (_, haul) =>
        {
            // Letters without a reward are part of no grant.
            foreach (int id in open) mailbox.GetMail(id)?.USED = true;
            // Comes after the marking, because listeners draw from USED.
            NoticeTool.Broadcast(NoticeEnum.EMAIL_UPDATE);
            GetItemsFrame.ShowAny(haul.Stacks);
            report();
        }, failed: null);
    }
}
