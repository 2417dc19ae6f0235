namespace Client.Tests;

public sealed class PauseTests : AppTest, IAppControl
{
    readonly FileWire wire = new();
    readonly List<string> heard = [];

    public PauseTests()
    {
        Stage.Web.Wire = wire;
        ServerModule.Instance.URL = "https://example.org/";
        Control.Add(this);
        Control.Add(this);
        Add<Idle>().Listen(NoticeEnum.FRAME_ADD, objects => heard.Add($"{objects[0]}"));
    }

    static AppControlModule Control => AppControlModule.Instance;

    void IAppControl.OnPause(bool pause) => heard.Add(pause ? "pause" : "resume");
    void IAppControl.OnTimeScale(float scaleNum) => heard.Add($"x{scaleNum}");

    [Fact]
    public void ASpeedSetInAPauseWaitsForItsEnd()
    {
        Control.ScaleGame(2);
        Control.PauseAll(true);
        Control.ScaleGame(3);
        Assert.Equal(0, Stage.Clock.Scale);

        Control.PauseAll(false);
        Assert.Equal(3, Stage.Clock.Scale);
        Assert.Equal(["x2", "pause", "resume"], heard);
    }

    [Fact]
    public void ARestartOutOfAPauseSetsTimeGoingAgain()
    {
        Control.PauseAll(true);
        RootModule.Restart();
        game.Frame();
        Assert.Equal(1, Stage.Clock.Scale);
    }

    [Theory]
    [InlineData(BattleState.fighting, 4, "pause BattleOptionUI", BattleState.pause, 0)]
    [InlineData(BattleState.fighting, 3, "pause resume", BattleState.fighting, 1)]
    [InlineData(BattleState.normal, 3, "", BattleState.normal, 1)]
    public void MinimisingPausesAFightAndComingBackAsksForTheTime(BattleState before, int level, string told, BattleState after, float scale)
    {
        LoginProcessModule.Instance.State.process = LoginProcess.Finish;
        BattlefieldModule.Instance.BattleState = before;
        Some.Change(() => DataModule.MainLv = level);

        Stage.Tell(AppChange.Paused);
        Stage.Tell(AppChange.Resumed);

        Assert.Equal((told, after, scale), (string.Join(' ', heard), BattlefieldModule.Instance.BattleState, Stage.Clock.Scale));
        Assert.Equal("6", StorageModule.PageStream);
        Assert.Contains("time", wire.Asked);
        Assert.Empty(Stage.Errors);
    }

    [Fact]
    public void DuringTheLoginOnlyQuittingLeavesATrace()
    {
        foreach (var change in Enum.GetValues<AppChange>()) Stage.Tell(change);

        Assert.Equal("0", StorageModule.PageStream);
        Assert.Empty(wire.Asked);
    }
}
