/*
 * Draw chooses the lottery and price, takes the free turn or the diamonds, and then deals the
 * cards. The draws table holds the free turns and the misses since each grade, while the balance
 * and the displayed chance are kept in the player's documents. Payment comes before dealing, so a
 * player who cannot pay is refused before any card is picked.
 */
using System.Globalization;
using ZovGame;

namespace Server;

/// <summary>Takes the price of an invitation and picks its cards; the client adds the heroes to the document.</summary>
sealed class HeroDraws(Database database, Documents documents, Random chance)
{
    public const string Balance = "Idiamond";

    public object Draw(Request request)
    {
        int times = request.Body.Int("times");
        bool free = request.Body.Bool("free");
        // Only these three pairs exist; ten free cards at once are refused.
        var (lottery, price) = (times, free) switch
        {
            (1, true) => (Rules.Lottery(Con.One_DailyFreeLotteryID), 0),
            (1, false) => (Rules.Lottery(Con.One_PayLotteryID), Rules.Price(Con.OnePayCostID)),
            (10, false) => (Rules.Lottery(Con.Ten_LotteryID), Rules.Price(Con.TenPayCostID)),
            _ => throw Refusal.Malformed("There is no such invitation."),
        };
        // Both the free turn and Deal need this row; Deal takes the first result without checking
        // for one.
        database.Run("INSERT OR IGNORE INTO draws (player) VALUES (?1)", request.Player);
        if (free) TakeFreeDraw(request);
        else Pay(request, price);
        var (cards, next) = Deal(request, lottery, times);
        return new
        {
            draw_result = cards,
            chance = next,
            Idiamond = documents.Int(request.Player, Balance),
            diamond_usage = price,
            writer = documents.WriterOf(request.Player, Balance),
        };
    }

    /// <summary>Under a clock that was ahead, a day may have been used up that is still to come.</summary>
    public void ForgetDaysAhead(Request request) =>
        database.Run("UPDATE draws SET free_taken = 0 WHERE player = ?1 AND free_day > ?2", request.Player, request.Day);

    void TakeFreeDraw(Request request)
    {
        // The right-hand sides see the old row, so free_day is compared before it changes. With
        // day 100 and one turn stored, a draw on day 101 starts from 0 and returns 1.
        long? taken = database.Number(
            "UPDATE draws SET free_taken = iif(free_day = ?2, free_taken, 0) + 1, free_day = ?2 WHERE player = ?1 RETURNING free_taken",
            request.Player, request.Day);
        // The turn is already counted here; the refusal undoes that update.
        if (taken > Rules.FreeDrawsADay)
            throw new Refusal(Refusal.AlreadyTaken, "Today's free invitation has been sent. There is a new one tomorrow.");
    }

    void Pay(Request request, int price)
    {
        int balance = documents.Int(request.Player, Balance);
        // A balance equal to the price is enough and leaves 0.
        if (balance < price) throw new Refusal(Refusal.TooPoor, "There are not enough diamonds for this invitation.");
        documents.Write(request, Balance, $"{balance - price}");
    }

    /// <returns>The cards, and the chance of a good one in the next draw.</returns>
    (int[] Cards, string Chance) Deal(Request request, Lottery lottery, int times)
    {
        var luck = database.Rows(
            "SELECT since_hero, since_epic, since_legend FROM draws WHERE player = ?1",
            row => new Luck(row.Int(0), row.Int(1), row.Int(2)), request.Player)[0];
        var cards = new int[times];
        // Luck moves on after each card, so a guarantee can fall due within a set of ten. Three
        // misses since a hero become 4 after a Dust card and 0 after a Rare one.
        for (int i = 0; i < times; i++)
        {
            var card = lottery.Pick(luck, chance);
            cards[i] = card.Id;
            luck = luck.After(card.Grade);
        }
        database.Run(
            "UPDATE draws SET since_hero = ?2, since_epic = ?3, since_legend = ?4 WHERE player = ?1",
            request.Player, luck.SinceHero, luck.SinceEpic, luck.SinceLegend);
        // At least one decimal and at most four, with a point in any locale: 1 gives 1.0 and 0.05
        // stays 0.05.
        string next = lottery.GoodChance(luck).ToString("0.0###", CultureInfo.InvariantCulture);
        documents.Write(request, lottery.Tag, next);
        return (cards, next);
    }
}
