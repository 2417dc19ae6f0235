namespace ZovGame;

/// <summary>Shrinks its node in a window that is narrower than the design, where the camera sees less to the sides.</summary>
public sealed class ViewFit : Component
{
    /// <summary>World units for a design unit, so that the camera at rest sees 1920 of them from top to bottom.</summary>
    const float WorldUnit = 0.0026f;

    /// <summary>Widgets that stand in the world and fill one view.</summary>
    public static Node Canvas(int order, params ReadOnlySpan<Thing?> content) => new("Fit", new ViewFit(),
        new Node("Canvas",
            [new WorldCanvas { Layer = Layers.Top, Order = order }, At.Centre(1080, 1920), .. content])
        { Scale = new(WorldUnit) });

    protected override void WhenEnabled() => EachFrame();

    protected override void EachFrame() => Node.Scale = new(new Vector2(Math.Min(1, Stage.Size.X / Stage.Size.Y * 16 / 9)), 1);
}
