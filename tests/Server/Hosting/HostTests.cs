using System.Diagnostics;

namespace Server.Tests;

public class HostTests
{
    static readonly HttpClient Web = new(new SocketsHttpHandler { UseProxy = false }) { Timeout = TimeSpan.FromSeconds(60) };

    [Fact]
    public void The_host_can_be_called_on_loopback_the_moment_it_is_started_and_frees_its_port()
    {
        Player player;
        using (var host = ServerHost.Start(new() { Clock = () => 1_800_000_000 }))
        {
            player = Player.Login(Over(host.Address), "device");
            Assert.StartsWith("http://127.0.0.1:", host.Address);
            Assert.Equal(1_800_000_000, player.Get("time").Int("time"));
            Assert.True(player.Get("config", new { channel_id = 0 })["data"]!.Bool("storeopen"));
            Assert.Equal(-3, player.Result("user/setmany", new byte[GameServer.LargestBody + 100_000]));
        }
        Assert.Throws<HttpRequestException>(() => player.Get("time"));
    }

    [Fact]
    public async Task The_same_draw_from_many_connections_at_once_is_paid_once()
    {
        using var host = ServerHost.Start(new());
        var player = Player.Login(Over(host.Address), "device");
        player.Save(new { Idiamond = "9000" }, number: 1);

        string Draw() => player.AskText("user/card/draw", new { times = 10, free = false }, number: 2);
        string[] replies = await Task.WhenAll(Enumerable.Range(0, 8).Select(_ => OnThread(Draw)));

        Assert.Single(replies.Distinct());
        Assert.Equal("8100", player.Document()["Idiamond"]);
    }

    [Fact]
    public async Task A_process_killed_amid_writes_keeps_every_confirmed_one_and_no_half_of_another()
    {
        using var folder = new Folder();
        Player? player = null;
        int confirmed = 0;
        for (int life = 0; life < 4; life++)
        {
            string[] arguments = [typeof(GameServer).Assembly.Location, "--listen", "127.0.0.1:0", "--database", folder.Database];
            using var process = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
            try
            {
                var line = Over((await process.StandardOutput.ReadLineAsync())!.Split(' ')[^1]);
                player = player == null ? Player.Login(line, "device") : player with { Line = line };
                if (life > 0) Assert.InRange(int.Parse(Assert.Single(player.Document().Values.Distinct())), confirmed, confirmed + 1);

                int killAt = confirmed + 20 + 7 * life;
                var due = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
                var writing = OnThread(() => Record.Exception(Write));
                await Task.WhenAny(due.Task, writing);
                process.Kill();
                Assert.IsType<HttpRequestException>(await writing);

                void Write()
                {
                    while (true)
                    {
                        player.Save(Enumerable.Range(0, 200).ToDictionary(key => $"I{key}", _ => $"{confirmed + 1}"));
                        if (++confirmed == killAt) due.SetResult();
                    }
                }
            }
            finally
            {
                process.Kill();
                await process.WaitForExitAsync();
            }
        }
    }

    static Task<T> OnThread<T>(Func<T> work) => Task.Factory.StartNew(work, TaskCreationOptions.LongRunning);

    static Line Over(string address) => (path, headers, body) =>
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, address + path) { Content = new ByteArrayContent(body) };
        foreach (var (name, value) in headers) request.Headers.Add(name, value);
        using var response = Web.Send(request).EnsureSuccessStatusCode();
        using var reader = new StreamReader(response.Content.ReadAsStream());
        return reader.ReadToEnd();
    };
}
