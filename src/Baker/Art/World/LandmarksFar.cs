/*
 * Paints more of the comic scenes, from the clock town to the egg tree, on a Wash passed in by the
 * caller. The methods hold no state and can be called in any order; within one, the order matters,
 * because later shapes cover earlier ones. Towers, ladders and planks come from loops that work
 * out position, scale and tilt from the index, so fixed pieces placed around them depend on those
 * formulas. Less and Plus cut and join outlines before they are painted.
 */
using Baker.Art.Core;
using SkiaSharp;

namespace Baker.Art.World;

public static partial class Landmarks
{
    /// <summary>A town lives in the works of a clock that fell from the sky.</summary>
    public static void FallenClock(Wash w)
    {
        w.Add(Shape.Cog(-190, 20, 11, 110, 84), "#C99A5A", 14).Add(Shape.Oval(-190, 20, 36, 36), "#7A5A5E", 0).Add(Shape.Cog(206, -20, 9, 94, 70), "#D8A860", 13).Add(Shape.Oval(206, -20, 30, 30), "#7A5A5E", 0);
        w.At(0, -120, () =>
        {
            w.Add(Shape.Oval(0, 0, 206, 204), "#E0A84A", 24).Add(Shape.Oval(4, 0, 168, 166), "#FFF9EA", 16);
            for (int i = 0; i < 12; i++) w.At(4, 0, () => w.Add(Shape.Box(-6, -152, 12, i % 3 == 0 ? 36 : 20, 4), Dark, 0), degrees: i * 30);
            // The chain after At is back in the dial's own coordinates, so the pin at (4, 0) lands
            // on the pivot of the turned hand.
            w.Add(Shape.Blob("-9 20!, -7 -86!, 4 -112!, 15 -86!, 17 20!"), Dark, 0).At(4, 0, () => w.Add(Shape.Blob("-8 18!, -6 -118!, 0 -140!, 6 -118!, 8 18!"), "#B0608A", 0), degrees: 98).Add(Shape.Oval(4, 0, 15, 15), "#E0A84A", 4);
            // Somebody hung the washing between twelve and one.
            foreach (var (x, y) in ((float, float)[])[(-92, 64), (64, 74), (-40, 104)]) w.Add(Shape.Box(x - 14, y - 16, 28, 32, 14), Lamp, 0).Glow(x, y, 48, "#FFD36B", 0.5f);
        }, degrees: -16);
        // These come after the tilted group, so the cottages stand level in front of the dial.
        foreach (var (x, s) in ((float, float)[])[(-90, 0.9f), (20, 0.72f), (112, 0.95f)]) Cottage(w, x, 70, s);
    }

    /// <summary>A frozen bell as big as a church, with a hut inside.</summary>
    public static void FrozenBell(Wash w)
    {
        w.Add(Shape.Blob("-250 90!, -170 30, 0 10, 180 34, 260 90!"), "#F4F8FF", 14);
        w.At(0, 20, () =>
        {
            // Less cuts the inner oval out of the outer one, which leaves a ring with the
            // background showing through.
            w.Add(Shape.Oval(0, -384, 40, 36).Less(Shape.Oval(0, -384, 19, 17)), "#8FA4CC", 8).Add(Shape.Blob("-206 20!, -176 -40, -150 -230, -96 -330, 0 -360, 96 -330, 150 -230, 176 -40, 206 20!, 100 38, -100 38"), "#9FB8E0", 30);
            w.Add(Shape.Blob("-152 -212, -140 -262, -96 -330, 0 -360, 96 -330, 140 -262, 150 -212!, 118 -190!, 90 -226!, 54 -180!, 20 -224!, -22 -176!, -58 -222!, -100 -186!"), "#FFFFFF", 8);
            w.Add(Shape.Blob("-84 36!, -80 -64, -40 -116, 0 -126, 40 -116, 80 -64, 84 36!"), "#3F4A7E", 0).Add(Shape.Blob("-56 38!, -56 -16!, 56 -16!, 56 38!"), "#C98A5A", 8).Add(Shape.Blob("-74 -8!, 0 -74!, 74 -8!"), "#E0608C", 8).Add(Shape.Box(-18, -6, 36, 44, 6), Lamp, 0).Glow(0, 10, 120, "#FFD36B", 0.65f);
            w.Line(Shape.Curve("-130 -30, 0 -6, 130 -30"), "#7F9ACB", 9);
        }, degrees: -7);
        // A larger h makes a taller drift: 60 puts its upper points at 36 and 30.
        foreach (var (x, h) in ((float, float)[])[(-214, 60), (214, 50)]) w.Add(Shape.Blob($"{x - 60} 96!, {x - 30} {96 - h}, {x + 26} {90 - h}, {x + 66} 96!"), "#FFFFFF", 10);
    }

