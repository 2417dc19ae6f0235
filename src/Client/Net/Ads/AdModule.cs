namespace ZovFramework;

/// <summary>The one door for every offer of a play: shows it, and says when the reward is earned.</summary>
public sealed partial class AdModule : Module<AdModule>
{
    const float LongestSilence = 30;

    AdReason reason;
    Action<AdReason, bool>? raction;
    Action<Action> goOn = null!;
    Routine? silence;

    public string v_seq { get; private set; } = "";

    /// <summary>Whether a play for this reward is on.</summary>
    public bool Shows(AdReason reason) => PuppetTheatre.Instance.Playing && this.reason == reason;

    public void InitSDK()
    {
        SDKMap.Ad.SetUser(CoreDataModule.Instance.Gid);
        SDKMap.Ad.InitSDK(Callback, ChannelConfigs.AdUnitIDArray, 2);
    }

    /// <param name="raction">Runs once the reward is earned, and never otherwise.</param>
    /// <param name="onNotDeady">Never runs: an offer is always ready.</param>
    public void CheckAndShow(AdReason reason, string seq, Action<AdReason, bool> raction, Action? onNotDeady)
    {
        // A second press must not take the reward of the play that has just begun.
        if (PuppetTheatre.Instance.Playing) return;
        if (DataModule.SkipAd() || !IsLoaded(reason)) raction(reason, true);
        else ShowRewardBasedVideo(reason, seq, raction);
        GameController.CountDeed(TaskKind.Play);
    }

    public void ShowRewardBasedVideo(AdReason reason, string seq, Action<AdReason, bool> raction)
    {
        v_seq = seq;
        this.reason = reason;
        this.raction = raction;
        goOn = EventModule.Instance.Keys.Ask();
        silence?.Stop();
        AudioModule.Instance.PlayingAd = true;
        silence = After(LongestSilence, EndSilence, real: true);
        PuppetTheatre.Instance.Show($"{reason}");
    }

    public void Callback(AdEvent adEvent, string data)
    {
        if (adEvent is not (AdEvent.onShowSuccess or AdEvent.onShowFailed)) return;
        EndSilence();
        if (raction is not { } reward) return;
        if (adEvent == AdEvent.onShowFailed)
        {
            // The reward stays pending, but its key hears again.
            goOn(static () => { });
            goOn = static rest => rest();
            return;
        }
        raction = null;
        goOn(() => reward(reason, true));
    }

    public bool ReadyReward(AdReason reason) => true;

    /// <inheritdoc cref="ErrorReport"/>
    public static void AdEventReport(AdReportEvent report, AdReason reason, AdVendor vendor, string seq, string data) { }

    static bool IsLoaded(AdReason reason)
    {
        Log.Debug("进入广告!!!");
        PuppetTheatre.Instance.LogToShow($"{reason}");
        bool loaded = PuppetTheatre.Instance.Enabled;
        Log.Debug(loaded ? "广告准备好!!!" : "广告没有准备!!!");
        return loaded;
    }

    void EndSilence()
    {
        if (silence == null) return;
        silence.Stop();
        silence = null;
        AudioModule.Instance.PlayingAd = false;
    }
}
