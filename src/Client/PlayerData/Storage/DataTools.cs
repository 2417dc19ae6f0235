using System.Diagnostics.CodeAnalysis;

namespace ZovFramework;

/// <summary>Table files and preferences in their binary form, and the zero-padded arrays of the rows.</summary>
public static class DataTools
{
    static Preferences Preferences => Stage.Current.Preferences;

    /// <summary>The rows of a table by their keys. A missing or broken file throws.</summary>
    public static object LoadFromFile(string name) => Codec.ReadTable(TableBytes(name));

    public static byte[] TableBytes(string name) =>
        CacheModule.Instance.LoadAsset<byte[]>("datas", name) ?? throw new FileNotFoundException($"The bundle of the tables has no {name}.");

    public static void SaveToFile(object value, string path)
    {
        var bytes = Codec.Write(value);
        if (File.Exists(path) && File.ReadAllBytes(path).SequenceEqual(bytes)) return;
        File.WriteAllBytes(path, bytes);
        Log.Debug(Path.GetFileName(path));
    }

    public static bool HasStruct(string name) => Preferences.Has(name);
    public static void RemoveStruct(string name) => Preferences.Delete(name);

    public static void SaveStruct<T>(string name, T value) where T : notnull
    {
        Preferences.SetText(name, Convert.ToBase64String(Codec.Write(value)));
        Preferences.Save();
    }

    /// <summary>Throws unless the preference exists and holds a <typeparamref name="T"/>.</summary>
    public static T LoadStruct<T>(string name) => Codec.Read<T>(Convert.FromBase64String(Preferences.GetText(name)));

    /// <summary>False for a preference that is missing or, with a line in the log, unreadable.</summary>
    public static bool TryLoadStruct<T>(string name, [MaybeNullWhen(false)] out T value)
    {
        value = default;
        if (!HasStruct(name)) return false;
        try
        {
            value = LoadStruct<T>(name);
            return true;
        }
        catch (Exception error) when (error is FormatException or InvalidDataException or InvalidCastException)
        {
            Log.Error($"The preference {name} cannot be read: {error.Message}");
            return false;
        }
    }

    /// <summary>The length without the zeros at the end.</summary>
    public static int GetArrayCurrentLength(int[] array) => Array.FindLastIndex(array, number => number != 0) + 1;
    public static int GetArrayCurrentLength(Xint[] array) => GetArrayCurrentLength(Xint.ConvertArray(array));

    public static List<Xint> Array2ListClearZero(Xint[] array) => [.. array[..GetArrayCurrentLength(array)]];
}
