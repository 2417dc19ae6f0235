namespace ZovGame;

/// <summary>The colors of the elements, indexed by <see cref="CreatureElement"/>.</summary>
public static class ConstantColors
{
    /// <summary>The second tint of a skill's cut-in.</summary>
    public static readonly Color[] UICols = ByElement("ff4a00", "00cf4c", "00b3ff", "fff800", "5e00bc");
    /// <summary>The outside and the inside of the circle of light under a special skill.</summary>
    public static readonly Color[] RoleCoveredCols = ByElement("f56325", "2efc7e", "1175F3", "fccd52", "be25ff");
    public static readonly Color[] RoleCoveredInCols = ByElement("f56325", "2efe3c", "00FCEC", "f3fd4a", "762af5");

    /// <summary>RRGGBB or RRGGBBAA, with or without "#" or "0x".</summary>
    public static Color HexToColor(string hex) => Color.Parse(hex.Replace("0x", "").Replace("#", ""));

    static Color[] ByElement(params string[] fireToDark) => [Color.Black, .. fireToDark.Select(HexToColor), Color.Black];
}
