namespace Benchmarks;

/// <summary>Whom the arena offers to the player of a career, how he fares against them, and how his credit grows.</summary>
public static class Duels
{
    const int Rounds = 2;
    /// <summary>Shares of his own power: about half of the rivals should be below the first, and nobody above the second.</summary>
    const double Even = 0.9, Strongest = 1.1;

    static readonly int[] Days = [6, 13, 20];

    /// <summary><c>SEEDS="4 5" ./bench duels</c> deals other cards.</summary>
    [Bench("duels", Long = true)]
    public static IEnumerable<Reading> Measure()
    {
        List<Fighter.Duel> duels = [];
        var credits = Days.ToDictionary(day => day, _ => new List<float>());
        foreach (int seed in Careers.Seeds)
        {
            using var career = new Career(seed);
            foreach (int day in Days)
            {
                career.PlayUntil(TimeSpan.FromDays(day));
                for (int round = 0; round < Rounds; round++) duels.AddRange(career.MeetRivals());
                credits[day].Add(ArenaModule.Instance.UserPvpStatus!.credit);
            }
        }

        var (weaker, others) = (duels.FindAll(duel => duel.Strength < Even), duels.FindAll(duel => duel.Strength >= Even));
        yield return new($"rivals below {Even} of his power", 100.0 * weaker.Count / duels.Count, "%");
        yield return new("won against them", Won(weaker), "%");
        yield return new("won against the others", Won(others), "%");
        yield return new("the strongest rival beside him", duels.Max(duel => duel.Strength), "", Strongest);
        foreach (var (day, sums) in credits) yield return new($"credit on day {day}", sums.Average(), "");

        static double Won(List<Fighter.Duel> some) => 100 * some.Average(duel => duel.Won ? 1 : 0);
    }
}
