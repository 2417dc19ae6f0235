using SkiaSharp;

namespace Engine;

/// <summary>
/// Shows things of the world inside a window. Every visual below its node is drawn here, in the world's order, and not by the camera.
/// </summary>
public sealed class Showcase : Graphic
{
    static readonly Quads Quads = new();

    public Showcase() => Catches = false;

    /// <summary>A child whose scale is the number of canvas units in a world unit.</summary>
    public required Node Stand { get; set; }

    internal Painter Painter { get; } = new(Quads);

    protected internal override void LateInFrame() => Changed();

    /// <summary>Hats and weapons stand out of the rectangle.</summary>
    protected internal override SKRect Reach(Vector2 size) => SKRect.Inflate(base.Reach(size), size.Y / 2, size.Y / 2);

    protected internal override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (!Matrix3x2.Invert(Node.World, out var local)) return;
        // Faded part by part, a figure would show its joints.
        bool layered = Shown != Color.White || ShownLook != null;
        if (layered) canvas.SaveLayer(Reach(size), Pictures.Paint(Shown, ShownLook));
        Painter.Layers = Stage.Painter.Layers;
        Painter.DrawFlat(canvas, local * new Matrix3x2(1, 0, 0, -1, -Node.Area!.Corner.X, Node.Area.Corner.Y + size.Y));
        if (layered) canvas.Restore();
    }

    internal override bool Fetch()
    {
        bool all = true;
        foreach (var visual in Painter.Visuals)
            if (visual is FigureView figure) all &= figure.Fetch();
        return all;
    }
}
