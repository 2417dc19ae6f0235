/*
 * Goes through the sections of a piece and collects a readable complaint for each rule that is
 * broken. Run checks the melodies note by note, then whether the first melody is covered, then the
 * bass under the planned chords. The list grows with each call of Run, so use a new object for a
 * new check. The wording matters, because tests excuse complaints by how they begin.
 */
using Baker.Sound.Score;

namespace Baker.Sound.Tests;

/// <summary>Looks for wrong notes without ears: melody against chords, leaps, a missing bass, a covered tune.</summary>
public sealed class TheoryCheck(Composition piece)
{
    public List<string> Complaints { get; } = [];

    public TheoryCheck Run()
    {
        foreach (var section in piece.Sections)
        {
            // Notes of 0.12 beats or less are dropped first, so steps and leaps are measured
            // between the notes around an ornament.
            foreach (var (track, notes) in section.Melodies)
                CheckLine(section, track, notes.Where(n => n.Length > 0.12).ToList());
            if (section.Melodies.Count > 0) CheckRegister(section);
            CheckBass(section);
        }
        return this;
    }

    /// <summary>Every chord should be heard with its own bass note, at most half a beat early.</summary>
    void CheckBass(Section section)
    {
        var bass = piece.Tracks.FirstOrDefault(t => t.Name == "bass");
        if (bass == null) return;
        // Any octave will do, and less than 0.6 beats to either side: a bass half a beat off
        // counts, one a whole beat off does not.
        foreach (var (beat, chord) in section.Plan)
            if (!bass.Notes.Any(n => n.Pitch % 12 == chord.Bass && n.Beat > beat - 0.6 && n.Beat < beat + 0.6))
                Complaints.Add($"{section.Name}: no bass under {chord.Symbol} in bar {(int)((beat - section.Start) / piece.BeatsPerBar) + 1}");
    }

    /// <summary>The tune should lie on top: counts how often another part sounds above or beside it.</summary>
    void CheckRegister(Section section)
    {
        var tune = section.Melodies[0].notes;
        var tuneTracks = section.Melodies.Select(m => m.track).ToHashSet();
        foreach (var track in piece.Tracks.Where(t => !tuneTracks.Contains(t.Name) && t.Instrument is not Instruments.Drums))
        {
            // The 0.01 allows for rounded beats: a note on the section's first beat belongs to it,
            // one on the next section's does not.
            var others = track.Notes.Where(n => n.Beat >= section.Start - 0.01 && n.Beat < section.Start + section.Beats - 0.01).ToList();
            // Covered means sounding at the same time from the same pitch up to nine semitones
            // above: for 60, that is 60 to 69.
            int covered = tune.Count(n =>
                others.Any(o => o.Beat < n.Beat + n.Length && o.Beat + o.Length > n.Beat && o.Pitch >= n.Pitch && o.Pitch < n.Pitch + 10));
            // More than a third is too much: of 9 notes 3 may be covered, while 4 are reported as
            // 44%. An empty tune gives 0 > 0, so nothing is divided by zero.
            if (covered * 3 > tune.Count) Complaints.Add($"{section.Name}: {track.Name} covers {covered * 100 / tune.Count}% of the tune");
        }
    }

    void CheckLine(Section section, string track, List<Note> notes)
    {
        // In a bar of four the beats 0 and 2 are strong, in a bar of three just the first.
        double strongEvery = piece.BeatsPerBar == 3 ? 3 : 2;
        for (int i = 0; i < notes.Count; i++)
        {
            var note = notes[i];
            var chord = section.ChordAt(note.Beat);
            bool strong = (note.Beat - section.Start) % strongEvery < 0.01, inChord = chord.Contains(note.Pitch);
            bool resolves = i + 1 < notes.Count && Math.Abs(notes[i + 1].Pitch - note.Pitch) is 1 or 2;
            string where = $"{section.Name} bar {(int)((note.Beat - section.Start) / piece.BeatsPerBar) + 1} {track}: {NoteName.Of(note.Pitch)}";
            // A note outside the chord may pass if the next one is a step away, or if it is short
            // and off the strong beats.
            if (!inChord && !resolves && (strong || note.Length >= 1)) Complaints.Add($"{where} hangs over {chord.Symbol}");
            if (!inChord && note.Length >= 1.5 && chord.Contains(note.Pitch + 11)) Complaints.Add($"{where} rubs a semitone above {chord.Symbol}");
            // Looks 0.6 beats before the end, so a small overhang is allowed: from beat 3 with a
            // change at 4, length 1.5 looks at 3.9 and passes, length 2 looks at 4.4.
            var later = section.ChordAt(note.Beat + Math.Max(0, note.Length - 0.6));
            if (note.Length > 1 && later != chord && !later.Contains(note.Pitch) && !resolves) Complaints.Add($"{where} is held into {later.Symbol}");
            if (i > 0 && Math.Abs(note.Pitch - notes[i - 1].Pitch) > 12) Complaints.Add($"{where} leaps {Math.Abs(note.Pitch - notes[i - 1].Pitch)} semitones");
        }
    }
}
