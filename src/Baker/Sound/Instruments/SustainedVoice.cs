/*
 * Renders held notes by wavetable: Render has DrawCycle build one soft and one bright cycle for
 * the pitch, has Envelope compute the loudness curve, then reads both cycles at a moving phase for
 * every player. The envelope and velocity decide the blend between the cycles, so a note brightens
 * as it swells. AddBreath then lays filtered noise over the result, following the same envelope,
 * before the edges are faded. The static properties are presets that only set fields, and a new
 * object is made on each access.
 */
using Baker.Sound.Core;

namespace Baker.Sound.Instruments;

/// <summary>
/// Winds, reeds, brass, bowed strings and choir: one cycle drawn from harmonics, in a soft and a
/// bright version that are blended by loudness, played by one or more slightly different players.
/// </summary>
public sealed class SustainedVoice : Instrument
{
    /// <summary>
    /// Only the relation between levels counts, since DrawCycle scales the finished cycle to a
    /// fixed power. The frequency argument lets a preset keep a resonance at fixed hertz while the
    /// note moves.
    /// </summary>
    public Func<int, double, double> Harmonic = (n, _) => 1.0 / n;   // number, frequency -> level
    /// <summary>
    /// The soft cycle divides harmonic n by n to this power: at 0.7, the fourth harmonic drops to
    /// about 0.38 of its bright level.
    /// </summary>
    public double BrightSlope = 0.7;      // how much duller the soft version is
    /// <summary>
    /// The sign of Swell matters: above zero the note bulges in the middle, below zero it sags
    /// there and also dies away while held, as a short stroke does.
    /// </summary>
    public double Attack = 0.04, Release = 0.09, Swell = 0.1;
    public double VibratoHz = 5.2, VibratoCents = 12, VibratoDelay = 0.25;
    public double Breath, Scoop;          // noise level, cents below pitch at the start
    public int Players = 1;
    public double DetuneCents, Spread;
    public double Tremolo;                // bow tremolo depth
    public double LowCutHz = 180;
    public override double LowCut => LowCutHz;

    /// <summary>
    /// A resonance on a logarithmic scale: 1 at centre, and 1/e at the given number of octaves to
    /// either side.
    /// </summary>
    static double Bump(double hz, double centre, double octaves) => Math.Exp(-Math.Pow(Math.Log2(hz / centre) / octaves, 2));
    /// <summary>
    /// A smooth low-pass curve: one half at the corner and about 0.09 an octave above it.
    /// </summary>
    static double Roll(double hz, double corner) => 1 / (1 + Math.Pow(hz / corner, 3.4));

