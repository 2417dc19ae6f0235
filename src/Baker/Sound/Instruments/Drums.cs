/*
 * Renders single drum strokes from a table of recipes. A name is turned into its index, which then
 * serves as the note number: Play, inherited from Instrument, passes it to Render for the sound
 * and to TrimDb for the level. Play brings every stroke to a common loudness before applying the
 * drum's own level, so the weights inside a recipe set its colour and not its volume.
 */
using Baker.Sound.Core;
using static Baker.Sound.Instruments.Strokes;

namespace Baker.Sound.Instruments;

/// <summary>Hand percussion and a small kit. The note number of a drum is its place in the list.</summary>
public sealed class Drums : Instrument
{
    /// <summary>
    /// Far below the default of 160 Hz, because the kick sinks to 64 Hz and the taiko to 72 Hz.
    /// </summary>
    public override double LowCut => 55;

    /// <summary>One drum of the kit, and where it sits in the mix.</summary>
    record Drum(string Name, double LevelDb, double Pan, Func<Random, float[]> Hit);

    /// <summary>
    /// New drums belong at the end: inserting one shifts the number of each drum after it, and with
    /// it the seed of its noise. The number after each sound in Mix is its weight. LevelDb is added
    /// to the common level of -23 dB, so at full velocity the kick is set to -21 and the triangle
    /// to -37. After delays a sound, as in the clap, whose three bursts begin at 0, 0.011 and 0.022
    /// s.
    /// </summary>
    static readonly Drum[] Kit =
    [
        new("kick", 2, 0, r => Mix((Tone(150, 64, 0.022, 0.075), 1), (Air(1800, 900, 0.8, 0.001, 0.006, r), 0.35))),
        new("softkick", 0, 0, r => Mix((Tone(115, 68, 0.02, 0.065), 1), (Air(700, 400, 0.8, 0.001, 0.008, r), 0.25))),
        new("snare", -1, 0.06, r => Mix((Tone(290, 195, 0.01, 0.035), 0.7), (Air(2300, 3400, 0.6, 0.001, 0.05, r), 0.9))),
        new("brush", -4, 0.08, r => Mix((Tone(230, 190, 0.01, 0.02), 0.25), (Air(3000, 4600, 0.5, 0.008, 0.05, r), 0.8))),
        new("rim", -6, 0.12, r => Mix((Tone(860, 820, 0.01, 0.012), 0.8), (Tone(1720, 1690, 0.01, 0.008), 0.4), (Air(3200, 3000, 1, 0.001, 0.006, r), 0.3))),
        new("hat", -9, 0.3, r => Air(8200, 9000, 0.8, 0.001, 0.016, r)),
        new("openhat", -8, 0.3, r => Air(7600, 8800, 0.7, 0.001, 0.09, r)),
        new("shaker", -8, -0.35, r => Air(5600, 7200, 0.8, 0.022, 0.018, r)),
        new("tambourine", -7, 0.4, r => Mix((Metal(5900, 0.03, 1, 1.13, 1.31, 1.52), 0.16), (Air(7200, 8200, 0.8, 0.002, 0.03, r), 0.6),
            (After(0.018, Air(7800, 8400, 0.8, 0.002, 0.025, r)), 0.4))),
        new("clap", -5, -0.1, r => Mix((Air(1500, 1400, 1.3, 0.001, 0.006, r), 0.7), (After(0.011, Air(1600, 1500, 1.3, 0.001, 0.006, r)), 0.7),
            (After(0.022, Air(1500, 1300, 1.1, 0.001, 0.04, r)), 1))),
        new("snap", -7, -0.15, r => Mix((Air(1900, 1700, 3, 0.001, 0.012, r), 1), (Air(3300, 3000, 1.5, 0.001, 0.02, r), 0.3))),
        new("block", -8, -0.3, _ => Mix((Tone(1010, 990, 0.01, 0.018), 1), (Tone(1580, 1560, 0.01, 0.009), 0.35))),
        new("lowblock", -7, 0.3, _ => Mix((Tone(690, 670, 0.01, 0.022), 1), (Tone(1130, 1110, 0.01, 0.01), 0.35))),
        new("triangle", -14, 0.45, _ => Metal(4100, 0.22, 1, 1.52, 2.31)),
        new("sleigh", -9, 0.35, r => Mix((Metal(5200 + 900 * r.NextDouble(), 0.03, 1, 1.12, 1.27, 1.41, 1.66), 0.12),
            (After(0.02, Metal(5600 + 900 * r.NextDouble(), 0.03, 1, 1.17, 1.33, 1.52)), 0.1), (Air(7000, 8000, 0.8, 0.006, 0.035, r), 0.6))),
        new("crash", -5, -0.25, r => Mix((Air(5200, 6800, 0.5, 0.003, 0.32, r), 1), (Metal(2900, 0.2, 1, 1.41, 1.83, 2.27, 2.71), 0.06))),
        new("ride", -10, 0.35, r => Mix((Metal(3300, 0.12, 1, 1.47, 2.09, 2.56), 0.15), (Air(7400, 8200, 0.7, 0.001, 0.08, r), 0.5))),
        new("taiko", 2, -0.05, r => Mix((Tone(130, 72, 0.03, 0.11), 1), (Tone(210, 150, 0.02, 0.05), 0.4), (Air(900, 500, 0.7, 0.001, 0.014, r), 0.35))),
        new("tom", 0, 0.2, r => Mix((Tone(210, 120, 0.03, 0.09), 1), (Air(1200, 800, 0.7, 0.001, 0.008, r), 0.2))),
        new("dum", 1, -0.08, r => Mix((Tone(140, 84, 0.015, 0.09), 1), (Air(600, 400, 0.8, 0.001, 0.01, r), 0.25))),
        new("tek", -5, 0.14, r => Mix((Tone(640, 520, 0.008, 0.02), 0.6), (Air(2200, 2500, 1.2, 0.001, 0.016, r), 0.8))),
        new("ka", -9, 0.22, r => Mix((Tone(760, 640, 0.008, 0.012), 0.5), (Air(2500, 2800, 1.2, 0.001, 0.01, r), 0.8))),
        new("conga", -3, -0.2, r => Mix((Tone(260, 205, 0.012, 0.06), 1), (Air(1100, 900, 1, 0.001, 0.008, r), 0.3))),
        new("bongo", -5, 0.25, r => Mix((Tone(430, 370, 0.01, 0.035), 1), (Air(1600, 1400, 1, 0.001, 0.007, r), 0.3))),
        new("tick", -11, -0.2, r => Mix((Tone(2300, 2250, 0.01, 0.006), 0.7), (Air(3600, 3400, 2, 0.001, 0.005, r), 0.5))),
        new("tock", -9, 0.2, r => Mix((Tone(1250, 1220, 0.01, 0.01), 0.8), (Air(2100, 2000, 2, 0.001, 0.006, r), 0.4))),
        new("gear", -11, 0.38, r => Mix((Metal(1900, 0.02, 1, 1.37, 2.13), 0.4), (After(0.03, Air(3000, 2600, 2, 0.001, 0.006, r)), 0.5),
            (After(0.055, Air(3100, 2700, 2, 0.001, 0.006, r)), 0.4))),
        new("anvil", -12, -0.35, _ => Metal(1450, 0.11, 1, 1.58, 2.24, 3.35)),
        new("bubble", -9, -0.3, _ => Tone(420, 980, 0.05, 0.03)),
        new("drop", -9, 0.35, _ => Tone(1250, 760, 0.02, 0.028)),
        new("swell", -7, 0, r => Air(2600, 7000, 0.6, 0.85, 0.06, r)),
    ];

