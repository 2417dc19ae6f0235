using SkiaSharp;

namespace Engine;

/// <summary>A piece of a sheet. Its size is known without the picture. The pivot is in pixels from the upper left corner.</summary>
public sealed record Sprite(string Name, Sheet Sheet, int X, int Y, int Width, int Height, float PivotX, float PivotY)
{
    /// <summary>Stands in for a sprite that is missing: loudly in a debug build, unseen in any other.</summary>
    public static Sprite Placeholder { get; } = new("missing", new(Chequers), 0, 0, 96, 96, 48, 48);

    /// <summary>The rim that keeps its size when the sprite is stretched, from the edge of the picture.</summary>
    public Edges Slice { get; init; }
    /// <summary>How far shadow and line reach beyond the box of the widget that shows it.</summary>
    public Edges Outset { get; init; }
    /// <summary>Gives it its size in the world.</summary>
    public float PixelsPerUnit { get; init; } = 400;

    /// <summary>The box of a widget that shows it pixel for pixel.</summary>
    public Vector2 NativeSize => new(Width - Outset.Left - Outset.Right, Height - Outset.Top - Outset.Bottom);
    public Vector2 WorldSize => new Vector2(Width, Height) / PixelsPerUnit;

    /// <summary>For widgets; in the world <see cref="Quads"/> draws many at once.</summary>
    public void Draw(SKCanvas canvas, SKRect to, SKPaint paint) =>
        canvas.DrawImage(Sheet.Image, SKRect.Create(X, Y, Width, Height), to, Sheet.Smooth, paint);

    static SKImage Chequers()
    {
        using var surface = SKSurface.Create(new SKImageInfo(96, 96));
#if DEBUG
        using var dark = new SKPaint { Color = SKColors.Black };
        surface.Canvas.Clear(SKColors.Magenta);
        surface.Canvas.DrawRect(0, 0, 48, 48, dark);
        surface.Canvas.DrawRect(48, 48, 48, 48, dark);
#endif
        return surface.Snapshot();
    }
}

/// <summary>A width in pixels for each side of a picture.</summary>
public readonly record struct Edges(int Left, int Top, int Right, int Bottom);
