/*
 * Tests the parts between the engine and the machine: the pacing of frames, the window's bars,
 * links, taps through the camera and painting in bands. The pacer, the letterbox and the stage are
 * called directly or through the headless game, so no window or real time is involved and the
 * results can be worked out by hand.
 */
using SkiaSharp;

namespace Engine.Tests;

public sealed class PlatformTests : StageTest
{
    [Theory, InlineData(20), InlineData(59.94), InlineData(60), InlineData(75), InlineData(144)]
    public void EveryScreenPlaysSixtyFramesASecond(double pictures)
    {
        var pacer = new Pacer(Game.Stage.Clock);

        // Plays 100 seconds: 20 pictures a second make 2000 passes that must yield three frames
        // each on average, and 144 make 14400 of which many yield none. One frame may be missing
        // at the end through rounding.
        int frames = Enumerable.Range(0, (int)Math.Round(pictures * 100)).Sum(_ => pacer.Pass(1 / pictures));

        Assert.InRange(frames, 5999, 6000);
    }

    /// <summary>
    /// A frame lasts a sixtieth of a second. Two frames for one picture halve the rate to 30 on a
    /// 60 Hz screen, but on a 30 Hz screen two are normal and count as 60, while four count as 30.
    /// A refresh of 0 gives the same result as 60, and 144 Hz is capped at 60.
    /// </summary>
    [Theory]
    [InlineData(1, 60, 60)]
    [InlineData(1, 144, 60)]
    [InlineData(2, 60, 30)]
    [InlineData(2, 0, 30)]
    [InlineData(2, 30, 60)]
    [InlineData(4, 30, 30)]
    public void OnlyPicturesThatTheScreenWouldHaveShownAreMissed(int frames, float refresh, float managed) =>
        Assert.Equal(managed, Pacer.Rate(frames, refresh));

    [Fact]
    public void AStallMovesRealTimeButIsNotPlayed()
    {
        var clock = Game.Stage.Clock;

        // The pacer is asked once for an hour, and the frames it grants are then played out. Real
        // time must show the whole hour, game time a tenth of a second at most.
        for (int frames = new Pacer(clock).Pass(3600); frames > 0; frames--) Game.Frame();

        Assert.Equal(3600, clock.Real, tolerance: Clock.Frame);
        Assert.InRange(clock.Game, 0, 0.1);
    }

    /// <summary>
    /// The picture is at most 9:16. A window of 1940 by 960 has room for 540, and the 1400 left
    /// over make two bars of 700. At 300 the window is narrower and is filled; at a height of 1 the
    /// width is still 1, not 0.
    /// </summary>
    [Theory]
    [InlineData(540, 960, 540, 0), InlineData(1940, 960, 540, 700), InlineData(300, 960, 300, 0), InlineData(1, 1, 1, 0), InlineData(101, 1, 1, 50)]
    public void OnlyAWindowThatIsTooWideGetsBars(int windowWidth, int height, int width, int left)
    {
        var box = new Letterbox(windowWidth, height);

        Assert.Equal((width, left), (box.Width, box.Left));
        // Window heights count downwards and stage heights upwards, so the picture's lower left
        // corner in the window is the stage's zero.
        Assert.Equal(Vector2.Zero, box.ToStage(new(left, height)));
    }

    [Theory]
    [InlineData("https://example.org/a?b=1", true), InlineData("mailto:a@example.org", true)]
    [InlineData("file:///bin/sh", false), InlineData("/bin/sh", false), InlineData("", false)]
    public void OnlyPagesAndMailsAreOpened(string address, bool opened)
    {
        Game.Stage.Device.OpenLink(address);

        Assert.Equal(opened, Game.Links.Contains(address));
    }

    [Fact]
    public void AButtonInTheWorldIsTappedWhereTheCameraSeesItUnlessAWindowCoversIt()
    {
        Game.Stage.Camera = Hang(new Camera());
        Game.Stage.Camera.Node.Position = new(5, 0, -10);
        var button = new Button { Press = () => Heard.Add("tapped") };
        _ = new Node("board", new WorldCanvas(), new Node("key", At.Centre(40, 40), new Plate(), button))
        {
            Position = new(5.5f, 1, 2),
            Scale = new(0.01f),
            Parent = Game.Stage.Scene,
        };

        Game.Tap("board/key");
        Assert.Equal(["tapped"], News());

        Hang(new Canvas(), new Node("cover", At.Fill(), new Plate()));
        Assert.Contains("cover is there", Assert.Throws<InvalidOperationException>(() => Game.Tap(button)).Message);
    }

    [Fact]
    public void APicturePaintedInBandsIsTheOnePaintedInOneGo()
    {
        Game.Stage.Resize(new(270, 481));
        Hang(new Canvas(), new Node("plate", At.Centre(700, 1500), new Plate { Color = Color.Parse("FFC040") }) { Angle = 10 });
        using var whole = new SKBitmap(270, 481);
        using var canvas = new SKCanvas(whole);
        Game.Stage.Draw(canvas);

        using var banded = Game.Pixels();

        // Where a band cuts a slanted edge, its smoothing may come out a little different.
        Assert.InRange(whole.Bytes.Zip(banded.Bytes, (a, b) => Math.Abs(a - b)).Average(), 0, 0.1);
        // Two empty pictures would agree as well; the corner and the middle must differ to show
        // that the plate was painted.
        Assert.NotEqual(banded.GetPixel(0, 0), banded.GetPixel(135, 240));
    }
}
