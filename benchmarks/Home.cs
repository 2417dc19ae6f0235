namespace Benchmarks;

/// <summary>Ten minutes at home, every frame drawn: bursts of taps, one battery after another, and the saves of both, with the server's work inside the frame.</summary>
public static class Home
{
    const int Second = 60, Minute = 60 * Second, Minutes = 10, WarmingMinutes = 2, Batteries = 20;
    /// <summary>In frames. The rest after a burst is long enough for its save.</summary>
    const int BurstEvery = 15 * Second, BurstLasts = 4 * Second, TapEvery = 10;

    [Bench("home")]
    public static IEnumerable<Reading> Measure()
    {
        using var game = Game.Home();
        using var driver = new Driver(game);
        var machine = game.Middle(GameController.Instance.GetMachine()!.Get<Machine>()!.button.Node);
        Some.Change(() => DataModule.Battery = Batteries);
        var (milliseconds, bytes) = (new double[Minutes * Minute], new double[Minutes * Minute]);
        int frame = 0, requests = 0;
        Action hand = Hand;

        // Code is compiled, pools fill and glyphs are drawn for the first time; none of that is a leak.
        Stay(WarmingMinutes);
        var (before, purse, stock) = (Memory(), DataModule.Gold, DataModule.Battery);
        requests = 0;
        Stay(Minutes);
        var after = Memory();

        Array.Sort(milliseconds);
        Array.Sort(bytes);
        return
        [
            driver.Time("a frame with drawing up to the driver, median", milliseconds[milliseconds.Length / 2], 3),
            driver.Time("mean", milliseconds.Average(), 3),
            driver.Time("99 of 100 frames stay under", milliseconds[milliseconds.Length * 99 / 100], 1000.0 / Second),
            driver.Garbage("allocated in a frame, median", (long)bytes[bytes.Length / 2]),
            new("mean, with taps and saves", bytes.Average(), "bytes"),
            new("managed memory", after.Managed, "MB"),
            new("grown in ten minutes", after.Managed - before.Managed, "MB", 1),
            new("memory of the process", after.Process, "MB"),
            new("grown in ten minutes", after.Process - before.Process, "MB", 20),
            new("meanwhile: requests", requests, ""),
            new("batteries", stock - DataModule.Battery, ""),
            new("gold", (double)(DataModule.Gold - purse), ""),
        ];

        void Stay(int minutes)
        {
            for (frame = 0; frame < minutes * Minute; frame++)
            {
                long allocated = GC.GetAllocatedBytesForCurrentThread();
                milliseconds[frame] = driver.Once(hand);
                bytes[frame] = GC.GetAllocatedBytesForCurrentThread() - allocated;
                // What is noted for tests to look at is not the game's memory.
                requests += game.Server.Heard.Count;
                game.Server.Heard.Clear();
                game.Heard.Clear();
            }
        }

        void Hand()
        {
            if (frame % BurstEvery >= BurstLasts) return;
            if (frame % TapEvery == 0) game.Stage.Pointer.Press(machine);
            else if (frame % TapEvery == TapEvery / 2) game.Stage.Pointer.Release(machine);
        }
    }

    static (double Managed, double Process) Memory() => (GC.GetTotalMemory(forceFullCollection: true) / 1e6, Environment.WorkingSet / 1e6);
}
