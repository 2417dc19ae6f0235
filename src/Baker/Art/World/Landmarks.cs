using Baker.Art.Core;
using SkiaSharp;

namespace Baker.Art.World;

/// <summary>One building per country, drawn around its foot, about 420 wide and 460 high. Each tells its joke without words.</summary>
public static partial class Landmarks
{
    const string Dark = "#4A3A5E", Cream = "#FFF4E0", Lamp = "#FFD36B";

    public static void Windmill(Wash w)
    {
        string wall = w.Theme.Wall, roof = w.Theme.Roof;
        w.Add(Shape.Blob("-80 70!, -52 -190!, 52 -190!, 80 70!"), wall, 22).Add(Shape.Blob("-72 -180!, -44 -262, 0 -292, 44 -262, 72 -180!"), roof, 16).Add(Shape.Box(-22, 0, 44, 74, 22), Dark, 0).Add(Shape.Oval(0, -100, 15, 17), Lamp, 0);
        for (int i = 0; i < 4; i++)
            w.At(6, -206, () => { w.Add(Shape.Box(-6, -250, 12, 250, 5), "#B0705A", 0).Add(Shape.Box(6, -246, 54, 176, 8), "#FFFFFF", 9); foreach (float y in (float[])[-200, -156, -112]) w.Add(Shape.Box(6, y, 54, 9, 0), "#D8DCEE", 0); }, degrees: 22 + i * 90);
        w.Add(Shape.Oval(6, -206, 18, 18), roof, 5);
        Cottage(w, 214, 56, 1.1f); Cottage(w, -190, 62, 0.85f);
    }

    static void Cottage(Wash w, float x, float y, float s) => w.At(x, y, () => w.Add(Shape.Box(20, -128, 20, 60, 4), w.Theme.Wall, 4).Add(Shape.Box(-50, -56, 100, 80, 6), w.Theme.Wall, 14).Add(Shape.Blob("-72 -44!, -20 -114, 0 -122, 20 -114, 72 -44!, 0 -54"), w.Theme.Roof, 13)
        .Add(Shape.Box(-30, -32, 24, 26, 6), Lamp, 0).Add(Shape.Box(10, -24, 26, 48, 12), Dark, 0), s);

    /// <summary>It fell, but the lanterns still change guard.</summary>
    public static void FallenTower(Wash w)
    {
        w.At(-20, 46, () =>
        {
            using var tower = Shape.Blob("-80 70!, -74 -330!, -52 -330!, -52 -356!, -22 -356!, -22 -322!, 8 -318!, 10 -346!, 40 -340!, 44 -296!, 80 -262!, 78 70!");
            w.Add(tower, "#A88FB8", 24);
            w.Canvas.Save(); w.Canvas.ClipPath(tower, antialias: true);
            for (int i = 0; i < 22; i++) w.Add(Shape.Box(-70 + i * 47 % 130, -320 + i * 53 % 370, 34, 15, 4), "#927AA8", 0);
            w.Canvas.Restore();
            foreach (var (x, y) in ((float, float)[])[(-10, -250), (18, -150), (-22, -60)]) w.Add(Shape.Box(x - 17, y - 26, 34, 56, 17), Lamp, 0).Glow(x, y, 74, "#FFD36B", 0.5f);
        }, degrees: 17);
        w.Add(Shape.Blob("-210 80!, -196 10, -150 -8, -100 20, -60 80!"), "#A88FB8", 14).Add(Shape.Blob("130 80!, 134 -70!, 166 -70!, 166 -20!, 226 -20!, 226 -92!, 258 -92!, 262 80!, 226 80!, 222 34, 196 14, 170 34, 166 80!"), "#9C84B0", 16);
        for (int i = 0; i < 4; i++) Hanging(w, -160 + i * 116, -60 - i % 2 * 54);
    }

    static void Hanging(Wash w, float x, float y) => w.Glow(x, y + 12, 84, "#FFC86B", 0.55f).Line(Shape.Curve($"{x} {y - 44}, {x} {y - 14}"), Dark, 5).Add(Shape.Box(x - 16, y - 14, 32, 40, 9), "#FFE3A1", 7).Add(Shape.Box(x - 20, y - 20, 40, 9, 4), Dark, 0).Add(Shape.Box(x - 20, y + 24, 40, 9, 4), Dark, 0);

