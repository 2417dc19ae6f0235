namespace ZovGame;

/// <summary>The grounds that the windows over the battlefield share.</summary>
static class Dock
{
    /// <summary>The plum board along the lower edge, on which the heroes' cards lie.</summary>
    public static Node Board(float height, params ReadOnlySpan<Thing?> content) =>
        new(nameof(Dock), [At.Bottom(height), new Image { Sprite = Art.Kit("navigation") }, .. content]);

    /// <summary>Darkens the sky behind what is written along the upper edge.</summary>
    public static Image Dusk(float height) => new Image { Sprite = Art.Kit("dusk"), Catches = false }.On(At.Top(height));

    /// <summary>Things side by side, in a place as wide as they are.</summary>
    public static Node Shelf(string name, Area at, float gap, params ReadOnlySpan<Thing?> content) =>
        new(name, [at, new Stack { Across = true, Fits = true, Gap = gap }, .. content]);
}
