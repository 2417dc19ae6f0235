using SkiaSharp;

namespace Engine;

/// <summary>A change of color that multiplying cannot give. It costs a draw call of its own, so make it once and share it.</summary>
public sealed class Look
{
    // How much red, green and blue add to brightness.
    const float R = 0.299f, G = 0.587f, B = 0.114f;

    public static readonly Look Grey = new([R, G, B, 0, 0, R, G, B, 0, 0, R, G, B, 0, 0, 0, 0, 0, 1, 0]);

    Look(float[] matrix) => Filter = SKColorFilter.CreateColorMatrix(matrix);

    public SKColorFilter Filter { get; }

    /// <summary>Lays a color over the picture, as thickly as its alpha says.</summary>
    public static Look Flash(Color color)
    {
        float rest = 1 - color.Alpha, share = color.Alpha / 255;
        return new([rest, 0, 0, 0, color.R * share, 0, rest, 0, 0, color.G * share, 0, 0, rest, 0, color.B * share, 0, 0, 0, 1, 0]);
    }

    /// <summary>Multiplies red, green and blue, and then adds a share of white.</summary>
    public static Look Lighter(float gain, float lift) =>
        new([gain, 0, 0, 0, lift, 0, gain, 0, 0, lift, 0, 0, gain, 0, lift, 0, 0, 0, 1, 0]);

    /// <summary>Keeps only the brightness, and draws it between two colors.</summary>
    public static Look Tones(Color dark, Color light)
    {
        return new([.. Row(dark.R, light.R), .. Row(dark.G, light.G), .. Row(dark.B, light.B), 0, 0, 0, 1, 0]);

        static float[] Row(float from, float to) => [R * (to - from) / 255, G * (to - from) / 255, B * (to - from) / 255, 0, from / 255];
    }
}
