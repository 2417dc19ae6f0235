using System.Text.Json;

namespace Server;

/// <summary>
/// Fights of the arena: those that a player reports, those that townsfolk pick with a defence, and the last day's history of both.
/// </summary>
sealed class Duels(Database database, Documents documents, Fighters fighters, Random chance)
{
    const long Hour = TimeSpan.SecondsPerHour, Remembered = TimeSpan.SecondsPerDay, ShortestLull = 4 * Hour, LongestLull = 14 * Hour;
    const int LongestHistory = 50, LikelyAttackers = 12;
    /// <summary>Twice the power wins eight times as often.</summary>
    const int WeightOfPower = 3;

    public void Offer(long player, IEnumerable<Fighter> rivals)
    {
        database.Run("DELETE FROM offers WHERE player = ?1", player);
        foreach (var rival in rivals) database.Run("INSERT INTO offers VALUES (?1, ?2)", player, rival.Player);
    }

    /// <summary>A fight that was not on offer counts for nothing, yet succeeds: the client shows no result window after a refusal.</summary>
    public object Report(Request request)
    {
        bool won = request.Body.Bool("result");
        var attack = Lineup.Read(request.Body, "lineup", "lineup_power");
        var before = fighters[request.Player];
        bool revenge = request.Body.Bool("revenge");
        if (long.TryParse(request.Body.Text("rival_gid"), out long rival) && TakeChallenge(request, rival, revenge))
        {
            Settle(before, attack, fighters[rival], won, request.Now, revenge);
            database.Run("UPDATE fighters SET fought = 1 WHERE player = ?1", request.Player);
        }
        var after = fighters[request.Player];
        int change = Math.Abs(after.Credit - before.Credit);
        long rank = fighters.RankOf(after);
        return new { message = "", rank, rankup = after.RewardWaits, credit_new = after.Credit, credit_diff = change };
    }

    public object History(Request request) => new
    {
        message = "",
        history = database.Rows(
            "SELECT rival, time, won, change, power, lineup, revengeable FROM duels "
            + "WHERE player = ?1 AND time >= ?3 ORDER BY time DESC LIMIT ?2",
            row => Retold(request.Player, row), request.Player, LongestHistory, request.Now - Remembered),
    };

    object Retold(long player, Row row)
    {
        var rival = fighters[row.Long(0)];
        var profile = documents.ProfileOf(row.Long(0));
        return new
        {
            gid = $"{player}",
            Rgid = $"{rival.Player}",
            battle_time = row.Long(1),
            battle_result = row.Bool(2),
            credit_diff = row.Int(3),
            Iequiptreelv = profile.TreeLevel,
            Rpower = $"{row.Int(4)}",
            RplayerName = profile.Name,
            RiconPath = profile.Icon,
            Rrank = Badge.Of(rival.Credit).Id,
            Rlineup = row.List<LineupHero>(5),
            revengeable = row.Bool(6) && rival.Fit,
            Rdeflineup = rival.Fit ? rival.Defence!.Heroes : [],
            Rpowerdefence = $"{rival.Defence?.Power ?? 0}",
        };
    }

    /// <summary>Plans the first attack, or a new one when the clock has been set back.</summary>
    public void ExpectAttacks(Request request) => database.Run(
        "UPDATE fighters SET next_attack = ?2 WHERE player = ?1 AND (next_attack IS NULL OR next_attack > ?3)",
        request.Player, request.Now + Lull(), request.Now + LongestLull);

    /// <summary>Only the last day's attacks happen, so that a holiday costs no more than a night.</summary>
    public void CatchUp(Request request, long seasonStart)
    {
        long since = Math.Max(request.Now - Remembered, seasonStart);
        // A revenge may be under way when its defeat leaves the history.
        database.Run("DELETE FROM duels WHERE player = ?1 AND time < ?2", request.Player, since - Hour);
        long? due = database.Number("SELECT next_attack FROM fighters WHERE player = ?1", request.Player);
        if (due is not { } next || next > request.Now) return;
        for (next = next > since ? next : since + Lull(); next <= request.Now; next += Lull()) Attack(fighters[request.Player], next);
        database.Run("UPDATE fighters SET next_attack = ?2 WHERE player = ?1", request.Player, next);
    }

    bool TakeChallenge(Request request, long rival, bool revenge) => 1 == (revenge
        ? database.Run("UPDATE duels SET revengeable = 0 WHERE player = ?1 AND rival = ?2 AND time = ?3 AND revengeable",
            request.Player, rival, request.Body.Long("time"))
        : database.Run("DELETE FROM offers WHERE player = ?1 AND rival = ?2", request.Player, rival));

    long Lull() => chance.NextInt64(ShortestLull, LongestLull);

    void Attack(Fighter defender, long time)
    {
        if (!defender.Fit) return;
        var attacker = fighters.NearInCredit(defender, LikelyAttackers, highestId: Townsfolk.Count).Shuffled(chance)[0];
        double odds = Math.Pow((double)attacker.Defence!.Power / Math.Max(1, defender.Defence!.Power), WeightOfPower);
        Settle(attacker, attacker.Defence, defender, chance.NextDouble() < odds / (1 + odds), time, revenge: false);
    }

    /// <summary>Only a beaten defence calls for revenge, and a revenge ends the feud.</summary>
    void Settle(Fighter attacker, Lineup attack, Fighter defender, bool won, long time, bool revenge)
    {
        Book(attacker, defender, defender.Defence ?? new([], 0), won, time, revengeable: false);
        Book(defender, attacker, attack, !won, time, revengeable: won && !revenge);
    }

    void Book(Fighter own, Fighter rival, Lineup faced, bool won, long time, bool revengeable)
    {
        int credit = Badge.CreditAfter(own.Credit, rival.Credit, won);
        fighters.SetCredit(own.Player, credit);
        if (own.Player <= Townsfolk.Count) return;
        if (won) database.Run("UPDATE fighters SET best_badge = max(best_badge, ?2) WHERE player = ?1", own.Player, Badge.Of(credit).Id);

        // A revenge names its fight by the time, so two in one second are moved apart; backwards, as no fight may lie in the future.
        while (database.Number("SELECT 1 FROM duels WHERE player = ?1 AND time = ?2", own.Player, time) != null) time--;
        database.Run(
            "INSERT INTO duels VALUES (?1, ?2, ?3, ?4, ?5, ?6, ?7, ?8)",
            own.Player, time, rival.Player, won, Math.Abs(credit - own.Credit),
            faced.Power, JsonSerializer.Serialize(faced.Heroes), revengeable);
    }
}
