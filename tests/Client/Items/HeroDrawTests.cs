/*
 * These tests play the hero lottery through its windows, pressing keys and letting game time pass,
 * then check the balance, the counters and the requests the server received. Some make a real draw
 * from the hero page, with the server's answer delayed, lost or refused. Others lay chosen cards
 * on the table with CardsFrame.Show, which involves no purchase and leaves just the turning of
 * cards and the introductions of new heroes to be tested. The waits after a press are part of the
 * cases, since they decide whether the next press falls into an animation or an open request.
 */
using static EventReport.EventEnum;

namespace Client.Tests;

public sealed class HeroDrawTests : DrawTest
{
    const int Guarantee = CountTaskModule.HeroGuarantee, DrawingTask = 7;

    [Fact]
    public void TheFreeDrawCostsNothingCountsForNoGuaranteeAndIsBackAfterMidnight()
    {
        var page = HeroPage();
        game.Tap(page.FreeDailyBtn);
        game.RunUntil(() => game.Shows(FrameEnum.GetOneCardFrame));
        game.Run(1);
        var cards = game.Window<GetOneCardFrame>();
        // The way back stays shut until the card has been turned and a new hero has been met.
        Assert.False(cards.BackBtn.Interactable);
        Press(cards.HeroCards[0], 3);
        MeetNewHeroes();
        Press(cards.BackBtn);

        // The purse is untouched and the guarantee stays at 0, yet the drawing task moves to 1: a
        // free draw counts for the task alone.
        Assert.Equal((Purse, 0, 1), (DataModule.Diamond, Counted(Guarantee), Progress(DrawingTask)));
        Assert.Equal("True lottery_1_free_daily", Reported(E_LOTTERY_HERO, "cost_free", "lottery_type"));
        Assert.Equal((false, true), (page.FreeDailyBtn.Live, page.onepaybtn.Live));

        // The page stays open over midnight, so the key has to come back to life without the page
        // being opened again.
        game.Stage.Clock.Skip(TimeSpan.FromHours(13));
        game.Frame();
        game.Settle();
        Assert.True(page.FreeDailyBtn.Live);
    }

    [Fact]
    public void TheGuideLeadsThroughAFirstDrawThatAsksNoServer()
    {
        var page = HeroPage();
        int heroes = DataModule.HeroCount;
        Guided.Reach(GuideStep.FirstDraw);
        game.Run(1);
        Press(page.FreeDailyBtn, 1.5f);
        var cards = game.Window<GetOneCardFrame>();
        Press(cards.HeroCards[0], 2);
        // The guide may not point to the way back while the introduction still covers the cards,
        // so the step becomes ready only after MeetNewHeroes.
        Assert.False(LogicModule.Instance.IsPrepared(GuideStep.CardBack));
        Assert.Equal(1, MeetNewHeroes());
        Assert.True(LogicModule.Instance.IsPrepared(GuideStep.CardBack));
        Press(cards.BackBtn);

        Assert.True(LogicModule.Instance.IsPrepared(GuideStep.Home));
        // This hero is given without a request to the draw path, but he still uses up the free
        // draw of the day.
        Assert.DoesNotContain(Draws, game.Server.Paths);
        Assert.Equal((Snow, heroes + 1, false), (cards.itemList.Single().ID, DataModule.HeroCount, LotteryModule.Instance.IsFreeDaily()));
    }

    [Fact]
    public void TenMoreCanBeBoughtOnTheSpotAndADoublePressBuysOnce()
    {
        var page = HeroPage();
        game.Server.Spoil(Draws, Faults.Late(1));
        game.Tap(page.tenbtn);
        game.Run(0.3f);
        // The notice goes out while the first answer is still on its way, since that takes a
        // second. The press that follows must not buy again even then, and one price is missing
        // afterwards.
        NoticeTool.Broadcast(NoticeEnum.BUY_WAIT_END);
        game.Run(0.3f);
        Press(page.tenbtn, 3);
        var cards = TurnAll();
        Assert.Equal(Purse - Price(Con.TenPayCostID), DataModule.Diamond);

        Press(cards.RebuyBtn, 3);
        // The second ten are laid on the same table, so the cards must lie face down again before
        // they are turned.
        Assert.DoesNotContain(cards.HeroCards, card => card.Open);
        Press(TurnAll().BackBtn);

        // Two purchases of ten cost two prices and bring both counters to 20.
        Assert.Equal((Purse - 2 * Price(Con.TenPayCostID), 20, 20), (DataModule.Diamond, Counted(Guarantee), CoreDataModule.Instance.Get("IAlv_ltgem", 0)));
        Assert.Equal("False lottery_10_again True", Reported(E_LOTTERY_HERO, "cost_free", "lottery_type", "lottery_hero_10xa_showbtn"));
        Assert.False(game.Shows(FrameEnum.GetTenCardFrame));
    }

