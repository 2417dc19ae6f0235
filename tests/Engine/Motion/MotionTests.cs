/*
 * Tests clips, the animator that moves between them, and particles. Slide makes a clip whose
 * progress can be read from the node's x, so the tests need no picture; only the particle colours
 * are read from pixels. Time passes solely through Game.Run, which makes each position and state
 * predictable.
 */
using SkiaSharp;

namespace Engine.Tests;

public sealed class MotionTests : StageTest
{
    /// <summary>
    /// Lasts 0.2 seconds and moves x from 1 to 2. As x starts at 1, a node still at 0 has not been
    /// posed at all.
    /// </summary>
    static Clip Slide(string name, bool loop = false, params ClipEvent[] events)
    {
        var clip = new Clip(name, 0.2f, static (node, share) => node.Position = new(share + 1, 0, 0), loop);
        clip.Events.AddRange(events);
        return clip;
    }

    /// <summary>
    /// In 0.35 seconds the loop plays once and gets 0.15 into its second round: past both events at
    /// 0.1, but not to the one at 0.2. Events at the same time keep their order forwards and
    /// reverse it backwards.
    /// </summary>
    [Theory]
    [InlineData(false, 1, "0 1 2 3")]
    [InlineData(false, -1, "3 2 1 0")]
    [InlineData(true, 1, "0 1 2 3 0 1 2")]
    public void EventsFireOnceEachInTheOrderInWhichTheyArePassed(bool loop, float speed, string expected)
    {
        var player = Hang(new ClipPlayer(), new Talker(Heard)).Get<ClipPlayer>()!;

        player.Play(Slide("count", loop, new(0, "Say", 0), new(0.1f, "Say", 1), new(0.1f, "Say", 2), new(0.2f, "Say", 3)), speed);
        Game.Run(0.35f);

        // The Talker also writes its life events, so only the lines with says count, cut after
        // that word and its space.
        Assert.Equal(expected, string.Join(' ', Heard.Where(line => line.StartsWith("says")).Select(line => line[5..])));
    }

    [Fact]
    public void AClipPosesAtOnceAndStandsStillInAPause()
    {
        var player = Hang(new ClipPlayer());
        Game.Stage.Clock.Scale = 0;

        player.Play(Slide("slide"));
        Assert.Equal(1, player.Node.Position.X);
        Game.Run(1);
        Assert.Equal(1, player.Node.Position.X);

        // Real makes the player ignore the stopped clock, so the clip now runs to its end.
        player.Real = true;
        Game.Run(0.2f);
        Assert.Equal((2, false), (player.Node.Position.X, player.Playing));
    }

    [Fact]
    public void AStateLeadsToItsFollowerWhenItHasPlayed()
    {
        var animator = Hang(new Animator
        {
            Motions = new("idle",
            Slide("idle", loop: true), Slide("jump"))
            { Triggers = { ["up"] = "jump" }, Then = { ["jump"] = "idle" } }
        });

        animator.Trigger("up");
        Game.Run(0.1f);
        Assert.Equal("jump", animator.State);
        Game.Run(0.1f);
        Assert.Equal("idle", animator.State);

        // Holding poses the clip halfway, x = 1 + 0.5. It does not count as played, so the
        // follower is not reached even after a second.
        animator.Hold("jump", 0.5f);
        Game.Run(1);
        Assert.Equal(("jump", 1.5f), (animator.State, animator.Node.Position.X));
    }

    [Fact]
    public void AnAnimatorThatIsGivenOtherMotionsBeginsWithTheirFirst()
    {
        var animator = Hang(new Animator { Motions = new("idle", Slide("idle", loop: true)) });

        animator.Motions = new("fly", Slide("fly"));
        Game.Run(0.3f);

        Assert.Equal(("fly", 2), (animator.State, animator.Node.Position.X));
    }

    /// <summary>
    /// Without ages the three colours spread evenly over 0, 0.5 and 1, so 0.25 is halfway from red
    /// to green. With ages, 0.05 comes before the first and stays red, and 0.6 is halfway between
    /// 0.2 and 1.
    /// </summary>
    [Theory]
    [InlineData(null, 0.25f, 128, 128, 0), InlineData(null, 1, 0, 0, 255)]
    [InlineData(new[] { 0.1f, 0.2f, 1 }, 0.05f, 255, 0, 0), InlineData(new[] { 0.1f, 0.2f, 1 }, 0.6f, 0, 128, 128)]
    public void AParticleHasTheColorOfItsAge(float[]? ages, float age, int red, int green, int blue)
    {
        Game.Stage.Resize(new(9, 16));
        var particles = new Particles { Size = 2000, Colors = [new(255, 0, 0), new(0, 255, 0), new(0, 0, 255)], ColorAges = ages };
        Hang(new Canvas(), particles, new ParticleImage { Sprite = new("white", new(White), 0, 0, 2, 2, 1, 1) });
        // Left is the life that remains. It is set through the returned span, and no frame runs
        // before the picture is taken.
        particles.Emit(1)[0].Left = 1 - age;

        using var pixels = Game.Pixels();

        var seen = pixels.GetPixel(4, 8);
        Assert.InRange(Vector3.Distance(new(red, green, blue), new(seen.Red, seen.Green, seen.Blue)), 0, 3);

        // Two by two pixels of four bytes each make the 16 bytes.
        static SKImage White() => SKImage.FromPixelCopy(new SKImageInfo(2, 2), Enumerable.Repeat((byte)255, 16).ToArray());
    }

    [Fact]
    public void GrainsKeepToTheirLimitAndLeaveAnHeirWhereTheyEnd()
    {
        var heir = Hang(new Particles { Life = 10 });
        // In its 0.5 seconds a grain at speed 2 and heading 90 rises by 1, from (5, 0) to (5, 1).
        // The heir's grains must begin there and not at the heir's own node.
        var thrown = Hang(new Particles { Most = 3, Life = 0.5f, Speed = 2, Heading = 90, Heir = heir });
        thrown.Node.Position = new(5, 0, 0);

        Assert.Equal(3, thrown.Emit(5).Length);
        Game.Run(0.6f);

        Assert.Equal((0, 3), (thrown.Count, heir.Count));
        Assert.True(Vector2.Distance(new(5, 1), heir.Alive[0].Position) < 0.05f);
    }
}
