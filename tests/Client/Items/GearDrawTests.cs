/*
 * Tests the equipment draw from the odds of a pool to the taps on the draw page, and the count
 * tasks whose stages pay out heroes or items. Drops and Planted.Row fix what a pool yields, so
 * that purse, stock and counters can be compared exactly. Two tests instead use the game's own
 * tables and hold the conversion of doubles against shop prices, with Worth as the measure.
 * Several others tap at a fixed spot on the screen, because the danger there is that a tap meant
 * for one window lands on the next.
 */
using static ZovGame.CountTaskModule;

namespace Client.Tests;

/// <summary>The equipment draw, and the count tasks that plays and draws fill.</summary>
public sealed class GearDrawTests : DrawTest
{
    /// <summary>
    /// The chance starts at 0 and grows by 1.5 with a miss, which is more than certainty. So the
    /// first draw misses, the second hits and sets the chance back to 0, and the five results
    /// alternate. The last one is a miss, which leaves 1.5 for the next draw.
    /// </summary>
    [Fact]
    public void APoolsChanceRisesWithEveryMissAndFallsBackAfterAHit()
    {
        var row = LotteryData.Get(DrawIndex.TenPieces);
        Planted.Row(row, pool =>
        {
            pool.GoodBasePercent = 0f;
            pool.GoodPerPercent = 1.5f;
            pool.Num = 5;
        });
        Drops(row.DropNormal, (Screw, 1));
        Drops(row.DropGood, (Rivet, 1));

        var rolled = Some.Change(() => LotteryModule.Instance.Lottery_Equip(DrawIndex.TenPieces));

        Assert.Equal([Screw, Rivet, Screw, Rivet, Screw], rolled.Select(stack => stack.ID));
        Assert.Equal(1.5f, LotteryModule.GetPercent(DrawIndex.TenPieces));
    }

    [Fact]
    public void TenPiecesArePaidCountedAndGrantedInOneUploadWithTheirDoublesConverted()
    {
        var row = LotteryData.Get(DrawIndex.TenPieces);
        // Both pools yield the sword, so luck plays no part. The first of the ten is kept at level
        // 1, and the other nine turn into 2 screws each, which makes 18.
        Drops(row.DropNormal, (Sword, 1));
        Drops(row.DropGood, (Sword, 1));
        Drops(EquipData.Get(Sword).RepeatDropID, (Screw, 2));
        var page = GearPage();
        // Uploads made while the page was opened are forgotten here, so the count of 1 below
        // belongs to the purchase alone.
        game.Server.Heard.Clear();

        Press(page.tenbtn);

        Assert.Equal((1, 18, Purse - Price(Con.TenPayCostID_Equip)), (DataModule.GetEquip(Sword), DataModule.GetItem(Screw), DataModule.Diamond));
        Assert.Equal((1, 10, true), (UploadCount, Counted(EquipGuarantee), game.Shows(FrameEnum.GetItemsFrame)));
        Assert.Equal($"{Sword} lottery_equip_10", Reported(EventReport.EventEnum.E_LOTTERY_EQUIP, "equip_id", "lottery_equip_type"));
    }

    /// <summary>
    /// Every piece is owned, so whatever is drawn is converted and has a price in Worth. The pools
    /// are the real ones and the result is random, so the average of 300 tens is compared, and only
    /// with a lower limit.
    /// </summary>
    [Fact]
    public void WhoOwnsEveryPieceGetsForADrawWhatTheShopWouldGiveForItsPrice()
    {
        const int Tens = 300;
        foreach (int piece in EquipData.GetKeys()) Some.Piece(piece, 1);

        double worth = Some.Change(() => Enumerable.Range(0, Tens)
            .Sum(_ => Worth(EquipModule.Instance.HandleEquipDrop(LotteryModule.Instance.Lottery_Equip(DrawIndex.TenPieces)))));

        Assert.InRange(worth / Tens, Price(Con.TenPayCostID_Equip), double.MaxValue);
    }