    /// <summary>The spout is a waterfall of sand.</summary>
    public static void SunkenTeapot(Wash w)
    {
        w.At(-30, 30, () =>
        {
            w.Canvas.Scale(0.8f);
            w.Add(Shape.Blob("-236 -250, -320 -220, -336 -110, -250 -50!, -232 -82!, -290 -120, -280 -190, -216 -204!"), "#C77A54", 12);
            w.Add(Shape.Blob("190 -90, 260 -130, 288 -230, 330 -300!, 390 -276!, 358 -180, 330 -40, 210 10"), "#C77A54", 16);
            w.Add(Shape.Blob("-226 60!, -250 -90, -200 -230, -90 -290, 90 -290, 204 -228, 250 -86, 230 60!"), "#D88A5E", 32).Add(Shape.Blob("-110 -276!, -80 -320, 0 -336, 80 -320, 110 -276!, 0 -266"), "#E6A878", 11).Add(Shape.Oval(0, -344, 24, 22), "#7FD1B0", 7);
            for (int i = -4; i < 5; i++) w.Add(Shape.Blob($"{i * 50 - 22} {-70 - i * i}!, {i * 50} {-116 - i * i}!, {i * 50 + 22} {-70 - i * i}!, {i * 50} {-40 - i * i}!"), i % 2 == 0 ? "#7FD1B0" : "#F6DFB0", 0);
        }, degrees: -9);
        w.Add(Shape.Blob("262 -240!, 290 -190, 296 -60, 344 100!, 214 100!, 262 -50, 250 -190"), "#F8DFA8", 10);
        // The dune comes last so that it buries the base of the pot.
        w.Add(Shape.Blob("-380 110!, -230 40, -60 24, 120 62, 300 50, 470 110!"), w.Theme.Far, 12);
    }

    /// <summary>A moon on a reading lamp.</summary>
    public static void ReadingLamp(Wash w)
    {
        w.Glow(60, -330, 340, "#FFE9A8", 0.55f);
        w.Add(Shape.Box(-150, 40, 210, 36, 14), "#8A5A6E", 9).Line(Shape.Curve("-50 44!, -120 -150!, -20 -330!"), "#B0788A", 22).Add(Shape.Oval(-120, -150, 22, 22), "#E8B04A", 6)
         .Add(Shape.Blob("-54 -330!, -20 -420, 60 -450, 150 -420, 190 -330!, 70 -310"), "#C8586E", 15);
        // The moon overlaps the lower edge of the shade and therefore follows it.
        w.Add(Shape.Oval(68, -296, 82, 80), "#FFF3C8", 16).Add(Shape.Oval(44, -310, 15, 14), "#F0DCA0", 0).Add(Shape.Oval(96, -274, 20, 18), "#F0DCA0", 0).Add(Shape.Oval(72, -332, 9, 8), "#F0DCA0", 0);
        foreach (var (x, y, a, c) in ((float, float, float, string)[])[(130, 66, 0, "#B0485E"), (144, 36, 3, "#4A7AA8"), (124, 6, -2, "#C89A4A")]) w.At(x, y, () => w.Add(Shape.Box(-86, -15, 172, 30, 6), c, 7).Add(Shape.Box(-78, -8, 24, 16, 0), "#F4E9CE", 0), degrees: a);
    }

