/*
 * Puts a set of pictures for each country, and one shared heap of dust, into the catalogue as
 * drawings that carry their own painting delegate. Fill walks Themes.All and forms each name from
 * the country's place in that list, so reordering the list renames pictures. Hole and Shaft paint
 * straight onto a canvas, while the loose pieces are drawn by Rock or Keepsake on the Ink of a
 * Stamp.
 */
using Baker.Art.Core;
using Baker.Art.Packing;
using Baker.Art.World;
using SkiaSharp;
using static Baker.Art.Core.Colors;

namespace Baker.Art.Shelves;

/// <summary>What the two scenes need: for each country the hole, the shaft and what flies past in it; and the opening's heap of dust.</summary>
static class JourneyShelf
{
    const string Stones = "Images/TransformLevel/ani_stone";

    static readonly Tone Brass = "#F2B64A", Wood = "#A8704A", Iron = "#6E6A8E", Leaf = "#6FC45A";

    public static void Fill(Catalogue catalogue)
    {
        foreach (var (index, theme) in Themes.All.Index())
        {
            // The first country has no ending and the others count from 2: index 0 gives "hole",
            // index 1 gives "hole-2". The sheet goes by the slug instead, so it doesn't shift with
            // the order.
            string ending = index == 0 ? "" : $"-{index + 1}", sheet = "journey/" + theme.Slug;
            Tone rock = theme.PathEdge;
            // At 225 pixels to the unit the hole measures 3.2 by about 2.3 units; the shaft, at
            // 100, measures 6.4 by 7.2. Change canvas size and scale together to keep these.
            Add("hole", new(sheet, 720, 520, canvas => Hole(canvas, theme)) { PixelsPerUnit = 225 });
            Add("shaft", new(sheet, 640, 720, canvas => Shaft(canvas, theme)) { PixelsPerUnit = 100 });
            Add("streak", new(sheet, 12, 280, canvas => canvas.DrawOval(6, 140, 5, 138, Ink.Fill(Hex(theme.SkyLow).Fade(0.5f)))));
            Stone("boulder", 200, ink => Rock(ink, "-56 -10!, -34 -46!, 18 -52!, 54 -20!, 50 28!, 10 48!, -40 38!", rock)
                .Line(Shape.Curve("-10 -50!, -2 -22!, -18 -4!, -10 10!"), rock.Line).Mark(Shape.Oval(26, 14, 7, 5), rock.Shade));
            Stone("pebble", 110, ink => Rock(ink, "-36 0, -20 -26, 20 -24, 38 4, 14 26, -20 24", theme.Mountain));
            Stone("sod", 190, ink => Rock(ink, "-56 -20!, 56 -20!, 42 18!, 16 28!, 0 54!, -20 26!, -44 14!", rock)
                .Solid(Shape.Blob("-62 -22, -40 -40, 40 -40, 62 -22, 46 -4, 28 -14, 8 0, -14 -12, -38 -2"), theme.Grass, 6)
                .Solid(Shape.Star(20, -44, 5, 13, 8), theme.Bloom, 2, 1));
            // Keepsake chooses by theme.Growth. Its last arm, a flower of six ovals turned in
            // steps of 60 degrees and joined into one shape, serves a growth that has no arm of
            // its own.
            Stone("keepsake", 230, ink => Keepsake(ink, theme));

            void Add(string name, Drawing drawing) => catalogue.Add(name + ending, drawing, Stones);
            void Stone(string name, int side, Action<Ink> draw) => Add(name, Drawing.Of(new Stamp(draw, weight: 0.6f), sheet, side));
        }
        catalogue.Add("dust_heap", Drawing.Of(new Stamp(ink => ink.Solid(Shape.Blob("-50 12!, -24 -10, 0 -28, 24 -10, 50 12!, 0 20"), "#FFD23F", 7)
            .Mark(Shape.Star(8, -10, 4, 12, 3), SKColors.White).Mark(Shape.Star(-20, 6, 4, 7, 2), SKColors.White), weight: 0.4f), "props"), "Props");
    }

