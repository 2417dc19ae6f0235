namespace ZovFramework;

/// <summary>Sits on every offer of a play, and gives it its reason and a number for this showing.</summary>
public sealed class AdShowCount : Component
{
    public AdReason reason;
    public string seq = "";

    protected override void WhenEnabled() => Reset();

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
