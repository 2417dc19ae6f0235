/*
 * Renders a composition as plain text for reading. Print writes the heading and the players, then
 * each section with its chords and melodies, and ends with the findings of TheoryCheck. Line lays
 * out one melody, with bars parted by strokes.
 */
using System.Text;
using Baker.Audio.Score;

namespace Baker.Audio.Output;

/// A readable print of a piece: form, chords, and every melody bar by bar.
public static class NoteSheet
{
    public static string Print(Composition piece)
    {
        var text = new StringBuilder();
        text.AppendLine($"{piece.Key}: {piece.Title}");
        text.AppendLine($"{piece.TonicName} {piece.Mode.Name}, {piece.Tempo} bpm, {piece.BeatsPerBar}/4, {piece.Seconds:0.0} s, form {string.Join(" ", piece.Sections.Select(s => s.Name))}");
        text.AppendLine($"Played by {string.Join(", ", piece.Tracks.Select(t => t.Name))}");
        foreach (var section in piece.Sections)
        {
            text.AppendLine().AppendLine($"[{section.Name}]  {section.Chords}");
            foreach (var (track, notes) in section.Melodies) text.AppendLine($"  {track}: {Line(piece, section, notes)}");
        }
        // The check runs once and supplies the summary and both lists below. Parallels go through
        // Distinct in the count as well as in the list, so the two agree.
        var check = new TheoryCheck(piece).Run();
        text.AppendLine().AppendLine($"Strong beats in the chord: {check.StrongInChord} of {check.Strong}; parallels with the bass: {check.Parallels.Distinct().Count()}");
        foreach (var complaint in check.Complaints) text.AppendLine("  ? " + complaint);
        foreach (var parallel in check.Parallels.Distinct()) text.AppendLine("  = " + parallel);
        return text.ToString();
    }

    static string Line(Composition piece, Section section, List<Note> notes)
    {
        // Bars are counted from the section's start. The 0.001 catches beats that rounding left
        // just short of a bar line: 3.9999 in 4/4 still goes to bar 1, not bar 0. A bar in which
        // no note starts forms no group and is not printed.
        var bars = notes.GroupBy(n => (int)((n.Beat - section.Start + 0.001) / piece.BeatsPerBar));
        // A note reads like F4:0.5, its length in beats with at most two decimals; a triplet shows
        // 0.33.
        return string.Join(" | ", bars.Select(bar => string.Join(" ", bar.Select(n => $"{NoteName.Of(n.Pitch)}:{n.Length:0.##}"))));
    }
}
