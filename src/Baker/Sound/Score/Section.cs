/*
 * Turns the text patterns of one section into notes on the piece's tracks. The constructor lays
 * out the chord plan, and the part writers then read it and append to tracks that must already
 * exist. Melody and Below go through the melody parser and Phrasing; Bass and Harmony go through
 * OverChords, which adds chords to the steps from Read; Drums uses Read alone. Beats are counted
 * from the start of the piece, not of the section.
 */
namespace Baker.Sound.Score;

/// <summary>Writes the parts of one section. Chords: bars parted by spaces, chords within a bar by a dash: "F-Bb Gm-C".</summary>
public sealed class Section
{
    readonly Composition piece;
    /// <summary>
    /// In order of time, which ChordAt and ChordAfter depend on.
    /// </summary>
    readonly List<(double beat, Chord chord)> plan = [];

    public string Name { get; }
    public string Chords { get; }
    public double Start { get; }
    public double Beats { get; }
    /// <summary>
    /// Holds the notes as written, while the tracks get the sung ones. The first entry names the
    /// leader.
    /// </summary>
    public List<(string track, List<Note> notes)> Melodies { get; } = [];
    public List<string> SecondVoices { get; } = [];

    /// <summary>Who has the tune here, who helps it along, and who (null) only accompanies.</summary>
    public bool? Leads(string track)
        => Melodies.Count > 0 && Melodies[0].track == track ? true : SecondVoices.Contains(track) || Melodies.Any(m => m.track == track) ? false : null;

    public Section(Composition piece, string name, double start, string chords)
    {
        this.piece = piece;
        Name = name;
        Start = start;
        Chords = chords;
        foreach (var bar in chords.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var symbols = bar.Split('-');
            // The chords of a bar share it equally: in a section from beat 0, "F-Bb Gm7-C7" puts
            // them at 0, 2, 4 and 6.
            for (int i = 0; i < symbols.Length; i++) plan.Add((start + Beats + i * piece.BeatsPerBar / symbols.Length, Chord.Parse(symbols[i])));
            Beats += piece.BeatsPerBar;
        }
    }

    public IReadOnlyList<(double beat, Chord chord)> Plan => plan;
    public Chord ChordAt(double beat) => plan.Last(p => p.beat <= beat + 0.001).chord;
    /// <summary>
    /// After the last chord it returns the section's first, as if the section repeated.
    /// </summary>
    Chord ChordAfter(double beat) => plan.FirstOrDefault(p => p.beat > beat + 0.001, plan[0]).chord;
    Track Find(string track) => piece.Tracks.First(t => t.Name == track);

    public Section Melody(string track, string text, int octave = 0, double force = 1)
    {
        var notes = Score.Melody.Parse(text, piece.Tonic + 12 * octave, piece.Mode, piece.BeatsPerBar, Start);
        // A melody may end before the chords do, but must not outlast them.
        if (notes.Count > 0 && notes.Max(n => n.Beat + n.Length) > Start + Beats + 0.01)
            throw new FormatException($"{piece.Key} {Name}: the melody is longer than the chords.");
        Melodies.Add((track, notes));
        Find(track).Notes.AddRange(Phrasing.Sing(notes, piece.BeatsPerBar * 4).Select(n => n with { Velocity = n.Velocity * force }));
        return this;
    }

    /// <summary>A second voice below a melody: a third where it fits the chord, else the next chord tone.</summary>
    public Section Below(string track, string text, int octave = 0, double force = 0.85)
    {
        var notes = Score.Melody.Parse(text, piece.Tonic + 12 * octave, piece.Mode, piece.BeatsPerBar, Start);
        SecondVoices.Add(track);
        foreach (var note in Phrasing.Sing(notes, piece.BeatsPerBar * 4))
        {
            var chord = ChordAt(note.Beat);
            // Tries 3 to 9 semitones below, nearest first: under A4 in F major, F# is no chord
            // tone, so F four below is taken.
            int lower = Enumerable.Range(3, 7).Select(step => note.Pitch - step).FirstOrDefault(chord.Contains, note.Pitch - 12);
            // The slur belonged to the upper line's interval and would be wrong for these pitches.
            Find(track).Notes.Add(note with { Pitch = lower, Velocity = note.Velocity * force, Slur = 0 });
        }
        return this;
    }

    /// <summary>
    /// R root, 5 fifth, 3 third, 8 octave, A step towards the next root, - hold, . rest. Bars parted by '|'.
    /// A new chord always starts on its own bass note, whatever the pattern says.
    /// </summary>
    public Section Bass(string track, string pattern, int lowest = 36)
    {
        // The lowest pitch of that class from lowest up. The second modulo is needed because %
        // keeps the minus sign: F (5) above 36 gives 41.
        int Place(int pitchClass) => lowest + ((pitchClass - lowest) % 12 + 12) % 12;
        Chord? last = null;
        foreach (var (symbol, beat, length, chord, _) in OverChords(pattern))
        {
            bool news = chord != last;
            last = chord;
            int root = Place(chord.Bass);
            int Above(int tone) => root + ((tone - root) % 12 + 12) % 12;
            int pitch = (news ? 'R' : symbol) switch
            {
                '5' => Above(chord.Tones[^1] == chord.Bass || chord.Tones.Length < 3 ? chord.Tones[^1] : chord.Tones[2]),
                '3' => Above(chord.Tones[1]),
                '8' => root + 12,
                'A' => Approach(Place(ChordAfter(beat).Bass), root),
                _ => root,
            };
            // Puts the fifth below the root where there is room: over F at 41, C moves from 48 to
            // 36.
            if (symbol == '5' && !news && pitch - 12 >= lowest) pitch -= 12;
            Find(track).Notes.Add(new(beat, length * 0.94, pitch, symbol == 'R' ? 0.85 : 0.74));
        }
        return this;
    }

