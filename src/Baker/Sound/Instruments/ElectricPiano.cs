/*
 * Renders electric piano notes sample by sample: a sine bent by its own frequency, a short high
 * ping and a level that decays and is then released.
 */
using Baker.Sound.Core;

namespace Baker.Sound.Instruments;

/// <summary>Tine piano by frequency modulation, with a slow stereo sway.</summary>
public sealed class ElectricPiano : Instrument
{
    protected override Waveform Render(double midi, double seconds, double velocity, int slur, Random random)
    {
        // Decay is 1.6 s at middle C and about 1.2 s an octave higher.
        double hz = Pitch.ToHz(midi), decay = 1.6 * Math.Pow(261.6 / hz, 0.4);
        // Long notes stop at twice the decay: 10 s at middle C gives 3.45 s.
        int length = Waveform.Samples(Math.Min(seconds, decay * 2) + 0.25), held = Waveform.Samples(seconds);
        float[] left = new float[length], right = new float[length];
        for (int i = 0; i < length; i++)
        {
            double t = (double)i / Waveform.Rate, w = 2 * Math.PI * hz * t;
            // Harder strokes bend the sine more and sound brighter, until this fades.
            double body = Math.Sin(w + (0.25 + 0.9 * velocity) * Math.Exp(-t / 0.5) * Math.Sin(w));
            double tine = 0.16 * velocity * Math.Exp(-t / 0.09) * Math.Sin(w * 7.01);
            double level = Math.Exp(-t / decay) * (i < held ? 1 : Math.Exp(-(i - held) / (0.05 * Waveform.Rate)));
            // Opposite signs left and right keep the sum of the channels steady.
            double sway = 0.22 * Math.Sin(2 * Math.PI * 3.1 * t);
            left[i] = (float)((body + tine) * level * (1 + sway));
            right[i] = (float)((body + tine) * level * (1 - sway));
        }
        return new Waveform(left, right).FadeEdges(0.002, 0.02);
    }
}
