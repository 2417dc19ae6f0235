using KastFramework;

namespace ZovFramework;

/// <summary>
/// Loads assets by path. Built-in ones then stay loaded until the next restart, and what is in a bundle until an update; what is missing is null.
/// </summary>
public sealed partial class CacheModule : Module<CacheModule>
{
    readonly ResLoader resLoader = new();
    /// <summary>Kept, so that asking for what is loaded already leaves no garbage.</summary>
    readonly Dictionary<string, string> recordNames = [];

    protected override void WhenDestroyed() => resLoader.ReleaseAll();

    /// <summary>A built-in resource. One path holds one type: asked for another later, it gives null.</summary>
    public T? LoadResources<T>(string assetName) where T : class =>
        resLoader.LoadSync<T>(recordNames.GetValueOrDefault(assetName) ?? (recordNames[assetName] = ResourceRes.Prefix + assetName));

    public T? LoadAsset<T>(string assetBundleName, string assetName) where T : class => resLoader.LoadSync<T>(assetBundleName, assetName);

    public Bundle? LoadBundle(string assetName) => resLoader.LoadSync<Bundle>(assetName);

    /// <summary>Gives back every bundle and all that came out of one; the built-in resources stay.</summary>
    public void CloseBundles() => resLoader.Release(res => res is not ResourceRes);
}
