using System.Text.RegularExpressions;

namespace Baker.Sound.Score;

/// <summary>One note, timed in beats. Its slur is the semitones from the note that it grows out of.</summary>
public readonly record struct Note(double Beat, double Length, int Pitch, double Velocity, int Slur = 0);

/// <summary>
/// Melodies are written in scale degrees, so that one line can be sung in every mode:
/// "1e 2e 3q 6q. 5e | 4q r ~h" = degree, ' up or , down an octave, length (w h q e s t=triplet), * grace note.
/// </summary>
public static partial class Melody
{
    [GeneratedRegex(@"^(?<alter>[#b]?)(?<degree>[1-7r~])(?<octave>[',]*)(?<length>[whqest])(?<dot>\.?)(?<grace>\*?)$")]
    private static partial Regex Pattern();

    public static List<Note> Parse(string text, int tonic, Mode mode, double beatsPerBar, double firstBeat = 0)
    {
        var notes = new List<Note>();
        double beat = firstBeat;
        int bar = 0;
        foreach (var barText in text.Split('|'))
        {
            double barStart = beat;
            foreach (var token in barText.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                var match = Pattern().Match(token);
                if (!match.Success) throw new FormatException($"Cannot read '{token}'.");
                double length = "whqest".IndexOf(match.Groups["length"].Value) switch { 0 => 4, 1 => 2, 2 => 1, 3 => 0.5, 4 => 0.25, _ => 1 / 3.0 };
                if (match.Groups["dot"].Length > 0) length *= 1.5;
                string degree = match.Groups["degree"].Value;
                if (degree == "~") notes[^1] = notes[^1] with { Length = notes[^1].Length + length };
                else if (degree != "r") AddNote(match, degree[0] - '1', length);
                beat += length;
            }
            bar++;
            if (Math.Abs(beat - barStart - beatsPerBar) > 0.01) throw new FormatException($"Bar {bar} has {beat - barStart} beats: '{barText}'.");
        }
        return notes;

        void AddNote(Match match, int degree, double length)
        {
            int octave = match.Groups["octave"].Value.Sum(c => c == '\'' ? 12 : -12);
            int alter = match.Groups["alter"].Value switch { "#" => 1, "b" => -1, _ => 0 };
            int pitch = tonic + octave + mode.Steps[degree] + alter;
            bool strong = beat % 2 == 0, off = beat % 1 != 0;
            double velocity = strong ? 0.86 : off ? 0.7 : 0.78, at = beat;
            if (match.Groups["grace"].Length > 0)
            {
                int above = tonic + octave + (degree == 6 ? 12 + mode.Steps[0] : mode.Steps[degree + 1]);
                notes.Add(new(at, 0.11, above, velocity * 0.8));
                at += 0.11;
                length = length - 0.11;
            }
            notes.Add(new(at, length, pitch, velocity));
        }
    }
}
