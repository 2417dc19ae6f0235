/*
 * Splits a wished number of taps into evenings, lets a monkey play each from its own seed, and
 * adds up what they saw. Taps hands the seeds and a progress callback to Crew.Play, then merges
 * the returned Evening records into totals and two printed lists. Play runs one evening and turns
 * an exception into a text in its record, so a fault ends that evening but keeps its counts.
 */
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
        // Rounds up to whole evenings: 50000 taps make 20, 50001 make 21.
        int count = (Crew.Variable("TAPS", 1_000_000) + TapsAnEvening - 1) / TapsAnEvening;
        var evenings = Crew.Play<Evening>(Argument, Crew.Variable("SEED", 1), count, (seed, evening, all) =>
        {
            if (evening.Fault != null) Console.WriteLine($"Seed {seed}, {evening.Fault}");
            Console.Error.WriteLine($"seed {seed}: {all.Sum(played => played.Taps)} taps");
        });

        var claims = evenings.SelectMany(evening => evening.Claims).GroupBy(kind => kind.Key, kind => kind.Value).OrderBy(kind => kind.Key);
        Console.WriteLine($"Checked: {string.Join(", ", claims.Select(kind => $"{kind.Key} {kind.Sum()}"))}");
        // A window counts as never reached only if each evening missed it. Aggregate has no start
        // value here, so it needs at least one evening.
        var missed = evenings.Select(evening => evening.Missed.AsEnumerable()).Aggregate(Enumerable.Intersect).ToList();
        Console.WriteLine($"Never reached: {string.Join(", ", missed)}");
        yield return new("taps", evenings.Sum(evening => evening.Taps), "");
        yield return new("times the game was closed", evenings.Sum(evening => evening.Closings), "");
        yield return new("times it was killed", evenings.Sum(evening => evening.Kills), "");
        yield return new("windows never reached", missed.Count, "", 0);
        // Subtracting from the planned count means that an evening without a record counts as a
        // fault too.
        yield return new("evenings that ended in a fault", count - evenings.Count(evening => evening.Fault == null), "", 0);
    }

    internal static Evening Play(int seed)
    {
        // Without PLAYER the seed picks: seed 2 gives "new", seed 7 "first", and seed 8 starts
        // over.
        using var monkey = new Monkey(seed, Environment.GetEnvironmentVariable("PLAYER") ?? Players[seed % Players.Length]) { Lucky = true };
        string[] windows = [.. AnyWindow.All.Select(kind => $"{kind}")];
        string? fault = null;
        // An evening goes on past 2500 taps for as long as the monkey is guided.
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

    internal sealed record Evening(int Taps, int Closings, int Kills, string[] Missed, Dictionary<string, int> Claims, string? Fault);
}
