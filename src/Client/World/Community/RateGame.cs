/*
 * Runs the star rating as one window with three panels, of which one shows at a time: the stars,
 * the thanks with a way to the review page, and the letter. Tree builds them all; Init then picks
 * the first panel and connects the keys. Accepting the stars leads through ShowRateMarket or
 * ShowFeedBack, and a letter goes out through FeedbackMail while Await watches it. CloseWindow
 * writes the Rated preference, which stops NeedShowRate from asking again.
 */
namespace ZovGame;

/// <summary>Asks for stars. Many lead to the store's page, few to a letter to the makers.</summary>
[Template("Prefabs/ui/RateGame")]
public sealed class RateGame : Popup
{
    const string Rated = "isAppRated";
    const int Stars = 5, GoodFrom = 4, AskEvery = 15, LastLevelAsked = 44;
    const float Margin = 60;

    public required Button[] starButton;
    public required Button acceptButton, laterButton, marketButton, doneButton, sendButton;
    public required Node mainPanel, ratingMarketPanel, feedBackPanel, Info1, Info2, GreatStar, Tea;
    public required InputFieldEx userMail, userMessage;
    public required Text Thanks, Trouble;

    readonly string link = ChannelConfigs.UserReviewsLink;
    readonly string mailFrom = ChannelConfigs.mailFrom, mailFromPassword = ChannelConfigs.mailFromPassword, mailTo = ChannelConfigs.mailTo;
    string subjectTag = "LowRate";
    /// <summary>
    /// Zero means that no star was chosen; it stays so on the suggestion form, whose letter then
    /// reports a rate of 0.
    /// </summary>
    int ratedApp;

    protected override (string, string)? Quip => ("tilda", "ui_rate_quip");

    protected override Node Tree()
    {
        starButton = [.. Enumerable.Range(0, Stars).Select(_ => Star())];
        return Frame("ui_rate_title",
            mainPanel = Panel(nameof(mainPanel),
                Skin.Paragraph("ui_rate_ask", 40),
                Skin.Well(At.Top(200, 0, Margin), Skin.Row(At.Fill(), 14, [.. starButton])),
                Skin.Row(At.Top(124), 36,
                    laterButton = Skin.Key("ui_rate_later", Lacquer.Sky, At.Centre(360, 124)),
                    acceptButton = Skin.Key("OK", Lacquer.Sun, At.Centre(360, 124)))),
            ratingMarketPanel = Panel(nameof(ratingMarketPanel),
                Vitrine.Of(320, 0,
                    GreatStar = Skin.Icon("star_great", At.Centre(220, 220)).Node,
                    Tea = new("Tea", At.Centre(256, 224), Skin.Picture(Art.Picture("Images/market/cup_1"), At.Fill()),
                        Skin.Picture(Art.Picture("Images/market/tea"), At.Fill()))),
                Thanks = Skin.Paragraph("", 40),
                Skin.Row(At.Top(124), 36,
                    doneButton = Skin.Key("OK", Lacquer.Sky, At.Centre(280, 124)),
                    marketButton = Skin.Key("ui_rate_review", Lacquer.Sun, At.Centre(480, 124)))),
            feedBackPanel = Panel(nameof(feedBackPanel),
                Info1 = Skin.Paragraph("ui_rate_low", 38).Node,
                Info2 = Skin.Paragraph("ui_rate_text", 38).Node,
                userMail = Skin.Field("ui_rate_address", At.Top(100, 0, Margin)),
                userMessage = Letter(),
                Trouble = Skin.Paragraph("", 32, Lacquer.Coral.Lip),
                Skin.Row(At.Top(124), 0, sendButton = Skin.Key("ui_rate_send", Lacquer.Sun, At.Centre(440, 124), "mail"))));
    }

    protected override void WhenEnabled() => StorageModule.PageStream += "Q";

    protected override void WhenDisabled() => StorageModule.PageStream += "A";

    /// <summary>Without a review page and a mail account the stars would go nowhere.</summary>
    public static bool LeadsSomewhere => ChannelConfigs.UserReviewsLink != "" || FeedbackMail.CanBeSent;

    public static bool NeedShowRate()
    {
        bool rated = Stage.Current.Preferences.GetInt(Rated) == 1;
        Log.Debug("is app rated: " + rated);
        // MainLv 16 gives 15 and asks, 31 gives 30 and asks, 46 gives 45 and is past the last.
        // MainLv 1 gives 0, which also divides evenly.
        int passed = DataModule.MainLv - 1;
        return !rated && passed <= LastLevelAsked && passed % AskEvery == 0;
    }

    /// <param name="opener">From home it is a form for suggestions, without the stars.</param>
    public static void Show(FrameEnum opener) => ShowFrame(FrameEnum.RateGame, [opener]);

    /// <summary>
    /// Needs the fields that Tree assigns, and adds handlers, so a second run on the same window
    /// would connect each key twice.
    /// </summary>
    public override void Init(object[] objects)
    {
        bool suggestion = (FrameEnum)objects[1] == FrameEnum.HomeUI;
        ratingMarketPanel.Active = feedBackPanel.Active = false;
        Info1.Active = !suggestion;
        Info2.Active = suggestion;
        acceptButton.Interactable = false;
        RateApplication(0);
        if (suggestion)
        {
            subjectTag = "Suggestion";
            ShowFeedBack();
        }

        foreach (var (index, star) in starButton.Index()) star.Clicked += () => RateApplication(index + 1);
        acceptButton.Clicked += AcceptRating;
        laterButton.Clicked += RateLater;
        marketButton.Clicked += RateMarket;
        doneButton.Clicked += Leave;
        sendButton.Clicked += SendMail;
    }

