/*
 * Turns pattern text into timed notes in two lazy steps: Read yields each symbol with its beat and
 * length, and OverChords cuts those notes at the chord changes in plan.
 */
namespace Baker.Audio.Score;

/// <summary>Reads pattern texts, in which each character is one equal step of a bar.</summary>
public sealed partial class Section
{
    /// <summary>Splits held notes where the chord changes; a note just before a change already takes the new chord.</summary>
    IEnumerable<(char symbol, double beat, double length, Chord chord, bool continued)> OverChords(string pattern)
    {
        foreach (var (symbol, beat, length) in Read(pattern))
        {
            var changes = plan.Where(p => p.beat > beat + 0.01 && p.beat < beat + length - 0.01).Select(p => p.beat).ToList();
            // A note held from beat 3.5 with a change at 4 lies 0.5 before it, so it takes the new
            // chord and isn't cut there.
            bool early = changes.Count > 0 && changes[0] - beat <= 0.51;
            var chord = ChordAt(early ? changes[0] : beat);
            if (early) changes.RemoveAt(0);
            double start = beat;
            foreach (double change in changes)
            {
                // Later pieces of a digit keep their symbol, while those of other symbols become
                // 'R'.
                yield return (start == beat ? symbol : char.IsDigit(symbol) ? symbol : 'R', start, change - start, chord, start != beat);
                (start, chord) = (change, ChordAt(change));
            }
            yield return (start == beat || char.IsDigit(symbol) ? symbol : 'R', start, beat + length - start, chord, start != beat);
        }
    }

    IEnumerable<(char symbol, double beat, double length)> Read(string pattern)
    {
        var bars = pattern.Replace(" ", "").Split('|');
        for (int bar = 0; bar * piece.BeatsPerBar < Beats - 0.001; bar++)
        {
            // A pattern shorter than the section starts again from its first bar.
            string steps = bars[bar % bars.Length];
            double step = piece.BeatsPerBar / steps.Length;
            for (int i = 0; i < steps.Length; i++)
            {
                // A hold never crosses the bar line: a '-' that opens a bar is skipped like a
                // rest.
                if (steps[i] is '.' or '-') continue;
                int held = 1;
                while (i + held < steps.Length && steps[i + held] == '-') held++;
                yield return (steps[i], Start + bar * piece.BeatsPerBar + i * step, held * step);
            }
        }
    }
}
