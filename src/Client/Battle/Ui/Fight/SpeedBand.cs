/*
 * Paints a band in layers, from the dark outline to the streaks on top. Tint builds the gradient
 * once for a square of side 1, and Draw stretches it to the current size, so a resize needs no new
 * shader. The streaks keep no state: their places follow from the real clock, which is why the
 * band asks to be redrawn in each frame.
 */
using SkiaSharp;

namespace ZovGame;

/// <summary>A band that runs from one color into another, with a bright edge and streaks of wind that rush along it.</summary>
public sealed class SpeedBand : Graphic
{
    const float Edge = 9, Line = 7, Pace = 2600;
    const int Streaks = 11;

    static readonly SKPaint Paint = new() { IsAntialias = true };

    SKShader? ground;
    Color bright;

    public SpeedBand() => Catches = false;

    protected override void LateInFrame() => Changed();

    protected override void WhenDestroyed() => ground?.Dispose();

    public void Tint(Color dark, Color color)
    {
        ground?.Dispose();
        // Darkened towards plum and red, because yellow and black make mud.
        var deep = color.Mix(Lacquer.Coral.Lip, color.R > color.B ? 0.5f : 0).Mix(Hues.Night, 0.3f).Mix(dark, 0.1f);
        bright = color.Mix(Color.White, 0.6f);
        ground = SKShader.CreateLinearGradient(default, new(1, 0),
            [bright, color.Mix(Color.White, 0.15f), deep], [0.05f, 0.35f, 0.85f], SKShaderTileMode.Clamp);
    }

    /// <summary>
    /// Includes the 9 of edge and 7 of outline on both long sides: a band 290 high paints 322.
    /// </summary>
    protected override SKRect Reach(Vector2 size) => new(0, -Edge - Line, size.X, size.Y + Edge + Line);

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        Paint.Color = Lacquer.Ink;
        canvas.DrawRect(Reach(size), Paint);
        Paint.Color = bright;
        canvas.DrawRect(0, -Edge, size.X, size.Y + 2 * Edge, Paint);
        canvas.Save();
        canvas.Scale(size.X, size.Y);
        Paint.Shader = ground;
        canvas.DrawRect(0, 0, 1, 1, Paint);
        // The paint is shared by all bands, and a shader left on it would override the color of
        // the streaks.
        Paint.Shader = null;
        canvas.Restore();
        Paint.Color = Color.White.WithAlpha(0.4f);
        for (int i = 0; i < Streaks; i++)
        {
            float length = 140 + i * 97 % 260, thick = 4 + i % 3 * 3, room = size.X - length;
            // Runs from the right end to the left and starts over. The longest streak is 396 (i =
            // 8), so the band must be wider than that.
            float x = room - (float)((Clock.Real * Pace * (1 + i % 4 * 0.2) + i * 431) % room);
            canvas.DrawRoundRect(x, (i + 0.5f) * size.Y / Streaks - thick / 2, length, thick, thick / 2, thick / 2, Paint);
        }
    }
}
