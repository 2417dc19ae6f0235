/*
 * Paints the sky decoration of a theme at nine fixed places. Draw walks through Places, mixes
 * three tones from the theme and the alpha of the place, and lets the theme's Sky choose the
 * shape. Soft shapes go through Puff, flat ones straight to the canvas, and pages, balloons and
 * glows through one shared Wash. A running seed varies the pieces from place to place but starts
 * from the same number on each call.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;

namespace Baker.Art.World;

/// <summary>What hangs or drifts in the sky of each country.</summary>
public static class Clouds
{
    static readonly (float X, float Y, float W, float Alpha)[] Places =
    [
        (130, 660, 190, 0.95f), (470, 520, 150, 0.9f), (840, 700, 130, 0.8f), (980, 500, 120, 0.9f), (1330, 930, 180, 0.65f), (1700, 640, 200, 1),
        (2060, 840, 170, 0.8f), (2290, 560, 160, 0.9f), (620, 900, 140, 0.5f),
    ];

    public static void Draw(SKCanvas c, Theme t)
    {
        int seed = 3;
        var wash = new Wash(c, t, 0.25f);
        foreach (var (x, y, w, alpha) in Places)
        {
            // Seeds run 7, 11, 15 and so on to 39. The step of 4 leaves room for seed + i in the
            // steam, which takes 7 to 10 here and 11 to 14 at the next place; a fifth puff would
            // repeat its neighbour's seed.
            seed += 4;
            SKColor main = Hex(t.Cloud).Fade(alpha), shade = Hex(t.CloudShade).Fade(alpha), light = Hex(t.Cloud).Mix(Hex(t.Sun), 0.4f).Fade(alpha);
            switch (t.Sky)
            {
                case Sky.Streaks:
                    // Bars are centred on x + dx and reach w * k to both sides: for w = 190 the
                    // main one is 380 long, the lower two 266 and 228. Only those two have dy
                    // above 0 and take the shade.
                    foreach (var (dx, dy, k) in ((float, float, float)[])[(0, 0, 1), (w * 0.4f, w * 0.13f, 0.7f), (-w * 0.4f, w * 0.2f, 0.6f)])
                        c.DrawPath(Shape.Box(x + dx - w * k, y + dy - w * 0.06f, w * 2 * k, w * 0.13f, w * 0.07f), Ink.Fill(dy > 0 ? shade : main));
                    break;
                case Sky.Sails:
                    // Clouds here have learned from the ships.
                    c.DrawPath(Shape.Blob($"{x - w} {y}!, {x - w * 0.2f} {y - w * 0.72f}!, {x + w * 0.06f} {y - w * 0.3f}, {x + w * 0.1f} {y}!"), Ink.Fill(main));
                    c.DrawPath(Shape.Blob($"{x + w * 0.16f} {y}!, {x + w * 0.14f} {y - w * 0.5f}!, {x + w * 0.5f} {y - w * 0.26f}, {x + w * 0.8f} {y}!"), Ink.Fill(light));
                    // Reaches from 1.05 w left of x to 0.95 w right of it, and so lies under both
                    // sails.
                    c.DrawPath(Shape.Box(x - w * 1.05f, y + w * 0.03f, w * 2, w * 0.1f, w * 0.05f), Ink.Fill(shade));
                    break;
                case Sky.Steam:
                    // Going up, the puffs shrink from 0.72 w to 0.33 w in width, and the fade
                    // factor falls from 1 to 0.52.
                    for (int i = 0; i < 4; i++)
                        Puff.Draw(c, x + MathF.Sin(i * 1.4f) * w * 0.3f, y - i * w * 0.42f, w * (0.72f - i * 0.13f), w * (0.36f - i * 0.05f), 4, seed + i,
                            main.Fade(alpha * (1 - i * 0.16f)), shade.Fade(alpha * (1 - i * 0.16f)), light.Fade(alpha * (1 - i * 0.16f)));
                    break;
                case Sky.Cogs:
                    Puff.Draw(c, x, y, w * 0.9f, w * 0.36f, 5, seed, main, shade, light);
                    // True for 15, 27 and 39, so the third, sixth and ninth cloud carry a cog. Its
                    // hub is cut out and lets the sky through.
                    if (seed % 3 == 0)
                        c.DrawPath(Shape.Cog(x + w * 0.5f, y - w * 0.6f, 10, w * 0.34f, w * 0.26f)
                            .Less(Shape.Oval(x + w * 0.5f, y - w * 0.6f, w * 0.12f, w * 0.12f)), Ink.Fill(shade));
                    break;
                case Sky.Pages:
                    wash.At(x, y, () =>
                    {
                        // Three sheets side by side, turned by 217, 267 and 317 degrees at seed 7.
                        // They take the theme's colors directly, so the alpha of the place has no
                        // effect on them.
                        for (int i = 0; i < 3; i++)
                            wash.At(i * w * 0.6f - w * 0.6f, MathF.Sin(i * 2 + seed) * w * 0.3f,
                                () => wash.Add(Shape.Blob("-34 -22!, 8 -30, 38 -18!, 32 22!, -6 14, -38 26!"), t.Cloud, 7)
                                .Line(Shape.Curve("-20 -8, 20 -12"), t.CloudShade, 4)
                                .Line(Shape.Curve("-22 6, 16 0"), t.CloudShade, 4), 0.9f, seed * 31 + i * 50);
                    });
                    break;
                case Sky.Balloons:
                    Puff.Draw(c, x, y, w, w * 0.46f, 6, seed, main, shade, light);
                    if (seed % 2 == 1)
                        wash.Line(Shape.Curve($"{x + w * 0.4f} {y - 30}, {x + w * 0.5f} {y - w * 0.8f}"), "#FFFFFF", 4)
                            .At(0, 0, () => LandmarkParts.Balloon(wash, x + w * 0.5f, y - w * 0.95f, seed % 3 == 0 ? "#FF7466" : "#FFCB3D"));
                    break;
                case Sky.Cave:
                    // Hangs from y = 200 down to half of w below the place: y = 500 and w = 120
                    // put the tip at 560.
                    c.DrawPath(Shape.Blob($"{x - w * 0.7f} 200!, {x - w * 0.36f} {y - w * 0.5f}, {x} {y + w * 0.5f}!, {x + w * 0.3f} {y - w * 0.6f}, {x + w * 0.7f} 200!"),
                        Ink.Fill(Hex(t.CloudShade).Mix(Hex(t.SkyTop), 0.3f)));
                    if (seed % 2 == 0) wash.Glow(x, y + w * 0.5f, 70, "#B58CFF", 0.5f);
                    break;
                case Sky.Smoke:
                    // Unlike steam, smoke widens as it rises, from 0.45 w to 0.85 w, and drifts to
                    // the right.
                    for (int i = 0; i < 3; i++)
                        Puff.Draw(c, x + i * w * 0.55f, y - i * w * 0.24f, w * (0.45f + i * 0.2f), w * (0.24f + i * 0.1f), 5, seed + i, main, shade, light);
                    break;
                default: Puff.Draw(c, x, y, w, w * 0.46f, 5, seed, main, shade, light); break;
            }
        }
    }
}
