using SkiaSharp;

namespace Engine;

/// <summary>The way in which a picture appears as its <see cref="Image.Filled"/> grows. Round ones begin at the top.</summary>
public enum Filling { Rightwards, Leftwards, Upwards, Downwards, Clockwise, CounterClockwise }

/// <summary>
/// A sprite in a rectangle; the rim of a sliced one keeps its size. Without a sprite it shows nothing and still catches the pointer.
/// </summary>
public sealed class Image : Graphic
{
    public Sprite? Sprite { get; set => Change(ref field, value); }
    /// <summary>As large as fits, in the middle of its rectangle.</summary>
    public bool KeepAspect { get; set => Change(ref field, value); }
    /// <summary>The share that is shown.</summary>
    public float Filled { get; set => Change(ref field, value > 0 ? Math.Min(value, 1) : 0); } = 1;
    public Filling Filling { get; set => Change(ref field, value); }
    /// <summary>The color of a flat copy behind it.</summary>
    public Color Shadow { get; set => Change(ref field, value); } = Color.None;
    public Vector2 ShadowOffset { get; set => Change(ref field, value); } = new(0, -6);

    public void TakeNativeSize()
    {
        if (Sprite != null) Node.Area!.Size = Sprite.NativeSize;
    }

    protected internal override SKRect Reach(Vector2 size)
    {
        if (Sprite == null) return SKRect.Empty;
        var reach = Pictures.Grown(Sprite, Box(Sprite, size));
        return Shadow.A == 0 ? reach : SKRect.Union(reach, Dropped(reach));
    }

    protected internal override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (Sprite is not { } sprite || Filled == 0) return;
        var box = Box(sprite, size);
        if (Shadow.A > 0) Draw(canvas, sprite, Dropped(box), Pictures.Paint(Shadow.Fade(Shown.Alpha), ShownLook, SKBlendMode.SrcIn));
        Draw(canvas, sprite, box, Pictures.Paint(Shown, ShownLook));
    }

    internal override bool Fetch() => Sprite?.Sheet.Fetch() ?? true;

    SKRect Box(Sprite sprite, Vector2 size)
    {
        var shown = KeepAspect ? sprite.NativeSize * Math.Min(size.X / sprite.NativeSize.X, size.Y / sprite.NativeSize.Y) : size;
        return SKRect.Create((size.X - shown.X) / 2, (size.Y - shown.Y) / 2, shown.X, shown.Y);
    }

    SKRect Dropped(SKRect box) => SKRect.Create(box.Left + ShadowOffset.X, box.Top - ShadowOffset.Y, box.Width, box.Height);

    void Draw(SKCanvas canvas, Sprite sprite, SKRect box, SKPaint paint)
    {
        if (Filled == 1)
        {
            Pictures.Draw(canvas, sprite, box, paint);
            return;
        }
        var all = Pictures.Grown(sprite, box);
        canvas.Save();
        canvas.ClipRect(Filling switch
        {
            Filling.Rightwards => all with { Right = box.Left + box.Width * Filled },
            Filling.Leftwards => all with { Left = box.Right - box.Width * Filled },
            Filling.Upwards => all with { Top = box.Bottom - box.Height * Filled },
            Filling.Downwards => all with { Bottom = box.Top + box.Height * Filled },
            _ => all,
        });
        if (Filling < Filling.Clockwise) Pictures.Draw(canvas, sprite, box, paint);
        else DrawSector(canvas, sprite, all, paint);
        canvas.Restore();
    }

    /// <summary>Drawn in the pixels of the sheet, so that its one shader serves.</summary>
    void DrawSector(SKCanvas canvas, Sprite sprite, SKRect to, SKPaint paint)
    {
        canvas.Translate(to.Left, to.Top);
        canvas.Scale(to.Width / sprite.Width, to.Height / sprite.Height);
        canvas.Translate(-sprite.X, -sprite.Y);
        var oval = SKRect.Inflate(SKRect.Create(sprite.X, sprite.Y, sprite.Width, sprite.Height), sprite.Width / 2f, sprite.Height / 2f);
        paint.Shader = sprite.Sheet.Shader;
        paint.IsAntialias = true;
        canvas.DrawArc(oval, -90, Filled * (Filling == Filling.Clockwise ? 360 : -360), useCenter: true, paint);
        paint.Shader = null;
        paint.IsAntialias = false;
    }
}
