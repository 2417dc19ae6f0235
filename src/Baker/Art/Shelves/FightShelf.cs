/*
 * Paints the small props of a fight: a health bar in two pieces, two rings of light, a beam, a
 * crown and a star. Fill enters them all on the "props" sheet in the "Props" atlas, some painted
 * straight on the canvas and some through a Stamp. Seal builds on Circle, whose centre is fixed at
 * 128, so both need a canvas of 256 by 256.
 */
using Baker.Art.Bodies;
using Baker.Art.Core;
using Baker.Art.Packing;
using SkiaSharp;

namespace Baker.Art.Shelves;

/// <summary>What the fighters carry about: health bars, the light of a special, and the crown that a boss loses.</summary>
static class FightShelf
{
    public static void Fill(Catalogue catalogue)
    {
        Add("health_trough", 104, 26, canvas =>
        {
            canvas.DrawRoundRect(1, 1, 102, 24, 12, 12, Ink.Fill(Ink.Outline));
            canvas.DrawRoundRect(6, 6, 92, 14, 7, 7, Ink.Fill(SKColor.Parse("#4A3A66")));
        });
        // Has the size of the trough's inner slot, 92 by 14, and so fits it at an offset of (6,
        // 6).
        Add("health_fill", 92, 14, canvas =>
        {
            canvas.DrawRoundRect(0, 0, 92, 14, 7, 7, Ink.Fill(new SKColor(214, 214, 214)));
            canvas.DrawRoundRect(1, 0, 90, 9, 5, 5, Ink.Fill(SKColors.White));
        });
        Add("light_ring", 256, 256, canvas => Circle(canvas, 118, 9));
        Add("light_seal", 256, 256, Seal);
        catalogue.Add("light_beam", new Drawing("props", 128, 256, Beam) { Pivot = new(64, 236), PixelsPerUnit = 210 }, "Props");
        catalogue.Add("crown", Drawing.Of(new Stamp(ink => MonsterParts.Crown(ink, 0, 0, 1, "#FF5F86")), "props", 128), "Props");
        catalogue.Add("star", Drawing.Of(new Stamp(ink => ink.Solid(Shape.Star(0, 0, 5, 30, 16), "#FFD84D", 5, 3)), "props", 56), "Props");

        void Add(string name, int width, int height, Action<SKCanvas> draw) => catalogue.Add(name, new Drawing("props", width, height, draw), "Props");
    }

    static void Circle(SKCanvas canvas, float radius, float width)
    {
        // The stroke straddles the radius: 118 with width 9 reaches 122.5, still inside the
        // canvas's 128.
        using var line = new SKPaint { Color = SKColors.White, IsAntialias = true, IsStroke = true, StrokeWidth = width };
        canvas.DrawCircle(128, 128, radius, line);
    }

    static void Seal(SKCanvas canvas)
    {
        canvas.DrawCircle(128, 128, 122, Ink.Fill(SKColors.White.Fade(0.3f)));
        Circle(canvas, 121, 7);
        Circle(canvas, 86, 4);
        canvas.DrawPath(Shape.Star(128, 128, 6, 84, 46), Ink.Fill(SKColors.White.Fade(0.6f)));
        for (int i = 0; i < 12; i++)
        {
            // Twelve small stars, large and small in turn, sit between the rings of 86 and 121.
            // The large ones reach from 90 to 116 and so touch neither stroke.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            canvas.DrawPath(Shape.Star(128 + 103 * cos, 128 + 103 * sin, 4, i % 2 == 0 ? 13 : 8, 4), Ink.Fill(SKColors.White));
        }
    }

    static void Beam(SKCanvas canvas)
    {
        using var light = Ink.Fill(SKColors.White);
        // The light is fully clear at the top, so the path can touch that edge without a visible
        // cut.
        light.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 256), [SKColors.White.Fade(0), SKColors.White.Fade(0.6f)], SKShaderTileMode.Clamp);
        light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3);
        canvas.DrawPath(Shape.Blob("6 0!, 122 0!, 118 232!, 64 250, 10 232!"), light);
    }
}
