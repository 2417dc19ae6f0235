/*
 * Describes the fight's sounds as recipes: a key, a loudness level, an amount of room and a
 * function that makes the layers. The layers are made only when Effect.Render calls that function,
 * with a Random seeded from the key, so a sound comes out of the same draws each time and a
 * changed key can change its random parts. Render brings the layers to one loudness before it
 * applies their Db, which therefore sets the balance between them and not the final volume. Poof
 * is shared: enemy_down uses it as it is, boss_down lower and later.
 */
using Baker.Sound.Instruments;
using static Baker.Sound.Effects.Beats;
using static Baker.Sound.Effects.Tuned;
using static Baker.Sound.Instruments.Strokes;

namespace Baker.Sound.Effects;

/// <summary>What happens in a fight besides blows: healing, falling, skills and waves.</summary>
public static class Battle
{
    /// <summary>A pop, a small fall and a puff of smoke: nobody is hurt in this world.</summary>
    static IEnumerable<Layer> Poof(double p, Random r) =>
        [new(Tone(380 * p, 900 * p, 0.015, 0.014)), new(Tone(820 * p, 260 * p, 0.06, 0.05), 0.03, -3), new(Air(1500 * p, 600, 0.7, 0.02, 0.08, r), 0.04, -4)];

    /// <summary>
    /// Times are seconds from the start of the effect, and parts that should strike together are
    /// matched by hand, so a moved hit must take its partners along. In boss_arrives the three
    /// taiko strokes fall at 0, 0.18 and 0.36 with -4, -1.5 and 1 dB; the bassoon shares the first
    /// two, and the horns, reed and crash the third. In boss_down the puff's layers move from 0,
    /// 0.03 and 0.04 to 0.35, 0.38 and 0.39, so the crash at 0.38 meets the second. The warning
    /// alternates D and G# at 0, 0.25, 0.52 and 0.77.
    /// </summary>
    public static IEnumerable<Effect> All =>
    [
        new("heal", Level.Event, 0.3, r => [.. Run(PluckedString.Harp, "F4 A4 C5 F5", 0, 0.06), Note(SustainedVoice.Choir, "A4", 0.05, -6, 0, 0.45),
            Note(SustainedVoice.Choir, "C5", 0.05, -7, 0.2, 0.45), .. Sparkle(r, 0.2, 0.4, 6, -11)]),
        new("shield", Level.Event, 0.2, r => [Note(StruckBar.Vibraphone, "F4"), Note(StruckBar.Vibraphone, "C5", 0.02, -2, 0.3),
            new(Tone(170, 260, 0.05, 0.08), 0, -2), new(Air(800, 3000, 1.6, 0.09, 0.05, r), 0, -7)]),
        new("crit", Level.Event, 0.12, r => [new(Tone(460, 130, 0.02, 0.06)), new(Air(2000, 700, 0.7, 0.001, 0.04, r), 0, 1), new(Drums.Hit("clap"), 0.004, -5),
            Note(StruckBar.Glockenspiel, "A6", 0.012, -7, 0.2), new(Metal(1700, 0.06), 0, -13)]),
        new("heal_drop", Level.Tick, 0.12, _ => [new(Tone(520, 880, 0.03, 0.03), 0, -3), Note(StruckBar.Kalimba, "A5", 0.03)]),
        new("enemy_trick", Level.Hit, 0.08, _ => [.. Run(SustainedVoice.Bassoon, "D3 A3", 0, 0.09, 0, 0.08), new(Drums.Hit("shaker"), 0.09, -9)]),
        new("enemy_down", Level.Hit, 0.08, r => Poof(1, r)),
        new("loot_drop", Level.Coin, 0.05, _ => [new(Tone(320, 180, 0.02, 0.035), 0, -3), .. Run(StruckBar.Marimba, "C6 F6", 0.02, 0.06)]),
        // Three heavy steps, and a fanfare that is rather too pleased with itself.
        new("boss_arrives", Level.Highlight, 0.2, _ =>
        [
            .. Roll("taiko", 3, 0.54, -4, 1), .. Run(SustainedVoice.Bassoon, "D3 F3", 0, 0.18, -2, 0.13),
            .. Chord(SustainedVoice.Horn, "D3 A3 D4", 0.36, -3, 0.5), Note(SustainedVoice.Reed, "A4", 0.36, -6, 0, 0.5), new(Drums.Hit("crash"), 0.36, -10),
        ]),
        new("boss_down", Level.Highlight, 0.25, r => [new(Tone(260, 70, 0.15, 0.25, 0.15)), .. Poof(0.7, r).Select(l => l with { At = l.At + 0.35 }),
            new(Drums.Hit("crash"), 0.38, -5), .. Run(StruckBar.MusicBox, "F5 A5 C6 F6 A6", 0.5, 0.06, -3)]),
        new("hero_down", Level.Event, 0.2, r => [Note(SustainedVoice.Clarinet, "A4", 0, 0, 0, 0.13), Note(SustainedVoice.Clarinet, "F4", 0.16, 0, 0, 0.13),
            Note(SustainedVoice.Clarinet, "D4", 0.32, 0, 0, 0.35), new(Tone(170, 90, 0.03, 0.06), 0.5, -2), new(Air(800, 400, 0.8, 0.004, 0.04, r), 0.5, -6)]),
        new("hero_back", Level.Event, 0.2, r => [.. Run(SustainedVoice.Whistle, "C5 F5 A5", 0, 0.08, 0, 0.1), .. Sparkle(r, 0.2, 0.3, 5, -10)]),
        new("skill_ready", Level.Coin, 0.2, _ => [.. Run(StruckBar.Celesta, "C6 D6 A6", 0, 0.05)]),
        new("skill_cut_in", Level.Highlight, 0.2, r =>
        [
            new(Air(500, 4200, 0.9, 0.26, 0.03, r), 0, -3),
            new(Drums.Hit("taiko"), 0.27, 0), new(Drums.Hit("snare"), 0.27, -5), new(Drums.Hit("crash"), 0.27, -6),
            .. Run(SustainedVoice.Trumpet, "D4 A4 D5", 0.27, 0.004, -4, 0.32), Note(SustainedVoice.Horn, "D3", 0.27, -4, 0, 0.35),
            .. Run(StruckBar.Glockenspiel, "A5 D6 F6 A6", 0.32, 0.045, -6),
        ]),
        new("wave_next", Level.Event, 0.15,
            _ => [new(Drums.Hit("taiko"), 0, 0), new(Drums.Hit("taiko"), 0.16, -3), .. Run(SustainedVoice.Horn, "D4 A4", 0.0, 0.16, -2, 0.2)]),
        new("warning", Level.Highlight, 0.2, _ =>
        [
            .. Enumerable.Range(0, 2).SelectMany(i => new[]
            {
                Note(SustainedVoice.Horn, "D4", i * 0.52, 0, -0.25, 0.2), Note(SustainedVoice.Trumpet, "D5", i * 0.52, -7, 0.2, 0.2),
                Note(SustainedVoice.Horn, "G#3", i * 0.52 + 0.25, 0, 0.25, 0.22), Note(SustainedVoice.Trumpet, "G#4", i * 0.52 + 0.25, -7, -0.2, 0.22),
                new Layer(Drums.Hit("taiko"), i * 0.52, -1), new Layer(Drums.Hit("tom"), i * 0.52 + 0.25, -3),
            }),
        ]),
    ];
}
