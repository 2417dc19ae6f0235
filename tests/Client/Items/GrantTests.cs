/*
 * These tests run GrantModule against a simulated server whose replies can be spoiled, and compare
 * what the player owns with what he should own. OnAGoodLine first plays a request undisturbed to
 * learn the balances before and after it. The test then prepares the same player with Entitled,
 * spoils a path, asks again and usually ends the game with Close, which logs in anew and lets owed
 * grants arrive. Balances are read through static modules, so OnAGoodLine has to finish before the
 * test opens its own game.
 */
namespace Client.Tests;

/// <summary>What the server gives arrives exactly once, and is paid exactly once.</summary>
public sealed class GrantTests
{
    const int Purse = 5000, FirstSeason = 13, EmberID = 44003;

    /// <summary>
    /// A Fault decides whether and when serve runs. The last fate calls serve and then changes the
    /// reply to status 500, so the server has done its work while the client hears of a failure.
    /// </summary>
    static readonly Dictionary<string, Fault> Fates = new()
    {
        ["answered"] = (_, serve) => Task.FromResult(serve()),
        ["never arrives"] = Faults.NoConnection,
        ["answer lost"] = Faults.NoAnswer,
        ["arrives twice"] = Faults.Twice,
        ["refused"] = Faults.Result(-9),
        ["served, then an error"] = (transfer, serve) => Task.FromResult(serve() with { Status = 500 }),
    };

    /// <summary>
    /// Path is what gets spoiled, and Ask is the client call that leads to it. Table takes the draw
    /// from here by skipping the first entry, so "draw" has to stay first.
    /// </summary>
    static readonly Dictionary<string, (string Path, Action<GrantModule.Granted, Action> Ask)> Kinds = new()
    {
        ["draw"] = ("user/card/draw", (granted, failed) => GrantModule.Instance.Draw(10, free: false, granted, failed)),
        ["mail"] = ("user/mail_operate", (granted, failed) => GrantModule.Instance.ClaimMails([1], granted, failed)),
        ["rankup"] = ("pvp/rankup", (granted, failed) => GrantModule.Instance.ClaimRankUp(granted, failed)),
        ["season"] = ("pvp/claim", (granted, failed) => GrantModule.Instance.ClaimSeason(FirstSeason, granted, failed)),
    };

    public enum End { Quit, Kill, KillAndLoseTheDevice }

    /// <summary>The draw meets every fate; the other kinds share its road, and meet those that leave them owed.</summary>
    public static TheoryData<string, string, string> Table()
    {
        TheoryData<string, string, string> table = [];
        // The upload varies only where the request is answered or arrives twice; the other four
        // requests are paired with a good upload. That makes 6 + 6 + 4 = 16 rows for the draw.
        foreach (string request in Fates.Keys)
            foreach (string upload in Fates.Keys.Where(upload => request is "answered" or "arrives twice" || upload == "answered"))
                table.Add("draw", request, upload);
        foreach (string kind in Kinds.Keys.Skip(1))
        {
            table.Add(kind, "answer lost", "answered");
            table.Add(kind, "answered", "refused");
        }
        return table;
    }

    /// <summary>
    /// This is read afresh at each use, so it shows the game that is running now. Values needed for
    /// a later comparison must be stored before that game is closed.
    /// </summary>
    static Belongings Owned => new(DataModule.Diamond, DataModule.Dust, DataModule.HeroCount, DataModule.GetItem(EmberID));

