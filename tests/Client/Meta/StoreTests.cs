/*
 * Buys from the store in each way the game offers, for items, for free and through the platform's
 * purchases, and redeems gift codes. The usual path goes from a card's button or BuyItem over a
 * question to the server for the time, then to one setmany upload, and ends in the reward window;
 * StoreActions.Complete enters it further on. Platform purchases stay in Platform.Pending until
 * they are delivered. Most tests spoil one of the requests and then check that goods, price and
 * limits moved together and once. Card opens the store at an entry, and Agree buys it and answers
 * the box.
 */
namespace Client.Tests;

public sealed class StoreTests : MetaTest
{
    /// <summary>
    /// Indexes into StoreData, except for Theatre and the rest only in name: Card, BuyItem and
    /// Complete all take them.
    /// </summary>
    const int Doorstep = 10, Theatre = 11, HamperForEggs = 14, Handful = 20, Quiet = 25, Screws = 30, Swap = 34, Fund = 49, Amends = 55;
    const int ScrewID = 44001, RivetID = 44002;

    /// <summary>
    /// xUnit builds a new instance for each test case, so each starts with a fresh game at home.
    /// </summary>
    public StoreTests() => game = Game.Home();

    /// <summary>
    /// Read through the module at each use, so after a relaunch it gives the controller of the new
    /// game.
    /// </summary>
    static TestStore Platform => IAPModule.Instance.Mgr.Controller!;
    static int HandfulDiamonds => DiamondsIn(StoreData.Get(Handful).GetValue);

    [Fact]
    public void TheStoreHasATabForEachPageAndItsBoardTellsOfTheChosenCard()
    {
        var store = game.Enter<StoreFrame>(Home.storebtn);
        Assert.Equal(StoreModule.Instance.Items().Keys, store.pagedict.Keys);
        Assert.False(store.board.Active);

        Tap(store.tabNode.Children[^1].Get<Button>()!);
        var card = store.pagedict.Values.Single(page => page.Node.Active).content.Children[0].Get<StoreItem>()!;
        Tap(card.bgbtn);

        // The last tab must lead to the last page, and its first card to that page's first entry;
        // otherwise tabs and pages are out of order.
        Assert.Equal(StoreModule.Instance.Items().Values.Last()[0], card.index);
        Assert.Equal(LocalModule.Local(StoreData.Get(card.index).Description), store.board_description.Value);
        Tap(store.close);
        Assert.False(game.Shows(FrameEnum.StoreFrame));
    }

    /// <summary>A corner of the bubble would stick out.</summary>
    [Fact]
    public void ThePurchaseIsNotThankedForBehindTheBoard()
    {
        var card = Card(Doorstep);
        Tap(card.bgbtn);

        Tap(card.buybtn);
        CloseRewards();

        Assert.False(game.Window<StoreFrame>().Stall.Bubble.Active);
    }

    [Theory]
    [InlineData(Screws)]
    [InlineData(HamperForEggs)]
    public void PriceLimitAndGoodsGoUpInOneUploadHoweverOftenTheKeyIsPressedOnASlowLine(int store)
    {
        var row = StoreData.Get(store);
        var card = Card(store);
        var (currency, price) = CostTool.CostConvert(row.Cost).Single();
        // Three presses could all be paid for, so it is not poverty that keeps the purchase to
        // one. The purse must end lower by a single price.
        Some.Items(currency, 3 * price);
        var purse = ItemModule.Held(currency);
        // The purchase asks the server for the time first. With two seconds to wait, the second
        // and third press fall inside that question.
        game.Server.Spoil("time", Faults.Late(2));
        int uploads = Uploads;

        game.Tap(card.buybtn);
        Tap(card.buybtn);
        Tap(card.buybtn);
        CloseRewards();

        // One upload carries price, limit and goods, so a lost connection cannot save one without
        // the others. The reopening then shows what was really stored.
        Assert.Equal(uploads + 1, Uploads);
        Reopen();
        var goods = ItemTools.GetDrops(row.GetValue).Single();
        Assert.Equal((purse - price, goods.Value), (ItemModule.Held(currency), DataModule.GetItem(goods.ID)));
        Assert.Equal((1, 1), (StoreRules.TimesBought(row), TimeLeftCountModule.Instance.UsedCount(row.DailyMaxKey)));
    }