    public void RateApplication(int rate)
    {
        ratedApp = rate;
        if (rate >= 1) acceptButton.Interactable = true;
        // A star is lit when its index is below the rate: 3 lights indexes 0, 1 and 2 and darkens
        // 3 and 4.
        foreach (var (index, star) in starButton.Index())
            foreach (var light in star.Node.Children) light.Active = index < rate;
    }

    public void AcceptRating()
    {
        AnalyticsManager.ReportRateApp(ratedApp);
        // Four or five stars go to the thanks panel. So do fewer when no letter can be sent,
        // because the form would be of no use; with mail set up, 3 stars open the form.
        if (ratedApp >= GoodFrom || !FeedbackMail.CanBeSent) ShowRateMarket();
        else ShowFeedBack();
    }

    public void RateMarket()
    {
        AnalyticsManager.ReportRateType("Rated and open Google Play");
        Stage.Device.OpenLink(link);
        CloseWindow(isRated: false);
    }

    /// <summary>
    /// Only hides: Rated stays as it was, so NeedShowRate can ask again at a later level.
    /// </summary>
    public void RateLater()
    {
        AnalyticsManager.ReportRateType("Rate later");
        Hide();
    }

    /// <summary>
    /// Sets Rated whatever the argument is; isRated only decides whether the closing is reported.
    /// </summary>
    public void CloseWindow(bool isRated)
    {
        if (isRated) AnalyticsManager.ReportRateType("Rated and close");
        Hide();
        Stage.Preferences.SetInt(Rated, 1);
    }

    public void SendMail()
    {
        AnalyticsManager.ReportRateType("Rated and send Feedback");
        // Stays disabled while the letter is under way, so a second press cannot send it twice;
        // Await enables it again on failure.
        sendButton.Interactable = false;
        Trouble.Node.Active = false;
        var mail = FeedbackMail.Write(subjectTag, userMail.Value, userMessage.Value, ratedApp);
        Run(Await(mail.Send(mailFrom, mailFromPassword, mailTo)));
    }

    /// <summary>
    /// The closing is reported as rated only once the stars panel is gone with a star chosen: 5
    /// accepted stars give true, 3 chosen but not accepted give false, and the suggestion form
    /// gives false through its zero.
    /// </summary>
    protected override void Leave() => CloseWindow(isRated: !mainPanel.Active && ratedApp > 0);

    static Button Star() => new Button().On(At.Centre(136, 136), new Image { Sprite = Art.Icon("star_empty") }, Skin.Click(),
        new Node("Lit", At.Fill(), new Pop(), Skin.Icon("star", At.Fill())));

    static Node Panel(string name, params ReadOnlySpan<Thing?> column) =>
        new(name, [At.Top(0), new Stack { Fits = true, Gap = 32 }, .. column]);

    static InputFieldEx Letter()
    {
        var letter = Skin.Field("ui_rate_message", At.Top(300, 0, Margin), limit: 1000);
        letter.ManyLines = letter.Label!.Wrap = true;
        letter.Label.Size = 36;
        // Typed text and hint get the same alignment and inset, so the text begins where the hint
        // stood.
        foreach (var text in (Text[])[letter.Label, (Text)letter.Placeholder!])
        {
            text.AlignY = 0;
            text.Node.Area!.OffsetMax -= new Vector2(0, 24);
        }
        return letter;
    }

    void ShowRateMarket()
    {
        mainPanel.Active = false;
        ratingMarketPanel.Active = true;
        bool good = ratedApp >= GoodFrom;
        GreatStar.Active = good;
        Tea.Active = !good;
        marketButton.Node.Active = good && link != "";
        Thanks.Value = good ? "ui_rate_thanks" : "ui_rate_honest";
        AudioModule.Instance.Sound_Custom("ui_reward");
    }

    void ShowFeedBack()
    {
        mainPanel.Active = false;
        feedBackPanel.Active = true;
        // Only the suggestion form can arrive here without a mail account, as AcceptRating turns
        // such ratings aside; the form then shows why it cannot be sent.
        sendButton.Interactable = FeedbackMail.CanBeSent;
        Trouble.Node.Active = !FeedbackMail.CanBeSent;
        Trouble.Value = "ui_rate_no_post";
    }

    /// <summary>
    /// Polls the task from the game's own routine, so the window is changed there and not on the
    /// thread that sends.
    /// </summary>
    IEnumerator<Wait> Await(Task sending)
    {
        yield return Wait.Until(() => sending.IsCompleted);
        if (sending.IsCompletedSuccessfully)
        {
            SystemTip.Show("ui_rate_sent");
            CloseWindow(isRated: false);
            yield break;
        }
        // A cancelled task has no exception, so running past FeedbackMail's 30 seconds is logged
        // as "no answer". The fields are left as they are, and the letter can be sent again.
        Log.Warning($"The feedback was not sent: {sending.Exception?.InnerException?.Message ?? "no answer"}");
        AudioModule.Instance.Sound_Custom("ui_error");
        Trouble.Value = "ui_rate_failed";
        Trouble.Node.Active = sendButton.Interactable = true;
    }
}

/// <summary>The two reports of the rating window.</summary>
public static class AnalyticsManager
{
    public static void ReportRateApp(int stars) => Report("rate_app", stars);

    public static void ReportRateType(string type) => Report("rate_type", type);

    /// <summary>
    /// The event's name is also its only property: 4 stars go as rate_app with rate_app = 4.
    /// </summary>
    static void Report(string name, object value) =>
        AnalyticsService.App.Send("track", name, new Dictionary<string, object> { [name] = value });
}
