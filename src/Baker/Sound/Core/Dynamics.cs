/*
 * Shapes width and level of a sound in place and returns the same object, so that the steps chain.
 * Widen boosts the filtered difference of the sides, Compress follows the power over time, and
 * Limit works from the peaks around each sample. Left and right may be one shared array, in which
 * case Compress and Limit apply their gain only once.
 */
namespace Baker.Sound.Core;

/// <summary>The last steps of a mix: widening, compressing and limiting.</summary>
public static class Dynamics
{
    /// <summary>Makes the sides louder, but only above the bass, so that it stays firm and mono-safe.</summary>
    public static Waveform Widen(this Waveform sound, double amount, bool loop)
    {
        var side = new float[sound.Length];
        for (int i = 0; i < side.Length; i++) side[i] = (sound.Left[i] - sound.Right[i]) * 0.5f;
        // The result is dropped: this relies on Mono wrapping the array itself, so that the filter
        // changes side.
        Waveform.Mono(side).Filter(loop, () => Biquad.HighPass(280));
        for (int i = 0; i < side.Length; i++)
        {
            // What one side gains the other loses, so the sum of both stays the same: with amount
            // 0.5 and a filtered side of 0.2, 0.6 and 0.2 become 0.7 and 0.1.
            sound.Left[i] += (float)amount * side[i];
            sound.Right[i] -= (float)amount * side[i];
        }
        return sound;
    }

    /// <summary>Gentle glue: slow level-following gain above the threshold, the same for both sides.</summary>
    public static Waveform Compress(this Waveform sound, double thresholdDb, double ratio, bool loop, double attack = 0.02, double release = 0.25)
    {
        double attackStep = 1 - Math.Exp(-1 / (attack * Waveform.Rate)), releaseStep = 1 - Math.Exp(-1 / (release * Waveform.Rate));
        // A ratio of 4 gives a slope of -0.75: a level at twice the threshold gets a gain of 0.59,
        // so 6 dB over becomes 1.5 dB over.
        double level = 0, threshold = Decibel.ToGain(thresholdDb), slope = 1 / ratio - 1;
        int warmUp = loop ? Math.Min(sound.Length, Waveform.Rate * 2) : 0;
        // Negative positions read the end of the loop and move only the level, before any sample
        // is changed.
        for (int i = -warmUp; i < sound.Length; i++)
        {
            int at = i < 0 ? sound.Length + i : i;
            double power = 0.5 * (sound.Left[at] * sound.Left[at] + sound.Right[at] * sound.Right[at]);
            level += (power > level ? attackStep : releaseStep) * (power - level);
            if (i < 0) continue;
            double over = Math.Sqrt(level) / threshold;
            if (over <= 1) continue;
            float gain = (float)Math.Pow(over, slope);
            sound.Left[i] *= gain;
            if (!ReferenceEquals(sound.Left, sound.Right)) sound.Right[i] *= gain;
        }
        return sound;
    }

    /// <summary>Look-ahead limiter that treats the sound as a ring, so that loops stay seamless.</summary>
    public static Waveform Limit(this Waveform sound, double ceilingDb, double window = 0.004)
    {
        double ceiling = Decibel.ToGain(ceilingDb);
        if (sound.Peak() <= ceiling) return sound;
        // Half the length at most, so that the index arithmetic below never turns negative.
        int length = sound.Length, span = Math.Min(length / 2, Waveform.Samples(window));
        var need = new double[length];
        for (int i = 0; i < length; i++)
            need[i] = Math.Min(1, ceiling / Math.Max(1e-9, Math.Max(Math.Abs(sound.Left[i]), Math.Abs(sound.Right[i]))));
        var lowest = SlidingMinimum(need, span);
        double sum = 0;
        for (int i = -span; i <= span; i++) sum += lowest[(i + length) % length];
        for (int i = 0; i < length; i++)
        {
            // Each of the averaged minimums has this sample in its window, so none exceeds what
            // the sample needs. Their mean therefore keeps it under the ceiling, yet changes
            // gradually.
            float gain = (float)(sum / (2 * span + 1));
            sound.Left[i] *= gain;
            if (!ReferenceEquals(sound.Left, sound.Right)) sound.Right[i] *= gain;
            sum += lowest[(i + span + 1) % length] - lowest[(i - span + length) % length];
        }
        return sound;
    }

    /// <summary>
    /// The queue holds positions whose values rise from front to back, so the front is the minimum
    /// of the window. With span 1, the ring 1, 1, 0.5, 1, 1 gives 1, 0.5, 0.5, 0.5, 1.
    /// </summary>
    static double[] SlidingMinimum(double[] values, int span)
    {
        int length = values.Length;
        var result = new double[length];
        var queue = new LinkedList<int>();
        for (int i = -span; i < length + span; i++)
        {
            double value = values[(i + length) % length];
            while (queue.Count > 0 && values[(queue.Last!.Value + length) % length] >= value) queue.RemoveLast();
            queue.AddLast(i);
            if (queue.First!.Value < i - 2 * span) queue.RemoveFirst();
            if (i >= span) result[i - span] = values[(queue.First!.Value + length) % length];
        }
        return result;
    }
}
