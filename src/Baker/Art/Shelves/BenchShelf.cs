/*
 * Draws the workbench with its tools and the parts of the backpack, and enters them in the
 * catalogue. Fill gives each picture its name and size and hands a drawing method to the local
 * Add, which puts the origin at the middle of the upper edge: x runs to both sides of 0, and y
 * runs down. The methods paint from back to front, so the order of calls decides what covers what.
 * Stitch and PocketShape are shared, which keeps the seams alike.
 */
using Baker.Art.Core;
using Baker.Art.Interface;
using Baker.Art.Packing;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Core.Shape;
using static Baker.Art.Interface.Hues;

namespace Baker.Art.Shelves;

/// <summary>Where the band keeps and mends its things: the workbench, the shelf of lanterns, and Pim's backpack. In pixels of the canvas.</summary>
static class BenchShelf
{
    static readonly Tone Planks = "#6B4668", Oak = "#D99A5B", Copper = "#E8834F", Teal = "#3FA7A3", Canvas = "#F4E3C3", Lining = "#285F69";

    public static void Fill(Catalogue catalogue)
    {
        Add("Bench", "wall", 1000, 440, Wall);
        Add("Bench", "lamp", 560, 420, Lamp);
        Add("Bench", "hammer", 150, 240, Hammer);
        Add("Bench", "board", 928, 40, Board);
        Add("Bench", "lantern_lit", 128, 156, ink => Lantern(ink, "#FFE27F", Gold));
        Add("Bench", "lantern_dark", 128, 156, ink => Lantern(ink, "#7C6A9C", "#9C8CB4"));
        Add("Bag", "flap", 944, 340, Flap);
        Add("Bag", "pocket", 280, 330, Pocket);
        // The empty pocket has the outline and seam of the full one, so either can take the
        // other's place without a shift.
        Add("Bag", "pocket_empty", 280, 330, ink => Stitch(ink.Mark(PocketShape(8), Lining.Base), PocketShape(20), Teal.Base.Fade(0.7f)));
        Add("Bag", "crumbs", 480, 300, Crumbs);
        // Drawn round its own middle, unlike the rest, and therefore not passed through Add.
        catalogue.Add("anvil", Drawing.Of(new(Anvil), "icons"), "Icons");

        void Add(string atlas, string name, int width, int height, Action<Ink> draw) =>
            catalogue.Add(name, new("bench", width, height, canvas => new Stamp(draw).Draw(canvas, width / 2f, 0)), atlas);
    }

    static void Wall(Ink ink)
    {
        // Ten planks of 100 run from -500 to 500 and fill the width. The test for even numbers
        // also holds for negative planks.
        for (int plank = -5; plank < 5; plank++)
        {
            float x = plank * 100;
            // The knot's height follows from the plank's number: plank 3 gives 150 + 333 % 150 =
            // 183. The square keeps the remainder from going negative, so knots are centered
            // between 150 and 299.
            ink.Mark(Box(x, 0, 100, 440, 0), plank % 2 == 0 ? Planks.Base : Planks.Base.Mix(Planks.Shade, 0.35f))
                .Mark(Box(x - 2, 0, 5, 440, 0), Planks.Line.Fade(0.6f))
                .Line(Oval(x + 46, 150 + plank * plank * 37 % 150, 6, 15), Planks.Shade, 4);
        }
        ink.Solid(Box(-490, 62, 290, 20, 6), Wood, 5, 3).Solid(Box(230, 132, 260, 20, 6), Wood, 5, 3);
        Hanging(ink);
        foreach (var (x, stamp) in ((float, Stamp)[])[(284, Goods.Screw), (370, Goods.Rivet), (452, Goods.Tin)]) Jar(ink, x, stamp);
        // At 1040 the bench is 20 wider than the picture on either side, so its ends are not seen.
        ink.Solid(Box(-520, 312, 1040, 56, 0), Oak, 0, 5).Solid(Box(-520, 364, 1040, 90, 0), Wood, 0, 6);
        foreach (var (x, y) in ((float, float)[])[(-440, 330), (-250, 350), (140, 352), (300, 328)])
            ink.Line(Curve($"{x} {y}, {x + 60} {y - 3}, {x + 130} {y}"), Oak.Shade, 4);
        ink.Put(Goods.Kettle, 356, 292, 0.95f).Put(Icons.Find("cog"), 262, 322, 0.42f, 14).Put(Goods.Screw, -372, 326, 0.5f, 70);
    }

