namespace Engine;

/// <summary>
/// Many sprites without a node for each. They are worked out only when they are drawn, so they cost nothing while nobody looks.
/// </summary>
public abstract class ComposedView : Visual
{
    internal override void Draw(Painter painter, in Matrix3x2 screen) => Compose(painter.Quads, Node.World * screen);

    /// <param name="canvas">From its node's space to the canvas.</param>
    protected abstract void Compose(Quads quads, in Matrix3x2 canvas);
}
