/*
 * Synthesizes syllables by sending a pulse train through three resonators, one per vowel
 * resonance, and adding up their outputs. The result is a raw mono buffer that is not levelled
 * here.
 */
using Baker.Sound.Core;

namespace Baker.Sound.Instruments;

/// <summary>A tiny voice without words: a buzzing throat behind three moving vowel resonances.</summary>
public static class Babble
{
    /// <summary>
    /// Resonance frequencies in Hz, lowest first. Other letters throw on lookup.
    /// </summary>
    static readonly Dictionary<char, double[]> Vowels = new()
    {
        ['a'] = [850, 1250, 2700],
        ['o'] = [520, 900, 2500],
        ['u'] = [350, 750, 2400],
        ['e'] = [480, 1900, 2700],
        ['i'] = [320, 2300, 3100],
    };

    /// <summary>Syllables such as "ua ao": each glides from its first vowel to its last.</summary>
    public static float[] Say(string syllables, double[] notes, double secondsEach, double size = 1)
    {
        var words = syllables.Split(' ');
        int each = Waveform.Samples(secondsEach);
        // The extra 0.03 s stays silent: "ua ai" at 0.13 s each gives 0.29 s.
        var output = new float[each * words.Length + Waveform.Samples(0.03)];
        for (int w = 0; w < words.Length; w++)
        {
            // Only the outer letters count; a single letter holds its vowel.
            double[] from = Vowels[words[w][0]], to = Vowels[words[w][^1]];
            // Notes are MIDI numbers and start over when there are more syllables than notes.
            double hz = Pitch.ToHz(notes[w % notes.Length]), phase = 0;
            for (int formant = 0; formant < 3; formant++)
            {
                double y1 = 0, y2 = 0, throatBefore = 0;
                // Restarting the phase lines up the pulses of the three passes.
                phase = 0;
                for (int i = 0; i < each; i++)
                {
                    double t = (double)i / each, bend = Math.Sin(Math.PI * t);
                    phase += hz * (0.94 + 0.1 * bend) / Waveform.Rate;
                    // The high power leaves one narrow pulse per cycle, and the difference removes
                    // its constant part.
                    double opening = Math.Pow(0.5 + 0.5 * Math.Cos(2 * Math.PI * phase), 22), throat = opening - throatBefore;
                    throatBefore = opening;
                    // The glide arrives at t = 0.625 and then holds.
                    double centre = (from[formant] + (to[formant] - from[formant]) * Math.Min(1, t * 1.6)) * size;
                    // A radius below 1 lets the resonance die away.
                    double radius = Math.Exp(-Math.PI * (70 + 40 * formant) / Waveform.Rate),
                        turn = 2 * radius * Math.Cos(2 * Math.PI * centre / Waveform.Rate);
                    double y = throat * (1 - radius) + turn * y1 - radius * radius * y2;
                    y2 = y1;
                    y1 = y;
                    // The envelope is zero where a syllable starts, which hides the restarted
                    // filters.
                    output[w * each + i] += (float)(y * Math.Pow(bend, 0.6) * (1 - 0.2 * formant));
                }
            }
        }
        return output;
    }
}
