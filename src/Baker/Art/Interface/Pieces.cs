/*
 * Builds the list of interface pictures that can be stretched. Each Piece carries a size, two sets
 * of margins and a callback that paints it, and nothing is painted until Draw is called. Draw
 * hands the callback the body's box, set in from the picture's corner by the outset, so the canvas
 * has to be FullWidth by FullHeight. Pieces.All joins fixed entries with families made from the
 * Lacquers table and from Skin.Rarity. Nine works out the slice from one edge width; pieces with
 * unequal edges give their slice themselves.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Interface.Kit;

namespace Baker.Art.Interface;

/// <summary>
/// A widget's body as nine fields: corners keep their size, edges and middle are stretched.
/// Outset is how far shadow and line reach beyond the widget's own box; Slice is measured from the picture's edge.
/// </summary>
public sealed record Piece(string Name, int Width, int Height, SKRectI Slice, SKRectI Outset, Action<SKCanvas, SKRect> Paint)
{
    /// <summary>
    /// A button is 120 wide with an outset of 14 on both sides, so its picture is 148 wide; its
    /// height is 120 + 10 + 26 = 156.
    /// </summary>
    public int FullWidth => Width + Outset.Left + Outset.Right;
    public int FullHeight => Height + Outset.Top + Outset.Bottom;
    /// <summary>
    /// Callbacks must place everything by the box they get, not by 0, 0: with the Soft outset the
    /// body begins at 14, 10.
    /// </summary>
    public void Draw(SKCanvas c) => Paint(c, SKRect.Create(Outset.Left, Outset.Top, Width, Height));
}

/// <summary>Every piece of the widgets that is baked, with its size and the edges that must not stretch.</summary>
public static class Pieces
{
    /// <summary>
    /// These are four margins in the order left, top, right, bottom, not rectangles, so their Width
    /// and Height mean nothing. Soft is deepest at the bottom.
    /// </summary>
    static readonly SKRectI Soft = new(14, 10, 14, 26), Thin = new(6, 6, 6, 6), None = new(0, 0, 0, 0);
    /// <summary>
    /// Each entry yields a button, a pressed button, a chip and a bar, with the text as the end of
    /// their names. A new entry therefore adds four pictures.
    /// </summary>
    static readonly (string, Paint)[] Lacquers =
    [
        ("sun", Skin.Sun), ("sky", Skin.Sky), ("leaf", Skin.Leaf), ("coral", Skin.Coral), ("plum", Skin.Plum), ("off", Skin.Off),
        ("cream", new Paint(Skin.Cream, Skin.SandEdge, SKColors.White)),
    ];

    /// <summary>
    /// The slice counts from the picture's edge, so the outset is added to the edge: 42 with Soft
    /// gives 56, 52, 56, 68.
    /// </summary>
    static SKRectI Even(int edge, SKRectI o) => new(edge + o.Left, edge + o.Top, edge + o.Right, edge + o.Bottom);

    /// <summary>
    /// Twice the edge must stay below both w and h, or nothing is left to stretch: the pill keeps
    /// 56 - 2 * 27 = 2 rows.
    /// </summary>
    static Piece Nine(string name, int w, int h, int edge, SKRectI outset, Action<SKCanvas, SKRect> paint) =>
        new(name, w, h, Even(edge, outset), outset, paint);

    /// <summary>
    /// Each read builds new pieces with new callbacks, so keep the result if the same objects are
    /// needed twice. The index in names such as card_0 is the position in Skin.Rarity.
    /// </summary>
    public static IEnumerable<Piece> All =>
    [
        .. Lacquers.SelectMany(l => new[]
        {
            Nine("button_" + l.Item1, 120, 120, 42, Soft, (c, r) => Plate(c, r, 36, l.Item2)),
            Nine("button_" + l.Item1 + "_pressed", 120, 120, 42, Soft, (c, r) => Plate(c, r, 36, l.Item2, pressed: true)),
            Nine("chip_" + l.Item1, 64, 48, 21, Thin, (c, r) => Plate(c, r, 16, l.Item2, 6, shadow: false)),
            Nine("bar_" + l.Item1, 60, 44, 21, None, (c, r) => Fill(c, r, l.Item2)),
        }),
        Nine("bar_back", 60, 44, 21, new(4, 4, 4, 4), (c, r) => Trough(c, r)),
        Nine("panel", 140, 140, 54, new(18, 10, 18, 34), (c, r) => Panel(c, r)), Nine("panel_title", 140, 86, 38, Soft, (c, r) => Plate(c, r, 30, Skin.Plum)),
        Nine("well", 72, 72, 26, None, (c, r) => Well(c, r, 24)), Nine("glass", 80, 80, 34, None, (c, r) => Glass(c, r, 30)),
        Nine("glass_light", 80, 80, 34, None, (c, r) => Glass(c, r, 30, 0.45f)), Nine("pill", 80, 56, 27, None, (c, r) => Glass(c, r, 28, 0.78f)),
        Nine("glass_gold", 80, 80, 34, Thin,
            (c, r) => { Glass(c, r, 30); c.DrawPath(Shape.Box(r.Left, r.Top, r.Width, r.Height, 30), Ink.Stroke(Skin.Sun.Face, 5)); }),
        new("dusk", 16, 170, new(6, 0, 6, 0), None, Dusk),
        new("well_end", 64, 16, new(0, 6, 0, 6), None, WellEnd),
        Nine("tab_on", 90, 86, 30, Thin, (c, r) => Plate(c, r, 22, Skin.Sun, 8, shadow: false)),
        Nine("tab_off", 90, 78, 30, Thin, (c, r) => Plate(c, r, 22, new Paint(Skin.Sand, Skin.SandEdge, Skin.Cream), 6, shadow: false)),
        .. Enumerable.Range(0, Skin.Rarity.Length).SelectMany(i => new[]
        {
            new Piece($"card_{i}", 200, 244, Even(40, Soft), Soft, (c, r) => Cards.Frame(c, r, 26, i, 9)),
            new Piece($"slot_{i}", 120, 120, Even(34, Soft), Soft, (c, r) => Cards.Frame(c, r, 24, i, 7)),
            new Piece($"card_rim_{i}", 200, 244, Even(40, Soft), Soft, (c, r) => Cards.Rim(c, r, 26, i, 9)),
            new Piece($"slot_rim_{i}", 120, 120, Even(34, Soft), Soft, (c, r) => Cards.Rim(c, r, 24, i, 7)),
        }),
        Nine("select", 90, 90, 36, new(10, 10, 10, 10), (c, r) =>
        {
            // The dark stroke goes first and the narrower gold one over it, which leaves (18 - 10)
            // / 2 = 4 dark pixels on both sides. Half of 18 reaches 9 beyond the box, just inside
            // the outset of 10.
            c.DrawPath(Shape.Box(r.Left, r.Top, r.Width, r.Height, 30), Ink.Stroke(Skin.Ink, 18));
            c.DrawPath(Shape.Box(r.Left, r.Top, r.Width, r.Height, 30), Ink.Stroke(Skin.Sun.Face, 10));
        }),
        Nine("card_veil", 200, 244, 28, None, (c, r) => c.DrawPath(Shape.Box(r.Left, r.Top, r.Width, r.Height, 26), Ink.Fill(Skin.Ink.Fade(0.62f)))),
        Nine("veil", 60, 60, 22, None, (c, r) => c.DrawPath(Shape.Box(r.Left, r.Top, r.Width, r.Height, 20), Ink.Fill(Skin.Ink.Fade(0.62f)))),
        new("bubble", 200, 100, new(122, 44, 46, 78), new(6, 6, 6, 34), (c, r) => Bubble(c, r)),
        new("aside", 120, 100, new(76, 40, 46, 62), new(38, 6, 6, 6), (c, r) => Aside(c, r)),
        .. new[]
        {
            ("coral", Skin.Coral),
            ("sky", Skin.Sky),
            ("sun", Skin.Sun),
            ("plum", Skin.Plum),
        }.Select(l => new Piece("ribbon_" + l.Item1, 150, 74, new(48, 0, 48, 0), Thin, (c, r) => Ribbon(c, r, l.Item2))),
        new("ribbon_grand", 260, 150, new(72, 0, 72, 0), Thin, (c, r) => Ribbon(c, r, Skin.Sun)),
        new("navigation", 40, 204, new(10, 12, 10, 12), new(0, 6, 0, 0), (c, r) => NavigationBar(c, r)),
        new("divider", 60, 6, new(10, 0, 10, 0), None, (c, r) => c.DrawPath(Shape.Box(r.Left, r.Top, r.Width, r.Height, 3), Ink.Fill(Skin.SandEdge))),
        new("check_off", 56, 56, None, Thin, (c, r) => Well(c, r, 16)),
        new("check_on", 56, 56, None, Thin, (c, r) =>
        {
            // The same well as in check_off, at the same size, so swapping the two pictures moves
            // nothing but the tick.
            Well(c, r, 16);
            // With the box from 6, 6 to 62, 62 the tick runs through 18 36, 30 49 and 54 19. Keep
            // these numbers whole: they are written as text, where a comma separates points and
            // some cultures also use it as the decimal mark.
            c.DrawPath(Shape.Curve($"{r.Left + 12} {r.MidY + 2}!, {r.MidX - 4} {r.MidY + 15}!, {r.Right - 8} {r.MidY - 15}!"), Ink.Stroke(Skin.Leaf.Lip, 12));
        }),
        new("switch_on", 120, 60, None, Thin, (c, r) => Switch(c, r, true)), new("switch_off", 120, 60, None, Thin, (c, r) => Switch(c, r, false)),
        new("knob", 56, 56, None, Soft, (c, r) => Plate(c, r, 28, new Paint(Skin.Cream, Skin.SandEdge, SKColors.White), 7)),
        Nine("scroll", 16, 60, 7, None, (c, r) => c.DrawPath(Shape.Box(r.Left, r.Top, r.Width, r.Height, 8), Ink.Fill(Skin.Mist.Fade(0.7f)))),
    ];

    /// <summary>Darkens the sky behind the top bar.</summary>
    static void Dusk(SKCanvas c, SKRect r)
    {
        // The lower end is the same blue with no alpha, so the color keeps its hue while it thins
        // out.
        var blue = Hex("#1D2F86");
        using var paint =
            new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, r.Top), new(0, r.Bottom), [blue.Fade(0.55f), blue.Fade(0)], SKShaderTileMode.Clamp) };
        c.DrawRect(r, paint);
    }

    /// <summary>What scrolls across a well fades at its left end, and turned round at its right one.</summary>
    static void WellEnd(SKCanvas c, SKRect r)
    {
        // Solid at the left edge and clear at the right: halfway across, at 32 of 64, half of what
        // lies beneath shows through.
        var ground = Skin.Sand.Mix(Skin.Cream, 0.25f);
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(r.Left, 0), new(r.Right, 0), [ground, ground.Fade(0)], SKShaderTileMode.Clamp),
        };
        c.DrawRect(r, paint);
    }
}
