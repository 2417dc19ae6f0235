using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json;

namespace Benchmarks;

/// <summary>Plays many evenings side by side. A process holds one game at a time, so each player sits in one of his own.</summary>
static class Crew
{
    /// <summary>The records in the order in which the evenings end. <c>CORES=2</c> leaves the other cores alone.</summary>
    public static List<T> Play<T>(string argument, int firstSeed, int evenings, Action<int, T, List<T>> ended)
    {
        ConcurrentQueue<int> seeds = new(Enumerable.Range(firstSeed, evenings));
        List<T> records = [];
        Task.WaitAll(Enumerable.Range(0, Variable("CORES", Environment.ProcessorCount)).Select(_ => PlayApart()));
        return records;

        async Task PlayApart()
        {
            ProcessStartInfo start = new("dotnet", [typeof(Crew).Assembly.Location, argument])
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
            };
            using var player = Process.Start(start)!;
            while (seeds.TryDequeue(out int seed))
            {
                await player.StandardInput.WriteLineAsync($"{seed}");
                string line = await player.StandardOutput.ReadLineAsync() ?? throw new InvalidOperationException($"Evening {seed} broke off.");
                var record = JsonSerializer.Deserialize<T>(line)!;
                lock (records)
                {
                    records.Add(record);
                    ended(seed, record, records);
                }
            }
            player.StandardInput.Close();
            await player.WaitForExitAsync();
        }
    }

    /// <summary>In the player's process: plays an evening for each seed that it reads, and prints its record.</summary>
    public static int Sit<T>(Func<int, T> play)
    {
        while (Console.ReadLine() is { } line) Console.WriteLine(JsonSerializer.Serialize(play(int.Parse(line))));
        return 0;
    }

    public static int Variable(string name, int otherwise) => Environment.GetEnvironmentVariable(name) is { } text ? int.Parse(text) : otherwise;
}
