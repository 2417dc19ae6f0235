/*
 * Tests of how the game leads its players to the makers: the community panel, the window that asks
 * for stars, and the letter sent from it. A test changes Settings or the level first, then opens a
 * window and taps its keys, because the windows take their addresses and conditions from there.
 * Results are read from the links opened, the window still listed and the stored mark
 * "isAppRated". Open and Rate bring the rating window to its star page or past it, and the sending
 * test talks to a PostOffice on loopback.
 */
using System.Text;

namespace Client.Tests;

public sealed class CommunityTests : IDisposable
{
    const string Page = "https://localhost/page", Password = "sixteenlowercase";

    readonly Game game = Game.Home();

    /// <summary>
    /// SingleOrDefault throws when two rating windows are listed, so reading this also proves that
    /// none was opened twice.
    /// </summary>
    RateGame? Rating => ZovFrameManager.Instance!.Listed.OfType<RateGame>().SingleOrDefault();
    bool Rated => game.Stage.Preferences.GetInt("isAppRated") == 1;

    public void Dispose() => game.Dispose();

    [Fact]
    public void OnlyAKeyWithAnAddressIsShownAndItOpensThatAddress()
    {
        // Reddit's key takes its address from CommunityForum. The other two addresses keep their
        // defaults, and their keys must not be live.
        Settings.Current = Settings.Current with { CommunityForum = Page };
        ZovFrame.ShowFrame(FrameEnum.SetFrame);
        game.Run(1);
        game.Tap(game.Stage.Root.GetBelow<SetFrame>()!.FeedbackBtn);
        game.Run(1);
        var panel = game.Stage.Root.GetBelow<CommunityFrame>()!;

        game.Tap(panel.btnReddit);

        Assert.Equal([Page], game.Links);
        Assert.Equal((false, false), (panel.btnDiscord.Live, panel.btnFB.Live));
    }

    /// <summary>
    /// Levels 16 and 31 are one past a multiple of fifteen and ask, while 15 does not. At 46 the
    /// asking has ended, although it is again one past a multiple.
    /// </summary>
    [Theory]
    [InlineData(15, false, false)]
    [InlineData(16, false, true)]
    [InlineData(31, false, true)]
    [InlineData(31, true, false)]
    [InlineData(46, false, false)]
    public void TheLevelsBatteryAsksForStarsEveryFifteenLevelsUntilTheyAreGiven(int level, bool rated, bool asks)
    {
        Some.Change(() => DataModule.MainLv = level);
        // The mark has to be stored before the tap, since the tap is what decides whether to ask.
        if (rated) game.Stage.Preferences.SetInt("isAppRated", 1);
        var battery = ZovFrame.ShowFrame_v2<GetBatteryFrame>(FrameEnum.GetBatteryFrame)!;
        game.Run(1);

        game.Tap(battery.btn);

        Assert.Equal(asks, Rating != null);
    }

    /// <summary>
    /// Level 16 means that fifteen are won. Level 17 is past the moment, and an empty store address
    /// rules the question out even at 16.
    /// </summary>
    [Theory]
    [InlineData(16, Page, true)]
    [InlineData(16, "", false)]
    [InlineData(17, Page, false)]
    [InlineData(31, Page, true)]
    public void WhoHasWonTheFifteenthLevelIsAskedAtHomeIfHisStarsCanLeadAnywhere(int level, string page, bool asks)
    {
        Settings.Current = Settings.Current with { StorePage = page };
        Some.Change(() => DataModule.MainLv = level);

        GameController.Instance.MainLvFinished(FrameEnum.HomeUI);
        // The window must not open within the call itself. It comes during the eight seconds of
        // play that follow.
        Assert.Null(Rating);
        game.Run(8);

        Assert.Equal(asks, Rating != null);
    }

    [Fact]
    public void FourStarsLeadToTheStoreAndLaterLeadsNowhere()
    {
        Settings.Current = Settings.Current with { StorePage = Page };
        // Later closes the window without setting the mark, so the player can be asked again, as
        // Rate(4) then does.
        game.Tap(Open().laterButton);
        game.Run(1);
        Assert.Equal((null, false), (Rating, Rated));

        game.Tap(Rate(4).marketButton);

        Assert.Equal([Page], game.Links);
        Assert.Equal((null, true), (Rating, Rated));
    }

