/*
 * Registers the market's pictures, which share one sheet but not one atlas: the two tags go
 * elsewhere. Most pieces are stamps drawn round their own origin, and the local Add in Fill
 * centres them on a canvas at a given scale. Pieces meant to be laid over each other must
 * therefore keep equal canvas sizes and scales. The awning and the tags paint on the canvas
 * directly.
 */
using Baker.Art.Core;
using Baker.Art.Interface;
using Baker.Art.Packing;
using SkiaSharp;
using static Baker.Art.Core.Shape;
using static Baker.Art.Interface.Hues;

namespace Baker.Art.Shelves;

/// <summary>The furniture of Pim's stall, Tilda's tea table and Corky's shelf of bottles.</summary>
static class MarketShelf
{
    const string Atlas = "Images/market", Sheet = "market";

    static readonly Tone SeaGlass = "#8FE0D2", Tea = "#D9822B", Shell = "#F26B5A", CorkWood = "#D9A66B";
    /// <summary>
    /// The place in this array becomes the number in the cup's name, cup_0 to cup_6, so reordering
    /// recolours the cups and a longer array adds pictures.
    /// </summary>
    static readonly Tone[] Glazes = [Red, "#FF9A4D", Gold, Green, "#4FBDB4", Blue, Purple];

    static readonly Stamp
        Cork = new(ink => ink.Solid(Blob("-17 -18!, 17 -18!, 13 18!, -13 18!"), CorkWood, 5, 2).Mark(Oval(-5, -6, 2.5f, 2), CorkWood.Line)
            .Mark(Oval(6, 3, 2, 2), CorkWood.Line)),
        Steam = new(ink => ink.Line(Curve("0 30, -9 14, 7 -6, -3 -28"), SKColors.White, 9)),
        Crab = new(ink =>
        {
            // CrabSide draws the right half and the flip mirrors it for the left. Both go down
            // before the body, which hides the inner ends of legs, arms and eye stalks.
            foreach (bool left in (bool[])[false, true]) ink.At(0, 0, () => CrabSide(ink), flip: left);
            ink.Solid(Oval(0, 8, 46, 29), Shell, 9, 4).Line(Curve("-9 10, 0 16, 9 10"), Ink.Outline)
                .Mark(Oval(-24, 9, 7, 4), Pink.Light).Mark(Oval(24, 9, 7, 4), Pink.Light);
        });

    public static void Fill(Catalogue catalogue)
    {
        catalogue.Add("awning", new(Sheet, 1080, 204, Awning), Atlas);
        catalogue.Add("store_discount_tag", Tag(Skin.Coral), "Images");
        catalogue.Add("tag_free", Tag(Skin.Sky), "Images/store");
        foreach (var (day, glaze) in Glazes.Index()) Add($"cup_{day}", Cup(glaze), 160, 140, 1.25f);
        // The first oval equals the grey opening that Cup draws last, and canvas and scale match
        // too, so the tea laid over a cup fills its mouth exactly. Change them together.
        Add("tea", new(ink => ink.Mark(Oval(-4, -24, 32, 9), Tea.Base).Mark(Oval(-12, -26, 10, 2.5f), Tea.Light)), 160, 140, 1.25f);
        catalogue.Add("gift", Drawing.Of(Icons.Gift, Sheet, 220), Atlas);
        Add("steam", Steam, 40, 80, 1);
        Add("bottle_full", Bottle(letter: true), 140, 250, 1.5f);
        Add("bottle_empty", Bottle(letter: false), 140, 250, 1.5f);
        Add("cork", Cork, 76, 76, 1.5f);
        Add("crab", Crab, 260, 190, 1.5f);

        // All around their own origin, so that pictures of one size fit onto each other.
        void Add(string name, Stamp stamp, int width, int height, float scale) =>
            catalogue.Add(name, new(Sheet, width, height, canvas => stamp.Draw(canvas, width / 2f, height / 2f, scale)), Atlas);
    }

    static Drawing Tag(Paint paint) => new(Sheet, 200, 68, canvas => Kit.Ribbon(canvas, SKRect.Create(6, 6, 188, 54), paint));

    static void Awning(SKCanvas canvas)
    {
        // Nine stripes of 120 fill the 1080 pixels. Those whose x divides by 240 are Shell, so the
        // colours alternate and both ends are Shell.
        for (int x = 0; x < 1080; x += 120)
        {
            using var stripe = Blob("0 -10!, 120 -10!, 120 140!, 104 172, 60 188, 16 172, 0 140!").Moved(x, 0);
            Tone cloth = x % 240 == 0 ? Shell : White;
            canvas.DrawPath(stripe.Moved(0, 10), Ink.Fill(Ink.Outline.Fade(0.28f)));
            canvas.DrawPath(stripe, Ink.Fill(cloth.Base));
            // Shades the hanging part from y 120 down; the overlap with the stripe keeps the shade
            // inside the scalloped edge.
            canvas.DrawPath(stripe.And(Box(x, 120, 120, 80, 0)), Ink.Fill(cloth.Shade.Fade(0.5f)));
            canvas.DrawPath(stripe, Ink.Stroke(Ink.Outline, 5));
        }
    }

    static Stamp Cup(Tone glaze) => new(ink =>
    {
        using var bowl = Blob("-44 -24!, 36 -24!, 30 14, 12 34!, -20 34!, -38 14");
        // The handle is drawn before the bowl, so that the bowl covers both of its ends.
        ink.Solid(Oval(-4, 35, 50, 10), White, 4, 2).Rope(Curve("32 -12, 50 -8, 47 10, 26 18"), glaze, 8).Solid(bowl, glaze, 9, 3)
            .Mark(Oval(-22, 2, 5, 5), White.Base).Mark(Oval(-4, 13, 5, 5), White.Base).Mark(Oval(14, 2, 5, 5), White.Base)
            .Solid(Oval(-4, -24, 40, 14), White, 0, 0).Mark(Oval(-4, -24, 32, 9), White.Shade);
    });

    static Stamp Bottle(bool letter) => new(ink =>
    {
        // Body and neck overlap between -26 and -8 and are joined before drawing, so no outline
        // crosses the glass where they meet. The letter comes next and the shine last, to lie over
        // it.
        ink.Solid(Box(-36, -26, 72, 100, 24).Plus(Box(-14, -64, 28, 56, 4)), SeaGlass, 9, 4).Solid(Box(-20, -72, 40, 15, 7), SeaGlass.Light, 4, 2);
        if (letter) ink.At(2, 24, () => ink.Solid(Box(-14, -36, 28, 72, 7), White, 5, 2).Solid(Box(-16, -6, 32, 11, 3), Red, 3, 1), 14);
        ink.Line(Curve("-24 -4, -26 10, -26 30"), Shine, 6);
    });

    static void CrabSide(Ink ink) => ink
        .Rope(Curve("30 24, 48 32, 52 46"), Shell, 7).Rope(Curve("18 30, 30 38, 32 48"), Shell, 7).Rope(Curve("38 4, 56 -4, 60 -20"), Shell, 8)
        .Solid(Oval(60, -32, 17, 19).Less(Blob("60 -30!, 50 -58!, 68 -58!")), Shell, 5, 3)
        .Rope(Curve("14 -14, 15 -22, 16 -30"), Shell, 6).Solid(Oval(16, -34, 11, 12), White, 3, 0).Mark(Oval(13, -33, 5, 6), Ink.Outline);
}
