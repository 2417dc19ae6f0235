using SkiaSharp;
namespace Baker.Art.Core;

/// Draws shapes by the house recipe: flat base, one hard shade, a rim of light, a tinted line.
/// It records two layers: Front is the picture, Back is the thick dark silhouette that goes under all parts of a figure.
public sealed class Ink
{
    public const float OuterLine = 6.5f, InnerLine = 3.4f;
    public static readonly SKColor Outline = SKColor.Parse("#2A1B3D");

    readonly SKPictureRecorder _front = new(), _back = new();
    readonly SKCanvas _f, _b;
    /// Bounds hold everything, Body only what has a silhouette: icons are fitted by their body, not by their glow.
    public SKRect Bounds = SKRect.Empty, Body = SKRect.Empty;
    SKMatrix _at = SKMatrix.Identity;

    public Ink()
    {
        var area = new SKRect(-1200, -1200, 1200, 1200);
        _f = _front.BeginRecording(area);
        _b = _back.BeginRecording(area);
    }

    public SKCanvas Front => _f;

    /// True for the big picture in the hero window, which has room for seams, stitches and strands.
    public bool Fine { get; init; }
    /// Thickness of the lines. Big pictures made from small drawings need less than 1.
    public float Weight { get; init; } = 1;
    public Ink Detail(Action draw) { if (Fine) draw(); return this; }

    /// Everything drawn inside is moved, turned and scaled.
    public Ink At(float x, float y, Action draw, float degrees = 0, float scale = 1, bool flip = false, float wide = 1)
    {
        var m = SKMatrix.CreateTranslation(x, y).PreConcat(SKMatrix.CreateRotationDegrees(degrees)).PreConcat(SKMatrix.CreateScale((flip ? -scale : scale) * wide, scale));
        var saved = _at;
        _at = _at.PreConcat(m);
        _f.Save(); _b.Save(); _f.Concat(in m); _b.Concat(in m);
        draw();
        _f.Restore(); _b.Restore();
        _at = saved;
        return this;
    }

    /// The standard solid: depth is how far the shade reaches in, rim how wide the light edge is.
    public Ink Solid(SKPath p, Tone t, float depth = 9, float rim = 3, float line = InnerLine, bool outline = true)
    {
        if (outline) Silhouette(p);
        _f.DrawPath(p, Fill(t.Base));
        _f.Save();
        _f.ClipPath(p, antialias: true);
        if (depth > 0) _f.DrawPath(p.Less(p.Moved(depth * 0.55f, -depth)), Fill(t.Shade));
        if (rim > 0) _f.DrawPath(p.Less(p.Moved(-rim * 0.7f, rim)), Fill(t.Light));
        _f.Restore();
        if (line > 0) _f.DrawPath(p, Stroke(t.Line, line * Weight));
        return this;
    }

    public Ink Silhouette(SKPath p)
    {
        Reach(p.TightBounds, OuterLine + 2);
        var own = _at.MapRect(p.TightBounds);
        own.Inflate(OuterLine, OuterLine);
        Body = Body.IsEmpty ? own : SKRect.Union(Body, own);
        _b.DrawPath(p, Stroke(Outline, OuterLine * 2 * Weight));
        _b.DrawPath(p, Fill(Outline));
        return this;
    }

    /// A mark on a solid: no outline, no shade.
    public Ink Mark(SKPath p, SKColor c) { Reach(p.Bounds, 1); _f.DrawPath(p, Fill(c)); return this; }
    public Ink Line(SKPath p, SKColor c, float width = InnerLine) { Reach(p.Bounds, width / 2 + 1); _f.DrawPath(p, Stroke(c, width)); return this; }

    /// Remembers how far the drawing goes, so that the atlas cuts nothing off.
    void Reach(SKRect area, float more)
    {
        if (_inside > 0) return;
        area.Inflate(more, more);
        var r = _at.MapRect(area);
        Bounds = Bounds.IsEmpty ? r : SKRect.Union(Bounds, r);
    }
    int _inside;

    /// A solid band along an open line: handles, chains, stalks.
    public Ink Rope(SKPath line, Tone t, float width)
    {
        using var paint = Stroke(t.Base, width);
        using var builder = new SKPathBuilder();
        paint.GetFillPath(line, builder);
        return Solid(builder.Detach(), t, width * 0.35f, 2);
    }

    /// Marks that must not leave a shape.
    public Ink Within(SKPath p, Action draw)
    {
        _inside++;
        _f.Save(); _f.ClipPath(p, antialias: true); draw(); _f.Restore();
        _inside--;
        return this;
    }

    public Ink Glow(float x, float y, float radius, SKColor c, float strength = 0.8f)
    {
        using var shader = SKShader.CreateRadialGradient(new(x, y), radius, [c.Fade(strength), c.Fade(strength * 0.35f), c.Fade(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true, BlendMode = SKBlendMode.Screen };
        _f.DrawCircle(x, y, radius, paint);
        Reach(new(x - radius, y - radius, x + radius, y + radius), 0);
        return this;
    }

    public static SKPaint Fill(SKColor c) => new() { Color = c, IsAntialias = true };
    public static SKPaint Stroke(SKColor c, float width) => new()
    { Color = c, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };

    public (SKPicture Front, SKPicture Back) Finish() => (_front.EndRecording(), _back.EndRecording());
}
