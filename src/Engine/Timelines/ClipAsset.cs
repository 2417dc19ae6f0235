namespace Engine;

/// <summary>What was written down for a cue. Each playing of the timeline gets a behaviour of its own from it.</summary>
public class ClipAsset
{
    public virtual ClipBehaviour CreatePlayable() => new();
}

/// <summary>What a cue does while its timeline plays.</summary>
public class ClipBehaviour
{
    public virtual void OnGraphStart() { }
    public virtual void OnGraphStop() { }
    /// <summary>The cue starts, or the timeline is resumed inside it.</summary>
    public virtual void OnBehaviourPlay() { }
    /// <summary>The cue ends, or the timeline is paused or stopped inside it.</summary>
    public virtual void OnBehaviourPause() { }
    /// <param name="target">The track's node, if it has one.</param>
    /// <param name="share">How much of the cue has passed, from 0 to 1.</param>
    public virtual void PrepareFrame(Node? target, float share) { }
}
