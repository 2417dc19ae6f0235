/*
 * Paints the weapon of a figure as layered vector shapes and tells which pictures of it are needed
 * and how far it leans. Grips pairs picture names with the grips they serve, and Draw paints one
 * picture for a given grip. Draw handles the common weapons itself, hands bows to Bow and passes
 * the remaining ones to Odd. Shapes are painted back to front, so the order of the chained calls
 * decides what covers what. Y grows downwards: a blade has negative y, and the part below the hand
 * has positive y.
 */
using Baker.Art.Core;
using SkiaSharp;
using static Baker.Art.Core.Colors;

namespace Baker.Art.Figures;

/// <summary>Weapons with the grip at the origin, pointing up (bow and blaster point right).</summary>
public static class Weapons
{
    /// <summary>
    /// Tones shared by several weapons. Parts meant to differ between figures take their tone from
    /// the spec instead, so a change here shows on the weapons of many figures at once.
    /// </summary>
    static readonly Tone Steel = "#DCE6F5", Wood = "#A26A42", Gold = "#FFC63F", Handle = "#6A4254", White = "#FFFDF6";

    /// <summary>Angle of the weapon over the world when the figure stands still.</summary>
    public static float Lean(Weapon w) => w switch
    {
        Weapon.Bow => 8,
        Weapon.Blaster => -6,
        Weapon.Staff => 10,
        Weapon.Trident => 24,
        Weapon.Book => 14,
        Weapon.Fan => 64,
        Weapon.Greatsword => 36,
        Weapon.Scythe => 18,
        Weapon.Hammer => 42,
        Weapon.SunStaff => 34,
        Weapon.MoonStaff or Weapon.Snuffer or Weapon.Flag or Weapon.Dipper => 12,
        Weapon.Anchor => 34,
        Weapon.Rocket => -8,
        Weapon.Lamp => 0,
        Weapon.Claws => 74,
        Weapon.Needle => 44,
        Weapon.Cards => 30,
        _ => 38,
    };