    public static SustainedVoice Flute => new()
    { Harmonic = (n, f) => (n == 1 ? 1 : n == 2 ? 0.35 : 0.22 / (n - 1)) * Roll(f, 5200), Breath = 0.17, Scoop = 18, Attack = 0.045, VibratoCents = 14 };
    public static SustainedVoice Whistle => new()
    { Harmonic = (n, f) => (n == 1 ? 1 : n == 2 ? 0.22 : n == 3 ? 0.12 : 0.03) * Roll(f, 7000), Breath = 0.11, Scoop = 25, Attack = 0.025, VibratoCents = 9 };
    public static SustainedVoice Ocarina =>
        new() { Harmonic = (n, _) => n == 1 ? 1 : n == 3 ? 0.07 : n == 2 ? 0.05 : 0.01 / n, Breath = 0.13, Scoop = 30, Attack = 0.035, VibratoCents = 15 };
    public static SustainedVoice PanFlute => new()
    {
        Harmonic = (n, f) => (n == 1 ? 1 : n % 2 == 1 ? 0.28 / n : 0.08 / n) * Roll(f, 5000),
        Breath = 0.4,
        Scoop = 35,
        Attack = 0.05,
        VibratoCents = 16,
        VibratoHz = 4.8,
    };
    public static SustainedVoice Clarinet =>
        new() { Harmonic = (n, f) => (n % 2 == 1 ? 1.0 / n : 0.12 / n) * Roll(f, 4400), Breath = 0.02, Attack = 0.04, VibratoCents = 5, BrightSlope = 0.9 };
    public static SustainedVoice Bassoon =>
        new() { Harmonic = (n, f) => (0.35 + Bump(f, 480, 0.7)) / Math.Pow(n, 0.6) * Roll(f, 2800), Attack = 0.035, VibratoCents = 6, LowCutHz = 90 };
    public static SustainedVoice Reed => new()
    { Harmonic = (n, f) => (0.4 + Bump(f, 950, 0.8)) / Math.Pow(n, 0.5) * Roll(f, 3800), Attack = 0.05, Scoop = 40, VibratoCents = 18, Breath = 0.03 };
    public static SustainedVoice Accordion => new()
    {
        Harmonic = (n, f) => (n % 2 == 1 ? 1 : 0.7) / Math.Pow(n, 0.95) * Roll(f, 4400),
        Players = 2,
        DetuneCents = 11,
        Spread = 0.5,
        VibratoCents = 0,
        Attack = 0.03,
        Release = 0.06,
        Swell = 0.2,
    };
    public static SustainedVoice Horn => new()
    {
        Harmonic = (n, f) => 1 / Math.Pow(n, 0.55) * Roll(f, 2000),
        Attack = 0.06,
        BrightSlope = 1.3,
        Swell = 0.25,
        VibratoCents = 5,
        Players = 2,
        DetuneCents = 6,
        Spread = 0.3,
        LowCutHz = 100,
    };
    public static SustainedVoice Trumpet => new()
    {
        Harmonic = (n, f) => (0.5 + Bump(f, 1250, 0.9)) / Math.Pow(n, 0.45) * Roll(f, 4200),
        Attack = 0.03,
        BrightSlope = 1.1,
        Swell = 0.15,
        VibratoCents = 9,
        Scoop = 20,
    };
    public static SustainedVoice Strings => new()
    {
        Harmonic = (n, f) => (0.7 + Bump(f, 420, 0.6) + 0.5 * Bump(f, 1100, 0.6)) / Math.Pow(n, 1.05) * Roll(f, 5600),
        Players = 6,
        DetuneCents = 13,
        Spread = 0.9,
        Attack = 0.16,
        Release = 0.3,
        VibratoCents = 10,
        Swell = 0.25,
    };
    /// <summary>
    /// The negative Swell turns on the extra decay in Envelope, so even a long note behaves like a
    /// bounced stroke.
    /// </summary>
    public static SustainedVoice Spiccato => new()
    {
        Harmonic = (n, f) => (0.7 + Bump(f, 420, 0.6)) / Math.Pow(n, 1.05) * Roll(f, 5000),
        Players = 4,
        DetuneCents = 12,
        Spread = 0.7,
        Attack = 0.014,
        Release = 0.12,
        VibratoCents = 0,
        Swell = -0.5,
    };
    /// <summary>
    /// The tone colour is taken from Strings, so a change to that preset's Harmonic is heard here
    /// too.
    /// </summary>
    public static SustainedVoice TremoloStrings => new()
    { Harmonic = Strings.Harmonic, Players = 6, DetuneCents = 15, Spread = 1, Attack = 0.5, Release = 0.9, VibratoCents = 6, Swell = 0.4, Tremolo = 0.5 };
    public static SustainedVoice Violin => new()
    {
        Harmonic = (n, f) => (0.6 + Bump(f, 500, 0.5) + 0.5 * Bump(f, 1300, 0.6)) / Math.Pow(n, 0.95) * Roll(f, 5200),
        Players = 2,
        DetuneCents = 5,
        Spread = 0.25,
        Attack = 0.05,
        VibratoCents = 17,
        VibratoHz = 5.6,
        Scoop = 25,
    };
    public static SustainedVoice Choir => new()
    {
        Harmonic = (n, f) => (0.15 + Bump(f, 560, 0.55) + 0.45 * Bump(f, 980, 0.4) + 0.2 * Bump(f, 2800, 0.5)) / Math.Pow(n, 0.7) * Roll(f, 4200),
        Players = 6,
        DetuneCents = 16,
        Spread = 0.9,
        Attack = 0.18,
        Release = 0.35,
        VibratoCents = 18,
        VibratoHz = 5,
        Breath = 0.02,
    };
    public static SustainedVoice SoftSquare => new()
    {
        Harmonic = (n, f) => (n % 2 == 1 ? 1.0 / n : 0.02) * Roll(f, 3800),
        Attack = 0.012,
        Release = 0.06,
        VibratoCents = 10,
        Players = 2,
        DetuneCents = 5,
        Spread = 0.4,
    };
    public static SustainedVoice Pad => new()
    {
        Harmonic = (n, f) => 1 / Math.Pow(n, 1.3) * Roll(f, 2600),
        Players = 5,
        DetuneCents = 14,
        Spread = 1,
        Attack = 0.35,
        Release = 0.6,
        VibratoCents = 4,
        Swell = 0.2,
    };

