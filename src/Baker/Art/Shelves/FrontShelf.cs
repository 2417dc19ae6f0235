/*
 * Collects the pictures for the title screen and the puppet theatre, along with the logo and the
 * mascots. Fill calls Title and Theatre first and then adds the logo and mascots itself. Pictures
 * whose size follows from their strokes go through Inked, which draws first and measures
 * afterwards; scenery gets its bounds by hand. Title art is measured in MapUnit and theatre art
 * mostly in BoothUnit, so the same scale gives different sizes in the world.
 */
using Baker.Art.Core;
using Baker.Art.Effects;
using Baker.Art.Front;
using Baker.Art.Packing;
using Baker.Art.World;
using SkiaSharp;
using static Baker.Art.Core.Colors;

namespace Baker.Art.Shelves;

/// <summary>Our mark, the title picture, the machine with news, and the puppet theatre.</summary>
static class FrontShelf
{
    const float MapUnit = 1 / Stage.Unit;
    /// <summary>World units for a pixel of the theatre.</summary>
    const float BoothUnit = 1 / 600f;

    /// <summary>
    /// The position gives the number in sight_0 to sight_5 and tree_0 to tree_5, so a new order
    /// renames the pictures. Each slug must belong to a theme that has a Landmark.
    /// </summary>
    static readonly string[] Sights = ["sunnymeadow", "saltglassharbour", "whistlewood", "clockfall", "mittenpass", "teapotdunes"];
    static readonly string[] Scenes = ["sunnymeadow", "lanternruins", "saltglassharbour", "mittenpass", "whistlewood"];
    static readonly string[] Props = ["sheep", "egg", "fin", "snowball", "lullaby"];

    public static void Fill(Catalogue catalogue)
    {
        Title(catalogue);
        Theatre(catalogue);
        catalogue.Add("coin", Inked(ink => Wordmark.Mark(ink, winks: false), "logo", 1.7f), "Logo");
        catalogue.Add("wink", Inked(ink => Wordmark.Mark(ink, winks: true), "logo", 1.7f), "Logo");
        catalogue.Add("cog", Inked(Wordmark.Cog, "logo", 1.7f), "Logo");
        catalogue.Add("sorry", Inked(Mascots.Sorry, "mascots"), "Mascots");
        // What Add returns is entered again under a second name and atlas, so the herald is drawn
        // only once.
        var herald = catalogue.Add("herald", Inked(Mascots.Herald, "mascots"), "Mascots");
        catalogue.Add("juese_animation_0", herald, "Ase/juese_animation");
    }

    static void Title(Catalogue catalogue)
    {
        foreach (var (letter, strokes) in Wordmark.Hand)
            catalogue.Add($"{letter}", Inked(ink => Wordmark.Letter(ink, letter, strokes), "title", 1.3f, MapUnit, weight: 1.9f), "Title");
        // The coin is drawn large and then shrunk by its unit: the silhouette's radius of 140
        // comes to 140 * 0.29 = 40.6 units of the title.
        catalogue.Add("dot", Inked(ink => Wordmark.Mark(ink.Silhouette(Shape.Oval(0, 0, 140, 140)), winks: false), "title", 0.4f, MapUnit * 0.29f), "Title");
        // Inflating the empty rectangle grows it evenly around the origin, so the hill gets a
        // square with 4 units to spare beyond its radius.
        SKRect sky = new(-8, -256, 8, 256), bank = new(-1300, -210, 1300, 520),
            hill = SKRect.Inflate(default, TitleScenery.HillRadius + 4, TitleScenery.HillRadius + 4);
        Add("sky", sky, 1, canvas => TitleScenery.Sky(canvas, sky), "title-sky");
        Add("rays", new(-1300, -1300, 1300, 1300), 0.3f, canvas => TitleScenery.Rays(canvas, 1300));
        Add("hill", hill, 0.8f, TitleScenery.Hill, "title-hill");
        Add("bank", bank, 0.7f, canvas => TitleScenery.Bank(canvas, bank, hangs: false), "title-bank");
        // Only the bounds end earlier, at 190 instead of 520. The painter still gets the full
        // bank, so that seam and bank are worked out from the same rectangle.
        Add("seam", bank with { Bottom = 190 }, 0.6f, canvas => TitleScenery.Bank(canvas, bank, hangs: true), "title-seam");
        Add("cloud", new(-260, -150, 260, 90), 0.8f,
            canvas => Puff.Draw(canvas, 0, 0, 200, 92, 5, 7, Hex("#F6F9FF"), Hex("#CFE0FA"), SKColors.White));
        foreach (var (i, theme) in Sights.Select(Country).Index())
        {
            Add($"sight_{i}", new(-560, -860, 560, 120), 0.7f, canvas => theme.Landmark!(new(canvas, theme, 0.1f)));
            // Trees 0, 2 and 4 take the meadow's theme, the odd ones that of their own sight.
            Add($"tree_{i}", new(-220, -460, 220, 40), 0.9f, canvas => Growths.Tall(new(canvas, i % 2 == 0 ? Themes.Meadow : theme, 0.05f), i));
        }

        void Add(string name, SKRect bounds, float scale, Action<SKCanvas> paint, string sheet = "title") =>
            catalogue.Add(name, Drawing.Around(bounds, scale, MapUnit, sheet, paint), "Title");
    }

