/*
 * Tests what ends up on the screen by rendering a picture and reading single pixels from it. The
 * constructor sets up a small stage and a camera, the tests hang up sprites or figures in plain
 * colours made by Square, and Seen turns a world point into the colour found there. Since Seen
 * draws anew at each call, a test can change the scene between two looks. The camera's following
 * and the reading of colours from text are tested without a picture.
 */
using SkiaSharp;

namespace Engine.Tests;

/// <summary>A stage of 100 by 100 pixels that shows the world from -1 to 1.</summary>
public class DrawingTests : StageTest
{
    static readonly Color Red = new(255, 0, 0), Green = new(0, 255, 0), Blue = new(0, 0, 255);

    readonly Camera camera;

    public DrawingTests()
    {
        Game.Stage.Resize(new(100, 100));
        Game.Stage.Painter.Layers = ["", "upper"];
        // A field of 90 degrees seen from a distance of 1 shows one unit to either side of the
        // middle, which makes 50 pixels a unit.
        Game.Stage.Camera = camera = Hang(new Camera { Field = 90 });
        camera.Node.Position = new(0, 0, -1);
    }

    [Theory]
    [InlineData("", 0, 0, false)]
    [InlineData("", 0, -0.1f, true)]
    [InlineData("", 1, 0.1f, true)]
    [InlineData("", -1, -0.1f, false)]
    [InlineData("upper", -9, 0.1f, true)]
    public void InFrontIsTheLaterLayerThenTheHigherOrderThenTheLowerThenTheNewer(string layer, int order, float y, bool olderInFront)
    {
        // Red is the older of the two, and the blue one has the default layer, order and height. A
        // shift of 0.1 leaves both over the middle, where the pixel is read.
        Hang(new SpriteView { Sprite = Square(Red), Layer = layer, Order = order }).Node.Position = new(0, y, 0);
        Hang(new SpriteView { Sprite = Square(Blue) });

        Assert.Equal(olderInFront ? Red : Blue, Seen(0, 0));
    }

    [Fact]
    public void WhoLeavesChangesNobodysOrder()
    {
        var views = ((Color[])[Red, Green, Green, Blue]).Select(color => Hang(new SpriteView { Sprite = Square(color) })).ToArray();

        // If the gap were filled with the last view, blue would fall to the back and green would
        // show here.
        views[0].Enabled = false;
        Assert.Equal(Blue, Seen(0, 0));
        views[3].Node.DestroyNow();
        Assert.Equal(Green, Seen(0, 0));
        // A view that comes back counts as the newest, so red, once the rearmost, is now in front.
        views[0].Enabled = true;
        Assert.Equal(Red, Seen(0, 0));
    }

    [Fact]
    public void OneSheetIsOneCallAndWhatIsOffTheScreenIsNotEvenLoaded()
    {
        var (near, far) = (Square(Red), Square(Blue));
        // 1030 quads are more than one call holds, so they take two. The last one stands apart at
        // 0.5 to show that the second call is drawn as well.
        for (int i = 0; i < 1030; i++) Hang(new SpriteView { Sprite = near, Size = new(0.1f) }).Node.Position = new(i < 1029 ? 0 : 0.5f, 0, 0);
        // One unit wide around 1.6, it begins at 1.1, just beyond the edge of the view at 1.
        Hang(new SpriteView { Sprite = far }).Node.Position = new(1.6f, 0, 0);

        Assert.Equal(Red, Seen(0.5f, 0));
        Assert.Equal(2, Game.Stage.Painter.Quads.Calls);
        Assert.False(far.Sheet.Loaded);
    }

    /// <summary>
    /// The square reaches from -0.5 to 0.5. Half its width and a quarter of its height leave x from
    /// -0.5 to 0 and y from -0.5 to -0.25, and flipping moves the x range to 0 to 0.5.
    /// </summary>
    [Theory]
    [InlineData(false, -0.4f, -0.4f, true)]
    [InlineData(false, 0.1f, -0.4f, false)]
    [InlineData(false, -0.4f, -0.1f, false)]
    [InlineData(true, 0.4f, -0.4f, true)]
    [InlineData(true, -0.4f, -0.4f, false)]
    public void ACutSpriteKeepsItsLowerLeftPart(bool flip, float x, float y, bool drawn)
    {
        Hang(new SpriteView { Sprite = Square(Red), Shown = new(0.5f, 0.25f), FlipX = flip });

        Assert.Equal(drawn ? Red : Color.Black, Seen(x, y));
    }

    [Fact]
    public void ADriftingSpriteGoesAlongWithTheCameraOnlyToTheSide()
    {
        // The camera goes 2 to the side, and 0.75 of that takes the sprite to 1.5. Its height
        // stays 0 although the camera rises by 0.5.
        Hang(new SpriteView { Sprite = Square(Red), Size = new(0.2f), Drift = 0.75f });
        camera.Node.Position = new(2, 0.5f, -1);

        Assert.Equal(Red, Seen(1.5f, 0));
    }

