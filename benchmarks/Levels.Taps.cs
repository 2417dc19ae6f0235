namespace Benchmarks;

// What it is worth to tap the heroes' cards.
public static partial class Levels
{
    /// <summary>The same fights three times. Tapping without a pause should win no more than tapping the cards that are ready.</summary>
    [Bench("taps", Long = true)]
    public static IEnumerable<Reading> CompareTaps()
    {
        double alone = Play(taps: null);
        double ready = Play(special => special.curEnergy >= special.NeedEnergy);
        double always = Play(_ => true);
        yield return new("won when specials go by themselves", alone, "%");
        yield return new("when every ready card is tapped", ready, "%");
        yield return new("when all cards are tapped all the time", always, "%");
        yield return new("  more than with ready cards", always - ready, "%", 2);
    }

    static double Play(Func<SkillRuntimeData, bool>? taps)
    {
        using var road = new Road();
        return Share([.. Plan.Read().Select(step => road.Fight(step, road.Team(step), taps: taps))]);
    }
}
