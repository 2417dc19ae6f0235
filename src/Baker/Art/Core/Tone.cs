/*
 * Derives the four colors of a cel material from one base color. Tone.Of takes the base into
 * Oklch, turns its hue, resets lightness and chroma for shade, light and line, and returns through
 * the Color getter to 8-bit sRGB. The implicit conversions let drawing code pass a hex text or an
 * SKColor where a Tone is expected. The helpers in Colors work on the sRGB bytes directly, without
 * that detour.
 */
using SkiaSharp;

namespace Baker.Art.Core;

/// <summary>One material in the cel recipe: a base color and the three colors derived from it.</summary>
public readonly record struct Tone(SKColor Base, SKColor Shade, SKColor Light, SKColor Line)
{
    public static Tone Of(string hex) => Of(SKColor.Parse(hex));

    public static Tone Of(SKColor c)
    {
        var o = Oklch.From(c);
        // A base of lightness 0.6 gives a shade of 0.48, a light of 0.82 and a line of about 0.3.
        // Base keeps the alpha of c, while the three derived colors are opaque.
        return new Tone(c,
            o.Toward(300, 0.22f).With(l: o.L * 0.80f, c: MathF.Min(o.C * 1.05f + 0.012f, 0.24f)).Color,
            o.Toward(95, 0.18f).With(l: o.L + (1 - o.L) * 0.55f, c: o.C * 0.75f).Color,
            o.Toward(320, 0.35f).With(l: 0.20f + o.L * 0.16f, c: MathF.Min(o.C * 0.6f + 0.03f, 0.12f)).Color);
    }

    public static implicit operator Tone(string hex) => Of(hex);
    public static implicit operator Tone(SKColor c) => Of(c);
}

/// <summary>A color as lightness, chroma and hue, in which equal steps look equal.</summary>
public readonly record struct Oklch(float L, float C, float H)
{
    public static Oklch From(SKColor color)
    {
        float r = Linear(color.Red), g = Linear(color.Green), b = Linear(color.Blue);
        float l = MathF.Cbrt(0.4122214708f * r + 0.5363325363f * g + 0.0514459929f * b);
        float m = MathF.Cbrt(0.2119034982f * r + 0.6806995451f * g + 0.1073969566f * b);
        float s = MathF.Cbrt(0.0883024619f * r + 0.2817188376f * g + 0.6299787005f * b);
        float a = 1.9779984951f * l - 2.4285922050f * m + 0.4505937099f * s;
        float bb = 0.0259040371f * l + 0.7827717662f * m - 0.8086757660f * s;
        float lightness = 0.2104542553f * l + 0.7936177850f * m - 0.0040720468f * s;
        return new(lightness, MathF.Sqrt(a * a + bb * bb), (MathF.Atan2(bb, a) * 180 / MathF.PI + 360) % 360);
    }

    public Oklch With(float? l = null, float? c = null, float? h = null) => new(l ?? L, c ?? C, h ?? H);

    /// <summary>Turns the hue part of the way to a target hue, along the shorter arc.</summary>
    public Oklch Toward(float hue, float amount)
    {
        // From H = 350 to hue 95 this gives 285 - 180 = 105, the short way up through 0, and not
        // 255 down.
        float d = (hue - H + 540) % 360 - 180;
        return this with { H = (H + d * amount + 360) % 360 };
    }

    public SKColor Color
    {
        get
        {
            float rad = H * MathF.PI / 180, a = C * MathF.Cos(rad), b = C * MathF.Sin(rad);
            float l = Cube(L + 0.3963377774f * a + 0.2158037573f * b);
            float m = Cube(L - 0.1055613458f * a - 0.0638541728f * b);
            float s = Cube(L - 0.0894841775f * a - 1.2914855480f * b);
            return new SKColor(
                Byte(4.0767416621f * l - 3.3077115913f * m + 0.2309699292f * s),
                Byte(-1.2684380046f * l + 2.6097574011f * m - 0.3413193965f * s),
                Byte(-0.0041960863f * l - 0.7034186147f * m + 1.7076147010f * s));
        }
    }

    static float Cube(float v) => v * v * v;
    static float Linear(byte v) { float f = v / 255f; return f <= 0.04045f ? f / 12.92f : MathF.Pow((f + 0.055f) / 1.055f, 2.4f); }

    static byte Byte(float f)
    {
        // Raised chroma can leave the sRGB range; without the clamp the cast below would get
        // values outside 0 to 255.
        f = Math.Clamp(f, 0, 1);
        f = f <= 0.0031308f ? f * 12.92f : 1.055f * MathF.Pow(f, 1 / 2.4f) - 0.055f;
        return (byte)MathF.Round(f * 255);
    }
}

/// <summary>Reads, mixes and fades colors.</summary>
public static class Colors
{
    /// <summary>
    /// Expects t from 0 to 1. Channels are cut, not rounded: 0 and 255 at 0.5 give 127. Alpha is
    /// mixed too.
    /// </summary>
    public static SKColor Mix(this SKColor a, SKColor b, float t) => new(
        (byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t),
        (byte)(a.Blue + (b.Blue - a.Blue) * t), (byte)(a.Alpha + (b.Alpha - a.Alpha) * t));

    /// <summary>
    /// Sets the alpha rather than scaling it, so a half-transparent color faded with 1 becomes
    /// opaque.
    /// </summary>
    public static SKColor Fade(this SKColor c, float alpha) => c.WithAlpha((byte)(255 * Math.Clamp(alpha, 0, 1)));
    public static SKColor Hex(string s) => SKColor.Parse(s);
}
