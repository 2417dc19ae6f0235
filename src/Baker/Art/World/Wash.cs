/*
 * Paints scenery shapes, lines and glows on one canvas. Add and Line mix their colours toward a
 * single sky tint by the fixed haze, while Glow uses its colour as given. Each call draws at once,
 * so order decides what lies on top, and returns the same brush for chaining.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;

namespace Baker.Art.World;

/// <summary>A brush for scenery: no outline, one hard shade, and the more air lies between, the paler.</summary>
public sealed class Wash(SKCanvas canvas, Theme theme, float haze)
{
    public SKCanvas Canvas => canvas;
    public Theme Theme => theme;
    readonly SKColor air = Hex(theme.SkyLow).Mix(Hex(theme.SkyMid), 0.3f);

    public SKColor Air(SKColor c) => c.Mix(air, haze);

    public Wash Add(SKPath p, string color, float depth = 9) => Add(p, Hex(color), depth);

    public Wash Add(SKPath p, SKColor color, float depth = 9)
    {
        Tone t = color;
        canvas.DrawPath(p, Ink.Fill(Air(t.Base)));
        if (depth <= 0) return this;
        canvas.Save();
        canvas.ClipPath(p, antialias: true);
        // The shape less its own copy, moved right and up, leaves a rim on the left and lower
        // edges. With depth 9 the copy moves 7.2 right and 9 up.
        canvas.DrawPath(p.Less(p.Moved(depth * 0.8f, -depth)), Ink.Fill(Air(t.Base.Mix(t.Shade, 0.75f))));
        canvas.DrawPath(p.Less(p.Moved(-depth * 0.2f, depth * 0.35f)), Ink.Fill(Air(t.Base.Mix(t.Light, 0.6f))));
        canvas.Restore();
        return this;
    }

    public Wash Line(SKPath p, string color, float width) { canvas.DrawPath(p, Ink.Stroke(Air(Hex(color)), width)); return this; }

    public Wash Glow(float x, float y, float r, string color, float strength)
    {
        SKColor c = Hex(color);
        using var paint = new SKPaint
        { Shader = SKShader.CreateRadialGradient(new(x, y), r, [c.Fade(strength), c.Fade(strength * 0.4f), c.Fade(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(x, y, r, paint);
        return this;
    }

    public Wash At(float x, float y, Action draw, float scale = 1, float degrees = 0, bool flip = false)
    {
        // Skia applies the last of these to the points first: scale and mirror, then turn, then
        // move. So the callback draws around its own origin, which lands on (x, y).
        canvas.Save(); canvas.Translate(x, y); canvas.RotateDegrees(degrees); canvas.Scale(flip ? -scale : scale, scale);
        draw();
        canvas.Restore();
        return this;
    }
}
