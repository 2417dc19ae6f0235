using static System.MathF;

namespace Baker.Art.Figures;

/// <summary>The two curves that all motions are made of.</summary>
public static class Easing
{
    public static float Wave(float t, float shift = 0) => Sin((t + shift) * 2 * PI);

    /// <summary>Eases through keys (time, value).</summary>
    public static float Key(float t, params (float T, float V)[] keys)
    {
        for (int i = 1; i < keys.Length; i++)
            if (t <= keys[i].T)
            {
                float k = (t - keys[i - 1].T) / (keys[i].T - keys[i - 1].T);
                k = k * k * (3 - 2 * k);
                return keys[i - 1].V + (keys[i].V - keys[i - 1].V) * k;
            }
        return keys[^1].V;
    }
}
