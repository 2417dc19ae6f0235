using System.Globalization;

namespace ZovFramework;

/// <summary>Greys pictures out and reads the colors of the tables.</summary>
public static class ColorTools
{
    public const string GrayMaterial = "GrayMaterial";

    /// <summary>Every image and plate on the node and on what is switched on below it.</summary>
    public static void SetGray(Node go, bool gray)
    {
        foreach (var image in go.Components.OfType<Graphic>().Where(graphic => graphic is Image or Plate)) SetImageGray(image, gray);
        foreach (var child in go.Children.Where(child => child.Active)) SetGray(child, gray);
    }

    public static void SetImageGray(Graphic image, bool gray) =>
        image.Look = gray ? CacheModule.Instance.LoadResources<Look>(GrayMaterial) : null;

    /// <summary>AARRGGBB, so six digits give a color that can't be seen.</summary>
    public static Color ToColor(string colorName)
    {
        uint value = uint.Parse(colorName, NumberStyles.HexNumber);
        return Color.Hex(value) with { A = (byte)(value >> 24) };
    }
}
