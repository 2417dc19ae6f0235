/*
 * Carries a transfer over HTTP on the thread pool and notes on it how far it has come. Carry
 * starts Exchange, which picks a client, sends the request and reads the body piece by piece. The
 * transfer also travels in the request's options, where Connect finds it again. No time limit is
 * kept here: WebCall watches the clock and cancels through the transfer's token.
 */
using System.Net;
using System.Net.Sockets;

namespace Engine;

/// <summary>The real network. No connection stays open between two calls.</summary>
public sealed class HttpWire : IWire
{
    static readonly HttpRequestOptionsKey<Transfer> Key = new(nameof(Transfer));

    readonly Lazy<HttpClient> near = new(() => Client(proxy: false)), far = new(() => Client(proxy: true));

    // Even the first steps of a request, such as looking for a proxy, can cost several frames.
    public Task<WebAnswer> Carry(Transfer transfer) => Task.Run(() => Exchange(transfer));

    async Task<WebAnswer> Exchange(Transfer transfer)
    {
        // A proxy is another computer: it would look for the game's own server on itself, and learn who the player is.
        var client = IsThisComputer(transfer.Address) ? near : far;
        using var request = Request(transfer);
        // Comes back once the headers are read, so that Status is known while the body is still
        // under way.
        using var response = await client.Value.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, transfer.Cancel);
        transfer.Status = (int)response.StatusCode;
        using var stream = await response.Content.ReadAsStreamAsync(transfer.Cancel);
        var body = new MemoryStream();
        var buffer = new byte[16384];
        while (await stream.ReadAsync(buffer, transfer.Cancel) is > 0 and var count)
        {
            body.Write(buffer, 0, count);
            // 4096 of 16384 bytes make 0.25; an answer that names no length leaves Progress at 0.
            if (response.Content.Headers.ContentLength is { } length) transfer.Progress = (float)body.Length / length;
        }
        var headers = response.Headers.Concat(response.Content.Headers)
            .ToDictionary(header => header.Key, header => string.Join(", ", header.Value));
        return new(transfer.Status, body.ToArray(), headers);
    }

    /// <summary>
    /// HttpClient would otherwise give up after 100 seconds, whatever the call's own Limit says.
    /// </summary>
    static HttpClient Client(bool proxy) =>
        new(new SocketsHttpHandler { ConnectCallback = Connect, UseCookies = false, UseProxy = proxy }) { Timeout = Timeout.InfiniteTimeSpan };

    static bool IsThisComputer(Uri address)
    {
        // IdnHost gives an IPv6 address without brackets, so that it can be parsed; "localhost."
        // loses its dot.
        string host = address.IdnHost.TrimEnd('.');
        if (!IPAddress.TryParse(host, out var number)) return host == "localhost" || host.EndsWith(".localhost");
        return IPAddress.IsLoopback(number.IsIPv4MappedToIPv6 ? number.MapToIPv4() : number) || number.Equals(IPAddress.Any);
    }

    static HttpRequestMessage Request(Transfer transfer)
    {
        var request = new HttpRequestMessage(new(transfer.Method), transfer.Address) { Headers = { ConnectionClose = true } };
        request.Options.Set(Key, transfer);
        if (transfer.Body != null) request.Content = new ByteArrayContent(transfer.Body);
        // .NET refuses content headers among those of the request, so they go to the body, and are
        // dropped when there is none.
        foreach (var (name, value) in transfer.Headers)
            if (name.StartsWith("Content-", StringComparison.OrdinalIgnoreCase)) request.Content?.Headers.Add(name, value);
            else request.Headers.Add(name, value);
        return request;
    }

    static async ValueTask<Stream> Connect(SocketsHttpConnectionContext context, CancellationToken cancel)
    {
        var socket = new Socket(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        try
        {
            await socket.ConnectAsync(context.DnsEndPoint, cancel);
        }
        catch
        {
            socket.Dispose();
            throw;
        }
        // Ends the run of ConnectLimit as soon as TCP stands, before any TLS handshake.
        if (context.InitialRequestMessage.Options.TryGetValue(Key, out var transfer)) transfer.Connected = true;
        return new NetworkStream(socket, ownsSocket: true);
    }
}
