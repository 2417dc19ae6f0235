/*
 * Repaints a page's background in every frame: a vertical gradient over the whole area, then
 * staggered rows of one mark that climb with the real clock. The presets choose the two colors and
 * the pattern. Paint and Marks are shared by all walls, so Draw sets shader and color before each
 * use, while the gradient belongs to one wall, which makes it on its first draw and disposes it at
 * its end.
 */
using SkiaSharp;

namespace ZovFramework;

/// <summary>
/// The order must match Marks, since Draw casts the value to an index.
/// </summary>
public enum WallPattern { Stars, Diamonds, Dots }

/// <summary>The calm ground of a page: two colors that run into each other, and a pale pattern that drifts upwards.</summary>
public sealed class Wall : Graphic
{
    const float Across = 180, Down = 150, Drift = 8;
    /// <summary>Half the side of a mark's square, and its pixels for each unit.</summary>
    const int MarkReach = 28, Fineness = 2;

    static readonly SKPaint Paint = new() { IsAntialias = true };
    /// <summary>As paths, a page of them would be filled anew in every frame.</summary>
    static readonly Sheet[] Marks =
    [
        Mark("M0-26Q3-3 26 0Q3 3 0 26Q-3 3-26 0Q-3-3 0-26Z"),
        Mark("M0-22L22 0L0 22L-22 0Z"),
        Mark("M-16 0A16 16 0 1 0 16 0A16 16 0 1 0-16 0Z"),
    ];

    SKShader? ground;

    public Color Top { get; init; } = Color.Hex(0x6A86D8);
    public Color Low { get; init; } = Color.Hex(0xB8C8F4);
    public WallPattern Pattern { get; init; }

    public static Wall Blue => new();
    public static Wall Peach => new() { Top = Color.Hex(0xFFB98A), Low = Color.Hex(0xFFE6B8), Pattern = WallPattern.Diamonds };
    public static Wall Mint => new() { Top = Color.Hex(0x4FB39A), Low = Color.Hex(0xC4EBC0), Pattern = WallPattern.Dots };
    public static Wall Night => new() { Top = Hues.Night, Low = Lacquer.Plum.Face };

    protected override void LateInFrame() => Changed();

    protected override void WhenDestroyed() => ground?.Dispose();

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        // Runs from 0 to 1 and the canvas is scaled instead, so one shader fits every size and a
        // resize needs no new one.
        Paint.Shader = ground ??= SKShader.CreateLinearGradient(default, new(0, 1), [Top, Low], SKShaderTileMode.Clamp);
        Paint.Color = Shown;
        canvas.Save();
        canvas.Scale(size.X, size.Y);
        canvas.DrawRect(0, 0, 1, 1, Paint);
        canvas.Restore();

        Paint.Shader = null;
        Paint.Color = Shown.Fade(0.11f);
        var mark = Marks[(int)Pattern].Image;
        // Odd rows are shifted by 90, so the picture repeats only after two rows: a wrap at 300
        // units, every 37.5 seconds, shows no jump, while one at 150 would swap the rows.
        float risen = (float)(Clock.Real * Drift % (2 * Down));
        for (int row = 0; row * Down - risen < size.Y + Down; row++)
            for (float x = row % 2 * Across / 2; x < size.X + Across / 2; x += Across)
                canvas.DrawImage(mark, SKRect.Inflate(SKRect.Create(x, row * Down - risen, 0, 0), MarkReach, MarkReach), Sheet.Smooth, Paint);
    }

    static Sheet Mark(string outline) => new(() =>
    {
        using var surface = SKSurface.Create(new SKImageInfo(2 * MarkReach * Fineness, 2 * MarkReach * Fineness));
        using var path = SKPath.ParseSvgPathData(outline);
        using var white = new SKPaint { Color = SKColors.White, IsAntialias = true };
        surface.Canvas.Scale(Fineness);
        surface.Canvas.Translate(MarkReach, MarkReach);
        surface.Canvas.DrawPath(path, white);
        return surface.Snapshot();
    });
}
