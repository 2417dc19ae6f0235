// Nothing in the game asks for these.

namespace ZovFramework;

public sealed partial class StorageModule
{
    public static void RemoveInt(StorageKey key) => Instance.Remove(key);

    /// <summary>Throws unless the entry exists and holds a <typeparamref name="T"/>.</summary>
    public static T LoadStruct<T>(StorageKey key, int? index = null) => DataTools.LoadStruct<T>(Entry(key, index));

    public static void DeleteOldVersionData()
    {
        if (!DataTools.HasStruct(SDK_Configs.PublishVersion)) ClearOldUserData();
    }

    public static void ClearOldUserData()
    {
        Instance.datas.Clear();
        Stage.Current.Preferences.DeleteAll();
        DataTools.SaveStruct(SDK_Configs.PublishVersion, true);
    }
}
