namespace Engine;

/// <summary>Puts its active children one after the other, downwards or across. They keep their sizes.</summary>
public sealed class Stack : Arrangement
{
    public bool Across { get; set; }
    public float Gap { get; set; } = 16;
    /// <summary>Where the children stand when room is left: 0 at the start, 0.5 in the middle, 1 at the end.</summary>
    public float Align { get; set; }
    /// <summary>The same for each child in the other direction; without it each keeps what its anchors say.</summary>
    public float? CrossAlign { get; set; }
    /// <summary>Makes its own rectangle as long as its content.</summary>
    public bool Fits { get; set; }

    /// <summary>Of all children with gaps and padding.</summary>
    public float Length { get; private set; }

    protected override void Lay(Area area)
    {
        var (along, cross) = Across ? (0, 1) : (1, 0);
        float sum = 0;
        int count = 0;
        foreach (var child in Node.Below)
            if (child is { Active: true, Area: { } box })
            {
                sum += box.Size[along];
                count += 1;
            }
        Length = sum + Gap * Math.Max(0, count - 1) + Padding.Sum[along];
        if (Fits) area.Resize(along, Length);

        float at = Padding.Before[along] + (area.Size[along] - Length) * Align;
        foreach (var child in Node.Below)
        {
            if (child is not { Active: true, Area: { } box }) continue;
            Put(box, along, at);
            at += box.Size[along] + Gap;
            if (CrossAlign is not { } share) continue;
            float spare = area.Size[cross] - Padding.Sum[cross] - box.Size[cross];
            Put(box, cross, Padding.Before[cross] + spare * share);
        }
    }
}
