using System.Net;
using Microsoft.AspNetCore.Http;

namespace Server;

/// <summary>A game server behind a port: inside the game or alone.</summary>
public sealed class ServerHost : IDisposable
{
    readonly Lazy<GameServer> game;
    readonly WebServer web;
    readonly TimeSpan bodyDeadline;

    ServerHost(ServerOptions options, IPEndPoint place)
    {
        game = new(() => new(options));
        bodyDeadline = options.BodyDeadline;
        web = new(place, Answer);
        web.Started.ContinueWith(start => options.Failed(start.Exception!), TaskContinuationOptions.OnlyOnFaulted);
    }

    /// <summary>Ends in a slash, and can be called at once.</summary>
    public string Address => web.Address;

    /// <summary>Returns without waiting for the web server or the database; by default on a free loopback port.</summary>
    public static ServerHost Start(ServerOptions options, IPEndPoint? place = null) => new(options, place ?? new(IPAddress.Loopback, 0));

    /// <inheritdoc cref="WebServer.AddressesForOthers"/>
    public IEnumerable<string> AddressesForOthers => web.AddressesForOthers;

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
        var headers = context.Request.Headers
            .ToDictionary(header => header.Key, header => header.Value.ToString(), StringComparer.OrdinalIgnoreCase);
        string path = context.Request.Path.Value ?? "";
        if (await ReadBody(context, () => game.Value.BodyLimit(path, headers)) is not { } body) return;
        string reply = game.Value.Answer(path, headers, body);
        context.Response.ContentType = "text/plain";
        context.Response.ContentLength = reply.Length;
        await context.Response.WriteAsync(reply);
    }

    /// <summary>Stops just past the limit: enough for the game server to refuse it in words. Null when a status says it all.</summary>
    async Task<byte[]?> ReadBody(HttpContext context, Func<int> limit)
    {
        using var deadline = new CancellationTokenSource(bodyDeadline);
        using var body = new MemoryStream();
        try
        {
            if (!await ReadPast(Route.OrdinaryBody)) await ReadPast(limit());
            return body.ToArray();
        }
        catch (Exception error) when (error is OperationCanceledException or IOException)
        {
            context.Response.StatusCode = error is IOException ? StatusCodes.Status400BadRequest : StatusCodes.Status408RequestTimeout;
            context.Response.Headers.Connection = "close";
            return null;
        }

        // True at the body's end.
        async Task<bool> ReadPast(int length)
        {
            var reader = context.Request.BodyReader;
            while (body.Length <= length)
            {
                var read = await reader.ReadAsync(deadline.Token);
                foreach (var piece in read.Buffer) body.Write(piece.Span);
                reader.AdvanceTo(read.Buffer.End);
                if (read.IsCompleted) return true;
            }
            return false;
        }
    }
}
