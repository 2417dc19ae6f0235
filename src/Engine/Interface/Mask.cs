using SkiaSharp;

namespace Engine;

/// <summary>What hangs below its node can be seen and hit only inside its rectangle.</summary>
public sealed class Mask : Component
{
    SKRoundRect? shape;

    /// <summary>Of the corners; half the size makes a circle.</summary>
    public float Radius { get; set; }

    internal bool Shows(Vector2 at) => Node.Area!.Contains(at, Radius);

    internal void Clip(SKCanvas canvas, Vector2 size, in Matrix3x2 sheet)
    {
        var rect = SKRect.Create(size.X, size.Y);
        if (Radius <= 0)
        {
            canvas.SetMatrix(Pen.ToSkia(sheet));
            canvas.ClipRect(rect);
            return;
        }
        // Scaled by the library, the corners come out a hair from round, and the card needs other programs for those.
        bool upright = sheet is { M12: 0, M21: 0 } && Math.Abs(Math.Abs(sheet.M11 / sheet.M22) - 1) < 0.05f;
        float radius = upright ? Radius * Math.Abs(sheet.M11) : Radius;
        (shape ??= new()).SetRect(upright ? Pen.Bounds(rect, sheet) : rect, radius, radius);
        canvas.SetMatrix(upright ? SKMatrix.Identity : Pen.ToSkia(sheet));
        canvas.ClipRoundRect(shape, antialias: true);
    }
}
