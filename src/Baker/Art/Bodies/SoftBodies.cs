/*
 * Draws eight soft figures, each by one method that fills the rig it is given and keeps nothing
 * afterwards. A method puts its joints on the Torso or Hip that Monsters.Build has seated, adds
 * its drawings and has Face add the features. Several joints carry something other than their name
 * says: Held bears an umbrella, Tail a rolling ball or a scarf end, and the arm joints raindrops.
 * A root or cut edge is often hidden by a part painted later, so the order of the calls is part of
 * the look.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using SkiaSharp;
using static Baker.Art.Bodies.MonsterParts;
using static Baker.Art.Core.Colors;
using static Baker.Art.Figures.Joint;

namespace Baker.Art.Bodies;

/// <summary>Soft ones: rain, feathers, fluff, ink, cloud and wool.</summary>
public static class SoftBodies
{
    public static void Puddle(Rig rig, FigureSpec spec)
    {
        Tone skin = spec.Colors.Skin, paper = spec.Colors.Hair;
        // Hip is left at the root, so the puddle lies on the ground. The umbrella hangs on Held,
        // which sits straight on the Torso as there is no arm, and so can move apart from the
        // body.
        rig.ShadowWidth = 92; rig.Put(Joint.Head, Torso, -6, -60); rig.Put(Held, Torso, -6, -56);
        // Added before the body, which hides the foot of the stick: y 30 on Held is -56 + 30 = -26
        // on the Torso, inside the puddle.
        rig.Add("umbrella", Held, ink =>
        {
            using var shade = Shape.Blob("-96 -72!, -84 -118, -36 -156, 4 -164, 46 -154, 92 -116, 104 -70!, 70 -84, 40 -68!, 4 -86, -32 -68!, -62 -84");
            ink.Solid(Shape.Limb(0, 30, 5, 2, -84, 5), "#B07A50", 3, 2).Solid(shade, paper, 13, 5)
               .Line(Shape.Curve("4 -162, -18 -120, -32 -70"), paper.Line, 3.4f).Line(Shape.Curve("4 -162, 28 -120, 40 -70"), paper.Line, 3.4f)
               .Within(shade, () =>
               {
                   foreach (var (x, y) in ((int, int)[])[(-58, -104), (4, -112), (64, -102)]) ink.Mark(Shape.Star(x, y, 5, 11, 5), SKColors.White.Fade(0.8f));
               })
               .Solid(Shape.Oval(4, -168, 6, 8), "#B07A50", 2, 1);
        });
        rig.Add("body", Torso, ink =>
        {
            using var body = Shape.Blob("-108 -8, -112 -24, -70 -52, -36 -62, 8 -72, 56 -62, 96 -38, 116 -14, 84 4, 0 6, -76 4");
            // The pale oval spans y -15 to 15, and Within cuts off what falls below the puddle's
            // lower edge.
            ink.Solid(body, skin, 13, 5)
                .Within(body, () => ink.Mark(Shape.Oval(10, 0, 74, 15), skin.Light.Fade(0.5f))
                    .Mark(Shape.Oval(66, -42, 6, 12, -50), SKColors.White.Fade(0.9f)));
            Cheeks(ink, 22, -18, 42);
            // These drops lie clear of the outline, which ends at x -112 and 116, so they are
            // painted outside Within. As part of this drawing they still move with the body.
            ink.Solid(Shape.Oval(-128, -4, 12, 8), skin, 4, 2).Solid(Shape.Oval(132, -2, 9, 6), skin, 3, 2);
        });
        Face(rig, Torso, 22, -36, 46, 0.95f, spec, (ink, _) => ink.Line(Shape.Curve("14 -16, 22 -20, 30 -16"), Ink.Outline, 4.4f));
    }

    public static void Gull(Rig rig, FigureSpec spec)
    {
        Tone white = spec.Colors.Skin, wing = spec.Colors.Hair, dark = spec.Colors.Cloth, beak = spec.Colors.Trim;
        rig.ShadowWidth = 66;
        rig.Put(Hip, Root, 0, -40);
        rig.Put(Tail, Torso, -62, -24);
        rig.Put(NearArm, Torso, -26, -64, 20);
        rig.Put(Joint.Head, Torso, 26, -96);
        // The 40 matches the Hip lift of -40, so the two change together.
        Feet(rig, beak, beak, 16, 40, 6);
        rig.Add("tail", Tail, ink => ink.Solid(Shape.Blob("16 -18, -34 -22!, -54 -8, -44 8!, 14 16"), dark, 6, 3));
        rig.Add("body", Torso, ink => ink.Solid(Shape.Blob("-74 -30, -60 -76, -6 -96, 46 -86, 62 -44, 44 -4, 0 8, -50 -2"), white, 13, 0));
        // The order stacks the beak over the head and the yellow box over the beak. That box is
        // drawn upright and then turned by 64 degrees about (74, 18), close to its middle at
        // (72.5, 19), so it lies across the beak; if the box moves, the pivot must move too.
        rig.Add("head", Joint.Head, ink => ink.Solid(Shape.Blob("-42 22, -44 -26, -14 -58, 28 -54, 48 -20, 42 24, 0 40"), white, 10, 0)
            .Line(Shape.Curve("-8 -58, -16 -76, -4 -72, 0 -88"), Ink.Outline, 5)
            .Solid(Shape.Blob("34 -16, 74 -14, 100 2, 96 16!, 86 10, 36 14"), beak, 6, 3).Solid(Shape.Blob("36 8, 80 14, 66 28, 36 24"), beak.Shade, 4, 2)
            .Mark(Shape.Oval(84, 4, 4, 5), Hex("#E8453F"))
            .Solid(Shape.Box(66, -6, 13, 50, 4).Turned(64, 74, 18), "#FFD45C", 4, 3));
        Face(rig, Joint.Head, 14, -14, 38, 0.82f, spec);
        // The dark tip repeats the points -44 74, -40 56 and -62 56 of the wing so that their
        // edges meet. Change them in both shapes.
        rig.Add("wing-near", NearArm, ink => ink.Solid(Shape.Blob("-22 -12, 28 -14, 36 20, 6 52, -44 74!, -40 56, -62 56!, -48 34, -42 10"), wing, 9, 4)
            .Solid(Shape.Blob("-20 50, -44 74!, -40 56, -62 56!, -50 40"), dark, 3, 0));
    }

    public static void Tumble(Rig rig, FigureSpec spec)
    {
        Tone straw = spec.Colors.Skin, leaf = spec.Colors.Hair;
        // Tail lies exactly on the Torso and carries the ball, while the face hangs on the Torso
        // itself. Turning Tail therefore rolls the straw about its middle and leaves the face
        // upright.
        rig.ShadowWidth = 78; rig.Put(Hip, Root, 0, -78); rig.Put(Tail, Torso, 0, 0);
        rig.Add("ball", Tail, ink =>
        {
            using var ball = Shape.Star(0, 0, 17, 98, 68, 4);
            ink.Solid(ball, straw, 12, 4).Solid(Shape.Oval(0, 0, 66, 65), straw.Shade, 9, 3);
            // Each ring has its centre 14 from the middle and is thinner, taller and turned
            // further than the last: i = 0 gives radii 52 and 34 with no turn, i = 6 gives 28 and
            // 58 at 306 degrees. The first radius reaches zero at i = 13, which limits how many
            // rings can be added.
            for (int i = 0; i < 7; i++)
                ink.Line(Shape.Oval(MathF.Cos(i * 2.2f) * 14, MathF.Sin(i * 2.2f) * 14, 52 - i * 4, 34 + i * 4, i * 51), i % 2 == 0 ? straw.Light : straw.Line, 4);
            // The angles are in radians for MathF, while the turn is in degrees, hence the rough
            // factor 57. The leaf is drawn pointing up, so 90 more turns its tip away from the
            // middle: 0.6 puts it at about (61, 42) with a turn of 124.2.
            foreach (float a in (float[])[0.6f, 2.7f, 4.6f])
                ink.At(MathF.Cos(a) * 74, MathF.Sin(a) * 74, () => ink.Solid(Shape.Blob("-5 6, -15 -14, 3 -32!, 15 -12, 6 8"), leaf, 5, 2), a * 57 + 90);
        });
        Face(rig, Torso, 16, -10, 52, 1.12f, spec, (ink, mood) =>
        {
            ink.Line(Shape.Curve("4 28, 16 20, 30 28"), Ink.Outline, 5);
            // Only Open gets these brows, which slope down towards the middle of the face.
            if (mood == Mood.Open) ink.Line(Shape.Curve("-32 -38!, 0 -28!"), Ink.Outline, 6).Line(Shape.Curve("62 -38!, 32 -28!"), Ink.Outline, 6);
        });
    }

    public static void Whistler(Rig rig, FigureSpec spec)
    {
        Tone skin = spec.Colors.Skin, scarf = spec.Colors.Hair;
        rig.ShadowWidth = 46; rig.Put(Hip, Root, 0, -40); rig.Put(Joint.Head, Torso, 6, -106); rig.Put(Tail, Torso, -46, -92);
        rig.Add("scarf-end", Tail, ink => ink.Solid(Shape.Blob("22 -16, -30 -30, -72 -6, -112 -24!, -108 0, -122 20!, -84 26, -40 10, 14 16"), scarf, 9, 4)
            .Line(Shape.Curve("-84 -8, -86 22"), White.Base, 8).Line(Shape.Curve("-56 -14, -58 16"), White.Base, 8));
        rig.Add("body", Torso, ink =>
        {
            ink.Solid(Shape.Blob("-20 -20, 26 -20, 26 8, 4 22, -16 44, -54 46!, -36 22, -30 2"), skin, 8, 3);
            // The bands run from the bottom up. At x 0 each spans y - 10 to y + 16, which is 26,
            // the same as the step between bands, so the lower edge of one meets the upper edge of
            // the one before: -44 + 16 = -28 = -18 - 10. A new step or height opens gaps or
            // overlaps.
            foreach (var (y, w, c) in ((float, float, Tone)[])[(-18, 42, scarf), (-44, 56, White), (-70, 64, scarf), (-96, 62, White)])
                ink.Solid(Shape.Blob($"{-w} {y + 6}, {-w + 4} {y - 14}, 0 {y - 10}, {w} {y - 20}, {w + 4} {y + 2}, 0 {y + 16}"), c, 8, 3);
        });
        rig.Add("head", Joint.Head, ink => ink.Solid(Shape.Blob("-58 12, -62 -30, -30 -68, 4 -80, -4 -106!, 34 -76, 62 -40, 60 12, 0 22"), skin, 12, 4)
            .Line(Shape.Curve("66 -12!, 96 -34!"), Ink.Outline, 0.1f)
            .Solid(Shape.Oval(98, -24, 12, 10), spec.Accent, 3, 2).Line(Shape.Curve("108 -26!, 108 -62!, 128 -54!"), Ink.Outline, 6));
        Face(rig, Joint.Head, 14, -22, 46, 0.85f, spec, (ink, _) => { Cheeks(ink, 16, -2, 36); ink.Mark(Shape.Oval(20, 2, 7, 8), Gum.Line); });
    }

    public static void Dustbunny(Rig rig, FigureSpec spec)
    {
        Tone fluff = spec.Colors.Skin, inside = spec.Colors.Hair;
        rig.ShadowWidth = 66; rig.Put(Hip, Root, 0, -14); rig.Put(Joint.Head, Torso, 4, -104); rig.Put(Tail, Torso, -72, -46);
        Feet(rig, fluff.Shade, fluff.Shade, 26, 14, 9);
        rig.Add("tail", Tail, ink => ink.Solid(Shape.Star(0, 0, 9, 28, 20), inside, 6, 3));
        // Added before the body, which hides the ear roots at about -104 + 14 = -90.
        rig.Add("ears", Joint.Head, ink =>
        {
            // Only the first part of each x is mirrored by s; the fixed part shifts both ears
            // left, so they lean the same way. At y -84 they stand at 34 - 14 = 20 and -34 - 14 =
            // -48.
            foreach (int s in (int[])[-1, 1])
                ink.Solid(Shape.Blob($"{s * 16} 14, {s * 18 - 10} -40, {s * 34 - 14} -84, {s * 56 - 6} -74, {s * 54} -24, {s * 44} 16"), fluff, 8, 4)
                    .Mark(Shape.Blob($"{s * 26 - 2} 0, {s * 26 - 8} -36, {s * 38 - 10} -64, {s * 46 - 4} -30, {s * 38} 4"), inside.Shade);
        });
        rig.Add("body", Torso, ink => ink.Solid(Cloud(0, -54, 58, 54, 19, 15), fluff, 15, 4).Mark(Shape.Oval(-34, -18, 9, 5), fluff.Shade)
            .Mark(Shape.Oval(-44, -74, 7, 4), fluff.Light));
        // The two teeth are 7 wide and start at 9 and 17, which leaves a gap of 1 just beside the
        // face's x of 16.
        Face(rig, Torso, 16, -60, 50, 1.05f, spec, (ink, _) => ink.Solid(Shape.Blob("8 -38, 24 -38, 16 -28"), "#E8788F", 2, 0, 2.5f)
            .Mark(Shape.Box(9, -26, 7, 12, 2), SKColors.White).Mark(Shape.Box(17, -26, 7, 12, 2), SKColors.White));
    }

    public static void Blot(Rig rig, FigureSpec spec)
    {
        // The tone is called ink0 because the lambdas below name their canvas ink, which would
        // hide a local of that name.
        Tone ink0 = spec.Colors.Skin, quill = spec.Colors.Hair;
        rig.ShadowWidth = 84; rig.Put(Joint.Head, Torso, -18, -116, -14);
        // The quill goes in before the body, so its lower end seems to be dipped into the blot.
        rig.Add("quill", Joint.Head,
            ink => ink.Solid(Shape.Blob("-8 26!, -18 -30, -44 -84, -26 -138, 14 -166!, 30 -116, 10 -84!, 26 -68, 4 -30, 2 26!"), quill, 9, 0)
            .Line(Shape.Curve("-4 26, -6 -50, 10 -146"), spec.Accent.Base, 4.5f));
        rig.Add("body", Torso, ink =>
        {
            using var body = Shape.Blob("-70 -6, -112 2, -118 -12, -84 -22, -78 -64, -48 -100, -10 -124, 6 -152!, 22 -122, 60 -96, 84 -56, 82 -24, 118 -20, 124 -4, 92 4, 40 0, 0 10, -34 0");
            ink.Solid(body, ink0, 15, 5).Mark(Shape.Oval(50, -76, 8, 17, -36), SKColors.White.Fade(0.75f))
                .Mark(Shape.Oval(66, -50, 5, 6), SKColors.White.Fade(0.7f)).Solid(Shape.Oval(-142, -2, 11, 7), ink0, 3, 2)
                .Solid(Shape.Oval(146, 0, 8, 5), ink0, 3, 2);
        });
        Face(rig, Torso, 18, -58, 52, 1.1f, spec, (ink, _) => ink.Line(Shape.Curve("6 -24, 18 -30, 32 -24"), SKColors.White, 4.6f));
    }

    public static void Cloudlamb(Rig rig, FigureSpec spec)
    {
        Tone cloud = spec.Colors.Skin, face = spec.Colors.Cloth, drop = spec.Colors.Hair;
        rig.ShadowWidth = 72; rig.Put(Hip, Root, 0, -66); rig.Put(Joint.Head, Torso, 58, -44); rig.Put(Tail, Torso, -96, -34);
        // The legs end at -66 - 4 + 34 = -36, so the lamb floats above the ground. The arm joints
        // hang on Hip below the wool and carry the drops.
        rig.Put(FarLeg, Hip, 30, -4); rig.Put(NearLeg, Hip, -36, -4); rig.Put(FarArm, Hip, 8, 12); rig.Put(NearArm, Hip, -14, 14);
        // The joint is part of the name so that the two drops, and likewise the two legs, get
        // different part names.
        foreach (var j in (Joint[])[FarArm, NearArm]) rig.Add($"drop-{j}", j, ink => ink.Solid(Shape.Blob("0 4!, 9 24, 0 34, -9 24"), drop, 3, 2));
        foreach (var j in (Joint[])[FarLeg, NearLeg]) rig.Add($"leg-{j}", j, ink => ink.Solid(Shape.Limb(0, 0, 9, 0, 26, 8), face, 4, 2));
        rig.Add("body", Torso, ink =>
        {
            using var wool = Cloud(-8, -34, 66, 34, 32, 9);
            ink.Solid(wool, cloud, 15, 0).Line(Shape.Curve("-52 -34, -38 -50, -24 -36"), drop.Base, 5)
                .Line(Shape.Curve("-14 -10, 0 -24, 14 -12"), drop.Base, 5);
        });
        // The ear comes first and the tuft last, so the face covers the ear's root and the wool
        // lies over the brow.
        rig.Add("head", Joint.Head, ink => ink.Solid(Shape.Blob("-34 -14, -62 -20, -66 0, -34 6"), face, 5, 3)
            .Solid(Shape.Blob("-34 10, -36 -26, -6 -46, 30 -36, 40 -4, 30 28, 2 38, -24 30"), face, 9, 4).Solid(Cloud(-2, -42, 24, 10, 14, 6), cloud, 7, 0));
        // The eyes are set to Wide whatever the spec asks for. The with expression makes a copy,
        // so the caller's spec stays as it was.
        Face(rig, Joint.Head, 12, -6, 36, 0.9f, spec with { Eyes = Eyes.Wide, }, (ink, _) => ink.Line(Shape.Curve("6 18, 13 13, 20 18"), SKColors.White, 4));
    }

    public static void Mitten(Rig rig, FigureSpec spec)
    {
        Tone wool = spec.Colors.Skin, white = spec.Colors.Hair;
        rig.ShadowWidth = 58; rig.Put(Hip, Root, 0, -30); rig.Put(NearArm, Torso, -58, -74, 0); rig.Put(Tail, Torso, -30, -4);
        rig.Add("cord", Tail, ink => ink.Rope(Shape.Curve("6 0, -24 26, -62 10, -92 22"), white, 9).Solid(Shape.Star(-98, 24, 8, 17, 12), white, 4, 0));
        // Added before the palm, which covers the thumb's broad root.
        rig.Add("thumb", NearArm, ink => ink.Solid(Shape.Blob("24 -22, -10 -36, -38 -54, -62 -42, -56 -12, -26 12, 20 22"), wool, 10, 4));
        rig.Add("body", Torso, ink =>
        {
            using var palm = Shape.Blob("-62 -8, -68 -80, -58 -140, -14 -172, 40 -164, 72 -120, 70 -50, 60 -8, 0 0");
            // The knitted rows are held inside the palm by Within. The cuff comes after it has
            // ended, because it is wider than the palm and hangs down to y 26, and would otherwise
            // be cut off.
            ink.Solid(palm, wool, 14, 5).Within(palm, () =>
            {
                foreach (float y in (float[])[-142, -30])
                    for (int i = 0; i < 8; i++)
                        ink.Line(Shape.Curve($"{-74 + i * 20} {y + 7}!, {-64 + i * 20} {y - 6}!, {-54 + i * 20} {y + 7}!"), white.Base, 5);
            }).Solid(Shape.Blob("-72 -20, 0 -12, 74 -20, 78 16, 0 26, -76 16"), white, 9, 0);
            // The ribs spread slightly downwards, from x 60 to 63 at i = 3, and follow the cuff so
            // that they show on it.
            for (int i = -3; i < 4; i++) ink.Line(Shape.Curve($"{i * 20} -10, {i * 21} 18"), white.Shade, 4.5f);
        });
        Face(rig, Torso, 16, -84, 50, 1.05f, spec, (ink, _) => { ink.Line(Shape.Curve("4 -50, 16 -58, 30 -50"), Ink.Outline, 5); Cheeks(ink, 16, -60, 42); });
    }
}
