using System.Diagnostics;
using System.Net;
using System.Text.Json;
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Http;
using Server;

namespace Benchmarks;

/// <summary>The game server with a thousand players in a file, next to the same web server saying only "hello".</summary>
public static class ServerBench
{
    const int Players = 1000, KeysEach = 200, MostRequests = 20_000;
    static readonly TimeSpan Longest = TimeSpan.FromSeconds(2);

    [Bench("server")]
    public static IEnumerable<Reading> Run() => Requests().Concat(Actions.Measure());

    static IEnumerable<Reading> Requests()
    {
        var folder = Directory.CreateTempSubdirectory("gildwerk-bench-");
        try
        {
            var options = new ServerOptions { Database = Path.Combine(folder.FullName, "world.db"), Chance = new(1) };
            var starting = Stopwatch.StartNew();
            using (ServerHost.Start(options)) yield return new("the first start holds up its caller", starting.Elapsed.TotalMilliseconds, "ms");

            var players = Populate(options);
            using var web = new HttpClient(new SocketsHttpHandler { UseProxy = false });
            using var bare = new WebServer(new(IPAddress.Loopback, 0), context => context.Response.WriteAsync("hello"));
            using var host = ServerHost.Start(options);
            long number = 0;

            string Post(string address, byte[] body, string token)
            {
                using var request = new HttpRequestMessage(HttpMethod.Post, address)
                {
                    Content = new ByteArrayContent(body),
                    Headers = { { "token", token }, { "reqid", $"{++number}" } },
                };
                using var response = web.Send(request).EnsureSuccessStatusCode();
                return new StreamReader(response.Content.ReadAsStream()).ReadToEnd();
            }

            double hello = Rate(i => Post(bare.Address, Json(new()), players[i % Players].Token));
            yield return new("hello", hello, "/core s");
            foreach (var (path, body) in new (string, Func<int, object>)[]
            {
                ("user/setmany", i => Upload(players[i % Players].Gid, keys: 5, value: i)),
                ("user/getall", _ => new()),
                ("pvp/battle/rival", _ => new()),
            })
            {
                double rate = Rate(i => Succeeded(Post(host.Address + path, Json(body(i)), players[i % Players].Token)));
                yield return new(path, rate, "/core s");
                yield return new($"{path} costs", hello / rate, "hellos");
            }
            yield return new("a new world in memory, to the first login", Reading.Measure(() => NewWorld("user/getall"), times: 50).Milliseconds, "ms");
            yield return new("a new world in memory, with its townsfolk", Reading.Measure(() => NewWorld("pvp/status"), times: 50).Milliseconds, "ms");
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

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

    /// <summary>Requests, one at a time, for each second of processor time. That counts every thread, the caller's too, so it is what one core would do.</summary>
    static double Rate(Action<int> request)
    {
        int sent = 0;
        int Round()
        {
            int first = sent;
            for (var watch = Stopwatch.StartNew(); watch.Elapsed < Longest && sent - first < MostRequests;) request(sent++);
            return sent - first;
        }

        Round();
        var before = Environment.CpuUsage.TotalTime;
        return Round() / (Environment.CpuUsage.TotalTime - before).TotalSeconds;
    }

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

    static string Ask(GameServer server, string path, object body, string token) =>
        Succeeded(server.Answer(path, new Dictionary<string, string> { ["token"] = token }, Json(body)));

    static object Upload(string gid, int keys, int value)
    {
        var values = Enumerable.Range(0, keys).ToDictionary(key => $"OD_h_{key}", key => $$"""{"id":{{key}},"creature":6001,"level":{{value}},"star":3}""");
        return new { data = AABB.EncodeInterweaved($"many|{JsonSerializer.Serialize(values)}|reason", gid, AABB.Secret()) };
    }

    static byte[] Json(object body) => JsonSerializer.SerializeToUtf8Bytes(body);

    static string Succeeded(string reply) =>
        AABB.UnscrambleReply(reply) is var text && text.StartsWith("{\"result\":1", StringComparison.Ordinal) ? text : throw new InvalidOperationException(text);
}