    /// <summary>
    /// Must stay a power of two, because Render wraps table positions with the mask Cycle - 1.
    /// </summary>
    const int Cycle = 2048;

    protected override Waveform Render(double midi, double seconds, double velocity, int slur, Random random)
    {
        double hz = Pitch.ToHz(midi);
        var soft = DrawCycle(hz, BrightSlope);
        var bright = DrawCycle(hz, 0);
        // The rise may take at most 45 percent of the note, so short notes still reach full level:
        // with an Attack of 0.16, a note of 0.1 s rises in 0.045 s.
        double attack = Math.Min(slur == 0 ? Attack : Attack * 0.6, seconds * 0.45);
        // The pitch error at the start, in cents, which dies away with a time constant of 25 ms. A
        // slur of 2 starts 110 cents low and a slur of -2 starts 110 cents high; without a slur
        // the preset's Scoop applies.
        double startCents = slur == 0 ? -Scoop : -slur * 55;
        // The buffer runs three release times past the held part, where the envelope has fallen to
        // about 0.1 percent.
        int length = Waveform.Samples(seconds + Release * 3), held = Waveform.Samples(seconds);
        var level = Envelope(length, held, attack);
        // A single player shares one array between both sides, so the loop below must write it
        // only once per sample.
        float[] left = new float[length], right = Players == 1 ? left : new float[length];
        for (int player = 0; player < Players; player++)
        {
            double place = Players == 1 ? 0 : 2.0 * player / (Players - 1) - 1;
            double detune = DetuneCents * place * (player % 2 == 0 ? 1 : -1) * 0.5 + (Players > 2 ? random.NextDouble() * 3 : 0);
            double vibratoHz = VibratoHz * (0.93 + random.NextDouble() * 0.14), vibratoPhase = random.NextDouble() * 6.28;
            double phase = random.NextDouble(), bow = random.NextDouble() * 6.28, bowHz = 11.5 + random.NextDouble() * 2;
            // Cosine and sine of one angle keep the total power equal wherever a player sits: the
            // centre gets 0.707 on both sides, and -1 is left only.
            double leftGain = Math.Cos((place * Spread + 1) * Math.PI / 4), rightGain = Math.Sin((place * Spread + 1) * Math.PI / 4);
            double step = 0;
            for (int i = 0; i < length; i++)
            {
                double t = (double)i / Waveform.Rate;
                // Pitch is worked out once per 16 samples to save the costly Sin, Exp and Pow
                // calls. Sample 0 passes the test, so step is set before its first use.
                if ((i & 15) == 0)
                {
                    // Vibrato stays out until VibratoDelay, then grows to full depth over 0.3 s.
                    double wobble = VibratoCents * Math.Clamp((t - VibratoDelay) / 0.3, 0, 1) * Math.Sin(vibratoPhase + 6.283 * vibratoHz * t);
                    double scoop = startCents * Math.Exp(-t / 0.025);
                    step = hz * Math.Pow(2, (detune + wobble + scoop) / 1200) / Waveform.Rate;
                }
                phase += step;
                // One subtraction is enough as long as step stays below 1, that is, while the
                // pitch is below the sample rate.
                if (phase >= 1) phase -= 1;
                double at = phase * Cycle, part = at - (int)at;
                int a = (int)at & (Cycle - 1), b = (a + 1) & (Cycle - 1);
                // At full level a velocity of 0.5 gives 0.675 of the way to the bright cycle. The
                // clamp is needed because Swell can lift level above 1.
                double blend = Math.Clamp(level[i] * (0.35 + 0.65 * velocity), 0, 1);
                double s = soft[a] + (soft[b] - soft[a]) * part, h = bright[a] + (bright[b] - bright[a]) * part;
                double value = (s + (h - s) * blend) * level[i];
                if (Tremolo > 0) value *= 1 - Tremolo * (0.5 + 0.5 * Math.Sin(bow + 6.283 * bowHz * t));
                if (Players == 1) left[i] += (float)value;
                else { left[i] += (float)(value * leftGain); right[i] += (float)(value * rightGain); }
            }
        }
        var sound = new Waveform(left, right);
        // The puff makes the noise 3.2 times as strong at the start of a fresh note, but only 1.6
        // times on a slurred one.
        if (Breath > 0) AddBreath(sound, hz, level, slur == 0 ? 2.2 : 0.6, random);
        return sound.FadeEdges(0.001, 0.01);
    }

