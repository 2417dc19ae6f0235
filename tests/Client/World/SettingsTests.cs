/*
 * Exercises the settings window and the language list: switches, signing in and out, clearing the
 * account and changing the language. Actions that restart the game follow one path: tap the entry,
 * Answer the question box, then wait with Arrive or ArriveAgain before reading any state. Windows
 * found before a restart belong to the old run, so the tests open them again afterwards. Server
 * faults, the sign-in plugin and the removal code are set up before the tap that depends on them.
 */
namespace Client.Tests;

public sealed class SettingsTests : IDisposable
{
    const int English = 10, Thai = 36;

    Game game = Game.Start();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// All three start switched on, as (true, true, 1), so each row shows that its tap changes one
    /// value and leaves the other two alone.
    /// </summary>
    [Theory]
    [InlineData("audio", false, true, 1)]
    [InlineData("music", true, false, 1)]
    [InlineData("vibrator", true, true, 0)]
    public void ASwitchIsKeptOverReopeningAndCanBeTurnedBack(string name, bool audio, bool music, int vibrator)
    {
        // Node names are the row's name with "on" or "off" added, such as audioon. Tapping the
        // "on" node switches the setting off, and tapping the "off" node switches it on again.
        game.Tap(OpenSettings().Node.Find(name + "on")!);
        game = game.Reopen();
        Assert.Equal((audio, music, vibrator), Stored());

        var off = OpenSettings().Node.Find(name + "off")!;
        Assert.False(off.Parent!.GetBelow<Toggle>()!.IsOn);
        game.Tap(off);

        Assert.Equal((true, true, 1), Stored());
        // Goes there and back once more in the same window, which shows that the nodes still work
        // after they have changed places.
        game.Tap(off.Parent!.Find(name + "on")!);
        game.Tap(off);
        Assert.Equal((true, true, 1), Stored());
        Assert.Equal((false, true), (off.Active, off.Parent!.GetBelow<Toggle>()!.IsOn));

        // The vibrator is read from storage with 1 as the value for a missing key, so an untouched
        // setting counts as on.
        static (bool, bool, int) Stored() => (AudioModule.Instance.Audio, AudioModule.Instance.Music, StorageModule.LoadInt(StorageKey.Vibrator, 1));
    }

    [Fact]
    public void APlainDesktopOffersNoWayOutOfItsAccountAndSaysThatItCannotSignIn()
    {
        var settings = OpenSettings();

        game.Tap(settings.btnFB);
        game.Run(0.1f);

        Assert.Equal(["ui_not_available"], game.Toasts);
        Assert.False(settings.btnApple.Live || settings.btnLogOut.Live || settings.resetBtn.Live);
    }

    [Fact]
    public void AnAccountIsBoundAndLeftAgain()
    {
        Auth.Plugin = new SignsIn("42");
        game.Tap(OpenSettings().btnFB);
        game.Answer();
        game.ArriveAgain();
        // The account id is the plugin's user id with a prefix for the service, so "42" becomes
        // fb_42.
        Assert.Equal("fb_42", AccountModule.Instance.AccountID);

        game.Tap(OpenSettings().btnLogOut);
        game.Answer();
        game.ArriveAgain();

        // Without a bound account the device's own id serves as the account id again.
        Assert.Equal(game.Stage.Device.Id, AccountModule.Instance.AccountID);
    }

    [Theory]
    [InlineData(TestServer.RemovalCode, "Player")]
    [InlineData("a guess", "Mo")]
    public void ClearingTheAccountBeginsAgainOnlyIfTheServerAgrees(string code, string nameAfterwards)
    {
        // A name other than the default makes the clearing visible: a new account is called
        // Player, a kept one is still Mo.
        Some.Change(() => DataModule.Name = "Mo");
        SDK_Configs.GM = true;
        Settings.Current = Settings.Current with { RemovalCode = code };
        var settings = OpenSettings();

        game.Tap(settings.resetBtn);
        game.Answer();
        game.Run(1);
        game.Arrive();

        // The old settings window survives just in the refused case, since beginning again tears
        // it down.
        Assert.Equal((nameAfterwards, nameAfterwards == "Mo"), (DataModule.Name, settings.Exists()));
    }

