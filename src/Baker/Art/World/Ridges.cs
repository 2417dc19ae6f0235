/*
 * Paints the skyline of one map through the Wash it is given, with one of eleven outlines chosen
 * by the theme's Ridge. Positions are map pixels with y growing downward, so Horizon - h lies h
 * pixels above the horizon. Scenery.Far calls Draw first and then lays the landmark and a swell of
 * ground over it, so shapes can run on below Horizon without showing their feet. Within a case,
 * later calls cover earlier ones. Places come from fixed lists or from remainders of a counter, so
 * they repeat on each run.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.World.Stage;

namespace Baker.Art.World;

/// <summary>The skyline behind everything, in the palest tones of the country.</summary>
public static class Ridges
{
    public static void Draw(Wash w)
    {
        string rock = w.Theme.Mountain, far = w.Theme.Far;
        switch (w.Theme.Ridge)
        {
            case Ridge.Sea:
                w.Add(Shape.Box(-50, Horizon - 150, 2500, 260, 0), "#3FB4DC", 0);
                // Remainders scatter the 26 glints without a random generator. For i = 12, x is
                // 2532 % 2400 = 132, y is 990 + 444 % 110 = 994 and the width is 120 + 348 % 90 =
                // 198.
                for (int i = 0; i < 26; i++) w.Add(Shape.Box(i * 211 % 2400, Horizon - 140 + i * 37 % 110, 120 + i * 29 % 90, 6, 3), "#BFEAF6", 0);
                foreach (var (x, s) in ((float, float)[])[(1120, 1), (1650, 0.8f), (2080, 1.1f), (160, 0.7f)])
                    w.At(x, Horizon - 140, () => w.Add(Shape.Blob("-60 0!, 60 0!, 40 22, -40 22"), "#E8705A", 5)
                        .Add(Shape.Blob("-4 -8!, -4 -110!, -60 -12!"), "#FFFFFF", 8).Add(Shape.Blob("6 -8!, 6 -120!, 64 -10!"), "#FFF1D8", 8), s);
                break;
            case Ridge.Mesas:
                // wd is half the width of the foot and h the height. The band below the top is
                // 0.64 of wd to each side, a little less than the rock at that height, so it stays
                // inside the outline.
                foreach (var (x, wd, h) in ((float, float, float)[])[(150, 220, 250), (1080, 260, 190), (1560, 190, 300), (2020, 300, 230)])
                    w.Add(Shape.Blob($"{x - wd} {Horizon}!, {x - wd * 0.7f} {Horizon - h * 0.7f}, {x - wd * 0.6f} {Horizon - h}!, {x + wd * 0.6f} {Horizon - h}!, {x + wd * 0.72f} {Horizon - h * 0.6f}, {x + wd} {Horizon}!"),
                        rock, 20)
                        .Add(Shape.Box(x - wd * 0.64f, Horizon - h * 0.74f, wd * 1.28f, 16, 5), far, 0);
                break;
            case Ridge.Trunks:
                for (int i = 0; i < 17; i++)
                {
                    // Products and sums mix here: x is i * 152 plus a shift of 0 to 59, and b,
                    // half the trunk's width at the top, is 26 to 59.
                    float x = i * 152 + i * 53 % 60, b = 26 + i * 31 % 34;
                    // Keeps the view open around the landmark at x 740. This drops i = 3, 4 and 5
                    // (x 495, 640 and 785); the other trunks stay put because x depends on i
                    // alone.
                    if (x is > 420 and < 900) continue;
                    w.Add(Shape.Blob($"{x - b * 1.6f} {Horizon + 30}!, {x - b * 0.7f} {Horizon - 200}, {x - b} 200!, {x + b} 200!, {x + b * 0.7f} {Horizon - 200}, {x + b * 1.7f} {Horizon + 30}!"),
                        i % 2 == 0 ? rock : far, 14);
                }
                // Shafts of light slant 240 pixels to the left on their way down and widen: with
                // wd 60 the top is 120 wide and the foot 180. They come after the trunks so that
                // they shine across them.
                foreach (var (x, wd) in ((float, float)[])[(560, 60), (1180, 90), (1480, 70)])
                    w.Canvas.DrawPath(Shape.Blob($"{x} 200!, {x + wd * 2} 200!, {x - 120 + wd} {Horizon}!, {x - 240} {Horizon}!"),
                        Ink.Fill(Hex("#FFF6C0").Fade(0.3f)));
                break;
            case Ridge.Works:
                // The centre lies only 0.35 r above the horizon, so the lower part of the wheel
                // sinks into the land. The hub is painted in the middle sky colour, not cut out.
                foreach (var (x, r) in ((float, float)[])[(120, 170), (1130, 150), (1440, 210), (1820, 150), (2180, 230)])
                    w.Add(Shape.Cog(x, Horizon - r * 0.35f, 14, r, r * 0.84f), r > 160 ? rock : far, 16)
                        .Add(Shape.Oval(x, Horizon - r * 0.35f, r * 0.34f, r * 0.34f), w.Theme.SkyMid, 0);
                foreach (var (x, h) in ((float, float)[])[(1000, 220), (1640, 280), (2020, 240)])
                    w.Add(Shape.Blob($"{x - 44} {Horizon}!, {x - 40} {Horizon - h}!, {x} {Horizon - h - 80}!, {x + 40} {Horizon - h}!, {x + 44} {Horizon}!"), far, 14)
                        .Add(Shape.Oval(x, Horizon - h + 36, 24, 24), "#FFF9EA", 0);
                break;
            case Ridge.Dunes:
                // The list runs from back to front: the lowest dune, at 1650, comes last and
                // overlaps its neighbours at 2050 and 1250.
                foreach (var (x, wd, h) in ((float, float, float)[])[(2050, 620, 190), (1250, 560, 150), (150, 520, 170), (1650, 500, 110)])
                {
                    w.Add(Shape.Blob($"{x - wd} {Horizon + 20}!, {x - wd * 0.4f} {Horizon - h * 0.6f}, {x} {Horizon - h}!, {x + wd * 0.5f} {Horizon - h * 0.4f}, {x + wd} {Horizon + 20}!"),
                        far, 0);
                    // The shaded left flank reuses the crest, the left foot and the flank point of
                    // the dune above. Change these points in both shapes, or the shade will leave
                    // the outline.
                    w.Add(Shape.Blob($"{x} {Horizon - h}!, {x - wd * 0.1f} {Horizon - h * 0.5f}, {x + wd * 0.16f} {Horizon + 20}!, {x - wd} {Horizon + 20}!, {x - wd * 0.4f} {Horizon - h * 0.6f}"),
                        rock, 0);
                }
                break;
            case Ridge.Shelves:
                foreach (var (x, wd, h) in ((float, float, float)[])[(170, 360, 640), (1240, 420, 560), (1700, 400, 690), (2200, 420, 620)])
                {
                    w.Add(Shape.Box(x - wd / 2, Horizon - h, wd, h + 30, 10), rock, 16);
                    // Each pass is one row of books. With h 640 the rows start at y 516 and end at
                    // 996, six in all, because 1092 is no longer above Horizon - 40.
                    for (float y = Horizon - h + 26; y < Horizon - 40; y += 96)
                        for (float b = x - wd / 2 + 18; b < x + wd / 2 - 34; b += 24 + (b + y) % 13)
                        {
                            // Height, colour and the step to the next book hang on its place, so
                            // the rows look uneven but repeat. At b 8 and y 516 the height is 58 +
                            // 572 % 22 = 58 and the next book starts 24 + 524 % 13 = 28 further
                            // on. The box starts at y + 82 - tall, so a row shares one base line.
                            float tall = 58 + (b * 7 + y) % 22;
                            w.Add(Shape.Box(b, y + 82 - tall, 20, tall, 3), new[]
                            { "#8A5A7E", "#5E6AA8", "#A88A5A", "#6A4F96" }[(int)MathF.Abs(b + y * 3) % 4], 0);
                        }
                }
                break;
            case Ridge.Islands:
                foreach (var (x, y, s) in ((float, float, float)[])[(150, 880, 1.2f), (1080, 960, 0.9f), (1560, 800, 1.1f), (2060, 940, 1.4f)])
                    w.At(x, y, () =>
                    {
                        w.Add(Shape.Blob("-150 0, 0 -26, 150 0, 70 70, 10 130!, -70 66"), rock, 18)
                            .Add(Shape.Blob("-156 0, -60 -40, 70 -38, 158 0, 60 24, -60 26"), w.Theme.Tree, 9);
                        // Runs inside At, so the growth shares the island's origin and scale. The
                        // island's x gives each one its own repeatable number.
                        Growths.Low(w, (int)x);
                    }, s);
                // Puff draws on the bare canvas with finished colours, so the haze has to be put
                // in here through w.Air. The banks come after the islands and lie in front of
                // them.
                Puff.Draw(w.Canvas, 1900, Horizon - 20, 520, 130, 9, 5, w.Air(Hex("#FFFFFF")), w.Air(Hex(w.Theme.CloudShade)), SKColors.White);
                Puff.Draw(w.Canvas, 300, Horizon - 10, 560, 120, 9, 8, w.Air(Hex("#FFFFFF")), w.Air(Hex(w.Theme.CloudShade)), SKColors.White);
                break;
            case Ridge.Cave:
                foreach (var (x, b) in ((float, float)[])[(90, 120), (1130, 70), (1500, 110), (1880, 80), (2260, 140)])
                    w.Add(Shape.Blob($"{x - b * 1.7f} {Horizon + 20}!, {x - b * 0.6f} {Horizon - 190}, {x - b * 0.5f} {Horizon - 360}, {x - b * 1.5f} 200!, {x + b * 1.5f} 200!, {x + b * 0.5f} {Horizon - 370}, {x + b * 0.7f} {Horizon - 180}, {x + b * 1.8f} {Horizon + 20}!"),
                        rock, 20);
                // The glow goes first so that the crystal stays sharp on top of it.
                foreach (var (x, y) in ((float, float)[])[(1290, 900), (1680, 1010), (2070, 860), (300, 990)])
                    w.Glow(x, y, 110, "#FFCB3D", 0.35f)
                        .Add(Shape.Blob($"{x - 20} {y + 8}!, {x - 6} {y - 26}!, {x + 24} {y - 12}!, {x + 18} {y + 18}!"), "#FFCB3D", 5);
                break;
            case Ridge.Chimneys:
                for (int i = 0; i < 14; i++)
                {
                    float x = i * 180 + 30, h = 150 + i * 97 % 190;
                    // Leaves out i = 3 and 4 (x 570 and 750) to keep the landmark's place clear.
                    if (x is > 430 and < 900) continue;
                    w.Add(Shape.Box(x, Horizon - h, 62, h + 20, 5), i % 2 == 0 ? rock : far, 12).Add(Shape.Box(x - 8, Horizon - h - 16, 78, 22, 5), rock, 4)
                        .Add(Shape.Blob($"{x - 80} {Horizon + 10}!, {x - 74} {Horizon - 86}!, {x - 10} {Horizon - 130}!, {x} {Horizon + 10}!"), far, 10)
                        .Add(Shape.Box(x - 56, Horizon - 64, 20, 24, 4), "#FFC86B", 0);
                }
                break;
            case Ridge.Stands:
                for (int row = 0; row < 4; row++)
                {
                    float y = Horizon - 260 + row * 62;
                    // Each row fills everything down to y 1240, so the rows must go from back to
                    // front. The next one starts 62 pixels lower and leaves the heads of this one
                    // in sight.
                    w.Add(Shape.Blob($"-40 {y + 34}, 600 {y}, 1200 {y - 8}, 1800 {y}, 2440 {y + 34}!, 2440 1240!, -40 1240!"), row % 2 == 0 ? far : rock, 0);
                    for (int i = 0; i < 42; i++)
                    {
                        // Each row moves 23 pixels to the right so that heads don't line up. Their
                        // y grows with the distance from x 1200, about 26 pixels at x 20, to
                        // follow the bend of the stand. The colour index moves on by 7 % 5 = 2 per
                        // head, so neighbours differ.
                        float x = 20 + i * 58 + row * 23;
                        w.Add(Shape.Oval(x, y - 4 + MathF.Abs(x - 1200) * 0.022f, 19, 21),
                            new[] { "#F2B8A0", "#E0A0C0", "#FFE0A8", "#B8C8F0", "#C0E0B0" }[(i * 7 + row * 3) % 5], 5);
                    }
                }
                break;
            // Ridge.Peaks lands here, as do themes that set no Ridge, since Peaks is the enum's
            // zero value.
            default:
                foreach (var (x, wd, h) in ((float, float, float)[])[(90, 330, 250), (1190, 280, 180), (2080, 400, 320), (1640, 330, 220), (2420, 300, 210)])
                {
                    using var body = Shape.Blob($"{x - wd} {Horizon}!, {x - wd * 0.5f} {Horizon - h * 0.42f}, {x - wd * 0.16f} {Horizon - h * 0.9f}, {x} {Horizon - h}, {x + wd * 0.2f} {Horizon - h * 0.84f}, {x + wd * 0.55f} {Horizon - h * 0.36f}, {x + wd} {Horizon}!");
                    w.Add(body, rock, 0);
                    // The shade and the snow are drawn larger than the mountain and cut to its
                    // body. Restore must follow for each mountain, or the clip would also cut the
                    // next one.
                    w.Canvas.Save(); w.Canvas.ClipPath(body, antialias: true);
                    w.Canvas.DrawPath(Shape.Blob($"{x} {Horizon - h * 1.05f}!, {x - wd * 0.08f} {Horizon - h * 0.5f}, {x + wd * 0.05f} {Horizon}!, {x - wd} {Horizon}!, {x - wd * 0.6f} {Horizon - h}!"),
                        Ink.Fill(Hex(rock).Fade(0.4f)));
                    // The snow's lower edge zigzags between 0.46 and 0.66 of the height. Under
                    // stars it is nearly see-through, so that it doesn't glow at night.
                    w.Canvas.DrawPath(Shape.Blob($"{x - wd * 0.5f} {Horizon - h * 1.1f}!, {x + wd * 0.6f} {Horizon - h * 1.1f}!, {x + wd * 0.5f} {Horizon - h * 0.6f}!, {x + wd * 0.2f} {Horizon - h * 0.5f}, {x + wd * 0.12f} {Horizon - h * 0.66f}!, {x} {Horizon - h * 0.46f}, {x - wd * 0.12f} {Horizon - h * 0.64f}!, {x - wd * 0.3f} {Horizon - h * 0.5f}"),
                        Ink.Fill(SKColors.White.Fade(w.Theme.Stars ? 0.25f : 0.85f)));
                    w.Canvas.Restore();
                }
                w.Add(Shape.Blob($"-60 {Horizon - 60}, 400 {Horizon - 130}, 900 {Horizon - 70}, 1500 {Horizon - 120}, 2460 {Horizon - 60}!, 2460 1260!, -60 1260!"),
                    far, 0);
                break;
        }
    }
}
