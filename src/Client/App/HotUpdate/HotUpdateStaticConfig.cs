/*
 * Holds the update mode, which the static constructor ties to Boot.Resetting so that each reset
 * puts it back to Increment, and builds the paths of shipped bundles for the current platform.
 */
namespace KastFramework;

public enum HotUpdateType { full, Increment }

/// <summary>How bundles are updated in this build.</summary>
public static class HotUpdateStaticConfig
{
    public static HotUpdateType HotUpdateType { get; set; } = HotUpdateType.Increment;
    /// <summary>
    /// Every read makes a new config object.
    /// </summary>
    public static HotUpdateConfig MgrAssetBundlesConfig => new PimseyHotUpdateConfig();

    static HotUpdateStaticConfig() => Boot.Resetting += () => HotUpdateType = HotUpdateType.Increment;

    public static string BuildAssetBundlesFullPath(string bundleName) =>
        $"{Stage.Current.Device.ShippedFolder}/AssetBundles/{ResKitUtil.GetPlatformName()}/{bundleName}";
}
