/*
 * Paints what stays around a figure for a while, as films that repeat. Movement is mostly built
 * from a sine over a full turn of t, or from a phase that adds an offset per item and wraps at 1,
 * so the picture at t = 1 meets the one at t = 0. Items are usually shrunk or faded to nothing
 * where their phase wraps, which hides the jump. Circle takes no time at all. The methods share no
 * state, and those that move, turn or clip the canvas restore it before they return.
 */
using Baker.Art.Core;
using SkiaSharp;
using static System.MathF;
using static Baker.Art.Core.Colors;
using static Baker.Art.Core.Shape;
using static Baker.Art.Effects.ClipParts;

namespace Baker.Art.Effects;

/// <summary>Shields, and what hangs around somebody under a spell.</summary>
public static class Spells
{
    public static void Shield(SKCanvas c, float t)
    {
        float pulse = 1 + 0.025f * Sin(t * Tau);
        // One path serves the fill, both strokes and the clip, so the streak of light stays inside
        // the dome while it breathes by 2.5 percent.
        using var dome = Blob("-82 70, -92 0, -58 -74, 0 -94, 58 -74, 92 0, 82 70, 0 92").Scaled(pulse, pulse);
        c.DrawPath(dome, Ink.Fill(Hex("#A8E6FF").Fade(0.14f)));
        c.DrawPath(dome, Ink.Stroke(Hex("#3F9AD8").Fade(0.9f), 7));
        c.DrawPath(dome, Ink.Stroke(SKColors.White, 3));
        c.Save();
        // The clip comes after the strokes, or it would cut off their outer half. It has to sit
        // between Save and Restore, since it would otherwise limit later drawing too.
        c.ClipPath(dome, antialias: true);
        // The slanted streak crosses from left to right once per loop. At t = 0 it lies between
        // -210 and -120, outside the dome and therefore unseen.
        float x = -150 + 300 * t;
        c.DrawPath(Blob($"{x} -110!, {x + 30} -110!, {x - 30} 110!, {x - 60} 110!"), Ink.Fill(SKColors.White.Fade(0.22f)));
        c.Restore();
    }

    /// <summary>Arrows up for gifts, down for curses, over a glowing floor.</summary>
    public static void Aura(SKCanvas c, float t, string color, bool up)
    {
        SKColor k = Hex(color);
        c.DrawOval(0, 80, 76, 20, Ink.Fill(k.Fade(0.4f))); c.DrawOval(0, 80, 76, 20, Ink.Stroke(k, 5));
        for (int i = 0; i < 5; i++)
        {
            // Steps of 0.4 wrap to the phases 0, 0.4, 0.8, 0.2 and 0.6: evenly spread, yet
            // neighbours are never at similar heights. With t = 0.25 and i = 1, p is 0.65 and an
            // upward arrow stands at y = -21 with size 0.89.
            float p = (t + i * 0.4f) % 1, y = up ? 70 - 140 * p : -70 + 140 * p, s = Sin(p * PI);
            // The negative height scale turns the same arrow upside down for curses.
            if (s > 0.1f) Shapes(c, Blob("0 -16!, 18 4!, 0 -3!, -18 4!").Scaled(s, up ? s : -s).Moved(-76 + i * 38, y), color, 3);
        }
    }

    public static void Haste(SKCanvas c, float t)
    {
        for (int i = 0; i < 7; i++)
        {
            float p = (t + i * 0.31f) % 1, y = -64 + i * 23;
            // A streak runs from x = 70 to -120, longest and brightest halfway. It is fully faded
            // at both ends, so its return to the right is not seen.
            c.DrawPath(Box(70 - 190 * p, y, 62 * Sin(p * PI) + 6, 8, 4), Ink.Fill(Hex(i % 2 == 0 ? "#FFE98F" : "#FFFFFF").Fade(Sin(p * PI))));
        }
        c.DrawOval(0, 80, 70, 18, Ink.Stroke(Hex("#FFCB3D"), 6));
    }

