namespace KastFramework;

/// <summary>Updates bundle by bundle: only what differs from the published version is fetched.</summary>
public sealed partial class IncrementHotUpdateMgr : SceneSingleton<IncrementHotUpdateMgr>
{
    public HotUpdateConfig Config { get; } = HotUpdateStaticConfig.MgrAssetBundlesConfig;
    /// <summary>The bundles that open from the downloads. Every run begins with none.</summary>
    public ResVersion UpdatedResVersion { get; set; } = new();

    public void RecordClearAndGetDownLoadNames(ResVersion remoteResVersion, Action<List<string>> onResult)
    {
        UpdatedResVersion = new()
        {
            Version = remoteResVersion.Version,
            AssetBundleNames = [.. remoteResVersion.AssetBundleNames],
            AssetBundleMD5s = [.. remoteResVersion.AssetBundleMD5s],
        };
        DeleteUnusedBundle(remoteResVersion);
        onResult(GetNeedDownloadResVersion(remoteResVersion).AssetBundleNames);
    }

    public void DeleteUnusedBundle(ResVersion remoteResVersion)
    {
        if (!Directory.Exists(Config.HotUpdateAssetBundlesFolder)) return;
        foreach (string file in Directory.GetFiles(Config.HotUpdateAssetBundlesFolder))
            if (!remoteResVersion.AssetBundleNames.Contains(Path.GetFileName(file))) KeepOnly(file, null);
    }

    /// <summary>Deletes the files that differ. A name that is not plain stays on the list, so that its download fails.</summary>
    public ResVersion GetNeedDownloadResVersion(ResVersion remoteResVersion)
    {
        var needed = new ResVersion();
        foreach (var (name, md5) in remoteResVersion.AssetBundleNames.Zip(remoteResVersion.AssetBundleMD5s))
            if (ResVersion.IsPlainName(name) && KeepOnly(Config.HotUpdateAssetBundlesFolder + name, md5)) Log.Debug("MD5相同,下一个");
            else needed.AssetBundleNames.Add(name);
        return needed;
    }

    /// <summary>Every failed bundle is an error of its own; the update still goes on to its end.</summary>
    public void UpdateRes(List<string> AssetBundleNames, Action onUpdateDone, Action<string> onDownLoadError)
    {
        Log.Debug("开始更新");
        Log.Debug("1.下载资源");
        FakeResServer.Instance.IncrementDownloadRes(AssetBundleNames, () =>
        {
            Log.Debug("结束更新");
            onUpdateDone();
        }, onDownLoadError);
    }

    /// <summary>True when the file is there with this MD5; any other is deleted, if the disk allows.</summary>
    static bool KeepOnly(string file, string? md5)
    {
        if (!File.Exists(file)) return false;
        try
        {
            if (md5 != null && FileMD5Tools.MD5Stream(file) == md5) return true;
            File.Delete(file);
        }
        catch (Exception error) when (Disk.Refused(error))
        {
            Log.Error(error.Message);
        }
        return false;
    }
}
