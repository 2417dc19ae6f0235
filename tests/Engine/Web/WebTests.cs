/*
 * Follows web calls from sending to their last callback. Answer puts a Wire on the stage that
 * returns whatever task the test hands it, and Send ties a call to owner and writes its final
 * state to Heard. Nothing is heard until the test runs a frame, so each test sends, runs the game
 * and then compares News. The tests of HTTP and of proxies use HttpWire with a listener on the
 * loopback address instead.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Engine.Tests;

public sealed class WebTests : StageTest
{
    readonly Sender owner;

    public WebTests() => owner = Hang(new Sender());

    /// <summary>
    /// A 302 counts neither as success nor as an HTTP error, and none of these answers is a network
    /// error.
    /// </summary>
    [Theory]
    [InlineData(200, true, false), InlineData(304, true, false), InlineData(302, false, false), InlineData(404, false, true)]
    public void EvenAnAnswerThatIsReadyAtOnceComesInTheNextFrame(int status, bool succeeded, bool httpError)
    {
        Answer(_ => Task.FromResult(new WebAnswer(status, [])));

        var call = Send(new("GET", "http://host/") { HeadersArrived = call => Heard.Add($"{call.Status}") });
        Assert.Empty(News());
        Game.Frame();

        // The headers are announced before the call ends, even when both are ready in the same
        // frame.
        Assert.Equal([$"{status}", "Finished"], News());
        Assert.Equal((succeeded, httpError, false), (call.Succeeded, call.HttpError, call.NetworkError));
    }

    [Fact]
    public void AnAnswerThatArrivesWhileItsHeadersAreHeardIsNoError()
    {
        // This task is completed from inside the headers callback, which waits for it. The answer
        // is therefore whole before that callback returns, and the call must still end as
        // Finished.
        var rest = new TaskCompletionSource<WebAnswer>();
        Answer(transfer =>
        {
            // The status is known while the task is still open, which lets the headers be heard
            // ahead of the answer.
            transfer.Status = 200;
            return rest.Task;
        });

        // From a thread of its own, as the wire's answers come.
        Send(new("GET", "http://host/") { HeadersArrived = _ => Task.Run(() => rest.SetResult(new(200, []))).Wait() });
        Game.Run(0.1f);

        Assert.Equal(["Finished"], News());
    }

    /// <summary>
    /// Without a connection the limit of 5 applies. Once connected only the whole limit of 10 is
    /// left, and the state tells which of the two ran out.
    /// </summary>
    [Theory, InlineData(false, 5, "ConnectionTimedOut"), InlineData(true, 10, "TimedOut")]
    public void LimitsRunOutInRealTimeAndALateAnswerIsNotHeard(bool connects, float seconds, string state)
    {
        var late = new TaskCompletionSource<WebAnswer>();
        CancellationToken cancel = default;
        Answer(transfer =>
        {
            transfer.Connected = connects;
            cancel = transfer.Cancel;
            return late.Task;
        });
        // Game time stands still, so the limits can run out only if they are counted in real time.
        Game.Stage.Clock.Scale = 0;

        Send(new("GET", "http://host/") { ConnectLimit = 5, Limit = 10 });
        // Stops 0.1 s short of the limit, then passes it by 0.1 s: 4.9 and 5.1, or 9.9 and 10.1.
        Game.Run(seconds - 0.1f);
        Assert.Empty(News());
        Game.Run(0.2f);
        // The answer comes after the call has ended; the extra frame gives it the chance to be
        // heard, and still only the one state may show.
        late.SetResult(new(200, []));
        Game.Frame();

        Assert.Equal([state], News());
        Assert.True(cancel.IsCancellationRequested);
    }

    /// <summary>
    /// No wire is set with Answer here, so the well-formed address ends in an error as well.
    /// </summary>
    [Theory, InlineData("http://host/"), InlineData("no address"), InlineData("")]
    public void WhatCannotBeSentEndsAsAnErrorAndNeverThrows(string address)
    {
        var call = Send(WebCall.Get(address));
        Game.Frame();

        Assert.Equal(["Error"], News());
        Assert.NotEmpty(call.Error);
    }

    [Fact]
    public void ACallSentAgainFromItsOwnCallbackWaitsForAnotherFrameAndStartsClean()
    {
        int tries = 0;
        // The first try throws straight out of the wire instead of returning a failed task; the
        // second succeeds.
        Answer(_ => tries++ == 0 ? throw new IOException("down") : Task.FromResult(new WebAnswer(200, "up"u8.ToArray())));
        WebCall.Get("http://host/").Send(owner, call =>
        {
            Heard.Add($"{Game.Stage.Clock.Frames} {call.Error}{call.Text}");
            if (call.NetworkError) call.SendAgain();
        });

        Game.Run(1);

        // The second try is sent during frame 0 but heard in frame 1. Had the first error been
        // kept, the second line would read "1 downup".
        Assert.Equal(["0 down", "1 up"], News());
    }

    [Fact]
    public void AnAbortedCallSaysSoButOneWhoseOwnerIsGoneSaysNothing()
    {
        Answer(_ => Task.FromResult(new WebAnswer(200, [])));
        Send(WebCall.Get("http://host/")).Abort();
        Game.Frame();
        Send(WebCall.Get("http://host/"));
        // The answer is ready, but the owner goes before the frame that would deliver it, so only
        // the aborted call is heard.
        owner.Node.DestroyNow();
        Game.Frame();

        Assert.Equal(["Aborted"], News());
        Assert.False(Game.Stage.Web.Busy);
    }

    [Fact]
    public void AFileIsReadWithoutAWire()
    {
        // The test assembly is a file that surely exists while the test runs.
        string file = typeof(WebTests).Assembly.Location;
        var found = Send(WebCall.Get(file));
        var missing = Send(WebCall.Get(file + ".missing"));
        Game.Frame();

        Assert.Equal(File.ReadAllBytes(file), found.Bytes);
        Assert.Equal(404, missing.Status);
    }

    /// <summary>
    /// The server sends the five bytes of "hello" and closes. A promise of 5 is met; a promise of 9
    /// is not, and then neither text nor header is handed out.
    /// </summary>
    [Theory, InlineData(5, WebState.Finished, "hello", "16"), InlineData(9, WebState.Error, "", null)]
    public async Task HttpCarriesBodyAndHeadersBothWaysAndABodyCutShortIsAnError(int promised, WebState state, string text, string? header)
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        Task<WebAnswer> exchange = null!;
        // The task is kept so that the test can wait for the real exchange before it runs the
        // frame that reports it.
        Answer(transfer => exchange = new HttpWire().Carry(transfer));

        var call = Send(new("POST", $"http://{listener.LocalEndpoint}/user/login")
        {
            Body = "{}\n"u8.ToArray(),
            Headers = { ["Content-Type"] = "application/json", ["token"] = "t1" },
            ConnectLimit = 5,
        });
        using (var client = await listener.AcceptTcpClientAsync().WaitAsync(TimeSpan.FromSeconds(30)))
        {
            var reader = new StreamReader(client.GetStream());
            // The body "{}" ends in a newline, so the reader returns it as a line and the loop
            // stops. Without the newline the read would wait for more on the open connection.
            var asked = new HashSet<string>();
            while (await reader.ReadLineAsync() is { } line and not "{}") asked.Add(line);
            Assert.Superset(new HashSet<string> { "POST /user/login HTTP/1.1", "token: t1", "Content-Type: application/json", "Connection: close" }, asked);
            // Six seconds exceed ConnectLimit, but the connection stands, so the call has to be
            // under way still.
            Game.Run(6);
            Assert.Equal(WebState.Processing, call.State);
            await client.GetStream().WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nEnciv: 16\r\nContent-Length: {promised}\r\n\r\nhello"));
        }
        // WhenAny waits for the end without throwing, as the exchange may fail when the body is
        // cut short.
        await Task.WhenAny(exchange);
        Game.Frame();

        // The server wrote "Enciv", so the lookup must ignore case.
        Assert.Equal((state, text, header), (call.State, call.Text, call.Header("enciv")));
    }

    [Fact]
    public async Task NoProxyHearsWhatIsMeantForThisComputer()
    {
        using var proxy = new TcpListener(IPAddress.Loopback, 0);
        proxy.Start();
        var heard = new List<string?>();
        // Not awaited, because it loops for as long as the listener accepts.
        _ = Listen();
        // The default proxy belongs to the whole process and has to be put back, also when an
        // assertion or a request fails.
        var players = HttpClient.DefaultProxy;
        try
        {
            HttpClient.DefaultProxy = new WebProxy($"http://{proxy.LocalEndpoint}");
            var wire = new HttpWire();
            int port = ((IPEndPoint)proxy.LocalEndpoint).Port;
            // Some reach the listener itself, others nobody. A proxy would be asked for the whole address.
            string[] here = ["127.0.0.1", "127.9.8.7", "127.1", "0.0.0.0", "localhost", "LOCALHOST.", "my.localhost", "[::1]", "[::ffff:127.9.8.7]"];
            // Requests to addresses where nobody listens may fail, and WhenAny lets that pass;
            // what counts is only what the listener heard.
            foreach (string host in here) await Task.WhenAny(Ask($"{host}:{port}"));
            // These two are not this computer, though the second begins like a loopback address.
            // They are awaited directly, so the proxy must answer them.
            await Ask("friend.example:8640");
            await Ask("127.friend.example");

            Task<WebAnswer> Ask(string host) =>
                wire.Carry(new("POST", new($"http://{host}/user/login"), new Dictionary<string, string>(), [], default)).WaitAsync(TimeSpan.FromSeconds(30));
        }
        finally { HttpClient.DefaultProxy = players; }

        // Shows that some local requests did arrive, by path alone, so the next check cannot pass
        // merely because little was heard.
        Assert.Contains("POST /user/login HTTP/1.1", heard);
        Assert.Equal(["POST http://friend.example:8640/user/login HTTP/1.1", "POST http://127.friend.example/user/login HTTP/1.1"],
            heard.Where(line => line!.Contains("http:")));

        async Task Listen()
        {
            while (true)
            {
                using var client = await proxy.AcceptTcpClientAsync();
                var reader = new StreamReader(client.GetStream());
                heard.Add(await reader.ReadLineAsync());
                // Reads up to the empty line that ends the headers before answering. The answer
                // closes the connection, so each request comes on a new one and its first line is
                // noted.
                while (await reader.ReadLineAsync() is { Length: > 0 }) { }
                await client.GetStream().WriteAsync("HTTP/1.1 200 OK\r\nConnection: close\r\nContent-Length: 0\r\n\r\n"u8.ToArray());
            }
        }
    }

    void Answer(Func<Transfer, Task<WebAnswer>> carry) => Game.Stage.Web.Wire = new Wire(carry);

    WebCall Send(WebCall call) => call.Send(owner, ended => Heard.Add($"{ended.State}"));

    sealed class Sender : Component;

    sealed class Wire(Func<Transfer, Task<WebAnswer>> carry) : IWire
    {
        public Task<WebAnswer> Carry(Transfer transfer) => carry(transfer);
    }
}
