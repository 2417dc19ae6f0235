namespace Engine;

/// <summary>The sprites of one sheet or folder, in a fixed order and by name.</summary>
public sealed class Atlas(IReadOnlyList<Sprite> sprites)
{
    readonly Dictionary<string, Sprite> named = sprites.ToDictionary(sprite => sprite.Name);

    public IReadOnlyList<Sprite> Sprites => sprites;

    public Sprite? this[string name] => named.GetValueOrDefault(name);

    /// <summary>Frees the pixels of all its sheets until they are drawn again.</summary>
    public void Unload()
    {
        foreach (var sprite in sprites) sprite.Sheet.Unload();
    }
}
