using Baker.Sound.Core;
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Effects;

/// <summary>One layer of an effect. All layers are first made equally loud, so Db says how much each one is heard.</summary>
public sealed record Layer(Waveform Waveform, double At = 0, double Db = 0, double Pan = 0)
{
    public Layer(float[] mono, double at = 0, double db = 0, double pan = 0) : this(Waveform.Mono(mono), at, db, pan) { }
}

/// <summary>How loud the loudest tenth of a second may be, in LUFS.</summary>
public enum Level { Tick = -22, Button = -20, Coin = -21, Hit = -19, Weapon = -20, Event = -17, Highlight = -14 }

/// <summary>A short sound: layers in a small room, brought to one level.</summary>
public sealed record Effect(string Key, Level Level, double Room, Func<Random, IEnumerable<Layer>> Layers)
{
    const double RoomSeconds = 0.9;

    public Waveform Render()
    {
        var layers = Layers(new Random(Key.Sum(c => c * 7))).ToList();
        double length = layers.Max(l => l.At + l.Waveform.Seconds) + (Room > 0 ? RoomSeconds : 0.02);
        var mix = Waveform.Silence(length);
        foreach (var layer in layers)
        {
            double loudest = Loudness.Loudest(layer.Waveform, 0.05);
            mix.Add(layer.Waveform, layer.At, Decibel.ToGain(-20 - loudest + layer.Db), layer.Pan);
        }
        if (Room > 0) mix.Add(new Reverb(RoomSeconds, 6000, 0.7, 0.006).Process(mix, false), gain: Room);
        mix.Filter(() => Biquad.HighPass(75), () => Biquad.HighPass(60), () => Biquad.Bell(3200, 0.9, -1.5));
        mix = mix.TrimEnd(Level == Level.Tick ? -34 : -42);
        return mix.Scale(Decibel.ToGain((int)Level - Loudness.Loudest(mix))).Limit(-3, 0.0015);
    }
}

/// <summary>Tuned layers keep to F G A C D, which fit home and every chapter but for C in the desert and G in the clockwork.</summary>
public static class Tuned
{
    public static Layer Note(Instrument instrument, string note, double at = 0, double db = 0, double pan = 0, double seconds = 0.3, double velocity = 0.8)
        => new(instrument.Play(NoteName.Parse(note), seconds, velocity), at, db, pan);

    public static IEnumerable<Layer> Run(Instrument instrument, string notes, double at, double step, double db = 0, double seconds = 0.25, double width = 0.4)
    {
        var names = notes.Split(' ');
        for (int i = 0; i < names.Length; i++)
            yield return Note(instrument, names[i], at + i * step, db, names.Length == 1 ? 0 : width * (2.0 * i / (names.Length - 1) - 1), seconds);
    }

    /// <summary>Notes together, side by side.</summary>
    public static IEnumerable<Layer> Chord(Instrument instrument, string notes, double at, double db, double seconds) =>
        Run(instrument, notes, at, 0, db, seconds, 0.35);

    public static IEnumerable<Layer> Sparkle(Random random, double at, double seconds, int count, double db)
    {
        string[] notes = ["F6", "G6", "A6", "C7", "D7", "F7"];
        for (int i = 0; i < count; i++)
            yield return Note(StruckBar.GlassBell, notes[random.Next(notes.Length)], at + seconds * i / count + random.NextDouble() * 0.02,
                db - 5.0 * i / count, random.NextDouble() * 1.4 - 0.7, 0.2, 0.6);
    }
}
