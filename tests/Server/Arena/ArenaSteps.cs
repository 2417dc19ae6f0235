/*
 * Wraps the arena's requests as extension members of Player, so that tests read like a player's
 * deeds. Bands come from Hero, and the gids that Fight needs come from Rivals.
 */
using System.Text.Json.Nodes;

namespace Server.Tests;

/// <summary>What a player does in the arena.</summary>
static class ArenaSteps
{
    /// <summary>
    /// The order of the properties matters, since a test compares the serialized text.
    /// </summary>
    public static object Hero(int id = 6001, int pos = 1, int star = 3, int lv = 30, int gear = 2) =>
        new { id, lv, star, equip1 = gear, equip2 = 0, equip3 = 1, artifact1 = 0, artifact2 = 0, od = 40 + pos, pos };

    extension(Player player)
    {
        public JsonNode Status() => player.Get("pvp/status");

        public JsonNode[] Rivals() => player.Get("pvp/battle/rival").List("rival_list");

        public JsonNode[] History() => player.Get("pvp/battle/history").List("history");

        public void Defend(int power, params object[] heroes) => player.Get("pvp/defend", new { Spowerdefence = $"{power}", Lineup = heroes });

        // A nonzero avenged is the battle_time of the defeat to be avenged. Passing the same
        // number twice repeats one request.
        public JsonNode Fight(string rival, bool won, int avenged = 0, long? number = null) => player.Get(
            "pvp/battle/upload",
            new { result = won, rival_gid = rival, lineup_power = "1500", lineup = new[] { Hero(pos: 0) }, revenge = avenged != 0, time = avenged }, number);

        // May overshoot the goal, so it returns the credit reached. The assertion ends the loop
        // when a win brings nothing.
        public int WinUntil(int credit)
        {
            while (player.Status().Int("credit") < credit) Assert.True(player.Fight(player.Rivals()[0].Text("gid"), won: true).Int("credit_diff") > 0);
            return player.Status().Int("credit");
        }

        /// <summary>Asks for rivals until the other player is among them, and says whether that happened.</summary>
        public bool Finds(Player other) => Enumerable.Range(0, 40).Any(_ => player.Rivals().Any(rival => rival.Text("gid") == other.Gid));
    }
}
