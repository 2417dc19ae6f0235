using System.Text;

namespace Support;

/// <summary>What becomes of one request. It decides whether, when and how often the server gets to serve it.</summary>
public delegate Task<WebAnswer> Fault(Transfer transfer, Func<WebAnswer> serve);

/// <summary>All that can go wrong between game and server.</summary>
public static class Faults
{
    /// <summary>The server is never reached, and nothing says so.</summary>
    public static readonly Fault NoConnection = (_, _) => new TaskCompletionSource<WebAnswer>().Task;

    /// <summary>The server acts, but its answer is lost.</summary>
    public static readonly Fault NoAnswer = (transfer, serve) =>
    {
        serve();
        return NoConnection(transfer, serve);
    };

    /// <summary>The server gets the request twice.</summary>
    public static readonly Fault Twice = (_, serve) =>
    {
        serve();
        return Task.FromResult(serve());
    };

    /// <summary>The request reaches the server only after so many real seconds, whether or not the game still waits.</summary>
    public static Fault Late(float seconds) => (transfer, serve) =>
    {
        transfer.Connected = true;
        var answer = new TaskCompletionSource<WebAnswer>();
        var courier = new Node("late request") { Parent = Stage.Current.Kept }.Add<Courier>();
        courier.After(seconds, () =>
        {
            courier.Node.Destroy();
            Settle(answer, serve());
        }, real: true);
        return answer.Task;
    };

    /// <summary>The server acts, and something else arrives in place of its answer.</summary>
    public static Fault Garbage(string body = "<html>Welcome to the hotel's network</html>") => (_, serve) =>
        Task.FromResult(serve() with { Body = Encoding.UTF8.GetBytes(body) });

    public static Fault Status(int status) => (_, _) => Task.FromResult(new WebAnswer(status, []));

    /// <summary>The server does nothing and answers with this code.</summary>
    public static Fault Result(int code) => Reply($$"""{"result":{{code}},"detail":"No"}""");

    public static Fault Reply(string json) => (_, _) => Task.FromResult(new WebAnswer(200, Encoding.UTF8.GetBytes(AABB.ScrambleReply(json))));

    // Under the test runner's context the answer would travel on through the thread pool, and arrive in some later frame.
    static void Settle(TaskCompletionSource<WebAnswer> answer, WebAnswer with)
    {
        var context = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(null);
        answer.SetResult(with);
        SynchronizationContext.SetSynchronizationContext(context);
    }

    sealed class Courier : Component;
}
