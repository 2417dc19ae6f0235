using System.IO.Compression;

namespace Shared;

/// <summary>Where tables get their bytes and leave their complaints. Without any set-up that is the baked archive and the console.</summary>
public sealed class TableFiles(string archive)
{
    public const string Bundle = "AssetBundles/Windows/datas";

    readonly Lock reading = new();
    volatile Loader? loader;

    // Held in memory: a bake beside a running server must neither be blocked nor give it tables of two ages.
    ZipArchive? baked;

    public static TableFiles Shared { get; } = new(Path.Combine(Baked.Folder, Bundle));

    /// <summary>
    /// Gives the bytes of a table by its name. It is called only on the thread that set it; other threads read the baked archive.
    /// </summary>
    public Func<string, byte[]>? Source
    {
        get => loader?.Read;
        set => loader = value == null ? null : new(value, Thread.CurrentThread);
    }

    /// <summary>Called on any thread.</summary>
    public Action<string> LogError { get; set; } = Console.Error.WriteLine;

    internal event Action? Forgetting;

    internal bool BelongsToAnotherThread => loader is { } set && set.Thread != Thread.CurrentThread;

    /// <summary>The source has new files: every table is read again at its next use.</summary>
    public void Forget() => Forgetting?.Invoke();

    internal byte[] Read(string table) => loader is { } set && set.Thread == Thread.CurrentThread ? set.Read(table) : ReadBaked(table);

    byte[] ReadBaked(string table)
    {
        lock (reading)
        {
            baked ??= new(new MemoryStream(File.ReadAllBytes(archive)));
            var entry = baked.GetEntry(table + ".bytes") ?? throw new FileNotFoundException($"{archive} has no table {table}.");
            using var stream = entry.Open();
            var bytes = new byte[entry.Length];
            stream.ReadExactly(bytes);
            return bytes;
        }
    }

    sealed record Loader(Func<string, byte[]> Read, Thread Thread);
}
