/*
 * Measures the power of a sound per frequency by cutting it into half-overlapping windowed frames
 * of 4096 samples and transforming each one. Frames yields one power array per frame, Average
 * takes their mean, and Between sums a band out of such an array. A bin is 44100 / 4096, about
 * 10.8 Hz wide, and the sums are not normalised, so they serve for comparison.
 */
using System.Numerics;

namespace Baker.Sound.Core;

/// <summary>How much power a sound has at each frequency.</summary>
public static class Spectrum
{
    const int Frame = 4096;

    public static double Between(double[] power, double fromHz, double toHz)
    {
        // Rounding both ends up makes the band half-open, so adjoining bands share no bin: 100 to
        // 200 Hz gives bins 10 to 18.
        int from = (int)Math.Ceiling(fromHz * Frame / Waveform.Rate), to = (int)Math.Min(power.Length, Math.Ceiling(toHz * Frame / Waveform.Rate));
        double sum = 0;
        for (int i = from; i < to; i++) sum += power[i];
        return sum;
    }

    public static double[] Average(Waveform sound)
    {
        var power = new double[Frame / 2];
        int frames = 0;
        foreach (var frame in Frames(sound))
        {
            for (int i = 0; i < power.Length; i++) power[i] += frame[i];
            frames++;
        }
        for (int i = 0; i < power.Length; i++) power[i] /= frames;
        return power;
    }

    public static IEnumerable<double[]> Frames(Waveform sound)
    {
        var frame = new Complex[Frame];
        // The first frame comes even from a short sound, padded with zeros, so Average has no
        // division by zero. Later frames must fit whole: of 5000 samples only the first 4096 are
        // read.
        for (int start = 0; start == 0 || start + Frame <= sound.Length; start += Frame / 2)
        {
            for (int i = 0; i < Frame; i++)
            {
                double window = 0.5 - 0.5 * Math.Cos(2 * Math.PI * i / Frame);
                frame[i] = start + i < sound.Length ? window * (sound.Left[start + i] + sound.Right[start + i]) : 0;
            }
            Transform(frame);
            yield return frame[..(Frame / 2)].Select(v => v.Real * v.Real + v.Imaginary * v.Imaginary).ToArray();
        }
    }

    /// <summary>
    /// In-place FFT; the halving and doubling steps need a length that is a power of two.
    /// </summary>
    static void Transform(Complex[] data)
    {
        int n = data.Length;
        for (int i = 1, j = 0; i < n; i++)
        {
            int bit = n >> 1;
            for (; (j & bit) != 0; bit >>= 1) j ^= bit;
            j ^= bit;
            // Without i < j each pair would be swapped twice and end up where it was.
            if (i < j) (data[i], data[j]) = (data[j], data[i]);
        }
        for (int size = 2; size <= n; size *= 2)
        {
            var turn = Complex.FromPolarCoordinates(1, -2 * Math.PI / size);
            for (int start = 0; start < n; start += size)
            {
                var w = Complex.One;
                for (int k = 0; k < size / 2; k++, w *= turn)
                {
                    var even = data[start + k];
                    var odd = data[start + k + size / 2] * w;
                    data[start + k] = even + odd;
                    data[start + k + size / 2] = even - odd;
                }
            }
        }
    }
}
