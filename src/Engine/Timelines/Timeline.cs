namespace Engine;

/// <summary>A scripted scene: named tracks that run side by side. A <see cref="TimelinePlayer"/> plays it.</summary>
public sealed class Timeline(params Track[] tracks)
{
    public IReadOnlyList<Track> Tracks => tracks;
    public float Length { get; } = tracks.SelectMany(track => track.Cues).Select(cue => cue.End).DefaultIfEmpty().Max();
}

/// <summary>Cues that act on one node: the one that is bound to the track, else the one at its <see cref="Path"/>.</summary>
public class Track(string name, params Cue[] cues)
{
    public string Name => name;
    public IReadOnlyList<Cue> Cues => cues;
    /// <summary>Looked for below the player, then in the scene.</summary>
    public string? Path { get; init; }
}

/// <summary>Keeps its node switched on during its cues, and off at all other times.</summary>
public sealed class ActiveTrack(string name, params Cue[] cues) : Track(name, cues);

/// <summary>A clip at its place on a track. One without a length is over in the frame in which it starts.</summary>
public sealed record Cue(string Name, float Start, float Length, ClipAsset Asset)
{
    public float End => Start + Length;

    /// <summary>Only a stretch of time, for an <see cref="ActiveTrack"/>.</summary>
    public static Cue During(float start, float end) => new("during", start, end - start, new ClipAsset());

    public static Cue At(float start, ClipAsset asset, float length = 0) => new(asset.GetType().Name, start, length, asset);

    /// <summary>Poses the track's node in each frame, for a share from 0 to 1. The last pose is always that of 1.</summary>
    public static Cue Pose(float start, float end, Action<Node, float> pose) => new("pose", start, end - start, new PoseAsset(pose));

    public static Cue Call(float start, Action<Node> deed) => Pose(start, start, (node, _) => deed(node));

    /// <summary>Has the animator of the track's node play a state.</summary>
    public static Cue State(float start, string state) => Call(start, node => node.Get<Animator>()?.Play(state)) with { Name = state };

    sealed class PoseAsset(Action<Node, float> pose) : ClipAsset
    {
        public override ClipBehaviour CreatePlayable() => new Posing(pose);
    }

    sealed class Posing(Action<Node, float> pose) : ClipBehaviour
    {
        public override void PrepareFrame(Node? target, float share)
        {
            if (target != null) pose(target, share);
        }
    }
}
