namespace Engine;

/// <summary>What carries web calls: HTTP, the server inside the game, or a test.</summary>
public interface IWire
{
    /// <summary>May answer at once or later, on any thread. Throwing, or a failed task, is a network error.</summary>
    Task<WebAnswer> Carry(Transfer transfer);
}

/// <summary>One sending of a call, as a wire sees it. A slow wire notes here how far it has come.</summary>
/// <param name="Cancel">Set when nobody waits for the answer any more.</param>
public sealed record Transfer(string Method, Uri Address, IReadOnlyDictionary<string, string> Headers, byte[]? Body, CancellationToken Cancel)
{
    /// <summary>Until this is set, the call's <see cref="WebCall.ConnectLimit"/> runs.</summary>
    public bool Connected { get; set; }
    /// <summary>0 until the headers of the answer are there.</summary>
    public int Status { get; set; }
    public float Progress { get; set; }
}

public sealed record WebAnswer(int Status, byte[] Body, IReadOnlyDictionary<string, string>? Headers = null);
