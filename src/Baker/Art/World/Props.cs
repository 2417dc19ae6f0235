using Baker.Art.Core;
using SkiaSharp;
namespace Baker.Art.World;

/// Things that stand on the floor, with the figures' line but quieter colours.
public static class Props
{
    static readonly Tone Gold = "#FFC63F";

    public static readonly Stamp Coin = new(ink => ink.Solid(Shape.Oval(0, 0, 20, 20), Gold, 6, 3).Line(Shape.Oval(0, 0, 12, 12), Gold.Shade, 3).Mark(Shape.Oval(6, -7, 4, 5, 40), SKColors.White.Fade(0.9f)));

    public static void ShadowAt(SKCanvas canvas, float x, float y, float w)
    {
        using var soft = new SKPaint { Color = Ink.Outline.Fade(0.34f), IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
        canvas.DrawOval(x, y, w, w * 0.2f, soft);
    }

    /// Stands a stamp on the floor with its shadow.
    public static void Stand(this Stamp stamp, SKCanvas canvas, float x, float y, float scale, bool flip = false)
    {
        ShadowAt(canvas, x, y, stamp.Bounds.Width * 0.44f * scale);
        stamp.Draw(canvas, x, y, scale, flip: flip);
    }
}
