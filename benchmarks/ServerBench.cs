/*
 * Measures the game server over HTTP on one core, and new worlds inside this process. Requests
 * starts a server on an empty folder, lets Populate fill the database through a GameServer, and
 * only then has OneCore serve the same file from another process. The tokens that Populate
 * collected are used for the calls to that process. The bare "hello" goes through the same Post
 * and Rate, so it serves as the unit in which the other paths are priced.
 */
using System.Diagnostics;
using System.Text.Json;
using System.Text.Json.Nodes;
using Server;

namespace Benchmarks;

/// <summary>The game server with a thousand players in a file, next to the same web server saying only "hello".</summary>
public static class ServerBench
{
    const int Players = 1000, KeysEach = 200, Callers = 6;

    // On one core the runtime is slow to get round to optimising the busy code.
    static readonly TimeSpan Warming = TimeSpan.FromSeconds(6), Measuring = TimeSpan.FromSeconds(2);
    static readonly HttpClient Web = new(new SocketsHttpHandler { UseProxy = false });
    /// <summary>
    /// Shared by all calling threads and raised with Interlocked, so that each request carries a
    /// number of its own.
    /// </summary>
    static long lastNumber;

    [Bench("server")]
    public static IEnumerable<Reading> Run() => Requests().Concat(Actions.Measure());

    static IEnumerable<Reading> Requests()
    {
        var folder = Directory.CreateTempSubdirectory("gildwerk-bench-");
        try
        {
            var options = new ServerOptions { Database = Path.Combine(folder.FullName, "world.db"), Chance = new(1) };
            var starting = Stopwatch.StartNew();
            // The time is read once Start has returned. The host is disposed when the caller asks
            // for the next reading, before Populate opens the same file.
            using (ServerHost.Start(options)) yield return new("the first start holds up its caller", starting.Elapsed.TotalMilliseconds, "ms");

            var players = Populate(options);
            using (var servers = new OneCore(options.Database))
            {
                var hello = Rate(servers, i => Post(servers.Hello, Json(new()), players[i % Players].Token));
                yield return new("hello, on one core", hello.ByClock, "/s");
                // Each body is made from the number of its call, so setmany writes changing levels
                // and the calls go round all the players.
                foreach (var (path, body) in new (string, Func<int, byte[]>)[]
                {
                    ("user/setmany", i => Json(Upload(players[i % Players].Gid, keys: 5, value: i))),
                    ("user/getall", _ => Json(new())),
                    ("pvp/battle/rival", _ => Json(new())),
                })
                {
                    var rate = Rate(servers, i => Succeeded(Post(servers.Game + path, body(i), players[i % Players].Token)));
                    yield return new($"{path}, on one core", rate.ByClock, "/s");
                    // Work is compared here, not clock time: if a core second answers 20000 hellos
                    // but 4000 of these, one costs 5 hellos.
                    yield return new($"{path} costs the server", hello.ByWork / rate.ByWork, "hellos");
                }
            }
            yield return new("a new world in memory, to the first login", Reading.Measure(() => NewWorld("user/getall"), times: 50).Milliseconds, "ms");
            yield return new("a new world in memory, with its townsfolk", Reading.Measure(() => NewWorld("pvp/status"), times: 50).Milliseconds, "ms");
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>
    /// Gives each player 200 stored keys and a defence with a power from 1000 to 1999, so that the
    /// requests meet a filled database. The server is disposed on return, which leaves the file to
    /// the next process.
    /// </summary>
    static (string Gid, string Token)[] Populate(ServerOptions options)
    {
        using var server = new GameServer(options);
        return [.. Enumerable.Range(0, Players).Select(i =>
        {
            var player = Login(server, $"device {i}");
            var hero = new { id = 6001, lv = 30, star = 3, equip1 = 0, equip2 = 0, equip3 = 0, artifact1 = 0, artifact2 = 0, od = 1, pos = 1 };
            Ask(server, "user/setmany", Upload(player.Gid, KeysEach, i), player.Token);
            Ask(server, "pvp/defend", new { Spowerdefence = $"{1000 + i}", Lineup = new[] { hero } }, player.Token);
            return player;
        })];
    }

    /// <summary>Requests for each second on the clock, and for each that the servers had their core: only the latter holds on a busy machine.</summary>
    static (double ByClock, double ByWork) Rate(OneCore servers, Action<int> request)
    {
        // The callers draw their numbers from one counter, starting at 1, until the time is up.
        // Post blocks, so LongRunning asks for a thread for each caller instead of holding up the
        // pool. A call under way at the end is still finished and counted, and WaitAll throws if
        // any request failed.
        int CallFor(TimeSpan time)
        {
            var (watch, sent) = (Stopwatch.StartNew(), 0);
            Task.WaitAll(Enumerable.Range(0, Callers).Select(_ => Task.Factory.StartNew(() =>
            {
                while (watch.Elapsed < time) request(Interlocked.Increment(ref sent));
            }, TaskCreationOptions.LongRunning)));
            return sent;
        }

        CallFor(Warming);
        var clock = Stopwatch.StartNew();
        var worked = servers.Worked;
        int answered = CallFor(Measuring);
        // Both times are read after the last answer, so calls that overran are counted with their
        // time. For example, 12000 answers in 2 seconds, with the servers at work for 1.5 of them,
        // give 6000 by the clock and 8000 by work.
        return (answered / clock.Elapsed.TotalSeconds, answered / (servers.Worked - worked).TotalSeconds);
    }

    static string Post(string address, byte[] body, string token)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, address)
        {
            Content = new ByteArrayContent(body),
            Headers = { { "token", token }, { "reqid", $"{Interlocked.Increment(ref lastNumber)}" } },
        };
        using var response = Web.Send(request).EnsureSuccessStatusCode();
        return new StreamReader(response.Content.ReadAsStream()).ReadToEnd();
    }

