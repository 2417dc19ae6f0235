using SkiaSharp;

namespace Engine;

/// <summary>Keeps the visuals below its node out of the world. Only a <see cref="PictureCamera"/> below it sees them.</summary>
public sealed class Backstage : Component
{
    internal Painter Painter { get; } = new();
}

/// <summary>A picture that a <see cref="PictureCamera"/> draws anew, again and again. Whoever made it disposes of it.</summary>
public sealed class RenderTexture(int width, int height) : IDisposable
{
    readonly List<RawImage> viewers = [];

    public int Width { get; set; } = width;
    public int Height { get; set; } = height;
    /// <summary>Null until it was first drawn.</summary>
    public SKImage? Picture { get; private set; }

    /// <summary>The widget shows every new picture from now on.</summary>
    public void ShowOn(RawImage widget)
    {
        viewers.Add(widget);
        widget.Picture = Picture;
    }

    public void Dispose() => Replace(null);

    internal void Replace(SKImage? picture)
    {
        viewers.RemoveAll(static widget => widget.Gone);
        foreach (var widget in viewers) widget.Picture = picture;
        Picture?.Dispose();
        Picture = picture;
    }
}

/// <summary>Draws one layer of its <see cref="Backstage"/> into a texture in every frame, without perspective.</summary>
public sealed class PictureCamera : Component
{
    Painter? painter;

    /// <summary>The <see cref="Visual.Layer"/> of what it draws.</summary>
    public string Shows { get; set; } = "";
    /// <summary>World units from the middle of the picture to its upper edge.</summary>
    public float Size { get; set; } = 1;
    /// <summary>How far along z it sees.</summary>
    public float Far { get; set; } = 10;
    public Color Background { get; set; } = Color.None;
    public RenderTexture? Target { get; set; }

    protected internal override void LateInFrame() => Render();

    public void Render()
    {
        if (Target is not { } texture || Node.GetAbove<Backstage>() is not { } stage) return;
        var eye = Node.WorldPosition;
        painter ??= new(stage.Painter.Quads);
        painter.Layers = Stage.Painter.Layers;
        painter.Visuals.Clear();
        painter.Visuals.AddRange(stage.Painter.Visuals.Where(visual =>
            visual.Layer == Shows && visual.Node.Depth > eye.Z && visual.Node.Depth <= eye.Z + Far));

        // Where the window draws on a graphics card, the sheets lie there alone.
        var info = new SKImageInfo(texture.Width, texture.Height);
        var card = Stage.Painter.Target is { Handle: not 0 } window ? window.Context : null;
        using var surface = card == null ? SKSurface.Create(info) : SKSurface.Create(card, budgeted: false, info);
        float unit = texture.Height / (2 * Size);
        surface.Canvas.Clear(Background);
        painter.DrawFlat(surface.Canvas, new(unit, 0, 0, -unit, texture.Width / 2f - eye.X * unit, texture.Height / 2f + eye.Y * unit));
        texture.Replace(surface.Snapshot());
    }
}
