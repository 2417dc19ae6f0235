/*
 * Gives the coin machine its voice by layering drums, tones, noise, chimes and babbled syllables.
 * Taps are generated: Clicks splits a string of notes into takes, and Click layers one take from
 * its pitch, note and number. The other sounds are written out in All, with Swell supplying the
 * plain sine that the battery hum needs. Recipes run only when they are given a Random.
 */
using Baker.Sound.Core;
using Baker.Sound.Instruments;
using Baker.Sound.Score;
using static Baker.Sound.Effects.Beats;
using static Baker.Sound.Effects.Tuned;
using static Baker.Sound.Instruments.Strokes;

namespace Baker.Sound.Effects;

/// <summary>The coin machine is a character: wooden belly, brass gears, a spring and a kettle.</summary>
public static class Machine
{
    /// <summary>
    /// Pitch factors, one per take, which Clicks multiplies into the pitch of its key. They are
    /// indexed by the position of the note in the coins string, so a string with a fifth note would
    /// fail with an index error once that take's recipe runs.
    /// </summary>
    static readonly double[] Strength = [1, 1.05, 0.97, 1.02];

    /// <summary>Nothing is heard more often than a tap on the machine, so there are four takes. Their coins hum an accompaniment.</summary>
    static IEnumerable<Effect> Clicks(string key, double pitch, string coins) =>
        coins.Split(' ').Select((coin, take) =>
            new Effect(take == 0 ? key : $"{key}_{(char)('a' + take)}", Level.Button, 0.04, r => Click(pitch * Strength[take], coin, take, r)));

    /// <summary>
    /// The pitch factor bends only the two tones; the coin keeps its written note, so the melody
    /// stays in tune. For machine_click_2 and take 1 the factor is 1.09 * 1.05 = 1.1445, and the
    /// first tone falls from about 275 to 172 Hz. That take's key ends in _b, since take 0 has the
    /// bare key. The take number also seeds the gear's noise.
    /// </summary>
    static IEnumerable<Layer> Click(double pitch, string coin, int take, Random random) =>
    [
        new(Tone(240 * pitch, 150 * pitch, 0.02, 0.035)),
        new(Drums.Hit("gear", variant: take), 0.01, -5, 0.2),
        new(Tone(330 * pitch, 520 * pitch, 0.06, 0.04), 0.05, -5),
        new(Air(2200, 1500, 1.4, 0.001, 0.007, random), 0, -8),
        Note(StruckBar.MusicBox, coin, 0.09, -7, -0.2, 0.15),
    ];

    /// <summary>
    /// A bare sine under a hump that starts and ends in silence, so that repeats can follow each
    /// other without a click.
    /// </summary>
    static float[] Swell(string note, double seconds)
    {
        // Phase step per sample, in radians.
        double turn = Math.Tau * Pitch.ToHz(NoteName.Parse(note)) / Waveform.Rate;
        int length = Waveform.Samples(seconds);
        // The squared half sine is 0 at the first sample, 0.5 a quarter of the way in and 1 in the
        // middle, and it leaves zero with no slope.
        return [.. Enumerable.Range(0, length).Select(i => (float)(Math.Sin(turn * i) * Math.Pow(Math.Sin(Math.PI * i / length), 2)))];
    }

    /// <summary>
    /// In machine_overheat nine knocks, 0.07 s apart and 0.4 dB louder each time, lead up to the
    /// burst at 0.68 s, where two layers must start together. Babble takes one note per syllable,
    /// so the lists of notes match the words.
    /// </summary>
    public static IEnumerable<Effect> All =>
    [
        .. Clicks("machine_click_1", 1, "F6 C6 A6 C6"),
        .. Clicks("machine_click_2", 1.09, "A6 D6 F6 D6"),
        .. Clicks("machine_click_3", 0.94, "C6 A6 F6 A6"),
        new("machine_overheat", Level.Event, 0.12, r =>
        [
            new(Air(1800, 5200, 0.9, 0.45, 0.2, r), 0, -6),
            new(Tone(520, 1500, 0.22, 0.3), 0.05, -3),
            new(Tone(530, 1520, 0.24, 0.3), 0.07, -6, 0.4),
            .. Enumerable.Range(0, 9)
                .Select(i => new Layer(Drums.Hit(i % 2 == 0 ? "lowblock" : "tock"), 0.02 + i * 0.07, -9 + i * 0.4, i % 2 == 0 ? -0.4 : 0.4)),
            new(Tone(170, 80, 0.03, 0.07), 0.68, 0),
            new(Air(3800, 1600, 0.7, 0.004, 0.16, r), 0.68, -4),
        ]),
        new("machine_sneeze", Level.Button, 0.15, r =>
        [
            new(Air(3400, 900, 0.8, 0.004, 0.09, r), 0, -2), new(Babble.Say("iu", [65], 0.26), 0.04), new(Tone(190, 80, 0.03, 0.07), 0, -2),
            .. Patter(r, "gear tock", 5, 0.5, -9), .. Sparkle(r, 0.15, 0.45, 7, -11),
        ]),
        // One breath of the battery's light. It comes again and again, so it is low, round and on the home key's root.
        new("battery_hum", Level.Tick, 0, _ => [new(Swell("F3", 0.78)), new(Swell("C4", 0.78), 0, -7)]),
        new("machine_cooled", Level.Button, 0.15, r => [new(Air(4200, 1500, 0.8, 0.03, 0.16, r), 0, -4), .. Run(StruckBar.Kalimba, "A5 F5", 0.12, 0.1, -1)]),
        new("machine_hello", Level.Coin, 0.08, _ => [new(Babble.Say("ua ai", [57, 65], 0.13)), new(Drums.Hit("gear"), 0.02, -12, 0.2)]),
        new("machine_happy", Level.Coin, 0.08, _ => [new(Babble.Say("ua ua oi", [60, 65, 69], 0.095)), Note(StruckBar.MusicBox, "F6", 0.26, -8)]),
        new("machine_tired", Level.Coin, 0.1, r => [new(Babble.Say("ao ou", [57, 50], 0.24)), new(Air(2600, 900, 0.9, 0.05, 0.12, r), 0.3, -8)]),
        new("battery_in", Level.Event, 0.08, r =>
        [
            new(Tone(210, 120, 0.02, 0.04)),
            new(Metal(880, 0.03), 0.01, -9),
            new(Air(2400, 1500, 1.2, 0.001, 0.01, r), 0, -7),
            .. Run(SustainedVoice.SoftSquare, "F4 C5 F5", 0.12, 0.065, -4, 0.08),
            Note(StruckBar.Celesta, "A5", 0.32, -3),
        ]),
    ];
}
