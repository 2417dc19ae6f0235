/*
 * Follows coins from their start to the purse in the top bar: their places, their sound and the
 * notice on landing. Each test begins on the home page with a listener collecting the amounts
 * announced; Fly sends coins from points on the screen, and the test runs time forward to watch
 * them land or vanish.
 */
namespace Client.Tests;

public sealed class FlyingGoldTests : HomeTest
{
    readonly List<int> arrivals = [];

    public FlyingGoldTests()
    {
        Arrive();
        NoticeTool.RegisterNotice(NoticeEnum.GOLD, (_, payload) => arrivals.AddRange(payload.Cast<int>()));
    }

    static Particles Coins => ((FlyResourcesFrame)Manager.GetFrame(FrameEnum.FlyResourcesFrame)!).ps;
    /// <summary>
    /// Joins the final digits of the coin sounds in the order heard, so a tune reads as a string
    /// like "123".
    /// </summary>
    string Tune => string.Concat(game.Heard.Where(sound => sound.Contains("coin_") && char.IsDigit(sound[^1])).Select(sound => sound[^1]));

    [Theory]
    [InlineData(1080, 1920)]
    [InlineData(400, 900)]
    public void CoinsFromAllOverTheScreenLandAndAreAnnouncedOnce(int width, int height)
    {
        game.Stage.Resize(new(width, height));
        game.Frame();
        // Nine columns by ten rows, from corner to corner: i = 0 gives (0, 0) and i = 89 gives (1,
        // 1). All ninety must arrive as one sum.
        Fly([.. Enumerable.Range(0, 90).Select(i => game.Stage.Size * new Vector2(i % 9 / 8f, i / 9 / 9f))]);
        game.Run(3.5f);

        Assert.Equal([90], arrivals);
        Assert.Equal(0, Coins.Count);
    }

    [Fact]
    public void ASecondFlightLeavesTheFirstOnItsWay()
    {
        Fly(game.Stage.Size / 4);
        game.Run(0.3f);
        var underway = Coins.Alive[0].Position;
        // The last argument is 0 here, and the start is then a point in the world, which the check
        // projects through the camera; Fly passes 1 for screen points.
        NoticeTool.Broadcast(NoticeEnum.FLY_RESOURCES, MainTopBar.GoldID, new Vector2[] { new(1, -2) }, 0);

        Assert.Equal(underway, Coins.Alive[0].Position);
        Assert.Equal(0, Vector2.Distance(game.Stage.Camera!.Screen(new(1, -2, 0)), Vector2.Transform(Coins.Alive[1].Position, Coins.Node.World)), 0.1f);
    }

    [Fact]
    public void LandingCoinsHumTheTuneWhichStartsOverAfterARest()
    {
        game.Heard.Clear();
        var purse = Top.GetRect(MainTopBar.GoldID)!.Middle;
        // Eight flights of three coins, each with one note. The notes climb to 5, start again at 1
        // with the sixth flight and reach 2; after the rest of 1.6 the eighth begins at 1, which
        // gives 12345121.
        foreach (float rest in (float[])[0.2f, 0.2f, 0.2f, 0.2f, 0.2f, 0.2f, 1.6f, 0.2f])
        {
            Fly(purse, purse, purse);
            game.Run(rest);
        }
        Assert.Equal("12345121", Tune);
    }

    [Fact]
    public void WithoutATopBarNothingFliesOrHangsInTheAir()
    {
        Fly(game.Stage.Size / 4);
        Manager.TopBarActive(false);
        game.Run(0.1f);
        // The first flight was under way when the bar went and this one starts without it. Neither
        // may leave a coin or announce gold.
        Fly(game.Stage.Size / 4);
        Assert.Equal(0, Coins.Count);
        game.Run(3);
        Assert.Empty(arrivals);
    }

    static void Fly(params Vector2[] from) => NoticeTool.Broadcast(NoticeEnum.FLY_RESOURCES, MainTopBar.GoldID, from, 1);
}
