/*
 * Reads chord symbols into pitch classes and spreads them into playable voicings. Parse splits a
 * symbol into root, shape and optional bass; Section keeps the results as its chord plan. Contains
 * tests a pitch against the chord, and VoiceFrom picks actual pitches, given the voicing before.
 */
using System.Text.RegularExpressions;

namespace Baker.Sound.Score;

/// <summary>A chord from its symbol, such as "Bbmaj7" or "F/A". Pitch classes only.</summary>
public sealed partial record Chord(string Symbol, int Bass, int[] Tones)
{
    /// <summary>
    /// Semitones above the root. The order counts: VoiceFrom drops index 2, the fifth, when voices
    /// are short, and Section.Bass takes index 1 and 2 for its third and fifth.
    /// </summary>
    static readonly Dictionary<string, int[]> Shapes = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["m7"] = [0, 3, 7, 10],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["add9"] = [0, 4, 7, 14],
        ["sus4"] = [0, 5, 7],
        ["7sus4"] = [0, 5, 7, 10],
        ["dim"] = [0, 3, 6],
        ["m7b5"] = [0, 3, 6, 10],
        ["5"] = [0, 7],
    };

    [GeneratedRegex("^([A-G][#b]?)([^/]*)(?:/([A-G][#b]?))?$")]
    private static partial Regex Pattern();

    /// <summary>
    /// "Gm7/F" gives root 7, tones 7, 10, 2, 5 and bass 5. A slash bass is not added to Tones, so
    /// Contains can be false for it. An unknown shape throws.
    /// </summary>
    public static Chord Parse(string symbol)
    {
        var match = Pattern().Match(symbol);
        if (!match.Success || !Shapes.TryGetValue(match.Groups[2].Value, out var shape)) throw new FormatException($"Unknown chord '{symbol}'.");
        int root = NoteName.Parse(match.Groups[1].Value);
        int bass = match.Groups[3].Success ? NoteName.Parse(match.Groups[3].Value) : root;
        return new(symbol, bass, shape.Select(s => (root + s) % 12).ToArray());
    }

    public bool Contains(int midi) => Tones.Contains(midi % 12);

    /// <summary>The inversion that moves least from the voicing before it, near the given centre.</summary>
    public int[] VoiceFrom(int[]? previous, int voices, int centre)
    {
        // With three voices C7 loses its fifth and keeps C, E and Bb, the notes that tell it from
        // other chords.
        var tones = Tones.Length > voices ? Tones.Where((t, i) => i != 2 || Tones.Length <= voices).Take(voices).ToArray() : Tones;
        int[]? best = null;
        double bestCost = double.MaxValue;
        // Thirteen neighbouring pitches hold every pitch class, so some start is always a chord
        // tone and best gets filled.
        for (int start = centre - 9; start <= centre + 3; start++)
        {
            if (!tones.Contains(start % 12)) continue;
            var voicing = new List<int> { start };
            // Climbs through the chord tones, into the next octave if need be, and skips one that
            // would rub a semitone above the last.
            for (int next = start + 1; voicing.Count < voices; next++)
                if (tones.Contains(next % 12) && next - voicing[^1] > 1) voicing.Add(next);
            // An F chord around 60 with nothing before it: 53-57-60 costs 2.0, 57-60-65 costs 0.4
            // and 60-65-69 costs 2.8, so the middle one wins.
            double cost = Math.Abs(voicing.Average() - centre) * 0.6;
            // Adds how far each voice has to move. If the earlier voicing had fewer voices, its
            // top note stands in for the missing ones.
            if (previous != null)
                for (int i = 0; i < voices; i++) cost += Math.Abs(voicing[i] - previous[Math.Min(i, previous.Length - 1)]);
            if (cost < bestCost)
            {
                best = voicing.ToArray();
                bestCost = cost;
            }
        }
        return best!;
    }
}
