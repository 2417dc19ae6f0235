namespace Client.Tests;

public sealed class AudioTests : IDisposable
{
    readonly Game game = Game.Empty();

    static AudioModule Audio => AudioModule.Instance;
    static string[] Sounding =>
        [.. Audio.Node.AllBelow<Source>().Where(source => source.Playing).Select(source => Path.GetFileName(source.Sound!.Name)).Order()];

    public void Dispose() => game.Dispose();

    [Fact]
    public void MusicReplacesOtherMusicButDoesNotStartOver()
    {
        Audio.Sound_Custom("bgm_login");
        Audio.Sound_Custom("bgm_home");
        Audio.Sound_Custom("bgm_home");
        Audio.Sound_Custom("no such key");

        Assert.Equal(["bgm_home"], Sounding);
        Assert.Equal(2, game.Heard.Count);
    }

    [Fact]
    public void ASoundCutsItsOwnEchoAndIsClearedAwayAfterwards()
    {
        Audio.Sound_UI("TipsFrame(Clone)", "in");
        Audio.Sound_UI("TipsFrame", "in");
        Assert.Single(Sounding);

        game.Run(3);
        Assert.Empty(Audio.Node.AllBelow<Source>());
    }

    [Fact]
    public void MusicAskedForInSilenceSoundsOnceNeitherSwitchNorPlayMutesIt()
    {
        Audio.Music = false;
        Audio.Sound_Custom("bgm_home");
        Audio.PlayingAd = true;
        Audio.Music = true;
        Assert.Empty(Sounding);

        Audio.PlayingAd = false;
        Assert.Equal(["bgm_home"], Sounding);
    }
}
