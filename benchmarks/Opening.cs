using System.Diagnostics;
using System.Text.Json;

namespace Benchmarks;

/// <summary>What it costs to open a window: the slowest frame from its request to the end of its opening, the first time and usually.</summary>
public static class Opening
{
    public const string Argument = "--sitting";

    const string Fight = "fight", FirstTime = ", the first time";
    const int Times = 3, Listed = 4, Frames = 24;
    const double Budget = 16.6;
    /// <summary>Milliseconds that new letters and sheets may come late: about as long as a window takes to open.</summary>
    const double Lateness = 300;
    const FrameEnum Sample = FrameEnum.MailListFrame;

    [Bench("open")]
    public static IEnumerable<Reading> InEnglish() => Dearest(Twice("en"));

    /// <summary>In the language with the most letters, and the dearest to paint.</summary>
    [Bench("open-chinese")]
    public static IEnumerable<Reading> InChinese() => Dearest(Twice("zh"));

    /// <summary>The first fight of a sitting meets its enemies, effects and sounds for the first time.</summary>
    [Bench("open-fight")]
    public static IEnumerable<Reading> InAFight() => Twice(Fight);

    /// <summary>One sitting, in a process of its own: the fight, or all windows in a language.</summary>
    public static int Sit(string what)
    {
        Console.WriteLine(JsonSerializer.Serialize(what == Fight ? FirstFight() : Windows(what)));
        return 0;
    }

    internal static void Arrive(Game game, Driver driver)
    {
        var warmUp = WarmUp.Begin(game.Stage, draws: true);
        while (!LoginProcessModule.Instance.Finished) Paced(game, driver);
        Players.Become("veteran");
        while (!game.Arrived || !warmUp.Done) Paced(game, driver);
        driver.LongestWait = 0;
    }

    /// <summary>
    /// A process has only one first time, and the machine may hold up any of its frames. That only ever adds, so each figure is the better of two.
    /// </summary>
    static Reading[] Twice(string what) => [.. SitApart(what).Zip(SitApart(what), (one, other) => one.Value < other.Value ? one : other)];

    static Reading[] SitApart(string what)
    {
        ProcessStartInfo start = new("dotnet", [typeof(Opening).Assembly.Location, Argument, what]) { RedirectStandardOutput = true };
        using var sitter = Process.Start(start)!;
        string said = sitter.StandardOutput.ReadToEnd();
        sitter.WaitForExit();
        if (sitter.ExitCode != 0) throw new InvalidOperationException($"A sitting broke off. {said}");
        return JsonSerializer.Deserialize<Reading[]>(said.TrimEnd().Split('\n')[^1])!;
    }

    static IEnumerable<Reading> Dearest(Reading[] all) =>
        all.GroupBy(reading => (reading.Budget, First: reading.Name.EndsWith(FirstTime)))
            .SelectMany(alike => alike.OrderByDescending(reading => reading.Value).Take(Listed));

    static Reading[] FirstFight()
    {
        using var game = Game.Launch();
        using var driver = new Driver(game);
        Arrive(game, driver);
        ConfigInGame.AutoSpSkill = true;
        var world = GameController.Instance;
        double lineUp = Slowest(game, driver, () => game.Stage.Root.GetBelow<HomeUI>()!.FightBtn.Click(game.Stage.Pointer), Frames * 3);
        double start = Slowest(game, driver, () => game.Stage.Root.GetBelow<PreBattleFrame>()!.FightBtn.Click(game.Stage.Pointer), Frames);
        double fight = 0;
        while (world.roomFight!.Won == null) fight = Math.Max(fight, Paced(game, driver));
        return
        [
            driver.Time("the line-up", lineUp, Budget),
            // It saves the team, and builds the field, all fighters and the fight's window at once.
            driver.Time("the start", start, 2 * Budget),
            driver.Time("the slowest frame of the fight", fight, Budget),
            driver.Time("its result", Slowest(game, driver, null, Frames * 10), Budget),
            Late(driver),
        ];
    }

    static Reading[] Windows(string language)
    {
        using var game = Game.Launch(new Sitting(Language: language));
        using var driver = new Driver(game);
        KitScreens.Substitute<SampleSheet>(Sample);
        Arrive(game, driver);
        List<(string Name, FrameEnum Kind, object?[]? Arguments)> windows =
        [
            ("30 rewards", FrameEnum.GetItemsFrame, [ItemScreens.Rewards(30)]),
            .. AnyWindow.All.Select(kind => (kind == Sample ? "a sheet with 500 rows" : $"{kind}", kind, (object?[]?)null)),
        ];
        return
        [
            .. windows.Select(window =>
                driver.Time(window.Name + FirstTime, Slowest(game, driver, Prepare(window.Kind, window.Arguments), Frames), Budget)),
            Late(driver),
            .. windows.Select(window => driver.Time(window.Name, Usual(window.Kind, window.Arguments), Budget)),
        ];

        double Usual(FrameEnum kind, object?[]? own) => Enumerable.Range(0, Times)
            .Select(_ => Prepare(kind, own))
            .Select(open => Enumerable.Range(0, Frames).Max(frame => WithoutServer(game, driver, frame == 0 ? open : null)))
            .Order().ElementAt(Times / 2);

        Action Prepare(FrameEnum kind, object?[]? own)
        {
            var arguments = own ?? AnyWindow.Prepare(kind);
            ZovFrame.HideAllFrame();
            game.Run(1);
            // A player's last window is gone for more than a picture or two before he opens the next.
            for (int i = 0; i < 3; i++) driver.Once(() => { });
            return () => ZovFrame.ShowFrame(kind, arguments);
        }
    }

    static Reading Late(Driver driver) => driver.Time("the longest wait for a letter or a sheet", driver.LongestWait * Budget, Lateness);

    static double Slowest(Game game, Driver driver, Action? change, int frames) =>
        Enumerable.Range(0, frames).Max(frame => Paced(game, driver, frame == 0 ? change : null));

    /// <summary>At the pace of the real program, so that what is done on the side has as long as it has there.</summary>
    static double Paced(Game game, Driver driver, Action? change = null)
    {
        double taken = WithoutServer(game, driver, change);
        Thread.Sleep(TimeSpan.FromMilliseconds(Math.Max(0, Budget - taken)));
        return taken;
    }

    /// <summary>The real server has threads of its own; the stage's answers inside the frame.</summary>
    static double WithoutServer(Game game, Driver driver, Action? change)
    {
        game.Server.Working.Reset();
        return driver.Once(change ?? (() => { })) - game.Server.Working.Elapsed.TotalMilliseconds;
    }
}
