/*
 * Opens the store, its small windows, the mailbox and the check-in, each prepared so that a
 * certain state is seen. Most screens seat a player, change the saved data if needed, and then
 * open the window, since the data has to be there first. Mailbox differs: it launches the game and
 * sets the server's replies before the player comes in. Then is the common ending, which does one
 * deed and lets time pass after it.
 */
namespace Support;

/// <summary>The store with its small windows, the letters and the check-in.</summary>
static class StoreScreens
{
    /// <summary>
    /// One letter with a gift still to take, one without a gift, and one already used. Claimed
    /// opens the last by its MailID, 1, so keep that number.
    /// </summary>
    const string ThreeLetters = """
        {"result":1,"detail":[
        {"MailID":3,"Title":"Sorry about the soot","Desc":"The machine sneezed on the washing. Here is something for the soap.","DropID":30401,"DropNum":20},
        {"MailID":2,"Title":"From the village","Desc":"Are you eating enough? The hens ask after you. Nothing enclosed but love."},
        {"MailID":1,"Title":"Your hat","Desc":"Found in the pond.","DropID":2000,"DropNum":50,"USED":true}]}
        """;

    /// <summary>
    /// Single throws unless exactly one store window is listed, so the store must be open first.
    /// </summary>
    static StoreFrame Store => ZovFrameManager.Instance!.Listed.OfType<StoreFrame>().Single();

    [Screen("store")]
    static Game Daily(Sitting sitting) => Game.Sit(sitting, () => StoreFrame.Show());

    /// <summary>
    /// Cards count from zero, so this taps the fifth child of the page.
    /// </summary>
    [Screen("store-diamonds")]
    static Game Diamonds(Sitting sitting) => Chosen(sitting, page: 0, card: 4);

    [Screen("store-workshop")]
    static Game Workshop(Sitting sitting) => Chosen(sitting, page: 2, card: 1);

    [Screen("store-sold-out")]
    static Game SoldOut(Sitting sitting) => Game.Sit(sitting, () =>
    {
        Some.Change(() =>
        {
            // Uses up each row that has a daily key until the store's own rule says it is gone, so
            // the limits need not be repeated here.
            foreach (var row in StoreData.All.Where(row => row.DailyMaxKey > 0))
                while (!StoreRules.GoneForToday(row)) TimeLeftCountModule.Instance.Use(row.DailyMaxKey);
        });
        StoreFrame.Show();
    });

    [Screen("store-question")]
    static Game Question(Sitting sitting) => Game.Sit(sitting, () =>
    {
        StoreFrame.Show(0);
        StoreModule.Instance.BuyItem(20);
    });

    [Screen("store-no-ads")]
    static Game NoAds(Sitting sitting) => Game.Sit(sitting, () =>
    {
        Some.Change(() => DataModule.SkipAdTime = TimeModule.Instance.Days + 30);
        ZovFrame.ShowFrame(FrameEnum.NoAdFrame);
    });

    [Screen("gift-code")]
    static Game GiftCode(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowFrame(FrameEnum.PresentCode));

    [Screen("mail")]
    static Game Letters(Sitting sitting) => Mailbox(sitting, ThreeLetters);

    [Screen("mail-empty")]
    static Game NoLetters(Sitting sitting) => Mailbox(sitting, """{"result":1,"detail":[]}""");

    /// <summary>
    /// Takes the first letter the player has without any prepared reply, and throws if there is
    /// none.
    /// </summary>
    [Screen("mail-letter")]
    static Game Welcome(Sitting sitting) => Then(Game.Sit(sitting), 0.55f, () => MailDetailFrame.Show(MailModule.Instance.GetMails()[0].MailID));

    [Screen("mail-letter-claimed")]
    static Game Claimed(Sitting sitting) => Then(Letters(sitting), 1, () => MailDetailFrame.Show(1));

    [Screen("mail-letter-long")]
    static Game Long(Sitting sitting)
    {
        // Thirty times 61 characters makes a text of 1830. It goes into the JSON unescaped, so it
        // must not hold quotes, backslashes or line breaks.
        string news = string.Concat(Enumerable.Repeat("The hens have learnt to queue, and the washing is dry again. ", 30));
        string letter = $$"""{"MailID":4,"Title":"All the news","Desc":"{{news}}","DropID":30401,"DropNum":20}""";
        return Then(Mailbox(sitting, $$"""{"result":1,"detail":[{{letter}}]}"""), 1, () => MailDetailFrame.Show(4));
    }

    [Screen("checkin")]
    static Game FirstCup(Sitting sitting) => Checkin(sitting, days: 1, claimed: 0, seconds: 3);

    [Screen("checkin-pouring")]
    static Game Pouring(Sitting sitting) => Checkin(sitting, days: 4, claimed: 2, seconds: 1.6f);

    [Screen("checkin-done")]
    static Game AllDrunk(Sitting sitting) => Checkin(sitting, days: 7, claimed: 7, seconds: 1);

    static Game Chosen(Sitting sitting, int page, int card)
    {
        var game = Daily(sitting);
        // The page gets 0.6 seconds to settle before one of its cards is tapped.
        Store.SetPage(page);
        game.Run(0.6f);
        return Then(game, 0.6f, () => game.Tap(Store.pagedict[page].content.Children[card]));
    }

    static Game Mailbox(Sitting sitting, string reply)
    {
        var game = Game.Launch(sitting);
        // The replies must be set between launch and play, or the player's letters could be
        // fetched first. Five copies let the same answer serve repeated requests.
        game.Server.Spoil("user/mail_display", Enumerable.Repeat(Faults.Reply(reply), 5));
        return Then(game.Play(sitting.Player), 1, () => ZovFrame.ShowFrame(FrameEnum.MailListFrame));
    }

    static Game Checkin(Sitting sitting, int days, int claimed, float seconds) => Then(Game.Sit(sitting), seconds, () =>
    {
        Some.Change(() =>
        {
            CoreDataModule.Instance.Set(DataModule.Key_LoginDays, days);
            // Marks the days from 0 to claimed - 1: with claimed 2, days 0 and 1 are marked and
            // the later ones are left as they were.
            for (int day = 0; day < claimed; day++) CoreDataModule.Instance.Set(DataModule.Key_CheckinN + day, 1);
        });
        CheckinFrame.Show(byItself: false, "picture");
    });

    /// <summary>
    /// The time runs after the deed, so the seconds tell how long the window has been open or the
    /// tap has been made.
    /// </summary>
    static Game Then(Game game, float seconds, Action deed)
    {
        deed();
        game.Run(seconds);
        return game;
    }
}
