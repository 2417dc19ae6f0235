/*
 * Builds four large figures, one static method each, on a Rig that the caller hands in. A method
 * first places joints with Put, giving parent, offset and often a tilt, then registers named parts
 * with Add, whose callbacks draw in the coordinates of their joint. Far limbs go in before the
 * body and the near arm goes in last, so the order of the Add calls is the layering from back to
 * front. FigureSpec supplies colors, variant and boss flag. Root and Torso serve only as parents
 * here, so the methods count on the rig to know them.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using SkiaSharp;
using static Baker.Art.Bodies.MonsterParts;
using static Baker.Art.Core.Colors;
using static Baker.Art.Figures.Joint;

namespace Baker.Art.Bodies;

/// <summary>A golem, a ghost, a plant and a machine.</summary>
public static class LargeBodies
{
    public static void Golem(Rig rig, FigureSpec spec)
    {
        Tone skin = spec.Colors.Skin, second = spec.Colors.Hair, dark = spec.Colors.Cloth, glow = spec.Accent;
        rig.ShadowWidth = 96;
        // The leg joints end up at -46 - 4 = -50 and the leg shapes reach 50 below them, so the
        // soles land on y 0. Hip height and leg shape have to change together, or the figure
        // floats or sinks.
        rig.Put(Hip, Root, 0, -46);
        rig.Put(Joint.Head, Torso, 22, -112);
        rig.Put(FarArm, Torso, 82, -96, -14); rig.Put(FarHand, FarArm, 0, 44, 4);
        rig.Put(NearArm, Torso, -80, -96, 14); rig.Put(NearHand, NearArm, 0, 44, -8);
        rig.Put(FarLeg, Hip, 36, -4); rig.Put(NearLeg, Hip, -36, -4);
        // Splits an arm into two parts so that shoulder and hand can turn separately. The hand
        // joint lies 44 below the shoulder and its shape starts 14 higher, at about 30, so it
        // overlaps the upper limb, which runs to 34. Moving the joint much lower would open a gap
        // there.
        void Arm(string side, Joint upper, Joint lower)
        {
            rig.Add($"arm-{side}-upper", upper, ink => ink.Solid(Shape.Limb(0, 0, 22, 0, 34, 18), skin.Shade, 8, 3));
            rig.Add($"arm-{side}-lower", lower, ink => ink.Solid(Shape.Blob("-26 -6, 0 -14, 28 -4, 38 34, 30 66, 0 74, -30 66, -38 32"), skin, 13, 5)
                .Line(Shape.Curve("-10 72, -9 56"), skin.Line, 4).Line(Shape.Curve("12 72, 12 56"), skin.Line, 4)
                .Solid(Shape.Blob("-24 4!, -8 -2, 10 6!, 4 20, -14 22"), second, 4, 2));
        }
        Arm("far", FarArm, FarHand);
        foreach (var (name, j) in ((string, Joint)[])[("leg-far", FarLeg), ("leg-near", NearLeg)])
            rig.Add(name, j, ink => ink.Solid(Shape.Blob("-24 -8, 24 -8, 30 30, 36 46, 0 50, -34 47, -28 26"), skin, 9, 3));
        rig.Add("body", Torso, ink =>
        {
            ink.Solid(Shape.Blob("-56 8, -78 -30, -96 -88, -70 -130, -10 -146, 64 -134, 96 -92, 80 -30, 58 10, 0 18"), skin, 17, 5)
               .Line(Shape.Curve("-60 -40!, -42 -30, -46 -12!, -30 -2"), skin.Line, 4).Line(Shape.Curve("62 -52!, 50 -38, 60 -22"), skin.Line, 4);
            // Only variant 0 gets this cap in the second color; any other number gets the three
            // pointed shapes in the accent color.
            if (spec.Variant == 0)
                ink.Solid(Shape.Blob("-88 -104, -78 -140, -30 -156, 20 -150, 24 -132, 8 -126, 2 -108!, -14 -122, -34 -118, -44 -96!, -60 -112"), second, 8, 4);
            else
                ink.Solid(Shape.Blob("-78 -112!, -104 -158!, -78 -178!, -54 -130!"), glow, 10, 5)
                    .Solid(Shape.Blob("-52 -128!, -56 -188!, -34 -204!, -16 -136!"), glow, 10, 5)
                    .Solid(Shape.Blob("56 -126!, 72 -170!, 94 -160!, 86 -108!"), glow, 8, 4);
            ink.Solid(Shape.Blob("6 -36!, 24 -52!, 42 -36!, 24 -16!"), glow, 7, 4).Glow(24, -34, 44, glow.Light, 0.5f);
        });
        rig.Add("head", Joint.Head, ink =>
        {
            ink.Solid(Shape.Blob("-48 8, -54 -30, -34 -62, 14 -68, 50 -54, 58 -16, 46 16, 0 24"), skin, 11, 5)
                .Solid(Shape.Blob("-46 -22, -30 -44, 18 -46, 54 -36, 56 -16, 48 2, 0 4, -38 2"), dark, 0, 0);
            if (spec.Boss) Crown(ink, 2, -56, 0.85f, glow);
        });
        // Registers one part per Mood value, tagged with that mood. The eyes sit on the dark band
        // at x -12 and 32. In any mood but Open each becomes a stroke 18 wide, so the second runs
        // from 23 to 41.
        foreach (var mood in Enum.GetValues<Mood>())
            rig.Add($"face-{mood.ToString().ToLowerInvariant()}", Joint.Head, ink =>
            {
                foreach (float x in (float[])[-12, 32])
                    if (mood == Mood.Open) ink.Mark(Shape.Oval(x, -20, 10, 12), glow.Light).Glow(x, -20, 24, glow.Base, 0.6f);
                    else ink.Line(Shape.Curve($"{x - 9} -20, {x + 9} -20"), glow.Light, 5);
            }, mood);
        // Waits until body and head are in, so that this arm passes in front of them.
        Arm("near", NearArm, NearHand);
    }

    public static void Ghost(Rig rig, FigureSpec spec)
    {
        Tone skin = spec.Colors.Skin, second = spec.Colors.Hair;
        rig.ShadowWidth = 50;
        rig.Put(Hip, Root, 0, -34);
        // The tilt of 58 on Held cancels the -58 of its parent FarArm, so what hangs there stays
        // upright. Change both together.
        rig.Put(Joint.Head, Torso, 8, -140); rig.Put(FarArm, Torso, 64, -62, -58); rig.Put(NearArm, Torso, -58, -58, 42); rig.Put(Held, FarArm, 0, 34, 58);
        rig.Add("arm-far", FarArm, ink => ink.Solid(Shape.Blob("-14 -10, 14 -10, 17 24, 4 42, -14 30"), skin, 7, 3));
        rig.Add("body", Torso, ink =>
        {
            // Kept in a local because it is both the fill and the clip below; the using releases
            // it when the callback ends.
            using var body =
                Shape.Blob("-70 -50, -64 -112, -20 -148, 36 -146, 76 -106, 80 -46, 72 4, 46 -10!, 30 14, 6 -6!, -22 22, -42 2!, -72 34, -104 30!, -80 0");
            ink.Solid(body, skin, 15, 5);
            if (spec.Variant == 1)
                ink.Solid(Shape.Blob("-78 -28, -80 -110, -30 -168, -52 -196!, 16 -178, 70 -134, 92 -60, 84 -20, 66 -40, 60 -88, 20 -112, -24 -98, -42 -50, -54 -20"),
                    second, 12, 4);
            // Marked after the hood of variant 1, so the blush stays visible where the two meet,
            // and clipped so that it cannot leave the body.
            ink.Within(body, () => ink.Mark(Shape.Oval(-24, -48, 11, 7), Hex("#FF7AA8").Fade(0.4f))
                .Mark(Shape.Oval(62, -48, 9, 7), Hex("#FF7AA8").Fade(0.4f)));
        });
        // The eyes land at 20 - 25 = -5 and 20 + 25 = 45. The mouth ignores the mood, so it is the
        // same in every face part.
        Face(rig, Torso, 20, -70, 50, 1.05f, spec, (ink, _) => Maw(ink, 20, -32, 15, 13, spec.Variant == 1 ? 2 : 1));
        // Added for every variant because it also carries the crown. For a variant other than 0
        // that is no boss, the callback draws nothing.
        rig.Add("flame", Joint.Head, ink =>
        {
            if (spec.Variant == 0)
                ink.Solid(Shape.Blob("-18 8, -36 -20, -18 -48, -22 -74!, 4 -56, 18 -84!, 26 -48, 34 -20, 18 8"), spec.Accent, 0, 4)
                    .Mark(Shape.Blob("-8 6, -16 -14, 0 -40!, 14 -14, 8 6"), spec.Accent.Light);
            if (spec.Boss) Crown(ink, 10, -8, 0.9f, spec.Accent);
        });
        if (spec.Variant == 1)
            rig.Add("lantern", Held, ink => ink.Line(Shape.Curve("0 0, 0 16"), Ink.Outline, 6).Solid(Shape.Box(-20, 16, 40, 46, 10), Gold, 7, 3)
                .Solid(Shape.Box(-12, 24, 24, 30, 7), spec.Accent.Light, 0, 0).Glow(0, 38, 52, spec.Accent.Base, 0.7f));
        rig.Add("arm-near", NearArm, ink => ink.Solid(Shape.Blob("-14 -10, 14 -10, 16 22, 2 40, -16 28"), skin, 7, 3));
    }

    public static void Plant(Rig rig, FigureSpec spec)
    {
        Tone skin = spec.Colors.Skin, second = spec.Colors.Hair, leaf = spec.Colors.Trim;
        rig.ShadowWidth = 66;
        rig.Put(Hip, Root, 0, -26); rig.Put(Joint.Head, Torso, 6, -66);
        // Leaves are drawn hanging straight down from their joints; the tilts of -80 and 80 swing
        // them out to either side, almost level.
        rig.Put(FarArm, Torso, 30, -36, -80); rig.Put(NearArm, Torso, -28, -36, 80); rig.Put(FarLeg, Hip, 20, 0); rig.Put(NearLeg, Hip, -18, 0);
        foreach (var (name, j) in ((string, Joint)[])[("root-far", FarLeg), ("root-near", NearLeg)])
            rig.Add(name, j, ink => ink.Solid(Shape.Blob("-13 -6, 13 -6, 15 12, 26 20, 22 28, -16 28, -16 10"), spec.Variant == 1 ? White : leaf.Shade, 5, 2));
        void Leaf(string name, Joint j) => rig.Add(name, j,
            ink => ink.Solid(Shape.Blob("0 -8, 24 12, 26 46, 0 82!, -24 46, -20 10"), leaf, 8, 4).Line(Shape.Curve("0 6, 1 62"), leaf.Line, 3));
        Leaf("leaf-far", FarArm);
        rig.Add("stem", Torso, ink => ink.Solid(spec.Variant == 1
            ? Shape.Blob("-44 0, -40 -56, 0 -70, 46 -56, 50 0, 0 14")
            : Shape.Blob("-34 0, -26 -60, 4 -66, 34 -60, 40 0, 0 12"), spec.Variant == 1 ? White : leaf, 11, 4));
        rig.Add("head", Joint.Head, ink =>
        {
            if (spec.Variant == 1)
            {
                // The cap is shared as fill and clip. Spots may cross its edge: the one at x -92
                // with radius 12 reaches -104, past the rim at -100, and is cut there.
                using var cap = Shape.Blob("-100 2, -98 -48, -50 -100, 12 -112, 72 -94, 106 -42, 102 6, 60 18, 0 20, -60 16");
                ink.Solid(cap, skin, 15, 5)
                    .Within(cap, () =>
                    {
                        foreach (var (x, y, r) in ((int, int, int)[])[(-58, -38, 19), (2, -82, 21), (66, -58, 15), (92, -10, 13), (-92, 2, 12)])
                            ink.Mark(Shape.Oval(x, y, r, r * 0.9f), second.Base);
                    });
            }
            else
            {
                // Nine petals, 40 degrees apart, make the full circle. Each is turned around its
                // own origin first and moved to the flower's center afterwards; the other order
                // would swing it away. As nine is odd, petals 0 and 8 are neighbors with the same
                // plain tone.
                for (int i = 0; i < 9; i++)
                    ink.Solid(Shape.Blob("-16 -40, -26 -84, 0 -108, 26 -84, 16 -40").Turned(i * 40 + 12).Moved(8, -46), i % 2 == 0 ? skin : skin.Shade, 9, 4);
                // Hides the inner petal ends, which start 40 from the center, under a disc of 60
                // by 56.
                ink.Solid(Shape.Oval(10, -46, 60, 56), second, 13, 4);
            }
            // The y given to Crown is its base line: -104 sinks it 8 below the top of the cap at
            // -112, and -128 sets it among the petals, whose tips reach -154.
            if (spec.Boss) Crown(ink, 8, spec.Variant == 1 ? -104 : -128, 0.9f, spec.Accent);
        });
        // The face follows the variant: on the stem under the cap, so it moves with Torso, or on
        // the flower, so it moves with Head.
        if (spec.Variant == 1) Face(rig, Torso, 14, -17, 42, 0.85f, spec, (ink, _) => ink.Line(Shape.Curve("8 3, 14 7, 20 3"), Ink.Outline, 4));
        else Face(rig, Joint.Head, 22, -60, 46, 0.9f, spec, (ink, _) => Maw(ink, 20, -22, 28, 18, 4));
        Leaf("leaf-near", NearArm);
    }

    public static void Machine(Rig rig, FigureSpec spec)
    {
        Tone skin = spec.Colors.Skin, second = spec.Colors.Hair, dark = spec.Colors.Cloth, glow = spec.Accent;
        rig.ShadowWidth = 92;
        rig.Put(Hip, Root, 0, -48);
        rig.Put(FarArm, Torso, 70, -30, -46); rig.Put(NearArm, Torso, -64, -26, 36);
        rig.Put(FarLeg, Hip, 40, 0, -10); rig.Put(NearLeg, Hip, -34, 0, 10); rig.Put(Joint.Head, Torso, 0, -104);
        void Claw(string name, Joint j) => rig.Add(name, j, ink => ink.Solid(Shape.Limb(0, 0, 11, 0, 30, 10), dark, 5, 2)
            .Solid(Shape.Blob("-12 26, -36 44, -34 84, -10 100!, -16 70, 0 58, 16 70, 12 100!, 36 84, 36 44, 12 26"), second, 9, 4));
        Claw("claw-far", FarArm);
        foreach (var (name, j) in ((string, Joint)[])[("leg-far", FarLeg), ("leg-near", NearLeg)])
            rig.Add(name, j,
                ink => ink.Solid(Shape.Limb(0, 0, 11, 0, 30, 9), dark, 4, 2).Solid(Shape.Blob("-20 30, 0 24, 22 30, 27 46, 0 49, -25 46"), second, 6, 3));
        // Goes in before the body, which covers the lower ends. The pipes reach 20 below the joint
        // at -104, thus to -84, well inside a body whose top is near -110. The boss crown shares
        // this part and has its foot covered as well.
        rig.Add("antenna", Joint.Head, ink =>
        {
            if (spec.Variant == 0)
                ink.Silhouette(Shape.Box(-26, -42, 7, 50, 3)).Line(Shape.Curve("-22 4!, -22 -36!"), dark.Light, 5)
                    .Solid(Shape.Oval(-22, -46, 12, 12), glow, 5, 3).Solid(Shape.Cog(40, 2, 9, 34, 25), Gold, 7, 3);
            else
                foreach (float x in (float[])[-44, -6])
                    ink.Solid(Shape.Box(x - 14, -36, 28, 56, 7), dark, 7, 4).Solid(Shape.Box(x - 19, -42, 38, 16, 7), second, 5, 3);
            if (spec.Boss) Crown(ink, 20, 4, 0.9f, glow);
        });
        rig.Add("body", Torso, ink =>
        {
            using var body = Shape.Blob(spec.Variant == 0
                ? "-80 -10, -78 -70, -36 -110, 36 -112, 80 -72, 84 -10, 40 10, -40 10"
                : "-74 8, -82 -50, -74 -104, 0 -114, 76 -104, 86 -50, 76 8, 0 16");
            // The band spans -96 to 96, wider than either outline, and the clip trims it to fit.
            // That lets one shape serve both variants.
            ink.Solid(body, skin, 15, 5)
                .Within(body, () => ink.Mark(Shape.Blob("-96 -22!, 0 -12, 96 -22!, 96 24!, 0 30, -96 24!"), second.Base)
                    .Line(Shape.Curve("-96 -22!, 0 -12, 96 -22!"), skin.Line, 4));
            foreach (float x in (float[])[-58, -20, 22, 62]) ink.Mark(Shape.Oval(x, 0, 5, 5), second.Line);
            // The dark inner oval is the socket for the single eye. It spans x -5 to 55, and the
            // face parts below have to stay within it.
            ink.Solid(Shape.Oval(24, -58, 40, 38), second, 7, 4).Solid(Shape.Oval(25, -58, 30, 29), "#33294F", 0, 0);
        });
        foreach (var mood in Enum.GetValues<Mood>())
            rig.Add($"face-{mood.ToString().ToLowerInvariant()}", Torso, ink =>
            {
                // Layers build the open eye from the outside in, with the glow last; the other
                // moods share one curved stroke.
                if (mood == Mood.Open)
                    ink.Mark(Shape.Oval(30, -58, 16, 18), glow.Base).Mark(Shape.Oval(31, -58, 8, 10), glow.Light)
                        .Mark(Shape.Oval(38, -67, 5, 5), SKColors.White)
                        .Glow(30, -58, 44, glow.Base, 0.5f);
                else ink.Line(Shape.Curve("10 -58, 28 -52, 46 -58"), glow.Base, 6);
            }, mood);
        Claw("claw-near", NearArm);
    }
}
