/*
 * Catalogues the flying and ground effects as Bullet entries in two static tables, and looks them
 * up by key. An entry carries an id, a key, a number, a Flight value, a colour and a lambda that
 * paints it on an Ink. Control runs from All or Find to an entry, and from its lambda to Ink
 * calls, partly through shared painters such as Slash, Flame and Cat. Calls inside a lambda layer
 * over one another, so their order is part of the picture. Coordinates centre on 0,0 with y
 * growing downward, and Point drawings such as the arrow have their tip towards +x.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Core.Shape;
using static Baker.Art.Effects.BulletShapes;
using static Shared.Flight;

namespace Baker.Art.Effects;

/// <summary>Everything that flies: first what the heroes throw, then what their enemies do.</summary>
public static class Bullets
{
    /// <summary>
    /// Builds a fresh joined sequence on each read, heroes before enemies. It has to stay a
    /// computed property: an initialiser here would run before the two arrays below are assigned,
    /// because static initialisers run in textual order, and spreading a null array throws.
    /// </summary>
    public static IEnumerable<Bullet> All => [.. Heroes, .. Enemies];

    /// <summary>
    /// Walks the joined tables and compares keys exactly, case included. A key without an entry
    /// makes First throw InvalidOperationException instead of returning null. If two entries shared
    /// a key, the earlier one would win and a hero would hide an enemy, so keep keys distinct
    /// across both tables.
    /// </summary>
    public static Bullet Find(string key) => All.First(b => b.Key == key);

    /// <summary>
    /// The initialiser hands each painter over as a lambda. Ids here run from 4001 to 4083, except
    /// bullet_dark, which sits third with 4134, so position in the array does not give the id. The
    /// two Beam entries, steam and beam, also set Reach through an object initialiser, which runs
    /// after the constructor and so replaces whatever that left there. Court and courtfly share
    /// Sword; the second turns it by 90 so the upright blade points along +x.
    /// </summary>
    static readonly Bullet[] Heroes =
    [
        new(4001, "drop", 0.045f, Point, Water, k => Drop(k, Water)),
        new(4002, "star", 0.045f, Spin, Light, k => k.Solid(Star(0, 0, 4, 50, 19, 0), Light, 8, 4).Mark(Star(0, 0, 4, 26, 10, 0), SKColors.White)),
        new(4134, "bullet_dark", 0.055f, Point, Dark, k =>
        {
            // The ball goes down first because the crescent below is a flat mark on top of it.
            Ball(k, Dark, 40);
            // Cutting a circle of radius 16, shifted 9 right and 6 up, out of one of radius 20
            // leaves a crescent that is thickest at the lower left. The cut reaches x 23, past the
            // larger circle's edge at 18, so it opens the shape instead of leaving a closed ring.
            k.Mark(Oval(-2, 2, 20, 20).Less(Oval(7, -4, 16, 16)), Hex("#F4E9FF"));
        }),
        new(4003, "nut", 0.045f, Spin, Iron, k => k.Solid(Star(0, 0, 6, 42, 36).Less(Oval(0, 0, 16, 16)), "#B9C7DD", 9, 4)),
        new(4004, "slash_fire", 0.2f, Point, Fire, k => Slash(k, Fire, Ember)),
        new(4005, "slash_light", 0.2f, Point, Light, k => Slash(k, "#FFF3C8", Gold)),
        new(4006, "slash_dark", 0.18f, Point, Dark, k => Slash(k, Dark, "#5B3FA8")),
        new(4007, "slash_wind", 0.18f, Point, Wind, k => Claws(k, Wind, 2)),
        new(4008, "thump", 0.2f, Ground, Iron, k => Dust(k, "#E8D2AC", false)),
        new(4009, "thump_big", 0.26f, Ground, Iron, k => Dust(k, "#E8D2AC", true)),
        new(4010, "anchor", 0.15f, Spin, Water, k =>
        {
            // The loose rope is drawn before the anchor, so the shank covers the end where they
            // meet at about -24, -26.
            k.Rope(Curve("-58 -34, -40 -40, -24 -26"), "#B9C7DD", 8);
            // At shifts the whole anchor by 6, 6, so the coordinates inside are relative to that
            // point and the shank, arms and ring move together.
            k.At(6, 6, () => k.Solid(Limb(-26, -26, 7, 18, 18, 8), "#7F90AD", 4, 3).Rope(Curve("-8 36, 22 30, 36 -4"), "#7F90AD", 14)
                .Rope(Oval(-34, -34, 9, 9), "#7F90AD", 7));
        }),
        new(4011, "bite", 0.17f, Point, Water, k =>
        {
            // The sign s flips y, so one set of points gives both jaws: -1 the upper, 1 the lower.
            foreach (int s in (int[])[-1, 1])
            {
                k.Solid(Blob($"-46 {s * 10}, -40 {s * 40}, 0 {s * 50}, 42 {s * 38}, 50 {s * 10}, 0 {s * 22}"), "#5C86A8", 6, 3);
                // Teeth step by 22 and are 18 wide, which leaves gaps of 4: tooth 0 spans x -38 to
                // -20 and tooth 3 spans 28 to 46. Tips stop at y -2 and 2, so the two rows stay 4
                // units apart. They follow the jaw's Solid so that they lie over it.
                for (int i = 0; i < 4; i++) k.Solid(Blob($"{-38 + i * 22} {s * 22}!, {-20 + i * 22} {s * 24}!, {-29 + i * 22} {s * 2}!"), White, 3, 0, 2.5f);
            }
        }),
        new(4012, "gauntlet", 0.19f, Point, Dark, k => k.Solid(Blob("-50 -20, -10 -24, -10 24, -50 20"), "#5A5478", 6, 3)
            .Solid(Blob("-14 -32, 26 -36, 48 -20, 50 14, 32 34, -14 32"), "#8E96B8", 10, 5).Line(Curve("26 -34, 30 -12, 50 -8"), Ink.Outline, 3.4f)
            .Line(Curve("48 6, 28 6, 28 30"), Ink.Outline, 3.4f)),
        new(4013, "flamewheel", 0.13f, Upright, Fire, k => k
            .Solid(Blob("-20 46, -32 20, -30 -8!, -18 2, -14 -26, 4 -58!, 10 -26, 18 -14, 28 -30!, 32 14, 22 46, 0 52"), Fire, 0, 3)
            .Mark(Blob("-14 44, -19 20, -8 2, 1 -30!, 8 0, 19 16, 15 44, 0 48"), Hex("#FFB03D"))
            .Mark(Blob("-7 44, -9 28, 1 4!, 10 28, 7 44"), Hex("#FFF3C8"))),
        new(4014, "footprint", 0.17f, Ground, Fire, k =>
        {
            k.Solid(Blob("-44 6, -40 -18, -8 -18, 26 -22, 38 0, 26 20, -8 16, -40 24"), "#7A3038", 5, 0);
            // Two flames of unequal size, 0.52 and 0.6, stand on the print. They come after the
            // sole, which would otherwise cover their lower ends.
            Flame(k, Fire, -20, -16, 0.52f);
            Flame(k, Fire, 18, -18, 0.6f);
        }),
        new(4015, "arrow", 0.045f, Point, Wind, k => k.Solid(Limb(-40, 0, 4, 30, 0.1f, 4), Wood, 2, 1).Solid(Blob("26 -15!, 54 0!, 26 15!"), "#DCE6F5", 4, 2)
            .Solid(Blob("-28 0!, -40 -20!, -60 -20!, -50 0!, -60 20!, -40 20!"), Wind, 5, 2)),
        new(4016, "seed", 0.045f, Point, Wind, k => k.Solid(Blob("46 0, 26 -20, -2 -18, -14 0, -2 18, 26 20"), "#C98A5A", 7, 3)
            .Solid(Blob("-8 0, -24 -24, -56 -22!, -42 0, -56 20!, -24 20"), "#7BCB5A", 6, 3)),
        new(4017, "egg", 0.06f, Spin, Light, k => k.Solid(Blob("-44 -6, -26 -40, 10 -36, 34 -44, 48 -10, 38 26, 10 34, -10 48, -38 30"), White, 9, 0)
            .Solid(Oval(2, -4, 19, 18), "#FFB928", 6, 3).Mark(Oval(8, -10, 5, 4), SKColors.White)),
        new(4018, "fat", 0.04f, Point, Light, k => Drop(k, "#FFD060")),
        new(4019, "plate", 0.05f, Upright, Light, k =>
        {
            k.Solid(Oval(0, 18, 52, 18), White, 6, 0).Solid(Blob("-30 14, -20 -10, 10 -16, 32 8, 24 18, -20 20"), "#F2A13C", 6, 3);
            // Each wisp bends 8 to the right and back; x = -14 gives the text "-14 -22, -6 -34,
            // -14 -48". The floats are formatted into point text, so whole values keep a culture's
            // decimal separator out of it.
            foreach (float x in (float[])[-14, 12]) k.Line(Curve($"{x} -22, {x + 8} -34, {x} -48"), SKColors.White, 6);
        }),
        new(4020, "gust", 0.08f, Point, Wind, k => k.Rope(Curve("-50 12, 0 18, 40 6, 44 -26, 14 -34, 4 -12"), "#A8F0CC", 14)
            .Line(Curve("-34 -30!, -10 -30!, -34 -6!, -10 -6!"), SKColors.White, 8)),
        new(4021, "prong", 0.1f, Upright, Water, k => Spout(k, Water)),
        new(4022, "fin", 0.17f, Ground, Water, k => k.Solid(Blob("-40 30!, -20 -20, 30 -52!, 26 -10, 40 30!"), "#5C86A8", 10, 4)
            .Mark(Blob("-60 34, -30 24, 0 32, 30 22, 58 34, 20 42, -24 44"), SKColors.White)),
        new(4023, "cork", 0.04f, Spin, Wind, k => k.Solid(Blob("-34 -22!, 34 -28!, 34 28!, -34 22!"), "#D9A066", 9, 4)
            .Mark(Oval(-8, -6, 5, 4), Hex("#A8713F")).Mark(Oval(12, 8, 5, 4), Hex("#A8713F"))),
        new(4024, "junk", 0.045f, Spin, Wind, k => k.Solid(Oval(-20, -18, 22, 22), "#5CC3F5", 7, 3).Mark(Oval(-14, -24, 6, 5), SKColors.White)
            .Solid(Oval(22, -14, 18, 18), "#F26B5A", 5, 3).Mark(Oval(17, -14, 3, 3), Ink.Outline).Mark(Oval(27, -14, 3, 3), Ink.Outline)
            .Solid(Box(-30, 16, 56, 10, 4), Gold, 3, 2).Solid(Oval(-34, 21, 14, 13).Less(Oval(-34, 21, 5, 5)), Gold, 4, 2)),
        new(4025, "sheep", 0.1f, Upright, Light, k =>
        {
            // Legs come first so that the wool, painted next, overlaps their upper ends.
            foreach (float x in (float[])[-24, -8, 14, 28]) k.Solid(Limb(x, 16, 5, x + 4, 38, 4), Night, 2, 0);
            // Five ovals are merged into one path, so Solid treats the fleece as a single shape;
            // painting them separately would give each its own edge and shading. The path is held
            // in a local and disposed when the lambda ends.
            using var wool = Oval(-4, 0, 32, 20).Plus(Oval(-26, -12, 20, 19)).Plus(Oval(0, -20, 21, 19)).Plus(Oval(22, -8, 18, 18)).Plus(Oval(-34, 6, 16, 15));
            // The head follows the wool and the eye follows the head, since each sits on top of
            // the one before.
            k.Solid(wool, White, 9, 0).Solid(Oval(42, -14, 17, 15, 14), Night, 5, 2).Mark(Oval(46, -17, 4, 5), SKColors.White);
        }),
        new(4026, "bottle", 0.055f, Spin, Water, k => k.Solid(Blob("-46 -18, 6 -20, 22 -9, 44 -9!, 44 9!, 22 9, 6 20, -46 18"), "#7FD6B8", 7, 4)
            .Solid(Box(44, -10, 14, 20, 4), "#D9A066", 3, 2).Solid(Box(-36, -10, 34, 20, 3), White, 3, 0, 2.5f)),
        new(4027, "letter", 0.08f, Upright, Water,
            k => { Paper(k, 44, 28, White); k.Line(Curve("-42 -24!, 0 8!, 42 -24!"), Tone.Of(White).Line, 4).Solid(Oval(0, 6, 9, 9), "#F2574F", 3, 2, 2.5f); }),
        new(4028, "sun", 0.08f, Spin, Light, k => k.Solid(Star(0, 0, 11, 52, 36), "#FF9E3D", 8, 3).Solid(Oval(0, 0, 32, 32), Light, 8, 4)
            .Mark(Oval(-9, -4, 4, 6), Ink.Outline).Mark(Oval(11, -4, 4, 6), Ink.Outline).Line(Curve("-8 10, 1 16, 10 10"), Ink.Outline, 4)),
        new(4029, "noon", 0.07f, Point, Light,
            k => k.Solid(Blob("52 0!, 10 -18, -30 -10, -50 0!, -30 10, 10 18"), Light, 0, 0).Mark(Blob("42 0!, 8 -9, -30 0!, 8 9"), SKColors.White)),
        new(4030, "moth", 0.05f, Upright, Dark, k =>
        {
            // Here s flips x, so the wings mirror each other around x 0; the right one runs from x
            // 4 to 52.
            foreach (int s in (int[])[-1, 1])
                k.Solid(Blob($"{s * 4} -6, {s * 26} -40, {s * 52} -30, {s * 44} 2, {s * 50} 26, {s * 22} 30, {s * 4} 10"), "#B8A8D6", 7, 4)
                    .Mark(Oval(s * 32, -16, 7, 7), Ink.Outline);
            // The body is painted last and bridges the gap of 8 between the wing roots at x -4 and
            // 4.
            k.Solid(Limb(0, -14, 8, 0, 24, 6), "#6F5C93", 3, 2);
        }),
        new(4031, "match", 0.045f, Point, Fire, k =>
        {
            k.Solid(Limb(-48, 0, 5, 20, 0.1f, 5), "#E8C48E", 2, 1);
            // Flame draws upright, so a turn of 90 lays it along +x, the way the match flies.
            k.At(26, 0, () => Flame(k, Fire), 90, 0.62f);
            // The match head follows both stick and flame and hides the place where they join.
            k.Solid(Oval(18, 0, 12, 11), "#D8362F", 4, 2);
        }),
        new(4032, "campfire", 0.14f, Ground, Fire,
            k => { k.Solid(Limb(-40, 34, 8, 36, 22, 8), "#8A5A3C", 4, 2).Solid(Limb(-36, 22, 8, 40, 34, 8), "#8A5A3C", 4, 2); Flame(k, Fire, 0, -8, 1); }),
        new(4033, "yarn", 0.06f, Spin, Water, k => Yarn(k, "#E0608C")),
        new(4034, "net", 0.34f, Ground, Water, k =>
        {
            // One rhombus serves as the net's body, as the limit for the pattern and as the source
            // of the smaller rhombuses. The callback below uses it too, so it must run before the
            // path is disposed at the end of this lambda.
            using var sq = Blob("-54 0!, 0 -36!, 54 0!, 0 36!");
            k.Solid(sq, "#5F8FD0", 5, 3)
                .Within(sq, () =>
                {
                    // Sizes go from large to small because each rhombus covers the middle of the
                    // previous one; in rising order the 0.72 one would hide the rest. Scaling
                    // keeps them concentric since the shape is centred on 0,0: the half width 54
                    // becomes about 39, 25 and 12.
                    foreach (var (s, c) in ((float, string)[])[(0.72f, "#FFFDF6"), (0.46f, "#E0608C"), (0.22f, "#FFCB3D")])
                        k.Mark(sq.Scaled(s, s), Hex(c));
                    // Eleven slanted stripes, 11 apart: i = -5 runs from x -85 to -25 and i = 5
                    // from 25 to 85. They overshoot the rhombus, which ends at 54, and rely on
                    // Within to keep them inside it.
                    for (int i = -5; i < 6; i++) k.Line(Curve($"{i * 11 - 30} -20!, {i * 11 + 30} 20!"), Ink.Outline.Fade(0.25f), 2);
                });
        }),
        new(4035, "armour", 0.16f, Upright, Dark, k => k.Solid(Blob("-26 -46!, 14 -46!, 16 4, 46 14, 50 42!, -28 42!"), "#8E96B8", 10, 5)
            .Solid(Oval(-6, -46, 21, 7), "#2A2140", 0, 0).Solid(Blob("-30 32, 52 32, 54 46, -30 46"), "#5A5478", 3, 2)
            .Line(Curve("-26 -14, 14 -14"), Hex("#5A5478"), 4)),
        new(4036, "court", 0.07f, Upright, Light, k => Sword(k)),
        new(4037, "courtfly", 0.07f, Point, Light, k => k.At(0, 0, () => Sword(k), 90)),
        new(4038, "wave_light", 0.1f, Point, Light, k => Slash(k, "#FFF3C8", Light)),
        new(4039, "blessing", 1.5f, Ground, Light, k => Ring(k, Light, 12)),
        new(4040, "petallight", 0.62f, Ground, Light, k =>
        {
            // The cover is larger than the pages painted over it, 56 against 49 to each side, so a
            // margin of it stays visible.
            k.Solid(Blob("0 30!, -56 24!, -48 -26!, 0 -20!, 48 -26!, 56 24!"), "#E0608C", 4, 2);
            foreach (int s in (int[])[-1, 1])
            {
                // Both pages share the points 0 24 and 0 -24, so they meet at the fold whichever
                // way s mirrors them.
                k.Solid(Blob($"0 24!, {s * 24} 13, {s * 49} 17!, {s * 42} -32!, {s * 20} -36, 0 -24!"), White, 5, 0, 2);
                // Text lines sit on both pages; with s = 1 and y = -20 the points are 9 -17, 22
                // -23 and 36 -21. They have to follow the page's Solid within the same turn of the
                // loop.
                foreach (int y in (int[])[-20, -9, 2]) k.Line(Curve($"{s * 9} {y + 3}, {s * 22} {y - 3}, {s * 36} {y - 1}"), Hex(Gold), 3.5f);
            }
        }),
        new(4041, "snowball", 0.045f, Point, Water, k => Ball(k, "#F4F9FF", 38)),
        new(4042, "flake", 0.06f, Spin, Water, k =>
        {
            // The colour loop is the outer one, so six wide blue arms are finished before the
            // narrower white ones start. With the loops swapped, a later arm's blue would run over
            // white already drawn near the centre.
            foreach (var (color, width) in ((SKColor, float)[])[(Hex("#3F8FD8"), 16), (SKColors.White, 9)])
                for (int i = 0; i < 6; i++)
                    k.At(0, 0, () => k.Line(Curve("0 0!, 0 -44!"), color, width).Line(Curve("-13 -37!, 0 -25!, 13 -37!"), color, width - 2), i * 60);
            // The centre dot comes last to cover the crossing of the arms.
            k.Mark(Oval(0, 0, 9, 9), Hex("#8FD0F8"));
        }),
        new(4043, "blink", 0.16f, Spin, Dark, k =>
        {
            k.Solid(Blob("-54 10!, 0 -8, 54 -10!, 0 8"), Dark, 0, 0).Mark(Blob("-36 6!, 0 -3, 36 -6!, 0 3"), SKColors.White);
            // The small star goes over the middle of the streak, so it must stay after it.
            k.Solid(Star(0, 0, 4, 26, 8), "#D8C0FF", 0, 0, 2.5f);
        }),
        new(4044, "page", 0.05f, Spin, Light, k => k.Solid(Star(0, 0, 5, 48, 23), "#FFF3D2", 9, 0).Line(Curve("0 0!, 0 -44!"), Tone.Of(Light).Shade, 3)
            .Line(Curve("0 0!, 40 -12!"), Tone.Of(Light).Shade, 3).Line(Curve("0 0!, -40 -12!"), Tone.Of(Light).Shade, 3)),
        new(4045, "spark", 0.05f, Point, Light, k => k.Solid(Blob("54 0!, 8 -20!, 14 -4!, -46 -14!, -6 14!, -12 2!, 30 18!"), "#FFE66B", 0, 0)
            .Mark(Blob("38 0!, 10 -8!, 0 2!, 22 9!"), SKColors.White)),
        new(4046, "bigstar", 0.12f, Upright, Light, k => k.Solid(Star(0, 4, 5, 54, 27), Light, 12, 5).Mark(Oval(-8, -14, 6, 10), SKColors.White)),
        new(4047, "spring", 0.22f, Upright, Light, k =>
        {
            // Each coil sits 17 above the one before. Coil 0 starts at y 42 and ends at 28, and
            // coil 1 starts at 25, close enough for the thick rope to look continuous. Changing
            // the step opens gaps or crowds the coils.
            for (int i = 0; i < 4; i++)
                k.Rope(Curve($"-22 {42 - i * 17}, 0 {48 - i * 17}, 22 {40 - i * 17}, 0 {32 - i * 17}, -22 {28 - i * 17}"), "#B9C7DD", 7);
            // The head reaches down to y -10 and is painted after the coils, so it hides the top
            // end of the spring at y -23.
            k.Solid(Oval(0, -32, 24, 22), "#F26B5A", 7, 4).Mark(Oval(-7, -35, 4, 5), Ink.Outline).Mark(Oval(9, -35, 4, 5), Ink.Outline)
                .Line(Curve("-8 -24, 1 -18, 10 -24"), Ink.Outline, 4);
        }),
        new(4048, "oil", 0.11f, Point, Light, k => Drop(k, "#E8A62E")),
        new(4049, "scythe", 0.09f, Spin, Dark, k => k.Solid(Blob("-44 24!, -40 -24, 0 -48, 48 -28!, 10 -22, -16 4"), "#C9A7FF", 0, 0)
            .Mark(Blob("-36 10!, -30 -22, 0 -40, 36 -30!, 4 -28, -18 -8"), Hex(Dark)).Solid(Limb(-40, 22, 6, 10, 44, 6), "#6A4254", 3, 2)),
        new(4050, "carrier", 0.05f, Point, White, k => k.Mark(Star(0, 0, 4, 26, 6, 0), SKColors.White.Fade(0.7f))),
        new(4051, "lullaby", 0.15f, Upright, Dark, k =>
        {
            Moon(k, "#F4E9C8");
            // The face uses fixed coordinates that suit Moon as called here, without its third
            // argument; they do not follow if the moon is resized.
            k.Line(Curve("-26 -4, -20 1, -14 -4"), Ink.Outline, 4).Mark(Oval(-14, 14, 5, 6), Hex("#8E2F52")).Mark(Oval(30, -22, 8, 7), Ink.Outline)
                .Line(Curve("37 -24!, 37 -50!, 50 -44!"), Ink.Outline, 4.5f);
        }),
        new(4052, "wax", 0.06f, Point, Fire, k => { k.At(-20, 0, () => Flame(k, Fire), -90, 0.8f); k.Solid(Oval(12, 0, 30, 29), "#FFF3D9", 9, 0); }),
        new(4053, "waxburst", 0.2f, Ground, Fire,
            k => k.Solid(Blob("-50 6, -30 -14, -40 -40!, -10 -22, 0 -52!, 14 -22, 42 -38!, 32 -10, 54 8, 26 22, -26 22"), "#FFF3D9", 10, 0)
            .Mark(Oval(0, 2, 26, 10), Hex(Ember))),
        new(4054, "waxdrop", 0.15f, Fall, Fire,
            k => { Flame(k, Fire, 0, -14, 0.95f); k.Solid(Blob("-22 20, -14 2, 0 -14!, 14 2, 22 20, 0 46"), "#FFF3D9", 8, 0); }),
        new(4055, "rocket", 0.055f, Point, Fire, k =>
        {
            // Turned by -90, the upright flame trails towards -x behind the rocket. It is painted
            // before the hull, which starts at x -28 and overlaps the flame's root.
            k.At(-40, 0, () => Flame(k, Fire), -90, 0.55f);
            k.Solid(Box(-28, -14, 52, 28, 5), "#3B4A9E", 7, 3).Solid(Blob("20 -20!, 54 0!, 20 20!"), "#FF5FA2", 5, 3)
                .Solid(Box(-10, -14, 10, 28, 0), "#FFD84F", 3, 1);
        }),
        new(4056, "sparkle", 0.045f, Spin, Light, k => k.Solid(Star(0, 0, 8, 46, 17), "#FF8FD0", 0, 0).Mark(Star(0, 0, 8, 28, 10), SKColors.White)),
        new(4057, "acorn", 0.045f, Spin, Wind, k => Acorn(k)),
        new(4058, "acornrain", 0.13f, Fall, Wind, k => Acorn(k)),
        new(4059, "pappus", 0.045f, Upright, Wind, k => Pappus(k)),
        new(4060, "achoo", 0.07f, Upright, Wind, k => Pappus(k)),
        new(4061, "bubble", 0.08f, Point, Water, k =>
        {
            // The silhouette and the first mark use the same oval and should change together. The
            // paler oval is 10 smaller and shifted 4 right and 4 up, so the darker rim is 6 wide
            // at the right and top but 14 at the left and bottom.
            k.Silhouette(Oval(0, 0, 44, 44)).Mark(Oval(0, 0, 44, 44), Hex("#A8E2FF")).Mark(Oval(4, -4, 34, 34), Hex("#DDF6FF"))
                .Mark(Oval(16, -18, 11, 7, 40), SKColors.White).Mark(Oval(-18, 20, 6, 4, 40), SKColors.White);
        }),
        new(4062, "tide", 1.5f, Ground, Water, k =>
        {
            Ring(k, Water, 15);
            // Fourteen steps of 0.449 radians make about 6.286, one full turn, so the foam spots
            // spread evenly over an ellipse of 55 by 32, raised by 3. A different count needs a
            // step of 2π divided by that count.
            for (int i = 0; i < 14; i++) k.Mark(Oval(MathF.Cos(i * 0.449f) * 55, MathF.Sin(i * 0.449f) * 32 - 3, 5, 3.4f), SKColors.White);
        }),
        new(4063, "boat", 0.07f, Point, Water, k => Boat(k)),
        new(4064, "flood", 0.15f, Point, Water, k =>
        {
            k.Solid(Blob("-52 46!, -40 0, -10 -30, 30 -30, 48 -8!, 26 -8, 24 8, 40 46!"), Water, 12, 5)
                .Mark(Blob("-4 -22, 26 -26, 44 -8!, 22 -10"), SKColors.White);
            // The boat is the full-size drawing at 0.42. Its keel at y 30 lands at -34 + 30 × 0.42
            // = -21.4, below the wave's top edge at about -30, so the boat overlaps the water
            // instead of floating above it.
            k.At(-6, -34, () => Boat(k), scale: 0.42f);
        }),
        new(4065, "feather", 0.045f, Point, Dark, k => Feather(k, "#8A7AB8")),
        new(4066, "lightsout", 0.06f, Point, Dark,
            k => k.Solid(Blob("58 0!, 0 -9, -56 0!, 0 9"), "#2A1B3D", 0, 0).Mark(Blob("46 0!, 0 -4, -30 0!, 0 4"), Hex("#C9A7FF"))),
        new(4067, "roar", 0.42f, Ground, Light, k =>
        {
            // Three flattened rings; the height is 0.66 of the width, so 56 gives about 37. The
            // test r > 50 picks out the outer ring for orange and leaves 42 and 28 in Light.
            foreach (float r in (float[])[56, 42, 28]) k.Line(Oval(0, 0, r, r * 0.66f), Hex(r > 50 ? "#FF9E3D" : Light), 8);
            k.Mark(Star(0, 0, 12, 24, 16), SKColors.White);
        }),
        new(4068, "teacup", 0.055f, Spin, Fire, k => k.Rope(Oval(38, -2, 13, 13), White, 8).Solid(Blob("-38 -26!, 36 -26!, 28 20, 0 32, -30 20"), White, 9, 0)
            .Solid(Oval(-1, -26, 37, 10), "#C9783F", 3, 0).Line(Curve("-32 -2, 0 6, 32 -2"), Hex("#3FA7A3"), 6)),
        new(4069, "teapuddle", 0.26f, Ground, Fire, k =>
        {
            Puddle(k, "#F0B45A");
            // The two white strokes cross at -18, -2, the centre of the oval, so all three must
            // move together.
            k.Solid(Oval(-18, -2, 15, 10), "#FFE98F", 3, 2, 2.6f).Line(Curve("-30 -2, -6 -2"), SKColors.White, 2.4f)
                .Line(Curve("-18 -10, -18 6"), SKColors.White, 2.4f);
            // Wisps lean 7 right and return: x = 34 gives 34 -16, 41 -30, 34 -44.
            foreach (float x in (float[])[-8, 14, 34]) k.Line(Curve($"{x} -16, {x + 7} -30, {x} -44"), SKColors.White.Fade(0.9f), 6);
        }),
        new(4070, "steam", 0.12f, Beam, White, k =>
        {
            // Puffs shrink from front to back, and each later one overlaps its larger neighbour.
            // Width and shading both derive from r, so the first is 27.6 by 24 with a shading
            // value of 8.4.
            foreach (var (x, r) in ((float, float)[])[(38, 24), (10, 19), (-14, 14), (-36, 9)]) k.Solid(Oval(x, 0, r * 1.15f, r), "#F4F8FF", r * 0.35f, 0);
        })
        { Reach = 0.75f },
        new(4071, "blade_fan", 0.06f, Point, Wind, k => Slash(k, Wind, "#D2FFE8")),
        new(4072, "foxfire", 0.06f, Point, Wind,
            k => { k.At(0, 0, () => Flame(k, Wind), 90, 1); k.Mark(Oval(8, -6, 4, 5), Ink.Outline).Mark(Oval(8, 7, 4, 5), Ink.Outline); }),
        new(4073, "bee", 0.045f, Point, Light, k =>
        {
            // Wings go down before the body so that it covers their roots.
            k.Solid(Oval(-12, -28, 14, 22, -24), "#EAF6FF", 4, 0).Solid(Oval(12, -30, 14, 22, 20), "#EAF6FF", 4, 0);
            using var body = Oval(0, 4, 40, 27);
            // The stripes run from y -30 to 36 while the body spans -23 to 31, so Within has to
            // trim them. Eye, brow and sting come after it because they are not subject to that
            // limit; the sting reaches x -56, outside the body.
            k.Solid(body, Gold, 8, 4).Within(body, () => { foreach (float x in (float[])[-18, 2]) k.Line(Curve($"{x} -30, {x + 4} 36"), Ink.Outline, 10); })
                .Mark(Oval(24, 0, 5, 7), Ink.Outline).Line(Curve("16 -14!, 32 -8!"), Ink.Outline, 5).Solid(Blob("-38 -2!, -56 4!, -38 10!"), Night, 2, 0);
        }),
        new(4074, "honeyring", 1.5f, Ground, Light, k =>
        {
            Ring(k, "#F2A62E", 15);
            // Twelve steps of 0.5236 radians close the circle. Six points of radius 5 with an
            // inner radius of 4.4 look almost like a plain hexagon, whose edge midpoints would lie
            // at 5 × cos 30° ≈ 4.33.
            for (int i = 0; i < 12; i++) k.Mark(Star(MathF.Cos(i * 0.5236f) * 50, MathF.Sin(i * 0.5236f) * 29, 6, 5, 4.4f), Hex("#FFE79A"));
        }),
        new(4075, "tongue", 0.09f, Point, Water, k => k.Solid(Blob("-56 -9, -10 -11, 26 -19, 54 0, 26 19, -10 11, -56 9"), "#FF7F9A", 7, 4)
            .Line(Curve("-30 0, 30 0"), Tone.Of("#FF7F9A").Shade, 4)),
        new(4076, "flop", 0.4f, Ground, Water, k =>
        {
            k.Solid(Blob("-56 16, -40 -6, -52 -36!, -22 -16, -12 -50!, 4 -16, 26 -50!, 26 -14, 54 -30!, 42 -4, 58 16, 20 30, -20 30"), Water, 10, 5)
                .Mark(Oval(0, 10, 34, 9), Hex("#C8EEFF"));
            // The crown is drawn around its own base and moved up by 4, after the splash so that
            // it stays on top.
            k.At(0, -4, () => k.Solid(Blob("-16 0!, -20 -20!, -8 -12, 0 -26!, 8 -12, 20 -20!, 16 0!"), Gold, 3, 2));
        }),
        new(4077, "belldome", 1.5f, Ground, Water, k =>
        {
            // The glass is filled once and stroked twice below, so it is kept in a local and
            // disposed when the lambda ends.
            using var glass = Blob("-56 18!, -50 -18, -26 -44, 0 -50, 26 -44, 50 -18, 56 18!, 32 32, 0 36, -32 32");
            // The rim repeats the five lowest points of the glass as an open curve. Change a point
            // in one and the other must follow, or the brass band leaves the edge.
            using var rim = Curve("-56 18, -32 32, 0 36, 32 32, 56 18");
            Tone brass = "#E0A13C";
            // The fill has an opacity of 0.2, so whatever lies behind the dome shows through.
            // Brass parts are stroked twice, wide in the dark tone and then narrower in the base
            // tone; for the rim, 5.4 and 4 leave a dark edge of 0.7 on each side. Swapping a pair
            // would bury the lighter stroke.
            k.Mark(glass, Hex("#9FDFFF").Fade(0.2f)).Line(glass, brass.Line, 2.6f).Line(glass, brass.Base, 1.5f)
                .Line(Curve("-45 -4, -37 -25, -21 -38"), SKColors.White.Fade(0.85f), 2.4f)
                .Line(Oval(0, -56, 5, 5), brass.Line, 3).Line(Oval(0, -56, 5, 5), brass.Base, 1.7f)
                .Line(Curve("-12 -49, 0 -51, 12 -49"), brass.Line, 5.4f).Line(Curve("-12 -49, 0 -51, 12 -49"), brass.Base, 4)
                .Line(rim, brass.Line, 5.4f).Line(rim, brass.Base, 4);
            // Rivets follow the rim, as 0, 36 and 32, 32 show, and are mirrored through -x. For x
            // = 0 both marks fall on the same spot, so the four pairs show as seven rivets.
            foreach (var (x, y) in ((float, float)[])[(0, 36), (17, 35.2f), (32, 32), (46, 25)])
                k.Mark(Oval(x, y, 1, 1), Hex(White)).Mark(Oval(-x, y, 1, 1), Hex(White));
        }),
        new(4078, "beam", 0.09f, Beam, Light, k => k.Mark(Blob("-56 -9!, 46 -28!, 58 0, 46 28!, -56 9!"), Hex("#FFB52E").Fade(0.7f))
            .Mark(Blob("-56 -6!, 46 -19!, 55 0, 46 19!, -56 6!"), Hex("#FFE98F")).Mark(Blob("-56 -3!, 44 -9!, 50 0, 44 9!, -56 3!"), SKColors.White))
        { Reach = 1.35f },
        new(4079, "card", 0.045f, Spin, Dark, k => { Paper(k, 27, 38, White); k.Mark(Blob("0 -20!, 15 0!, 0 20!, -15 0!"), Hex("#E8455F")); }),
        new(4080, "joke", 0.07f, Spin, Dark, k => k.Solid(Blob("-40 -30, 0 -22, 40 -30, 38 14, 0 46, -38 14"), "#A6E22E", 10, 4)
            .Mark(Blob("-28 -10!, -16 -18, -6 -8!, -16 -4"), Ink.Outline).Mark(Blob("28 -10!, 16 -18, 6 -8!, 16 -4"), Ink.Outline)
            .Mark(Blob("-22 8!, 0 14, 22 8!, 0 34"), Ink.Outline)),
        new(4081, "giggle", 0.06f, Upright, Dark, k =>
        {
            k.Solid(Blob("-46 -6, -36 -34, 0 -40, 38 -34, 48 -4, 32 24, 0 26, -18 46!, -20 22, -40 16"), "#FFFDF6", 8, 0);
            // The text is scaled before it is moved, so the shift stays a full 6 units; in the
            // other order it would shrink to 4.8.
            k.Line(Letters.Write("ha!").Scaled(0.8f, 0.8f).Moved(0, -6), Hex(Dark), 7);
        }),
        new(4082, "moon", 0.42f, Fall, Dark, k =>
        {
            Moon(k, "#F4EFD8", 1.24f);
            k.Mark(Oval(-34, 12, 6, 6), Hex("#D8CFA8")).Mark(Oval(-16, 32, 5, 5), Hex("#D8CFA8"));
            // The same Cat as the entry below, at 0.44: its x range of -58 to 54 becomes about -22
            // to 28, which lets it sit on the moon. It follows the craters so that none lands on
            // it.
            k.At(4, 22, () => Cat(k), scale: 0.44f);
        }),
        new(4083, "cat", 0.24f, Point, Dark, k => Cat(k)),
    ];

    /// <summary>
    /// Ids run from 4084 to 4125 and then jump to 4250 and 4251. The candle entry passes the method
    /// itself, which works as long as Candle takes nothing but the Ink; the others wrap their calls
    /// in lambdas to supply tones and sizes.
    /// </summary>
    static readonly Bullet[] Enemies =
    [
        new(4084, "bump", 0.15f, Ground, Iron, k => Spores(k, "#EBDCC4")),
        new(4085, "goo", 0.045f, Point, Wind, k => Splat(k, "#7ED957")),
        new(4086, "custard", 0.055f, Point, Light, k => Splat(k, "#FFB84D")),
        new(4087, "tuskwave", 0.12f, Ground, Fire, k => k.Solid(Blob("-54 20!, -36 -14!, -22 6!, -4 -36!, 14 2!, 32 -22!, 54 20!, 0 30"), "#A8704E", 9, 4)),
        new(4088, "ice", 0.045f, Point, Water,
            k => k.Solid(Blob("52 0!, 6 -17!, -38 -8!, -30 0!, -40 10!, 4 16!"), "#A8DCFF", 6, 4).Mark(Blob("40 0!, 6 -8!, -18 0!"), SKColors.White)),
        new(4089, "peck", 0.04f, Point, Light, k => k.Solid(Blob("46 0!, 14 -22, -24 -20, -42 0, -24 20, 14 22"), "#FFD84F", 8, 4)),
        new(4090, "quill", 0.045f, Point, Dark, k => Feather(k, "#9A7AE0")),
        new(4091, "shard", 0.1f, Upright, Water, k => Crystal(k, "#6FB7F2")),
        new(4092, "wispfire", 0.05f, Point, Water, k => k.At(0, 0, () => Flame(k, Water), 90)),
        new(4093, "lantern", 0.055f, Spin, Fire, k => Lantern(k)),
        new(4094, "lampfire", 0.18f, Ground, Fire,
            k => { k.At(0, 26, () => Puddle(k, "#7A4A5E"), scale: 0.9f); Flame(k, Fire, -20, -2, 0.7f); Flame(k, Fire, 18, -8, 0.85f); }),
        new(4095, "root", 0.11f, Upright, Wind, k => Root(k, "#9A6A4A")),
        new(4096, "spore", 0.06f, Upright, Dark, k => Spores(k, "#B58CE0")),
        new(4097, "sporeheal", 0.06f, Upright, Wind, k =>
        {
            Spores(k, "#FFB0D0");
            // Two rounded bars, both centred on 0, -1, are merged into one plus sign and laid over
            // the spores.
            k.Mark(Box(-5, -16, 10, 30, 3).Plus(Box(-15, -6, 30, 10, 3)), SKColors.White);
        }),
        new(4098, "claw", 0.17f, Point, Iron, k =>
        {
            // Mirroring y with s gives two claws whose points end at x 46, at y -14 and 14.
            foreach (int s in (int[])[-1, 1])
                k.Solid(Blob($"-46 {s * 4}, -36 {s * 38}, 10 {s * 50}, 46 {s * 14}!, 12 {s * 24}, -12 {s * 14}"), "#B9C7DD", 9, 5);
        }),
        new(4099, "ember", 0.045f, Point, Fire, k => k.Solid(Blob("-34 -20!, 0 -38!, 36 -16!, 32 22!, -4 36!, -36 16!"), "#7A3038", 8, 3)
            .Line(Curve("-20 -12!, 0 0!, 20 -14!"), Hex(Ember), 6).Line(Curve("0 0!, -4 24!"), Hex(Ember), 6)),
        new(4100, "chip", 0.045f, Spin, Light, k => k.Solid(Box(-48, -12, 96, 24, 5), "#FFD45C", 7, 4)),
        new(4101, "brick", 0.06f, Spin, Fire, k => k.Solid(Box(-42, -26, 84, 52, 7), "#D8603F", 10, 5).Line(Curve("-40 0!, 40 0!"), Hex(Ember), 4)
            .Line(Curve("-6 -24!, -6 0!"), Hex(Ember), 4).Line(Curve("16 0!, 16 24!"), Hex(Ember), 4)),
        new(4102, "thistle", 0.04f, Point, Wind, k => Thorn(k, "#C9A25A")),
        new(4103, "whistle", 0.06f, Upright, Wind,
            k => k.Solid(Oval(-18, 28, 22, 18, -18), Wind, 6, 4).Solid(Blob("-2 24!, -2 -46!, 34 -34, 38 -6!, 26 -16, 8 -20, 8 24!"), Wind, 5, 3)),
        new(4104, "lint", 0.05f, Point, Iron,
            k => k.Solid(Star(0, 0, 15, 44, 34), "#B8AFC6", 10, 0).Mark(Oval(-10, 4, 5, 4), Hex("#8A7FA0")).Mark(Oval(12, -8, 5, 4), SKColors.White)),
        new(4105, "tick", 0.05f, Point, Light,
            k => k.Solid(Blob("54 0!, 16 -17!, 18 -6!, -34 -6!, -34 6!, 18 6!, 16 17!"), Night, 4, 2).Solid(Oval(-36, 0, 15, 15), Gold, 4, 3)),
        new(4106, "candle", 0.05f, Spin, Fire, Candle),
        new(4107, "mitten", 0.055f, Point, Water, k => k.At(0, 0, () => k.Solid(Blob("-26 26, -30 -16, -8 -46, 24 -38, 32 -4, 26 26"), "#E0608C", 9, 4)
            .Solid(Blob("-26 12, -50 -8, -44 -24, -26 -10"), "#E0608C", 4, 3).Solid(Box(-30, 20, 62, 22, 8), White, 5, 0), 90)),
        new(4108, "ink", 0.05f, Point, Dark, k => Splat(k, Night)),
        new(4109, "inkpool", 0.24f, Ground, Dark, k =>
        {
            Puddle(k, Night);
            // These drops lie to either side of the puddle and take the same tone, so recolour all
            // three together.
            k.Solid(Oval(-54, 22, 7, 5), Night, 2, 1).Solid(Oval(56, -18, 6, 4), Night, 2, 1);
        }),
        new(4110, "word", 0.045f, Spin, Dark, k => { Paper(k, 36, 36, "#F4E9CE"); k.Line(Letters.Write("A"), Ink.Outline, 9); }),
        new(4111, "hail", 0.045f, Point, Water, k => { Ball(k, "#CDE8FF", 36); k.Line(Curve("-16 10, -4 16, 8 14"), Hex("#8FBEE8"), 4); }),
        new(4112, "ore", 0.06f, Spin, Light, k => k.Solid(Blob("-40 10!, -34 -26!, 0 -42!, 36 -24!, 42 12!, 10 38!, -22 34!"), "#6B5A7A", 10, 5)
            .Line(Curve("-36 -8!, -8 0!, 4 -20!, 38 -4!"), Hex(Gold), 9)),
        new(4113, "bill", 0.045f, Spin, Light, k =>
        {
            Paper(k, 30, 40, White);
            foreach (float y in (float[])[-22, -8]) k.Line(Curve($"-18 {y}!, 16 {y}!"), Hex("#9A90A8"), 4);
            // The ring is stroked, not filled, so the paper stays visible inside it.
            k.Line(Oval(4, 16, 14, 12, -16), Hex("#E8455F"), 5);
        }),
        new(4114, "crownjelly", 0.06f, Point, Dark, k =>
        {
            k.Solid(Blob("-40 30, -36 -4, 0 -20, 36 -4, 40 30, 0 36"), "#B06BE8", 9, 4).Mark(Oval(-8, 10, 4, 6), Ink.Outline)
                .Mark(Oval(14, 10, 4, 6), Ink.Outline);
            // The crown's base is moved to y -16, just below the jelly's top at -20, so the two
            // overlap and no gap shows.
            k.At(0, -16, () => k.Solid(Blob("-18 0!, -24 -24!, -9 -14, 0 -32!, 9 -14, 24 -24!, 18 0!"), Gold, 4, 2));
        }),
        new(4115, "bramble", 0.14f, Upright, Wind, k => { Root(k, "#4FA65E"); k.Solid(Blob("-4 -46, -22 -56!, 2 -60, 20 -52!"), "#7BCB5A", 3, 2); }),
        new(4116, "petal", 0.055f, Spin, Fire,
            k => k.Solid(Blob("50 0!, 10 -26, -34 -18, -46 0!, -34 18, 10 26"), "#FF9A4D", 9, 4).Line(Curve("-34 0, 30 0"), Hex(Ember), 5)),
        new(4117, "broadside", 0.055f, Point, Water, k => k.Solid(Blob("46 2, 22 -18, -16 -16, -36 0, -16 20, 22 20"), "#A9C0DC", 8, 4)
            .Solid(Blob("-30 0!, -58 -20!, -50 0!, -58 22!"), "#7F9AC0", 4, 2).Mark(Oval(28, -2, 4, 5), Ink.Outline)
            .Solid(Blob("2 -16, 12 -34, 32 -34, 42 -14!, 20 -20"), Night, 4, 2)),
        new(4118, "boil", 0.06f, Point, Fire,
            k => { Ball(k, "#FF8A5A", 36); foreach (float x in (float[])[-14, 12]) k.Line(Curve($"{x} -34, {x + 8} -44, {x} -56"), SKColors.White, 6); }),
        new(4119, "slam", 0.42f, Ground, Iron, k => Dust(k, "#D8C0E8", true)),
        new(4120, "rime", 0.11f, Upright, Water,
            k => k.Solid(Blob("-28 44!, -18 -10, 4 -54!, 14 -8, 28 44!, 0 50"), "#E4F4FF", 10, 0).Mark(Blob("2 -36!, 4 36!, 16 36!, 8 -6"), SKColors.White)),
        new(4121, "chandelier", 0.3f, Fall, Light, k =>
        {
            k.Line(Curve("0 -54, 0 -20"), Ink.Outline, 5).Solid(Oval(0, 12, 50, 13), Gold, 6, 4);
            // Candle is reused at 0.42: its foot at y 44 lands at -8 + 44 × 0.42 ≈ 10.5, inside
            // the dish centred on y 12. The dish must be painted first for the candles to stand in
            // it.
            foreach (float x in (float[])[-38, -13, 13, 38]) k.At(x, -8, () => Candle(k), scale: 0.42f);
            // Each pendant is built around its own x; -30 gives -30 24, -23 38, -30 48 and -37 38.
            foreach (float x in (float[])[-30, 0, 30]) k.Solid(Blob($"{x} 24!, {x + 7} 38, {x} 48, {x - 7} 38"), "#BFEFFF", 3, 2, 2.5f);
        }),
        new(4122, "teapot", 0.16f, Spin, Fire, k => k.Rope(Oval(-38, 0, 15, 18), "#B8784A", 9)
            .Solid(Blob("28 4, 44 -10, 56 -28!, 62 -12, 42 18"), "#D89A5A", 5, 3).Solid(Oval(0, 4, 38, 34), "#D89A5A", 12, 5)
            .Solid(Blob("-22 -26, 0 -34, 22 -26, 0 -20"), "#F4D9A8", 3, 2).Solid(Oval(0, -38, 8, 7), "#F4D9A8", 2, 1)),
        new(4123, "chapter", 0.07f, Point, Dark, k => Book(k, "#7A5AA8")),
        new(4124, "coin", 0.05f, Spin, Light, k => k.Solid(Oval(0, 0, 24, 42), Gold, 9, 5).Line(Oval(0, 0, 12, 27), Tone.Of(Gold).Shade, 4)),
        new(4125, "ledger", 0.36f, Fall, Light, k =>
        {
            k.Solid(Blob("-54 30!, -46 -34!, 0 -14!, 46 -34!, 54 30!, 0 46!"), "#3F4A6E", 6, 4)
                .Solid(Blob("-44 24!, -38 -26!, 0 -8!, 38 -26!, 44 24!, 0 38!"), White, 7, 0);
            // Each pass draws one line per page, sloping down towards the fold: y = 0 runs from 30
            // out at -6 to 8 out at 4, and y = 12 puts the same pair 12 lower.
            foreach (float y in (float[])[0, 12])
                k.Line(Curve($"-30 {y - 6}!, -8 {y + 4}!"), Hex("#9A90A8"), 3.4f).Line(Curve($"30 {y - 6}!, 8 {y + 4}!"), Hex("#E8455F"), 3.4f);
        }),
        new(4250, "claw_gold", 0.16f, Point, Light, k => Claws(k, Gold, 3)),
        new(4251, "claw_lion", 0.22f, Point, Fire, k => Claws(k, "#FF8A2E", 3)),
    ];
}
