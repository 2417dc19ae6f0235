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
    public void ATuneThatMadeWayGoesOnWhereItWas()
    {
        game.Stage.Speaker.Connected = true;
        Audio.Sound_Custom("bgm_home");
        Vector2[] first = Listen(1.5f);
        Audio.Sound_Custom("bgm_win");
        Listen(1);

        Audio.Sound_Custom("bgm_home");
        Listen(1);

        // Once all fades are over, nothing of its beginning is heard again.
        Assert.DoesNotContain(Listen(0.01f)[0], first);
        Assert.Equal(["bgm_home"], Sounding);
    }

    [Theory]
    [InlineData("fire2")]
    [InlineData("fire11")]
    [InlineData("hit_wind_1")]
    public void NoBlowIsCutShortBeforeItsLoudestMoment(string key)
    {
        game.Stage.Speaker.Connected = true;
        Audio.Sound_Blow(key);
        float[] levels = [.. Listen(0.5f).Chunk(Speaker.Rate / Clock.FramesPerSecond).Select(frame => frame.Sum(sample => sample.LengthSquared()))];
        int loudest = levels.IndexOf(levels.Max());
        game.Run(1);
        game.Heard.Clear();

        int frames = 0;
        for (; game.Heard.Count < 2; frames++)
        {
            Audio.Sound_Blow(key);
            game.Frame();
        }

        Assert.InRange(loudest, 0, frames - 3);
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
    public void AHailOfBlowsIsThinnedOutAndNoTwoInARowSoundAlike()
    {
        List<float> pitches = [];
        game.Stage.Speaker.Started += source => pitches.Add(source.Pitch);

        for (int frame = 0; frame < 60; frame++)
        {
            Audio.Sound_Blow("hit_fire_1");
            Audio.Sound_Blow("hit_fire_1");
            game.Frame();
        }

        Assert.InRange(pitches.Count, 6, 12);
        Assert.All(pitches.Zip(pitches.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
    }

    [Theory]
    [InlineData("bgm_win")]
    [InlineData("bgm_fight_1")]
    public void ALayerHeedsTheMusicSwitchAndEndsWithItsFight(string next)
    {
        Audio.Sound_Custom("bgm_fight_1");
        Audio.Sound_Layer("bgm_boss");
        Assert.Equal(["bgm_boss", "bgm_fight_1"], Sounding);

        Audio.Music = false;
        Assert.Empty(Sounding);

        Audio.Music = true;
        Audio.Sound_Custom(next);
        Assert.Equal([next], Sounding);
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

    Vector2[] Listen(float seconds)
    {
        var mix = new Vector2[(int)(seconds * Speaker.Rate)];
        game.Stage.Speaker.Mix(mix);
        return mix;
    }
}
