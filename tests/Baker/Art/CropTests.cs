/*
 * Draws a glow and three circles through Crop.Of and checks single pixels for what the crop keeps
 * and what it clears.
 */
using Baker.Art.Core;
using SkiaSharp;

namespace Baker.Art.Tests;

public class CropTests
{
    [Theory]
    [InlineData("the figure, where it runs out of the picture", 50, 99, 255)]
    [InlineData("a loose thing that is whole", 20, 20, 255)]
    [InlineData("a loose thing that the edge cuts", 95, 20, 0)]
    [InlineData("a glow in the middle", 50, 40, 100)]
    [InlineData("a glow at the edge", 50, 0, 0)]
    public void ACutLeavesNoCrumbsAndNoSquareGlow(string what, int x, int y, int alpha)
    {
        using var picture = Crop.Of(100, 100, canvas =>
        {
            canvas.DrawColor(SKColors.Yellow.WithAlpha(100));
            // The first circle reaches down to 120 and is cut by the bottom, the second lies
            // inside, and the third has its centre on the right edge.
            foreach (var (left, top, radius) in ((int, int, int)[])[(50, 90, 30), (20, 20, 8), (100, 20, 10)])
                canvas.DrawCircle(left, top, radius, Ink.Fill(SKColors.Red));
        });

        Assert.Equal((what, alpha), (what, picture.GetPixel(x, y).Alpha));
    }
}
