/*
 * Turns short point texts and plain numbers into SKPath outlines, and derives new paths from
 * existing ones. Blob and Curve both run through Smooth, which parses the points and joins them
 * with cubic segments; Limb writes its six points as text and goes the same way, while the other
 * primitives fill a path builder directly. The extension methods leave their receiver unaltered,
 * and no state is kept between calls.
 */
using System.Globalization;
using SkiaSharp;

namespace Baker.Art.Core;

/// <summary>Makes paths out of short texts and a few round primitives.</summary>
public static class Shape
{
    /// <summary>A closed smooth outline through points "x y, x y!, ...". An exclamation mark makes a corner.</summary>
    public static SKPath Blob(string points) => Smooth(points, true);
    /// <summary>The same, left open: for lines.</summary>
    public static SKPath Curve(string points) => Smooth(points, false);

    static SKPath Smooth(string text, bool closed)
    {
        var items = text.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        var p = new SKPoint[items.Length];
        var corner = new bool[items.Length];
        for (int i = 0; i < items.Length; i++)
        {
            corner[i] = items[i].EndsWith('!');
            var xy = items[i].TrimEnd('!').Split(' ', StringSplitOptions.RemoveEmptyEntries);
            p[i] = new(float.Parse(xy[0], CultureInfo.InvariantCulture), float.Parse(xy[1], CultureInfo.InvariantCulture));
        }
        int n = p.Length;
        using var b = new SKPathBuilder();
        // At least one point is needed: an empty text leaves p empty, and p[0] throws.
        b.MoveTo(p[0]);
        for (int i = 0; i < (closed ? n : n - 1); i++)
        {
            int j = (i + 1) % n;
            // A corner, or the end of an open line, stands in for its own neighbour, so its handle
            // points straight along the segment, and two corners in a row give a straight line.
            // Adding n before the modulo keeps the index from going negative at i = 0.
            var before = corner[i] || (!closed && i == 0) ? p[i] : p[(i + n - 1) % n];
            var after = corner[j] || (!closed && j == n - 1) ? p[j] : p[(j + 1) % n];
            const float k = 0.19f;
            // A handle is 0.19 of the chord between a point's two neighbours, so the handles on
            // both sides of a smooth point mirror each other. Curve("0 0, 10 0, 10 10") gets 8.1
            // -1.9 and 11.9 1.9 around 10 0.
            b.CubicTo(p[i].X + (p[j].X - before.X) * k, p[i].Y + (p[j].Y - before.Y) * k,
                      p[j].X - (after.X - p[i].X) * k, p[j].Y - (after.Y - p[i].Y) * k, p[j].X, p[j].Y);
        }
        if (closed) b.Close();
        return b.Detach();
    }

    public static SKPath Oval(float cx, float cy, float rx, float ry, float degrees = 0)
    {
        using var b = new SKPathBuilder();
        b.AddOval(new SKRect(cx - rx, cy - ry, cx + rx, cy + ry));
        var p = b.Detach();
        return degrees == 0 ? p : p.Turned(degrees, cx, cy);
    }

    public static SKPath Box(float x, float y, float w, float h, float r)
    {
        using var b = new SKPathBuilder();
        b.AddRoundRect(new SKRoundRect(new SKRect(x, y, x + w, y + h), r));
        return b.Detach();
    }

    /// <summary>A tapered limb from a to b with round ends.</summary>
    public static SKPath Limb(float ax, float ay, float ar, float bx, float by, float br)
    {
        float dx = bx - ax, dy = by - ay, len = MathF.Sqrt(dx * dx + dy * dy);
        float nx = -dy / len, ny = dx / len, tx = dx / len, ty = dy / len;
        // The invariant culture matters here: Smooth would take a decimal comma for the end of a
        // point.
        string P(float x, float y) => string.Create(CultureInfo.InvariantCulture, $"{x} {y}");
        return Blob(string.Join(",", P(ax + nx * ar, ay + ny * ar), P(ax - tx * ar, ay - ty * ar), P(ax - nx * ar, ay - ny * ar),
            P(bx - nx * br, by - ny * br), P(bx + tx * br, by + ty * br), P(bx + nx * br, by + ny * br)));
    }

    /// <summary>A star or, with many points and a shallow inner radius, a cog or a burst.</summary>
    public static SKPath Star(float cx, float cy, int tips, float outer, float inner, float degrees = -90)
    {
        using var b = new SKPathBuilder();
        for (int i = 0; i < tips * 2; i++)
        {
            float a = (degrees + i * 180f / tips) * MathF.PI / 180, r = i % 2 == 0 ? outer : inner;
            var q = new SKPoint(cx + MathF.Cos(a) * r, cy + MathF.Sin(a) * r);
            if (i == 0) b.MoveTo(q); else b.LineTo(q);
        }
        b.Close();
        return b.Detach();
    }

    public static SKPath Cog(float cx, float cy, int teeth, float outer, float inner)
    {
        using var b = new SKPathBuilder();
        for (int i = 0; i < teeth * 4; i++)
        {
            // One step is a quarter of a tooth's pitch. Corners 1 and 2 of each four form the top
            // of the tooth, spread from 0.5 and 1.5 to 0.32 and 1.68, which makes it 1.36 steps
            // wide.
            float a = (i - 0.5f + (i % 4 is 1 ? -0.18f : i % 4 is 2 ? 0.18f : 0)) * MathF.PI / (teeth * 2), r = i % 4 is 1 or 2 ? outer : inner;
            var q = new SKPoint(cx + MathF.Cos(a) * r, cy + MathF.Sin(a) * r);
            if (i == 0) b.MoveTo(q); else b.LineTo(q);
        }
        b.Close();
        return b.Detach();
    }

    public static SKPath Moved(this SKPath p, float dx, float dy) => p.Changed(SKMatrix.CreateTranslation(dx, dy));
    public static SKPath Turned(this SKPath p, float degrees, float cx = 0, float cy = 0) => p.Changed(SKMatrix.CreateRotationDegrees(degrees, cx, cy));
    public static SKPath Scaled(this SKPath p, float sx, float sy) => p.Changed(SKMatrix.CreateScale(sx, sy));
    public static SKPath Changed(this SKPath p, SKMatrix m) { var q = new SKPath(); p.Transform(in m, q); return q; }
    /// <summary>
    /// If Skia cannot combine the paths, the receiver itself comes back, so the result of these
    /// three may be the same object as a.
    /// </summary>
    public static SKPath And(this SKPath a, SKPath b) => a.Op(b, SKPathOp.Intersect) ?? a;
    public static SKPath Plus(this SKPath a, SKPath b) => a.Op(b, SKPathOp.Union) ?? a;
    public static SKPath Less(this SKPath a, SKPath b) => a.Op(b, SKPathOp.Difference) ?? a;
}
