using System.Text.Json;
using KastFramework;

namespace ZovFramework;

/// <summary>The login's update step: turns a game away that is too old, brings the bundles up to date and opens them.</summary>
public sealed class HotUpdateModule : Module<HotUpdateModule>
{
    const string Datas = "datas", Patch = "patch";

    static LoginProcessModule Login => LoginProcessModule.Instance;
    static IncrementHotUpdateMgr Updates => IncrementHotUpdateMgr.Instance;

    /// <param name="json">The version document; without one there is nothing to do.</param>
    public void CheckAndDownload(string? json) => Run(CheckAppVersion(json, version =>
    {
        if (version == null) Finish();
        else Run(IncrementalHotUpdate(version, Finish));
    }));

    public IEnumerator<Wait> CheckAppVersion(string? json, Action<ResVersion?> needCheckBundle)
    {
        if (string.IsNullOrEmpty(json))
        {
            Login.StateDone();
            yield break;
        }
        if (Read(json) is not var (forced, optional, bundles)) yield break;
        while ((forced || optional) && !ZovFrameManager.isFrameManagerLoaded) yield return Wait.Frame;

        if (forced) Offer(StringConfig.LoginTips_TooLowVersion, new(StringConfig.LoginTips_QuitGame, Stage.Device.Quit));
        else if (optional) Offer(StringConfig.LoginTips_LowVersion, new(StringConfig.LoginTips_Continue, Continue));
        else needCheckBundle(bundles);

        void Continue()
        {
            // The window takes clicks for as long as it closes.
            if (!optional) return;
            optional = false;
            needCheckBundle(bundles);
            ZovFrame.HideFrame(FrameEnum.TipsFrame);
        }
    }

    /// <summary>The bundles that the document publishes for this version of the app, if any.</summary>
    public ResVersion? GetCurResVersion(Json data) => data[Stage.Device.Version] is { } version ? ResVersion.Parse(version.ToString()) : null;

    /// <summary>A bundle that fails stops the login, and then <paramref name="onFinish"/> never runs.</summary>
    public IEnumerator<Wait> IncrementalHotUpdate(ResVersion resVersion, Action onFinish)
    {
        bool finished = false, failed = false;
        // The login goes on reading tables while their new file is under way, so the old one must be open by then.
        CacheModule.Instance.LoadBundle(Datas);
        Updates.RecordClearAndGetDownLoadNames(resVersion, names =>
        {
            if (names.Count == 0) End("无需更新，继续");
            else Updates.UpdateRes(names, () => End("更新完毕，继续"), Fail);
        });
        while (!finished) yield return Wait.Frame;
        if (failed) yield break;
        ForgetOldBundles();
        onFinish();

        void End(string line)
        {
            finished = true;
            Log.Debug(line);
        }

        void Fail(string error)
        {
            // The download outlives a restart, and must not stop the next login.
            if (Gone) return;
            failed = true;
            // A table that can't be read stays empty for good, so the shipped bundles must serve again.
            Updates.UpdatedResVersion = new();
            Login.LoginError(StringConfig.ErrorHotfix, error);
        }
    }

    public void LoadAllBundle()
    {
        var names = Updates.UpdatedResVersion.AssetBundleNames;
        if (!names.Contains(Datas)) CacheModule.Instance.LoadBundle(Datas);
        foreach (string name in names)
        {
            CacheModule.Instance.LoadBundle(name);
            if (name != Patch || CacheModule.Instance.LoadAsset<byte[]>(Patch, "patch.bytes") is not { } patch) continue;
            if (CodePatch.Load(patch)) Log.Debug("patched");
            else Log.Error("The code patch does not bear our signature and is left out.");
        }
    }

    static void ForgetOldBundles()
    {
        CacheModule.Instance.CloseBundles();
        ResData.Instance.ReadManifest();
        TableFiles.Shared.Forget();
    }

    /// <summary>Null, and the login stops, when the document makes no sense.</summary>
    (bool Forced, bool Optional, ResVersion? Bundles)? Read(string json)
    {
        string game = CommonTools.GetGameVersion();
        Log.Debug("game version " + game);
        try
        {
            var document = Json.Parse(json);
            bool Below(string key) => CommonTools.IsExpired(game,
                document[key]?.TextForm ?? throw new JsonException($"\"{key}\" is missing."));
            return (Below("minver"), Below("newver"), GetCurResVersion(document));
        }
        catch (Exception error)
            when (error is JsonException or InvalidCastException or FormatException or ArgumentException or OverflowException)
        {
            Login.LoginError(StringConfig.ErrorVersion, error.Message);
            return null;
        }
    }

    void Offer(string text, ButtonData otherwise) =>
        ZovFrame.ShowTips(StringConfig.Tips_Title, text, new(StringConfig.OK, () => Stage.Device.OpenLink(ChannelConfigs.link)), otherwise);

    void Finish()
    {
        LoadAllBundle();
        Login.StateDone();
    }
}
