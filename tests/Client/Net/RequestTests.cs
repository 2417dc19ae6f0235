/*
 * Drives the game's client against a test server and checks the traffic from both ends: bodies,
 * headers and request numbers on the way out, and on the way back the order of callbacks and what
 * a damaged reply does. A test launches a Game, may call Spoil to have a path answered wrongly,
 * and then lets game time pass until the callbacks have run. Launch alone sends nothing; Arrive
 * performs the login. The modules are reached through static Instance properties, so a game has to
 * be launched before a test touches them.
 */
using System.Text;

namespace Client.Tests;

public sealed class RequestTests
{
    /// <summary>
    /// Looked up anew at each use instead of being kept, so that a test gets the instance that is
    /// current at that moment.
    /// </summary>
    static ServerModule Server => ServerModule.Instance;

    [Fact]
    public void OnlyRequestsAfterTheLoginSayWhoSendsThemAndASecondSendingKeepsItsNumber()
    {
        using var game = Game.Launch();
        // The first load is answered with garbage, which makes the client send it again. Heard
        // therefore holds the login, the load, its repetition and the next request, in this order.
        game.Server.Spoil("user/getall", Faults.Garbage());
        game.Arrive();

        var login = game.Server.Heard[0];
        var load = game.Server.Heard[1];
        var again = game.Server.Heard[2];
        var next = game.Server.Heard[3];
        Assert.Equal($$"""{"version":"1.5.5","channel":"0","Sdid":"{{game.Stage.Device.Id}}"}""", Encoding.UTF8.GetString(login.Body!));
        // Before the login there is no token or gid to send, so the list of header names is
        // compared whole: a further header would fail here.
        Assert.Equal(["Content-Type", "reqid"], login.Headers.Keys);
        Assert.Equal([Server.Ticket, CoreDataModule.Instance.Gid, game.Stage.Device.Package, $"{Settings.Current.VersionCode}"],
            new[] { "token", "gid", "pkg", "pkgver" }.Select(name => load.Headers[name]));
        // The repetition carries the 2 of the load it repeats, and only the next new request moves
        // on to 3.
        Assert.Equal(["2", "2", "3"], new[] { load, again, next }.Select(sent => sent.Headers["reqid"]));
    }

    /// <summary>The game asks for the time when its window is restored.</summary>
    [Theory]
    [InlineData(10)]
    [InlineData(600)]
    public void AnOutageDoesNotMoveTheClock(int minutes)
    {
        using var game = Game.Home();
        game.Server.Stop();
        game.Stage.Tell(AppChange.Paused);
        game.Stage.Tell(AppChange.Resumed);
        // The clock may be moved only once the box shows that the request for the time has failed.
        // The skipped minutes then fall between that request and the answer to its repetition.
        game.RunUntil(() => game.Boxes.Count > 0, 60);
        game.Stage.Clock.Skip(TimeSpan.FromMinutes(minutes));
        game.Server.Start();
        game.Answer();
        game.Settle(60);

        // Both sides count in seconds, so the game may be at most 5 off after an outage of 600 as
        // well as of 10 minutes.
        Assert.Equal(TimeModule.ToUnixTicks(game.Stage.Clock.Now), TimeModule.Instance.NowTickUtc, 5.0);
    }

