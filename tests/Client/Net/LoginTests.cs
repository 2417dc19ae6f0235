/*
 * Starts the game against a server that is new, lost, dead, slow or refusing, and follows the
 * login from the logos to the home screen. Launch leaves the game at its beginning, so that a test
 * can arrange faults before running frames; Arrive and ArriveAgain go on until the player is in,
 * and Start gives a game already there. A failed step ends in LoginPanel with a retry button,
 * while a server's own verdict comes as a box. Reopen and Relaunch replace the static modules, so
 * what is to be compared across them must be kept beforehand.
 */
namespace Client.Tests;

public sealed class LoginTests
{
    /// <summary>
    /// Both are fetched anew at each use: after Reopen they speak for the new game.
    /// </summary>
    static CoreDataModule Document => CoreDataModule.Instance;
    static StateData Login => LoginProcessModule.Instance.State;

    [Fact]
    public void ANewPlayerPassesEveryStepUnderTheLogosAndGetsAFilledDocument()
    {
        using var game = Game.Launch();
        game.Frame();
        List<LoginProcess> seen = [Login.process];
        // Looks once a frame and notes changes alone. A step that began and ended within one
        // frame, or one entered twice, would make the list differ from the enum's.
        while (game.Stage.Scene.Name == "logo")
        {
            game.Frame();
            if (seen[^1] != Login.process) seen.Add(Login.process);
        }
        game.Arrive();

        Assert.Equal(Enum.GetValues<LoginProcess>(), seen);
        // The first five requests in order, with config asked for once in the whole login.
        Assert.Equal(["user/login", "user/getall", "user/setmany", "user/setmany", "config"], game.Server.Paths.Take(5));
        Assert.Single(game.Server.Paths, "config");
        Assert.Equal(1, DataModule.GetTeamList()[0]);
        Assert.NotEmpty(DataModule.GetHeroDataDic());
        Assert.Equal(Fingerprint.Of(game.Stage.Device.Id), Document.Get("Sdid", ""));
        Assert.True(ConfigModule.Instance.StoreOpen && StoreModule.Instance.Inited);
        Assert.True(Document.Verify());
        // No key is left waiting for an upload, so the server knows everything the new player was
        // given.
        Assert.Empty(Document.DirtyKeys);
    }

    [Theory]
    [InlineData(true, Languages.English, "is damaged")]
    [InlineData(true, Languages.German, "ist beschädigt")]
    [InlineData(false, Languages.German, "ist verschwunden")]
    public void ALostSaveIsNamedWithItsCopyInTheDevicesLanguageAndTheGameEnds(bool damaged, int language, string says)
    {
        using var folder = new Folder();
        string save = folder.File("server.db");
        File.WriteAllText(save + ".older", new('x', 4096));
        // The copy is rubbish in both cases. Without damage the save itself is missing, and the
        // copy beside it tells that there was a player, so no new one may be made in silence.
        if (damaged) File.Copy(save + ".older", save);
        using var game = Game.Launch(new TestServer(save) { Failed = _ => { } });
        game.Stage.Device.Language = language;

        game.RunUntil(() => game.Boxes.Count > 0, 60);
        Assert.Contains($"{save} {says}", game.Said[0]);
        Assert.Contains($" {save}.older.", game.Said[0]);
        Assert.EndsWith("\n--4001", Assert.Single(game.Said));
        // Gives the login time to bring up its own panel as well, which would offer a retry that
        // cannot help here.
        game.Run(2);
        Assert.Null(game.LoginPanel);
        game.Answer();

        Assert.True(game.Stage.Device.Quitting);
    }

    /// <summary>Each comes only when the logos are gone. The first ends the game a second late, the second starts it anew after it was read.</summary>
    [Theory]
    [InlineData(-4001)]
    [InlineData(-3001)]
    public void NoSecondNoticeOffersToTryAgainWhereTheServerDecides(int result)
    {
        using var game = Game.Launch();
        game.Server.Delay = 2.5f;
        game.Server.Spoil("user/getall", Faults.Result(result));

        game.RunUntil(() => game.LoginPanel != null || game.Boxes.Count > 0);
        game.Answer();
        // Ends at whichever comes first: the unwanted panel, the quit that -4001 brings or the
        // logos that -3001 leads back to.
        game.RunUntil(() => game.LoginPanel != null || game.Stage.Device.Quitting || game.Stage.Scene.Name == "logo");

        Assert.Null(game.LoginPanel);
    }

    [Fact]
    public void ClosedAndStartedAgainOnAServerFromTheSameFileTheDocumentIsTheSame()
    {
        using var folder = new Folder();
        using var game = Game.Start(new(folder.File("server.db")));
        // Kept in locals, because after Reopen the property reads the new game's document.
        var gid = Document.Gid;
        var document = Document.ServerText;
        game.Server.Stop();
        game.Server.Start();

        using var again = game.Reopen(after: TimeSpan.FromHours(1));

        Assert.Equal((gid, document), (Document.Gid, Document.ServerText));
    }

