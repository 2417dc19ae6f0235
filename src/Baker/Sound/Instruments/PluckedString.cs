/*
 * Models plucked strings, with the presets differing only in their field values. Render computes
 * one string, or two detuned ones if Chorus is set, and Finish adds the knock, the release and the
 * body's resonances. String fills a delay line from FirstPeriod and keeps feeding it back through
 * the filter from LoopFilter. All randomness comes from one Random, so the order of these calls is
 * part of the sound.
 */
using Baker.Sound.Core;

namespace Baker.Sound.Instruments;

/// <summary>Karplus-Strong string: a shaped first period runs through a delay line with a damping filter.</summary>
public sealed class PluckedString : Instrument
{
    public double Sustain = 2.2;        // seconds to -60 dB at middle C
    public double Shine = 0.5;          // seconds to -60 dB at 3 kHz
    public double PluckAt = 0.18;       // part of the string length
    public double Softness = 1.15;      // slope of the harmonics
    /// <summary>
    /// Time in seconds for a let-go string to fall to e^-3, about 5 percent.
    /// </summary>
    public double Release = 0.12;
    public double Chorus;               // cents between two strings of a course
    public double Thump = 0.05;
    public (double hz, double q, double db)[] Body = [(210, 1.2, 4), (430, 1.5, 2.5), (2900, 0.8, -3)];
    public double LowCutHz = 160;
    public override double LowCut => LowCutHz;

    /// <summary>
    /// The presets are properties that create a new object on each read, so changing a field of one
    /// does not touch the next.
    /// </summary>
    public static PluckedString Guitar => new();
    public static PluckedString Ukulele => new() { Sustain = 0.9, Shine = 0.2, PluckAt = 0.3, Body = [(380, 1.1, 5), (760, 1.4, 3), (3000, 0.8, -3)] };
    public static PluckedString Harp =>
        new() { Sustain = 3.4, Shine = 0.7, PluckAt = 0.42, Softness = 1.35, Release = 1.2, Thump = 0.02, Body = [(260, 0.8, 2), (3000, 0.7, -2)] };
    public static PluckedString Oud =>
        new() { Sustain = 1.1, Shine = 0.32, PluckAt = 0.1, Softness = 1.0, Chorus = 5, Thump = 0.12, Body = [(180, 1, 4), (520, 1.2, 4), (3100, 0.8, -4)] };
    public static PluckedString Pizzicato => new()
    {
        Sustain = 0.5,
        Shine = 0.09,
        PluckAt = 0.25,
        Softness = 1.3,
        Chorus = 9,
        Release = 0.25,
        Thump = 0.1,
        Body = [(280, 1, 5), (550, 1.3, 3), (3000, 0.8, -3)],
    };
    public static PluckedString Bass => new()
    {
        Sustain = 1.5,
        Shine = 0.2,
        PluckAt = 0.2,
        Softness = 1.1,
        Release = 0.07,
        Thump = 0.16,
        Body = [(95, 0.9, 2), (230, 1, 3), (800, 0.8, 3)],
        LowCutHz = 48,
    };

    protected override Waveform Render(double midi, double seconds, double velocity, int slur, Random random)
    {
        double hz = Pitch.ToHz(midi);
        // Higher strings ring shorter: 2.2 s at middle C becomes 1.6 s an octave up.
        double sustain = Sustain * Math.Pow(261.6 / hz, 0.45);
        // Whichever ends first, the release or the ring: a guitar's middle C held for 1 s takes
        // 1.32 s.
        int length = Waveform.Samples(Math.Min(seconds + Release * 2.5, sustain * 1.1) + 0.02);
        // Dividing by 2400 gives half the cents, so a Chorus of 9 tunes the strings 4.5 cents down
        // and up.
        var left = String(hz * Math.Pow(2, -Chorus / 2400), length, sustain, velocity, random);
        if (Chorus == 0) return Finish(Waveform.Mono(left), seconds, random);
        var right = String(hz * Math.Pow(2, Chorus / 2400), length, sustain, velocity, random);
        // The tuple reads both old values before writing, so each side gets its own string plus
        // some of the other.
        for (int i = 0; i < length; i++) (left[i], right[i]) = (left[i] * 0.8f + right[i] * 0.45f, right[i] * 0.8f + left[i] * 0.45f);
        return Finish(new Waveform(left, right), seconds, random);
    }

