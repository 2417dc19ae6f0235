namespace Shared;

/// <summary>The joints, parts and motions of a cut-out figure: in world units, y upwards, angles counter-clockwise.</summary>
/// <param name="Height">From the floor to the top of its hat.</param>
/// <param name="Shadow">The width of its shadow.</param>
public sealed record BakedFigure(float Height, float Shadow, BakedJoint[] Joints, BakedPart[] Parts, BakedMotion[] Motions);

/// <param name="Parent">Comes before it in the list.</param>
public sealed record BakedJoint(int Parent, float X, float Y, float Angle);

/// <summary>Its picture is the sprite of its name, its silhouette that of its name and "/line".</summary>
/// <param name="Moods">One bit for each mood in which it shows.</param>
/// <param name="Grips">One bit for each way of holding the weapon in which it shows.</param>
public sealed record BakedPart(string Name, int Joint, int Moods, int Grips, bool Arm);

/// <param name="Moves">For each frame and joint: angle, x, y, scale x, scale y.</param>
public sealed record BakedMotion(string Name, float Seconds, bool Loops, float[] Moves, BakedBearing[] Frames);

public sealed record BakedBearing(int Mood, int Grip, bool ArmBehind);