    [Theory]
    [MemberData(nameof(Table))]
    public void WhateverBecomesOfRequestAndUploadThePlayerHasPaidAndGotOnceOrNotAtAll(string kind, string request, string upload)
    {
        var (before, after) = OnAGoodLine(kind);
        // If the request changed nothing, the comparisons below would pass whatever happened, so
        // the test first makes sure that before and after differ.
        Assert.NotEqual(before, after);
        foreach (var end in Enum.GetValues<End>())
        {
            using var game = Entitled(kind);
            bool served = false;
            // The wrapper notes whether the server really carried out the request. What the player
            // must own depends on that alone, not on what the client was told.
            game.Server.Spoil(Kinds[kind].Path, (transfer, serve) => Fates[request](transfer, () =>
            {
                served = true;
                return serve();
            }));
            game.Server.Spoil("user/setmany", Fates[upload]);
            Kinds[kind].Ask((_, _) => { }, () => { });
            // A short run instead of Settle lets the game be closed while a request or upload may
            // still be under way.
            game.Run(0.3f);

            using var next = Close(game, end);
            // The end is part of both tuples so that a failure names the way of closing that
            // caused it.
            Assert.Equal((end, served ? after : before), (end, Owned));
            if (end != End.Quit) continue;
            // A second login shows that a grant which was made up for at the first one is not paid
            // or given again.
            using var third = Close(next, end);
            Assert.Equal(served ? after : before, Owned);
        }
    }

    [Fact]
    public void DiamondsThatComeWhileADrawIsOutAreKeptAndActionsWaitForTheGrant()
    {
        var (_, after) = OnAGoodLine("draw");
        using var game = Entitled("draw");
        int seenByAction = 0;
        // The handler notes the balance at the moment it really runs, which shows whether the
        // event was held back.
        EventModule.Instance.Handlers[EventEnum.GM] = _ => seenByAction = DataModule.Diamond;
        game.Server.Spoil("user/card/draw", Faults.Late(3));

        GrantModule.Instance.Draw(10, free: false, (_, _) => { }, null);
        EventModule.Instance.HandleEvent(EventEnum.GM);
        EventModule.Instance.InOneUpload(() => DataModule.Diamond += 7);
        game.Settle();
        game.Run(0.1f);

        // The event was raised before the 7 diamonds were added, yet its handler must see them and
        // the paid price. It therefore ran after the grant and after the change that was queued
        // behind it.
        Assert.Equal(after.Diamonds + 7, seenByAction);
        using var next = game.Reopen();
        Assert.Equal(after with { Diamonds = after.Diamonds + 7 }, Owned);
    }

    [Fact]
    public void AnUploadThatOverwritesThePaidBalanceDoesNotMakeTheDrawFree()
    {
        var (_, after) = OnAGoodLine("draw");
        using var game = Entitled("draw");
        game.Server.Spoil("user/card/draw", Faults.NoAnswer);
        Kinds["draw"].Ask((_, _) => { }, () => { });
        // This change starts from a balance from which the client has not yet taken the price. The
        // price must still come off when the grant is heard of at the next login.
        EventModule.Instance.InOneUpload(() => DataModule.Diamond += 7);
        game.Run(0.3f);

        using var next = Close(game, End.Quit);

        Assert.Equal(after with { Diamonds = after.Diamonds + 7 }, Owned);
    }

    [Fact]
    public void ADrawIsNotFreeForAPlayerWhoSpendsJustItsPriceOnSomethingElseBeforeHeHearsOfIt()
    {
        var (_, after) = OnAGoodLine("draw");
        using var game = Entitled("draw");
        int price = LotteryModule.Price(10);
        // The extra price makes the balances deceptive. A draw paid from 5000 + price leaves 5000,
        // and so does the other purchase below, so an equal balance is no proof that the draw was
        // paid. At the end one price must be missing from the purse.
        EventModule.Instance.InOneUpload(() => DataModule.Diamond += price);
        game.Settle();
        var error = Fates["served, then an error"];
        game.Server.Spoil("user/card/draw", error, error);
        Kinds["draw"].Ask((_, _) => { }, () => { });
        game.Settle();
        EventModule.Instance.InOneUpload(() => DataModule.Diamond -= price);
        game.Settle();

        using var next = Close(game, End.Quit);

        Assert.Equal(after, Owned);
    }

