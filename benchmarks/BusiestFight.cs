namespace Benchmarks;

/// <summary>The busiest fight that a player can have: the four heroes who hit most often, at their best, in the arena against themselves.</summary>
public static class BusiestFight
{
    const int TopLevel = 180, Bouts = 5;

    [Bench("busiest")]
    public static IEnumerable<Reading> Measure()
    {
        using var game = Game.Home("level360");
        AudioModule.Instance.Audio = AudioModule.Instance.Music = false;
        ConfigInGame.AutoSpSkill = true;
        var team = CreatureData.All.Where(row => row.isHero).OrderByDescending(hero => HitsASecond(game, hero)).Take(GameController.Slots).ToArray();
        Console.WriteLine("The busiest are " + string.Join(", ", team.Select(hero => Path.GetFileName(hero.PrefabPath))));

        var frames = Play(game, team, () => Allocated(game));
        var quiet = frames.FindAll(frame => frame.Quiet);
        yield return new("seconds a fight", frames.Count * Clock.Frame / Bouts, "s");
        yield return new("frames without shot or hit", 100.0 * quiet.Count / frames.Count, "%");
        yield return new("those of them that allocate at all", 100 * quiet.Average(frame => frame.Bytes > 0 ? 1 : 0), "%");
        yield return new("the most in one without a chore", quiet.Where(frame => !frame.Chore).Max(frame => frame.Bytes), "bytes", 0);
        // Not the fight's doing: play time is booked every few seconds and uploaded once a minute, here with the server's own garbage.
        yield return new("the most in one that books or uploads play time", frames.Max(frame => frame.Chore ? frame.Bytes : 0), "bytes");
        yield return new("allocated in any frame, mean", frames.Average(frame => frame.Bytes), "bytes", 1024);

        using var driver = new Driver(game);
        ConfigInGame.DoubleSpeed = true;
        var times = Play(game, team, () => driver.Once(static () => { }));
        yield return driver.Time("a frame with its drawing at double speed, median", Part(times, 0.5), 3);
        yield return driver.Time("the slowest in a hundred", Part(times, 0.99), 16);
    }

    static double HitsASecond(Game game, CreatureData hero)
    {
        var field = Start(game, [hero, hero, hero, hero], seed: 0);
        game.RunUntil(() => field.Decided || field.RealTime > 20);
        double rate = BattleCountModule.Instance.hurtlist.Count / field.RealTime;
        game.Abandon();
        return rate;
    }

    static BattlefieldModule Start(Game game, CreatureData[] team, int seed)
    {
        var rivals = team.Select(hero => new UserPvpDefence { id = hero.ID, lv = TopLevel, star = hero.MaxStar }).ToList();
        var fight = FightBuild.ArenaFs(rivals);
        fight.herobuildlist = [.. fight.enimybuildlist[0]];
        game.StartFight(fight, seed);
        return BattlefieldModule.Instance;
    }

    /// <summary>What each frame of several fights measured. The first fight only warms up.</summary>
    static List<T> Play<T>(Game game, CreatureData[] team, Func<T> frame)
    {
        List<T> measured = [];
        for (int bout = 0; bout <= Bouts; bout++)
        {
            if (bout == 1) measured.Clear();
            var field = Start(game, team, seed: bout);
            // The last fight's map goes in the first frame, and its board fades for a moment.
            game.Run(0.25f);
            while (!field.Decided && field.RealTime < 60) measured.Add(frame());
            game.Abandon();
        }
        return measured;
    }

    static (double Bytes, bool Quiet, bool Chore) Allocated(Game game)
    {
        var before = Doings();
        float played = PlayTime();
        bool uploading = ServerModule.Instance.Busy;
        var paused = GC.GetTotalPauseDuration();
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        game.Frame();
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        // A collector that stops the thread books the rest of its block of 8 KB as used, so such a frame tells nothing.
        bool undisturbed = GC.GetTotalPauseDuration() == paused;
        return (bytes, undisturbed && Doings() == before, uploading || PlayTime() != played);

        float PlayTime() => game.Stage.Preferences.GetFloat(TimeModule.LocalTime);
    }

    /// <summary>Changes with every hit, every skill that is used, every volley that is launched, and every bullet that comes or goes.</summary>
    static (int Hits, float Energy, int Volleys, int Things) Doings() => (
        BattleCountModule.Instance.hurtlist.Count,
        BattlefieldModule.Instance.creatures.Sum(creature => creature.SkillRuntimeDataList.Sum(skill => skill.curEnergy)),
        Mark(BattlefieldModule.Instance.creatures.Select(creature => creature.creature?.launcher.routine)),
        Mark(GameController.Instance.UnitsLayer.Children));

    static int Mark(IEnumerable<object?> things) => things.Aggregate(0, HashCode.Combine);

    static double Part(List<double> values, double share) => values.Order().ElementAt((int)(values.Count * share));
}
