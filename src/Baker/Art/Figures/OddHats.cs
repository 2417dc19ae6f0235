/*
 * Paints one unusual hat onto the Ink, chosen by spec.Hat in a single switch; the widest ones are
 * handed on to LargeHats. Coordinates are those of the head, with negative y upwards, and most
 * cases put the parts nearest the viewer last. The order of calls inside a case therefore matters:
 * later shapes cover the roots and seams of earlier ones. Hoods and manes subtract the shared Hole
 * outline to leave the face free. No state is carried from one call to the next.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Figures.HatParts;

namespace Baker.Art.Figures;

/// <summary>The hats that are a hero's whole idea: a candle, a kettle, a beehive, a lighthouse.</summary>
public static class OddHats
{
    /// <summary>
    /// The caller chooses the tones, and they do not map neatly to materials: the match head,
    /// kettle, frog hood and rocket tubes all take the hair tone, so a change of hair colour
    /// recolours them too. Apart from Hat, the spec is read only for the skin tone of the lion's
    /// ears.
    /// </summary>
    public static void Odd(Ink ink, FigureSpec spec, Tone cloth, Tone trim, Tone metal, Tone hair)
    {
        // There is no default case: a hat without an entry here paints nothing and raises no
        // error.
        switch (spec.Hat)
        {
            case Hat.MinerLamp:
                // Strap, housing, lens and glow are stacked in that order, so the light spreads
                // over the finished lamp instead of being covered by it.
                ink.Solid(Shape.Blob("-94 -30, -92 -52, 0 -72, 88 -58, 92 -36, 0 -48"), "#5A4A66", 4, 0).Solid(Shape.Oval(20, -66, 25, 24), metal, 7, 4)
                    .Solid(Shape.Oval(22, -66, 15, 15), "#FFE98F", 4, 0).Glow(22, -66, 70, Hex("#FFE98F"), 0.6f);
                break;
            case Hat.Wool: LargeHats.Wool(ink, trim); break;
            case Hat.Cork:
                // The cork is drawn upright and tilted as a whole by the -9 given to At, so its
                // top and pores keep their places on it.
                ink.At(-4, -6, () => ink.Solid(Shape.Blob("-42 -70, -54 -156, 0 -166, 54 -156, 42 -70, 0 -60"), "#D9A066", 13, 0)
                    .Solid(Shape.Oval(0, -157, 54, 16), "#EDBE86", 3, 3)
                    .Mark(Shape.Oval(-20, -124, 6, 4), Hex("#A8713F")).Mark(Shape.Oval(14, -104, 7, 4), Hex("#A8713F"))
                    .Mark(Shape.Oval(28, -134, 5, 4), Hex("#A8713F")).Mark(Shape.Oval(-26, -92, 5, 3), Hex("#A8713F")), -9);
                break;
            case Hat.Sunflower:
                // Fifteen petals at 24 degrees close the circle; petal 1 stands at 30 degrees in
                // the shaded tone. Turning comes before moving, so all petals swing about one
                // centre, which then shifts to (6, 2). The other order would swing the shift as
                // well.
                for (int i = 0; i < 15; i++)
                    ink.Solid(Shape.Blob("-20 -76, -27 -116, 0 -152!, 27 -116, 20 -76").Turned(i * 24 + 6).Moved(6, 2), i % 2 == 0 ? cloth : cloth.Shade, 9, 4);
                // The disc covers the inner ends of the petals, so it has to follow them.
                ink.Solid(Shape.Oval(6, 0, 100, 95).Less(Shape.Blob(Hole)), hair, 8, 3);
                // 22 steps of 0.2856 radians make one full turn, with the seeds 10 units inside
                // the disc's edge.
                for (int i = 0; i < 22; i++) ink.Mark(Shape.Oval(6 + MathF.Cos(i * 0.2856f) * 90, MathF.Sin(i * 0.2856f) * 85, 4.5f, 4.5f), hair.Shade);
                break;
            case Hat.Feelers:
                // Multiplying each x by s mirrors the feeler without a flip: 16 becomes -16 on the
                // left.
                foreach (int s in (int[])[-1, 1])
                    ink.Solid(Shape.Blob($"{s * 16} -88!, {s * 26} -140, {s * 70} -186, {s * 122} -182!, {s * 112} -160, {s * 118} -140!, {s * 88} -132, {s * 84} -110!, {s * 58} -112, {s * 34} -84!"),
                        trim, 9, 4)
                       .Line(Shape.Curve($"{s * 24} -88, {s * 46} -136, {s * 104} -172"), trim.Line, 5);
                break;
            case Hat.MatchHead:
                // The flame and its glow come before the match head, which overlaps the flame's
                // lower edge and stays clear of the glow.
                ink.Solid(Shape.Blob("-40 -112, -30 -150, -6 -168, -10 -204!, 22 -176, 40 -140, 30 -106"), "#FFB23E", 0, 4)
                   .Mark(Shape.Blob("-12 -112, -10 -140, 8 -162!, 20 -134, 14 -110"), Hex("#FFF0A8"))
                   .Glow(4, -142, 86, Hex("#FFB23E"), 0.6f)
                   .Solid(Shape.Blob("-100 8, -108 -44, -74 -104, 2 -126, 78 -104, 108 -44, 102 6!, 78 -16, 46 -28, 4 -18, -30 -28, -62 -14, -82 14!"), hair, 17, 0)
                   .Mark(Shape.Oval(44, -82, 13, 22, -42), SKColors.White.Fade(0.75f)).Mark(Shape.Oval(70, -54, 6, 9, -30), SKColors.White.Fade(0.6f));
                foreach (var (x, y) in ((int, int)[])[(-60, -50), (-30, -82), (-72, -20), (-10, -54), (24, -96)]) ink.Mark(Shape.Oval(x, y, 5, 4), hair.Shade);
                break;
            case Hat.Bobble:
                ink.Solid(Shape.Blob("-92 -4, -98 -66, -46 -122, 34 -124, 88 -74, 92 -8, 0 -20"), cloth, 14, 4);
                foreach (float y in (float[])[-86, -58])
                    ink.Line(Shape.Curve($"-84 {y + 16}!, -62 {y}!, -40 {y + 14}!, -18 {y - 2}!, 4 {y + 12}!, 26 {y - 2}!, 48 {y + 14}!, 68 {y}!, 86 {y + 16}!"),
                        White.Base, 7);
                ink.Solid(Shape.Blob("-104 22, -102 -18, 0 -34, 102 -20, 104 20, 60 32, 0 36, -60 32"), trim, 9, 4);
                // The ribs shorten towards the sides to follow the rounded brim: the middle one
                // runs from -24 to 30, the outermost, at i = 4, from -17.6 to 23.6.
                for (int i = -4; i < 5; i++) ink.Line(Shape.Curve($"{i * 22} {-24 + i * i * 0.4f}, {i * 22.6f} {30 - i * i * 0.4f}"), trim.Shade, 4.5f);
                ink.Solid(Shape.Star(-4, -142, 14, 44, 36), White, 11, 0);
                break;
            case Hat.EmptyHood:
                // The using has no braces, so the hood is released right after the one Solid call;
                // the lines below build the opening anew.
                using (var hood = Shape.Blob("-104 10, -98 -60, -60 -118, -76 -160, -120 -176!, -60 -196, 6 -164, 64 -110, 102 -36, 100 40, 66 84, 0 94, -66 84, -100 52")
                    .Less(Shape.Blob(Hole)))
                    ink.Solid(hood, cloth, 14, 5);
                // Two strokes on one path make a bordered trim: 8 wide over 15 leaves 3.5 of the
                // dark line showing on each side.
                ink.Line(Shape.Blob(Hole), trim.Line, 15).Line(Shape.Blob(Hole), trim.Base, 8);
                break;
            case Hat.Candle:
                // The wax goes over the foot of the flame, and the wick is drawn last so that it
                // shows in front of both.
                ink.Solid(Shape.Blob("-12 -236, -26 -262, -6 -292, -4 -318!, 22 -286, 24 -256, 10 -236"), Flame, 0, 4)
                   .Mark(Shape.Blob("-6 -240, -8 -260, 2 -284!, 12 -260, 6 -240"), Hex("#FFF0A8")).Glow(0, -272, 110, Hex("#FFC86B"), 0.65f)
                   .Solid(Shape.Blob("-88 -56, -78 -80, -46 -84, -44 -226!, -20 -238, 20 -238, 44 -224!, 46 -86, 82 -80, 90 -56, 62 -42, 40 -58, 16 -40, -8 -56, -34 -38, -58 -52"),
                       Wax, 14, 0)
                   .Line(Shape.Curve("-44 -224, -22 -214, -20 -172!, -14 -174, -12 -212, 8 -212, 10 -190!, 16 -190, 18 -214, 44 -222"), Wax.Line, 3.4f)
                   .Line(Shape.Curve("0 -236, 0 -246"), Ink.Outline, 6);
                break;
            case Hat.Rockets:
                // The middle rocket is last in the list so that it stands in front of the two
                // outer ones, which lean away by 26 degrees. Each is drawn upright around its own
                // foot and turned by At.
                foreach (var (x, turn, c) in ((float, float, Tone)[])[(-52, -26, trim), (56, 26, trim), (0, 0, cloth)])
                    ink.At(x, -66, () => ink.Solid(Shape.Blob("-30 10, -28 -84!, 28 -84!, 30 10"), hair, 10, 4)
                        .Mark(Shape.Blob("-28 -30!, 28 -46!, 28 -28!, -28 -12!"), hair.Light)
                        .Mark(Shape.Blob("-28 -62!, 28 -78!, 28 -60!, -28 -44!"), hair.Light)
                        .Solid(Shape.Blob("-36 -80!, 0 -136!, 36 -80!"), c, 8, 4).Line(Shape.Curve("0 -134, 6 -150, -2 -160"), Ink.Outline, 4)
                        .Solid(Shape.Star(-2, -164, 4, 14, 5), "#FFE66B", 0, 0, 2.5f), turn);
                break;
            case Hat.Acorn:
                ink.Rope(Shape.Curve("4 -122, 8 -146, 26 -160"), hair.Shade, 15)
                    .Solid(Shape.Blob("-112 -20, -108 -70, -50 -122, 30 -126, 96 -84, 112 -24, 60 -18, 0 -26, -60 -14"), "#9C6A3A", 15, 4);
                // This outline lies slightly inside the cap painted above, so the hatching stops
                // short of the cap's edge.
                using (var cap = Shape.Blob("-108 -24, -104 -70, -50 -118, 30 -122, 92 -82, 108 -28, 60 -22, 0 -30, -60 -18"))
                    ink.Within(cap, () =>
                    {
                        // Each i adds two crossing diagonals, 30 units further along: for 0 they
                        // run from (-60, -10) to (40, -130) and from (60, -10) to (-40, -130).
                        // Many overshoot the cap and are trimmed by Within.
                        for (int i = -5; i < 6; i++)
                            ink.Line(Shape.Curve($"{i * 30 - 60} -10, {i * 30 + 40} -130"), Hex("#7A4E2A"), 4)
                                .Line(Shape.Curve($"{i * 30 + 60} -10, {i * 30 - 40} -130"), Hex("#7A4E2A"), 4);
                    });
                break;
            case Hat.Dandelion: LargeHats.Dandelion(ink, trim); break;
            case Hat.Shell:
                // The whorls go from the tip to the base, so each larger one overlaps the one
                // before. Shading and stripe follow the height: ry = 50 gives 15 and 12.
                foreach (var (x, y, rx, ry) in ((float, float, float, float)[])[(-76, -206, 18, 17), (-58, -176, 33, 29), (-32, -138, 53, 42), (0, -92, 82, 50)])
                    ink.At(x, y, () => ink.Solid(Shape.Oval(0, 0, rx, ry), trim, ry * 0.3f, 4)
                        .Line(Shape.Curve($"{-rx * 0.8f} {ry * 0.2f}, 0 {ry * 0.62f}, {rx * 0.84f} {ry * 0.1f}"), Tone.Of("#FF9C8A").Base, ry * 0.24f), -22);
                ink.Mark(Shape.Oval(34, -112, 8, 15, -50), SKColors.White.Fade(0.85f));
                break;
            case Hat.PaperBoat:
                // The peak comes first because the hull has to cover its lower edge.
                ink.At(2, 0, () => ink.Solid(Shape.Blob("-52 -92!, 6 -190!, 62 -92!"), White.Shade, 9, 0)
                    .Solid(Shape.Blob("-136 -126!, -84 -106!, 0 -84!, 84 -106!, 138 -128!, 82 -48!, 0 -40!, -80 -48!"), "#FFFDF6", 14, 0)
                    .Line(Shape.Curve("0 -84!, 0 -42!"), White.Line, 3).Line(Shape.Curve("-86 -86, -40 -74"), White.Shade, 4)
                    .Line(Shape.Curve("-74 -70, -34 -60"), White.Shade, 4).Line(Shape.Curve("28 -76, 80 -88"), White.Shade, 4), -5);
                break;
            case Hat.OwlHood: LargeHats.OwlHood(ink, cloth, trim); break;
            case Hat.Kettle:
                // Handle and spout are painted before the body, which hides where they join it.
                ink.Rope(Shape.Curve("-58 -150, -52 -206, 0 -224, 54 -206, 60 -150"), "#4B3D55", 13)
                   .Solid(Shape.Blob("70 -98, 104 -112, 122 -158, 150 -154, 136 -96, 90 -66"), hair, 8, 4)
                   .Solid(Shape.Blob("-84 -56, -98 -104, -66 -156, 0 -170, 68 -156, 100 -104, 86 -56, 0 -42"), hair, 17, 6)
                   .Solid(Shape.Blob("-44 -158, 0 -176, 46 -158, 40 -148, 0 -154, -40 -148"), trim, 4, 3).Solid(Shape.Oval(0, -182, 11, 10), "#4B3D55", 3, 2)
                   .Mark(Shape.Oval(52, -128, 9, 17, -36), SKColors.White.Fade(0.75f));
                foreach (var (x, y, r) in ((int, int, int)[])[(152, -194, 15), (168, -222, 20), (152, -254, 15)])
                    ink.Solid(Shape.Oval(x, y, r, r * 0.9f), "#F6FAFF", 5, 0);
                break;
            case Hat.Beehive:
                // Rows go from top to bottom, each over the lower edge of the last: the first
                // spans -220 to -178 and the second starts at -192. A corner radius of 21, half
                // the height of 42, makes the ends fully round.
                foreach (var (y, w) in ((float, float)[])[(-200, 30), (-172, 56), (-138, 78), (-102, 94), (-66, 98)])
                    ink.Solid(Shape.Box(-w, y - 20, w * 2, 42, 21), "#F7B93E", 10, 4);
                ink.Solid(Shape.Oval(22, -104, 20, 19), "#5A3A2E", 0, 0);
                // The bee is drawn facing right, so the flipped one on the left faces away from
                // the hive.
                foreach (var (x, y, f) in ((float, float, bool)[])[(130, -166, false), (-132, -128, true), (92, -232, false)])
                    ink.At(x, y, () => LargeHats.Bee(ink), flip: f);
                break;
            case Hat.FrogHood:
                // The eyes come before the hood, which covers their lower parts. The pupil offset
                // of + 10 is not multiplied by s, so both eyes look the same way instead of
                // mirroring each other.
                foreach (int s in (int[])[-1, 1])
                    ink.Solid(Shape.Oval(s * 62, -98, 38, 38), hair, 10, 4).Solid(Shape.Oval(s * 62 + 4, -100, 26, 27), White, 4, 0)
                        .Mark(Shape.Oval(s * 62 + 10, -98, 12, 15), Ink.Outline).Mark(Shape.Oval(s * 62 + 14, -104, 4, 5), SKColors.White);
                using (var hood = Shape.Blob("-110 16, -98 -58, -44 -100, 26 -102, 84 -76, 108 -10, 100 46, 66 84, 0 92, -66 84, -104 56")
                    .Less(Shape.Blob(Hole))) ink.Solid(hood, hair, 12, 4);
                ink.Line(Shape.Blob(Hole), hair.Line, 13).Line(Shape.Blob(Hole), hair.Light, 7);
                ink.At(2, -92, () => ink.Solid(Shape.Blob("-26 0!, -34 -32!, -14 -20, 0 -42!, 14 -20, 34 -32!, 26 0!"), Gold, 6, 3)
                    .Solid(Shape.Oval(0, -10, 6, 6), "#E8455F", 2, 2, 2.5f));
                break;
            case Hat.DivingBell: LargeHats.DivingBell(ink, metal); break;
            case Hat.Lighthouse: LargeHats.Lighthouse(ink, cloth); break;
            case Hat.Jester:
                // The three points come first, and the jagged brim then covers their roots; the
                // bells follow last, at the tips.
                ink.Solid(Shape.Blob("-30 -80, -46 -140, -104 -168, -152 -130, -158 -78!, -128 -98, -92 -96, -84 -46"), cloth, 12, 4)
                   .Solid(Shape.Blob("30 -80, 54 -140, 108 -158, 150 -118, 152 -64!, 126 -88, 96 -86, 86 -46"), trim, 12, 4)
                   .Solid(Shape.Blob("-46 -62, -30 -130, -20 -176, 22 -208!, 34 -150, 48 -62, 0 -52"), "#4B3A7A", 12, 4)
                   .Solid(Shape.Blob("-96 -28!, -74 -76, 0 -92, 76 -76, 94 -30!, 62 -46!, 32 -22!, 2 -46!, -30 -20!, -62 -46!"), trim, 8, 4);
                foreach (var (x, y) in ((float, float)[])[(-158, -66), (152, -52), (24, -216)])
                    ink.Solid(Shape.Oval(x, y, 17, 17), Gold, 6, 4).Line(Shape.Curve($"{x - 10} {y + 3}, {x} {y + 7}, {x + 10} {y + 3}"), Gold.Line, 3.5f);
                break;
            case Hat.LionMane:
                // The ears are painted before the mane so that its fur overlaps their base.
                foreach (int s in (int[])[-1, 1])
                    ink.Solid(Shape.Oval(s * 66, -92, 30, 30), spec.Colors.Skin, 8, 4).Mark(Shape.Oval(s * 66 + 2, -88, 16, 16), Hex("#E8785A"));
                ink.Solid(Rounded(Mane(116)).Less(Shape.Blob(Hole)), hair, 12, 4);
                break;
        }
    }
}
