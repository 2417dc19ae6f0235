/*
 * Shows a two-part joystick at the point of a press, lets the knob follow that pointer within a
 * circle, and hides both parts on release; GetPos reads the result from the distance between the
 * two nodes.
 */
namespace ZovFramework;

/// <summary>A joystick that appears wherever its area is pressed.</summary>
public sealed class Zovdynamicstick : Component, IPointer, IDrag
{
    public required Area rect, stick, bg;
    /// <summary>In screen pixels.</summary>
    public float radius = 100;

    int _pointerId = -10;
    bool _is_controlling;

    protected override void WhenCreated() => bg.Node.Active = stick.Node.Active = false;

    public bool IsControlling() => _is_controlling;

    /// <summary>Where the knob is pushed; its length is at most 1.</summary>
    public Vector2 GetPos() => (stick.Node.WorldPosition - bg.Node.WorldPosition).AsVector2() / radius;

    public void Down(Pointer pointer)
    {
        _is_controlling = true;
        _pointerId = pointer.Id;
        Put(new(pointer.Position, 0), shown: true);
        NoticeTool.Broadcast(NoticeEnum.HANDLE_CONTROL, true);
    }

    public void Drag(Pointer pointer)
    {
        if (pointer.Id != _pointerId) return;
        var way = pointer.Position - bg.Node.WorldPosition.AsVector2();
        // A long pull is cut back to the rim: with radius 100, a pull of (300, 400) becomes (60,
        // 80), which GetPos reads as (0.6, 0.8). Shorter pulls skip Normalize, which has no
        // direction for a zero vector.
        stick.Node.WorldPosition = bg.Node.WorldPosition + new Vector3(way.Length() > radius ? Vector2.Normalize(way) * radius : way, 0);
    }

    public void Up(Pointer pointer)
    {
        _is_controlling = false;
        if (pointer.Id != _pointerId) return;
        NoticeTool.Broadcast(NoticeEnum.HANDLE_CONTROL, false);
        Put(rect.Node.WorldPosition, shown: false);
    }

    /// <summary>
    /// Both nodes get the same point, so GetPos is zero until a drag.
    /// </summary>
    void Put(Vector3 at, bool shown)
    {
        bg.Node.WorldPosition = at;
        stick.Node.WorldPosition = at;
        bg.Node.Active = stick.Node.Active = shown;
    }
}
