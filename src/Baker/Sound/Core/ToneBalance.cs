/*
 * Measures eight octave bands once, then filters each one part of the way towards the house curve.
 * Levels compares shape and not loudness, and Balance turns the differences into limited gain
 * changes.
 */
namespace Baker.Sound.Core;

/// <summary>Nudges the long-term spectrum of a mix towards one house curve, so that all pieces sit together.</summary>
public static class ToneBalance
{
    static readonly double[] Octaves = [63, 125, 250, 500, 1000, 2000, 4000, 8000];
    static readonly double[] HouseCurve = [-9, -2, 0, -1, -3.5, -7.5, -11.5, -17.5];
    const double Strength = 0.75, Most = 6;

    public static double[] Levels(Waveform sound)
    {
        var power = Spectrum.Average(sound);
        var levels = Octaves.Select(hz => 10 * Math.Log10(Spectrum.Between(power, hz / 1.414, hz * 1.414) + 1e-12)).ToArray();
        // Matching the mean of 125 to 1000 Hz to the curve's own mean there, -1.625, takes the
        // overall loudness out.
        double middle = levels[1..5].Average() - HouseCurve[1..5].Average();
        return levels.Select(l => l - middle).ToArray();
    }

    public static Waveform Balance(this Waveform sound, bool loop, double warmth)
    {
        var levels = Levels(sound);
        for (int i = 0; i < Octaves.Length; i++)
        {
            double wanted = HouseCurve[i] - (i >= 5 ? warmth : 0);
            // A band 10 dB too low asks for 7.5 dB and gets 6.
            double change = Math.Clamp((wanted - levels[i]) * Strength, -Most, Most), hz = Octaves[i];
            // The lowest band may be cut but not raised.
            if (i == 0) change = Math.Min(0, change);
            sound.Filter(loop, () => i == Octaves.Length - 1 ? Biquad.HighShelf(6000, change) : Biquad.Bell(hz, 1.1, change));
        }
        return sound;
    }
}
