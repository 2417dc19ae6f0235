namespace Engine.Tests;

/// <summary>A screen of 400 by 400 pixels whose canvas counts in pixels.</summary>
public abstract class WidgetTest : StageTest
{
    protected static readonly Vector2 Middle = new(200);

    protected WidgetTest() => Game.Stage.Resize(new(400));

    protected Pointer Pointer => Game.Stage.Pointer;

    protected Canvas Show(params ReadOnlySpan<Thing?> content) => Hang([new Canvas { Design = new(400) }, .. content]).Get<Canvas>()!;

    /// <summary>A button that writes into the list of what was heard.</summary>
    protected Button Key(string name, params ReadOnlySpan<Thing?> content)
    {
        var button = new Button().On([new Image(), .. content]);
        button.Pushed += () => Heard.Add($"{name} down");
        button.LetGo += () => Heard.Add($"{name} up");
        button.Clicked += () => Heard.Add($"{name} click");
        return button;
    }

    protected void TapAt(float x, float y) => Game.Drag(new Vector2(x, y), default, Clock.Frame);

    /// <summary>Left, top, width and height on the screen, with y downwards as one reads.</summary>
    protected static (float, float, float, float) Box(Node node)
    {
        var size = node.Area!.Size;
        var middle = node.Area.Middle;
        return (MathF.Round(middle.X - size.X / 2, 1), MathF.Round(400 - middle.Y - size.Y / 2, 1), MathF.Round(size.X, 1), MathF.Round(size.Y, 1));
    }
}
