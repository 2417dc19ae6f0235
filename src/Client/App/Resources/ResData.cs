namespace KastFramework;

/// <summary>Which bundle needs which, as the platform's bundle says. Without that bundle none needs another.</summary>
public sealed class ResData : Singleton<ResData>
{
    /// <summary>Takes the manifest's place in a build that only simulates its bundles.</summary>
    public readonly List<AssetBundleData> AssetBundleDatas = [];

    Manifest? mManifest;

    ResData() => ReadManifest();

    public void ReadManifest()
    {
        var bundle = Bundle.Open(ResKitUtil.FullPathForAssetBundle(ResKitUtil.GetPlatformName()));
        mManifest = bundle?.Manifest;
        bundle?.Unload();
    }

    public string[] GetDirectDependencies(string bundleName) =>
        (ResMgr.IsSimulationModeLogic
            ? AssetBundleDatas.Find(bundle => bundle.Name == bundleName)?.DenpendnecyBundleNames
            : mManifest?.Needs(bundleName)) ?? [];
}

public sealed record AssetBundleData(string Name, List<AssetData> AssetDataList, string[] DenpendnecyBundleNames);

public sealed record AssetData(string Name, string OwnerBundleName);
