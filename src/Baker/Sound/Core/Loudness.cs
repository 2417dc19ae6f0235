/*
 * Measures loudness from the mean power of overlapping blocks, after two fixed filters.
 * BlockPowers serves both Integrated, which averages the blocks that pass two gates, and Loudest,
 * which takes the strongest block. The sound is only read.
 */
namespace Baker.Sound.Core;

/// <summary>Loudness after ITU-R BS.1770 (K-weighting, 400 ms blocks, gates at -70 LUFS and -10 LU).</summary>
public static class Loudness
{
    /// <summary>
    /// These coefficients belong to a sample rate of 48 kHz; another rate needs others.
    /// </summary>
    static Biquad Shelf() => Biquad.Raw(1.5308412300498355, -2.6509799951536985, 1.1690790799210682, -1.6636551132560204, 0.7125954280732254);
    static Biquad Cut() => Biquad.Raw(1, -2, 1, -1.9891696736297957, 0.9891990357870394);

    public static double Integrated(Waveform sound)
    {
        var blocks = BlockPowers(sound, 0.4, 0.1);
        var loud = blocks.Where(p => ToLufs(p) > -70).ToList();
        // Average throws on an empty list, so silence leaves here.
        if (loud.Count == 0) return -100;
        double gate = ToLufs(loud.Average()) - 10;
        return ToLufs(loud.Where(p => ToLufs(p) > gate).Average());
    }

    /// <summary>The loudest moment; 100 ms suits short effects better than the 400 ms of the standard.</summary>
    public static double Loudest(Waveform sound, double window = 0.1) => ToLufs(BlockPowers(sound, window, window / 4).Max());

    public static double[] BlockPowers(Waveform sound, double window, double hop)
    {
        int size = Waveform.Samples(window), step = Math.Max(1, Waveform.Samples(hop));
        // One second in blocks of 0.4 s every 0.1 s gives 7; a sound shorter than a block still
        // gives one.
        int count = Math.Max(1, (sound.Length - size) / step + 1);
        var powers = new double[count];
        bool mono = ReferenceEquals(sound.Left, sound.Right);
        foreach (var channel in sound.Channels)
        {
            Biquad shelf = Shelf(), cut = Cut();
            // Running sums make each block a single subtraction, however much the blocks overlap.
            var sums = new double[channel.Length + 1];
            for (int i = 0; i < channel.Length; i++)
            {
                double value = cut.Next(shelf.Next(channel[i]));
                sums[i + 1] = sums[i] + value * value;
            }
            // A short sound is still divided by the full block size, as if silence followed. A
            // shared mono array counts twice, once for each side.
            for (int b = 0; b < count; b++)
                powers[b] += (mono ? 2 : 1) * (sums[Math.Min(channel.Length, b * step + size)] - sums[b * step]) / size;
        }
        return powers;
    }

    public static double ToLufs(double power) => power < 1e-12 ? -120 : -0.691 + 10 * Math.Log10(power);
}