    /// <summary>
    /// The grip matters to bows alone; the other weapons look the same whatever is passed. A weapon
    /// without a case here goes on to Odd, and one without a case there, such as None or Tongue,
    /// leaves the ink untouched.
    /// </summary>
    public static void Draw(Ink ink, FigureSpec spec, Grip grip = Grip.Rest)
    {
        // The figure's accent, turned into a tone so that its lighter, darker and line shades are
        // at hand for blades, gems and pages.
        Tone glow = spec.Accent;
        switch (spec.Weapon)
        {
            case Weapon.Sword:
                // The blade ends at -16 and the handle starts at -12, so the guard, from -20 to
                // -5, is painted after both to hide the joint. The gem comes last to sit on the
                // guard. The shade mark covers the right half of the blade.
                ink.Solid(Shape.Blob("-10 -16!, -12 -84, 0 -112!, 12 -84, 10 -16!"), Steel, 0, 0)
                   .Mark(Shape.Blob("1 -18!, 1 -106!, 10 -82, 8 -18!"), Steel.Shade)
                   .Solid(Shape.Limb(0, -12, 6, 0, 14, 6), Handle, 3, 0).Solid(Shape.Blob("-26 -20, 0 -16, 26 -20, 26 -8, 0 -5, -26 -8"), Gold, 4, 2)
                   .Solid(Shape.Oval(0, -13, 7, 7), glow, 3, 2, 2.5f);
                break;
            case Weapon.Greatsword:
                // Here the blade itself carries the accent, unlike the steel of the sword. The
                // white mark lies over the right half of the light one, so it must come second to
                // show.
                ink.Solid(Shape.Blob("-15 -24!, -22 -60, -20 -130, 2 -166!, 22 -126, 20 -60, 15 -24!"), glow, 0, 0)
                   .Mark(Shape.Blob("-8 -28!, -10 -122, 2 -146!, 12 -122, 8 -28!"), glow.Light)
                   .Mark(Shape.Blob("2 -28!, 2 -144!, 12 -122, 8 -28!"), SKColors.White.Fade(0.55f))
                   .Solid(Shape.Limb(0, -16, 7, 0, 26, 7), Handle, 3, 0)
                   .Solid(Shape.Blob("-38 -38!, -28 -20, 0 -14, 28 -20, 38 -38!, 34 -10, 0 -2, -34 -10"), Gold, 6, 3);
                break;
            case Weapon.Staff:
                // The two horns leave a gap around x 0 from -92 upwards, and the orb at -112 is
                // painted after them so that it sits in front of their inner edges.
                ink.Solid(Shape.Limb(0, 44, 6, 0, -74, 6.5f), Wood, 3, 2)
                   .Solid(Shape.Blob("-10 -70, -34 -88, -32 -122, -14 -138!, -18 -112, -8 -92, 8 -92, 18 -112, 14 -138!, 32 -122, 34 -88, 10 -70"), Gold, 6, 3)
                   .Solid(Shape.Oval(0, -112, 17, 18), glow, 8, 3).Mark(Shape.Oval(5, -119, 5, 6), SKColors.White.Fade(0.9f));
                break;
            case Weapon.Bow: Bow(ink, spec, grip); break;
            case Weapon.Blaster:
                // The handle goes first because the barrel covers its top. The muzzle starts at x
                // 56 while the barrel runs to 62, an overlap of 6 that leaves no gap between them.
                ink.Solid(Shape.Blob("-14 -8, 8 -10, 8 20, -10 24"), Handle, 5, 2)
                   .Solid(Shape.Blob("-30 -36, 20 -40, 62 -32, 62 -8, 20 -4, -30 -8"), spec.Colors.Metal, 9, 4)
                   .Solid(Shape.Blob("56 -44, 84 -48, 84 4, 56 0"), Gold, 8, 3).Solid(Shape.Box(-12, -34, 44, 20, 10), glow, 6, 3)
                   .Mark(Shape.Box(-4, -31, 22, 5, 2.5f), SKColors.White.Fade(0.8f));
                break;
            case Weapon.Hammer:
                // The head spans x -48 to 48. The gold bands span -54 to -32 and 32 to 54, so they
                // stand out by 6 at the sides, and by 6 above and below as well. Keep these
                // margins when resizing the head.
                ink.Solid(Shape.Limb(0, 34, 7, 0, -70, 7), Wood, 3, 2).Solid(Shape.Box(-48, -124, 96, 58, 14), spec.Colors.Metal, 12, 5)
                   .Solid(Shape.Box(-54, -130, 22, 70, 9), Gold, 8, 3).Solid(Shape.Box(32, -130, 22, 70, 9), Gold, 8, 3)
                   .Solid(Shape.Star(0, -95, 4, 18, 9), glow, 4, 2, 2.5f);
                break;
            case Weapon.Dagger:
                // The light shade fills the blade and the base shade marks its right half, so the
                // accent has to be a colour whose two shades can be told apart.
                ink.Solid(Shape.Blob("-9 -14!, -16 -46, 2 -84!, 12 -44, 9 -14!"), glow.Light, 0, 0)
                   .Mark(Shape.Blob("0 -16!, 2 -78!, 10 -44, 7 -16!"), glow.Base)
                   .Solid(Shape.Limb(0, -8, 6, 0, 12, 6), Handle, 3, 0).Solid(Shape.Blob("-18 -16, 18 -16, 18 -6, -18 -6"), Gold, 3, 2);
                break;
            case Weapon.Scythe:
                // The pole comes first, then the blade across its upper end, then the gold knob
                // over the place where they meet.
                ink.Solid(Shape.Limb(0, 54, 6, 0, -108, 6.5f), Handle, 3, 2)
                   .Solid(Shape.Blob("-12 -120, 24 -142, 74 -128, 108 -78!, 62 -102, 20 -100, -12 -90"), glow.Light, 0, 0)
                   .Mark(Shape.Blob("0 -122, 30 -138, 74 -124, 100 -88!, 60 -112, 20 -114"), glow.Base)
                   .Solid(Shape.Oval(-2, -106, 15, 15), Gold, 6, 3);
                break;
            case Weapon.Trident:
                // The prongs are one outline, the middle one reaching -150 and the outer ones
                // -128. It starts at -72, below the pole's end at -82, and so hides that end.
                ink.Solid(Shape.Limb(0, 56, 6, 0, -82, 6), Gold, 3, 2)
                   .Solid(Shape.Blob("-9 -72, -36 -84, -38 -128!, -22 -102, -9 -100, 0 -150!, 9 -100, 22 -102, 38 -128!, 36 -84, 9 -72"), glow, 7, 4);
                break;
            case Weapon.Pan:
                // The pan reaches down to -34 and thereby covers the end of the handle at -36. The
                // lighter inner disc has to precede the white and yellow marks, which lie on it.
                ink.Solid(Shape.Limb(0, 14, 7, 0, -36, 6), Wood, 3, 2).Solid(Shape.Oval(0, -78, 42, 44), "#59506E", 10, 4)
                   .Solid(Shape.Oval(0, -78, 29, 31), "#7A7292", 0, 0, 0)
                   .Mark(Shape.Blob("-20 -78, -8 -100, 14 -98, 22 -76, 8 -60, -14 -60"), SKColors.White)
                   .Mark(Shape.Oval(2, -80, 10, 10), Hex("#FFB928")).Mark(Shape.Oval(5, -84, 3.4f, 3), SKColors.White);
                break;
            case Weapon.Book:
                // The whole book is shifted by 18, 8 from the grip. The pages are narrower than
                // the cover, 38 against 46 to a side, and sit higher, so the cover shows as a rim
                // below and beside them.
                ink.At(18, 8, () => ink.Solid(Shape.Blob("0 -14, -44 -26, -46 -70, 0 -58, 46 -70, 44 -26"), glow, 0, 0)
                   .Solid(Shape.Blob("0 -22!, -38 -32, -38 -74, 0 -62!, 38 -74, 38 -32"), "#FFF7EA", 6, 0)
                   .Line(Shape.Curve("0 -62!, 0 -22!"), Tone.Of("#FFF7EA").Line, 3).Mark(Shape.Star(-19, -50, 4, 10, 4), glow.Base)
                   .Line(Shape.Curve("12 -54, 28 -58"), glow.Shade, 3).Line(Shape.Curve("12 -44, 28 -48"), glow.Shade, 3));
                break;
            case Weapon.Fan:
                // The leaf is both the filled shape and the bound for the white band, so it is
                // kept in a local and disposed once the ribs are drawn.
                using (var leaf = Shape.Blob("-4 -2!, -62 -50, -50 -72!, -36 -74, -24 -90!, 0 -84, 24 -90!, 36 -74, 50 -72!, 62 -50, 4 -2!"))
                {
                    ink.Solid(leaf, glow, 0, 0)
                        .Within(leaf, () => ink.Line(Shape.Curve("-56 -46, -30 -68, 0 -74, 30 -68, 56 -46"), SKColors.White.Fade(0.9f), 9));
                    // Outer ribs are shorter, to follow the curved rim: x of 13 gives a tip at
                    // -72.8, x of 36 one at -63.6. They start at the pivot, which the gold disc
                    // then covers.
                    foreach (float x in (float[])[-36, -13, 13, 36]) ink.Line(Shape.Curve($"0 -4, {x} {-78 + MathF.Abs(x) * 0.4f}"), glow.Line, 3);
                }
                ink.Solid(Shape.Oval(0, -2, 8, 8), Gold, 3, 2);
                break;
            case Weapon.Wrench:
                // The jaw is cut out of the round head by a shape that runs from -74 up past the
                // head's top at -113, so the opening breaks through the edge. The coloured sleeve
                // is slightly thicker than the shaft it is painted over.
                ink.Solid(Shape.Limb(0, 20, 9, 0, -60, 8), spec.Colors.Metal, 4, 3)
                   .Solid(Shape.Oval(0, -82, 33, 31).Less(Shape.Blob("-12 -130!, 12 -130!, 12 -84, 0 -74, -12 -84")), spec.Colors.Metal, 8, 4)
                   .Solid(Shape.Limb(0, 16, 9.5f, 0, -12, 9), glow, 4, 3);
                break;
            default: Odd(ink, spec, glow); break;
        }
    }