    [Fact]
    public void TheServerUnderstandsEveryRequest()
    {
        using var game = Game.Start();
        List<UserPvpDefence> team = [new() { id = DataModule.GetHeroData(1)!.c, lv = 1, star = 1, od = 1, pos = 1 }];
        string gid = CoreDataModule.Instance.Gid;
        // Sends one request, lets the game settle so that the callback has filled the captured
        // variable, and demands result 1. If no reply comes, the variable is still null, the
        // comparison is false, and the message names the path that was asked last.
        Json Ask(Action<Action<Json>> request)
        {
            Json? answer = null;
            request(reply => answer = reply);
            game.Settle();
            Assert.True(answer?["result"]!.Int == 1, $"{game.Server.Paths.Last()}: {answer} {string.Concat(game.Said)}");
            return answer!;
        }

        Assert.Equal("1", Ask(then => Server.GetValue(gid, "Imainlv", then))["value"]!.Text);
        Ask(answered => Server.GetServerTime(answered));
        // The letter's id comes from the server's own list, so the USE that follows names a letter
        // that exists.
        int letter = Ask(Server.GetMails)["detail"]![0]!["MailID"]!.Int;
        Ask(then => Server.OperateMail("USE", [letter], then));
        Ask(then => Server.OperateMail("DELETE", [], then));
        Assert.Equal(1, Ask(then => Server.GetLotteryResult(1, true, then, null))["draw_result"]!.Count);
        Ask(then => Server.TowerScoreSet("Fire", 4, [], [], then));
        // Reads back the 4 that was set just before, which shows that the score was stored and not
        // merely acknowledged.
        Assert.Equal(4, Ask(Server.TowerScoreGet)["score_fire"]!.Int);
        Ask(then => Server.TowerRankGet("Fire", then, null));
        Assert.Equal(3, Ask(then => Server.TowerTop("Fire", 1, 3, true, then))["ranked_users"]!.Count);
        Ask(then => Server.SetArenaDefence(new() { Spowerdefence = "120", Lineup = team }, then, null));
        Assert.Equal(team[0].id, Ask(then => Server.GetUserPVPStatus(then, null)).To<PvpstatusRes>().def_lineup![0].id);
        Assert.Equal(5, Ask(then => Server.GetPvptop(1, 5, then, null))["rankers"]!.Count);
        // The battle below has to name a rival whom the server knows, so one is taken from the
        // list it has just offered.
        string rival = Ask(then => Server.GetPvpRival(then, null))["rival_list"]![0]!["gid"]!.TextForm;
        Assert.True(Ask(then => Server.SetBattleUpload(
            new() { result = true, rival_gid = rival, lineup_power = "120", lineup = team }, then, null))["credit_diff"]!.Int > 0);
        Ask(then => Server.GetPvpHistory(then, null));
        Ask(then => Server.GetPvpRankUp(then, null));
        Ask(then => Server.GetPvpReward(then, null));
        // Has to stay the last request: the gid used above is given up by it, as the next start
        // shows.
        Ask(Server.UserReset);

        using var again = game.Reopen();
        Assert.NotEqual(gid, CoreDataModule.Instance.Gid);
    }

    [Fact]
    public void TheReplyIsHandedOverBetweenTheTwoNoticesThatEndAWait()
    {
        using var game = Game.Start();
        List<string> order = [];
        // Registered only after the start, so that notices from the start's own requests do not
        // get into the list.
        foreach (var notice in new[] { NoticeEnum.BUY_WAIT_END, NoticeEnum.SERVER_WAIT_END })
            NoticeTool.RegisterNotice(notice, (heard, _) => order.Add($"{heard}"));

        Server.GetServerTime(_ => order.Add("reply"));
        game.Settle();

        Assert.Equal(["BUY_WAIT_END", "reply", "SERVER_WAIT_END"], order);
    }

    [Fact]
    public void WithoutAPlayerNothingIsSentAndTheCallerIsTold()
    {
        // Launch without Arrive leaves the client without a logged-in player. No time passes
        // between the two calls and the check, so both failures must be reported before the calls
        // return.
        using var game = Game.Launch();
        int failed = 0;

        Server.SetValue("", new() { ["Ione"] = "1" }, "", null, () => failed++);
        Server.GetAllValues(null, null, () => failed++);

        Assert.Equal((0, 2), (game.Server.Heard.Count, failed));
    }

    /// <summary>
    /// The first reply has a doubled quote on either side of its value and is mended to [1,2]. The
    /// other two are sound but look similar: one holds escaped empty strings, the other ends in an
    /// escaped quote right before the closing one. A repair that merely replaced doubled quotes
    /// would spoil them.
    /// </summary>
    [Theory]
    [InlineData("""{"result":1,"value":""[1,2]""}""", "[1,2]")]
    [InlineData("""{"result":1,"value":"[\"\",\"\"]"}""", """["",""]""")]
    [InlineData("""{"result":1,"value":"\"Bob\""}""", "\"Bob\"")]
    public void TheRepairOfQuotesMendsBrokenRepliesAndSparesSoundOnes(string reply, string value) =>
        Assert.Equal(value, Reply.Read(AABB.ScrambleReply(reply), repair: true)!.Body["value"]!.Text);

