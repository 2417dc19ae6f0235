/*
 * Lists the sounds of progress, from the tick of a filling bar to a cracking egg, as recipes
 * rather than finished audio. Reading All builds the Effect objects anew, but a recipe makes its
 * layers only when it is run with a Random. The layers of one recipe draw from that same Random in
 * turn, so a noisy layer put in front changes the noise of those behind it.
 */
using Baker.Sound.Instruments;
using static Baker.Sound.Effects.Tuned;
using static Baker.Sound.Instruments.Strokes;

namespace Baker.Sound.Effects;

/// <summary>Getting better and richer: levels, the anvil, boxes and eggs.</summary>
public static class Growth
{
    /// <summary>
    /// In box_open, i * 0.035 - i * i * 0.001 makes the six creaks hurry: they start at 0, 0.034,
    /// 0.066, 0.096, 0.124 and 0.15 s, ahead of the thud at 0.22 s. The anvil counts blow from 0,
    /// so its keys run from anvil_1 to anvil_3 while the second argument of Metal grows from 0.06
    /// to 0.11 and 0.16. The cast to double[] gives the bare list a type that Select can work on.
    /// </summary>
    public static IEnumerable<Effect> All =>
    [
        // Plain and dry, so that the game can play it faster and higher while a bar fills.
        new("level_tick", Level.Tick, 0, _ => [Note(StruckBar.Marimba, "F5", 0, 0), Note(StruckBar.Celesta, "F6", 0, -8, 0, 0.1)]),
        new("level_up", Level.Event, 0.2, r =>
        [
            .. Run(StruckBar.MusicBox, "F5 G5 A5 D6 C6", 0, 0.06, -2),
            Note(SustainedVoice.Accordion, "F4", 0.31, -5, -0.3, 0.4), Note(SustainedVoice.Accordion, "A4", 0.31, -6, 0, 0.4),
            Note(SustainedVoice.Accordion, "C5", 0.31, -6, 0.3, 0.4),
            Note(StruckBar.Glockenspiel, "F6", 0.31, 0), Note(StruckBar.Glockenspiel, "A6", 0.38, -4, 0.2),
            new(Drums.Hit("kick"), 0.31, -6), .. Sparkle(r, 0.4, 0.4, 6, -13),
        ]),
        // Three blows on the anvil climb the chord, and the last one rings longest.
        .. ((double[])[1046.5, 1396.9, 1760]).Select((hz, blow) => new Effect($"anvil_{blow + 1}", Level.Button, 0.12, r =>
        [
            new(Tone(260, 120, 0.015, 0.03), 0, -3), new(Air(3400, 2200, 1.2, 0.001, 0.012, r), 0, -8), new(Metal(hz, 0.06 + 0.05 * blow)),
        ])),
        new("box_open", Level.Event, 0.2, r =>
        [
            .. Enumerable.Range(0, 6).Select(i => new Layer(Tone(300 + i * 28, 330 + i * 30, 0.01, 0.012), i * 0.035 - i * i * 0.001, -9, -0.1)),
            new(Tone(230, 130, 0.02, 0.045), 0.22, 0), new(Metal(1250, 0.03), 0.22, -9),
            new(Air(700, 3600, 0.9, 0.16, 0.1, r), 0.24, -7),
            .. Run(PluckedString.Harp, "F4 C5 F5 A5 C6", 0.3, 0.04, -1), .. Sparkle(r, 0.45, 0.5, 8, -9),
        ]),
        new("egg_shake", Level.Button, 0.03, _ => [.. Enumerable.Range(0, 4)
            .Select(i => new Layer(Drums.Hit(i % 2 == 0 ? "block" : "lowblock", 0.8, i), i * 0.065, i == 0 ? -2 : 0, i % 2 == 0 ? -0.3 : 0.3))]),
        new("egg_crack", Level.Event, 0.15, r =>
        [
            new(Air(2600, 1800, 1.4, 0.001, 0.012, r)), new(Air(3100, 2100, 1.4, 0.001, 0.01, r), 0.045, -2, 0.2),
            new(Air(1900, 1500, 1.2, 0.001, 0.02, r), 0.1, 1, -0.2),
            new(Tone(420, 760, 0.03, 0.03), 0.13, -2), .. Run(StruckBar.Celesta, "C6 F6 A6", 0.15, 0.05, -1), .. Sparkle(r, 0.25, 0.3, 5, -10),
        ]),
    ];
}
