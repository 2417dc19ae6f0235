/*
 * Keeps the pictures of goods and heirlooms as stamps and offers methods that make new stamps out
 * of others. Fixed pictures sit in static fields and arrays, where an array's order tells which
 * element or career an entry belongs to. Shot turns a bullet's drawing into a stamp; Heaped, Three
 * and With lay given stamps over each other at smaller sizes. Later shapes cover earlier ones
 * throughout, so the order in a chain of calls is the order of depth.
 */
using Baker.Art.Core;
using Baker.Art.Effects;
using SkiaSharp;
using static Baker.Art.Core.Shape;
using static Baker.Art.Interface.Hues;

namespace Baker.Art.Interface;

/// <summary>What the machine packs, what the smith needs, and the band's heirlooms.</summary>
public static class Goods
{
    /// <summary>
    /// These tones must stay above the stamps. Static fields are set in the order of the text, and
    /// the parcels below read Paper while the class is being set up.
    /// </summary>
    static readonly Tone Wicker = "#E2A55E", Glass = "#D9F0FA", Paper = "#E8C79A", Teal = "#4FBDB4";

    /// <summary>
    /// The lambdas draw later, but the calls to Parcel pick their tones at once.
    /// </summary>
    public static readonly Stamp
        Tin = new(ink => ink.Rope(Curve("-18 -22, -15 -42, 15 -42, 18 -22"), Dark, 9).Solid(Box(-48, -14, 96, 54, 12), Teal, 9, 3)
            .Solid(Box(-51, -27, 102, 26, 11), Teal.Light, 6, 3)
            .Solid(Box(-34, -12, 14, 24, 4), Steel, 4, 2).Solid(Box(20, -12, 14, 24, 4), Steel, 4, 2).Mark(Star(0, 20, 5, 13, 6), White.Base)),
        Basket = new(ink =>
        {
            // The handle's ends lie at -4, just under the basket's top at -8, so the weave drawn
            // next hides them.
            ink.Rope(Curve("-36 -4, -28 -40, 0 -52, 28 -40, 36 -4"), Wood, 10);
            Woven(ink, Blob("-50 -8!, 50 -8!, 42 34, 28 44, -28 44, -42 34"), Wicker);
            // The cloth is kept as a path because it is painted and then used as the clip for its
            // dots.
            using var cloth = Blob("-52 -8, -26 -20, 12 -18, 34 -8!, 14 8, -6 26!, -28 8");
            ink.Solid(cloth, Red, 5, 3).Within(cloth, () =>
            {
                foreach (var (x, y) in ((float, float)[])[(-32, -6), (-10, -10), (12, -6), (-6, 9)]) ink.Mark(Oval(x, y, 5, 5), White.Base);
            });
        }),
        Hamper = new(ink =>
        {
            // What sticks out of the hamper goes first, so the woven body can hide the lower part.
            ink.Solid(Limb(22, -10, 13, 34, -48, 6), Green, 5, 3).Solid(Limb(-14, -8, 14, -32, -42, 11), "#FFD08A", 6, 3)
                .Solid(Oval(2, -22, 15, 15), Red, 5, 3);
            Woven(ink, Box(-50, -10, 100, 56, 12), "#F2B64A");
            // The straps start with the rim at -18 and are 64 long, which ends them at 46, level
            // with the foot of the body.
            ink.Solid(Box(-54, -18, 108, 20, 9), Purple, 5, 3).Solid(Box(-34, -18, 13, 64, 3), Purple, 4, 2).Solid(Box(21, -18, 13, 64, 3), Purple, 4, 2)
                .Solid(Star(0, 14, 5, 20, 11), White, 4, 0);
        }),
        PlainParcel = Parcel(Paper, Blue, 0), FineParcel = Parcel(Purple, White, 1), RoyalParcel = Parcel(Gold, Red, 2),
        Screw = new(ink => ink.At(-16, -2, () => OneScrew(ink, "#F2B64A"), -28, 0.85f).At(16, 4, () => OneScrew(ink, Steel), 24)),
        Rivet = new(ink => ink.At(0, 0,
            () => ink.Solid(Box(-13, 0, 26, 54, 9), Steel, 7, 3).Solid(Star(0, -12, 5, 44, 26), Blue, 9, 4).Solid(Oval(0, -11, 12, 12), White, 4, 0), 18)),
        Ember = new(ink => ink.Solid(Blob("6 -56!, 34 -18, 40 14, 0 34, -40 14, -34 -26!, -16 -14"), "#FF8A3D", 8, 4)
            .Mark(Blob("4 -30!, 22 2, 0 20, -20 2"), Gold.Light)
            .Solid(Blob("-44 26!, -28 0!, 6 -6!, 38 4!, 46 30!, 18 48!, -24 46!"), "#6E3A4E", 9, 4).Line(Curve("-30 24!, -8 18!, 4 32!, 30 20!"), Gold.Base, 6)
            .Line(Curve("-8 18!, 0 2!"), Gold.Base, 5)),
        Kettle = new(ink => ink.Solid(Limb(30, 22, 13, 58, -6, 7), Red, 5, 3).Solid(Blob("-30 -12!, 30 -12!, 46 22, 36 46!, -36 46!, -46 22"), Red, 11, 4)
            .Solid(Box(-34, -18, 68, 14, 7), Steel, 4, 2)),
        Hat = new(ink => ink.Solid(Blob("-34 -8!, 34 -8!, 38 38, 0 48, -38 38"), Purple, 10, 3).Solid(Box(-37, 2, 74, 14, 3), Pink, 4, 2)
            .Solid(Box(-56, -14, 112, 16, 8), Purple, 5, 3)),
        Barrow = new(ink => ink.Solid(Limb(-20, 20, 5, -66, -8, 5), Wood, 3, 2).Solid(Limb(-26, 20, 5, -32, 48, 5), Wood, 3, 2)
            .Solid(Blob("-46 -12!, 58 -12!, 34 28!, -32 28!"), Green, 9, 4)
            .Solid(Oval(32, 34, 18, 18), Dark, 5, 2).Solid(Oval(32, 34, 7, 7), Gold, 0, 0)),
        Broom = new(ink => ink.Solid(Limb(0, 10, 5, 0, -58, 5), Wood, 3, 2).Solid(Blob("-12 4!, 12 4!, 30 52!, -30 52!"), Wicker, 7, 3)
            .Line(Curve("-6 24, -11 50"), Wicker.Line)
            .Line(Curve("6 24, 11 50"), Wicker.Line).Solid(Box(-16, 2, 32, 12, 5), Red, 3, 2)),
        Steps = new(ink => ink.Solid(Blob("-54 46!, -54 20!, -22 20!, -22 -6!, 12 -6!, 12 -32!, 54 -32!, 54 46!"), "#B9A7D6", 10, 5)),
        Theatre = new(ink =>
        {
            // The boss icon is looked up only when the stage is drawn, not while this class is
            // being set up.
            ink.Solid(Box(-46, -36, 92, 80, 6), Dark, 0, 0).Put(Icons.Find("boss"), 0, 6, 0.42f);
            // One curtain serves both sides, with side turning the sign of x. At the top the two
            // leave a gap of 12, and further down they draw apart to show the boss.
            foreach (int side in (int[])[-1, 1])
                ink.Solid(Blob($"{side * 48} -38!, {side * 6} -38!, {side * 20} -12, {side * 38} 4!, {side * 32} 30!, {side * 48} 30!"), Red, 6, 3);
            // Floor and gable come last, to hide the curtains' lower ends at 30 and their tops at
            // -38.
            ink.Solid(Box(-54, 26, 108, 22, 7), Wood, 6, 3).Solid(Blob("-54 -30!, -50 -46, 0 -56, 50 -46, 54 -30!"), Gold, 5, 3);
        });

