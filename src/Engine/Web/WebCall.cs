using System.Net;
using System.Text;

namespace Engine;

public enum WebState { Initial, Queued, Processing, Finished, Error, Aborted, ConnectionTimedOut, TimedOut }

/// <summary>A request and what became of it. It changes only at the start of a frame, never inside the call that sent it.</summary>
/// <param name="address">A web address, or the full path of a file.</param>
public sealed class WebCall(string method, string address)
{
    Component? owner;
    Action<WebCall>? done;
    CancellationTokenSource cancel = null!;
    Transfer? transfer;
    Task<WebAnswer> coming = null!;
    WebAnswer? answer;
    double sent;

    public string Method => method;
    public string Address => address;
    public byte[]? Body { get; set; }
    public Dictionary<string, string> Headers { get; } = new(StringComparer.OrdinalIgnoreCase);
    /// <summary>Real seconds for the whole call.</summary>
    public float Limit { get; set; } = float.PositiveInfinity;
    /// <summary>Real seconds to reach the other side.</summary>
    public float ConnectLimit { get; set; } = float.PositiveInfinity;
    /// <summary>Whatever the sender wants to remember.</summary>
    public object? Tag { get; set; }
    /// <summary>Called when the <see cref="Status"/> is known, before the call ends.</summary>
    public Action<WebCall>? HeadersArrived { get; set; }

    public WebState State { get; private set; }
    public bool Done => State >= WebState.Finished;
    /// <summary>From 0 to 1.</summary>
    public float Progress { get; private set; }
    /// <summary>The HTTP status; 0 while there is none.</summary>
    public int Status { get; private set; }
    public bool Succeeded => State == WebState.Finished && Status is (>= 200 and < 300) or 304;
    /// <summary>The other side answered, and said no.</summary>
    public bool HttpError => State == WebState.Finished && Status >= 400;
    /// <summary>It ended without an answer.</summary>
    public bool NetworkError => State > WebState.Finished;
    /// <summary>Either kind of error in words; empty without one.</summary>
    public string Error { get; private set; } = "";
    public byte[] Bytes => answer?.Body ?? [];
    public string Text => Encoding.UTF8.GetString(Bytes).TrimStart('\uFEFF');

    public static WebCall Get(string address, float limit = float.PositiveInfinity) => new("GET", address) { Limit = limit };

    /// <summary>A header of the answer, or null.</summary>
    public string? Header(string name) =>
        answer?.Headers?.FirstOrDefault(header => header.Key.Equals(name, StringComparison.OrdinalIgnoreCase)).Value;

    /// <summary>Sends it. Wait for <see cref="Done"/> or be called back; once the owner is destroyed nobody is.</summary>
    public WebCall Send(Component owner, Action<WebCall>? done = null)
    {
        if (State != WebState.Initial && !Done) throw new InvalidOperationException($"{address} is still under way.");
        this.owner = owner;
        this.done = done;
        sent = owner.Clock.Real;
        cancel = new();
        State = WebState.Queued;
        Status = 0;
        Progress = 0;
        Error = "";
        answer = null;
        transfer = null;
        coming = Start(owner.Stage.Web);
        owner.Stage.Web.Watch(this);
        return this;
    }

    /// <summary>Sends a call that has ended once more, for the same owner and callbacks.</summary>
    public void SendAgain()
    {
        if (owner == null) throw new InvalidOperationException($"{address} was never sent.");
        if (owner.Exists()) Send(owner, done);
    }

    /// <summary>Gives up a call under way: it ends as <see cref="WebState.Aborted"/> in the next frame.</summary>
    public void Abort() => cancel?.Cancel();

    /// <summary>Takes over what the wire has brought. True while the call is still under way.</summary>
    internal bool Advance(Stage stage)
    {
        double waited = stage.Clock.Real - sent;
        if (!owner.Exists() || cancel.IsCancellationRequested) return End(stage, WebState.Aborted, "Request aborted");
        if (coming.IsCompletedSuccessfully) return Finish(stage, coming.Result);
        Hear(stage, transfer?.Status ?? 0);
        // The answer may have come since the look above; it is taken in the next frame.
        if (coming.IsFaulted || coming.IsCanceled)
            return End(stage, WebState.Error, coming.Exception?.GetBaseException().Message ?? "The connection was closed");
        if (waited >= ConnectLimit && !transfer!.Connected) return End(stage, WebState.ConnectionTimedOut, "Connection timed out");
        if (waited >= Limit) return End(stage, WebState.TimedOut, "Request timed out");
        State = WebState.Processing;
        Progress = transfer!.Progress;
        return true;
    }

    // Being async turns whatever is thrown here into a failed task.
    async Task<WebAnswer> Start(Web web)
    {
        transfer = new(method, new(address), new Dictionary<string, string>(Headers, Headers.Comparer), Body, cancel.Token);
        return await web.Carry(transfer).ConfigureAwait(false);
    }

    bool Finish(Stage stage, WebAnswer arrived)
    {
        answer = arrived;
        Progress = 1;
        Hear(stage, arrived.Status);
        return End(stage, WebState.Finished, Status >= 400 ? $"HTTP {Status} {(HttpStatusCode)Status}" : "");
    }

    void Hear(Stage stage, int status)
    {
        if (status == Status) return;
        Status = status;
        Tell(stage, HeadersArrived);
    }

    bool End(Stage stage, WebState state, string error)
    {
        State = state;
        Error = error;
        cancel.Cancel();
        Tell(stage, done);
        return false;
    }

    void Tell(Stage stage, Action<WebCall>? listener)
    {
        if (owner.Exists() && listener != null) stage.Guard(owner, _ => listener(this));
    }
}
