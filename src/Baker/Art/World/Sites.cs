/*
 * Draws seven buildings, each as one method that stacks shapes on the Wash from back to front.
 * Coordinates are local: the origin lies at the foot and negative y goes up. Themes hands these
 * methods out as Landmark, and Scenery.Far calls them once At has set place and scale. Some take
 * Wall or Roof from w.Theme and change with the map; the other colours are fixed here.
 */
using Baker.Art.Core;
using static Baker.Art.Core.Colors;
using static Baker.Art.World.LandmarkParts;

namespace Baker.Art.World;

/// <summary>The buildings of the places beside the road, such as the arena and the towers, drawn like the landmarks.</summary>
public static class Sites
{
    /// <summary>The vein of gold snores.</summary>
    public static void SleepingVein(Wash w)
    {
        // The glow comes first and shines from behind the rock.
        w.Glow(10, -140, 330, "#FFCB3D", 0.42f)
            .Add(Shape.Blob("-250 90!, -230 -60!, -170 -190!, -60 -270!, 60 -286!, 180 -200!, 238 -70!, 262 90!"), "#5E4C76", 28);
        w.Add(Shape.Blob("-190 70!, -176 -50, -110 -70!, -130 -150, -40 -196, 30 -150!, 90 -190, 150 -110, 130 -30!, 196 20, 190 70!, 90 40, 0 70, -90 44"), "#FFC63F", 18);
        // Each curve dips 18 units in the middle, which reads as a closed eye.
        foreach (float x in (float[])[-52, 66]) w.Line(Shape.Curve($"{x - 30} -72, {x} -54, {x + 30} -72"), "#8A5A2A", 12);
        w.Add(Shape.Oval(10, -14, 26, 20 + 6), "#8A5A2A", 0);
        // The four points, upper left, upper right, lower left and lower right, trace a Z of size
        // s. Its line is 0.24 of s, so the largest, at 56, gets about 13 and keeps the proportions
        // of the smallest.
        foreach (var (x, y, s) in ((float, float, float)[])[(120, -240, 30), (176, -310, 42), (244, -396, 56)])
            w.Line(Shape.Curve($"{x - s / 2} {y - s / 2}!, {x + s / 2} {y - s / 2}!, {x - s / 2} {y + s / 2}!, {x + s / 2} {y + s / 2}!"), "#FFE9A8", s * 0.24f);
    }

    /// <summary>The workshop where the machine was made. The bed is still warm.</summary>
    public static void Forge(Wash w)
    {
        // Chimney, smoke and back glow go before the walls, which then hide the chimney's foot.
        w.Add(Shape.Box(-170, -400, 84, 320, 8), "#7A6E96", 16).Add(Shape.Box(-182, -418, 108, 30, 8), "#8E82A8", 8).Glow(20, -60, 300, "#FF9A4D", 0.45f);
        // Puff knows nothing of the haze, so all three smoke colours pass through w.Air first.
        Puff.Draw(w.Canvas, -120, -476, 96, 66, 6, 4, w.Air(Hex("#E6C4BC")), w.Air(Hex("#B48AA0")), w.Air(Hex("#F6DCD0")));
        w.Add(Shape.Blob("-240 80!, -232 -120!, 0 -270!, 232 -120!, 240 80!"), "#9A8CAE", 26)
            .Add(Shape.Blob("-270 -96!, -250 -136!, 0 -306!, 250 -136!, 270 -96!, 0 -256!"), "#5A5478", 12);
        // The fire's glow lies over the dark doorway but under the bed, which is drawn next and so
        // stands out against it.
        w.Add(Shape.Blob("-150 80!, -150 -40, -90 -130, 0 -154, 90 -130, 150 -40, 150 80!"), "#4A2E44", 0).Glow(10, 20, 180, "#FF8A3D", 0.9f);
        // A bed made to measure: round headboard, a pillow, a quilt with a cog.
        w.Add(Shape.Blob("-104 80!, -104 -40, -70 -66, -40 -40, -40 80!"), "#B0705A", 9).Add(Shape.Box(-64, 6, 178, 66, 16), "#FFD9A0", 9)
            .Add(Shape.Oval(-34, 4, 40, 20), "#FFFDF6", 7).Add(Shape.Blob("0 -2!, 116 -2, 120 74!, 4 74!"), "#3FA7A3", 10)
            .Add(Shape.Cog(60, 36, 8, 24, 17), "#FFCB3D", 5);
    }

