namespace Engine;

/// <summary>Moves its content under a mask, by drag and wheel, with inertia and soft ends. It runs in real time.</summary>
public class Scroll : Component, IDrag, IWheel
{
    const float Notch = 180, WheelSeconds = 0.16f, SpeedLeftAfterASecond = 0.1f, Slowest = 8, Give = 0.55f;

    (float From, float To, float Seconds, float Passed)? glide;
    (float Offset, float Pointer)? grip;
    float speed, lastOffset;

    /// <summary>A child that hangs at the upper edge, or at the left one if it scrolls across.</summary>
    public Area? Content { get; set; }
    public bool Across { get; set; }
    /// <summary>False stops it dead at its ends.</summary>
    public bool Soft { get; set; } = true;

    /// <summary>How far the content can move.</summary>
    public float Range => Math.Max(0, Content!.Size[Axis] - View.Size[Axis]);

    /// <summary>How far it has moved from its start. Setting it ends all motion, inside the range.</summary>
    public float Offset
    {
        get => Across
            ? View.Corner.X - Content!.Place.X - Content.Corner.X
            : Content!.Place.Y + Content.Corner.Y + Content.Height - View.Corner.Y - View.Height;
        set => Glide(value, 0);
    }

    /// <summary>Like every axis: 0 shows the left or the lower end, 1 the right or the upper one.</summary>
    public float Position
    {
        get => Flipped(Range > 0 ? Math.Clamp(Offset / Range, 0, 1) : 0);
        set
        {
            Measure();
            Offset = Flipped(value) * Range;
        }
    }

    /// <summary>With the new <see cref="Position"/>, once in each frame in which it moved.</summary>
    public event Action<float>? Moved;

    protected int Axis => Across ? 0 : 1;
    protected Area View => Content!.Node.Parent!.Area!;

    protected internal override void WhenCreated()
    {
        if (View.Node.Get<Mask>() == null) View.Node.Add<Mask>();
        // The gaps between its children must take a drag as well.
        if (Node.Get<Graphic>() == null) Node.Add<Image>();
    }

    protected internal override void WhenDisabled()
    {
        glide = null;
        grip = null;
        speed = 0;
    }

    protected internal override void LateInFrame()
    {
        if (grip != null) speed = float.Lerp(speed, (Offset - lastOffset) / Clock.Frame, 0.4f);
        else if (glide is { } way) Follow(way with { Passed = way.Passed + Clock.Frame });
        else Coast();
        if (Math.Abs(Offset - lastOffset) < 0.01f) return;
        lastOffset = Offset;
        Moved?.Invoke(Position);
    }

    /// <summary>Goes to an offset in some seconds; at once for 0.</summary>
    public void Glide(float offset, float seconds)
    {
        Measure();
        speed = 0;
        grip = null;
        Follow((Offset, Math.Clamp(offset, 0, Range), seconds, 0));
    }

    public void Wheel(Vector2 notches) => Glide((glide?.To ?? Offset) + (Across ? notches.X - notches.Y : -notches.Y) * Notch, WheelSeconds);

    public void Touch(Pointer pointer)
    {
        glide = null;
        speed = 0;
    }

    public bool Follows(Vector2 way) => Math.Abs(way[Axis]) >= Math.Abs(way[1 - Axis]);

    public virtual void BeginDrag(Pointer pointer)
    {
        // Caught beyond its end, it is held as if it had been pulled there.
        float inside = Math.Clamp(Offset, 0, Range), over = Offset - inside;
        grip = (inside + over / Math.Max(0.1f, 1 - Math.Abs(over) / View.Size[Axis]) / Give, Along(pointer.Position));
    }

    public void Drag(Pointer pointer)
    {
        if (grip is not { } start) return;
        float wanted = start.Offset + Along(pointer.Position) - start.Pointer;
        float inside = Math.Clamp(wanted, 0, Range);
        float over = (wanted - inside) * Give;
        Shift(inside + (Soft ? over / (1 + Math.Abs(over) / View.Size[Axis]) : 0));
    }

    public void EndDrag(Pointer pointer) => grip = null;

    /// <summary>Children that were added in this frame count at once.</summary>
    void Measure()
    {
        if (Content!.Node.Get<Arrangement>() is { Enabled: true } arrangement) arrangement.Place();
    }

    void Follow((float From, float To, float Seconds, float Passed) way)
    {
        glide = way.Passed < way.Seconds - 0.001f ? way : null;
        Shift(glide == null ? way.To : float.Lerp(way.From, way.To, Eases.OutSine(way.Passed / way.Seconds)));
    }

    void Coast()
    {
        float next = Offset + speed * Clock.Frame, inside = Math.Clamp(next, 0, Range), over = next - inside;
        speed *= over == 0 ? MathF.Pow(SpeedLeftAfterASecond, Clock.Frame) : 0.6f;
        if (Math.Abs(speed) < Slowest) speed = 0;
        Shift(Soft && Math.Abs(over) > 0.5f ? inside + over * 0.82f : inside);
    }

    void Shift(float offset)
    {
        float by = offset - Offset;
        if (Math.Abs(by) > 0.01f) Content!.Anchored += Across ? new Vector2(-by, 0) : new(0, by);
    }

    float Along(Vector2 screen) => Across ? -View.Node.ToLocal(screen).X : View.Node.ToLocal(screen).Y;

    float Flipped(float share) => Across ? share : 1 - share;
}
