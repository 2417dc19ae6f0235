/*
 * Lists small still pictures by name, each with a pixel number and a method that paints it around
 * 0, 0, with coordinates reaching about 50 to either side. The painters take no time and do not
 * read the pixel number. Many of them hand a path to Lined, which gives the white body and grey
 * edge that a tint can color. Disc, glow, ring, rays and crack are drawn in white alone, and Puff
 * has softer greys of its own.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Core.Shape;

namespace Baker.Art.Effects;

/// <summary>
/// What bullets leave in the air and on the ground, 100 units wide. All are white with a grey line, so a tint gives both body and edge.
/// </summary>
public static class Specks
{
    static readonly SKColor Edge = Hex("#77708A"), Shade = Hex("#DDDAE6");

    /// <summary>
    /// Half the line lies outside the path, so shapes must stop short of 50: the dot reaches 40 + 5
    /// = 45.
    /// </summary>
    public static readonly (string Name, int Pixels, Action<SKCanvas> Draw)[] All =
    [
        ("disc", 48, c => c.DrawCircle(0, 0, 48, Ink.Fill(SKColors.White))),
        ("glow", 96, c => Marks.Halo(c, 0, 0, 50, SKColors.White, 1)),
        ("dot", 40, c => Lined(c, Oval(0, 0, 40, 40))),
        ("glint", 56, c => Lined(c, Star(0, 0, 4, 46, 15), 7)),
        ("star", 56, c => Lined(c, Star(0, 2, 5, 44, 22))),
        ("chip", 40, c => Lined(c, Blob("-38 10!, -18 -34!, 30 -26!, 40 16!, 2 38!"))),
        ("leaf", 48, c => Lined(c, Blob("44 0!, 8 -25, -28 -17, -44 0!, -28 17, 8 25"))),
        ("flame", 56, c => Lined(c, Blob("-24 32, -32 4, -14 -18, -10 -44!, 10 -22, 20 -34!, 32 0, 24 32, 0 42"), 7)),
        ("heart", 56, c => Lined(c, Blob("0 40!, -36 6, -38 -22, -16 -34, 0 -18!, 16 -34, 38 -22, 36 6"))),
        ("comb", 48, c => Lined(c, Star(0, 0, 3, 42, 42))),
        ("z", 56, c => Lined(c, Blob("-32 -38!, 34 -38!, 34 -20!, -4 18!, 34 18!, 34 38!, -34 38!, -34 20!, 4 -18!, -32 -18!"))),
        ("note", 56, c => Lined(c, Oval(-14, 24, 21, 17, -18).Plus(Blob("-5 24!, -5 -42!, 30 -30, 34 -4!, 22 -14, 7 -18, 7 24!")))),
        ("puff", 72, Puff),
        ("ring", 300, c =>
        {
            // Three layers make the ring: a faint floor, a soft band from 40.5 to 48.5 and a crisp
            // line from 45.2 to 48.8, which keeps the whole inside 50.
            c.DrawCircle(0, 0, 45, Ink.Fill(SKColors.White.Fade(0.14f)));
            c.DrawCircle(0, 0, 44.5f, Ink.Stroke(SKColors.White.Fade(0.35f), 8));
            c.DrawCircle(0, 0, 47, Ink.Stroke(SKColors.White, 3.6f));
        }),
        ("rays", 200, c =>
        {
            using var light = new SKPaint { IsAntialias = true };
            // Solid white up to 17.5 units from the centre, then clear at 50, so the rays have no
            // hard outer end. One paint serves them all, because the gradient is the same in every
            // direction.
            light.Shader = SKShader.CreateRadialGradient(default, 50, [SKColors.White, SKColors.White.Fade(0)], [0.35f, 1], SKShaderTileMode.Clamp);
            for (int i = 0; i < 12; i++) c.DrawPath(Blob("0 0!, 50 -7!, 50 7!").Turned(i * 30), light);
        }),
        ("crack", 200, c =>
        {
            c.DrawPath(Star(0, 0, 7, 19, 13), Ink.Fill(SKColors.White));
            // Three lengths (1, 0.86 and 0.72) and 12 extra degrees on odd cracks break the
            // regularity: the angles run 0, 63, 102, 165 and so on.
            for (int i = 0; i < 7; i++)
                c.DrawPath(Blob("6 -5!, 22 -6!, 30 1!, 49 -3!, 29 5!, 21 0!, 6 5!")
                    .Scaled(1 - i % 3 * 0.14f, 1).Turned(i * 51 + i % 2 * 12), Ink.Fill(SKColors.White));
        }),
    ];

    /// <summary>
    /// Here line is the full stroke width, unlike in ClipParts.Shapes, which doubles it. The fill
    /// covers the inner half, so 10 shows as 5.
    /// </summary>
    static void Lined(SKCanvas canvas, SKPath shape, float line = 10)
    {
        canvas.DrawPath(shape, Ink.Stroke(Edge, line));
        canvas.DrawPath(shape, Ink.Fill(SKColors.White));
    }

    static void Puff(SKCanvas canvas)
    {
        // The lobes are joined before stroking; stroked one by one they would show lines inside
        // the cloud.
        using var cloud = Oval(-19, 10, 26, 23).Plus(Oval(20, 11, 25, 22)).Plus(Oval(0, -13, 28, 27)).Plus(Oval(0, 18, 22, 20));
        canvas.DrawPath(cloud, Ink.Stroke(Hex("#B4AEC4"), 6));
        canvas.DrawPath(cloud, Ink.Fill(Shade));
        // Keeps the part of the cloud that also lies in a copy shifted 10 up and 3 to the right,
        // so the shade stays visible along the lower rim.
        canvas.DrawPath(cloud.And(cloud.Moved(3, -10)), Ink.Fill(SKColors.White));
    }
}
