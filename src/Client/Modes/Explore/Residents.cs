namespace ZovGame;

/// <summary>Those who live in the side modes, alive in a window.</summary>
static class Residents
{
    /// <summary>Small creatures grow no further than a hero would.</summary>
    const float LeastHeight = 0.5f;

    /// <summary>Looks to the left, and fills the height of its place however tall it is in a fight.</summary>
    public static Showcase Fitted(string name, Area at)
    {
        var figure = Cast.Make(name);
        var showcase = Skin.Showcase(figure, Math.Max(figure.Find("toppoint")?.Position.Y ?? 0, LeastHeight), at);
        showcase.Node.Scale = new(-1, 1, 1);
        return showcase;
    }

    public static Showcase Fitted(int creature, Area at) => Fitted(Path.GetFileName(CreatureData.Get(creature).PrefabPath), at);
}
