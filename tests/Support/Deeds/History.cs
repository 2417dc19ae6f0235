namespace Support;

/// <summary>What a player's evening on a bad line was like.</summary>
/// <param name="Seen">How often each deed was done.</param>
/// <param name="Fault">The shortest history that shows what was wrong.</param>
public sealed record Tale(Dictionary<string, int> Seen, string? Fault);

/// <summary>Mixed deeds on a line that is late, lost, doubled and refused, with closings and kills. The same seed tells the same tale.</summary>
public static class History
{
    /// <summary>A draw of ten heroes and a little more: who has no more might spend the price of a draw that is still to come.</summary>
    const int ThinPurse = 1000, FatPurse = 50_000;

    static readonly TimeSpan Absence = TimeSpan.FromMinutes(5);

    static readonly (string Text, Fault Fault)[] Mishaps =
    [
        ("never arrives", Faults.NoConnection),
        ("is never answered", Faults.NoAnswer),
        ("arrives twice", Faults.Twice),
        ("arrives 3 s late", Faults.Late(3)),
        ("arrives 12 s late", Faults.Late(12)),
        ("is answered with garbage", Faults.Garbage()),
        ("meets an error", Faults.Status(500)),
        ("is served and meets an error", (_, serve) => Task.FromResult(serve() with { Status = 500 })),
        ("is refused in silence", Faults.Result(0)),
        ("is refused", Faults.Result(-9)),
    ];

    static readonly string[] Paths = ["user/setmany", "user/setmany", "user/setmany", "user/card/draw", "user/mail_operate", "user/getall", "time"];

    /// <summary>Game and server do these together, so most can go wrong with them.</summary>
    static readonly (string Deed, string Path)[] Shared =
        [("a free hero", "user/card/draw"), ("a hero", "user/card/draw"), ("ten heroes", "user/card/draw"), ("a letter", "user/mail_operate")];

    /// <summary>The deeds that an evening is made of.</summary>
    public static string[] Names { get; } = [.. Deeds.All.Where(deed => !deed.Alone).Select(deed => deed.Name)];

    public static Tale Tell(int seed, int length)
    {
        var dice = new Random(seed);
        int diamonds = seed % 3 == 0 ? ThinPurse : FatPurse;
        List<Step> steps = [.. Enumerable.Range(0, length).Select(_ => Any(dice)), new("a new device", trial => trial.ChangeDevice())];
        var (seen, fault) = Play(steps, diamonds);
        if (fault == null) return new(seen, null);
        steps = Shorten(steps[..(fault.Step + 1)], diamonds, ref fault);
        return new(seen, string.Join('\n', [$"Seed {seed}, {diamonds} diamonds:", .. steps.Select((step, place) => $"{place + 1}. {step.Text}"), fault.What]));
    }

    static Step Any(Random dice)
    {
        return dice.Next(100) switch
        {
            < 52 => Deed(Pick(Names), twice: dice.Next(3) == 0, Pick([0f, 0.2f, 0.5f, 2f])),
            < 62 => Luckless(Pick(Shared), Pick(Mishaps), Pick([0f, 0.2f, 0.5f, 2f])),
            < 67 => Delay(Pick([0f, 0.25f, 1f, 4f])),
            < 79 => Mishap(Pick(Paths), Pick(Mishaps), twice: dice.Next(4) == 0),
            < 84 => new("the line is dead", trial => trial.Cut()),
            < 88 => new("5 s", trial => trial.Wait(5)),
            < 93 => new("a rest", trial => trial.Rest()),
            < 95 => new("closed", trial => trial.Close(deadLine: false, Absence)),
            < 97 => new("closed on a dead line", trial => trial.Close(deadLine: true, Absence)),
            _ => new("killed", trial => trial.Kill(Absence)),
        };

        T Pick<T>(T[] choices) => choices[dice.Next(choices.Length)];
    }

    static Step Deed(string name, bool twice, float pause) => new($"{name}{(twice ? ", pressed twice" : "")}; {pause} s", trial =>
    {
        trial.Press(name, twice ? 2 : 1);
        trial.Wait(pause);
    });

    static Step Luckless((string Deed, string Path) shared, (string Text, Fault Fault) mishap, float pause) =>
        new($"{shared.Deed}, whose {shared.Path} {mishap.Text}; {pause} s", trial =>
        {
            trial.Spoil(shared.Path, mishap.Fault, 1);
            trial.Press(shared.Deed, 1);
            trial.Wait(pause);
        });

    static Step Delay(float seconds) => new($"every answer takes {seconds} s", trial => trial.Slow(seconds));

    static Step Mishap(string path, (string Text, Fault Fault) mishap, bool twice) =>
        new($"the next {path} {mishap.Text}{(twice ? ", and one more" : "")}", trial => trial.Spoil(path, mishap.Fault, twice ? 2 : 1));

    static (Dictionary<string, int> Seen, Broken? Fault) Play(List<Step> steps, int diamonds)
    {
        using var trial = new Trial(diamonds);
        int place = 0;
        try
        {
            for (; place < steps.Count; place++)
            {
                steps[place].Do(trial);
                trial.Check();
            }
            return (trial.Seen, null);
        }
        catch (Exception error)
        {
            return (trial.Seen, new(place, Told(error)));
        }
    }

    /// <summary>Leaves out ever smaller parts, as long as something still breaks.</summary>
    static List<Step> Shorten(List<Step> steps, int diamonds, ref Broken fault)
    {
        for (int part = steps.Count / 2; part > 0; part /= 2)
            for (int from = steps.Count - part; from >= 0; from = Math.Min(from, steps.Count) - part)
            {
                List<Step> rest = [.. steps[..from], .. steps[(from + part)..]];
                if (Play(rest, diamonds).Fault is not { } still) continue;
                fault = still;
                steps = rest[..(still.Step + 1)];
            }
        return steps;
    }

    /// <summary>An error of the game's comes with the place in which it happened.</summary>
    static string Told(Exception error) =>
        error is InvalidOperationException ? error.Message : string.Join('\n', $"{error.GetBaseException()}".Split('\n').Take(5));

    sealed record Step(string Text, Action<Trial> Do);

    sealed record Broken(int Step, string What);
}
