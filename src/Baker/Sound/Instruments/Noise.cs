/*
 * Makes white noise from a caller's Random and shapes it into short puffs, so equal seeds give
 * equal noise.
 */
using Baker.Sound.Core;

namespace Baker.Sound.Instruments;

/// <summary>Hiss, plain or as a short puff.</summary>
public static class Noise
{
    public static float[] White(int length, Random random)
    {
        var samples = new float[length];
        // Values lie from -1 up to, but not including, 1.
        for (int i = 0; i < length; i++) samples[i] = (float)(random.NextDouble() * 2 - 1);
        return samples;
    }

    /// <summary>A short decaying puff around one frequency.</summary>
    public static float[] Burst(double seconds, double hz, double q, Random random)
    {
        var samples = White(Waveform.Samples(seconds), random);
        // Filters the array in place, before the envelope shapes it.
        Biquad.BandPass(hz, q).Run(samples);
        for (int i = 0; i < samples.Length; i++)
        {
            double t = (double)i / samples.Length;
            // The factor 1 - t brings the puff down to silence; halfway through, the envelope is
            // already at 0.04.
            samples[i] *= (float)(Math.Exp(-5 * t) * (1 - t));
        }
        return samples;
    }
}
