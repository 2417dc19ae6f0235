namespace Engine;

/// <summary>
/// Draws a figure: all silhouettes first, then all pictures, so that one unbroken line runs round it. Color and look leave the line alone.
/// </summary>
public sealed class FigureView : Visual
{
    /// <summary>At this height above the floor a figure's shadow would be gone.</summary>
    const float ShadowReach = 0.5f;

    readonly Move[] pose = [.. Enumerable.Repeat(Move.Rest, Figure.MostJoints)];

    public required Figure Figure { get; set; }
    /// <summary>Stays on the floor below the root joint, and shrinks while it is in the air.</summary>
    public Node? Shadow { get; set; }
    public PoseFrame PoseFrame { get; private set; } = PoseFrame.Rest;

    /// <summary>Takes the pose of a moment, and the body that the motion was made for.</summary>
    public void Show(PoseTrack track, float share)
    {
        Figure = track.Figure;
        PoseFrame = track.Read(share, pose);
        if (!Shadow.Exists()) return;
        Shadow.Position = Shadow.Position with { X = pose[0].X };
        Shadow.Scale = new(new Vector2(Math.Clamp(1 - pose[0].Y / ShadowReach, 0, 1)), 1);
    }

    internal override void Draw(Painter painter, in Matrix3x2 screen)
    {
        var joints = Figure.Joints;
        Span<Matrix3x2> places = stackalloc Matrix3x2[joints.Length];
        for (int i = 0; i < joints.Length; i++) places[i] = Place(joints[i], pose[i]) * (i == 0 ? Node.World * screen : places[joints[i].Parent]);
        var parts = PoseFrame.ArmBehind ? Figure.ArmBehind : Figure.Parts;
        // The silhouettes lie under the whole figure: they fade first, or it would turn dark as it goes.
        var line = Color.White.WithAlpha(MathF.Pow(Color.Alpha, 3));
        foreach (var part in parts)
            if (part.Back != null && part.ShowsIn(PoseFrame)) painter.Quads.Stand(part.Back, places[part.Joint], line);
        foreach (var part in parts)
            if (part.ShowsIn(PoseFrame)) painter.Quads.Stand(part.Front, places[part.Joint], Color, Look);
    }

    static Matrix3x2 Place(in Joint at, in Move move)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(at.Angle + move.Angle));
        return new(cos * move.ScaleX, sin * move.ScaleX, -sin * move.ScaleY, cos * move.ScaleY, at.X + move.X, at.Y + move.Y);
    }
}