    /// <summary>A lighthouse inside a bottle the size of a hill.</summary>
    public static void BottleLight(Wash w)
    {
        w.Add(Shape.Blob("-90 60!, -66 -20, 0 -44, 80 -20, 130 60!"), "#C9A67A", 15);
        w.At(6, -20, () =>
        {
            using var tower = Shape.Blob("-34 0!, -22 -170!, 22 -170!, 34 0!"); w.Add(tower, "#FFFDF6", 13);
            w.Canvas.Save(); w.Canvas.ClipPath(tower, antialias: true); foreach (float y in (float[])[-138, -78, -18]) w.Add(Shape.Box(-50, y, 100, 28, 0), "#F26B5A", 8); w.Canvas.Restore();
            w.Add(Shape.Box(-28, -182, 56, 13, 5), Dark, 0).Add(Shape.Box(-18, -212, 36, 32, 5), "#FFE98F", 0).Add(Shape.Blob("-28 -210!, 0 -240, 28 -210!"), "#E8553F", 7).Glow(0, -196, 120, "#FFF3A8", 0.8f);
        }, 1.06f);
        // The glass lies over it: pale edges and two long lights.
        using var glass = Shape.Blob("-226 40, -236 -90, -190 -226, -60 -270, 120 -262, 226 -198, 268 -140!, 356 -134!, 356 -66!, 270 -60!, 240 20, 170 64, -130 70");
        w.Canvas.DrawPath(glass, Ink.Fill(SKColor.Parse("#DFF6FF").Fade(0.30f)));
        w.Canvas.DrawPath(glass, Ink.Stroke(SKColors.White.Fade(0.75f), 9));
        w.Canvas.DrawPath(Shape.Curve("-196 -30, -190 -140, -140 -214"), Ink.Stroke(SKColors.White.Fade(0.8f), 18));
        w.Canvas.DrawPath(Shape.Curve("90 -232, 160 -210, 206 -168"), Ink.Stroke(SKColors.White.Fade(0.65f), 13));
        w.Add(Shape.Box(346, -142, 62, 86, 12), "#D9A066", 12);
    }

    /// <summary>Geysers that whistle the hour, each in its own key.</summary>
    public static void Geysers(Wash w)
    {
        foreach (var (x, h, s) in ((float, float, float)[])[(-150, 330, 0.85f), (170, 250, 0.75f), (10, 430, 1.1f)])
        {
            using var jet = Shape.Blob($"{x - 20 * s} 20!, {x - 26 * s} {-h * 0.5f}, {x - 46 * s} {-h * 0.85f}, {x + 46 * s} {-h * 0.85f}, {x + 26 * s} {-h * 0.5f}, {x + 20 * s} 20!");
            w.Canvas.DrawPath(jet, Ink.Fill(SKColors.White.Fade(0.82f)));
            Puff.Draw(w.Canvas, x, -h, 84 * s, 62 * s, 6, (int)h, SKColors.White, SKColor.Parse("#D6E4F4"), SKColors.White);
            w.Add(Shape.Blob($"{x - 96 * s} 70!, {x - 60 * s} -30, {x - 34 * s} -56!, {x + 34 * s} -56!, {x + 64 * s} -26, {x + 100 * s} 70!"), "#D8774A", 18).Add(Shape.Oval(x, -54, 35 * s, 11), "#7A3A40", 0)
             .Add(Shape.Blob($"{x + 50 * s} -24, {x + 90 * s} -56, {x + 118 * s} -108!, {x + 140 * s} -98!, {x + 116 * s} -34, {x + 70 * s} 12"), "#D8774A", 10);
        }
        // Notes come out with the steam.
        foreach (var (x, y) in ((float, float)[])[(-84, -300), (108, -330), (236, -210)]) w.Add(Shape.Oval(x, y, 16, 13, -20), "#4A3A5E", 0).Line(Shape.Curve($"{x + 13} {y - 4}!, {x + 13} {y - 54}!, {x + 34} {y - 44}!"), "#4A3A5E", 7);
    }

    /// <summary>The hollow tree is the organ of the wood.</summary>
    public static void OrganTree(Wash w)
    {
        Puff.Draw(w.Canvas, 0, -330, 300, 170, 9, 5, w.Air(Theme.C(w.Theme.Tree)), w.Air(Theme.C(w.Theme.TreeShade)), w.Air(Theme.C(w.Theme.GrassLight)));
        w.Add(Shape.Blob("-210 90!, -140 40, -112 -60, -124 -250!, -60 -300!, 60 -300!, 124 -250!, 112 -60, 140 40, 216 90!, 90 64, 0 84, -90 64"), "#9A6F54", 28).Add(Shape.Blob("-78 40!, -84 -130, -44 -206, 0 -222, 44 -206, 84 -130, 78 40!"), "#4A3040", 0);
        for (int i = 0; i < 7; i++) { float x = -60 + i * 20, h = 190 - MathF.Abs(i - 3) * 26; w.Add(Shape.Box(x - 8, 24 - h, 17, h, 5), "#F2C65C", 5).Add(Shape.Box(x - 4, 2 - h * 0.2f, 9, 13, 3), "#7A4A2A", 0); }
        w.Add(Shape.Box(-76, 20, 152, 24, 6), "#C98A4A", 6).Glow(0, -90, 190, "#FFE27F", 0.35f);
    }
}
