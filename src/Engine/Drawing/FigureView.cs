namespace Engine;

/// <summary>
/// Draws a figure: all silhouettes first, then all pictures, so that one unbroken line runs round it. Color and look leave the line alone.
/// </summary>
public sealed class FigureView : Visual
{
    /// <summary>At this height above the floor a figure's shadow would be gone.</summary>
    const float ShadowReach = 0.5f;

    // Only the moment is noted: the joints are worked out when somebody looks.
    (PoseTrack? Track, float Share) moment, former;
    double fadeEnds;
    float fadeSeconds;

    public required Figure Figure { get; set; }
    /// <summary>Stays on the floor below the root joint, and shrinks while it is in the air.</summary>
    public Node? Shadow { get; set; }
    public PoseFrame PoseFrame => moment.Track?.FrameAt(moment.Share) ?? PoseFrame.Rest;

    /// <summary>Takes the pose of a moment, and the body that the motion was made for.</summary>
    public void Show(PoseTrack track, float share)
    {
        Figure = track.Figure;
        moment = (track, share);
        if (!Shadow.Exists()) return;
        var root = track.Read(share, joint: 0);
        Shadow.Position = Shadow.Position with { X = root.X };
        Shadow.Scale = new(new Vector2(Math.Clamp(1 - root.Y / ShadowReach, 0, 1)), 1);
    }

    /// <summary>Glides from its present pose into whatever it is shown next, in real time. Into another body it jumps.</summary>
    public void CrossFade(float seconds)
    {
        former = moment;
        fadeSeconds = seconds;
        fadeEnds = Clock.Real + seconds;
    }

    /// <summary>No frame waits for a newcomer: he is seen once his sheet has been read.</summary>
    internal bool Fetch() => Figure.Parts is not [var part, ..] || part.Front.Sheet.Fetch();

    internal override void Draw(Painter painter, in Matrix3x2 screen)
    {
        if (!Fetch()) return;
        var joints = Figure.Joints;
        Span<Matrix3x2> places = stackalloc Matrix3x2[joints.Length];
        float lingers = former.Track?.Figure == Figure ? (float)(fadeEnds - Clock.Real) / fadeSeconds : 0;
        for (int i = 0; i < joints.Length; i++)
        {
            var move = moment.Track?.Read(moment.Share, i) ?? Move.Rest;
            if (lingers > 0) move = move.Mix(former.Track!.Read(former.Share, i), lingers);
            places[i] = Place(joints[i], move) * (i == 0 ? Node.World * screen : places[joints[i].Parent]);
        }
        var frame = PoseFrame;
        var parts = frame.ArmBehind ? Figure.ArmBehind : Figure.Parts;
        // The silhouettes lie under the whole figure: they fade first, or it would turn dark as it goes.
        var line = Color.White.WithAlpha(MathF.Pow(Color.Alpha, 3));
        foreach (var part in parts)
            if (part.Back != null && part.ShowsIn(frame)) painter.Quads.Stand(part.Back, places[part.Joint], line);
        foreach (var part in parts)
            if (part.ShowsIn(frame)) painter.Quads.Stand(part.Front, places[part.Joint], Color, Look);
    }

    static Matrix3x2 Place(in Joint at, in Move move)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(at.Angle + move.Angle));
        return new(cos * move.ScaleX, sin * move.ScaleX, -sin * move.ScaleY, cos * move.ScaleY, at.X + move.X, at.Y + move.Y);
    }
}
