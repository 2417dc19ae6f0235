using System.Security.Cryptography;
using SkiaSharp;

namespace Baker.Art.Packing;

/// <summary>One picture file, with drawings standing on it in rows.</summary>
sealed record Page(string Name, List<(Drawing Drawing, int X, int Y)> Places)
{
    const int Side = 2048;
    // Shrunk pictures are read from smaller copies of the page, where close neighbours run into each other.
    const int Gap = 4;

    static readonly string Cache = Path.Combine(Job.Root, ".cache", "pages", $"{SkiaSharpVersion.Native}");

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

    /// <summary>Recording the strokes costs little and filling the pixels much, so a page whose strokes are known is not painted again.</summary>
    public byte[] Paint()
    {
        using var strokes = Record();
        using var written = strokes.Serialize();
        string kept = Path.Combine(Cache, Convert.ToHexString(SHA256.HashData(written.AsSpan())) + ".png");
        if (File.Exists(kept)) return File.ReadAllBytes(kept);

        byte[] png = Fill(strokes);
        string aside = Path.Combine(Directory.CreateDirectory(Cache).FullName, Path.GetRandomFileName());
        File.WriteAllBytes(aside, png);
        File.Move(aside, kept, overwrite: true);
        return png;
    }

    SKPicture Record()
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(Width, Height));
        foreach (var (drawing, x, y) in Places)
        {
            int before = canvas.Save();
            canvas.ClipRect(SKRect.Create(x, y, drawing.Width, drawing.Height));
            canvas.Translate(x, y);
            drawing.Paint(canvas);
            canvas.RestoreToCount(before);
        }
        return recorder.EndRecording();
    }

    byte[] Fill(SKPicture strokes)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.DrawPicture(strokes);
        using var pixels = surface.PeekPixels();
        using var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 3))!;
        return png.ToArray();
    }
}
