using SkiaSharp;

namespace Engine;

/// <summary>A whole picture that is on no sheet, such as one made while the game runs. Whoever made it disposes of it.</summary>
public sealed class RawImage : Graphic
{
    public SKImage? Picture { get; set => Change(ref field, value); }
    /// <summary>False shows its pixels as squares.</summary>
    public bool Smooth { get; set => Change(ref field, value); } = true;

    protected internal override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (Picture != null) canvas.DrawImage(Picture, SKRect.Create(size.X, size.Y),
            Smooth ? Sheet.Smooth : SKSamplingOptions.Default, Pictures.Paint(Shown, ShownLook));
    }
}
