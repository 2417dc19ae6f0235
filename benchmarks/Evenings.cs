using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json;

namespace Benchmarks;

/// <summary>The monkey's long run.</summary>
public static class Evenings
{
    public const string Argument = "--monkey";

    const int TapsAnEvening = 2500;

    /// <summary>They take turns. Some windows show themselves only early on the road.</summary>
    static readonly string[] Players = ["veteran", "veteran", "new", "veteran", "veteran", "level4", "veteran", "first"];

    /// <summary>
    /// <c>TAPS=50000 SEED=7 PLAYER=new CORES=2 ./bench monkey</c>. Each evening has a fresh player and the next seed, so a fault comes again with
    /// its seed alone. A picture of each fault is left beside the program.
    /// </summary>
    [Bench("monkey", Long = true)]
    public static IEnumerable<Reading> Taps()
    {
        int wanted = Variable("TAPS", 1_000_000), count = (wanted + TapsAnEvening - 1) / TapsAnEvening;
        ConcurrentQueue<int> seeds = new(Enumerable.Range(Variable("SEED", 1), count));
        List<Evening> evenings = [];
        Task.WaitAll(Enumerable.Range(0, Variable("CORES", Environment.ProcessorCount)).Select(_ => PlayApart(seeds, evenings)));

        var claims = evenings.SelectMany(evening => evening.Claims).GroupBy(kind => kind.Key, kind => kind.Value).OrderBy(kind => kind.Key);
        Console.WriteLine($"Checked: {string.Join(", ", claims.Select(kind => $"{kind.Key} {kind.Sum()}"))}");
        var missed = evenings.Select(evening => evening.Missed.AsEnumerable()).Aggregate(Enumerable.Intersect).ToList();
        Console.WriteLine($"Never reached: {string.Join(", ", missed)}");
        yield return new("taps", evenings.Sum(evening => evening.Taps), "");
        yield return new("times the game was closed", evenings.Sum(evening => evening.Closings), "");
        yield return new("times it was killed", evenings.Sum(evening => evening.Kills), "");
        yield return new("windows never reached", missed.Count, "", 0);
        yield return new("evenings that ended in a fault", count - evenings.Count(evening => evening.Fault == null), "", 0);
    }

    /// <summary>Plays an evening for each seed that it reads, and prints its record.</summary>
    public static int Play()
    {
        while (Console.ReadLine() is { } line) Console.WriteLine(JsonSerializer.Serialize(Play(int.Parse(line))));
        return 0;
    }

    /// <summary>A process holds one game at a time.</summary>
    static async Task PlayApart(ConcurrentQueue<int> seeds, List<Evening> evenings)
    {
        ProcessStartInfo start = new("dotnet", [typeof(Evenings).Assembly.Location, Argument]) { RedirectStandardInput = true, RedirectStandardOutput = true };
        using var player = Process.Start(start)!;
        while (seeds.TryDequeue(out int seed))
        {
            await player.StandardInput.WriteLineAsync($"{seed}");
            string record = await player.StandardOutput.ReadLineAsync() ?? throw new InvalidOperationException($"Evening {seed} broke off.");
            var evening = JsonSerializer.Deserialize<Evening>(record)!;
            lock (evenings)
            {
                evenings.Add(evening);
                if (evening.Fault != null) Console.WriteLine($"Seed {seed}, {evening.Fault}");
                Console.Error.WriteLine($"seed {seed}: {evenings.Sum(played => played.Taps)} taps");
            }
        }
        player.StandardInput.Close();
        await player.WaitForExitAsync();
    }

    static Evening Play(int seed)
    {
        using var monkey = new Monkey(seed, Environment.GetEnvironmentVariable("PLAYER") ?? Players[seed % Players.Length]) { Lucky = true };
        string[] windows = [.. AnyWindow.All.Select(kind => $"{kind}")];
        string? fault = null;
        try
        {
            while (monkey.Taps < TapsAnEvening || monkey.Guided) monkey.Move();
        }
        catch (Exception error)
        {
            fault = $"{monkey.Doing}: {error}";
            monkey.Game.Save(Path.Combine(AppContext.BaseDirectory, $"monkey-{seed}.png"));
        }
        return new(monkey.Taps, monkey.Closings, monkey.Kills, [.. windows.Except(monkey.Seen.Select(kind => $"{kind}"))], monkey.Claims, fault);
    }

    internal static int Variable(string name, int otherwise) => Environment.GetEnvironmentVariable(name) is { } text ? int.Parse(text) : otherwise;

    sealed record Evening(int Taps, int Closings, int Kills, string[] Missed, Dictionary<string, int> Claims, string? Fault);
}