    [Fact]
    public void TheNextDayOpensTheNextGift()
    {
        using var game = Game.Start();
        // Taken before the day passes, so that the test rests on the difference of one and not on
        // how many gifts a new player has.
        int ready = RedModule.Instance.GetRedNum("rightlist.checkin");

        using var again = game.Reopen(after: TimeSpan.FromDays(1));

        Assert.Equal(ready + 1, RedModule.Instance.GetRedNum("rightlist.checkin"));
    }

    [Fact]
    public void QuotesEmptyTextsAndAHugeValueComeBackUnchanged()
    {
        // Quotes, backslash, bar, letters outside ASCII and a sign that takes two chars in UTF-16:
        // what breaks first when text is escaped wrongly.
        const string Name = "\"\"[Bob]\"\" \\\"|é王😀\"";
        // 138,890 digits with 30,000 quotes and 30,000 backslashes make 198,890 chars; the
        // document must come out longer than 200,000.
        string huge = string.Concat(Enumerable.Range(0, 30_000).Select(i => $"\"{i}\\"));
        using var game = Game.Start();
        EventModule.Instance.InOneUpload(() =>
        {
            Document.Set("SplayerName", Name);
            Document.Set("ODispatchID", new List<string> { "", "", "", "" });
            Document.Set("Sdiary", huge);
        });
        game.Settle();
        string document = Document.ServerText;

        using var again = game.Reopen();

        Assert.True(document.Length > 200_000);
        Assert.Equal(document, Document.ServerText);
        Assert.Equal((Name, huge), (Document.Get("SplayerName", ""), Document.Get("Sdiary", "")));
    }

    /// <summary>
    /// Not just refusals: a result of 1 without the rest, with empty values or with a word where a
    /// number belongs must fail its step too, and not leave a half-filled document.
    /// </summary>
    [Theory]
    [InlineData("user/login", """{"result":0}""", "ErrorLogin")]
    [InlineData("user/login", """{"result":1}""", "ErrorLogin")]
    [InlineData("user/login", """{"result":-100}""", "ErrorLogin")]
    [InlineData("user/getall", """{"result":-4000}""", "ErrorLoadAllData")]
    [InlineData("user/getall", """{"result":1,"values":{}}""", "ErrorLoadAllData")]
    [InlineData("user/getall", """{"result":1,"values":{"Imainlv":"many"},"time":1800000000}""", "ErrorLoadAllData")]
    [InlineData("user/setmany", """{"result":0}""", "ErrorWriteToServer")]
    [InlineData("user/setmany", """{"result":-5000}""", "ErrorWriteToServer")]
    public void AFailedStepSaysWhyAndTryingAgainLogsIn(string path, string reply, string reason)
    {
        using var game = Game.Launch();
        // Spoils the first request to the path, so the retry gets a real answer.
        game.Server.Spoil(path, Faults.Reply(reply));

        game.RunUntil(() => game.LoginPanel != null);
        // Compares the key of the text, so a new translation does not break the test.
        Assert.Equal(reason, ((TextEx)game.LoginPanel!.reason).storekey);
        game.Run(0.5f);
        game.Tap(game.LoginPanel!.retrybtn);
        game.ArriveAgain();

        Assert.Equal(1, DataModule.MainLv);
    }

    [Fact]
    public void AStepThatNeverReportsEndsInThePanelToo()
    {
        using var game = Game.Launch();
        // The handler does nothing, so the step is not reported as done and no reply fails either.
        // The panel can then come from a time limit alone, within 40 seconds.
        EventModule.Instance.Handlers[EventEnum.UPDATE_DAYS_TIME] = _ => 0;

        game.RunUntil(() => game.LoginPanel != null, 40);

        Assert.Equal(LoginProcess.UPDATE_DAYS, Login.process);
    }

    [Fact]
    public void WhatTheServerSaysUnderTheLogosIsShownAfterThem()
    {
        using var game = Game.Launch();
        game.Server.Spoil("user/login", Faults.Reply("""{"result":-11,"detail":"Closed for repairs"}"""));

        game.RunUntil(() => game.Boxes.Count > 0);
        // The box joins detail, hyphen and code, hence two hyphens before 11.
        Assert.Equal(["Closed for repairs--11"], game.Said);
        game.Answer();

        Assert.True(game.Stage.Device.Quitting);
    }