    static void Theatre(Catalogue catalogue)
    {
        Add("booth", Inked(Booth.Front, "theatre"));
        Add("drape", Drawing.Around(new(0, 0, 450, 780), 1, BoothUnit, "theatre", canvas => new Stamp(Booth.Drape).Draw(canvas, 0, 0)));
        Add("waves", Inked(Booth.Waves, "theatre"));
        Add("stick", Inked(ink => ink.Solid(Shape.Box(-6, 0, 12, 800, 6), "#D9A066", 4, 0, 0), "theatre", weight: 0.6f));
        // Each scene fills a sheet of its own. The view of 1120 by 990 has nearly the shape of the
        // canvas, as 990 * 860 / 1120 is about 760. The "with" makes a copy, so the theme in the
        // shared list keeps its sun.
        foreach (string scene in Scenes)
            Add(scene, new("theatre-" + scene, 860, 760,
                canvas => new Scenery(Country(scene) with { Sunless = true }).View(canvas, SKRect.Create(440, 430, 1120, 990), 860)));
        // The bullet is looked up at once, so a key that is missing from Bullets.All throws while
        // the catalogue is being filled.
        foreach (string prop in Props) Add(prop, Prop(new(Bullets.All.First(bullet => bullet.Key == prop).Draw, weight: 0.6f)));
        Add("shark", Prop(new(Booth.Shark, weight: 0.8f), 600));
        Add("crown", Prop(new(ink => ink.Solid(Shape.Blob("-40 24!, -50 -24!, -22 -2!, 0 -36!, 22 -2!, 50 -24!, 40 24!"), "#FFCB3D")
            .Solid(Shape.Oval(0, 8, 8, 8), "#FF5D4F", 3, 2))));
        Add("snowman", Prop(new(ink => ink.Solid(Shape.Oval(0, 0, 50, 47), "#FFFFFF", 12, 0).Mark(Shape.Oval(-12, -12, 5, 7), Ink.Outline)
            .Mark(Shape.Oval(22, -12, 5, 7), Ink.Outline)
            .Line(Shape.Curve("-16 18, 2 28, 22 20"), Ink.Outline, 4).Solid(Shape.Blob("4 -4, 62 6!, 4 12"), "#FF8A3D", 4, 2))));

        var ink = Hex("#4A3885");
        Say("what", sign => sign.Line(Letters.Write("?").Scaled(1.5f, 1.4f), ink, 13));
        Say("oh", sign => sign.Line(Letters.Write("!").Scaled(1.5f, 1.5f), Hex("#E8485A"), 15));
        Say("love", sign => sign.Mark(Shape.Blob("0 -16!, 20 -32, 38 -14, 26 14, 0 34!, -26 14, -38 -14, -20 -32"), Hex("#FF6B8E")));
        Say("well", sign => sign.Mark(Shape.Oval(-30, 4, 9, 9).Plus(Shape.Oval(0, 4, 9, 9)).Plus(Shape.Oval(30, 4, 9, 9)), ink));
        foreach (var (i, name) in ((string[])["one", "two", "three"]).Index()) Say(name, sign => Booth.Tally(sign, i + 1));

        void Add(string name, Drawing drawing) => catalogue.Add(name, drawing, "Theatre");
        void Say(string name, Action<Ink> sign) => Add("say_" + name, Inked(bubble => Booth.Bubble(bubble, sign), "theatre"));
        // The stamp is fitted into 93% of the square, 279 of 300 pixels. As PixelsPerUnit equals
        // the side, a prop's canvas is one world unit wide at any side, and the shark's 600 adds
        // detail, not size.
        static Drawing Prop(Stamp stamp, int side = 300) =>
            new("theatre", side, side, canvas => stamp.Fit(canvas, side / 2f, side / 2f, side * 0.93f)) { PixelsPerUnit = side };
    }

    /// <summary>
    /// Throws when no theme has the slug.
    /// </summary>
    static Theme Country(string slug) => Themes.All.First(theme => theme.Slug == slug);

    /// <summary>
    /// The recipe runs right here, because the bounds are known only once the strokes are made.
    /// Weight must be set before drawing. The finished pictures are then replayed, back before
    /// front, within bounds that leave 8 units of margin.
    /// </summary>
    static Drawing Inked(Action<Ink> draw, string sheet, float scale = 1, float unit = BoothUnit, float weight = 1)
    {
        var ink = new Ink { Weight = weight };
        draw(ink);
        var (front, back) = ink.Finish();
        return Drawing.Around(SKRect.Inflate(ink.Bounds, 8, 8), scale, unit, sheet, canvas =>
        {
            canvas.DrawPicture(back);
            canvas.DrawPicture(front);
        });
    }
}
