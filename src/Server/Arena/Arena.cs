/*
 * Answers the arena's requests from the tables and helpers it shares with the duels and seasons.
 * Visit wraps an answer so that season, townsfolk and duels are brought up to the request's time
 * first. Rivals writes down whom it offers, and Duels later counts an ordinary fight only against
 * one of those. Defend stores the line-up that is attacked while the player is away.
 */
namespace Server;

/// <summary>The arena's front desk: standing, defence, board, rivals and the rewards for new badges.</summary>
sealed class Arena(
    Database database, Documents documents, Fighters fighters, Townsfolk townsfolk, Seasons seasons, Duels duels, Random chance)
{
    const int RivalsOffered = 15, LikelyRivals = 20;

    /// <summary>No timer runs in the server: what happened since the player's last look is worked out before each answer.</summary>
    public Func<Request, object> Visit(Func<Request, object> answer) => request =>
    {
        // The season goes first, because its Start limits how far back the duels may reach. Enter
        // precedes the duels, which read the player's row in fighters.
        seasons.CatchUp(request.Now);
        townsfolk.CatchUp(request);
        fighters.Enter(request.Player, Badge.StartCredit);
        duels.CatchUp(request, seasons.Start);
        return answer(request);
    };

    public object Status(Request request)
    {
        var own = fighters[request.Player];
        return new
        {
            message = "",
            rank = fighters.RankOf(own),
            credit = own.Credit,
            rank_up = own.RewardWaits,
            season_reward = seasons.AwardWaits(request.Player),
            def_lineup = own.Defence?.Heroes,
        };
    }

    public object Defend(Request request)
    {
        var defence = Lineup.Read(request.Body, "Lineup", "Spowerdefence");
        // An overtaken defence is skipped without an error. Attacks are still planned, but sending
        // a defence again does not put off one that is already due within the longest lull.
        if (!IsOvertaken(request)) fighters.SetDefence(request.Player, defence);
        duels.ExpectAttacks(request);
        return new { message = "" };
    }

    public object Top(Request request)
    {
        var places = Places.Read(request.Body);
        // Select runs only at ToList below. Ranks count up from the first place asked for: with
        // First at 11, the third fighter gets 13.
        var rankers = fighters.At(places).Select((fighter, i) =>
        {
            var profile = documents.ProfileOf(fighter.Player);
            return new
            {
                gid = $"{fighter.Player}",
                rank = places.First + i,
                SiconPath = profile.Icon,
                SplayerName = profile.Name,
                Spowerdefence = $"{fighter.Defence?.Power ?? 0}",
                fighter.Credit,
                Lineup = fighter.Fit ? fighter.Defence!.Heroes : [],
            };
        });
        return new { message = "", rankers = rankers.ToList() };
    }

    public object Rivals(Request request)
    {
        int power = fighters[request.Player].Defence?.Power ?? 0;
        var likely = townsfolk.KeepPace(power, fighters.NearInPower(request.Player, power, LikelyRivals));
        // The slice throws on fewer than RivalsOffered entries; of 20 likely rivals, chance leaves
        // out 5.
        var rivals = likely.Shuffled(chance)[..RivalsOffered];
        // Replaces the player's earlier offers, so a rival from an older list no longer counts.
        duels.Offer(request.Player, rivals);
        return new { message = "", rival_list = Array.ConvertAll(rivals, Introduce) };
    }

    public object RankUp(Request request)
    {
        var (paid, best) = database.Rows("SELECT paid_badge, best_badge FROM fighters WHERE player = ?1",
            row => (row.Int(0), row.Int(1)), request.Player)[0];
        // Once paid, both badges are equal, so a repeated request is refused instead of paid
        // twice.
        if (best <= paid) throw new Refusal(Refusal.AlreadyTaken, "No new badge is waiting for its reward.");
        database.Run("UPDATE fighters SET paid_badge = best_badge WHERE player = ?1", request.Player);
        // Pays for each badge passed since the last reward: with 3 paid and 5 reached, the
        // diamonds of 4 and 5 are added up.
        int diamonds = Rules.Badges.Where(badge => badge.Id > paid && badge.Id <= best).Sum(badge => badge.Diamonds);
        return new { message = "", RankRewards = new[] { Rules.Diamond }, RankRewardsNum = new[] { diamonds } };
    }

    /// <summary>A defence that got lost and was sent again must not undo a later one.</summary>
    bool IsOvertaken(Request request) => database.Number(
        "SELECT 1 FROM receipts WHERE session = ?1 AND path = 'pvp/defend' AND number > ?2", request.Session.Id, request.Number) != null;

    /// <summary>
    /// The rival must have a defence, whereas Top shows a fighter without one as power 0 and an
    /// empty line-up.
    /// </summary>
    object Introduce(Fighter rival)
    {
        var profile = documents.ProfileOf(rival.Player);
        return new
        {
            gid = $"{rival.Player}",
            rank = fighters.RankOf(rival),
            SiconPath = profile.Icon,
            SplayerName = profile.Name,
            Spowerdefence = $"{rival.Defence!.Power}",
            Iequiptreelv = profile.TreeLevel,
            rival.Credit,
            def_lineup = rival.Defence.Heroes,
        };
    }
}
