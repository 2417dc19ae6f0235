/*
 * Holds what the films have in common: two curves that turn the time t into progress or strength,
 * a way to draw outlined shapes, and larger pieces such as the pillar, the sparks and the rising
 * signs built on these. The curves do not clamp, so a caller that speeds up or delays t has to
 * keep it between 0 and 1 itself. Besides the fixed colors there is no shared state, and the
 * helpers draw straight onto the canvas they are given.
 */
using Baker.Art.Core;
using SkiaSharp;
using static System.MathF;
using static Baker.Art.Core.Colors;
using static Baker.Art.Core.Shape;

namespace Baker.Art.Effects;

/// <summary>The colors, curves and shapes that several films share.</summary>
public static class ClipParts
{
    public static readonly Tone Gold = "#FFC63F", White = "#FFFDF6";

    public static readonly string[] Party = ["#FF5F86", "#FFCB3D", "#5CC3F5", "#7BD65B", "#B074F5"];

    public static void Shapes(SKCanvas c, SKPath p, Tone t, float line = 4) { c.DrawPath(p, Ink.Stroke(t.Line, line * 2)); c.DrawPath(p, Ink.Fill(t.Base)); }

    /// <summary>
    /// Fast at first, slow at the end: 0.2 gives 0.488 and 0.5 gives 0.875.
    /// </summary>
    public static float Out(float t) => 1 - (1 - t) * (1 - t) * (1 - t);

    /// <summary>
    /// Full strength up to 0.6, then a straight fall: 0.8 gives 0.5 and 1 gives 0. Beyond 1 it
    /// would turn negative.
    /// </summary>
    public static float Last(float t) => t < 0.6f ? 1 : 1 - (t - 0.6f) / 0.4f;

    public static void Pillar(SKCanvas c, float t, SKColor color)
    {
        // The beam is widest at t = 0.417 and closed at 0.833. Min holds it closed from there on,
        // where the sine would otherwise go negative and open it again mirrored.
        float w = 62 * Sin(Min(1, t * 1.2f) * PI);
        using var light = new SKPaint
        { Shader = SKShader.CreateLinearGradient(new(0, -100), new(0, 90), [color.Fade(0), color.Fade(0.75f)], SKShaderTileMode.Clamp), IsAntialias = true };
        c.DrawPath(Blob($"{-w * 0.8f} -100!, {w * 0.8f} -100!, {w} 80, 0 94, {-w} 80"), light);
        c.DrawOval(0, 82, 34 + 60 * Out(t), (34 + 60 * Out(t)) * 0.24f, Ink.Stroke(color.Fade(Last(t)), 7));
    }

    public static void Sparks(SKCanvas c, float t, int n, string color)
    {
        for (int i = 0; i < n; i++)
        {
            // The last sine lets a spark grow during the first third of the film, and Last shrinks
            // it at the end, so it starts and finishes at size 0.
            float a = i * 2.4f, d = (40 + i % 4 * 14) * Out(t) + 12, s = (11 - i % 3 * 3) * Last(t) * Sin(Min(1, t * 3) * PI / 2);
            if (s > 1) c.DrawPath(Star(Cos(a) * d, Sin(a) * d - 20 * t, 4, s, s * 0.32f), Ink.Fill(Hex(color)));
        }
    }

    public static void Plus(SKCanvas c, float x, float y, float s, string color) =>
        Shapes(c, Box(-5, -15, 10, 30, 3).Plus(Box(-15, -5, 30, 10, 3)).Scaled(s, s).Moved(x, y), color, 3.4f);

    /// <summary>
    /// The x position also serves as the angle, so a leaf tilts as it sways. It is turned about 0,
    /// 0 before it is moved and so pivots on itself.
    /// </summary>
    public static void Leaf(SKCanvas c, float x, float y, float s) =>
        Shapes(c, Blob("0 14!, -12 0, 0 -18!, 12 0").Scaled(s, s).Turned(x, 0, 0).Moved(x, y), "#8FE06A", 3.2f);

    public static void Rising(SKCanvas c, float t, string color, Action<float, float, float> draw)
    {
        c.DrawOval(0, 80, 66, 17, Ink.Fill(Hex(color).Fade(0.3f)));
        for (int i = 0; i < 6; i++)
        {
            // Each sign runs through its own phase k, which wraps at 1, so t = 0 and t = 1 match
            // and the film can loop. The size is 0 at both ends of k, which hides the jump back
            // down. With t = 0.5 and i = 2, k is 0.24, y is 44 and s about 0.89.
            float k = (t + i * 0.37f) % 1, s = Sin(k * PI) * (0.8f + i % 3 * 0.25f);
            if (s > 0.08f) draw(-62 + i * 25 + Sin(k * 5 + i) * 6, 80 - 150 * k, s);
        }
    }
}
