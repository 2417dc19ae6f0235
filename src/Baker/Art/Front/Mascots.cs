/*
 * Shows the gold machine as a still picture in two moods, Sorry and Herald. Both choose pieces of
 * GoldMachine by name through Parts and add their own props: what goes behind the machine is
 * painted before that call, what goes in front after it. SadEye supplies the eyes for Sorry, which
 * leaves out the machine's own eyes and mouth.
 */
using Baker.Art.Core;
using Baker.Art.World;
using SkiaSharp;
using static Baker.Art.Core.Colors;

namespace Baker.Art.Front;

/// <summary>The machine in one piece, as the bearer of bad and of other news. Feet on 0, 0.</summary>
static class Mascots
{
    static readonly Tone Dark = "#4B3D6E", Brass = "#F2B64A", Lid = "#3FA7A3", Paper = "#FFF7EA";

    /// <summary>Its plug has come out.</summary>
    public static void Sorry(Ink ink)
    {
        // The cable is painted before the machine so that it comes out from behind. Its end at x
        // 276 and the roots of the prongs at 306 are covered by the plug, which spans 270 to 316.
        ink.Rope(Shape.Curve("100 -50, 170 -10, 226 -12, 240 -52, 206 -56, 214 -10, 276 -8"), Dark, 13)
            .Solid(Shape.Box(306, -26, 36, 9, 4), Brass, 2, 1).Solid(Shape.Box(306, -6, 36, 9, 4), Brass, 2, 1)
            .Solid(Shape.Box(270, -35, 46, 47, 13), "#FF7466", 7, 3);
        Parts(ink, "leg-left", "leg-right", "funnel", "cog", "dome", "coins-top", "shine", "pot", "slot", "tube");
        // The lamp is missing from the names above; this grey one, tilted by 32, stands in for it.
        ink.At(6, -346, () => ink.Solid(Shape.Box(-12, -26, 24, 26, 6), Brass, 5, 3).Solid(Shape.Oval(0, -46, 25, 27), "#CFC6D6", 8, 4), 32);
        // The left eye is flipped, so both lids hang towards the outside.
        foreach (int side in (int[])[-1, 1]) ink.At(side * 50, -152, () => SadEye(ink), flip: side < 0);
        // The ends lie at -78 and the middle at -92, higher up, which turns the mouth down.
        ink.Line(Shape.Curve("-30 -78, -14 -90, 0 -92, 14 -90, 30 -78"), Ink.Outline, 9)
            .Solid(Shape.Blob("84 -130!, 96 -106, 86 -92, 73 -104"), "#A2E4FF", 4, 2, 2.5f, outline: false);
    }

    /// <summary>It has a letter in its funnel.</summary>
    public static void Herald(Ink ink)
    {
        // Painted before the parts so that the funnel hides the letter's lower end.
        ink.At(-178, -312, () => ink.Solid(Shape.Box(-62, -44, 124, 88, 10), Paper, 6, 0).Line(Shape.Curve("-56 -38!, 0 8!, 56 -38!"), Paper.Line, 4)
            .Solid(Shape.Oval(0, 8, 14, 14), "#FF5D4F", 4, 2), -18);
        Parts(ink, "leg-left", "leg-right", "funnel", "cog", "dome", "coins", "shine", "pot", "eyes-open", "pupils", "mouth", "smile", "slot", "lamp", "tube");
    }

    static void SadEye(Ink ink)
    {
        // The white also bounds pupil and lid, so the lid may be drawn wider than the eye.
        var white = Shape.Oval(0, 0, 28, 27);
        ink.Solid(Shape.Oval(0, 0, 38, 37), Brass, 8, 4).Solid(white, Paper, 5, 0).Within(white, () => ink
            .Mark(Shape.Oval(-4, 6, 18, 20), Ink.Outline).Mark(Shape.Oval(-10, 3, 6, 7), SKColors.White).Mark(Shape.Oval(3, 15, 3.5f, 3.5f), SKColors.White)
            .Solid(Shape.Blob("-34 -26!, 34 0!, 34 -40!, -34 -40!"), Lid, 0, 0, 5, outline: false));
    }

    static void Parts(Ink ink, params string[] names)
    {
        // Parts are painted in the order of GoldMachine.Parts, not of the arguments, so the layers
        // stay right however the names are listed. A name that matches nothing is passed over
        // silently: a typo shows as a missing piece, not as an error.
        foreach (var part in GoldMachine.Parts.Where(part => names.Contains(part.Name))) ink.At(part.X, part.Y, () => part.Draw(ink));
        // The game colors the mercury; here it has to be painted.
        ink.Mark(Shape.Oval(-147, -76, 13, 13), Hex("#FF5D4F"));
    }
}
