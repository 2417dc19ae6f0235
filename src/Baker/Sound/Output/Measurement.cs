/*
 * Turns a finished sound into one row of figures for a text table. Of does the measuring: it takes
 * loudness and peak from shared helpers and works out range, band shares, width and seam here.
 * Header and ToString print the titles and the row in the same column order, so they must be
 * changed together.
 */
using Baker.Audio.Core;

namespace Baker.Audio.Output;

/// What can be judged without ears: loudness, peaks, tone balance, width and the loop seam.
public sealed record Measurement(string Key, double Seconds, double Lufs, double Loudest, double PeakDb, double Range, double[] Bands, double Width, double Seam)
{
    /// <summary>
    /// Of leaves this and the next two null; a caller sets them by initializer or with-expression.
    /// A null prints as blanks of the same width, so the columns stay in line.
    /// </summary>
    public int? TuneHeard { get; init; }
    public double? OverHome { get; init; }
    public double? OverFight { get; init; }

    /// <summary>
    /// Six edges make five neighbouring bands. Another edge adds a column to each row, but Header
    /// is fixed text and needs its title added by hand.
    /// </summary>
    public static readonly double[] Edges = [20, 60, 250, 2000, 5000, 16000];
    public static string Header => "key                    sec   LUFS  100ms   peak  range  <60%  -250  -2k%  -5k% -16k%  width  seam tune%  >home >fight";

    public override string ToString() =>
        $"{Key,-20} {Seconds,6:0.00} {Lufs,6:0.0} {Loudest,6:0.0} {PeakDb,6:0.0} {Range,6:0.0} {string.Join(" ", Bands.Select(b => $"{b * 100,5:0.0}"))} {Width,6:0.00} {Seam,5:0.00} {TuneHeard,5} {OverHome,6:0.0} {OverFight,6:0.0}";

    /// <summary>
    /// Needs at least four samples, because SeamJump starts four before the end.
    /// </summary>
    public static Measurement Of(string key, Sound sound)
    {
        // Near-silent blocks are dropped so that pauses and tails don't widen the range; the
        // sorting makes the percentiles below simple look-ups.
        var blocks = Loudness.BlockPowers(sound, 3, 0.5).Select(Loudness.ToLufs).Where(l => l > -60).Order().ToArray();
        // With 40 blocks this is block 38 minus block 4, so a few extreme moments don't count.
        // Under four blocks there is too little to compare, and the range is 0.
        double range = blocks.Length < 4 ? 0 : blocks[(int)(blocks.Length * 0.95)] - blocks[(int)(blocks.Length * 0.1)];
        return new(key, sound.Seconds, Loudness.Integrated(sound), Loudness.Loudest(sound), Decibel.FromGain(sound.Peak()), range, BandShares(sound), SideShare(sound), SeamJump(sound));
    }

    /// <summary>
    /// Gives 0 when both channels are equal and 1 when only one sounds; left 0.5 against right 0.25
    /// gives 0.25 / 0.75 = 0.33.
    /// </summary>
    static double SideShare(Sound sound)
    {
        double mid = 0, side = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            mid += Math.Pow(sound.Left[i] + sound.Right[i], 2);
            side += Math.Pow(sound.Left[i] - sound.Right[i], 2);
        }
        // The root turns a ratio of powers into one of amplitudes, and the floor makes silence 0
        // instead of NaN.
        return Math.Sqrt(side / Math.Max(mid, 1e-12));
    }

    /// Step in slope where the end meets the start, against the largest such step inside the sound.
    static double SeamJump(Sound sound)
    {
        var x = sound.Left;
        // The second difference is 0 on a straight line and large at a kink. The indices wrap, so
        // the last samples are followed by the first.
        double Bend(int i) => Math.Abs(x[i % x.Length] - 2 * x[(i + 1) % x.Length] + x[(i + 2) % x.Length]);
        var inside = Enumerable.Range(0, x.Length - 2).Where(i => i % 7 == 0).Select(Bend).Order().ToArray();
        // The 99.9% point is used, so that a rare click inside the sound doesn't hide a bad seam.
        double usual = inside[(int)(inside.Length * 0.999)];
        // These six positions include the two whose three samples straddle the seam. A result near
        // 1 or below means the seam is no rougher than the sound itself.
        return Enumerable.Range(x.Length - 4, 6).Max(Bend) / Math.Max(usual, 1e-9);
    }

    /// <summary>
    /// Shares are of the energy between the outer edges only and add up to 1; silence gives zeros,
    /// thanks to the floor on the total.
    /// </summary>
    static double[] BandShares(Sound sound)
    {
        var power = Spectrum.Average(sound);
        var shares = Edges.Zip(Edges.Skip(1), (from, to) => Spectrum.Between(power, from, to)).ToArray();
        double total = Math.Max(shares.Sum(), 1e-12);
        return shares.Select(s => s / total).ToArray();
    }
}