    double[] Envelope(int length, int held, double attack)
    {
        var level = new double[length];
        // The gain per sample that takes the level down to e^-2.2, about 11 percent, in Release
        // seconds.
        double release = Math.Exp(-1 / (Release / 2.2 * Waveform.Rate)), value = 0;
        for (int i = 0; i < length; i++)
        {
            double t = (double)i / Waveform.Rate;
            if (i < held)
            {
                double rise = t < attack ? 0.5 - 0.5 * Math.Cos(Math.PI * t / attack) : 1;
                double position = (double)i / held;
                // With a Swell of 0.25 the level starts at 0.875, peaks at 1.125 about 45 percent
                // into the note and returns to 0.875 near 91 percent. The last value is kept, so
                // the release starts from it without a jump.
                value = rise * (1 + Swell * (Math.Sin(Math.PI * Math.Min(1, position * 1.1)) - 0.5)) * (Swell < 0 ? Math.Exp(-t / 0.12) : 1);
            }
            else value *= release;
            level[i] = value;
        }
        return level;
    }

    void AddBreath(Waveform sound, double hz, double[] level, double puff, Random random)
    {
        var air = Noise.White(sound.Length, random);
        // The band sits an octave above the note but no higher than 2400 Hz: 440 Hz gives 880. Run
        // works on air in place.
        Biquad.BandPass(Math.Min(hz * 2, 2400), 1.1).Run(air);
        foreach (var channel in sound.Channels)
            for (int i = 0; i < channel.Length; i++)
            {
                double chiff = 1 + puff * Math.Exp(-i / (0.03 * Waveform.Rate));
                channel[i] += (float)(air[i] * Breath * level[i] * chiff);
            }
    }

    double[] DrawCycle(double hz, double extraSlope)
    {
        var cycle = new double[Cycle];
        // Harmonics stop near 14 kHz to avoid aliasing: 440 Hz gets 31, notes below about 155 Hz
        // get the full 90, and at least one is drawn.
        int count = (int)Math.Clamp(14000 / hz, 1, 90);
        for (int n = 1; n <= count; n++)
        {
            // The phase that grows with n squared spreads the harmonics' peaks over the cycle
            // instead of stacking them. Both versions use the same phases, so blending them
            // changes levels without cancelling.
            double amplitude = Harmonic(n, n * hz) / Math.Pow(n, extraSlope), phase = n * n * 0.37;
            // Starting from the two samples before the cycle, the recurrence below continues the
            // sine without a Sin call per sample.
            double w = 2 * Math.PI * n / Cycle, turn = 2 * Math.Cos(w), y1 = Math.Sin(phase - w), y2 = Math.Sin(phase - 2 * w);
            for (int i = 0; i < Cycle; i++)
            {
                double y = turn * y1 - y2;
                y2 = y1;
                y1 = y;
                cycle[i] += amplitude * y;
            }
        }
        // Scaling to an RMS of 1 keeps the soft and bright cycles equally strong, so blending
        // changes the colour more than the volume. Harmonic must give at least one drawn harmonic
        // a level other than zero.
        double power = Math.Sqrt(cycle.Sum(v => v * v) / Cycle);
        for (int i = 0; i < Cycle; i++) cycle[i] /= power;
        return cycle;
    }
}