    /// <summary>Of 1,000 more diamonds than a draw costs he can spend just those, and after the draw has come none is missing.</summary>
    [Theory]
    [InlineData("restart")]
    [InlineData("error")]
    [InlineData("error, and another one")]
    public void ThePriceOfADrawThatIsStillToComeCannotBeSpent(string mishap)
    {
        const int More = 1000;
        var (_, after) = OnAGoodLine("draw");
        var game = Entitled("draw");
        int price = LotteryModule.Price(10);
        EventModule.Instance.InOneUpload(() => DataModule.Diamond = price + More);
        game.Settle();
        game.Server.Spoil("user/card/draw", Fates["served, then an error"]);
        if (mishap == "error, and another one") game.Server.Spoil("user/mail_operate", Faults.Status(500));
        Kinds["draw"].Ask((_, _) => { }, () => { });
        // Restart replaces the game, so the using variable is declared after it and holds
        // whichever game is in play.
        if (mishap == "restart") game = Restart(game);
        using var whole = game;

        List<int> spendable = [];
        for (int frame = 0; frame < 90 * Clock.FramesPerSecond; frame++)
        {
            game.Frame();
            // A message box is answered once a second, so that an open one does not hold up the
            // game for the whole 90 seconds.
            if (game.Boxes.Count > 0 && frame % Clock.FramesPerSecond == 0) game.Answer();
            spendable.Add(GrantModule.Instance.Spendable);
        }

        // The value is sampled in each frame, so a single frame that offered the price for
        // spending would add a second distinct number.
        Assert.Equal([More], spendable.Distinct());
        Assert.Equal(after with { Diamonds = More }, Owned);

        static Game Restart(Game game)
        {
            game.Run(0.1f);
            var next = game.Relaunch();
            // Sampling has to begin as soon as the data is loaded, before the login has settled,
            // so Close would be too late here.
            next.RunUntil(() => CoreDataModule.DataInited);
            return next;
        }
    }

    /// <summary>The price is the last thing that the server hears of.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatIsFoundWhileADrawIsOutIsKeptWhenTheLineDiesAndTheGameIsClosed(bool answered)
    {
        var (_, after) = OnAGoodLine("draw");
        using var game = Entitled("draw");
        game.Server.Spoil("user/card/draw", answered ? Faults.Late(1) : Fates["served, then an error"]);
        Kinds["draw"].Ask((_, _) => { }, () => { });
        game.Server.Stop();
        // The server has stopped, so the 7 diamonds and 5 dust cannot reach it. The next login has
        // to find them on the device and join them with the grant.
        EventModule.Instance.InOneUpload(() => (DataModule.Diamond, DataModule.Dust) = (DataModule.Diamond + 7, DataModule.Dust + 5));
        game.Run(3);

        using var next = Close(game, End.Kill);

        Assert.Equal(after with { Diamonds = after.Diamonds + 7, Dust = after.Dust + 5 }, Owned);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(7)]
    public void TwoDrawsThatAreOwedAtALoginAreBothPaidOnceWhateverWasFoundBetweenThem(int found)
    {
        // The price is derived from a good run. With 7 found, the balance must end at 5007 less
        // twice this price.
        int price = Purse - OnAGoodLine("draw").After.Diamonds;
        using var game = Entitled("draw");
        DrawAndLoseTheAnswer();
        if (found > 0) Some.Change(() => DataModule.Diamond += found);
        DrawAndLoseTheAnswer();

        using var next = Close(game, End.Quit);

        Assert.Equal(Purse + found - 2 * price, DataModule.Diamond);

        void DrawAndLoseTheAnswer()
        {
            game.Server.Spoil("user/card/draw", Fates["served, then an error"]);
            Kinds["draw"].Ask((_, _) => { }, () => { });
            game.Settle();
        }
    }

