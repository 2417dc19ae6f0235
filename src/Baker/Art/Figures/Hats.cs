/*
 * Draws headwear in fixed coordinates around the skull's centre, in two passes that surround the
 * hair. Behind handles the few hats with parts that stick out at the back. Front picks the main
 * shape by spec.Hat, hands hats it has no case for to OddHats.Odd, and finally lets Finery add
 * small ornaments through Ink.Detail. Within each hat the shapes are painted from back to front,
 * so reordering a chain changes what covers what.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Figures.HatParts;

namespace Baker.Art.Figures;

/// <summary>What a head wears, around the skull's centre. Behind is drawn under the hair, Front over it.</summary>
public static class Hats
{
    public static void Front(Ink ink, FigureSpec spec)
    {
        // Tones come from the figure's palette, so one hat suits many figures; Gold, White and
        // Leaf are shared constants from HatParts.
        Tone cloth = spec.Colors.Cloth, trim = spec.Colors.Trim, metal = spec.Colors.Metal, hair = spec.Colors.Hair;
        switch (spec.Hat)
        {
            case Hat.Witch:
                // The brim is painted after cone and band to hide their lower edges, and the
                // buckle comes last. The buckle is a crescent because the oval taken away is
                // shifted up and right far enough to break through the rim of the first.
                ink.At(-2, -22, () => ink
                   .Solid(Shape.Blob("-78 -52, -72 -108, -54 -160, -16 -206, 40 -232, 104 -218!, 62 -202, 40 -172, 46 -132, 62 -92, 74 -52, 0 -38"), cloth, 14, 4)
                   .Line(Shape.Curve("-40 -120, -30 -160, 0 -196"), cloth.Light.Fade(0.5f), 6)
                   .Solid(Shape.Star(106, -206, 5, 19, 9), Gold, 4, 2)
                   .Solid(Shape.Blob("-74 -64, -70 -82, 0 -74, 64 -86, 74 -62, 0 -46"), trim, 5, 2)
                   .Solid(Shape.Blob("-134 -28, -96 -62, -64 -54, 0 -44, 62 -56, 100 -68, 136 -40, 110 -16, 56 -18, 0 -14, -70 -14, -114 -12"), cloth, 9, 4)
                   .Solid(Shape.Oval(4, -72, 19, 19).Less(Shape.Oval(13, -78, 14, 14)), "#E9E4FF", 4, 2));
                break;
            case Hat.Hood or Hat.BunnyHood or Hat.SharkHood: Hood(ink, spec, cloth, trim); break;
            case Hat.WingedHelm:
                // Helmet, crest, wing, then a gold boss over the wing's root. There is a wing on
                // the left side only.
                ink.Solid(Shape.Blob("-94 12!, -96 -30, -70 -82, -8 -108, 56 -92, 90 -42, 92 8!, 78 6!, 74 -22, 40 -34, 20 -14!, 2 -34, -36 -28, -60 -8, -66 36!, -84 34!"),
                    metal, 12, 5)
                   .Solid(Shape.Blob("-12 -112, 16 -116, 30 -38, 20 -18!, 6 -36"), Gold, 5, 2)
                   .Solid(Shape.Blob("-74 -34, -104 -58, -152 -104!, -140 -70, -164 -64!, -142 -40, -154 -26!, -122 -12, -84 -8"), White, 9, 3)
                   .Line(Shape.Curve("-92 -30, -116 -46, -138 -54"), White.Shade, 4)
                   .Solid(Shape.Oval(-76, -22, 15, 15), Gold, 5, 3);
                break;
            case Hat.Crown:
                // The crown is described upright around its own origin, then set down at (12, 6)
                // with a tilt of 13.
                ink.At(12, 6, () => ink
                   .Solid(Shape.Blob("-56 -76!, -70 -124!, -32 -102, 0 -140!, 32 -102, 70 -124!, 56 -76!, 0 -66"), Gold, 9, 4)
                   .Solid(Shape.Oval(0, -90, 10, 11), spec.Accent, 4, 3).Solid(Shape.Oval(0, -142, 8, 8), spec.Accent, 3, 2), 13);
                break;
            case Hat.Goggles:
                ink.Solid(Shape.Blob("-96 -24, -92 -48, 0 -66, 86 -54, 90 -32, 0 -44"), "#5A4A66", 4, 0);
                // The lenses cover the strap. Their centres are 60 apart and each frame is 28 wide
                // to a side, which leaves a gap of 4.
                foreach (float x in (float[])[-18, 42])
                    ink.Solid(Shape.Oval(x, -56, 28, 26), Gold, 7, 3).Solid(Shape.Oval(x, -56, 18, 17), "#58D5E8", 6, 0)
                       .Mark(Shape.Blob($"{x - 12} -60, {x - 2} -70, {x + 4} -68, {x - 10} -52"), SKColors.White.Fade(0.8f));
                break;
            case Hat.Chef:
                ink.Solid(Shape.Blob("-56 -70, -104 -112, -96 -176, -46 -196, 6 -226, 62 -202, 108 -180, 112 -116, 60 -70, 0 -60"), White, 15, 0)
                   .Line(Shape.Curve("-30 -92, -38 -132"), White.Shade, 6).Line(Shape.Curve("28 -94, 38 -136"), White.Shade, 6)
                   .Line(Shape.Curve("0 -94, 0 -118"), White.Shade, 6)
                   .Solid(Shape.Blob("-62 -56, -58 -88, 0 -80, 58 -90, 64 -58, 0 -46"), trim, 6, 3);
                break;
            case Hat.Horns:
                // s mirrors the horn, and the added 2 shifts the pair a little right: the tips are
                // at x -52 and 56.
                foreach (int s in (int[])[-1, 1])
                    ink.Solid(Shape.Blob($"{s * 40 + 2} -70, {s * 58 + 2} -104, {s * 54 + 2} -142!, {s * 92 + 2} -116, {s * 90 + 2} -72, {s * 66 + 2} -50"), trim, 9, 4)
                       .Line(Shape.Curve($"{s * 52 + 2} -92, {s * 80 + 2} -84"), Tone.Of(trim.Base).Shade, 4);
                break;
            case Hat.CatEars or Hat.FoxEars:
                foreach (int s in (int[])[-1, 1])
                {
                    // Fox ears are 8 taller than cat ears. The inner patch ends 28 below the tip
                    // in both, so it follows h. The ears take the hair's tone, not the cloth's.
                    float h = spec.Hat == Hat.FoxEars ? -156 : -148;
                    ink.Solid(Shape.Blob($"{s * 26} -84, {s * 64} {h}!, {s * 92} -48, {s * 56} -60"), hair, 9, 4)
                       .Mark(Shape.Blob($"{s * 44} -86, {s * 64} {h + 28}!, {s * 78} -66"), spec.Hat == Hat.FoxEars ? White.Base : Hex("#FF9DB0"));
                }
                break;
            case Hat.Halo:
                // The hole is 1 higher than the ring's centre, so the band is 10 thick at the
                // front and 8 at the back, like a ring seen from slightly above.
                using (var ring = Shape.Oval(0, -128, 54, 17).Less(Shape.Oval(0, -129, 38, 8))) ink.Solid(ring, "#FFE27A", 3, 3);
                break;
            case Hat.Sprout:
                ink.Rope(Shape.Curve("0 -92, 2 -112, 0 -122"), Leaf, 8)
                   .Solid(Shape.Blob("0 -118, -24 -150, -66 -144!, -48 -116, -20 -108"), Leaf, 8, 4)
                   .Solid(Shape.Blob("0 -118, 16 -152, 58 -158!, 50 -124, 22 -110"), Leaf, 8, 4);
                break;
            case Hat.Ribbon:
                // The knot comes last and covers the inner ends of both loops.
                ink.Solid(Shape.Blob("-6 -92, -60 -168, -128 -164, -134 -96, -92 -64, -40 -72"), trim, 12, 5)
                   .Solid(Shape.Blob("6 -92, 56 -172, 126 -172, 136 -104, 96 -70, 40 -74"), trim, 12, 5)
                   .Line(Shape.Curve("-26 -98, -64 -118, -96 -116"), trim.Shade, 5).Line(Shape.Curve("26 -98, 62 -122, 98 -120"), trim.Shade, 5)
                   .Solid(Shape.Oval(0, -94, 23, 21), trim, 7, 4);
                break;
            case Hat.Beret:
                ink.Solid(Shape.Blob("-92 -52, -100 -92, -44 -122, 30 -118, 84 -92, 78 -54, 0 -62"), cloth, 12, 4)
                   .Solid(Shape.Oval(-8, -122, 10, 8), cloth, 3, 2)
                   .Solid(Shape.Star(52, -76, 5, 17, 8), Gold, 3, 2);
                break;
            case Hat.Cap:
                // The peak is painted last, over the lower edge of the cap, and reaches right to x
                // 158.
                ink.Solid(Shape.Blob("-106 -14, -112 -76, -44 -128, 44 -122, 98 -72, 96 -26, 0 -34"), cloth, 14, 5)
                   .Solid(Shape.Oval(-8, -126, 12, 9), trim, 4, 2)
                   .Line(Shape.Curve("-60 -112, -70 -66, -66 -30"), cloth.Shade, 4).Line(Shape.Curve("34 -118, 48 -80, 48 -40"), cloth.Shade, 4)
                   .Solid(Shape.Blob("-8 -42, 48 -62, 120 -52, 158 -22, 108 -10, 26 -16"), trim, 9, 4);
                break;
            // Hat.None also arrives here, as do Bobble and LionMane, whose back parts are drawn by
            // Behind.
            default: OddHats.Odd(ink, spec, cloth, trim, metal, hair); break;
        }
        // This has to follow the switch, since the ornaments lie on the finished hat.
        ink.Detail(() => Finery(ink, spec, cloth, trim));
    }

    /// <summary>Stars on the witch's hat, rivets on the helmet, folds in the cap: only for the big picture.</summary>
    static void Finery(Ink ink, FigureSpec spec, Tone cloth, Tone trim)
    {
        switch (spec.Hat)
        {
            case Hat.Witch:
                // These stars use skull coordinates, not the (-2, -22) origin that Front gives the
                // witch's hat, so moving the hat means moving them too. The inner radius is 0.34
                // of the outer: 9 gives about 3.
                foreach (var (x, y, r) in ((float, float, float)[])[(-30, -140, 9), (14, -160, 6), (30, -120, 8), (-6, -206, 6), (-46, -104, 6),
                    (-84, -48, 6), (92, -62, 7)])
                    ink.Mark(Shape.Star(x, y, 4, r, r * 0.34f), cloth.Light);
                break;
            case Hat.WingedHelm:
                // Rivets further out sit lower, following the dome: y is -41 at x -30 and -38.4 at
                // x -56.
                foreach (float x in (float[])[-56, -30, 44, 68]) ink.Mark(Shape.Oval(x, -44 + MathF.Abs(x) * 0.1f, 3.4f, 3.4f), Ink.Outline.Fade(0.4f));
                break;
            case Hat.Crown:
                // The crown's tilt is not applied here either; the line below slopes down to the
                // right by its own numbers to match.
                foreach (float x in (float[])[-34, 44]) ink.Mark(Shape.Oval(x, -86, 5, 5), Hex("#5CC3F5"));
                ink.Line(Shape.Curve("-40 -76, 8 -66, 62 -62"), Gold.Shade, 3);
                break;
            case Hat.Cap or Hat.Chef: ink.Line(Shape.Curve("-40 -56, 0 -50, 44 -58"), trim.Light, 3); break;
            case Hat.BunnyHood or Hat.SharkHood:
                // Six short stitches down the left edge, from y -30 to 70, each 3 further right
                // than the one above.
                for (int i = 0; i < 6; i++) ink.Line(Shape.Curve($"{-88 + i * 3} {-30 + i * 20}, {-80 + i * 3} {-30 + i * 20}"), cloth.Shade, 2.6f);
                break;
            case Hat.Beehive:
                // The hive's body is not among Front's cases, so these marks must fit what
                // OddHats.Odd draws; the same goes for the kettle.
                foreach (var (x, y) in ((float, float)[])[(-60, -70), (-30, -104), (60, -70), (-20, -140), (40, -138), (0, -174)])
                    ink.Line(Shape.Curve($"{x - 8} {y + 4}, {x} {y - 3}, {x + 8} {y + 4}"), Hex("#C07F1E"), 3);
                break;
            case Hat.Kettle:
                ink.Line(Shape.Curve("-82 -84, 0 -70, 84 -84"), Hex("#A8452A"), 3.4f);
                foreach (float x in (float[])[-64, -22, 22, 64]) ink.Mark(Shape.Oval(x, -76 - MathF.Abs(x) * 0.04f, 3.4f, 3.4f), Hex("#FFD0A8"));
                break;
        }
    }

    /// <summary>
    /// Ears or fin go first so that the hood covers their roots. The hood is an outline with the
    /// face opening cut out, so the face painted before it stays visible.
    /// </summary>
    static void Hood(Ink ink, FigureSpec spec, Tone cloth, Tone trim)
    {
        if (spec.Hat == Hat.BunnyHood)
            foreach (int s in (int[])[-1, 1])
                ink.Solid(Shape.Blob($"{s * 20 - 6} -90, {s * 12 - 14} -180, {s * 30 - 22} -254, {s * 62 - 20} -238, {s * 66 - 8} -150, {s * 56} -74"), cloth, 10, 4)
                   .Mark(Shape.Blob($"{s * 34 - 8} -104, {s * 26 - 14} -180, {s * 38 - 20} -232, {s * 50 - 16} -186, {s * 48 - 6} -100"), Hex("#FFB3C4"));
        if (spec.Hat == Hat.SharkHood)
            ink.Solid(Shape.Blob("-50 -84, -70 -140, -104 -172!, -40 -166, 6 -128, 22 -88"), cloth, 10, 4);
        // The points equal HatParts.Hole, so a change to the face opening belongs in both places.
        // The path serves twice: to cut the hood and to draw its rim.
        using var hole = Shape.Blob("-58 8, -50 -34, -10 -54, 40 -52, 76 -28, 84 10, 70 54, 10 78, -40 58");
        using var hood = Shape.Blob("-104 10, -94 -58, -44 -104, 26 -108, 82 -76, 104 -14, 98 42, 66 82, 0 92, -66 82, -100 52").Less(hole);
        ink.Solid(hood, cloth, 11, 4);
        if (spec.Hat == Hat.SharkHood)
        {
            for (int i = 0; i < 6; i++)
            {
                // Teeth stand every 25 degrees from -158 to -33, along the top of an ellipse
                // around (13, 10). The first lands near (-52, -13); adding 180 to its angle gives
                // the direction back to the centre.
                float a = (-158 + i * 25) * MathF.PI / 180, x = 13 + MathF.Cos(a) * 70, y = 10 + MathF.Sin(a) * 62;
                ink.Mark(Shape.Star(x, y, 3, 15, 7, (-158 + i * 25) + 180), White.Base);
            }
            ink.Mark(Shape.Oval(-58, -56, 8, 10), Ink.Outline).Mark(Shape.Oval(-56, -59, 3, 3), SKColors.White).Mark(Shape.Oval(64, -66, 7, 9), Ink.Outline)
                .Mark(Shape.Oval(66, -69, 3, 3), SKColors.White);
        }
        else ink.Line(hole, trim.Line, 15).Line(hole, trim.Base, 9);
    }

    /// <summary>What sticks out behind the head.</summary>
    public static void Behind(Ink ink, FigureSpec spec)
    {
        // Each feeler is built upright and then leaned outwards by 48. Its stick runs on below the
        // pivot, to y 30, so that its lower end is hidden by the head.
        if (spec.Hat == Hat.Bobble)
            foreach (int s in (int[])[-1, 1])
                ink.At(s * 30, -40,
                    () => ink.Solid(Shape.Box(-5, -120, 10, 150, 5), "#D9A066", 3, 2)
                        .Solid(Shape.Oval(0, -124, 13, 13), s < 0 ? "#5CC3F5" : "#FFCB3D", 4, 3), s * 48);
        // Rounded adds a stroke 10 wide along the mane's edge, so the shape grows by 5 and its
        // notches soften before it is filled.
        if (spec.Hat == Hat.LionMane) ink.Solid(Rounded(Mane(150)), "#B8452A", 16, 5);
    }
}
