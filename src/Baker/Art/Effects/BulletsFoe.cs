/*
 * Defines the enemies' Bullet entries together with small painters that draw recurring figures on
 * an Ink. A table entry holds a lambda, or the painter itself, and calling it draws the figure
 * around 0,0 with y growing downward. Painters that take a Tone derive their darker and lighter
 * details from it, so one drawing serves several colours. They keep no state of their own, but the
 * order of calls inside them matters, because later shapes cover earlier ones.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Shape;
using static Shared.Flight;

namespace Baker.Art.Effects;

public static partial class Bullets
{
    /// <summary>
    /// Parses a hex string for calls such as Mark and Line that are given an SKColor; Solid and
    /// Rope are passed strings directly as tones. SKColor.Parse throws on malformed text, so a
    /// typing error surfaces when the entry is painted, not when the table is built.
    /// </summary>
    static SKColor Color(this string hex) => SKColor.Parse(hex);

    /// <summary>
    /// The loose end is roped first so that the ball covers the join. Bands run from x -36 to 44,
    /// just past the ball's -34 to 42, and Within trims them. The ball path is used twice and
    /// disposed on return, so the callback must run before then.
    /// </summary>
    static void Yarn(Ink k, Tone t) { using var ball = Oval(4, 0, 38, 37); k.Rope(Curve("-30 22, -46 30, -58 20"), t, 6).Solid(ball, t, 10, 4).Within(ball, () => { foreach (float d in (float[])[-22, -8, 6, 20]) k.Line(Curve($"-36 {d - 8}, 4 {d + 9}, 44 {d - 8}"), t.Shade, 4); }); }
    /// <summary>
    /// Drawn upright with the tip at y -56; callers that need it flying forward turn it by 90. The
    /// guard follows the blade and covers its foot, since it starts at y 22 and the blade ends at
    /// 24. The gold strip shades the right half.
    /// </summary>
    static void Sword(Ink k) => k.Solid(Blob("-9 24!, -10 -30, 0 -56!, 10 -30, 9 24!"), "#FFE79A", 0, 0).Mark(Blob("1 22!, 1 -50!, 8 -28, 7 22!"), Gold.Color()).Solid(Box(-24, 22, 48, 11, 5), Gold, 3, 2).Solid(Limb(0, 36, 5, 0, 50, 5), "#6A4254", 2, 1);
    /// <summary>
    /// The cap is painted over the nut: the nut's top edge is at y -6 and the cap reaches down to
    /// 4, so the overlap hides the seam.
    /// </summary>
    static void Acorn(Ink k) => k.Solid(Blob("-26 -6, 26 -6, 22 22, 0 46!, -22 22"), "#D8A05A", 8, 4).Solid(Blob("-34 -2, -30 -26, 0 -38, 30 -26, 34 -2, 0 4"), "#8A5A32", 7, 4).Line(Curve("0 -38, 6 -50"), Ink.Outline, 6);
    /// <summary>
    /// Seven strands fan out 24 degrees apart, from -72 to 72. All silhouettes are laid down in a
    /// first loop; in a single loop, one strand's silhouette could cut across its finished
    /// neighbour. The stalk comes last and covers the point where the strands meet.
    /// </summary>
    static void Pappus(Ink k) { for (int i = -3; i < 4; i++) k.At(0, 4, () => k.Silhouette(Box(-1, -44, 2, 44, 1)), i * 24); for (int i = -3; i < 4; i++) k.At(0, 4, () => k.Line(Curve("0 0!, 0 -44!"), SKColors.White, 4.5f).Mark(Oval(0, -44, 6, 6), SKColors.White), i * 24); k.Solid(Limb(0, 6, 3, 0, 34, 6), "#8A6A3C", 2, 1); }
    /// <summary>
    /// The sail takes the shade of White so that it stands out from the White hull painted after
    /// it. The fold line starts at 0 8, the notch in the hull's upper edge, so move both together.
    /// </summary>
    static void Boat(Ink k) => k.Solid(Blob("-20 0!, 2 -44!, 24 0!"), Tone.Of(White).Shade, 4, 0).Solid(Blob("-56 -14!, -30 -2!, 0 8!, 30 -2!, 58 -14!, 32 30!, -30 30!"), White, 8, 0).Line(Curve("0 8!, 0 28!"), Tone.Of(White).Line, 3);
    /// <summary>
    /// The shaft starts at x -58, behind the vane's rear notch at -30, so its bare end sticks out.
    /// Its colour comes from the same tone, which keeps any feather consistent.
    /// </summary>
    static void Feather(Ink k, Tone t) => k.Solid(Blob("52 0!, 20 -18, -24 -20, -44 -8!, -30 0, -44 10!, -20 16, 20 14"), t, 7, 4).Line(Curve("-58 0, 0 -1, 42 0"), t.Line, 4);
    /// <summary>
    /// Tail, body, legs, head and eyes are layered in that order, so the head covers the neck.
    /// Everything but the eyes is Night, which is why they need the bright Ember. Callers shrink
    /// the figure through At instead of passing a size.
    /// </summary>
    static void Cat(Ink k) => k.Rope(Curve("-38 -4, -58 -22, -50 -44"), Night, 10).Solid(Blob("-42 2, -26 -18, 10 -18, 28 -8, 24 12, -10 14, -34 20"), Night, 8, 3).Solid(Limb(18, 6, 7, 46, 22, 6), Night, 3, 0).Solid(Limb(-30, 8, 7, -50, 30, 6), Night, 3, 0).Solid(Blob("14 -22, 12 -50!, 26 -38, 40 -38, 54 -48!, 52 -18, 34 -8"), Night, 6, 3).Mark(Oval(28, -26, 5, 6), Ember.Color()).Mark(Oval(44, -26, 5, 6), Ember.Color());
    /// <summary>
    /// The rounded front faces +x and the tails trail behind. The highlight is white whatever the
    /// tone. Do not rename this to Blob: a member of that name would hide the imported Shape.Blob
    /// for every unqualified call in the class.
    /// </summary>
    static void Blob0(Ink k, Tone t) { k.Solid(Blob("40 0, 22 -26, -10 -24, -30 -12, -52 -10!, -40 0, -54 12!, -28 12, -8 24, 22 26"), t, 9, 4).Mark(Oval(20, -10, 8, 6), SKColors.White); }
    /// <summary>
    /// The lighter facet lies right of x 2, inside the outline, and uses the tone's own Light, so
    /// it suits whichever colour is passed.
    /// </summary>
    static void Crystal(Ink k, Tone t) => k.Solid(Blob("-22 44!, -26 -14!, 0 -54!, 26 -14!, 22 44!"), t, 8, 4).Mark(Blob("2 -46!, 2 40!, 18 40!, 20 -12!"), t.Light);
    /// <summary>
    /// The thorns follow the thick rope and start on it, so their bases merge with the stem. The
    /// rope ends at y -50, where bramble adds its leaf.
    /// </summary>
    static void Root(Ink k, Tone t) { k.Rope(Curve("-30 46, -26 8, 6 -4, 14 -36, 0 -50"), t, 16); k.Solid(Blob("-22 12!, -44 -2!, -26 -6!"), t, 3, 2).Solid(Blob("10 -10!, 36 -18!, 14 -28!"), t, 3, 2); }
    /// <summary>
    /// Four ovals become one path before Solid, so the cluster is shaded as a single body without
    /// inner edges. The spots use the tone's Light and come last.
    /// </summary>
    static void Spores(Ink k, Tone t) { k.Solid(Oval(0, 4, 26, 22).Plus(Oval(-22, -6, 19, 18)).Plus(Oval(20, -8, 21, 19)).Plus(Oval(-2, -20, 20, 18)), t, 9, 4); foreach (var (x, y) in ((int, int)[])[(-18, 4), (8, -8), (22, 10), (-4, 16)]) k.Mark(Oval(x, y, 5, 5), t.Light); }
    /// <summary>
    /// Needs nothing but the Ink, so the table can pass it as a painter directly; an extra
    /// parameter would break that entry. The flame sits above the wax, whose top is at y -14.
    /// </summary>
    static void Candle(Ink k) { k.Solid(Box(-12, -14, 24, 58, 5), White, 7, 0); Flame(k, "#FF9A3D", 0, -34, 0.52f); }
    /// <summary>
    /// Layers run from back to front: handle, case, pane, flame. The pane leaves 11 of the case
    /// visible at the sides and 12 above and below; the handle ends at y -32, the case's top edge.
    /// </summary>
    static void Lantern(Ink k) => k.Rope(Curve("-12 -32, 0 -48, 12 -32"), Night, 6).Solid(Box(-28, -32, 56, 68, 12), Gold, 9, 4).Solid(Box(-17, -20, 34, 44, 9), "#FFF0A8", 0, 0).Mark(Oval(0, 6, 9, 13), Fire.Color());

    /// <summary>
    /// Order matters inside the lambdas: lampfire lays its puddle before the flames, and chandelier
    /// its dish before the candles. Mitten is drawn upright and turned by 90, which brings the
    /// fingers at y -46 to x 46 and lets the cuff trail. Claw mirrors one outline through s = -1
    /// and 1. Numbers put into point text are whole, which keeps decimal separators out of it.
    /// </summary>
    static readonly Bullet[] Enemies =
    [
        new(4084, "bump", 0.15f, Ground, Iron, k => Spores(k, "#EBDCC4")),
        new(4085, "goo", 0.045f, Point, Wind, k => Blob0(k, "#7ED957")),
        new(4086, "custard", 0.055f, Point, Light, k => Blob0(k, "#FFB84D")),
        new(4087, "tuskwave", 0.12f, Ground, Fire, k => k.Solid(Blob("-54 20!, -36 -14!, -22 6!, -4 -36!, 14 2!, 32 -22!, 54 20!, 0 30"), "#A8704E", 9, 4)),
        new(4088, "ice", 0.045f, Point, Water, k => k.Solid(Blob("52 0!, 6 -17!, -38 -8!, -30 0!, -40 10!, 4 16!"), "#A8DCFF", 6, 4).Mark(Blob("40 0!, 6 -8!, -18 0!"), SKColors.White)),
        new(4089, "peck", 0.04f, Point, Light, k => k.Solid(Blob("46 0!, 14 -22, -24 -20, -42 0, -24 20, 14 22"), "#FFD84F", 8, 4)),
        new(4090, "quill", 0.045f, Point, Dark, k => Feather(k, "#9A7AE0")),
        new(4091, "shard", 0.1f, Upright, Water, k => Crystal(k, "#6FB7F2")),
        new(4092, "wispfire", 0.05f, Point, Water, k => k.At(0, 0, () => Flame(k, Water), 90)),
        new(4093, "lantern", 0.055f, Spin, Fire, k => Lantern(k)),
        new(4094, "lampfire", 0.18f, Ground, Fire, k => { k.At(0, 26, () => Puddle(k, "#7A4A5E"), scale: 0.9f); Flame(k, Fire, -20, -2, 0.7f); Flame(k, Fire, 18, -8, 0.85f); }),
        new(4095, "root", 0.11f, Upright, Wind, k => Root(k, "#9A6A4A")),
        new(4096, "spore", 0.06f, Upright, Dark, k => Spores(k, "#B58CE0")),
        new(4097, "sporeheal", 0.06f, Upright, Wind, k => { Spores(k, "#FFB0D0"); k.Mark(Box(-5, -16, 10, 30, 3).Plus(Box(-15, -6, 30, 10, 3)), SKColors.White); }),
        new(4098, "claw", 0.17f, Point, Iron, k => { foreach (int s in (int[])[-1, 1]) k.Solid(Blob($"-46 {s * 4}, -36 {s * 38}, 10 {s * 50}, 46 {s * 14}!, 12 {s * 24}, -12 {s * 14}"), "#B9C7DD", 9, 5); }),
        new(4099, "ember", 0.045f, Point, Fire, k => k.Solid(Blob("-34 -20!, 0 -38!, 36 -16!, 32 22!, -4 36!, -36 16!"), "#7A3038", 8, 3).Line(Curve("-20 -12!, 0 0!, 20 -14!"), Ember.Color(), 6).Line(Curve("0 0!, -4 24!"), Ember.Color(), 6)),
        new(4100, "chip", 0.045f, Spin, Light, k => k.Solid(Box(-48, -12, 96, 24, 5), "#FFD45C", 7, 4)),
        new(4101, "brick", 0.06f, Spin, Fire, k => k.Solid(Box(-42, -26, 84, 52, 7), "#D8603F", 10, 5).Line(Curve("-40 0!, 40 0!"), Ember.Color(), 4).Line(Curve("-6 -24!, -6 0!"), Ember.Color(), 4).Line(Curve("16 0!, 16 24!"), Ember.Color(), 4)),
        new(4102, "thistle", 0.04f, Point, Wind, k => Thorn(k, "#C9A25A")),
        new(4103, "whistle", 0.06f, Upright, Wind, k => k.Solid(Oval(-18, 28, 22, 18, -18), Wind, 6, 4).Solid(Blob("-2 24!, -2 -46!, 34 -34, 38 -6!, 26 -16, 8 -20, 8 24!"), Wind, 5, 3)),
        new(4104, "lint", 0.05f, Point, Iron, k => k.Solid(Star(0, 0, 15, 44, 34), "#B8AFC6", 10, 0).Mark(Oval(-10, 4, 5, 4), "#8A7FA0".Color()).Mark(Oval(12, -8, 5, 4), SKColors.White)),
        new(4105, "tick", 0.05f, Point, Light, k => k.Solid(Blob("54 0!, 16 -17!, 18 -6!, -34 -6!, -34 6!, 18 6!, 16 17!"), Night, 4, 2).Solid(Oval(-36, 0, 15, 15), Gold, 4, 3)),
        new(4106, "candle", 0.05f, Spin, Fire, Candle),
        new(4107, "mitten", 0.055f, Point, Water, k => k.At(0, 0, () => k.Solid(Blob("-26 26, -30 -16, -8 -46, 24 -38, 32 -4, 26 26"), "#E0608C", 9, 4).Solid(Blob("-26 12, -50 -8, -44 -24, -26 -10"), "#E0608C", 4, 3).Solid(Box(-30, 20, 62, 22, 8), White, 5, 0), 90)),
        new(4108, "ink", 0.05f, Point, Dark, k => Blob0(k, Night)),
        new(4109, "inkpool", 0.24f, Ground, Dark, k => { Puddle(k, Night); k.Solid(Oval(-54, 22, 7, 5), Night, 2, 1).Solid(Oval(56, -18, 6, 4), Night, 2, 1); }),
        new(4110, "word", 0.045f, Spin, Dark, k => { Paper(k, 36, 36, "#F4E9CE"); k.Line(Letters.Write("A"), Ink.Outline, 9); }),
        new(4111, "hail", 0.045f, Point, Water, k => { Ball(k, "#CDE8FF", 36); k.Line(Curve("-16 10, -4 16, 8 14"), "#8FBEE8".Color(), 4); }),
        new(4112, "ore", 0.06f, Spin, Light, k => k.Solid(Blob("-40 10!, -34 -26!, 0 -42!, 36 -24!, 42 12!, 10 38!, -22 34!"), "#6B5A7A", 10, 5).Line(Curve("-36 -8!, -8 0!, 4 -20!, 38 -4!"), Gold.Color(), 9)),
        new(4113, "bill", 0.045f, Spin, Light, k => { Paper(k, 30, 40, White); foreach (float y in (float[])[-22, -8]) k.Line(Curve($"-18 {y}!, 16 {y}!"), "#9A90A8".Color(), 4); k.Line(Oval(4, 16, 14, 12, -16), "#E8455F".Color(), 5); }),
        new(4114, "crownjelly", 0.06f, Point, Dark, k => { k.Solid(Blob("-40 30, -36 -4, 0 -20, 36 -4, 40 30, 0 36"), "#B06BE8", 9, 4).Mark(Oval(-8, 10, 4, 6), Ink.Outline).Mark(Oval(14, 10, 4, 6), Ink.Outline); k.At(0, -16, () => k.Solid(Blob("-18 0!, -24 -24!, -9 -14, 0 -32!, 9 -14, 24 -24!, 18 0!"), Gold, 4, 2)); }),
        new(4115, "bramble", 0.14f, Upright, Wind, k => { Root(k, "#4FA65E"); k.Solid(Blob("-4 -46, -22 -56!, 2 -60, 20 -52!"), "#7BCB5A", 3, 2); }),
        new(4116, "petal", 0.055f, Spin, Fire, k => k.Solid(Blob("50 0!, 10 -26, -34 -18, -46 0!, -34 18, 10 26"), "#FF9A4D", 9, 4).Line(Curve("-34 0, 30 0"), Ember.Color(), 5)),
        new(4117, "broadside", 0.055f, Point, Water, k => k.Solid(Blob("46 2, 22 -18, -16 -16, -36 0, -16 20, 22 20"), "#A9C0DC", 8, 4).Solid(Blob("-30 0!, -58 -20!, -50 0!, -58 22!"), "#7F9AC0", 4, 2).Mark(Oval(28, -2, 4, 5), Ink.Outline).Solid(Blob("2 -16, 12 -34, 32 -34, 42 -14!, 20 -20"), Night, 4, 2)),
        new(4118, "boil", 0.06f, Point, Fire, k => { Ball(k, "#FF8A5A", 36); foreach (float x in (float[])[-14, 12]) k.Line(Curve($"{x} -34, {x + 8} -44, {x} -56"), SKColors.White, 6); }),
        new(4119, "slam", 0.42f, Ground, Iron, k => Dust(k, "#D8C0E8", true)),
        new(4120, "rime", 0.11f, Upright, Water, k => k.Solid(Blob("-28 44!, -18 -10, 4 -54!, 14 -8, 28 44!, 0 50"), "#E4F4FF", 10, 0).Mark(Blob("2 -36!, 4 36!, 16 36!, 8 -6"), SKColors.White)),
        new(4121, "chandelier", 0.3f, Fall, Light, k => { k.Line(Curve("0 -54, 0 -20"), Ink.Outline, 5).Solid(Oval(0, 12, 50, 13), Gold, 6, 4); foreach (float x in (float[])[-38, -13, 13, 38]) k.At(x, -8, () => Candle(k), scale: 0.42f); foreach (float x in (float[])[-30, 0, 30]) k.Solid(Blob($"{x} 24!, {x + 7} 38, {x} 48, {x - 7} 38"), "#BFEFFF", 3, 2, 2.5f); }),
        new(4122, "teapot", 0.16f, Spin, Fire, k => k.Rope(Oval(-38, 0, 15, 18), "#B8784A", 9).Solid(Blob("28 4, 44 -10, 56 -28!, 62 -12, 42 18"), "#D89A5A", 5, 3).Solid(Oval(0, 4, 38, 34), "#D89A5A", 12, 5).Solid(Blob("-22 -26, 0 -34, 22 -26, 0 -20"), "#F4D9A8", 3, 2).Solid(Oval(0, -38, 8, 7), "#F4D9A8", 2, 1)),
        new(4123, "chapter", 0.07f, Point, Dark, k => Book(k, "#7A5AA8")),
        new(4124, "coin", 0.05f, Spin, Light, k => k.Solid(Oval(0, 0, 24, 42), Gold, 9, 5).Line(Oval(0, 0, 12, 27), Tone.Of(Gold).Shade, 4)),
        new(4125, "ledger", 0.36f, Fall, Light, k => { k.Solid(Blob("-54 30!, -46 -34!, 0 -14!, 46 -34!, 54 30!, 0 46!"), "#3F4A6E", 6, 4).Solid(Blob("-44 24!, -38 -26!, 0 -8!, 38 -26!, 44 24!, 0 38!"), White, 7, 0); foreach (float y in (float[])[0, 12]) k.Line(Curve($"-30 {y - 6}!, -8 {y + 4}!"), "#9A90A8".Color(), 3.4f).Line(Curve($"30 {y - 6}!, 8 {y + 4}!"), "#E8455F".Color(), 3.4f); }),
        new(4250, "claw_gold", 0.16f, Point, Light, k => Claws(k, Gold, 3)),
        new(4251, "claw_lion", 0.22f, Point, Fire, k => Claws(k, "#FF8A2E", 3)),
    ];
}
