using Baker.Sound.Core;

namespace Baker.Sound.Instruments;

/// <summary>From the number of a note to its frequency, in equal temperament.</summary>
public static class Pitch
{
    public static double ToHz(double midi) => 440 * Math.Pow(2, (midi - 69) / 12);
}

/// <summary>Something that plays single notes; each kind only says how one sounds.</summary>
public abstract class Instrument
{
    /// <summary>Everything below this frequency is taken off the instrument's track to keep the mix clean.</summary>
    public virtual double LowCut => 160;

    public virtual double PanOf(double midi) => 0;
    protected virtual double TrimDb(double midi) => 0;
    protected abstract Waveform Render(double midi, double seconds, double velocity, int slur, Random random);

    /// <summary>One note, levelled so that every key of an instrument sounds equally loud. Slur: semitones from the note it grows out of.</summary>
    public Waveform Play(double midi, double seconds, double velocity, int variant = 0, int slur = 0)
    {
        var sound = Render(midi, seconds, velocity, slur, new Random((int)(midi * 977) + variant * 31));
        double loudest = Loudness.Loudest(sound);
        return sound.Scale(Math.Pow(10, (-23 - loudest + TrimDb(midi)) / 20) * Math.Pow(velocity, 1.4));
    }
}
