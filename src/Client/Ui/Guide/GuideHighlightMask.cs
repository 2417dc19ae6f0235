using SkiaSharp;

namespace ZovFramework;

/// <summary>The guide's darkness: it covers and catches everything but a hole with a soft, round edge.</summary>
public sealed class GuideHighlightMask : Graphic, IHitFilter
{
    /// <summary>The light reaches this far beyond the target before it fades.</summary>
    public const float Margin = 14, Radius = 48;

    const int Rings = 16;
    const float RingWidth = 3, FadeSeconds = 0.25f;

    // Not smoothed, so that rings which share an edge leave no seam.
    static readonly SKPaint Paint = new();
    static readonly SKRoundRect Inner = new(), Outer = new();

    /// <summary>Where taps pass through.</summary>
    public required Area touchRect;
    /// <summary>The hole as it is drawn.</summary>
    public required Area lightRect;

    /// <summary>For so many seconds it only catches taps, and covers nothing.</summary>
    public float ClearFor;

    Vector2 center, size = new(100);

    /// <summary>A tap was let go inside the target.</summary>
    public event Action? action;

    protected override void WhenEnabled()
    {
        CrossFade(0, 0);
        if (ClearFor > 0) After(ClearFor, Darken, real: true);
        else Darken();
    }

    protected override void LateInFrame() => DoUpdate();

    /// <summary>Lets the player see everything, but tap no more than before.</summary>
    public void Lift() => CrossFade(0, FadeSeconds);

    public void DoUpdate()
    {
        Change(ref center, lightRect.Anchored);
        Change(ref size, lightRect.Size);
    }

    bool IHitFilter.Catches(Vector2 screen)
    {
        bool inside = touchRect.Contains(screen);
        if (inside && Stage.Pointer.Released) action?.Invoke();
        return !inside;
    }

    protected override void Draw(SKCanvas canvas, Vector2 whole)
    {
        var hole = SKRect.Create((whole.X - size.X) / 2 + center.X, (whole.Y - size.Y) / 2 - center.Y, size.X, size.Y);
        hole.Inflate(Margin, Margin);
        for (int ring = 0; ring <= Rings; ring++)
        {
            Surround(Inner, hole, ring * RingWidth);
            if (ring < Rings) Surround(Outer, hole, (ring + 1) * RingWidth);
            else Outer.SetRect(SKRect.Inflate(SKRect.Union(SKRect.Create(whole.X, whole.Y), Inner.Rect), 1, 1));
            Paint.Color = Shown.Fade(Eases.InOut((ring + 1f) / (Rings + 1)));
            canvas.DrawRoundRectDifference(Outer, Inner, Paint);
        }
    }

    void Darken() => CrossFade(1, FadeSeconds);

    static void Surround(SKRoundRect shape, SKRect hole, float distance) =>
        shape.SetRect(SKRect.Inflate(hole, distance, distance), Radius + distance, Radius + distance);
}
