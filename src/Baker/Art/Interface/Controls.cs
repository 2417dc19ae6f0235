/*
 * Holds the small signs as a table of names and stamps. Signs that come in two states share one
 * method with a bool, so their common parts stay alike, and the simplest signs are drawn inside
 * the table itself. Coordinates run around a middle at 0, 0 with y growing downwards, mostly
 * within 50 or so each way. Within a sign each later shape covers the earlier ones, so the order
 * of the calls is the order of depth.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Core.Shape;
using static Baker.Art.Interface.Hues;
using static Baker.Art.Interface.Icons;

namespace Baker.Art.Interface;

/// <summary>Small signs inside windows: switches, arrows, locks, the guide's hand.</summary>
public static class Controls
{
    /// <summary>
    /// Both states share the horn. The waves and the cross take the same room to its right, so only
    /// one of them is drawn.
    /// </summary>
    static void Speaker(Ink ink, bool on)
    {
        ink.Solid(Blob("-46 -14!, -24 -14!, 4 -38!, 4 38!, -24 14!, -46 14!"), Steel, 8, 4);
        if (on) ink.Rope(Curve("20 -14, 26 0, 20 14"), White, 9).Rope(Curve("38 -28, 48 0, 38 28"), White, 9); else Cross(ink, 30, 0, 13);
    }

    /// <summary>
    /// The two heads are drawn after the stem and beam, so they cover the stem's lower ends.
    /// </summary>
    static void Note(Ink ink, bool on)
    {
        ink.Solid(Blob("-16 24!, -16 -36!, 36 -46!, 36 14!, 24 14!, 24 -22!, -4 -16!, -4 26!"), Purple, 6, 3).Solid(Oval(-18, 28, 16, 13, -14), Purple, 5, 3)
            .Solid(Oval(22, 18, 16, 13, -14), Purple, 5, 3);
        // Here the cross lies over the note itself, since there is no free room beside it.
        if (!on) Cross(ink, 8, 0, 24);
    }

    /// <summary>
    /// Centred on x, y and reaching r each way: at 30, 0 with r 13 it runs from 17 to 43 across.
    /// The silhouette goes first and lies under both red strokes, so neither stroke is cut by the
    /// other's outline.
    /// </summary>
    static void Cross(Ink ink, float x, float y, float r) => ink.Silhouette(Blob($"{x - r} {y - r}!, {x + r} {y + r}!, {x + r} {y - r}!, {x - r} {y + r}!"))
        .Line(Curve($"{x - r} {y - r}!, {x + r} {y + r}!"), Hex("#F2574F"), 11)
        .Line(Curve($"{x + r} {y - r}!, {x - r} {y + r}!"), Hex("#F2574F"), 11);

    /// <summary>
    /// The body is drawn after the shackle and hides its ends. Closed, both ends reach y -2, below
    /// the body's top at -8; open, the right one stops at -28 and leaves a gap of 20.
    /// </summary>
    static void Padlock(Ink ink, bool open) => ink.Rope(open
        ? Curve("-24 -4, -24 -40, 0 -52, 26 -42, 28 -28")
        : Curve("-22 -2, -22 -34, 0 -46, 22 -34, 22 -2"), Steel, 13)
        .Solid(Box(-36, -8, 72, 54, 13), Gold, 9, 4).Mark(Oval(0, 14, 8, 8), Ink.Outline).Mark(Box(-4, 14, 8, 18, 4), Ink.Outline);

    /// <summary>
    /// The mark is an action called after the disc is painted, so that it lies on top.
    /// </summary>
    static void Disc(Ink ink, Tone t, Action mark) { ink.Solid(Oval(0, 0, 44, 44), t, 10, 5); mark(); }

    /// <summary>
    /// The pieces meet edge to edge: tip and shaft share the points -32 12 and -12 32, shaft and
    /// red end share 12 -32 and 32 -12. Move such a point in both shapes or a gap opens.
    /// </summary>
    static void Pencil(Ink ink) => ink.Solid(Blob("-32 12!, -12 32!, -44 44!"), White, 4, 0).Solid(Blob("-32 12!, 12 -32!, 32 -12!, -12 32!"), Gold, 8, 4)
        .Solid(Blob("12 -32!, 26 -46, 46 -26, 32 -12!"), Red, 5, 3).Mark(Blob("-40 32!, -32 40!, -44 44!"), Ink.Outline);

    /// <summary>
    /// Motion lines on both sides mean on; a cross at the lower right means off and leaves the
    /// middle of the cog free.
    /// </summary>
    static void Shaker(Ink ink, bool on)
    {
        ink.Solid(Cog(0, 0, 8, 30, 22), Gold, 7, 4).Mark(Oval(0, 0, 9, 9), Ink.Outline);
        if (on) ink.Rope(Curve("42 -22, 50 0, 42 22"), White, 8).Rope(Curve("-42 -22, -50 0, -42 22"), White, 8);
        else Cross(ink, 28, 24, 13);
    }

    /// <summary>
    /// The blue cuff comes last, because the hand runs down to 50 and its lower edge has to vanish
    /// behind the cuff, which starts at 44.
    /// </summary>
    static void Finger(Ink ink) => ink.Solid(Blob("-10 -48, 6 -48, 10 -10, 22 -18, 30 -8, 40 -10, 44 4, 40 34, 26 50, -12 50, -38 18, -34 4, -22 4, -12 14"), White, 9, 0)
        .Line(Curve("10 -10, 12 8"), White.Line, 4).Line(Curve("27 -8, 28 8"), White.Line, 4).Solid(Blob("-16 44, 30 44, 34 58, -20 58"), Blue, 5, 3);

    /// <summary>
    /// The table is filled when the class is first used, and the lambdas hold the drawing itself.
    /// Arrow and chevron turn by degrees, clockwise as y points down: 0 is right, 90 down, -90 up
    /// and 180 left.
    /// </summary>
    public static readonly (string Name, Stamp Icon)[] Tools =
    [
        ("sound_on", new(ink => Speaker(ink, true))), ("sound_off", new(ink => Speaker(ink, false))), ("music_on", new(ink => Note(ink, true))),
        ("music_off", new(ink => Note(ink, false))),
        ("language", new(ink =>
        {
            // One path serves as the ball and as the clip for the land. It is disposed when the
            // lambda ends.
            using var globe = Oval(0, 0, 44, 44);
            // Land may pass the rim, as the point 44 -20 does at a distance of 48 from the middle;
            // Within cuts it off.
            ink.Solid(globe, Blue, 11, 5)
                .Within(globe, () => ink.Mark(Blob("-40 -18, -16 -34, 4 -22, -8 -4, -2 12, -18 28, -30 8"), Green.Base)
                    .Mark(Blob("16 -40, 44 -20, 40 4, 22 -4, 14 -20"), Green.Base).Mark(Blob("12 16, 32 12, 24 36, 8 40"), Green.Base));
        })),
        ("lock", new(ink => Padlock(ink, false))), ("lock_open", new(ink => Padlock(ink, true))), ("hand", new(Finger)),
        ("edit", new(Pencil)), ("shake_on", new(ink => Shaker(ink, true))), ("shake_off", new(ink => Shaker(ink, false))),
        ("arrow_right", new(ink => Signs.Arrow(ink, 0, Gold))), ("arrow_up", new(ink => Signs.Arrow(ink, -90, Green))),
        ("arrow_down", new(ink => Signs.Arrow(ink, 90, Red))), ("chevron_left", new(ink => Signs.Chevron(ink, 180))),
        ("chevron_right", new(ink => Signs.Chevron(ink, 0))), ("chevron_down", new(ink => Signs.Chevron(ink, 90))),
        ("plus", new(ink => ink.Solid(Box(-11, -40, 22, 80, 8).Plus(Box(-40, -11, 80, 22, 8)), White, 5, 0))),
        ("minus", new(ink => ink.Solid(Box(-40, -11, 80, 22, 8), White, 5, 0))),
        ("close", new(ink => ink.Solid(Box(-11, -44, 22, 88, 8).Plus(Box(-44, -11, 88, 22, 8)).Turned(45), White, 5, 0))),
        ("check", new(ink => ink.Rope(Curve("-34 2!, -10 26!, 36 -26!"), Green, 20))),
        ("info", new(ink => Disc(ink, Blue, () => ink.Mark(Oval(0, -20, 7, 7), SKColors.White).Mark(Box(-6, -8, 12, 34, 5), SKColors.White)))),
        ("help", new(ink => Disc(ink, Purple, () => ink.Line(Letters.Write("?").Scaled(1.1f, 1.1f), SKColors.White, 11)))),
        ("refresh", new(ink => ink.Rope(Curve("30 -26, 0 -38, -34 -16, -32 20, 0 38, 32 22"), Green, 14)
            .Solid(Blob("14 -14!, 46 -14!, 38 -46!"), Green, 4, 2))),
        ("clock", new(ink => Disc(ink, White, () => ink.Line(Curve("0 -24!, 0 2!, 18 12!"), Ink.Outline, 8)))),
        ("watch_ad", new(ink =>
        {
            ink.Solid(Box(-46, -22, 92, 64, 10), Dark, 8, 4).Solid(Blob("-46 -24!, 40 -46!, 44 -30!, -42 -8!"), White, 4, 0);
            // The stripes climb by a quarter of x to follow the slanted bar, which rises 22 over a
            // width of 86. For x -30 the first corner is at -19.5, for x 26 at -33.5.
            foreach (float x in (float[])[-30, -2, 26])
                ink.Mark(Blob($"{x} {-27 - x * 0.25f}!, {x + 12} {-30 - x * 0.25f}!, {x + 6} {-15 - x * 0.25f}!, {x - 6} {-12 - x * 0.25f}!"), Ink.Outline);
            ink.Solid(Blob("-12 -4!, 20 14!, -12 32!"), Gold, 4, 2);
        })),
        ("auto", new(ink => ink.Rope(Curve("-34 16, -30 -20, 0 -36, 30 -20, 34 4"), Gold, 13).Solid(Blob("18 0!, 50 0!, 34 28!"), Gold, 4, 2)
            .Solid(Cog(0, 6, 8, 20, 14), White, 4, 0))),
        ("speed", new(ink => { foreach (float x in (float[])[-30, 10]) ink.Solid(Blob($"{x - 12} -34!, {x + 30} 0!, {x - 12} 34!"), Gold, 7, 4); })),
        ("pause", new(ink => { foreach (float x in (float[])[-28, 8]) ink.Solid(Box(x, -36, 20, 72, 7), White, 6, 0); })),
        ("filter", new(ink => ink.Solid(Blob("-44 -40!, 44 -40!, 12 4!, 12 44!, -12 32!, -12 4!"), Steel, 8, 4))),
        ("team", new(ink =>
        {
            // The outer two are smaller and come first, so the middle figure stands in front at
            // full size.
            foreach (var (x, y, c, s) in ((float, float, Tone, float)[])[(-24, -4, Blue, 0.8f), (24, -4, Red, 0.8f), (0, 6, Gold, 1)])
                ink.At(x, y, () => ink.Solid(Blob("-26 40!, -22 6, 0 -2, 22 6, 26 40!"), c, 6, 3).Solid(Oval(0, -18, 18, 18), "#FFE0C7", 5, 0), scale: s);
        })),
        ("attack", Arm(Figures.Weapon.Sword, Element.Water)),
        ("health", new(ink => ink.Solid(Blob("0 44!, -44 2, -40 -32, -16 -40, 0 -24!, 16 -40, 40 -32, 44 2"), Red, 10, 5)
            .Mark(Oval(22, -20, 6, 9, 30), Shine))),
        ("defence", Shield), ("critical", new(ink => ink.Solid(Star(0, 0, 9, 50, 28), "#FF8A3D", 9, 4).Solid(Star(0, 0, 9, 28, 15), White, 3, 0))),
        ("star", new(ink => ink.Solid(Star(0, 3, 5, 48, 25), Gold, 10, 5))), ("star_empty", new(ink => ink.Solid(Star(0, 3, 5, 48, 25), "#6B5C8C", 8, 3))),
        ("red_dot", new(ink => ink.Solid(Oval(0, 0, 36, 36), "#FF4F55", 8, 4).Mark(Oval(-10, -14, 9, 6), Shine))),
        ("crown", new(ink => ink.Solid(Blob("-40 34!, -48 -22!, -20 -4, 0 -42!, 20 -4, 48 -22!, 40 34!, 0 40"), Gold, 9, 4)
            .Solid(Oval(0, 14, 9, 10), Red, 3, 2))),
        ("harmony", new(ink =>
        {
            // 1.5708 is a quarter turn in radians. The discs go right, down, left and up, in the
            // order red, gold, green, blue.
            for (int i = 0; i < 4; i++)
                ink.Solid(Oval(MathF.Cos(i * 1.5708f) * 24, MathF.Sin(i * 1.5708f) * 24, 19, 19), new[] { Red, Gold, Green, Blue }[i], 6, 3);
            // At distance 24 with radius 19 the discs leave the middle open, and the star sits
            // there.
            ink.Solid(Star(0, 0, 4, 17, 7), White, 0, 0);
        })),
        ("account", new(ink => ink.Solid(Blob("-42 44!, -36 10, 0 0, 36 10, 42 44!"), Blue, 9, 4).Solid(Oval(0, -20, 25, 25), "#FFE0C7", 8, 0))),
        ("share", new(ink => ink.Solid(Blob("-46 -8, -38 -38, 0 -46, 40 -36, 46 -6, 34 20, 4 24, -22 46!, -20 20, -40 12"), Green, 9, 4)
            .Mark(Oval(-18, -10, 6, 6), SKColors.White).Mark(Oval(2, -10, 6, 6), SKColors.White).Mark(Oval(22, -10, 6, 6), SKColors.White))),
        ("reset", new(ink => ink.Rope(Curve("-30 -26, 0 -38, 34 -16, 32 20, 0 38, -32 22"), Red, 14).Solid(Blob("-14 -14!, -46 -14!, -38 -46!"), Red, 4, 2))),
        ("sell", new(ink => ink.Solid(Blob("-44 -4!, -8 -42!, 38 -42!, 42 2!, 4 42!"), Green, 9, 4).Mark(Oval(24, -26, 8, 8), Ink.Outline))),
    ];
}
