/*
 * Draws the settings popup: three on/off switches, keys for language, community, sign-in, sign-out
 * and reset, and the version text. Tree builds the widgets and fills the fields, then Init wires
 * the taps and calls UpdateUI, which reads the stores again and shows or hides widgets to match. A
 * switch is two buttons over one row, of which one is active at a time. Sign-in and sign-out both
 * end in Sign, which hands an account id to AccountModule and redraws.
 */
using static ZovGame.AccountModule;

namespace ZovGame;

/// <summary>The settings. It keeps nothing: every switch is read from its store when it is drawn, and written back at the tap.</summary>
[Template("Prefabs/ui/SetFrame")]
public sealed class SetFrame : Popup
{
    const float Margin = 52, KeyHeight = 112;

    public required Text versiontext;
    public required Button musicon, musicoff, audioon, audiooff, vibratoron, vibratoroff;
    public required Button FeedbackBtn, LocalizationBtn, btnApple, btnFB, btnLogOut, resetBtn;

    public Button returnBtn => Cross;

    protected override (string, string)? Quip => ("bolt", "ui_settings_quip");

    static AudioModule Sounds => AudioModule.Instance;

    /// <summary>
    /// Each side carries the sound of what its tap will do, not of the state it shows: the button
    /// seen while sound is on plays ui_toggle_off, because tapping it turns sound off.
    /// </summary>
    protected override Node Tree() => Frame("ui_settings_title",
        new Node("Switches", At.Top(0, 0, Margin), new Stack { Fits = true },
            SwitchRow("ui_settings_sound", audioon = Side("sound_on", "ui_toggle_off"), audiooff = Side("sound_off", "ui_toggle_on")),
            SwitchRow("ui_settings_music", musicon = Side("music_on", "ui_toggle_off"), musicoff = Side("music_off", "ui_toggle_on")),
            SwitchRow("ui_settings_shake", vibratoron = Side("shake_on", "ui_toggle_off"), vibratoroff = Side("shake_off", "ui_toggle_on"))),
        new Node("Keys", At.Top(0, 0, Margin), new Stack { Fits = true, Gap = 28 },
            KeyRow(LocalizationBtn = Key("ui_settings_language", "language", Lacquer.Sky)),
            KeyRow(FeedbackBtn = Key("ui_community_title", "team", Lacquer.Plum, At.Left(394)),
                btnFB = Key("ui_settings_sign_in", "account", Lacquer.Plum, At.Right(394))),
            KeyRow(btnApple = Key("ui_settings_sign_in", "account", Lacquer.Plum)),
            KeyRow(btnLogOut = Key("ui_settings_sign_out", "account", Lacquer.Plum)),
            resetBtn = Key("ui_settings_reset", "reset", Lacquer.Coral, At.Top(KeyHeight)),
            WorkshopKey()),
        versiontext = Skin.Words("", 28, At.Top(30), Hues.Quiet));

    public override void Init(object[] objects)
    {
        Wire(musicon, musicoff, on => Sounds.Music = on);
        Wire(audioon, audiooff, on => Sounds.Audio = on);
        Wire(vibratoron, vibratoroff, on => StorageModule.SaveInt(StorageKey.Vibrator, on ? 1 : 0));
        FeedbackBtn.Clicked += () => ShowFrame(FrameEnum.CommunityFrame);
        LocalizationBtn.Clicked += LanguageFrame.Show;
        resetBtn.Clicked += OnBtnResetClick;
        btnApple.Clicked += OnBtnAppleClick;
        btnFB.Clicked += OnBtnFBClick;
        btnLogOut.Clicked += OnBtnLogOutClick;
        versiontext.Value = $"{Stage.Device.Version}({StringConfig.VERSION_CODE})";
        UpdateUI();
        // Hides the whole row by way of the key's parent. UpdateUI doesn't touch this row, so
        // later redraws leave it hidden.
        btnApple.Node.Parent!.Active = false;
        if (!CommunityFrame.HasPages)
        {
            FeedbackBtn.Node.Active = false;
            // The two keys share a row at 394 each. With the community key gone, the sign-in key
            // is stretched over the space.
            btnFB.Node.Area!.Stretch();
        }
        Report(EventReport.EventEnum.E_SETTINGS_UI_ENTER, "Init");
    }

    public void UpdateUI()
    {
        ShowSwitch(audioon, audiooff, Sounds.Audio);
        ShowSwitch(musicon, musicoff, Sounds.Music);
        // With nothing stored the default of 1 counts as on; Init stores 1 for on and 0 for off.
        ShowSwitch(vibratoron, vibratoroff, StorageModule.LoadInt(StorageKey.Vibrator, 1) > 0);
        // Signing out means going back to the device's account, so the row shows only while the
        // current account is not a device id.
        btnLogOut.Node.Parent!.Active = !IsDeviceID(AccountModule.Instance.AccountID);
        resetBtn.Node.Active = SDK_Configs.GM;
    }

