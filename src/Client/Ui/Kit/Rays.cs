/*
 * Draws a wheel of wedges that turns with the real clock. All instances share one static paint
 * with a white gradient, and each keeps its own colour filter, rebuilt in Draw only when the
 * opaque colour changes.
 */
using SkiaSharp;

namespace ZovFramework;

/// <summary>Rays that turn around the middle of its rectangle and fade towards their ends.</summary>
public sealed class Rays : Graphic
{
    static readonly SKPaint Paint = new()
    {
        IsAntialias = true,
        Shader = SKShader.CreateRadialGradient(default, 1,
            [SKColors.White, SKColors.White.WithAlpha(150), SKColors.White.WithAlpha(0)], [0.1f, 0.45f, 1], SKShaderTileMode.Clamp),
    };

    (Color Color, SKColorFilter Filter)? tint;

    public Rays() => Catches = false;

    public int Count { get; set; } = 12;
    /// <summary>Degrees in a real second, clockwise.</summary>
    public float Speed { get; set; } = 14;

    protected override void LateInFrame() => Changed();

    protected override void WhenDestroyed() => tint?.Filter.Dispose();

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var solid = Color.WithAlpha(1);
        if (tint?.Color != solid)
        {
            tint?.Filter.Dispose();
            tint = (solid, SKColorFilter.CreateBlendMode(solid, SKBlendMode.Modulate));
        }
        Paint.ColorFilter = tint.Value.Filter;
        // With a shader set, Skia takes only alpha from this colour; the hue comes from the
        // filter.
        Paint.Color = Shown;
        canvas.Translate(size.X / 2, size.Y / 2);
        // The gradient and arcs have radius 1, so this stretches them to the rectangle.
        canvas.Scale(size.X / 2, size.Y / 2);
        float step = 360f / Count, turned = (float)(Clock.Real * Speed % 360);
        // With 12 rays the step is 30 degrees, and wedges alternate between 16.5 and 10.5.
        for (int i = 0; i < Count; i++)
            canvas.DrawArc(new(-1, -1, 1, 1), turned + i * step, step * (i % 2 == 0 ? 0.55f : 0.35f), useCenter: true, Paint);
    }
}