    float[] String(double hz, int length, double sustain, double velocity, Random random)
    {
        var (loss, dull) = LoopFilter(hz, sustain);
        double w = 2 * Math.PI * hz / Waveform.Rate;
        // The loop must last exactly one period, so the delay that the low-pass adds at this pitch
        // is taken off.
        double period = Waveform.Rate / hz - Math.Atan2(dull * Math.Sin(w), 1 - dull * Math.Cos(w)) / w;
        // Subtracting 0.3 keeps the rest between 0.3 and 1.3 samples, where the all-pass
        // coefficient stays well inside -1 to 1. A period of 100.5 gives 100 whole samples, a rest
        // of 0.5 and a coefficient of 1/3.
        int whole = (int)(period - 0.3);
        double rest = period - whole, allPass = (1 - rest) / (1 + rest);
        var line = FirstPeriod(whole, hz, velocity, random);
        var output = new float[length];
        double damped = 0, allPassIn = 0, allPassOut = 0;
        for (int i = 0, at = 0; i < length; i++)
        {
            // Read before overwriting: the sample goes out, then returns damped for the next
            // round.
            output[i] = (float)line[at];
            damped = loss * (1 - dull) * line[at] + dull * damped;
            allPassOut = allPass * (damped - allPassOut) + allPassIn;
            allPassIn = damped;
            line[at] = allPassOut;
            if (++at == whole) at = 0;
        }
        return output;
    }

    /// <summary>One-pole low-pass whose losses give the wanted ring times at the pitch itself and at 3 kHz.</summary>
    (double loss, double dull) LoopFilter(double hz, double sustain)
    {
        // Loss per trip round the loop, spreading 60 dB over hz * sustain trips; middle C at 2.2 s
        // gives 0.988.
        double loss = Math.Pow(10, -3 / (hz * sustain));
        // Capping at 0.7 of the sustain keeps the highs dying faster than the pitch, so r stays
        // below 1 and q above 0.
        double high = Math.Pow(10, -3 / (hz * Math.Min(Shine, sustain * 0.7)));
        double r = high / loss * (high / loss), c = Math.Cos(2 * Math.PI * Math.Max(3000, hz * 1.5) / Waveform.Rate);
        double p = 1 - r * c, q = 1 - r;
        // The smaller root of a quadratic whose roots multiply to 1, hence the one below 1 that
        // keeps the filter stable.
        return (loss, (p - Math.Sqrt(p * p - q * q)) / q);
    }

    double[] FirstPeriod(int length, double hz, double velocity, Random random)
    {
        var period = new double[length];
        // Stops below half the sample rate and at 13 kHz; at 440 Hz that allows at most 29
        // harmonics.
        int harmonics = (int)Math.Min(length / 2 - 1, 13000 / hz);
        // Softer strokes get a steeper slope and sound duller: with Softness 1.15 it is 0.9 at
        // full velocity and 1.2 at half.
        double slope = Softness - 0.25 + (1 - velocity) * 0.6;
        for (int n = 1; n <= Math.Max(1, harmonics); n++)
        {
            // Harmonics with a node at the plucking point nearly vanish, every fourth one for
            // PluckAt = 0.25; 0.05 keeps a trace of them.
            double amplitude = (Math.Abs(Math.Sin(Math.PI * n * PluckAt)) + 0.05) / Math.Pow(n, slope);
            double phase = random.NextDouble() * 1.2 + n * 0.4;
            for (int i = 0; i < length; i++) period[i] += amplitude * Math.Sin(2 * Math.PI * n * i / length + phase);
        }
        return period;
    }

    Waveform Finish(Waveform sound, double seconds, Random random)
    {
        int held = Waveform.Samples(seconds);
        double fade = Math.Exp(-1 / (Release / 3 * Waveform.Rate));
        var thump = Noise.Burst(0.03, 260, 0.8, random);
        foreach (var channel in sound.Channels)
        {
            for (int i = 0; i < Math.Min(thump.Length, channel.Length); i++) channel[i] += (float)(thump[i] * Thump * 3);
            // Starts afresh for each channel, so both sides fade alike from the moment the note is
            // let go.
            double gain = 1;
            for (int i = held; i < channel.Length; i++) channel[i] *= (float)(gain *= fade);
        }
        // Passes factories instead of finished filters, so that new ones can be made where they
        // are needed.
        sound.Filter(Body.Select(b => (Func<Biquad>)(() => Biquad.Bell(b.hz, b.q, b.db))).ToArray());
        return sound.FadeEdges(0.0008, 0.01);
    }
}
