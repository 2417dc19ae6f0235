namespace Client.Tests;

/// <summary>A game on its way home, in which a test says which other windows exist.</summary>
public abstract class HomeTest : IDisposable
{
    protected readonly Game game = Game.Launch();
    /// <summary>The kind and the arguments of each stand-in window that opened.</summary>
    protected readonly List<string> opened = [];

    protected HomeTest()
    {
        FrameEnum[] own = [FrameEnum.HomeUI, FrameEnum.MainTopBar, FrameEnum.MainBottom,
            FrameEnum.FlyResourcesFrame, FrameEnum.TipsFrame, FrameEnum.LoadingFrame, FrameEnum.LoadingServerFrame];
        foreach (var row in FrameData.All.Where(row => !own.Contains(row.FrameType))) game.Stage.Assets.Remove(row.PrefabPathFile);
    }

    protected static ZovFrameManager Manager => ZovFrameManager.Instance!;
    protected static HomeUI Home => (HomeUI)Manager.FFrame!;
    protected static MainTopBar Top => Manager.TopBar!;
    protected static MainBottom Bottom => Manager.bottom!;

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Build(params FrameEnum[] kinds)
    {
        foreach (var kind in kinds) game.Stage.Assets.Add(FrameData.Get(kind).PrefabPathFile, () => new Node($"{kind}", new StandIn(opened), At.Fill()));
    }

    protected void Arrive(int level = 6)
    {
        game.Play($"level{level}");
        game.Run(1);
    }

    protected void Tap(Component widget)
    {
        game.Tap(widget);
        game.Run(0.7f);
    }

    protected void Change(Action write)
    {
        // Data written directly doesn't reach the widgets by itself, so it is pushed to them and
        // then given time to show.
        Some.Change(write);
        DataModule.ApplyValueChangedToUI();
        game.Run(1.5f);
    }

    protected void ComeHomeAgain()
    {
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(1);
    }

    sealed class StandIn(List<string> opened) : ZovFrame
    {
        public override void Init(object[] objects) => opened.Add(string.Join(' ', objects));
    }
}
