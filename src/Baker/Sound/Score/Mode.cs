/*
 * Holds the scales as semitone steps and converts between note names and MIDI numbers. Melody
 * looks up a degree in Steps by its number less one, and Section.Approach asks whether a pitch
 * lies in the scale. So a mode needs seven rising steps below 12, starting at 0.
 */
namespace Baker.Sound.Score;

/// <summary>A scale: how many semitones each of its seven degrees lies above the first.</summary>
public sealed record Mode(int[] Steps)
{
    public static readonly Mode Ionian = new([0, 2, 4, 5, 7, 9, 11]);
    public static readonly Mode Dorian = new([0, 2, 3, 5, 7, 9, 10]);
    public static readonly Mode Phrygian = new([0, 1, 3, 5, 7, 8, 10]);
    public static readonly Mode PhrygianDominant = new([0, 1, 4, 5, 7, 8, 10]);
    public static readonly Mode Lydian = new([0, 2, 4, 6, 7, 9, 11]);
    public static readonly Mode Mixolydian = new([0, 2, 4, 5, 7, 9, 10]);
    public static readonly Mode Aeolian = new([0, 2, 3, 5, 7, 8, 10]);
    public static readonly Mode HarmonicMinor = new([0, 2, 3, 5, 7, 8, 11]);
}

/// <summary>Between the names of notes and their numbers.</summary>
public static class NoteName
{
    /// <summary>
    /// The index is the pitch class, with C at 0.
    /// </summary>
    static readonly string[] Names = ["C", "C#", "D", "Eb", "E", "F", "F#", "G", "G#", "A", "Bb", "B"];

    /// <summary>
    /// Octaves change at C, and 60 is C4. The number must not be negative.
    /// </summary>
    public static string Of(int midi) => Names[midi % 12] + (midi / 12 - 1);

    /// <summary>"F4" -> 65, "Bb" -> 10.</summary>
    public static int Parse(string text)
    {
        // The position in the string is the semitone, with blanks where the black keys lie: C 0, D
        // 2, E 4, F 5.
        int pitch = "C D EF G A B".IndexOf(text[0]);
        int at = 1;
        if (text.Length > at && text[at] == '#') { pitch++; at++; }
        else if (text.Length > at && text[at] == 'b') { pitch--; at++; }
        // With an octave "F4" gives 5 + 12 * 5 = 65. Without one the result is wrapped to 0-11, so
        // "Cb" gives 11 and not -1.
        return text.Length > at ? pitch + 12 * (int.Parse(text[at..]) + 1) : (pitch + 12) % 12;
    }
}
