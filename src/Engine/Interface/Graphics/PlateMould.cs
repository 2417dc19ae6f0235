/*
 * Paints plates into sprites and keeps them by value, so plates with equal settings share one. For
 * must come before Cast: it sets the pixel size, which is part of the key and 0 until then. Cast
 * looks the sprite up or builds it around a function that paints the picture, from the shadow at
 * the back to the face and its edge.
 */
using SkiaSharp;

namespace Engine;

/// <summary>
/// All that decides how a plate looks. Each kind is painted once, as a sprite that stretches: blurs and cuts are too dear for every frame.
/// </summary>
readonly record struct PlateMould(
    Lacquer Lacquer, float Radius, float Lip, bool Pressed, bool Shadow, bool Gloss, int Width = 0, int Height = 0)
{
    const int Line = 5, Blur = 5, Drop = 8, Stretch = 8, MostKept = 1024;

    public static readonly Edges Outset = new(20, 12, 20, 28);
    static readonly Dictionary<PlateMould, Sprite> Kept = [];

    /// <summary>How far from a side the corner and its shadow have died away.</summary>
    int Rim => (int)(Radius + Lip) + 2 * Blur;
    /// <summary>
    /// Two rims and a strip between them to stretch. Radius 36 and lip 10 give a rim of 56 and a
    /// width of 120.
    /// </summary>
    int Widest => 2 * Rim + Stretch;
    /// <summary>Up to this height the face has its own gradient and gloss; beyond it they are stretched.</summary>
    int Tallest => Math.Max(256, Widest);

    /// <summary>
    /// Larger sizes collapse into one mould: with a widest of 120, plates 300 and 400 wide share a
    /// sprite if they are equally high.
    /// </summary>
    public PlateMould For(Vector2 size) => this with
    {
        Width = Math.Min((int)MathF.Round(size.X), Widest),
        Height = Math.Min((int)MathF.Round(size.Y), Tallest),
    };

    public Sprite Cast()
    {
        if (Kept.TryGetValue(this, out var known)) return known;
        // Emptying the store disposes of nothing, as plates still hold sprites from it.
        if (Kept.Count == MostKept) Kept.Clear();
        var (width, height) = (Width + Outset.Left + Outset.Right, Height + Outset.Top + Outset.Bottom);
        // A lambda in a struct cannot capture this, so it gets a copy.
        var mould = this;
        // Only an axis that reached its limit is sliced. A smaller one was painted at its own size
        // and needs no rims.
        var (left, right) = Width == Widest ? (Outset.Left + Rim, Outset.Right + Rim) : default;
        var (top, bottom) = Height == Tallest ? (Outset.Top + Rim, Outset.Bottom + Rim) : default;
        return Kept[this] = new("plate", new(() => mould.Picture(width, height)), 0, 0, width, height, 0, 0)
        {
            Outset = Outset,
            Slice = new(left, top, right, bottom),
        };
    }

    SKImage Picture(int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        surface.Canvas.Translate(Outset.Left, Outset.Top);
        Paint(surface.Canvas);
        return surface.Snapshot();
    }

    void Paint(SKCanvas canvas)
    {
        var box = SKRect.Create(Width, Height);
        var outer = SKRect.Inflate(box, Line, Line);
        using var paint = new SKPaint { IsAntialias = true };
        if (Shadow)
        {
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Blur);
            paint.Color = Lacquer.Ink.Fade(0.28f);
            paint.MaskFilter = blur;
            canvas.DrawRoundRect(Lowered(outer, Drop), Radius + Line, Radius + Line, paint);
        }
        paint.Color = Lacquer.Ink;
        // The paint is used again for the sharp shapes, so the blur has to go.
        paint.MaskFilter = null;
        canvas.DrawRoundRect(outer, Radius + Line, Radius + Line, paint);
        paint.Color = Lacquer.Lip;
        canvas.DrawRoundRect(box, Radius, Radius, paint);
        // With a lip of 10, a raised face ends 10 above the bottom, while a pressed one starts 7
        // lower and covers the lip.
        PaintFace(canvas, Pressed ? box with { Top = Lip * 0.7f } : box with { Bottom = Height - Lip }, paint);
    }

    void PaintFace(SKCanvas canvas, SKRect face, SKPaint paint)
    {
        var (top, low) = Pressed
            ? (Lacquer.Face.Mix(Lacquer.Lip, 0.35f), Lacquer.Face.Mix(Lacquer.Lip, 0.25f))
            : (Lacquer.Face.Mix(Lacquer.Light, 0.45f), Lacquer.Face);
        using var gradient = SKShader.CreateLinearGradient(new(0, face.Top), new(0, face.Bottom), [top, low], SKShaderTileMode.Clamp);
        using SKRoundRect body = new(face, Radius), belowEdge = new(Lowered(face, Pressed ? 6 : 5), Radius);
        paint.Shader = gradient;
        canvas.DrawRoundRect(body, paint);
        // This clip is not undone, so the face has to be painted last.
        canvas.ClipRoundRect(body, antialias: true);
        paint.Shader = null;
        paint.Color = Color.White.Fade(0.16f);
        if (Gloss && !Pressed && face.Height > 60) canvas.DrawRect(face with { Bottom = face.Top + face.Height * 0.46f }, paint);
        // Cutting out the same shape a little lower leaves a thin rim along the top, which is all
        // that DrawPaint then fills: light when raised, dark when pressed.
        canvas.ClipRoundRect(belowEdge, SKClipOperation.Difference, antialias: true);
        paint.Color = Pressed ? Lacquer.Ink.Fade(0.3f) : Color.White.Fade(0.75f);
        canvas.DrawPaint(paint);
    }

    static SKRect Lowered(SKRect rect, float by) => new(rect.Left, rect.Top + by, rect.Right, rect.Bottom + by);
}
