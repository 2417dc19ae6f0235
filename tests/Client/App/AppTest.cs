using System.IO.Compression;
using System.Text;

namespace Client.Tests;

/// <summary>An empty game whose log can be read, and whose folders go with it.</summary>
public abstract class AppTest : IDisposable
{
    protected readonly Game game = Game.Empty();
    protected readonly List<string> logged = [];

    protected AppTest()
    {
        Log.DebugEnabled = true;
        Log.Written += Note;
    }

    protected Stage Stage => game.Stage;

    public void Dispose()
    {
        Log.Written -= Note;
        game.Dispose();
        if (Directory.Exists(Stage.Device.DataFolder)) Directory.Delete(Stage.Device.DataFolder, recursive: true);
        GC.SuppressFinalize(this);
    }

    protected T Add<T>() where T : Component, new() => new Node(typeof(T).Name) { Parent = Stage.Scene }.Add<T>();

    /// <summary>Writes a file below the data folder.</summary>
    protected string Write(string path, byte[] bytes)
    {
        string file = Path.Combine(Stage.Device.DataFolder, path);
        Disk.Replace(file, stream => stream.Write(bytes));
        return file;
    }

    /// <summary>From the first call on, the shipped bundles are only those that the test has put there.</summary>
    protected void Ship(string name, byte[] bytes)
    {
        Stage.Device.ShippedFolder = Path.Combine(Stage.Device.DataFolder, "shipped");
        Write($"shipped/AssetBundles/Windows/{name}", bytes);
    }

    protected static byte[] Zip(string entry, string text) => Zip(entry, Encoding.UTF8.GetBytes(text));

    protected static byte[] Zip(string entry, byte[] bytes)
    {
        var file = new MemoryStream();
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create))
        using (var stream = archive.CreateEntry(entry).Open()) stream.Write(bytes);
        return file.ToArray();
    }

    protected static string? Read(string bundle, string asset) =>
        CacheModule.Instance.LoadAsset<byte[]>(bundle, asset) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;

    void Note(LogLevel level, string line) => logged.Add(line);

    protected sealed class Idle : Component;
}

/// <summary>A web server that has files by the last word of their address.</summary>
public sealed class FileWire : Dictionary<string, byte[]>, IWire
{
    public List<string> Asked { get; } = [];
    /// <summary>The file that stops half way.</summary>
    public string? Stalls { get; set; }

    public Task<WebAnswer> Carry(Transfer transfer)
    {
        string name = transfer.Address.Segments[^1];
        Asked.Add(name);
        if (name != Stalls) return Task.FromResult<WebAnswer>(TryGetValue(name, out byte[]? bytes) ? new(200, bytes) : new(404, []));
        transfer.Progress = 0.5f;
        return new TaskCompletionSource<WebAnswer>().Task;
    }
}
