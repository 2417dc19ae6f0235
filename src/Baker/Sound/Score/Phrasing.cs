/*
 * Reshapes the lengths, velocities and slurs of a written melody and leaves beats and pitches
 * alone. Section passes each melody through Sing before adding it to a track. Notes must be in
 * order of time, as each is compared with its neighbours.
 */
namespace Baker.Sound.Score;

/// <summary>Turns written notes into sung ones: breath between phrases, slurs on steps, gaps before repeats, a swell with the line.</summary>
public static class Phrasing
{
    public static IEnumerable<Note> Sing(IReadOnlyList<Note> notes, double phraseBeats)
    {
        if (notes.Count == 0) yield break;
        double middle = notes.Average(n => n.Pitch), start = notes[0].Beat;
        for (int i = 0; i < notes.Count; i++)
        {
            var note = notes[i];
            bool joined = i + 1 < notes.Count && notes[i + 1].Beat - note.Beat - note.Length < 0.01;
            // 99 marks a note followed by a rest or by nothing.
            int leap = joined ? Math.Abs(notes[i + 1].Pitch - note.Pitch) : 99;
            // A repeated pitch gets the largest gap, so that it is heard anew, and a step of one
            // or two semitones none.
            double held = leap switch { 0 => 0.82, <= 2 => 1.0, 99 => 0.92, _ => 0.94 };
            double rise = Math.Clamp((note.Pitch - middle) * 0.01, -0.07, 0.07);
            // With 16-beat phrases the swell is 0 at the start and reaches 0.05 at beat 8.
            double arch = 0.05 * Math.Sin(Math.PI * ((note.Beat - start) % phraseBeats) / phraseBeats);
            // Uses the written length of the note before, not the shortened one, or joined notes
            // would seem parted.
            int slur = i > 0 && Math.Abs(notes[i - 1].Beat + notes[i - 1].Length - note.Beat) < 0.01 ? note.Pitch - notes[i - 1].Pitch : 0;
            yield return note with
            {
                Length = note.Length * held,
                Velocity = Math.Clamp(note.Velocity + rise + arch, 0.2, 1),
                Slur = Math.Abs(slur) <= 2 ? slur : 0,
            };
        }
    }
}
