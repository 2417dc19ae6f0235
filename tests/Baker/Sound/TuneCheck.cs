/*
 * Measures how much of the tune can be made out in the finished sound. For each longer note of a
 * section's first melody it compares the level of the pitches around the tune and takes the
 * strongest, which should be the written one. The result is the percentage of the worst section,
 * so a clear chorus cannot hide a buried verse.
 */
using Baker.Sound.Core;
using Baker.Sound.Instruments;
using Baker.Sound.Score;

namespace Baker.Sound.Tests;

/// <summary>Listens for the tune in the finished mix: is each written note the strongest one in the tune's range?</summary>
public static class TuneCheck
{
    public static int PercentHeard(Composition piece, Waveform mix)
    {
        double worst = 1;
        foreach (var section in piece.Sections.Where(s => s.Melodies.Count > 0))
        {
            var notes = section.Melodies[0].notes.Where(n => n.Length > 0.3).ToList();
            int low = notes.Min(n => n.Pitch) - 1, high = notes.Max(n => n.Pitch) + 1;
            // The remainder ignores octaves, so a note that is strongest an octave off still
            // counts as heard.
            int heard = notes.Count(n => (Strongest(piece, mix, n, low, high) - n.Pitch) % 12 == 0);
            worst = Math.Min(worst, (double)heard / notes.Count);
        }
        return (int)(worst * 100);
    }

    static int Strongest(Composition piece, Waveform mix, Note note, int low, int high)
    {
        int start = Waveform.Samples(piece.TimeOf(note.Beat) + 0.02), length = Waveform.Samples(Math.Min(0.35, note.Length * 57 / piece.Tempo));
        // Twelve pitches more than the candidates, because the next line also reads the octave
        // above the highest: 60 to 72 needs levels up to 84.
        var level = Enumerable.Range(low, high - low + 13).Select(pitch => LevelAt(mix, Pitch.ToHz(pitch), start, length)).ToArray();
        return Enumerable.Range(low, high - low + 1).MaxBy(pitch => level[pitch - low] + 0.5 * level[pitch - low + 12]);
    }

    static double LevelAt(Waveform mix, double hz, int start, int length)
    {
        // The Goertzel recurrence for a single frequency. It takes every second sample, hence 4π
        // and not 2π, and hz must stay below a quarter of the rate.
        double turn = 2 * Math.Cos(4 * Math.PI * hz / Waveform.Rate), y1 = 0, y2 = 0;
        for (int i = 0; i < length && start + i < mix.Length; i += 2)
        {
            double window = 0.5 - 0.5 * Math.Cos(2 * Math.PI * i / length);
            double y = window * (mix.Left[start + i] + mix.Right[start + i]) + turn * y1 - y2;
            y2 = y1;
            y1 = y;
        }
        // Rounding can push a power near zero below it, and the root would then be NaN.
        return Math.Sqrt(Math.Max(0, y1 * y1 + y2 * y2 - turn * y1 * y2));
    }
}
