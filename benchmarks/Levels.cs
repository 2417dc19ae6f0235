/*
 * Fights the levels listed in plan.csv and compares the results with what the balance expects.
 * Measure reads the steps, lets one Road fight them at normal and double speed, and works out its
 * readings from the collected Bouts. A Road owns the game, the random numbers and the Gear that
 * brings the planned equipment factor into the fight values. Each call of Road.Fight sets the
 * level and the switches, builds the team, runs frames until the fight is decided or time is up,
 * and leaves the fight again.
 */
using System.Diagnostics;
using System.Globalization;

namespace Benchmarks;

/// <summary>
/// The whole road, fought by the real room and its window with nothing drawn. The player is the one that the balance was planned for:
/// plan.csv has the heroes, their level and star, and what their equipment multiplies them by.
/// </summary>
public static partial class Levels
{
    const int Knight = 1, Berserker = 2, Cleric = 3;
    const int FirstLevels = 15, TriesAtFirstLevels = 5;
    const float Endless = 300;

    /// <summary>Stretches of the road, with the share that the balance expects to be won there.</summary>
    static readonly (int From, int To, int Won)[] Stretches = [(1, 10, 99), (11, 45, 94), (46, 130, 75), (131, 240, 80), (241, 360, 90)];

    [Bench("levels")]
    public static IEnumerable<Reading> Measure()
    {
        using var road = new Road();
        var plan = Plan.Read();
        // Any stops at the first win, so a step costs one to five fights and counts only if all
        // five are lost.
        var unwinnable = plan.Take(FirstLevels).Count(step =>
            !Enumerable.Range(0, TriesAtFirstLevels).Any(_ => road.Fight(step, Starters(step)).Won));

        // Two fights for each step. They are put in a list because the readings below go through
        // them many times, and a lazy query would fight anew each time.
        List<Bout> normal = [.. plan.Concat(plan).Select(step => road.Fight(step, road.Team(step)))];
        List<Bout> doubled = [.. plan.Select(step => road.Fight(step, road.Team(step), doubleSpeed: true))];
        foreach (var (from, to, planned) in Stretches)
            yield return new($"levels {from} to {to}, won (planned {planned})",
                Share(normal.Where(bout => bout.Level >= from && bout.Level <= to)), "%");
        var later = normal.FindAll(bout => bout.Level > Stretches[0].To);
        yield return new("seconds a fight (planned 27)", later.Average(bout => bout.Seconds), "s");
        yield return new("health left after a win (planned 33)", 100 * later.Where(bout => bout.Won).Average(bout => bout.HealthLeft), "%");
        yield return new("won at normal speed", Share(normal), "%");
        yield return new("won at double speed", Share(doubled), "%");
        yield return new("first levels that the automatic team can't win", unwinnable, "", 0);
        // A hero who is missing at both speeds counts twice.
        yield return new("heroes who missed a speed", Absent(normal) + Absent(doubled), "", 0);
        yield return new("fights that never ended", normal.Concat(doubled).Count(bout => bout.Seconds >= Endless), "", 0);
        yield return new("the longest", normal.Max(bout => bout.Seconds), "s");
        yield return new("error lines", road.Errors, "", 0);
        // Game seconds over seconds of work: a fight of 27 s done in 54 ms is 500 times faster, so
        // a second of it takes 2 ms.
        double faster = normal.Sum(bout => bout.Seconds) / normal.Sum(bout => bout.Worked.TotalSeconds);
        yield return new("times faster than real time", faster, "");
        yield return new("a second of fighting takes", 1000 / faster, "ms", 2);
    }

    /// <summary>
    /// Three wins in four bouts give 75. Average throws if there are no bouts.
    /// </summary>
    static double Share(IEnumerable<Bout> bouts) => 100 * bouts.Average(bout => bout.Won ? 1 : 0);

    static int Absent(List<Bout> bouts) => CreatureData.All.Count(row => row.isHero && !bouts.Exists(bout => bout.Team.Contains(row.ID)));

    /// <summary>The heroes that the first levels give, standing as they came.</summary>
    static int[] Starters(Plan step) => step.Heroes ?? Plan.Read().Last(earlier => earlier.Heroes != null).Heroes!;

    /// <summary>
    /// Seconds is the field's own time, Worked is real time with the setup of the fight included,
    /// and HealthLeft is a share from 0 to 1.
    /// </summary>
    sealed record Bout(int Level, int[] Team, bool Won, float Seconds, float HealthLeft, TimeSpan Worked);

    /// <param name="Heroes">Null once the player may have any.</param>
    sealed record Plan(int Level, int[]? Heroes, float HeroLevel, float Star, float Gear)
    {
        public static List<Plan> Read() => [.. File.ReadLines(Path.Combine(AppContext.BaseDirectory, "plan.csv")).Skip(1).Select(Parse)];

        static Plan Parse(string line)
        {
            string[] cells = line.Split(',');
            int[] heroes = Array.ConvertAll(cells[1].Split('+'), int.Parse);
            // A cell like "1+2+3" names the heroes. A single number equal to the count of slots
            // means that any team may come, so a lone hero with that ID can't be written.
            return new(int.Parse(cells[0]), heroes is [GameController.Slots] ? null : heroes, Number(2), Number(3), Number(4));

            // The invariant culture reads "1.5" the same on a machine whose decimal sign is a
            // comma.
            float Number(int column) => float.Parse(cells[column], CultureInfo.InvariantCulture);
        }
    }

