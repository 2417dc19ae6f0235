/*
 * Draws the motifs of bullets onto an Ink, in small units around 0, 0 with y growing downwards.
 * The order of calls is the order of paint: a Solid lays down a body, and later Solids, Marks and
 * Lines cover it. Each Solid here also adds its silhouette to Ink's back layer, so overlapping
 * parts end up inside one common dark outline, while Mark and Line add none. The methods keep no
 * state; the look depends on the arguments and on the settings of the Ink.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Core.Shape;

namespace Baker.Art.Effects;

/// <summary>The colors and shapes that bullets are put together from.</summary>
public static class BulletShapes
{
    /// <summary>
    /// Kept as hex texts because an SKColor cannot be const. A Tone parameter takes them as they
    /// are; Mark and Line want an SKColor and need Hex around them.
    /// </summary>
    public const string Fire = "#FF6B3D", Water = "#37A8F5", Wind = "#3CC98A", Light = "#FFCB3D", Dark = "#9A62F0", Iron = "#8C9BB8", Gold = "#FFC63F",
        White = "#FFFDF6", Wood = "#C98A5A", Ember = "#FFE27A", Night = "#4A3F78";

    // Shapes that several bullets share.
    public static void Slash(Ink k, Tone t, Tone edge) => k.Solid(Blob("-34 -50!, 10 -50, 46 -22, 52 12, 34 50!, 30 14, 4 -20"), edge, 0, 0)
        .Mark(Blob("-16 -44!, 12 -40, 40 -14, 44 14, 34 38!, 36 10, 10 -26"), t.Base).Mark(Blob("0 -40!, 20 -32, 38 -8, 40 10!, 26 -14"), SKColors.White);

    public static void Claws(Ink k, Tone t, int n)
    {
        for (int i = 0; i < n; i++)
        {
            // Centers the row on 0: three claws stand at -30, 0 and 30, two at -15 and 15. The
            // spacing of 30 keeps x whole for an even n too, so the texts below never hold a
            // decimal separator, which could be a comma in some cultures.
            float x = (i - (n - 1) / 2f) * 30;
            k.Solid(Blob($"{x - 14} -48!, {x + 14} -20, {x + 14} 16, {x - 4} 50!, {x - 2} 8, {x - 4} -18"), t, 0, 0)
                .Mark(Blob($"{x - 4} -32!, {x + 8} -10, {x + 6} 18!, {x + 1} -6"), SKColors.White);
        }
    }

    public static void Ball(Ink k, Tone t, float r = 34) =>
        k.Solid(Oval(0, 0, r, r), t, r * 0.4f, 4).Mark(Oval(r * 0.3f, -r * 0.34f, r * 0.26f, r * 0.22f, -30), SKColors.White);

    /// <summary>
    /// Three nested shapes from dark to white do the shading, hence the depth of 0. The scale goes
    /// through At, so line widths shrink along with the shape.
    /// </summary>
    public static void Flame(Ink k, Tone t, float x = 0, float y = 0, float s = 1) => k.At(x, y,
        () => k.Solid(Blob("-26 34, -36 4, -16 -20, -14 -46!, 10 -24, 18 -40!, 34 -4, 26 34, 0 42"), t, 0, 4)
        .Mark(Blob("-14 32, -18 10, 0 -18!, 18 12, 12 32"), t.Light).Mark(Blob("-6 32, -8 18, 2 4!, 9 18, 6 32"), SKColors.White), scale: s);

    public static void Drop(Ink k, Tone t) =>
        k.Solid(Blob("40 0, 20 -26, -12 -22, -48 0!, -12 22, 20 26"), t, 8, 4).Mark(Oval(18, -9, 9, 6, 20), SKColors.White);

    /// <summary>
    /// w and h are half sizes: 20 and 30 give a sheet of 40 x 60.
    /// </summary>
    public static void Paper(Ink k, float w, float h, Tone t) => k.Solid(Box(-w, -h, w * 2, h * 2, 6), t, 7, 0);

    /// <summary>
    /// The bite's center lies 18.8 from the middle, and 18.8 + 32 is more than 42, so it breaks
    /// through the rim and leaves a crescent instead of a hole.
    /// </summary>
    public static void Moon(Ink k, Tone t, float s = 1) => k.At(0, 0, () => k.Solid(Oval(0, 0, 42, 42).Less(Oval(17, -8, 32, 32)), t, 8, 4), scale: s);

    /// <summary>
    /// Only marks and lines, so Body does not grow; a Stamp of this alone falls back to Bounds.
    /// Keep wide below 56, or the inner height radius, 34 - wide * 0.6, runs out.
    /// </summary>
    public static void Ring(Ink k, Tone t, float wide)
    {
        using var ring = Oval(0, 0, 58, 34).Less(Oval(0, -1, 58 - wide, 34 - wide * 0.6f));
        k.Mark(ring, t.Base.Fade(0.85f)).Line(Oval(0, 0, 56, 33), t.Light, 3).Line(Oval(0, 0, 58 - wide, 34 - wide * 0.6f), SKColors.White.Fade(0.7f), 2);
    }

    public static void Dust(Ink k, Tone t, bool cracks)
    {
        // Drawn before the burst, which covers the middle and leaves just the thin tips showing.
        if (cracks) k.Mark(Star(0, 6, 9, 60, 14), Hex("#5A4258").Fade(0.75f));
        k.Solid(Star(0, 0, 9, 50, 30), t, 8, 4).Mark(Star(0, 0, 9, 32, 18), SKColors.White.Fade(0.85f));
    }

    public static void Spout(Ink k, Tone t) => k.Solid(Blob("-24 46, -18 0, -30 -26, -8 -22, 0 -52!, 8 -22, 30 -28, 18 0, 24 46, 0 52"), t, 9, 4)
        .Mark(Blob("-6 40, -4 0, 2 -24!, 8 2, 8 40"), t.Light);

    public static void Book(Ink k, Tone c) => k.Solid(Blob("0 20, -50 10, -48 -34, 0 -22, 48 -34, 50 10"), c, 4, 2)
        .Solid(Blob("0 10!, -42 2, -42 -38, 0 -26!, 42 -38, 42 2"), White, 7, 0).Line(Curve("0 -26!, 0 10!"), Tone.Of(White).Line, 3);

    public static void Thorn(Ink k, Tone t) => k.Solid(Blob("46 0!, 0 -16, -40 -9, -34 0, -40 9, 0 16"), t, 6, 3);

    public static void Puddle(Ink k, Tone t) => k.Solid(Blob("-56 2, -46 -9, -24 -7, -12 -17, 12 -11, 30 -15, 42 -6, 58 0, 46 9, 20 8, 4 17, -18 10, -42 12"), t, 5, 3)
        .Mark(Oval(6, -3, 20, 4), t.Light);

    public static void Yarn(Ink k, Tone t)
    {
        using var ball = Oval(4, 0, 38, 37);
        // The same path is both body and clip, so the threads, which run from -36 to 44, stop at
        // the ball's edge. Within also keeps their overhang out of Bounds.
        k.Rope(Curve("-30 22, -46 30, -58 20"), t, 6).Solid(ball, t, 10, 4)
            .Within(ball, () => { foreach (float d in (float[])[-22, -8, 6, 20]) k.Line(Curve($"-36 {d - 8}, 4 {d + 9}, 44 {d - 8}"), t.Shade, 4); });
    }

    public static void Sword(Ink k) => k.Solid(Blob("-9 24!, -10 -30, 0 -56!, 10 -30, 9 24!"), "#FFE79A", 0, 0)
        .Mark(Blob("1 22!, 1 -50!, 8 -28, 7 22!"), Hex(Gold)).Solid(Box(-24, 22, 48, 11, 5), Gold, 3, 2).Solid(Limb(0, 36, 5, 0, 50, 5), "#6A4254", 2, 1);

    public static void Acorn(Ink k) => k.Solid(Blob("-26 -6, 26 -6, 22 22, 0 46!, -22 22"), "#D8A05A", 8, 4)
        .Solid(Blob("-34 -2, -30 -26, 0 -38, 30 -26, 34 -2, 0 4"), "#8A5A32", 7, 4).Line(Curve("0 -38, 6 -50"), Ink.Outline, 6);

    public static void Pappus(Ink k)
    {
        // Lines and marks have no silhouette, so each of the seven hairs, from -72 to 72 degrees,
        // gets a thin box as its own. The stalk comes last and covers the point where they meet.
        for (int i = -3; i < 4; i++) k.At(0, 4, () => k.Silhouette(Box(-1, -44, 2, 44, 1)), i * 24);
        for (int i = -3; i < 4; i++) k.At(0, 4, () => k.Line(Curve("0 0!, 0 -44!"), SKColors.White, 4.5f).Mark(Oval(0, -44, 6, 6), SKColors.White), i * 24);
        k.Solid(Limb(0, 6, 3, 0, 34, 6), "#8A6A3C", 2, 1);
    }

    public static void Boat(Ink k) => k.Solid(Blob("-20 0!, 2 -44!, 24 0!"), Tone.Of(White).Shade, 4, 0)
        .Solid(Blob("-56 -14!, -30 -2!, 0 8!, 30 -2!, 58 -14!, 32 30!, -30 30!"), White, 8, 0).Line(Curve("0 8!, 0 28!"), Tone.Of(White).Line, 3);

    public static void Feather(Ink k, Tone t) =>
        k.Solid(Blob("52 0!, 20 -18, -24 -20, -44 -8!, -30 0, -44 10!, -20 16, 20 14"), t, 7, 4).Line(Curve("-58 0, 0 -1, 42 0"), t.Line, 4);

    /// <summary>
    /// Painted from back to front: tail, body, legs, head, eyes. The parts share one tone, and the
    /// inner line of each Solid is what sets them apart.
    /// </summary>
    public static void Cat(Ink k) => k.Rope(Curve("-38 -4, -58 -22, -50 -44"), Night, 10)
        .Solid(Blob("-42 2, -26 -18, 10 -18, 28 -8, 24 12, -10 14, -34 20"), Night, 8, 3).Solid(Limb(18, 6, 7, 46, 22, 6), Night, 3, 0)
        .Solid(Limb(-30, 8, 7, -50, 30, 6), Night, 3, 0).Solid(Blob("14 -22, 12 -50!, 26 -38, 40 -38, 54 -48!, 52 -18, 34 -8"), Night, 6, 3)
        .Mark(Oval(28, -26, 5, 6), Hex(Ember)).Mark(Oval(44, -26, 5, 6), Hex(Ember));

    public static void Splat(Ink k, Tone t)
    {
        k.Solid(Blob("40 0, 22 -26, -10 -24, -30 -12, -52 -10!, -40 0, -54 12!, -28 12, -8 24, 22 26"), t, 9, 4).Mark(Oval(20, -10, 8, 6), SKColors.White);
    }

    public static void Crystal(Ink k, Tone t) =>
        k.Solid(Blob("-22 44!, -26 -14!, 0 -54!, 26 -14!, 22 44!"), t, 8, 4).Mark(Blob("2 -46!, 2 40!, 18 40!, 20 -12!"), t.Light);

    public static void Root(Ink k, Tone t)
    {
        k.Rope(Curve("-30 46, -26 8, 6 -4, 14 -36, 0 -50"), t, 16);
        k.Solid(Blob("-22 12!, -44 -2!, -26 -6!"), t, 3, 2).Solid(Blob("10 -10!, 36 -18!, 14 -28!"), t, 3, 2);
    }

    public static void Spores(Ink k, Tone t)
    {
        // The ovals are merged before the Solid, so shade and line run round the whole clump; four
        // separate Solids would show their edges inside it.
        k.Solid(Oval(0, 4, 26, 22).Plus(Oval(-22, -6, 19, 18)).Plus(Oval(20, -8, 21, 19)).Plus(Oval(-2, -20, 20, 18)), t, 9, 4);
        foreach (var (x, y) in ((int, int)[])[(-18, 4), (8, -8), (22, 10), (-4, 16)]) k.Mark(Oval(x, y, 5, 5), t.Light);
    }

    /// <summary>
    /// At scale 0.52 the flame's foot lands at -34 + 42 * 0.52, about -12, just over the candle's
    /// top edge at -14.
    /// </summary>
    public static void Candle(Ink k) { k.Solid(Box(-12, -14, 24, 58, 5), White, 7, 0); Flame(k, "#FF9A3D", 0, -34, 0.52f); }

    /// <summary>
    /// The handle goes first, so that the case covers its round ends at y = -32.
    /// </summary>
    public static void Lantern(Ink k) => k.Rope(Curve("-12 -32, 0 -48, 12 -32"), Night, 6).Solid(Box(-28, -32, 56, 68, 12), Gold, 9, 4)
        .Solid(Box(-17, -20, 34, 44, 9), "#FFF0A8", 0, 0).Mark(Oval(0, 6, 9, 13), Hex(Fire));
}