    /// <summary>The first waits behind a slow upload while the player leaves the page and comes back.</summary>
    [Fact]
    public void ADrawThatIsRefusedAfterThePageWasLeftLeavesTheKeysAlive()
    {
        UseTheFreeDraw();
        var page = HeroPage();
        game.Server.Delay = 4;
        // This upload meets the delay of 4, and the draw has to queue behind it. The player thus
        // has time to leave the page before the refusal comes.
        EventModule.Instance.InOneUpload(() => DataModule.Exp++);
        game.Server.Spoil(Draws, Faults.Result(-200));
        Press(page.tenbtn, 0.5f);
        Press(ZovFrameManager.Instance!.bottom!.HomeTog);
        // The page is fetched again, because the keys pressed from here on are those of the page
        // he came back to.
        page = HeroPage();
        Press(page.tenbtn);
        game.Server.Delay = 0;
        game.Run(15);

        Press(page.tenbtn, 3);

        // Three presses make two requests: the refused one and the last. The press in the middle
        // falls while the first draw is still waiting and must send nothing.
        Assert.Equal(2, game.Server.Paths.Count(path => path == Draws));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-1)]
    public void ARefusedDrawLeavesItsKeyAliveAndARefusedRebuyClosesTheTable(int result)
    {
        var page = HeroPage();
        Refused(page.tenbtn);
        Press(page.tenbtn, 2);
        Refused(TurnAll().RebuyBtn);

        Assert.False(game.Shows(FrameEnum.GetTenCardFrame));
        // Of the three attempts only the middle one succeeds, so one price is paid and ten draws
        // are counted.
        Assert.Equal((Purse - Price(Con.TenPayCostID), 10), (DataModule.Diamond, Counted(Guarantee)));

        void Refused(Button key)
        {
            game.Server.Spoil(Draws, Faults.Result(result));
            Press(key, 2);
            // Not every refusal needs to bring up a box, so one is answered only if it is there.
            if (game.Boxes.Count > 0) game.Answer();
            game.Run(1);
        }
    }

    [Theory]
    [InlineData(0, 500, "jump to diamond")]
    [InlineData(Purse, 1, "tips_role_full")]
    public void WhoCannotDrawIsToldWhyEachTimeAndNothingIsAsked(int diamonds, int room, string why)
    {
        // With the free draw used up, the page offers the paid single draw, which this test needs.
        UseTheFreeDraw();
        Some.Change(() => DataModule.Diamond = diamonds);
        Some.Change(() => DataModule.HeroListMax = room);
        var page = HeroPage();
        // The first key comes again at the end, to show that the reason is told anew and not just
        // once per key.
        foreach (var key in (Button[])[page.onepaybtn, page.tenbtn, page.onepaybtn])
        {
            Press(key);
            Assert.Equal([why], game.Said);
            // The tip is hidden before the next press, so that the next message has to be a new
            // one.
            ZovFrame.HideFrame(FrameEnum.TipsFrame);
            game.Run(0.5f);
        }
        Assert.DoesNotContain(Draws, game.Server.Paths);
    }

    [Fact]
    public void ANewHeroIsIntroducedOnceHoweverOftenHeComesAndHoweverHeIsTurnedAndCardsPayNothing()
    {
        int dust = DataModule.Dust;
        // Snow lies on the table twice and is also named twice as new. Card 0 introduces her, and
        // turning the rest may introduce 6030 but not her again.
        List<ItemObj> stacks = [new(Snow, 3), new(6030, 5), new(Snow, 3), .. Enumerable.Repeat(new ItemObj(DustCard, 1), 7)];
        CardsFrame.Show(FrameEnum.GetTenCardFrame, stacks, [Snow, 6030, Snow]);
        game.Run(2);
        var cards = game.Window<GetTenCardFrame>();
        Press(cards.HeroCards[0], 2);
        Assert.Equal(1, MeetNewHeroes());

        Press(cards.AutoOpenBtn, 4);

        Assert.Equal((1, dust), (MeetNewHeroes(), DataModule.Dust));
        // Card 3 is a dust card and has no hero to show, while card 1 is a hero whose page opens.
        Press(cards.HeroCards[3]);
        Assert.False(game.Shows(FrameEnum.HeroBuyShowFrame));
        Press(cards.HeroCards[1]);
        Assert.True(game.Shows(FrameEnum.HeroBuyShowFrame));
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void ANewHeroWaitsUntilThePageOfAnotherIsClosedAlsoByLeavingTheTable(bool allAtOnce, bool leaving)
    {
        // Only Snow is new. The hero on card 1 is known, so a tap on his turned card opens his
        // page, and that page is what Snow's introduction must wait for.
        List<ItemObj> stacks = [new(Snow, 3), new(6030, 5), .. Enumerable.Repeat(new ItemObj(DustCard, 1), 8)];
        CardsFrame.Show(FrameEnum.GetTenCardFrame, stacks, [Snow]);
        game.Run(2);
        var cards = game.Window<GetTenCardFrame>();
        if (allAtOnce) Press(cards.AutoOpenBtn, 2.5f);
        else
        {
            Press(cards.HeroCards[1], 1.5f);
            // The short wait leaves Snow's introduction still to come when the other hero's page
            // is opened.
            Press(cards.HeroCards[0], 0.7f);
        }

        Press(cards.HeroCards[1], 3);
        Assert.False(game.Shows(FrameEnum.HeroNewShowFrame));
        // Leaving the table closes the hero's page by another road, and the introduction must not
        // get lost on it.
        if (leaving) LotteryFrame.TurnTo(LotteryFrame.Tag.equip);
        else game.Tap(game.Window<HeroBuyShowFrame>().OkBtn);
        game.Run(1.5f);

        Assert.Equal(1, MeetNewHeroes());
    }

    /// <summary>Stars 1, 3, 5 and 7 turn their cards at four speeds.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(5)]
    [InlineData(7)]
    public void ADoubleClickTurnsACardAndALaterTapShowsItsHero(int star)
    {
        // No hero is named as new, so no introduction can come between the taps.
        CardsFrame.Show(FrameEnum.GetOneCardFrame, [new(Snow, star)], []);
        game.Run(1);
        var card = game.Window<GetOneCardFrame>().HeroCards[0];

        Press(card, 0.3f);
        // The second press comes 0.3 seconds after the first, while the card is turning. It must
        // not count as a wish to see the hero; the third press, after the turn, does.
        Press(card, 1.5f);
        Assert.False(game.Shows(FrameEnum.HeroBuyShowFrame));
        Press(card);

        Assert.True(game.Shows(FrameEnum.HeroBuyShowFrame));
    }

    [Fact]
    public void ANewHeroIsShownOnceHoweverImpatientlyHisCardIsTapped()
    {
        CardsFrame.Show(FrameEnum.GetOneCardFrame, [new(Snow, 3)], [Snow]);
        game.Run(1);
        var card = game.Window<GetOneCardFrame>().HeroCards[0];

        Press(card, 0.7f);
        // This tap falls between the turning of the card and the introduction. It may neither open
        // the hero's page nor cause a second introduction.
        Press(card, 2);

        Assert.Equal(1, MeetNewHeroes());
        Assert.False(game.Shows(FrameEnum.HeroBuyShowFrame));
    }

    [Fact]
    public void WhoTurnsTenCardsQuicklyIsNotInterruptedByAnIntroduction()
    {
        int[] creatures = [Snow, 6030, .. Enumerable.Repeat(DustCard, 8)];
        CardsFrame.Show(FrameEnum.GetTenCardFrame, [.. creatures.Select(creature => new ItemObj(creature, 1))], [Snow, 6030]);
        game.Run(2);
        var cards = game.Window<GetTenCardFrame>();

        // Both new heroes lie first, so an introduction that did not wait would cover the cards
        // still to be tapped at 0.2 second intervals.
        foreach (var card in cards.HeroCards) Press(card, 0.2f);

        Assert.All(cards.HeroCards, card => Assert.True(card.Open));
        game.Run(2);
        Assert.Equal(2, MeetNewHeroes());
        Assert.True(cards.BackBtn.Interactable);
    }

    /// <summary>He taps at the edge that is next to the offer.</summary>
    [Theory]
    [InlineData(0, 540, 960)]
    [InlineData(2, 540, 960)]
    [InlineData(2, 400, 900)]
    [InlineData(2, 960, 540)]
    public void WhoDrumsHisWayThroughTheCardsLeavesThemAndBuysNoOtherTen(int strangers, int width, int height)
    {
        game.Stage.Resize(new(width, height));
        int[] creatures = [Snow, 6030, .. Enumerable.Repeat(DustCard, 8)];
        CardsFrame.Show(FrameEnum.GetTenCardFrame, [.. creatures.Select(creature => new ItemObj(creature, 3))], [.. creatures.Take(strangers)]);
        game.Run(2);
        var cards = game.Window<GetTenCardFrame>();
        Drum(cards.AutoOpenBtn, 10);
        if (strangers > 0) Drum(game.Window<HeroNewShowFrame>().OkBtn, 8);

        Assert.Equal((Purse, false), (DataModule.Diamond, game.Shows(FrameEnum.GetTenCardFrame)));

        void Drum(Button key, int taps)
        {
            // The point lies 59% of the way from the key to the offer of another ten. It is worked
            // out once, before the taps, so they keep hitting the same spot when the windows
            // beneath change.
            var at = Vector2.Lerp(game.Middle(key.Node), game.Middle(cards.RebuyBtn.Node), 0.59f);
            for (int tap = 0; tap < taps; tap++)
            {
                // A drag of one frame without movement is a tap at a place on the screen, and it
                // strikes whatever lies there at that moment.
                game.Drag(at, default, Clock.Frame);
                game.Run(0.4f);
            }
        }
    }

    [Fact]
    public void TheGuaranteeGivesTheChosenHeroOnceAndBeginsAgain()
    {
        int full = CountTaskData.Get(Guarantee).FullCount;
        // One short of the full count, the choice must be turned down with a message and the
        // window must stay open.
        Count(Guarantee, full - 1);
        Press(HeroPage().LotterySlider.Button);
        Press(game.Window<LotteryPickAresChloe>().Get30003Btn);
        Assert.Equal(["tips_recuit_number_not_enough"], game.Said);
        game.Answer();
        game.Run(0.5f);
        Press(game.Window<LotteryPickAresChloe>().BackBtn);

        Count(Guarantee, 10);
        Press(Page.LotteryHero.LotterySlider.Button);
        Press(game.Window<LotteryPickAresChloe>().Get30003Btn);
        // The choice is sent again right behind the tap. Assert.Single then shows that the two
        // together gave one hero.
        DrawActions.PickGuaranteed(30003);
        game.Settle();

        Assert.Single(DataModule.GetHeroDataDic().Values, hero => hero is { c: LotteryPickAresChloe.RightHero, s: 6 });
        Assert.Equal(($"0/{full}", false), (Page.LotteryHero.LotterySlider.Text.Value, game.Shows(FrameEnum.LotteryPickAresChloe)));
    }

    [Fact]
    public void ThePageStatesTheOddsOfTheTables()
    {
        var row = LotteryData.Get(DrawIndex.TenHeroes);
        // The rows are changed before the page opens, so that it has to show these numbers. A
        // chance of 0.25 reads as 25%, and weights of 6 and 2 give the second card 2 parts of 8,
        // which is one in four.
        Planted.Row(row, pool => pool.GoodBasePercent = 0.25f);
        Planted.Row(RandomData.Get(DropData.Get(row.DropGood).IDArray[0]), cards =>
        {
            cards.IDArray = [601603, 603005];
            cards.PArray = [6, 2];
        });

        Press(HeroPage().OddsBtn);

        Assert.Contains("25.0", Page.LotteryHero.percentText.Value);
        Assert.Matches("25%.*One in 4 ", game.Boxes.Single().text.Value);
    }

    [Fact]
    public void ThePageTellsTheChanceOfTheNextCardAfterEachDraw()
    {
        UseTheFreeDraw();
        var page = HeroPage();
        HashSet<string> told = [];
        for (int draw = 0; draw < 8; draw++)
        {
            Press(page.onepaybtn, 2);
            var cards = game.Window<GetOneCardFrame>();
            Press(cards.HeroCards[0], 3);
            MeetNewHeroes();
            Press(cards.BackBtn);

            string truth = "";
            // The true chance is asked of the server under the tag of the single draw and compared
            // with the page to one decimal place.
            ServerModule.Instance.GetValue(CoreDataModule.Instance.Gid, LotteryData.Get(DrawIndex.OneHero).Tag, reply => truth = reply["value"]!.Text);
            game.Settle();
            Assert.Contains($"{100 * double.Parse(truth):0.0}", page.percentText.Value);
            told.Add(truth);
        }
        // The chance must really have moved during the eight draws; otherwise a page that never
        // updates its text could pass.
        Assert.True(told.Count > 2);
    }

    /// <summary>The request and its upload each take a fifth of a second, so the moments fall before, between and after them.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(0.1f, true)]
    [InlineData(0.3f, true)]
    [InlineData(0.3f, false)]
    [InlineData(0.5f, true)]
    [InlineData(2, false)]
    public void ClosingTheGameAtAnyMomentKeepsPriceCardsAndCountTogether(float seconds, bool killed)
    {
        var page = HeroPage();
        var (heroes, dust) = (DataModule.HeroCount, DataModule.Dust);
        game.Server.Spoil(Draws, Faults.Late(0.2f));
        // Both the draw and the uploads are slowed, so that the given seconds can fall into
        // either.
        game.Server.Spoil(Uploads, Faults.Late(0.2f), Faults.Late(0.2f));
        Press(page.tenbtn, seconds);
        if (killed) game.Server.Stop();
        game = game.Relaunch();
        game.Server.Calm();
        game.Arrive().Run(1);
        game.Settle();

        bool paid = DataModule.Diamond != Purse;
        // Before half a second either outcome is right. From then on the draw must have been paid.
        Assert.True(paid || seconds < 0.5f);
        // Price and count belong together: either one price and ten draws, or the full purse and
        // none.
        Assert.Equal(paid ? (Purse - Price(Con.TenPayCostID), 10) : (Purse, 0), (DataModule.Diamond, Counted(Guarantee)));
        // A counted card that brought no new hero was turned into dust. Ten draws with two more
        // heroes leave eight such cards, and the dust gained must lie between eight times the
        // smallest and eight times the largest worth. Without payment the number is 0 and the dust
        // may not change.
        int dustCards = Counted(Guarantee) - (DataModule.HeroCount - heroes);
        var worths = CreatureData.All.Select(row => (int)row.DustNum).Where(worth => worth > 0).ToList();
        Assert.InRange(DataModule.Dust - dust, dustCards * worths.Min(), dustCards * worths.Max());
        Assert.InRange(dustCards, 0, paid ? 8 : 0);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(24, true)]
    public void AFreeDrawThatComesWithALoginUsesUpOnlyItsOwnDay(int hoursLater, bool stillFree)
    {
        game.Server.Spoil(Draws, Faults.NoAnswer);
        Press(HeroPage().FreeDailyBtn, 0.3f);
        // The lost draw comes with this login. An hour later it still uses up the free draw of the
        // day; 24 hours later it belongs to the day before, and a new one is free.
        game = game.Reopen(TimeSpan.FromHours(hoursLater));
        game.Run(1);

        Assert.Equal((1, stillFree), (CoreDataModule.Instance.Get("IAlv_ltgem", 0), LotteryModule.Instance.IsFreeDaily()));
    }

    /// <summary>
    /// The table of ten must be open. The wait covers the turning of the cards, and the
    /// introductions are closed so that the keys below can be pressed.
    /// </summary>
    GetTenCardFrame TurnAll()
    {
        var cards = game.Window<GetTenCardFrame>();
        Press(cards.AutoOpenBtn, 4.2f);
        MeetNewHeroes();
        return cards;
    }
}
