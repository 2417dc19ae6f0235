namespace ZovGame;

/// <summary>What the draw page says of the chances, read from the rows by which the server draws.</summary>
/// <param name="Base">The chance of an epic hero or better right after one.</param>
/// <param name="LegendaryOneIn">Of so many such heroes one is legendary, the guarantee aside.</param>
public sealed record HeroOdds(float Base, float PerMiss, int LegendaryOneIn, int EpicWithin, int LegendaryWithin)
{
    const int Legendary = 2;

    public string Text => string.Format(LocalModule.Local("ui_draw_odds{0}{1}{2}{3}{4}"),
        Math.Round(Base * 100, 1), Math.Round(PerMiss * 100, 1), LegendaryOneIn, EpicWithin, LegendaryWithin);

    public static HeroOdds OfTables()
    {
        var row = LotteryData.Get(DrawIndex.TenHeroes);
        var good = RandomData.Get(DropData.Get(row.DropGood).IDArray[0]);
        var cards = good.IDArray
            .Zip(good.PArray, (card, weight) => (CreatureData.Get(card / IDTools.StarDigits).Rare, Weight: (double)weight.Value))
            .ToList();
        double oneIn = cards.Sum(card => card.Weight) / cards.Where(card => card.Rare == Legendary).Sum(card => card.Weight);
        return new(
            row.GoodBasePercent, row.GoodPerPercent, (int)Math.Round(oneIn), Parameters.EpicWithinDraws, Parameters.LegendaryWithinDraws);
    }
}
