using Baker.Art.Core;
using Baker.Art.Figures;
using SkiaSharp;
using static System.MathF;
using static Baker.Art.Core.Shape;

namespace Baker.Art.Effects;

/// <summary>All short films: hits by element, moments of joy, and what hangs around somebody under a spell.</summary>
public static partial class Clips
{
    static readonly Tone Gold = "#FFC63F", White = "#FFFDF6";
    static readonly string[] Party = ["#FF5F86", "#FFCB3D", "#5CC3F5", "#7BD65B", "#B074F5"];

    public static readonly Clip[] All =
    [
        .. Enum.GetValues<Element>().Select(e => new Clip("hit_" + e.ToString().ToLowerInvariant(), 6, 0.2f, false, 0.42f, false, (c, t) => Hit(c, t, e))),
        new("crit", 6, 0.25f, false, 0.6f, false, Crit),
        new("level_up", 12, 0.9f, false, 0.9f, false, LevelUp),
        new("star_up", 12, 1.1f, false, 1f, false, StarUp),
        new("heal", 10, 0.8f, false, 0.6f, false, (c, t) => Rising(c, t, "#7BE08A", (x, y, s) => Plus(c, x, y, s, "#7BE08A"))),
        new("shield", 8, 1.2f, true, 0.62f, false, Shield),
        new("smoke", 8, 0.5f, false, 0.5f, false, Smoke),
        new("coins", 10, 0.7f, false, 0.6f, false, Coins),
        new("confetti", 12, 1.2f, false, 1.2f, false, Confetti),
        new("arrive", 8, 0.5f, false, 0.6f, false, Arrive),
        new("might", 8, 0.8f, true, 0.55f, true, (c, t) => Aura(c, t, "#FF7A4D", true)),
        new("haste", 8, 0.6f, true, 0.55f, true, Haste),
        new("guard", 8, 1f, true, 0.55f, true, (c, t) => Aura(c, t, "#5CC3F5", true)),
        new("weak", 8, 1f, true, 0.55f, false, (c, t) => Aura(c, t, "#9A7AD0", false)),
        new("regrow", 8, 1f, true, 0.5f, false, (c, t) => Rising(c, t, "#9BF57A", (x, y, s) => Leaf(c, x, y, s))),
        new("burn", 8, 0.5f, true, 0.4f, false, Burn),
        new("chill", 8, 1f, true, 0.45f, false, Chill),
        new("inked", 8, 1f, true, 0.42f, false, (c, t) => Drips(c, t, "#4A3F78")),
        new("honeyed", 8, 1f, true, 0.42f, false, (c, t) => Drips(c, t, "#F2A62E")),
        new("tangled", 8, 0.8f, true, 0.45f, false, Tangled),
        new("asleep", 8, 1.4f, true, 0.4f, false, (c, t) => Murmur(c, t, "z", "#BFD8FF")),
        new("laughing", 8, 0.8f, true, 0.45f, false, (c, t) => Murmur(c, t, "ha", "#C6F25A")),
        new("sneezing", 8, 0.8f, true, 0.45f, false, Sneeze),
        new("audited", 8, 1.2f, true, 0.4f, false, Audited),
        new("ready", 8, 0.8f, true, 0.7f, true, Ready),
        .. new (string, string)[] { ("white", "#F4F7FF"), ("blue", "#54AEF7"), ("purple", "#B074F5"), ("orange", "#FFB52E"), ("red", "#FF5F86"), ("yellow", "#FFE27A") }.Select(r => new Clip("circle_" + r.Item1, 1, 1, true, 0.5f, true, (c, _) => Circle(c, r.Item2))),
    ];

    static void Shapes(SKCanvas c, SKPath p, Tone t, float line = 4) { c.DrawPath(p, Ink.Stroke(t.Line, line * 2)); c.DrawPath(p, Ink.Fill(t.Base)); }
    static float Out(float t) => 1 - (1 - t) * (1 - t) * (1 - t);
    static float Last(float t) => t < 0.6f ? 1 : 1 - (t - 0.6f) / 0.4f;

    /// <summary>A white core for one frame, then the element's own shapes fly out and shrink.</summary>
    static void Hit(SKCanvas c, float t, Element e)
    {
        Tone tone = Elements.Tone(e);
        float o = Out(t), left = Last(t);
        Marks.Halo(c, 0, 0, 92, tone.Light, 0.75f * left);
        if (t < 0.55f) { Shapes(c, Star(0, 0, 8, 30 + 54 * o, (12 + 20 * o) * (1 - t), 12), tone); c.DrawPath(Star(0, 0, 8, 22 + 40 * o, (10 + 14 * o) * (1 - t), 12), Ink.Fill(SKColors.White)); }
        for (int i = 0; i < 7; i++)
        {
            float a = i * 0.8976f + 0.4f, d = 24 + 66 * o, s = (13 - i % 3 * 2) * left;
            if (s < 1) continue;
            c.Save(); c.Translate(Cos(a) * d, Sin(a) * d * 0.92f); c.RotateDegrees(a * 57.3f);
            using var bit = e switch { Element.Fire => Blob("-14 0!, 0 -11, 14 -4, 10 8, -2 10"), Element.Water => Blob("-16 0!, 4 -9, 12 0, 4 9"), Element.Wind => Blob("-16 -6!, 8 -9, 16 4!, 0 3"), Element.Light => Star(0, 0, 4, 15, 5, 0), Element.Dark => Oval(0, 0, 10, 10).Less(Oval(5, -3, 8, 8)), _ => Blob("-9 -9!, 10 -6!, 7 9!, -8 7!") };
            Shapes(c, bit.Scaled(s / 10, s / 10), i % 2 == 0 ? tone.Base : tone.Light, 2.6f);
            c.Restore();
        }
    }

