/*
 * Builds the coin sounds from one shared recipe, Coin, which layers two bell notes with two short
 * metal clinks. A step from 0 to 4 picks the note from Motif; a step outside that range throws
 * once the layers are read.
 */
using Baker.Sound.Instruments;
using Baker.Sound.Score;
using static Baker.Sound.Effects.Tuned;
using static Baker.Sound.Instruments.Strokes;

namespace Baker.Sound.Effects;

/// <summary>Coins and gems, picked up, showered and spent.</summary>
public static class Coins
{
    /// <summary>The five notes of the motif, in its order: coins picked up one after another hum the family tune.</summary>
    static readonly string[] Motif = ["F5", "G5", "A5", "D6", "C6"];

    static IEnumerable<Layer> Coin(int step, double at = 0, double db = 0, double pan = 0)
    {
        int note = NoteName.Parse(Motif[step]);
        double hz = Pitch.ToHz(note);
        yield return Note(StruckBar.MusicBox, Motif[step], at + 0.012, db - 2, pan, 0.2);
        // Twelve semitones up, so the celesta doubles the music box an octave higher.
        yield return Note(StruckBar.Celesta, NoteName.Of(note + 12), at + 0.012, db - 1, pan, 0.2);
        yield return new(Metal(hz * 4.7, 0.05, 1, 1.34, 1.98, 2.46), at, db - 8, pan);
        yield return new(Metal(hz * 6.1, 0.02, 1, 1.51), at + 0.03, db - 11, pan);
    }

    /// <summary>
    /// The power of 0.8 makes the shower thicken: before the random shift the first gap is about
    /// 0.077 seconds and the last 0.031. The closing run starts at 1.25, as the last coins fall.
    /// </summary>
    public static IEnumerable<Effect> All =>
    [
        .. Enumerable.Range(0, 5).Select(step => new Effect($"coin_{step + 1}", Level.Coin, 0.06, _ => Coin(step))),
        new("coin_shower", Level.Event, 0.15, r =>
        [
            .. Enumerable.Range(0, 34)
                .SelectMany(i => Coin(r.Next(5), 1.3 * Math.Pow(i / 34.0, 0.8) + r.NextDouble() * 0.03, -6 - r.NextDouble() * 8, r.NextDouble() * 1.5 - 0.75)),
            .. Run(StruckBar.Celesta, "F5 A5 C6 F6", 1.25, 0.06, -1),
        ]),
        new("coin_spend", Level.Coin, 0.05, _ => [.. Coin(2), .. Coin(0, 0.07, -2, 0.2), new(Tone(300, 200, 0.02, 0.03), 0.13, -4)]),
        new("gem", Level.Coin, 0.25, r => [Note(StruckBar.GlassBell, "C6"), Note(StruckBar.GlassBell, "G6", 0.05, -2, 0.2), .. Sparkle(r, 0.08, 0.2, 3, -12)]),
    ];
}