    /// <summary>A saw, a spanner, and a frying pan that somebody hung there by mistake.</summary>
    static void Hanging(Ink ink)
    {
        // The saw's teeth climb 10 a point, and odd points jut out 9 further: point 0 is at -418
        // 250, point 1 at -429 240, point 2 at -422 230.
        string teeth = string.Join(", ", Enumerable.Range(0, 12).Select(i => $"{-418 - i * 2 - i % 2 * 9} {250 - i * 10}!"));
        ink.Solid(Blob($"-392 136!, -392 250!, {teeth}"), Steel, 6, 3).Solid(Box(-446, 84, 60, 58, 20).Less(Box(-430, 100, 28, 20, 9)), Red, 5, 3);
        ink.Solid(Limb(-338, 88, 11, -338, 190, 9).Plus(Oval(-338, 200, 26, 26)).Less(Box(-348, 198, 20, 40, 4)), Steel, 6, 3);
        ink.Solid(Box(-272, 80, 14, 52, 6), Leather, 3, 2).Solid(Oval(-265, 152, 34, 34), Dark, 7, 3)
            .Mark(Oval(-266, 152, 19, 16, 20), White.Base).Mark(Oval(-264, 151, 8, 8), Gold.Base);
    }

    /// <summary>
    /// The glass ends at 58 + 74 = 132, which is the top of the right shelf; move one and the other
    /// must follow.
    /// </summary>
    static void Jar(Ink ink, float x, Stamp contents) =>
        ink.Solid(Box(x - 32, 58, 64, 74, 16), "#B9D9E8", 6, 4).Put(contents, x, 100, 0.42f).Solid(Box(x - 27, 46, 54, 18, 6), Oak, 4, 2);

    static void Lamp(Ink ink)
    {
        // Three cones of light overlap at 0.15 each, so the middle is brightest, about 1 - 0.85 *
        // 0.85 * 0.85 = 0.39. They come first, so that the bulb and the shade cover their upper
        // ends.
        foreach (int reach in (int[])[270, 220, 170])
            ink.Mark(Blob($"-66 104!, 66 104!, {reach} 384!, 0 412, {-reach} 384!"), Hex("#FFE9A8").Fade(0.15f));
        ink.Line(Curve("0 0, 0 60"), Ink.Outline, 8).Solid(Oval(0, 106, 26, 22), "#FFF3B8", 0, 0)
            .Solid(Blob("-84 108!, -54 70, 0 54, 54 70, 84 108!"), Teal, 9, 4).Solid(Box(-14, 42, 28, 18, 6), Gold, 4, 2);
    }

    static void Hammer(Ink ink) => ink.Solid(Limb(0, 60, 11, 0, 216, 14), Oak, 7, 3).Solid(Box(-15, 164, 30, 52, 8), Red, 5, 3)
        .Solid(Box(-56, 20, 112, 62, 12), Steel, 12, 4).Solid(Box(-66, 12, 28, 78, 10), Gold, 7, 3).Solid(Box(40, 16, 24, 70, 9), Gold, 7, 3);

    static void Anvil(Ink ink) => ink
        .Solid(Blob("-58 -14!, 48 -14!, 48 6!, 24 14, 22 30, 40 38!, 40 50!, -32 50!, -32 38!, -14 30, -16 14, -40 6"), Steel, 10, 4)
        .At(22, -44, () => ink.Solid(Limb(0, 0, 5, 40, 0, 6), Oak, 3, 2).Solid(Box(-14, -19, 24, 38, 6), Gold, 5, 3), -18)
        .Solid(Star(-26, -38, 4, 17, 7), White, 0, 0);

    static void Board(Ink ink)
    {
        // Reaches 16 past the picture at each end, 480 against 464, so that the board seems to go
        // on.
        ink.Solid(Box(-480, 6, 960, 28, 0), Oak, 9, 5);
        foreach (int x in (int[])[-220, 60, 300]) ink.Line(Curve($"{x} 19, {x + 50} 17, {x + 110} 19"), Oak.Shade, 3);
    }

    /// <summary>
    /// Lit and dark differ only in their tones, so the two pictures fit onto each other. The cap
    /// and the base come after the glass and hide its ends.
    /// </summary>
    static void Lantern(Ink ink, Tone glass, Tone metal) => ink.Rope(Curve("-20 34, -14 13, 14 13, 20 34"), metal, 7)
        .Solid(Blob("-38 48!, 38 48!, 52 92, 40 134!, -40 134!, -52 92"), glass, 8, 4)
        .Solid(Blob("-46 54!, -26 32, 26 32, 46 54!"), metal, 5, 3).Solid(Box(-48, 130, 96, 18, 7), metal, 5, 3);

