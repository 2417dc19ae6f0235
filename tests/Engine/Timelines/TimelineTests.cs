/*
 * Checks in which order a TimelinePlayer starts and ends the clips on its tracks, through pauses,
 * destruction and late binding. Play builds the timeline, hangs player and actor on the stage and
 * starts it. Speech clips then write "plays" and "rests" to Heard, which the tests compare once
 * game time has run.
 */
namespace Engine.Tests;

public sealed class TimelineTests : StageTest
{
    readonly TimelinePlayer player = new();
    readonly Node actor = new("actor");

    void Play(params Track[] tracks)
    {
        player.Timeline = new(tracks);
        Hang(player, actor);
        player.Play();
    }

    Cue Says(string name, float start, float length = 0, Action? then = null) => Cue.At(start, new Speech(name, Heard, then), length);

    [Fact]
    public void CuesWithinOneFrameAllHappenInTheOrderOfTheirTimes()
    {
        // The late track is listed first, so going track by track would put c ahead of a. Clip a
        // ends at 0.006, before b starts at 0.008; b and c have no length and rest right after
        // they play.
        Play(new Track("late", Says("c", 0.012f)), new Track("early", Says("a", 0.004f, 0.002f), Says("b", 0.008f)));

        Game.Run(0.1f);

        Assert.Equal(["a plays", "a rests", "b plays", "b rests", "c plays", "c rests"], Heard);
        Assert.False(player.Playing);
    }

    [Fact]
    public void ACueThatPausesHoldsTheSceneAtItsStartAndResumingStartsWhatIsUnderWayAgain()
    {
        bool waited = false;
        Play(new Track("walk", Cue.Pose(0, 2, (node, share) => node.Position = new(share, 0, 0))) { Path = "actor" },
            new Track("script", Says("wait", 0.505f, 0.1f, PauseOnce), Says("next", 0.506f)));

        Game.Run(5);
        // The pose runs from 0 to 2, so a halt at 0.505 gives 0.505 / 2 = 0.2525.
        Assert.Equal(0.2525f, actor.Position.X, 0.0001f);
        Assert.Equal(["wait plays", "wait rests"], Heard);

        player.Resume();
        Game.Run(5);
        Assert.Equal(1, actor.Position.X);
        // Resuming at 0.505 plays "wait" again, and "next" at 0.506 falls inside it, before its
        // end at 0.605.
        Assert.Equal(["wait plays", "next plays", "next rests", "wait rests"], Heard[2..]);

        void PauseOnce()
        {
            // The clip plays a second time on resuming; without the flag it would pause again.
            if (!waited) player.Pause();
            waited = true;
        }
    }

    [Fact]
    public void NothingHappensAfterACueThatDestroysTheScene()
    {
        Play(new Track("script", Says("end", 0.1f, then: () => player.Node.Destroy()), Says("after", 0.1f)));

        Game.Run(1);

        Assert.Equal(["end plays", "end rests"], Heard);
    }

    [Fact]
    public void AnActiveTrackSwitchesItsNodeAlsoWhenThatIsBoundLate()
    {
        var track = new ActiveTrack("lamp", Cue.During(1, 2));
        Play(track, new Track("script", Says("end", 3)));
        Game.Run(0.2f);
        player.Bind(track, actor);

        // Samples fall near 0.9, 1.6 and 2.3: before, within and after the cue from 1 to 2.
        bool[] lit = [.. Enumerable.Range(0, 3).Select(_ =>
        {
            Game.Run(0.7f);
            return actor.Active;
        })];

        Assert.Equal([false, true, false], lit);
    }

    sealed class Speech(string name, List<string> said, Action? then) : ClipAsset
    {
        public override ClipBehaviour CreatePlayable() => new Speaking(name, said, then);
    }

    sealed class Speaking(string name, List<string> said, Action? then) : ClipBehaviour
    {
        public override void OnBehaviourPlay()
        {
            said.Add(name + " plays");
            then?.Invoke();
        }

        public override void OnBehaviourPause() => said.Add(name + " rests");
    }
}
