using System.Net;
using Microsoft.AspNetCore.Http;

namespace Server;

/// <summary>A game server behind a port: inside the game or alone.</summary>
public sealed class ServerHost : IDisposable
{
    readonly Lazy<GameServer> game;
    readonly WebServer web;

    ServerHost(ServerOptions options, IPEndPoint place)
    {
        game = new(() => new(options));
        web = new(place, Answer);
        web.Started.ContinueWith(start => options.Failed(start.Exception!), TaskContinuationOptions.OnlyOnFaulted);
    }

    /// <summary>Ends in a slash, and can be called at once.</summary>
    public string Address => web.Address;

    /// <summary>Returns without waiting for the web server or the database; by default on a free loopback port.</summary>
    public static ServerHost Start(ServerOptions options, IPEndPoint? place = null) => new(options, place ?? new(IPAddress.Loopback, 0));

    /// <inheritdoc cref="GameServer.Check"/>
    public void Check() => game.Value.Check();

    public void Dispose()
    {
        web.Dispose();
        if (game.IsValueCreated) game.Value.Dispose();
    }

    async Task Answer(HttpContext context)
    {
        if (!HttpMethods.IsPost(context.Request.Method))
        {
            context.Response.StatusCode = StatusCodes.Status405MethodNotAllowed;
            return;
        }
        var headers = context.Request.Headers.ToDictionary(header => header.Key, header => header.Value.ToString(), StringComparer.OrdinalIgnoreCase);
        string reply = game.Value.Answer(context.Request.Path.Value ?? "", headers, await ReadBody(context.Request));
        (context.Response.ContentType, context.Response.ContentLength) = ("text/plain", reply.Length);
        await context.Response.WriteAsync(reply);
    }

    /// <summary>Stops just past the limit: enough for the game server to refuse it in words.</summary>
    static async Task<byte[]> ReadBody(HttpRequest request)
    {
        using var body = new MemoryStream();
        for (bool ended = false; !ended && body.Length <= GameServer.LargestBody;)
        {
            var read = await request.BodyReader.ReadAsync();
            foreach (var piece in read.Buffer) body.Write(piece.Span);
            request.BodyReader.AdvanceTo(read.Buffer.End);
            ended = read.IsCompleted;
        }
        return body.ToArray();
    }
}