    /// <summary>
    /// Start, login, first request and disposal are all in the measured time. Login is an argument
    /// of Ask, so it is done before the request that needs its token.
    /// </summary>
    static void NewWorld(string firstPath)
    {
        using var server = new GameServer(new());
        Ask(server, firstPath, new(), Login(server, "device").Token);
    }

    static (string Gid, string Token) Login(GameServer server, string device)
    {
        var reply = JsonNode.Parse(Ask(server, "user/login", new { Sdid = device }, ""))!;
        return ($"{reply["gid"]}", $"{reply["token"]}");
    }

    /// <summary>
    /// Calls the server directly, without HTTP, and throws when it refuses, so a failed preparation
    /// cannot pass unnoticed.
    /// </summary>
    static string Ask(GameServer server, string path, object body, string token) =>
        Succeeded(server.Answer(path, new Dictionary<string, string> { ["token"] = token }, Json(body)));

    /// <summary>
    /// The text is encoded with the player's gid, so it has to be that of the token's owner. Five
    /// keys with value 7 set OD_h_0 to OD_h_4 to level 7, overwriting the first of the 200 that
    /// Populate stored.
    /// </summary>
    static object Upload(string gid, int keys, int value)
    {
        var values = Enumerable.Range(0, keys).ToDictionary(key => $"OD_h_{key}", key => $$"""{"id":{{key}},"creature":6001,"level":{{value}},"star":3}""");
        return new { data = AABB.EncodeInterweaved($"many|{JsonSerializer.Serialize(values)}|reason", gid, AABB.Secret()) };
    }

    static byte[] Json(object body) => JsonSerializer.SerializeToUtf8Bytes(body);

    /// <summary>
    /// A refusal also arrives as an ordinary reply, so the text itself is checked; otherwise quick
    /// refusals would count as answered requests.
    /// </summary>
    static string Succeeded(string reply) =>
        AABB.UnscrambleReply(reply) is var text && text.StartsWith("{\"result\":1", StringComparison.Ordinal)
            ? text
            : throw new InvalidOperationException(text);
}