    [Fact]
    public void WithoutAnAccountThereAreThanksForFewStarsAndNoFormThatCannotSend()
    {
        Settings.Current = Settings.Current with { StorePage = Page };
        var window = Rate(2);

        // Two stars lead to neither the store nor the form, as there is no mail account to send
        // with. The thanks alone remain, and closing them still counts as rated.
        Assert.Equal((false, false, LocalModule.Local("ui_rate_honest")), (window.sendButton.Live, window.marketButton.Live, window.Thanks.Value));
        game.Tap(window.doneButton);
        Assert.Equal((null, true), (Rating, Rated));
    }

    [Fact]
    public void WithoutAnAccountTheFormForSuggestionsSaysThatItCannotSend()
    {
        // Opened from HomeUI, the window shows its letter form at once, with no stars to give
        // before it.
        RateGame.Show(FrameEnum.HomeUI);
        game.Run(1);

        Assert.Equal((false, true), (Rating!.sendButton.Interactable, Rating.Trouble.Live));
    }

    [Fact]
    public void ALetterBeginsAtTheTopOfItsField()
    {
        RateGame.Show(FrameEnum.HomeUI);
        game.Run(1);
        var letter = Rating!.userMessage;

        game.Tap(letter);

        // Y grows upwards on the screen, so a caret at or above the middle of the field stands in
        // its upper half.
        Assert.InRange(letter.CaretOnScreen.Y, letter.Node.Area!.Middle.Y, float.MaxValue);
    }

    /// <summary>
    /// The first value says whether the server offers encryption, the second whether its
    /// certificate is accepted. Both are needed before the password may leave the client.
    /// </summary>
    [Theory]
    [InlineData(true, true, true)]
    [InlineData(true, false, false)]
    [InlineData(false, false, false)]
    public async Task ALetterAndItsPasswordGoOnlyToAServerThatProvesItself(bool encrypts, bool trusted, bool sent)
    {
        // The server must be listening before the settings are made, because Host contains the
        // port that it was given.
        using var post = new PostOffice(encrypts, trusted);
        Settings.Current = Settings.Current with
        {
            MailHost = post.Host,
            MailFrom = "game@localhost",
            MailPassword = Password,
            MailTo = "makers@localhost",
        };
        var form = Rate(2);
        form.userMessage.Value = "More hens";

        game.Tap(form.sendButton);
        // Served ends once the caller has hung up or the handshake has failed, so the list is
        // complete and no longer written to when it is read here.
        var heard = await post.Served.WaitAsync(TimeSpan.FromSeconds(60));
        // The sender runs by the wall clock, and ends a moment after it has hung up.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            // The outcome reaches the window through the game's frames: it closes on success, or
            // its send key comes back to life on failure.
            game.Frame();
            return Rating == null || form.sendButton.Interactable;
        }, TimeSpan.FromSeconds(60)));

        // The login carries the password in Base64, so that is the form to look for among the
        // lines heard.
        Assert.Equal(sent, heard.Contains(Convert.ToBase64String(Encoding.ASCII.GetBytes(Password))));
        Assert.Equal(sent, heard.Contains("RCPT TO:<makers@localhost>"));
        // After a failure the window stays open and nothing is marked, which leaves the player
        // free to try again.
        Assert.Equal((sent, sent), (Rating == null, Rated));
    }

    [Fact]
    public void ALetterHasAOneLineSubjectAndKeepsTheLoginSecret()
    {
        // The line break tries to smuggle a second header into the subject. CR and LF become a
        // space each, and the message part is cut at 50 characters: 14 up to the space after x@y,
        // then 36 of the 60 exclamation marks.
        string message = "Bad\r\nBcc: x@y " + new string('!', 60);

        var mail = FeedbackMail.Write("LowRate", "me@localhost", message, stars: 2);

        Assert.Equal($"[LowRate]_{game.Stage.Device.Version}_Bad  Bcc: x@y {new string('!', 36)}", mail.Subject);
        Assert.Contains(message, mail.Body);
        Assert.DoesNotContain(game.Stage.Device.Id, mail.Body);
    }

    /// <summary>
    /// Coming from GetBatteryFrame the window starts with its stars, unlike from HomeUI.
    /// </summary>
    RateGame Open()
    {
        RateGame.Show(FrameEnum.GetBatteryFrame);
        game.Run(1);
        return Rating!;
    }

    /// <summary>
    /// Stars count from 1 and the buttons from 0. The half second lets the page after the stars
    /// appear in the same window, which is why the window can be returned.
    /// </summary>
    RateGame Rate(int stars)
    {
        var window = Open();
        game.Tap(window.starButton[stars - 1]);
        game.Tap(window.acceptButton);
        game.Run(0.5f);
        return window;
    }
}
