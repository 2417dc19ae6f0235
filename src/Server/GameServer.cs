using System.Globalization;
using System.Text.Json;
using ZovFramework;

namespace Server;

/// <summary>Answers the game's requests one at a time, each in one transaction; it knows nothing of sockets.</summary>
public sealed class GameServer : IDisposable
{
    public const int LargestBody = 8 << 20;

    /// <summary>The client's texts have more to say under this key.</summary>
    const string FullDisk = "The disk is full";
    const string Stumble = "The server stumbled and changed nothing. Please try again.";

    readonly ServerOptions options;
    readonly Lock turn = new();
    readonly Database database;
    readonly Sessions sessions;
    readonly Receipts receipts;
    readonly Dictionary<string, Route> routes;

    public GameServer(ServerOptions options)
    {
        this.options = options;
        database = new(options.Database, options.Failed);
        sessions = new(database);
        receipts = new(database);
        routes = Routes.Connect(database, sessions, options);
    }

    /// <summary>The scrambled reply to a request, whatever it holds. Header names are in lower case.</summary>
    public string Answer(string path, IReadOnlyDictionary<string, string> headers, byte[] body) =>
        AABB.ScrambleReply(Reply(path, headers, body));

    /// <summary>How much of a body is worth reading: more than the ordinary only where the route takes it, and from a player.</summary>
    public int BodyLimit(string path, IReadOnlyDictionary<string, string> headers)
    {
        if (routes.GetValueOrDefault(path.TrimStart('/')) is not { LargestBody: > Route.OrdinaryBody } route) return Route.OrdinaryBody;
        lock (turn) return sessions.Knows(headers.GetValueOrDefault("token")) ? route.LargestBody : Route.OrdinaryBody;
    }

    /// <summary>Throws now what would otherwise fail the first player: a database or tables that cannot be read.</summary>
    public void Check()
    {
        lock (turn) database.Transact(() => Rules.Badges);
    }

    public void Dispose()
    {
        lock (turn) database.Dispose();
    }

    string Reply(string path, IReadOnlyDictionary<string, string> headers, byte[] body)
    {
        if (!routes.TryGetValue(path.TrimStart('/'), out var route))
            return Refusal.Malformed("The server does not know this request.").ToJson();
        try
        {
            lock (turn) return database.Transact(() => Serve(route, headers, body));
        }
        catch (Refusal refusal)
        {
            return route.Word(refusal);
        }
        catch (LostWorld loss)
        {
            options.Failed(loss);
            return new Refusal(Refusal.Quit, loss.Told).ToJson();
        }
        catch (Exception error)
        {
            options.Failed(error);
            return route.Word(new(Refusal.Stumbled, WorldFile.IsFullDisk(error) ? FullDisk : Stumble));
        }
    }

    string Serve(Route route, IReadOnlyDictionary<string, string> headers, byte[] body)
    {
        var session = route.Open ? default : sessions.Resume(headers.GetValueOrDefault("token"));
        var request = new Request(session, NumberOf(headers), options.Clock(), Fields.Parse(body, route.LargestBody))
        {
            DeviceLanguage = int.TryParse(headers.GetValueOrDefault("language"), out int language) ? language : 0,
        };
        if (!route.Once || request.Number == 0) return Run(route, request);
        return receipts.Find(request, route.Path) ?? receipts.Keep(request, route.Path, Run(route, request));
    }

    static long NumberOf(IReadOnlyDictionary<string, string> headers)
    {
        if (!headers.TryGetValue("reqid", out string? text)) return 0;
        return long.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out long number)
            ? number
            : throw Refusal.Malformed("The request number is no number.");
    }

    string Run(Route route, Request request)
    {
        try
        {
            // The serializer writes an inner quote as \u0022, which the client's repairs of document replies leave alone.
            var reply = JsonSerializer.SerializeToNode(database.Transact(() => route.Handle(request)))!.AsObject();
            if (!reply.ContainsKey("result")) reply.Insert(0, "result", 1);
            return reply.ToJsonString();
        }
        catch (Refusal refusal)
        {
            // A refusal is a reply like any other: sent again later, a refused draw must not go through unseen.
            return route.Word(refusal);
        }
    }
}
