namespace KastFramework;

public enum BundlePlatform { Other, Android, Phone, Web, Mac, Desktop }

/// <summary>Where a bundle's file lies.</summary>
public static class ResKitUtil
{
    /// <summary>All desktops share one set of bundles.</summary>
    public static string GetPlatformName() => GetPlatformName(BundlePlatform.Desktop)!;

    public static string? GetPlatformName(BundlePlatform platform) => platform switch
    {
        BundlePlatform.Android => "Android",
        BundlePlatform.Phone => "iOS",
        BundlePlatform.Web => "WebgGL",
        BundlePlatform.Mac => "OSX",
        BundlePlatform.Desktop => "Windows",
        _ => null,
    };

    /// <summary>Among the downloads when an update of this run covers it, else among what was shipped.</summary>
    public static string FullPathForAssetBundle(string assetBundleName)
    {
        var (config, updated) = HotUpdateStaticConfig.HotUpdateType == HotUpdateType.Increment
            ? (IncrementHotUpdateMgr.Instance.Config,
                IncrementHotUpdateMgr.Instance.UpdatedResVersion.AssetBundleNames.Contains(assetBundleName))
            : (FullHotUpdateMgr.Instance.Config, FullHotUpdateMgr.Instance.State == FullHotUpdateState.Updated);
        return (updated ? config.HotUpdateAssetBundlesFolder : config.LocalAssetBundlesFolder) + assetBundleName;
    }
}
