/*
 * Describes the interface sounds as recipes whose layers are built when Effect.Render asks for
 * them. Opposite actions are built as mirrored pairs, so a change to one side usually calls for
 * the same change on the other. Those with a room of 0 get no reverb, and Render then adds 0.02
 * instead of 0.9 seconds for the tail.
 */
using Baker.Sound.Instruments;
using static Baker.Sound.Effects.Tuned;
using static Baker.Sound.Instruments.Strokes;

namespace Baker.Sound.Effects;

/// <summary>The answers of the interface: keys, windows, switches and notices.</summary>
public static class Buttons
{
    /// <summary>
    /// The window opens on C5 F5 A5 and closes on the same notes backwards; the switch goes from
    /// about 690 to 1040 Hz for on and back for off, with the second tone 0.055 seconds later. The
    /// error falls a semitone, F to E, and E lies outside the usual F G A C D.
    /// </summary>
    public static IEnumerable<Effect> All =>
    [
        new("ui_press", Level.Button, 0, r => [new(Tone(560, 390, 0.012, 0.016)), new(Air(2300, 1600, 1, 0.001, 0.006, r), 0, -3)]),
        new("ui_release", Level.Button, 0,
            r => [new(Tone(600, 880, 0.014, 0.018)), Note(StruckBar.Marimba, "C6", 0.004, -5), new(Air(2800, 2200, 1, 0.001, 0.005, r), 0, -7)]),
        new("ui_window_in", Level.Button, 0.12, r => [new(Air(600, 2600, 1.1, 0.09, 0.035, r), 0, -4),
            .. Run(PluckedString.Harp, "C5 F5 A5", 0.04, 0.035, -1)]),
        new("ui_window_out", Level.Button, 0.08,
            r => [new(Air(2400, 600, 1.1, 0.04, 0.04, r), 0, -4), .. Run(PluckedString.Harp, "A5 F5 C5", 0.0, 0.032, -3, 0.12)]),
        new("ui_tab", Level.Button, 0.04, r => [Note(StruckBar.Kalimba, "C6"), new(Air(2400, 3600, 1, 0.012, 0.012, r), 0, -8)]),
        new("ui_toggle_on", Level.Button, 0,
            r => [new(Tone(690, 700, 0.01, 0.014)), new(Tone(1040, 1050, 0.01, 0.02), 0.055, 1), new(Air(3000, 2600, 1.5, 0.001, 0.004, r), 0.055, -10)]),
        new("ui_toggle_off", Level.Button, 0,
            r => [new(Tone(1040, 1030, 0.01, 0.014)), new(Tone(690, 670, 0.01, 0.02), 0.055, 0), new(Air(2000, 1600, 1.5, 0.001, 0.004, r), 0.055, -10)]),
        new("ui_error", Level.Button, 0.05, _ => [Note(SustainedVoice.Bassoon, "F3", 0, 0, 0, 0.09), Note(SustainedVoice.Bassoon, "E3", 0.13, 1, 0, 0.15),
            Note(StruckBar.Marimba, "F4", 0, -3), Note(StruckBar.Marimba, "E4", 0.13, -3)]),
        new("ui_notify", Level.Button, 0.15, _ => [.. Run(StruckBar.Celesta, "A5 D6", 0, 0.09)]),
        new("ui_reward", Level.Event, 0.2, r => [.. Run(StruckBar.MusicBox, "F5 A5 C6 F6", 0, 0.07), Note(PluckedString.Harp, "F4", 0, -4),
            Note(StruckBar.Glockenspiel, "C7", 0.28, -8, 0.3), .. Sparkle(r, 0.3, 0.4, 6, -13), new(Drums.Hit("tambourine"), 0.21, -10)]),
    ];
}
