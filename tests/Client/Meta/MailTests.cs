/*
 * Follows letters from the server's list through the list and detail windows to the player's
 * purse. The tests press the real buttons while the server's answers are delayed, lost, refused or
 * replaced, then compare diamonds, the unclaimed count and the state of the buttons. Two of them
 * reopen the game at the end, so that what was paid is checked against what was saved, not just
 * against what is in memory.
 */
namespace Client.Tests;

public sealed class MailTests : MetaTest
{
    static int Unclaimed => RedModule.Instance.GetRedNum(MailModule.RedPath);

    [Fact]
    public void TheWelcomeLetterIsReadClaimedOnceAndClearedAway()
    {
        game = Game.Home();
        var letter = Assert.Single(MailModule.Instance.GetMails());
        int diamonds = DataModule.Diamond;
        var list = game.Enter<MailListFrame>(Home.mailbtn);
        Assert.Equal((1, false), (Unclaimed, list.removeread.Interactable));

        var detail = game.Enter<MailDetailFrame>(Rows(list)[0].getbtn);
        Assert.Equal((letter.Title, letter.Desc), (detail.title.Value, detail.text.Value));
        // While this answer is two seconds late, the same letter is claimed from the detail window
        // and again by the claim-all button. The second press must send nothing: the letter pays
        // once and the server hears a single mail_operate.
        game.Server.Spoil("user/mail_operate", Faults.Late(2));
        Tap(detail.button);
        Tap(list.getall);
        CloseRewards();
        Assert.Equal((diamonds + letter.DropNum, 0, false), (DataModule.Diamond, Unclaimed, list.getall.Interactable));
        Assert.Single(game.Server.Paths, "user/mail_operate");

        detail = game.Enter<MailDetailFrame>(Rows(list)[0].getbtn);
        Assert.True(detail.gettag.Active);
        Tap(detail.button);
        Tap(list.removeread);
        Assert.Equal((0, true), (Rows(list).Count, list.Shelf.Crab.Node.Active));
        Reopen();
        Assert.Equal((diamonds + letter.DropNum, 0), (DataModule.Diamond, MailModule.Instance.GetMails().Count));
    }

    [Fact]
    public void TheirPointGoesOutAlsoWhenTheAnswerComesAfterTheWindowWasClosed()
    {
        game = Game.Home();
        var dot = Home.mailbtn.Node.GetBelow<Redpoint>()!.Node.Get<Image>()!;
        var list = game.Enter<MailListFrame>(Home.mailbtn);
        game.Server.Spoil("user/mail_operate", Faults.Late(2));
        game.Tap(list.getall);
        // The list is gone before the answer arrives, so the home page's point has to be put out
        // by the claim itself and not by the window. Until then it stays lit, as nothing is
        // confirmed yet.
        list.Hide();
        Assert.True(dot.Enabled);

        CloseRewards();

        Assert.False(dot.Enabled);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void ALetterWhoseAnswerWasLostComesWithoutANewLogin(int answersLost)
    {
        game = Game.Home();
        int diamonds = DataModule.Diamond + Assert.Single(MailModule.Instance.GetMails()).DropNum;
        var list = game.Enter<MailListFrame>(Home.mailbtn);
        // The request is really served, so the server counts the letter as claimed, but the client
        // sees a 500. The goods then have to reach the player by a later request, and only once.
        Fault servedAndLost = (_, serve) => Task.FromResult(serve() with { Status = 500 });
        game.Server.Spoil("user/mail_operate", Enumerable.Repeat(servedAndLost, answersLost));

        Tap(list.getall);
        // Each lost answer puts up a box that must be closed before the game goes on.
        for (int box = 0; box < answersLost; box++)
        {
            game.Answer();
            game.Run(1);
        }
        // The game asks again by itself, but then only a minute later.
        if (answersLost > 1) Tap(list.getall);
        CloseRewards();

        Assert.Equal((diamonds, 0, false), (DataModule.Diamond, Unclaimed, list.getall.Interactable));
        Reopen();
        Assert.Equal(diamonds, DataModule.Diamond);
    }

    [Fact]
    public void ARefusedClaimChangesNothingAndCanBeTriedAgain()
    {
        game = Game.Home();
        int diamonds = DataModule.Diamond;
        var list = game.Enter<MailListFrame>(Home.mailbtn);
        // The planted refusal is used up by the first tap, so the second one meets the ordinary
        // server.
        game.Server.Spoil("user/mail_operate", Faults.Result(0));

        Tap(list.getall);
        Assert.Equal((diamonds, 1), (DataModule.Diamond, Unclaimed));
        Tap(list.getall);
        Assert.True(DataModule.Diamond > diamonds);
    }

    [Fact]
    public void ClaimAllLeavesALetterForANewerGameAndGivesEveryItemTheLettersCount()
    {
        const string Parcel = """{"MailID":7,"DropID":30403,"DropNum":20,"Minversion":"1.5.5"}""";
        game = Game.Launch();
        // The list is asked for twice before the window is used, hence two copies of the reply.
        // Letter 9 needs 1.6 and is held back; letter 8 has a Minversion that is no number and is
        // still asked for, which gives [8,7] in the request.
        game.Server.Spoil("user/mail_display", Enumerable.Repeat(Faults.Reply($$"""
            {"result":1,"detail":[{"MailID":9,"DropID":2000,"DropNum":5,"Minversion":"1.6"},{"MailID":8,"Minversion":"soon"},{{Parcel}}]}
            """), 2));
        game.Play("new");
        game.Server.Spoil("user/mail_operate", Faults.Reply($$$"""
            {"result":1,"grant":1,"grants":[{"number":1,"kind":"mail","time":0,"goods":{"letters":[{{{Parcel}}}]}}]}
            """));
        var diamonds = DataModule.Diamond;
        var dust = DataModule.Dust;
        var list = game.Enter<MailListFrame>(Home.mailbtn);

        Tap(list.getall);
        CloseRewards();

        // The reply grants letter 7 alone. Its DropNum of 20 counts for each item in the drop, so
        // diamonds and dust both rise by 20, and letter 9 remains as the one unclaimed.
        Assert.Contains("[8,7]",
            System.Text.Encoding.UTF8.GetString(game.Server.Heard.Single(sent => sent.Address.AbsolutePath.EndsWith("operate")).Body!));
        Assert.Equal((diamonds + 20, dust + 20, 1), (DataModule.Diamond, DataModule.Dust, Unclaimed));
        Tap(game.Enter<MailDetailFrame>(Rows(list)[0].getbtn).button);
        Assert.Equal(["low_version"], game.Said);
    }

    static List<MailItem> Rows(MailListFrame list) => [.. list.content.Children.Where(row => row.Active).Select(row => row.Get<MailItem>()!)];
}