    /// <summary>Trees float, and the fruit holds them up.</summary>
    public static void FloatingOrchard(Wash w)
    {
        foreach (var (x, y, s) in ((float, float, float)[])[(-170, -30, 0.7f), (190, -90, 0.8f), (0, 10, 1.15f)])
            w.At(x, y, () =>
            {
                w.Add(Shape.Blob("-130 -6, -60 -22, 60 -22, 130 -6, 80 40, 20 84!, -50 46"), "#C9A07A", 16).Add(Shape.Blob("-136 -8, -70 -34, 60 -34, 138 -8, 90 12!, 50 4, 20 20!, -30 4, -70 18!, -104 2"), w.Theme.Tree, 8);
                w.Add(Shape.Blob("-17 -20!, -10 -140!, 12 -140!, 19 -20!"), "#A87A5A", 6);
                Puff.Draw(w.Canvas, 0, -176, 104, 82, 7, 9, w.Air(Theme.C(w.Theme.Tree)), w.Air(Theme.C(w.Theme.TreeShade)), w.Air(SKColor.Parse("#B8F08A")));
                foreach (var (bx, by, c) in ((float, float, string)[])[(-78, -300, "#FF7466"), (0, -350, "#FFCB3D"), (84, -306, "#FF8FB0")]) { w.Line(Shape.Curve($"{bx * 0.4f} -200, {bx} {by + 40}"), "#FFFFFF", 4); Balloon(w, bx, by, c); }
            }, s);
    }

    /// <summary>
    /// The foot of the outline is at 42. FloatingOrchard ends its strings at 40, just inside, so a
    /// shorter balloon would come loose from its string.
    /// </summary>
    public static void Balloon(Wash w, float x, float y, string c, float s = 1) => w.At(x, y, () => w.Add(Shape.Blob("0 42!, -36 18, -42 -16, -22 -42, 0 -38, 22 -42, 42 -16, 36 18"), c, 10).Add(Shape.Blob("2 -38, 6 -58, 30 -66!, 24 -48"), "#7BD65B", 3).Add(Shape.Oval(17, -17, 7, 11, -30), "#FFFFFF", 0), s);

    /// <summary>The vein of gold snores.</summary>
    public static void SleepingVein(Wash w)
    {
        w.Glow(10, -140, 330, "#FFCB3D", 0.42f).Add(Shape.Blob("-250 90!, -230 -60!, -170 -190!, -60 -270!, 60 -286!, 180 -200!, 238 -70!, 262 90!"), "#5E4C76", 28);
        w.Add(Shape.Blob("-190 70!, -176 -50, -110 -70!, -130 -150, -40 -196, 30 -150!, 90 -190, 150 -110, 130 -30!, 196 20, 190 70!, 90 40, 0 70, -90 44"), "#FFC63F", 18);
        // The middle of each curve is 18 lower than its ends, which makes a closed eyelid.
        foreach (float x in (float[])[-52, 66]) w.Line(Shape.Curve($"{x - 30} -72, {x} -54, {x + 30} -72"), "#8A5A2A", 12);
        w.Add(Shape.Oval(10, -14, 26, 20 + 6), "#8A5A2A", 0);
        foreach (var (x, y, s) in ((float, float, float)[])[(120, -240, 30), (176, -310, 42), (244, -396, 56)]) w.Line(Shape.Curve($"{x - s / 2} {y - s / 2}!, {x + s / 2} {y - s / 2}!, {x - s / 2} {y + s / 2}!, {x + s / 2} {y + s / 2}!"), "#FFE9A8", s * 0.24f);
    }

    /// <summary>The workshop where the machine was made. The bed is still warm.</summary>
    public static void Forge(Wash w)
    {
        w.Add(Shape.Box(-170, -400, 84, 320, 8), "#7A6E96", 16).Add(Shape.Box(-182, -418, 108, 30, 8), "#8E82A8", 8).Glow(20, -60, 300, "#FF9A4D", 0.45f);
        Puff.Draw(w.Canvas, -120, -476, 96, 66, 6, 4, w.Air(SKColor.Parse("#E6C4BC")), w.Air(SKColor.Parse("#B48AA0")), w.Air(SKColor.Parse("#F6DCD0")));
        w.Add(Shape.Blob("-240 80!, -232 -120!, 0 -270!, 232 -120!, 240 80!"), "#9A8CAE", 26).Add(Shape.Blob("-270 -96!, -250 -136!, 0 -306!, 250 -136!, 270 -96!, 0 -256!"), "#5A5478", 12);
        // The glow lights the dark opening before the bed is drawn, so the bed stands in front of
        // it.
        w.Add(Shape.Blob("-150 80!, -150 -40, -90 -130, 0 -154, 90 -130, 150 -40, 150 80!"), "#4A2E44", 0).Glow(10, 20, 180, "#FF8A3D", 0.9f);
        // A bed made to measure: round headboard, a pillow, a quilt with a cog.
        w.Add(Shape.Blob("-104 80!, -104 -40, -70 -66, -40 -40, -40 80!"), "#B0705A", 9).Add(Shape.Box(-64, 6, 178, 66, 16), "#FFD9A0", 9).Add(Shape.Oval(-34, 4, 40, 20), "#FFFDF6", 7).Add(Shape.Blob("0 -2!, 116 -2, 120 74!, 4 74!"), "#3FA7A3", 10).Add(Shape.Cog(60, 36, 8, 24, 17), "#FFCB3D", 5);
    }

