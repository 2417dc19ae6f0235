// The game updates bundle by bundle, never all at once.

namespace KastFramework;

public sealed partial class FullHotUpdateMgr
{
    /// <summary>
    /// Compares the downloaded version with the shipped one and sets State before calling done.
    /// Shipped 3 against downloaded 5 gives Updated; 5 against 5 gives Overrided, so a tie goes to
    /// the shipped bundles.
    /// </summary>
    public void CheckState(Action done)
    {
        if (Config.LoadHotUpdateAssetBundlesFolderResVersion() is not { } downloaded) Enter(FullHotUpdateState.NeverUpdate);
        else Run(Config.GetStreamingAssetResVersion(shipped =>
            Enter(shipped.Version < downloaded.Version ? FullHotUpdateState.Updated : FullHotUpdateState.Overrided)));

        void Enter(FullHotUpdateState state)
        {
            State = state;
            done();
        }
    }

    /// <summary>
    /// Goes by the State that CheckState has set, so that must have finished first.
    /// </summary>
    public void GetLocalResVersion(Action<int> onResult)
    {
        if (State == FullHotUpdateState.Updated && Config.LoadHotUpdateAssetBundlesFolderResVersion() is { } downloaded)
            onResult(downloaded.Version);
        else Run(Config.GetStreamingAssetResVersion(shipped => onResult(shipped.Version)));
    }

    /// <summary>
    /// When no remote version arrives, onResult is not called. Equal versions give false.
    /// </summary>
    public void HasNewVersionRes(Action<bool> onResult) =>
        FakeResServer.Instance.FullGetRemoteResVersion(remote => GetLocalResVersion(local => onResult(local < remote)));

    public void UpdateRes(Action onUpdateDone)
    {
        Log.Debug("开始更新");
        Log.Debug("1.下载资源");
        FakeResServer.Instance.FullDownloadRes(() =>
        {
            // After a failed download this returns at its first check, and onUpdateDone still
            // runs.
            ReplaceLocalRes();
            Log.Debug("结束更新");
            onUpdateDone();
        });
    }

    /// <summary>Only a download that is whole has a version file, and only such a one replaces what is there.</summary>
    public void ReplaceLocalRes()
    {
        if (!File.Exists(FakeResServer.TempAssetBundlesPath + ResVersion.FileName)) return;
        Log.Debug("2.替换掉本地资源");
        // Directory.Move refuses a target that exists, so the old folder has to go first.
        if (Directory.Exists(Config.HotUpdateAssetBundlesFolder)) Directory.Delete(Config.HotUpdateAssetBundlesFolder, recursive: true);
        Directory.Move(FakeResServer.TempAssetBundlesPath, Config.HotUpdateAssetBundlesFolder);
    }
}
