/*
 * Reads and writes the fighters table, which holds a row per player with credit, defence and its
 * power. Queries that yield a Fighter share the same columns and go through Read. Enter must have
 * added the row before the indexer or an update can find it. More credit ranks first, and the
 * lower player id breaks ties.
 */
using System.Text.Json;

namespace Server;

/// <summary>A player as the arena knows one; the defence is null until one was stored.</summary>
sealed record Fighter(long Player, int Credit, Lineup? Defence, bool Fit, bool RewardWaits);

/// <summary>Everybody who has entered the arena, real or invented.</summary>
sealed class Fighters(Database database)
{
    /// <summary>
    /// Read takes these columns by position, so a change of their order must be made there too.
    /// </summary>
    const string Select = "SELECT player, credit, lineup, power, fit, best_badge > paid_badge FROM fighters";

    public Fighter this[long player] => database.Rows($"{Select} WHERE player = ?1", Read, player)[0];

    public void Enter(long player, int credit) =>
        database.Run("INSERT OR IGNORE INTO fighters (player, credit) VALUES (?1, ?2)", player, credit);

    public void SetCredit(long player, int credit) => database.Run("UPDATE fighters SET credit = ?2 WHERE player = ?1", player, credit);

    public void SetDefence(long player, Lineup defence) => database.Run(
        "UPDATE fighters SET lineup = ?2, power = ?3, fit = ?4 WHERE player = ?1",
        player, JsonSerializer.Serialize(defence.Heroes), defence.Power, defence.IsFit);

    /// <summary>
    /// Counts those ahead and adds one. With credits 50, 40 and 40 for players 1, 2 and 3, player 3
    /// has two ahead and ranks 3, the place where At lists them.
    /// </summary>
    public long RankOf(Fighter fighter) =>
        1 + database.Number("SELECT count(*) FROM fighters WHERE credit >= ?1 AND (credit > ?1 OR player < ?2)",
            fighter.Credit, fighter.Player)!.Value;

    public List<Fighter> At(Places places) =>
        database.Rows($"{Select} ORDER BY credit DESC, player LIMIT ?1 OFFSET ?2", Read, places.Count, places.First - 1);

    public List<Fighter> NearInCredit(Fighter own, int count, long highestId) =>
        database.Rows($"{Select} WHERE fit AND player != ?1 AND player <= ?4 ORDER BY abs(credit - ?2), player LIMIT ?3",
            Read, own.Player, own.Credit, count, highestId);

    /// <summary>Real players of like strength come first.</summary>
    public List<Fighter> NearInPower(long player, int power, int count) => database.Rows(
        $"{Select} WHERE fit AND player != ?1 AND (player <= ?4 OR 2 * power BETWEEN ?2 AND 3 * ?2) "
        + "ORDER BY player <= ?4, abs(power - ?2), player LIMIT ?3",
        Read, player, power, count, Townsfolk.Count);

    static Fighter Read(Row row) => new(row.Long(0), row.Int(1),
        row.List<LineupHero>(2) is { } heroes ? new(heroes, row.Int(3)) : null, row.Bool(4), row.Bool(5));
}
