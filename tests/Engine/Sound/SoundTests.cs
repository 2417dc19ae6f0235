/*
 * Tests what the speaker mixes, sample by sample, with sine tones whose right value at any moment
 * is known. Sample gives that value, Ogg and Tone pack it into a Sound, and Listen pulls the mix
 * out as a device would. Calling Listen is what moves connected sound onwards, so the order and
 * length of the calls set the position that later checks count on. One test disconnects the
 * speaker and lets the game's clock do this instead.
 */
namespace Engine.Tests;

public sealed class SoundTests : StageTest
{
    /// <summary>Samples of one wave of the test tone, and its height.</summary>
    const int Wave = 100;
    const float Height = 0.5f;

    static readonly Sound Effect = Tone("effect", 0.5f), Music = Tone("music", 4);

    public SoundTests() => Game.Stage.Speaker.Connected = true;

    [Theory, InlineData(false), InlineData(true)]
    public void ALoopKeepsItsBeatAcrossTheSeam(bool streamed)
    {
        var sound = streamed ? Music : Effect;
        Hang(new Source { Sound = sound, Loop = true }).Play();

        // Two and a half lengths cross the seam twice, and the last 2000 samples lie after both,
        // so errors of the two seams would add up there.
        float[] heard = Listen(sound.Seconds * 2.5f);

        // One sample lost or gained at a seam would put the rest 0.03 off; the packing itself costs a little, most at the ends.
        Assert.InRange(heard.Select((sample, i) => Math.Abs(sample - Sample(i))).TakeLast(2000).Average(), 0, 0.01);
        // The tone itself climbs by at most 0.5 * 2π / 100 = 0.031 a sample, so a step above 0.1
        // would be a click.
        Assert.InRange(LargestStep(heard), 0, 0.1);
    }