    [Fact]
    public void LooksChangeOnlyTheSpriteThatHasThem()
    {
        // Grey weighs red with 0.299, and 255 * 0.299 gives 76. A flash of 0.2 keeps 204 of the
        // red and adds 51 of blue. The plain sprite in between shows that neither look spills
        // over.
        var red = Square(Red);
        (Look? Look, Color Expected)[] cases = [(Look.Grey, new(76, 76, 76)), (null, Red),
            (Look.Flash(Blue.WithAlpha(0.2f)), new(204, 0, 51))];
        foreach (var (i, (look, _)) in cases.Index()) Hang(new SpriteView { Sprite = red, Size = new(0.2f), Look = look }).Node.Position = new(i * 0.25f, 0, 0);

        Assert.Equal(cases.Select(one => one.Expected), cases.Select((_, i) => Seen(i * 0.25f, 0)));
    }

    [Fact]
    public void AllSilhouettesLieUnderAllPicturesAndDoNotFlash()
    {
        // The silhouettes are 1.6 units wide and the pictures 0.4. The second part, 0.5 to the
        // side, has a silhouette that reaches over the middle, yet the first part's picture must
        // cover it.
        var line = Square(Blue) with { PixelsPerUnit = 10 };
        var picture = Square(Red) with { PixelsPerUnit = 40 };
        var white = Look.Flash(Color.White);
        Hang(new FigureView { Figure = new([new(0, 0, 0, 0), new(0, 0.5f, 0, 0)], [new(0, picture, line), new(1, picture, line)]), Look = white });

        Assert.Equal((Color.White, Blue), (Seen(0, 0), Seen(0, 0.6f)));
    }

    [Theory]
    [InlineData(0, 0.5f, 0, "#FF0000")]
    [InlineData(0.25f, 0.35f, 0.35f, "#FF0000")]
    [InlineData(0.5f, 0, 0.5f, "#00FF00")]
    [InlineData(1, 0, 0.5f, "#0000FF")]
    public void ATrackTurnsJointsAndPicksPartsByMoodAndGrip(float share, float x, float y, string seen)
    {
        Sprite Small(Color color) => Square(color) with { PixelsPerUnit = 80 };
        var figure = new Figure([new(0, 0, 0, 0), new(0, 0.5f, 0, 0)],
            [new(1, Small(Green), null, Moods: 2), new(1, Small(Red), null, Moods: 1), new(1, Small(Blue), null, Grips: 2)]);
        // The same as a quarter turn to the left, and reached the short way.
        var turned = Move.Rest with { Angle = -270 };
        // Three keys of two joints each, followed by each key's mood and grip. A share of 0.25 is
        // halfway to the second key: 45 degrees by the short way, which takes the part from (0.5,
        // 0) to (0.35, 0.35) with the first key's mood still in force. At the end green fits too,
        // but blue is the later part and covers it.
        var track = new PoseTrack(figure, [Move.Rest, Move.Rest, turned, Move.Rest, turned, Move.Rest], [new(1, 1, false), new(2, 1, false), new(2, 2, false)]);

        Hang(new FigureView { Figure = figure }).Show(track, share);

        Assert.Equal(Color.Parse(seen), Seen(x, y));
    }

    [Fact]
    public void TheCameraFollowsTheWeightedMiddleOfTheLivingUnlessItIsOff()
    {
        var (heavy, light) = (Hang(), Hang());
        light.Position = new(4, 8, 0);
        camera.Group = Hang(new TargetGroup());
        camera.Group.Add(heavy, 3);
        camera.Group.Add(light, 1, radius: 5);
        Game.Frame();
        // The weights 3 and 1 put the middle at a quarter of the way to (4, 8). The radius does
        // not shift it.
        Assert.Equal(new(1, 2, -10), camera.Node.Position);

        camera.Enabled = false;
        heavy.DestroyNow();
        Game.Frame();
        Assert.Equal(new(1, 2, -10), camera.Node.Position);

        camera.Enabled = true;
        // Switching on moves the camera at once, before another frame has run.
        Assert.Equal(new(4, 8, -10), camera.Node.Position);
        camera.Group.Remove(light);
        Game.Frame();
        // An empty group has no middle, so the camera stays where it was.
        Assert.Equal(new(4, 8, -10), camera.Node.Position);
    }

    /// <summary>
    /// The hash and the case of the letters do not matter, and six digits get full alpha. The last
    /// text has six characters, but a leading blank, which number parsers may let pass, must not
    /// count as a digit.
    /// </summary>
    [Theory]
    [InlineData("#FF8000", "#FF8000FF")]
    [InlineData("ff800040", "#FF800040")]
    [InlineData("#FF80", null)]
    [InlineData("#FF80GG", null)]
    [InlineData(" FF800", null)]
    public void ColorsAreReadFromSixOrEightDigits(string text, string? expected) =>
        Assert.Equal(expected, Color.TryParse(text, out var color) ? color.ToString() : null);

    /// <summary>One world unit wide, around its middle.</summary>
    static Sprite Square(Color color) => new("square", new(() =>
    {
        // Runs when the sheet is first needed, which is how a test can tell whether a sprite was
        // loaded.
        using var surface = SKSurface.Create(new SKImageInfo(16, 16));
        surface.Canvas.Clear(color);
        return surface.Snapshot();
    }), 0, 0, 16, 16, 8, 8)
    { PixelsPerUnit = 16 };

    Color Seen(float x, float y)
    {
        using var picture = SKBitmap.Decode(Game.Picture());
        var at = camera.Screen(new(x, y, 0));
        // Screen heights count from the bottom and bitmap rows from the top, hence the
        // subtraction.
        var pixel = picture.GetPixel((int)at.X, (int)(100 - at.Y));
        return new(pixel.Red, pixel.Green, pixel.Blue);
    }
}
