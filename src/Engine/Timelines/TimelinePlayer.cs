namespace Engine;

/// <summary>
/// Plays a timeline in game time. No cue is passed over, however short: they start in the order of their times, then of their tracks.
/// </summary>
public sealed class TimelinePlayer : Component
{
    readonly Dictionary<Track, Node?> bound = [];
    readonly List<Playable> running = [];
    Playable[] playables = [];
    int next;
    bool built;

    public Timeline? Timeline { get; set; }
    public float Time { get; private set; }
    public bool Playing { get; private set; }

    /// <summary>A cue may pause the timeline or destroy its node, and then nothing after it must happen.</summary>
    bool GoesOn => Playing && !Node.LeavingInTree;

    protected internal override void WhenDisabled() => Stop();

    internal override void Animate()
    {
        if (Playing) Advance(Math.Min(Time + Clock.Delta, Timeline!.Length));
    }

    /// <summary>Gives a track its node, or the node of a component; also while it plays.</summary>
    public void Bind(Track track, Thing? thing) => bound[track] = thing as Node ?? (thing as Component)?.Node;

    /// <summary>Starts over with new behaviours. What stands at 0 happens inside this call.</summary>
    public void Play()
    {
        Stop();
        var timeline = Timeline ?? throw new InvalidOperationException($"{Node.Path} has no timeline.");
        playables = [.. from track in timeline.Tracks
                        from cue in track.Cues
                        orderby cue.Start
                        select new Playable(track, cue, cue.Asset.CreatePlayable())];
        next = 0;
        built = Playing = true;
        foreach (var playable in playables) playable.Behaviour.OnGraphStart();
        Advance(0);
    }

    public void Pause()
    {
        if (!Playing) return;
        Playing = false;
        foreach (var playable in running.ToArray()) playable.Behaviour.OnBehaviourPause();
    }

    public void Resume()
    {
        if (Playing || !built) return;
        Playing = true;
        foreach (var playable in running.ToArray())
            if (GoesOn) playable.Behaviour.OnBehaviourPlay();
    }

    public void Stop()
    {
        if (!built) return;
        Pause();
        built = false;
        running.Clear();
        foreach (var playable in playables) playable.Behaviour.OnGraphStop();
    }

    void Advance(float until)
    {
        while (GoesOn && next < playables.Length && playables[next].Cue.Start <= until)
        {
            var playable = playables[next++];
            Show(playable.Cue.Start);
            if (!GoesOn) return;
            running.Add(playable);
            playable.Behaviour.OnBehaviourPlay();
        }
        if (!GoesOn) return;
        Show(until);
        if (until >= Timeline!.Length) Stop();
    }

    void Show(float time)
    {
        Time = time;
        foreach (var track in Timeline!.Tracks)
            if (track is ActiveTrack) Target(track)?.Active = track.Cues.Any(cue => cue.Start <= time && time < cue.End);
        foreach (var playable in running.ToArray())
        {
            if (!GoesOn) return;
            var (track, cue, behaviour) = playable;
            bool over = time >= cue.End;
            if (over) running.Remove(playable);
            behaviour.PrepareFrame(Target(track), over ? 1 : time.Between(cue.Start, cue.End));
            if (over) behaviour.OnBehaviourPause();
        }
    }

    Node? Target(Track track)
    {
        if (!bound.TryGetValue(track, out var node) && track.Path is { } path)
            bound[track] = node = Node.Find(path) ?? Stage.Scene.Find(path);
        return node.OrNull();
    }

    sealed record Playable(Track Track, Cue Cue, ClipBehaviour Behaviour);
}
