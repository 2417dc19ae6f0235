/*
 * Describes the longer celebration sounds as recipes, mostly a noise or a hit first and then notes
 * that climb or ring out. Run spreads notes in time and from left to right, Chord lets them start
 * together, and Sparkle scatters random glass notes over a span. Applause serves both the effect
 * of that name and the end of badge_up, where it lies 13 dB lower. It is a lazy query that draws
 * from the Random while it is read, so a second reading would give other claps; Effect.Render
 * reads the layers once into a list.
 */
using Baker.Sound.Instruments;
using static Baker.Sound.Effects.Beats;
using static Baker.Sound.Effects.Tuned;
using static Baker.Sound.Instruments.Strokes;

namespace Baker.Sound.Effects;

/// <summary>The great moments of the band and its gear. Where one is long, it ends with the motion that it goes with.</summary>
public static class Ceremonies
{
    /// <summary>
    /// Some melodies start in a Run and end in single notes whose times continue its step by hand.
    /// In gear_found C4 and F4 come at 0.13 and 0.24, so A4 stands at 0.35; in harmony the fourth
    /// voice and the celesta meet at 0.27. A changed step must be carried over to them. The last 0
    /// in badge_up's Run is the width, which keeps the trumpet in the middle like the notes after
    /// it. For applause over 1.3 seconds the five pairs of hands clap 8, 7, 7, 6 and 5 times, as
    /// each is slower than the one before.
    /// </summary>
    public static IEnumerable<Effect> All =>
    [
        // The helpers bow, and their sparks fly up to the hero.
        new("star_gather", Level.Button, 0.2, r =>
        [
            .. Run(PluckedString.Pizzicato, "C5 F4", 0, 0.18), new(Air(500, 3000, 1.4, 0.58, 0.03, r), 0.42, -5),
            .. Run(PluckedString.Harp, "F4 G4 A4 C5 D5 F5 G5 A5", 0.46, 0.07, -3, 0.12),
        ]),
        new("star_burst", Level.Event, 0.25, r =>
        [
            new(Tone(190, 85, 0.03, 0.08), 0, -1), new(Air(3000, 700, 0.7, 0.004, 0.12, r), 0, -5),
            .. Chord(SustainedVoice.Choir, "F4 C5 A5", 0, -4, 0.55), .. Sparkle(r, 0.03, 0.4, 7, -9),
        ]),
        new("star_fall", Level.Button, 0.2, _ => [Note(StruckBar.GlassBell, "A6", 0, -3), .. Run(StruckBar.Celesta, "F6 D6 C6 A5 G5", 0.3, 0.085, -2)]),
        new("star_up", Level.Highlight, 0.3, r =>
        [
            Note(StruckBar.GlassBell, "F6", 0, 1), Note(StruckBar.TubularBell, "F4", 0, -4, -0.2), Note(StruckBar.GlassBell, "C6", 0.07, -4, 0.3),
            new(Tone(150, 80, 0.03, 0.08), 0, -3), .. Chord(SustainedVoice.Horn, "F3 C4 A4", 0, -6, 0.5), .. Sparkle(r, 0.11, 0.6, 9, -12),
        ]),
        new("log_sit", Level.Button, 0.05, r => [new(Tone(320, 170, 0.02, 0.04)), new(Drums.Hit("lowblock"), 0, -1), .. Patter(r, "snap", 3, 0.2, -11)]),
        // The campfire flares up, and somebody strums.
        new("campfire", Level.Event, 0.18, r =>
        [
            new(Air(300, 1500, 0.8, 0.08, 0.14, r), 0, -3), .. Patter(r, "snap rim", 6, 0.8, -14),
            .. Run(PluckedString.Guitar, "F3 C4 F4 A4 C5 F5", 0, 0.022, -2, 0.8), Note(SustainedVoice.Ocarina, "A5", 0.16, -5, 0, 0.35),
        ]),
        new("harmony", Level.Event, 0.25, _ =>
            [.. Run(SustainedVoice.Choir, "F4 A4 C5 F5", 0, 0.09, -1, 0.5), Note(StruckBar.Celesta, "F6", 0.27, -4)]),
        // The hot piece goes into the bucket, and comes out shining.
        new("forge_done", Level.Event, 0.2, r =>
        [
            new(Air(5200, 1500, 0.7, 0.01, 0.13, r), 0, -7), .. Patter(r, "bubble", 4, 0.3, -8), .. Chord(SustainedVoice.Horn, "F3 C4 A4", 0.1, -3, 0.4),
            .. Run(StruckBar.Glockenspiel, "F5 C6 F6", 0.1, 0.08, -4),
        ]),
        new("lantern_lit", Level.Event, 0.22, r =>
        [
            new(Air(1500, 3000, 1.2, 0.03, 0.015, r), 0, -6), new(Air(250, 900, 0.8, 0.07, 0.1, r), 0.04, -3),
            .. Run(StruckBar.Kalimba, "F4 C5 G5 A5", 0.08, 0.075),
        ]),
        new("gear_found", Level.Event, 0.22, r =>
        [
            new(Air(900, 3200, 1.8, 0.12, 0.03, r), 0, -6), new(Metal(1396.9, 0.12, 1, 1.5, 2.76), 0.13, -5),
            .. Run(SustainedVoice.Trumpet, "C4 F4", 0.13, 0.11, -3, 0.09), Note(SustainedVoice.Trumpet, "A4", 0.35, -2, 0, 0.35),
            Note(StruckBar.Glockenspiel, "A5", 0.35, -4),
        ]),
        new("badge_up", Level.Highlight, 0.25, r =>
        [
            new(Drums.Hit("snare"), 0, -4), new(Drums.Hit("kick"), 0, -3), .. Run(SustainedVoice.Trumpet, "F4 G4 A4", 0, 0.1, -2, 0.08, 0),
            Note(SustainedVoice.Trumpet, "D5", 0.3, -1, 0, 0.24), Note(SustainedVoice.Trumpet, "C5", 0.58, -1, 0, 0.5),
            .. Chord(SustainedVoice.Horn, "F3 C4 A4", 0.58, -6, 0.5), new(Drums.Hit("crash"), 0.58, -10), .. Applause(r, 0.5, 1, -13),
        ]),
        new("applause", Level.Button, 0.2, r => Applause(r, 0, 1.3, 0)),
    ];

    /// <summary>A small audience: five pairs of hands, each at its own pace.</summary>
    static IEnumerable<Layer> Applause(Random random, double at, double seconds, double db) =>
        from hands in Enumerable.Range(0, 5)
        let pace = 0.15 + 0.017 * hands
        from clap in Enumerable.Range(0, (int)(seconds / pace))
        select new Layer(Air(900 + 170 * hands, 800 + 120 * hands, 1.4, 0.001, 0.012, random),
            at + pace * (clap + random.NextDouble() * 0.4) + 0.02 * hands, db - 9 * clap * pace / seconds, 0.35 * (hands - 2));
}
