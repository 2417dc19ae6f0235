namespace Server;

/// <summary>A season of the arena; its last day belongs to it whole.</summary>
sealed record Season(int Id, DateTime FirstDay, DateTime LastDay);

/// <summary>Ends a season once its last day has passed, and keeps the awards of those who fought in it.</summary>
sealed class Seasons(Database database, TimeZoneInfo zone)
{
    /// <summary>A clock that was ahead may have closed a season that runs again, and is still to show what it is worth.</summary>
    const string IsOver = "season <> (SELECT value FROM world WHERE name = 'season')";

    /// <summary>When the running season began, in Unix seconds; 0 while none runs.</summary>
    public long Start =>
        Running is { } season ? new DateTimeOffset(season.FirstDay, zone.GetUtcOffset(season.FirstDay)).ToUnixTimeSeconds() : 0;

    Season? Running => database.Number("SELECT value FROM world WHERE name = 'season'") is { } id
        ? Array.Find(Rules.Seasons, season => season.Id == id)
        : null;

    /// <summary>Follows a clock that is set back as well, but pays for no season twice, and lowers nobody for it again.</summary>
    public void CatchUp(long now)
    {
        var today = TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(now), zone).Date;
        var running = Running;
        var current = Array.Find(Rules.Seasons, season => season.FirstDay <= today && today <= season.LastDay);
        if (running == current) return;
        if (running?.LastDay < today) Close(running);
        database.Run("REPLACE INTO world VALUES ('season', ?1)", current?.Id ?? 0);
    }

    public bool AwardWaits(long player) =>
        database.Number($"SELECT 1 FROM awards WHERE player = ?1 AND NOT claimed AND {IsOver}", player) != null;

    public object Awards(Request request) => new
    {
        message = "",
        award_list = database.Rows(
            $"SELECT season, credit, claimed FROM awards WHERE player = ?1 AND {IsOver} ORDER BY season DESC",
            row => Award(row.Int(0), row.Int(1), row.Bool(2)), request.Player),
    };

    static object Award(int season, int credit, bool claimed)
    {
        var badge = Badge.Of(credit);
        return new
        {
            season,
            title = badge.Name,
            credit,
            claimed,
            SeasonRewards = badge.SeasonItems,
            SeasonRewardsNum = badge.SeasonAmounts,
        };
    }

    public object Claim(Request request)
    {
        long credit = database.Number(
            $"UPDATE awards SET claimed = 1 WHERE player = ?1 AND season = ?2 AND NOT claimed AND {IsOver} RETURNING credit",
            request.Player, request.Body.Int("season"))
            ?? throw new Refusal(Refusal.AlreadyTaken, "No award of this season is waiting for you.");
        var badge = Badge.Of((int)credit);
        return new { message = "", SeasonRewards = badge.SeasonItems, SeasonRewardsNum = badge.SeasonAmounts };
    }

    void Close(Season season)
    {
        database.Run("""
            INSERT INTO awards (player, season, credit) SELECT player, ?1, credit FROM fighters WHERE fought
            ON CONFLICT DO UPDATE SET credit = max(credit, excluded.credit) WHERE NOT claimed
            """, season.Id);
        bool endsAgain = database.Run("INSERT OR IGNORE INTO world VALUES (?1, 1)", $"season {season.Id} ended") == 0;
        if (!endsAgain) LowerCredits();
        database.Run("UPDATE fighters SET fought = 0");
        database.Run("DELETE FROM duels");
    }

    void LowerCredits()
    {
        foreach (var (player, credit) in database.Rows("SELECT player, credit FROM fighters", row => (row.Long(0), row.Int(1))))
            database.Run("UPDATE fighters SET credit = ?2 WHERE player = ?1", player, Badge.Of(credit).Reset);
    }
}