    /// <summary>
    /// Comes from the side where the present root lies. In F major, going from F to Bb gives A,
    /// while going to G gives F, because F# is not in the mode.
    /// </summary>
    int Approach(int target, int from)
    {
        bool InMode(int pitch) => piece.Mode.Steps.Contains(((pitch - piece.Tonic) % 12 + 12) % 12);
        int direction = from < target ? -1 : 1;
        return InMode(target + direction) ? target + direction : target + 2 * direction;
    }

    /// <summary>x chord, X accented chord, 0-7 single notes of the voicing (then an octave up), - hold, . rest.</summary>
    public Section Harmony(string track, string pattern, int voices = 3, int centre = 62, double force = 1)
    {
        var target = Find(track);
        Chord? last = null;
        int[] voicing = [];
        foreach (var (symbol, beat, length, chord, continued) in OverChords(pattern))
        {
            // The voicing is kept on the track, so voices also lead smoothly from one section into
            // the next.
            if (chord != last) target.LastVoicing = voicing = chord.VoiceFrom(target.LastVoicing, voices, centre);
            last = chord;
            double velocity = (symbol == 'X' ? 0.85 : 0.66) * force;
            if (char.IsDigit(symbol))
            {
                // With three voices, 4 is the middle note an octave up.
                int index = symbol - '0';
                target.Notes.Add(new(beat, length * 0.95, voicing[index % voices] + 12 * (index / voices), velocity));
            }
            else
                for (int i = 0; i < voicing.Length; i++)
                {
                    // Where a held chord is split, a pitch common to both chords is looked up, so
                    // that it can ring on. The tolerance covers the 0.95 shortening and the small
                    // spread of the strum.
                    int tied = continued ? target.Notes.FindLastIndex(n => n.Pitch == voicing[i] && Math.Abs(n.Beat + n.Length - beat) < 0.25) : -1;
                    // A two-beat note from beat 0 held for two more becomes 3.9 beats long.
                    if (tied >= 0) target.Notes[tied] = target.Notes[tied] with { Length = beat + length * 0.95 - target.Notes[tied].Beat };
                    else target.Notes.Add(new(beat + i * 0.012, length * 0.95, voicing[i], velocity));
                }
        }
        return this;
    }

    /// <summary>Drums parted by a slash: "kick x...x... / snare ..x...x.|..x..xxx". X accent, x normal, o ghost.</summary>
    public Section Drums(string track, string lines, double force = 1)
    {
        foreach (var line in lines.Split('/', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            int gap = line.IndexOf(' ');
            int drum = Instruments.Drums.NumberOf(line[..gap]);
            // A drum hit has a fixed length, so holds have no effect here, and the drum's number
            // takes the place of the pitch.
            foreach (var (symbol, beat, _) in Read(line[gap..]))
                Find(track).Notes.Add(new(beat, 0.25, drum, (symbol == 'X' ? 0.95 : symbol == 'o' ? 0.42 : 0.72) * force));
        }
        return this;
    }

    /// <summary>Splits held notes where the chord changes; a note just before a change already takes the new chord.</summary>
    IEnumerable<(char symbol, double beat, double length, Chord chord, bool continued)> OverChords(string pattern)
    {
        foreach (var (symbol, beat, length) in Read(pattern))
        {
            // Only changes strictly inside the note count; one at either end needs no split.
            var changes = plan.Where(p => p.beat > beat + 0.01 && p.beat < beat + length - 0.01).Select(p => p.beat).ToList();
            // A change within half a beat of the start makes the note an anticipation, which takes
            // the new chord and isn't split there.
            bool early = changes.Count > 0 && changes[0] - beat <= 0.51;
            var chord = ChordAt(early ? changes[0] : beat);
            if (early) changes.RemoveAt(0);
            double start = beat;
            foreach (double change in changes)
            {
                // A four-beat note over "F-Bb" comes out as beats 0-2 on F and 2-4 on Bb, the
                // second marked as continued. Later pieces become R, so the bass moves to the new
                // root; digits keep their place in the voicing.
                yield return (start == beat ? symbol : char.IsDigit(symbol) ? symbol : 'R', start, change - start, chord, start != beat);
                start = change;
                chord = ChordAt(change);
            }
            yield return (start == beat || char.IsDigit(symbol) ? symbol : 'R', start, beat + length - start, chord, start != beat);
        }
    }

    /// <summary>In a pattern each character is one equal step of a bar.</summary>
    IEnumerable<(char symbol, double beat, double length)> Read(string pattern)
    {
        var bars = pattern.Replace(" ", "").Split('|');
        // A pattern shorter than the section starts over, and surplus bars are ignored.
        for (int bar = 0; bar * piece.BeatsPerBar < Beats - 0.001; bar++)
        {
            string steps = bars[bar % bars.Length];
            // Each bar sets its own grid: in 4/4 eight characters are half beats and four are
            // whole beats.
            double step = piece.BeatsPerBar / steps.Length;
            for (int i = 0; i < steps.Length; i++)
            {
                // Dashes that belong to a note were already counted in its length, and one without
                // a note before it is a rest.
                if (steps[i] is '.' or '-') continue;
                // A hold ends at the bar line, since only this bar's characters are searched.
                int held = 1;
                while (i + held < steps.Length && steps[i + held] == '-') held++;
                yield return (steps[i], Start + bar * piece.BeatsPerBar + i * step, held * step);
            }
        }
    }
}
