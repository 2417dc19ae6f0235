/*
 * Paints small scenes and compares single pixels of the result with colours worked out by hand. A
 * test hangs widgets with Show, changes them, lets time run where it matters and reads back
 * through Pixel or Game.Pixels, which render the present state even when no frame has run. Flat
 * supplies sprites of one colour, AssertNear allows for rounding, and Counter counts paintings
 * where a colour would not tell.
 */
using SkiaSharp;

namespace Engine.Tests;

public class GraphicTests : WidgetTest
{
    static readonly Color Red = new(255, 0, 0), Green = new(0, 255, 0);

    /// <summary>
    /// Red covers green at first, and each change leaves green on top or alone, so a kept picture
    /// of the old state would still read red.
    /// </summary>
    [Theory]
    [InlineData("color")]
    [InlineData("place")]
    [InlineData("order")]
    [InlineData("disabled")]
    [InlineData("destroyed")]
    [InlineData("taken out")]
    [InlineData("cross-fade")]
    public void TheFadedPictureOfAGroupIsNeverStale(string change)
    {
        // Both lie beyond the group's own rectangle.
        RoundFill under = new RoundFill { Color = Green }.On(At.Centre(40, 40, 150)), top = new RoundFill { Color = Red }.On(At.Centre(40, 40, 150));
        // Alpha applies to the group as a whole: 255 * 0.5 gives 128 of red, which hides the
        // green. Fading each child by itself would let green through, about (128, 64, 0).
        var canvas = Show(new Group { Alpha = 0.5f }.On(At.Centre(10, 10), under, top));
        AssertNear(new(128, 0, 0), Pixel(350, 200));

        if (change == "color") top.Color = Green;
        if (change == "place") top.Node.Position = default;
        if (change == "order") under.Node.MoveToEnd();
        if (change == "disabled") top.Enabled = false;
        if (change == "destroyed") top.Node.Destroy();
        if (change == "taken out") top.Node.Parent = new("elsewhere");
        if (change == "cross-fade") top.CrossFade(0, 0.1f);
        // The cross-fade of 0.1 seconds has to end within the 0.2 that run, although the clock
        // stands still.
        canvas.Clock.Scale = 0;
        Game.Run(0.2f);
        AssertNear(new(0, 128, 0), Pixel(350, 200));
    }

    [Fact]
    public void AWindowThatGrowsAndFadesIsPaintedOnceAndWhatCannotBeSeenNever()
    {
        // The mask spans 150 to 250 at full scale, while masked is centred at 280 and outside at
        // 500, beyond the screen of 400.
        Counter seen = new Counter().On(At.Fill()), masked = new Counter().On(At.Centre(20, 20, 80)), outside = new Counter().On(At.Centre(20, 20, 300));
        var group = new Group().On(At.Centre(100, 100), seen, new Mask().On(At.Fill(), masked));
        Show(group, outside);
        foreach (float share in new[] { 0, 0.3f, 0.6f, 0.9f })
        {
            group.Alpha = share;
            group.Node.Scale = new(share);
            Game.Frame();
            // The colour is of no interest here; reading it makes the scene be painted. One
            // painting of the group has to serve all the shares.
            Pixel(0, 0);
        }
        Assert.Equal((1, 0, 0), (seen.Times, masked.Times, outside.Times));
    }

    [Fact]
    public void ASmallGroupCostsNoPictureUntilItsFadeComesToRest()
    {
        // The old factory is kept in make, so the wrapper can count each surface and still deliver
        // a real one.
        var (surfaces, make) = (0, Game.Stage.Surface);
        Game.Stage.Surface = (width, height) =>
        {
            surfaces++;
            return make(width, height);
        };
        var group = new Group().On(At.Centre(50, 50), new RoundFill { Color = Red });
        Show(group);
        group.Alpha = 0.5f;
        AssertNear(new(128, 0, 0), Pixel(200, 200));
        Assert.Equal(0, surfaces);

        // After 0.2 seconds without a change the group has one surface of its own, and the colour
        // must be the same as without it.
        Game.Run(0.2f);
        AssertNear(new(128, 0, 0), Pixel(200, 200));
        Assert.Equal(1, surfaces);
    }

