/*
 * Synthesises short mono sounds as plain float arrays at Waveform.Rate. Tone, Air and Metal build
 * a sound from nothing, while Mix and After work on finished arrays, layering them or putting
 * silence in front. No state outlives a call, but Air draws from the caller's Random, so its
 * result depends on the draws made before it. Peaks are not limited here, so a sum of partials or
 * layers can pass 1.
 */
using Baker.Sound.Core;

namespace Baker.Sound.Instruments;

/// <summary>Building blocks for drums and effects: falling tones, filtered air, ringing metal.</summary>
public static class Strokes
{
    /// <summary>A tone that glides from one pitch to another while it dies away.</summary>
    public static float[] Tone(double fromHz, double toHz, double glide, double decay, double grit = 0)
    {
        // Five decay times bring the envelope down to e^-5, about 0.7 percent, so little is left
        // to click at the cut.
        var output = new float[Waveform.Samples(decay * 5)];
        double phase = 0;
        for (int i = 0; i < output.Length; i++)
        {
            double t = (double)i / Waveform.Rate;
            // Adding up frequency into a phase keeps the wave continuous while the pitch moves.
            // The gap to toHz shrinks to 1/e per glide: from 200 to 50 Hz, the tone is near 105 Hz
            // when t equals glide.
            phase += (toHz + (fromHz - toHz) * Math.Exp(-t / glide)) / Waveform.Rate;
            double wave = Math.Sin(2 * Math.PI * phase);
            if (grit > 0) wave = Math.Tanh(wave * (1 + grit * 4)) / Math.Tanh(1 + grit * 4);
            output[i] = (float)(wave * Math.Exp(-t / decay) * Math.Min(1, t / 0.0015));
        }
        return output;
    }

    /// <summary>Filtered noise with a soft start; the filter may travel.</summary>
    public static float[] Air(double fromHz, double toHz, double q, double attack, double decay, Random random)
    {
        var output = Noise.White(Waveform.Samples(attack + decay * 5), random);
        var first = new TravellingBand();
        var second = new TravellingBand();
        for (int i = 0; i < output.Length; i++)
        {
            double t = (double)i / Waveform.Rate, travel = Math.Min(1, t / (attack + decay * 2));
            // The power makes the travel even in octaves: 400 to 1600 Hz passes 800 halfway, so
            // both ends must be above zero.
            double hz = fromHz * Math.Pow(toHz / fromHz, travel), g = Math.Tan(Math.PI * Math.Min(hz, 15000) / Waveform.Rate);
            double level = t < attack ? 0.5 - 0.5 * Math.Cos(Math.PI * t / attack) : Math.Exp(-(t - attack) / decay);
            output[i] = (float)(1.6 * second.Next(first.Next(output[i], g, q), g, q) * Math.Sqrt(q) * level);
        }
        return output;
    }

    /// <summary>A band-pass that stays stable while its frequency moves.</summary>
    struct TravellingBand
    {
        double band, low;

        public double Next(double input, double g, double q)
        {
            // The two fields are the filter's memory and g enters afresh with each sample, so the
            // frequency may change between calls. Each filter in a chain needs its own instance,
            // kept in a mutable variable.
            double middle = (band + g * (input - low)) / (1 + g * (g + 1 / q)), bottom = low + g * middle;
            band = 2 * middle - band;
            low = 2 * bottom - low;
            return middle / q;
        }
    }

    /// <summary>Inharmonic partials, as of small metal things.</summary>
    public static float[] Metal(double hz, double decay, params double[] ratios)
    {
        if (ratios.Length == 0) ratios = [1, 1.34, 1.79, 2.41, 3.16, 4.22];
        var output = new float[Waveform.Samples(decay * 5)];
        for (int k = 0; k < ratios.Length; k++)
        {
            // The index k sets both fade and level, so the order of ratios matters: the sixth
            // partial (k = 5) dies 2.75 times as fast as the first and starts at a third of its
            // level.
            double w = 2 * Math.PI * hz * ratios[k] / Waveform.Rate, fade = decay / (1 + k * 0.35);
            if (hz * ratios[k] > 15000) continue;
            for (int i = 0; i < output.Length; i++)
                output[i] += (float)(Math.Sin(w * i) * Math.Exp(-i / (fade * Waveform.Rate)) / (1 + k * 0.4));
        }
        return output;
    }

    public static float[] Mix(params (float[] sound, double gain)[] layers)
    {
        // The longest layer sets the length and shorter ones simply end early. Max throws if no
        // layer is given.
        var output = new float[layers.Max(l => l.sound.Length)];
        foreach (var (sound, gain) in layers)
            for (int i = 0; i < sound.Length; i++) output[i] += (float)(sound[i] * gain);
        return output;
    }

    public static float[] After(double seconds, float[] sound)
    {
        int wait = Waveform.Samples(seconds);
        var output = new float[wait + sound.Length];
        sound.CopyTo(output, wait);
        return output;
    }
}
