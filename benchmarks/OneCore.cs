using System.Diagnostics;
using System.Net;
using Microsoft.AspNetCore.Http;
using Server;

namespace Benchmarks;

/// <summary>The game server and a bare "hello" in a process of their own that may use one core, so that their callers' work does not count.</summary>
sealed class OneCore : IDisposable
{
    public const string Argument = "--serve";

    readonly Process process;

    public OneCore(string database)
    {
        process = StartPinned(new("dotnet", [typeof(OneCore).Assembly.Location, Argument, database])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        });
        Hello = process.StandardOutput.ReadLine()!;
        Game = process.StandardOutput.ReadLine()!;
    }

    public string Hello { get; }
    public string Game { get; }

    public TimeSpan Worked
    {
        get
        {
            process.Refresh();
            return process.TotalProcessorTime;
        }
    }

    /// <summary>The other process: it serves until its input ends.</summary>
    public static int Serve(string database)
    {
        if (Environment.ProcessorCount != 1) Console.Error.WriteLine($"The server could not be held to one core; it has {Environment.ProcessorCount}.");
        using var hello = new WebServer(new(IPAddress.Loopback, 0), context => context.Response.WriteAsync("hello"));
        using var game = ServerHost.Start(new() { Database = database, Chance = new(1) });
        Console.WriteLine(hello.Address);
        Console.WriteLine(game.Address);
        Console.In.ReadToEnd();
        return 0;
    }

    public void Dispose()
    {
        process.StandardInput.Close();
        process.WaitForExit();
        process.Dispose();
    }

    /// <summary>A new process inherits the cores of its starter; pinned any later, its first threads would stay free.</summary>
    static Process StartPinned(ProcessStartInfo start)
    {
        if (!OperatingSystem.IsLinux() && !OperatingSystem.IsWindows()) return Process.Start(start)!;
        using var own = Process.GetCurrentProcess();
        nint cores = own.ProcessorAffinity;
        own.ProcessorAffinity = cores & -cores;
        try
        {
            return Process.Start(start)!;
        }
        finally
        {
            own.ProcessorAffinity = cores;
        }
    }
}
