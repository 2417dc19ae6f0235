namespace Server;

enum Grade { Dust, Rare, Epic, Legendary }

sealed record Card(int Id, Grade Grade, double Weight);

/// <summary>How many cards a player has seen since the last of each grade or a better one.</summary>
readonly record struct Luck(int SinceHero, int SinceEpic, int SinceLegend)
{
    /// <summary>The least that the guarantees allow for the next card.</summary>
    public Grade Due =>
        IsDue(SinceLegend, Grade.Legendary) ? Grade.Legendary
        : IsDue(SinceEpic, Grade.Epic) ? Grade.Epic
        : IsDue(SinceHero, Grade.Rare) ? Grade.Rare
        : Grade.Dust;

    public Luck After(Grade grade) =>
        new(grade >= Grade.Rare ? 0 : SinceHero + 1,
            grade >= Grade.Epic ? 0 : SinceEpic + 1,
            grade >= Grade.Legendary ? 0 : SinceLegend + 1);

    static bool IsDue(int since, Grade grade) => since + 1 >= Rules.CertainWithin(grade);
}

/// <summary>Two piles of cards, and a chance of the good one that rises with every miss.</summary>
sealed record Lottery(Card[] Normal, Card[] Good, double BaseChance, double ChancePerMiss, string Tag)
{
    public double GoodChance(Luck luck) => luck.Due >= Grade.Epic ? 1 : Math.Min(1, BaseChance + luck.SinceEpic * ChancePerMiss);

    public Card Pick(Luck luck, Random chance)
    {
        var due = luck.Due;
        var cards = Array.FindAll(chance.NextDouble() < GoodChance(luck) ? Good : Normal, card => card.Grade >= due);
        double mark = chance.NextDouble() * cards.Sum(card => card.Weight);
        return Array.Find(cards, card => (mark -= card.Weight) < 0) ?? cards[^1];
    }
}
