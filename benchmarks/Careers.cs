using System.Diagnostics;
using System.Text.Json;
using static ZovGame.ConfigInGame;

namespace Benchmarks;

/// <summary>Three careers from an empty folder to the last level, each in a process of its own, beside the pace that was planned.</summary>
public static class Careers
{
    public const string Argument = "--career";

    const int Seeds = 3, MostDays = 200, Tolerance = 15, FifthMonth = 135, FirstLevels = 10;

    /// <summary>Levels, heroes and diamonds as the economy's own model has them; a target is what the real game has to keep.</summary>
    static readonly Mark[] Marks =
    [
        new("10 min", 1 / 6.0, 10, 11, 2.5, 70),
        new("30 min", 0.5, 28, 17, 2.5, 310),
        new("1 hour", 1, 42, 24, 3.3, 1_320, Target: 35),
        new("10 hours", 10, 46, 27, 3.3, 1_380),
        new("1 day", 24, 63, 41, 3.5, 1_880, Target: 60),
        new("3 days", 72, 89, 57, 3.7, 2_870),
        new("1 week", 168, 126, 75, 4.6, 5_400, Target: 125),
        new("2 weeks", 336, 164, 95, 4.9, 8_200),
        new("1 month", 720, 218, 121, 5.5, 14_900, Target: 220),
        new("2 months", 1440, 279, 146, 6.4, 26_300),
        new("3 months", 2160, 332, 165, 7.5, 38_500),
        new("5 months", 3600, 358, 184, 8.6, 60_300),
    ];

    [Bench("career", Long = true)]
    public static IEnumerable<Reading> Measure()
    {
        var lives = Task.WhenAll(Enumerable.Range(1, Seeds).Select(PlayApart)).Result;
        PrintPace(lives);
        foreach (var mark in Marks.Where(mark => mark.Target > 0))
            yield return new($"after {mark.Name}, furthest from level {mark.Target}",
                lives.Max(life => Off(life.At(mark).Level, mark.Target)), "%", Tolerance);
        yield return new("careers that never reached the last level", lives.Count(life => !life.Finished), "", 0);
        yield return new("days to the last level, fastest", lives.Min(life => life.Days), "days");
        yield return new("days to the last level, slowest", lives.Max(life => life.Days), "days");
        yield return new($"furthest from {FifthMonth} days", lives.Max(life => Off(life.Days, FifthMonth)), "%", Tolerance);
        var walled = lives.MaxBy(life => life.WallDays)!;
        yield return new($"longest wall, at level {walled.WallLevel}", walled.WallDays, "days", 7);

        var won = lives.SelectMany(life => life.Bouts).Where(bout => bout is { Type: TaskType.Task_Main, Won: true, Level: > FirstLevels }).ToList();
        foreach (var reading in Lengths("ordinary fights", won.Where(bout => !bout.Boss), 15, 40)) yield return reading;
        foreach (var reading in Lengths("bosses", won.Where(bout => bout.Boss), 30, 50)) yield return reading;
        yield return new("fights in a career", lives.Average(life => life.Bouts.Count), "");
        yield return new("error lines and balances below 0", lives.Sum(life => life.Errors), "", 0);
        yield return new("processor time of a career", lives.Average(life => life.Worked), "s");
    }

    /// <summary>Plays one career and prints its record.</summary>
    public static int Play(int seed, double days)
    {
        using var career = new Career(seed);
        career.PlayUntil(TimeSpan.FromDays(days));
        foreach (string line in career.Errors.Distinct().Take(5)) Console.Error.WriteLine($"Seed {seed}: {line}");
        Console.WriteLine(JsonSerializer.Serialize(new Life(career.Diary, career.Bouts, career.Finished, career.Age.TotalDays,
            career.LongestWall.Level, career.LongestWall.Lasted.TotalDays, career.Errors.Count, Environment.CpuUsage.TotalTime.TotalSeconds)));
        return 0;
    }

    static async Task<Life> PlayApart(int seed)
    {
        string[] arguments = [typeof(Careers).Assembly.Location, Argument, $"{seed}", $"{MostDays}"];
        using var player = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
        string record = await player.StandardOutput.ReadToEndAsync();
        await player.WaitForExitAsync();
        return player.ExitCode == 0 ? JsonSerializer.Deserialize<Life>(record)! : throw new InvalidOperationException($"Career {seed} broke off.");
    }

    static void PrintPace(Life[] lives)
    {
        Console.WriteLine($"{"after",-10}{"main level (model)",24}{"hero level",14}{"star",14}{"diamonds",18}");
        foreach (var mark in Marks)
        {
            var notes = Array.ConvertAll(lives, life => life.At(mark));
            Console.WriteLine($"{mark.Name,-10}{$"{string.Join(' ', notes.Select(note => note.Level))} ({mark.Level})",24}"
                + $"{$"{notes.Average(note => note.HeroLevel):0} ({mark.HeroLevel})",14}"
                + $"{$"{notes.Average(note => note.Star):0.0} ({mark.Star:0.0})",14}"
                + $"{$"{notes.Average(note => note.Diamonds):0} ({mark.Diamonds})",18}");
        }
    }

    static IEnumerable<Reading> Lengths(string name, IEnumerable<Fighter.Bout> bouts, int least, int most)
    {
        var seconds = bouts.Select(bout => bout.Seconds).Order().ToArray();
        float median = seconds[seconds.Length / 2];
        yield return new($"{name} won, median", median, "s");
        yield return new($"{name} won within {least} to {most} s",
            100.0 * seconds.Count(time => time >= least && time <= most) / seconds.Length, "%");
        yield return new($"{name} won, median outside that by", Math.Abs(median - Math.Clamp(median, least, most)), "s", 0);
    }

    static double Off(double value, double target) => 100 * Math.Abs(value / target - 1);

    sealed record Mark(string Name, double Hours, int Level, int HeroLevel, double Star, int Diamonds, int Target = 0);

    sealed record Life(List<Career.Standing> Diary, IReadOnlyList<Fighter.Bout> Bouts, bool Finished, double Days,
        int WallLevel, double WallDays, int Errors, double Worked)
    {
        public Career.Standing At(Mark mark) => Diary.Last(note => note.Age.TotalHours <= mark.Hours);
    }
}