    /// <summary>
    /// These get no picture for the loose grip in Grips, which is what makes them disappear from
    /// the hand. The scythe counts as thrown although Draw paints it with the common weapons.
    /// </summary>
    static bool Thrown(Weapon w) => w is Weapon.Cards or Weapon.Needle or Weapon.Scythe;

    /// <summary>Bows have three pictures, thrown things vanish while they fly, all others have one.</summary>
    public static (string Name, Grip Grip)[] Grips(Weapon w) => w switch
    {
        Weapon.None or Weapon.Tongue => [],
        Weapon.Bow => [("weapon", Grip.Rest), ("weapon-drawn", Grip.Drawn), ("weapon-loose", Grip.Loose)],
        _ when Thrown(w) => [("weapon", Grip.Rest | Grip.Drawn)],
        _ => [("weapon", Grip.Any)],
    };

    /// <summary>One bow for four archers: twig, bottle-green fishing rod, matchwood, black feather. Drawn, it bends and holds the arrow in a fist.</summary>
    static void Bow(Ink ink, FigureSpec spec, Grip grip)
    {
        // Dark shares the fallback tone with the elements that are not named here.
        Tone wood = spec.Element switch { Element.Wind => "#5DBB63", Element.Water => "#3FA7B8", Element.Fire => "#D9A066", _ => "#5A4A86" },
            skin = spec.Colors.Skin;
        // Tested by equality, not as a flag: a combined grip such as Rest | Drawn does not count
        // as drawn.
        bool drawn = grip == Grip.Drawn;
        // Half height of the bow, x of the string's ends and x of its middle. At rest they are 82,
        // -12 and -12, a straight string. Drawn they are 66, -26 and -66: the tips come closer
        // together and the string's middle is pulled 40 behind its ends.
        float tip = drawn ? 66 : 82, back = drawn ? -26 : -12, nock = drawn ? -66 : back;
        ink.At(10, 0, () =>
        {
            // The silhouettes of both string halves go below the white line to give it a dark
            // edge. The string ends 6 short of the tips, at -76 and 76 at rest, where the wood
            // painted afterwards covers them.
            ink.Silhouette(Shape.Limb(back, -tip + 6, 2, nock, 0, 2)).Silhouette(Shape.Limb(nock, 0.1f, 2, back, tip - 6, 2))
               .Line(Shape.Curve($"{back} {-tip + 6}!, {nock} 0!, {back} {tip - 6}!"), SKColors.White, 3.4f)
               .Solid(Shape.Blob($"{back - 6} {-tip - 4}!, {(drawn ? 4 : 10)} {-tip + 14}, 25 -28, 23 0, 25 28, {(drawn ? 4 : 10)} {tip - 14}, {back - 6} {tip + 4}!, {(drawn ? -10 : -4)} {tip - 24}, 8 26, 7 0, 8 -26, {(drawn ? -10 : -4)} {-tip + 24}"),
                   wood, 6, 3)
               .Solid(Shape.Box(4, -14, 20, 28, 7), Handle, 4, 2);
            // The ornaments hang on the upper tip and are computed from back and tip, so they
            // follow when the bow bends.
            if (spec.Element == Element.Wind) ink.Solid(Shape.Blob($"{back} {-tip}, {back - 26} {-tip - 18}!, {back + 8} {-tip - 26}"), "#9BE07A", 4, 2, 2.5f);
            if (spec.Element == Element.Dark)
                ink.Solid(Shape.Blob($"{back} {-tip + 4}!, {back - 34} {-tip - 14}!, {back - 8} {-tip - 24}!, {back + 14} {-tip + 10}"), "#8A7AB8", 4, 2, 2.5f);
            // Leaves just this lambda. A loose bow has the shape of the resting one, with no arrow
            // and no fist, because the arrow is in the air.
            if (grip == Grip.Loose) return;
            // The tail has to equal nock, -66 drawn and -12 at rest, or the arrow would float off
            // the string. With its length of 92 the head lands on 26 or 80.
            float tail = drawn ? -66 : -12, head = tail + 92;
            ink.Silhouette(Shape.Limb(tail, 0, 3, head, 0.1f, 3)).Line(Shape.Curve($"{tail} 0!, {head} 0!"), Ink.Outline, 10)
                .Line(Shape.Curve($"{tail} 0!, {head} 0!"), Wood.Light, 4.6f);
            // A fire arrow has a burning tip instead of a point, and it glows three times as
            // strongly once drawn.
            if (spec.Element == Element.Fire)
                ink.Solid(Shape.Oval(head, 0, 12, 10), "#E8452F", 4, 2).Glow(head, 0, 34, Hex("#FFB23E"), drawn ? 0.9f : 0.3f);
            else ink.Solid(Shape.Blob($"{head - 6} -12!, {head + 20} 0!, {head - 6} 12!"), spec.Element == Element.Dark ? "#B79CFF" : Steel, 3, 0);
            // The fist is painted last so that it closes over tail and string. A tunic gives it a
            // brown glove tone in place of skin.
            if (drawn) ink.Solid(Shape.Oval(tail - 4, 2, 13, 12.5f), spec.Outfit == Outfit.Tunic ? "#8A5A3C" : skin, 5, 2);
        });
    }

