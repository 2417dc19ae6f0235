using System.Text.Json;

namespace Server;

/// <summary>The highest floor of each player in each tower, and the boards: by score, then by who was there first.</summary>
sealed class Towers(Database database, Documents documents, Townsfolk townsfolk)
{
    public static readonly string[] Names = ["Normal", "Fire", "Wind", "Water"];

    const string AllTowers = "Universal";
    const int Unranked = 9999, LongestTeam = 200;

    // The sum of all four towers shows the team of the latest climb: beside max(), the other columns come from the row that has it.
    const string Board = """
        WITH board AS (
            SELECT player, sum(score) AS score, max(reached) AS reached, heroes, levels FROM towers
            WHERE ?1 IN (tower, 'Universal') AND score > 0 GROUP BY player)
        """;

    public object SetScore(Request request)
    {
        string tower = request.Body.Text("tower");
        if (!Names.Contains(tower)) throw Fields.Bad("tower");

        // The team only adorns the board: one that cannot be shown must not cost the player the floor.
        var team = request.Body.Ints("hero_id", LongestTeam).Zip(request.Body.Ints("hero_lv", LongestTeam)).Take(Lineup.Slots).ToList();
        int[] heroes = [.. team.Select(slot => Cast.IsHero(slot.First) ? slot.First : 0)], levels = [.. team.Select(slot => slot.Second)];
        Record(database, request.Player, tower, request.Body.Int("score", 0, Rules.TowerFloors), request.Now, heroes, levels);
        return new();
    }

    public object Status(Request request) => Names.ToDictionary(
        tower => $"score_{tower.ToLowerInvariant()}",
        tower => database.Number("SELECT score FROM towers WHERE player = ?1 AND tower = ?2", request.Player, tower) ?? 0);

    public object Rank(Request request) => new
    {
        message = "",
        rank = database.Number(
            $"""
            {Board} SELECT place FROM (SELECT player, row_number() OVER (ORDER BY score DESC, reached, player) AS place FROM board)
            WHERE player = ?2
            """,
            OpenBoard(request), request.Player) ?? Unranked,
    };

    public object Top(Request request)
    {
        var places = Places.Read(request.Body);
        bool withTeams = request.Body.Bool("show_team");
        var climbers = database.Rows(
            $"{Board} SELECT player, score, heroes, levels FROM board ORDER BY score DESC, reached, player LIMIT ?2 OFFSET ?3",
            row => (Profile: documents.ProfileOf(row.Long(0)), Score: row.Int(1),
                Heroes: withTeams ? row.List<int>(2) : [], Levels: withTeams ? row.List<int>(3) : []),
            OpenBoard(request), places.Count, places.First - 1);
        return new
        {
            message = "",
            ranked_users = climbers.Select((climber, i) => new
            {
                rank = places.First + i,
                score = climber.Score,
                SplayerName = climber.Profile.Name,
                SiconPath = climber.Profile.Icon,
                hero_id = climber.Heroes,
                hero_lv = climber.Levels,
            }).ToList(),
        };
    }

    /// <summary>Keeps only a higher score: a floor may be reported again, and a late report may be the older one.</summary>
    public static void Record(Database database, long player, string tower, int score, long time, int[] heroes, int[] levels) =>
        database.Run(
            """
            INSERT INTO towers VALUES (?1, ?2, ?3, ?4, ?5, ?6)
            ON CONFLICT DO UPDATE SET score = ?3, reached = ?4, heroes = ?5, levels = ?6 WHERE score < ?3
            """,
            player, tower, score, time, JsonSerializer.Serialize(heroes), JsonSerializer.Serialize(levels));

    string OpenBoard(Request request)
    {
        string tower = request.Body.Text("tower");
        if (tower != AllTowers && !Names.Contains(tower)) throw Fields.Bad("tower");
        townsfolk.CatchUp(request);
        return tower;
    }
}
