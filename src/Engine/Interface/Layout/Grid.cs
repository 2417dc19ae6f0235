namespace Engine;

/// <summary>Gives its active children one size and puts them in rows, from the upper left.</summary>
public sealed class Grid : Arrangement
{
    public Vector2 Cell { get; set; } = new(150);
    public Vector2 Gap { get; set; } = new(16);
    /// <summary>0 takes as many as there is room for.</summary>
    public int Columns { get; set; }
    /// <summary>Where the columns stand when room is left: 0 left, 0.5 in the middle, 1 right.</summary>
    public float Align { get; set; }
    /// <summary>Makes its own rectangle as high as its rows.</summary>
    public bool Fits { get; set; }

    protected override void Lay(Area area)
    {
        var step = Cell + Gap;
        float room = area.Width - Padding.Sum.X + Gap.X;
        int columns = Columns > 0 ? Columns : Math.Max(1, (int)(room / step.X + 0.001f)), count = 0;
        float left = Padding.Left + (room - columns * step.X) * Align;
        foreach (var child in Node.Below)
        {
            if (child is not { Active: true, Area: { } box }) continue;
            box.Size = Cell;
            Put(box, 0, left + count % columns * step.X);
            Put(box, 1, Padding.Top + count++ / columns * step.Y);
        }
        if (Fits) area.Height = Math.Max(0, (count + columns - 1) / columns * step.Y - Gap.Y) + Padding.Sum.Y;
    }
}
