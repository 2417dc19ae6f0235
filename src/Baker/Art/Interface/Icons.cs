/*
 * Builds stamps from drawing callbacks that chain calls on an Ink and paint back to front, so
 * later shapes cover earlier ones. Pictures with variants share a helper: GoldCoin goes through
 * Coin twice, Egg and RareEgg differ in the two tones passed to DrawEgg, and Swords and Arm hand
 * Weapons.Draw a figure made by Sample. Lookup is separate: Find searches the named list that All
 * gathers from Signs and Controls, so a new field here can't be found by name until one of those
 * lists holds it.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Interface.Hues;

namespace Baker.Art.Interface;

/// <summary>Item pictures, drawn around 0,0 in a square of about 100 units.</summary>
public static class Icons
{
    /// <summary>
    /// Key shows both path operations: Plus joins shaft and teeth into one path, so no outline runs
    /// between them, and Less cuts a real hole in the bow. The shaft starts at y -4 and the hole
    /// ends at -15, so the shaft doesn't show through it. In GoldCoin the inner Coin call runs
    /// first, which puts the larger coin in front.
    /// </summary>
    public static readonly Stamp
        GoldCoin = new(ink => Coin(Coin(ink, -16, 14, 30), 10, -8, 36)),
        Diamond = new(ink =>
        {
            using var gem = Shape.Blob("-26 -36!, 26 -36!, 46 -10!, 0 44!, -46 -10!");
            // The facets reuse the corner points of the gem and meet at -18 -10 and 18 -10, so
            // moving one corner means changing its neighbors too. They cover the inner part of the
            // outline, which is why Line draws the gem's edge again afterwards.
            ink.Solid(gem, "#4FC6F7", 0, 0).Mark(Shape.Blob("-26 -36!, -18 -10!, -46 -10!"), Hex("#8FE3FF"))
               .Mark(Shape.Blob("-26 -36!, 26 -36!, 18 -10!, -18 -10!"), Hex("#C6F4FF"))
               .Mark(Shape.Blob("-18 -10!, 18 -10!, 0 44!"), Hex("#6FD6FB")).Mark(Shape.Blob("46 -10!, 18 -10!, 0 44!"), Hex("#2C93DD"))
               .Line(gem, Tone.Of("#4FC6F7").Line).Mark(Shape.Star(16, -24, 4, 12, 4), SKColors.White);
        }),
        Dust = new(ink =>
        {
            // The lid comes last because it has to hide the open top of the jar: it reaches down
            // to y -36, below the rim at -40.
            ink.Solid(Shape.Blob("-16 -40!, 16 -40!, 14 -20, 40 10, 36 40, 0 48, -36 40, -40 10, -14 -20"), "#D9F0FA", 0, 0)
               .Solid(Shape.Blob("-34 8, 0 2, 34 8, 34 36, 0 44, -34 36"), Gold, 6, 3, 0, false)
               .Mark(Shape.Star(-10, 24, 4, 13, 4), SKColors.White).Mark(Shape.Star(14, 16, 4, 9, 3), SKColors.White).Mark(Shape.Oval(22, -2, 4, 9, -40), Shine)
               .Solid(Shape.Box(-19, -54, 38, 18, 7), Wood, 5, 3);
        }),
        Chest = new(ink =>
        {
            ink.Solid(Shape.Blob("-48 -4!, -46 -34, -28 -46, 28 -46, 46 -34, 48 -4!"), Wood, 9, 4).Solid(Shape.Box(-48, -8, 96, 48, 8), Wood, 9, 3);
            // Two bands, 13 wide, run over lid and body alike. They are painted before the seam
            // and the lock so that those lie across them.
            foreach (float x in (float[])[-38, 26]) ink.Solid(Shape.Box(x, -46, 13, 86, 4), Gold, 5, 2);
            ink.Solid(Shape.Box(-50, -13, 100, 12, 4), Gold, 4, 2).Solid(Shape.Blob("-13 -16, 13 -16, 13 6, 0 15, -13 6"), Gold, 5, 3)
                .Mark(Shape.Oval(0, -4, 4, 5), Ink.Outline);
        }),
        Gift = new(ink => ink.Solid(Shape.Box(-40, -12, 80, 54, 9), Red, 9, 3).Solid(Shape.Box(-46, -26, 92, 26, 8), Red, 6, 4)
            .Solid(Shape.Box(-10, -26, 20, 68, 2), Gold, 5, 2)
            .Solid(Shape.Blob("0 -26, -12 -50, -36 -52, -36 -32"), Gold, 6, 3).Solid(Shape.Blob("0 -26, 12 -50, 36 -52, 36 -32"), Gold, 6, 3)),
        Egg = new(ink => DrawEgg(ink, "#FFE9C9", Pink)),
        RareEgg = new(ink => DrawEgg(ink, "#9C7BF0", Gold)),
        Scroll = new(ink => ink.Solid(Shape.Box(-32, -38, 64, 78, 6), "#FFE8BE", 6, 3).Line(Shape.Curve("-18 -14, 18 -14"), Leather.Base, 5)
            .Line(Shape.Curve("-18 4, 18 4"), Leather.Base, 5).Line(Shape.Curve("-18 22, 4 22"), Leather.Base, 5)
            .Solid(Shape.Box(-44, -48, 88, 18, 9), "#FFD08A", 6, 3).Solid(Shape.Box(-44, 32, 88, 18, 9), "#FFD08A", 6, 3)
            .Solid(Shape.Oval(22, 22, 12, 12), Red, 4, 2, 3)),
        Letter = new(ink => ink.Solid(Shape.Box(-46, -32, 92, 66, 10), White, 7, 0).Line(Shape.Curve("-40 28!, -12 4!"), White.Shade, 4)
            .Line(Shape.Curve("40 28!, 12 4!"), White.Shade, 4).Solid(Shape.Blob("-46 -28!, 46 -28!, 8 10, 0 14, -8 10"), "#FFE2B0", 4, 3)
            .Solid(Shape.Oval(0, 6, 13, 13), Red, 4, 2, 3)),
        Trophy = new(ink => ink.Rope(Shape.Oval(0, -24, 40, 16), Gold.Shade, 9)
            .Solid(Shape.Blob("-30 -46!, 30 -46!, 28 -8, 8 14, 8 26, -8 26, -8 14, -28 -8"), Gold, 9, 4).Solid(Shape.Box(-26, 24, 52, 20, 7), Dark, 5, 3)
            .Mark(Shape.Star(0, -20, 5, 15, 7), SKColors.White.Fade(0.9f))),
        Gear0 = new(ink => ink.Solid(Shape.Cog(0, 0, 8, 46, 34), Steel, 9, 4).Solid(Shape.Oval(0, 0, 15, 15), Dark, 0, 0)),
        House = new(ink => ink.Solid(Shape.Box(14, -46, 14, 30, 4), Steel, 3, 2).Solid(Shape.Box(-34, -12, 68, 56, 8), White, 7, 0)
            .Solid(Shape.Blob("-52 2!, -10 -44, 0 -50, 10 -44, 52 2!, 0 -8"), Red, 8, 4).Solid(Shape.Blob("-12 44!, -12 18, 0 8, 12 18, 12 44!"), Wood, 5, 2)),
        Stall = new(ink =>
        {
            ink.Solid(Shape.Box(-38, -10, 76, 54, 6), White, 6, 0).Solid(Shape.Box(-44, 18, 88, 26, 7), Wood, 6, 3);
            // Four awning strips, 25 wide, fill x -50 to 50, red on even turns. For i = 2 the
            // strip runs from 0 to 25 and its lowest point is at 12.5, 6.
            for (int i = 0; i < 4; i++)
                ink.Solid(Shape.Blob($"{-50 + i * 25} -42!, {-25 + i * 25} -42!, {-25 + i * 25} -4, {-37.5f + i * 25} 6, {-50 + i * 25} -4"),
                    i % 2 == 0 ? Red : White, 5, 3);
        }),
        Bag = new(ink => ink.Rope(Shape.Curve("-18 -28, -14 -50, 14 -50, 18 -28"), Leather, 10)
            .Solid(Shape.Blob("-32 -30, 32 -30, 46 10, 40 42, 0 46, -40 42, -46 10"), "#D98A4E", 10, 4)
            .Solid(Shape.Blob("-36 -28, 36 -28, 38 0, 0 12, -38 0"), Wood, 6, 4).Solid(Shape.Box(-10, 0, 20, 20, 6), Gold, 5, 3)),
        Key = new(ink => ink.Solid(Shape.Box(-6, -4, 14, 54, 4).Plus(Shape.Box(4, 22, 22, 10, 3)).Plus(Shape.Box(4, 38, 16, 10, 3)), Gold, 5, 3)
            .Solid(Shape.Oval(0, -24, 27, 25).Less(Shape.Oval(0, -25, 11, 10)), Gold, 7, 4)),
        Helm = new(ink => ink.Solid(Shape.Blob("-8 -34, -20 -56, 4 -62, 40 -56, 54 -32!, 34 -38, 12 -30"), Hues.Red, 7, 4)
            .Solid(Shape.Blob("-40 32!, -45 -6, -28 -36, 0 -44, 28 -36, 45 -6, 40 32!, 22 44!, 20 14, 14 2!, 4 0, 0 20!, -4 0, -14 2!, -20 14, -22 44!"), Hues.Steel, 11, 5)
            .Solid(Shape.Blob("-44 -8, -24 -16, 0 -18, 24 -16, 44 -8, 44 4, 24 -4, 0 -6, -24 -4, -44 4"), Hues.Gold, 4, 2)),
        Shield = new(ink => Trinkets.Shield(ink, Blue, Gold, White)),
        Swords = new(ink => { foreach (int s in (int[])[-1, 1]) ink.At(s * -24, 28, () => Weapons.Draw(ink, Sample(Weapon.Sword)), s * 45, 0.72f); });

    /// <summary>
    /// Sizes follow from r so that a coin keeps its proportions: r = 36 gives an inner ring of
    /// radius 23.04. The depth of 4 and the ring's line width stay fixed, so they look heavier on
    /// small coins. Returning the ink lets coins be nested or chained.
    /// </summary>
    public static Ink Coin(Ink ink, float x, float y, float r) => ink.Solid(Shape.Oval(x, y, r, r), Gold, r * 0.24f, 4)
        .Line(Shape.Oval(x, y, r * 0.64f, r * 0.64f), Gold.Shade, 4)
        .Mark(Shape.Star(x, y, 4, r * 0.42f, r * 0.18f), Gold.Shade).Mark(Shape.Oval(x + r * 0.36f, y - r * 0.42f, r * 0.12f, r * 0.2f, 40), Shine);

    public static void DrawEgg(Ink ink, Tone shell, Tone spot)
    {
        // One path serves as the shell and as the limit for the pattern, so it must stay
        // undisposed until both calls below are done.
        using var egg = Shape.Blob("0 -50, 26 -28, 38 8, 26 38, 0 46, -26 38, -38 8, -26 -28");
        // The zigzag reaches x -46 and 46 while the shell ends at -38 and 38. Within trims the
        // surplus, so the pattern meets the edge without a gap.
        ink.Solid(egg, shell, 11, 4)
            .Within(egg,
                () => ink.Mark(Shape.Blob("-44 6!, -26 -8!, -12 8!, 4 -8!, 18 8!, 32 -8!, 46 6!, 46 22!, 32 8!, 18 24!, 4 8!, -12 24!, -26 8!, -44 22!"), spot.Base)
                .Mark(Shape.Oval(-12, -26, 8, 7), spot.Base).Mark(Shape.Oval(14, 34, 9, 6), spot.Base));
        ink.Mark(Shape.Oval(14, -26, 5, 10, -30), Shine);
    }

    /// <summary>
    /// Weapons.Draw takes a whole figure, so this supplies one with fixed colors in which just the
    /// weapon and the element vary.
    /// </summary>
    public static FigureSpec Sample(Weapon w, Element e = Element.Water) =>
        new("", e, new("#FFE0C7", "#FFFFFF", "#5C86A8", "#FFFFFF", "#C9D3E6")) { Weapon = w };

    /// <summary>
    /// Each call makes a new stamp whose callback keeps w and e. The angle turns the weapon about
    /// 0,0.
    /// </summary>
    public static Stamp Arm(Weapon w, Element e, float degrees = 40) => new(ink => ink.At(0, 0, () => Weapons.Draw(ink, Sample(w, e)), degrees));

    /// <summary>
    /// Being a property, this reads the lists at the time of the call and not while the fields
    /// above are being set. Every read builds the list again, so keep the result when looping.
    /// </summary>
    public static IEnumerable<(string Name, Stamp Icon)> All => [.. Signs.Wealth, .. Signs.Boxes, .. Signs.Places, .. Controls.Tools];

    /// <summary>
    /// Names must match exactly, including case. The first of several equal names wins, in the
    /// order in which All joins its lists, and an unknown name throws InvalidOperationException.
    /// </summary>
    public static Stamp Find(string name) => All.First(icon => icon.Name == name).Icon;
}
