/*
 * Lays out icons, gear and figures in grids and saves each grid as one picture through
 * Picture.Save. The methods work alone: a running index becomes a column by remainder and a row by
 * integer division. Signs measures its height from its groups, while the other two have a fixed
 * number of rows.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using Baker.Art.Interface;
using SkiaSharp;
namespace Baker.Art.Sheets;

public static class IconSheets
{
    public static void Signs(string name)
    {
        (string Title, (string Name, Stamp Icon)[] Icons)[] groups = [("Wealth", Icons.Wealth), ("Boxes", Icons.Boxes), ("Places", Icons.Places), ("Tools", Icons.Tools), ("Careers and arena ranks", [.. Badges.All])];
        const int columns = 18, cell = 106, high = 122;
        // Rounds each group up to whole rows: 19 icons give (19 + 17) / 18 = 2. The drawing
        // advances y by the same amounts, so the two must change together.
        int rows = groups.Sum(g => (g.Icons.Length + columns - 1) / columns);
        Picture.Save(name, columns * cell + 20, rows * high + groups.Length * 48, c =>
        {
            c.Clear(SKColor.Parse("#A8D2E0"));
            float y = 0;
            foreach (var (title, icons) in groups)
            {
                Core.Type.Draw(c, title, 16, y + 36, 32, Lettering.Title);
                y += 48;
                for (int i = 0; i < icons.Length; i++)
                {
                    float x = 10 + i % columns * cell + cell / 2f, top = y + i / columns * high;
                    icons[i].Icon.Fit(c, x, top + 44, 82);
                    Core.Type.Draw(c, icons[i].Name, x, top + 106, 17, Lettering.Body, Align.Center, cell - 6);
                }
                y += (icons.Length + columns - 1) / columns * high;
            }
        });
    }

    public static void Equipment(string name)
    {
        const int cell = 118, columns = 12;
        Picture.Save(name, cell * columns * 1 + 20, 9 * cell + 20, c =>
        {
            c.Clear(Skin.Cream);
            int i = 0;
            // Three pieces in succession share one hero's grade: piece 13 takes hero 4 and lies in
            // column 1 of row 1. More than three pieces for each hero would make the lookup fail.
            foreach (var (_, icon) in Gear.All) { Cards.Slot(c, SKRect.Create(16 + i % columns * cell, 12 + i / columns * cell, 102, 102), icon, Roster.Heroes[i / 3].Rarity + 1); i++; }
        });
    }

    public static void Portraits(string name)
    {
        var all = Roster.Heroes.Concat(Roster.Monsters).Concat(Roster.Bosses).ToArray();
        const int cell = 128, columns = 16;
        // Five rows of 16 hold 80 figures; further ones would fall below the picture.
        Picture.Save(name, cell * columns, 5 * (cell + 14), c =>
        {
            c.Clear(Skin.Dusk);
            for (int i = 0; i < all.Length; i++)
            {
                var r = SKRect.Create(10 + i % columns * cell, 22 + i / columns * (cell + 14), 108, 108);
                Cards.Frame(c, r, 22, all[i].IsHero ? all[i].Rarity + 1 : 0, 6);
                // The clip reaches 20 above the frame, so that a head may rise over it, but stays
                // 6 inside the other three sides.
                c.Save(); c.ClipPath(Shape.Box(r.Left + 6, r.Top - 20, r.Width - 12, r.Height + 14, 16), antialias: true); Cards.Portrait(c, r, all[i]); c.Restore();
            }
        });
    }
}
