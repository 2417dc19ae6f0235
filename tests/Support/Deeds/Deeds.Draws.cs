/*
 * Prepares and finds the keys that draw heroes and gear or spin the wheel, each listed with the
 * goods that one press moves. Given plants prices, drops and counters through Cards, Pool, Booth
 * or Prize where they are needed; Find then opens the page through HeroPage, Strip, GearPage or
 * Spins and hands back the key, or null. Given has to run first, since the listed amounts hold
 * only for the planted rows. Those rows and counters are shared between deeds, so the last one
 * prepared decides what they hold.
 */
using static ZovGame.CountTaskModule;

namespace Support;

// Heroes, gear and the wheel.
public static partial class Deeds
{
    const int FreeHero = ConfigInGame.Lottery_One_Free_Daily_ID, GuaranteedHero = 30002;

    static LuckyDrawModule Wheel => LuckyDrawModule.Instance;

    /// <summary>
    /// Built anew at each reading. The lambdas run only when a deed is prepared or looked for, and
    /// names must stay unique in all lists, because Ready picks its deed with Single.
    /// </summary>
    static Deed[] Draws =>
    [
        new("a hero", () => Cards(free: 0), game => HeroPage(game).onepaybtn, ("diamonds", -100), ("heroes", 1), ("stars", 2)),
        new("ten heroes", () => Cards(free: 0), game => HeroPage(game).tenbtn, ("diamonds", -900), ("heroes", 10), ("stars", 20)),
        new("ten more heroes", () => Cards(free: 0), Rebuy, ("diamonds", -900), ("heroes", 10), ("stars", 20)) { Alone = true },
        new("a free hero", () => Cards(free: 1), game => HeroPage(game).FreeDailyBtn, ("heroes", 1), ("stars", 2), ($"tries of {FreeHero}", -1)),
        new("the guaranteed hero", () => Prize(HeroGuarantee, GuaranteedHero),
            game => game.Paper<LotteryPickAresChloe>(LotteryPickAresChloe.Show).Get30002Btn, ("heroes", 1), ("stars", 5)),
        new("the card for the first plays", () => Prize(FirstAdHero), game => Strip<EverydayGoldHeroUI_f>(game)?.GetGHeroBtn,
            ("heroes", 1), ("stars", 5), ("tries of 11", -1)) { Alone = true },
        new("the day's card for plays", () => Prize(DailyAdHeroes), game => Strip<EverydayGoldHeroUI_n>(game)?.GetPHeroBtn,
            ("heroes", 1), ("stars", 5), ("tries of 10", -1)),
        new("a play for a card", () => { }, game =>
        {
            // The constant is taken as ticks. The clock moves on before the strip is opened, so
            // the key is read in its state after the wait.
            game.Stage.Clock.Skip(TimeSpan.FromTicks(ConfigInGame.EverydayGoldAdCount));
            return Strip<AdHeroPanel>(game)?.WatchAdBtn;
        }, ("plays", 1)),
        new("a piece", Pool, game => GearPage(game).onepaybtn, ("diamonds", -60), ("screw", 1)),
        new("ten pieces", Pool, game => GearPage(game).tenbtn, ("diamonds", -540), ("screw", 10)),
        new("a piece for a play", Pool, game => GearPage(game).oneadbtn, ("plays", 1), ("screw", 1), ($"tries of {LotteryModule.EquipAdsLeft}", -1)),
        new("the guaranteed piece", () => Prize(EquipGuarantee), game => GearPage(game).slider.Button, ("pieces", 1)),
        new("a spin", () => Booth(free: false), game => Wheel.IsNewDay ? null : Spins(game).BtnSpin, ("diamonds", -80), ("screw", 1)),
        new("five spins", () => Booth(free: false), game => Spins(game).BtnSpinMulti, ("diamonds", -360), ("screw", 5)),
        new("a free spin", () => Booth(free: true), game => Wheel.IsNewDay ? Spins(game).BtnSpin : null, ("screw", 1)),
        new("a reward for spins", () =>
        {
            // Two spins reach the first mark and stay far below 9999, so the one reward due is 7
            // rivets. InitAccumulationData comes last, once the row and the count are set.
            Planted.Row(Wheel.Accumulation, row => (row.Frequency, row.RewardID, row.RewardNum) = ([2, 9999], [Rivet, Screw], [7, 1]));
            DataModule.LuckyDrawTimes = 2;
            Wheel.InitAccumulationData();
        }, game => Spins(game).BoxParent.AllBelow<ItemDrawAccumulation>().First(tile => tile.Live).btn, ("rivet", 7)),
    ];

