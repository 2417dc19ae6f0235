using SkiaSharp;
using static Baker.Art.Core.Colors;

namespace Baker.Art.Core;

/// <summary>
/// Draws shapes by the house recipe: flat base, one hard shade, a rim of light, a tinted line.
/// It records two layers: Front is the picture, Back is the thick dark silhouette that goes under all parts of a figure.
/// </summary>
public sealed class Ink
{
    public const float OuterLine = 6.5f, InnerLine = 3.4f;
    public static readonly SKColor Outline = Hex("#2A1B3D");

    readonly SKPictureRecorder frontRecorder = new(), backRecorder = new();
    readonly SKCanvas picture, under;
    /// <summary>Bounds hold everything, Body only what has a silhouette: icons are fitted by their body, not by their glow.</summary>
    public SKRect Bounds = SKRect.Empty, Body = SKRect.Empty;
    SKMatrix place = SKMatrix.Identity;

    public Ink()
    {
        var area = new SKRect(-1200, -1200, 1200, 1200);
        picture = frontRecorder.BeginRecording(area);
        under = backRecorder.BeginRecording(area);
    }

    /// <summary>True for the big picture in the hero window, which has room for seams, stitches and strands.</summary>
    public bool Fine { get; init; }
    /// <summary>Thickness of the lines. Big pictures made from small drawings need less than 1.</summary>
    public float Weight { get; init; } = 1;
    /// <summary>False where a glow would be cut off by the edge of its picture.</summary>
    public bool Glows { get; init; } = true;
    public Ink Detail(Action draw) { if (Fine) draw(); return this; }

    /// <summary>Everything drawn inside is moved, turned and scaled.</summary>
    public Ink At(float x, float y, Action draw, float degrees = 0, float scale = 1, bool flip = false, float wide = 1)
    {
        var m = SKMatrix.CreateTranslation(x, y).PreConcat(SKMatrix.CreateRotationDegrees(degrees))
            .PreConcat(SKMatrix.CreateScale((flip ? -scale : scale) * wide, scale));
        var saved = place;
        place = place.PreConcat(m);
        picture.Save(); under.Save(); picture.Concat(in m); under.Concat(in m);
        draw();
        picture.Restore(); under.Restore();
        place = saved;
        return this;
    }

    public Ink Put(Stamp stamp, float x, float y, float scale = 1, float degrees = 0) => At(x, y, () => stamp.Recipe(this), degrees, scale);

    /// <summary>The standard solid: depth is how far the shade reaches in, rim how wide the light edge is.</summary>
    public Ink Solid(SKPath p, Tone t, float depth = 9, float rim = 3, float line = InnerLine, bool outline = true)
    {
        if (outline) Silhouette(p);
        picture.DrawPath(p, Fill(t.Base));
        picture.Save();
        picture.ClipPath(p, antialias: true);
        if (depth > 0) picture.DrawPath(p.Less(p.Moved(depth * 0.55f, -depth)), Fill(t.Shade));
        if (rim > 0) picture.DrawPath(p.Less(p.Moved(-rim * 0.7f, rim)), Fill(t.Light));
        picture.Restore();
        if (line > 0) picture.DrawPath(p, Stroke(t.Line, line * Weight));
        return this;
    }

    public Ink Silhouette(SKPath p)
    {
        Reach(p.TightBounds, OuterLine + 2);
        var own = place.MapRect(p.TightBounds);
        own.Inflate(OuterLine, OuterLine);
        Body = Body.IsEmpty ? own : SKRect.Union(Body, own);
        under.DrawPath(p, Stroke(Outline, OuterLine * 2 * Weight));
        under.DrawPath(p, Fill(Outline));
        return this;
    }

    /// <summary>A mark on a solid: no outline, no shade.</summary>
    public Ink Mark(SKPath p, SKColor c) { Reach(p.Bounds, 1); picture.DrawPath(p, Fill(c)); return this; }
    public Ink Line(SKPath p, SKColor c, float width = InnerLine) { Reach(p.Bounds, width / 2 + 1); picture.DrawPath(p, Stroke(c, width)); return this; }

    /// <summary>Remembers how far the drawing goes, so that the atlas cuts nothing off.</summary>
    void Reach(SKRect area, float more)
    {
        if (inside > 0) return;
        area.Inflate(more, more);
        var r = place.MapRect(area);
        Bounds = Bounds.IsEmpty ? r : SKRect.Union(Bounds, r);
    }

    int inside;

    /// <summary>A solid band along an open line: handles, chains, stalks.</summary>
    public Ink Rope(SKPath line, Tone t, float width)
    {
        using var paint = Stroke(t.Base, width);
        using var builder = new SKPathBuilder();
        paint.GetFillPath(line, builder);
        using var band = builder.Detach();
        return Solid(band.Simplify() ?? band, t, width * 0.35f, 2);
    }

    /// <summary>Marks that must not leave a shape.</summary>
    public Ink Within(SKPath p, Action draw)
    {
        inside++;
        picture.Save(); picture.ClipPath(p, antialias: true); draw(); picture.Restore();
        inside--;
        return this;
    }

    public Ink Glow(float x, float y, float radius, SKColor c, float strength = 0.8f)
    {
        if (!Glows) return this;
        using var shader =
            SKShader.CreateRadialGradient(new(x, y), radius, [c.Fade(strength), c.Fade(strength * 0.35f), c.Fade(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true, BlendMode = SKBlendMode.Screen };
        picture.DrawCircle(x, y, radius, paint);
        Reach(new(x - radius, y - radius, x + radius, y + radius), 0);
        return this;
    }

    public static SKPaint Fill(SKColor c) => new() { Color = c, IsAntialias = true };

    public static SKPaint Stroke(SKColor c, float width) => new()
    { Color = c, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };

    public (SKPicture Front, SKPicture Back) Finish() => (frontRecorder.EndRecording(), backRecorder.EndRecording());
}
