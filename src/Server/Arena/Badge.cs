namespace Server;

/// <summary>
/// A band of credit: what is at stake in it, what it pays the first time, and what it pays and leaves at the end of a season.
/// </summary>
sealed record Badge(
    int Id, string Name, int Point, int Reset, int WinStake, int LossStake, int Diamonds, int[] SeasonItems, int[] SeasonAmounts)
{
    const double CreditForTenfoldOdds = 400;

    public static int StartCredit => Rules.Badges[0].Point;

    public static Badge Of(int credit) => Rules.Badges.LastOrDefault(badge => badge.Point <= credit) ?? Rules.Badges[0];

    /// <summary>The less an outcome was to be expected, the more it moves. A win always pays, and nobody falls below the start.</summary>
    public static int CreditAfter(int own, int rival, bool won)
    {
        double expected = 1 / (1 + Math.Pow(10, (rival - own) / CreditForTenfoldOdds));
        return won
            ? own + Math.Max(1, (int)Math.Round(Of(own).WinStake * (1 - expected)))
            : Math.Max(StartCredit, own - (int)Math.Round(Of(own).LossStake * expected));
    }
}
