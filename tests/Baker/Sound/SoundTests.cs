/*
 * Checks the sound table, the scores and one finished mix. Names and tunes are compared through
 * the rows of the table, scores go through TheoryCheck, and the login piece is performed and then
 * measured for loudness, peak and an audible tune. Complaints that a piece draws on purpose are
 * listed by key in Meant, and any other complaint fails.
 */
using Baker.Sound.Core;
using Baker.Sound.Music;
using Baker.Sound.Score;

namespace Baker.Sound.Tests;

public sealed class SoundTests
{
    /// <summary>Where a piece is allowed to break the rules: the beginnings of the complaints that it may draw.</summary>
    static readonly Dictionary<string, string[]> Meant = new()
    {
        // A glissando passes every note.
        ["bgm_go_down"] = ["All bar 1 ", "All: no bass under"],
        // Tension is all that this layer is for.
        ["bgm_boss"] = ["Breath in bar 3 horns", "Breath out bar 2 bells", "Breath out bar 5 "],
        ["bgm_fight_8"] = ["C bar 1 violins: C6", "C bar 1 flute: C6"],
        ["bgm_fight_10"] = ["B: music box covers"],
    };

    /// <summary>
    /// Keys rather than pieces, so that a test case carries a plain string and Piece composes the
    /// score anew.
    /// </summary>
    public static TheoryData<string> Pieces => [.. Songbook.All.Select(compose => compose().Key)];

    [Fact]
    public void TheSoundTableNamesOnlySoundsThatAreBaked()
    {
        var named = Rows().Select(row => row[3]).Where(path => path != "");

        Assert.Empty(named.Except(Sounds.All.Select(sound => sound.Path)));
    }

    [Fact]
    public void EveryCountryHasATuneOfItsOwn()
    {
        string[] tunes = [.. Rows().Where(row => row[0].StartsWith("bgm_fight_")).Select(row => row[3])];

        // Twelve different tunes in twelve rows: the second count catches a further row that
        // repeats a tune.
        Assert.Equal(12, tunes.Distinct().Count());
        Assert.Equal(12, tunes.Length);
    }

    [Theory, MemberData(nameof(Pieces))]
    public void AScoreHasNoWrongNotes(string key)
    {
        var complaints = new TheoryCheck(Piece(key)).Run().Complaints;

        // Matches by beginning, so the blank that ends "All bar 1 " keeps bar 10 from being
        // excused too.
        Assert.DoesNotContain(complaints, complaint => !Meant.GetValueOrDefault(key, []).Any(complaint.StartsWith));
    }

    [Fact]
    public void AFinishedMixIsAsLoudAsItsScoreSaysAndItsTuneIsOnTop()
    {
        var piece = Piece("bgm_login");

        var mix = new Performer(piece).Perform();

        Assert.Equal(piece.Loudness, Loudness.Integrated(mix), tolerance: 0.5);
        Assert.InRange(mix.Peak(), 0, Decibel.ToGain(-1));
        Assert.InRange(TuneCheck.PercentHeard(piece, mix), 80, 100);
    }

    /// <summary>
    /// Splits at every comma, so the cells up to the path in the fourth must not contain one.
    /// </summary>
    static IEnumerable<string[]> Rows() => File.ReadLines(Path.Combine(Job.Root, "content/tables/SoundData.csv")).Skip(1).Select(row => row.Split(','));

    static Composition Piece(string key) => Songbook.All.Select(compose => compose()).Single(piece => piece.Key == key);
}
