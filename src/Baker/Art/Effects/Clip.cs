using SkiaSharp;

namespace Baker.Art.Effects;

/// <summary>
/// A short film of frames. Paint draws the moment t (0 to 1) into a square of 200 x 200 units around 0, 0.
/// Behind: under the figure instead of over it. Size is the width in world units.
/// </summary>
public sealed record Clip(string Name, int Frames, float Seconds, bool Loops, float Size, bool Behind, Action<SKCanvas, float> Paint)
{
    public void Draw(SKCanvas canvas, float x, float y, float pixels, float t)
    {
        canvas.Save();
        canvas.Translate(x, y); canvas.Scale(pixels / 200);
        Paint(canvas, t);
        canvas.Restore();
    }
}
