using SkiaSharp;

namespace Engine;

/// <summary>What hangs below its node can be seen and hit only inside its rectangle.</summary>
public sealed class Mask : Component
{
    SKRoundRect? shape;

    /// <summary>Of the corners; half the size makes a circle.</summary>
    public float Radius { get; set; }

    internal bool Shows(Vector2 at) => Node.Area!.Contains(at, Radius);

    internal void Clip(SKCanvas canvas, Vector2 size)
    {
        var rect = SKRect.Create(size.X, size.Y);
        if (Radius <= 0) canvas.ClipRect(rect);
        else
        {
            (shape ??= new()).SetRect(rect, Radius, Radius);
            canvas.ClipRoundRect(shape, antialias: true);
        }
    }
}
