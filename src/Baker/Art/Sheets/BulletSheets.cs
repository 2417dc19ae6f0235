/*
 * Makes two overview pictures, one of the bullets and one of the effect films. Each All method
 * works out the grid from the number of entries, then paints the cells inside the callback given
 * to Picture.Save, so new entries enlarge the picture by themselves.
 */
using Baker.Art.Core;
using Baker.Art.Effects;
using SkiaSharp;
namespace Baker.Art.Sheets;

public static class BulletSheets
{
    /// Large for the eye, and below it as large as in a fight.
    public static void All(string name)
    {
        var all = Bullets.All.ToArray();
        const int columns = 16, cell = 128, high = 176;
        // Adding columns - 1 rounds the division up: 17 bullets need two rows.
        Picture.Save(name, cell * columns, high * ((all.Length + columns - 1) / columns), c =>
        {
            c.Clear(SKColor.Parse("#F0D59C"));
            for (int i = 0; i < all.Length; i++)
            {
                float x = i % columns * cell + cell / 2f, y = i / columns * high;
                if (i / columns % 2 == 1) c.DrawRect(x - cell / 2f, y, cell + 1, high, Ink.Fill(SKColor.Parse("#A9D98C")));
                all[i].Paint(c, x, y + 58, 0, 104);
                Core.Type.Draw(c, all[i].Key, x - 22, y + 152, 19, Lettering.Body, Align.Center, 84);
                // The small copy follows the bullet's own size but stops at 44 pixels, which a
                // Size of about 0.126 already reaches.
                all[i].Paint(c, x + 40, y + 146, 0, MathF.Min(44, all[i].Size * 350));
            }
        });
    }
}

public static class ClipSheets
{
    /// Every film as a strip of six moments, on the ground it will be seen on, with somebody inside.
    public static void All(string name)
    {
        var clips = Clips.All;
        const int cell = 118, frames = 6, columns = 3;
        int rows = (clips.Length + columns - 1) / columns;
        Picture.Save(name, columns * (cell * frames + 20), rows * (cell + 8), c =>
        {
            c.Clear(SKColor.Parse("#E8D0A0"));
            for (int i = 0; i < clips.Length; i++)
            {
                // Films run down a column before the next begins. With 7 films there are 3 rows,
                // and film 4 stands in column 1, row 1.
                float left = i / rows * (cell * frames + 20), y = i % rows * (cell + 8);
                c.DrawRect(left, y, cell * frames + 12, cell + 4, Ink.Fill(SKColor.Parse(i % 2 == 0 ? "#A9D98C" : "#6C7FB0")));
                for (int f = 0; f < frames; f++)
                {
                    // The moments run from 0.05 to about 0.88, which skips the very start and end
                    // of a film.
                    float x = left + f * cell + cell / 2f, t = (f + 0.3f) / frames;
                    // Behind decides whether the film goes under or over the figure, which is
                    // drawn for looping films alone.
                    if (clips[i].Behind) clips[i].Draw(c, x, y + cell / 2f, cell - 6, t);
                    if (clips[i].Loops) Figures.Roster.Rig("Pepper").Draw(c, x, y + cell - 14, 0.2f);
                    if (!clips[i].Behind) clips[i].Draw(c, x, y + cell / 2f, cell - 6, t);
                }
                Core.Type.Draw(c, clips[i].Name, left + 8, y + 22, 20, Lettering.Title);
            }
        });
    }
}
