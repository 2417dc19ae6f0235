/*
 * Makes contact sheets of figures in three layouts: Cast shows each one large with its name,
 * Silhouettes shows each small in colour and again in one tone, and Strips shows a motion as a row
 * of moments. The methods work alike: they size the picture from the number of entries, then pose
 * and draw the rigs inside the callback given to Picture.Save.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using SkiaSharp;
namespace Baker.Art.Sheets;

/// Contact sheets: who is there, and how they move.
public static class FigureSheets
{
    /// One logical pixel is 1 / Scale units of a figure.
    public const float Scale = 0.58f;
    static readonly SKColor[] Grounds = [SKColor.Parse("#A9D98C"), SKColor.Parse("#F0D59C"), SKColor.Parse("#6C7FB0"), SKColor.Parse("#473A70")];
    static readonly string[] Clips = ["idle", "run", "attack", "special", "hit", "die"];

    public static void Cast(string name, IReadOnlyList<FigureSpec> specs, int columns, float zoom)
    {
        // Cells are cut to whole pixels, so a zoom of 1.4 gives 324 by 425. The row count rounds
        // up, so a last row that is not full still gets its place.
        int cell = (int)(232 * zoom), high = (int)(304 * zoom), rows = (specs.Count + columns - 1) / columns;
        Picture.Save(name, cell * columns, high * rows, c =>
        {
            for (int row = 0; row < rows; row++) c.DrawRect(0, row * high, cell * columns, high, Ink.Fill(Grounds[row % Grounds.Length]));
            for (int i = 0; i < specs.Count; i++)
            {
                float x = i % columns * cell, y = i / columns * high;
                // Large figures are shrunk to fit while small ones keep their true proportion:
                // Size 2 is divided by 1.96, and Size 0.8 by 1.
                Roster.Rig(specs[i]).Draw(c, x + cell * 0.47f, y + high * 0.87f, Scale * zoom / MathF.Max(1, specs[i].Size * 0.98f), Motions.Play("idle", 0.2f, specs[i]));
                Core.Type.Draw(c, specs[i].Name, x + cell / 2f, y + high * 0.96f, 21 * zoom, Lettering.Title with { EdgeWidth = 0.12f }, Align.Center);
            }
        });
    }

    /// As small as on the usual window, in one colour: whoever cannot be told from the others here needs a better hat.
    public static void Silhouettes(string name, IReadOnlyList<FigureSpec> specs, int columns)
    {
        const int cell = 120;
        Picture.Save(name, cell * columns, cell * 2 * ((specs.Count + columns - 1) / columns), c =>
        {
            c.Clear(Grounds[0]);
            for (int i = 0; i < specs.Count; i++)
            {
                float x = i % columns * cell + 54, y = i / columns * cell * 2, s = Scale / 2 / MathF.Max(1, specs[i].Size * 0.8f);
                Roster.Rig(specs[i]).Draw(c, x, y + 112, s, Motions.Play("idle", 0.2f, specs[i]));
                // The same pose is drawn again with the outline colour as flash, 118 pixels lower
                // in the same cell, which is 240 high.
                Roster.Rig(specs[i]).Draw(c, x, y + 230, s, Motions.Play("idle", 0.2f, specs[i]), flash: Ink.Outline);
            }
        });
    }

    public static void Strips(string name, int frames, params (string Figure, string Clip)[] strips)
    {
        const int cell = 236, high = 262;
        Picture.Save(name, cell * frames, high * strips.Length, c =>
        {
            for (int row = 0; row < strips.Length; row++)
            {
                // The lion is matched by name before the roster is searched, because it is kept
                // apart from the heroes.
                var spec = strips[row].Figure == Roster.Lion.Name ? Roster.Lion : Roster.Find(strips[row].Figure);
                c.DrawRect(0, row * high, cell * frames, high, Ink.Fill(Grounds[row % 4]));
                for (int i = 0; i < frames; i++)
                    Roster.Rig(spec).Draw(c, i * cell + 100, row * high + 232, 0.5f / MathF.Max(1, spec.Size * 0.8f), Motions.Play(strips[row].Clip, (i + 0.01f) / frames, spec));
                Core.Type.Draw(c, $"{spec.Name}: {strips[row].Clip}", 12, row * high + 30, 24, Lettering.Title);
            }
        });
    }
}
