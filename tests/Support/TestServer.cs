using System.Diagnostics;
using System.Text;
using Server;

namespace Support;

/// <summary>The real server on the stage's clock, behind a wire that a test can make as bad as it likes.</summary>
public sealed class TestServer : IWire, IDisposable
{
    public const string Address = "https://game.test/", RemovalCode = "let me go";

    readonly List<(string Path, Fault Fault)> faults = [];
    readonly string? database;
    readonly int seed;
    GameServer? core;
    bool down;

    /// <summary>Hears of the server's own failures, which otherwise fail the test.</summary>
    public Action<Exception> Failed { get; init; } = error => Stage.Current.Report(error);

    /// <summary>Seconds by which every request comes late that meets no other fault.</summary>
    public float Delay { get; set; }

    /// <summary>Every sending in its order, also those that went wrong.</summary>
    public List<Transfer> Heard { get; } = [];

    /// <summary>Runs while the server works. Here that is on the game's own thread, which it never is for a player.</summary>
    public Stopwatch Working { get; } = new();

    /// <summary>The text of every answer, also of those that get lost.</summary>
    public event Action<string>? Answered;

    public IEnumerable<string> Paths => Heard.Select(PathOf);

    /// <param name="database">A file for the server's data; without one they are kept in memory.</param>
    public TestServer(string? database = null, int seed = 1)
    {
        this.seed = seed;
        this.database = database;
        core = Open();
    }

    /// <summary>Meets the next requests to a path, such as "user/setmany", with one fault each.</summary>
    public void Spoil(string path, params IEnumerable<Fault> with) => faults.AddRange(with.Select(fault => (path, fault)));

    /// <summary>Connections are refused from now on. A server with a file forgets all that is not in it.</summary>
    public void Stop()
    {
        down = true;
        if (database != null) Dispose();
    }

    public void Start()
    {
        down = false;
        core = core ?? Open();
    }

    /// <summary>The server runs, and no fault waits for a request any more.</summary>
    public void Calm()
    {
        faults.Clear();
        Start();
    }

    public Task<WebAnswer> Carry(Transfer transfer)
    {
        Heard.Add(transfer);
        if (down) throw new IOException("Connection refused");
        int next = faults.FindIndex(waiting => waiting.Path == PathOf(transfer));
        if (next < 0) return Delay > 0 ? Faults.Late(Delay)(transfer, () => Serve(transfer)) : Task.FromResult(Timed(transfer));
        var fault = faults[next].Fault;
        faults.RemoveAt(next);
        return fault(transfer, () => Serve(transfer));
    }

    public void Dispose()
    {
        core?.Dispose();
        core = null;
    }

    WebAnswer Timed(Transfer transfer)
    {
        Working.Start();
        try { return Serve(transfer); }
        finally { Working.Stop(); }
    }

    GameServer Open() => new(new()
    {
        Database = database,
        Clock = () => TimeModule.ToUnixTicks(Stage.Current.Clock.Now),
        Zone = TimeZoneInfo.Utc,
        Chance = new(seed),
        RemovalCode = RemovalCode,
        Failed = error => Failed(error),
    });

    static string PathOf(Transfer transfer) => transfer.Address.AbsolutePath[1..];

    WebAnswer Serve(Transfer transfer)
    {
        // A late request may find the server gone.
        if (core == null) return new(502, []);
        transfer.Connected = true;
        string answer = core.Answer(PathOf(transfer), transfer.Headers, transfer.Body ?? []);
        Answered?.Invoke(AABB.UnscrambleReply(answer));
        return new(200, Encoding.UTF8.GetBytes(answer));
    }
}
