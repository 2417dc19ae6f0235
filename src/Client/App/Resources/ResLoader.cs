/*
 * Hands out assets by name, at once or through a callback. Both ways first fetch the record: from
 * this loader's own, else from those ResMgr shares, else newly made. A record still waiting is
 * then loaded with the type of whoever asked first; later askers get the same asset, or null if it
 * does not fit their type. Releasing gives back this loader's one hold on each record.
 */
namespace KastFramework;

/// <summary>Holds each record that it was asked for, once, until it is told to release it. A record is found by its name alone.</summary>
public sealed class ResLoader
{
    readonly OrderedDictionary<string, Res> mResRecords = [];

    /// <summary>A bundle by its name, or a built-in resource by "resources://" and its path.</summary>
    public T? LoadSync<T>(string assetName) where T : class => DoLoadSync<T>(assetName, null);
    public T? LoadSync<T>(string assetBundleName, string assetName) where T : class => DoLoadSync<T>(assetName, assetBundleName);

    /// <summary>What is loaded already is handed over inside the call.</summary>
    public void LoadAsync<T>(string assetName, Action<T?> onLoaded) where T : class => DoLoadAsync(assetName, null, onLoaded);
    public void LoadAsync<T>(string assetBundleName, string assetName, Action<T?> onLoaded) where T : class =>
        DoLoadAsync(assetName, assetBundleName, onLoaded);

    public void ReleaseAll() => Release(_ => true);

    public void Release(Func<Res, bool> which)
    {
        // The copy lets records leave the dictionary during the walk.
        foreach (var res in mResRecords.Values.Where(which).ToList())
        {
            mResRecords.Remove(res.Name);
            res.Release();
        }
    }

    T? DoLoadSync<T>(string assetName, string? assetBundleName) where T : class
    {
        var res = GetOrCreateRes(assetName, assetBundleName);
        // A load under way ends in a later frame, so waiting here is impossible. Bundles that need
        // each other also end up here, since a record is marked as loading before its needs are
        // opened.
        if (res.State == ResState.Loading) throw new InvalidOperationException($"请不要在异步加载 {res.Name} 时，进行 {res.Name} 同步加载");
        if (res.State == ResState.Waiting) res.LoadSync(typeof(T));
        return res.Asset as T;
    }

    void DoLoadAsync<T>(string assetName, string? ownerBundleName, Action<T?> onLoaded) where T : class
    {
        var res = GetOrCreateRes(assetName, ownerBundleName);
        if (res.State == ResState.Loaded) onLoaded(res.Asset as T);
        else res.RegisterOnLoadedEvent(Tell);
        // Comes after registering, so the callback is in place before loading starts. A record
        // already loading is only listened to.
        if (res.State == ResState.Waiting) res.LoadAsync(typeof(T));

        void Tell(Res loaded)
        {
            loaded.UnregisterOnLoadedEvent(Tell);
            onLoaded(loaded.Asset as T);
        }
    }

    /// <summary>
    /// The bundle counts only when a record is made: while "icon" from "a" is held, asking "b" for
    /// "icon" gives that of "a".
    /// </summary>
    Res GetOrCreateRes(string assetName, string? ownerBundle) =>
        GetResFromRecord(assetName) ?? AddRes2Record(GetResFromResMgr(assetName) ?? CreateRes(assetName, ownerBundle));

    Res? GetResFromRecord(string assetName) => mResRecords.GetValueOrDefault(assetName);

    static Res? GetResFromResMgr(string assetName) => ResMgr.Instance.SharedLoadedReses.GetValueOrDefault(assetName);

    static Res CreateRes(string assetName, string? ownerBundle) =>
        ResMgr.Instance.SharedLoadedReses[assetName] = ResFactory.Create(assetName, ownerBundle);

    /// <summary>
    /// Reached once per name, so two loaders make a count of 2.
    /// </summary>
    Res AddRes2Record(Res res)
    {
        mResRecords.Add(res.Name, res);
        res.Retain();
        return res;
    }
}
