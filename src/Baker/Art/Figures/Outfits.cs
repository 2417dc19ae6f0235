/*
 * Draws the clothed body of a figure and what hangs on its back, one cut-out per method, into the
 * Ink that the caller passes in. The shapes are picked by spec.Outfit or spec.Back and the colors
 * come from spec.Colors. Nothing is kept between calls. Within a method later shapes lie over
 * earlier ones, so the order of the chained calls decides what shows. Sewing and ChinShadow go on
 * top of what Trunk drew and have to come after it. Sewing repeats positions from Trunk as plain
 * numbers, so a change to a hem or belt there needs a look here too.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;

namespace Baker.Art.Figures;

/// <summary>Trunk, sleeves, legs and what hangs on the back. Trunk: origin at the hip. Sleeves and legs: origin at their joint, hanging down.</summary>
public static class Outfits
{
    static readonly Tone Gold = "#FFC63F", White = "#FFF7EA";

    public static void Trunk(Ink ink, FigureSpec spec)
    {
        Tone cloth = spec.Colors.Cloth, trim = spec.Colors.Trim, metal = spec.Colors.Metal, skin = spec.Colors.Skin;
        // The neck comes before the switch so that every outfit covers its lower end. It runs from
        // y -74 to -54, while the garments begin at about -64, so some ten units stay hidden and
        // no gap opens at the collar.
        ink.Mark(Shape.Box(-10, -74, 24, 20, 8), skin.Shade);
        // An outfit without a case of its own, such as Tunic, gets the default look. A new Outfit
        // value would therefore be drawn as a tunic here until it has its own case, and the other
        // switches need the same check.
        switch (spec.Outfit)
        {
            case Outfit.Dress:
                // The trim hem is laid down first and reaches y 30. The cloth over it ends between
                // 10 and 18, so only the lower rim of the hem shows. The chest band spans about
                // -40 to -22, which is just the height of the emblem at -31 with radius 9.
                ink.Solid(Shape.Blob("-54 20!, -30 28, -8 24, 14 30, 36 25, 58 18!, 40 0, -38 0"), trim, 6, 0)
                   .Solid(Shape.Blob("-25 -64, 28 -64, 31 -36, 56 10!, 30 17, 2 14, -28 18, -54 12!, -30 -34"), cloth, 11, 4)
                   .Solid(Shape.Blob("-32 -40, 0 -34, 33 -40, 35 -27, 0 -22, -34 -27"), trim, 4, 2);
                Emblem(ink, spec, 4, -31, 9);
                break;
            case Outfit.Armor:
                // Skirt, breastplate, belt, in that order: the plate hides the top of the skirt,
                // and the belt then hides the seam where the plate ends.
                ink.Solid(Shape.Blob("-38 -20, 40 -20, 48 16!, 22 20, 14 8!, 2 22, -14 8!, -24 20, -46 16!"), cloth, 8, 3)
                   .Solid(Shape.Blob("-34 -64, 0 -70, 38 -64, 42 -36, 30 -12, 2 -4, -28 -12, -38 -36"), metal, 12, 5)
                   .Solid(Shape.Blob("-34 -18, 2 -10, 36 -18, 38 -4, 2 6, -36 -4"), trim, 4, 2);
                Emblem(ink, spec, 6, -40, 12);
                break;
            case Outfit.Robe:
                ink.Solid(Shape.Blob("-26 -64, 30 -64, 36 -24, 52 40!, 28 47, 0 44, -28 48, -50 40!, -36 -24"), cloth, 12, 4)
                   .Solid(Shape.Blob("-4 -64!, 16 -64!, 20 0, 24 45!, -4 45!, -2 0"), trim, 0, 0)
                   .Solid(Shape.Blob("-36 -22, 0 -16, 37 -22, 39 -9, 0 -3, -38 -9"), Gold, 4, 2);
                break;
            case Outfit.Coat:
                // The trim shape is a shirt that shows only between the two coat halves, whose
                // inner edges stay apart. The belt comes after both halves, so it bridges the
                // opening and laps over their edges.
                ink.Solid(Shape.Blob("-24 -64, 28 -64, 30 0, -26 0"), trim, 0, 0)
                   .Solid(Shape.Blob("-26 -66, -4 -62, -6 -20, -12 30!, -46 34!, -40 -10, -36 -40"), cloth, 10, 4)
                   .Solid(Shape.Blob("28 -66, 18 -60, 22 -20, 20 28!, 48 30!, 42 -10, 38 -44"), cloth, 8, 4)
                   .Solid(Shape.Blob("-6 -16, 22 -16, 22 -4, -8 -4"), "#6A4632", 2, 0).Solid(Shape.Box(2, -18, 14, 15, 3), Gold, 3, 2);
                break;
            case Outfit.Overalls:
                // Each strap is stroked twice on the same curve, 13 wide in the line color and
                // then 7 wide in the base color, which leaves a rim of 3 on either side. The
                // buttons come later because they cover the lower ends of the straps.
                ink.Solid(Shape.Blob("-30 -64, 32 -64, 38 -26, 32 -8, -30 -8, -36 -26"), trim, 9, 3)
                   .Solid(Shape.Blob("-18 -42!, 26 -42!, 30 -22, 42 -18, 44 12, 2 20, -42 12, -40 -18, -22 -22"), cloth, 11, 4)
                   .Line(Shape.Curve("-16 -40, -22 -62"), cloth.Line, 13).Line(Shape.Curve("24 -40, 28 -62"), cloth.Line, 13)
                   .Line(Shape.Curve("-16 -40, -22 -62"), cloth.Base, 7).Line(Shape.Curve("24 -40, 28 -62"), cloth.Base, 7)
                   .Solid(Shape.Oval(-15, -38, 6, 6), Gold, 2, 1, 2.5f).Solid(Shape.Oval(24, -38, 6, 6), Gold, 2, 1, 2.5f)
                   .Line(Shape.Curve("-8 -16, -6 -4, 14 -4, 16 -16"), cloth.Line, 3);
                break;
            case Outfit.Parka:
                ink.Solid(Shape.Blob("-34 -62, 36 -62, 48 -24, 46 10, 0 16, -46 10, -46 -24"), cloth, 13, 4)
                   .Line(Shape.Curve("6 -60, 8 8"), cloth.Line, 3).Solid(Shape.Oval(8, -38, 6, 7), trim, 2, 1, 2.5f)
                   .Solid(Shape.Oval(9, -18, 6, 7), trim, 2, 1, 2.5f)
                   .Solid(Shape.Blob("-48 4, -24 2, 0 8, 24 2, 48 4, 52 16, 26 24, 0 22, -26 25, -52 16"), White, 6, 0);
                break;
            default:
                // The collar is last so that it lies over the neckline. Belt and buckle sit at the
                // waist and must follow the cloth.
                ink.Solid(Shape.Blob("-30 -64, 32 -64, 36 -28, 46 14!, 18 21, -16 22, -44 14!, -34 -28"), cloth, 11, 4)
                   .Solid(Shape.Blob("-35 -22, 0 -16, 36 -22, 38 -8, 0 -2, -37 -8"), "#7A5138", 4, 2).Solid(Shape.Box(-4, -22, 19, 19, 5), Gold, 4, 2)
                   .Solid(Shape.Blob("-26 -66, 4 -46!, 32 -66, 34 -54, 5 -34!, -28 -54"), trim, 4, 0);
                break;
        }
    }

    /// <summary>Seams, stitches and folds for the big picture.</summary>
    public static void Sewing(Ink ink, FigureSpec spec) => ink.Detail(() =>
    {
        Tone cloth = spec.Colors.Cloth, trim = spec.Colors.Trim;
        // Draws a dashed seam from a to b. The dash count is the sum of the x and y distances, cut
        // to a whole number and divided by 8: -44 8 to 46 8 gives 90 / 8 = 11 dashes. Each fills
        // 0.55 of its step, so the seam ends in a gap just short of b. A distance under 8 gives n
        // = 0, and the loop that divides by n never runs.
        void Stitch(float ax, float ay, float bx, float by, SKColor c)
        {
            int n = (int)(MathF.Abs(bx - ax) + MathF.Abs(by - ay)) / 8;
            for (int i = 0; i < n; i++)
            {
                float k = i / (float)n, d = 0.55f / n;
                ink.Line(Shape.Curve($"{ax + (bx - ax) * k} {ay + (by - ay) * k}, {ax + (bx - ax) * (k + d)} {ay + (by - ay) * (k + d)}"), c, 2);
            }
        }
        // The element's sign is woven into the hem.
        foreach (float x in (float[])[-26, -9, 8, 25])
            ink.Mark(Shape.Star(x, spec.Outfit is Outfit.Dress or Outfit.Robe ? 3 : 4, 4, 4.6f, 2), trim.Light.Fade(0.85f));
        switch (spec.Outfit)
        {
            case Outfit.Armor:
                // Each rivet is a dark dot with a smaller white one on top, shifted up and to the
                // left as a glint. The points lie on the breastplate from Trunk and have to move
                // with it.
                foreach (var (x, y) in ((int, int)[])[(-26, -52), (30, -52), (-27, -22), (29, -22)])
                    ink.Mark(Shape.Oval(x, y, 3, 3), Ink.Outline.Fade(0.55f)).Mark(Shape.Oval(x - 0.8f, y - 1, 1.3f, 1.3f), SKColors.White);
                ink.Line(Shape.Curve("-20 -34, 6 -26, 32 -34"), Tone.Of(spec.Colors.Metal).Shade, 2.6f);
                break;
            case Outfit.Dress or Outfit.Robe:
                ink.Line(Shape.Curve("-14 -20, -22 8"), cloth.Shade, 3).Line(Shape.Curve("16 -20, 24 8"), cloth.Shade, 3);
                Stitch(-44, 8, 46, 8, trim.Light);
                break;
            case Outfit.Coat:
                // One seam for each half of the coat, a little above its lower edge, so the
                // opening in the middle stays free. They come out as 28 / 8 = 3 and 22 / 8 = 2
                // dashes.
                Stitch(-40, 24, -14, 22, cloth.Light);
                Stitch(24, 22, 44, 24, cloth.Light);
                ink.Line(Shape.Box(-38, -10, 16, 13, 3), cloth.Line, 2.4f);
                break;
            case Outfit.Overalls: Stitch(-14, -38, 22, -38, cloth.Light); Stitch(-38, 6, -6, 12, cloth.Light); Stitch(10, 12, 40, 6, cloth.Light); break;
            case Outfit.Parka: ink.Line(Shape.Box(-34, -18, 22, 17, 4), cloth.Line, 2.4f); Stitch(-34, -24, -12, -24, cloth.Light); break;
            default:
                Stitch(-36, 10, 40, 10, cloth.Light);
                ink.Line(Shape.Curve("-20 -4, -24 10"), cloth.Shade, 3).Line(Shape.Curve("24 -4, 28 10"), cloth.Shade, 3);
                break;
        }
    });

    /// <summary>The big head darkens the chest under it.</summary>
    public static void ChinShadow(Ink ink) => ink.Mark(Shape.Oval(2, -62, 29, 13), Ink.Outline.Fade(0.24f));

    /// <summary>
    /// Only Trunk calls this, for Dress and Armor. The third argument to Solid grows with the
    /// radius, 4.5 for 9 and 6 for 12, while the last two stay fixed.
    /// </summary>
    static void Emblem(Ink ink, FigureSpec spec, float x, float y, float r) => ink.Solid(Shape.Oval(x, y, r, r), spec.Accent, r * 0.5f, 2.5f, 3);

    /// <summary>
    /// The sleeve has to match what Trunk puts at the shoulder: with Overalls the shirt under the
    /// bib is trim, so the sleeve is trim as well. Coat and Tunic share the default sleeve.
    /// </summary>
    public static void UpperArm(Ink ink, FigureSpec spec)
    {
        Tone cloth = spec.Colors.Cloth, trim = spec.Colors.Trim, metal = spec.Colors.Metal;
        switch (spec.Outfit)
        {
            case Outfit.Armor:
                ink.Solid(Shape.Blob("-20 2, -16 -16, 2 -22, 20 -14, 23 4, 14 14, -12 14"), metal, 8, 4).Line(Shape.Curve("-15 5, 2 9, 18 5"), trim.Base, 4);
                break;
            case Outfit.Dress: ink.Solid(Shape.Blob("-15 -4, 0 -16, 16 -6, 18 8, 0 16, -17 8"), trim, 7, 3); break;
            case Outfit.Overalls: ink.Solid(Shape.Limb(0, -2, 14, 0, 12, 14), trim, 7, 3); break;
            case Outfit.Parka: ink.Solid(Shape.Limb(0, 0, 16, 0, 18, 17), cloth, 8, 4); break;
            case Outfit.Robe:
                ink.Solid(Shape.Blob("-13 -8, 2 -15, 15 -6, 24 26!, 0 32, -20 27!"), cloth, 8, 3).Line(Shape.Curve("-19 25, 0 30, 22 24"), trim.Base, 5);
                break;
            default: ink.Solid(Shape.Limb(0, -1, 14, 0, 14, 14.5f), cloth, 7, 3); break;
        }
    }

    public static void LowerArm(Ink ink, FigureSpec spec)
    {
        Tone skin = spec.Colors.Skin, cloth = spec.Colors.Cloth, trim = spec.Colors.Trim;
        // Only coat, parka and armor reach down to the wrist. For the others the forearm is bare
        // skin, and the same tone colors the cuff line below.
        Tone sleeve = spec.Outfit switch { Outfit.Coat or Outfit.Parka => cloth, Outfit.Armor => (Tone)spec.Colors.Metal, _ => skin };
        ink.Solid(Shape.Limb(0, 0, 11, 0, 16, 10.5f), sleeve, 5, 0);
        // Glove and bare hand share the center 0 21, so the hand stays in place whatever is worn.
        // The glove is only slightly larger, 14 by 13.5 against 12.5 by 12.
        if (spec.Outfit is Outfit.Tunic or Outfit.Overalls or Outfit.Armor or Outfit.Parka)
            ink.Solid(Shape.Oval(0, 21, 14, 13.5f), spec.Outfit == Outfit.Parka ? trim : "#8A5A3C", 6, 3);
        else ink.Solid(Shape.Oval(0, 21, 12.5f, 12), skin, 5, 0);
        ink.Detail(() => ink.Line(Shape.Curve("-3 27, -2 32"), Ink.Outline.Fade(0.45f), 2.2f).Line(Shape.Curve("4 27, 5 31"), Ink.Outline.Fade(0.45f), 2.2f)
            .Line(Shape.Curve("-10 9, 0 12, 10 9"), sleeve.Line.Fade(0.8f), 2.4f));
    }

    public static void Leg(Ink ink, FigureSpec spec)
    {
        // Only the thigh stretches with spec.Legs; the boot keeps its size and slides down with y.
        // For Legs = 0.62 the length is 37.2, the thigh ends at 17.2 and the boot runs from about
        // 10 to 40. Below 0.3 the lower end of the thigh would rise above its upper end at -2.
        float length = 60 * spec.Legs;
        Tone boot = spec.Outfit switch { Outfit.Armor => (Tone)spec.Colors.Metal, Outfit.Dress or Outfit.Robe => (Tone)spec.Colors.Trim, _ => "#7A4E3A" };
        Tone thigh = spec.Outfit switch
        {
            Outfit.Dress => (Tone)spec.Colors.Skin,
            Outfit.Overalls => spec.Colors.Cloth,
            Outfit.Parka => "#5B5F86",
            _ => (Tone)Tone.Of(spec.Colors.Cloth).Shade.Mix(Hex("#3A3050"), 0.5f),
        };
        ink.Solid(Shape.Limb(0, -2, 13.5f, 0, length - 20, 12), thigh, 5, 0);
        float y = length;
        // The boot starts 27 above y and the thigh ends 20 above it, so the boot must be drawn
        // second to cover the rounded end.
        ink.Solid(Shape.Blob($"-15 {y - 27}, 0 {y - 24}, 15 {y - 27}, 15 {y - 15}, 25 {y - 9}, 25 {y + 1}, 4 {y + 3}, -15 {y + 1}, -16 {y - 12}"), boot, 7, 3);
        ink.Detail(() =>
        {
            for (int i = 0; i < 3; i++) ink.Line(Shape.Curve($"2 {y - 21 + i * 5}, 11 {y - 20 + i * 5}"), boot.Light, 2.2f);
            ink.Line(Shape.Curve($"-15 {y - 3}, 6 {y - 1}, 24 {y - 3}"), boot.Line, 2.6f);
        });
    }

    /// <summary>
    /// There is no default case, so a Back value without a case draws nothing, and Rig.Add then
    /// leaves out the empty part. The pieces reach mostly toward negative x, away from the toes of
    /// the boots.
    /// </summary>
    public static void OnBack(Ink ink, FigureSpec spec)
    {
        Tone cloth = spec.Colors.Cloth, trim = spec.Colors.Trim, hair = spec.Colors.Hair;
        switch (spec.Back)
        {
            case Back.Cape:
                ink.Solid(Shape.Blob("-34 -8, 34 -8, 50 34, 58 78!, 34 84, 8 78, -18 92, -48 86, -88 98!, -80 50, -56 14"), spec.Accent, 14, 4)
                   .Line(Shape.Curve("-52 34, -62 80"), spec.Accent.Line, 3).Line(Shape.Curve("-36 50, -40 80"), spec.Accent.Line, 3);
                break;
            case Back.Scarf:
                ink.Solid(Shape.Blob("-10 -8, -52 -16, -96 2, -126 -8!, -116 22, -130 42!, -92 36, -50 16, -10 14"), spec.Accent, 9, 4);
                break;
            case Back.FoxTail:
                // The white tip repeats the tail's corner at -100 -46, so the two shapes have to
                // be moved together.
                ink.Solid(Shape.Blob("-10 60, -50 70, -92 50, -112 4, -100 -46!, -70 -18, -50 16, -14 34"), hair, 14, 4)
                   .Solid(Shape.Blob("-110 -4, -100 -46!, -76 -22, -84 -8!, -92 -12, -98 4!"), White, 5, 0, 0);
                break;
            case Back.Wings:
                ink.Solid(Shape.Blob("-10 0, -48 -40, -106 -50!, -100 -26, -120 -12!, -100 4, -112 22!, -80 28, -40 30"), White, 11, 3)
                   .Line(Shape.Curve("-44 -14, -84 -22"), White.Shade, 4).Line(Shape.Curve("-42 6, -82 6"), White.Shade, 4);
                break;
            case Back.Pack:
                ink.Solid(Shape.Box(-64, -10, 54, 66, 16), trim, 10, 4).Solid(Shape.Box(-74, 14, 30, 34, 10), trim, 7, 3)
                   .Solid(Shape.Box(-58, -30, 14, 24, 5), spec.Colors.Metal, 5, 3).Line(Shape.Curve("-60 10, -14 10"), trim.Line, 4);
                break;
            case Back.Parcels:
                // The boxes overlap a little so that no gap opens in the stack: the top one ends
                // at -138 over one starting at -140, that one ends at -78 over -84, and the next
                // at -32 over the pack at -36. Each ribbon follows its own box.
                ink.Solid(Shape.Box(-104, -140, 76, 62, 8), "#D9A066", 9, 3).Line(Shape.Curve("-66 -138!, -66 -80!"), Hex("#F26B5A"), 8)
                   .Solid(Shape.Box(-92, -84, 62, 52, 8), "#8FC9E8", 8, 3).Line(Shape.Curve("-92 -58!, -30 -58!"), SKColors.White, 7)
                   .Solid(Shape.Box(-88, -194, 54, 56, 8), "#F0C65C", 8, 3).Line(Shape.Curve("-62 -194!, -62 -140!"), trim.Base, 7)
                   .Solid(Shape.Box(-84, -36, 66, 86, 18), trim, 11, 4).Solid(Shape.Box(-96, 6, 36, 36, 10), trim, 7, 3);
                break;
            case Back.MothWings:
                // One wing outline serves both sides. The first pass draws it as written at x 10,
                // the second flipped at x -6, so a change to the shape alters both wings.
                foreach (int s in (int[])[1, -1])
                    ink.At(s < 0 ? -6 : 10, 0,
                        () => ink.Solid(Shape.Blob("-4 -10, -66 -84, -150 -96, -176 -44, -142 0!, -160 44, -126 88, -70 84, -18 40"), "#A895D0", 14, 4)
                        .Solid(Shape.Oval(-116, -40, 27, 26), trim, 6, 3).Mark(Shape.Oval(-116, -40, 12, 12), Ink.Outline)
                        .Solid(Shape.Blob("-112 30!, -78 26!, -74 58!, -108 62!"), "#E0A8C8", 4, 0, 3), flip: s < 0);
                break;
            case Back.SquirrelTail:
                // Made into a Tone of its own, so that the stripe can take the light shade of the
                // mixed fur and not that of the hair.
                Tone fur = hair.Base.Mix(Hex("#FFC98A"), 0.35f);
                ink.Solid(Shape.Blob("-8 52, -70 74, -138 48, -172 -24, -166 -110, -124 -172, -66 -176, -44 -136, -74 -108!, -92 -122, -104 -88, -84 -34, -40 4"),
                    fur, 18, 5)
                    .Line(Shape.Curve("-66 54, -122 20, -138 -50, -132 -116"), fur.Light, 11);
                break;
            case Back.LionTail:
                // The tuft comes after the rope and covers its free end at -100 -18. The rope
                // takes the skin color, so a copy of the spec with another skin gets a matching
                // tail.
                ink.Rope(Shape.Curve("-10 44, -62 58, -104 30, -100 -18"), spec.Colors.Skin, 15)
                    .Solid(Shape.Blob("-118 -8, -126 -40, -98 -74!, -82 -38, -84 -10"), hair, 7, 3);
                break;
            case Back.Bottles:
                ink.At(-44, 26, () => ink.Solid(Shape.Blob("-19 -34, -8 -48, -8 -74!, 8 -74!, 8 -48, 19 -34, 20 34, 0 40, -20 34"), "#7FD6B8", 7, 4)
                    .Solid(Shape.Box(-9, -86, 18, 17, 5), "#D9A066", 3, 2).Solid(Shape.Box(-12, -20, 24, 34, 3), White, 3, 0, 2.5f), -36);
                break;
            case Back.Fin:
                ink.Solid(Shape.Blob("-10 30, -46 44, -72 34, -104 4!, -98 44, -112 80!, -70 62, -30 62, -8 56"), cloth, 10, 4);
                break;
        }
    }
}