    /// <summary>
    /// The name must match exactly, including case. An unknown one throws here, as the index -1
    /// would otherwise fail later without naming the drum.
    /// </summary>
    public static int NumberOf(string name)
    {
        int number = Array.FindIndex(Kit, d => d.Name == name);
        return number >= 0 ? number : throw new ArgumentException($"No drum called '{name}'.");
    }

    /// <summary>
    /// The duration of 1 is only a placeholder for Play, since Render ignores it and a drum rings
    /// as long as its recipe says. Velocity changes just the gain: 0.8 gives 0.8^1.4 = 0.73, about
    /// -2.7 dB. The noise is seeded from the drum's number and the variant, so the same arguments
    /// give the same stroke; the snare, number 2, uses 1954 + 31 * variant.
    /// </summary>
    public static Waveform Hit(string name, double velocity = 0.8, int variant = 0) => new Drums().Play(NumberOf(name), 1, velocity, variant);

    /// <summary>
    /// Play does not apply this side, so a stroke from Hit has to be placed by whoever layers it.
    /// </summary>
    public override double PanOf(double midi) => Kit[(int)midi].Pan;
    protected override double TrimDb(double midi) => Kit[(int)midi].LevelDb;

    /// <summary>
    /// The start fade is tiny to keep the attack crisp, while the longer one at the end closes a
    /// cut-off tail.
    /// </summary>
    protected override Waveform Render(double midi, double seconds, double velocity, int slur, Random random)
        => Waveform.Mono(Kit[(int)midi].Hit(random)).FadeEdges(0.0004, 0.01);
}
