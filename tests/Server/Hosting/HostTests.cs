/*
 * Checks the server over real connections, both as a ServerHost inside the test and as a process
 * of its own started with dotnet. Over turns an address into the Line through which a Player
 * talks, and LineTo takes that address from the first line a process prints. Ports are given as 0,
 * so the system picks a free one and the tests have to ask for it. Tests that start a process also
 * kill it and wait for its end, since the world file and the temporary folders are needed
 * afterwards.
 */
using System.Diagnostics;
using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using System.Text;

namespace Server.Tests;

public class HostTests
{
    /// <summary>
    /// Skips any system proxy, so that calls go straight to the host.
    /// </summary>
    static readonly HttpClient Web = new(new SocketsHttpHandler { UseProxy = false }) { Timeout = TimeSpan.FromSeconds(60) };

    [Fact]
    public void TheHostCanBeCalledOnLoopbackTheMomentItIsStartedAndFreesItsPort()
    {
        // Declared outside the block so that it can still call once the host is disposed and the
        // port should be closed.
        Player player;
        using (var host = ServerHost.Start(new() { Clock = () => 1_800_000_000 }))
        {
            player = Player.Login(Over(host.Address), "device");
            Assert.StartsWith("http://127.0.0.1:", host.Address);
            Assert.Equal(1_800_000_000, player.Get("time").Int("time"));
            Assert.True(player.Get("config", new { channel_id = 0 })["data"]!.Bool("storeopen"));
            // Even a body of four times the limit gets a game code in a successful response;
            // another HTTP status would throw in Over.
            Assert.Equal(-3, player.Result("user/setmany", new byte[4 * GameServer.LargestBody]));
        }
        Assert.Throws<HttpRequestException>(() => player.Get("time"));
    }

    [Fact]
    public void WhereItListensEverywhereItNamesAddressesThatFriendsCanType()
    {
        using var host = ServerHost.Start(new(), new(IPAddress.Any, 0));
        foreach (string address in host.AddressesForOthers)
        {
            Player.Login(Over(address), "device");
            if (NetworkInterface.GetIsNetworkAvailable()) Assert.DoesNotContain("0.0.0.0", address);
        }
    }

    /// <summary>
    /// Each row announces more than it sends. The first three must be answered long before
    /// 8,000,000 bytes arrive, and the fourth runs into the deadline. In the last, the 18 letters f
    /// are read as a chunk size in hex, too large for 64 bits.
    /// </summary>
    [Theory]
    [InlineData("user/login", "Content-Length: 8000000", 70_000, 200)]
    [InlineData("user/setmany", "Content-Length: 8000000", 70_000, 200)]
    [InlineData("nowhere", "Content-Length: 8000000", 70_000, 200)]
    [InlineData("user/login", "Content-Length: 60000", 50_000, 408)]
    [InlineData("user/login", "Transfer-Encoding: chunked", 18, 400)]
    public async Task AStrangersUnfinishedRequestIsAnsweredWithoutWaitingForItsEnd(string path, string header, int sent, int status)
    {
        // Only the 408 row gets a short deadline. For the others it lies beyond the 15 seconds
        // allowed below, so they can't pass merely by running into it.
        using var host = ServerHost.Start(new() { BodyDeadline = TimeSpan.FromSeconds(status == 408 ? 0.2 : 60) });
        // A bare socket, because HttpClient won't leave a body shorter than its announced length.
        using var line = new TcpClient("127.0.0.1", new Uri(host.Address).Port);
        using var reader = new StreamReader(line.GetStream());

        line.GetStream().Write(Encoding.ASCII.GetBytes($"POST /{path} HTTP/1.1\r\nHost: game\r\n{header}\r\n\r\n{new string('f', sent)}\r\n"));

        Assert.StartsWith($"HTTP/1.1 {status}", await reader.ReadLineAsync().WaitAsync(TimeSpan.FromSeconds(15)));
    }

    [Fact]
    public void APlayersLargeUploadIsReadWhole()
    {
        using var host = ServerHost.Start(new());
        var player = Player.Login(Over(host.Address), "device");
        // 1 << 20 is 1,048,576 characters, which takes far more than the first piece of the body.
        player.Save(new { Slong = new string('x', 1 << 20) });
        Assert.Equal(1 << 20, player.Document()["Slong"].Length);
    }

    [Fact]
    public async Task TheSameDrawFromManyConnectionsAtOnceIsPaidOnce()
    {
        using var host = ServerHost.Start(new());
        var player = Player.Login(Over(host.Address), "device");
        player.Save(new { Idiamond = "9000" }, number: 1);

        string Draw() => player.AskText("user/card/draw", new { times = 10, free = false }, number: 2);
        // The calls block, so each gets a thread of its own and the eight really overlap.
        string[] replies = await Task.WhenAll(Enumerable.Range(0, 8).Select(_ => OnThread(Draw)));

        Assert.Single(replies.Distinct());
        // Paid once, 9000 - 900 leaves 8100; paid eight times it would be 1800.
        Assert.Equal("8100", player.Document()["Idiamond"]);
    }

