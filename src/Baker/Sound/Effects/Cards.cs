using Baker.Sound.Instruments;
using static Baker.Sound.Effects.Tuned;
using static Baker.Sound.Instruments.Strokes;

namespace Baker.Sound.Effects;

/// <summary>The same paper flick each time; the better the card, the longer the answer.</summary>
public static class Cards
{
    static IEnumerable<Layer> Flick(Random random) =>
    [
        new(Air(1500, 3800, 1, 0.035, 0.015, random), 0, -2),
        new(Air(2600, 1700, 1.2, 0.001, 0.007, random), 0.06, -2),
        new(Tone(260, 170, 0.012, 0.02), 0.06, -3),
    ];

    public static IEnumerable<Effect> All =>
    [
        new("card_n", Level.Button, 0.05, r => [.. Flick(r), Note(StruckBar.Marimba, "F5", 0.07, -3)]),
        new("card_r", Level.Coin, 0.12, r => [.. Flick(r), .. Run(StruckBar.Kalimba, "F5 C6", 0.07, 0.07)]),
        new("card_sr", Level.Event, 0.25, r => [.. Flick(r), .. Run(StruckBar.Celesta, "F5 A5 C6 F6", 0.07, 0.065),
            .. Run(PluckedString.Harp, "F4 C5 A5", 0.07, 0.05, -5), .. Sparkle(r, 0.35, 0.5, 7, -11)]),
        new("card_ssr", Level.Highlight, 0.35, r =>
        [
            new(Air(500, 5200, 0.9, 0.5, 0.05, r), 0, -5), .. Run(PluckedString.Harp, "F4 G4 A4 C5 D5 F5 G5 A5 C6 D6", 0.05, 0.047, -6),
            new(Drums.Hit("taiko"), 0.54, 1), new(Drums.Hit("crash"), 0.54, -7),
            Note(SustainedVoice.Trumpet, "F4", 0.54, -4, -0.35, 0.7), Note(SustainedVoice.Trumpet, "A4", 0.54, -4, 0.35, 0.7),
            Note(SustainedVoice.Trumpet, "C5", 0.54, -3, 0, 0.7),
            Note(SustainedVoice.Horn, "F3", 0.54, -4, 0, 0.8), Note(SustainedVoice.Choir, "C5", 0.54, -7, 0, 0.9),
            .. Run(StruckBar.Glockenspiel, "F5 G5 A5 D6 C6", 0.6, 0.1, -3), .. Sparkle(r, 1.1, 1, 14, -11),
        ]),
        new("wheel_tick", Level.Tick, 0, r => [new(Tone(1180, 1120, 0.006, 0.008)), new(Air(2900, 2500, 1.6, 0.001, 0.004, r), 0, -5)]),
        new("wheel_stop", Level.Event, 0.2, _ => [new(Drums.Hit("lowblock"), 0, -2), .. Run(StruckBar.MusicBox, "C6 A5 F6", 0.08, 0.09),
            Note(SustainedVoice.Accordion, "F4", 0.26, -7, 0, 0.3)]),
    ];
}
