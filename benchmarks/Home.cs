using SkiaSharp;

namespace Benchmarks;

/// <summary>
/// Ten minutes at home, every frame drawn: bursts of taps, one battery after another, harvests, and their saves with the server's work inside the frame.
/// </summary>
public static class Home
{
    const int Second = 60, Minute = 60 * Second, Stay = 10 * Minute, Height = 960;
    /// <summary>By then every stage was seen and the first box has opened its windows: what is made once is no leak.</summary>
    const int Warming = 5 * Minute;

    [Bench("home")]
    public static IEnumerable<Reading> TenMinutes() => [.. Memory(), .. Time()];

    /// <summary>Drawn to no driver, as the one that stands in for a card grows with each picture.</summary>
    static Reading[] Memory()
    {
        using var game = Game.Home();
        using var canvas = new SKNoDrawCanvas((int)game.Stage.Size.X, (int)game.Stage.Size.Y);
        var player = new Player(game);
        var bytes = new double[Stay];
        for (int frame = 0; frame < Warming; frame++) Frame();
        var before = Held();
        var requests = player.Requests;
        var batteries = DataModule.Battery;
        for (int frame = 0; frame < Stay; frame++) bytes[frame] = Frame();
        var after = Held();

        Array.Sort(bytes);
        return
        [
            new("requests in ten minutes", player.Requests - requests, ""),
            new("batteries", batteries - DataModule.Battery, ""),
            new("allocated in a frame, median", bytes[Stay / 2], "bytes", 0),
            new("mean, with taps and saves", bytes.Average(), "bytes"),
            new("managed memory", after.Managed, "MB"),
            new("its growth", after.Managed - before.Managed, "MB", 1),
            new("memory of the process", after.Process, "MB"),
            new("its growth", after.Process - before.Process, "MB", 20),
        ];

        long Frame()
        {
            long allocated = GC.GetAllocatedBytesForCurrentThread();
            player.Act();
            game.Frame();
            game.Stage.Draw(canvas);
            return GC.GetAllocatedBytesForCurrentThread() - allocated;
        }
    }

    static Reading[] Time()
    {
        using var game = Game.Home();
        using var driver = new Driver(game, Height);
        var act = (Action)new Player(game).Act;
        var milliseconds = new double[Stay];
        for (int frame = 0; frame < 20 * Second; frame++) driver.Once(act);
        var used = Environment.CpuUsage.TotalTime;
        for (int frame = 0; frame < Stay; frame++) milliseconds[frame] = driver.Once(act);
        used = Environment.CpuUsage.TotalTime - used;

        Array.Sort(milliseconds);
        return
        [
            driver.Time("a frame with its drawing, median", milliseconds[Stay / 2], 3),
            driver.Time("the slowest in a hundred", milliseconds[Stay * 99 / 100], 16),
            driver.Time("processor time a frame, all threads", used.TotalMilliseconds / Stay, 3),
        ];
    }

    static (double Managed, double Process) Held()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        return (GC.GetTotalMemory(forceFullCollection: true) / 1e6, Environment.WorkingSet / 1e6);
    }

    /// <summary>Taps for four seconds in fifteen, which leaves time for the save: the machine, or the key of a harvest's window.</summary>
    sealed class Player
    {
        const int BurstEvery = 15 * Second, BurstLasts = 4 * Second, TapEvery = 10;

        readonly Game game;
        int frame;

        public Player(Game game)
        {
            this.game = game;
            Some.Change(() => DataModule.Battery = 20);
        }

        public int Requests { get; private set; }

        static Button Wanted =>
            (ZovFrameManager.Instance!.GetFrame(FrameEnum.GetItemsFrame) as GetItemsFrame)?.close
            ?? (ZovFrameManager.Instance.GetFrame(FrameEnum.OfflineHarvestFrame) as OfflineHarvestFrame)?.getbtn
            ?? GameController.Instance.GetMachine()!.Get<Machine>()!.button;

        public void Act()
        {
            // What is noted for tests to look at is not the game's memory.
            Requests += game.Server.Heard.Count;
            game.Server.Heard.Clear();
            game.Heard.Clear();

            int beat = frame++ % BurstEvery;
            if (beat >= BurstLasts) return;
            if (beat % TapEvery == 0) game.Stage.Pointer.Press(game.Middle(Wanted.Node));
            else if (beat % TapEvery == TapEvery / 2) game.Stage.Pointer.Release(game.Stage.Pointer.Position);
        }
    }
}
