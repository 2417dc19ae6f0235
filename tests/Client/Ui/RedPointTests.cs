/*
 * Checks which announcements light a red dot: the announced path must begin with the watched one,
 * as text and not by whole segments, since "bottom.hero" answers to "bottom.heroX.starup".
 */
namespace Client.Tests;

public sealed class RedPointTests
{
    [Theory]
    [InlineData("bottom", "bottom.heroX.starup", true)]
    [InlineData("bottom.hero", "bottom.heroX.starup", true)]
    [InlineData("bottom.heroX.starup", "bottom.heroX", false)]
    [InlineData("store", "store", false)]
    public void ADotLightsWhenSomethingUnderItsPathIsAnnounced(string watched, string announced, bool lit)
    {
        using var game = Game.Empty();
        int waiting = 0;
        // The count is read through the closure, so the later change to 2 is seen.
        RedModule.Regist("bottom.heroX.starup", () => waiting);
        Redpoint.CreatePoint(game.Stage.Scene, watched, out var dot);
        Assert.False(dot.Get<Image>()!.Enabled);

        waiting = 2;
        RedModule.Announce(announced);

        Assert.Equal(lit, dot.Get<Image>()!.Enabled);
    }
}
