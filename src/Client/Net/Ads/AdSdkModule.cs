/*
 * Translates the theatre's events into the AdEvent callback that AdModule hands to InitSDK. A
 * reward becomes onShowSuccess, and the loss of availability becomes onShowFailed. The
 * subscription lasts from InitSDK until the module is disabled.
 */
namespace ZovFramework;

/// <summary>A source of rewarded plays.</summary>
public interface iAd
{
    void SetUser(string userID);
    void InitSDK(Action<AdEvent, string> callback, string[] uidlist, int cachenum);
    void ShowReward(string uid);
    bool Ready(string uid);
    List<string> GetNesPermissions();
    List<string> GetOptPermissions();
}

/// <summary>Passes the theatre's two events on. Showing does not go through here: <see cref="AdModule"/> asks the theatre itself.</summary>
public sealed class AdSdkModule : Module<AdSdkModule>, iAd
{
    Action<AdEvent, string>? callback;
    PuppetTheatre? theatre;

    protected override void WhenDisabled() => StopListening();

    public void InitSDK(Action<AdEvent, string> callback, string[] uidlist, int cachenum)
    {
        // A second InitSDK would otherwise subscribe twice, and each reward would be called back
        // twice.
        StopListening();
        this.callback = callback;
        theatre = PuppetTheatre.Instance;
        theatre.Rewarded += Rewarded;
        theatre.AvailabilityChanged += AvailabilityChanged;
    }

    public void SetUser(string userID) { }
    public void ShowReward(string uid) { }
    public bool Ready(string uid) => false;
    public List<string> GetNesPermissions() => [];
    public List<string> GetOptPermissions() => [];

    /// <summary>
    /// Does nothing before the first InitSDK, while theatre is null, and may be repeated: removing
    /// a handler that is not there has no effect.
    /// </summary>
    void StopListening()
    {
        theatre?.Rewarded -= Rewarded;
        theatre?.AvailabilityChanged -= AvailabilityChanged;
    }

    void Rewarded(string placement)
    {
        Log.Debug($"zzz OnRewardedVideoReceivedReward******展示完毕！！！！ {placement}");
        Log.Debug("给予奖励!!!");
        callback?.Invoke(AdEvent.onShowSuccess, placement);
    }

    void AvailabilityChanged(bool available)
    {
        Log.Debug($"zzz OnRewardedVideoReceivedReward 展示！！！！{available}");
        // Only the change to unavailable is passed on; a theatre that becomes available is just
        // logged.
        if (!available) callback?.Invoke(AdEvent.onShowFailed, "Fail");
    }
}
