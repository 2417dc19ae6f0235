using SkiaSharp;

namespace Engine;

/// <summary>
/// A second look at the world from inside a window: it draws once more what stands on nodes of one layer, over whatever covers the world.
/// </summary>
public sealed class Closeup : Graphic
{
    readonly Painter painter = new();

    public Closeup() => Catches = false;

    /// <summary>The <see cref="Node.Layer"/> of what it draws.</summary>
    public required string Shows { get; set; }
    /// <summary>The point of the world that lies on its pivot.</summary>
    public Node? Eye { get; set; }
    /// <summary>At 1 things are as large as the camera shows them.</summary>
    public float Zoom { get; set; } = 1;

    protected internal override void LateInFrame() => Changed();

    /// <summary>What it shows may fill the screen.</summary>
    protected internal override SKRect Reach(Vector2 size) => SKRect.Inflate(base.Reach(size), 1000, 1000);

    protected internal override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (!Eye.Exists() || Stage.Camera is not { } camera || Node.GetAbove<Canvas>() is not { } window) return;
        painter.Layers = Stage.Painter.Layers;
        painter.Visuals.Clear();
        foreach (var visual in Stage.Painter.Visuals)
            if (visual.Node.Layer == Shows) painter.Visuals.Add(visual);

        float unit = camera.ToScreen(0, Stage.Size).M11 * Zoom / window.Node.World.M11;
        var pivot = Node.Area!.Pivot * size;
        bool faded = Shown != Color.White;
        if (faded) canvas.SaveLayer(Reach(size), Pictures.Paint(Shown, null));
        var toView = new Matrix3x2(unit, 0, 0, -unit, pivot.X, size.Y - pivot.Y);
        painter.DrawFlat(canvas, Matrix3x2.CreateTranslation(-Eye.World.Translation) * toView);
        if (faded) canvas.Restore();
    }
}
