using Baker.Art.Core;
using SkiaSharp;

namespace Baker.Art.World;

/// <summary>Unions of circles with a hard shade: clouds, bushes and crowns of trees all come from here.</summary>
public static class Puff
{
    public static SKPath Path(float x, float y, float w, float h, int lobes, int seed)
    {
        var random = new Random(seed);
        var path = Shape.Oval(x, y, w * 0.8f, h * 0.55f);
        for (int i = 0; i < lobes; i++)
        {
            float k = i / (lobes - 1f) * 2 - 1, lift = MathF.Sqrt(1 - k * k * 0.9f), r = h * (0.42f + 0.26f * lift + random.NextSingle() * 0.16f);
            path = path.Plus(Shape.Oval(x + k * w * 0.78f, y - lift * h * 0.42f + random.NextSingle() * h * 0.12f, r * 1.08f, r));
        }
        return path;
    }

    public static void Draw(SKCanvas canvas, float x, float y, float w, float h, int lobes, int seed, SKColor baseColor, SKColor shade, SKColor light)
    {
        using var all = Path(x, y, w, h, lobes, seed);
        canvas.DrawPath(all, Ink.Fill(shade));
        canvas.Save();
        canvas.ClipPath(all, antialias: true);
        canvas.DrawPath(all.Moved(h * 0.10f, -h * 0.26f), Ink.Fill(baseColor));
        // A second, smaller cluster inside gives the mass its volume.
        canvas.DrawPath(Path(x + w * 0.16f, y - h * 0.46f, w * 0.55f, h * 0.5f, Math.Max(3, lobes - 2), seed + 1), Ink.Fill(light));
        canvas.Restore();
    }
}