    [Fact]
    public void APurchaseThatWaitedIsRefusedWhenTheOneBeforeItSpentTheMoney()
    {
        var row = StoreData.Get(Swap);
        // Enough for exactly one swap.
        Some.Items(RivetID, CostTool.CostConvert(row.Cost)[RivetID]);
        int parcel = ItemTools.GetDrops(row.GetValue)[0].ID;

        EventModule.Instance.SyncData();
        StoreModule.Instance.BuyItem(Swap);
        // Once the count is 1 the rivets are spent. Complete then skips the checks in BuyItem and
        // has to look at the money itself: the rivets stay at 0, the parcel at one, and the
        // shortage is told.
        game.RunUntil(() => StoreRules.TimesBought(row) == 1);
        StoreActions.Complete(Swap);
        game.Run(1);

        Assert.Equal((0, 1, 1), (DataModule.GetItem(RivetID), DataModule.GetItem(parcel), StoreRules.TimesBought(row)));
        Assert.Equal([StoreRules.Shortage(row)!], game.Said);
    }

    [Theory]
    [InlineData(1, "tips_lack")]
    [InlineData(0, "Network_Needed")]
    public void WithTooLittleOrWithoutTheServerNothingIsBought(int timeResult, string why)
    {
        var card = Card(Screws);
        // With a good answer the player has nothing, with a bad one he has plenty, so each case
        // has a single reason to be refused. The tips_lack label just picks the shortage text for
        // comparison.
        Some.Change(() => DataModule.Diamond = timeResult == 1 ? 0 : 1000);
        game.Server.Spoil("time", Faults.Result(timeResult));

        Tap(card.buybtn);

        Assert.Equal([why == "tips_lack" ? StoreRules.Shortage(StoreData.Get(Screws))! : why], game.Said);
        Assert.Equal(0, DataModule.GetItem(ScrewID));
    }

    /// <summary>
    /// A refused or failed question buys nothing, so the second press makes one purchase. A lost
    /// question is sent again and does buy, so the second press makes two.
    /// </summary>
    [Theory]
    [InlineData("refused", 1)]
    [InlineData("an error", 1)]
    [InlineData("lost and sent again", 2)]
    public void AKeyHearsAgainWhateverBecameOfItsQuestion(string answer, int bought)
    {
        var card = Card(Screws);
        Some.Change(() => DataModule.Diamond = 1000);
        game.Server.Spoil("time", answer switch
        {
            "refused" => Faults.Result(-9),
            "an error" => Faults.Status(500),
            _ => Faults.NoAnswer,
        });

        Tap(card.buybtn);
        game.Settle();
        game.Run(1);
        // The failures leave a message box to be closed, while the repeated question ends in the
        // reward window. Either one would stand in the way of the next tap.
        if (bought == 1) game.Answer();
        else CloseRewards();
        game.Run(0.5f);
        Tap(card.buybtn);

        Assert.Equal(bought, StoreRules.TimesBought(StoreData.Get(Screws)));
    }

    /// <summary>
    /// An answer after two seconds still counts and one after eight does not, so the limit lies
    /// somewhere between.
    /// </summary>
    [Theory]
    [InlineData(2, 1)]
    [InlineData(8, 0)]
    public void WhoLeavesTheStoreGetsWhatHeTappedUnlessTheAnswerTakesTooLong(float seconds, int bought)
    {
        var card = Card(Screws);
        Some.Change(() => DataModule.Diamond = 1000);
        game.Settle();
        game.Server.Spoil("time", Faults.Late(seconds));

        Tap(card.buybtn);
        Tap(game.Window<StoreFrame>().close);
        // Both taps have already run 0.7 seconds each, so the answer has had time to arrive: with
        // a delay of 2 the clock stands at about 3.4.
        game.Run(seconds);

        Assert.Equal(bought, StoreRules.TimesBought(StoreData.Get(Screws)));
    }

