/*
 * Gives the interface its shared colors and measures, as fixed values set up when the class is
 * first used. Single colors stand alone; a Paint groups the three that a raised surface needs, and
 * its text constructor turns hex codes into them.
 */
using SkiaSharp;
using static Baker.Art.Core.Colors;

namespace Baker.Art.Interface;

/// <summary>Colors and measures of the interface, on the 1080 x 1920 canvas.</summary>
public static partial class Skin
{
    /// <summary>
    /// Inside this class Ink means this color, so the type of that name has to be reached as
    /// Core.Ink.
    /// </summary>
    public static readonly SKColor Ink = Core.Ink.Outline, Night = Hex("#3B2D63"), Dusk = Hex("#564585"), Mist = Hex("#8A79B8"),
        Cream = Hex("#FFF7E6"), Sand = Hex("#F4E3C3"), SandEdge = Hex("#DDC297");
    public static readonly Paint Sun = new("#FFCB3D", "#E2861F", "#FFE27F"), Sky = new("#5CC3F5", "#2B7FC2", "#A2E4FF"),
        Leaf = new("#7BD65B", "#3C9A4B", "#B8F08A"),
        Coral = new("#FF7466", "#C43B50", "#FFA898"), Off = new("#CFC6D6", "#A297B0", "#E2DBE8"), Plum = new("#7A63B8", "#4A3885", "#A08CD8");
    /// <summary>
    /// Used by index: Pieces makes four pictures for each entry, so reordering recolors card_0 and
    /// its kin.
    /// </summary>
    public static readonly Paint[] Rarity =
    [
        new("#9FB2C8", "#64758F", "#D3DFEC"), new("#54AEF7", "#2468B8", "#A6DBFF"), new("#B074F5", "#6D38B5", "#DDB8FF"), new("#FFB52E", "#C9701A", "#FFE28A"),
        new("#FF5F86", "#A82468", "#FFB3A0"), new("#FFE04D", "#E2A01F", "#FFFBD0"),
    ];

    public const float Line = 5, Lip = 10, Small = 18, Medium = 28, Large = 40;
}

/// <summary>A lacquer: face, lip under it, light on its top.</summary>
public sealed record Paint(SKColor Face, SKColor Lip, SKColor Light)
{
    public Paint(string face, string lip, string light) : this(Hex(face), Hex(lip), Hex(light)) { }
}
