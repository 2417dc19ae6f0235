/*
 * Describes a machine as a table of parts, each with an action that draws it on an Ink around its
 * own pivot. X and Y place the pivot in the machine, with negative y pointing up, so a part at 0,
 * 0 is drawn in the machine's own coordinates. Parts that belong on top of each other share a
 * pivot: eyes and pupils, the two lamps, and the tube with its bulb and mercury. Helper methods
 * hold the shapes that are used more than once or are too long for the table. Nothing is drawn
 * until a caller runs the action of a part.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;

namespace Baker.Art.World;

/// <summary>A part of the machine around its own pivot.</summary>
public sealed record MachinePart(string Name, float X, float Y, Action<Ink> Draw);

/// <summary>The Gildwerk: a stout boiler whose dials are eyes and whose progress bar is a smile. 420 units high, feet on 0, 0.</summary>
public static class GoldMachine
{
    static readonly Tone Body = "#3FA7A3", Brass = "#F2B64A", Dark = "#4B3D6E", Glass = "#CDEFFB", Red = "#FF5D4F", Gold = "#FFC63F", Paper = "#FFF7EA";
    /// <summary>
    /// Both the glass and the clip for the coins come from here, so the gold ends exactly where the
    /// glass does.
    /// </summary>
    static SKPath Dome => Shape.Blob("-92 -222!, -96 -276, -58 -336, 0 -352, 58 -336, 96 -276, 92 -222!");
    /// <summary>
    /// Mouth and smile use the same outline: the dark one is the empty bar, and the golden one
    /// covers it completely when shown in full.
    /// </summary>
    static SKPath Smile => Shape.Blob("-74 -112, -40 -98, 0 -93, 40 -98, 74 -112, 78 -98, 44 -76, 0 -69, -44 -76, -78 -98");

    /// <summary>In drawing order. Of the eyes and of the lamps only one each is shown; bulb and mercury are white, to be tinted.</summary>
    public static readonly MachinePart[] Parts =
    [
        new("leg-left", -70, -40, ink => Leg(ink, -1)), new("leg-right", 70, -40, ink => Leg(ink, 1)),
        new("funnel", -120, -190, ink => ink.Solid(Shape.Limb(0, 0, 13, -46, -36, 13), Dark, 5, 2)
            .Solid(Shape.Blob("-94 -82!, -10 -78!, -28 -32, -50 -18, -70 -36"), Brass, 9, 4).Solid(Shape.Oval(-52, -81, 43, 10), Dark, 0, 0)),
        new("cog", 134, -118, ink => ink.Solid(Shape.Cog(0, 0, 10, 48, 36), Brass, 10, 4).Solid(Shape.Oval(0, 0, 15, 15), Dark, 4, 2)),
        new("dome", 0, 0, ink => ink.Solid(Dome, Glass, 0, 0)),
        new("coins", 0, 0, Coins),
        new("coins-top", 0, -222, ink =>
        {
            // Outer coins come first and the middle one last, 13 units higher than the leftmost,
            // so the row looks like the top of a heap.
            foreach (var (x, y) in ((float, float)[])[(-62, 4), (60, 3), (-34, -5), (34, -4), (0, -9)]) ink.At(x, y, () => Coin(ink), scale: 0.84f);
        }),
        new("shine", 0, 0, ink => ink.Mark(Shape.Blob("52 -326, 80 -276, 78 -240, 64 -242, 62 -282, 40 -318"), SKColors.White.Fade(0.75f))
            .Mark(Shape.Oval(-58, -300, 8, 18, 30), SKColors.White.Fade(0.6f))),
        new("pot", 0, 0, Pot),
        new("plaque", 0, -220, ink => ink.Solid(Shape.Box(-56, -26, 112, 52, 22), Brass, 6, 3).Mark(Shape.Box(-49, -19, 98, 38, 17), Ink.Outline)),
        new("eyes-open", 0, -152, ink => Eyes(ink, _ => { })),
        new("pupils", 0, -152, ink =>
        {
            // The -50 and 50 repeat those in Eyes and have to change with them. A pupil has 13
            // units of room sideways and 10 up and down before it leaves the white.
            foreach (float x in (float[])[-50, 50]) ink.Mark(Shape.Oval(x, 0, 15, 17), Ink.Outline).Mark(Shape.Oval(x + 5, -7, 5, 6), SKColors.White);
        }),
        new("eyes-shut", 0, -152, ink => Eyes(ink, x => ink.Line(Shape.Curve($"{x - 18} 4, {x} 12, {x + 18} 4"), Ink.Outline, 8))),
        new("eyes-squeezed", 0, -152, ink => Eyes(ink, x => ink.Line(x < 0
            ? Shape.Curve($"{x - 12} -13!, {x + 12} 0!, {x - 12} 13!")
            : Shape.Curve($"{x + 12} -13!, {x - 12} 0!, {x + 12} 13!"), Ink.Outline, 8))),
        new("mouth", 0, 0, ink => ink.Solid(Smile, "#33294F", 0, 0, 4)),
        new("smile", 0, 0, ink =>
        {
            using var bar = Smile;
            // The boxes are larger than the mouth and are cut to it; the outline follows outside
            // the clip, so its full width of 4 remains.
            ink.Within(bar, () => ink.Mark(Shape.Box(-80, -116, 160, 56, 0), Gold.Base).Mark(Shape.Box(-80, -96, 160, 7, 0), Gold.Light))
                .Line(bar, Ink.Outline, 4);
        }),
        new("slot", 0, 0, ink => ink.Solid(Shape.Blob("-34 -54, 34 -54, 46 -22, 40 -8, -40 -8, -46 -22"), Brass, 7, 4)
            .Mark(Shape.Blob("-24 -44, 24 -44, 32 -22, -32 -22"), Ink.Outline)),
        new("lamp", 0, -346, ink => Lamp(ink, "#FFE27A", Hex("#FFE9A0"))), new("lamp-hot", 0, -346, ink => Lamp(ink, Red, Red.Light)),
        new("tube", -147, -76, ink => ink.Solid(Shape.Box(-12.5f, -102, 25, 104, 12.5f).Plus(Shape.Oval(0, 0, 20, 20)), Paper, 4, 0)),
        new("bulb", -147, -76, ink => ink.Mark(Shape.Oval(0, 0, 14, 14), SKColors.White)),
        new("mercury", -147, -76, ink => ink.Mark(Shape.Box(-6.5f, -94, 13, 86, 4), SKColors.White)),
    ];

    /// <summary>
    /// Side is -1 or 1 and mirrors the leg: the foot sits 18 units outward from the hip. It is
    /// drawn after the limb and hides its end.
    /// </summary>
    static void Leg(Ink ink, int side) => ink.Solid(Shape.Limb(0, 0, 17, side * 18, 30, 14), Dark, 5, 2)
        .Solid(Shape.Blob($"{side * 18 - 32} 26, {side * 18} 18, {side * 18 + 32} 26, {side * 18 + 36} 42, {side * 18} 46, {side * 18 - 36} 42"), Brass, 7, 3);

    static void Coins(Ink ink) => ink.Within(Dome, () =>
    {
        // Dark gold behind the coins fills the gaps that the loose grid leaves.
        ink.Mark(Shape.Box(-110, -360, 220, 150, 0), Gold.Shade);
        // With a fixed seed the heap looks the same at each drawing.
        var random = new Random(5);
        // Seven rows of six coins, from y = -352 to -238, each moved by up to 7 units sideways and
        // 5 up or down. Lower rows come later and overlap the ones above.
        for (float y = -352; y < -220; y += 19)
            for (float x = -96; x < 100; x += 33)
                ink.At(x + random.Next(-7, 8), y + random.Next(-5, 6), () => Coin(ink), scale: 0.84f);
    }).Line(Dome, Ink.Outline.Fade(0.01f), 1);

    /// <summary>
    /// Two ovals, 3 units apart in radius, make the rim without a stroke. The callers shrink the
    /// whole coin to 0.84.
    /// </summary>
    static void Coin(Ink ink) => ink.Mark(Shape.Oval(0, 0, 20, 18), Gold.Line).Mark(Shape.Oval(0, 0, 17, 15), Gold.Base)
        .Line(Shape.Oval(0, 0, 9.5f, 8), Gold.Shade, 3).Mark(Shape.Oval(5, -7, 3.4f, 4), SKColors.White.Fade(0.8f));

    static void Pot(Ink ink)
    {
        using var pot = Shape.Blob("-118 -212, -136 -150, -126 -74, -84 -30, 0 -20, 84 -30, 126 -74, 136 -150, 118 -212, 0 -222");
        // The dark belly is clipped to the pot, so its shape may run past the sides. Its upper
        // edge is repeated as a curve for the seam; change both together.
        ink.Solid(pot, Body, 22, 6)
            .Within(pot, () => ink.Mark(Shape.Blob("-150 -70!, -60 -56, 0 -52, 60 -56, 150 -70!, 150 0!, -150 0!"), Dark.Base)
                .Line(Shape.Curve("-150 -70!, -60 -56, 0 -52, 60 -56, 150 -70!"), Body.Line, 4));
        ink.Solid(Shape.Blob("-112 -232, 0 -238, 112 -232, 122 -214, 110 -200, 0 -206, -110 -200, -122 -214"), Brass, 8, 4);
        // Rivets follow the bow of the band: the middle one sits at -221, the outermost at about
        // -217.3.
        foreach (float x in (float[])[-92, -46, 0, 46, 92]) ink.Mark(Shape.Oval(x, -217 - (1 - MathF.Abs(x) / 100) * 4, 5, 5), Brass.Line);
        foreach (int s in (int[])[-1, 1]) ink.Mark(Shape.Oval(s * 92, -112, 14, 8), Hex("#FF8F8F").Fade(0.55f));
    }

    /// <summary>
    /// Pupil is called with the centre of an eye once its white is painted, so whatever it draws
    /// lies on top. The open eyes pass an empty action because their pupils are a part of their own
    /// that can move.
    /// </summary>
    static void Eyes(Ink ink, Action<float> pupil)
    {
        foreach (float x in (float[])[-50, 50]) { ink.Solid(Shape.Oval(x, 0, 38, 37), Brass, 8, 4).Solid(Shape.Oval(x, 0, 28, 27), Paper, 5, 0); pupil(x); }
    }

    /// <summary>
    /// Both lamps differ only in glass and light, so one can replace the other in place. The pivot
    /// is the foot of the socket, 6 units below the tip of the dome; the glass reaches 73 above it,
    /// which puts the top of the machine at 419.
    /// </summary>
    static void Lamp(Ink ink, Tone glass, SKColor light) => ink.Solid(Shape.Box(-12, -26, 24, 26, 6), Brass, 5, 3)
        .Solid(Shape.Oval(0, -46, 25, 27), glass, 8, 4)
        .Mark(Shape.Oval(8, -56, 6, 8, 30), SKColors.White.Fade(0.9f)).Glow(0, -46, 92, light, 0.7f);
}
