/*
 * Paints the films that play once, with t running from 0 to 1 and the picture centred on 0, 0. The
 * methods keep no state: positions and sizes come from t and a loop index alone, so frames can be
 * drawn in any order. Out drives movement that starts fast and settles, while Last holds full
 * strength and then fades the end. The Clip table takes these methods as its painters; Hit also
 * needs an Element, so it goes in through a lambda. Later drawing covers earlier drawing, which
 * makes the order of calls part of the picture.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using SkiaSharp;
using static System.MathF;
using static Baker.Art.Core.Colors;
using static Baker.Art.Core.Shape;
using static Baker.Art.Effects.ClipParts;

namespace Baker.Art.Effects;

/// <summary>Films that play once: hits by element and moments of joy.</summary>
public static class Bursts
{
    /// <summary>A white core for one frame, then the element's own shapes fly out and shrink.</summary>
    public static void Hit(SKCanvas c, float t, Element e)
    {
        Tone tone = Elements.Tone(e);
        float o = Out(t), left = Last(t);
        Marks.Halo(c, 0, 0, 92, tone.Light, 0.75f * left);
        // The core stays for as long as t is below 0.55. Its outer radius grows with o while the
        // inner one is also multiplied by 1 - t, so the spikes sharpen: at t = 0.5, o is 0.875 and
        // the radii are 77.25 and 14.75.
        if (t < 0.55f)
        {
            Shapes(c, Star(0, 0, 8, 30 + 54 * o, (12 + 20 * o) * (1 - t), 12), tone);
            c.DrawPath(Star(0, 0, 8, 22 + 40 * o, (10 + 14 * o) * (1 - t), 12), Ink.Fill(SKColors.White));
        }
        for (int i = 0; i < 7; i++)
        {
            // Seven steps of 0.8976 radians make one full turn, so the pieces spread evenly. The
            // index gives full sizes of 13, 11 and 9, which left shrinks towards 0 after t = 0.6.
            float a = i * 0.8976f + 0.4f, d = 24 + 66 * o, s = (13 - i % 3 * 2) * left;
            // Leaves before Save and before a path is built, so the canvas stack stays balanced
            // and no vanishing piece leaves its outline behind.
            if (s < 1) continue;
            // Moving comes before turning: the piece then spins about its own centre, with its x
            // axis pointing outwards. The factor 57.3 turns radians into degrees.
            c.Save(); c.Translate(Cos(a) * d, Sin(a) * d * 0.92f); c.RotateDegrees(a * 57.3f);
            using var bit = e switch
            {
                Element.Fire => Blob("-14 0!, 0 -11, 14 -4, 10 8, -2 10"),
                Element.Water => Blob("-16 0!, 4 -9, 12 0, 4 9"),
                Element.Wind => Blob("-16 -6!, 8 -9, 16 4!, 0 3"),
                Element.Light => Star(0, 0, 4, 15, 5, 0),
                Element.Dark => Oval(0, 0, 10, 10).Less(Oval(5, -3, 8, 8)),
                _ => Blob("-9 -9!, 10 -6!, 7 9!, -8 7!"),
            };
            // The path is scaled rather than the canvas, so the line keeps its width while the
            // piece shrinks. A size of 10 means unscaled.
            Shapes(c, bit.Scaled(s / 10, s / 10), i % 2 == 0 ? tone.Base : tone.Light, 2.6f);
            c.Restore();
        }
    }

    public static void Crit(SKCanvas c, float t)
    {
        float o = Out(t), left = Last(t);
        for (int i = 0; i < 12; i++)
        {
            c.Save();
            c.RotateDegrees(i * 30 + 8);
            // Base and tip travel at different speeds. At o = 0 the tip lies in the centre, inside
            // the base at 30; at o = 1 the base is at 60 and the tips at 98 or 74, long and short
            // in turn.
            c.DrawPath(Blob($"{30 + 30 * o} -7!, {(i % 2 == 0 ? 98 : 74) * o} 0!, {30 + 30 * o} 7!"), Ink.Fill(Hex("#FFF3A0").Fade(left)));
            c.Restore();
        }
        // The star is drawn over the inner ends of the rays and goes at 0.6, the moment Last
        // begins to fade them.
        if (t < 0.6f)
        {
            Shapes(c, Star(0, 0, 10, 62 * o, 34 * o, t * 40), "#FF8A3D", 5);
            c.DrawPath(Star(0, 0, 10, 44 * o, 26 * o, t * 40), Ink.Fill(SKColors.White));
        }
    }

    public static void LevelUp(SKCanvas c, float t)
    {
        Pillar(c, t, Gold.Base);
        for (int i = 0; i < 3; i++)
        {
            // Arrow i starts 0.1 * i later, and Max keeps it waiting at y = 70 until then. At t =
            // 0.5 the second arrow has Out(0.4) = 0.784, so y is -47.6 before its own offset of
            // 26.
            float y = 70 - 150 * Out(Max(0, t - i * 0.1f)), s = Last(t) * (1 - i * 0.18f);
            if (s > 0.05f)
                Shapes(c, Blob("0 -24!, 34 10!, 16 10!, 16 26!, -16 26!, -16 10!, -34 10!").Scaled(s, s).Moved((i - 1) * 46 * (i == 0 ? 0 : 1), y + i * 26),
                    i == 0 ? Gold : "#FFE79A", 4);
        }
        Sparks(c, t, 10, "#FFF3B0");
    }

    public static void StarUp(SKCanvas c, float t)
    {
        // Min stops the curve at t = 0.714, where the half turn is complete; without it Out would
        // run past 1 and the star would keep growing and turning.
        float o = Out(Min(1, t * 1.4f)), turn = -180 * (1 - o), left = Last(t);
        for (int i = 0; i < 12; i++)
        {
            c.Save();
            c.RotateDegrees(i * 30 + t * 40);
            c.DrawPath(Blob($"20 0!, {98 * o} -11!, {98 * o} 11!"), Ink.Fill(Hex("#FFE79A").Fade(0.5f * left)));
            c.Restore();
        }
        // The sine adds a bulge that is gone by t = 0.625, so the star shoots past its final size
        // and settles: about 70.7 at t = 0.4, then 62. Last is not applied to it, so it is still
        // whole at the end.
        float size = 62 * (o + 0.25f * Sin(Min(1, t * 1.6f) * PI));
        using var star = Star(0, 0, 5, size, size * 0.52f, -90 + turn);
        c.DrawPath(star, Ink.Stroke(Ink.Outline, 16));
        c.DrawPath(star, Ink.Stroke(Gold.Base, 5));
        c.DrawPath(star, Ink.Fill(Gold.Base));
        c.DrawPath(star.Scaled(0.66f, 0.66f), Ink.Fill(Hex("#FFF0B0")));
        Sparks(c, t, 12, "#FFFFFF");
    }

    public static void Smoke(SKCanvas c, float t)
    {
        for (int i = 0; i < 7; i++)
        {
            float a = i * 0.8976f, d = 14 + 62 * Out(t), r = (30 - i % 3 * 5) * Sin(Min(1, t * 0.9f + 0.25f) * PI);
            // The rim circle adds 4 to the radius, so without this test a puff that has shrunk to
            // nothing would still show as a dark dot.
            if (r < 2) continue;
            c.DrawCircle(Cos(a) * d, Sin(a) * d * 0.7f - 22 * t, r + 4, Ink.Fill(Hex("#8A7A9E")));
            c.DrawCircle(Cos(a) * d, Sin(a) * d * 0.7f - 22 * t, r, Ink.Fill(Hex("#F4EEFA")));
        }
        if (t < 0.4f) c.DrawCircle(0, 0, 40 * (1 - t), Ink.Fill(Hex("#F4EEFA")));
    }

    public static void Coins(SKCanvas c, float t)
    {
        for (int i = 0; i < 8; i++)
        {
            // Thrown upwards, then pulled back by the t * t term: with i = 0 the coin turns at t =
            // 0.383 and ends at y = 120. The cosine fakes a spin by changing the width between 3
            // and 17, so a coin seen edge-on never disappears.
            float vx = (i - 3.5f) * 26, x = vx * t * 1.15f, y = 50 - (230 + i % 3 * 40) * t + 300 * t * t, w = Abs(Cos(t * 9 + i)) * 14 + 3;
            Shapes(c, Oval(x, y, w, 16), Gold, 3.2f); if (w > 8) c.DrawOval(x, y, w * 0.5f, 8, Ink.Stroke(Gold.Shade, 3));
        }
    }

    public static void Confetti(SKCanvas c, float t)
    {
        for (int i = 0; i < 34; i++)
        {
            // A step of 2.4 radians is close to the golden angle, so the pieces scatter without
            // visible spokes. The product is taken before the remainder, which gives a push from
            // 50 to 101; for i = 3 it is 50 + 111 % 52 = 57.
            float a = i * 2.4f, push = 50 + i * 37 % 52, x = Cos(a) * push * Out(t) * 1.1f, y = Sin(a) * push * Out(t) - 30 + 60 * t * t + Sin(t * 9 + i) * 4;
            // The cosine squeezes the height through zero into negative values, which looks like
            // paper tumbling over.
            c.Save(); c.Translate(x, y); c.RotateDegrees(i * 47 + t * 400); c.Scale(1, Cos(t * 12 + i));
            c.DrawRect(-5, -3.4f, 10, 7, Ink.Fill(Hex(Party[i % 5]).Fade(Last(t)))); c.Restore();
        }
    }

    public static void Arrive(SKCanvas c, float t)
    {
        // Uses just the stretch from 0.3 to 0.8 of the pillar, so the beam is already about 56
        // wide on the first frame instead of opening from nothing.
        Pillar(c, 0.3f + t * 0.5f, Hex("#BFE9FF"));
        c.DrawOval(0, 82, 30 + 66 * Out(t), 9 + 15 * Out(t), Ink.Stroke(SKColors.White.Fade(1 - t), 9));
        Sparks(c, t, 8, "#FFFFFF");
    }
}
