using SkiaSharp;

namespace Engine;

/// <summary>A whole game without window, sound and waiting: for tests, simulations and pictures.</summary>
public class Headless(Stage stage) : IDisposable
{
    public Stage Stage => stage;

    public void Run(float seconds)
    {
        for (int i = (int)MathF.Ceiling(seconds / Clock.Frame - 0.001f); i > 0; i--) Frame();
    }

    /// <summary>One frame. What a handler threw is thrown again, so no test passes over it.</summary>
    public void Frame()
    {
        stage.Frame();
        if (stage.Errors.Count == 0) return;
        Exception[] errors = [.. stage.Errors];
        stage.Errors.Clear();
        throw new AggregateException(errors);
    }

    /// <summary>Shows a template in the scene, as a component of the class that is asked for.</summary>
    public T Show<T>(string path, Node? parent = null) where T : Component
    {
        var node = (stage.Assets.Find<Template>(path) ?? throw new ArgumentException($"No template {path}.")).Make();
        node.Parent = parent ?? stage.Scene;
        return node.Get<T>()!;
    }

    public void Tap(string path) => Tap(stage.Root.Find(path) ?? throw new ArgumentException($"Nothing at {path}."));

    public void Tap(Component widget) => Tap(widget.Node);

    /// <summary>Presses and lets go in the middle of a widget. Throws when something else lies on top.</summary>
    public void Tap(Node node)
    {
        var area = node.Area!;
        var at = Vector2.Transform(area.Corner + area.Size / 2, node.World);
        var hit = stage.Pointer.Hit(at)?.Node;
        if (hit != node && hit?.Parent != node) throw new InvalidOperationException($"{node.Path} can't be tapped: {hit?.Path ?? "nothing"} is there.");
        stage.Pointer.Press(at);
        Frame();
        stage.Pointer.Release(at);
        Frame();
    }

    public void Save(string file) => File.WriteAllBytes(file, Picture());

    /// <summary>What a player would see now, as PNG.</summary>
    public byte[] Picture()
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)stage.Size.X, (int)stage.Size.Y));
        stage.Draw(surface.Canvas);
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        return data.ToArray();
    }

    public virtual void Dispose() => Life.DestroyNow(stage.Root);
}