    /// <summary>For fire, wind, water, light and dark.</summary>
    public static readonly Stamp[] ElementHeirlooms =
    [
        Shot("lantern"),
        new(ink => ink.Solid(Limb(0, 44, 6, 0, -44, 4), Steel, 3, 2).Solid(Blob("-26 50!, 0 32, 26 50!"), Dark, 4, 2).Solid(Oval(0, 14, 11, 11), Gold, 4, 2)
            .Solid(Blob("54 -22!, 26 -42!, 26 -28!, -20 -28!, -32 -42!, -54 -42!, -42 -22!, -54 -2!, -32 -2!, -20 -16!, 26 -16!, 26 -2!"), Green, 6, 3)),
        new(ink => ink.Rope(Curve("-36 -20, -26 -48, 26 -48, 36 -20"), Dark, 7).Solid(Blob("0 22!, 12 46, 0 58, -12 46"), Blue, 4, 2)
            .Solid(Blob("-40 -22!, 40 -22!, 30 28!, 0 33, -30 28!"), Steel, 9, 4)
            .Solid(Oval(0, -22, 42, 12), Steel, 0, 0).Mark(Oval(0, -21, 34, 7), Blue.Base)),
        Shot("sun"),
        new(ink => ink.Solid(Box(-38, -34, 76, 82, 20), Dark, 9, 4).Mark(Oval(-2, 8, 22, 22).Less(Oval(9, 1, 18, 18)), Gold.Light)
            .Mark(Star(20, -8, 4, 9, 3), White.Base).Solid(Box(-32, -50, 64, 20, 7), Gold, 5, 3)),
    ];

