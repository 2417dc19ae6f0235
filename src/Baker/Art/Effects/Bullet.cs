using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;

namespace Baker.Art.Effects;

/// <summary>A picture of about 100 x 100 units around 0, 0, facing right. Radius is the collider's, in world units.</summary>
public sealed record Bullet(int Id, string Key, float Radius, Flight Flight, string Glow, Action<Ink> Draw)
{
    /// <summary>The length of a beam's collider, in world units. The balance rests on it and on the radius.</summary>
    public float Reach { get; init; }

    /// <summary>Width of the picture in world units: small bullets are drawn larger than they are, so that they read.</summary>
    public float Size => MathF.Max(0.13f, Radius * (Radius < 0.1f ? 2.5f : 2.15f));

    public void Paint(SKCanvas canvas, float x, float y, float degrees, float pixels)
    {
        SKColor c = Hex(Glow);
        canvas.Save();
        canvas.Translate(x, y); canvas.RotateDegrees(degrees); canvas.Scale(pixels / 120);
        if (Flight is Flight.Point or Flight.Spin or Flight.Upright or Flight.Fall)
        {
            using var halo = new SKPaint
            { Shader = SKShader.CreateRadialGradient(new(0, 0), 62, [c.Fade(0.65f), c.Fade(0.3f), c.Fade(0)], [0.3f, 0.62f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawCircle(0, 0, 62, halo);
        }
        stamp.Value.Draw(canvas, 0, 0);
        canvas.Restore();
    }

    readonly Lazy<Stamp> stamp = new(() => new Stamp(Draw, Math.Clamp(0.2f / MathF.Max(0.13f, Radius * 2.2f), 0.3f, 0.72f)));
}
