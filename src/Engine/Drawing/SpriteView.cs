namespace Engine;

/// <summary>One sprite with its pivot on the node.</summary>
public sealed class SpriteView : Visual
{
    public Sprite? Sprite { get; set; }
    /// <summary>Stretches the sprite to this width and height; without it the sprite has its own.</summary>
    public Vector2? Size { get; set; }
    /// <summary>The shares of the picture that are drawn, from the left and from below: a bar, a rising level.</summary>
    public Vector2 Shown { get; set => field = Vector2.Clamp(value, Vector2.Zero, Vector2.One); } = Vector2.One;
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }
    /// <summary>The share of the camera's x that is added to its own: near 1 for what is far away, below 0 for what is very near.</summary>
    public float Drift { get; set; }
    /// <summary>For what is over in a moment: it is left out while its sheet is read, so that no frame waits for that.</summary>
    public bool MayComeLate { get; set; }

    internal override void Draw(Painter painter, in Matrix3x2 screen)
    {
        if (Sprite is not { } sprite || (MayComeLate && !sprite.Sheet.Fetch())) return;
        var stretch = (Size / sprite.WorldSize ?? Vector2.One) * new Vector2(FlipX ? -1 : 1, FlipY ? -1 : 1);
        var place = Matrix3x2.CreateScale(stretch) * Node.World;
        place.M31 += painter.Eye.X * Drift;
        painter.Quads.Stand(sprite, Shown, place * screen, Color, Look);
    }
}
