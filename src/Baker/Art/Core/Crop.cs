using SkiaSharp;

namespace Baker.Art.Core;

/// <summary>Cuts a picture out of a larger drawing, and tidies what the cut leaves at the edges.</summary>
public static class Crop
{
    const int Solid = 200, Fringe = 2, GlowFade = 28;

    /// <summary>Loose things that the edge cuts through, such as steam or a bee, would stay as crumbs and go altogether; glows fade out before it.</summary>
    public static SKBitmap Of(int width, int height, Action<SKCanvas> paint)
    {
        var picture = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(picture))
        {
            canvas.Clear();
            paint(canvas);
        }
        var (pixels, all) = (picture.Pixels, Area(0, 0, width, height).ToList());
        var islands = Islands([.. all.Where(at => pixels[Index(at)].Alpha >= Solid)]).OrderByDescending(island => island.Count).ToList();
        var crumbs = islands.Skip(1).Where(island => island.Any(at => ToEdge(at) == 0)).ToList();
        var (kept, swept) = (WithFringe(islands.Except(crumbs)), WithFringe(crumbs));
        foreach (var at in all.Where(at => !kept.Contains(at)))
        {
            float share = swept.Contains(at) ? 0 : Math.Min(1, (float)ToEdge(at) / GlowFade);
            pixels[Index(at)] = pixels[Index(at)].WithAlpha((byte)(pixels[Index(at)].Alpha * share));
        }
        picture.Pixels = pixels;
        return picture;

        int Index((int X, int Y) at) => at.Y * width + at.X;
        int ToEdge((int X, int Y) at) => Math.Min(Math.Min(at.X, width - 1 - at.X), Math.Min(at.Y, height - 1 - at.Y));
    }

    static IEnumerable<List<(int X, int Y)>> Islands(HashSet<(int X, int Y)> unseen)
    {
        while (unseen.Count > 0)
        {
            List<(int X, int Y)> island = [unseen.First()];
            unseen.Remove(island[0]);
            for (int i = 0; i < island.Count; i++) island.AddRange([.. Around(island[i], 1).Where(unseen.Remove)]);
            yield return island;
        }
    }

    /// <summary>The soft rim of a shape belongs to it, and is no glow.</summary>
    static HashSet<(int X, int Y)> WithFringe(IEnumerable<List<(int X, int Y)>> islands) =>
        [.. islands.SelectMany(island => island).SelectMany(at => Around(at, Fringe))];

    static IEnumerable<(int X, int Y)> Around((int X, int Y) at, int reach) => Area(at.X - reach, at.Y - reach, 2 * reach + 1, 2 * reach + 1);

    static IEnumerable<(int X, int Y)> Area(int left, int top, int width, int height) =>
        from y in Enumerable.Range(top, height) from x in Enumerable.Range(left, width) select (x, y);
}
