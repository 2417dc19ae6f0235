/*
 * Builds the boss figures, one method each, by filling the Rig it is given. A method takes its
 * tones from the spec, puts joints relative to a parent, then adds parts whose points are measured
 * from their joint, with y growing downwards. Parts are added from back to front, as that order
 * decides what covers what: far arm, body, head and face, near arm. The two beasts get their
 * joints from Quadruped, which must run before their parts are added. Faces, feet and crowns come
 * from shared helpers.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using SkiaSharp;
using static Baker.Art.Bodies.MonsterParts;
using static Baker.Art.Core.Colors;
using static Baker.Art.Figures.Joint;

namespace Baker.Art.Bodies;

/// <summary>The ones with crowns that do not fit.</summary>
public static class BossBodies
{
    /// <summary>
    /// A bird in an admiral's jacket, whose two arms are wings. The far wing uses the shaded blue
    /// and comes before the body, the near one the plain blue and comes last, which sets them apart
    /// in depth.
    /// </summary>
    public static void Admiral(Rig rig, FigureSpec spec)
    {
        Tone white = spec.Colors.Skin, blue = spec.Colors.Hair, dark = spec.Colors.Cloth, beak = spec.Colors.Trim;
        rig.ShadowWidth = 76;
        rig.Put(Hip, Root, 0, -34);
        rig.Put(Tail, Torso, -70, -26);
        rig.Put(NearArm, Torso, -48, -82, 18);
        rig.Put(FarArm, Torso, 66, -82, -34);
        rig.Put(Joint.Head, Torso, 14, -120);
        Feet(rig, beak, beak, 22, 34, 7);
        rig.Add("tail", Tail, ink => ink.Solid(Shape.Blob("20 -24, -36 -30!, -58 -10, -46 12!, 16 20"), dark, 6, 3));
        rig.Add("wing-far", FarArm, ink => ink.Solid(Shape.Blob("-14 -10, 18 -8, 34 34, 24 76!, 8 60, -8 68!, -16 30"), blue.Shade, 8, 3)
            .Solid(Shape.Blob("-18 -16, 22 -14, 26 4, -20 4"), Gold, 5, 3));
        rig.Add("body", Torso, ink =>
        {
            ink.Solid(Shape.Blob("-78 -34, -72 -94, -20 -126, 44 -122, 78 -84, 76 -26, 40 6, -44 6"), white, 14, 0);
            using var jacket = Shape.Blob("-80 -34, -74 -92, -36 -116!, 8 -64!, 52 -114!, 80 -82, 78 -26, 60 -6!, 10 -30!, -54 -2!");
            // The gold braid runs along the notch in the jacket's upper edge and down its front.
            // Its points repeat those of the jacket, such as 8 -64, so change them together.
            ink.Solid(jacket, blue, 13, 4).Line(Shape.Curve("-36 -114!, 8 -64!, 52 -112!"), Gold.Base, 7).Line(Shape.Curve("8 -62!, 10 -32!"), Gold.Base, 6);
            // Two rows of two buttons on either side of the middle seam at x 10: 10 - 17 = -7 and
            // 10 + 17 = 27.
            foreach (float y in (float[])[-56, -38]) foreach (int s in (int[])[-1, 1]) ink.Solid(Shape.Oval(10 + s * 17, y, 6, 6), Gold, 2, 1, 2.5f);
            ink.Solid(Shape.Box(40, -66, 15, 17, 3), "#FF7A9A", 2, 1, 2.5f).Solid(Shape.Star(47, -40, 5, 13, 6), Gold, 3, 2, 2.5f);
        });
        rig.Add("head", Joint.Head, ink =>
        {
            ink.Solid(Shape.Blob("-46 18, -48 -30, -16 -58, 32 -54, 54 -20, 48 18, 0 34"), white, 11, 0)
               .Solid(Shape.Blob("38 -20, 86 -20, 124 0, 118 20!, 104 10, 40 14"), beak, 7, 4).Solid(Shape.Blob("40 8, 88 16, 74 32, 40 26"), beak.Shade, 4, 2)
               .Mark(Shape.Oval(104, 2, 5, 6), Hex("#E8453F"))
               // His hat is the crown, worn like an admiral's.
               .Solid(Shape.Blob("-92 -38!, -70 -84, -20 -104, 4 -128!, 30 -106, 84 -92, 112 -46!, 60 -56, 10 -48, -50 -44"), dark, 10, 5)
               .Line(Shape.Curve("-86 -42, -40 -50, 10 -56, 62 -62, 104 -50"), Gold.Base, 8);
            // The crown comes after the hat in the same part, so it sits on the hat and moves with
            // the head.
            Crown(ink, 8, -92, 0.75f, spec.Accent);
        });
        Face(rig, Joint.Head, 16, -14, 42, 0.9f, spec);
        rig.Add("wing-near", NearArm, ink => ink.Solid(Shape.Blob("-20 -12, 22 -14, 26 26, 4 62, -34 84!, -32 62, -54 62!, -42 36, -40 8"), blue, 10, 4)
            .Solid(Shape.Blob("-26 -20, 26 -18, 30 4, 0 10, -28 4"), Gold, 6, 4));
    }

    /// <summary>
    /// A stove without feet: clouds of steam under the pot take their place, which is why the hip
    /// lies only 8 above the ground. The steam hangs on Cape, so it can sway apart from the pot.
    /// </summary>
    public static void Stove(Rig rig, FigureSpec spec)
    {
        Tone iron = spec.Colors.Skin, lace = spec.Colors.Hair, dark = spec.Colors.Cloth, steam = "#F7F3FF";
        rig.ShadowWidth = 110;
        rig.Put(Hip, Root, 0, -8);
        rig.Put(Joint.Head, Torso, 4, -196);
        rig.Put(FarArm, Torso, 58, -142, -58);
        rig.Put(NearArm, Torso, -56, -140, 50);
        // The fan's joint lies at the end of the near arm, close to the glove drawn at 0 52, so
        // the fan follows the hand. Move both when the arm changes length.
        rig.Put(Held, NearArm, 0, 50, -30);
        rig.Put(Cape, Torso, 0, -20);
        rig.Add("arm-far", FarArm, ink => ink.Rope(Shape.Curve("0 0, 6 26, 0 48"), dark, 13).Solid(Shape.Oval(0, 54, 13, 12), lace, 5, 2));
        rig.Add("gown", Cape, ink =>
        {
            ink.Solid(Cloud(0, -22, 88, 22, 30, 12), steam, 14, 0).Solid(Cloud(0, -56, 64, 16, 26, 9), steam, 10, 0);
            // Each pair is the middle of a small arch: -70 -20 gives a curve from -82 -16 over -70
            // -28 to -58 -16.
            foreach (var (x, y) in ((int, int)[])[(-70, -20), (-20, -8), (40, -10), (84, -24)])
                ink.Line(Shape.Curve($"{x - 12} {y + 4}, {x} {y - 8}, {x + 12} {y + 4}"), steam.Shade, 5);
        });
        rig.Add("stove", Torso, ink =>
        {
            using var pot = Shape.Blob("-44 -76, -62 -112, -58 -168, -34 -190, 42 -190, 64 -168, 68 -112, 50 -76, 0 -68");
            ink.Solid(pot, iron, 14, 6).Solid(Shape.Blob("-56 -92, 0 -82, 62 -92, 58 -72, 0 -62, -50 -72"), lace, 5, 3)
                .Solid(Shape.Blob("-44 -196, 4 -202, 52 -196, 52 -182, 4 -178, -44 -182"), lace, 4, 3);
            // The door is needed twice, as the dark opening and as the border that holds the
            // flames in. The glow comes last and lies over both.
            using var door = Shape.Blob("-14 -120!, 14 -126, 44 -120!, 38 -100, 14 -94, -8 -100");
            ink.Solid(door, dark.Line, 0, 0, 6)
                .Within(door, () => ink.Mark(Shape.Blob("-14 -90!, -6 -108, 2 -102, 14 -118!, 24 -104, 34 -112!, 44 -90!"), Hex("#FFB23E")))
                .Glow(14, -108, 54, Hex("#FFB23E"), 0.5f);
            // Seven beads, 15 apart from x -38 to 52. The middle one hangs lowest at y -74 and the
            // outer ones sit at -81.2, so the row sags like a chain.
            for (int i = 0; i < 7; i++) ink.Solid(Shape.Oval(-38 + i * 15, -74 + MathF.Abs(i - 3) * -2.4f, 6, 6), "#FFFDF6", 2, 0, 2.4f);
        });
        // The face hangs on the torso, since it is painted on the pot; the head joint carries only
        // the crown and its steam.
        Face(rig, Torso, 14, -150, 48, 0.92f, spec, (ink, _) =>
        {
            // Two short strokes, mirrored about the face's middle at x 14, start at -24 and 52 and
            // lean outwards.
            foreach (int s in (int[])[-1, 1]) ink.Line(Shape.Curve($"{14 + s * 38} -152, {14 + s * 44} -160"), Ink.Outline, 4);
            ink.Mark(Shape.Oval(48, -128, 3.4f, 3.4f), Ink.Outline);
        });
        rig.Add("crown", Joint.Head, ink =>
        {
            Crown(ink, 0, 2, 0.88f, spec.Accent);
            foreach (var (x, y, r) in ((int, int, int)[])[(50, -30, 14), (68, -54, 18), (56, -82, 12)]) ink.Solid(Shape.Oval(x, y, r * 1.1f, r), steam, 5, 0);
        });
        rig.Add("fan", Held, ink =>
        {
            using var fan = Shape.Blob("0 0!, -50 -38, -42 -58!, -22 -64, -12 -76!, 0 -68, 12 -76!, 22 -64, 42 -58!, 50 -38");
            ink.Solid(fan, "#E0608C", 7, 3);
            // The outer ribs end at y -56.4 and the middle one at -62, following the round edge of
            // the fan.
            foreach (float x in (float[])[-28, 0, 28]) ink.Line(Shape.Curve($"0 -4, {x} {-62 + MathF.Abs(x) * 0.2f}"), Tone.Of("#E0608C").Line, 3);
        });
        // Comes after the fan, so the glove covers the handle.
        rig.Add("arm-near", NearArm, ink => ink.Rope(Shape.Curve("0 0, -6 24, 0 46"), dark, 14).Solid(Shape.Oval(0, 52, 14, 13), lace, 5, 2));
    }

    /// <summary>
    /// A boar with a small wood on its back. This method puts no joints itself: Tail, Torso,
    /// NearArm and Joint.Head all come from Quadruped.
    /// </summary>
    public static void ForestBoar(Rig rig, FigureSpec spec)
    {
        Tone skin = spec.Colors.Skin, leaf = spec.Colors.Hair, dark = spec.Colors.Cloth, snout = spec.Colors.Trim;
        Quadruped(rig, skin, dark, 1.05f);
        rig.Add("tail", Tail, ink => ink.Rope(Shape.Curve("8 0, -22 -4, -28 -26, -12 -30, -14 -12, -36 -14"), skin, 8));
        rig.Add("wood", Torso, ink =>
        {
            // The trees come before the back, which then hides the feet of their trunks. Inside At
            // each tree is drawn around its own origin, so one recipe serves three places and
            // sizes; the largest fir comes last and stands in front.
            foreach (var (x, y, s, fir) in ((float, float, float, bool)[])[(-66, -74, 0.9f, false), (20, -88, 0.95f, true), (-22, -92, 1.2f, true)])
                ink.At(x, y, () =>
                {
                    ink.Solid(Shape.Limb(0, 10, 7, 0, -30, 6), "#7A4E3A", 3, 2);
                    // Tiers go from the lowest and widest to the top. Each peak is 40 above its
                    // base, so the first reaches -62 and the second, starting at -46, covers its
                    // tip.
                    if (fir)
                        foreach (var (ty, w) in ((float, float)[])[(-22, 34), (-46, 27), (-68, 19)])
                            ink.Solid(Shape.Blob($"{-w} {ty}!, 0 {ty - 40}!, {w} {ty}!, 0 {ty + 7}"), leaf, 7, 3);
                    else ink.Solid(Cloud(0, -50, 24, 18, 16, 7), leaf.Light.Mix(leaf.Base, 0.6f), 9, 3);
                }, scale: s);
            ink.Solid(Shape.Blob("-104 -30, -92 -78, -34 -98, 40 -94, 84 -56, 74 -6, 14 14, -70 12"), skin, 17, 4)
                .Solid(Shape.Blob("-92 -66, -80 -92, -30 -106, 34 -102, 58 -82, 40 -72!, 22 -82, 6 -66!, -14 -80, -34 -64!, -54 -78, -72 -60!"), leaf, 7, 4);
        });
        // Added after the wood and the body, so that the near leg stands in front of the belly.
        rig.Add("paw-near-front", NearArm,
            ink => ink.Solid(Shape.Limb(0, -6, 20, 0, 26, 17), skin, 6, 0).Solid(Shape.Blob("-19 24, 0 19, 20 24, 27 36, 24 47, 0 48, -20 46"), dark, 6, 2));
        rig.Add("head", Joint.Head, ink =>
        {
            ink.Solid(Shape.Blob("-38 -60, -66 -88!, -22 -88, -6 -66"), skin, 6, 3).Solid(Shape.Blob("22 -66, 40 -100!, 60 -72, 52 -50"), skin, 6, 3)
               .Solid(Shape.Blob("-58 -28, -44 -68, 8 -86, 58 -68, 78 -26, 66 20, 14 38, -42 20"), skin, 13, 4)
               .Solid(Shape.Blob("22 -14, 56 -28, 96 -16, 102 10, 70 30, 30 22"), snout, 9, 4).Mark(Shape.Oval(60, 0, 5, 8), dark.Line)
               .Mark(Shape.Oval(84, -2, 4.5f, 7.5f), dark.Line)
               .Solid(Shape.Blob("14 30, 4 2, 18 -30!, 32 2, 36 26"), White, 5, 2).Solid(Shape.Blob("80 30, 92 -4, 116 -40!, 116 8, 98 32"), White, 5, 2);
            // The crown is too small for the head: it sits tilted by 22 degrees near the tip of
            // the far tusk, which ends at 116 -40. Move it along when the tusk changes.
            ink.At(112, -26, () => Crown(ink, 0, 0, 0.56f, spec.Accent), 22);
        });
        // The brows drop towards the middle, from y -58 to -48, which makes the boar frown.
        Face(rig, Joint.Head, 18, -36, 52, 0.82f, spec,
            (ink, _) => ink.Line(Shape.Curve("-26 -58!, 4 -48!"), dark.Line, 8).Line(Shape.Curve("62 -58!, 34 -48!"), dark.Line, 8));
    }

    /// <summary>
    /// A wolf in a nightcap and spectacles, on the same four-legged frame as the boar. Quadruped
    /// puts the joints, and this method adds what is its own.
    /// </summary>
    public static void NightcapWolf(Rig rig, FigureSpec spec)
    {
        Tone fur = spec.Colors.Skin, blue = spec.Colors.Hair, dark = spec.Colors.Cloth;
        Quadruped(rig, fur, blue, 1);
        rig.Add("tail", Tail, ink => ink.Solid(Shape.Blob("18 -8, -22 -36, -72 -56, -112 -40!, -92 -22, -108 2!, -70 16, -24 30, 14 24"), fur, 12, 0)
            .Solid(Shape.Blob("-84 -54, -112 -40!, -92 -22, -108 2!, -82 12, -74 -20"), blue, 5, 3));
        rig.Add("body", Torso, ink =>
        {
            ink.Solid(Shape.Blob("-104 -30, -92 -76, -34 -92, 40 -90, 80 -54, 72 -6, 12 14, -68 12"), fur, 16, 0);
            // A patched quilt for a saddle.
            using var quilt = Shape.Blob("-78 -88, -20 -102, 34 -96, 44 -20!, 10 -10!, -22 -16!, -52 -6!, -84 -18!");
            ink.Solid(quilt, blue, 10, 4)
                .Within(quilt, () =>
                {
                    // Three rows of four patches cover slightly more than the quilt, and Within
                    // keeps them inside its edge. Comparing column and row parity gives a
                    // chequerboard: patch 5 is column 1, row 1, and light, while patch 1 is column
                    // 1, row 0, and pink. With four columns, i % 2 alone would give stripes.
                    for (int i = 0; i < 12; i++)
                        ink.Mark(Shape.Box(-88 + i % 4 * 34, -104 + i / 4 * 32, 34, 32, 0),
                            i % 2 == i / 4 % 2 ? Hex("#F7F3FF") : Hex("#E0A8C8"));
                })
                .Line(quilt, dark.Base, 4);
        });
        rig.Add("paw-near-front", NearArm,
            ink => ink.Solid(Shape.Limb(0, -6, 19, 0, 26, 16), fur, 6, 0).Solid(Shape.Blob("-19 24, 0 19, 20 24, 27 36, 24 47, 0 48, -20 46"), blue, 6, 2));
        rig.Add("head", Joint.Head, ink =>
        {
            ink.Solid(Shape.Blob("-52 -44, -74 -96!, -10 -76"), fur, 8, 0).Solid(Shape.Blob("24 -76, 58 -112!, 66 -48"), fur, 8, 0)
               .Solid(Shape.Blob("-52 -38, -14 -80, 44 -76, 74 -36, 70 2, 36 32, -22 30, -84 40!, -64 14, -96 4!, -66 -14"), fur, 13, 0)
               .Solid(Shape.Blob("16 -4, 50 -18, 94 -8, 96 14, 58 34, 22 28"), "#FFFFFF", 7, 0).Solid(Shape.Oval(88, -8, 13, 10), dark, 3, 3)
               .Line(Shape.Curve("84 4, 72 18, 46 18"), Ink.Outline, 4.5f).Mark(Shape.Blob("50 16!, 64 17!, 58 32!"), SKColors.White);
            // The nightcap ends in a bell, the crown holds it on.
            ink.Solid(Shape.Blob("-40 -66, -34 -116, -76 -146, -132 -124, -140 -86!, -112 -104, -78 -98, -62 -60"), blue, 11, 5)
                .Solid(Shape.Blob("-44 -60, -30 -120, 20 -130, 54 -104, 58 -68, 8 -76"), blue, 10, 5).Solid(Shape.Star(-142, -76, 9, 22, 16), White, 5, 0);
            Crown(ink, 8, -72, 0.82f, spec.Accent);
        });
        Face(rig, Joint.Head, 20, -32, 50, 0.86f, spec, (ink, _) =>
        {
            // Two rings 19 wide to each side, around x -5 and 45. The bridge below runs from 14 to
            // 26, just where their inner edges lie (-5 + 19 and 45 - 19), so moving a ring means
            // moving the bridge.
            foreach (float x in (float[])[-5, 45]) ink.Line(Shape.Oval(x, -30, 19, 18), Hex("#D8A24A"), 4.4f);
            ink.Line(Shape.Curve("14 -32, 20 -35, 26 -32"), Hex("#D8A24A"), 4.4f);
        });
    }

    /// <summary>
    /// A pot whose handle hangs on Tail and whose lid hangs on Joint.Head, so both can move apart
    /// from the body.
    /// </summary>
    public static void Teapot(Rig rig, FigureSpec spec)
    {
        Tone stone = spec.Colors.Skin, sand = spec.Colors.Hair, dark = spec.Colors.Cloth;
        rig.ShadowWidth = 106; rig.Put(Hip, Root, 0, -34); rig.Put(Joint.Head, Torso, 0, -152); rig.Put(Tail, Torso, -84, -84);
        Feet(rig, stone.Shade, stone, 42, 34, 20);
        rig.Add("handle", Tail, ink => ink.Rope(Shape.Curve("18 -36, -36 -50, -58 -8, -38 36, 18 34"), stone.Shade, 24));
        rig.Add("pot", Torso, ink =>
        {
            using var pot = Shape.Blob("-74 0, -100 -44, -98 -98, -62 -142, 0 -154, 62 -142, 100 -98, 100 -44, 74 0, 0 12");
            // The spout comes before the pot, so the belly covers its root.
            ink.Solid(Shape.Blob("74 -30, 112 -44, 126 -92, 152 -134!, 182 -120!, 166 -64, 136 -12, 80 2"), stone, 11, 5)
                .Solid(Shape.Oval(168, -128, 19, 9, 24), dark, 3, 2).Solid(pot, stone, 19, 6);
            ink.Within(pot, () =>
            {
                ink.Mark(Shape.Blob("-110 -34!, 0 -22, 110 -34!, 110 -14!, 0 -2, -110 -14!"), sand.Base);
                // Nine triangles from x -104 to 104. Their feet rise from y -12 in the middle to
                // -21.6 at the ends, following the bend of the sand-coloured band; the outermost
                // reach past the pot and are cut by Within.
                for (int i = -4; i < 5; i++)
                    ink.Mark(Shape.Blob($"{i * 26 - 11} {-12 + MathF.Abs(i) * -2.4f}!, {i * 26} {-28 + MathF.Abs(i) * -2.4f}!, {i * 26 + 11} {-12 + MathF.Abs(i) * -2.4f}!"),
                        stone.Shade);
                ink.Line(Shape.Curve("-74 -124!, -58 -102, -68 -84!, -52 -70"), stone.Line, 4.5f)
                    .Line(Shape.Curve("84 -110!, 70 -92, 80 -76"), stone.Line, 4.5f);
            });
            // Band and cracks run up to the edge and cover part of the outline, so it is drawn
            // once more on top.
            ink.Line(pot, stone.Line);
        });
        Face(rig, Torso, 18, -86, 56, 1.05f, spec, (ink, _) =>
        {
            Maw(ink, 18, -46, 26, 13, 3);
            ink.Line(Shape.Curve("-32 -116!, 2 -104!"), dark.Line, 9).Line(Shape.Curve("68 -116!, 36 -104!"), dark.Line, 9);
        });
        rig.Add("lid", Joint.Head, ink =>
        {
            ink.Solid(Shape.Blob("-58 10, -46 -12, 0 -22, 46 -12, 58 10, 0 16"), sand, 7, 4);
            Crown(ink, 0, -14, 0.86f, spec.Accent);
            // The steam belongs to the lid but stands over the spout. Its first puff lies at y -2
            // from the lid, which is -154 from the torso, above the spout's mouth at -128. Moving
            // the head joint moves the steam too.
            foreach (var (x, y, r) in ((int, int, int)[])[(168, -8, 13), (184, -34, 18), (168, -60, 12)])
                ink.Solid(Shape.Oval(x, y + 6, r * 1.1f, r), "#F7F3FF", 5, 0);
        });
        // The pot has no arms and no part hangs on these two; the joints are put all the same, at
        // the torso's origin.
        rig.Put(FarArm, Torso, 0, 0); rig.Put(NearArm, Torso, 0, 0);
    }

    /// <summary>
    /// An owl with books, which hang on the far wing and not on the near one. They are added before
    /// that wing, so its feathers lie over them, and the body covers both.
    /// </summary>
    public static void Librarian(Rig rig, FigureSpec spec)
    {
        Tone plume = spec.Colors.Skin, cream = spec.Colors.Hair, gold = spec.Colors.Trim;
        rig.ShadowWidth = 80;
        rig.Put(Hip, Root, 0, -22);
        rig.Put(NearArm, Torso, -70, -106, 14);
        rig.Put(FarArm, Torso, 78, -106, -16);
        rig.Put(Joint.Head, Torso, 4, -148);
        rig.Put(Held, FarArm, 4, 52, 10);
        Feet(rig, gold, gold, 24, 22, 8);
        rig.Add("books", Held, ink =>
        {
            // Stacked from the bottom up. Books are 19 high and 18 apart, so they overlap by 1 and
            // leave no gap; the last number shifts each one sideways to make the pile untidy.
            foreach (var (y, c, x) in ((float, string, float)[])[(14, "#E0608C", 0), (-4, "#3FA7A3", 6), (-22, "#F2B64A", -4)])
                ink.Solid(Shape.Box(-34 + x, y, 72, 19, 5), c, 5, 3).Mark(Shape.Box(-30 + x, y + 5, 10, 9, 1), SKColors.White.Fade(0.7f));
        });
        rig.Add("wing-far", FarArm, ink => ink.Solid(Shape.Blob("-16 -14, 18 -12, 34 36, 22 82!, 6 66, -8 76!, -18 34"), plume.Shade, 9, 3));
        rig.Add("body", Torso, ink =>
        {
            using var body = Shape.Blob("-78 -24, -86 -92, -64 -140, 0 -154, 68 -140, 90 -92, 82 -24, 44 4, -40 4");
            ink.Solid(body, plume, 16, 4)
                .Within(body, () =>
                {
                    ink.Mark(Shape.Oval(10, -26, 58, 56), cream.Base);
                    // Ten feather marks in rows of four, four and two. Mark 5 is column 1, row 1,
                    // and runs from -8 -34 over 2 -26 to 12 -34.
                    for (int i = 0; i < 10; i++)
                        ink.Line(Shape.Curve($"{-34 + i % 4 * 26} {-56 + i / 4 * 22}, {-24 + i % 4 * 26} {-48 + i / 4 * 22}, {-14 + i % 4 * 26} {-56 + i / 4 * 22}"),
                            cream.Shade, 4);
                });
            ink.Solid(Shape.Blob("-52 -78, 8 -64, 70 -78, 60 -58, 8 -46, -44 -58"), "#E0608C", 5, 3);
        });
        rig.Add("head", Joint.Head, ink =>
        {
            foreach (int s in (int[])[-1, 1]) ink.Solid(Shape.Blob($"{s * 42} -30, {s * 108} -66!, {s * 86} -4"), plume, 8, 4);
            // Three ribbons, spread by -16, 0 and 16 degrees, stand where the other bosses wear a
            // crown. They come before the head and the gold band, which hide their lower ends.
            foreach (var (x, a, c) in ((float, float, string)[])[(-28, -16, "#E0608C"), (0, 0, "#5CC3F5"), (30, 16, "#7BD65B")])
                ink.At(x, -50, () => ink.Solid(Shape.Blob("-11 6!, -11 -62!, 0 -50!, 11 -62!, 11 6!"), c, 4, 3), a);
            ink.Solid(Shape.Blob("-92 20, -88 -30, -44 -56, 0 -60, 48 -56, 92 -30, 94 20, 48 44, -44 44"), plume, 13, 4)
                .Solid(Shape.Blob("-56 -44, 0 -56, 58 -44, 60 -30, 0 -42, -58 -30"), gold, 4, 3);
            // The rings lie around x -34 and 44 and are 41 wide to each side, so they overlap
            // slightly, from 3 to 7. Bridge and beak are drawn afterwards and cover that spot.
            foreach (float x in (float[])[-34, 44]) ink.Solid(Shape.Oval(x, 0, 41, 40), cream, 6, 0).Line(Shape.Oval(x, 0, 41, 40), gold.Base, 7);
            ink.Line(Shape.Curve("-4 -8, 5 -14, 14 -8"), gold.Base, 7).Solid(Shape.Blob("-9 18, 5 6, 20 18, 6 46!"), gold, 6, 3);
        });
        Face(rig, Joint.Head, 8, 0, 76, 1.3f, spec);
        rig.Add("wing-near", NearArm, ink => ink.Solid(Shape.Blob("-18 -14, 16 -16, 22 30, 12 62, -8 88!, -18 66, -36 74!, -36 46, -34 6"), plume, 10, 4));
    }

    /// <summary>
    /// A weighing machine with a face on its dial. Beam and crown hang on Joint.Head and both pans
    /// on the beam, so when the beam tips, the pans go with it.
    /// </summary>
    public static void Scales(Rig rig, FigureSpec spec)
    {
        Tone steel = spec.Colors.Skin, gold = spec.Colors.Hair, dark = spec.Colors.Cloth;
        rig.ShadowWidth = 84;
        rig.Put(Hip, Root, 0, -14);
        rig.Put(Joint.Head, Torso, 4, -196);
        rig.Put(FarArm, Joint.Head, 98, 10);
        rig.Put(NearArm, Joint.Head, -98, 10);
        Feet(rig, dark, dark, 40, 14, 16);
        // Both pans share one recipe: strings, load, dish. The load comes before the dish, which
        // hides its lower edge.
        void Pan(string n, Joint j) => rig.Add(n, j, ink =>
        {
            foreach (int s in (int[])[-1, 1]) ink.Line(Shape.Curve($"0 0!, {s * 36} 78!"), Ink.Outline, 5);
            // The far pan holds three coins. The near one holds only two weights, since the third
            // place has y 58 and fails the test for more than 60.
            foreach (var (x, y) in ((int, int)[])[(-12, 70), (10, 72), (0, 58)])
                if (j == FarArm) ink.Solid(Shape.Oval(x, y, 15, 14), gold, 4, 2); else if (y > 60) ink.Solid(Shape.Box(x - 12, y - 26, 24, 34, 6), dark, 4, 3);
            ink.Solid(Shape.Blob("-48 76!, 48 76!, 28 100, 0 106, -28 100"), gold, 7, 4).Solid(Shape.Oval(0, 0, 9, 9), gold, 3, 2);
        });
        Pan("pan-far", FarArm);
        rig.Add("cabinet", Torso, ink =>
        {
            // The post comes first, so the cabinet hides its foot. It reaches up to y -190, close
            // to the beam's joint at -196.
            ink.Solid(Shape.Box(-16, -190, 40, 70, 8), dark, 7, 3).Solid(Shape.Blob("-66 0!, -56 -130, -44 -142, 52 -142, 64 -130, 74 0!"), steel, 16, 6)
                .Solid(Shape.Box(-72, -12, 152, 22, 8), dark, 5, 4);
            ink.Solid(Shape.Oval(4, -100, 46, 40), gold, 7, 4).Solid(Shape.Oval(4, -100, 36, 31), "#FFFDF6", 6, 0);
            // The dark box is the opening behind the drawer. The drawer's front starts 12 lower
            // and leaves a strip free, in which the white slip with its line shows.
            ink.Solid(Shape.Box(-44, -50, 98, 34, 7), "#2A2140", 0, 0).Solid(Shape.Box(-50, -38, 110, 30, 7), steel.Light, 7, 4)
                .Solid(Shape.Box(-8, -30, 28, 12, 6), gold, 3, 2).Mark(Shape.Box(-36, -48, 80, 12, 2), SKColors.White)
                .Line(Shape.Curve("-28 -42!, 30 -42!"), steel.Shade, 3);
        });
        Face(rig, Torso, 8, -100, 38, 0.8f, spec,
            (ink, _) => ink.Line(Shape.Curve("-28 -126!, 0 -114!"), Ink.Outline, 7).Line(Shape.Curve("44 -126!, 18 -114!"), Ink.Outline, 7));
        rig.Add("beam", Joint.Head, ink =>
        {
            ink.Solid(Shape.Blob("-110 4, -60 -12, 0 -20, 60 -12, 110 4, 108 18, 0 6, -108 18"), steel, 8, 5).Solid(Shape.Oval(0, -6, 20, 19), gold, 6, 4);
            Crown(ink, 0, -24, 0.82f, spec.Accent);
        });
        // Added last, so the near pan swings in front of cabinet and beam, while the far one,
        // added first, stays behind them.
        Pan("pan-near", NearArm);
    }
}
