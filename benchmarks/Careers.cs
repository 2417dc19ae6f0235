/*
 * Lets a simulated player live whole careers and holds their pace, fights and evenings against
 * fixed limits. Measure has PlayAll start one process for each seed, first without plays and then
 * with them; in that process Play runs the career and prints a Life as JSON, which PlayApart reads
 * back. From these lives come two kinds of output: tables on the console, and the readings that
 * are returned with their budgets. Month gathers the same thirty days of all lives, while Life
 * answers questions about a single one.
 */
using System.Diagnostics;
using System.Text.Json;
using static ZovGame.ConfigInGame;

namespace Benchmarks;

/// <summary>
/// Careers from an empty folder to the last boss, each in a process of its own, beside the pace that was planned.
/// Each is lived twice: by a player who never watches a play, and by one who takes every offer of one.
/// <c>SEEDS="7 8 9" ./bench career</c> deals other cards; <c>PLAYS="OfflineDouble Machine"</c> shows what only these plays are worth.
/// </summary>
public static class Careers
{
    /// <summary>
    /// Comes first among the arguments of a player's process; seed, days and the names of the plays
    /// follow in that order.
    /// </summary>
    public const string Argument = "--career";

    /// <summary>
    /// Tolerance is in percent of the target, as Off gives it. FirstLevels keeps the main fights up
    /// to level 10 out of the judged lengths.
    /// </summary>
    const int AtOnce = 3, MostDays = 200, Tolerance = 15, FifthMonth = 135, FirstLevels = 10;
    /// <summary>The share of fights that may be too short or too long: a band with a large surplus is quick, and two healers are slow.</summary>
    const int Strays = 20;
    /// <summary>What makes a month worth playing: a level on nine days of ten, one fight of three won, five upgrades an evening.</summary>
    const int EmptyDays = 10, Defeats = 67, Upgrades = 5;
    const int DaysOfMonth = 30;
    /// <summary>Plays are worth their time, but the road stays long enough for all that it shows.</summary>
    const int DaysWithPlays = 55;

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
        new("1 month", 720, 218, 136, 5.5, 14_900, Target: 220),
        new("2 months", 1440, 279, 205, 6.4, 26_300),
        new("3 months", 2160, 332, 270, 7.5, 38_500),
        new("5 months", 3600, 358, 360, 8.6, 60_300),
    ];

    /// <summary>What Crown of the Day pays a day in the model, in hours of the machine at the end of the span.</summary>
    static readonly (int FromDay, int ToDay, double Hours)[] Crowns = [(1, 7, 1.6), (7, 30, 1.6), (30, 60, 2.7), (60, MostDays, 3.2)];

    /// <summary>
    /// Takes spaces and commas alike, so "7, 8" gives two seeds. Anything that isn't a whole number
    /// throws.
    /// </summary>
    public static IEnumerable<int> Seeds => (Environment.GetEnvironmentVariable("SEEDS") ?? "1 2 3")
        .Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(int.Parse);

    [Bench("career", Long = true)]
    public static IEnumerable<Reading> Measure()
    {
        // Without the variable the second set watches every kind of play there is. The first set
        // gets an empty text and so watches none.
        string plays = Environment.GetEnvironmentVariable("PLAYS") ?? string.Join(' ', Enum.GetNames<AdReason>());
        // The second set starts only when the first has ended, so no more than AtOnce processes
        // run together.
        Life[] lives = PlayAll(""), watchers = PlayAll(plays);
        PrintPace(lives, watchers);
        // Each set has its own number of months, because MonthsOf goes by the shortest life in it.
        Month[] months = MonthsOf(lives), withPlays = MonthsOf(watchers);
        PrintMonths("", months);
        PrintMonths("with plays", withPlays);
        // Only the lives without plays are judged by the length of their fights and by the side
        // modes.
        Fighter.Bout[] bouts = [.. lives.SelectMany(life => life.Bouts)];
        var won = Array.FindAll(bouts, bout => bout is { Type: TaskType.Task_Main, Won: true, Level: > FirstLevels });
        return
        [
            .. Pace(lives),
            .. WithPlays(watchers),
            .. Evenings("", months),
            .. Evenings("with plays, ", withPlays),
            .. Lengths("ordinary fights", won.Where(bout => !bout.Boss), 15, 40),
            // A career has only thirteen: one chance more or less must not decide.
            .. Lengths("bosses", won.Where(bout => bout.Boss), 30, 50, slack: 5),
            .. SideModes(lives, bouts),
            new("fights in a career", lives.Average(life => life.Bouts.Count), ""),
            new("error lines and balances below 0", lives.Concat(watchers).Sum(life => life.Errors), "", 0),
            new("processor time of a career", lives.Concat(watchers).Average(life => life.Worked), "s"),
        ];
    }

    /// <summary>Plays one career and prints its record.</summary>
    /// <param name="plays">The names of those that he watches.</param>
    public static int Play(int seed, double days, string plays)
    {
        // An empty text splits into nothing, which makes a player who watches no plays.
        using var career = new Career(seed, [.. plays.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Enum.Parse<AdReason>)]);
        career.PlayUntil(TimeSpan.FromDays(days));
        // Read before the encore, so that nothing played there can lengthen the days until the
        // last boss fell.
        double lasted = career.Age.TotalDays;
        if (career.Finished) career.PlayEncore();
        // Errors go to the error stream because the parent parses all of standard output as one
        // record. Five different lines at most are shown, but the record counts them all.
        foreach (string line in career.Errors.Distinct().Take(5)) Console.Error.WriteLine($"Seed {seed}: {line}");
        Console.WriteLine(JsonSerializer.Serialize(new Life(
            career.Diary, career.Bouts, career.Evenings, [.. career.TasksNeverDone], career.Finished, lasted,
            career.LongestWall.Level, career.LongestWall.Lasted.TotalDays, career.Errors.Count, Environment.CpuUsage.TotalTime.TotalSeconds)));
        return 0;
    }

    /// <summary>
    /// Waits for a whole chunk before it starts the next. WhenAll and SelectMany both keep the
    /// order, so the lives stand in the order of the seeds, and the columns of the tables can be
    /// compared.
    /// </summary>
    static Life[] PlayAll(string plays) =>
        [.. Seeds.Chunk(AtOnce).SelectMany(some => Task.WhenAll(some.Select(seed => PlayApart(seed, plays))).Result)];

    static async Task<Life> PlayApart(int seed, string plays)
    {
        string[] arguments = [typeof(Careers).Assembly.Location, Argument, $"{seed}", $"{MostDays}", plays];
        using var player = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
        // Read to the end before waiting for the exit: a record larger than the pipe's buffer
        // would otherwise block the player, and both would wait forever.
        string record = await player.StandardOutput.ReadToEndAsync();
        await player.WaitForExitAsync();
        // A career that failed stops the whole benchmark, as means over fewer lives would not be
        // comparable.
        return player.ExitCode == 0 ? JsonSerializer.Deserialize<Life>(record)! : throw new InvalidOperationException($"Career {seed} broke off.");
    }

    static void PrintPace(Life[] lives, Life[] watchers)
    {
        // Four characters for each level with its space, and eight for the model's level in
        // brackets: five lives need 28, three fit into the least width of 24.
        int width = Math.Max(24, 4 * lives.Length + 8);
        Console.WriteLine($"{"after",-10}{"main level (model)".PadLeft(width)}{"with plays".PadLeft(width)}"
            + $"{"hero level",14}{"star",14}{"diamonds",18}");
        foreach (var mark in Marks)
        {
            // A career that ended before the mark shows its last standing.
            var notes = Array.ConvertAll(lives, life => life.At(mark));
            Console.WriteLine($"{mark.Name,-10}{$"{string.Join(' ', notes.Select(note => note.Level))} ({mark.Level})".PadLeft(width)}"
                + string.Join(' ', watchers.Select(life => life.At(mark).Level)).PadLeft(width)
                + $"{$"{notes.Average(note => note.HeroLevel):0} ({mark.HeroLevel})",14}"
                + $"{$"{notes.Average(note => note.Star):0.0} ({mark.Star:0.0})",14}"
                + $"{$"{notes.Average(note => note.Diamonds):0} ({mark.Diamonds})",18}");
        }
    }

    /// <summary>The full ones, and the last thirty days: the month that the last boss cuts short is judged too.</summary>
    static Month[] MonthsOf(Life[] lives) =>
        [.. Enumerable.Range(1, lives.Min(life => (int)life.Days / DaysOfMonth)).Append(0).Select(month => new Month(month, lives))];

    static void PrintMonths(string title, Month[] months)
    {
        Console.WriteLine($"{title,-14}{"days without a level",24}{"fights lost",14}{"upgrades an evening",24}"
            + $"{$"evenings below {Upgrades}",20}  tasks never done");
        foreach (var month in months)
            Console.WriteLine($"{month.Name,-14}{$"{month.EmptyDays:0} %",24}{$"{month.Defeats:0} %",14}"
                + $"{month.Upgrades,24:0.0}{$"{month.PoorEvenings:0} %",20}  "
                + (month.NeverDone.Length > 0 ? string.Join(' ', month.NeverDone) : "none"));
    }

    static IEnumerable<Reading> WithPlays(Life[] watchers)
    {
        yield return new("with plays, careers that never beat the last boss", watchers.Count(life => !life.Finished), "", 0);
        // A career that never finished counts with the days it was played, so these two figures
        // tell of his fall only while the reading above is 0.
        yield return new("with plays, days until he falls, fastest", watchers.Min(life => life.Days), "days", Least: DaysWithPlays);
        yield return new("with plays, days until he falls, slowest", watchers.Max(life => life.Days), "days");
    }

    /// <param name="whose">Said before each name.</param>
    static IEnumerable<Reading> Evenings(string whose, Month[] months)
    {
        // Only the worst month is reported for each figure. If it keeps its limit, the others do
        // too.
        var empty = months.MaxBy(month => month.EmptyDays)!;
        var lost = months.MaxBy(month => month.Defeats)!;
        var poor = months.MinBy(month => month.Upgrades)!;
        yield return new($"{whose}days without a won level, {empty.Name}", empty.EmptyDays, "%", EmptyDays);
        yield return new($"{whose}fights lost on the road, {lost.Name}", lost.Defeats, "%", Defeats);
        yield return new($"{whose}upgrades felt an evening, {poor.Name}", poor.Upgrades, "", Least: Upgrades);
        // A task missed in two months counts twice here, but one missed by two careers in the same
        // month counts once.
        yield return new($"{whose}tasks never done in a month", months.Sum(month => month.NeverDone.Length), "", 0);
    }

    static IEnumerable<Reading> Pace(Life[] lives)
    {
        // Marks without a target appear in the table alone. For the others the career furthest off
        // decides, so a single seed can break the tolerance.
        foreach (var mark in Marks.Where(mark => mark.Target > 0))
            yield return new($"after {mark.Name}, furthest from level {mark.Target}",
                lives.Max(life => Off(life.At(mark).Level, mark.Target)), "%", Tolerance);
        yield return new("careers that never beat the last boss", lives.Count(life => !life.Finished), "", 0);
        yield return new("days until he falls, fastest", lives.Min(life => life.Days), "days");
        yield return new("days until he falls, slowest", lives.Max(life => life.Days), "days");
        // Fifteen percent of 135 days allows a fall between day 115 and day 155.
        yield return new($"furthest from {FifthMonth} days", lives.Max(life => Off(life.Days, FifthMonth)), "%", Tolerance);
        var walled = lives.MaxBy(life => life.WallDays)!;
        yield return new($"longest wall, at level {walled.WallLevel}", walled.WallDays, "days", 7);
    }

    /// <param name="slack">How far a single fight may be off before it counts as a stray.</param>
    static IEnumerable<Reading> Lengths(string name, IEnumerable<Fighter.Bout> bouts, int least, int most, int slack = 0)
    {
        double[] seconds = [.. bouts.Select(bout => (double)bout.Seconds)];
        yield return new($"{name} won, median", Median(seconds), "s", most, least);
        // With the slack of 5, a boss fight is a stray below 25 or above 55 seconds, though the
        // median still has to lie between 30 and 50.
        yield return new($"{name} won, not within {least - slack} to {most + slack} s",
            Share(seconds, time => time < least - slack || time > most + slack), "%", Strays);
    }

    static IEnumerable<Reading> SideModes(Life[] lives, Fighter.Bout[] bouts)
    {
        var duels = Array.FindAll(bouts, bout => bout.Type == TaskType.Arena);
        yield return new("duels with the weakest of five rivals, won", Share(duels, duel => duel.Won), "%");
        // Median throws on an empty list, so the lives must hold at least one duel, and below at
        // least one floor won.
        yield return new("a duel at double speed, median", Median(duels.Select(duel => (double)duel.Seconds)), "s");
        var floors = bouts.Where(bout => bout.Won && Tower.All.Any(tower => tower.Type == bout.Type));
        yield return new("a tower's floor at double speed, median", Median(floors.Select(floor => (double)floor.Seconds)), "s");
        foreach (var (from, to, planned) in Crowns)
            yield return new($"Crown of the Day from day {from}, a day (model {planned})", lives.Average(life => life.CrownHours(from, to)), "hours");
        foreach (double part in (double[])[0.5, 1])
        {
            // Find gives nothing for a career whose tree never grew so far, and OfType drops it.
            // The mean is then over those that got there, which is why the name says how many they
            // are.
            var reached = lives.Select(life => life.Diary.Find(note => note.TreeGrown >= part)).OfType<Career.Standing>().ToList();
            if (reached.Count > 0)
                yield return new($"egg tree {part:P0} grown, in {reached.Count} of {lives.Length} careers",
                    reached.Average(note => note.Age.TotalDays), "days");
        }
        yield return new("egg tree grown at the end, least", 100 * lives.Min(life => life.Diary[^1].TreeGrown), "%");
    }

    /// <summary>
    /// For an even count this is the upper of the two in the middle: 10, 20, 30, 40 gives 30.
    /// </summary>
    static double Median(IEnumerable<double> values)
    {
        double[] sorted = [.. values.Order()];
        return sorted[sorted.Length / 2];
    }

    /// <summary>
    /// In percent. An empty array gives NaN and doesn't throw, since the division is one of
    /// doubles.
    /// </summary>
    static double Share<T>(T[] all, Func<T, bool> counts) => 100.0 * all.Count(counts) / all.Length;

    /// <summary>
    /// The distance in percent, the same for too low and too high: level 30 against a target of 35
    /// gives 14.3, which Tolerance allows, and level 29 gives 17.1, which it doesn't.
    /// </summary>
    static double Off(double value, double target) => 100 * Math.Abs(value / target - 1);

    /// <summary>
    /// Hours is the age at which a life is looked up; a Target of 0 means that the level is shown
    /// but not judged.
    /// </summary>
    sealed record Mark(string Name, double Hours, int Level, int HeroLevel, double Star, int Diamonds, int Target = 0);

    /// <summary>One month of all careers together.</summary>
    sealed class Month
    {
        /// <param name="number">From 1; 0 stands for the last thirty days of each life.</param>
        public Month(int number, Life[] lives)
        {
            Name = number > 0 ? $"month {number}" : "last 30 days";
            // Days are counted from the start of the span. For month 2, day 30 becomes 0 and day
            // 59 becomes 29; for the last thirty days each life has a start of its own.
            var road = lives.SelectMany((life, player) => life.Bouts.Where(bout => bout.Type == TaskType.Task_Main)
                .Select(bout => (Player: player, Day: Career.DayOf(bout.Age) - (number > 0 ? (number - 1) * DaysOfMonth : life.LastDays), bout.Won)));
            var bouts = road.Where(bout => bout.Day is >= 0 and < DaysOfMonth).ToArray();
            // Several wins of one player on a day count once, but two players who win on the same
            // day count twice.
            int days = bouts.Where(bout => bout.Won).DistinctBy(bout => (bout.Player, bout.Day)).Count();
            // Three lives have 90 days a month between them; 81 of them with a won level leave 10
            // percent empty, which is just the limit.
            EmptyDays = 100 * (1 - days / (double)(DaysOfMonth * lives.Length));
            Defeats = Share(bouts, bout => !bout.Won);
            // Goes by the position in the list, so Evenings has to hold one entry a day, in order.
            int[] evenings = [.. lives.SelectMany(life =>
                number > 0 ? life.Evenings.Skip((number - 1) * DaysOfMonth).Take(DaysOfMonth) : life.Evenings.TakeLast(DaysOfMonth))];
            Upgrades = evenings.Average();
            // The constant needs its class's name here, because the month's own Upgrades hides it.
            PoorEvenings = Share(evenings, upgrades => upgrades < Careers.Upgrades);
            NeverDone = [.. lives.SelectMany(life => life.NeverDone).Where(job => job.Month == number).Select(job => job.Task).Distinct().Order()];
        }

        public string Name { get; }
        public double EmptyDays { get; }
        public double Defeats { get; }
        public double Upgrades { get; }
        public double PoorEvenings { get; }
        public int[] NeverDone { get; }
    }

    /// <summary>
    /// Crosses from the player's process to the parent as JSON, which matches values to these
    /// parameters by name.
    /// </summary>
    sealed record Life(
        List<Career.Standing> Diary, IReadOnlyList<Fighter.Bout> Bouts, List<int> Evenings, Career.Job[] NeverDone, bool Finished, double Days,
        int WallLevel, double WallDays, int Errors, double Worked)
    {
        /// <summary>The first of the last thirty days.</summary>
        public int LastDays => Career.DayOf(TimeSpan.FromDays(Days)) + 1 - DaysOfMonth;

        /// <summary>
        /// Relies on a diary in order of age. With notes at 0.5, 0.9 and 1.2 hours, the mark of one
        /// hour gets the second; with no note that early it throws.
        /// </summary>
        public Career.Standing At(Mark mark) => Diary.Last(note => note.Age.TotalHours <= mark.Hours);

        public double CrownHours(int fromDay, int toDay)
        {
            // The last day is left out, so a fight on day 7 belongs to the second span and not to
            // both.
            var crowns = Bouts.Where(bout => bout.Type == TaskType.Task_Coin && bout.Age.Days >= fromDay && bout.Age.Days < toDay);
            double goldAnHour = Diary.Last(note => note.Age.Days < toDay).GoldASecond * TimeSpan.SecondsPerHour;
            // Divided by the days really lived: a career of 135 days has 75 in the span from 60 to
            // 200. At 10 gold a second an hour is worth 36,000, so 57,600 gold a day makes 1.6
            // hours. The life must have lasted beyond fromDay.
            return crowns.Sum(crown => crown.Gold / goldAnHour) / (Math.Min(Days, toDay) - fromDay);
        }
    }
}