    public static void ArenaGate(Wash w)
    {
        // The arch is a dark shape laid on the wall, not a hole, so nothing behind the gate shows
        // through.
        w.Add(Shape.Blob("-190 90!, -190 -220!, -150 -220!, -150 -250!, -110 -250!, -110 -220!, 110 -220!, 110 -250!, 150 -250!, 150 -220!, 190 -220!, 190 90!"), "#E8CFB0", 22).Add(Shape.Blob("-86 90!, -86 -50, -50 -120, 0 -136, 50 -120, 86 -50, 86 90!"), "#6A4A6E", 0);
        w.Add(Shape.Blob("-60 -160!, -76 -206!, -36 -186, 0 -230!, 36 -186, 76 -206!, 60 -160!"), "#FFCB3D", 8);
        // Each side has its own colour for flag and banner. Both flags fly to the right, from x +
        // 4 to x + 96, while the banner is centred on x and notched at the bottom.
        foreach (var (x, c) in ((float, string)[])[(-150, "#E0608C"), (150, "#5CC3F5")]) w.Add(Shape.Box(x - 5, -370, 10, 130, 4), Dark, 0).Add(Shape.Blob($"{x + 4} -366!, {x + 96} -350, {x + 70} -322, {x + 96} -296, {x + 4} -290!"), c, 9).Add(Shape.Blob($"{x - 30} -170!, {x + 30} -170!, {x + 30} -20!, {x} -48!, {x - 30} -20!"), c, 8);
    }

    /// <summary>The hole in the wall has ears, a funnel and a lamp.</summary>
    public static void EmptyShed(Wash w)
    {
        // One outline cuts the wall and the planks and is then filled with light, so the edges
        // match. It has to live until the plank loop is done.
        using var hole = Shape.Blob("-96 70!, -104 -30, -130 -70!, -150 -104!, -96 -104!, -86 -60, -84 -110, -40 -152, -10 -158!, -10 -186, 18 -186, 18 -158!, 44 -150, 84 -108, 90 -40, 120 -30, 118 10, 96 16, 92 70!");
        w.Add(Shape.Blob("-230 80!, -230 -160!, 0 -250!, 230 -160!, 230 80!").Less(hole), "#D8946A", 20).Add(hole, "#FFE7B0", 0);
        // Planks stand 42 apart from -210 to 210. Their tops drop by 16 a step, from -240 to -160,
        // to stay just under the slope of the gable.
        for (int i = -5; i < 6; i++) { using var plank = Shape.Box(i * 42 - 3, -240 + MathF.Abs(i) * 16, 6, 330, 0).Less(hole); w.Add(plank, "#B0705A", 0); }
        w.Add(Shape.Blob("-262 -130!, -240 -180!, 0 -286!, 240 -180!, 262 -130!, 0 -232!"), w.Theme.Roof, 12);
        foreach (var (x, y, a) in ((float, float, float)[])[(170, 84, 14), (236, 92, -20), (120, 98, 4)]) w.At(x, y, () => w.Add(Shape.Box(-50, -7, 100, 15, 4), "#C98A5E", 5), degrees: a);
        // Footprints of brass lead away.
        for (int i = 0; i < 4; i++) w.Add(Shape.Oval(140 + i * 76, 128 + i % 2 * 22, 24, 9), "#E8B45A", 0);
    }