    [Theory, InlineData(1, 1), InlineData(2, 0.5f)]
    public void PitchAndVolumeShapeWhatIsHeard(float pitch, float volume)
    {
        Hang(new Source { Sound = Effect, Pitch = pitch, Volume = volume }).Play();

        float[] heard = Listen(1);

        // The last sample that isn't zero marks the end: at pitch 2 the effect takes half its
        // time, and at volume 0.5 its peak falls from 0.5 to 0.25.
        Assert.Equal(Effect.Seconds / pitch, Array.FindLastIndex(heard, sample => sample != 0) / (double)Speaker.Rate, tolerance: 0.001);
        Assert.Equal(Height * volume, heard.Max(), tolerance: 0.03);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void SwitchedOffItFallsSilentWithoutAClickAndOnlyALoopComesBack(bool loop)
    {
        var source = Hang(new Source { Sound = Music, Loop = loop });
        source.Play();
        float[] before = Listen(0.1005f);

        source.Node.Active = false;
        float[] off = Listen(0.1f);
        source.Node.Active = true;

        // The last sample from before the switch is put in front, so that a jump right at the cut
        // is measured too. The sound has 500 samples to fade out before it must be exactly zero.
        Assert.InRange(LargestStep([before[^1], .. off]), 0, 0.1);
        Assert.All(off[500..], sample => Assert.Equal(0, sample));
        Assert.Equal((loop, loop), (source.Playing, Listen(0.1f).Max() > 0.4));
    }

    [Fact]
    public void ATuneLeavesSlowlyAndComesBackSlowlyWhereItWas()
    {
        var tune = Hang(new Source { Sound = Music, Loop = true, FadeIn = 0.5f, FadeOut = 0.5f });
        tune.Play();
        Listen(1);

        tune.Enabled = false;
        float[] leaving = Listen(0.5f);
        float[] gone = Listen(0.7f);
        tune.Enabled = true;
        float[] coming = Listen(0.6f);

        // Loudness takes the peak of one whole wave around the quarter second, the middle of a
        // half-second fade, where the volume should be half.
        Assert.Equal(0.5f, Loudness(leaving), tolerance: 0.02);
        Assert.Equal(0, gone[100..].Max());
        Assert.Equal(0.5f, Loudness(coming), tolerance: 0.02);
        // The tune has moved on by 1 + 0.5 + 0.6 seconds. The 0.7 seconds of silence are not
        // counted, which shows that it stood still while switched off.
        Assert.Equal(Sample(leaving.Length + coming.Length + Speaker.Rate - 1), coming[^1], tolerance: 0.1);
        Assert.Equal(["music", "music"], Game.Heard);

        static float Loudness(float[] heard) => heard.AsSpan(Speaker.Rate / 4 - Wave / 2, Wave).ToArray().Max() / Height;
    }

    [Fact]
    public void WithoutADeviceASoundWaitsForItsNodeAndLastsAsLongAsEver()
    {
        Game.Stage.Speaker.Connected = false;
        // Game time stands still, so the sound can only end by real time: one second of waiting
        // for its node and then its own half second make 1.5.
        Game.Stage.Clock.Scale = 0;
        var channel = Hang();
        channel.Active = false;
        var source = channel.Add<Source>();
        source.Sound = Effect;
        source.Play();
        Game.Run(1);
        Assert.Empty(Game.Heard);

        channel.Active = true;
        Game.RunUntil(() => !source.Playing);

        Assert.Equal(["effect"], Game.Heard);
        Assert.Equal(1.5, Game.Stage.Clock.Real, tolerance: 0.02);
    }

    [Fact]
    public void TooManySoundsAtOnceAreBentBelowFullScaleInsteadOfCutOff()
    {
        // Three equal tones in step add up to a peak of 1.5, well above full scale.
        for (int i = 0; i < 3; i++) Hang(new Source { Sound = Effect }).Play();

        float[] heard = Listen(0.1f);

        Assert.InRange(heard.Max(), 0.9f, 0.99f);
        Assert.InRange(heard.Min(), -0.99f, -0.9f);
        // Tops that are cut off show as equal neighbours near the peak; a bent wave keeps its
        // curve.
        Assert.DoesNotContain(heard.Zip(heard.Skip(1)), pair => pair.First > 0.8f && pair.First == pair.Second);
    }

    [Fact]
    public void ADamagedSoundIsReportedAndTheOthersPlayOn()
    {
        byte[] ogg = Ogg(0.5f);
        // Leaves the first 100 bytes as they were, so the sound can still be made and fails only
        // when it is played. The failure comes out of the next frame, whereas a file cut to 35
        // bytes is refused by the constructor.
        ogg.AsSpan(100, 500).Clear();
        Hang(new Source { Sound = new("damaged", ogg) }).Play();
        Hang(new Source { Sound = Effect }).Play();

        Assert.Equal(Height, Listen(0.1f).Max(), tolerance: 0.03);
        Assert.Throws<AggregateException>(Game.Frame);
        Assert.Throws<InvalidDataException>(() => new Sound("cut", ogg[..35]));
    }

    static float Sample(int at) => Height * MathF.Sin(at % Wave * MathF.Tau / Wave);

    /// <summary>
    /// Rounds the length up to whole waves, so that the end of the tone runs straight on into its
    /// beginning when looped.
    /// </summary>
    static byte[] Ogg(float seconds) =>
        Baker.Sound.OggFile.Encode(Baker.Sound.Core.Waveform.Mono(
            [.. Enumerable.Range(0, (int)MathF.Ceiling(seconds * Speaker.Rate / Wave) * Wave).Select(Sample)]));

    static Sound Tone(string name, float seconds) => new(name, Ogg(seconds));

    static float LargestStep(float[] samples) => samples.Zip(samples.Skip(1), (a, b) => Math.Abs(a - b)).Max();

    float[] Listen(float seconds)
    {
        var mix = new Vector2[(int)(seconds * Speaker.Rate)];
        // Asks for blocks of 256 samples, the last one shorter if need be, and keeps one of the
        // two channels.
        for (int at = 0; at < mix.Length; at += 256) Game.Stage.Speaker.Mix(mix.AsSpan(at, Math.Min(256, mix.Length - at)));
        return [.. mix.Select(pair => pair.X)];
    }
}
