namespace Engine;

/// <summary>Makes the rectangle of a text as large as the text needs: as high if it wraps, else as wide.</summary>
public sealed class TextFit : Arrangement
{
    (int Version, float Width) measured = (-1, 0);

    protected override void Lay(Area area)
    {
        var text = Node.Get<Text>()!;
        if (measured == (text.Version, area.Width)) return;
        int axis = text.Wrap ? 1 : 0;
        area.Resize(axis, text.Needs[axis] + Padding.Sum[axis]);
        measured = (text.Version, area.Width);
    }
}
