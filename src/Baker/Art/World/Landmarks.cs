/*
 * Paints comic building scenes onto a Wash that the caller supplies, one static method for a
 * scene. Nothing is kept between calls; what the methods share is the state of the Wash and its
 * Canvas, so a clip that is set must be lifted before the next part is drawn. The origin lies at
 * the foot of the building and y grows downward, so heights are negative. Later shapes cover
 * earlier ones, which makes call order part of the picture, and At gives a group its own origin,
 * scale and tilt.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.World.LandmarkParts;

namespace Baker.Art.World;

/// <summary>One building per country, drawn around its foot, about 420 wide and 460 high. Each tells its joke without words.</summary>
public static class Landmarks
{
    public static void Windmill(Wash w)
    {
        string wall = w.Theme.Wall, roof = w.Theme.Roof;
        w.Add(Shape.Blob("-80 70!, -52 -190!, 52 -190!, 80 70!"), wall, 22).Add(Shape.Blob("-72 -180!, -44 -262, 0 -292, 44 -262, 72 -180!"), roof, 16)
            .Add(Shape.Box(-22, 0, 44, 74, 22), Dark, 0).Add(Shape.Oval(0, -100, 15, 17), Lamp, 0);
        // The sails turn about the hub at (6, -206) and stand a quarter turn apart, at 22, 112,
        // 202 and 292 degrees. The hub follows the loop to hide where the arms meet.
        for (int i = 0; i < 4; i++)
            w.At(6, -206, () =>
            {
                w.Add(Shape.Box(-6, -250, 12, 250, 5), "#B0705A", 0).Add(Shape.Box(6, -246, 54, 176, 8), "#FFFFFF", 9);
                foreach (float y in (float[])[-200, -156, -112]) w.Add(Shape.Box(6, y, 54, 9, 0), "#D8DCEE", 0);
            }, degrees: 22 + i * 90);
        w.Add(Shape.Oval(6, -206, 18, 18), roof, 5);
        Cottage(w, 214, 56, 1.1f); Cottage(w, -190, 62, 0.85f);
    }

    /// <summary>It fell, but the lanterns still change guard.</summary>
    public static void FallenTower(Wash w)
    {
        w.At(-20, 46, () =>
        {
            using var tower =
                Shape.Blob("-80 70!, -74 -330!, -52 -330!, -52 -356!, -22 -356!, -22 -322!, 8 -318!, 10 -346!, 40 -340!, 44 -296!, 80 -262!, 78 70!");
            w.Add(tower, "#A88FB8", 24);
            // Without this clip the stones would stick out past the jagged wall. It ends before
            // the windows, whose glow must spread beyond the wall.
            w.Canvas.Save(); w.Canvas.ClipPath(tower, antialias: true);
            // Multiplying and taking the remainder scatters the stones the same way in each run.
            // For i = 3, 141 % 130 = 11 gives x = -59, and 159 % 370 = 159 gives y = -161.
            for (int i = 0; i < 22; i++) w.Add(Shape.Box(-70 + i * 47 % 130, -320 + i * 53 % 370, 34, 15, 4), "#927AA8", 0);
            w.Canvas.Restore();
            foreach (var (x, y) in ((float, float)[])[(-10, -250), (18, -150), (-22, -60)])
                w.Add(Shape.Box(x - 17, y - 26, 34, 56, 17), Lamp, 0).Glow(x, y, 74, "#FFD36B", 0.5f);
        }, degrees: 17);
        w.Add(Shape.Blob("-210 80!, -196 10, -150 -8, -100 20, -60 80!"), "#A88FB8", 14)
            .Add(Shape.Blob("130 80!, 134 -70!, 166 -70!, 166 -20!, 226 -20!, 226 -92!, 258 -92!, 262 80!, 226 80!, 222 34, 196 14, 170 34, 166 80!"), "#9C84B0", 16);
        // The lanterns hang at x = -160, -44, 72 and 188, and i % 2 lifts the second and fourth
        // from -60 to -114.
        for (int i = 0; i < 4; i++) Hanging(w, -160 + i * 116, -60 - i % 2 * 54);
    }

    /// <summary>A lighthouse inside a bottle the size of a hill.</summary>
    public static void BottleLight(Wash w)
    {
        w.Add(Shape.Blob("-90 60!, -66 -20, 0 -44, 80 -20, 130 60!"), "#C9A67A", 15);
        w.At(6, -20, () =>
        {
            using var tower = Shape.Blob("-34 0!, -22 -170!, 22 -170!, 34 0!"); w.Add(tower, "#FFFDF6", 13);
            w.Canvas.Save();
            // The clip lets the stripes be plain boxes 100 wide: the outline trims them to its
            // taper, from 68 at the foot to 44 at the top.
            w.Canvas.ClipPath(tower, antialias: true);
            foreach (float y in (float[])[-138, -78, -18]) w.Add(Shape.Box(-50, y, 100, 28, 0), "#F26B5A", 8);
            w.Canvas.Restore();
            w.Add(Shape.Box(-28, -182, 56, 13, 5), Dark, 0).Add(Shape.Box(-18, -212, 36, 32, 5), "#FFE98F", 0)
                .Add(Shape.Blob("-28 -210!, 0 -240, 28 -210!"), "#E8553F", 7).Glow(0, -196, 120, "#FFF3A8", 0.8f);
        }, 1.06f);
        // The glass lies over it: pale edges and two long lights.
        using var glass =
            Shape.Blob("-226 40, -236 -90, -190 -226, -60 -270, 120 -262, 226 -198, 268 -140!, 356 -134!, 356 -66!, 270 -60!, 240 20, 170 64, -130 70");
        // The glass follows the hill and the lighthouse and is only a faint fill, so both show
        // through it.
        w.Canvas.DrawPath(glass, Ink.Fill(Hex("#DFF6FF").Fade(0.30f)));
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
            // The jet widens as it climbs: for s = 1.1 its half width grows from 22 to 50.6. It
            // starts at y = 20, inside the cone, which is painted afterwards and hides the start.
            using var jet = Shape.Blob($"{x - 20 * s} 20!, {x - 26 * s} {-h * 0.5f}, {x - 46 * s} {-h * 0.85f}, {x + 46 * s} {-h * 0.85f}, {x + 26 * s} {-h * 0.5f}, {x + 20 * s} 20!");
            w.Canvas.DrawPath(jet, Ink.Fill(SKColors.White.Fade(0.82f)));
            Puff.Draw(w.Canvas, x, -h, 84 * s, 62 * s, 6, (int)h, SKColors.White, Hex("#D6E4F4"), SKColors.White);
            w.Add(Shape.Blob($"{x - 96 * s} 70!, {x - 60 * s} -30, {x - 34 * s} -56!, {x + 34 * s} -56!, {x + 64 * s} -26, {x + 100 * s} 70!"), "#D8774A", 18)
             .Add(Shape.Oval(x, -54, 35 * s, 11), "#7A3A40", 0)
             .Add(Shape.Blob($"{x + 50 * s} -24, {x + 90 * s} -56, {x + 118 * s} -108!, {x + 140 * s} -98!, {x + 116 * s} -34, {x + 70 * s} 12"), "#D8774A", 10);
        }
        // Notes come out with the steam.
        foreach (var (x, y) in ((float, float)[])[(-84, -300), (108, -330), (236, -210)])
            w.Add(Shape.Oval(x, y, 16, 13, -20), "#4A3A5E", 0).Line(Shape.Curve($"{x + 13} {y - 4}!, {x + 13} {y - 54}!, {x + 34} {y - 44}!"), "#4A3A5E", 7);
    }

    /// <summary>The hollow tree is the organ of the wood.</summary>
    public static void OrganTree(Wash w)
    {
        // Puff.Draw gets the Canvas and not the Wash, so the theme's colours are parsed and passed
        // through w.Air here.
        Puff.Draw(w.Canvas, 0, -330, 300, 170, 9, 5, w.Air(Hex(w.Theme.Tree)), w.Air(Hex(w.Theme.TreeShade)), w.Air(Hex(w.Theme.GrassLight)));
        w.Add(Shape.Blob("-210 90!, -140 40, -112 -60, -124 -250!, -60 -300!, 60 -300!, 124 -250!, 112 -60, 140 40, 216 90!, 90 64, 0 84, -90 64"), "#9A6F54", 28)
            .Add(Shape.Blob("-78 40!, -84 -130, -44 -206, 0 -222, 44 -206, 84 -130, 78 40!"), "#4A3040", 0);
        for (int i = 0; i < 7; i++)
        {
            // The pipes are 112, 138, 164, 190, 164, 138 and 112 high. Their top is 24 - h, so
            // they share a foot at y = 24, which the box after the loop covers.
            float x = -60 + i * 20, h = 190 - MathF.Abs(i - 3) * 26;
            w.Add(Shape.Box(x - 8, 24 - h, 17, h, 5), "#F2C65C", 5).Add(Shape.Box(x - 4, 2 - h * 0.2f, 9, 13, 3), "#7A4A2A", 0);
        }
        w.Add(Shape.Box(-76, 20, 152, 24, 6), "#C98A4A", 6).Glow(0, -90, 190, "#FFE27F", 0.35f);
    }

    /// <summary>A town lives in the works of a clock that fell from the sky.</summary>
    public static void FallenClock(Wash w)
    {
        w.Add(Shape.Cog(-190, 20, 11, 110, 84), "#C99A5A", 14).Add(Shape.Oval(-190, 20, 36, 36), "#7A5A5E", 0)
            .Add(Shape.Cog(206, -20, 9, 94, 70), "#D8A860", 13)
            .Add(Shape.Oval(206, -20, 30, 30), "#7A5A5E", 0);
        w.At(0, -120, () =>
        {
            w.Add(Shape.Oval(0, 0, 206, 204), "#E0A84A", 24).Add(Shape.Oval(4, 0, 168, 166), "#FFF9EA", 16);
            // Each mark is drawn at twelve o'clock and turned about the dial's centre, (4, 0).
            // Every third one is 36 long, the others 20; all start at -152, so the extra length
            // points inward.
            for (int i = 0; i < 12; i++) w.At(4, 0, () => w.Add(Shape.Box(-6, -152, 12, i % 3 == 0 ? 36 : 20, 4), Dark, 0), degrees: i * 30);
            // The longer hand is drawn upright and turned by 98 degrees, just past the mark at 90.
            // The pin comes last to cover the pivot of both hands.
            w.Add(Shape.Blob("-9 20!, -7 -86!, 4 -112!, 15 -86!, 17 20!"), Dark, 0)
                .At(4, 0, () => w.Add(Shape.Blob("-8 18!, -6 -118!, 0 -140!, 6 -118!, 8 18!"), "#B0608A", 0), degrees: 98)
                .Add(Shape.Oval(4, 0, 15, 15), "#E0A84A", 4);
            // Somebody hung the washing between twelve and one.
            foreach (var (x, y) in ((float, float)[])[(-92, 64), (64, 74), (-40, 104)])
                w.Add(Shape.Box(x - 14, y - 16, 28, 32, 14), Lamp, 0).Glow(x, y, 48, "#FFD36B", 0.5f);
        }, degrees: -16);
        foreach (var (x, s) in ((float, float)[])[(-90, 0.9f), (20, 0.72f), (112, 0.95f)]) Cottage(w, x, 70, s);
    }

    /// <summary>A frozen bell as big as a church, with a hut inside.</summary>
    public static void FrozenBell(Wash w)
    {
        w.Add(Shape.Blob("-250 90!, -170 30, 0 10, 180 34, 260 90!"), "#F4F8FF", 14);
        w.At(0, 20, () =>
        {
            w.Add(Shape.Oval(0, -384, 40, 36).Less(Shape.Oval(0, -384, 19, 17)), "#8FA4CC", 8)
                .Add(Shape.Blob("-206 20!, -176 -40, -150 -230, -96 -330, 0 -360, 96 -330, 150 -230, 176 -40, 206 20!, 100 38, -100 38"), "#9FB8E0", 30);
            // The snow repeats the bell's top points, from -96 -330 over 0 -360 to 96 -330, so a
            // change to one outline must be made in the other.
            w.Add(Shape.Blob("-152 -212, -140 -262, -96 -330, 0 -360, 96 -330, 140 -262, 150 -212!, 118 -190!, 90 -226!, 54 -180!, 20 -224!, -22 -176!, -58 -222!, -100 -186!"),
                "#FFFFFF", 8);
            w.Add(Shape.Blob("-84 36!, -80 -64, -40 -116, 0 -126, 40 -116, 80 -64, 84 36!"), "#3F4A7E", 0)
                .Add(Shape.Blob("-56 38!, -56 -16!, 56 -16!, 56 38!"), "#C98A5A", 8).Add(Shape.Blob("-74 -8!, 0 -74!, 74 -8!"), "#E0608C", 8)
                .Add(Shape.Box(-18, -6, 36, 44, 6), Lamp, 0).Glow(0, 10, 120, "#FFD36B", 0.65f);
            w.Line(Shape.Curve("-130 -30, 0 -6, 130 -30"), "#7F9ACB", 9);
        }, degrees: -7);
        foreach (var (x, h) in ((float, float)[])[(-214, 60), (214, 50)])
            w.Add(Shape.Blob($"{x - 60} 96!, {x - 30} {96 - h}, {x + 26} {90 - h}, {x + 66} 96!"), "#FFFFFF", 10);
    }

    /// <summary>The spout is a waterfall of sand.</summary>
    public static void SunkenTeapot(Wash w)
    {
        w.At(-30, 30, () =>
        {
            // Shrinks what follows in this group: the lid's knob at -344 ends up about 275 from
            // the group's origin.
            w.Canvas.Scale(0.8f);
            w.Add(Shape.Blob("-236 -250, -320 -220, -336 -110, -250 -50!, -232 -82!, -290 -120, -280 -190, -216 -204!"), "#C77A54", 12);
            w.Add(Shape.Blob("190 -90, 260 -130, 288 -230, 330 -300!, 390 -276!, 358 -180, 330 -40, 210 10"), "#C77A54", 16);
            w.Add(Shape.Blob("-226 60!, -250 -90, -200 -230, -90 -290, 90 -290, 204 -228, 250 -86, 230 60!"), "#D88A5E", 32)
                .Add(Shape.Blob("-110 -276!, -80 -320, 0 -336, 80 -320, 110 -276!, 0 -266"), "#E6A878", 11).Add(Shape.Oval(0, -344, 24, 22), "#7FD1B0", 7);
            // The i * i term lifts the outer diamonds, from an apex of -116 in the middle to -132
            // at the ends, which bends the band. The colour test compares with 0 because -3 % 2 is
            // -1 in C#.
            for (int i = -4; i < 5; i++)
                w.Add(Shape.Blob($"{i * 50 - 22} {-70 - i * i}!, {i * 50} {-116 - i * i}!, {i * 50 + 22} {-70 - i * i}!, {i * 50} {-40 - i * i}!"),
                    i % 2 == 0 ? "#7FD1B0" : "#F6DFB0", 0);
        }, degrees: -9);
        // Sand falls straight down, so it stays out of the tilted group. Its top is placed by hand
        // to meet the spout and must move with it.
        w.Add(Shape.Blob("262 -240!, 290 -190, 296 -60, 344 100!, 214 100!, 262 -50, 250 -190"), "#F8DFA8", 10);
        w.Add(Shape.Blob("-380 110!, -230 40, -60 24, 120 62, 300 50, 470 110!"), w.Theme.Far, 12);
    }

    /// <summary>A moon on a reading lamp.</summary>
    public static void ReadingLamp(Wash w)
    {
        w.Glow(60, -330, 340, "#FFE9A8", 0.55f);
        w.Add(Shape.Box(-150, 40, 210, 36, 14), "#8A5A6E", 9).Line(Shape.Curve("-50 44!, -120 -150!, -20 -330!"), "#B0788A", 22)
         .Add(Shape.Oval(-120, -150, 22, 22), "#E8B04A", 6)
         .Add(Shape.Blob("-54 -330!, -20 -420, 60 -450, 150 -420, 190 -330!, 70 -310"), "#C8586E", 15);
        w.Add(Shape.Oval(68, -296, 82, 80), "#FFF3C8", 16).Add(Shape.Oval(44, -310, 15, 14), "#F0DCA0", 0).Add(Shape.Oval(96, -274, 20, 18), "#F0DCA0", 0)
            .Add(Shape.Oval(72, -332, 9, 8), "#F0DCA0", 0);
        // The books are 30 thick and their y values step by 30, so they touch: the lowest spans 51
        // to 81, the next 21 to 51, before the small tilt a.
        foreach (var (x, y, a, c) in ((float, float, float, string)[])[(130, 66, 0, "#B0485E"), (144, 36, 3, "#4A7AA8"), (124, 6, -2, "#C89A4A")])
            w.At(x, y, () => w.Add(Shape.Box(-86, -15, 172, 30, 6), c, 7).Add(Shape.Box(-78, -8, 24, 16, 0), "#F4E9CE", 0), degrees: a);
    }

    /// <summary>Trees float, and the fruit holds them up.</summary>
    public static void FloatingOrchard(Wash w)
    {
        foreach (var (x, y, s) in ((float, float, float)[])[(-170, -30, 0.7f), (190, -90, 0.8f), (0, 10, 1.15f)])
            w.At(x, y, () =>
            {
                w.Add(Shape.Blob("-130 -6, -60 -22, 60 -22, 130 -6, 80 40, 20 84!, -50 46"), "#C9A07A", 16)
                    .Add(Shape.Blob("-136 -8, -70 -34, 60 -34, 138 -8, 90 12!, 50 4, 20 20!, -30 4, -70 18!, -104 2"), w.Theme.Tree, 8);
                w.Add(Shape.Blob("-17 -20!, -10 -140!, 12 -140!, 19 -20!"), "#A87A5A", 6);
                Puff.Draw(w.Canvas, 0, -176, 104, 82, 7, 9, w.Air(Hex(w.Theme.Tree)), w.Air(Hex(w.Theme.TreeShade)), w.Air(Hex("#B8F08A")));
                foreach (var (bx, by, c) in ((float, float, string)[])[(-78, -300, "#FF7466"), (0, -350, "#FFCB3D"), (84, -306, "#FF8FB0")])
                {
                    // The lower end takes 0.4 of the balloon's x, so the strings gather at the
                    // crown: for bx = -78 this one runs from -31.2, -200 to -78, -260. The balloon
                    // is drawn next and covers the upper end.
                    w.Line(Shape.Curve($"{bx * 0.4f} -200, {bx} {by + 40}"), "#FFFFFF", 4);
                    Balloon(w, bx, by, c);
                }
            }, s);
    }
}
