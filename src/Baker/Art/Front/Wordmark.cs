/*
 * Draws the lettering, the coin and a cog on an Ink. Letter takes one entry of Hand, lets Band
 * turn each stroke into a filled outline, joins the outlines into one face and sets it on a darker
 * side. The coin and the cog are built from plain shapes and need no strokes.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;

namespace Baker.Art.Front;

/// <summary>The game's name as thick strokes of poured gold, and the smiling coin that is our mark.</summary>
static class Wordmark
{
    const float Pen = 43, Lip = 15;

    static readonly Tone Gold = new(Hex("#FFCB3D"), Hex("#F7A527"), Hex("#FFF3B0"), Hex("#B85A1E"));

    /// <summary>The strokes of each letter around the middle of its foot. The dot of the i is a coin that the game tosses.</summary>
    public static readonly (char Letter, string[] Strokes)[] Hand =
    [
        ('G', ["50 -168, 2 -190, -52 -164, -72 -98, -52 -30, 4 -4, 52 -24, 66 -82!, 14 -82!"]),
        ('i', ["0 -100!, 0 -4!"]),
        ('l', ["-8 -176!, -8 -44, -2 -14, 16 -4"]),
        ('d', ["40 -72, 20 -98, -10 -102, -38 -82, -44 -48, -32 -14, -4 -3, 24 -12, 40 -36", "42 -176!, 42 -4!"]),
        ('w', ["-66 -100!, -35 -4!, 0 -76!, 35 -4!, 66 -100!"]),
        ('e', ["-40 -50!, 44 -56!, 32 -92, 0 -108, -34 -90, -45 -50, -30 -12, 4 0, 36 -8"]),
        ('r', ["-22 -100!, -22 -4!", "-22 -52, -2 -90, 32 -100"]),
        ('k', ["-32 -176!, -32 -4!", "34 -104!, -26 -50!", "-2 -66!, 40 -4!"]),
    ];

    /// <summary>
    /// Joining starts from the first stroke, so an empty stroke list throws.
    /// </summary>
    public static void Letter(Ink ink, char letter, string[] strokes)
    {
        // The eye of the e would close up under the full pen.
        var face = strokes.Select(stroke => Band(Shape.Curve(stroke), letter == 'e' ? Pen - 8 : Pen)).Aggregate(Shape.Plus);
        // Copies 7.5 and 15 lower make the side under the face. The half step softens the notch
        // that two copies alone would leave on round ends.
        var side = face.Plus(face.Moved(0, Lip / 2)).Plus(face.Moved(0, Lip));
        ink.Silhouette(side).Mark(side, Hex("#D2691E")).Solid(face, Gold, 9, 6, 0);
    }

    public static void Mark(Ink ink, bool winks)
    {
        ink.Solid(Shape.Oval(0, 0, 112, 112), Gold, 16, 6).Line(Shape.Oval(0, 0, 94, 94), Gold.Shade, 5);
        foreach (int side in (int[])[-1, 1])
        {
            float x = side * 38;
            ink.Mark(Shape.Oval(side * 66, 20, 13, 8), Hex("#FF7466").Fade(0.6f));
            // Only the right eye, at x 38, can wink; it becomes an arch from 19 to 57.
            if (winks && side > 0) ink.Line(Shape.Curve($"{x - 19} -14, {x} -28, {x + 19} -14"), Ink.Outline, 10);
            else ink.Mark(Shape.Oval(x, -20, 14, 21), Ink.Outline).Mark(Shape.Oval(x + 4, -29, 5, 7), SKColors.White);
        }
        var smile = Shape.Blob("-44 22!, 0 30, 44 22!, 30 54, 0 66, -30 54");
        // The tongue reaches down to 84 but the mouth ends at 66, so it is clipped. The edge is
        // drawn last to cover the seam.
        ink.Mark(smile, Ink.Outline).Within(smile, () => ink.Mark(Shape.Oval(4, 66, 26, 18), Hex("#FF7466"))).Line(smile, Ink.Outline, 6);
    }

    public static void Cog(Ink ink) => ink.Solid(Shape.Cog(0, 0, 12, 172, 144).Less(Shape.Oval(0, 0, 110, 110)), "#3FA7A3", 0, 0)
        .Line(Shape.Oval(0, 0, 130, 130), Hex("#7FD6C8"), 5);

    /// <summary>
    /// Strokes can't be joined as lines, so the pen's outline becomes a shape of its own. Only the
    /// paint's geometry counts here, not its color.
    /// </summary>
    static SKPath Band(SKPath line, float width)
    {
        using var paint = Ink.Stroke(SKColors.Black, width);
        using var builder = new SKPathBuilder();
        paint.GetFillPath(line, builder);
        var band = builder.Detach();
        // Simplify gives null when it fails; the raw outline then serves.
        return band.Simplify() ?? band;
    }
}
