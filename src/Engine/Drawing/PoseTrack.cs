namespace Engine;

/// <summary>A motion of one figure as evenly spaced frames: playing it allocates nothing, and its length needs no picture.</summary>
/// <param name="moves">Frame by frame, one for each joint.</param>
public sealed class PoseTrack(Figure figure, Move[] moves, PoseFrame[] frames)
{
    public Figure Figure => figure;

    public Clip ToClip(string name, float length, bool loop = false) =>
        new(name, length, (node, share) => node.GetBelow<FigureView>()?.Show(this, share), loop);

    internal PoseFrame FrameAt(float share) => frames[(int)Place(share)];

    internal Move Read(float share, int joint)
    {
        float at = Place(share);
        int frame = (int)at, next = Math.Min(frame + 1, frames.Length - 1), joints = figure.Joints.Length;
        return moves[frame * joints + joint].Mix(moves[next * joints + joint], at - frame);
    }

    float Place(float share) => Math.Clamp(share, 0, 1) * (frames.Length - 1);
}
