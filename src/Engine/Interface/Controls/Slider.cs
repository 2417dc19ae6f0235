/*
 * Keeps a number between two bounds and mirrors it in the anchors of a fill and a handle. Pointer
 * input goes through Drag into the Value setter, which limits the number, moves the parts and then
 * tells listeners. Setting a bound takes the same path, so it can fire Changed too.
 */
namespace Engine;

/// <summary>A value between two others, from left to right. Not interactable, it is a bar and keeps its colors.</summary>
public class Slider : Control, IDrag
{
    public Slider() => ShowsState = false;

    public float Min { get; set { field = value; Value = Value; } }
    public float Max { get; set { field = value; Value = Value; } } = 1;
    public bool Whole { get; set; }
    /// <summary>Stretched over the reached share of its parent.</summary>
    public Area? Fill { get; set; }
    /// <summary>Travels along its parent.</summary>
    public Area? Handle { get; set; }

    /// <summary>
    /// Rounded before it is limited, so a fractional bound can still be the result. Min wins over a
    /// smaller Max, and MaxNumber turns NaN into Min.
    /// </summary>
    public float Value
    {
        get;
        set
        {
            float old = field;
            field = float.MaxNumber(Min, Math.Min(Whole ? MathF.Round(value) : value, Max));
            Show();
            if (field != old) Changed?.Invoke(field);
        }
    }

    public float Share => Max > Min ? (Value - Min) / (Max - Min) : 0;

    public event Action<float>? Changed;

    protected internal override void WhenEnabled() => Show();

    public override void Down(Pointer pointer)
    {
        base.Down(pointer);
        Drag(pointer);
    }

    public bool Follows(Vector2 way) => Usable;

    /// <summary>
    /// The share may leave 0 to 1, as the setter limits the result. With bounds 0 and 10, a corner
    /// at -100 and a width of 200, x = 50 gives 0.75, so 7.5.
    /// </summary>
    public void Drag(Pointer pointer)
    {
        var track = (Handle ?? Fill)?.Node.Parent?.Area ?? Node.Area!;
        if (Usable) Value = float.Lerp(Min, Max, (track.Node.ToLocal(pointer.Position).X - track.Corner.X) / track.Width);
    }

    void Show()
    {
        Fill?.AnchorMin = Fill.AnchorMin with { X = 0 };
        Fill?.AnchorMax = Fill.AnchorMax with { X = Share };
        Handle?.AnchorMin = Handle.AnchorMin with { X = Share };
        Handle?.AnchorMax = Handle.AnchorMax with { X = Share };
    }
}
