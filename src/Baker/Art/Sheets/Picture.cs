/*
 * Runs a drawing callback on a new bitmap and writes the result as a PNG into Folder, which is
 * created if missing; a file of the same name is replaced.
 */
using SkiaSharp;
namespace Baker.Art.Sheets;

public static class Picture
{
    public static string Folder { get; set; } = "out";

    public static void Save(string name, int width, int height, Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        // The canvas is disposed before the pixels are encoded, so that all drawing is finished.
        using (var canvas = new SKCanvas(bitmap)) draw(canvas);
        Save(name, bitmap);
    }

    public static void Save(string name, SKBitmap bitmap)
    {
        Directory.CreateDirectory(Folder);
        using var stream = File.Create(Path.Combine(Folder, name + ".png"));
        using var pixels = bitmap.PeekPixels();
        pixels.Encode(stream, new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 5));
    }
}
