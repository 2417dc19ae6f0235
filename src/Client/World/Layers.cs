namespace ZovGame;

/// <summary>The layers of the world, for drawing and for touch.</summary>
public static class Layers
{
    public const string Map = "map", Ground = "ground", Shadow = "shadow",
        Creature = "creature", Bullet = "bullet", Front = "front", Top = "top";

    public static readonly string[] BackToFront = ["", Map, Ground, Shadow, Creature, Bullet, Front, Top];
}
