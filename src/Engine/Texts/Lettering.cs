namespace Engine;

/// <summary>How letters are painted. Widths are shares of the type size.</summary>
/// <param name="Edge">How far the dark edge reaches beyond a letter; 0 for none.</param>
/// <param name="Drop">How far the edge falls below it.</param>
/// <param name="Low">The color at the foot of the letters, where it differs from that at their head.</param>
public readonly record struct Lettering(Style Style, float Edge = 0, float Drop = 0.05f, Color? EdgeColor = null, Color? Low = null)
{
    /// <summary>The dark plum of every outer line.</summary>
    public static readonly Color Ink = Color.Hex(0x2A1B3D);

    public static readonly Lettering Body = new(Style.Body), Display = new(Style.Display), Edged = new(Style.Display, 0.13f);
}
