using System.Globalization;

namespace ZovFramework;

/// <summary>Greys pictures out and reads the colours of the tables.</summary>
public static class ColorTools
{
    public const string GrayMaterial = "GrayMaterial";

    /// <summary>AARRGGBB, so six digits give a colour that can't be seen.</summary>
    public static Color ToColor(string colorName)
    {
        uint value = uint.Parse(colorName, NumberStyles.HexNumber);
        return Color.Hex(value) with { A = (byte)(value >> 24) };
    }
}
