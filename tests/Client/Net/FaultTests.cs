/*
 * Gives the client broken, late, doubled or refusing answers and checks what it keeps, says and
 * sends again. A test first lists faults for a path with Spoil, one for each coming request, or
 * stops the server; then it sends through ServerModule or Save and lets game time run. Said,
 * Toasts and Shows tell what the player sees, while callbacks tell what the caller hears. To learn
 * what the server really holds, a test reopens or restarts the game and reads DataModule, which is
 * then filled from the server. The modules are static and a restart replaces them.
 */
namespace Client.Tests;

/// <summary>Whatever the network does, a change of the player's arrives once, and the game says why it waits.</summary>
public sealed class FaultTests
{
    const string Upload = "user/setmany", Draw = "user/card/draw";

    /// <summary>
    /// Faults that a silent second attempt has to mend: no usable connection, no readable body, a
    /// result that is missing or not a number, and status 502. The rows of the theory carry the
    /// names alone, and the test looks the fault up here.
    /// </summary>
    static readonly Dictionary<string, Fault> Passing = new()
    {
        ["no connection"] = Faults.NoConnection,
        ["no answer"] = Faults.NoAnswer,
        ["a little late"] = Faults.Late(4),
        ["too late"] = Faults.Late(25),
        ["twice"] = Faults.Twice,
        ["a web page"] = Faults.Garbage(),
        ["an empty body"] = Faults.Garbage(""),
        ["other Base64"] = Faults.Garbage("AAECAwQF"),
        ["no result"] = Faults.Reply("""{"detail":"?"}"""),
        ["a result in words"] = Faults.Reply("""{"result":"1"}"""),
        ["a list"] = Faults.Reply("[1]"),
        ["a bad gateway"] = Faults.Status(502),
    };

    public static TheoryData<string> PassingFaults => [.. Passing.Keys];

    /// <summary>
    /// Fetched anew at each use, so after a restart it gives the new module. Whoever needs the old
    /// one must keep it in a variable.
    /// </summary>
    static ServerModule Server => ServerModule.Instance;

    [Theory, MemberData(nameof(PassingFaults))]
    public void APassingFaultIsMendedUnseenAndNothingIsLostOrDoubled(string fault)
    {
        using var game = Game.Start();
        // Spoils the first upload and the first draw, so both kinds of request have to recover
        // within one run.
        game.Server.Spoil(Upload, Passing[fault]);
        game.Server.Spoil(Draw, Passing[fault]);
        List<string> heard = [];

        Save(1000, () => heard.Add("first"));
        Save(5000, () => heard.Add("second"));
        Server.GetLotteryResult(1, false, reply => heard.Add($"drawn, {reply["Idiamond"]} left"), null);
        // Long enough for the slowest row to strike both paths in turn, 25 seconds each.
        game.Run(60);

        // The list shows order and number at once. The draw costs 100: 5000 - 100 = 4900. Had it
        // overtaken the second save, 900 would be left, and a draw made twice would leave 4800.
        Assert.Equal(["first", "second", "drawn, 4900 left"], heard);
        Assert.Empty(game.Said);
        using var again = game.Reopen();
        // Read after reopening, so this is the server's number and not one that the client merely
        // remembered.
        Assert.Equal(4900, DataModule.Diamond);
    }

    [Fact]
    public void AKilledServerIsNamedAndEverythingArrivesWhenItIsBack()
    {
        using var folder = new Folder();
        using var game = Game.Start(new(folder.File("server.db")));
        game.Server.Stop();
        int saved = 0;
        Save(1, () => saved++);
        Save(2, () => saved++);

        game.Run(1.2f);
        Assert.Equal(["ErrorNetwork"], game.Said);
        // Trying again while the server is still down must bring the box back within 0.2 seconds.
        // The patience of the first 1.2 seconds is not granted anew.
        game.Answer();
        game.Run(0.2f);
        Assert.Equal(["ErrorNetwork"], game.Said);

        game.Server.Start();
        game.Run(10);
        // Both callbacks ran, and neither twice, although the uploads were sent several times.
        Assert.Equal(2, saved);
        Assert.Empty(game.Said);
        Assert.False(game.Shows(FrameEnum.LoadingFrame));
        using var again = game.Reopen();
        Assert.Equal(2, DataModule.Diamond);
    }

    [Fact]
    public void WhileTheRetryBoxAsksNoWaitDarkensTheScreenAsWell()
    {
        using var game = Game.Start();
        game.Server.Stop();
        Save(1);
        // Three rounds, because a wait left over from an earlier attempt would darken the screen
        // in a later one.
        for (int attempt = 0; attempt < 3; attempt++)
        {
            game.Run(2);
            Assert.Equal(["ErrorNetwork"], game.Said);
            Assert.False(game.Shows(FrameEnum.LoadingFrame));
            game.Answer();
        }
    }

