namespace KastFramework;

/// <summary>The folders and addresses of bundles.</summary>
public partial class HotUpdateConfig
{
    public virtual string HotUpdateAssetBundlesFolder => Stage.Current.Device.DataFolder + "/AssetBundles/";
    public virtual string LocalAssetBundlesFolder => HotUpdateStaticConfig.BuildAssetBundlesFullPath("");
    /// <summary>A folder beside the program, for trying an update out.</summary>
    public virtual string RemoteAssetBundleURLBase =>
        Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory) + "/KastFramework/Framework/ResKit/HotUpdate/Remote/";
}