    /// <summary>In the order of the careers.</summary>
    public static readonly Stamp[] CareerHeirlooms =
    [
        new(ink => ink.Solid(Oval(0, 0, 47, 47).Less(Oval(50, -34, 20, 20)), Steel, 10, 4).Line(Oval(0, 0, 30, 30), Steel.Shade, 4)
            .Solid(Oval(0, 0, 13, 13), Red, 4, 2).Line(Curve("-32 12, -22 20, -18 32"), Steel.Line)),
        new(ink => ink.Solid(Blob("-14 -26!, 14 -26!, 48 10, 34 42, -34 42, -48 10"), Blue, 11, 4).Solid(Box(-20, -44, 40, 20, 7), Steel, 5, 2)
            .Mark(Star(0, 12, 6, 22, 8), White.Base)),
        new(ink => ink.Solid(Limb(0, 10, 6, 52, -34, 8), Steel, 4, 2).Solid(Blob("-50 14, -38 -12, -20 -22, 0 -8, 10 14"), White, 7, 0)
            .Solid(Blob("-56 10!, 14 10!, 2 32, -22 38, -46 30"), Steel, 7, 3).Mark(Star(-20, -4, 4, 10, 3), Pink.Base)),
        new(ink => Trinkets.Potion(ink, Wood, Green)),
        new(ink =>
        {
            // The bridge runs from -10 to 10 while the rims begin at 4 on either side, so its ends
            // disappear behind them.
            ink.Rope(Curve("-10 -4, 0 -11, 10 -4"), Purple, 8);
            // The swirl is laid out from each lens's own middle, so both turn the same way and are
            // not mirrored.
            foreach (float x in (float[])[-31, 31])
                ink.Solid(Oval(x, 0, 27, 29), Purple, 5, 3).Solid(Oval(x, 0, 19, 21), Glass, 6, 0)
                    .Line(Curve($"{x} 0, {x + 6} -5, {x} -11, {x - 9} -2, {x} 10, {x + 10} 7"), Blue.Base, 3);
        }),
        new(ink => ink.Rope(Curve("-40 36!, -18 -24!, 26 -8!"), Wood, 10).Solid(Blob("56 4!, 26 -28!, 14 6!"), Steel, 5, 3)
            .Solid(Blob("-32 10!, -16 30!, -24 50!, -40 38!, -58 40!, -52 18!"), Green, 5, 3)),
        new(ink =>
        {
            // Serves twice: as the pocket and, made smaller, as the line of stitches on it.
            using var pocket = Blob("-40 -22!, 40 -22!, 40 26!, 0 50!, -40 26!");
            // Cork and nut go in before the pocket, whose top at -22 then hides their lower
            // halves. The stitches are the outline at about 0.7 of its size, moved down by 5.
            ink.Put(Shot("cork"), -16, -30, 0.5f, 70).Put(Shot("nut"), 16, -30, 0.5f).Solid(pocket, "#5C86D8", 9, 4)
                .Line(pocket.Scaled(0.72f, 0.7f).Moved(0, 5), Gold.Base, 3.4f);
        }),
    ];

    /// <summary>A bullet's picture as an icon.</summary>
    public static Stamp Shot(string key) => new(Bullets.Find(key).Draw);

    /// <summary>A vessel with a heap in it.</summary>
    public static Stamp Heaped(Stamp vessel, Stamp thing) => new(ink =>
        ink.Put(thing, 0, -44, 0.42f).Put(thing, -22, -24, 0.42f, -20).Put(thing, 22, -24, 0.42f, 20).Put(vessel, 0, 0));

    /// <summary>Three of a kind, leaning on each other.</summary>
    public static Stamp Three(Stamp thing) => new(ink => ink.Put(thing, -36, 8, 0.66f, -20).Put(thing, 36, 8, 0.66f, 20).Put(thing, 0, 8, 0.9f));

    /// <summary>One thing with a smaller one at its foot.</summary>
    public static Stamp With(Stamp thing, Stamp small) => new(ink => ink.Put(thing, -8, -4).Put(small, 34, 28, 0.56f, 12));

