namespace ZovFramework;

/// <summary>
/// Settings and small flags that the device keeps. Saving writes to disk at once; an unreadable entry gives the default.
/// </summary>
public sealed partial class StorageModule : Module<StorageModule>
{
    const float Throttle = 10;

    static string _cachePageStream = "";
    static int _cacheElemap;
    static double _saveTime;

    /// <summary>Entries that are deleted at every start.</summary>
    public readonly List<StorageKey> _afterLoadedKeyList = [];
    /// <summary>Entries that are deleted at the first start of another version.</summary>
    public readonly List<StorageKey> _afterVersionChangedKeyList = [];

    readonly Dictionary<StorageKey, int> datas = [];

    /// <summary>A letter for each page that was opened or closed.</summary>
    public static string PageStream
    {
        get => _cachePageStream != "" ? _cachePageStream : _cachePageStream = LoadStructDef(StorageKey.PageStream, "");
        set => SaveKeyAfterDuration10(StorageKey.PageStream, _cachePageStream = value);
    }

    public static int Elemap
    {
        get => _cacheElemap != 0 ? _cacheElemap : _cacheElemap = LoadStructDef(StorageKey.Elemap, 0);
        set => SaveKeyAfterDuration10(StorageKey.Elemap, _cacheElemap = value);
    }

    static StorageModule() => Boot.Resetting += () =>
    {
        _cachePageStream = "";
        _cacheElemap = 0;
        _saveTime = 0;
    };

    public static void InitStorage()
    {
        Instance.Wipe(Instance._afterLoadedKeyList);
        if (Instance._afterVersionChangedKeyList.Count > 0) Instance.WipeForNewVersion();
    }

    public static int LoadInt(StorageKey key, int def = 0) => Instance.Get(key, def);
    public static void SaveInt(StorageKey key, int value) => Instance.Set(key, value);

    public static bool HasStruct(StorageKey key, int? index = null) => DataTools.HasStruct(Entry(key, index));
    public static void RemoveStorage(StorageKey key, int? index = null) => DataTools.RemoveStruct(Entry(key, index));
    public static void SaveStruct<T>(StorageKey key, T value) where T : notnull => DataTools.SaveStruct(Entry(key), value);
    public static void SaveStruct<T>(StorageKey key, int index, T value) where T : notnull => DataTools.SaveStruct(Entry(key, index), value);

    public static T LoadStructDef<T>(StorageKey key, T def) => DataTools.TryLoadStruct<T>(Entry(key), out var value) ? value : def;
    public static T LoadStructDef<T>(StorageKey key, int index, T def) =>
        DataTools.TryLoadStruct<T>(Entry(key, index), out var value) ? value : def;

    /// <summary>Saves nothing within ten seconds of game time after the last such save, of whatever key.</summary>
    public static void SaveKeyAfterDuration10<T>(StorageKey key, T value) where T : notnull
    {
        double now = Stage.Current.Clock.Game;
        if (now - _saveTime < Throttle) return;
        _saveTime = now;
        SaveStruct(key, value);
    }

    public int Get(StorageKey key, int def) =>
        datas.TryGetValue(key, out int value) ? value : DataTools.TryLoadStruct(Entry(key), out value) ? datas[key] = value : def;

    public void Set(StorageKey key, int value) => SaveStruct(key, datas[key] = value);

    public void Remove(StorageKey key)
    {
        datas.Remove(key);
        RemoveStorage(key);
    }

    /// <summary>To be called when other code has exchanged the entries.</summary>
    public void Forget() => datas.Clear();

    static string Entry(StorageKey key, int? index = null) => $"{key}{index}";

    void Wipe(List<StorageKey> keys)
    {
        keys.ForEach(Remove);
        if (keys.Count > 0) Stage.Preferences.Save();
    }

    void WipeForNewVersion()
    {
        int code = int.TryParse(StringConfig.VERSION_CODE, out int parsed) ? parsed : 0;
        Log.Debug("InitedAfterVersionChangedFunc  " + code);
        if (Get(StorageKey.VersionCode, code) != code) Wipe(_afterVersionChangedKeyList);
        Set(StorageKey.VersionCode, code);
    }
}