    [Fact]
    public void ATintMultipliesAndAGroupsGreyComesAfterIt()
    {
        // The channels multiply: 200 * 255 / 255 = 200, 200 * 128 / 255 = 100 and 100 * 0 = 0.
        var group = new Group().On(At.Fill(), new Image { Sprite = Flat(new(200, 200, 100)), Color = new(255, 128, 0) }.On(At.Fill()));
        Show(group);
        AssertNear(new(200, 100, 0), Pixel(200, 200));
        // Grey weighs the tinted colour: 0.299 * 200 + 0.587 * 100 is about 118. Taken before the
        // tint, the result would still be coloured.
        group.Look = Look.Grey;
        AssertNear(new(118, 118, 118), Pixel(200, 200));
    }

    /// <summary>
    /// Half-transparent red betrays both faults: a seam would be darker than 128, an overlap
    /// brighter, about 191. In the second case the size of 9 is less than two slices of 12.
    /// </summary>
    [Theory]
    [InlineData(301.3f, 0.77f)]
    [InlineData(9, 1.31f)]
    public void ASlicedPictureHasNoSeamsAndNoOverlapsAtOddSizes(float size, float scale)
    {
        var image = new Image
        {
            Sprite = Flat(Color.White) with { Slice = new(12, 12, 12, 12), Outset = new(4, 4, 4, 4) },
            Color = Red.Fade(0.5f)
        }.On(At.Centre(size, size));
        image.Node.Scale = new(scale);
        Show(image);
        using var pixels = Game.Pixels();
        // The diagonal crosses the points where four pieces meet, and the 2 extra pixels reach
        // into the outset. In the first case 301.3 * 0.77 / 2 is 116, so it runs from 82 to 317.
        for (int half = (int)(size * scale / 2) + 2, at = 200 - half; at < 200 + half; at++) AssertNear(new(128, 0, 0), pixels.GetPixel(at, at));
    }

    /// <summary>
    /// For the straight fillings a quarter is 100 of 400 pixels. The round ones start at the top
    /// and sweep a quarter turn, right into the corner of the rectangle.
    /// </summary>
    [Theory]
    [InlineData(Filling.Rightwards, 50, 200, 150, 200)]
    [InlineData(Filling.Upwards, 200, 350, 200, 250)]
    [InlineData(Filling.Clockwise, 390, 10, 300, 300)]
    [InlineData(Filling.CounterClockwise, 10, 10, 300, 100)]
    public void AQuarterFilledShowsThatQuarter(Filling filling, int x, int y, int emptyX, int emptyY)
    {
        Show(new Image { Sprite = Flat(Red), Filled = 0.25f, Filling = filling }.On(At.Fill()));
        AssertNear(Red, Pixel(x, y));
        AssertNear(Color.Black, Pixel(emptyX, emptyY));
    }

    /// <summary>
    /// The differences of the three channels are added up, so 6 is the allowance for the whole
    /// colour. Alpha is not compared.
    /// </summary>
    static void AssertNear(Color wanted, SKColor seen) =>
        Assert.True(Math.Abs(wanted.R - seen.Red) + Math.Abs(wanted.G - seen.Green) + Math.Abs(wanted.B - seen.Blue) <= 6, $"{seen} instead of {wanted}");

    static Sprite Flat(Color color)
    {
        using var surface = SKSurface.Create(new SKImageInfo(32, 32));
        surface.Canvas.Clear(color);
        // The snapshot outlives the surface, which is disposed on return, and the lambda keeps it
        // for the sprite.
        var picture = surface.Snapshot();
        return new("flat", new(() => picture), 0, 0, 32, 32, 16, 16);
    }

    SKColor Pixel(int x, int y)
    {
        using var pixels = Game.Pixels();
        return pixels.GetPixel(x, y);
    }

    sealed class Counter : Graphic
    {
        public int Times;

        protected override void Draw(SKCanvas canvas, Vector2 size) => Times++;
    }
}
