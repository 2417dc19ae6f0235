namespace ZovFramework;

/// <summary>The colors of grounds and words. Those of plates are <see cref="Lacquer"/>s.</summary>
public static class Hues
{
    public static readonly Color Night = Color.Hex(0x3B2D63),
        Dusk = Color.Hex(0x564585), Mist = Color.Hex(0xCFC2EC), Cream = Color.Hex(0xFFF7E6),
        Sand = Color.Hex(0xF4E3C3), Words = Color.Hex(0x4A3A5E),
        Quiet = Color.Hex(0x725F7A), PaleGold = Color.Hex(0xFFE9A8), Trough = Color.Hex(0x4E4070),
        Shade = Lacquer.Ink.WithAlpha(0.74f);
}
