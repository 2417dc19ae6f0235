using System.Text;
using HarfBuzzSharp;

namespace Engine;

/// <summary>
/// In a heavy face an accent would melt into its letter, so it is shaped as a glyph of its own, to be drawn thinner and higher.
/// </summary>
static class Accents
{
    /// <summary>Shares of the type size.</summary>
    public const float Swell = 0.024f, Lift = 0.05f;

    const int FirstAbove = 0x0300, LastAbove = 0x030C;
    /// <summary>Keeps the shaper from putting letter and accent together again.</summary>
    const int Apart = 0x034F;

    public static void AddApart(this HarfBuzzSharp.Buffer buffer, Face face, int character, int cluster)
    {
        if (UnicodeFunctions.Default.TryDecompose(character, out int letter, out int accent) && accent is >= FirstAbove and <= LastAbove
            && face.Has(new Rune(accent)))
        {
            buffer.AddApart(face, letter, cluster);
            buffer.Add(Apart, cluster);
            character = accent;
        }
        buffer.Add(character, cluster);
    }
}
