/*
 * Lays sprites out on pages 2048 wide, paints the pages in parallel and writes a JSON list of
 * where each sprite went. Pack must run first, since it stores page and position in the sprites
 * themselves, and both the painting and the list read them there.
 */
using System.Text.Json;
using Baker.Art.Sheets;
using SkiaSharp;
namespace Baker.Art.Atlas;

/// One picture of an atlas. Facts go into the list as they are: pivots, slices, seconds.
public sealed record Sprite(string Name, int Width, int Height, Action<SKCanvas> Draw, Dictionary<string, object> Facts)
{
    /// <summary>
    /// Set by Pack, with Page counted from 0, while files and list count from 1. These fields take
    /// part in the record's equality, so a sprite's hash changes when it is packed.
    /// </summary>
    public int Page, X, Y;
}

/// Packs sprites on shelves, bakes the pages and writes the list beside them.
public static class AtlasPage
{
    const int Side = 2048, Pad = 2;

    /// Returns how many megabytes the pages take in the memory of a graphics card.
    public static float Bake(string prefix, IEnumerable<Sprite> all, object? more = null)
    {
        var sprites = all.OrderByDescending(s => s.Height).ThenByDescending(s => s.Width).ToArray();
        int[] heights = Pack(sprites);
        Parallel.For(0, heights.Length, page =>
        {
            using var bitmap = new SKBitmap(Side, heights[page], SKColorType.Rgba8888, SKAlphaType.Premul);
            // The canvas is closed before the bitmap is saved. Pages are painted at the same time,
            // so Draw actions must not change anything they share.
            using (var canvas = new SKCanvas(bitmap))
                foreach (var s in sprites.Where(s => s.Page == page))
                {
                    canvas.Save();
                    canvas.ClipRect(new SKRect(s.X, s.Y, s.X + s.Width, s.Y + s.Height));
                    canvas.Translate(s.X, s.Y);
                    s.Draw(canvas);
                    canvas.Restore();
                }
            Picture.Save($"atlas/{prefix}-{page + 1}", bitmap);
        });
        var list = sprites.Select(s => new Dictionary<string, object>(s.Facts) { ["name"] = s.Name, ["page"] = s.Page + 1, ["x"] = s.X, ["y"] = s.Y, ["w"] = s.Width, ["h"] = s.Height });
        File.WriteAllText(Path.Combine(Picture.Folder, "atlas", prefix + ".json"), JsonSerializer.Serialize(new { pages = heights.Select((h, i) => new { file = $"{prefix}-{i + 1}.png", width = Side, height = h }), sprites = list, more }));
        return heights.Sum() * (Side * 4f) / 1_000_000;
    }

    /// <summary>
    /// Fills rows from left to right; tall sprites come first, so a row wastes little height. A
    /// sprite may be at most 2044 wide and high, the side less the padding.
    /// </summary>
    static int[] Pack(Sprite[] sprites)
    {
        var heights = new List<int>();
        int x = Pad, y = Pad, row = 0;
        foreach (var s in sprites)
        {
            if (x + s.Width + Pad > Side) { x = Pad; y += row + Pad; row = 0; }
            if (y + s.Height + Pad > Side) { heights.Add(Side); x = Pad; y = Pad; row = 0; }
            (s.Page, s.X, s.Y) = (heights.Count, x, y);
            x += s.Width + Pad;
            row = Math.Max(row, s.Height);
        }
        // Only the last page is trimmed, rounded up to a multiple of 4: one row 101 high needs 105
        // and gets 108. With no sprites there is still one page, 4 high.
        heights.Add((y + row + Pad + 3) / 4 * 4);
        return [.. heights];
    }
}
