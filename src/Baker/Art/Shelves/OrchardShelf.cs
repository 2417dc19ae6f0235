/*
 * Registers the pictures of the egg tree, the notice board and the drill in three atlases, all
 * from one sheet. The local Add in Fill sets the origin at the middle of the canvas's top edge, so
 * the drawing methods count x from the centre line and y downwards in unscaled pixels. Layers are
 * painted from back to front, and Sky, Foliage and Grades are shared so that related pictures
 * match.
 */
using Baker.Art.Core;
using Baker.Art.Interface;
using Baker.Art.Packing;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Core.Shape;
using static Baker.Art.Interface.Hues;

namespace Baker.Art.Shelves;

/// <summary>What works while the player is away: the egg tree, the errands' notice board and the drill. In pixels of the canvas.</summary>
static class OrchardShelf
{
    const string Tree = "Images/eggtree", Board = "Images/DisPatch", Rig = "Drill";

    static readonly Tone Bark = "#A9704B", Straw = "#E9B85C", DeepLeaf = "#3F9E5E", Meadow = "#8BD46A", Yolk = "#FFD84A", Teal = "#3FA7A3", Soil = "#8A5B48";

    /// <summary>Paper and seal of each grade of errand, the best first.</summary>
    static readonly (Tone Paper, Tone Seal)[] Grades = [("#FFF0BE", "#E2861F"), ("#F6E8FF", "#4A3885"), ("#FFF7E6", "#3C9A4B")];

    public static void Fill(Catalogue catalogue)
    {
        Add(Tree, "tree", 1080, 1640, WholeTree);
        Add(Tree, "bough", 824, 400, Bough);
        Add(Tree, "nest", 300, 150, Nest);
        Add(Tree, "chick", 220, 240, Chick);
        Add(Tree, "tumble", 220, 170, Tumble);
        Add(Tree, "sap", 24, 232, ink => ink.Mark(Box(-12, 0, 24, 232, 8), Hex("#D8D8D8")).Mark(Box(-7, 6, 6, 220, 3), SKColors.White));
        Add(Board, "crossroads", 1000, 250, Crossroads);
        Add(Board, "sack", 120, 130, Sack);
        // Each grade gives three pictures numbered from 1, and just the first name takes an
        // underscore: index 0 gives Disbg_1, Disfram1 and rectangle1. The order of Grades thus
        // decides which number gets which colours.
        foreach (var (index, (paper, seal)) in Grades.Index())
        {
            // The paper reaches from -440 to 440 on a canvas of 900, leaving 10 pixels at each
            // side and 12 above and below. Its lower left corner is cut off, and the Straw
            // triangle on the same cut makes it look folded over.
            Add(Board, $"Disbg_{index + 1}", 900, 316, ink => ink.Solid(Blob("-440 12!, 440 12!, 440 304!, -408 304!, -440 274!"), paper, 8, 0)
                .Solid(Blob("-440 274!, -408 274!, -408 304!"), Straw, 0, 0));
            Add(Board, $"Disfram{index + 1}", 900, 316, ink => Pins(ink, seal));
            Add(Board, $"rectangle{index + 1}", 88, 88, ink => ink.Solid(Star(0, 44, 12, 37, 32), seal, 5, 3));
        }
        Add(Rig, "body", 420, 480, DrillBody);
        Add(Rig, "bit", 120, 190, Bit);
        Add(Rig, "mound", 360, 100, ink => ink.Solid(Blob("-160 86!, -96 40, -40 22, 40 24, 104 44, 160 86!"), Soil, 10, 4)
            .Put(Icons.Find("gold"), -84, 58, 0.36f, -20).Put(Icons.Find("gold"), 76, 62, 0.3f, 16));

        void Add(string atlas, string name, int width, int height, Action<Ink> draw) =>
            catalogue.Add(name, new("orchard", width, height, canvas => new Stamp(draw).Draw(canvas, width / 2f, 0)), atlas);
    }

