namespace KastFramework;

/// <summary>Which bundle needs which, read once from the platform's bundle. Without that bundle none needs another.</summary>
public sealed class ResData : Singleton<ResData>
{
    readonly Manifest? mManifest;

    ResData()
    {
        var bundle = Bundle.Open(ResKitUtil.FullPathForAssetBundle(ResKitUtil.GetPlatformName()));
        mManifest = bundle?.Manifest;
        bundle?.Unload();
    }

    public string[] GetDirectDependencies(string bundleName) => mManifest?.Needs(bundleName) ?? [];
}
