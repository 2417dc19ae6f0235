/*
 * Renders a struck note as a sum of decaying sine partials, plus a short noise burst for the
 * mallet and an optional tremolo. The static properties only fill in the fields; Render reads them
 * and does the work. Higher notes ring for less time, and harder strokes raise the upper partials
 * and the knock.
 */
using Baker.Sound.Core;

namespace Baker.Sound.Instruments;

/// <summary>Struck metal, wood or glass: a few decaying partials and a soft mallet knock.</summary>
public sealed class StruckBar : Instrument
{
    public (double ratio, double level, double decay)[] Partials = [];
    public double Knock = 0.05, KnockHz = 2400, Tremolo, Ring = 1;
    public override double LowCut => 200;

    /// <summary>
    /// Each access builds a new instrument, so changing the fields of one leaves later ones
    /// untouched.
    /// </summary>
    public static StruckBar MusicBox =>
        new() { Partials = [(1, 1, 1.5), (2.003, 0.12, 0.9), (3.01, 0.1, 0.5), (6.27, 0.16, 0.16), (10.4, 0.03, 0.05)], Knock = 0.06, KnockHz = 3600 };
    public static StruckBar Celesta => new() { Partials = [(1, 1, 1.3), (2, 0.18, 0.8), (4.02, 0.14, 0.35), (7.1, 0.03, 0.1)], Knock = 0.05, KnockHz = 1800 };
    public static StruckBar Glockenspiel => new() { Partials = [(1, 1, 2), (2.76, 0.22, 0.7), (5.4, 0.1, 0.25)], Knock = 0.04, KnockHz = 4200 };
    public static StruckBar Marimba => new() { Partials = [(1, 1, 0.5), (3.95, 0.25, 0.14), (9.6, 0.06, 0.04)], Knock = 0.12, KnockHz = 700 };
    public static StruckBar Kalimba => new() { Partials = [(1, 1, 0.9), (2, 0.1, 0.4), (5.6, 0.14, 0.09), (10.2, 0.04, 0.04)], Knock = 0.12, KnockHz = 1100 };
    public static StruckBar Vibraphone => new() { Partials = [(1, 1, 2.6), (4, 0.16, 1), (10, 0.02, 0.2)], Knock = 0.03, KnockHz = 900, Tremolo = 0.28 };
    public static StruckBar TubularBell => new()
    {
        Partials = [(0.5, 0.25, 3), (1, 0.8, 3.2), (1.49, 0.35, 2), (2.01, 0.55, 1.8), (2.74, 0.25, 1.1), (3.76, 0.14, 0.7), (5.2, 0.06, 0.35)],
        Knock = 0.04,
        KnockHz = 1800,
    };
    public static StruckBar GlassBell =>
        new() { Partials = [(1, 1, 1.9), (2.32, 0.2, 0.9), (4.25, 0.1, 0.5), (6.63, 0.04, 0.2)], Knock = 0.02, KnockHz = 3000 };

    protected override Waveform Render(double midi, double seconds, double velocity, int slur, Random random)
    {
        // The ring time is neutral at 523 Hz and falls as pitch rises: an octave higher it is
        // about 0.78 times as long, an octave lower about 1.27 times.
        double hz = Pitch.ToHz(midi), keyScale = Math.Pow(523 / hz, 0.35) * Ring;
        // The longest partial sets the length, so Partials must hold at least one entry or Max
        // throws.
        int length = Waveform.Samples(Math.Min(4.5, Partials.Max(p => p.decay) * keyScale * 1.1) + 0.05);
        var output = new float[length];
        foreach (var (ratio, level, decay) in Partials)
        {
            double partialHz = hz * ratio;
            if (partialHz > 15000) continue;
            double bright = ratio > 1.5 ? 0.4 + 0.9 * velocity : 1;
            // The radius is the gain per sample that leaves a thousandth of the level (-60 dB)
            // after decay * keyScale seconds.
            double radius = Math.Pow(10, -3 / (decay * keyScale * Waveform.Rate));
            double w = 2 * Math.PI * partialHz / Waveform.Rate, turn = 2 * radius * Math.Cos(w), shrink = radius * radius;
            // These starting values make the recurrence below yield level * bright * radius^(i+1)
            // * sin((i+1)w), a decaying sine that needs no Sin or Exp call per sample.
            double y1 = 0, y2 = -level * bright * Math.Sin(w) / radius;
            for (int i = 0; i < length; i++)
            {
                double y = turn * y1 - shrink * y2;
                y2 = y1;
                y1 = y;
                output[i] += (float)y;
            }
        }
        var knock = Noise.Burst(0.018, KnockHz, 0.9, random);
        // The loop runs over the knock's length, so output must be at least as long.
        for (int i = 0; i < knock.Length; i++) output[i] += (float)(knock[i] * Knock * 7 * velocity);
        // The gain swings between 1 and 1 - Tremolo, starting at 1; with 0.28 it dips to 0.72, 4.6
        // times a second.
        if (Tremolo > 0)
            for (int i = 0; i < length; i++) output[i] *= (float)(1 - Tremolo * (0.5 - 0.5 * Math.Cos(2 * Math.PI * 4.6 * i / Waveform.Rate)));
        return Waveform.Mono(output).FadeEdges(0.001, 0.05);
    }
}