    public static void Burn(SKCanvas c, float t)
    {
        for (int i = 0; i < 4; i++)
        {
            // Size swings between 0.5 and 1, with a different start for each flame. The extra
            // flicker in height runs exactly twice as fast; a rate that is not a whole number
            // would make the loop jump.
            float s = 0.75f + 0.25f * Sin(t * Tau + i * 1.7f), x = -54 + i * 36;
            Shapes(c, Blob("-20 30, -26 4, -8 -14, -10 -44!, 12 -18, 22 -30!, 26 6, 18 30").Scaled(s, s * (1 + 0.14f * Sin(t * Tau * 2 + i)))
                .Moved(x, 58 - i % 2 * 14), "#FF7A3D", 3.4f);
            c.DrawPath(Blob("-9 28, -12 8, 0 -14!, 12 10, 8 28").Scaled(s, s).Moved(x, 58 - i % 2 * 14), Ink.Fill(Hex("#FFE79A")));
        }
    }

    public static void Chill(SKCanvas c, float t)
    {
        // The crystals stand still and fan out from -22.5 to 22.5 degrees. They are turned before
        // they are moved, so each leans on its own spot.
        for (int i = 0; i < 6; i++) Shapes(c, Blob("-12 16!, 0 -26!, 12 16!").Turned((i - 2.5f) * 9).Moved(-66 + i * 26, 80 - Abs(i - 2.5f) * 3), "#BFE6FF", 3);
        for (int i = 0; i < 5; i++)
        {
            float p = (t + i * 0.41f) % 1;
            c.Save();
            c.Translate(-70 + i * 35, -80 + 140 * p);
            c.RotateDegrees(p * 120);
            // The turns add up on the canvas: three lines through the centre, 60 degrees apart,
            // give six arms. The Restore below undoes them.
            for (int k = 0; k < 3; k++) { c.RotateDegrees(60); c.DrawLine(0, -10, 0, 10, Ink.Stroke(SKColors.White.Fade(Sin(p * PI)), 4)); }
            c.Restore();
        }
    }

    public static void Drips(SKCanvas c, float t, string color)
    {
        for (int i = 0; i < 5; i++)
        {
            float p = (t + i * 0.43f) % 1, x = -60 + i * 30;
            // Squaring p makes the drop gather speed: halfway through it has fallen just 30 of 120
            // units. It also stretches from 0.8 to 1.3 of its height.
            Shapes(c, Blob("0 -18!, 11 4, 0 14, -11 4").Scaled(1, 0.8f + p * 0.5f).Moved(x, -60 + 120 * p * p), color, 2.6f);
        }
        // Drawn last, so the puddle covers the lower end of the drops that reach it.
        Shapes(c, Blob("-66 78, -30 68, 20 72, 66 78, 30 92, -24 92"), color, 3);
    }

    public static void Tangled(SKCanvas c, float t)
    {
        for (int i = 0; i < 3; i++)
        {
            float y = 74 - i * 24 + Sin(t * Tau + i) * 5;
            using var loop = Curve($"-74 {y}, -30 {y + 17}, 30 {y + 13}, 76 {y - 9}");
            // The path is open and gets no fill; its body comes from three strokes of falling
            // width, which leave a dark edge of 3 on either side and a light thread in the middle.
            c.DrawPath(loop, Ink.Stroke(Ink.Outline, 15));
            c.DrawPath(loop, Ink.Stroke(Hex("#E0608C"), 9));
            c.DrawPath(loop, Ink.Stroke(SKColors.White.Fade(0.35f), 3));
        }
    }

