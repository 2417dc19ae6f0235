/*
 * Describes the sounds of drawing cards, capsules and a wheel as recipes that Effect.Render turns
 * into samples. Flick is the shared start: card_flick plays it alone, while the tremble and the
 * drumroll put it quieter under their rolls. The four answers, card_n to card_ssr, grow together
 * in level, from -22 to -14 LUFS, and in room, from 0.05 to 0.35.
 */
using Baker.Sound.Instruments;
using static Baker.Sound.Effects.Beats;
using static Baker.Sound.Effects.Tuned;
using static Baker.Sound.Instruments.Strokes;

namespace Baker.Sound.Effects;

/// <summary>A draw. The better the card, the longer it trembles, and the longer the answer when its face shows.</summary>
public static class Cards
{
    /// <summary>
    /// One layer starts at once and two follow together 0.06 seconds later; at and db shift all
    /// three, so their balance stays.
    /// </summary>
    static IEnumerable<Layer> Flick(Random random, double at = 0, double db = 0) =>
    [
        new(Air(1300, 3200, 1, 0.035, 0.015, random), at, db - 2),
        new(Air(2200, 1500, 1.2, 0.001, 0.007, random), at + 0.06, db - 3),
        new(Tone(260, 170, 0.012, 0.02), at + 0.06, db - 1),
    ];

    /// <summary>
    /// Roll places stroke i at seconds * i / count, so the last one comes before the full time is
    /// over. In card_drumroll the twentieth snare stroke falls at 0.92 * 19 / 20 = 0.874, and the
    /// tenth harp note at 0.42 + 9 * 0.05 = 0.87, so both arrive together; a change to either count
    /// or step pulls them apart. Roll also divides by count - 1 and needs at least two strokes.
    /// </summary>
    public static IEnumerable<Effect> All =>
    [
        new("capsule_rattle", Level.Button, 0.06, r =>
            [.. Roll("gear", 4, 0.3, -6, -6), .. Patter(r, "block tock bongo lowblock", 15, 0.8, 0), new(Tone(300, 640, 0.02, 0.03), 0.84, -1)]),
        new("card_flick", Level.Tick, 0.03, r => Flick(r)),
        new("card_tremble", Level.Button, 0.1, r =>
            [.. Flick(r, 0, -3), .. Roll("brush", 12, 0.68, -14, -2), .. Run(StruckBar.Marimba, "C5 D5 F5 G5 A5", 0.2, 0.1, -5)]),
        new("card_drumroll", Level.Event, 0.12, r =>
        [
            .. Flick(r, 0, -6), .. Roll("snare", 20, 0.92, -18, -3), new(Air(400, 3600, 0.9, 0.92, 0.02, r), 0, -7),
            .. Run(PluckedString.Harp, "F4 G4 A4 C5 D5 F5 G5 A5 C6 D6", 0.42, 0.05, -6, 0.1),
        ]),
        new("card_n", Level.Tick, 0.05, _ => [Note(StruckBar.Marimba, "F5"), new(Tone(260, 170, 0.012, 0.02), 0, -4)]),
        new("card_r", Level.Button, 0.12, _ => Run(StruckBar.Kalimba, "F5 C6", 0, 0.07)),
        new("card_sr", Level.Event, 0.25, r =>
            [.. Run(StruckBar.Celesta, "F5 A5 C6 F6", 0, 0.065), .. Run(PluckedString.Harp, "F4 C5 A5", 0, 0.05, -5), .. Sparkle(r, 0.28, 0.5, 7, -11)]),
        new("card_ssr", Level.Highlight, 0.35, r =>
        [
            new(Drums.Hit("taiko"), 0, 1), new(Drums.Hit("crash"), 0, -7), .. Chord(SustainedVoice.Trumpet, "F4 C5 A4", 0, -4, 0.7),
            Note(SustainedVoice.Horn, "F3", 0, -4, 0, 0.8), Note(SustainedVoice.Choir, "C5", 0, -7, 0, 0.9),
            .. Run(StruckBar.Glockenspiel, "F5 G5 A5 D6 C6", 0.06, 0.1, -3), .. Sparkle(r, 0.56, 1, 14, -11),
        ]),
        // Two party poppers, and the band says the motif's leap and sigh.
        new("hero_new", Level.Highlight, 0.2, r =>
        [
            new(Drums.Hit("clap"), 0, -4, -0.5), new(Drums.Hit("clap", variant: 1), 0.07, -4, 0.5), new(Tone(260, 720, 0.012, 0.03), 0, -4),
            .. Run(SustainedVoice.Whistle, "A5 D6", 0.1, 0.13, -3, 0.11), Note(SustainedVoice.Whistle, "C6", 0.42, -2, 0, 0.4),
            .. Chord(SustainedVoice.Accordion, "F4 A4 C5", 0.42, -5, 0.42), new(Drums.Hit("tambourine"), 0.42, -8),
        ]),
        new("wheel_tick", Level.Tick, 0, r => [new(Tone(1180, 1120, 0.006, 0.008)), new(Air(2900, 2500, 1.6, 0.001, 0.004, r), 0, -5)]),
        new("wheel_stop", Level.Event, 0.2, _ => [new(Drums.Hit("lowblock"), 0, -2), .. Run(StruckBar.MusicBox, "C6 A5 F6", 0.08, 0.09),
            Note(SustainedVoice.Accordion, "F4", 0.26, -7, 0, 0.3)]),
    ];
}
