using System.Globalization;

namespace ZovFramework;

/// <summary>Greys pictures out and reads the colors of the tables.</summary>
public static class ColorTools
{
    public const string GrayMaterial = "GrayMaterial";

    /// <summary>Every image and plate on the node and on what is switched on below it.</summary>
    public static void SetGray(Node go, bool gray)
    {
        // By index: a card turns grey in the middle of a fight, which leaves no garbage.
        for (int i = 0; i < go.Components.Count; i++)
            if (go.Components[i] is Graphic image and (Image or Plate)) SetImageGray(image, gray);
        for (int i = 0; i < go.Children.Count; i++)
            if (go.Children[i].Active) SetGray(go.Children[i], gray);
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
