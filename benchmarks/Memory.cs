namespace Benchmarks;

/// <summary>All that the process holds at the home screen, with every figure of the cast drawn in a real window.</summary>
public static class Memory
{
    const int Height = 960, Pictures = 30;

    /// <summary>The pictures are on a card, or dropped by a driver that stands in for one.</summary>
    [Bench("memory")]
    public static IEnumerable<Reading> WithCard() => Measure("one map and the whole cast", standIn: true, budget: 400);

    /// <summary>A driver without a card keeps the pictures and a compiler in the process.</summary>
    [Bench("memory-driver")]
    public static IEnumerable<Reading> WithDriver() => Measure("the same with this machine's driver", standIn: false, budget: null);

    static IEnumerable<Reading> Measure(string name, bool standIn, double? budget)
    {
        using var game = Game.Home("veteran");
        using var driver = new Driver(game, Height, standIn);
        foreach (string figure in Art.Index.Figures.Where(figure => !figure.StartsWith("big/"))) Cast.Make(figure).Parent = game.Find("machineplace");
        Sheet[] sheets = [.. game.Find("machineplace").AllBelow<FigureView>().Select(view => view.Figure.Parts[0].Front.Sheet)];
        while (!sheets.All(sheet => sheet.Loaded)) driver.Once(() => { });
        for (int i = 0; i < Pictures; i++) driver.Once(() => { });
        yield return driver.Judged(new(name, Environment.WorkingSet / 1e6, "MB", budget));
    }
}