    /// <param name="words">As many as can rise without covering each other.</param>
    public static void Murmur(SKCanvas c, float t, string text, string color, int words)
    {
        for (int i = 0; i < words; i++)
        {
            // The cast matters: i / words in whole numbers would be 0 for every word and stack
            // them. Three words start a third of a loop apart. A word grows from half to full
            // size, while the capped sine makes it pop in before p = 0.15 and out after 0.85.
            float p = (t + (float)i / words) % 1, size = (0.5f + 0.5f * p) * Min(1, Sin(p * PI) * 2.2f);
            using var word = Letters.Write(text).Scaled(size, size).Turned(12).Moved(22 + 40 * p + Sin(p * 6) * 7, 10 - 86 * p);
            // Scaling a path leaves the stroke width alone, so the width is multiplied by size to
            // keep small words legible.
            c.DrawPath(word, Ink.Stroke(Ink.Outline, 19 * size));
            c.DrawPath(word, Ink.Stroke(Hex(color), 9 * size));
        }
    }

    public static void Sneeze(SKCanvas c, float t)
    {
        for (int i = 0; i < 9; i++)
        {
            // The angles run from -0.9 to 0.86 radians, a fan to the right. Drops fly from 20 to
            // 96 units out while s falls from 0.82 to 0.13.
            float a = -0.9f + i * 0.22f, d = 20 + 76 * ((t + i * 0.13f) % 1), s = 1 - d / 110;
            c.DrawCircle(Cos(a) * d, Sin(a) * d, 9 * s + 2, Ink.Fill(Hex("#7BBF7A")));
            c.DrawCircle(Cos(a) * d, Sin(a) * d, 7 * s + 1, Ink.Fill(Hex("#E8FFD8")));
        }
    }

    public static void Audited(SKCanvas c, float t)
    {
        c.Save();
        c.Translate(56, -64 + 5 * Sin(t * Tau));
        c.RotateDegrees(10 + 5 * Sin(t * Tau));
        // This scales the canvas, so the line widths shrink with the card: a stroke of 7 comes out
        // as about 4.6.
        c.Scale(0.66f);
        Shapes(c, Box(-44, -34, 88, 68, 8), White, 5);
        c.DrawOval(0, 0, 28, 22, Ink.Stroke(Hex("#E8455F"), 7));
        c.DrawPath(Curve("-13 0!, -3 10!, 15 -10!"), Ink.Stroke(Hex("#E8455F"), 7));
        c.Restore();
    }

    public static void Ready(SKCanvas c, float t)
    {
        using var gold = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(0, 0), 100,
                [Hex("#FFF6C8").Fade(0.95f), Hex("#FFE27F").Fade(0.6f),
                    Hex("#FFC63F").Fade(0)], [0.2f, 0.55f, 1], SKShaderTileMode.Clamp),
        };
        // Ten rays stand 36 degrees apart and one loop turns them by exactly 36, so each ends
        // where the next one began. Another number of rays needs both values changed.
        for (int i = 0; i < 10; i++) { c.Save(); c.RotateDegrees(i * 36 + t * 36); c.DrawPath(Blob("10 0!, 100 -14!, 100 14!"), gold); c.Restore(); }
        Marks.Halo(c, 0, 0, 70, Hex("#FFF3B0"), 0.7f);
    }

    public static void Circle(SKCanvas c, string color)
    {
        SKColor k = Hex(color);
        // Squashing the canvas lays the circle on the ground, and its lines with it: a stroke of
        // 11 is 11 wide at the sides but about 3.7 at front and back.
        c.Save(); c.Translate(0, 64); c.Scale(1, 0.34f);
        c.DrawCircle(0, 0, 92, Ink.Fill(k.Fade(0.26f))); c.DrawCircle(0, 0, 90, Ink.Stroke(k, 11)); c.DrawCircle(0, 0, 70, Ink.Stroke(k.Fade(0.8f), 4));
        // Eight steps of 0.7854 radians close the turn, and the radius of 80 puts the stars midway
        // between the rings at 90 and 70.
        for (int i = 0; i < 8; i++) c.DrawPath(Star(Cos(i * 0.7854f) * 80, Sin(i * 0.7854f) * 80, 4, 13, 5), Ink.Fill(SKColors.White));
        c.Restore();
    }
}
