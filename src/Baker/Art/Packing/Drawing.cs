using Baker.Art.Core;
using SkiaSharp;

namespace Baker.Art.Packing;

/// <summary>One sprite that waits to be painted. It is painted once, under however many paths it is filed.</summary>
/// <param name="sheet">Drawings that are shown together name the same sheet: a sheet is loaded as a whole, and is one draw call.</param>
public sealed class Drawing(string sheet, int width, int height, Action<SKCanvas> paint)
{
    public string Sheet => sheet;
    public int Width => width;
    public int Height => height;
    public Action<SKCanvas> Paint => paint;
    public SKPoint Pivot { get; init; } = new(width / 2f, height / 2f);
    public float PixelsPerUnit { get; init; } = 400;
    public SKRectI Slice { get; init; }
    public SKRectI Outset { get; init; }

    /// <summary>A stamp fitted into a square.</summary>
    public static Drawing Of(Stamp stamp, string sheet, int side = 128) =>
        new(sheet, side, side, canvas => stamp.Fit(canvas, side / 2f, side / 2f, side * 0.95f));

    /// <summary>What is painted within some bounds, with the pivot on their 0, 0.</summary>
    /// <param name="scale">Pixels for one unit of the painting.</param>
    /// <param name="unit">World units for one unit of the painting.</param>
    public static Drawing Around(SKRect bounds, float scale, float unit, string sheet, Action<SKCanvas> paint) =>
        new(sheet, (int)MathF.Ceiling(bounds.Width * scale), (int)MathF.Ceiling(bounds.Height * scale), canvas =>
        {
            canvas.Scale(scale);
            canvas.Translate(-bounds.Left, -bounds.Top);
            paint(canvas);
        })
        { Pivot = new(-bounds.Left * scale, -bounds.Top * scale), PixelsPerUnit = scale / unit };
}
