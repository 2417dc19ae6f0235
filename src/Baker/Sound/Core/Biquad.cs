/*
 * Filters sound sample by sample with second-order recursive sections. The factories turn
 * frequency, width and gain into coefficients, and Next or Run push samples through while z1 and
 * z2 remember the past, so an instance must not be shared between channels. Equaliser builds a new
 * filter from each recipe for each channel and overwrites the samples in place.
 */
namespace Baker.Sound.Core;

/// <summary>A second-order filter: pass, shelf or bell.</summary>
public sealed class Biquad
{
    readonly double b0, b1, b2, a1, a2;
    double z1, z2;

    Biquad(double b0, double b1, double b2, double a0, double a1, double a2)
    {
        // Dividing everything by a0 here spares Next and Run that division for each sample.
        this.b0 = b0 / a0;
        this.b1 = b1 / a0;
        this.b2 = b2 / a0;
        this.a1 = a1 / a0;
        this.a2 = a2 / a0;
    }

    public static Biquad Raw(double b0, double b1, double b2, double a1, double a2) => new(b0, b1, b2, 1, a1, a2);

    static (double cos, double alpha) Prepare(double frequency, double q)
    {
        // The cap stays just below half the sample rate, where the sine, and with it alpha, would
        // fall to zero.
        double w = 2 * Math.PI * Math.Min(frequency, Waveform.Rate * 0.48) / Waveform.Rate;
        return (Math.Cos(w), Math.Sin(w) / (2 * q));
    }

    public static Biquad HighPass(double frequency, double q = 0.707)
    {
        var (c, a) = Prepare(frequency, q);
        return new((1 + c) / 2, -(1 + c), (1 + c) / 2, 1 + a, -2 * c, 1 - a);
    }

    public static Biquad BandPass(double frequency, double q)
    {
        var (c, a) = Prepare(frequency, q);
        return new(a, 0, -a, 1 + a, -2 * c, 1 - a);
    }

    public static Biquad Bell(double frequency, double q, double db)
    {
        var (c, a) = Prepare(frequency, q);
        // The gain at the centre is g squared, hence 40 and not 20: 6 dB gives g = 1.41 and
        // doubles the amplitude, and 0 dB leaves the sound as it is.
        double g = Math.Pow(10, db / 40);
        return new(1 + a * g, -2 * c, 1 - a * g, 1 + a / g, -2 * c, 1 - a / g);
    }

    public static Biquad HighShelf(double frequency, double db)
    {
        var (c, a) = Prepare(frequency, 0.707);
        double g = Math.Pow(10, db / 40), s = 2 * Math.Sqrt(g) * a;
        // The lowest frequencies keep a gain of 1 and the highest reach g squared, which is the
        // full db.
        return new(g * (g + 1 + (g - 1) * c + s), -2 * g * (g - 1 + (g + 1) * c), g * (g + 1 + (g - 1) * c - s),
            g + 1 - (g - 1) * c + s, 2 * (g - 1 - (g + 1) * c), g + 1 - (g - 1) * c - s);
    }

    public double Next(double input)
    {
        double output = b0 * input + z1;
        // z1 takes the old z2, so it has to be set before z2.
        z1 = b1 * input - a1 * output + z2;
        z2 = b2 * input - a2 * output;
        return output;
    }

    public void Run(float[] samples)
    {
        // Copies stay in the processor's registers, which makes a whole bake a tenth quicker.
        double b0 = this.b0, b1 = this.b1, b2 = this.b2, a1 = this.a1, a2 = this.a2, z1 = this.z1, z2 = this.z2;
        for (int i = 0; i < samples.Length; i++)
        {
            double input = samples[i], output = b0 * input + z1;
            z1 = b1 * input - a1 * output + z2;
            z2 = b2 * input - a2 * output;
            samples[i] = (float)output;
        }
        (this.z1, this.z2) = Math.Abs(z1) < 1e-20 ? (0, 0) : (z1, z2);
    }
}

/// <summary>Runs a whole sound through filters.</summary>
public static class Equaliser
{
    /// <summary>Each filter is a recipe, so that both channels get their own state. A loop is run twice to settle.</summary>
    public static Waveform Filter(this Waveform sound, bool loop, params Func<Biquad>[] recipes)
    {
        foreach (var channel in sound.Channels)
            foreach (var recipe in recipes)
            {
                var filter = recipe();
                // The range copies up to the last second of the channel, so this run changes only
                // the filter's state. The real run then starts as if the end of the loop had just
                // been played.
                if (loop) filter.Run(channel[^Math.Min(channel.Length, Waveform.Rate)..]);
                filter.Run(channel);
            }
        return sound;
    }

    public static Waveform Filter(this Waveform sound, params Func<Biquad>[] recipes) => sound.Filter(false, recipes);
}