    /// <summary>
    /// Moves from the outline colour, by the share given as light, towards a blend of the country's
    /// tree shade and sky. The hole uses 0.3 and 0.5, the shaft 0.15 to 0.85.
    /// </summary>
    static SKColor Deep(Theme theme, float light) => Ink.Outline.Mix(Hex(theme.TreeShade).Mix(Hex(theme.SkyTop), 0.78f), light);

    static Ink Rock(Ink ink, string points, Tone tone) => ink.Solid(Shape.Blob(points), tone, 13, 4);

    static void Hole(SKCanvas canvas, Theme theme)
    {
        canvas.Translate(360, 260);
        // Flattened by 0.72, the outer radius of 350 becomes 252 in height; half of the 7 pixel
        // outline makes it 255.5, just inside the 260 between middle and edge.
        using var rim = Shape.Star(0, 0, 13, 350, 312, 4).Scaled(1, 0.72f);
        canvas.DrawPath(rim, Ink.Fill(Hex("#8A5E4A")));
        // The overlap of the rim with its own copy moved down leaves a strip free along the upper
        // edge, so brown shows first and this tone below it, like the far wall of a pit. Each fill
        // covers part of the one before, so the order matters.
        canvas.DrawPath(rim.And(rim.Moved(0, 34)), Ink.Fill(Deep(theme, 0.3f)));
        canvas.DrawPath(rim.And(rim.Moved(0, 78)), Ink.Fill(Deep(theme, 0.5f)));
        canvas.DrawPath(rim, Ink.Stroke(Ink.Outline, 7));
    }

    /// <summary>Dark walls round a lighter middle, and a ragged lower edge.</summary>
    static void Shaft(SKCanvas canvas, Theme theme)
    {
        var whole = Shape.Box(0, 0, 640, 680, 0);
        // The term i * 7 % 3 runs 0, 1, 2 and repeats, giving heights of 20, 30 and 40. Ovals 49
        // apart with a half width of 34 overlap without gaps, and the longest ends at 716 of the
        // 720 pixels.
        for (int i = 0; i < 14; i++) whole = whole.Plus(Shape.Oval(i * 49, 676, 34, 20 + i * 7 % 3 * 10));
        using var paint = Ink.Fill(SKColors.White);
        // Without positions the five colours spread evenly, 90 pixels apart, so the lightest falls
        // at 320, the middle. Clamp carries the end colours on to both sides.
        paint.Shader = SKShader.CreateLinearGradient(new(140, 0), new(500, 0),
            [Deep(theme, 0.15f), Deep(theme, 0.6f), Deep(theme, 0.85f), Deep(theme, 0.6f), Deep(theme, 0.15f)], SKShaderTileMode.Clamp);
        canvas.DrawPath(whole, paint);
    }

