namespace Engine;

/// <summary>Bends the way from 0 to 1.</summary>
public delegate float Ease(float share);

public static class Eases
{
    public static readonly Ease Line = static t => t;
    public static readonly Ease InQuad = static t => t * t;
    public static readonly Ease OutQuad = static t => t * (2 - t);
    public static readonly Ease OutCubic = static t => 1 - MathF.Pow(1 - t, 3);
    public static readonly Ease OutSine = static t => MathF.Sin(t * MathF.PI / 2);
    public static readonly Ease InOut = static t => t * t * (3 - 2 * t);
    /// <summary>Overshoots by a tenth and comes back.</summary>
    public static readonly Ease OutBack = static t => 1 + 2.7f * MathF.Pow(t - 1, 3) + 1.7f * MathF.Pow(t - 1, 2);
    /// <summary>Up to 1 in the middle and back to 0.</summary>
    public static readonly Ease Hump = static t => 4 * t * (1 - t);

    /// <summary>How far a share has come between two marks, from 0 to 1: for the stretches of a clip.</summary>
    public static float Between(this float share, float from, float to) => Math.Clamp((share - from) / (to - from), 0, 1);
}
