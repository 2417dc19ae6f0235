namespace Benchmarks;

/// <summary>What it costs to open a window: its tree, its <c>Init</c>, and its first frame up to the driver.</summary>
public static class Opening
{
    const int Times = 21, Listed = 4;

    [Bench("open")]
    public static IEnumerable<Reading> Windows()
    {
        using var game = Game.Home("veteran");
        using var driver = new Driver(game);
        var windows = AnyWindow.Built.Select(kind => Measure($"{kind}", () => AnyWindow.Show(kind))).ToList();
        windows.Add(Measure("a sheet with 500 rows", () => KitScreens.ShowAs<SampleSheet>(FrameEnum.MailListFrame)));

        var slowest = windows.MaxBy(window => window.First);
        return
        [
            .. windows.OrderByDescending(window => window.Usual).Take(Listed).Select(window => driver.Time(window.Name, window.Usual, 16.6)),
            driver.Time($"slowest first opening, {slowest.Name}", slowest.First),
        ];

        (string Name, double First, double Usual) Measure(string name, Action open)
        {
            double[] times = [.. Enumerable.Range(0, Times).Select(_ => Once(open))];
            return (name, times[0], times.Order().ElementAt(Times / 2));
        }

        double Once(Action open)
        {
            ZovFrame.HideAllFrame();
            game.Run(1);
            return driver.Once(open);
        }
    }
}
