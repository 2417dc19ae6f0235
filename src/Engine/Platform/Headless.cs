using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>A whole game without window, sound and waiting: for tests, simulations and pictures.</summary>
public class Headless : IDisposable
{
    public Headless(Stage stage)
    {
        Stage = stage;
        stage.Speaker.Started += source => Heard.Add(source.Sound!.Name);
        stage.Device.LinkOpened += Links.Add;
    }

    public Stage Stage { get; }
    /// <summary>The names of the sounds that began to play, oldest first.</summary>
    public List<string> Heard { get; } = [];
    /// <summary>The links that would have been opened.</summary>
    public List<string> Links { get; } = [];

    public void Run(float seconds)
    {
        for (int i = Frames(seconds); i > 0; i--) Frame();
    }

    /// <summary>Runs until something is so. Throws when it is not after the limit, in seconds on the stage's clock.</summary>
    public void RunUntil(Func<bool> condition, float limit = 30, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (int left = Frames(limit); !condition(); left--, Frame())
            if (left == 0) throw new TimeoutException($"Still not so after {limit} s: {what}");
    }

    /// <summary>One frame. What a handler threw is thrown again, so no test passes over it.</summary>
    public void Frame()
    {
        Stage.Frame();
        if (Stage.Errors.Count == 0) return;
        Exception[] errors = [.. Stage.Errors];
        Stage.Errors.Clear();
        throw new AggregateException(errors);
    }

    /// <summary>Shows a template in the scene, as a component of the class that is asked for.</summary>
    public T Show<T>(string path, Node? parent = null) where T : Component
    {
        var node = (Stage.Assets.Find<Template>(path) ?? throw new ArgumentException($"No template {path}.")).Make();
        node.Parent = parent ?? Stage.Scene;
        return node.Get<T>()!;
    }

    public Node Find(string path) => Stage.Root.Find(path) ?? throw new ArgumentException($"Nothing at {path}.");

    public void Tap(string path) => Tap(Find(path));

    public void Tap(Component widget) => Tap(widget.Node);

    /// <summary>Presses and lets go in the middle of a widget, in a window or in the world. Throws when something else lies on top.</summary>
    public void Tap(Node node) => Hold(node, Clock.Frame);

    public void Hold(Node node, float seconds) => Drag(Reach(node), default, seconds);

    /// <summary>Presses the middle of a widget, moves by some screen pixels at an even pace and lets go.</summary>
    public void Drag(Node node, Vector2 by, float seconds = 0.25f) => Drag(Reach(node), by, seconds);

    /// <summary>The same from a screen pixel, whatever lies there.</summary>
    public void Drag(Vector2 from, Vector2 by, float seconds = 0.25f)
    {
        Stage.Pointer.Press(from);
        for (int i = 1, frames = Frames(seconds); i <= frames; i++)
        {
            if (by != default) Stage.Pointer.Move(from + by * i / frames);
            Frame();
        }
        Stage.Pointer.Release(from + by);
        // Like a finger, it does not stay to hover.
        Stage.Pointer.Exit();
        Frame();
    }

    /// <summary>The screen pixel at the middle of a widget.</summary>
    public Vector2 Middle(Node node)
    {
        var at = node.Area?.Middle ?? throw new ArgumentException($"{node.Path} is no widget.");
        return node.GetAbove<WorldCanvas>() is { } board ? Stage.Camera!.Screen(new(at, board.Node.Depth)) : at;
    }

    public void Save(string file) => File.WriteAllBytes(file, Picture());

    /// <summary>What a player would see now, as PNG.</summary>
    public byte[] Picture()
    {
        using var bitmap = Pixels();
        using var pixels = bitmap.PeekPixels();
        using var data = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 1))!;
        return data.ToArray();
    }

    /// <summary>The same for a test to look at, with y downwards.</summary>
    public SKBitmap Pixels()
    {
        var bitmap = new SKBitmap((int)Stage.Size.X, (int)Stage.Size.Y);
        SoftwareRenderer.Paint(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes, Stage.Draw);
        return bitmap;
    }

    public virtual void Dispose()
    {
        Life.DestroyNow(Stage.Root);
        Stage.Device.LinkOpened -= Links.Add;
    }

    static int Frames(float seconds) => (int)MathF.Ceiling(seconds / Clock.Frame - 0.001f);

    Vector2 Reach(Node node)
    {
        var at = Middle(node);
        if (at != Vector2.Clamp(at, default, Stage.Size))
            throw new InvalidOperationException($"{node.Path} can't be tapped: it is off the screen, at {at}.");
        var hit = Stage.Pointer.Hit(at)?.Node;
        for (var above = hit; above != null; above = above.Parent)
            if (above == node) return at;
        throw new InvalidOperationException($"{node.Path} can't be tapped: {hit?.Path ?? "nothing"} is there.");
    }
}
