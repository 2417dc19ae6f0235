namespace ZovFramework;

/// <summary>
/// Sits on every offer of a play: gives it its reason and a number for this showing, and switches its button off while the theatre rests.
/// </summary>
public sealed class AdShowCount : Component
{
    public AdReason reason;
    public string seq = "";
    /// <summary>Without one, the button on its own node.</summary>
    public Button? button;

    bool switchedOff;

    protected override void WhenEnabled() => Reset();

    // A button that its window switched off for reasons of its own is not ours to switch on.
    protected override void LateInFrame()
    {
        if (RootModule.restartflag || (button ?? Node.Get<Button>()) is not { } offer) return;
        bool ready = AdModule.Instance.ReadyRewardOrSkip(reason);
        if (ready ? switchedOff : offer.Interactable)
        {
            offer.Interactable = ready;
            switchedOff = !ready;
        }
    }

    public void Reset()
    {
        seq = IDTools.GetUniqueTimestamp();
        Report(AdReportEvent.c_ad_entrance);
    }

    /// <summary>The player takes the offer. <paramref name="earned"/> runs after the play, when the offer's window may be long gone.</summary>
    public void Accept(Action earned)
    {
        Report(AdReportEvent.c_ad_to_show);
        AdModule.Instance.CheckAndShow(reason, seq, (_, success) => { if (success) earned(); }, () =>
        {
            Report(AdReportEvent.c_ad_not_show);
            ZovFrame.ShowTips("Tips", "ad_not_load");
        });
    }

    void Report(AdReportEvent step) => AdModule.AdEventReport(step, reason, AdVendor.Theatre, seq, "");
}
