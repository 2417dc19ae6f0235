using Baker.Sound.Instruments;

namespace Baker.Sound.Effects;

/// <summary>Layers of many drum strokes.</summary>
public static class Beats
{
    /// <summary>Even strokes that go from one level to another.</summary>
    public static IEnumerable<Layer> Roll(string drum, int count, double seconds, double fromDb, double toDb) =>
        Enumerable.Range(0, count).Select(i => new Layer(Drums.Hit(drum, variant: i), seconds * i / count, double.Lerp(fromDb, toDb, i / (count - 1.0))));

    /// <summary>Small strokes, scattered over a time and from left to right.</summary>
    public static IEnumerable<Layer> Patter(Random r, string drums, int count, double seconds, double db)
    {
        string[] names = drums.Split(' ');
        for (int i = 0; i < count; i++)
            yield return new(Drums.Hit(names[r.Next(names.Length)], variant: i),
                seconds * (i + r.NextDouble() * 0.6) / count, db - 4.0 * i / count, r.NextDouble() - 0.5);
    }
}
