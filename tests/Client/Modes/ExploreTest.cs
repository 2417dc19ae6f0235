namespace Client.Tests;

/// <summary>A player who walks from home through the hub by taps.</summary>
public abstract class ExploreTest : MetaTest
{
    protected static ZovFrame? OpenPage => ZovFrameManager.Instance!.FFrame;

    protected ExploreUI Hub()
    {
        Tap(ZovFrameManager.Instance!.bottom!.SpTaskTog);
        return Reach<ExploreUI>();
    }

    protected T Reach<T>() where T : ZovFrame
    {
        var page = game.Page<T>();
        game.Run(0.7f);
        return page;
    }

    /// <summary>Ends the fight that is on, and leaves its result.</summary>
    protected void Finish(string end)
    {
        if (end == "won") game.Win();
        else if (end == "lost") game.Lose();
        else game.Tap(game.Pause().GiveUpBtn);
        var result = game.Result<ResultFrame>();
        game.Tap(result.NodeSingle.Active ? result.Back2MainBtn_1 : result.Back2MainBtn_2);
    }

    protected void Dismiss(string said)
    {
        game.RunUntil(() => game.Boxes.Count > 0, 60);
        Assert.Equal([said], game.Said);
        game.Answer();
        game.Run(0.5f);
    }
}