    [Fact]
    public void WaitingRequestsShareOneBoxAndGoOutOneAfterTheOtherInEveryEpisode()
    {
        using var game = Game.Start();
        // The second episode fails if the first leaves its box, its waiting line or its count of
        // failures behind.
        for (int episode = 0; episode < 2; episode++)
        {
            int answers = 0;
            game.Server.Stop();
            Server.GetServerTime(_ => answers++);
            Server.GetMails(_ => answers++);
            game.Run(2);
            Assert.Equal(["ErrorNetwork"], game.Said);

            game.Server.Start();
            game.Answer();
            game.Run(0.2f);
            // After 0.2 seconds one request is answered and the other has still to come, which
            // shows that they are not sent together.
            Assert.Equal(1, answers);
            game.Run(0.5f);
            Assert.Equal(2, answers);
            Assert.Empty(game.Said);
        }
    }

    [Fact]
    public void TheRetryBoxComesBackWhenAnotherDialogClosesIt()
    {
        using var game = Game.Start();
        game.Server.Stop();
        Save(7);
        game.Run(2);

        // Closes the box without pressing its button. The request behind it still waits, and
        // without a box nobody could send it on.
        ZovFrame.HideFrame(FrameEnum.TipsFrame);
        game.Run(1);

        Assert.Equal(["ErrorNetwork"], game.Said);
    }

    [Fact]
    public void ARequestThatMendedItselfDoesNotEndTheWaitOfAnother()
    {
        using var game = Game.Start();
        // The upload fails twice and the time request once, so the latter recovers while the
        // former still waits. Its success must leave the upload's box standing, or there would be
        // nothing to answer below.
        game.Server.Spoil(Upload, Faults.Garbage(), Faults.Garbage());
        game.Server.Spoil("time", Faults.NoConnection);
        bool saved = false;
        Save(7, () => saved = true);
        Server.GetServerTime(null);
        game.Run(8);

        game.Answer();
        game.Settle();

        Assert.True(saved);
    }

    [Fact]
    public void ARestartHandsOverWhatStillWaitedAndForgetsTheOldWait()
    {
        using var game = Game.Start();
        game.Server.Stop();
        Save(7);
        Save(8);
        game.Run(2);
        game.Server.Start();

        // The box is still unanswered here, so the restart itself has to deliver both uploads, and
        // in order: 7 arriving last would overwrite 8.
        RootModule.Restart();
        game.ArriveAgain();
        Assert.Equal(8, DataModule.Diamond);

        // A second breakdown after the restart. If the old wait were still counted, the end of the
        // new one would not bring the count to nothing and LoadingFrame would stay.
        game.Server.Stop();
        Save(9);
        game.Run(2);
        game.Server.Start();
        game.Answer();
        game.Settle();
        Assert.False(game.Shows(FrameEnum.LoadingFrame));
    }

    [Fact]
    public void ClosingTheGameHandsOverUploadsThatStoodInLine()
    {
        using var game = Game.Start();
        // The first upload fails, so 7 has not arrived and 8 stands behind it when the game
        // closes.
        game.Server.Spoil(Upload, Faults.NoConnection);
        Save(7);
        Save(8);

        using var again = game.Reopen();

        Assert.Equal(8, DataModule.Diamond);
    }

    /// <summary>
    /// The codes lie on the borders between outcomes: -3000 does nothing but -3001 restarts, -3998
    /// restarts but -3999 does nothing, -4998 quits but -4999 does not. Single codes stand out of
    /// their surroundings: -14 counts as success, and -11 and -21 quit among codes that give a tip.
    /// </summary>
    [Theory]
    [InlineData(Verdict.Success, 0, 1, 7, -14)]
    [InlineData(Verdict.Tip, -1, -13, -15, -99)]
    [InlineData(Verdict.Nothing, -100, -3000, -3999, -4000, -4999, int.MinValue)]
    [InlineData(Verdict.Restart, -3001, -3998)]
    [InlineData(Verdict.Quit, -11, -21, -4001, -4998)]
    public void EveryResultCodeHasItsOutcomeAndLiftsTheOverlay(Verdict verdict, params int[] codes)
    {
        foreach (int code in codes)
        {
            // A new game for each code, since some of them end or restart it.
            using var game = Game.Start();
            // Keeps the module that sends the request, because after a restart Server would return
            // its successor and Gone could not be asked of the old one.
            var (first, heard) = (Server, new List<string>());
            game.Server.Spoil("pvp/status", Faults.Result(code));

            Server.GetUserPVPStatus(_ => heard.Add("success"), (result, text) => heard.Add($"{result} {text}"));
            Assert.True(game.Shows(FrameEnum.LoadingServerFrame));
            game.Run(1.1f);

            // Success says nothing, and Nothing shows its words as a toast; the other three open a
            // box that waits for an answer.
            bool speaks = verdict is not (Verdict.Success or Verdict.Nothing);
            Assert.False(game.Shows(FrameEnum.LoadingServerFrame));
            Assert.Equal(speaks ? [$"No-{code}"] : [], game.Said);
            Assert.Equal(verdict == Verdict.Nothing ? [$"No-{code}"] : [], game.Toasts);
            Assert.Equal(verdict == Verdict.Success ? ["success"] : [], heard);
            if (!speaks) continue;

            game.Answer();
            game.Run(0.6f);
            // The caller hears of a tip after the box is answered, and gets the whole body: for -1
            // that is -1 {"result":-1,"detail":"No"}. With two dollar signs, double braces insert
            // a value and single ones stay text. On Quit and Restart the caller hears nothing.
            Assert.Equal(verdict == Verdict.Tip ? [$$"""{{code}} {"result":{{code}},"detail":"No"}"""] : [], heard);
            Assert.Equal(verdict == Verdict.Quit, game.Stage.Device.Quitting);
            Assert.Equal(verdict == Verdict.Restart, first.Gone);
        }
    }

