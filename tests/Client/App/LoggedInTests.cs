namespace Client.Tests;

/// <summary>The app frame in a whole game, with a real server behind it.</summary>
public sealed class LoggedInTests : IDisposable
{
    const string Upload = "user/setmany";
    const int German = 15;

    Game game = Game.Start();

    static LanguageData Quit => LanguageData.Get("login_quit");

    public void Dispose() => game.Dispose();

    [Fact]
    public void AChangeOfLanguageRestartsTheGameIntoItEvenOutOfAPause()
    {
        AppControlModule.Instance.PauseAll(true);
        ChooseAndRestart(German);
        Assert.Equal(Quit.German, LocalModule.Local(Quit.key));

        game = game.Reopen();
        Assert.Equal(Quit.German, LocalModule.Local(Quit.key));
    }

    [Fact]
    public void ChoosingTheLanguageThatIsShownDoesNothing()
    {
        var root = RootModule.Instance;
        var requests = game.Server.Heard.Count;

        NoticeTool.Broadcast(NoticeEnum.CHANGE_LANGUAGE, Device.English);
        game.Run(1);

        Assert.Equal((root, requests), (RootModule.Instance, game.Server.Heard.Count));
    }

    [Fact]
    public void ALanguageThatCouldNotBeSavedCanBeChosenAgain()
    {
        game.Server.Spoil(Upload, Faults.Result(0));
        NoticeTool.Broadcast(NoticeEnum.CHANGE_LANGUAGE, German);
        game.Run(1);
        Assert.Equal(Quit.english, LocalModule.Local(Quit.key));

        ChooseAndRestart(German);
        Assert.Equal(Quit.German, LocalModule.Local(Quit.key));
    }

    [Fact]
    public void PlayTimeIsCountedOnceThoughItsFirstSyncFails()
    {
        game.Server.Spoil(Upload, Faults.Result(0));
        game.Run(135);
        Assert.InRange(TimeModule.TotalGameMinutes, 2.2, 2.4);

        game = game.Reopen();
        Assert.Equal(120, CoreDataModule.Instance.Get("DGametime", 0.0));
        Assert.InRange(game.Stage.Preferences.GetFloat(TimeModule.LocalTime), 10, 30);
    }

    [Theory]
    [InlineData("""{"result":1,"time":5000000000}""", true)]
    [InlineData("""{"result":0,"time":5000000000}""", false)]
    public void ComingBackTakesTheServersTimeOnlyFromAGoodAnswer(string reply, bool taken)
    {
        game.Server.Spoil("time", Faults.Reply(reply));

        game.Stage.Tell(AppChange.Resumed);
        game.Settle();

        Assert.Equal(taken, TimeModule.Instance.NowTickUtc >= 5_000_000_000);
        Assert.NotEqual(ProcessState.Error, LoginProcessModule.Instance.State.state);
    }

    [Fact]
    public void ANewHeroTakesTheFirstIdThatIsFreeOrWasEmptied()
    {
        foreach (int id in (int[])[2, 3, 4]) Some.Change(() => DataModule.SetHeroData(id, DataModule.GetHeroData(1)!));
        Assert.Equal(5, IDTools.GetNewHeroID());

        Some.Change(() => CoreDataModule.Instance.Clear(DataModule.HeroDataStr(3)));
        Assert.Equal(3, IDTools.GetNewHeroID());
    }

    void ChooseAndRestart(int language)
    {
        var old = RootModule.Instance;
        NoticeTool.Broadcast(NoticeEnum.CHANGE_LANGUAGE, language);
        game.RunUntil(() => old.Gone, 5);
        game.Arrive();
    }
}
