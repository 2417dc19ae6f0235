/*
 * Checks card draws: what they cost, how repeated requests are answered, when the free draw
 * returns, and whether the odds match the game's tables. The early tests hang on request numbers,
 * by which the server knows a repeat and tells a late upload from a new one. The later ones draw
 * thousands of cards, turn each into a rarity and compare runs and shares with the promised ones.
 */
using ZovGame;

namespace Server.Tests;

public class DrawTests
{
    const string Draw = "user/card/draw";
    static readonly object Ten = new { times = 10, free = false }, One = new { times = 1, free = false }, Free = new { times = 1, free = true };

    [Fact]
    public void ExactlyThePriceBuysTenCardsAndNoMore()
    {
        using var world = new World();
        var player = world.Login();
        player.Save(new { Idiamond = "900" });

        var reply = player.Get(Draw, Ten);

        Assert.Equal((10, 0, 900), (reply.Ints("draw_result").Length, reply.Int("Idiamond"), reply.Int("diamond_usage")));
        Assert.Equal(-1, player.Result(Draw, One));
        // The refused single draw must not push the balance below 0.
        Assert.Equal("0", player.Document()["Idiamond"]);
    }

    [Fact]
    public void ADrawSentAgainAfterARestartShowsTheSameCardsAndALateUploadRefundsNothing()
    {
        using var folder = new Folder();
        using var world = new World(folder.Database);
        var player = world.Login();
        player.Save(new { Idiamond = "2000" }, number: 1);
        string first = player.AskText(Draw, Ten, number: 3);
        world.Restart();

        Assert.Equal(first, player.AskText(Draw, Ten, number: 3));
        // Number 2 arrives after draw 3 and still claims 2000 diamonds. The balance has to stay at
        // 2000 - 900 = 1100.
        player.Save(new { Idiamond = "2000" }, number: 2);
        Assert.Equal("1100", player.Document()["Idiamond"]);
    }

    [Fact]
    public void ARefusedDrawStaysRefusedWhenItArrivesAgain()
    {
        using var world = new World();
        var player = world.Login();
        Assert.Equal(-1, player.Result(Draw, One, number: 1));
        player.Save(new { Idiamond = "100" }, number: 2);
        // The refusal belongs to number 1 and is repeated, though 100 diamonds would now pay for
        // the draw.
        Assert.Equal(-1, player.Result(Draw, One, number: 1));
    }

    [Fact]
    public void ARepeatWhoseReplyIsLongForgottenCostsNothing()
    {
        using var world = new World();
        var player = world.Login();
        player.Save(new { Idiamond = "20100" }, number: 1);
        // Numbers 2 to 201 are 200 draws at 100 each, which leaves 100 of the 20,100.
        for (int number = 2; number < 202; number++) player.Get(Draw, One, number);
        Assert.Equal(-2, player.Result(Draw, One, number: 2));
        // The 100 left would pay for one more draw, so a repeat that was charged again would show
        // as 0.
        Assert.Equal("100", player.Document()["Idiamond"]);
    }

    [Fact]
    public void TheFreeDrawComesBackAtMidnight()
    {
        using var world = new World();
        var player = world.Login();
        Assert.Equal(0, player.Get(Draw, Free).Int("diamond_usage"));
        // Midnight comes twelve hours after the World's clock begins; one second earlier the draw
        // is still refused.
        world.Now += TimeSpan.FromHours(12) - TimeSpan.FromSeconds(1);
        Assert.Equal(-2, player.Result(Draw, Free));
        world.Now += TimeSpan.FromSeconds(1);
        Assert.Equal([1, -2], [player.Result(Draw, Free), player.Result(Draw, Free)]);
    }

    [Fact]
    public void OverManyDrawsEveryPromiseIsKeptAndOneCardInFiveIsEpicOrBetter()
    {
        using var world = new World();
        var player = world.Login();
        player.Save(new { Idiamond = "9000000" });
        int[] cards = [.. Enumerable.Range(0, 1500).SelectMany(_ => player.Get(Draw, Ten).Ints("draw_result"))];
        // A card whose own id is in CreatureData counts as -1, below the rarities. For the others
        // the last two digits are cut off to find the creature.
        int[] rarities = [.. cards.Select(card => CreatureData.Has(card) ? -1 : CreatureData.Get(card / 100).Rare.Value)];

        // The longest runs without rarity 0, 1 or 2 are 3, 9 and 59 cards, so the better card
        // comes by the 4th, 10th and 60th at the latest.
        Assert.Equal([3, 9, 59], Enumerable.Range(0, 3).Select(rarity => LongestRunBelow(rarity, rarities)));
        Assert.InRange(rarities.Average(rarity => rarity >= 1 ? 1 : 0), 0.19, 0.23);
        Assert.Equal(RandomData.Get(35001).IDArray.Length + RandomData.Get(35002).IDArray.Length, cards.Distinct().Count());
    }