    static void WholeTree(Ink ink)
    {
        // Both hills are centred on or below the bottom edge at 1640, so just their upper parts
        // show. They come first because the trunk stands on them.
        ink.Solid(Oval(300, 1640, 620, 330), DeepLeaf, 20, 6).Solid(Oval(-260, 1680, 760, 330), Meadow, 20, 6);
        Foliage(ink, DeepLeaf, (-400, 470, 190), (-90, 400, 220), (250, 380, 220), (460, 330, 150));
        // The limbs are joined to the trunk before drawing, so one outline runs round the whole
        // and none crosses a fork.
        ink.Solid(Blob("-420 260!, -276 260!, -262 800, -250 1240, -170 1400, -60 1470!, -240 1446, -320 1490!, -380 1440, -530 1470!, -450 1330, -430 900")
            .Plus(Limb(-330, 960, 50, -60, 850, 26)).Plus(Limb(-360, 960, 40, -560, 820, 20)).Plus(Limb(-330, 600, 46, -60, 490, 26)), Bark, 26, 8);
        foreach (var (x, y) in ((float, float)[])[(-390, 660), (-310, 700), (-380, 1020), (-300, 1060), (-350, 1350)])
            ink.Line(Curve($"{x} {y}, {x + 8} {y + 36}, {x} {y + 76}"), Bark.Shade, 6);
        Foliage(ink, Green, (-410, 270, 170), (-190, 190, 170), (70, 180, 160), (320, 210, 170), (-60, 300, 130), (-520, 800, 70));
        // The remainder of x serves as a small tilt and keeps its sign in C#: -170 leans by -9 and
        // 120 by 5. Moving an egg sideways therefore also changes how it leans.
        foreach (var (x, y, egg) in ((float, float, string)[])[(-170, 66, "egg"), (120, 52, "egg_rare"), (420, 290, "egg_gold"), (-100, 290, "egg_rare"), (190, 296, "egg")])
            ink.Put(Icons.Find(egg), x, y, 0.56f, x % 23);
        // The same trick staggers the flowers: -190 and -40 both give -40, so y is 1520, while 110
        // gives 10, so y is 1570.
        foreach (int x in (int[])[-190, -40, 110])
            ink.Solid(Star(x, 1560 + x % 50, 5, 20, 12), White, 0, 0).Mark(Oval(x, 1560 + x % 50, 7, 7), Gold.Base);
    }

    /// <summary>
    /// Joins the tufts into one shape first, so the clump gets a single outline instead of a line
    /// round each tuft. A radius of 100 becomes an oval 86 high. Needs at least one tuft, as
    /// Aggregate without a seed throws on an empty sequence.
    /// </summary>
    static void Foliage(Ink ink, Tone tone, params (float X, float Y, float Radius)[] tufts) =>
        ink.Solid(tufts.Select(tuft => Oval(tuft.X, tuft.Y, tuft.Radius, tuft.Radius * 0.86f)).Aggregate((all, tuft) => all.Plus(tuft)), tone, 34, 10);

    static void Sky(Ink ink)
    {
        // Wide and tall enough for both users, the bough at 824 by 400 and the crossroads at 1000
        // by 250. It would cover whatever was drawn before, so both call Sky first.
        ink.Mark(Box(-520, 0, 1040, 400, 0), Hex("#A9E0F7"));
        // The two ovals of a cloud are joined before the see-through fill; filled one by one they
        // would show a denser patch where they overlap.
        foreach (var (x, y) in ((float, float)[])[(-190, 190), (130, 70), (380, 210)])
            ink.Mark(Oval(x, y, 84, 26).Plus(Oval(x - 10, y - 22, 44, 30)), SKColors.White.Fade(0.8f));
    }

    static void Bough(Ink ink)
    {
        Sky(ink);
        Foliage(ink, DeepLeaf, (-380, 20, 150), (-200, -30, 100), (420, 330, 110));
        // Both ends lie beyond the canvas, which reaches 412 to each side, so the bough seems to
        // run on past the picture.
        ink.Solid(Limb(470, 376, 46, -520, 372, 20).Plus(Limb(240, 360, 18, 286, 280, 9)), Bark, 12, 4);
        Foliage(ink, Green, (-420, 60, 110), (400, -10, 90));
        ink.Put(Goods.Leaf(Green), 188, 312, 0.6f, -30).Put(Goods.Leaf(Green), 312, 256, 0.6f, 10);
    }

    static void Nest(Ink ink)
    {
        ink.Solid(Blob("-136 30!, 0 46, 136 30!, 110 104, 0 138, -110 104"), Straw, 18, 5);
        foreach (var twig in (string[])["-112 56, -40 78, 40 72", "-20 96, 50 92, 108 60", "-88 92, -30 116, 50 114", "30 58, 80 54, 118 42"])
            ink.Line(Curve(twig), Bark.Base, 5);
        ink.Put(Goods.Leaf(Green), 116, 36, 0.4f);
    }

    /// <summary>
    /// The wings come before the body, which hides their inner halves, and the shell comes last to
    /// sit on the head. The glints in the eyes are both shifted to the left, not mirrored, as from
    /// one light.
    /// </summary>
    static void Chick(Ink ink) => ink
        .Solid(Oval(-74, 140, 26, 15, 40).Plus(Oval(74, 140, 26, 15, -40)), Yolk, 5, 2).Solid(Oval(0, 140, 72, 80), Yolk, 14, 5)
        .Mark(Oval(-26, 118, 8, 11), Ink.Outline).Mark(Oval(26, 118, 8, 11), Ink.Outline)
        .Mark(Oval(-28, 114, 3, 3), SKColors.White).Mark(Oval(24, 114, 3, 3), SKColors.White)
        .Mark(Oval(-46, 140, 12, 7), Pink.Base).Mark(Oval(46, 140, 12, 7), Pink.Base).Solid(Blob("-14 132!, 14 132!, 0 152!"), "#FF9440", 3, 1)
        .At(8, 64, () => ink.Solid(Blob("-54 14!, -36 -26, 0 -44, 36 -26, 54 14!, 32 2!, 18 20!, 0 2!, -18 20!, -32 2!"), "#FFE9C9", 7, 3), 12);

