using System.Drawing;

namespace ZovFramework;

/// <summary>Rolls, all from the stage's one source of chance.</summary>
public static class RandomTools
{
    // As fine as a float between 0 and 1 can be told apart.
    const int Steps = 1 << 24;

    /// <summary>From min up to, but without, max.</summary>
    public static int GetRandomInt(int min, int max) => Stage.Current.Random.Next(min, max);

    /// <summary>Both ends can come up.</summary>
    public static float Range(float from, float to) => float.Lerp(from, to, (float)GetRandomInt(0, Steps + 1) / Steps);

    /// <summary>True with a probability from 0 to 1.</summary>
    public static bool Rand1(float percent) => Range(0, 1) < percent;

    public static Vector2 GetRandomPos(RectangleF rect) => new(Range(rect.Left, rect.Right), Range(rect.Top, rect.Bottom));
}