    [Fact]
    public void AFullDiskIsNamedInThePlayersLanguage()
    {
        using var game = Game.Start();
        LocalModule.Instance.SetDicByLanguage(Languages.German);
        game.Server.Spoil(Upload, Faults.Reply("""{"result":-9,"detail":"The disk is full"}"""));

        Save(7);
        game.Settle();

        // The box must not repeat the server's English detail: code -9 on an upload has words of
        // its own in the chosen language.
        Assert.StartsWith("Das Laufwerk mit deinem Spielstand ist voll.", Assert.Single(game.Said));
    }

    [Theory]
    [InlineData(404)]
    [InlineData(500)]
    public void AnHttpErrorIsNamedOnceAndLiftsTheOverlay(int status)
    {
        using var game = Game.Start();
        game.Server.Spoil("pvp/top", Faults.Status(status));
        List<string> heard = [];

        Server.GetPvptop(1, 100, _ => heard.Add("success"), (code, text) => heard.Add($"{code} {text}"));
        // Fifteen seconds leave time for a hidden second attempt, which would meet no fault and
        // add "success" to the list.
        game.Run(15);

        Assert.Equal([$"{LocalModule.Local("ErrorQuery")}\nResponse Err: /pvp/top_{status}"], game.Said);
        // Heard while the box is still unanswered, unlike a refusal by result code, which reaches
        // the caller after the answer.
        Assert.Equal([$"{status} Response Error"], heard);
        Assert.False(game.Shows(FrameEnum.LoadingServerFrame));
    }

    [Theory]
    [InlineData(400)]
    [InlineData(403)]
    [InlineData(429)]
    public void ARequestThatIsTurnedAwayEndsInSilence(int status)
    {
        using var game = Game.Start();
        game.Server.Spoil("pvp/top", Faults.Status(status));

        // One request is spoiled, so a second would succeed and call the first function. The other
        // one must stay silent too, hence a caller that waits for either would wait for good.
        Server.GetPvptop(1, 100, _ => Assert.Fail("It was sent again."), (_, _) => Assert.Fail("Only 404 and 500 are told."));
        game.Run(15);

        Assert.Empty(game.Said);
        Assert.False(Server.Busy || game.Shows(FrameEnum.LoadingServerFrame));
    }

    [Fact]
    public void ATipThatLeadsSomewhereComesBackWhenSomethingElseClosesIt()
    {
        using var game = Game.Start();
        int pressed = 0;
        Server.ErrFuncForTips("leads on", () => pressed++);
        Server.ErrFuncForTips("only tells", null);

        // Turning to another frame closes both tips. The one with an action returns, since the
        // action would be lost otherwise; the one with null may go.
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(1);
        Assert.Equal(["leads on"], game.Said);
        game.Answer();
        game.Run(1);

        Assert.Equal((1, 0), (pressed, game.Said.Count));
    }

