namespace ZovGame;

/// <summary>Directions in degrees from 0 to 360, counter-clockwise from the right.</summary>
public static class AngleTools
{
    public static float AngleToRadian(float a) => float.DegreesToRadians(a);

    public static Matrix3x2 AngleToRotation(float a) => Matrix3x2.CreateRotation(AngleToRadian(a));

    /// <summary>One unit along an angle.</summary>
    public static Vector2 Direction(float a)
    {
        var (sin, cos) = MathF.SinCos(AngleToRadian(a));
        return new(cos, sin);
    }

    /// <summary>Straight up and straight down are not left.</summary>
    public static bool IsLeft(float a) => (a + 360) % 360 is > 90 and < 270;

    public static float GetAngle(Vector2 v) => (float.RadiansToDegrees(MathF.Atan2(v.Y, v.X)) + 360) % 360;

    /// <summary>Turns <paramref name="a"/> towards <paramref name="tara"/> the short way round, by <paramref name="d"/> at most.</summary>
    public static float CalculateNewAngle(float a, float tara, float d)
    {
        if (tara - a > 180) a += 360;
        else if (tara - a < -180) tara += 360;
        return (a + Math.Clamp(tara - a, -d, d)) % 360;
    }
}
