/*
 * Checks the rows that are asked for by a fixed name or number: constants in ConfigData, numbered
 * parameters and daily counters. Check goes from top to bottom, first over each constant's name
 * and then over the values or linked rows that single constants must have. Reward, Stacks and
 * Finals let it judge a drop by what it gives, not by its id alone. At the end it goes through
 * Reserved, whose tables must have no rows.
 */
using ZovGame;

namespace Baker.Tables.Checks;

/// <summary>Named and numbered constants, daily counters, and the tables that stay empty.</summary>
sealed class ConstantRules(Content content) : RewardRules(content)
{
    /// <summary>
    /// Holds the names of the fields of Con, not their values, and the first rule compares ConfigID
    /// with these.
    /// </summary>
    static readonly string[] Names = [.. typeof(Con).GetFields().Select(constant => constant.Name)];

    /// <summary>
    /// A table has to leave this list when something starts to read it; until then a single row in
    /// it fails the check.
    /// </summary>
    static readonly Type[] Reserved =
    [
        typeof(GridMap), typeof(GridMapBuff), typeof(GridMapChapter), typeof(GridMapDrop), typeof(GridMapEnemy), typeof(GridMapItem),
        typeof(BuildingGrade), typeof(BuildingUpgrade), typeof(Artifact), typeof(MaterialData), typeof(Transaction), typeof(DrillingMachineReward),
        typeof(ExplorMainData), typeof(RogueFightData), typeof(RogueRankData), typeof(RogueStoreData), typeof(RoguelikeEven), typeof(RoguelikeSacred),
        typeof(ReportEventData), typeof(ReportPropertyData), typeof(FramePopData),
        typeof(PhysiqueStarData), typeof(A_AttachBuffData), typeof(AdventureRewardData),
        typeof(EveryweekCountData), typeof(fund), typeof(GrowthFundData),
        typeof(ArenaRobot), typeof(RankData), typeof(VipPrivilege), typeof(ZZZ_StaticSceneItemData),
        typeof(BondageData),
    ];

    protected override void Check()
    {
        Each<ConfigData>(constant => Expect(Names.Contains(constant.ConfigID), "the game knows no such constant"));
        // No test is passed for this one: to name the row is the whole rule.
        Named<ConfigData>([Con.LvR]);
        Named<ConfigData>([Con.HitEnergy], constant => Is(constant.Float.Value, 100));
        Named<ConfigData>([Con.BatteryDrillingScale], constant => AtLeast(constant.Long, 2));
        Named<ConfigData>([Con.FormulaID_CE], constant => Link<MathFormulaData>(constant.Int));
        Named<ConfigData>([Con.LuckyDrawTimes_One], constant => Is(constant.Int.Value, 1));
        Named<ConfigData>([Con.LuckyDrawTimes_Five], constant => AtLeast(constant.Int, 2));
        Named<ConfigData>([Con.BatteryGiftDropID, Con.TutorialDrop, Con.AccountFirstBuyDropID, Con.One_AdLotteryID_Equip], constant => Reward(constant.Int));
        // Looks only at the first entry of the drop, so others may follow it; a missing row gives
        // null, which doesn't match and fails.
        Named<ConfigData>([Con.FirstDropID], constant =>
            Expect(Find<DropData>(constant.Int)?.IDArray is [var first, ..] && IsKind(first, ItemData.ItemEnum.CreatureStar),
                "must be a drop that begins with a hero"));
        // Stricter than the rule above: one stack in all, and each final item a hero.
        Named<ConfigData>([Con.FirstLotteryDropID], constant =>
            Expect(Stacks(constant.Int) == 1 && Finals(constant.Int).All(id => IsKind(id, ItemData.ItemEnum.CreatureStar)), "must give exactly one hero"));
        Named<ConfigData>([Con.OnePayCostID, Con.TenPayCostID, Con.OnePayCostID_Equip, Con.TenPayCostID_Equip], constant =>
            Expect(Plain(Find<CostData>(constant.Int)?.IDArray ?? []) is [Diamonds], "must be a price in diamonds alone"));

        Named<ConfigData>([Con.One_PayLotteryID, Con.One_AdLotteryID, Con.One_DailyFreeLotteryID], constant => Positive(constant.Int));
        // Without a LotteryData row the comparison is null == 10, which is false, so a dead id
        // fails too.
        Named<ConfigData>([Con.Ten_LotteryID, Con.Ten_LotteryID_Equip], constant =>
            Expect(Find<LotteryData>(constant.Int)?.Num.Value == 10, "must be a draw of ten"));
        Named<ConfigData>([Con.One_PayLotteryID_Equip], constant => Expect(Find<LotteryData>(constant.Int)?.Num.Value == 1, "must be a draw of one"));
        // Rows whose ConfigID doesn't contain LotteryID have null for a key.
        Unique<ConfigData>(constant => constant.ConfigID.Contains("LotteryID") ? constant.Int : null, "another draw has this id", ".Int");

        Named<Parameter>([17, 18, .. Span(28, 31)], parameter => AtLeast(parameter.Data, 0));
        Named<Parameter>([8, 16, 23, 24, 25], parameter => Positive(parameter.Data));
        Named<Parameter>([21], arenaCounter => Link<EverydayCountData>(arenaCounter.Data));
        foreach (var (key, value) in new[] { (1, 60), (2, 90), (3, 90), (26, 10_000), (27, 20_000), (34, 1500) })
            Named<Parameter>([key], parameter => Expect(parameter.Data == value, $"the fights were balanced with {value}"));

        Named<EverydayCountData>([.. Span(1, 9), 21, 25, 26, .. Span(38, 41), 46, 49]);
        Named<EverydayCountData>([10, 11], counter => Is(counter.MaxCount.Value, 1));
        Each<EverydayCountData>(counter => AtLeast(counter.MaxCount, 1));

        foreach (var table in Reserved) ExpectOf(table, Content[table].Count == 0, "is read by nothing, so rows in it would do nothing");
    }
}
