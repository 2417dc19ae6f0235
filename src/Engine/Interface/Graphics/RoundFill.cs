using SkiaSharp;

namespace Engine;

/// <summary>A plain color with round or square corners, and a line around it if it wants one.</summary>
public sealed class RoundFill : Graphic
{
    static readonly SKPaint Paint = new() { IsAntialias = true };

    /// <summary>Half the height or more makes a pill.</summary>
    public float Radius { get; set => Change(ref field, value); }
    /// <summary>Width of the line, which lies outside the rectangle like a plate's.</summary>
    public float Line { get; set => Change(ref field, value); }
    public Color LineColor { get; set => Change(ref field, value); } = Lacquer.Ink;

    protected internal override SKRect Reach(Vector2 size) => new(-Line, -Line, size.X + Line, size.Y + Line);

    protected internal override void Draw(SKCanvas canvas, Vector2 size)
    {
        var box = SKRect.Create(size.X, size.Y);
        float radius = Math.Min(Radius, Math.Min(size.X, size.Y) / 2);
        Paint.Color = Shown;
        Paint.ColorFilter = ShownLook?.Filter;
        Paint.Style = SKPaintStyle.Fill;
        canvas.DrawRoundRect(box, radius, radius, Paint);
        if (Line <= 0) return;
        // The line laps a little over the fill, or what lies behind would shimmer between the two.
        float outwards = Line / 2 - 0.5f, round = radius > 0 ? radius + outwards : 0;
        Paint.Color = LineColor.Fade(DrawState.Opacity);
        Paint.Style = SKPaintStyle.Stroke;
        Paint.StrokeWidth = Line + 1;
        canvas.DrawRoundRect(SKRect.Inflate(box, outwards, outwards), round, round, Paint);
    }
}