    [Fact]
    public void RefusalsInTheSameWordsShareOneBoxAndEveryCallerHearsTheAnswer()
    {
        using var game = Game.Start();
        List<string> heard = [];
        // Callers a, b, c and d get -9, -9, -5 and -9 in this order, so three of them share the
        // box for -9.
        game.Server.Spoil("pvp/status", new[] { -9, -9, -5, -9 }.Select(Faults.Result));
        foreach (char caller in "abcd") Server.GetUserPVPStatus(null, (code, _) => heard.Add($"{caller}{code}"));
        game.Settle();
        Assert.Equal(["No--9", "No--5"], game.Said);

        // Closing the tips from outside must lose neither the boxes nor the callers gathered
        // behind them.
        ZovFrame.HideTips();
        game.Run(1);
        game.Answer();
        // The box for -5, opened last, is answered first. The next answer then reaches a, b and d
        // together, in the order of their calls.
        Assert.Equal(["c-5"], heard);
        game.Answer();
        Assert.Equal(["c-5", "a-9", "b-9", "d-9"], heard);

        // Two refusals that ask for a restart share one box as well, and a single answer starts
        // the game anew although the box for -9 is still open.
        game.Server.Spoil("pvp/status", Faults.Result(-9), Faults.Result(-3001), Faults.Result(-3001));
        for (int i = 0; i < 3; i++) Server.GetUserPVPStatus(null, null);
        game.Settle();
        Assert.Equal(["No--9", "No--3001"], game.Said);
        game.Answer();
        game.ArriveAgain();
    }

    /// <summary>
    /// One reply from several kinds of outcome. Even 0 and -14, which count as success elsewhere,
    /// must not pass for a saved upload.
    /// </summary>
    [Theory]
    [InlineData("""{"result":0}""")]
    [InlineData("""{"result":-14}""")]
    [InlineData("""{"result":-5}""")]
    [InlineData("""{"result":-100}""")]
    [InlineData("""{"result":-4999}""")]
    [InlineData(null)]
    public void ARefusedUploadFreesTheActionsAndGoesOutWithTheNextOne(string? reply)
    {
        using var game = Game.Start();
        // Null stands for HTTP status 500, a refusal without a result code.
        game.Server.Spoil(Upload, reply == null ? Faults.Status(500) : Faults.Reply(reply));

        // Stays uncalled even when a later upload brings the value to the server: this callback
        // belongs to the refused one.
        Save(777, () => Assert.Fail("It was not saved."));
        // The tight limit checks that the refusal frees the game almost at once. The 80 seconds
        // after it give another upload time to take the value along.
        game.Settle(limit: 0.1f);
        game.Run(80);

        using var again = game.Reopen();
        Assert.Equal(777, DataModule.Diamond);
    }

    [Theory]
    [InlineData(-100)]
    [InlineData(-4001)]
    public void ARefusedUploadIsTriedOnceMoreWhenTheGameCloses(int code)
    {
        using var game = Game.Start();
        // Spoils a single upload, so the attempt made on closing gets through.
        game.Server.Spoil(Upload, Faults.Result(code));
        Save(777);
        game.Settle();

        using var again = game.Reopen();

        Assert.Equal(777, DataModule.Diamond);
    }

    [Fact]
    public void ARefusedUploadOutlastsTheRestartThatItCauses()
    {
        using var game = Game.Start();
        // The code -3001 makes the game restart, which reads the document from the server again.
        // The refused value has to be kept outside that document and delivered, or the old number
        // would come back.
        game.Server.Spoil(Upload, Faults.Result(-3001));
        Save(777);

        game.Answer();
        game.ArriveAgain();

        Assert.Equal(777, DataModule.Diamond);
    }

    [Fact]
    public void ASlowPurchaseUploadCoversTheScreenOnlyWhileItLasts()
    {
        using var game = Game.Start();
        // Two quick uploads in a row must not leave a wait behind that covers the screen later.
        Server.SetMany(new() { ["Ione"] = "1" }, "", null);
        Server.SetMany(new() { ["Ione"] = "2" }, "", null);
        game.Run(3);
        Assert.False(game.Shows(FrameEnum.LoadingFrame));

        // The answer comes after 4 seconds: at 3 the cover is up, at 5 it is gone.
        game.Server.Spoil(Upload, Faults.Late(4));
        Server.SetMany(new() { ["Ione"] = "3" }, "", null);
        game.Run(3);
        Assert.True(game.Shows(FrameEnum.LoadingFrame));
        game.Run(2);
        Assert.False(game.Shows(FrameEnum.LoadingFrame));
    }

    [Fact]
    public void PlayingElsewhereEndsThisLoginWithAWordAndARestart()
    {
        using var game = Game.Start();
        // Stands for a login that another device has ended: the next request is refused, and one
        // answer to the box restarts the game.
        Server.Ticket = "a token that the server has dropped";

        Server.GetMails(null);
        game.Answer();

        game.ArriveAgain();
    }

    /// <summary>
    /// Changes the document at once and sends the change as one upload. The callback runs when the
    /// server has accepted it, not after a refusal.
    /// </summary>
    static void Save(int diamonds, Action? saved = null)
    {
        EventModule.Instance.InOneUpload(() => CoreDataModule.Instance.Set("Idiamond", diamonds), saved);
    }
}
