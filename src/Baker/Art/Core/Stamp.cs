using SkiaSharp;

namespace Baker.Art.Core;

/// <summary>A finished drawing with its silhouette, to be placed anywhere: props, icons, bullets.</summary>
public sealed class Stamp
{
    readonly SKPicture front, back;
    public SKRect Bounds { get; }
    /// <summary>For drawing it into another drawing, so that one line runs round both.</summary>
    public Action<Ink> Recipe { get; }

    public Stamp(Action<Ink> draw, float weight = 1, bool glows = true)
    {
        var ink = new Ink { Weight = weight, Glows = glows };
        (Recipe = draw)(ink);
        Bounds = ink.Body.IsEmpty ? ink.Bounds : ink.Body;
        (front, back) = ink.Finish();
    }

    public void Draw(SKCanvas canvas, float x, float y, float scale = 1, float degrees = 0, bool flip = false)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        canvas.Scale(flip ? -scale : scale, scale);
        canvas.DrawPicture(back);
        canvas.DrawPicture(front);
        canvas.Restore();
    }

    /// <summary>Fits the drawing into a square around x, y.</summary>
    public void Fit(SKCanvas canvas, float x, float y, float size)
    {
        float s = size / MathF.Max(Bounds.Width, Bounds.Height);
        Draw(canvas, x - Bounds.MidX * s, y - Bounds.MidY * s, s);
    }
}