    /// <summary>
    /// Has no default case, so a weapon unknown to both switches is drawn as nothing rather than
    /// failing.
    /// </summary>
    static void Odd(Ink ink, FigureSpec spec, Tone glow)
    {
        Tone metal = spec.Colors.Metal;
        // Paints at once when called, so it has to come before the head that should cover its
        // upper end. The default runs from 46 below the grip to 74 above it.
        void Pole(Tone t, float top = -74, float foot = 46) => ink.Solid(Shape.Limb(0, foot, 6, 0, top, 6.5f), t, 3, 2);
        switch (spec.Weapon)
        {
            case Weapon.MoonStaff:
                Pole(Wood);
                // A circle of 33 cut from one of 42, with centres about 17.5 apart, leaves a
                // crescent up to 26.5 thick at the lower left and open at the upper right, where
                // the star is set.
                ink.Solid(Shape.Oval(0, -112, 42, 42).Less(Shape.Oval(15, -121, 33, 33)), "#E9E4FF", 8, 4)
                    .Solid(Shape.Star(16, -118, 5, 16, 7), "#FFD84F", 3, 2)
                    .Glow(4, -114, 70, glow.Light, 0.4f);
                break;
            case Weapon.SunStaff:
                Pole("#5DBB63");
                ink.Solid(Shape.Star(0, -108, 10, 44, 29), "#FFCB3D", 6, 3).Solid(Shape.Oval(0, -108, 20, 20), "#8A5A2B", 5, 3)
                    .Solid(Shape.Blob("2 -44, 30 -70, 44 -54!, 26 -38"), "#7BCB5A", 4, 2);
                break;
            case Weapon.Snuffer:
                Pole("#E0A13C");
                ink.Solid(Shape.Blob("-7 -74, 30 -92, 52 -82, 60 -44!, 26 -44!, 30 -68, 4 -60"), "#E0A13C", 5, 3)
                    .Solid(Shape.Blob("-12 -78, -22 -104, -2 -122, -4 -142!, 16 -112, 10 -78"), "#FF8A3D", 0, 3)
                    .Mark(Shape.Blob("-6 -80, -8 -98, 4 -110!, 7 -90, 4 -80"), Hex("#FFF0A8"));
                break;
            case Weapon.Flag:
                // Longer than the default because the cloth hangs from -124 to -62. The gold knob
                // at -130 covers the end.
                Pole(Wood, -126);
                ink.Solid(Shape.Blob("4 -124!, 44 -116, 78 -128!, 70 -96, 80 -66!, 40 -70, 4 -62!"), "#3F6FD8", 8, 3)
                    .Mark(Shape.Star(38, -94, 5, 15, 7), SKColors.White).Solid(Shape.Oval(0, -130, 8, 8), Gold, 3, 2);
                break;
            case Weapon.Dipper:
                Pole(Wood, -66);
                ink.Solid(Shape.Blob("-10 -62, -34 -86, -30 -118, 0 -134, 30 -118, 34 -86, 10 -62"), "#E9B04A", 9, 4);
                // Each groove sags by 7 in the middle, which makes the head look round: -82 at the
                // edges becomes -75 at the centre.
                foreach (float y in (float[])[-82, -98, -114]) ink.Line(Shape.Curve($"-32 {y}, 0 {y + 7}, 32 {y}"), Hex("#A86A22"), 4.5f);
                ink.Solid(Shape.Blob("14 -72, 30 -78, 32 -46, 24 -32, 16 -46"), "#FFD060", 4, 3);
                break;
            case Weapon.Needle:
                // The ball is drawn around its own centre, moved to 58 above the grip, and hides
                // the middle of the needle.
                ink.Solid(Shape.Blob("-5 30, 5 30, 6 -96, 0 -122!, -6 -96"), "#DCE6F5", 3, 0).Solid(Shape.Oval(0, 34, 10, 10), Gold, 3, 2).At(0, -58, () =>
                {
                    using var ball = Shape.Oval(0, 0, 31, 30);
                    ink.Solid(ball, spec.Colors.Trim, 8, 4)
                        .Within(ball, () =>
                        {
                            foreach (float d in (float[])[-18, -6, 6, 18])
                                ink.Line(Shape.Curve($"-32 {d - 8}, 0 {d + 8}, 32 {d - 8}"), Tone.Of(spec.Colors.Trim).Shade, 3.4f);
                        });
                });
                break;
            case Weapon.Ladle:
                Pole(metal, -60, 20);
                ink.Solid(Shape.Blob("-34 -96, 34 -96, 26 -62, 0 -52, -26 -62"), metal, 8, 4).Solid(Shape.Oval(0, -96, 34, 9), "#C9783F", 0, 0)
                    .Line(Shape.Curve("-8 -108, -14 -120, -6 -132"), SKColors.White.Fade(0.85f), 6);
                break;
            case Weapon.Anchor:
                // Held upside down: the arms are at the top, and the ring at 36 closes over the
                // pole's foot at 30.
                Pole("#5A6A86", -92, 30);
                ink.Rope(Shape.Curve("-54 -86!, -44 -112, 0 -124, 44 -112, 54 -86!"), "#7F90AD", 17)
                   .Solid(Shape.Blob("-68 -96!, -42 -92!, -62 -64!"), "#7F90AD", 4, 2).Solid(Shape.Blob("68 -96!, 42 -92!, 62 -64!"), "#7F90AD", 4, 2)
                   .Solid(Shape.Box(-28, -42, 56, 14, 7), "#D8A24A", 4, 2).Rope(Shape.Oval(0, 36, 12, 12), "#7F90AD", 8);
                break;
            case Weapon.Lamp:
                // Unlike the upright weapons, the lamp hangs below the grip, so its body lies at
                // positive y, from 18 to 76.
                ink.Line(Shape.Curve("0 4, 0 22"), Ink.Outline, 7).Solid(Shape.Box(-30, 18, 62, 58, 10), "#D8434A", 7, 4)
                    .Solid(Shape.Blob("28 22!, 50 12!, 50 82!, 28 72!"), "#FFE98F", 0, 0).Glow(48, 46, 90, Hex("#FFE98F"), 0.7f)
                    .Solid(Shape.Box(-16, 28, 26, 36, 6), White, 4, 0);
                break;
            case Weapon.Cards:
                // The cards turn about the grip and the last one lies on top. The angle also picks
                // the sign: -44 gets a red oval, -14 a dark oval and 16 a dark star.
                foreach (var (turn, c) in ((float, string)[])[(-44, "#FFFDF6"), (-14, "#FFFDF6"), (16, "#FFFDF6")])
                    ink.At(0, 0, () => ink.Solid(Shape.Box(-19, -82, 40, 62, 6), c, 5, 0)
                        .Mark(turn > 0 ? Shape.Star(1, -52, 4, 15, 7) : Shape.Oval(1, -52, 8, 10), turn < -20 ? Hex("#E8455F") : Ink.Outline), turn);
                break;
            case Weapon.Claws:
                foreach (float x in (float[])[-20, 0, 20])
                    ink.Solid(Shape.Blob($"{x - 8} -16, {x - 7} -40, {x + 5} -64!, {x + 9} -38, {x + 8} -16"), "#FFF3D9", 3, 2);
                // The paw reaches up to -30 and is painted after the claws, whose roots at -16
                // must not show.
                ink.Solid(Shape.Oval(0, -2, 32, 28), spec.Colors.Skin, 9, 4).Mark(Shape.Oval(0, 6, 10, 8), Hex("#E8785A"));
                break;
            case Weapon.Rocket:
                // Lies along x like the blaster. The body ends at x 54, exactly where the nose
                // begins, and the spark sits on the end of the fuse at the back.
                ink.Solid(Shape.Blob("-14 -4, 8 -6, 8 22, -10 26"), Handle, 5, 2).Solid(Shape.Box(-46, -44, 100, 42, 10), "#3B4A9E", 10, 4)
                   .Solid(Shape.Box(-30, -44, 14, 42, 2), "#FFD84F", 3, 2).Solid(Shape.Box(20, -48, 14, 50, 4), "#FFD84F", 4, 2)
                   .Solid(Shape.Blob("54 -42!, 92 -23!, 54 -4!"), "#FF5FA2", 6, 3).Line(Shape.Curve("-46 -24, -62 -30, -70 -20"), Ink.Outline, 5)
                   .Solid(Shape.Star(-74, -18, 4, 13, 5), "#FFE66B", 0, 0, 2.5f);
                break;
        }
    }
}
