/*
 * Owns the game that a test drives and wraps the steps common to these tests, letting game time
 * pass after each so that windows can open, close and answer. A test must assign game before it
 * uses the helpers, and Dispose needs it too.
 */
namespace Client.Tests;

/// <summary>A player at home, and the few things that all of these tests ask.</summary>
public abstract class MetaTest : IDisposable
{
    protected Game game = null!;

    protected static HomeUI Home => (HomeUI)ZovFrameManager.Instance!.FFrame!;
    protected int Uploads => game.Server.Paths.Count(path => path == "user/setmany");

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static int DiamondsIn(int drop) => ItemTools.GetDrops(drop).Where(stack => stack.ID == ItemTools.ID_Diamond).Sum(stack => stack.Value);

    protected void Tap(Component widget)
    {
        game.Tap(widget);
        game.Run(0.7f);
    }

    protected void CloseRewards()
    {
        game.RunUntil(() => game.Shows(FrameEnum.GetItemsFrame), 5);
        game.Window<GetItemsFrame>().Hide();
        game.Run(0.5f);
    }

    protected void Reopen(TimeSpan after = default)
    {
        game = game.Reopen(after);
        game.Run(2);
    }

    /// <summary>The game runs on through the night.</summary>
    protected void PassMidnight()
    {
        // Thirteen hours cross midnight only if the clock stands at 11:00 or later. The harvest
        // window that may greet the player afterwards is hidden, so it does not cover what the
        // test looks at.
        game.Stage.Clock.Skip(TimeSpan.FromHours(13));
        game.Run(1);
        ZovFrame.HideFrame(FrameEnum.OfflineHarvestFrame);
        game.Run(0.5f);
    }
}
