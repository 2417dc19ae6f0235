/*
 * Checks the tower boards through requests a logged-in player sends to a World. Climb reports a
 * floor and its team, Rank asks for the player's own place, and Top reads a stretch of a board.
 * The clock belongs to the World and stands still until a test moves it, which settles who came
 * first and how far the townsfolk have climbed.
 */
using System.Text.Json.Nodes;

namespace Server.Tests;

public class TowerTests
{
    [Fact]
    public void EachTowerKeepsItsHighestFloorWithTheTeamThatReachedIt()
    {
        using var world = new World();
        var player = world.Login();
        Climb(player, "Wind", 120, 6002, 0, 6301, 6003, 6004);
        // A lower floor with another team must change neither the kept 120 nor its heroes.
        Climb(player, "Wind", 119, 6005);
        Climb(player, "Water", 2);

        Assert.Equal("""{"result":1,"score_normal":0,"score_fire":0,"score_wind":120,"score_water":2}""", player.AskText("user/tower_status"));
        // Of the five ids sent, 6301 comes back as 0 and the fifth, 6004, is dropped.
        Assert.Equal([6002, 0, 0, 6003], Top(player, "Wind", 1, 3)[0].Ints("hero_id"));
    }

    [Fact]
    public void OfTwoOnTheSameFloorTheEarlierIsAheadAndTheFloorlessHaveNoPlace()
    {
        using var world = new World();
        var (ann, bob) = (world.Login("ann"), world.Login("bob"));
        Climb(bob, "Normal", 120);
        world.Now += TimeSpan.FromMinutes(1);
        Climb(ann, "Normal", 120);
        world.Now += TimeSpan.FromMinutes(1);
        // Reaching 120 again must not renew Bob's time, or Ann would move ahead of him.
        Climb(bob, "Normal", 120);

        Assert.Equal([1, 2], [Rank(bob, "Normal"), Rank(ann, "Normal")]);
        Assert.True(Rank(ann, "Fire") > 100);
    }

    [Fact]
    public void TheBoardOfAllTowersAddsThemUpAndAgreesWithTheOwnPlace()
    {
        using var world = new World();
        var player = world.Login();
        player.Save(new { SplayerName = "Ann" });
        Climb(player, "Normal", 100);
        Climb(player, "Fire", 90);

        JsonNode[] board = [.. Top(player, "Universal", 1, 3), .. Top(player, "Universal", 4, 100)];

        Assert.Equal(Enumerable.Range(1, 100), board.Select(line => line.Int("rank")));
        // The sort is stable, so equal scores keep their order and only a lower score above a
        // higher one fails.
        Assert.Equal(board.OrderByDescending(line => line.Int("score")), board);
        // Ranks count from 1 and the array from 0; the score is 100 + 90.
        var own = board[Rank(player, "Universal") - 1];
        Assert.Equal(("Ann", 190), (own.Text("SplayerName"), own.Int("score")));
    }

    [Fact]
    public void OthersGetNeitherAnEndlessOrUnreadableNameNorAPathOfThePlayersChoice()
    {
        using var world = new World();
        var player = world.Login();
        player.Save(new { SplayerName = "a🐸" + new string('龙', 5000), SiconPath = "../../secret" });
        Climb(player, "Normal", 120);

        var line = Top(player, "Normal", 1, 1)[0];

        Assert.Equal(("a" + new string('龙', 30), ""), (line.Text("SplayerName"), line.Text("SiconPath")));
    }

    [Fact]
    public void TheTownsfolkClimbFromDayToDayButLeaveTheTopFloorToPlayers()
    {
        using var world = new World();
        var player = world.Login();
        int[] Scores() => [.. Top(player, "Water", 1, 100).Select(line => line.Int("score"))];
        int[] before = Scores();
        Assert.Equal(before, Scores());

        world.Now += TimeSpan.FromDays(1);
        Assert.True(Scores().Sum() > before.Sum());
        // Looks at day 1, 31 and so on up to day 331.
        for (int month = 0; month < 12; month++, world.Now += TimeSpan.FromDays(30)) Assert.True(Scores()[0] < 120);
    }

    static void Climb(Player player, string tower, int score, params int[] heroes) =>
        player.Get("user/tower_score_set", new { tower, score, hero_id = heroes, hero_lv = heroes.Select(_ => 30) });

    static int Rank(Player player, string tower) => player.Get("user/tower_rank_get", new { tower }).Int("rank");

    /// <summary>
    /// Asks for teams only when the stretch begins at first place.
    /// </summary>
    static JsonNode[] Top(Player player, string tower, int start, int end) =>
        player.Get("tower_top", new { tower, start, end, show_team = start == 1 }).List("ranked_users");
}
