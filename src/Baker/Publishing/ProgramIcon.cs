using Baker.Art.Interface;
using SkiaSharp;

namespace Baker.Publishing;

/// <summary>The gold coin as the icon of a Windows program: a table of contents, then a picture for each size.</summary>
public static class ProgramIcon
{
    const int HeaderBytes = 6, EntryBytes = 16;

    static readonly int[] Sides = [16, 32, 48, 256];

    public static void Write(string file)
    {
        byte[][] pictures = Array.ConvertAll(Sides, Paint);
        using var writer = new BinaryWriter(File.Create(file));
        writer.Write([0, 0, 1, 0, (byte)Sides.Length, 0]);
        int start = HeaderBytes + EntryBytes * Sides.Length;
        foreach (var (side, picture) in Sides.Zip(pictures))
        {
            // Width and height, where 0 means 256; no palette, one plane, 32 bits a pixel.
            writer.Write([(byte)side, (byte)side, 0, 0, 1, 0, 32, 0]);
            writer.Write(picture.Length);
            writer.Write(start);
            start += picture.Length;
        }
        foreach (byte[] picture in pictures) writer.Write(picture);
    }

    static byte[] Paint(int side)
    {
        using var surface = SKSurface.Create(new SKImageInfo(side, side));
        Icons.Find("gold").Fit(surface.Canvas, side / 2f, side / 2f, side);
        using var image = surface.Snapshot();
        using var png = image.Encode();
        return png.ToArray();
    }
}