    [Fact]
    public void ALoginAgainstADeadServerSaysSoAndGoesOnWhenItIsBack()
    {
        using var game = Game.Launch();
        game.Server.Stop();
        game.Run(9);
        Assert.Single(game.Server.Paths);
        // The screen shows the last six characters of the device's id.
        Assert.Equal($"…{game.Stage.Device.Id[^6..]} is login!", game.Stage.Scene.GetBelow<LoginScreen>()!.Text.Value);

        game.Run(2);
        Assert.Equal(["ErrorNetwork"], game.Said);
        game.Server.Start();
        game.Answer();

        game.Arrive();
        // The waits of the failed attempts must not outlive the login.
        Assert.Empty(ZovFrameManager.Instance!.Listed.OfType<BusyFrame>());
    }

    [Theory]
    [InlineData("user/login")]
    [InlineData("user/getall")]
    [InlineData("user/setmany")]
    public void ALostOrLateAnswerDuringTheLoginMakesNoSecondPlayerAndNoSecondGift(string path)
    {
        int heroes;
        // Counts the heroes of an undisturbed start. This game is disposed before the next begins,
        // as both use the same static modules.
        using (Game.Start()) heroes = DataModule.GetHeroDataDic().Count;
        using var game = Game.Launch();
        // The first answer comes 35 seconds late and the second not at all, so the step is sent
        // more than once and the server must know it again.
        game.Server.Spoil(path, Faults.Late(35), Faults.NoAnswer);

        game.Answer();
        game.Arrive();
        // Gives an answer that is still on its way time to arrive after the login and do harm if
        // it can.
        game.Run(20);
        string gid = Document.Gid;
        using var again = game.Reopen();

        // Another Gid would mean a second player, and more heroes a gift given twice.
        Assert.Equal((gid, heroes), (Document.Gid, DataModule.GetHeroDataDic().Count));
    }

    [Fact]
    public void AnUrgentNoticeHoldsTheLoginScreenUntilItIsClosed()
    {
        using var game = Game.Launch();
        game.RunUntil(() => game.Stage.Scene.Name == "scene_new");
        // Set when the logos are gone but the player is not yet in, so the login itself has to
        // find it and wait.
        VersionModule.Instance.UrgentNotice = "Mind the step";

        game.Run(10);
        var notice = Assert.Single(ZovFrameManager.Instance!.Listed.OfType<EmergencyNotice>());
        Assert.Equal("Mind the step", notice.text.Value);
        Assert.False(game.Arrived);

        game.Tap(notice.button);
        game.Arrive();
    }

    [Fact]
    public void WhoeverComesBackIsAtHomeAfterFourAndAHalfSeconds()
    {
        using var game = Game.Start();
        LogicModule.Instance.Save();

        using var again = game.Relaunch();
        again.Run(0.05f);
        // This picture stands while the next is built, which takes a second or two.
        var mark = Assert.Single(again.Stage.Scene.AllBelow<LogoMark>(), mark => mark.Coin.Fade == 1);
        // The logo stands at full strength and size from the start, not halfway through an
        // appearance.
        Assert.Equal(1, mark.Coin.Node.Scale.X);
        again.RunUntil(() => again.Playing, limit: 4.5f);

        Assert.IsType<HomeUI>(ZovFrameManager.Instance!.FFrame);
    }

    [Fact]
    public void TheCameraGoesOverFromTheLoginScreenToTheWorld()
    {
        using var game = Game.Launch();
        game.RunUntil(() => game.Stage.Camera is { Group.Members.Count: > 0 });
        var camera = game.Stage.Camera!;
        // Stands in the group beside the login screen, so the camera has a second place to go to.
        camera.Group!.Add(new Node("world") { Parent = game.Stage.Scene }, 14);
        game.Run(0.4f);
        // The world is already in the group, yet the camera still looks at the login screen until
        // the login is over.
        Assert.InRange(camera.Node.Position.Y, 7.9f, 8);

        game.Arrive();
        Assert.InRange(camera.Node.Position.Y, -1, 1);
        ZovFrame.HideAllFrame();
        game.Run(1);
        // With the frames hidden, nothing of the login screen may still catch a touch near the
        // edge.
        Assert.Null(game.Stage.Pointer.Hit(game.Stage.Size * new Vector2(0.5f, 0.99f)));
        game.Run(8);
        // The screen must leave the group in the end, or it would go on drawing the camera.
        Assert.DoesNotContain(camera.Group.Members, member => member.Node.Get<LoginScreen>() != null);
    }

    [Fact]
    public void AChangeBehindTheGamesBackIsUndoneFromTheServer()
    {
        using var game = Game.Start();
        // Changes the level without telling the game, unlike a change made through InOneUpload.
        // One event and a second of running are enough for it to be noticed.
        Some.Tamper(() => Document.Set("Imainlv", 99));

        EventModule.Instance.HandleEvent(EventEnum.NONE);
        game.Run(1);

        Assert.Equal(1, DataModule.MainLv);
        // The level is already mended here, and the notice's button then restarts the game.
        game.Tap(Assert.Single(ZovFrameManager.Instance!.Listed.OfType<NetTip>()).retrybtn);
        game.ArriveAgain();
    }
}