    [Fact]
    public void TheDailyGiftIsGoneUntilMidnight()
    {
        var card = Card(Doorstep);
        int diamonds = DataModule.Diamond, gift = DiamondsIn(StoreData.Get(Doorstep).GetValue);
        Tap(card.buybtn);
        CloseRewards();
        // The text, the card's point and the store's own count must agree that nothing free is
        // left.
        Assert.Equal((LocalModule.Local("today_none"), false, 0),
            (card.dailytext.Value, card.redpoint.Node.Active, RedModule.Instance.GetRedNum("store.free")));
        Tap(card.buybtn);
        Assert.Equal(["today_finish"], game.Said);
        game.Answer();

        PassMidnight();
        Assert.NotEqual(LocalModule.Local("today_none"), card.dailytext.Value);
        Tap(card.buybtn);
        // One gift for each of the two days. The refused tap in between added nothing, and the
        // card was renewed while the store stayed open.
        Assert.Equal(diamonds + 2 * gift, DataModule.Diamond);
    }

    [Fact]
    public void ATestPurchaseAsksCanBeCancelledOrFailAndIsTakenOnce()
    {
        var card = Card(Handful);
        int diamonds = DataModule.Diamond;
        Assert.Equal(LocalModule.Local("free"), card.pricecache.Value);

        Tap(card.buybtn);
        // Pressing the first active key beside the box's own Key declines the purchase. No loading
        // window may remain, or the store would stay blocked.
        game.Tap(game.Boxes[0].Key.Parent!.Children.First(key => key.Active));
        game.Run(0.7f);
        Assert.False(game.Shows(FrameEnum.LoadingFrame));

        // The network is asked through this function at the moment of purchase, so swapping it
        // changes the outcome without a restart.
        game.Stage.Device.Network = () => false;
        Agree(card);
        Assert.Equal(["Network_Needed"], game.Said);
        game.Answer();
        game.Run(0.5f);
        Assert.Equal(diamonds, DataModule.Diamond);

        game.Stage.Device.Network = () => true;
        Agree(card);
        CloseRewards();
        // The entry can be bought once. An empty Pending list shows that the platform has been
        // told of the delivery.
        Tap(card.buybtn);
        Assert.Equal(["have_bought"], game.Said);
        Assert.Equal((diamonds + HandfulDiamonds, 0), (DataModule.Diamond, Platform.Pending.Count));
    }

