/*
 * Registers six layers, three for the basket and three for the crate, on canvases of one size with
 * one origin, so that they fit when stacked. The back layers hold what sticks out behind the hero,
 * the fronts cover the lower ends of those things, and Cloth draws both covers in different tones.
 * Heights above the ground are negative y.
 */
using Baker.Art.Core;
using Baker.Art.Packing;
using static Baker.Art.Core.Shape;
using static Baker.Art.Interface.Hues;

namespace Baker.Art.Shelves;

/// <summary>The basket and the crate in which two heroes arrive, each in three layers: behind the hero, before him, and the cloth over all.</summary>
static class PackShelf
{
    /// <summary>
    /// With Scale 2 and the ground 24 pixels above the lower edge, a drawing has room for x from
    /// -165 to 165 and y from -298 to 12. The basket's handle, up to -282, comes closest to the
    /// top.
    /// </summary>
    const int Width = 660, Height = 620;
    const float Scale = 2;

    static readonly Tone Wicker = "#E2A55E", Crust = "#FFD08A", Plank = "#C98F55", Straw = "#FFE08A", Tarpaulin = "#4FBDB4";

    public static void Fill(Catalogue catalogue)
    {
        Add("basket_back", BasketBack);
        Add("basket_front", BasketFront);
        Add("basket_cloth", ink => Cloth(ink, Red));
        Add("crate_back", CrateBack);
        Add("crate_front", CrateFront);
        Add("crate_cloth", ink => Cloth(ink, Tarpaulin));

        // The origin is the middle of the ground below it.
        void Add(string name, Action<Ink> draw) => catalogue.Add(name,
            new("packs", Width, Height, canvas => new Stamp(ink => draw(ink)).Draw(canvas, Width / 2f, Height - 24, Scale)), "Images/packs");
    }

    static void BasketBack(Ink ink) => ink
        .Rope(Curve("-122 -96, -116 -200, -62 -268, 0 -282, 62 -268, 116 -200, 122 -96"), Wood, 13)
        .Solid(Limb(-82, -96, 18, -118, -168, 15), Crust, 8, 3)
        .Line(Curve("-116 -152, -102 -156"), Crust.Line).Line(Curve("-108 -134, -93 -138"), Crust.Line)
        .Solid(Limb(92, -96, 15, 108, -142, 13).Plus(Limb(108, -142, 6, 118, -172, 6)), Green, 6, 3).Solid(Oval(120, -176, 7, 6), Wicker, 3, 1);

    static void BasketFront(Ink ink)
    {
        using var body = Blob("-130 -96!, 130 -96!, 116 -24, 86 0!, -86 0!, -116 -24");
        using var napkin = Blob("-112 -108!, -34 -108!, -50 -72, -72 -44!, -98 -74");
        ink.Solid(Oval(74, -116, 19, 18), Red, 6, 3).Solid(Oval(82, -137, 8, 4, -30), Green, 2, 1).Solid(body, Wicker, 14, 4).Within(body, () =>
        {
            // Odd rows shift by 18, half the step of 36, so the weave is staggered like bricks.
            // The marks run past the sloping sides, and Within holds them inside the body.
            for (int row = 0; row < 5; row++)
                for (int x = -132 + row % 2 * 18; x < 130; x += 36) ink.Mark(Box(x, -80 + row * 15, 22, 6, 3), Wicker.Line.Fade(0.4f));
        });
        // Drawn after the body so that the rim hides its upper edge, with the napkin hanging over
        // the rim.
        ink.Solid(Box(-138, -106, 276, 22, 11), Wood, 7, 3).Solid(napkin, Red, 6, 3).Within(napkin, () => Dots(ink, 22, 4));
        ink.Line(Curve("64 -92, 70 -76, 74 -66"), Ink.Outline)
            .At(78, -48, () => ink.Solid(Box(-24, -17, 48, 34, 5), White, 4, 2).Mark(Star(0, 0, 5, 11, 5), Red.Base), -12);
    }

    static void CrateBack(Ink ink) => ink
        .At(-104, -132, () => ink.Solid(Cog(0, 0, 8, 38, 28).Less(Oval(0, 0, 10, 10)), Gold, 7, 3), 10)
        .Solid(Limb(92, -96, 7, 116, -160, 7).Plus(Oval(120, -170, 20, 20)).Less(Limb(121, -172, 8, 132, -200, 9)), Steel, 6, 3);

    static void CrateFront(Ink ink)
    {
        ink.Solid(Blob("-136 -96!, -144 -120!, -116 -110!, -102 -128!, -84 -110!, -56 -120!, -40 -104!, 40 -104!, 60 -122!, 80 -110!, 104 -128!, 114 -110!, 144 -118!, 134 -96!"), Straw, 5, 2);
        // The planks start at -102, -68 and -34 and end at the ground. The first one hides the
        // lower edge of the straw at -96, so the straw has to come before it.
        for (int row = 0; row < 3; row++) ink.Solid(Box(-130, -102 + row * 34, 260, 34, 4), Plank, 7, 3);
        foreach (int x in (int[])[-136, 108])
            ink.Solid(Box(x, -106, 28, 108, 5), Wood, 7, 3).Solid(Oval(x + 14, -88, 5, 5), Steel, 0, 0).Solid(Oval(x + 14, -16, 5, 5), Steel, 0, 0);
        // "This way up", stuck on upside down.
        ink.At(0, -50, () =>
        {
            ink.Solid(Box(-44, -32, 88, 64, 6), White, 5, 2).Mark(Box(-30, -24, 60, 6, 2), Red.Base);
            // The arrows' tips are at y 24, below their shafts, so they point at the ground on
            // purpose.
            foreach (int x in (int[])[-16, 16]) ink.Mark(Blob("-5 -13!, 5 -13!, 5 6!, 13 6!, 0 24!, -13 6!, -5 6!").Moved(x, 0), Red.Base);
        }, -6);
    }

    static void Cloth(Ink ink, Tone tone)
    {
        // One path serves as both the shape and the limit for the dots, and must live until Within
        // is done.
        using var cloth = Blob("-150 -66!, -140 -140, -96 -204, 0 -246, 96 -204, 140 -140, 150 -66!, 104 -78, 60 -56, 0 -74, -60 -54, -106 -78");
        ink.Solid(cloth, tone, 16, 5).Within(cloth, () => Dots(ink, 44, 8))
            .Line(Curve("-50 -190, -74 -130, -78 -84"), tone.Line).Line(Curve("44 -180, 66 -130, 70 -86"), tone.Line);
    }

    static void Dots(Ink ink, int gap, float radius)
    {
        // Fills a fixed field upwards from -8, odd rows shifted by half a gap, and leaves the
        // trimming to the caller's Within. A gap of 44 gives six rows, 22 gives twelve. The gap
        // must be above zero, or the loops don't end.
        for (int row = 0; row * gap < 260; row++)
            for (int x = -154 + row % 2 * gap / 2; x < 154; x += gap) ink.Mark(Oval(x, -8 - row * gap, radius, radius), White.Base);
    }
}
