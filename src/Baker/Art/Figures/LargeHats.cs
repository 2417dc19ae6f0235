/*
 * Paints the bulkier hats, and the bee that circles the beehive, straight onto an Ink in head
 * coordinates, where up is negative y. OddHats.Odd picks the hat and passes its tones; nothing is
 * kept between calls. Each method works from back to front, so the order of the calls decides
 * which shape hides the seams of another. Hats that surround the face have an opening cut out with
 * Less, so the face stays visible through them.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Figures.HatParts;

namespace Baker.Art.Figures;

/// <summary>Hats that need more than a line: wool, fluff, owls, diving bells.</summary>
public static class LargeHats
{
    public static void Wool(Ink ink, Tone wool)
    {
        ink.Solid(Cluster(4, -12, 94, 90, 34, 12).Less(Shape.Blob(Hole)), wool, 15, 0);
        // Each curl is a small arch around its point: (0, -96) gives a stroke from (-11, -92) over
        // (0, -103) to (11, -91).
        foreach (var (x, y) in ((int, int)[])[(-60, -70), (0, -96), (62, -76), (-86, -20), (-78, 40)])
            ink.Line(Shape.Curve($"{x - 11} {y + 4}, {x} {y - 7}, {x + 11} {y + 5}"), wool.Shade, 4.5f);
        // One drawing serves both sides: the left copy is flipped, and the + 4 centres the pair on
        // x = 4, like the wool itself.
        foreach (int s in (int[])[-1, 1])
            ink.At(s * 96 + 4, 4, () => ink.Solid(Shape.Blob("-26 -50, 20 -58, 52 -20, 44 30, 8 50, -22 34!, 4 28, 16 10, 8 -10, -14 -12"), "#D9B98A", 9, 4)
                .Line(Shape.Curve("4 -54, 0 -16"), Tone.Of("#D9B98A").Shade, 4).Line(Shape.Curve("44 -32, 14 -8"), Tone.Of("#D9B98A").Shade, 4)
                .Line(Shape.Curve("46 20, 16 8"), Tone.Of("#D9B98A").Shade, 4), flip: s < 0);
    }

    public static void Dandelion(Ink ink, Tone seed)
    {
        // The opening is kept in a variable because it is used twice, to cut the fluff and to draw
        // the rim at the end.
        using var hole = Shape.Blob("-50 10, -42 -28, -8 -46, 38 -44, 70 -22, 78 12, 64 48, 10 68, -34 50");
        ink.Solid(Rounded(Shape.Star(4, -18, 44, 134, 126)).Less(hole), "#FFFFFF", 16, 0);
        // Every seed is a small parachute.
        foreach (var (ring, count) in ((float, int)[])[(116, 20), (90, 16)])
            for (int i = 0; i < count; i++)
            {
                // The remainder staggers the rings: 116 % 3 is 2, so the outer ring starts half a
                // step round, at 9 of its 18 degrees, while 90 % 3 is 0 and the inner ring starts
                // at 0.
                float a = (i + ring % 3 * 0.25f) * 360f / count;
                // The seed is drawn pointing straight up from the centre, and At turns it by a
                // into its place on the ring.
                ink.At(4, -18, () => ink.Line(Shape.Curve($"0 {-ring + 24}!, 0 {-ring + 6}!"), seed.Shade, 2.6f)
                    .Line(Shape.Curve($"-9 {-ring - 4}!, 0 {-ring + 6}!, 9 {-ring - 4}!"), seed.Light.Mix(seed.Base, 0.4f), 3)
                    .Line(Shape.Curve($"0 {-ring - 8}!, 0 {-ring + 6}!"), seed.Light.Mix(seed.Base, 0.4f), 3), a);
            }
        ink.Line(hole, seed.Light, 7);
    }

    public static void OwlHood(Ink ink, Tone cloth, Tone trim)
    {
        using var hood = Shape.Blob("-112 20, -106 -60, -112 -150!, -56 -128, 0 -132, 60 -128, 118 -150!, 108 -60, 108 20, 70 84, 0 94, -70 84")
            .Less(Shape.Blob("-52 20, -40 -16, 14 -26, 66 -16, 80 18, 66 56, 12 78, -38 60"));
        ink.Solid(hood, cloth, 14, 4);
        // Up is negative, so the curve from -78 down to -60 and back sags: the eyes are closed
        // lids, with two lashes each.
        foreach (float x in (float[])[-40, 46])
            ink.Solid(Shape.Oval(x, -76, 43, 41), trim, 7, 0).Line(Shape.Curve($"{x - 24} -78, {x} -60, {x + 24} -78"), Ink.Outline, 7)
                .Line(Shape.Curve($"{x - 14} -66, {x - 18} -56"), Ink.Outline, 4).Line(Shape.Curve($"{x + 14} -66, {x + 18} -56"), Ink.Outline, 4);
        ink.Solid(Shape.Blob("-14 -66, 4 -76, 22 -66, 4 -30!"), "#F2A13C", 5, 3);
        foreach (var (x, y) in ((int, int)[])[(-88, 0), (-84, 34), (-66, 66), (92, 2), (90, 36)])
            ink.Line(Shape.Curve($"{x - 8} {y}, {x} {y + 8}, {x + 8} {y}"), cloth.Shade, 4);
    }

    public static void DivingBell(Ink ink, Tone brass)
    {
        using var bell = Shape.Oval(4, -16, 118, 112).Less(Shape.Oval(16, 2, 70, 66));
        // The pipe goes first so that the bell covers its foot. The window ring comes after the
        // bell and reaches 4 units inside the cut opening, which hides the cut edge.
        ink.Solid(Shape.Box(-14, -164, 40, 44, 9), brass, 7, 4).Solid(Shape.Box(-26, -170, 64, 17, 8), brass.Shade, 4, 3).Solid(bell, brass, 19, 7)
           .Solid(Shape.Oval(16, 2, 82, 78).Less(Shape.Oval(16, 2, 66, 62)), brass.Shade, 6, 4);
        // Ten steps of 0.628 radians make a full circle, and radii 74 and 70 lie midway between
        // the ring's inner and outer edges.
        for (int i = 0; i < 10; i++) ink.Mark(Shape.Oval(16 + MathF.Cos(i * 0.628f) * 74, 2 + MathF.Sin(i * 0.628f) * 70, 5.5f, 5.5f), brass.Light);
        ink.Solid(Shape.Oval(-88, -12, 17, 27), "#2F5E9E", 6, 3).Solid(Shape.Blob("-84 66, 0 84, 90 66, 96 92, 0 108, -90 92"), brass, 7, 4)
           .Mark(Shape.Blob("40 -44, 62 -30, 70 -4, 58 -8, 50 -26, 32 -38"), SKColors.White.Fade(0.55f))
           .Mark(Shape.Oval(52, -96, 9, 18, -52), SKColors.White.Fade(0.7f));
    }

    public static void Lighthouse(Ink ink, Tone red)
    {
        ink.Glow(6, -146, 170, Hex("#FFE98F"), 0.5f).Solid(Shape.Box(-50, -190, 104, 96, 8), "#FFF3A8", 0, 0)
            .Mark(Shape.Oval(2, -142, 27, 31), Hex("#FFC83D")).Mark(Shape.Oval(2, -142, 14, 17), SKColors.White);
        foreach (float x in (float[])[-50, -18, 22, 54]) ink.Line(Shape.Curve($"{x} -190!, {x} -96!"), Ink.Outline, 6);
        // The roof and the gallery are painted after the bars to cover their ends at -190 and -96.
        ink.Solid(Shape.Blob("-72 -184!, -48 -222, 2 -240, 52 -222, 76 -184!, 0 -178"), red, 10, 5).Solid(Shape.Oval(2, -248, 12, 12), "#FFCB3D", 4, 3)
           .Solid(Shape.Blob("-92 -112, 0 -120, 96 -112, 100 -94, 0 -88, -96 -94"), "#4B3D55", 5, 3);
        using var band = Shape.Blob("-84 -94, 0 -88, 88 -94, 96 -40, 0 -56, -92 -38");
        // The stripes run from -100 to -30, past the band on purpose, and Within trims them to its
        // shape. The outline is drawn again afterwards because the stripes paint over it.
        ink.Solid(band, "#FFFDF6", 8, 0)
            .Within(band,
                () => { foreach (float x in (float[])[-74, -14, 46]) ink.Mark(Shape.Blob($"{x} -100!, {x + 28} -100!, {x + 32} -30!, {x} -30!"), red.Base); })
            .Line(band, red.Line, 3.4f);
    }

    public static void Bee(Ink ink)
    {
        ink.Solid(Shape.Oval(-6, -14, 9, 15, -24), "#EAF6FF", 3, 0, 2.5f).Solid(Shape.Oval(8, -15, 9, 15, 20), "#EAF6FF", 3, 0, 2.5f);
        using var body = Shape.Oval(0, 2, 20, 14);
        // The stripes are longer than the body, which spans -12 to 16, so they need Within to end
        // at its edge.
        ink.Solid(body, Gold, 4, 2).Within(body, () => ink.Line(Shape.Curve("-6 -14, -6 18"), Ink.Outline, 6).Line(Shape.Curve("6 -14, 6 18"), Ink.Outline, 6))
            .Mark(Shape.Oval(14, -1, 3, 4), Ink.Outline);
    }
}