    [Fact]
    public void ADoubleFromAParcelIsWorthTheParcelsPrice()
    {
        // A parcel's place in this array is the quality of the pieces it brings, which is why
        // IndexOf can serve as Quality below. It returns -1 for other goods, and the filter drops
        // those rows before their price is looked at.
        int[] parcels = [1167, 1168, 1169];
        var sold = StoreData.All.Where(row => row.CostType == StoreModule.COST_TAG)
            .Select(row => (row.Cost, Quality: Array.IndexOf(parcels, ItemTools.GetItemID(ItemTools.GetDrops(row.GetValue)[0].ID))))
            .Where(row => row.Quality >= 0 && CostData.Get(row.Cost).IDArray[0] == ItemTools.ID_Diamond).ToList();

        // Assert.All passes on an empty list, so this line makes sure that some parcel was found.
        Assert.NotEmpty(sold);
        Assert.All(sold, parcel => Assert.All(EquipModule.Instance.GetEquipsIdListByQuality(parcel.Quality)!, piece =>
            Assert.InRange(Worth(ItemTools.GetDrops(EquipData.Get(piece).RepeatDropID)), (int)CostData.Get(parcel.Cost).NumArray[0], double.MaxValue)));
    }

    /// <summary>
    /// The draw is tapped while the line is blocked, and the diamonds vanish before its turn comes.
    /// The price must be checked when the draw is carried out: the last diamond stays, the
    /// guarantee doesn't move and no reward is shown.
    /// </summary>
    [Fact]
    public void ADrawWhosePriceWasSpentWhileItWaitedGivesNothing()
    {
        var page = GearPage();
        BlockTheLine();
        game.Tap(page.onepaybtn);
        Some.Change(() => DataModule.Diamond = 1);
        game.Settle();
        game.Run(1);

        Assert.Equal((1, 0, false), (DataModule.Diamond, Counted(EquipGuarantee), game.Shows(FrameEnum.GetItemsFrame)));
    }

    /// <summary>
    /// The day's limit is set to 2. After the first play the key is locked, and the loop waits up
    /// to 61 seconds for it. After the second it is open although nothing is left, because a press
    /// then has to give the farewell message. Each play also adds one to the guarantee and to the
    /// first hero's strip, and costs no diamonds.
    /// </summary>
    [Fact]
    public void APlayBringsAPieceThenAMinutesWaitAndTheLastOneGoodNight()
    {
        Planted.Row(EverydayCountData.Get(LotteryModule.EquipAdsLeft), row => row.MaxCount = 2);
        Drops(DrawIndex.AdPiece, (Screw, 1));
        var page = GearPage();
        for (int play = 1; play <= 2; play++)
        {
            game.RunUntil(() => page.oneadbtn.Interactable, 61);
            Press(page.oneadbtn, Curtain.Seconds + 2);
            ZovFrame.HideFrame(FrameEnum.GetItemsFrame);
            Assert.Equal((play, play, play), (DataModule.GetItem(Screw), Counted(EquipGuarantee), Counted(FirstAdHero)));
            Assert.Equal(play == 2, page.oneadbtn.Interactable);
        }
        game.Run(1);
        Press(page.oneadbtn);

        Assert.Equal(["SEE_YOU_TOMORROW"], game.Said);
        Assert.Equal(("0", false, Purse), (page.Timeleft.Value, page.LightObj.Active, DataModule.Diamond));
    }

    /// <summary>The answer comes in the first frame or between two taps.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.25f)]
    public void WhoDrumsOnTheKeyBuysOnePieceAndSeesItAsARewardAndThenByItself(float late)
    {
        var row = LotteryData.Get(DrawIndex.OnePiece);
        Drops(row.DropNormal, (Sword, 1));
        Drops(row.DropGood, (Sword, 1));
        var page = GearPage();
        // The spot is taken once, and Drag without any movement taps it whatever lies there by
        // then. After the purchase the taps fall on the windows that have opened, and these must
        // neither buy again nor close unseen.
        var at = game.Middle(page.onepaybtn.Node);
        game.Server.Spoil(Uploads, Faults.Late(late));

        for (int tap = 0; tap < 12; tap++)
        {
            game.Drag(at, default, Clock.Frame);
            game.Run(0.2f);
        }

        // The price is gone once despite twelve taps. The reward window and then the window of the
        // new piece are both still there to be closed.
        Assert.Equal(Purse - Price(Con.OnePayCostID_Equip), DataModule.Diamond);
        Press(game.Window<GetItemsFrame>().close);
        Press(game.Window<EquipNewShowFrame>().BackBtn);
        Assert.False(game.Shows(FrameEnum.EquipNewShowFrame));
    }

