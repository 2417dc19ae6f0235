/*
 * Draws a slime, a four-legged beast and a bird, each with looks chosen by spec.Variant, on a rig
 * that already has its Torso. Every method sets the shadow width, puts joints and then adds
 * drawings, from the parts behind the body to those in front. Arm and leg joints are reused for
 * paws, wings and feet, so motions written for those joints move them as well. A body outline that
 * is both filled and used to confine marks is held in a local, so that both steps share one shape.
 * Nothing is kept between calls.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using SkiaSharp;
using static Baker.Art.Bodies.MonsterParts;
using static Baker.Art.Core.Colors;
using static Baker.Art.Figures.Joint;

namespace Baker.Art.Bodies;

/// <summary>The small fry: a slime, a beast and a bird.</summary>
public static class SmallBodies
{
    public static void Slime(Rig rig, FigureSpec spec)
    {
        Tone skin = spec.Colors.Skin, second = spec.Colors.Hair;
        rig.ShadowWidth = 84;
        rig.Put(Joint.Head, Torso, 4, -126);
        rig.Add("body", Torso, ink =>
        {
            // The outline is used twice, for the fill and for Within, so it must live until both
            // are done; using then releases it when the drawing ends. Variant 1 has a flat top at
            // y -126, any other value a tip at about -150.
            using var body = Shape.Blob(spec.Variant == 1
                ? "-76 -4, -96 -26, -84 -76, -52 -112, 0 -126, 54 -112, 84 -76, 96 -28, 76 -4, 40 2, 0 -4, -40 2"
                : "-76 -4, -94 -28, -76 -80, -34 -112, -2 -150, 16 -148, 30 -116, 74 -78, 94 -28, 76 -4, 0 3");
            // Within keeps the glow and shines inside the outline. The large oval, for one,
            // reaches down to y 28, while the body ends near 3.
            ink.Solid(body, skin, 15, 5).Within(body, () => ink
                .Mark(Shape.Oval(6, 2, 66, 26), skin.Light.Fade(0.32f))
                .Mark(Shape.Oval(-52, -28, 8, 8), skin.Light.Fade(0.55f)).Mark(Shape.Oval(-66, -50, 5, 5), skin.Light.Fade(0.55f))
                .Mark(Shape.Oval(48, -88, 8, 16, -38), SKColors.White.Fade(0.85f)).Mark(Shape.Oval(63, -66, 5, 6), SKColors.White.Fade(0.85f))
                .Mark(Shape.Oval(-20, -32, 10, 6), Hex("#FF7A7A").Fade(0.35f)).Mark(Shape.Oval(62, -32, 9, 6), Hex("#FF7A7A").Fade(0.35f)));
        });
        Face(rig, Torso, 22, -54, 48, 1, spec,
            (ink, mood) => { if (spec.Boss) Maw(ink, 22, -22, 20, 12); else ink.Line(Shape.Curve("12 -30, 22 -24, 32 -31"), Ink.Outline, 4.5f); });
        rig.Add("topping", Joint.Head, ink =>
        {
            // Boss is tested before Variant, so a boss of variant 1 wears the crown in place of
            // its topping, yet keeps the flat body outline.
            if (spec.Boss) ink.At(-22, 16, () => Crown(ink, 0, 0, 0.72f, spec.Accent), -14);
            else if (spec.Variant == 1)
                ink.Solid(Shape.Blob("-34 8, -46 -14, -22 -36, 14 -40, 42 -18, 38 8, 0 14"), second, 8, 3).Solid(Shape.Oval(2, -44, 12, 12), Gum, 4, 3)
                    .Line(Shape.Curve("4 -54, 14 -70"), Ink.Outline, 5);
            else
                ink.Solid(Shape.Blob("-2 -12, -28 -44, -66 -40!, -50 -14, -20 -4"), second, 7, 4)
                    .Solid(Shape.Blob("2 -12, 14 -46, 52 -54!, 46 -22, 20 -6"), second, 7, 4);
        });
    }

    public static void Beast(Rig rig, FigureSpec spec)
    {
        Tone skin = spec.Colors.Skin, second = spec.Colors.Hair, dark = spec.Colors.Cloth;
        rig.ShadowWidth = 96;
        rig.Put(Hip, Root, 0, -44);
        rig.Put(Tail, Torso, -78, -34);
        rig.Put(Joint.Head, Torso, 42, -48);
        // The front paws sit on the arm joints and the back ones on the leg joints. A paw is 46
        // deep, so with Hip at -44 the far paws end at -44 - 2 + 46 = 0 and the near ones at 4,
        // slightly nearer the viewer. A new Hip height needs new offsets or longer paws.
        rig.Put(FarArm, Torso, 50, -2); rig.Put(FarLeg, Torso, -30, -2); rig.Put(NearArm, Torso, 26, 2); rig.Put(NearLeg, Torso, -56, 2);
        rig.Add("tail", Tail, ink =>
        {
            // Beast tests for variant 0, where Slime and Bird test for 1, so a value of 2 would
            // give the second look here but the first look there. The tail, back and head must
            // test alike, or the looks get mixed.
            if (spec.Variant == 0) ink.Solid(Shape.Blob("10 8, -20 4, -44 -20, -40 -48!, -62 -30, -58 10, -24 28, 8 24"), skin, 6, 3);
            else ink.Solid(Shape.Blob("16 -6, -20 -30, -64 -44, -96 -30!, -80 -14, -92 8!, -60 16, -20 26, 12 22"), second, 10, 4);
        });
        void Paw(string name, Joint j, Tone t) => rig.Add(name, j,
            ink => ink.Solid(Shape.Limb(0, -4, 17, 0, 26, 15), t, 6, 0).Solid(Shape.Blob("-16 24, 0 20, 17 24, 25 34, 22 45, 0 46, -17 44"), dark, 6, 2));
        // Three paws go in before the body, which covers their tops; only the near front paw is
        // added after it and lies over the flank.
        Paw("paw-far-front", FarArm, skin.Shade); Paw("paw-far-back", FarLeg, skin.Shade);
        Paw("paw-near-back", NearLeg, skin);
        rig.Add("body", Torso, ink =>
        {
            using var body = Shape.Blob("-92 -26, -82 -68, -30 -84, 34 -82, 70 -50, 62 -8, 10 12, -60 12");
            ink.Solid(body, skin, 15, 4);
            // The ridge rises to y -116, above the back at -84, so it is painted without Within.
            // The belly oval reaches down to 34 and does need it, as the body ends at 12.
            if (spec.Variant == 0)
                ink.Solid(Shape.Blob("-86 -56, -80 -92!, -58 -86, -46 -108!, -26 -94, -8 -116!, 8 -94, 30 -108!, 36 -76, -20 -66"), dark, 8, 3);
            else ink.Within(body, () => ink.Mark(Shape.Oval(-6, 14, 60, 20), White.Base));
        });
        Paw("paw-near-front", NearArm, skin);
        rig.Add("head", Joint.Head, ink =>
        {
            // In both looks the ears are painted before the skull, which hides their roots, and
            // the snout after it.
            if (spec.Variant == 0)
            {
                ink.Solid(Shape.Blob("-34 -62, -58 -92!, -18 -88, -4 -66"), skin, 6, 3).Solid(Shape.Blob("26 -66, 40 -98!, 58 -72, 54 -52"), skin, 6, 3)
                   .Solid(Shape.Blob("-52 -30, -40 -68, 8 -84, 56 -68, 74 -28, 64 16, 14 34, -36 18"), skin, 12, 4)
                   .Solid(Shape.Blob("20 -14, 50 -26, 84 -16, 90 8, 62 24, 28 18"), second, 8, 4).Mark(Shape.Oval(52, 0, 4.5f, 7), dark.Line)
                   .Mark(Shape.Oval(74, -2, 4, 6.5f), dark.Line)
                   .Solid(Shape.Blob("16 22, 8 2, 20 -18!, 30 2, 34 20"), White, 4, 2).Solid(Shape.Blob("74 22, 84 2, 100 -14!, 98 12, 86 26"), White, 4, 2);
            }
            else
            {
                ink.Solid(Shape.Blob("-48 -46, -56 -112!, -6 -76"), skin, 8, 4).Mark(Shape.Blob("-42 -62, -48 -92!, -22 -74"), second.Base)
                   .Solid(Shape.Blob("20 -76, 52 -116!, 62 -50"), skin, 8, 4).Mark(Shape.Blob("32 -76, 48 -96!, 52 -62"), second.Base)
                   .Solid(Shape.Blob("-48 -40, -14 -78, 40 -74, 68 -38, 66 -2, 34 28, -20 26, -74 30!, -54 6, -80 0!, -56 -16"), skin, 12, 4)
                   .Solid(Shape.Blob("14 -6, 46 -18, 84 -10, 86 10, 54 28, 20 22"), White, 7, 0).Solid(Shape.Oval(78, -10, 11, 8.5f), dark, 3, 2)
                   .Line(Shape.Curve("76 0, 66 12, 44 12"), Ink.Outline, 4).Mark(Shape.Blob("48 11!, 60 12!, 55 24!"), White.Base);
            }
            // The crown is added on top of either look; unlike the slime's, it replaces nothing.
            if (spec.Boss) Crown(ink, 8, -72, 0.9f, spec.Accent);
        });
        // No callback is passed: the snout is part of the head drawing and so stays the same in
        // each mood.
        Face(rig, Joint.Head, 20, -34, 50, 0.78f, spec);
    }

    public static void Bird(Rig rig, FigureSpec spec)
    {
        Tone skin = spec.Colors.Skin, second = spec.Colors.Hair, trim = spec.Colors.Trim;
        rig.ShadowWidth = 66;
        rig.Put(Hip, Root, 0, -26);
        rig.Put(Tail, Torso, -62, -34); rig.Put(FarArm, Torso, 62, -74, -26); rig.Put(NearArm, Torso, -52, -74, 26);
        // The legs hang on Hip, not Torso, so they stay put when only the Torso moves. A foot is
        // 30 deep, which with -26 and -4 brings its sole to 0.
        rig.Put(FarLeg, Hip, 24, -4); rig.Put(NearLeg, Hip, -16, -4);
        rig.Add("tail", Tail, ink => ink.Solid(Shape.Blob("12 -20, -36 -34, -62 -20!, -48 -8, -66 8!, -40 14, -44 32!, 14 22"), second, 8, 3));
        foreach (var (name, j) in ((string, Joint)[])[("foot-far", FarLeg), ("foot-near", NearLeg)])
            rig.Add(name, j, ink => ink.Solid(Shape.Limb(0, 0, 7, 0, 20, 7), trim, 3, 0)
                .Solid(Shape.Blob("-14 22, 0 16, 24 20, 28 28, 0 30, -15 29"), trim, 4, 2));
        rig.Add("wing-far", FarArm, ink => ink.Solid(Shape.Blob("-14 -10, 16 -8, 30 30, 22 66!, 8 52, -4 62!, -14 30"), second, 8, 3));
        rig.Add("body", Torso, ink =>
        {
            using var body = Shape.Blob("-76 -34, -80 -84, -52 -136, 4 -154, 60 -134, 84 -82, 78 -30, 40 2, 0 8, -44 0");
            // The white belly reaches y 28 and would spill below the body, which ends at 8,
            // without Within.
            ink.Solid(body, skin, 15, 4).Within(body, () =>
            {
                ink.Mark(Shape.Oval(20, -14, 56, 42), White.Base);
                // The discs at x -10 and 50 lie evenly about 20, the x given to Face, so they must
                // move with the face.
                if (spec.Variant == 1) ink.Mark(Shape.Oval(-10, -92, 38, 38), White.Base).Mark(Shape.Oval(50, -92, 34, 37), White.Base);
                // Each pair gives one small arc: (2, -22) runs from x -5 over 2 to 9 and dips to y
                // -16. They follow the white belly so that it does not cover them.
                foreach (var (x, y) in ((int, int)[])[(2, -22), (26, -24), (48, -20), (14, -8), (38, -6)])
                    ink.Line(Shape.Curve($"{x - 7} {y}, {x} {y + 6}, {x + 7} {y}"), White.Shade, 3.5f);
            });
            // These tufts stand above the outline, so they are painted after Within has ended.
            if (spec.Variant == 1)
                ink.Solid(Shape.Blob("-62 -118, -86 -176!, -40 -156, -8 -130!, -34 -122"), second, 8, 3)
                    .Solid(Shape.Blob("46 -130!, 64 -160, 104 -176!, 88 -116, 70 -118"), second, 8, 3);
            else ink.Solid(Shape.Blob("-18 -146, -34 -178, -18 -196!, -4 -174, 10 -204!, 18 -174, 42 -188!, 34 -156, 20 -144"), trim, 7, 3);
        });
        Face(rig, Torso, 20, -92, 60, spec.Variant == 1 ? 1.15f : 0.95f, spec, (ink, _) =>
            ink.Solid(Shape.Blob("2 -72, 22 -86, 48 -72, 42 -60, 26 -48!, 8 -60"), trim, 6, 3, outline: false)
                .Line(Shape.Curve("4 -68, 24 -64, 46 -69"), trim.Line, 3));
        rig.Add("wing-near", NearArm, ink => ink.Solid(Shape.Blob("-16 -12, 14 -14, 20 24, 10 52, -6 74!, -14 56, -30 62!, -32 40, -44 40!, -30 8"), second, 9, 4));
    }
}
