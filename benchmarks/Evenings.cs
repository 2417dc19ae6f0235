namespace Benchmarks;

/// <summary>The monkey's long runs.</summary>
public static class Evenings
{
    const int TapsAnEvening = 2500;

    /// <summary>
    /// <c>TAPS=50000 SEED=7 PLAYER=new ./bench monkey</c>. Each evening has a fresh player and the next seed, so a fault comes again with its
    /// seed alone. A picture of each fault is left beside the program.
    /// </summary>
    [Bench("monkey", Long = true)]
    public static IEnumerable<Reading> Taps()
    {
        int wanted = Variable("TAPS", 1_000_000), taps = 0, closings = 0, faults = 0;
        HashSet<FrameEnum> seen = [];
        for (int seed = Variable("SEED", 1); taps < wanted; seed++)
        {
            using var monkey = new Monkey(seed, Environment.GetEnvironmentVariable("PLAYER") ?? "veteran") { Lucky = true };
            try
            {
                while (monkey.Taps < Math.Min(TapsAnEvening, wanted - taps)) monkey.Move();
            }
            catch (Exception fault)
            {
                faults++;
                Console.WriteLine($"Seed {seed}, {monkey.Doing}: {fault}");
                monkey.Game.Save(Path.Combine(AppContext.BaseDirectory, $"monkey-{seed}.png"));
            }
            taps += Math.Max(monkey.Taps, 1);
            closings += monkey.Closings;
            seen.UnionWith(monkey.Seen);
            Console.Error.WriteLine($"seed {seed}: {taps} taps, {seen.Count} windows");
        }
        Console.WriteLine($"Never reached: {string.Join(", ", AnyWindow.All.Except(seen))}");
        yield return new("taps", taps, "");
        yield return new("times the game was closed", closings, "");
        yield return new($"windows reached, of {AnyWindow.All.Length}", seen.Count, "");
        yield return new("evenings that ended in a fault", faults, "", 0);
    }

    /// <summary>Two hours in one sitting. The first fills the caches; what the heap gains in the second is a leak.</summary>
    [Bench("two-hours", Long = true)]
    public static IEnumerable<Reading> Heap()
    {
        using var monkey = new Monkey(Variable("SEED", 1), "veteran") { Closes = false };
        List<double> heaps = [];
        for (int minutes = 30; minutes <= 120; minutes += 30)
        {
            // The pools swing by some megabytes with the last fight, so the least of three looks counts.
            heaps.Add(new[] { minutes - 20, minutes - 10, minutes }.Min(HeapAtHome));
            yield return new($"heap after {minutes} minutes and {monkey.Taps} taps", heaps[^1], "MB");
        }
        yield return new("gained in the second hour", heaps[^1] - heaps[1], "MB", 4);

        double HeapAtHome(int minute)
        {
            while (monkey.Game.Stage.Clock.Frames * Clock.Frame < minute * 60) monkey.Move();
            monkey.GoHome();
            return GC.GetTotalMemory(forceFullCollection: true) / 1e6;
        }
    }

    static int Variable(string name, int otherwise) => Environment.GetEnvironmentVariable(name) is { } text ? int.Parse(text) : otherwise;
}
