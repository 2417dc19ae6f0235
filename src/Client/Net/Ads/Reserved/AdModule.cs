// Nothing asks the theatre for these.

namespace ZovFramework;

public sealed partial class AdModule
{
    public bool ReadyRewardOrSkip(AdReason reason) => true;

    /// <summary>The theatre has no units to load.</summary>
    public void SetIDList(string[] idlist, int cachenum) { }

    /// <summary>Nothing about plays is reported.</summary>
    public void ErrorReport(AdEvent adEvent, string data) { }
}