    /// <summary>Every card is the same hero, who can gain no star.</summary>
    static void Cards(int free)
    {
        Left(FreeHero, free);
        Price(Con.Int(Con.OnePayCostID), 100);
        Price(Con.Int(Con.TenPayCostID), 900);
        Stars();
        // Normal and good drop both lead to a single outcome with weight 1, so it doesn't matter
        // which one is drawn. The id carries the star in its low digits: ten heroes with 2 stars
        // make the 20 stars listed.
        var lottery = LotteryData.Get(DrawIndex.TenHeroes);
        foreach (int drop in (int[])[lottery.DropNormal, lottery.DropGood])
            Planted.Row(RandomData.Get(DropData.Get(drop).IDArray[0]), row => (row.IDArray, row.PArray) = ([Legend * IDTools.StarDigits + 2], [1]));
    }

    static void Pool()
    {
        Price(Con.Int(Con.OnePayCostID_Equip), 60);
        Price(Con.Int(Con.TenPayCostID_Equip), 540);
        // All three drops give one screw, so one piece, ten pieces and the piece for a play pay 1,
        // 10 and 1.
        var lottery = LotteryData.Get(DrawIndex.TenPieces);
        foreach (int drop in (int[])[lottery.DropNormal, lottery.DropGood, DrawIndex.AdPiece]) Drops(drop, Screw);
    }

    static void Booth(bool free)
    {
        Price(LuckyDrawModule.SingleCost, 80);
        Price(LuckyDrawModule.MultiCost, 360);
        // Each slot becomes one screw while the number of slots stays, so the result is the same
        // wherever the wheel stops.
        Planted.Row(LuckyDrawAward.Get(Wheel.Season.OrdinaryReward), row =>
        {
            row.RewardID = [.. row.RewardID.Select(_ => (Xint)Screw)];
            row.RewardNum = [.. row.RewardNum.Select(_ => (Xint)1)];
        });
        // Time stamp 0 makes the spin of a new day free, the present time makes it cost 80. Both
        // single spins check IsNewDay in Find, as they share one button.
        DataModule.LuckyDrawDailyFirstTimeStamp = free ? 0 : TimeModule.Instance.CurSeverTimeStamp();
        Wheel.Init();
    }

    /// <summary>Fills a count task up to its first reward, which is a hero with five stars unless the task has none of its own.</summary>
    static void Prize(int task, int drop = 0)
    {
        if (task == DailyAdHeroes) SetNew(task);
        // Zeros are left out, so a task without drops of its own and without the extra one gets
        // only its count.
        foreach (int reward in CountTaskData.Get(task).DropIDs.Select(reward => reward.Value).Append(drop).Where(reward => reward > 0))
            Drops(reward, Legend * IDTools.StarDigits + 5);
        CountTaskModule.Instance.Add([task], CountTaskData.Get(task).DropCountNums[0]);
    }

    static LotteryHero HeroPage(Game game) => game.Page<LotteryFrame>(() => LotteryFrame.TurnTo(LotteryFrame.Tag.hero)).LotteryHero;

    static T? Strip<T>(Game game) where T : AdHeroPanel => HeroPage(game).Point.GetBelow<T>();

    static LotteryEquip GearPage(Game game) => game.Page<LotteryFrame>(() => LotteryFrame.TurnTo(LotteryFrame.Tag.equip)).LotteryEquip;

    static LuckyDrawFrame Spins(Game game) => game.Paper<LuckyDrawFrame>(() => ZovFrame.ShowFrame(FrameEnum.LuckyDrawFrame));

    /// <summary>
    /// The first ten heroes are drawn on the way, before the returned key is pressed. Their price
    /// and cards aren't among the listed changes, so the deed counts the second draw only.
    /// </summary>
    static Button Rebuy(Game game)
    {
        game.Press(HeroPage(game).tenbtn, 3);
        var cards = game.Window<GetTenCardFrame>();
        game.Press(cards.AutoOpenBtn, 4.2f);
        while (game.Shows(FrameEnum.HeroNewShowFrame)) game.Press(game.Window<HeroNewShowFrame>().OkBtn, 1);
        return cards.RebuyBtn;
    }
}