    [Fact]
    public void WithoutANetworkAServerOnThisComputerSellsAllTheSame()
    {
        int diamonds = DataModule.Diamond;
        game.Stage.Device.Network = () => false;
        // The loopback address needs no network, so the purchase must pass although the device
        // reports none.
        ServerModule.Instance.URL = "http://127.0.0.1:8640/";

        Agree(Card(Handful));

        Assert.Equal(diamonds + HandfulDiamonds, DataModule.Diamond);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void APurchaseThatWasNotConfirmedArrivesOnceAtTheNextStart(bool stored)
    {
        var card = Card(Handful);
        int diamonds = DataModule.Diamond;
        // NoAnswer leaves the client waiting and no reward window is up yet; a result of 0 shows
        // the rewards but does not confirm the save. In both cases the purchase must stay pending.
        game.Server.Spoil("user/setmany", stored ? Faults.NoAnswer : Faults.Result(0));
        Agree(card);
        Assert.Single(Platform.Pending);
        Assert.Equal(!stored, game.Shows(FrameEnum.GetItemsFrame));

        // The server is down during the relaunch, so nothing the old game still sends can get
        // through. The local record of unsaved values is deleted before Arrive, since it would
        // otherwise deliver the goods and hide whether the pending purchase does.
        game.Server.Stop();
        game = game.Relaunch();
        game.Server.Start();
        game.Stage.Preferences.Delete("Unsaved10001");
        game.Arrive().Run(2);

        Assert.Equal((diamonds + HandfulDiamonds, 0), (DataModule.Diamond, Platform.Pending.Count));
    }

    [Fact]
    public void APurchaseThatIsStillUnderWayIsNotOfferedAgain()
    {
        var card = Card(Handful);
        game.Server.Spoil("user/setmany", Faults.Late(5));
        Agree(card);

        // Asking the platform directly goes round the card's own checks, while the five-second
        // upload keeps the first purchase open.
        Platform.InitiatePurchase(Platform.WithId(StoreData.Get(Handful).ItemID)!);

        Assert.Equal(["have_bought"], game.Said);
    }

    [Fact]
    public void APurchaseIsDeliveredAlsoWhenAnotherWaitsBeforeIt()
    {
        var card = Card(Handful);
        int diamonds = DataModule.Diamond, gift = DiamondsIn(StoreData.Get(Doorstep).GetValue);
        game.Server.Spoil("user/setmany", Faults.Late(5));
        // This upload takes the slow answer and holds the line. The daily gift then waits behind
        // it and the purchase behind that, and both must arrive when it is through.
        EventModule.Instance.InOneUpload(() => DataModule.FreeAd = 1);

        StoreActions.Complete(Doorstep);
        Agree(card);
        game.Run(5);

        Assert.Equal((diamonds + gift + HandfulDiamonds, 0), (DataModule.Diamond, Platform.Pending.Count));
    }

    [Fact]
    public void APurchaseBegunOutsideTheGameIsHeldForAMomentAndThenGoesTheUsualWay()
    {
        int diamonds = DataModule.Diamond;

        // Called the way the platform would for a purchase begun on its side. No box may appear in
        // the first 4.5 seconds, and one must be there by 6.
        Platform.PromotionInterceptor!(Platform.WithId(StoreData.Get(Handful).ItemID)!);
        game.Run(4.5f);
        Assert.Empty(game.Boxes);
        game.Run(1.5f);
        game.Answer();
        CloseRewards();

        Assert.Equal((diamonds + HandfulDiamonds, 0), (DataModule.Diamond, Platform.Pending.Count));
    }

    [Fact]
    public void TheVoucherLineFollowsWhatIsSaved()
    {
        Some.Change(() => DataModule.FreeAd = 3);
        var line = Skin.Words("", 30, At.Centre(600, 60));
        // The component is put on a bare line of text and has to fill it as soon as it joins the
        // page, then again after each save.
        line.Node.Add<NoAdUI>();
        line.Node.Parent = Home.Node;
        Assert.Equal(Left(3), line.Value);

        EventModule.Instance.InOneUpload(() => DataModule.FreeAd = 2);
        game.Settle();

        Assert.Equal(Left(2), line.Value);

        static string Left(int vouchers) => string.Format(LocalModule.Local("voucher_left{0}"), vouchers);
    }

    [Fact]
    public void TheQuietMonthLastsThirtyDaysAndPlaysPayAtOnce()
    {
        var card = Card(Quiet);
        Agree(card);
        var window = game.Window<NoAdFrame>();
        Assert.Contains("30", window.LeftDayText.Value);
        Tap(window.OKBtn);

        int plays = DataModule.AdNum;
        // With the quiet month active, the play is counted and rewarded without a further step in
        // between.
        StoreModule.Instance.BuyItem(Theatre);
        CloseRewards();
        Assert.Equal(plays + 1, DataModule.AdNum);

        // The second month comes as a replenishment and the third as a purchase. Each adds 30 days
        // to the end of the one before, not to today: 30, 60, then 90.
        Some.Change(() => CoreDataModule.Instance.Set(DataModule.Key_Replenishment, Quiet));
        EventModule.Instance.HandleEvent(EventEnum.BUDAN);
        Assert.Equal(TimeModule.Instance.Days + 60, DataModule.SkipAdTime);

        game.Run(0.7f);
        Tap(game.Window<NoAdFrame>().OKBtn);
        Agree(card);
        Assert.Equal(TimeModule.Instance.Days + 90, DataModule.SkipAdTime);
    }

    /// <summary>It is refused at once, as the first one is still to be saved.</summary>
    [Fact]
    public void BuyingAgainWhatTheServerHasNotStoredYetLeavesNoWaitOverTheScreen()
    {
        game.Server.Spoil("user/setmany", Faults.Status(500));
        StoreModule.Instance.BuyItem(Quiet);
        game.Answer();
        game.Run(5);
        // How many boxes the failed upload brings is not fixed, so they are answered until none is
        // left.
        while (game.Boxes.Count > 0)
        {
            game.Answer();
            game.Run(1);
        }
        ZovFrame.HideFrame(FrameEnum.NoAdFrame);

        StoreModule.Instance.BuyItem(Quiet);
        Assert.Equal(["have_bought"], game.Said);
        game.Answer();
        game.Run(0.5f);

        Assert.False(game.Shows(FrameEnum.LoadingFrame));
    }

    [Fact]
    public void AtMidnightTheFreeGiftOfAnOpenStoreGetsItsPointBack()
    {
        var card = Card(Doorstep);
        Tap(card.buybtn);
        CloseRewards();
        Assert.False(card.redpoint.Node.Active);

        PassMidnight();

        Assert.True(card.redpoint.Node.Active);
    }

    [Fact]
    public void AtMidnightTheCrownOfTheQuietMonthsLastDayLeaves()
    {
        // The last day is inclusive: a SkipAdTime equal to today still shows the crown, and the
        // next day removes it.
        Some.Change(() => DataModule.SkipAdTime = TimeModule.Instance.Days);
        Reopen();
        var plate = ZovFrameManager.Instance!.TopBar!.Node.GetBelow<TopBatIcon>()!;
        Assert.True(plate.btnVip.Live);

        PassMidnight();

        Assert.False(plate.btnVip.Live);
    }

    [Fact]
    public void TheFundAndThePacksComeByTheSameRoad()
    {
        int uploads = Uploads;
        StoreModule.Instance.BuyItem(Fund);
        game.Answer();
        game.Run(0.5f);
        // The fund is marked as paid in one upload, and nothing is left pending with the platform.
        Assert.Equal((1, uploads + 1, 0), (DataModule.GrowthFundPay, Uploads, Platform.Pending.Count));

        Assert.True(Home.promotionsBtn.Node.Active);
        StoreModule.Instance.BuyItem(PromotionsModule.NovastoreID);
        game.Run(0.5f);
        Assert.False(Home.promotionsBtn.Node.Active);
    }

    [Fact]
    public void FirstPurchaseBonusesComeOnlyWithTheFirst()
    {
        var row = StoreData.Get(Amends);
        int diamonds = DataModule.Diamond, plain = DiamondsIn(row.GetValue);
        // The row is shared table data, so the finally block restores it for later tests. Pointing
        // the extra drop at the row's own goods makes it worth the same as the plain purchase.
        row.FirstRechargeEffect = row.TotalFirstChargeEffect = true;
        row.FirstRechargeExtraDrop = row.GetValue;
        try
        {
            for (int purchase = 0; purchase < 2; purchase++)
            {
                StoreModule.Instance.BuyItem(Amends);
                CloseRewards();
            }
        }
        finally
        {
            row.FirstRechargeEffect = row.TotalFirstChargeEffect = false;
            row.FirstRechargeExtraDrop = 0;
        }
        // The first purchase pays plain and extra, the second plain alone, which makes three times
        // plain. With plain at 100 that is 200 and then 100. The account's first-purchase drop
        // comes on top, once.
        Assert.Equal(diamonds + 3 * plain + DiamondsIn(Con.Int("AccountFirstBuyDropID")), DataModule.Diamond);
    }

    [Theory]
    [InlineData(Amends)]
    [InlineData(999)]
    public void WhatTheServerHoldsBackIsDeliveredOnceAlsoWhenItIsAskedTwice(int storeID)
    {
        int diamonds = DataModule.Diamond;
        // Written to the server directly, as something it holds back for the player. The two
        // broadcasts follow without any game time between them, so both checks meet the same
        // entry.
        ServerModule.Instance.SetMany(new() { [DataModule.Key_Replenishment] = $"{storeID}" }, "reason", null);

        NoticeTool.Broadcast(NoticeEnum.CHECK_Replenishment);
        NoticeTool.Broadcast(NoticeEnum.CHECK_Replenishment);
        game.Run(1);
        Reopen();

        // An index without a row gives nothing, yet its entry must be cleared as well. The default
        // of -1 tells a cleared 0 from a missing key.
        Assert.Equal(diamonds + (StoreData.GetData(storeID) is { } row ? DiamondsIn(row.GetValue) : 0), DataModule.Diamond);
        Assert.Equal(0, CoreDataModule.Instance.Get(DataModule.Key_Replenishment, -1));
    }

    [Fact]
    public void AGiftCodeIgnoresBlanksButNotCaseAndWorksOnce()
    {
        var gift = GiftData.All.First(row => DiamondsIn(row.DropID) > 0);
        int diamonds = DataModule.Diamond;
        var window = game.Enter<GiftFrame>(Home.giftBtn);
        Refused("", "gift_code_error");
        Refused(gift.text.ToLowerInvariant(), "gift_code_error");

        // Blanks stand at both ends and after the second character: ABCD would become " AB CD ".
        window.inputField.Value = $" {gift.text.Insert(2, " ")} ";
        game.Tap(window.okbtn);
        // The tap has not finished when the same gift is redeemed again, so this checks that two
        // requests at once pay a single time.
        StoreActions.Redeem(gift.GiftID);
        CloseRewards();

        // Refused uses the variable window, so it has to point at the newly opened one before the
        // next call.
        window = game.Enter<GiftFrame>(Home.giftBtn);
        Refused(gift.text, "you_have_got_this_gift");
        Assert.Equal(diamonds + DiamondsIn(gift.DropID), DataModule.Diamond);

        void Refused(string code, string why)
        {
            window.inputField.Value = code;
            Tap(window.okbtn);
            Assert.Equal([LocalModule.Local(why)], game.Said);
            game.Answer();
            game.Run(0.5f);
        }
    }

    /// <summary>The window closes after each, so nobody would type a dropped one again.</summary>
    [Fact]
    public void EachCodeThatIsTypedWhileTheServerIsSlowBringsItsGift()
    {
        var gifts = GiftData.All.Take(3).ToArray();
        game.Server.Spoil("user/setmany", Faults.Late(3));
        // A slow upload goes first, so the three codes are redeemed while the server is busy, and
        // none may be dropped.
        EventModule.Instance.InOneUpload(() => DataModule.Dust++);

        foreach (var gift in gifts) StoreActions.Redeem(gift.GiftID);
        game.Settle();

        Assert.All(gifts, gift => Assert.True(StoreActions.IsRedeemed(gift.GiftID)));
    }

    StoreItem Card(int storeID)
    {
        StoreFrame.Show(StoreData.Get(storeID).Page);
        game.Run(0.7f);
        // Opened for one page, the store builds that page alone, which Assert.Single relies on.
        // The card is found by its index and must exist exactly once.
        return Assert.Single(game.Window<StoreFrame>().pagedict).Value.content.AllBelow<StoreItem>().Single(card => card.index == storeID);
    }

    void Agree(StoreItem card)
    {
        // The platform's box follows the tap at once and has to be answered before any goods can
        // come.
        game.Tap(card.buybtn);
        game.Answer();
        game.Run(0.7f);
    }
}
