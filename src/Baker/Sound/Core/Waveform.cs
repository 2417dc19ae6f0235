/*
 * Holds the sample buffers that the sound code mixes, measures and filters. Scale, Add and
 * FadeEdges change the arrays in place and return the same object for chaining, while TrimEnd
 * returns a new one with copied arrays. Code that treats one side at a time goes through Channels,
 * so that a mono sound's shared array is not processed twice.
 */
namespace Baker.Sound.Core;

/// <summary>Stereo samples. A mono sound shares one array for both sides.</summary>
public sealed class Waveform
{
    public const int Rate = 44100;

    public float[] Left { get; private set; }
    public float[] Right { get; private set; }
    public int Length => Left.Length;
    public double Seconds => (double)Length / Rate;

    public Waveform(int length) : this(new float[length], new float[length]) { }
    public Waveform(float[] left, float[] right) => (Left, Right) = (left, right);

    public static Waveform Mono(float[] samples) => new(samples, samples);
    public static Waveform Silence(double seconds) => new(Samples(seconds));
    public static int Samples(double seconds) => (int)Math.Round(seconds * Rate);

    public IEnumerable<float[]> Channels
    {
        get
        {
            yield return Left;
            if (!ReferenceEquals(Left, Right)) yield return Right;
        }
    }

    public Waveform Scale(double factor)
    {
        foreach (var channel in Channels)
            for (int i = 0; i < channel.Length; i++) channel[i] *= (float)factor;
        return this;
    }

    /// <summary>Adds another sound; with wrap the tail continues at the start, which makes loops seamless.</summary>
    public Waveform Add(Waveform other, double atSeconds = 0, double gain = 1, double pan = 0, bool wrap = false)
    {
        // Equal-power pan: the centre gives pi / 4, where the root of two brings both factors back
        // to 1, and hard left gives 1.41 and 0.
        double angle = (Math.Clamp(pan, -1, 1) + 1) * Math.PI / 4;
        float left = (float)(gain * Math.Cos(angle) * Math.Sqrt(2));
        float right = (float)(gain * Math.Sin(angle) * Math.Sqrt(2));
        int start = Samples(atSeconds);
        // Without wrap, what falls outside the target is dropped: a start of -100 skips the first
        // 100 samples and writes from 0. With wrap the same start writes from Length - 100, so it
        // must not lie below -Length.
        int first = wrap ? 0 : Math.Max(0, -start), end = wrap ? other.Length : Math.Min(other.Length, Length - start);
        int target = (start + first + Length) % Length;
        for (int i = first; i < end; i++)
        {
            // Both sides are written, so the target needs two separate arrays; a shared one would
            // take both sums.
            Left[target] += other.Left[i] * left;
            Right[target] += other.Right[i] * right;
            if (++target == Length) target = 0;
        }
        return this;
    }

    public Waveform FadeEdges(double inSeconds, double outSeconds)
    {
        int fadeIn = Math.Min(Length, Samples(inSeconds)), fadeOut = Math.Min(Length, Samples(outSeconds));
        foreach (var channel in Channels)
        {
            for (int i = 0; i < fadeIn; i++) channel[i] *= (float)(0.5 - 0.5 * Math.Cos(Math.PI * i / fadeIn));
            for (int i = 0; i < fadeOut; i++) channel[^(i + 1)] *= (float)(0.5 - 0.5 * Math.Cos(Math.PI * i / fadeOut));
        }
        return this;
    }

    /// <summary>Cuts the silent end and fades what is left.</summary>
    public Waveform TrimEnd(double floorDb = -62)
    {
        // The floor follows the sound's own peak. In pure silence it is 0 and no sample lies below
        // it, so nothing is cut.
        double floor = Peak() * Decibel.ToGain(floorDb);
        int end = Length;
        while (end > 1 && Math.Abs(Left[end - 1]) < floor && Math.Abs(Right[end - 1]) < floor) end--;
        end = Math.Min(Length, end + Samples(0.01));
        return new Waveform(Left[..end], Right[..end]).FadeEdges(0.0005, Math.Min(0.06, end * 0.3 / Rate));
    }

    public double Peak()
    {
        float peak = 0;
        foreach (var channel in Channels)
            foreach (var sample in channel) peak = Math.Max(peak, Math.Abs(sample));
        return peak;
    }
}

/// <summary>From a level to the factor for the samples.</summary>
public static class Decibel
{
    public static double ToGain(double db) => Math.Pow(10, db / 20);
}
