namespace Engine;

/// <summary>A motion of one figure as evenly spaced frames: playing it allocates nothing, and its length needs no picture.</summary>
/// <param name="moves">Frame by frame, one for each joint.</param>
public sealed class PoseTrack(Figure figure, Move[] moves, PoseFrame[] frames)
{
    public Figure Figure => figure;

    public Clip ToClip(string name, float length, bool loop = false) =>
        new(name, length, (node, share) => node.GetBelow<FigureView>()?.Show(this, share), loop);

    internal PoseFrame Read(float share, Span<Move> into)
    {
        int last = frames.Length - 1, joints = figure.Joints.Length;
        float at = Math.Clamp(share, 0, 1) * last;
        int frame = (int)at, next = Math.Min(frame + 1, last);
        for (int joint = 0; joint < joints; joint++) into[joint] = moves[frame * joints + joint].Mix(moves[next * joints + joint], at - frame);
        return frames[frame];
    }
}
