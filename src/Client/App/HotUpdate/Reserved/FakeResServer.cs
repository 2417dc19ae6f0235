// Downloads for an update of all bundles at once, which the game never makes.

namespace KastFramework;

public sealed partial class FakeResServer
{
    public static string TempAssetBundlesPath => Stage.Current.Device.DataFolder + "/TempAssetBundles/";

    public void IncrementGetRemoteResVersion(Action<ResVersion> onRemoteResVersionGet) =>
        Run(IncrementHotUpdateMgr.Instance.Config.RequestRemoteResVersion(onRemoteResVersionGet));

    public void FullGetRemoteResVersion(Action<int> onRemoteResVersionGet) =>
        Run(FullHotUpdateMgr.Instance.Config.RequestRemoteResVersion(version => onRemoteResVersionGet(version.Version)));

    public void FullDownloadRes(Action downloadDone) =>
        Run(FullHotUpdateMgr.Instance.Config.RequestRemoteResVersion(version => Run(DoFullDownloadRes(version, downloadDone))));

    /// <summary>
    /// Collects the errors of all bundles rather than stopping at the first, and gives a frame back
    /// at each step of a fetch.
    /// </summary>
    IEnumerator<Wait> DoFullDownloadRes(ResVersion remoteResVersion, Action downloadDone)
    {
        // A version file left by an earlier run would otherwise vouch for a folder that this run
        // fills only in part.
        if (Directory.Exists(TempAssetBundlesPath)) Directory.Delete(TempAssetBundlesPath, recursive: true);
        var errors = new List<string>();
        // The file named after the platform is fetched last, after the listed bundles.
        foreach (string name in remoteResVersion.AssetBundleNames.Append(ResKitUtil.GetPlatformName()))
            foreach (float _ in Fetch(FullHotUpdateMgr.Instance.Config, name, remoteResVersion, TempAssetBundlesPath, errors.Add))
                yield return Wait.Frame;
        errors.ForEach(Log.Error);
        // Written last and only without errors, because ReplaceLocalRes takes this file as its
        // sign to go ahead.
        if (errors.Count == 0) File.WriteAllText(TempAssetBundlesPath + ResVersion.FileName, remoteResVersion.ToJson());
        // Runs after errors too, so being called does not mean success.
        downloadDone();
    }
}
