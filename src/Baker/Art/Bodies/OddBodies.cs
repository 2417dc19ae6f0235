/*
 * Draws four figures on a rig whose Torso already hangs on Hip, which Monsters.Build sees to
 * before it calls in. Each method takes its tones from the spec, sets the shadow width, puts the
 * joints it needs and then adds named drawings to those joints. A drawing uses the coordinates of
 * its own joint, with negative y upwards, so moving a joint carries the whole drawing along. The
 * methods keep no state and do not call each other; what they make is left in the rig. Inside a
 * drawing, later shapes cover earlier ones, so the order of the calls matters.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using SkiaSharp;
using static Baker.Art.Bodies.MonsterParts;
using static Baker.Art.Core.Colors;
using static Baker.Art.Figures.Joint;

namespace Baker.Art.Bodies;

/// <summary>A clerk, a chandelier, a cactus and a book that flies.</summary>
public static class OddBodies
{
    public static void Clerk(Rig rig, FigureSpec spec)
    {
        Tone coat = spec.Colors.Skin, paper = spec.Colors.Hair, dark = spec.Colors.Cloth, gold = spec.Colors.Trim;
        rig.ShadowWidth = 50;
        rig.Put(Hip, Root, 0, -22);
        rig.Put(Joint.Head, Torso, 6, -176);
        rig.Put(FarArm, Torso, 46, -140, -66);
        // The turn of 66 cancels the arm's -66, so at rest the scales hang level although the arm
        // reaches out sideways. Change both angles together. OffHand works alike: 26 and -30 leave
        // the quill leaning by only -4.
        rig.Put(Held, FarArm, 0, 62, 66);
        rig.Put(NearArm, Torso, -44, -138, 26);
        rig.Put(OffHand, NearArm, 0, 60, -30);
        // The 22 repeats the Hip lift of -22 above. Cactus pairs 10 with -10 in the same way, so a
        // new lift needs a new number here too.
        Feet(rig, dark, dark, 16, 22, 8);
        rig.Add("arm-far", FarArm, ink => ink.Solid(Shape.Limb(0, 0, 14, 0, 48, 15), coat.Shade, 6, 2).Solid(Shape.Oval(0, 60, 11, 11), "#FFFDF6", 4, 2));
        rig.Add("scales", Held, ink =>
        {
            ink.Line(Shape.Curve("0 0, 0 -26"), Ink.Outline, 6).Solid(Shape.Box(-40, -32, 80, 10, 5), gold, 4, 2);
            // The sign s mirrors one pan to both ends of the beam: with s = 1 the pan's rim runs
            // from x 14 to 58, with s = -1 from -58 to -14.
            foreach (int s in (int[])[-1, 1])
                ink.Line(Shape.Curve($"{s * 36} -26!, {s * 50} 18!"), Ink.Outline, 3.4f).Line(Shape.Curve($"{s * 36} -26!, {s * 22} 18!"), Ink.Outline, 3.4f)
                    .Solid(Shape.Blob($"{s * 36 - 22} 16!, {s * 36 + 22} 16!, {s * 36 + 12} 30, {s * 36 - 12} 30"), gold, 4, 2);
        });
        rig.Add("coat", Torso, ink => ink.Solid(Shape.Blob("-30 -164, 40 -164, 54 -100, 46 -40, 62 8!, 0 16, -58 8!, -40 -40, -46 -100"), coat, 15, 5)
            .Line(Shape.Curve("6 -150, 8 10"), coat.Line, 4).Solid(Shape.Blob("-26 -166!, 6 -120!, 38 -166!, 20 -176, -10 -176"), paper, 6, 0)
            .Solid(Shape.Blob("0 -150!, 12 -150!, 17 -96!, 6 -84!, -4 -96!"), dark, 3, 2)
            .Solid(Shape.Oval(12, -60, 6, 6), gold, 2, 1, 2.5f).Solid(Shape.Oval(13, -32, 6, 6), gold, 2, 1, 2.5f)
            .Solid(Shape.Box(-38, -62, 30, 24, 3), paper, 3, 0, 2.8f).Mark(Shape.Oval(-23, -50, 6, 6), Hex("#E8455F")));
        rig.Add("head", Joint.Head, ink => ink.Solid(Shape.Oval(2, -26, 44, 42), "#2A2140", 8, 4)
            .Solid(Shape.Blob("-46 -52, -42 -102, 0 -118, 48 -102, 52 -54, 0 -46"), dark, 9, 5)
            .Solid(Shape.Blob("-46 -68, 2 -62, 51 -70, 52 -54, 0 -46, -47 -52"), gold, 3, 2)
            .Solid(Shape.Blob("-76 -44, 0 -58, 82 -46, 70 -34, 0 -36, -64 -32"), dark, 5, 4));
        // The Clerk makes its own face for each mood instead of calling Face as the other bodies
        // here do, so a new Mood value gets a drawing without a change here. The invariant lower
        // case keeps part names such as face-hurt the same under any culture.
        foreach (var mood in Enum.GetValues<Mood>()) rig.Add($"face-{mood.ToString().ToLowerInvariant()}", Joint.Head, ink =>
        {
            // Only Open gives warm yellow lenses; every other mood gets the grey ones. The centres
            // -8 and 28 lie evenly about x 10, where the bridge between them peaks.
            foreach (float x in (float[])[-8, 28]) ink.Solid(Shape.Oval(x, -22, 15, 15), mood == Mood.Open ? "#FFE9A0" : "#C9CED9", 3, 0, 4.5f);
            ink.Line(Shape.Curve("6 -24, 10 -27, 14 -24"), gold.Base, 4);
            // The strokes come after the lenses so that they show on top; for the lens at 28 the
            // stroke runs from x 21 to 35.
            if (mood == Mood.Hurt) foreach (float x in (float[])[-8, 28]) ink.Line(Shape.Curve($"{x - 7} -28!, {x + 7} -16!"), Ink.Outline, 3.4f);
        }, mood);
        rig.Add("quill", OffHand, ink => ink.Solid(Shape.Blob("-4 16!, -14 -22, -22 -64, -2 -92!, 16 -62, 8 -18, 2 16!"), "#FFFDF6", 6, 0)
            .Line(Shape.Curve("-1 16, -4 -30, -2 -80"), coat.Line, 3));
        rig.Add("arm-near", NearArm, ink => ink.Solid(Shape.Limb(0, 0, 15, 0, 48, 16), coat, 7, 3).Solid(Shape.Oval(0, 60, 11.5f, 11.5f), "#FFFDF6", 4, 2));
    }

    /// <summary>Glint is a veil with a hoop of candles; the Count wears two hoops and a collar.</summary>
    public static void Chandelier(Rig rig, FigureSpec spec)
    {
        Tone veil = spec.Colors.Skin, brass = spec.Colors.Hair;
        // Only Variant 1 gives the Count; any other value draws the single hoop.
        bool count = spec.Variant == 1;
        rig.ShadowWidth = 60;
        rig.Put(Hip, Root, 0, -34);
        rig.Put(Joint.Head, Torso, 8, -132);
        rig.Put(FarArm, Torso, 58, -66, -58);
        rig.Put(NearArm, Torso, -54, -62, 40);
        rig.Add("arm-far", FarArm, ink => ink.Solid(Shape.Blob("-13 -10, 14 -10, 16 24, 2 42, -13 28"), veil, 6, 3));
        rig.Add("body", Torso, ink =>
        {
            ink.Solid(Shape.Blob("-60 -54, -58 -112, -16 -148, 32 -146, 70 -108, 74 -46, 70 12!, 48 -4, 30 24!, 6 0, -20 28!, -40 4, -66 26!"), veil, 14, 5)
                .Line(Shape.Curve("-40 -100, -48 -40, -42 -10"), veil.Shade, 5).Line(Shape.Curve("58 -92, 62 -40"), veil.Shade, 5);
            // What follows belongs to the Count alone. The candles come before the collar, so the
            // brass covers whatever part of them reaches into it.
            if (!count) return;
            foreach (float x in (float[])[-76, 86]) Candle(ink, x, -34, 0.8f, White);
            ink.Solid(Shape.Blob("-92 -36, -40 -24, 8 -18, 56 -24, 104 -38, 94 -12, 8 4, -82 -10"), brass, 7, 4);
            foreach (float x in (float[])[-62, -28, 8, 44, 78]) ink.Solid(Shape.Blob($"{x} -10!, {x + 8} 8, {x} 20, {x - 8} 8"), "#BFEFFF", 3, 2, 2.8f);
        });
        Face(rig, Torso, 20, -78, 48, 0.95f, spec, (ink, _) =>
        {
            if (count) Maw(ink, 20, -46, 17, 11, 3); else ink.Line(Shape.Curve("12 -50, 20 -46, 28 -50"), Ink.Outline, 4.4f);
            Cheeks(ink, 20, -56, 42);
        });
        rig.Add("hoop", Joint.Head, ink =>
        {
            ink.Line(Shape.Curve("0 -20, 0 -112"), Ink.Outline, 7);
            if (count)
            {
                // The upper hoop is painted here, ahead of the lower candles and ring, so those
                // stay in front where the two overlap.
                foreach (float x in (float[])[-48, 48]) Candle(ink, x, -66, 0.85f, White);
                ink.Solid(Shape.Oval(0, -64, 62, 13), brass, 5, 3);
                Crown(ink, 0, -92, 0.8f, spec.Accent);
            }
            // Candles further out sit a little higher: x 26 gives y -17.56 and x 74 gives -20.44.
            // They are painted before the ring, whose front then covers them.
            foreach (float x in (float[])[-74, -26, 26, 74]) Candle(ink, x, -16 + MathF.Abs(x) * -0.06f, 1, White);
            using var ring = Shape.Oval(0, -10, 92, 21); ink.Solid(ring, brass, 7, 5);
            foreach (float x in (float[])[-66, -34, 0, 34, 66]) ink.Solid(Shape.Blob($"{x} 4!, {x + 6} 18, {x} 28, {x - 6} 18"), "#BFEFFF", 3, 2, 2.6f);
            // The stem ends at y -112 and this knob caps it. The Count has a crown near that
            // height instead.
            if (!count) ink.Solid(Shape.Oval(0, -116, 10, 10), brass, 3, 2);
        });
        rig.Add("arm-near", NearArm, ink => ink.Solid(Shape.Blob("-13 -10, 13 -10, 15 22, 0 40, -15 28"), veil, 6, 3));
    }

    public static void Cactus(Rig rig, FigureSpec spec)
    {
        Tone green = spec.Colors.Skin, bloom = spec.Colors.Hair, pot = spec.Colors.Trim;
        rig.ShadowWidth = 62;
        rig.Put(Hip, Root, 0, -10);
        rig.Put(FarArm, Torso, 40, -100, 0);
        rig.Put(NearArm, Torso, -38, -92, 0);
        rig.Put(Joint.Head, Torso, 2, -190);
        Feet(rig, pot.Shade, pot.Shade, 24, 10, 8);
        // One outline serves both arms. It is drawn reaching right to x 74, and flip mirrors it:
        // the far arm ends near 40 + 74 = 114 on the Torso, the near one near -38 - 74 = -112. An
        // edit to the points changes both arms.
        void Arm(string n, Joint j, bool flip) => rig.Add(n, j,
            ink => ink.At(0, 0, () => ink.Solid(Shape.Blob("-8 -16, 34 -18, 40 -58, 56 -72, 74 -56, 72 -6, 52 18, -6 18"), green, 9, 4)
            .Line(Shape.Curve("56 -58, 56 -6, 40 2, 8 2"), green.Shade, 4), flip: flip));
        // Added before the body, so the trunk hides the root of this arm; the near arm is added
        // after it.
        Arm("arm-far", FarArm, false);
        // The green stops at y -56. The pot and its rim, which spans -74 to -48, are painted later
        // and hide that cut edge.
        rig.Add("body", Torso, ink => ink.Solid(Shape.Blob("-46 -56, -50 -130, -30 -182, 4 -196, 38 -182, 54 -130, 50 -56"), green, 13, 5)
            .Line(Shape.Curve("-28 -60, -30 -130, -16 -172"), green.Shade, 4).Line(Shape.Curve("38 -60, 40 -130, 28 -172"), green.Shade, 4)
            .Solid(Shape.Blob("-54 -64!, 58 -64!, 44 0!, -40 0!"), pot, 11, 4).Solid(Shape.Box(-66, -74, 136, 26, 8), pot, 7, 4));
        Face(rig, Torso, 14, -126, 44, 0.95f, spec, (ink, _) => { Maw(ink, 14, -98, 13, 12, 0); Cheeks(ink, 14, -106, 36); });
        Arm("arm-near", NearArm, true);
        rig.Add("flower", Joint.Head, ink =>
        {
            // Five petals times 72 degrees close the circle, so a different count needs a
            // different step. The yellow disc comes last to cover the petal roots.
            for (int i = 0; i < 5; i++) ink.Solid(Shape.Blob("-11 0, -15 -22, 0 -34, 15 -22, 11 0").Turned(i * 72), bloom, 5, 3, 3);
            ink.Solid(Shape.Oval(0, 0, 10, 10), "#FFD84F", 3, 2, 3);
        });
    }

    public static void Bookmoth(Rig rig, FigureSpec spec)
    {
        Tone page = spec.Colors.Skin, fur = spec.Colors.Hair, cover = spec.Colors.Trim;
        rig.ShadowWidth = 48;
        rig.Put(Hip, Root, 0, -62);
        rig.Put(FarArm, Torso, 18, -50, 0);
        rig.Put(NearArm, Torso, -18, -50, 0);
        rig.Put(Joint.Head, Torso, 4, -74);
        // Both wings share this drawing, which reaches right from the joint and is mirrored by
        // flip for the near side.
        void Wing(string n, Joint j, bool flip) => rig.Add(n, j, ink => ink.At(0, 0, () =>
        {
            // The page is a slightly smaller copy laid over the cover, 118 against 128 at the
            // outer edge, which leaves a rim of cover showing. Move the two outlines together.
            ink.Solid(Shape.Blob("-4 20!, -6 -40!, 44 -92, 122 -96!, 128 8!, 58 18"), cover, 5, 3)
                .Solid(Shape.Blob("-2 14!, -4 -38!, 44 -82, 114 -86!, 118 0!, 56 8"), page, 10, 0);
            foreach (float y in (float[])[-62, -44, -26, -8]) ink.Line(Shape.Curve($"34 {y}, 66 {y - 9}, 102 {y - 10}"), fur.Base.Fade(0.65f), 4);
            ink.Mark(Shape.Oval(70, -62, 0.1f, 0.1f), fur.Base);
        }, flip: flip));
        // Here even the near wing goes in before the body, unlike the near arms of the other
        // figures in this class, so the fur covers both wing roots.
        Wing("wing-far", FarArm, false); Wing("wing-near", NearArm, true);
        rig.Add("body", Torso, ink => ink.Solid(Shape.Blob("-28 -54, 34 -54, 32 -8, 18 26, 2 40!, -14 26, -26 -6"), fur, 9, 4)
            .Line(Shape.Curve("-24 -20, 2 -12, 30 -20"), fur.Light, 6).Line(Shape.Curve("-20 4, 2 12, 26 4"), fur.Light, 6));
        rig.Add("head", Joint.Head, ink =>
        {
            // These come before the head star, which hides their roots at y -36 to -34.
            foreach (int s in (int[])[-1, 1]) ink.Solid(Shape.Blob($"{s * 10} -36!, {s * 22} -74, {s * 58} -92!, {s * 52} -66, {s * 24} -34!"), fur, 5, 3);
            ink.Solid(Shape.Star(2, -8, 16, 52, 42), fur, 10, 4);
        });
        Face(rig, Joint.Head, 14, -12, 44, 1.05f, spec, (ink, _) => ink.Line(Shape.Curve("8 14, 14 18, 20 14"), SKColors.White, 4));
    }
}
