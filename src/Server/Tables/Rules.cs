using System.Globalization;
using ZovGame;

namespace Server;

/// <summary>The server's prices, chances, badges, seasons and texts, from the same tables that the client shows.</summary>
static class Rules
{
    public const int Diamond = 2000;

    const int StarDigits = 100;

    public static Badge[] Badges => field ??=
    [
        .. ArenaRank.All.Select(row => new Badge(
            row.Id, row.Name, row.Point, row.Reset, row.K1, row.K2, row.RankRewards,
            Xint.ConvertArray(row.SeasonRewards), Xint.ConvertArray(row.SeasonRewardsNum))),
    ];

    public static Season[] Seasons =>
        field ??= [.. ArenaSeason.All.Select(row => new Season(row.SeasonID, Day(row.StartTime), Day(row.EndTime)))];

    public static int TowerFloors => DustFightData.GetNum();

    public static int FreeDrawsADay => EverydayCountData.Get(ConfigInGame.Lottery_One_Free_Daily_ID).MaxCount;

    public static int CertainWithin(Grade grade) => grade switch
    {
        Grade.Legendary => Parameters.LegendaryWithinDraws,
        Grade.Epic => Parameters.EpicWithinDraws,
        _ => Parameters.HeroWithinDraws,
    };

    public static int Price(string constant)
    {
        var cost = CostData.Get(Con.Int(constant));
        return cost.IDArray.Zip(cost.NumArray).Where(part => part.First == Diamond).Sum(part => part.Second.Value);
    }

    public static Lottery Lottery(string constant)
    {
        var row = LotteryData.Get(Con.Int(constant));
        return new([.. Cards(row.DropNormal, 1)], [.. Cards(row.DropGood, 1)], row.GoodBasePercent.Value, row.GoodPerPercent.Value, row.Tag);
    }

    /// <summary>A text in the language with this code of the player's document.</summary>
    public static string Text(string key, int language) => LanguageData.GetData(key) is { } row ? row.In(language) : key;

    static DateTime Day(string moment) => DateTime.Parse(moment, CultureInfo.InvariantCulture).Date;

    /// <summary>
    /// All that an id can come to, with its share.
    /// The guarantees need to know each card, so the server does not leave the last pick to the client.
    /// </summary>
    static IEnumerable<Card> Cards(int id, double share)
    {
        if (DropData.Has(id)) return Cards(DropData.Get(id).IDArray.Single(), share);
        if (!RandomData.Has(id)) return [new(id, GradeOf(id), share)];
        var row = RandomData.Get(id);
        double total = row.PArray.Sum(weight => weight.Value);
        return row.IDArray.Zip(row.PArray).SelectMany(pick => Cards(pick.First, share * pick.Second.Value / total));
    }

    /// <summary>A card is a creature, or a creature times 100 plus its star.</summary>
    static Grade GradeOf(int card)
    {
        var creature = CreatureData.Get(CreatureData.Has(card) ? card : card / StarDigits);
        return creature.DustNum > 0 ? Grade.Dust : Grade.Rare + creature.Rare.Value;
    }
}
