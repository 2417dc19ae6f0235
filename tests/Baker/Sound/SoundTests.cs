using Baker.Audio.Core;
using Baker.Audio.Music;
using Baker.Audio.Score;

namespace Baker.Audio.Tests;

public sealed class SoundTests
{
    public static TheoryData<string> Pieces => [.. Songbook.All.Select(compose => compose().Key)];

    [Fact]
    public void TheSoundTableNamesOnlySoundsThatAreBaked()
    {
        var named = File.ReadLines(Path.Combine(Job.Root, "content/tables/SoundData.csv")).Skip(1).Select(row => row.Split(',')[3]).Where(path => path != "");

        Assert.Empty(named.Except(Sounds.All.Select(sound => sound.Path)));
    }

    [Theory, MemberData(nameof(Pieces))]
    public void AScoreHasNoWrongNotes(string key)
    {
        var check = new TheoryCheck(Piece(key)).Run();

        Assert.True(check.Complaints.Count == 0, string.Join('\n', check.Complaints));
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

    static Composition Piece(string key) => Songbook.All.Select(compose => compose()).Single(piece => piece.Key == key);
}
