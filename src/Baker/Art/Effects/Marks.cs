using Baker.Art.Core;
using SkiaSharp;

namespace Baker.Art.Effects;

/// <summary>Light that is drawn over a fight.</summary>
public static class Marks
{
    /// <summary>A halo in plain blending: a screened glow vanishes on bright ground.</summary>
    public static void Halo(SKCanvas canvas, float x, float y, float r, SKColor c, float strength)
    {
        using var paint = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(x, y), r, [c.Fade(strength), c.Fade(strength * 0.45f), c.Fade(0)], [0.2f, 0.55f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawCircle(x, y, r, paint);
    }
}
