using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;

namespace Server;

/// <summary>
/// The framework's web server without its application host, which would take over the game's signals and read its environment.
/// </summary>
public sealed class WebServer : IDisposable
{
    static readonly TimeSpan Grace = TimeSpan.FromSeconds(2);

    readonly Socket listener;
    readonly Task<KestrelServer> starting;

    /// <summary>Listens at once and starts in the background; early callers wait in the socket's queue.</summary>
    public WebServer(IPEndPoint place, RequestDelegate answer)
    {
        listener = new(place.AddressFamily, SocketType.Stream, ProtocolType.Tcp);
        listener.Bind(place);
        listener.Listen();
        Address = $"http://{listener.LocalEndPoint}/";
        starting = Task.Run(() => Start(answer));
    }

    public string Address { get; }

    /// <summary>What can be typed at another computer, also where it listens at all addresses of this one.</summary>
    public IEnumerable<string> AddressesForOthers
    {
        get
        {
            var place = (IPEndPoint)listener.LocalEndPoint!;
            if (!place.Address.Equals(IPAddress.Any) && !place.Address.Equals(IPAddress.IPv6Any)) return [Address];
            var own = from line in NetworkInterface.GetAllNetworkInterfaces()
                      where line.OperationalStatus == OperationalStatus.Up && line.NetworkInterfaceType != NetworkInterfaceType.Loopback
                      let way = line.GetIPProperties()
                      // Bridges to virtual machines have no gateway.
                      orderby way.GatewayAddresses.Count > 0 descending
                      from at in way.UnicastAddresses
                      where at.Address.AddressFamily == place.AddressFamily && !at.Address.IsIPv6LinkLocal
                      select $"http://{new IPEndPoint(at.Address, place.Port)}/";
            return own.DefaultIfEmpty(Address);
        }
    }

    public Task Started => starting;

    public void Dispose()
    {
        using (listener) Task.Run(Stop).Wait();
    }

    async Task<KestrelServer> Start(RequestDelegate answer)
    {
        // Whoever answers limits the body, and can say so in words; the web server's own limit would only cut the line.
        var options = new KestrelServerOptions { AddServerHeader = false, Limits = { MaxRequestBodySize = null } };
        options.Listen((IPEndPoint)listener.LocalEndPoint!);
        var sockets = new SocketTransportFactory(
            Options.Create(new SocketTransportOptions { CreateBoundListenSocket = _ => listener }), NullLoggerFactory.Instance);
        var server = new KestrelServer(Options.Create(options), sockets, NullLoggerFactory.Instance);
        await server.StartAsync(new Application(answer), CancellationToken.None);
        return server;
    }

    async Task Stop()
    {
        if (await Task.WhenAny(starting) is not { IsCompletedSuccessfully: true }) return;
        using var server = await starting;
        using var patience = new CancellationTokenSource(Grace);
        await server.StopAsync(patience.Token);
    }

    sealed class Application(RequestDelegate answer) : IHttpApplication<HttpContext>
    {
        public HttpContext CreateContext(IFeatureCollection features) => new DefaultHttpContext(features);

        public Task ProcessRequestAsync(HttpContext context) => answer(context);

        public void DisposeContext(HttpContext context, Exception? exception) { }
    }
}