    [Fact]
    public void AHundredThousandCardsKeepTheGuaranteesAndTheOddsThatTheTablesState()
    {
        using var world = new World();
        var player = world.Login();
        player.Save(new { Idiamond = "90000000" });
        var row = LotteryData.Get(Con.Int(Con.Ten_LotteryID));
        var good = RandomData.Get(DropData.Get(row.DropGood).IDArray[0]);
        // The legendary weights divided by all weights of the better pool.
        double legendaryShare = good.IDArray.Zip(good.PArray).Where(card => Rarity(card.First) == 2).Sum(card => (double)card.Second.Value)
            / good.PArray.Sum(weight => weight.Value);

        // Cards that no guarantee forced, each with the misses before it; forced ones would
        // distort the shares.
        List<(int Misses, int Rarity)> unforced = [];
        int sinceEpic = 0, sinceLegend = 0;
        foreach (int rarity in Enumerable.Range(0, 10_000).SelectMany(_ => player.Get(Draw, Ten).Ints("draw_result")).Select(Rarity))
        {
            // The legendary guarantee goes first: where both fall due, a legendary card fulfils
            // the other too.
            if (sinceLegend + 1 == Parameters.LegendaryWithinDraws) Assert.Equal(2, rarity);
            else if (sinceEpic + 1 == Parameters.EpicWithinDraws) Assert.InRange(rarity, 1, 2);
            else unforced.Add((sinceEpic, rarity));
            sinceEpic = rarity >= 1 ? 0 : sinceEpic + 1;
            sinceLegend = rarity == 2 ? 0 : sinceLegend + 1;
        }

        // The chance grows with each miss, so every number of misses is judged by itself. For a
        // chance of 0.1 over 10,000 cards the tolerance is 4 × 0.003 = 0.012.
        Assert.All(unforced.GroupBy(card => card.Misses), cards =>
            AssertShare(row.GoodBasePercent.Value + cards.Key * row.GoodPerPercent.Value, [.. cards.Select(card => card.Rarity >= 1)]));
        AssertShare(legendaryShare, [.. unforced.Where(card => card.Rarity >= 1).Select(card => card.Rarity == 2)]);

        static int Rarity(int card) => CreatureData.Has(card) ? -1 : CreatureData.Get(card / 100).Rare.Value;

        // Within four standard deviations.
        static void AssertShare(double chance, bool[] hits) =>
            Assert.Equal(chance, hits.Average(hit => hit ? 1 : 0), 4 * Math.Sqrt(chance * (1 - chance) / hits.Length));
    }

    [Fact]
    public void TheDocumentHoldsTheTrueChanceOfTheNextCard()
    {
        using var world = new World();
        var player = world.Login();
        player.Save(new { Idiamond = "90000" });
        // After 58 draws the next card is at most the 59th without a legendary, so that guarantee
        // can't yet raise the chance to 1.
        for (int draws = 0, misses = 0; draws < 58; draws++)
        {
            int card = player.Get(Draw, One).Ints("draw_result")[0];
            misses = !CreatureData.Has(card) && CreatureData.Get(card / 100).Rare > 0 ? 0 : misses + 1;
            // Three misses give 0.1 + 0.09 = 0.19; after nine the next card is certain.
            Assert.Equal(misses == 9 ? 1 : 0.1 + 0.03 * misses, double.Parse(player.Document()["DHeroLuck"]), 4);
        }
    }

    /// <summary>
    /// The lambda carries the run from card to card, and Max keeps its highest value. For least 1,
    /// the rarities 0, -1, 1, 0 give 1, 2, 0, 1 and so 2. An empty array throws.
    /// </summary>
    static int LongestRunBelow(int least, int[] rarities)
    {
        int run = 0;
        return rarities.Max(rarity => run = rarity < least ? run + 1 : 0);
    }
}
