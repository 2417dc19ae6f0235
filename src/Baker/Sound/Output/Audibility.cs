using Baker.Audio.Core;

namespace Baker.Audio.Output;

/// How far an effect stands out of the music: the best margin of any octave, in dB, at its loudest moment.
public static class Audibility
{
    static readonly double[] Octaves = [125, 250, 500, 1000, 2000, 4000, 8000];

    public static double[] Usual(Sound music) => Levels(Spectrum.Average(music));

    public static double Margin(Sound effect, double[] music)
        => Spectrum.Frames(new Sound([.. new float[1024], .. effect.Left], [.. new float[1024], .. effect.Right]))
            .Max(frame => Levels(frame).Zip(music, (e, m) => e - m).Max());

    static double[] Levels(double[] power) => Octaves.Select(hz => 10 * Math.Log10(Spectrum.Between(power, hz / 1.414, hz * 1.414) + 1e-9)).ToArray();
}