    /// <summary>A part of the egg tree with one to three eggs: 0 its roots, 1 a branch, 2 its crown.</summary>
    public static Stamp TreePart(int part, int eggs) => new(ink =>
    {
        // Any part other than 0 or 1 is drawn as the crown.
        if (part == 0) ink.Solid(Blob("-18 -50!, 18 -50!, 22 -8, 56 24!, 22 14, 10 46!, -4 16, -26 40!, -24 12, -56 22!, -22 -10"), Wood, 9, 4);
        else if (part == 1) ink.Solid(Limb(-52, -6, 11, 44, -26, 6), Wood, 5, 3).Put(Leaf(Green), -14, -36, 0.46f, -50).Put(Leaf(Green), 34, -44, 0.42f);
        else
            ink.Solid(Blob("-16 64!, -9 10!, 9 10!, 16 64!"), Wood, 5, 2)
                .Solid(Oval(0, -18, 42, 32).Plus(Oval(-30, 4, 26, 22)).Plus(Oval(30, 4, 26, 22)), Green, 10, 4);
        // The eggs come in a set order, so two eggs are a plain and a rare one. The row is centred
        // with steps of 32: two stand at -16 and 16, three at -32, 0 and 32. A fourth would run
        // past the names and throw; zero draws none.
        for (int egg = 0; egg < eggs; egg++)
            ink.Put(Icons.Find(((string[])["egg", "egg_rare", "egg_gold"])[egg]), (egg - (eggs - 1) / 2f) * 32, part == 2 ? -6 : 22, 0.44f);
    });

    /// <summary>
    /// The vein begins at -42 44, beyond the leaf's corner at -38 38, so a short stalk sticks out.
    /// </summary>
    public static Stamp Leaf(Tone tone) =>
        new(ink => ink.Solid(Blob("-38 38!, -34 -8, -2 -38, 42 -42!, 38 2, 8 34"), tone, 10, 4).Line(Curve("-42 44, -8 6, 22 -22"), tone.Line, 5));

    /// <summary>
    /// The number of bows counts the pairs of loops beyond the first, so even 0 gives one pair.
    /// </summary>
    static Stamp Parcel(Tone paper, Tone ribbon, int bows) => new(ink =>
    {
        ink.Solid(Box(-46, -26, 92, 72, 10), paper, 10, 4).Solid(Box(-46, 4, 92, 11, 2), ribbon, 3, 2).Solid(Box(-6, -26, 12, 72, 2), ribbon, 3, 2);
        // Runs from the largest pair to the smallest so that the small loops lie in front. With 2
        // the pairs are turned by 44, 22 and 0 degrees at scales 1.2, 1 and 0.8; the flipped loop
        // takes the opposite sign.
        for (int bow = bows; bow >= 0; bow--)
            foreach (bool flip in (bool[])[false, true])
                ink.At(0, -26, () => ink.Solid(Blob("0 0!, 12 -16, 28 -16, 28 0"), ribbon, 4, 2), (flip ? 1 : -1) * bow * 22, 0.8f + bow * 0.2f, flip);
        // The knot covers the point where the loops meet. On the richest parcel it is blue instead
        // of the ribbon's tone.
        ink.Solid(Oval(0, -27, 8, 8), bows == 2 ? Blue : ribbon, 3, 2);
    });

    /// <summary>
    /// Drawn upright with the point at y 52; the stamp that uses it adds the lean and the scale.
    /// </summary>
    static void OneScrew(Ink ink, Tone metal)
    {
        using var shank = Blob("-12 -24!, 12 -24!, 12 30!, 0 52!, -12 30!");
        // The head follows the thread, because its lower edge at -22 has to cover the shank's top
        // at -24. Its slot is cut out of the shape, 13 deep.
        ink.Solid(shank, metal, 6, 2).Within(shank, () =>
        {
            // Four threads, at -8, 5, 18 and 31, each 8 higher on the right than on the left. They
            // run to 14 on both sides, past the shank's 12, and are clipped to it.
            for (int y = -8; y < 40; y += 13) ink.Line(Curve($"-14 {y + 4}, 14 {y - 4}"), metal.Line);
        }).Solid(Blob("-27 -22!, -20 -42, 0 -48, 20 -42, 27 -22!").Less(Box(-4, -52, 8, 17, 1)), metal, 6, 3);
    }

    /// <summary>
    /// Paints the body first and then the weave inside it. The weave has fixed places, so a body
    /// has to lie around the middle to show it.
    /// </summary>
    static void Woven(Ink ink, SKPath body, Tone tone) => ink.Solid(body, tone, 9, 3).Within(body, () =>
    {
        // Dashes 11 long repeat every 24, and odd rows start 12 further right, which sets them
        // like bricks. The rows lie at 6, 17, 28 and 39.
        for (int row = 0; row < 4; row++)
            for (int x = -48 + row % 2 * 12; x < 50; x += 24) ink.Line(Curve($"{x} {6 + row * 11}, {x + 11} {6 + row * 11}"), tone.Line.Fade(0.5f), 4);
    });
}
