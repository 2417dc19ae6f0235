/*
 * Builds six figures out of masonry, rock, metal and wood, one static method each, on a Rig that
 * the caller hands in. Each method places its joints, then adds parts from back to front, leaning
 * on MonsterParts for faces, feet, fists and brick lines. Where Feet draws the legs, Hip sits at
 * minus the length passed to it, which puts the soles at ground level. Shapes used both as fill
 * and as clip are held in using locals, so they live only as long as the drawing callback.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using SkiaSharp;
using static Baker.Art.Bodies.MonsterParts;
using static Baker.Art.Figures.Joint;

namespace Baker.Art.Bodies;

/// <summary>Made ones: stone, brick, brass, paper and pots.</summary>
public static class MadeBodies
{
    public static void Keelrock(Rig rig, FigureSpec spec)
    {
        Tone stone = spec.Colors.Skin, buoy = spec.Colors.Hair, dark = spec.Colors.Cloth;
        rig.ShadowWidth = 96; rig.Put(Hip, Root, 0, -40);
        // Hip is at -40 and the length, the second 40, matches it. Added before the body, so the
        // wall covers the leg tops.
        Feet(rig, stone.Shade, stone, 40, 40, 20);
        rig.Add("body", Torso, ink =>
        {
            using var wall = Shape.Blob("-84 8!, -94 -60, -88 -148!, -30 -156, 88 -148!, 96 -60, 86 8!");
            // The dark stack is filled first so that the wall hides its foot at -150.
            ink.Solid(Shape.Blob("-26 -150, -22 -182, -44 -188, -44 -206, 44 -206, 44 -188, 22 -182, 26 -150"), dark, 8, 4).Solid(wall, stone, 16, 5);
            // Rows start at -150 and step by 24 while below 10, which gives seven, the last at -6.
            Bricks(ink, wall, stone, -150, 10);
            // Dark slot for the glowing eyes: it covers about -132 to -94, and Glimmer puts them
            // at -114 and -116.
            ink.Solid(Shape.Blob("-64 -128, 72 -132, 76 -98, -60 -94"), dark, 0, 0);
            // The lifebuoy hangs like a sash.
            using var ring = Shape.Oval(6, -38, 62, 50).Less(Shape.Oval(6, -38, 34, 25));
            // The ring is filled without an outline, striped inside its own clip, and outlined
            // last. Outlining earlier would let the stripes paint over the inner half of the line.
            ink.Solid(ring, White, 8, 0)
                .Within(ring, () =>
                {
                    // Each stripe is a wedge from the center out to 80, past the rim at 62, so the
                    // clip leaves just the piece that crosses the ring and keeps the hole open.
                    // The four angles are 90 degrees apart.
                    foreach (float a in (float[])[20, 110, 200, 290]) ink.At(6, -38, () => ink.Mark(Shape.Blob("0 0!, 80 -20!, 80 20!"), buoy.Base), a);
                })
                .Line(ring, Ink.Outline, 3.4f);
            foreach (var (x, y, r) in ((int, int, int)[])[(-76, -20, 11), (-66, -4, 8), (78, -76, 10), (-80, -84, 8)])
                ink.Solid(Shape.Oval(x, y, r, r), "#DDE6F5", 4, 2).Mark(Shape.Oval(x, y - 1, r * 0.4f, r * 0.45f), Ink.Outline);
        });
        Glimmer(rig, Torso, spec.Accent, 1, (-8, -114), (44, -116));
        Fists(rig, stone, 96, -116, ink => ink.Solid(Shape.Oval(-8, 8, 9, 9), "#DDE6F5", 3, 2).Mark(Shape.Oval(-8, 7, 3, 4), Ink.Outline));
    }

    public static void Kiln(Rig rig, FigureSpec spec)
    {
        Tone brick = spec.Colors.Skin, fire = spec.Colors.Hair, dark = spec.Colors.Cloth;
        // Tail hangs on Head, not on Torso, so the smoke follows the chimney when the head moves.
        rig.ShadowWidth = 84; rig.Put(Hip, Root, 0, -44); rig.Put(Joint.Head, Torso, 4, -52); rig.Put(Tail, Joint.Head, 0, -140);
        Feet(rig, brick.Shade, dark, 30, 44, 17);
        // Added first so that the head covers its start: the lowest puff reaches 5 below Tail, to
        // -135 in head space, while the chimney top is at -150.
        rig.Add("smoke", Tail, ink =>
        {
            foreach (var (x, y, r) in ((int, int, int)[])[(4, -12, 17), (22, -38, 22), (2, -62, 15)]) ink.Solid(Shape.Oval(x, y, r * 1.1f, r), "#D8CFE0", 7, 3);
        });
        rig.Add("body", Torso, ink =>
        {
            using var b = Shape.Blob("-52 6!, -60 -40, -48 -66!, 52 -66!, 62 -40, 54 6!");
            ink.Solid(b, brick.Shade, 10, 4);
            Bricks(ink, b, brick, -60, 8);
        });
        rig.Add("head", Joint.Head, ink =>
        {
            using var dome = Shape.Blob("-88 8!, -94 -44, -66 -104, -24 -132!, -26 -150!, 28 -150!, 26 -132!, 70 -104, 96 -44, 90 8!, 0 16");
            ink.Solid(dome, brick, 16, 5); Bricks(ink, dome, brick, -130, 16);
            using var mouth = Shape.Blob("-34 4!, -36 -34, 16 -66, 66 -34, 64 4!");
            // The flames start at y 10, below the mouth's edge at 4, and are clipped so no gap
            // shows under them. The glow comes after the clip and may spill onto the bricks around
            // the mouth.
            ink.Solid(mouth, dark.Line, 0, 0, 9)
                .Within(mouth, () => ink.Mark(Shape.Blob("-30 10!, -26 -14, -12 -30!, -2 -14, 16 -46!, 30 -14, 46 -28!, 58 10!"), spec.Accent.Base)
                    .Mark(Shape.Blob("-14 10!, -4 -8, 14 -24!, 28 -6, 42 10!"), fire.Light))
                .Glow(14, -16, 90, fire.Base, 0.45f);
        });
        Glimmer(rig, Joint.Head, fire, 1, (-18, -78), (48, -80));
        Fists(rig, brick, 74, -46);
    }

    public static void Oreling(Rig rig, FigureSpec spec)
    {
        Tone stone = spec.Colors.Skin, gold = spec.Colors.Hair;
        rig.ShadowWidth = 74; rig.Put(Hip, Root, 0, -30);
        Feet(rig, stone.Shade, stone, 28, 30, 15);
        rig.Add("body", Torso, ink =>
        {
            using var rock = Shape.Blob("-66 6!, -88 -44!, -70 -104!, -26 -138!, 34 -132!, 78 -96!, 88 -40!, 62 8!");
            // The two long veins are drawn twice, 15 wide in the line color and then 9 wide in the
            // base color, which leaves a rim of 3 on each side. They begin and end outside the
            // rock so that the clip cuts them flush. The nuggets come after the clip, since they
            // have to stick out at the top.
            ink.Solid(rock, stone, 17, 6)
               .Within(rock, () => ink.Line(Shape.Curve("-90 -60!, -52 -44!, -40 -8!, -14 10!"), gold.Line, 15)
                   .Line(Shape.Curve("-90 -60!, -52 -44!, -40 -8!, -14 10!"), gold.Base, 9)
                   .Line(Shape.Curve("-30 -140!, -10 -112!, 34 -116!, 90 -70!"), gold.Line, 15)
                   .Line(Shape.Curve("-30 -140!, -10 -112!, 34 -116!, 90 -70!"), gold.Base, 9).Line(Shape.Curve("60 -20!, 90 -8!"), gold.Base, 8))
               .Solid(Shape.Blob("-46 -124!, -58 -158!, -34 -172!, -18 -136!"), gold, 6, 4)
               .Solid(Shape.Blob("20 -134!, 24 -160!, 46 -158!, 50 -122!"), gold, 5, 3);
        });
        Face(rig, Torso, 18, -66, 52, 0.98f, spec, (ink, _) => ink.Line(Shape.Curve("2 -34, 18 -40, 36 -36"), Ink.Outline, 6));
        // The gold stroke is drawn on both fists, and it is not clipped, so its ends at -30 and 30
        // must stay within the fist.
        Fists(rig, stone, 80, -80, ink => ink.Line(Shape.Curve("-30 20!, 0 28!, 30 14!"), gold.Base, 8));
    }

    public static void Clock(Rig rig, FigureSpec spec)
    {
        Tone brass = spec.Colors.Skin, dial = spec.Colors.Hair, bell = spec.Colors.Trim, dark = spec.Colors.Cloth;
        rig.ShadowWidth = 70; rig.Put(Hip, Root, 0, -34); rig.Put(Joint.Head, Torso, 4, -148);
        rig.Put(FarArm, Torso, 74, -64, -60); rig.Put(NearArm, Torso, -72, -60, 46);
        Feet(rig, dark, dark, 34, 34, 8);
        // The part names take the joint's enum name, such as hand-FarArm, so renaming a Joint
        // member renames the part.
        foreach (var j in (Joint[])[FarArm, NearArm])
            rig.Add($"hand-{j}", j, ink => ink.Solid(Shape.Limb(0, 0, 7, 0, 26, 6), dark, 3, 2).Solid(Shape.Oval(0, 34, 14, 13), "#FFFDF6", 5, 2));
        rig.Add("bells", Joint.Head, ink =>
        {
            ink.Rope(Shape.Curve("-30 -14, 0 -50, 30 -14"), dark, 9);
            // The sign mirrors place and tilt together: -50 with -28 degrees on the left, 50 with
            // 28 on the right.
            foreach (int s in (int[])[-1, 1])
                ink.At(s * 50, -2, () => ink.Solid(Shape.Blob("-34 10!, -30 -18, 0 -32, 30 -18, 34 10!, 0 16"), bell, 8, 5), s * 28);
            ink.Solid(Shape.Limb(0, 10, 5, 0, -26, 5), dark, 2, 1).Solid(Shape.Oval(0, -30, 11, 10), brass, 4, 2);
        });
        rig.Add("body", Torso, ink =>
        {
            ink.Solid(Shape.Oval(4, -72, 84, 82), brass, 14, 6).Solid(Shape.Oval(8, -72, 64, 62), dial, 7, 0);
            // Twelve ticks, 0.5236 radians or 30 degrees apart. Tick 0 points right, from x 60 to
            // 66 at y -72, and as y grows downwards the count runs clockwise. Each third tick is 6
            // wide, which marks the quarters.
            for (int i = 0; i < 12; i++)
                ink.Line(Shape.Curve($"{8 + MathF.Cos(i * 0.5236f) * 52} {-72 + MathF.Sin(i * 0.5236f) * 50}!, {8 + MathF.Cos(i * 0.5236f) * 58} {-72 + MathF.Sin(i * 0.5236f) * 56}!"),
                    dark.Base, i % 3 == 0 ? 6 : 3.5f);
            // Both hands start at 12, -54, below the eyes, and the hub goes on last to cover where
            // they meet.
            ink.Line(Shape.Curve("12 -54!, -22 -42!"), Ink.Outline, 7).Line(Shape.Curve("12 -54!, 50 -48!"), bell.Base, 6)
                .Solid(Shape.Oval(12, -54, 7, 7), brass, 2, 1, 2.6f);
        });
        Face(rig, Torso, 16, -88, 42, 0.85f, spec, (ink, mood) =>
        {
            // Slanted strokes above the eyes appear in the Open mood only, while the mouth is
            // drawn in all of them.
            if (mood == Mood.Open) ink.Line(Shape.Curve("-18 -114!, 6 -106!"), Ink.Outline, 5).Line(Shape.Curve("50 -114!, 26 -106!"), Ink.Outline, 5);
            ink.Line(Shape.Curve("6 -30, 16 -34, 26 -30"), Ink.Outline, 4.4f);
        });
    }

    public static void Chest(Rig rig, FigureSpec spec)
    {
        Tone wood = spec.Colors.Skin, shell = spec.Colors.Hair, dark = spec.Colors.Cloth, gold = spec.Colors.Trim;
        // Head is the lid's hinge, near the box's left edge. The lid is drawn from -18 to 158 to
        // the right of it, which becomes -88 to 88 on the torso, so turning the joint lifts the
        // far end.
        rig.ShadowWidth = 100; rig.Put(Hip, Root, 0, -34); rig.Put(Joint.Head, Torso, -70, -66);
        // Four legs need four joints, so the arm joints carry the right pair. The tilts mirror
        // each other and splay the legs outwards.
        rig.Put(FarArm, Torso, 72, -8, -34); rig.Put(NearArm, Torso, 42, -2, -12); rig.Put(FarLeg, Torso, -74, -8, 34); rig.Put(NearLeg, Torso, -42, -2, 12);
        foreach (var j in (Joint[])[FarArm, FarLeg, NearArm, NearLeg]) rig.Add($"leg-{j}", j, ink => ink.Solid(Shape.Limb(0, 0, 9, 0, 32, 6), dark, 4, 2));
        rig.Add("box", Torso, ink =>
        {
            ink.Solid(Shape.Box(-84, -70, 168, 72, 13), wood, 13, 4).Solid(Shape.Blob("-78 -84!, 80 -84!, 84 -56!, -82 -56!"), "#241B38", 0, 0);
            foreach (float x in (float[])[-64, 46]) ink.Solid(Shape.Box(x, -56, 19, 58, 4), gold, 5, 3);
            ink.Solid(Shape.Blob("-18 -50, 20 -50, 20 -24, 0 -12, -18 -24"), gold, 6, 3).Mark(Shape.Oval(1, -34, 5, 6), Ink.Outline);
            // The triangles hang from -80 to -62. The lid, added next, ends near -74 and covers
            // their upper edge.
            foreach (var (x, c) in ((float, string)[])[(-50, "#FF5F86"), (58, "#5CC3F5"), (-30, "#FFD84F")])
                ink.Solid(Shape.Blob($"{x - 9} -80!, {x + 9} -80!, {x} -62!"), c, 2, 1, 2.5f);
        });
        rig.Add("lid", Joint.Head, ink => ink.Solid(Shape.Blob("-18 -8!, -16 -54, 26 -90, 72 -98, 120 -88, 156 -50, 158 -8!, 70 -16"), shell, 14, 6)
            .Line(Shape.Curve("72 -96, 68 -56, 70 -16"), shell.Line, 5).Mark(Shape.Oval(112, -70, 9, 19, -58), SKColors.White.Fade(0.7f))
            .Solid(Shape.Oval(30, -56, 10, 10), gold, 3, 2).Solid(Shape.Oval(112, -44, 8, 8), gold, 3, 2));
        // No mouth is passed: the eyes look out of the dark strip between box and lid.
        Face(rig, Torso, 14, -70, 44, 0.74f, spec);
    }

    public static void Tongs(Rig rig, FigureSpec spec)
    {
        Tone iron = spec.Colors.Skin, hot = spec.Colors.Hair, dark = spec.Colors.Cloth;
        rig.ShadowWidth = 66;
        rig.Put(Hip, Root, 0, -24);
        rig.Put(Joint.Head, Torso, 4, -86);
        // Both jaws hang on Head, where the rivet is, so they pivot around the same place and move
        // along with it.
        rig.Put(FarArm, Joint.Head, 12, -6, 14);
        rig.Put(NearArm, Joint.Head, -12, -6, -14);
        rig.Put(FarLeg, Hip, 42, 2);
        rig.Put(NearLeg, Hip, -38, 2);
        // One shape serves both jaws; At stays at 0, 0 and is there for the mirroring alone.
        void Jaw(string name, Joint j, bool flip) => rig.Add(name, j, ink => ink.At(0, 0,
            () => ink.Solid(Shape.Blob("-15 12, -15 -46, -44 -84, -40 -120, -2 -150!, 10 -128, -8 -104, -10 -84, 16 -48, 15 12"), iron, 9, 4)
            .Solid(Shape.Blob("-40 -108, -38 -122, -2 -150!, 10 -128, -6 -106"), hot, 5, 4).Glow(-16, -128, 54, hot.Base, 0.7f), flip: flip));
        Jaw("jaw-far", FarArm, true);
        rig.Add("handles", Torso, ink => ink.Solid(Shape.Limb(-42, -2, 11, 12, -84, 14), iron.Shade, 7, 3)
            .Solid(Shape.Limb(46, -2, 11, -4, -84, 14), iron, 7, 3)
            .Solid(Shape.Box(-62, -14, 128, 22, 10), dark, 6, 3));
        // The slanted stroke is the one mark that is not round, so it is what shows a wheel
        // turning.
        foreach (var j in (Joint[])[FarLeg, NearLeg])
            rig.Add($"wheel-{j}", j, ink => ink.Solid(Shape.Oval(0, 0, 23, 23), dark, 6, 4).Solid(Shape.Oval(0, 0, 11, 11), iron, 3, 2)
                .Line(Shape.Curve("-9 -9!, 9 9!"), dark.Line, 4));
        Jaw("jaw-near", NearArm, false);
        // Comes after both jaws and the handles to cover the spot where they cross.
        rig.Add("rivet", Joint.Head, ink => ink.Solid(Shape.Oval(2, 0, 38, 36), iron, 9, 5).Solid(Shape.Oval(4, 0, 26, 25), "#FFF7EA", 5, 0));
        foreach (var mood in Enum.GetValues<Mood>()) rig.Add($"face-{mood.ToString().ToLowerInvariant()}", Joint.Head, ink =>
        {
            if (mood != Mood.Open) ink.Line(Shape.Curve("-10 0, 6 6, 22 0"), Ink.Outline, 6);
            else
                ink.Mark(Shape.Oval(11, 2, 13, 15), Ink.Outline).Mark(Shape.Oval(15, -4, 5, 6), SKColors.White)
                    .Line(Shape.Curve("-22 -22!, 28 -14!"), Ink.Outline, 7);
        }, mood);
    }
}