    /// <summary>The switch only shows the state: the two sides lie over the whole row, and one of them takes the tap.</summary>
    static Node SwitchRow(string key, Button whileOn, Button whileOff) => Skin.Well(At.Top(124), new Sides(),
        Skin.Label(key, 42, At.Inset(140, 0, 190), align: 0), Skin.Switch(At.Spot(Anchor.Right, 130, 64, x: -100)), whileOn, whileOff);

    static Button Side(string icon, string sound) => Skin.Catcher(At.Fill(), new ButtonSound { PressUpEventKey = sound },
        new Node("Sign", At.Spot(Anchor.Left, 88, 88, x: 72), new Pop(), Skin.Icon(icon, At.Fill())));

    static Node KeyRow(params ReadOnlySpan<Thing?> keys) => new("Row", [At.Top(KeyHeight), .. keys]);

    /// <summary>
    /// Without an area the key fills its row; keys that share a row pass their own left or right
    /// area.
    /// </summary>
    static Button Key(string key, string icon, Lacquer lacquer, Area? at = null) => Skin.Key(key, lacquer, at ?? At.Fill(), icon, 42);

    static Button WorkshopKey()
    {
        var key = Key("The Workshop", "anvil", Lacquer.Plum, At.Top(KeyHeight)).Named(nameof(GMBtn));
        // GMBtn gives the key its click and hides it when the debug commands are not allowed, so
        // nothing is wired here.
        key.Node.Add<GMBtn>();
        Skin.Title("", 28, At.Right(150, 24), align: 1).Node.Add<GIDText>().Node.Parent = key.Node;
        return key;
    }

    /// <summary>
    /// Ties both sides of a switch to one store: the side shown while on stores false, the other
    /// stores true.
    /// </summary>
    void Wire(Button whileOn, Button whileOff, Action<bool> store)
    {
        whileOn.Clicked += () => Turn(false);
        whileOff.Clicked += () => Turn(true);

        void Turn(bool on)
        {
            // Stored before the redraw, because UpdateUI reads the state back from the store and
            // would otherwise draw the old one.
            store(on);
            UpdateUI();
        }
    }

    static void ShowSwitch(Button whileOn, Button whileOff, bool on)
    {
        whileOn.Node.Active = on;
        whileOff.Node.Active = !on;
        // The toggle is found through the row, the parent of both sides, so the two buttons must
        // stay direct children of the row that holds it.
        whileOn.Node.Parent!.GetBelow<Toggle>()!.IsOn = on;
    }

    /// <summary>
    /// Nothing happens until the player confirms and the server accepts. The reply may come after
    /// the window is gone, so the delayed restart is started only if it still exists.
    /// </summary>
    void OnBtnResetClick() => Ask(LocalModule.Local("CLEAR_ACCOUNT"), () => ServerModule.Instance.UserReset(reply =>
    {
        if (!reply.IsAccepted) return;
        LoadingFrame.Show(5);
        if (this.Exists()) After(0.5f, RootModule.Restart, real: true);
    }));

    void OnBtnAppleClick() => AppleAuthModule.Instance.Sign((error, user) => SignedIn(AccountPlatform.Apple, "AppleLogin", error, user));

    /// <summary>
    /// Click and start are reported before the login opens; the end is reported once it answers,
    /// whether or not it succeeded.
    /// </summary>
    void OnBtnFBClick()
    {
        Report(EventReport.EventEnum.E_ACCOUNT_LOGIN_FACEBOOK_CLICK, "OnBtnFBClick");
        Report(EventReport.EventEnum.E_ACCOUNT_LOGIN_FACEBOOK_START, "OnBtnFBClick");
        Auth.Login((error, user) =>
        {
            SignedIn(AccountPlatform.Facebook, "FBLogin", error, user);
            Report(EventReport.EventEnum.E_ACCOUNT_LOGIN_FACEBOOK_END, "OnBtnFBClick/Auth/Login");
        });
    }

    void OnBtnLogOutClick() => Sign(ZovExtern.DeviceBundleID(), "Logout");

    /// <summary>
    /// Three outcomes: an unavailable service shows a tip, a user id without an error signs in, and
    /// any other answer changes nothing and shows nothing.
    /// </summary>
    void SignedIn(AccountPlatform platform, string mode, string? error, string user)
    {
        if (error == Auth.NotAvailable) SystemTip.Show("ui_not_available");
        else if (string.IsNullOrEmpty(error) && !string.IsNullOrEmpty(user)) Sign(ConvertID2Sdid(platform, user), mode);
    }

    /// <summary>
    /// May run from a login callback after the window was closed: the account is still signed in,
    /// and only the redraw depends on the window.
    /// </summary>
    void Sign(string account, string mode)
    {
        AccountModule.Instance.SignNewAccount(account, mode);
        if (this.Exists()) UpdateUI();
    }

    static void Report(EventReport.EventEnum what, string trigger) => AnalyticsModule.Instance.ReportEvent(what, "SetFrame/" + trigger);
}
