namespace Benchmarks;

/// <summary>The long search for a deed that is paid twice, bought twice, lost or made from nothing.</summary>
public static class Histories
{
    public const string Argument = "--deeds";

    const int Steps = 60, DeedsAnEvening = 18;

    /// <summary><c>DEEDS=5000 SEED=7 CORES=2 ./bench deeds</c>. A fault is printed with the shortest history that shows it.</summary>
    [Bench("deeds", Long = true)]
    public static IEnumerable<Reading> Deeds()
    {
        int evenings = (Crew.Variable("DEEDS", 100_000) + DeedsAnEvening - 1) / DeedsAnEvening;
        var tales = Crew.Play<Tale>(Argument, Crew.Variable("SEED", 1), evenings, (seed, tale, all) =>
        {
            if (tale.Fault != null) Console.WriteLine(tale.Fault);
            Console.Error.WriteLine($"seed {seed}: {all.Sum(told => told.Seen.Values.Sum())} deeds");
        });

        var seen = tales.SelectMany(tale => tale.Seen).GroupBy(deed => deed.Key, deed => deed.Value)
            .ToDictionary(deed => deed.Key, deed => deed.Sum());
        Console.WriteLine($"Done: {string.Join(", ", seen.OrderBy(deed => deed.Value).Select(deed => $"{deed.Key} {deed.Value}"))}");
        yield return new("deeds", seen.Values.Sum(), "");
        yield return new("kinds of deeds never done", History.Names.Except(seen.Keys).Count(), "", 0);
        yield return new("evenings that ended in a fault", tales.Count(tale => tale.Fault != null), "", 0);
    }

    public static Tale Play(int seed) => History.Tell(seed, Steps);
}
