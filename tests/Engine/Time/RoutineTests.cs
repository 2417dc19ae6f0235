/*
 * Tests when routines and timers of a component go on and what ends them. A Talker with a log of
 * its own serves only as their owner, while the steps write to Heard. Time passes only through
 * Game.Run and Game.Frame, so moments can be given as exact frame numbers.
 */
namespace Engine.Tests;

public sealed class RoutineTests : StageTest
{
    readonly Talker owner;

    public RoutineTests() => owner = Hang(new Talker([]));

    /// <summary>
    /// At 60 frames a second, 0.1 seconds end at frame 6. Doubled speed brings one second down to
    /// 30 frames, unless it is real time, which stays at 60. No wait ends before frame 1, and at
    /// scale 0 game time never gets there.
    /// </summary>
    [Theory]
    [InlineData(0, false, 1, 1)]
    [InlineData(0.1f, false, 1, 6)]
    [InlineData(0.7f, false, 1, 42)]
    [InlineData(1, false, 2, 30)]
    [InlineData(1, true, 2, 60)]
    [InlineData(1, true, 0, 60)]
    [InlineData(1, false, 0, null)]
    public void AWaitEndsByItsOwnClock(float seconds, bool real, float scale, int? frames)
    {
        Game.Stage.Clock.Scale = scale;
        long? rang = null;

        owner.After(seconds, () => rang = Game.Stage.Clock.Frames, real);
        Game.Run(2);

        Assert.Equal(frames, rang);
    }

    [Fact]
    public void WaitsThatEndTogetherGoOnInTheOrderInWhichTheyBegan()
    {
        owner.Run(Twice());
        // Both end at frame 6, but the wait for five frames began only at frame 1, after this one,
        // and so goes on second.
        owner.After(0.1f, () => Heard.Add("began second"));
        Game.Run(0.2f);
        Assert.Equal(["began second", "began third"], Heard);

        IEnumerator<Wait> Twice()
        {
            yield return Wait.Frame;
            yield return Wait.Frames(5);
            Heard.Add("began third");
        }
    }

    [Fact]
    public void SwitchingTheNodeOffEndsRoutinesButSwitchingTheComponentOffDoesNot()
    {
        owner.After(0.1f, () => Heard.Add("before"));
        owner.Node.Active = false;
        owner.Node.Active = true;
        owner.After(0.1f, () => Heard.Add("after"));
        owner.Enabled = false;

        Game.Run(1);

        Assert.Equal(["after"], Heard);
    }

    [Fact]
    public void ARoutineThatDestroysItsOwnerInItsFirstStretchEndsThere()
    {
        owner.Run(Steps());
        Game.Run(0.1f);
        Assert.Empty(Heard);

        IEnumerator<Wait> Steps()
        {
            // Runs before the first yield, so the routine hands back a wait when its owner is
            // already gone; that wait must never be resumed.
            owner.Node.DestroyNow();
            yield return Wait.Frame;
            Heard.Add("ghost");
        }
    }

    [Fact]
    public void AConditionThatThrowsEndsOnlyItsOwnRoutine()
    {
        owner.Run(new[] { Wait.Until(() => throw new InvalidOperationException()) }.AsEnumerable().GetEnumerator());
        owner.Every(0.1f, () => Heard.Add("tick"));

        Assert.Throws<AggregateException>(Game.Frame);
        Game.Run(0.2f);

        // The ticks are six frames apart, so three in about 13 frames show that the failure cost
        // none of them.
        Assert.Equal(3, Heard.Count);
    }
}
