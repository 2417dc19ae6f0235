using SkiaSharp;
namespace Baker.Art.Core;

/// A finished drawing with its silhouette, to be placed anywhere: props, icons, bullets.
public sealed class Stamp
{
    readonly SKPicture _front, _back;
    public SKRect Bounds { get; }

    public Stamp(Action<Ink> draw, float weight = 1)
    {
        var ink = new Ink { Weight = weight };
        draw(ink);
        Bounds = ink.Body.IsEmpty ? ink.Bounds : ink.Body;
        (_front, _back) = ink.Finish();
    }

    public void Draw(SKCanvas canvas, float x, float y, float scale = 1, float degrees = 0, bool flip = false)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        canvas.Scale(flip ? -scale : scale, scale);
        canvas.DrawPicture(_back);
        canvas.DrawPicture(_front);
        canvas.Restore();
    }

    /// Fits the drawing into a square around x, y.
    public void Fit(SKCanvas canvas, float x, float y, float size)
    {
        float s = size / MathF.Max(Bounds.Width, Bounds.Height);
        Draw(canvas, x - Bounds.MidX * s, y - Bounds.MidY * s, s);
    }
}
