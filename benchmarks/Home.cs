namespace Benchmarks;

/// <summary>Ten minutes at home with batteries running, in which the machine is tapped twice a second and every frame is drawn.</summary>
public static class Home
{
    const int Minutes = 10, FramesOfMinute = 3600, TapEvery = 30, Height = 960;
    /// <summary>By then every sound was heard and every stage of the machine seen.</summary>
    const int WarmMinutes = 2;

    [Bench("home")]
    public static IEnumerable<Reading> TenMinutes()
    {
        using var game = Game.Home("veteran");
        using var driver = new Driver(game, Height);
        var frames = new double[Minutes * FramesOfMinute];
        long warm = 0;
        var machine = GameController.Instance.GetMachine()!.Get<Machine>()!;
        for (int frame = -WarmMinutes * FramesOfMinute; frame < frames.Length; frame++)
        {
            if (frame == 0) warm = Held(game);
            double taken = driver.Once(frame % TapEvery == 0 ? machine.Harvest : () => { });
            if (frame >= 0) frames[frame] = taken;
        }
        Array.Sort(frames);

        yield return driver.Time("a frame with its drawing", frames[frames.Length / 2], 3);
        yield return driver.Time("the slowest in a hundred", frames[frames.Length * 99 / 100], 16);
        // Not the whole process: a driver that stands in for a card grows with each picture.
        yield return new("growth of the heap", (Held(game) - warm) / 1e6, "MB", 1);
    }

    /// <summary>Without what only a test keeps: the lists of all sounds and requests.</summary>
    static long Held(Game game)
    {
        game.Heard.Clear();
        game.Server.Heard.Clear();
        return GC.GetTotalMemory(forceFullCollection: true);
    }
}