    [Fact]
    public async Task AProcessKilledAmidWritesKeepsEveryConfirmedOneAndNoHalfOfAnother()
    {
        using var folder = new Folder();
        Player? player = null;
        int confirmed = 0;
        for (int life = 0; life < 4; life++)
        {
            using var process = Alone(folder.Database);
            try
            {
                var line = await LineTo(process);
                // Only the Line is replaced, so the login from the first life must still hold
                // after each kill.
                player = player == null ? Player.Login(line, "device") : player with { Line = line };
                // All 200 keys must share one value, or a write was kept by halves. It may be one
                // above the confirmed count, since the kill can fall between the write and its
                // answer.
                if (life > 0) Assert.InRange(int.Parse(Assert.Single(player.Document().Values.Distinct())), confirmed, confirmed + 1);

                // The lives end after 20, 27, 34 and 41 further writes.
                int killAt = confirmed + 20 + 7 * life;
                // Otherwise the test might continue inside SetResult on the writer's thread and
                // kill the process while no write is under way.
                var due = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
                var writing = OnThread(() => Record.Exception(Write));
                // Also ends if the writer fails early, when due would never be set.
                await Task.WhenAny(due.Task, writing);
                process.Kill();
                Assert.IsType<HttpRequestException>(await writing);

                void Write()
                {
                    while (true)
                    {
                        player.Save(Enumerable.Range(0, 200).ToDictionary(key => $"I{key}", _ => $"{confirmed + 1}"));
                        // Counts a write only after its answer has come, which is what makes it
                        // confirmed.
                        if (++confirmed == killAt) due.SetResult();
                    }
                }
            }
            finally
            {
                // Needed when something above throws before the first kill; waiting for the exit
                // frees the file for the next life.
                process.Kill();
                await process.WaitForExitAsync();
            }
        }
    }

    [Fact]
    public async Task AloneItCanShutTheStoreAndRunADayAhead()
    {
        using var folder = new Folder();
        // Taken before the process starts, so its clock can't be behind this value; 600 seconds
        // allow for a slow start.
        long tomorrow = DateTimeOffset.UtcNow.AddDays(1).ToUnixTimeSeconds();
        using var process = Alone(folder.Database, "--store", "shut", "--time-offset", "86400");
        try
        {
            var player = Player.Login(await LineTo(process), "device");
            Assert.False(player.Get("config")["data"]!.Bool("storeopen"));
            Assert.InRange(player.Get("time").Int("time"), tomorrow, tomorrow + 600);
        }
        finally
        {
            process.Kill();
            await process.WaitForExitAsync();
        }
    }

    [Fact]
    public async Task AloneItsWorldLiesInThePlayersDataFolderUnlessThereIsOneInTheUsualPlace()
    {
        // Elsewhere a process can't be given another place for its application data.
        if (!OperatingSystem.IsLinux()) return;
        var home = Directory.CreateTempSubdirectory("gildwerk-home-");
        string usual = Path.Combine(home.FullName, "Gildwerk", "shared-world.db"), moved = Path.Combine(home.FullName, "moved", "shared-world.db");
        try
        {
            // The relative name is resolved against the working directory, which is the temporary
            // home.
            Assert.Equal(moved, await WorldOf("moved"));
            Directory.Delete(Path.GetDirectoryName(moved)!, recursive: true);
            Assert.Equal(usual, await WorldOf(""));
            // The world made by the call before now lies in the usual place and wins over the
            // other folder.
            Assert.Equal(usual, await WorldOf("moved"));
            Directory.CreateDirectory(Path.GetDirectoryName(moved)!);
            File.WriteAllText(moved, "");
            // Once a file lies in the named folder too, that one wins again.
            Assert.Equal(moved, await WorldOf("moved"));
        }
        finally { home.Delete(recursive: true); }

        async Task<string> WorldOf(string data)
        {
            using var process = Process.Start(new ProcessStartInfo("dotnet", [typeof(GameServer).Assembly.Location, "--listen", "127.0.0.1:0"])
            {
                WorkingDirectory = home.FullName,
                RedirectStandardOutput = true,
                Environment = { ["XDG_DATA_HOME"] = home.FullName, ["GILDWERK_DATA"] = data },
            })!;
            string said = (await process.StandardOutput.ReadLineAsync())!;
            process.Kill();
            await process.WaitForExitAsync();
            // The path is the fourth word of the first line printed, so it must not contain a
            // space.
            return said.Split(' ')[3];
        }
    }

    [Fact]
    public async Task AloneItDoesNotCallAWorldOpenThatItCannotRead()
    {
        // The path is a directory, which can't be opened as a database.
        using var process = Alone(database: Path.GetTempPath());
        string? said = await process.StandardOutput.ReadLineAsync();
        // A line here means that the server is running, and without the kill the wait below would
        // not end.
        if (said != null) process.Kill();
        await process.WaitForExitAsync();

        Assert.Equal((null, 1), (said, process.ExitCode));
        Assert.StartsWith("Cannot open the world", await process.StandardError.ReadToEndAsync());
    }

    static Process Alone(string database, params string[] options) => Process.Start(
        new ProcessStartInfo("dotnet", [typeof(GameServer).Assembly.Location, "--listen", "127.0.0.1:0", "--database", database, .. options])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;

    static async Task<Line> LineTo(Process server) => Over((await server.StandardOutput.ReadLineAsync())!.Split(' ')[^1]);

    static Task<T> OnThread<T>(Func<T> work) => Task.Factory.StartNew(work, TaskCreationOptions.LongRunning);

    /// <summary>
    /// The path is appended as it is, so the address has to end with a slash. A status outside the
    /// 200s becomes an HttpRequestException, as does a broken connection.
    /// </summary>
    static Line Over(string address) => (path, headers, body) =>
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, address + path) { Content = new ByteArrayContent(body) };
        foreach (var (name, value) in headers) request.Headers.Add(name, value);
        using var response = Web.Send(request).EnsureSuccessStatusCode();
        using var reader = new StreamReader(response.Content.ReadAsStream());
        return reader.ReadToEnd();
    };
}
