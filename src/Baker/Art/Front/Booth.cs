/*
 * Paints the puppet theatre and the things shown on its stage. Front builds the fixed frame from
 * the outside parts inwards, with Valance, Skirt and Pillar as its helpers, and relies on later
 * pieces hiding the raw edges of earlier ones. Drape, Bubble, Tally, Waves and Shark are separate
 * pictures with origins of their own. Bubble leaves its content to the caller, whose drawing is
 * centred in the bubble.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;

namespace Baker.Art.Front;

/// <summary>The puppet theatre, in pixels of the canvas around the middle of its opening, which is 860 by 760.</summary>
static class Booth
{
    static readonly Tone Velvet = "#D8405A", Brass = "#F2B64A", Wood = "#3FA7A3", Cream = "#FFF7E6", Plum = "#7A63B8";

    /// <summary>
    /// The order matters: cloth first, then the pillars over its sides, then gable, beam and sill
    /// over the ends of both.
    /// </summary>
    public static void Front(Ink ink)
    {
        Valance(ink);
        Skirt(ink);
        // The shafts are 72 wide, so at 462 their inner edges lie at 426, just inside the
        // opening's half width of 430. Both are drawn alike, not mirrored, so the shadow stays on
        // the left.
        foreach (int side in (int[])[-1, 1]) ink.At(side * 462, 0, () => Pillar(ink));
        // Painted before the gable, which hides the cog's lower part. The star's lowest reach,
        // about -642, stays just above the gable's peak at -640.
        ink.Solid(Shape.Cog(0, -668, 10, 74, 58), Brass, 10, 4).Solid(Shape.Star(0, -676, 5, 34, 16), Cream, 0, 0, outline: false);
        // One string serves the board and its rope trim, so the two cannot drift apart. The beam
        // from -436 to -376 covers their lower ends.
        const string Gable = "-500 -420!, -490 -490, -400 -530, -290 -548, -170 -612, 0 -640, 170 -612, 290 -548, 400 -530, 490 -490, 500 -420!";
        ink.Solid(Shape.Blob(Gable), Wood, 18, 7).Rope(Shape.Curve(Gable), Brass, 20).Solid(Shape.Box(-520, -436, 1040, 60, 24), Brass, 14, 6);
        // Thirteen bulbs, from -480 to 480 in steps of 80, along the middle of the beam.
        for (int x = -480; x <= 480; x += 80) ink.Solid(Shape.Oval(x, -408, 12, 12), Cream, 0, 0, 3, outline: false).Glow(x, -408, 34, Cream.Base, 0.6f);
        // The sill spans 366 to 428 and so hides the feet of the pillars at 390 and the skirt's
        // upper edge at 400.
        ink.Solid(Shape.Box(-524, 366, 1048, 62, 24), Brass, 14, 6);
    }

    /// <summary>The left half, 450 by 780 from its upper left corner.</summary>
    public static void Drape(Ink ink)
    {
        for (int fold = 0; fold < 6; fold++)
        {
            // Folds are 74 apart but 78 wide, so neighbours overlap by 4 and no gap opens. The
            // last one starts at 366 and ends at 444.
            float x = fold * 74;
            // The cloth runs from -40 to 820, past both ends of the 780, so that its rounded
            // corners stay out of the picture. The highlight's centre alternates between 330 and
            // 420 to keep the folds from looking stamped.
            ink.Solid(Shape.Box(x - 4, -40, 78, 860, 36), Velvet, 0, 0, 3)
                .Mark(Shape.Blob($"{x} 0!, {x + 16} 0!, {x + 26} 420, {x + 18} 780!, {x} 780!"), Velvet.Shade)
                .Mark(Shape.Oval(x + 52, 330 + fold % 2 * 90, 6, 250), Velvet.Light.Fade(0.55f));
        }
        ink.Solid(Shape.Box(-4, 690, 448, 22, 4), Brass, 6, 3, outline: false);
    }

    /// <summary>What a puppet says, in a bubble whose tail ends on 0, 0.</summary>
    public static void Bubble(Ink ink, Action<Ink> sign) =>
        ink.Solid(Shape.Oval(22, -84, 66, 56).Plus(Shape.Blob("-10 -44!, 0 0!, 34 -36!")), "#FFFFFF", 6, 0, 0).At(22, -84, () => sign(ink));

    public static void Tally(Ink ink, int count)
    {
        // Centres the strokes on 0 whatever their number: three stand at -26, 0 and 26, two at -13
        // and 13. The float division is what gives even counts their half step. A count of zero or
        // less draws nothing.
        for (int i = 0; i < count; i++) ink.Line(Shape.Curve("2 -24!, -2 24!").Moved((i - (count - 1) / 2f) * 26, 0), Plum.Shade, 13);
    }

    /// <summary>A row of cardboard waves, 1200 wide.</summary>
    public static void Waves(Ink ink) => ink.Solid(
        Enumerable.Range(-5, 11).Aggregate(Shape.Box(-600, -70, 1200, 200, 0), (sea, i) => sea.Less(Shape.Oval(i * 120, -84, 63, 54))), "#37A8F5", 0, 12);

    /// <summary>Mostly mouth, and not amused: it has a plaster on its fin.</summary>
    public static void Shark(Ink ink)
    {
        Tone skin = "#5B83A8";
        // Both outlines are used several times below, as shapes and as bounds for what lies inside
        // them.
        SKPath body = Shape.Blob("196 -30!, 130 -104, 10 -122, -100 -70, -170 0!, -100 84, 20 132, 130 100"),
            mouth = Shape.Blob("176 16!, 100 4, 14 22!, 44 80, 124 88!");
        // Tail and back fin come before the body, which covers their roots, while the side fin and
        // the eye come after it.
        ink.Solid(Shape.Blob("-140 0!, -206 -84!, -192 0, -212 70!"), skin).Solid(Shape.Blob("-70 -80!, -62 -150, -80 -200!, -6 -170, 44 -110!"), skin)
            .Solid(Shape.Box(-62, -160, 56, 20, 8).Turned(-24, -34, -150), "#F6D2A8", 3, 0, outline: false).Solid(body, skin, 16, 6)
            .Within(body, () => ink.Mark(Shape.Blob("220 -20!, 90 -16, -40 14, -170 30!, -100 160!, 220 160!"), Hex("#E4EEF6"))
                .Mark(mouth, Hex("#7A2440")).Within(mouth, () =>
            {
                // Five pairs of teeth, at x 34 to 146. The lower row is shifted by 14, half a
                // step, so its points at 54 face the gaps between the upper ones, which end at 40.
                for (int x = 34; x < 170; x += 28)
                    ink.Mark(Shape.Blob("-14 -6!, 14 -6!, 0 40!").Moved(x, 0).Plus(Shape.Blob("-14 100!, 14 100!, 0 54!").Moved(x + 14, 0)), SKColors.White);
            }).Line(mouth, Ink.Outline, 5))
            .Solid(Shape.Blob("-66 50!, -14 64!, -40 112, -84 130!"), skin, 6, 2).Solid(Shape.Oval(84, -52, 22, 22), "#FFFFFF", 0, 0, outline: false)
            .Mark(Shape.Oval(91, -48, 9, 11), Ink.Outline).Line(Shape.Curve("56 -84!, 114 -60!"), Ink.Outline, 10);
        foreach (int x in (int[])[-56, -36, -16]) ink.Line(Shape.Curve($"{x} -50, {x - 7} -28, {x} -6"), skin.Shade, 5);
    }

    static void Valance(Ink ink)
    {
        // From the outside in, so that the middle swag lies on top and the overlaps are
        // symmetrical. The brass oval reaches -300 and the velvet one -316, which leaves a hem of
        // 16 at the bottom.
        foreach (int x in (int[])[-344, 344, -172, 172, 0])
            ink.Solid(Shape.Oval(x, -384, 104, 84), Brass, 6, 0).Solid(Shape.Oval(x, -392, 96, 76), Velvet, 14, 0, outline: false)
                .Line(Shape.Curve($"{x - 56} -372, {x} -350, {x + 56} -372"), Velvet.Shade, 5);
    }

    static void Skirt(Ink ink)
    {
        var cloth = Shape.Box(-496, 400, 992, 420, 10);
        ink.Solid(cloth, Cream, 0, 0).Within(cloth, () =>
        {
            // Stripes of 92 every 180: the first starts at the left edge, -496, and the sixth ends
            // exactly at the right one, 496. Changing a number breaks that symmetry.
            for (int x = -496; x < 496; x += 180) ink.Mark(Shape.Box(x, 400, 92, 420, 0), Velvet.Base);
            // The shadow cast by the sill, over stripes and ground alike.
            ink.Mark(Shape.Box(-500, 400, 1000, 110, 0), Ink.Outline.Fade(0.22f));
        });
        // Eight discs of radius 62 at a distance of 124 just touch and fill the width from -496 to
        // 496. The sill later hides their upper halves and leaves scallops.
        for (int x = -434; x <= 434; x += 124) ink.Solid(Shape.Oval(x, 424, 62, 62), Wood, 10, 0, outline: false).Mark(Shape.Oval(x, 456, 9, 9), Brass.Base);
    }

    static void Pillar(Ink ink)
    {
        var shaft = Shape.Box(-36, -400, 72, 790, 8);
        ink.Solid(shaft, Cream, 0, 0).Within(shaft, () =>
        {
            // Begins above the shaft's top at -400, because a slanted stripe leaves a bare corner
            // where it starts. The bounds cut off what sticks out.
            for (int y = -420; y < 420; y += 96) ink.Mark(Shape.Blob($"-40 {y + 44}!, 40 {y}!, 40 {y + 46}!, -40 {y + 90}!"), Wood.Base);
            ink.Mark(Shape.Box(-36, -400, 20, 790, 0), Ink.Outline.Fade(0.18f)).Mark(Shape.Box(14, -400, 8, 790, 0), SKColors.White.Fade(0.4f));
        }).Line(shaft, Ink.Outline, 5);
        // The bands go on last, over the outline that was drawn again after the stripes.
        foreach (int y in (int[])[-384, 326]) ink.Solid(Shape.Box(-50, y, 100, 48, 16), Brass, 10, 5);
    }
}