    /// <summary>Each floor was added by somebody else, and a broom holds up the lot.</summary>
    public static void DustTower(Wash w)
    {
        // The broom is behind the floors, so it comes first. Its head is turned by -22 degrees to
        // follow the handle, which goes 140 across for 350 up.
        w.Add(Shape.Limb(210, 50, 7, 70, -300, 7), "#B0705A", 0).At(204, 30, () => w.Add(Shape.Blob("-16 -40!, 16 -40!, 44 50!, -44 50!"), Lamp, 8), degrees: -22);
        // The square term makes the lean grow with height: x is -10, 7, 2, 31 and 38, while y
        // climbs by 104 a floor from 70 to -346. Scale falls from 1 to 0.64, and the tilt swaps
        // between -2 and 5 degrees.
        for (int floor = 0; floor < 5; floor++)
            w.At(floor * floor * 3 + floor % 2 * 14 - 10, 70 - floor * 104, () =>
            {
                w.Add(Shape.Box(-92, -116, 184, 120, 8), w.Theme.Wall, 20).Add(Shape.Box(-108, -124, 216, 24, 10), w.Theme.Roof, 6);
                // Adding 0 or 1 for the side makes the lit window change places: left on even
                // floors, right on odd ones.
                foreach (float x in (float[])[-52, 18]) w.Add(Shape.Box(x, -80, 34, 52, 17), (floor + (x < 0 ? 0 : 1)) % 2 == 0 ? Lamp : Dark, 0);
            }, 1 - floor * 0.09f, floor % 2 * 7 - 2);
        // The hat has fixed coordinates. The top floor ends near -346 - 124 * 0.64 = -425, so the
        // hat's base at -420 overlaps it; other floor counts, steps or scales need a new place for
        // it.
        w.Add(Shape.Blob("-40 -420!, 10 -470, 52 -560!, 66 -480, 112 -424!"), w.Theme.Roof, 14);
    }

    /// <summary>It leans on a cloud, and has been mended more often than climbed.</summary>
    public static void EndlessLadder(Wash w)
    {
        // Lengths start 170 apart, from y = 70 up to -610, and shrink from 1 to 0.72. The tilt
        // swaps between 7 and -3 degrees, and x wanders through -30, -5, -12, 13 and 6, so the
        // ladder looks patched together.
        for (int length = 0; length < 5; length++)
            w.At(length * 9 + length % 2 * 16 - 30, 70 - length * 170, () =>
            {
                // Rungs come before the rails, which cover their ends.
                for (int rung = 0; rung < 4; rung++) w.Add(Shape.Box(-52, -34 - rung * 46, 104, 14, 6), "#E0A86A", 4);
                foreach (float x in (float[])[-58, 42]) w.Add(Shape.Box(x, -204, 18, 208, 8), "#B0705A", 5).Add(Shape.Box(x - 6, -186, 30, 20, 7), w.Theme.Roof, 4);
            }, 1 - length * 0.07f, length % 2 == 0 ? 7 : -3);
        // Plus joins three ovals into one outline, so no seams show inside a cloud. The clouds
        // follow the ladder and hide parts of it.
        foreach (var (x, y) in ((float, float)[])[(90, -420), (-70, 60)])
            w.Add(Shape.Oval(x, y, 130, 36).Plus(Shape.Oval(x - 36, y - 30, 56, 44)).Plus(Shape.Oval(x + 40, y - 22, 48, 36)), "#FFFFFF", 12);
    }

    /// <summary>Its fruit is laid, not grown.</summary>
    public static void EggTree(Wash w)
    {
        w.Add(Shape.Blob("-84 70!, -40 10, -34 -200!, 34 -200!, 40 10, 84 70!"), "#B0805A", 18);
        w.Add(Shape.Oval(0, -330, 170, 130).Plus(Shape.Oval(-140, -230, 110, 84)).Plus(Shape.Oval(140, -230, 110, 84)).Plus(Shape.Oval(0, -220, 120, 70)), "#62BE6E", 26);
        // Dividing x by 12 leans the eggs outward: about -14 degrees at x = -170, upright at 0 and
        // about 12 at 140.
        foreach (var (x, y, shell) in ((float, float, string)[])[(-170, -220, Cream), (-70, -340, Lamp), (50, -380, "#FFB0D0"), (0, -240, "#B9A0F5"), (140, -260, Cream)])
            w.At(x, y, () => w.Add(Shape.Blob("0 -38, 20 -20, 28 8, 18 30, 0 36, -18 30, -28 8, -20 -20"), shell, 9), degrees: x / 12);
    }
}
