/*
 * Checks what players can draw and when: lottery draws, the wheel with its gifts, arena ranks, and
 * the seasons of wheel and arena. Pull, Wheel and Seasons do the larger parts for Check. Seasons
 * shows in three steps that no day is left out: the first season starts by Opening, each next one
 * starts the day after the one above ended, and the final one reaches Horizon. The order of the
 * rows therefore matters.
 */
using System.Globalization;
using Source = System.Runtime.CompilerServices.CallerArgumentExpressionAttribute;

namespace Baker.Tables.Checks;

/// <summary>Draws, the wheel, the arena, and seasons without a gap.</summary>
sealed class DrawRules(Content content) : RewardRules(content)
{
    const int Blocks = 16, FirstEquipmentDraw = 200;

    static readonly DateTime Opening = new(2026, 1, 1), Horizon = new(2099, 12, 31);

    protected override void Check()
    {
        Each<LotteryData>(draw =>
        {
            Shaped(draw.Tag, "D.+");
            Positive(draw.Num);
            Expect(draw.GoodBasePercent.Value is > 0 and < 1, "must lie between 0 and 1");
            Expect(draw.GoodPerPercent.Value is >= 0 and < 1, "must be from 0 to below 1");
            Pull(draw, draw.DropNormal);
            Pull(draw, draw.DropGood);
        });
        Wheel();
        Seasons<LuckyDrawSeason>(season => $"{season.start}", season => $"{season.end}", "yyyyMMdd");
        // The zeros are literal in this form, so a time other than midnight isn't read.
        Seasons<ArenaSeason>(season => season.StartTime, season => season.EndTime, "yyyy-MM-dd 00:00:00");

        Numbered<ArenaRank>();
        Neighbours<ArenaRank>((above, badge) => AtLeast(badge.Point, above.Point + 1));
        Each<ArenaRank>(badge =>
        {
            Text(badge.Name);
            Final(badge.SeasonRewards);
            Length(badge.SeasonRewardsNum, badge.SeasonRewards.Length);
        });
    }

    /// <summary>
    /// The compiler fills the last parameter with the caller's expression, such as draw.DropNormal,
    /// and it is handed on so that a report names that column and not reward.
    /// </summary>
    void Pull(LotteryData draw, int reward, [Source(nameof(reward))] string of = "")
    {
        // Draws from id 200 on need only pass as a reward; the rule of one card below is for lower
        // ids.
        if (draw.LotteryID >= FirstEquipmentDraw)
        {
            Reward(reward, of);
            return;
        }
        Drawable(reward, of);
        Expect(Stacks(reward) == 1 && Finals(reward).All(id => KindOf(id)?.ItemType is ItemData.ItemEnum.Creature or ItemData.ItemEnum.CreatureStar),
            "must give exactly one card", of);
    }

    void Wheel()
    {
        Named<LuckyDrawAward>([1]);
        Each<LuckyDrawAward>(wheel =>
        {
            Length(wheel.RewardID, Blocks);
            Final(wheel.RewardID);
            Length(wheel.RewardNum, Blocks);
            Positive(wheel.RewardNum);
            Length(wheel.RewardWeight, Blocks);
            Positive(wheel.RewardWeight);
            // The cast to decimal rounds a float to about seven digits, so 0.06 becomes exactly 6
            // hundredths and the sum can be compared with ==. Fifteen weights of 0.06 and one of
            // 0.1 make 90 + 10 = 100 and pass.
            Expect(wheel.RewardWeight.Select(weight => (decimal)weight.Value * 100).ToList() is var percents
                && percents.All(decimal.IsInteger) && percents.Sum() == 100,
                "must be whole hundredths that add up to 1");
        });
        Named<LuckyDrawAccumulation>([1]);
        Each<LuckyDrawAccumulation>(gifts =>
        {
            Expect(Rises(Plain(gifts.Frequency)), "must rise");
            Length(gifts.RewardID, gifts.Frequency.Length);
            Final(gifts.RewardID, equipment: true);
            Length(gifts.RewardNum, gifts.Frequency.Length);
            Positive(gifts.RewardNum);
        });
        Each<LuckyDrawSeason>(season =>
        {
            Link<LuckyDrawAward>(season.OrdinaryReward);
            Link<LuckyDrawAccumulation>(season.CumulativeRewards);
            Filled(season.BgPath);
            Filled(season.DisplayPrefab);
            Filled(season.Background);
        });
    }

    /// <summary>Outside a season the feature is shut, so every day from the opening to the horizon must have one.</summary>
    void Seasons<T>(Func<T, string> start, Func<T, string> end, string form,
        [Source(nameof(start))] string ofStart = "", [Source(nameof(end))] string ofEnd = "")
        where T : class, IRow
    {
        DateTime? Day(string cell) => DateTime.TryParseExact(cell, form, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day) ? day : null;
        Numbered<T>();
        Each<T>(season =>
        {
            Expect(Day(start(season)) != null, $"must be a day in the form {form}", ofStart);
            // An unreadable end gives null, for which >= is false, so it fails. An unreadable
            // start counts as the earliest date, so that only its own rule reports it.
            Expect(Day(end(season)) >= (Day(start(season)) ?? default), $"must be a day in the form {form}, and not before the start", ofEnd);
        });
        Named<T>([1], season => Expect(Day(start(season))!.Value <= Opening, $"must be {Opening:yyyy-MM-dd} or earlier", ofStart));
        // The end day still belongs to its season: after one that ends on the 31st, the next must
        // start on the 1st.
        Neighbours<T>((above, season) =>
            Expect(Day(start(season))!.Value == Day(end(above))!.Value.AddDays(1), "must be the day after the season before", ofStart));
        Last<T>(season => Expect(Day(end(season))!.Value >= Horizon, $"the seasons must reach {Horizon:yyyy-MM-dd}", ofEnd));
    }
}
