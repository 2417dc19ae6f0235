/*
 * Holds the recipes for the interface's icons: three tables pair a name with a Stamp, whose
 * callback draws on the Ink it is given. Shapes are laid out around 0, 0, mostly within some 50
 * units each way, with y growing downwards. Within a recipe the order of calls is the order of
 * painting, so later shapes cover earlier ones. Coffer, Cell, Tower and Ticket are bodies used by
 * the recipes, while Arrow and Chevron draw at once, turned by an angle.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Core.Shape;
using static Baker.Art.Interface.Hues;
using static Baker.Art.Interface.Icons;

namespace Baker.Art.Interface;

/// <summary>Pictures for every window and entrance.</summary>
public static class Signs
{
    /// <summary>
    /// At 0 degrees the tip lies at 46, 0 and points right. The turn is about 0, 0, so 180 points
    /// it left.
    /// </summary>
    public static void Arrow(Ink ink, float degrees, Tone t) =>
        ink.At(0, 0, () => ink.Solid(Blob("46 0!, 0 -44!, 0 -18!, -44 -18!, -44 18!, 0 18!, 0 44!"), t, 9, 5), degrees);

    /// <summary>
    /// An open line drawn as a rope, not a filled shape. It reaches equally far on both sides of 0,
    /// 0, so a half turn leaves it in place.
    /// </summary>
    public static void Chevron(Ink ink, float degrees) => ink.At(0, 0, () => ink.Rope(Curve("-18 -36!, 18 0!, -18 36!"), White, 22), degrees);

    /// <summary>
    /// One chest for several boxes, which differ only in their three tones.
    /// </summary>
    static void Coffer(Ink ink, Tone body, Tone band, Tone lockTone)
    {
        // The lid reaches down to -4 and the body starts at -8, so the body covers the lid's lower
        // edge and no gap can open between them.
        ink.Solid(Blob("-48 -4!, -46 -34, -28 -46, 28 -46, 46 -34, 48 -4!"), body, 9, 4).Solid(Box(-48, -8, 96, 48, 8), body, 9, 3);
        // Both bands run from -46 to 40, over lid and body alike, and so must follow both.
        foreach (float x in (float[])[-38, 26]) ink.Solid(Box(x, -46, 13, 86, 4), band, 5, 2);
        // The crossbar from -13 to -1 hides the seam between lid and body. The lock lies over the
        // bar, and the keyhole over the lock.
        ink.Solid(Box(-50, -13, 100, 12, 4), band, 4, 2).Solid(Blob("-13 -16, 13 -16, 13 6, 0 15, -13 6"), lockTone, 5, 3)
            .Mark(Oval(0, -4, 4, 5), Ink.Outline);
    }

    /// <summary>
    /// The width w is counted from the middle, so 30 gives a body 60 wide. The height is the same
    /// for every w.
    /// </summary>
    static void Cell(Ink ink, Tone t, float w, int bolts)
    {
        // The terminal ends at -38 but the body begins at -44, so the body must come second to
        // make the terminal seem to stick out of it.
        ink.Solid(Box(-12, -54, 24, 16, 5), Steel, 4, 2).Solid(Box(-w, -44, w * 2, 90, 14), t, 9, 4).Solid(Box(-w, -44, w * 2, 20, 10), Dark, 4, 2);
        // Bolts stand 26 apart around the middle: one sits at 0, two at -13 and 13. Dividing by 2f
        // matters, since whole numbers would put two bolts at 0 and 26.
        for (int i = 0; i < bolts; i++)
            ink.At((i - (bolts - 1) / 2f) * 26, 4, () => ink.Solid(Blob("8 -22!, -14 12!, -2 12!, -8 34!, 14 0!, 2 0!"), "#FFE66B", 0, 0, 3));
    }

    static void Tower(Ink ink)
    {
        // Wall and battlements are one outline, with gaps that drop from -40 to -30. The pole
        // rises from the middle tooth, and the flag follows it to cover the pole's upper end.
        ink.Solid(Blob("-28 44!, -24 -14!, -34 -18!, -34 -40!, -20 -40!, -20 -30!, -8 -30!, -8 -40!, 8 -40!, 8 -30!, 20 -30!, 20 -40!, 34 -40!, 34 -18!, 24 -14!, 28 44!"),
            "#B9A7D6", 9, 4)
            .Line(Curve("0 -40!, 0 -66!"), Ink.Outline, 6).Solid(Blob("2 -66!, 30 -58!, 2 -48!"), Purple, 3, 2)
            .Solid(Oval(0, 4, 16, 16), Elements.Tone(Element.Dark), 5, 3).Solid(Box(-9, 26, 18, 20, 8), Dark, 0, 0);
    }

    /// <summary>
    /// The mark is drawn inside the same turn of -12 degrees, so callers place it as if the paper
    /// lay straight. The tear line stands at x = 22; marks stay to its left.
    /// </summary>
    static void Ticket(Ink ink, Tone paper, Action mark) => ink.At(0, 0, () =>
    {
        // The points at 40, 0 and -40, 0 pull the short sides in by 8, which makes the two
        // notches.
        ink.Solid(Blob("-48 -30!, 48 -30!, 48 -9!, 40 0, 48 9!, 48 30!, -48 30!, -48 9!, -40 0, -48 -9!"), paper, 8, 4)
            .Line(Curve("22 -24!, 22 24!"), paper.Line.Fade(0.5f), 3);
        mark();
    }, -12);

    /// <summary>
    /// Plain color texts turn into a Tone where one is expected. Tone.Of is written out where a
    /// member such as Line or Shade is needed at once.
    /// </summary>
    public static readonly (string Name, Stamp Icon)[] Wealth =
    [
        ("gold", GoldCoin), ("diamond", Diamond), ("dust", Dust),
        ("exp", new(ink => ink.Solid(Star(0, 0, 8, 48, 36), Blue, 8, 4).Solid(Star(0, 2, 5, 24, 12), White, 4, 0))),
        ("achievement", new(ink =>
        {
            // The two ribbons cross between x = -6 and 6 with the blue one on top. The coin comes
            // last, to cover their lower ends.
            ink.Solid(Blob("-26 -50!, -6 -50!, 6 -6!, -12 0!"), Red, 4, 2).Solid(Blob("26 -50!, 6 -50!, -6 -6!, 12 0!"), Blue, 4, 2);
            Coin(ink, 0, 16, 32);
        })),
        ("battery", new(ink => Cell(ink, Green, 30, 1))), ("battery_big", new(ink => Cell(ink, Blue, 40, 2))),
        ("battery_box", new(ink =>
        {
            // At 0.66 the cells reach from about -50 to 16. The crate is drawn after them from 0
            // down, so they seem to stand in it.
            ink.At(-20, -14, () => Cell(ink, Green, 30, 1), scale: 0.66f);
            ink.At(20, -14, () => Cell(ink, Blue, 30, 1), scale: 0.66f);
            ink.Solid(Box(-48, 0, 96, 44, 8), Wood, 8, 4).Line(Curve("-40 16!, 40 16!"), Wood.Line);
        })),
        ("heat", new(ink => ink.Solid(Blob("6 -54!, 32 -18, 40 16, 22 44, 0 50, -24 44, -40 16, -34 -24!, -16 -10"), White, 9, 0)
            .Mark(Blob("2 -6!, 18 20, 0 38, -18 20"), White.Shade))),
        ("egg", Egg), ("egg_rare", RareEgg), ("egg_gold", new(ink => DrawEgg(ink, Gold, "#FFF3B0"))),
        ("ticket_hero", new(ink => Ticket(ink, "#B58CF5", () => ink.Solid(Star(-10, 0, 5, 20, 10), Gold, 4, 2)))),
        ("ticket_gear", new(ink => Ticket(ink, "#5CC3F5", () => ink.At(-12, 8, () => Weapons.Draw(ink, Sample(Figures.Weapon.Sword)), 40, 0.36f)))),
        ("ticket_skip",
            new(ink => Ticket(ink, Green, () => ink.Solid(Blob("-28 -14!, -6 0!, -28 14!"), White, 2, 0).Solid(Blob("-8 -14!, 14 0!, -8 14!"), White, 2, 0)))),
        ("ore", new(ink => ink.Solid(Blob("-44 20!, -36 -22!, -4 -42!, 34 -26!, 46 12!, 14 40!, -24 38!"), "#7A6A8E", 11, 5)
            .Line(Curve("-40 4!, -10 10!, 4 -16!, 42 -4!"), Gold.Base, 10))),
        ("cloth", new(ink => ink.Solid(Box(-42, -14, 84, 52, 20), "#E0608C", 10, 4).Solid(Oval(-40, 12, 13, 25), "#F7A8C4", 5, 2)
            .Line(Oval(-40, 12, 5, 10), Tone.Of("#E0608C").Line).Solid(Blob("-10 -14, 44 -14, 46 -40!, 18 -34, -8 -42!"), "#F08AAE", 6, 3))),
        ("cog", new(ink => ink.Solid(Cog(0, 0, 8, 46, 34).Less(Oval(0, 0, 14, 14)), "#E0A84A", 9, 4))),
        ("gem_shell", new(ink => ink.Solid(Blob("0 44!, -46 4, -38 -30, -14 -44, 14 -44, 38 -30, 46 4"), "#FFB0A0", 9, 4)
            .Line(Curve("0 40!, -22 -34"), Tone.Of("#FFB0A0").Shade, 4).Line(Curve("0 40!, 0 -40"), Tone.Of("#FFB0A0").Shade, 4)
            .Line(Curve("0 40!, 22 -34"), Tone.Of("#FFB0A0").Shade, 4))),
    ];

    /// <summary>
    /// The open chest is built from back to front: inner lid, glow, gold, front. The gold spans -27
    /// to 3, and the front with its rim hides what lies below -12.
    /// </summary>
    public static readonly (string Name, Stamp Icon)[] Boxes =
    [
        ("box_idle_1", Chest), ("box_idle_2", new(ink => Coffer(ink, "#7F9AC8", Steel, Gold))), ("box_idle_3", new(ink => Coffer(ink, "#B074F5", Gold, Red))),
        ("box_gear_1", new(ink => { Coffer(ink, "#9FB2C8", "#64758F", White); })), ("box_gear_2", new(ink => Coffer(ink, "#54AEF7", "#2468B8", White))),
        ("box_gear_3", new(ink => Coffer(ink, "#FFB52E", "#C9701A", White))),
        ("gift", Gift), ("bag", Bag), ("key", Key),
        ("chest_open", new(ink => ink.Solid(Blob("-46 -20!, -40 -52, 40 -52, 46 -20!"), Wood.Shade, 6, 3).Glow(0, -18, 60, Hex("#FFE98F"), 0.9f)
            .Solid(Oval(0, -12, 38, 15), Gold, 5, 3).Solid(Box(-48, -10, 96, 50, 8), Wood, 9, 3).Solid(Box(-50, -12, 100, 12, 4), Gold, 4, 2))),
    ];

    /// <summary>
    /// Mirrored details come from loops over s = -1 and 1 that multiply x; a part meant to be alike
    /// on both sides must not be multiplied.
    /// </summary>
    public static readonly (string Name, Stamp Icon)[] Places =
    [
        ("home", House), ("heroes", Helm),
        ("star_up", new(ink => ink.Solid(Star(0, 2, 5, 50, 26), Gold, 11, 5).Solid(Blob("0 -16!, 17 6!, 7 6!, 7 20!, -7 20!, -7 6!, -17 6!"), White, 3, 0))),
        ("draw", new(ink =>
        {
            ink.Solid(Oval(0, -8, 40, 40), "#CDEFFB", 0, 0);
            // Later balls overlap earlier ones. The red base, drawn from 14 down, then covers the
            // bottoms of the lowest, so they seem to rest in it.
            foreach (var (x, y, c) in ((float, float, Tone)[])[(-18, 6, Red), (14, 10, Gold), (-2, -14, Purple), (22, -12, Green)])
                ink.Solid(Oval(x, y, 13, 13), c, 4, 2, 2.8f);
            // The shine has to follow the balls to look like glass in front of them.
            ink.Mark(Oval(20, -28, 5, 10, -40), Shine).Solid(Blob("-42 14, 0 26, 42 14, 36 46, -36 46"), Red, 7, 4).Solid(Oval(0, 34, 9, 8), Gold, 3, 2);
        })),
        ("explore", new(ink => ink.Solid(Blob("-48 -30!, -16 -40!, 16 -28!, 48 -40!, 48 32!, 16 42!, -16 30!, -48 40!"), "#F7E2AE", 8, 3)
            .Mark(Blob("-16 -38!, 16 -26!, 16 40!, -16 28!"), Hex("#EBCB88")).Line(Curve("-34 18, -20 2, -2 10, 8 -8"), Hex("#E8455F"), 5)
            .Line(Curve("20 -22!, 36 -6!"), Hex("#E8455F"), 6).Line(Curve("36 -22!, 20 -6!"), Hex("#E8455F"), 6))),
        ("tasks", Scroll), ("mail", Letter), ("store", Stall), ("settings", Gear0), ("ranks", Trophy), ("fight", Swords),
        ("dispatch", new(ink => ink.Solid(Limb(0, 46, 6, 0, -42, 6), Wood, 3, 2).Solid(Blob("-4 -40!, 34 -40!, 48 -27!, 34 -14!, -4 -14!"), Green, 6, 3)
            .Solid(Blob("4 -8!, -34 -8!, -48 5!, -34 18!, 4 18!"), Gold, 6, 3))),
        ("tower_dust", new(Tower)),
        ("boss", new(ink =>
        {
            // The crown's foot at -14 lies below the top of the body at -18, so it sits on the
            // head without a gap.
            ink.Solid(Blob("-44 40, -46 0, -24 -18, 24 -18, 46 0, 44 40, 0 46"), Purple, 10, 4)
                .Solid(Blob("-28 -14!, -36 -44!, -14 -32, 0 -54!, 14 -32, 36 -44!, 28 -14!"), Gold, 6, 3);
            // The brows run from -4 at the outside to 2 at the inside. Their lower inner ends make
            // the frown.
            foreach (int s in (int[])[-1, 1]) ink.Mark(Oval(s * 16, 10, 6, 9), Ink.Outline).Line(Curve($"{s * 28} -4!, {s * 10} 2!"), Ink.Outline, 5);
            ink.Line(Curve("-8 28, 0 32, 8 28"), Ink.Outline, 4);
        })),
        ("egg_thieves", new(ink =>
        {
            DrawEgg(ink, "#FFE9C9", Pink);
            ink.Solid(Blob("-42 -14, 0 -8, 42 -14, 42 8, 0 14, -42 8"), Dark, 3, 2);
            // The 2 is added after the mirroring, so the pupils sit at -13 and 17 and both eyes
            // look the same way.
            foreach (int s in (int[])[-1, 1]) ink.Mark(Oval(s * 15, 0, 8, 7), SKColors.White).Mark(Oval(s * 15 + 2, 0, 3, 4), Ink.Outline);
        })),
        ("ladder", new(ink =>
        {
            // The rails lean together, from 26 on either side at the foot to 16 at the top. The
            // rungs keep one width of 52, and so stick out further the higher they are.
            foreach (int s in (int[])[-1, 1]) ink.Solid(Limb(s * 26, 46, 6, s * 16, -48, 5), Wood, 4, 2);
            foreach (float y in (float[])[28, 6, -16, -36]) ink.Solid(Box(-26, y, 52, 9, 4), Gold, 3, 2);
        })),
        ("wheel", new(ink =>
        {
            ink.Solid(Oval(0, 0, 47, 47), Gold, 8, 4);
            // One path serves as white ground, as clip and as outline, so it may only be disposed
            // of after the whole chain.
            using var disc = Oval(0, 0, 38, 38);
            ink.Mark(disc, SKColors.White)
                .Within(disc, () =>
                {
                    // Eight wedges at 45 degrees fill the circle, and four colors repeat, so
                    // opposite wedges match. They reach 42 units out and are cut to the disc's 38.
                    // The inner callback reads i, so it has to run before the loop moves on.
                    for (int i = 0; i < 8; i++)
                        ink.At(0, 0, () => ink.Mark(Blob("0 0!, -17 -42!, 17 -42!"), new[] { Red, Gold, Blue, Green }[i % 4].Base), i * 45);
                })
                .Line(disc, Gold.Line).Solid(Oval(0, 0, 11, 11), White, 4, 0).Solid(Blob("-10 -58!, 10 -58!, 0 -34!"), Red, 3, 2);
        })),
        ("egg_tree", new(ink =>
        {
            // The three ovals are joined into one path before they are drawn; drawn singly, each
            // would have its own outline across the crown.
            ink.Solid(Blob("-10 46!, -7 8!, 7 8!, 10 46!"), Wood, 4, 2)
                .Solid(Oval(0, -14, 42, 32).Plus(Oval(-24, 0, 22, 18)).Plus(Oval(24, 0, 22, 18)), Green, 10, 4);
            foreach (var (x, y, c) in ((float, float, Tone)[])[(-20, -8, White), (16, -22, Pink), (20, 4, Gold)]) ink.Solid(Oval(x, y, 9, 12), c, 3, 1, 2.8f);
        })),
        ("arena", new(ink =>
        {
            // Painted from back to front. The front wall's upper edge dips from -12 at the sides
            // to 6 in the middle, which leaves the floor in view.
            ink.Line(Curve("0 -20!, 0 -56!"), Ink.Outline, 6).Solid(Blob("2 -56!, 30 -47!, 2 -37!"), Red, 3, 2)
                .Solid(Oval(0, -14, 50, 17), "#F4E3C3", 5, 3)
                .Solid(Oval(0, -13, 36, 9), "#C99A70", 3, 0).Solid(Blob("-50 -12!, 0 6, 50 -12!, 46 34, 0 48, -46 34"), "#E8CFA0", 9, 4);
            // Each pair is the middle of an arch, hence the shift by half of 14 and half of 22.
            foreach (var (x, y) in ((float, float)[])[(-34, 20), (-12, 26), (12, 26), (34, 20)]) ink.Mark(Box(x - 7, y - 11, 14, 22, 7), Hex("#7A4A5E"));
        })),
        ("resonance", new(ink =>
        {
            // The outer crystals use the same points with the sign of x turned, so a change to one
            // has to be made in the other.
            ink.Solid(Blob("-16 44!, -20 -10!, 0 -50!, 20 -10!, 16 44!"), Purple, 7, 4).Solid(Blob("-40 44!, -42 8!, -28 -14!, -16 10!, -18 44!"), Blue, 5, 3)
                .Solid(Blob("40 44!, 42 8!, 28 -14!, 16 10!, 18 44!"), Pink, 5, 3);
        })),
        ("check_in", new(ink => ink.Solid(Box(-42, -36, 84, 78, 12), White, 8, 0).Solid(Blob("-42 -12!, -42 -28, -32 -38, 32 -38, 42 -28, 42 -12!"), Red, 5, 3)
            .Solid(Box(-26, -48, 10, 22, 5), Steel, 3, 2).Solid(Box(16, -48, 10, 22, 5), Steel, 3, 2)
            .Line(Curve("-18 12!, -4 26!, 20 0!"), Hex("#5DBB4A"), 10))),
        ("fund", new(ink =>
        {
            ink.Rope(Curve("42 2, 54 -8, 46 -18"), Pink, 6).Solid(Oval(0, 6, 44, 33), Pink, 10, 4).Solid(Blob("-20 -18, -30 -42!, -4 -26"), Pink, 4, 2)
                .Solid(Oval(-36, 10, 12, 10), "#FFB0C8", 3, 2);
            // The legs start at 32 while the body ends at 39, so they are painted over its lower
            // edge.
            foreach (float x in (float[])[-20, 16]) ink.Solid(Box(x, 32, 14, 14, 4), Pink.Shade, 2, 0);
            ink.Mark(Oval(-18, -2, 4, 5), Ink.Outline);
            Coin(ink, 10, -40, 16);
        })),
        ("code", new(ink => Ticket(ink, Pink, () =>
        {
            // Three strokes of unequal width make a bar code. They are turned with the ticket and
            // end well before its tear line.
            ink.Line(Curve("-24 -10!, -24 12!"), SKColors.White, 6).Line(Curve("-12 -10!, -12 12!"), SKColors.White, 4)
                .Line(Curve("-2 -10!, -2 12!"), SKColors.White, 8);
        }))),
    ];
}
