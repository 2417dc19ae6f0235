/*
 * Draws the plants and objects that stand around the path, with the theme's Growth choosing the
 * kind. Tall gives the large pieces, Low the knee-high ones and Speck the small marks on the
 * floor; a kind without a case of its own falls to the default of each method. They draw around 0,
 * 0 with negative y pointing up, and the caller moves and scales the Wash beforehand, as Floor
 * does with At. The seed picks variants by its remainders, so neighbouring seeds give different
 * pieces and the same seed repeats one.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;

namespace Baker.Art.World;

/// <summary>What grows (or has been left) in each country: tall things, low things and specks for the floor. All stand on 0, 0.</summary>
public static class Growths
{
    /// <summary>
    /// Puff paints straight on the canvas of the wash, so the tones are passed through Air here.
    /// The light one is the main color mixed with 42 percent of the light grass, which ties the
    /// crown to the ground.
    /// </summary>
    static void Crown(Wash w, float y, float wide, float high, int seed, string? main = null) => Puff.Draw(w.Canvas, 0, y, wide, high, 5, seed,
        w.Air(Hex(main ?? w.Theme.Tree)), w.Air(Hex(w.Theme.TreeShade)), w.Air(Hex(main ?? w.Theme.Tree).Mix(Hex(w.Theme.GrassLight), 0.42f)));

    /// <summary>
    /// Pieces are built from back to front, so the order of the calls decides what covers what.
    /// Floor passes the seeds 4, 2 and 3, which show both the even and the odd variants.
    /// </summary>
    public static void Tall(Wash w, int seed)
    {
        string tree = w.Theme.Tree, roof = w.Theme.Roof;
        switch (w.Theme.Growth)
        {
            case Growth.Lantern:
                // The crown is centred 40 units above the end of the trunk and hides it.
                w.Add(Shape.Blob("-15 12!, -9 -100!, 9 -100!, 15 12!"), "#7A5A7E", 5); Crown(w, -140, 78, 88, seed);
                if (seed % 2 == 0)
                    w.Glow(56, -66, 62, "#FFC86B", 0.6f).Line(Shape.Curve("46 -112, 56 -84"), "#4A3A5E", 4).Add(Shape.Box(43, -84, 26, 34, 8), "#FFE3A1", 5);
                break;
            case Growth.Bottle:
                // Even seeds give a bottle, odd ones a palm. The bottle is green only if the seed
                // can also be divided by 3: 6 is green, 4 is blue.
                if (seed % 2 == 0)
                    w.Add(Shape.Blob("-40 14!, -44 -90, -16 -128, -16 -186!, 16 -186!, 16 -128, 44 -90, 40 14!"), seed % 3 == 0 ? "#7FD6B8" : "#6FBFE8", 13)
                        .Add(Shape.Box(-19, -206, 38, 26, 6), "#D9A066", 5).Add(Shape.Box(-28, -62, 56, 42, 5), "#FFFDF6", 5)
                        .Add(Shape.Blob("26 -96, 34 -60, 30 -20, 24 -50"), "#FFFFFF", 0);
                else
                {
                    w.Line(Shape.Curve("0 10, 10 -80, 30 -164"), "#C99A6A", 17);
                    // Six copies of one leaf, 60 degrees apart from -20 to 280, turn about a point
                    // at the tip of the trunk.
                    for (int i = 0; i < 6; i++)
                        w.At(32, -166, () => w.Add(Shape.Blob("0 -7, 50 -34, 104 -8!, 56 -8, 2 9"), tree, 6), degrees: i * 60 - 20, scale: 0.9f);
                }
                break;
            case Growth.Pipe:
                // The side pipe is a thick line in the color of the main pipe, so the bend needs
                // no shape of its own. The dial comes after it, and its hand last.
                w.Add(Shape.Box(-17, -150, 34, 164, 6), tree, 8).Add(Shape.Box(-25, -160, 50, 20, 8), "#F2B07A", 4)
                    .Line(Shape.Curve("14 -60!, 58 -60!, 60 -110!"), tree, 22).Add(Shape.Box(44, -126, 32, 18, 6), "#F2B07A", 4)
                    .Add(Shape.Oval(0, -90, 20, 20), "#FFF4E0", 4).Line(Shape.Curve("0 -90!, 8 -102!"), "#4A3A5E", 4);
                // Steam hangs 36 units above the cap of the pipe. As Puff bypasses the wash, the
                // tones for body and shade go through Air by hand.
                Puff.Draw(w.Canvas, 6, -196, 46, 34, 4, seed, w.Air(SKColors.White), w.Air(Hex(w.Theme.CloudShade)), SKColors.White);
                break;
            case Growth.Fern:
                // The trunk is about twice as long as that of the default tree, so the crown has
                // to sit at -230 instead of -122.
                w.Add(Shape.Blob("-30 14!, -17 -190!, 19 -190!, 34 14!"), "#8A6548", 10).Add(Shape.Oval(2, -80, 11, 16), "#4A3040", 0);
                Crown(w, -230, 112, 96, seed);
                break;
            case Growth.Cog:
                w.Add(Shape.Box(-8, -150, 16, 164, 4), "#8A6A5A", 4).Add(Shape.Cog(0, -170, 10, 62, 47), tree, 10)
                    .Add(Shape.Oval(0, -170, 19, 19), "#FFF3D9", 4);
                // The centres are 56 and 78 units apart across and up, which is 96 in a straight
                // line. The outer radii of 62 and 36 add up to 98, so the teeth reach into each
                // other; keep that in mind when moving either cog.
                if (seed % 2 == 0) w.Add(Shape.Cog(56, -92, 8, 36, 26), "#C98AA0", 7).Add(Shape.Oval(56, -92, 10, 10), "#FFF3D9", 0);
                break;
            case Growth.Fir:
                w.Add(Shape.Box(-11, -30, 22, 44, 3), "#8A6A6E", 4);
                // Tiers go from the bottom up: y is the base, b half the width, and the tip lies
                // 96 above the base. The lowest tip at -114 reaches behind the next base at -80,
                // which hides the joint. Snow starts 42 above the base, where a straight side
                // would be 0.56 of b wide; its 0.62 lets it hang over the edge a little.
                foreach (var (y, b) in ((float, float)[])[(-18, 78), (-80, 62), (-138, 44)])
                    w.Add(Shape.Blob($"{-b} {y}!, 0 {y - 96}!, {b} {y}!, 0 {y + 13}"), tree, 10)
                        .Add(Shape.Blob($"{-b * 0.62f} {y - 42}!, 0 {y - 96}!, {b * 0.62f} {y - 42}!, {b * 0.3f} {y - 26}!, 0 {y - 44}!, {-b * 0.3f} {y - 24}!"),
                            "#FFFFFF", 0);
                break;
            case Growth.Cactus:
                // Arms are thick lines in the color of the trunk and start inside it, at 20 and
                // -20, so no gap can open at the joint. The blossom comes last and covers the top.
                w.Add(Shape.Blob("-24 14!, -28 -120, -14 -164, 14 -164, 28 -120, 24 14!"), tree, 10).Line(Shape.Curve("20 -50, 58 -54, 60 -108"), tree, 27)
                    .Line(Shape.Curve("-20 -74, -54 -78, -56 -120"), tree, 25).Add(Shape.Star(0, -168, 6, 20, 10), w.Theme.Bloom, 4);
                break;
            case Growth.Books:
                // Declared outside the loop because the candle below needs the value of the last
                // book.
                float x = 0;
                for (int i = 0; i < 7; i++)
                {
                    // Each book is shifted by up to 12 units either way, and the seed changes the
                    // pattern of the heap.
                    x = MathF.Sin(i * 1.7f + seed) * 12;
                    // Width falls by 4 per book while the left edge moves in by 2, from 112 down
                    // to 88, so a book stays centred on x. The remainder by 5 picks the color, so
                    // two books in a row never match; the seed must not be negative, or the index
                    // could be too.
                    w.Add(Shape.Box(x - 56 + i * 2, -18 - i * 27, 112 - i * 4, 27, 5),
                        new[] { "#B0485E", "#4A7AA8", "#C89A4A", "#7A5AA8", "#5A9A7E" }[(i + seed) % 5], 6)
                        .Add(Shape.Box(x - 46 + i * 2, -12 - i * 27, 20, 15, 1), "#F4E9CE", 0);
                }
                w.Glow(x, -222, 80, "#FFC84A", 0.5f).Add(Shape.Box(x - 8, -222, 16, 28, 3), "#FFF3D9", 4)
                    .Add(Shape.Blob($"{x - 8} -222, {x} -250!, {x + 9} -222"), "#FFB23E", 0);
                break;
            case Growth.Balloon:
                w.Add(Shape.Blob("-11 10!, -7 -90!, 8 -90!, 12 10!"), "#A87A5A", 4); Crown(w, -126, 74, 64, seed);
                // The strings are drawn over the crown and end 40 units below the centre of their
                // balloon, which is drawn after them.
                foreach (var (bx, by, c) in ((float, float, string)[])[(-46, -236, "#FF7466"), (30, -262, "#FFCB3D")])
                {
                    w.Line(Shape.Curve($"{bx * 0.3f} -140, {bx} {by + 40}"), "#FFFFFF", 3.5f);
                    LandmarkParts.Balloon(w, bx, by, c, 0.8f);
                }
                break;
            case Growth.Crystal:
                // The glow comes first, so that it shines from behind the stones.
                w.Glow(0, -90, 130, tree, 0.4f);
                // The two outer stones lean away from the middle and come first; the upright one,
                // 190 high, then covers their feet. Heights of the points are shares of h, so one
                // outline serves three sizes. Seeds that can be divided by 3 give gold stones.
                foreach (var (cx, h, a) in ((float, float, float)[])[(-36, 110, -16), (38, 130, 15), (0, 190, 0)])
                    w.At(cx, 10, () => w.Add(Shape.Blob($"-24 0!, -26 {-h * 0.7f}!, 0 {-h}!, 26 {-h * 0.7f}!, 24 0!"), seed % 3 == 0 ? "#FFC63F" : tree, 10)
                        .Add(Shape.Blob($"4 -4!, 2 {-h * 0.66f}!, 22 {-h * 0.68f}!, 20 -4!"), "#D8B8FF", 0), degrees: a);
                break;
            case Growth.Anvil:
                // The foot of the anvil reaches 6 units into the block, and the hot iron 1 unit
                // into the anvil, so no ground shows between them.
                w.Add(Shape.Box(-44, -60, 88, 74, 8), "#8A5A4A", 10)
                    .Add(Shape.Blob("-88 -132!, 76 -132!, 72 -104, 34 -92, 30 -66!, 44 -54!, -44 -54!, -28 -68!, -30 -96, -66 -104"), "#7A7490", 10)
                    .Add(Shape.Box(-20, -148, 60, 17, 4), "#FF9A4D", 4).Glow(10, -140, 90, "#FF9A4D", 0.6f);
                break;
            case Growth.Banner:
                // The cloth starts at x = 4, still on the pole that ends at 6, and the knob covers
                // the top of the pole. Even seeds take the roof color of the theme, odd ones a
                // fixed pink.
                w.Add(Shape.Box(-6, -250, 12, 264, 4), "#B0845A", 4)
                    .Add(Shape.Blob("4 -244!, 74 -244!, 74 -96!, 40 -122!, 4 -96!"), seed % 2 == 0 ? roof : "#E0608C", 9)
                    .Add(Shape.Star(40, -184, 5, 22, 10), "#FFCB3D", 0).Add(Shape.Oval(0, -256, 12, 12), "#FFCB3D", 4);
                break;
            // Round trees end up here, as does any other kind not named above.
            default: w.Add(Shape.Blob("-16 12!, -9 -84!, 10 -84!, 17 12!"), "#9A6A55", 6); Crown(w, -122, 80, 92, seed); break;
        }
    }

    /// <summary>
    /// Floor passes the number of a grid cell as seed, so neighbours alternate where a case looks
    /// at it. It matters for the fern, the crystal and the default bush; the other cases draw the
    /// same piece for any seed.
    /// </summary>
    public static void Low(Wash w, int seed)
    {
        switch (w.Theme.Growth)
        {
            case Growth.Bottle:
                // Stems start at y = -40, inside the outline of the stone, and the third one
                // branches off the second at about two thirds of its height.
                w.Add(Shape.Blob("-60 10, -52 -26, -16 -44, 30 -36, 62 10"), "#C9B8A0", 9).Line(Shape.Curve("-20 -40, -28 -80, -44 -92"), w.Theme.Bloom, 11)
                    .Line(Shape.Curve("0 -40, 6 -96"), w.Theme.Bloom, 12).Line(Shape.Curve("4 -66, 28 -90"), w.Theme.Bloom, 10);
                break;
            case Growth.Pipe:
                w.Add(Shape.Blob("-80 10, -56 -30, 0 -42, 60 -28, 84 10, 0 20"), "#D8A080", 9).Add(Shape.Oval(0, -12, 56, 15), "#3FC7BE", 5)
                    .Add(Shape.Oval(-16, -15, 20, 4), "#C0F4EE", 0);
                break;
            case Growth.Fern:
                // Five fronds fan out from -56 to 56 degrees in steps of 28 and alternate between
                // two greens. The action reads i itself, so it relies on At running it before the
                // loop goes on.
                for (int i = 0; i < 5; i++)
                    w.At(0, 8, () => w.Add(Shape.Blob("-9 0, -16 -46, 4 -96!, 15 -46, 8 0"), i % 2 == 0 ? w.Theme.Tree : w.Theme.GrassDark,
                        6), degrees: i * 28 - 56);
                if (seed % 2 == 0) w.Add(Shape.Box(46, -34, 14, 44, 6), "#FFF3E0", 4).Add(Shape.Blob("22 -30, 30 -62, 54 -72, 78 -60, 84 -30"), "#E8705A", 7);
                break;
            case Growth.Cog:
                w.Add(Shape.Cog(-20, -14, 9, 44, 32), w.Theme.Tree, 7).Add(Shape.Oval(-20, -14, 12, 12), "#FFF3D9", 0)
                    .Add(Shape.Cog(38, -4, 8, 28, 20), "#C98AA0", 5);
                break;
            case Growth.Fir: w.Add(Shape.Blob("-72 12, -58 -30, -10 -54, 44 -38, 72 12"), "#FFFFFF", 12); break;
            case Growth.Cactus:
                w.Add(Shape.Oval(0, -22, 40, 34), w.Theme.Tree, 9).Line(Shape.Curve("-14 -50, -18 -20, -12 6"), w.Theme.TreeShade, 4)
                    .Line(Shape.Curve("14 -50, 18 -20, 12 6"), w.Theme.TreeShade, 4).Add(Shape.Star(4, -54, 6, 15, 7), w.Theme.Bloom, 3);
                break;
            case Growth.Books:
                // Two closed books lie flat, the upper one narrower, and an open one is placed
                // over them with its own origin 6 units above their top.
                w.Add(Shape.Box(-60, -16, 120, 27, 5), "#B0485E", 6).Add(Shape.Box(-46, -40, 104, 25, 5), "#4A7AA8", 6)
                    .Add(Shape.Box(-40, -34, 20, 14, 1), "#F4E9CE", 0)
                    .At(10, -46, () => w.Add(Shape.Blob("0 2!, -40 -8!, -36 -24!, 0 -14!, 36 -24!, 40 -8!"), "#F4E9CE", 4));
                break;
            case Growth.Crystal:
                // Same order as in Tall: the leaning stones first, the upright one last to cover
                // their feet.
                foreach (var (x, h, a) in ((float, float, float)[])[(-24, 60, -20), (26, 52, 20), (0, 84, 0)])
                    w.At(x, 8,
                        () => w.Add(Shape.Blob($"-13 0!, -14 {-h * 0.7f}!, 0 {-h}!, 14 {-h * 0.7f}!, 13 0!"), seed % 2 == 0 ? w.Theme.Tree : "#5CC3F5", 6), degrees: a);
                break;
            case Growth.Anvil:
                // The glow lies between the heap and the embers, so it lights the heap without
                // washing out the embers.
                w.Add(Shape.Blob("-66 12, -50 -26, -8 -46, 46 -28, 70 12"), "#5A4A66", 9).Glow(0, -20, 70, "#FF8A3D", 0.5f);
                foreach (var (x, y) in ((float, float)[])[(-24, -10), (8, -26), (34, -6)]) w.Add(Shape.Oval(x, y, 13, 10), "#FF9A4D", 4);
                break;
            case Growth.Banner:
                // The hoops are 4 units wider than the barrel on both sides, so they stand out
                // from its outline.
                w.Add(Shape.Box(-44, -60, 88, 72, 14), "#C98A5A", 9).Add(Shape.Box(-48, -46, 96, 11, 3), "#7A7490", 0)
                    .Add(Shape.Box(-48, -12, 96, 11, 3), "#7A7490", 0);
                break;
            // Lantern and balloon lands have no low piece of their own and share this bush with
            // the round trees. Its centre lies only 20 above the ground, so it needs no trunk.
            default: Crown(w, -20, 72, 50, seed); break;
        }
    }

    /// <summary>Small marks beside the path. They may be lively: nobody fights on them.</summary>
    public static void Speck(Wash w, int seed)
    {
        // One seed in three gives white blossoms, the others the bloom of the theme. Only the
        // flower below uses it.
        SKColor bloom = Hex(seed % 3 == 0 ? "#FFFFFF" : w.Theme.Bloom);
        switch (w.Theme.Growth)
        {
            case Growth.Round or Growth.Fern or Growth.Lantern or Growth.Balloon or Growth.Cactus:
                w.Canvas.DrawOval(0, 13, 13, 4, Ink.Fill(Ink.Outline.Fade(0.13f)));
                // Five petals, 1.2566 radians or 72 degrees apart, make a full turn. The ring is
                // 8.5 wide and 7 high, flattened because the floor is seen from above.
                for (int i = 0; i < 5; i++) w.Canvas.DrawCircle(MathF.Cos(i * 1.2566f) * 8.5f, MathF.Sin(i * 1.2566f) * 7, 6.5f, Ink.Fill(bloom));
                // Comes after the petals, since it covers the place where they meet.
                w.Canvas.DrawCircle(0, 0, 5, Ink.Fill(Hex("#FFC63F")));
                break;
            case Growth.Bottle:
                w.Add(Shape.Blob("-16 8!, -18 -8, 0 -20, 18 -8, 16 8!"), seed % 2 == 0 ? "#FFB0A0" : "#FFFFFF", 4)
                    .Line(Shape.Curve("0 -16, 0 6"), "#E8907A", 2.5f);
                break;
            // The angle repeats after 90 seeds: cell 95 is turned by 5 degrees, like cell 5.
            case Growth.Books: w.At(0, 0, () => w.Add(Shape.Blob("-22 -14!, 6 -18, 24 -10!, 20 14!, -4 10, -24 16!"), "#F4E9CE", 4), degrees: seed % 90); break;
            case Growth.Crystal: w.Add(Shape.Blob("-13 6!, -4 -14!, 14 -6!, 12 10!"), seed % 2 == 0 ? "#FFCB3D" : "#B58CFF", 3); break;
            // The hole is cut from the shape and not painted, so the ground shows through it
            // whatever its color.
            case Growth.Cog: w.Add(Shape.Cog(0, 0, 6, 17, 12).Less(Shape.Oval(0, 0, 5, 5)), "#E0B060", 3); break;
            case Growth.Anvil: w.Glow(0, 0, 26, "#FF9A4D", 0.6f).Add(Shape.Oval(0, 0, 8, 6), "#FFB26B", 2); break;
            default:
                // Stays visible as a dark rim below the light oval, which is drawn 4 units higher.
                w.Canvas.DrawOval(0, 4, 20, 8, Ink.Fill(Hex(w.Theme.GrassDark).Fade(0.7f)));
                w.Canvas.DrawOval(0, 0, 18, 8, Ink.Fill(Hex(w.Theme.GrassLight)));
                break;
        }
    }
}
