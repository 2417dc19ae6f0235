namespace Benchmarks;

// Heroes of one rarity against each other: random teams fight at the edge of winning, and a fit tells what each member added.
public static partial class Levels
{
    const int Duels = 9000, FirstCompared = 27, ComparedApart = 9, Rounds = 2000;
    const float Step = 1.04f;

    static readonly string[] Rarities = ["rare", "epic", "legendary"];

    /// <summary>A hero's strength is the factor on all stats with which an average hero would do as much for his team.</summary>
    [Bench("heroes", Long = true)]
    public static IEnumerable<Reading> CompareHeroes()
    {
        using var road = new Road();
        var heroes = CreatureData.All.Where(row => row.isHero).ToList();
        var steps = Plan.Read().Skip(FirstCompared).Where((_, index) => index % ComparedApart == 0)
            .Select(step => step with { HeroLevel = MathF.Round(step.HeroLevel), Star = MathF.Round(step.Star) }).ToArray();
        int gear = heroes.Count + steps.Length;
        float[] dials = [.. steps.Select(_ => 1f)];
        List<Trial> trials = [];
        for (int duel = 0; duel < Duels; duel++)
        {
            int at = duel % steps.Length;
            int[] team = road.AnyTeam();
            bool won = road.Fight(steps[at] with { Gear = steps[at].Gear * dials[at] }, team, doubleSpeed: true).Won;
            trials.Add(new([.. team.Select(id => (heroes.FindIndex(row => row.ID == id), 1.0)),
                (heroes.Count + at, 1), (gear, Math.Log(dials[at]))], won));
            // Each level is held where half of the teams win: a certain outcome would tell nothing.
            dials[at] *= won ? 1 / Step : Step;
        }

        double[] weights = Fit(trials, gear + 1);
        double average = weights.Take(heroes.Count).Average();
        var strengths = heroes.Select((row, index) => (Row: row, Value: Math.Exp(GameController.Slots * (weights[index] - average) / weights[gear])));
        foreach (var rarity in strengths.OrderByDescending(hero => hero.Value).GroupBy(hero => (int)hero.Row.Rare).OrderBy(group => group.Key))
        {
            Console.WriteLine($"{Rarities[rarity.Key]}: "
                + string.Join(", ", rarity.Select(hero => $"{Path.GetFileName(hero.Row.PrefabPath)} {hero.Value:0.00}")));
            yield return new($"strongest {Rarities[rarity.Key]} hero above the weakest",
                100 * (rarity.First().Value / rarity.Last().Value - 1), "%", 10);
        }
        // The error of a log-odds at even chances is 2 over the root of the count.
        yield return new("chance alone moves one hero by about",
            100 * GameController.Slots * 2 / Math.Sqrt(Duels * GameController.Slots / heroes.Count) / weights[gear], "%");
        yield return new("error lines", road.Errors, "", 0);
    }

    /// <summary>Logistic regression, one weight at a time.</summary>
    static double[] Fit(List<Trial> trials, int count)
    {
        var weights = new double[count];
        var odds = new double[trials.Count];
        var uses = trials.SelectMany((trial, index) => trial.Terms.Select(term => (term.Weight, Trial: index, term.Value)))
            .ToLookup(use => use.Weight);
        for (int round = 0; round < Rounds; round++)
            foreach (var weight in uses)
            {
                double slope = 0, bend = 0;
                foreach (var (_, trial, value) in weight)
                {
                    double chance = 1 / (1 + Math.Exp(-odds[trial]));
                    slope += value * ((trials[trial].Won ? 1 : 0) - chance);
                    bend += value * value / 4;
                }
                weights[weight.Key] += slope / bend;
                foreach (var (_, trial, value) in weight) odds[trial] += value * slope / bend;
            }
        return weights;
    }

    sealed record Trial((int Weight, double Value)[] Terms, bool Won);
}
