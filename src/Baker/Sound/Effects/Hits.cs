/*
 * Builds the impact sounds, writing one recipe per element and getting two effects out of it. Pair
 * hands the recipe a pitch factor and the Random of the run, and the recipe multiplies only those
 * frequencies that should differ between the takes.
 */
using Baker.Sound.Instruments;
using static Baker.Sound.Effects.Tuned;
using static Baker.Sound.Instruments.Strokes;

namespace Baker.Sound.Effects;

/// <summary>Soft toy impacts by element; two of each, since they sound all the time.</summary>
public static class Hits
{
    /// <summary>
    /// The factor 1.12 is close to two semitones, enough to keep repeated hits from sounding the
    /// same. The suffixes _1 and _2 become part of the effect's key.
    /// </summary>
    static IEnumerable<Effect> Pair(string key, Func<double, Random, IEnumerable<Layer>> layers) =>
    [
        new(key + "_1", Level.Hit, 0.05, r => layers(1, r)),
        new(key + "_2", Level.Hit, 0.05, r => layers(1.12, r)),
    ];

    /// <summary>
    /// hit_light picks its notes with p == 1, which is exact because Pair passes the literal 1;
    /// with another first factor both takes would play D6 and A6. The five crackles of hit_fire
    /// draw their pitch, a start between 0.03 and 0.15 s and a side from r, so their order in the
    /// list matters.
    /// </summary>
    public static IEnumerable<Effect> All =>
    [
        .. Pair("hit_fire", (p, r) =>
        [
            new(Tone(260 * p, 120, 0.03, 0.045), 0, -3), new(Air(1500 * p, 480, 0.7, 0.004, 0.07, r), 0, 1),
            .. Enumerable.Range(0, 5)
                .Select(i => new Layer(Air(2500 + r.Next(1500), 2200, 2, 0.001, 0.004, r), 0.03 + r.NextDouble() * 0.12, -11, r.NextDouble() - 0.5)),
        ]),
        .. Pair("hit_water", (p, r) =>
        [
            new(Tone(360 * p, 820 * p, 0.035, 0.028)), new(Tone(520 * p, 1100 * p, 0.03, 0.02), 0.05, -4, 0.3),
            new(Tone(300 * p, 640 * p, 0.03, 0.022), 0.085, -5, -0.3),
            new(Air(1400, 3000 * p, 0.8, 0.006, 0.045, r), 0, -6),
        ]),
        .. Pair("hit_wind", (p, r) => [new(Air(700 * p, 2500 * p, 2.2, 0.05, 0.04, r)), new(Air(1300 * p, 3400, 1.2, 0.03, 0.05, r), 0.02, -6, 0.3),
            new(Tone(300 * p, 190, 0.02, 0.025), 0.045, -5)]),
        .. Pair("hit_light", (p, r) => [Note(StruckBar.GlassBell, p == 1 ? "C6" : "D6"), Note(StruckBar.GlassBell, p == 1 ? "F6" : "A6", 0.025, -3, 0.3),
            new(Tone(420 * p, 250, 0.015, 0.025), 0, -3), new(Air(3200, 5200, 1, 0.004, 0.03, r), 0, -10)]),
        .. Pair("hit_dark", (p, r) => [new(Tone(420 * p, 165 * p, 0.06, 0.06, 0.5)), new(Tone(445 * p, 175 * p, 0.06, 0.06, 0.5), 0.004, -3, 0.4),
            new(Air(2200, 420, 1.4, 0.03, 0.05, r), 0, -1)]),
        .. Pair("hit_physics", (p, r) => [new(Tone(480 * p, 210 * p, 0.014, 0.03)), new(Tone(210 * p, 130, 0.02, 0.035), 0, -9),
            new(Air(1700 * p, 900, 0.8, 0.001, 0.018, r), 0, 0), new(Air(3600, 2800, 1, 0.001, 0.005, r), 0, -8)]),
    ];
}
