namespace Server;

/// <summary>What a server takes from outside: its storage, time and chance.</summary>
public sealed record ServerOptions
{
    /// <summary>The database file; without one the world lives in memory.</summary>
    public string? Database { get; init; }

    /// <summary>Unix seconds.</summary>
    public Func<long> Clock { get; init; } = () => DateTimeOffset.UtcNow.ToUnixTimeSeconds();

    /// <summary>Where the dates of the arena's seasons hold.</summary>
    public TimeZoneInfo Zone { get; init; } = TimeZoneInfo.Local;

    public Random Chance { get; init; } = new();

    /// <summary>What players must send to remove their own account; while it is empty, nobody can.</summary>
    public string RemovalCode { get; init; } = "";

    /// <summary>Inside a game there is one device. Another id is a wrong one, and its owner would begin anew beside his old player.</summary>
    public bool OneDevice { get; init; }

    public bool StoreOpen { get; init; } = true;

    /// <summary>How long a request's body may take to arrive. The game itself gives up sooner.</summary>
    public TimeSpan BodyDeadline { get; init; } = TimeSpan.FromSeconds(15);

    /// <summary>Hears of the server's own failures, on the thread of the request; the player only gets a sentence.</summary>
    public Action<Exception> Failed { get; init; } = Console.Error.WriteLine;
}