    public static void ArenaGate(Wash w)
    {
        // The wall and its two battlements are one outline: the top runs at -220 and rises to -250
        // between 110 and 150 on either side.
        w.Add(Shape.Blob("-190 90!, -190 -220!, -150 -220!, -150 -250!, -110 -250!, -110 -220!, 110 -220!, 110 -250!, 150 -250!, 150 -220!, 190 -220!, 190 90!"),
            "#E8CFB0", 22)
            .Add(Shape.Blob("-86 90!, -86 -50, -50 -120, 0 -136, 50 -120, 86 -50, 86 90!"), "#6A4A6E", 0);
        w.Add(Shape.Blob("-60 -160!, -76 -206!, -36 -186, 0 -230!, 36 -186, 76 -206!, 60 -160!"), "#FFCB3D", 8);
        // Each side uses one colour for the flag and the hanging banner. The pole ends at -240,
        // ten units below the battlement's top, so it seems planted in it. Both flags point to the
        // right, as in one wind.
        foreach (var (x, c) in ((float, string)[])[(-150, "#E0608C"), (150, "#5CC3F5")])
            w.Add(Shape.Box(x - 5, -370, 10, 130, 4), Dark, 0)
                .Add(Shape.Blob($"{x + 4} -366!, {x + 96} -350, {x + 70} -322, {x + 96} -296, {x + 4} -290!"), c, 9)
                .Add(Shape.Blob($"{x - 30} -170!, {x + 30} -170!, {x + 30} -20!, {x} -48!, {x - 30} -20!"), c, 8);
    }

    /// <summary>The hole in the wall has ears, a funnel and a lamp.</summary>
    public static void EmptyShed(Wash w)
    {
        // One path serves three times: it is cut from the wall, filled with light and cut from
        // each plank, so the edges always meet. It has to live until the planks are done.
        using var hole = Shape.Blob("-96 70!, -104 -30, -130 -70!, -150 -104!, -96 -104!, -86 -60, -84 -110, -40 -152, -10 -158!, -10 -186, 18 -186, 18 -158!, 44 -150, 84 -108, 90 -40, 120 -30, 118 10, 96 16, 92 70!");
        w.Add(Shape.Blob("-230 80!, -230 -160!, 0 -250!, 230 -160!, 230 80!").Less(hole), "#D8946A", 20).Add(hole, "#FFE7B0", 0);
        // Plank tops fall 16 units for every 42 sideways, close to the slope of the wall: -240 in
        // the middle and -160 at i = 5.
        for (int i = -5; i < 6; i++) { using var plank = Shape.Box(i * 42 - 3, -240 + MathF.Abs(i) * 16, 6, 330, 0).Less(hole); w.Add(plank, "#B0705A", 0); }
        w.Add(Shape.Blob("-262 -130!, -240 -180!, 0 -286!, 240 -180!, 262 -130!, 0 -232!"), w.Theme.Roof, 12);
        foreach (var (x, y, a) in ((float, float, float)[])[(170, 84, 14), (236, 92, -20), (120, 98, 4)])
            w.At(x, y, () => w.Add(Shape.Box(-50, -7, 100, 15, 4), "#C98A5E", 5), degrees: a);
        // Footprints of brass lead away.
        for (int i = 0; i < 4; i++) w.Add(Shape.Oval(140 + i * 76, 128 + i % 2 * 22, 24, 9), "#E8B45A", 0);
    }

