namespace ZovGame;

/// <summary>
/// A fight's own source of chance. Whatever decides something draws from it; looks and sounds never do,
/// so that one seed gives one fight however it is shown.
/// </summary>
public sealed class FightRandom(int seed)
{
    // As fine as a float between 0 and 1 can be told apart.
    const int Steps = 1 << 24;

    readonly Random source = new(seed);

    /// <summary>From min up to, but without, max.</summary>
    public int GetRandomInt(int min, int max) => source.Next(min, max);

    /// <summary>Both ends can come up.</summary>
    public float Range(float from, float to) => float.Lerp(from, to, (float)GetRandomInt(0, Steps + 1) / Steps);

    /// <summary>True with a probability from 0 to 1.</summary>
    public bool Rand1(float percent) => Range(0, 1) < percent;

    public Vector2 GetRandomPos(Vector2 centre, Vector2 size) => centre + size * new Vector2(Range(-0.5f, 0.5f), Range(-0.5f, 0.5f));

    /// <summary>An index, each as likely as its weight.</summary>
    public int RandPick(Xfloat[] weights)
    {
        float roll = Range(0, weights.Sum(weight => weight.Value));
        int index = 0;
        while (index < weights.Length - 1 && roll > weights[index]) roll -= weights[index++];
        return index;
    }
}
