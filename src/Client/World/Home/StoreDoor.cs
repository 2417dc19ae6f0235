namespace ZovGame;

/// <summary>A window that sells something, with the event that reports a visit.</summary>
public sealed record StoreDoor(FrameEnum Kind, EventReport.EventEnum Visit)
{
    public static readonly StoreDoor Store = new(FrameEnum.StoreFrame, EventReport.EventEnum.E_STORE_UI_ENTER),
        Nova = new(FrameEnum.PromotionsFrame, EventReport.EventEnum.E_GIFT_NOVA_UI_ENTER),
        Gizmo = new(FrameEnum.PromotionsGizmoFrame, EventReport.EventEnum.E_GIFT_GIZMO_UI_ENTER);

    /// <summary>Opens it for a tap, unless the store is shut or not ready.</summary>
    public void Enter(Button by, bool open = true)
    {
        if (!open || !StoreModule.Instance.Inited) ZovFrame.ShowTips("Tips", "shop_not_ready");
        else Open(UITools.GetTriggerPath(by.Node), "home");
    }

    public void Open(string trigger, string from)
    {
        ZovFrame.ShowFrame(Kind);
        AnalyticsModule.Instance.ReportEvent(Visit, trigger, this == Store ? [] : [AnalyticsModule.P_ENTER_FROM, from]);
    }
}
