/*
 * Plays the client in tests: it builds a request, hands it to a Line delegate, then unscrambles
 * and parses the reply. Requests go out through AskText; Ask parses its text, Result takes the
 * code from that, and Get insists on 1. Since the line is a delegate, a test can replace it in a
 * with-expression and change headers on the way.
 */
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using ZovFramework;

namespace Server.Tests;

delegate string Line(string path, IReadOnlyDictionary<string, string> headers, byte[] body);

/// <summary>The client's side of the line. Each request gets the next number unless the test gives one.</summary>
sealed record Player(Line Line, string Gid, string Token)
{
    /// <summary>
    /// The first automatic number is 1001, above those that tests give by hand. A with-copy takes
    /// over the count reached so far, while a new login starts afresh.
    /// </summary>
    long lastNumber = 1000;

    public static Player Login(Line line, string device)
    {
        var reply = new Player(line, "", "").Get("user/login", new { version = "1.5.5", channel = "0", Sdid = device });
        return new(line, reply.Text("gid"), reply.Text("token"));
    }

    /// <summary>
    /// Bytes are sent as they are, a string as its UTF-8 text, and anything else as JSON; a null
    /// body becomes {}.
    /// </summary>
    public string AskText(string path, object? body = null, long? number = null) => AABB.UnscrambleReply(Line(
        path,
        new Dictionary<string, string> { ["token"] = Token, ["gid"] = Gid, ["reqid"] = $"{number ?? Interlocked.Increment(ref lastNumber)}" },
        body as byte[] ?? Encoding.UTF8.GetBytes(body as string ?? JsonSerializer.Serialize(body ?? new()))));

    public JsonNode Ask(string path, object? body = null, long? number = null) => JsonNode.Parse(AskText(path, body, number))!;

    public int Result(string path, object? body = null, long? number = null) => Ask(path, body, number).Int("result");

    /// <summary>Asks, and expects success.</summary>
    public JsonNode Get(string path, object? body = null, long? number = null)
    {
        var reply = Ask(path, body, number);
        if (reply.Int("result") != 1) Assert.Fail($"{path}: {reply}");
        return reply;
    }

    public object Sign(string upload) => new { data = AABB.EncodeInterweaved(upload, Gid, AABB.Secret()) };

    public void Save(object values, long? number = null) => Get("user/setmany", Sign($"many|{JsonSerializer.Serialize(values)}|reason"), number);

    public OrderedDictionary<string, string> Document() => Get("user/getall")["values"].Deserialize<OrderedDictionary<string, string>>()!;
}
