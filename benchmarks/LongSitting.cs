using System.Runtime.InteropServices;

namespace Benchmarks;

/// <summary>The monkey plays for hours in a real window, without closing the game. What memory gains after the first hour is a leak.</summary>
public static class LongSitting
{
    const int Height = 320, FramesAPicture = 60;

    /// <summary><c>HOURS=8 SEED=2 ./bench two-hours</c> sits longer, and another evening.</summary>
    [Bench("two-hours", Long = true)]
    public static IEnumerable<Reading> Measure()
    {
        using var monkey = new Monkey(Crew.Variable("SEED", 1), "veteran") { Closes = false, Lucky = true };
        var stage = monkey.Game.Stage;
        // The driver that stands in for a card loses some kilobytes with every picture, even of a screen that stands still.
        using var driver = new Driver(monkey.Game, Height, standIn: false);
        // No speaker could keep up with this clock.
        stage.Speaker.Connected = false;
        double bare = Heap();
        FillCaches(stage.Assets);
        yield return new("tables, templates, motions and sounds, once all are read", Heap() - bare, "MB");
        stage.Post(DrawNowAndThen);

        List<(double Heap, double Native)> looks = [];
        int hours = Crew.Variable("HOURS", 2);
        for (int minutes = 30; minutes <= hours * 60; minutes += 30)
        {
            // Pools and pictures swing with the last fight, so the least of three looks counts.
            var three = Array.ConvertAll([minutes - 20, minutes - 10, minutes], LookAtHome);
            looks.Add((three.Min(look => look.Heap), three.Min(look => look.Native)));
            yield return new($"heap after {minutes} minutes and {monkey.Taps} taps", looks[^1].Heap, "MB");
            yield return new("  native: pictures, letters, database, driver", looks[^1].Native, "MB");
        }
        // Two looks differ by up to half a megabyte of heap, and by some large pictures, when nothing grows.
        yield return new("the heap gains in each hour after the first", (looks[^1].Heap - looks[1].Heap) / (hours - 1), "MB", 1);
        yield return driver.Judged(new("native memory gains", (looks[^1].Native - looks[1].Native) / (hours - 1), "MB", 30));

        void DrawNowAndThen()
        {
            if (stage.Clock.Frames % FramesAPicture == 0) driver.Draw();
            stage.Post(DrawNowAndThen);
        }

        (double Heap, double Native) LookAtHome(int minute)
        {
            while (stage.Clock.Frames * Clock.Frame < minute * 60) monkey.Move();
            monkey.GoHome();
            // How many idle bullets there are tells only of the last two fights.
            BulletPool.Instance.Clear();
            // A change of language has thrown some of it away.
            FillCaches(stage.Assets);
            return (Heap(), Native());
        }
    }

    static double Heap() => GC.GetTotalMemory(forceFullCollection: true) / 1e6;

    /// <summary>What is in use, where the system tells it: the process also holds on to pages that were freed.</summary>
    static double Native()
    {
        GC.WaitForPendingFinalizers();
        if (!OperatingSystem.IsLinux()) return (Environment.WorkingSet - GC.GetGCMemoryInfo().TotalCommittedBytes) / 1e6;
        var blocks = mallinfo2();
        return (blocks.Mapped + blocks.InUse) / 1e6;
    }

    /// <summary>These are read when first needed and then kept. There are only so many, but an evening takes many hours to meet them all.</summary>
    static void FillCaches(Assets assets)
    {
        foreach (var table in Schema.Tables) Schema.Load(table);
        foreach (string path in assets.Paths) assets.Peek<object>(path);
        foreach (var template in assets.Templates) template.Make().DestroyNow();
        foreach (var row in SoundData.All) assets.Peek<Sound>(row.sound);
    }

    [DllImport("libc")]
    static extern Blocks mallinfo2();

    [StructLayout(LayoutKind.Explicit, Size = 80)]
    struct Blocks
    {
        [FieldOffset(32)] public long Mapped;
        [FieldOffset(56)] public long InUse;
    }
}
