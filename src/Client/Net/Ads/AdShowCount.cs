namespace ZovFramework;

/// <summary>Sits on every offer of a play: gives it its reason and a number for this showing, and switches its button off while the theatre rests.</summary>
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
        if (ready ? switchedOff : offer.Interactable) (offer.Interactable, switchedOff) = (ready, !ready);
    }

    public void Reset()
    {
        seq = IDTools.GetUniqueTimestamp();
        AdModule.AdEventReport(AdReportEvent.c_ad_entrance, reason, AdVendor.Theatre, seq, "");
    }
}
