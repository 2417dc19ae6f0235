using Baker.Art.Core;
using SkiaSharp;
namespace Baker.Art.Effects;

/// Light, numbers and the broad strokes that are drawn over a fight.
public static class Marks
{
    public static void Glow(SKCanvas canvas, float x, float y, float r, SKColor c, float strength = 0.55f)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.Screen, Shader = SKShader.CreateRadialGradient(new(x, y), r, [c.Fade(strength), c.Fade(strength * 0.35f), c.Fade(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(x, y, r, paint);
    }

    /// A halo in plain blending: a screened glow vanishes on bright ground.
    public static void Halo(SKCanvas canvas, float x, float y, float r, SKColor c, float strength)
    {
        using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new(x, y), r, [c.Fade(strength), c.Fade(strength * 0.45f), c.Fade(0)], [0.2f, 0.55f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(x, y, r, paint);
    }

    public static void Number(SKCanvas canvas, string text, float x, float y, float size, SKColor color, float degrees = 0, SKColor? low = null)
    {
        canvas.Save(); canvas.Translate(x, y); canvas.RotateDegrees(degrees);
        Core.Type.Draw(canvas, text, 0, 0, size, new Lettering(Face.Display, color, Ink.Outline, 0.12f, 0.07f, low), Align.Center);
        canvas.Restore();
    }
}
