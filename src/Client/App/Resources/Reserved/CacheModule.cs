// The game loads at once, or before it needs anything.

using KastFramework;

namespace ZovFramework;

public sealed partial class CacheModule
{
    /// <summary>
    /// The prefix gives the same name that LoadResources uses, so both ways share one record.
    /// </summary>
    public void LoadResourcesAsync<T>(string assetName, Action<T?> onLoaded) where T : class =>
        resLoader.LoadAsync(ResourceRes.Prefix + assetName, onLoaded);
    public void LoadAssetAsync<T>(string assetBundleName, string assetName, Action<T?> onLoaded) where T : class =>
        resLoader.LoadAsync(assetBundleName, assetName, onLoaded);
    /// <summary>
    /// Without the prefix the name becomes a bundle record, which CloseBundles gives back.
    /// </summary>
    public void LoadBundleAsync(string assetName, Action<Bundle?> onLoaded) => resLoader.LoadAsync(assetName, onLoaded);
}