    static void Crit(SKCanvas c, float t)
    {
        float o = Out(t), left = Last(t);
        for (int i = 0; i < 12; i++) { c.Save(); c.RotateDegrees(i * 30 + 8); c.DrawPath(Blob($"{30 + 30 * o} -7!, {(i % 2 == 0 ? 98 : 74) * o} 0!, {30 + 30 * o} 7!"), Ink.Fill(SKColor.Parse("#FFF3A0").Fade(left))); c.Restore(); }
        if (t < 0.6f) { Shapes(c, Star(0, 0, 10, 62 * o, 34 * o, t * 40), "#FF8A3D", 5); c.DrawPath(Star(0, 0, 10, 44 * o, 26 * o, t * 40), Ink.Fill(SKColors.White)); }
    }

    static void Pillar(SKCanvas c, float t, SKColor color)
    {
        float w = 62 * Sin(Min(1, t * 1.2f) * PI);
        using var light = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, -100), new(0, 90), [color.Fade(0), color.Fade(0.75f)], SKShaderTileMode.Clamp), IsAntialias = true };
        c.DrawPath(Blob($"{-w * 0.8f} -100!, {w * 0.8f} -100!, {w} 80, 0 94, {-w} 80"), light);
        c.DrawOval(0, 82, 34 + 60 * Out(t), (34 + 60 * Out(t)) * 0.24f, Ink.Stroke(color.Fade(Last(t)), 7));
    }

    static void LevelUp(SKCanvas c, float t)
    {
        Pillar(c, t, Gold.Base);
        for (int i = 0; i < 3; i++)
        {
            float y = 70 - 150 * Out(Max(0, t - i * 0.1f)), s = Last(t) * (1 - i * 0.18f);
            if (s > 0.05f) Shapes(c, Blob("0 -24!, 34 10!, 16 10!, 16 26!, -16 26!, -16 10!, -34 10!").Scaled(s, s).Moved((i - 1) * 46 * (i == 0 ? 0 : 1), y + i * 26), i == 0 ? Gold : "#FFE79A", 4);
        }
        Sparks(c, t, 10, "#FFF3B0");
    }

    static void StarUp(SKCanvas c, float t)
    {
        float o = Out(Min(1, t * 1.4f)), turn = -180 * (1 - o), left = Last(t);
        for (int i = 0; i < 12; i++) { c.Save(); c.RotateDegrees(i * 30 + t * 40); c.DrawPath(Blob($"20 0!, {98 * o} -11!, {98 * o} 11!"), Ink.Fill(SKColor.Parse("#FFE79A").Fade(0.5f * left))); c.Restore(); }
        float size = 62 * (o + 0.25f * Sin(Min(1, t * 1.6f) * PI));
        using var star = Star(0, 0, 5, size, size * 0.52f, -90 + turn);
        c.DrawPath(star, Ink.Stroke(Ink.Outline, 16)); c.DrawPath(star, Ink.Stroke(Gold.Base, 5)); c.DrawPath(star, Ink.Fill(Gold.Base)); c.DrawPath(star.Scaled(0.66f, 0.66f), Ink.Fill(SKColor.Parse("#FFF0B0")));
        Sparks(c, t, 12, "#FFFFFF");
    }

    static void Sparks(SKCanvas c, float t, int n, string color)
    {
        for (int i = 0; i < n; i++) { float a = i * 2.4f, d = (40 + i % 4 * 14) * Out(t) + 12, s = (11 - i % 3 * 3) * Last(t) * Sin(Min(1, t * 3) * PI / 2); if (s > 1) c.DrawPath(Star(Cos(a) * d, Sin(a) * d - 20 * t, 4, s, s * 0.32f), Ink.Fill(SKColor.Parse(color))); }
    }

    static void Plus(SKCanvas c, float x, float y, float s, string color) => Shapes(c, Box(-5, -15, 10, 30, 3).Plus(Box(-15, -5, 30, 10, 3)).Scaled(s, s).Moved(x, y), color, 3.4f);
    static void Leaf(SKCanvas c, float x, float y, float s) => Shapes(c, Blob("0 14!, -12 0, 0 -18!, 12 0").Scaled(s, s).Turned(x, 0, 0).Moved(x, y), "#8FE06A", 3.2f);

    static void Rising(SKCanvas c, float t, string color, Action<float, float, float> draw)
    {
        c.DrawOval(0, 80, 66, 17, Ink.Fill(SKColor.Parse(color).Fade(0.3f)));
        for (int i = 0; i < 6; i++) { float k = (t + i * 0.37f) % 1, s = Sin(k * PI) * (0.8f + i % 3 * 0.25f); if (s > 0.08f) draw(-62 + i * 25 + Sin(k * 5 + i) * 6, 80 - 150 * k, s); }
    }
}
