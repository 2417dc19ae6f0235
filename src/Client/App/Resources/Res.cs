namespace KastFramework;

public enum ResState { Waiting, Loading, Loaded }

/// <summary>The record of one loaded thing, shared by all loaders that hold it and unloaded when the last lets go.</summary>
public abstract class Res(string name) : SimpleRC
{
    readonly ResMgr manager = ResMgr.Instance;
    Action<Res>? mOnLoadedEvent;

    public string Name => name;
    /// <summary>Null until it is loaded, and for good when nothing was found.</summary>
    public object? Asset { get; private set; }

    public ResState State
    {
        get;
        private set
        {
            field = value;
            if (value == ResState.Loaded) mOnLoadedEvent?.Invoke(this);
        }
    }

    public void RegisterOnLoadedEvent(Action<Res> onLoaded) => mOnLoadedEvent += onLoaded;
    public void UnregisterOnLoadedEvent(Action<Res> onLoaded) => mOnLoadedEvent -= onLoaded;

    public bool LoadSync(Type type)
    {
        State = ResState.Loading;
        try
        {
            foreach (string bundle in Needs) Loader.LoadSync<Bundle>(bundle);
        }
        catch
        {
            // A bundle that it needs is still under way, or is this one itself. Whoever asks next begins afresh.
            Loader.ReleaseAll();
            State = ResState.Waiting;
            throw;
        }
        Finish(Read(type));
        return Asset != null;
    }

    /// <summary>Ends in a later frame, once the bundles that it needs are open; without an asset when they need it in turn.</summary>
    public void LoadAsync(Type type)
    {
        State = ResState.Loading;
        manager.Run(NeedsItself() ? GiveUp() : Load(type));
    }

    /// <summary>The bundles that must be open first, in order.</summary>
    protected abstract string[] Needs { get; }
    /// <summary>Holds those bundles for as long as this record lives.</summary>
    protected ResLoader Loader { get; } = new();

    protected abstract object? Read(Type type);
    protected abstract void OnReleaseRes(object asset);

    protected sealed override void OnZeroRef()
    {
        if (Asset != null) OnReleaseRes(Asset);
        Asset = null;
        Loader.ReleaseAll();
        manager.SharedLoadedReses.Remove(Name);
    }

    bool NeedsItself()
    {
        HashSet<string> needed = [];
        for (Stack<string> open = new(Needs); open.TryPop(out string? bundle);)
            if (needed.Add(bundle)) Array.ForEach(ResData.Instance.GetDirectDependencies(bundle), open.Push);
        return needed.Contains(Name);
    }

    IEnumerator<Wait> GiveUp()
    {
        Log.Error($"{Name} can't be loaded: it needs itself.");
        yield return Wait.Frame;
        if (RefCount > 0) Finish(null);
    }

    IEnumerator<Wait> Load(Type type)
    {
        int missing = Needs.Length;
        foreach (string bundle in Needs) Loader.LoadAsync<Bundle>(bundle, _ => missing--);
        yield return Wait.Until(() => missing == 0 || RefCount == 0);
        // Nobody would ever unload what is read for a record that was given up meanwhile.
        if (RefCount > 0) Finish(Read(type));
    }

    void Finish(object? asset)
    {
        Asset = asset;
        State = ResState.Loaded;
    }
}