    /// <summary>A loose piece of what grows there.</summary>
    static Ink Keepsake(Ink ink, Theme theme) => theme.Growth switch
    {
        Growth.Lantern => ink.Glow(0, 0, 70, Hex(theme.Bloom)).Rope(Shape.Curve("-14 -44, 0 -62, 14 -44"), Iron, 4)
            .Solid(Shape.Oval(0, 0, 36, 40), theme.Bloom).Line(Shape.Oval(0, 0, 16, 39), Brass.Shade)
            .Solid(Shape.Box(-20, -48, 40, 14, 5), theme.Roof, 4).Solid(Shape.Box(-20, 34, 40, 14, 5), theme.Roof, 4),
        Growth.Bottle => ink.Solid(Shape.Box(-9, -68, 18, 20, 4), Wood, 4)
            .Solid(Shape.Blob("-12 -54!, 12 -54!, 12 -28, 30 -10, 30 54!, -30 54!, -30 -10, -12 -28"), theme.Tree)
            .Solid(Shape.Box(-11, -8, 22, 48, 6).Turned(12), theme.Wall, 4),
        Growth.Pipe => ink.Rope(Shape.Curve("-30 -14, -20 -46, 20 -46, 30 -14"), Iron, 6).Solid(Shape.Limb(26, 16, 13, 58, -16, 7), theme.Roof, 5)
            .Solid(Shape.Blob("-44 36!, -40 -4, 0 -24, 40 -4, 44 36!"), theme.Roof).Solid(Shape.Oval(0, -26, 8, 8), Brass, 3),
        Growth.Fern => ink.Solid(Shape.Blob("0 -62!, 32 -14, 22 32, 0 46!, -22 32, -32 -14"), theme.GrassLight)
            .Line(Shape.Curve("0 -40!, 0 64!"), Leaf.Line, 5).Line(Shape.Curve("-18 -14!, 0 6!, 18 -14!"), Leaf.Line)
            .Line(Shape.Curve("-16 12!, 0 28!, 16 12!"), Leaf.Line),
        Growth.Cog => ink.Solid(Shape.Cog(0, 0, 9, 54, 40).Less(Shape.Oval(0, 0, 14, 14)), Brass).Line(Shape.Oval(0, 0, 26, 26), Brass.Shade),
        Growth.Fir => ink.Solid(Shape.Limb(-18, 12, 14, -42, -12, 12).Plus(Shape.Box(-28, -54, 62, 92, 30)), theme.Roof)
            .Solid(Shape.Box(-28, 28, 62, 24, 10), theme.Wall, 5).Mark(Shape.Star(4, -12, 6, 17, 6), SKColors.White),
        Growth.Cactus => ink.Rope(Shape.Curve("0 18, -34 10, -38 -18"), theme.Tree, 18).Rope(Shape.Curve("0 4, 34 -4, 38 -30"), theme.Tree, 18)
            .Solid(Shape.Box(-18, -52, 36, 108, 18), theme.Tree).Solid(Shape.Star(0, -54, 5, 16, 9), theme.Bloom, 3),
        Growth.Books => ink.Solid(Shape.Box(-36, -42, 78, 94, 7), theme.Wall, 4).Solid(Shape.Box(-42, -52, 78, 94, 7), theme.Roof)
            .Line(Shape.Curve("-28 -50!, -28 40!"), Brass.Base).Mark(Shape.Star(4, -8, 5, 19, 9), Brass.Base),
        Growth.Balloon => ink.Rope(Shape.Curve("0 -28, 2 -44, 8 -56"), Wood, 5).Solid(Shape.Oval(24, -48, 17, 9, -24), Leaf, 4)
            .Solid(Shape.Blob("0 -30!, 28 -38, 48 -6, 28 42, 0 42, -28 42, -48 -6, -28 -38"), theme.Roof),
        Growth.Crystal => ink.Glow(0, 0, 70, Hex(theme.Tree)).Solid(Shape.Blob("10 46!, 14 0!, 42 -24!, 50 10!"), theme.Bloom, 6)
            .Solid(Shape.Blob("-6 -62!, 22 -28!, 18 46!, -24 46!, -32 -28!"), theme.Tree).Line(Shape.Curve("-6 -56!, -3 42!"), SKColors.White.Fade(0.6f)),
        Growth.Anvil => ink.Solid(Shape.Blob("-62 -32!, 50 -32!, 50 -6!, 22 4, 20 22, 40 40!, -30 40!, -12 22, -14 2, -44 -10"), Iron)
            .Mark(Shape.Box(-20, -30, 56, 6, 3), Hex(theme.Bloom)),
        _ => ink.Solid(Enumerable.Range(0, 6).Select(i => Shape.Oval(0, -30, 17, 22).Turned(i * 60)).Aggregate(Shape.Plus), theme.Bloom)
            .Solid(Shape.Oval(0, 0, 17, 17), "#FFD84D", 5),
    };
}
