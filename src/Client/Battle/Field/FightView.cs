namespace ZovGame;

/// <summary>
/// Holds the camera during a fight. Its group is the heroes alone and changes by leaps: this glides after it,
/// leans towards the enemies where the window is narrow, and steps back when that is not enough.
/// </summary>
sealed class FightView(Camera camera)
{
    /// <summary>Room beside a figure's feet for its body and its numbers.</summary>
    const float Margin = 0.36f;
    /// <summary>From farther away the map's edges would show.</summary>
    const float Farthest = 12.5f;
    /// <summary>Share of the way that is covered in a frame.</summary>
    const float Pull = 0.09f;

    Vector3 place = camera.Node.WorldPosition;

    /// <summary>Where the camera stands in this frame, when its group would have it at a place.</summary>
    public Vector3 Follow(Vector3 wanted) => place = Vector3.Lerp(place, Framed(wanted), Pull);

    Vector3 Framed(Vector3 wanted)
    {
        var (left, right) = (float.MaxValue, float.MinValue);
        foreach (var creature in BattlefieldModule.Instance.activeCreatures)
        {
            left = Math.Min(left, creature.Pos.X - Margin);
            right = Math.Max(right, creature.Pos.X + Margin);
        }
        if (left > right) return wanted;

        var screen = camera.Stage.Size;
        float halfWidthPerUnit = MathF.Tan(float.DegreesToRadians(camera.Field / 2)) * screen.X / screen.Y;
        float distance = Math.Max(-wanted.Z, Math.Min((right - left) / 2 / halfWidthPerUnit, Farthest));
        float half = distance * halfWidthPerUnit;
        // Where not all fit, the enemies' side wins: heroes have their cards.
        return new(Math.Max(Math.Min(wanted.X, left + half), right - half), wanted.Y, -distance);
    }
}
