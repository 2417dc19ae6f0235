using Baker.Sound.Instruments;

namespace Baker.Sound.Score;

/// <summary>One player of a piece, and where it sits in the mix.</summary>
public sealed class Track(string name, Instrument instrument, double level, double pan, double room)
{
    public string Name => name;
    public Instrument Instrument => instrument;
    public double Level => level;       // loudness against the lead, in LU
    public double Pan => pan;
    public double Room => room;         // reverb send
    public List<Note> Notes { get; } = [];
    public int[]? LastVoicing { get; set; }
}

/// <summary>A piece: tracks with notes, written section by section over a chord plan.</summary>
public sealed class Composition(string key, string tonic, Mode mode, double tempo)
{
    public string Key => key;
    public int Tonic { get; } = NoteName.Parse(tonic);
    public Mode Mode => mode;
    public double Tempo => tempo;

    public double BeatsPerBar { get; init; } = 4;
    public double Swing { get; init; }              // 0 straight … 0.33 triplet feel
    public double SwingUnit { get; init; } = 0.5;   // which note is delayed, in beats
    public bool Loops { get; init; } = true;
    public double Loudness { get; init; } = -18;
    public double RoomSeconds { get; init; } = 1.5;
    public double RoomSize { get; init; } = 1;
    public double Warmth { get; init; }             // dB taken from the treble shelf
    public double TailSeconds { get; init; } = 2;

    public List<Track> Tracks { get; } = [];
    public List<Section> Sections { get; } = [];
    public double Beats => Sections.Sum(s => s.Beats);
    public double Seconds => Beats * 60 / tempo;

    /// <summary>Seconds from the start, with the off-beats swung.</summary>
    public double TimeOf(double beat)
    {
        double position = beat / SwingUnit;
        bool offBeat = Math.Abs(position - Math.Round(position)) < 0.02 && (int)Math.Round(position) % 2 == 1;
        return (offBeat ? beat + Swing * SwingUnit : beat) * 60 / tempo;
    }

    public Composition Track(string name, Instrument instrument, double level, double pan = 0, double room = 0.25)
    {
        Tracks.Add(new(name, instrument, level, pan, room));
        return this;
    }

    public Composition Section(string name, string chords, Action<Section> write)
    {
        var section = new Section(this, name, Beats, chords);
        write(section);
        Sections.Add(section);
        return this;
    }
}
