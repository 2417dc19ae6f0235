namespace Engine;

/// <summary>Room on each side; one number is the same all round.</summary>
public readonly record struct Margins(float Left = 0, float Top = 0, float Right = 0, float Bottom = 0)
{
    /// <summary>Before the content, in reading direction.</summary>
    public Vector2 Before => new(Left, Top);
    public Vector2 Sum => new(Left + Right, Top + Bottom);

    public static implicit operator Margins(float all) => new(all, all, all, all);
}

/// <summary>
/// Sets places or sizes at the end of each frame, inner ones before outer ones. Switched off, it leaves everything where it is.
/// </summary>
public abstract class Arrangement : Component
{
    public Margins Padding { get; set; }

    /// <summary>Does it now instead of at the end of the frame.</summary>
    public void Place()
    {
        foreach (var child in Node.Below)
            if (child.Active && child.Get<Arrangement>() is { Enabled: true } inner) inner.Place();
        Lay(Node.Area!);
    }

    internal sealed override void Arrange()
    {
        if (Node.Parent?.Get<Arrangement>() is not { Live: true }) Place();
    }

    /// <summary>Puts a child some way from the left edge (axis 0) or down from the upper one (axis 1).</summary>
    internal static void Put(Area child, int axis, float distance) => child.Pin(axis, axis, axis == 0 ? distance : -distance);

    protected abstract void Lay(Area area);
}
