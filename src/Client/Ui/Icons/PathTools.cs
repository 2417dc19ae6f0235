namespace ZovGame;

/// <summary>The text keys and the marks of careers and elements, by their numbers in the creature table.</summary>
public static class PathTools
{
    public const string AddSpritePath = "Images/add";

    public static readonly string[] CareerIconNames = ["", "icons_0", "icons_3", "icons_5", "icons_2", "icons_4", "icons_1", "icons_6"];
    public static readonly string[] CareerNames = ["", "KNIGHT", "BERSERKER", "CLERIC", "ALCHEMIST", "WIZARD", "RANGER", "GUNSLINGER"];
    /// <summary>The last element has no mark.</summary>
    public static readonly string[] EleIconNames = ["", "icons_7", "icons_9", "icons_8", "icons_10", "icons_11"];
    public static readonly string[] EleNames = ["", "FIRE", "WIND", "WATER", "LIGHT", "DARK", "PHYSICS"];
}