    /// <summary>The more rows of rewards there are, the lower lies the key below them.</summary>
    [Theory]
    [InlineData(LotteryFrame.Tag.hero, 1, 0.45f, -0.45f)]
    [InlineData(LotteryFrame.Tag.equip, 10, 0, -0.4f)]
    [InlineData(LotteryFrame.Tag.equip, 10, 0.45f, -0.4f)]
    [InlineData(LotteryFrame.Tag.equip, 14, 0, 0.4f)]
    [InlineData(LotteryFrame.Tag.equip, 14, 0.45f, 0.4f)]
    public void WhoTapsOnceTooOftenToCloseTheRewardsBuysNothingAndStartsNoPlay(LotteryFrame.Tag page, int rewards, float side, float up)
    {
        LotteryFrame.TurnTo(page);
        GetItemsFrame.Show([.. Enumerable.Range(0, rewards).Select(_ => new ItemObj(Sword, -1))]);
        game.Run(rewards + 1);
        var key = game.Window<GetItemsFrame>().close.Node;
        // side and up are fractions of the key's own size, and its World matrix turns them into a
        // point on the stage. A tap near the edge can thus hit the key and, once the window is
        // gone, something else below it.
        var at = Vector2.Transform(key.Area!.Size * new Vector2(side, up), key.World);

        // The first tap closes the rewards and the second comes half a second later at the same
        // point, where the page may have a key that buys or starts a play. It must have no effect.
        for (int tap = 0; tap < 2; tap++)
        {
            game.Drag(at, default, Clock.Frame);
            game.Run(0.5f);
        }

        Assert.Equal((false, false, Purse), (game.Shows(FrameEnum.GetItemsFrame), PuppetTheatre.Instance.Playing, DataModule.Diamond));
    }

    /// <summary>On a tall screen the key that leaves a play lies over the one that starts it.</summary>
    [Fact]
    public void WhoLeavesAPlayWithOneTapTooManyStartsNoOther()
    {
        game.Stage.Resize(new(400, 900));
        Press(GearPage().oneadbtn);
        // The point is worked out while the curtain is up, since the first tap takes it away. The
        // second tap then meets whatever the page has there.
        var leave = game.Middle(game.Stage.Root.GetBelow<Curtain>()!.Leave.Node);

        for (int tap = 0; tap < 2; tap++)
        {
            game.Drag(leave, default, Clock.Frame);
            game.Run(0.5f);
            Assert.False(PuppetTheatre.Instance.Playing);
        }
    }

    /// <summary>
    /// The team's hero has the sword and the keepsake, so the apron is the one missing piece of the
    /// three. Below the goal the bar only says that more draws are needed. With the goal reached it
    /// grants the apron at level 1, and the counter returns to 0.
    /// </summary>
    [Fact]
    public void TheGuaranteeBringsThePieceThatTheTeamLacks()
    {
        Some.Team(Some.Hero(Rhea));
        Some.Piece(Sword, 1);
        Some.Piece(Keepsake, 1);
        var bar = GearPage().slider;
        Press(bar.Button);
        Assert.Equal(["need_to_draw_more"], game.Said);
        game.Answer();
        game.Run(0.5f);

        Count(EquipGuarantee, 999);
        Assert.True(bar.TagGo.Active);
        Press(bar.Button);

        Assert.Equal((1, 0, false), (DataModule.GetEquip(Apron), Counted(EquipGuarantee), bar.TagGo.Active));
    }