    /// <summary>
    /// Only the first row is sound. The others lack minversion, give storeopen as text, or are no
    /// object at all.
    /// </summary>
    [Theory]
    [InlineData("""{"uin":"","ioskey":"","androidkey":"","minversion":"1.0.0","timezoneoffset":8,"storeopen":true}""", true)]
    [InlineData("""{"uin":"","ioskey":"","androidkey":"","storeopen":true}""", false)]
    [InlineData("""{"uin":"","ioskey":"","androidkey":"","minversion":"1.0.0","storeopen":"yes"}""", false)]
    [InlineData("7", false)]
    public void OnlyASoundConfigurationOpensTheStore(string data, bool sound)
    {
        using var game = Game.Launch();
        // The space after the inserted data keeps its closing braces apart from the one that ends
        // the object.
        game.Server.Spoil("config", Faults.Reply($$"""{"result":1,"data":{{data}} }"""));

        game.Arrive();

        var config = ConfigModule.Instance;
        // Three values from different fields are compared together, because one bad field must
        // keep the others from being taken over too: the offset stays 0 and the key null.
        Assert.Equal((sound, sound, sound ? 8 : 0), (config.StoreOpen, config.OneKey != null, config.TimeZoneOffset));
    }

    [Fact]
    public void APurchaseCarriesItsOrderAndStaysPendingUntilItIsConfirmed()
    {
        using var game = Game.Start();
        var row = StoreData.All.First(row => row.CostType == "money");
        var store = IAPModule.Instance.Mgr.Controller!;
        int bought = 0;
        // Takes the place of the handler for the delivery, so the test learns which store index
        // was bought.
        EventModule.Instance.Handlers[EventEnum.STORE] = objs => bought = (int)objs[0];
        // Built before the purchase and with no game time in between, since the order number
        // contains the current second.
        string order = $"{CoreDataModule.Instance.Gid}-{TimeModule.Instance.NowTickUtc}";

        GameAccountModule.Instance.Purchase(row.ItemID, 5, 300, "Diamonds", "unit");
        game.Answer();
        game.Run(0.2f);

        Assert.Equal(row.storeIndex, bought);
        Assert.False(game.Shows(FrameEnum.LoadingFrame));
        // The purchase is delivered by now but still pending, and its receipt has to bring back
        // the order exactly as it was placed.
        Assert.Equal($$"""{"goodsID":"{{row.ItemID}}","name":"unit","value":300,"zovgameOrderID":"{{order}}","infirstrechargerange":false}""",
            Payload(Assert.Single(store.Pending).Receipt!));
        IAPModule.Instance.ConfirmPurchase(row.ItemID);
        Assert.Empty(store.Pending);

        // Peels the receipt layer by layer: each of the four names picks a member whose text is
        // parsed as JSON for the next step. The text of the last one is Base64 over UTF-8.
        static string Payload(string receipt) => System.Text.Encoding.UTF8.GetString(Convert.FromBase64String(
            ((string[])["Payload", "json", "developerPayload", "developerPayload"]).Aggregate(receipt, (text, name) => Json.Parse(text)[name]!.Text)));
    }

    /// <summary>
    /// With 0 owed nothing is delivered and the note keeps its 12. With 16 owed there is one
    /// delivery and the note is emptied.
    /// </summary>
    [Theory]
    [InlineData(0, "12")]
    [InlineData(16, "")]
    public void TheDevicesOwnDocumentIsTouchedOnlyWhenTheServerOwesAPurchase(int owed, string cached)
    {
        using var game = Game.Start();
        int delivered = 0;
        EventModule.Instance.Handlers[EventEnum.BUDAN] = _ => ++delivered;
        CoreDataModule.Instance.Set("Snote", "12", isserver: false);
        game.Server.Spoil("user/get", Faults.Reply($$"""{"result":1,"value":"{{owed}}"}"""));

        NoticeTool.Broadcast(NoticeEnum.CHECK_Replenishment);
        game.Settle();

        // Math.Sign turns the owed 16 into 1, the expected number of deliveries, and leaves 0 as
        // it is.
        Assert.Equal((Math.Sign(owed), cached), (delivered, CoreDataModule.Instance.Get("Snote", "", isserver: false)));
    }
}
