namespace ZovGame;

/// <summary>The layers of the world, for drawing and for touch.</summary>
public static class Layers
{
    public const string Map = "map", Ground = "ground", Shadow = "shadow",
        Creature = "creature", Bullet = "bullet", Front = "front", Top = "top";
    /// <summary>The nodes that the cut-in of a special shows once more, over its veil.</summary>
    public const string Role = "role";

    public static readonly string[] BackToFront = ["", Map, Ground, Shadow, Creature, Bullet, Front, Top];
}
