namespace Benchmarks;

/// <summary>What it costs to open a window: the slowest frame from its request to the end of its opening, the first time and usually.</summary>
public static class Opening
{
    const int Times = 7, Listed = 4, Frames = 24;
    const double Budget = 16.6;
    const FrameEnum Sample = FrameEnum.MailListFrame;

    [Bench("open")]
    public static IEnumerable<Reading> Windows()
    {
        using var game = Game.Launch();
        using var driver = new Driver(game);
        KitScreens.Substitute<SampleSheet>(Sample);
        Arrive(game, driver);
        List<(string Name, FrameEnum Kind, object?[]? Arguments)> windows =
        [
            ("30 rewards", FrameEnum.GetItemsFrame, [ItemScreens.Rewards(30)]),
            .. AnyWindow.All.Select(kind => (kind == Sample ? "a sheet with 500 rows" : $"{kind}", kind, (object?[]?)null)),
        ];
        List<(string Name, double Time)> first = [.. windows.Select(window => ($"{window.Name}, the first time", Once(window.Kind, window.Arguments)))];
        List<(string Name, double Time)> usual = [.. windows.Select(window =>
            (window.Name, Enumerable.Range(0, Times).Select(_ => Once(window.Kind, window.Arguments)).Order().ElementAt(Times / 2)))];
        return [.. Slowest(first), .. Slowest(usual)];

        IEnumerable<Reading> Slowest(List<(string Name, double Time)> times) =>
            times.OrderByDescending(window => window.Time).Take(Listed).Select(window => driver.Time(window.Name, window.Time, Budget));

        double Once(FrameEnum kind, object?[]? own)
        {
            var arguments = own ?? AnyWindow.Prepare(kind);
            Action open = () => ZovFrame.ShowFrame(kind, arguments);
            ZovFrame.HideAllFrame();
            game.Run(1);
            return Enumerable.Range(0, Frames).Max(frame => WithoutServer(frame == 0 ? open : () => { }));
        }

        double WithoutServer(Action change)
        {
            game.Server.Working.Reset();
            return driver.Once(change) - game.Server.Working.Elapsed.TotalMilliseconds;
        }
    }

    /// <summary>At the pace of the real program, so that what is done on the side has as long as it has there.</summary>
    internal static void Arrive(Game game, Driver driver)
    {
        var warmUp = WarmUp.Begin(game.Stage, draws: true);
        Pace(() => LoginProcessModule.Instance.Finished);
        Players.Become("veteran");
        Pace(() => game.Arrived && warmUp.Done);

        void Pace(Func<bool> done)
        {
            do Thread.Sleep(TimeSpan.FromMilliseconds(Math.Max(0, Budget - driver.Once(() => { }))));
            while (!done());
        }
    }
}