    [Fact]
    public void AConfirmedLanguageRestartsTheGameInIt()
    {
        // Without the logos there is a title before the login has ended.
        LogicModule.Instance.Save();
        string before = OpenSettings().title.Value;

        game.Tap(Entry(game.Enter<LanguageFrame>(game.Window<SetFrame>().LocalizationBtn), Thai));
        // The question must name the chosen language in its own script, before anything has
        // changed.
        Assert.Contains("ไทย", game.Boxes.Single().text.Value);
        game.Answer();
        game.RunUntil(() => game.Stage.Scene.Name == "logo", 30);
        game.RunUntil(() => game.Stage.Scene.GetBelow<LoginScreen>() != null, 30);
        // Checked on the login screen, before Arrive, so the new language must already be in force
        // while the login is still under way.
        Assert.Contains(LanguageData.Get("ui_tagline").Thai, game.Stage.Scene.AllBelow<Text>().Select(text => text.Value));
        game.Arrive();

        Assert.NotEqual(before, OpenSettings().title.Value);
        Assert.Equal(["ไทย"], Lit(game.Open<LanguageFrame>(FrameEnum.LanguageFrame)));
    }

    [Fact]
    public void ALanguageWhoseUploadFailedCanBeChosenAgain()
    {
        // Must come before the choice, as it makes the upload of the new language fail.
        game.Server.Spoil("user/setmany", Faults.Result(0));
        game.Tap(Entry(game.Open<LanguageFrame>(FrameEnum.LanguageFrame), Thai));
        game.Answer();
        game.Run(6);
        ZovFrame.TurnFrame(FrameEnum.HomeUI);

        var list = game.Open<LanguageFrame>(FrameEnum.LanguageFrame);
        // After the failure the list has to show English as lit; otherwise Thai would count as the
        // present language and a second tap would ask nothing.
        Assert.Equal(["English"], Lit(list));
        game.Tap(Entry(list, Thai));
        game.Answer();
        game.ArriveAgain();

        Assert.Equal(["ไทย"], Lit(game.Open<LanguageFrame>(FrameEnum.LanguageFrame)));
    }

    [Fact]
    public void ALanguageWhoseUploadFailedCanBeTakenBack()
    {
        game.Server.Spoil("user/setmany", Faults.Result(0));
        var list = game.Open<LanguageFrame>(FrameEnum.LanguageFrame);
        game.Tap(Entry(list, Thai));
        game.Answer();
        game.Run(6);

        // English was never left on the server, yet choosing it must still ask and restart here,
        // unlike a tap on the present language in undisturbed play.
        game.Tap(Entry(list, English));
        game.Answer();
        game.ArriveAgain();

        Assert.Equal(English, LocalModule.Instance.Spoken);
    }

    [Fact]
    public void ThePresentLanguageAsksNothingAndADeclinedOneChangesNothing()
    {
        var list = game.Open<LanguageFrame>(FrameEnum.LanguageFrame);

        game.Tap(Entry(list, English));
        Assert.Empty(game.Boxes);
        var box = game.Enter<TipsFrame>(Entry(list, Thai));
        // Takes the first active button in the box's row as the one that declines, so this depends
        // on the order of the buttons.
        game.Tap(box.tempbtn.Node.Parent!.Children.First(key => key.Active));
        game.Run(1);

        Assert.Equal((English, 0), (DataModule.CurLanguage, game.Boxes.Count));
        Assert.Equal(["English"], Lit(list));
    }

    [Fact]
    public void TheGamesOwnFacesWriteEveryLanguagesNameInEveryLanguage()
    {
        var names = LocalModule.Instance.langDic;

        // Checks each language's fonts against the letters of all the names, because the list
        // shows them side by side. Runes keep a letter outside the basic plane whole, where chars
        // would split it in two.
        Assert.All(names.Keys.Select(GameFonts.For), fonts =>
            Assert.All(string.Concat(names.Values).EnumerateRunes(), letter => Assert.True(fonts.Has(letter, Style.Display))));
    }

    SetFrame OpenSettings() => game.Open<SetFrame>(FrameEnum.SetFrame);

    /// <summary>
    /// Finds an entry by the name it displays, so two languages with the same name would make
    /// Single throw.
    /// </summary>
    static ItemLanguage Entry(LanguageFrame list, int language) =>
        list.items.Single(item => item.title.Value == LocalModule.Instance.GetLanguageName(language));

    static IEnumerable<string> Lit(LanguageFrame list) => list.items.Where(item => item.toggle.IsOn).Select(item => item.title.Value);

    /// <summary>
    /// Answers within the Login call itself, with null as the first argument and the fixed user id
    /// as the second.
    /// </summary>
    sealed record SignsIn(string UserId) : ISignInPlugin
    {
        public bool HasToken => true;

        public void Login(Auth.LoginResult listener) => listener(null, UserId);
        public void Logout() { }
    }
}
