using System.IO.Compression;
using System.Text.Json;
using SkiaSharp;

namespace Engine;

/// <summary>
/// An archive of named assets. An entry is the asset's name and an ending that tells its kind; what was read is kept until it is unloaded.
/// </summary>
public sealed class Bundle
{
    static readonly Dictionary<Type, (string Ending, Func<Bundle, string, object> Read)> Kinds = new()
    {
        [typeof(Sheet)] = (".png", AtlasFile.ReadSheet),
        [typeof(Atlas)] = (".atlas", AtlasFile.Read),
        [typeof(Sound)] = (".ogg", (bundle, name) => new Sound(name, bundle.Read(name + ".ogg"))),
        [typeof(Manifest)] = (".json", (bundle, name) =>
            new Manifest(JsonSerializer.Deserialize<Dictionary<string, string[]>>(bundle.Read(name + ".json")) ?? [])),
    };

    readonly ZipArchive archive;
    readonly Dictionary<string, string> entryOf = [];
    readonly Dictionary<(Type Kind, string Name), object> loaded = [];

    Bundle(string file, ZipArchive archive)
    {
        Name = Path.GetFileName(file);
        this.archive = archive;
        foreach (var entry in archive.Entries) entryOf.TryAdd(Path.ChangeExtension(entry.FullName, null), entry.FullName);
    }

    public string Name { get; }
    /// <summary>The names of its assets, without their endings.</summary>
    public IEnumerable<string> Names => entryOf.Keys;
    /// <summary>What the platform's bundle holds; null in all others.</summary>
    public Manifest? Manifest => Find<Manifest>("manifest");

    /// <summary>Null when the file is missing or no bundle.</summary>
    public static Bundle? Open(string file)
    {
        FileStream? stream = null;
        try
        {
            // An update may replace the file while it is open.
            stream = new(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
            return new(file, new ZipArchive(stream));
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            stream?.Dispose();
            Log.Warning($"The bundle {file} can't be opened: {error.Message}");
            return null;
        }
    }

    /// <summary>
    /// The asset, or null when nothing of this type has the name. Every entry can be had as bytes, and a sprite as "atlas/name".
    /// </summary>
    public T? Find<T>(string name) where T : class => Find(name, typeof(T)) as T;

    public object? Find(string name, Type type)
    {
        if (type == typeof(Sprite)) return FindSprite(name);
        if (loaded.TryGetValue((type, name), out object? asset)) return asset;
        if (!entryOf.TryGetValue(name, out string? entry)) return null;
        try
        {
            if (type == typeof(byte[])) return Read(entry);
            if (!Kinds.TryGetValue(type, out var kind) || archive.GetEntry(name + kind.Ending) == null) return null;
            return loaded[(type, name)] = kind.Read(this, name);
        }
        catch (Exception error) when (error is IOException or InvalidDataException or JsonException
            or IndexOutOfRangeException or InvalidOperationException or FormatException)
        {
            Log.Error($"{name} in the bundle {Name} is damaged: {error.Message}");
            return null;
        }
    }

    /// <summary>Forgets one asset; the next who asks gets it afresh.</summary>
    public void Unload(object asset)
    {
        foreach (var (key, held) in loaded)
            if (held == asset) loaded.Remove(key);
    }

    /// <summary>Closes the file and frees the pixels of its sheets. From now on it holds nothing.</summary>
    public void Unload()
    {
        foreach (var sheet in loaded.Values.OfType<Sheet>()) sheet.Unload();
        loaded.Clear();
        entryOf.Clear();
        archive.Dispose();
    }

    internal void ReleaseUnused(string folder)
    {
        foreach (var ((_, name), asset) in loaded)
            if (asset is Sheet sheet && name.StartsWith(folder, StringComparison.Ordinal)) sheet.UnloadIfUnused();
    }

    /// <summary>The bytes of an entry; none once the bundle is unloaded.</summary>
    internal byte[] Read(string entryName)
    {
        if (entryOf.Count == 0 || archive.GetEntry(entryName) is not { } entry) return [];
        var bytes = new byte[entry.Length];
        Fill(bytes, entry);
        return bytes;
    }

    /// <summary>The same outside the managed heap, where each large array would bring the next full collection nearer.</summary>
    internal SKData ReadLarge(string entryName)
    {
        if (entryOf.Count == 0 || archive.GetEntry(entryName) is not { } entry) return SKData.Empty;
        var data = SKData.Create(entry.Length);
        Fill(data.Span, entry);
        return data;
    }

    void Fill(Span<byte> bytes, ZipArchiveEntry entry)
    {
        // Sheets are read ahead on other threads, and all entries share one file.
        lock (archive)
        {
            using var stream = entry.Open();
            stream.ReadExactly(bytes);
        }
    }

    Sprite? FindSprite(string path)
    {
        for (int slash = path.LastIndexOf('/'); slash > 0; slash = path.LastIndexOf('/', slash - 1))
            if (Find<Atlas>(path[..slash])?[path[(slash + 1)..]] is { } sprite) return sprite;
        return null;
    }
}

/// <summary>Which bundle needs which.</summary>
public sealed class Manifest(Dictionary<string, string[]> needs)
{
    /// <summary>Only those that it needs directly, in the manifest's order.</summary>
    public string[] Needs(string bundle) => needs.GetValueOrDefault(bundle) ?? [];
}
