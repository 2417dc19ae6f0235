using ZovGame;

namespace Server;

/// <summary>The invented players. They move in when somebody first looks at a board, and from then on live a little every day.</summary>
sealed class Townsfolk(Database database, Documents documents, Fighters fighters, Random chance)
{
    const int LongestCatchUp = 30, DailyWobble = 12, FloorsToGrow = 12, LevelsToGrow = 16;
    const double DailyPull = 0.15, DailyProgress = 0.2, CreditCurve = 1.6;
    /// <summary>
    /// The power of a player's rivals beside his own. He wins most duels with the lower half of them and few with the upper:
    /// a rival's specials do not wait for each other, as his own do.
    /// </summary>
    const double WeakestRival = 0.75, StrongestRival = 1.05;

    /// <summary>Their ids run from 1 to this, weakest first.</summary>
    public static int Count => TownNames.All.Length;

    public void CatchUp(Request request)
    {
        long? lastDay = database.Number("SELECT value FROM world WHERE name = 'day'");
        if (lastDay == request.Day) return;
        if (lastDay == null) MoveIn(request.Now);
        else Live((int)Math.Clamp(request.Day - lastDay.Value, 0, LongestCatchUp), request.Now);
        database.Run("REPLACE INTO world VALUES ('day', ?1)", request.Day);
    }

    /// <summary>
    /// Those whom a player may meet next train until each is a contest for him; real players among them stay as they are.
    /// The town alone is too thinly spread for fifteen equals.
    /// </summary>
    public List<Fighter> KeepPace(int power, List<Fighter> rivals)
    {
        return [.. rivals.OrderBy(rival => rival.Defence!.Power).Select(Train)];

        Fighter Train(Fighter rival, int place)
        {
            if (rival.Player > Count) return rival;
            double share = double.Lerp(WeakestRival, StrongestRival, place / (rivals.Count - 1.0));
            var trained = Cast.Trained(rival.Defence!, (int)(share * power));
            if (trained != rival.Defence) fighters.SetDefence(rival.Player, trained);
            return rival with { Defence = trained };
        }
    }

    // Beginners are a little more common than veterans. Levels follow the standing and credit a power of it,
    // so that the low badges are crowded and every badge has its wearers.
    static double Standing(long id) => Math.Pow((id - 1.0) / (Count - 1), 1.3);

    static int UsualCredit(long id) => Badge.StartCredit + (int)(1.08 * (Rules.Badges[^1].Point - Badge.StartCredit) * Math.Pow(Standing(id), CreditCurve));

    static int HighestFloor(long id) => FloorsToGrow + (int)((Rules.TowerFloors - 2 * FloorsToGrow) * Math.Pow(Standing(id), 2));

    // The weakest hardly grow: whoever comes to the arena, however late, must find rivals that a first band can beat.
    static int HighestLevel(long id) => Cast.UsualLevel(Standing(id)) + (int)(LevelsToGrow * Math.Sqrt(Standing(id)));

    void MoveIn(long now)
    {
        string[] names = TownNames.All.Shuffled(chance);
        for (int id = 1; id <= Count; id++)
        {
            var band = Cast.Band(Standing(id), chance);
            database.Run("INSERT INTO players VALUES (?1)", id);
            documents.Introduce(id, new(names[id - 1],
                Cast.FaceOf(band.Heroes[chance.Next(band.Heroes.Length)].id), Cast.UsualTreeLevel(Standing(id))));
            fighters.Enter(id, UsualCredit(id));
            fighters.SetDefence(id, band);
            foreach (string tower in Towers.Names)
            {
                var team = (tower == "Normal" ? band : Cast.Band(Standing(id), chance, Enum.Parse<CreatureElement>(tower, ignoreCase: true))).Heroes;
                int floor = Math.Max(0, HighestFloor(id) - chance.Next(FloorsToGrow / 2, FloorsToGrow + 1));
                Towers.Record(database, id, tower, floor, now - chance.Next(1, 1_000_000),
                    [.. team.Select(hero => hero.id)], [.. team.Select(hero => hero.lv)]);
            }
        }
    }

    void Live(int days, long now)
    {
        for (int id = 1; id <= Count; id++)
        {
            var fighter = fighters[id];
            int credit = fighter.Credit;
            for (int day = 0; day < days; day++) credit += (int)(DailyPull * (UsualCredit(id) - credit)) + chance.Next(-DailyWobble, DailyWobble + 1);
            fighters.SetCredit(id, Math.Max(Badge.StartCredit, credit));
            fighters.SetDefence(id, Cast.Band(Array.ConvertAll(fighter.Defence!.Heroes, hero => Train(id, hero, Progress(days)))));
            foreach (string tower in Towers.Names) Climb(id, tower, Progress(days), now);
        }
    }

    int Progress(int days) => Enumerable.Range(0, days).Count(_ => chance.NextDouble() < DailyProgress);

    static LineupHero Train(int id, LineupHero hero, int levels) =>
        hero with { lv = Math.Max(hero.lv, Math.Min(hero.lv + levels, HighestLevel(id))) };

    void Climb(int id, string tower, int floors, long now) => database.Run(
        "UPDATE towers SET score = min(score + ?3, ?4), reached = ?5 WHERE player = ?1 AND tower = ?2 AND ?3 > 0 AND score < ?4",
        id, tower, floors, HighestFloor(id), now);
}
