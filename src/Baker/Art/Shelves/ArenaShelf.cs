using Baker.Art.Interface;
using Baker.Art.Packing;
using Baker.Art.World;
using SkiaSharp;

namespace Baker.Art.Shelves;

/// <summary>The gate with its full stands, and the badges in the size in which one turns over.</summary>
static class ArenaShelf
{
    const int Width = 1080, Height = 880;

    static readonly SKRect View = SKRect.Create(940, 340, 1440, 1440f * Height / Width);

    public static void Fill(Catalogue catalogue)
    {
        catalogue.Add("gate", new("arena", Width, Height, Gate), "Images/Arena");
        for (int rank = 1; rank <= Badges.Ranks; rank++)
            catalogue.Add($"great_badge_{rank}", Drawing.Of(Badges.Arena(rank), "arena_badges", 340), "Images/Arena");
    }

    /// <summary>The view passes the map's own gate by: a nearer one frames the winner.</summary>
    static void Gate(SKCanvas canvas)
    {
        new Scenery(Themes.Arena).View(canvas, View, Width);
        var wash = new Wash(canvas, Themes.Arena, 0);
        wash.At(Width / 2, 710, () => Sites.ArenaGate(wash), 1.1f);
    }
}