    /// <summary>
    /// The stages need 4 and 9, and the 0 in third place means there is no such stage, so index 2
    /// is refused even with a count of 9. A count of 8 misses the second stage by one, while
    /// exactly 4 is enough for the first. Only the paid case gives the 3 screws and uses up the
    /// day's one claim; a refusal leaves both untouched.
    /// </summary>
    [Theory]
    [InlineData(77, 0, 9, 0, 1, NoSuchTask)]
    [InlineData(DailyAdHeroes, 2, 9, 0, 1, NoSuchStage)]
    [InlineData(DailyAdHeroes, 1, 8, 0, 1, NotReached)]
    [InlineData(DailyAdHeroes, 0, 9, 1, 1, AlreadyClaimed)]
    [InlineData(DailyAdHeroes, 0, 9, 0, 0, CountTaskModule.NoneLeftToday)]
    [InlineData(DailyAdHeroes, 0, 4, 0, 1, 0)]
    public void AStageIsPaidOnlyWhenItIsReachedUnclaimedAndLeftToday(int task, int stage, int count, int claimed, int left, int code)
    {
        const int Limit = 10, Prize = 30205;
        Planted.Row(EverydayCountData.Get(Limit), row => row.MaxCount = left);
        Planted.Row(CountTaskData.Get(DailyAdHeroes), row =>
        {
            row.DropCountNums = [4, 9, 0];
            row.DropIDs = [Prize];
            row.LimitIndexs = [Limit];
        });
        Drops(Prize, (Screw, 3));
        Some.Change(() => DataModule.SetRealCountTask(DailyAdHeroes, new() { ID = DailyAdHeroes, C = count, L = [claimed, 0] }));

        Assert.Equal(code, Some.Change(() => CountTaskModule.Instance.FinishTask(task, stage)));
        Assert.Equal(code == 0 ? (3, 0) : (0, left), (DataModule.GetItem(Screw), TimeLeftCountModule.Instance.GetCount(Limit)));
    }

    [Fact]
    public void PlaysFillTheFirstStripAndItsHeroMakesWayForTheDailyOne()
    {
        int heroes = DataModule.HeroCount;
        Count(FirstAdHero, CountTaskData.Get(FirstAdHero).FullCount - 1);
        var first = HeroPage().Point.GetBelow<EverydayGoldHeroUI_f>()!;
        Assert.False(first.WatchAdBtn.Interactable);
        Refused(first.GetGHeroBtn, "gold_ad_not_enough");
        // The key is locked by a waiting time given in ticks. The clock is moved forward by that
        // much, and the next second lets the page notice.
        game.Stage.Clock.Skip(TimeSpan.FromTicks(ConfigInGame.EverydayGoldAdCount));
        game.Run(1);
        Press(first.WatchAdBtn, Curtain.Seconds + 1);
        Assert.Equal((true, false), (first.CanGetPart.Active, first.WatchAdBtn.Interactable));
        Claim(first.GetGHeroBtn);

        // Once the first strip's hero has been claimed, the daily strip stands in its place, so it
        // has to be looked up anew.
        var daily = Page.LotteryHero.Point.GetBelow<EverydayGoldHeroUI_n>()!;
        Count(DailyAdHeroes, 999);
        Claim(daily.GetPHeroBtn);
        // The count reaches both daily stages, but after one hero the day's claim is spent. The
        // second stage is refused and still shown as ready to take.
        Refused(daily.GetGHeroBtn, "gold_ad_today_get");

        Assert.Equal((heroes + 2, true, true), (DataModule.HeroCount, daily.GotPPart.Active, daily.CanGetGPart.Active));

        // The reward window is hidden at once and the page given half a second to redraw, so that
        // the next key can be pressed.
        void Claim(Button key)
        {
            Press(key);
            ZovFrame.HideFrame(FrameEnum.GetItemsFrame);
            game.Run(0.5f);
        }

        void Refused(Button key, string why)
        {
            Press(key);
            Assert.Equal([why], game.Said);
            game.Answer();
            game.Run(0.5f);
        }
    }

    /// <summary>The diamonds for which the shop sells as much. Pieces count nothing.</summary>
    static double Worth(IEnumerable<ItemObj> goods)
    {
        // The price of one unit is the row's cost divided by the amount sold: 10 screws for 50
        // diamonds would make 5 each. ToDictionary throws if two such rows sell the same item, and
        // the sum throws on goods that no such row sells, so an item without a price can't pass as
        // worthless.
        var priced = from row in StoreData.All
                     where row.CostType == StoreModule.COST_TAG && CostData.Get(row.Cost).IDArray[0] == ItemTools.ID_Diamond
                     let sold = ItemTools.GetDrops(row.GetValue)[0]
                     select (sold.ID, Each: (double)CostData.Get(row.Cost).NumArray[0] / sold.Value);
        var diamonds = priced.ToDictionary(sold => sold.ID, sold => sold.Each);
        return goods.Where(stack => !ItemTools.IsEquipID(stack.ID)).Sum(stack => stack.Value * diamonds[stack.ID]);
    }
}