    /// <summary>Each floor was added by somebody else, and a broom holds up the lot.</summary>
    public static void DustTower(Wash w)
    {
        // The broom comes before the floors, so the tower covers the part of the handle behind it.
        w.Add(Shape.Limb(210, 50, 7, 70, -300, 7), "#B0705A", 0)
            .At(204, 30, () => w.Add(Shape.Blob("-16 -40!, 16 -40!, 44 50!, -44 50!"), Lamp, 8), degrees: -22);
        // Floors go up from the ground, each 104 higher and 0.09 smaller, from 1 down to 0.64. The
        // sideways shift comes to -10, 7, 2, 31 and 38, and the tilt switches between -2 and 5
        // degrees.
        for (int floor = 0; floor < 5; floor++)
            w.At(floor * floor * 3 + floor % 2 * 14 - 10, 70 - floor * 104, () =>
            {
                w.Add(Shape.Box(-92, -116, 184, 120, 8), w.Theme.Wall, 20).Add(Shape.Box(-108, -124, 216, 24, 10), w.Theme.Roof, 6);
                // Exactly one window per floor is lit: the left one on even floors, the right one
                // on odd floors.
                foreach (float x in (float[])[-52, 18]) w.Add(Shape.Box(x, -80, 34, 52, 17), (floor + (x < 0 ? 0 : 1)) % 2 == 0 ? Lamp : Dark, 0);
            }, 1 - floor * 0.09f, floor % 2 * 7 - 2);
        // The roof stands outside the loop and is placed by hand over the top floor, whose middle
        // is at x 38. Move it when the number, shift or size of the floors changes.
        w.Add(Shape.Blob("-40 -420!, 10 -470, 52 -560!, 66 -480, 112 -424!"), w.Theme.Roof, 14);
    }

    /// <summary>It leans on a cloud, and has been mended more often than climbed.</summary>
    public static void EndlessLadder(Wash w)
    {
        for (int length = 0; length < 5; length++)
            w.At(length * 9 + length % 2 * 16 - 30, 70 - length * 170, () =>
            {
                // The rungs go first so that the two rails cover their ends.
                for (int rung = 0; rung < 4; rung++) w.Add(Shape.Box(-52, -34 - rung * 46, 104, 14, 6), "#E0A86A", 4);
                // Each rail gets a band in the theme's roof colour near its top, as a mend where
                // the next length begins.
                foreach (float x in (float[])[-58, 42])
                    w.Add(Shape.Box(x, -204, 18, 208, 8), "#B0705A", 5).Add(Shape.Box(x - 6, -186, 30, 20, 7), w.Theme.Roof, 4);
            }, 1 - length * 0.07f, length % 2 == 0 ? 7 : -3);
        // Drawn last, the clouds hide part of the ladder. Plus joins the three ovals into one
        // shape, so no outlines cross inside a cloud.
        foreach (var (x, y) in ((float, float)[])[(90, -420), (-70, 60)])
            w.Add(Shape.Oval(x, y, 130, 36).Plus(Shape.Oval(x - 36, y - 30, 56, 44)).Plus(Shape.Oval(x + 40, y - 22, 48, 36)), "#FFFFFF", 12);
    }

    /// <summary>Its fruit is laid, not grown.</summary>
    public static void EggTree(Wash w)
    {
        w.Add(Shape.Blob("-84 70!, -40 10, -34 -200!, 34 -200!, 40 10, 84 70!"), "#B0805A", 18);
        // The crown is a single union and overlaps the trunk's top by 50 units, from -200 to -150.
        w.Add(Shape.Oval(0, -330, 170, 130).Plus(Shape.Oval(-140, -230, 110, 84)).Plus(Shape.Oval(140, -230, 110, 84))
            .Plus(Shape.Oval(0, -220, 120, 70)), "#62BE6E", 26);
        // The tilt is x / 12 in floats, so eggs lean outward with their distance from the trunk:
        // about -14 degrees at x -170 and none at 0.
        foreach (var (x, y, shell) in ((float, float, string)[])[(-170, -220, Cream), (-70, -340, Lamp), (50, -380, "#FFB0D0"),
            (0, -240, "#B9A0F5"), (140, -260, Cream)])
            w.At(x, y, () => w.Add(Shape.Blob("0 -38, 20 -20, 28 8, 18 30, 0 36, -18 30, -28 8, -20 -20"), shell, 9), degrees: x / 12);
    }
}
