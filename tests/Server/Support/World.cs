/*
 * Runs one GameServer for a test, with time, chance and failures under the test's control.
 * Requests enter through Answer, either straight from Ask or by way of a Player. The options are
 * built once and outlive the server, so Restart brings up a new one on the same database path and
 * clock.
 */
using System.Text;
using System.Text.Json.Nodes;
using ZovFramework;

namespace Server.Tests;

/// <summary>A server without sockets on a clock set by hand; a failure inside it fails the test.</summary>
sealed class World : IDisposable
{
    public const string RemovalCode = "open sesame";

    readonly ServerOptions options;
    GameServer server;

    public World(string? database = null, int seed = 1)
    {
        options = new()
        {
            Database = database,
            Clock = () =>
            {
                // Runs before Now is read, so a handler that moves Now changes the very answer
                // being given.
                ClockAsked?.Invoke();
                return Now.ToUnixTimeSeconds();
            },
            Zone = TimeZoneInfo.Utc,
            Chance = new(seed),
            RemovalCode = RemovalCode,
            Failed = error => Failed(error),
        };
        server = new(options);
    }

    public DateTimeOffset Now { get; set; } = new(2027, 3, 10, 12, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// The options hold a lambda that looks this property up at each failure, so a test can replace
    /// the handler after the server was built.
    /// </summary>
    public Action<Exception> Failed { get; set; } = error => Assert.Fail(error.ToString());

    public Action? ClockAsked { get; set; }

    public Player Login(string device = "device") => Player.Login(Answer, device);

    public string Answer(string path, IReadOnlyDictionary<string, string> headers, byte[] body) => server.Answer(path, headers, body);

    /// <summary>
    /// Sends no headers at all, hence no token.
    /// </summary>
    public JsonNode Ask(string path, string body = "{}") =>
        JsonNode.Parse(AABB.UnscrambleReply(Answer(path, new Dictionary<string, string>(), Encoding.UTF8.GetBytes(body))))!;

    public void Restart()
    {
        // The old server lets go before the new one opens the same database.
        server.Dispose();
        server = new(options);
    }

    public void Dispose() => server.Dispose();
}