    [Theory]
    [InlineData("user/setmany", -9)]
    [InlineData("user/card/draw", 0)]
    [InlineData("user/card/draw", -1)]
    [InlineData("user/card/draw", -500)]
    public void EveryOutcomeButSuccessReachesTheCallerAndFreesTheQueue(string path, int code)
    {
        using var game = Entitled("draw");
        List<string> heard = [];
        // The pending dust gives the draw an upload to wait for. In the first row that upload is
        // refused, and the draw must then fail as well.
        Some.Change(() => DataModule.Dust++);
        game.Server.Spoil(path, Faults.Result(code));

        GrantModule.Instance.Draw(1, free: false, (_, _) => heard.Add("granted"), () => heard.Add("failed"));
        game.Settle(limit: 1);

        // Comparing the whole list also catches a callback that comes twice, or a success next to
        // the failure.
        Assert.Equal(["failed"], heard);
        Assert.Equal(Purse, DataModule.Diamond);
    }

    [Fact]
    public void AGrantWhoseAnswerWasLostForGoodComesWithTheNextOne()
    {
        var (_, after) = OnAGoodLine("draw");
        using var game = Entitled("draw");
        game.Server.Spoil("user/card/draw", Fates["served, then an error"]);
        Kinds["draw"].Ask((_, _) => { }, () => { });
        game.Settle();

        Haul? letter = null;
        Kinds["mail"].Ask((_, haul) => letter = haul, () => { });
        game.Settle();

        // The letter's own haul holds one stack, whose value is added to the diamonds left after
        // the draw. The ten icons below belong to the draw that came along with it.
        Assert.Equal(after with { Diamonds = after.Diamonds + Assert.Single(letter!.Stacks).Value }, Owned);
        Assert.Equal(10, game.Window<GetItemsFrame>().icons.Count);
    }

    /// <summary>
    /// The second reading of Owned is taken before the using variable disposes of the game.
    /// </summary>
    static (Belongings Before, Belongings After) OnAGoodLine(string kind)
    {
        using var game = Entitled(kind);
        var before = Owned;
        Kinds[kind].Ask((_, _) => { }, () => Assert.Fail($"The {kind} was refused."));
        game.Settle();
        return (before, Owned);
    }

    /// <summary>
    /// The purse is settled first, so that the server knows the 5000 too. A rank-up needs won
    /// duels, and a season reward also needs the game to be reopened 30 days later.
    /// </summary>
    static Game Entitled(string kind)
    {
        var game = Game.Home();
        EventModule.Instance.InOneUpload(() => DataModule.Diamond = Purse);
        game.Settle();
        if (kind is "rankup" or "season") WinDuels(game);
        if (kind != "season") return game;
        var nextSeason = game.Reopen(TimeSpan.FromDays(30));
        nextSeason.Run(1);
        nextSeason.Settle();
        return nextSeason;
    }

    static void WinDuels(Game game)
    {
        for (int duel = 0; duel < 4; duel++)
        {
            // The result names a rival from the reply, so it is sent inside the callback. Settling
            // after each duel finishes both requests before the next begins.
            ServerModule.Instance.GetPvpRival(reply => ServerModule.Instance.SetBattleUpload(new()
            {
                result = true,
                rival_gid = reply["rival_list"]![0]!["gid"]!.Text,
                lineup_power = "1500",
                lineup = [new() { id = 6001, lv = 1, star = 1, od = 1, pos = 1 }],
            }, null, null), null);
            game.Settle();
        }
    }

    /// <summary>
    /// The order matters: the server stops before the relaunch, so that a killed game cannot upload
    /// while closing. Calm and the deletion of the stored changes come before Arrive, because the
    /// login would otherwise meet the old faults or find those changes. The caller disposes of the
    /// returned game.
    /// </summary>
    static Game Close(Game game, End end)
    {
        // A killed game hands nothing over.
        if (end != End.Quit) game.Server.Stop();
        var next = game.Relaunch();
        next.Server.Calm();
        if (end == End.KillAndLoseTheDevice) next.Stage.Preferences.Delete("Unsaved10001");
        next.Arrive().Run(0.5f);
        next.Settle();
        return next;
    }

    /// <summary>
    /// A record compares by value, which the assertions rely on, and allows an expectation to be
    /// written as a changed copy.
    /// </summary>
    sealed record Belongings(int Diamonds, int Dust, int Heroes, int Embers);
}