    sealed class Road : IDisposable
    {
        readonly Game game = Game.Home();
        readonly Gear gear = new();
        /// <summary>
        /// Fixed seed for teams, rounding and fights. What Fight draws doesn't depend on how a
        /// fight goes, so two Roads that get the same calls meet the same teams and numbers. An
        /// extra draw changes all that follow.
        /// </summary>
        readonly Random chance = new(1);
        readonly CreatureData[] heroes = [.. CreatureData.All.Where(row => row.isHero)];

        public Road()
        {
            // Added once for the life of this Road; Fight only changes its Factor.
            FightValueModule.Instance.fightmodules.Add(gear);
            Log.Written += Count;
        }

        public int Errors { get; private set; }

        public void Dispose()
        {
            // The event belongs to Log and would go on calling this Road, which would then count
            // the errors of later ones.
            Log.Written -= Count;
            game.Dispose();
        }

        /// <summary>Any four with one knight and one cleric, those who fight hand to hand in front.</summary>
        public int[] Team(Plan step)
        {
            // Draws again until a team fits, so the roster must hold a knight, a cleric and enough
            // others, or this never ends. A planned team skips the loop.
            while (step.Heroes == null)
            {
                chance.Shuffle(heroes);
                var team = heroes[..GameController.Slots];
                // False sorts before true, so careers 1 and 2 stand first. The sort is stable and
                // keeps the shuffled order within both groups.
                if (team.Count(hero => hero.Career == Knight) == 1 && team.Count(hero => hero.Career == Cleric) == 1)
                    return [.. team.OrderBy(hero => hero.Career > Berserker).Select(hero => hero.ID)];
            }
            return step.Heroes;
        }

        public int[] AnyTeam()
        {
            chance.Shuffle(heroes);
            // Careers from 3 up count as equal: 5, 2, 3, 1 become 1, 2, 5, 3.
            return [.. heroes[..GameController.Slots].OrderBy(hero => Math.Min(hero.Career, Cleric)).Select(hero => hero.ID)];
        }

        /// <param name="taps">Whether the player taps the card of this special now. Without it, specials go by themselves.</param>
        public Bout Fight(Plan step, int[] team, bool doubleSpeed = false, Func<SkillRuntimeData, bool>? taps = null)
        {
            Some.Change(() => DataModule.MainLv = step.Level);
            // On while the room is set up, in either mode. After StartFight it stays on only if
            // nobody taps.
            ConfigInGame.AutoSpSkill = true;
            ConfigInGame.DoubleSpeed = doubleSpeed;
            gear.Factor = step.Gear;
            var fight = FightBuild.DownFloor(step.Level);
            fight.herobuildlist = [.. team.Select(hero =>
                new CreatureBuild { creatureid = hero, lv = Round(step.HeroLevel), star = Round(step.Star) })];

            long start = Stopwatch.GetTimestamp();
            var field = BattlefieldModule.Instance;
            var room = game.StartFight(fight, chance.Next());
            ConfigInGame.AutoSpSkill = taps == null;
            // Taken once at the start, so the health below is summed over the same heroes whatever
            // later happens to the field's list.
            var band = field.creatures.FindAll(creature => creature.IsHero);
            var specials = band.ConvertAll(hero => hero.GetSpSkill()!);
            while (!field.Decided && field.RealTime < Endless)
            {
                // Only ever sets the flag: a special already marked for use stays so when the
                // player doesn't tap.
                foreach (var special in specials) special.use |= taps?.Invoke(special) ?? false;
                game.Stage.Frame();
            }
            // Weighted by size: 50 of 100 and 0 of 300 give 0.125. Read before Abandon leaves the
            // fight.
            float health = band.Sum(hero => hero.Hp) / band.Sum(hero => hero.MaxHP);
            var bout = new Bout(step.Level, team, room.isFinash, field.RealTime, health, Stopwatch.GetElapsedTime(start));
            if (!field.Decided)
                Console.Error.WriteLine($"Level {step.Level} never ends: " + string.Join(", ", field.activeCreatures.Select(Describe)));
            game.Abandon();
            return bout;
        }

        static string Describe(CreatureRuntimeData left) =>
            $"{Path.GetFileName(left.Row.PrefabPath)} at {left.Pos:0.00} with {left.Hp / left.MaxHP:P0}";

        /// <summary>Up or down, so that the average stays.</summary>
        int Round(float value) => (int)(value + chance.NextSingle());

        void Count(LogLevel level, string line)
        {
            // Counts each error but prints only the first five.
            if (level == LogLevel.Error && Errors++ < 5) Console.Error.WriteLine(line);
        }
    }

    /// <summary>Equipment as the plan knows it: one factor on a hero's attack, defence and health.</summary>
    sealed class Gear : FightValueInterface
    {
        public float Factor = 1;

        /// <summary>
        /// Returns only what equipment adds: a factor of 1.3 on a value of 200 gives 60, and a
        /// factor of 1 gives nothing. The pattern takes in all three stats, and the check for
        /// partner applies to each.
        /// </summary>
        public double CalculateValue(BaseInfo baseinfo, FType ftype) =>
            baseinfo.ctype == CreatureType.partner && ftype is FType.ATK or FType.DEF or FType.MAXHP
                ? (Factor - 1) * PhysiqueModule.Instance.CalculateValue(baseinfo, ftype)
                : 0;

        public List<int>? GetAttribIDList(BaseInfo baseinfo, FType ftype) => null;
        public List<float>? GetAttribValueList(BaseInfo baseinfo, FType ftype) => null;
        public FType[] GetMask(BaseInfo baseinfo) => [];
    }
}