    /// <summary>The top of the backpack: a bedroll under two straps, and what would not fit inside.</summary>
    static void Flap(Ink ink)
    {
        var flap = Blob("-460 120!, 460 120!, 456 226, 390 280, 0 296, -390 280, -456 226");
        ink.Mark(flap.Moved(0, 22), Ink.Outline.Fade(0.3f)).Solid(flap, Copper, 16, 0);
        Stitch(ink, Curve("-432 170, -424 222, -374 256, 0 272, 374 256, 424 222, 432 170"), Canvas.Base);
        var roll = Box(-462, 12, 924, 136, 56);
        // The stripes are taller than the roll, 0 to 160 against 12 to 148, and are cut to its
        // rounded shape.
        ink.Solid(roll, Canvas, 22, 6).Within(roll, () =>
        {
            foreach (int x in (int[])[-400, -150, 110, 360])
                ink.Mark(Box(x, 0, 40, 160, 0), Red.Base.Fade(0.8f))
                    .Mark(Box(x + 52, 0, 10, 160, 0), Teal.Base).Mark(Box(x - 22, 0, 10, 160, 0), Teal.Base);
        });
        // Each buckle has a hole through which the strap shows, and the pin is laid across it
        // last.
        foreach (int x in (int[])[-250, 250])
            ink.Solid(Box(x - 30, 8, 60, 312, 20), Leather, 9, 4).Solid(Box(x - 44, 196, 88, 66, 16).Less(Box(x - 26, 212, 52, 34, 6)), Gold, 6, 3)
                .Solid(Box(x - 5, 206, 10, 40, 5), Gold, 0, 0, outline: false).Mark(Oval(x, 290, 6, 6), Leather.Line);
        ink.At(0, 210, () => Stitch(ink.Solid(Box(-64, -42, 128, 84, 14), Teal, 7, 3).Put(Icons.Find("health"), 0, 0, 0.46f),
            Box(-54, -32, 108, 64, 8), Canvas.Base), -6);
        ink.Put(Icons.Find("key"), 366, 200, 0.7f, -14).Put(Icons.Find("star"), -364, 196, 0.5f, 12);
    }

    /// <summary>
    /// The radius shrinks by half the inset: 8 gives 264 by 314 with radius 40, and 20 gives 240 by
    /// 290 with radius 34. The inset must stay below 88, or the radius goes negative.
    /// </summary>
    static SKPath PocketShape(float inset) => Box(-140 + inset, inset, 280 - 2 * inset, 330 - 2 * inset, 44 - inset / 2);

    static void Pocket(Ink ink) => Stitch(ink.Solid(PocketShape(8), Canvas, 9, 4), PocketShape(20), Oak.Base);

    static void Crumbs(Ink ink)
    {
        var biscuit = Oval(-30, 190, 84, 84).Less(Oval(40, 134, 34, 34)).Less(Oval(2, 112, 28, 28)).Less(Oval(58, 178, 26, 26));
        ink.Mark(Oval(0, 272, 210, 20), Ink.Outline.Fade(0.3f)).Solid(biscuit, Oak, 14, 5);
        foreach (var (x, y) in ((float, float)[])[(-72, 160), (-30, 196), (-76, 218), (-14, 240)]) ink.Mark(Oval(x, y, 11, 9, x), Leather.Line);
        foreach (var (x, y) in ((float, float)[])[(84, 258), (128, 270), (168, 254), (-152, 264)]) ink.Solid(Star(x, y, 3, 14, 10, x), Oak, 4, 2);
    }

    /// <summary>
    /// Turns the seam into a filled shape of dashes, 12 of thread and 13 of gap, 4 wide, because
    /// Mark takes a shape and a color but no pen. The effect has to be on the pen before
    /// GetFillPath, which applies it.
    /// </summary>
    static void Stitch(Ink ink, SKPath seam, SKColor thread)
    {
        using var pen = Ink.Stroke(thread, 4);
        using var dashes = pen.PathEffect = SKPathEffect.CreateDash([12, 13], 0);
        using var stitches = new SKPathBuilder();
        pen.GetFillPath(seam, stitches);
        ink.Mark(stitches.Detach(), thread);
    }
}
