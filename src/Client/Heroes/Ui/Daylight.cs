/*
 * Paints a gradient sky down to the horizon and two banks of clouds over it, the nearer one lower,
 * paler and faster. The gradient is kept between frames and made again in Draw after Tint has
 * dropped it. LateInFrame asks for a new picture each frame, as the clouds move with the real
 * clock.
 */
using SkiaSharp;

namespace ZovGame;

/// <summary>The sky behind a hero, in one color from deep to pale, with clouds that drift along its horizon.</summary>
public sealed class Daylight : Graphic
{
    const float Puff = 150, Drift = 10;

    /// <summary>A clear violet: a duller one turns an orange sky brown.</summary>
    static readonly Color Zenith = Color.Hex(0x5A2496);
    /// <summary>
    /// One paint serves all instances, so Draw sets its shader and color before each use and leaves
    /// no shader behind.
    /// </summary>
    static readonly SKPaint Paint = new() { IsAntialias = true };
    static readonly float[] Heights = [0.9f, 1.3f, 0.75f, 1.1f, 0.65f];

    SKShader? sky;

    /// <summary>Above the lower edge.</summary>
    public float Horizon { get; set; }

    public Color Tint
    {
        get;
        set
        {
            field = value;
            sky?.Dispose();
            sky = null;
        }
    }

    protected override void LateInFrame() => Changed();

    protected override void WhenDestroyed() => sky?.Dispose();

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var pale = Tint.Mix(Color.White, 0.62f);
        Paint.Shader = sky ??= SKShader.CreateLinearGradient(default, new(0, size.Y - Horizon),
            [Tint.Mix(Zenith, 0.55f), Tint, pale], SKShaderTileMode.Clamp);
        Paint.Color = Shown;
        canvas.DrawRect(0, 0, size.X, size.Y, Paint);
        // The clouds are drawn in a flat color, which a shader left on the paint would override.
        Paint.Shader = null;
        Clouds(pale.Mix(Color.White, 0.35f), size.Y - Horizon - 50, Drift);
        Clouds(pale.Mix(Color.White, 0.7f), size.Y - Horizon + 30, Drift * 1.8f);

        void Clouds(Color color, float y, float speed)
        {
            Paint.Color = color.Fade(Shown.A);
            // The shift wraps after one full round of Heights, 5 puffs of 150 or 750 units, so the
            // jump back cannot be seen. At speed 10 and 10 seconds it is 1600 % 750 = 100.
            float moved = (float)((Clock.Real + Puff) * speed % (Puff * Heights.Length));
            // Goes one puff beyond the right edge. With a width of 1000 and a shift of 100, i runs
            // from 0 to 8 and the last oval is centered at 1100.
            for (int i = 0; (i - 1) * Puff - moved < size.X; i++)
                canvas.DrawOval(i * Puff - moved, y, Puff * 0.75f, Puff / 2 * Heights[i % Heights.Length], Paint);
            canvas.DrawRect(0, y, size.X, size.Y - y, Paint);
        }
    }
}