    static void Tumble(Ink ink) => ink.Solid(Blob("-96 146!, -60 116, 0 108, 60 116, 96 146!, 0 158"), Straw, 8, 3)
        .Put(Icons.Find("egg"), 0, 90, 1.1f, -104)
        .Solid(Star(-62, 30, 5, 17, 8), Gold, 0, 0).Solid(Star(4, 22, 5, 13, 6), Gold, 0, 0).Solid(Star(64, 36, 5, 17, 8), Gold, 0, 0);

    static void Crossroads(Ink ink)
    {
        Sky(ink);
        ink.Mark(Oval(-300, 250, 420, 110), DeepLeaf.Base).Mark(Oval(260, 270, 520, 110), Meadow.Base).Mark(Box(-520, 212, 1040, 60, 0), Hex("#EBCF98"));
        ink.Solid(Box(-462, 90, 16, 140, 4).Plus(Box(-324, 90, 16, 140, 4)), Bark, 4, 2).Solid(Box(-478, 52, 186, 120, 10), Wood, 8, 3)
            .Solid(Blob("-492 58!, -385 18!, -278 58!"), Red, 6, 3);
        // The three notes hang at -440, -385 and -330, tilted by -8, 1 and 10, in the paper
        // colours of the grades. The board ends at -292, so a fourth grade at -275 would hang over
        // its edge.
        foreach (var (index, (paper, _)) in Grades.Index())
            ink.At(-440 + index * 55, 112, () => ink.Solid(Box(-21, -32, 42, 62, 3), paper, 3, 0).Mark(Oval(0, -22, 5, 5), Red.Base), index * 9 - 8);
        ink.Solid(Box(410, 30, 18, 200, 6), Bark, 4, 2).Solid(Blob("366 46!, 458 46!, 486 68!, 458 90!, 366 90!"), Green, 6, 3)
            .Solid(Blob("470 104!, 380 104!, 352 126!, 380 148!, 470 148!"), Gold, 6, 3);
    }

    static void Sack(Ink ink) => ink.Solid(Blob("-24 12!, 0 20, 24 12!, 14 42!, 50 84, 38 118, -38 118, -50 84, -14 42!"), Straw, 10, 4)
        .Solid(Box(-20, 36, 40, 12, 6), Red, 3, 1).Solid(Star(0, 86, 5, 20, 10), White, 0, 0);

    static void Pins(Ink ink, Tone tone)
    {
        ink.Line(Curve("-330 82, 0 82, 410 82"), tone.Base.Fade(0.3f), 4);
        ink.Solid(Oval(416, 24, 14, 14), tone, 4, 3);
    }

    static void DrillBody(Ink ink)
    {
        // The legs start at y 260, inside the body that ends at 290, and are drawn first so that
        // it covers their tops.
        ink.Solid(Limb(-90, 260, 15, -170, 450, 12).Plus(Limb(90, 260, 15, 170, 450, 12)), Wood, 6, 3)
            .Solid(Box(-200, 444, 64, 24, 10).Plus(Box(136, 444, 64, 24, 10)), Gold, 5, 3)
            .Solid(Box(56, 24, 40, 90, 6), Dark, 6, 3).Solid(Box(46, 14, 60, 22, 8), Gold, 4, 2).Put(Icons.Find("cog"), -112, 96, 1)
            .Solid(Box(-134, 80, 268, 210, 70), Teal, 22, 7).Solid(Box(-140, 246, 280, 30, 12), Gold, 7, 3).Solid(Box(-54, 274, 108, 34, 8), Dark, 6, 3);
        // Pupils sit at 0.9 of the eye's x, so at -45 and 45 they look slightly inwards.
        foreach (int x in (int[])[-50, 50])
            ink.Solid(Oval(x, 162, 38, 38), Gold, 5, 3).Solid(Oval(x, 162, 27, 27), White, 0, 0).Mark(Oval(x * 0.9f, 170, 12, 14), Ink.Outline)
                .Mark(Oval(x * 0.9f - 4, 164, 4, 4), SKColors.White);
        ink.Line(Curve("-22 216, 0 226, 22 216"), Ink.Outline, 6);
    }

    static void Bit(Ink ink)
    {
        ink.Solid(Blob("-48 10!, 48 10!, 0 178!"), Steel, 12, 4);
        // Each groove lies 38 lower than the last and is 11 shorter at both ends, close to the
        // slope of the cone, which narrows by 48 over 168. So the grooves end at its sides: the
        // first runs from -38 to 42, the last from -16 to 20.
        foreach (int turn in (int[])[0, 1, 2]) ink.Line(Curve($"{-38 + turn * 11} {46 + turn * 38}, {42 - turn * 11} {28 + turn * 38}"), Steel.Line, 5);
    }
}
