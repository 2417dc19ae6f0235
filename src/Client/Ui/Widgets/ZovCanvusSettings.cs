namespace ZovFramework;

/// <summary>
/// Keeps the whole design on the screen: its width on a taller screen, else its height. It follows a window that is resized.
/// </summary>
public sealed class ZovCanvusSettings : Component
{
    Vector2 screen;

    protected override void WhenCreated() => EachFrame();

    protected override void EachFrame()
    {
        if (screen == Stage.Size) return;
        screen = Stage.Size;
        var canvas = Node.Get<Canvas>()!;
        canvas.Match = canvas.Design.Y * screen.X < screen.Y * canvas.Design.X ? 0 : 1;
    }
}
