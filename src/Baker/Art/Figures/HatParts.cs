using Baker.Art.Core;
using SkiaSharp;

namespace Baker.Art.Figures;

/// <summary>The colors and outlines that several hats share.</summary>
public static class HatParts
{
    public static readonly Tone Gold = "#FFC63F", White = "#FFF7EA", Leaf = "#7BCB5A", Flame = "#FF8A3D", Wax = "#FFF3D9";

    /// <summary>The opening that leaves the face free.</summary>
    public const string Hole = "-58 8, -50 -34, -10 -54, 40 -52, 76 -28, 84 10, 70 54, 10 78, -40 58";

    public static SKPath Rounded(SKPath p)
    {
        using var paint = Ink.Stroke(SKColors.White, 10);
        using var builder = new SKPathBuilder();
        paint.GetFillPath(p, builder);
        return p.Plus(builder.Detach());
    }

    /// <summary>Long locks that all lean the same way, so that it is hair and not a flower.</summary>
    public static SKPath Mane(float reach)
    {
        var path = Shape.Oval(4, -4, reach * 0.76f, reach * 0.74f);
        for (int i = 0; i < 11; i++)
            path = path.Plus(Shape.Blob($"-30 {-reach * 0.55f}, -22 {-reach * 0.86f}, 14 {-reach * (1.02f + i % 3 * 0.07f)}!, 26 {-reach * 0.74f}, 26 {-reach * 0.5f}")
                .Turned(i * 32.7f + 10).Moved(4, -4));
        return path;
    }

    public static SKPath Cluster(float cx, float cy, float rx, float ry, float r, int count)
    {
        var path = Shape.Oval(cx, cy, rx, ry);
        for (int i = 0; i < count; i++)
            path = path.Plus(Shape.Oval(cx + MathF.Cos(i * MathF.Tau / count) * rx, cy + MathF.Sin(i * MathF.Tau / count) * ry, r, r));
        return path;
    }
}
