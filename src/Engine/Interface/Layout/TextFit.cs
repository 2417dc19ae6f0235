namespace Engine;

/// <summary>Makes the rectangle of a text as large as the text needs: as high if it wraps, else as wide.</summary>
public sealed class TextFit : Arrangement
{
    (int Version, float Width) measured = (-1, 0);

    /// <summary>It grows no further than this; a longer text shrinks.</summary>
    public float Most { get; set; } = float.MaxValue;

    protected override void Lay(Area area)
    {
        var text = Node.Get<Text>()!;
        if (measured == (text.Version, area.Width)) return;
        int axis = text.Wrap ? 1 : 0;
        area.Resize(axis, Math.Min(text.Needs[axis], Most) + Padding.Sum[axis]);
        measured = (text.Version, area.Width);
    }
}
