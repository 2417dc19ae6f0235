using SkiaSharp;

namespace Baker.Art.Packing;

/// <summary>One picture file, with drawings standing on it in rows.</summary>
sealed record Page(string Name, List<(Drawing Drawing, int X, int Y)> Places)
{
    const int Side = 2048;
    // Shrunk pictures are read from smaller copies of the page, where close neighbours run into each other.
    const int Gap = 4;

    public int Width => Places.Max(place => place.X + place.Drawing.Width);
    public int Height => Places.Max(place => place.Y + place.Drawing.Height);

    /// <summary>As few pages as hold the drawings of a sheet, about square.</summary>
    public static List<Page> Pack(string sheet, IReadOnlyCollection<Drawing> drawings)
    {
        int width = Math.Min(Side, (int)(Math.Sqrt(drawings.Sum(drawing => (drawing.Width + Gap) * (drawing.Height + Gap))) * 1.15));
        var pages = new List<Page>();
        var (x, y, row) = (0, 0, 0);
        foreach (var drawing in drawings.OrderByDescending(drawing => drawing.Height))
        {
            if (x > 0 && x + drawing.Width > width) (x, y, row) = (0, y + row + Gap, 0);
            if (pages.Count == 0 || y + drawing.Height > Side)
            {
                pages.Add(new($"Sheets/{sheet}-{pages.Count + 1}", []));
                (x, y, row) = (0, 0, 0);
            }
            pages[^1].Places.Add((drawing, x, y));
            (x, row) = (x + drawing.Width + Gap, Math.Max(row, drawing.Height));
        }
        return pages;
    }

    public byte[] Paint()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        var canvas = surface.Canvas;
        foreach (var (drawing, x, y) in Places)
        {
            int before = canvas.Save();
            canvas.ClipRect(SKRect.Create(x, y, drawing.Width, drawing.Height));
            canvas.Translate(x, y);
            drawing.Paint(canvas);
            canvas.RestoreToCount(before);
        }
        using var pixels = surface.PeekPixels();
        using var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 3))!;
        return png.ToArray();
    }
}
