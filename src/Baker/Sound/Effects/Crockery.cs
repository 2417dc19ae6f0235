/*
 * Describes a cork and a poured cup as recipes that Effect.Render turns into sound.
 */
using Baker.Sound.Instruments;
using static Baker.Sound.Effects.Tuned;
using static Baker.Sound.Instruments.Strokes;

namespace Baker.Sound.Effects;

/// <summary>Bottles and cups.</summary>
public static class Crockery
{
    /// <summary>
    /// The eleven drops start from 0.1 to 0.72 seconds; i % 3 * 70 makes the rise uneven, with
    /// starts at 380, 484, 588 and then 482.
    /// </summary>
    public static IEnumerable<Effect> All =>
    [
        new("cork_pop", Level.Button, 0.1, r =>
            [new(Tone(260, 720, 0.012, 0.03)), new(Air(1800, 900, 1.2, 0.001, 0.012, r), 0, -3), Note(StruckBar.Celesta, "F6", 0.09, -8)]),
        // A cup sounds higher the fuller it gets.
        new("tea_pour", Level.Button, 0.1, r =>
        [
            new(Air(700, 1500, 2.5, 0.3, 0.12, r), 0, -9),
            .. Enumerable.Range(0, 11).Select(i => new Layer(Tone(380 + 34 * i + i % 3 * 70, 620 + 52 * i, 0.02, 0.02), 0.1 + 0.062 * i, -3)),
            Note(StruckBar.Glockenspiel, "C7", 0.84, -8),
        ]),
    ];
}
