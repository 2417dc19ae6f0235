namespace ZovFramework;

/// <summary>The one door for every offer of a play: shows it, and says when the reward is earned.</summary>
public sealed class AdModule : Module<AdModule>
{
    const float LongestSilence = 30;

    static readonly int[] DailyTasks = [15, 30];

    AdReason reason;
    Action<AdReason, bool>? raction;
    Routine? silence;

    public string v_seq { get; private set; } = "";

    public void InitSDK()
    {
        SDKMap.Ad.SetUser(CoreDataModule.Instance.Gid);
        SDKMap.Ad.InitSDK(Callback, ChannelConfigs.AdUnitIDArray, 2);
    }

    /// <param name="raction">Runs once the reward is earned, and never otherwise.</param>
    /// <param name="onNotDeady">Runs instead of everything else while the theatre rests.</param>
    public void CheckAndShow(AdReason reason, string seq, Action<AdReason, bool> raction, Action? onNotDeady)
    {
        if (!ReadyRewardOrSkip(reason))
        {
            onNotDeady?.Invoke();
            return;
        }
        if (DataModule.SkipAd() || !IsLoaded(reason)) raction(reason, true);
        else ShowRewardBasedVideo(reason, seq, raction);
        foreach (int task in DailyTasks) GameController.CountDailyTask(task);
    }

    public void ShowRewardBasedVideo(AdReason reason, string seq, Action<AdReason, bool> raction)
    {
        v_seq = seq;
        this.reason = reason;
        this.raction = raction;
        silence?.Stop();
        AudioModule.Instance.PlayingAd = true;
        silence = After(LongestSilence, EndSilence, real: true);
        PuppetTheatre.Instance.Show($"{reason}");
    }

    public void Callback(AdEvent adEvent, string data)
    {
        if (adEvent is AdEvent.onShowSuccess or AdEvent.onShowFailed) EndSilence();
        if (adEvent != AdEvent.onShowSuccess || raction is not { } reward) return;
        raction = null;
        reward(reason, true);
    }

    public bool ReadyReward(AdReason reason) => PuppetTheatre.Instance.Ready(Enum.GetName(reason)!);

    public bool ReadyRewardOrSkip(AdReason reason) => ReadyReward(reason) || DataModule.SkipAd();

    /// <summary>The theatre has no units to load.</summary>
    public void SetIDList(string[] idlist, int cachenum) { }

    /// <summary>Nothing about plays is reported.</summary>
    public void ErrorReport(AdEvent adEvent, string data) { }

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
