/*
 * Draws bows and the more unusual weapons, and lists the pictures a weapon needs. Grips yields a
 * picture name with the grips it serves, and the grip then steers Bow, which works out the bend,
 * the string and the arrow from a few shared numbers. Odd ignores the grip and picks its shapes by
 * weapon, often starting with a pole. Both take colours from the figure's spec and paint from back
 * to front around a grip at 0, 0.
 */
using Baker.Art.Core;
using SkiaSharp;

namespace Baker.Art.Figures;

public static partial class Weapons
{
    /// <summary>
    /// Decides whether Grips leaves the loose grip out. A weapon added here stops having a picture
    /// while it is in flight.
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
        // Picks the wood by element; elements without an arm of their own, Dark among them, share
        // the last tone. The skin is for the fist.
        Tone wood = spec.Element switch { Element.Wind => "#5DBB63", Element.Water => "#3FA7B8", Element.Fire => "#D9A066", _ => "#5A4A86" }, skin = spec.Colours.Skin;
        bool drawn = grip == Grip.Drawn;
        // These three numbers shape the whole bow. Drawing it lowers tip from 82 to 66 and moves
        // the string's middle to -66, while its ends stay at -26; at rest middle and ends share
        // -12.
        float tip = drawn ? 66 : 82, back = drawn ? -26 : -12, nock = drawn ? -66 : back;
        ink.At(10, 0, () =>
        {
            // String first, wood second, hand grip third, so the wood hides the string's ends and
            // the grip hides the middle of the wood.
            ink.Silhouette(Shape.Limb(back, -tip + 6, 2, nock, 0, 2)).Silhouette(Shape.Limb(nock, 0.1f, 2, back, tip - 6, 2)).Line(Shape.Curve($"{back} {-tip + 6}!, {nock} 0!, {back} {tip - 6}!"), SKColors.White, 3.4f)
               .Solid(Shape.Blob($"{back - 6} {-tip - 4}!, {(drawn ? 4 : 10)} {-tip + 14}, 25 -28, 23 0, 25 28, {(drawn ? 4 : 10)} {tip - 14}, {back - 6} {tip + 4}!, {(drawn ? -10 : -4)} {tip - 24}, 8 26, 7 0, 8 -26, {(drawn ? -10 : -4)} {-tip + 24}"), wood, 6, 3)
               .Solid(Shape.Box(4, -14, 20, 28, 7), Handle, 4, 2);
            if (spec.Element == Element.Wind) ink.Solid(Shape.Blob($"{back} {-tip}, {back - 26} {-tip - 18}!, {back + 8} {-tip - 26}"), "#9BE07A", 4, 2, 2.5f);
            if (spec.Element == Element.Dark) ink.Solid(Shape.Blob($"{back} {-tip + 4}!, {back - 34} {-tip - 14}!, {back - 8} {-tip - 24}!, {back + 14} {-tip + 10}"), "#8A7AB8", 4, 2, 2.5f);
            // Ends the lambda before arrow and fist, which have left the bow by now.
            if (grip == Grip.Loose) return;
            // Repeats the values of nock so that the arrow sits on the string. The head follows at
            // a fixed 92, which puts it at 26 when drawn and 80 at rest.
            float tail = drawn ? -66 : -12, head = tail + 92;
            ink.Silhouette(Shape.Limb(tail, 0, 3, head, 0.1f, 3)).Line(Shape.Curve($"{tail} 0!, {head} 0!"), Ink.Outline, 10).Line(Shape.Curve($"{tail} 0!, {head} 0!"), Wood.Light, 4.6f);
            if (spec.Element == Element.Fire) ink.Solid(Shape.Oval(head, 0, 12, 10), "#E8452F", 4, 2).Glow(head, 0, 34, SKColor.Parse("#FFB23E"), drawn ? 0.9f : 0.3f);
            else ink.Solid(Shape.Blob($"{head - 6} -12!, {head + 20} 0!, {head - 6} 12!"), spec.Element == Element.Dark ? "#B79CFF" : Steel, 3, 0);
            // Comes after the arrow because the fingers close over its tail; the centre is 4
            // behind it.
            if (drawn) ink.Solid(Shape.Oval(tail - 4, 2, 13, 12.5f), spec.Outfit == Outfit.Tunic ? "#8A5A3C" : skin, 5, 2);
        });
    }

    /// <summary>
    /// A weapon without a case, such as None, passes through without a stroke.
    /// </summary>
    static void Odd(Ink ink, FigureSpec spec, Tone glow)
    {
        Tone metal = spec.Colours.Metal;
        // Top and foot are y values, so a taller pole needs a more negative top: the flag passes
        // -126, the ladle -60.
        void Pole(Tone t, float top = -74, float foot = 46) => ink.Solid(Shape.Limb(0, foot, 6, 0, top, 6.5f), t, 3, 2);
        switch (spec.Weapon)
        {
            case Weapon.MoonStaff:
                Pole(Wood);
                // The second circle is cut out off-centre, which turns the disc into a crescent.
                // The star fills the notch and the glow lies over both.
                ink.Solid(Shape.Oval(0, -112, 42, 42).Less(Shape.Oval(15, -121, 33, 33)), "#E9E4FF", 8, 4).Solid(Shape.Star(16, -118, 5, 16, 7), "#FFD84F", 3, 2).Glow(4, -114, 70, glow.Light, 0.4f);
                break;
            case Weapon.SunStaff:
                Pole("#5DBB63");
                ink.Solid(Shape.Star(0, -108, 10, 44, 29), "#FFCB3D", 6, 3).Solid(Shape.Oval(0, -108, 20, 20), "#8A5A2B", 5, 3).Solid(Shape.Blob("2 -44, 30 -70, 44 -54!, 26 -38"), "#7BCB5A", 4, 2);
                break;
            case Weapon.Snuffer:
                Pole("#E0A13C");
                // Hook and pole share one tone so that they read as a single piece; the flame is
                // painted over the hook's root.
                ink.Solid(Shape.Blob("-7 -74, 30 -92, 52 -82, 60 -44!, 26 -44!, 30 -68, 4 -60"), "#E0A13C", 5, 3).Solid(Shape.Blob("-12 -78, -22 -104, -2 -122, -4 -142!, 16 -112, 10 -78"), "#FF8A3D", 0, 3).Mark(Shape.Blob("-6 -80, -8 -98, 4 -110!, 7 -90, 4 -80"), SKColor.Parse("#FFF0A8"));
                break;
            case Weapon.Flag:
                Pole(Wood, -126);
                ink.Solid(Shape.Blob("4 -124!, 44 -116, 78 -128!, 70 -96, 80 -66!, 40 -70, 4 -62!"), "#3F6FD8", 8, 3).Mark(Shape.Star(38, -94, 5, 15, 7), SKColors.White).Solid(Shape.Oval(0, -130, 8, 8), Gold, 3, 2);
                break;
            case Weapon.Dipper:
                Pole(Wood, -66);
                ink.Solid(Shape.Blob("-10 -62, -34 -86, -30 -118, 0 -134, 30 -118, 34 -86, 10 -62"), "#E9B04A", 9, 4);
                // Three grooves, bent 7 downwards in the middle to follow the round head.
                foreach (float y in (float[])[-82, -98, -114]) ink.Line(Shape.Curve($"-32 {y}, 0 {y + 7}, 32 {y}"), SKColor.Parse("#A86A22"), 4.5f);
                ink.Solid(Shape.Blob("14 -72, 30 -78, 32 -46, 24 -32, 16 -46"), "#FFD060", 4, 3);
                break;
            case Weapon.Needle:
                ink.Solid(Shape.Blob("-5 30, 5 30, 6 -96, 0 -122!, -6 -96"), "#DCE6F5", 3, 0).Solid(Shape.Oval(0, 34, 10, 10), Gold, 3, 2).At(0, -58, () =>
                {
                    using var ball = Shape.Oval(0, 0, 31, 30);
                    // Bounding the threads by the ball lets them start at -32 and end at 32, past
                    // its radius of 31, without sticking out. The ball must live until this call
                    // is done.
                    ink.Solid(ball, spec.Colours.Trim, 8, 4).Within(ball, () => { foreach (float d in (float[])[-18, -6, 6, 18]) ink.Line(Shape.Curve($"-32 {d - 8}, 0 {d + 8}, 32 {d - 8}"), Tone.Of(spec.Colours.Trim).Shade, 3.4f); });
                });
                break;
            case Weapon.Ladle:
                Pole(metal, -60, 20);
                ink.Solid(Shape.Blob("-34 -96, 34 -96, 26 -62, 0 -52, -26 -62"), metal, 8, 4).Solid(Shape.Oval(0, -96, 34, 9), "#C9783F", 0, 0).Line(Shape.Curve("-8 -108, -14 -120, -6 -132"), SKColors.White.Fade(0.85f), 6);
                break;
            case Weapon.Anchor:
                Pole("#5A6A86", -92, 30);
                // The arms point up and the ring closes the foot, so the anchor is held by its
                // shank, head down.
                ink.Rope(Shape.Curve("-54 -86!, -44 -112, 0 -124, 44 -112, 54 -86!"), "#7F90AD", 17).Solid(Shape.Blob("-68 -96!, -42 -92!, -62 -64!"), "#7F90AD", 4, 2).Solid(Shape.Blob("68 -96!, 42 -92!, 62 -64!"), "#7F90AD", 4, 2)
                   .Solid(Shape.Box(-28, -42, 56, 14, 7), "#D8A24A", 4, 2).Rope(Shape.Oval(0, 36, 12, 12), "#7F90AD", 8);
                break;
            case Weapon.Lamp:
                ink.Line(Shape.Curve("0 4, 0 22"), Ink.Outline, 7).Solid(Shape.Box(-30, 18, 62, 58, 10), "#D8434A", 7, 4).Solid(Shape.Blob("28 22!, 50 12!, 50 82!, 28 72!"), "#FFE98F", 0, 0).Glow(48, 46, 90, SKColor.Parse("#FFE98F"), 0.7f).Solid(Shape.Box(-16, 28, 26, 36, 6), White, 4, 0);
                break;
            case Weapon.Cards:
                // The sign depends on the angle, so changing an angle can change the card: above 0
                // gives a star, below -20 gives red.
                foreach (var (turn, c) in ((float, string)[])[(-44, "#FFFDF6"), (-14, "#FFFDF6"), (16, "#FFFDF6")])
                    ink.At(0, 0, () => ink.Solid(Shape.Box(-19, -82, 40, 62, 6), c, 5, 0).Mark(turn > 0 ? Shape.Star(1, -52, 4, 15, 7) : Shape.Oval(1, -52, 8, 10), turn < -20 ? SKColor.Parse("#E8455F") : Ink.Outline), turn);
                break;
            case Weapon.Claws:
                // The claws come before the paw, which covers their lower ends.
                foreach (float x in (float[])[-20, 0, 20]) ink.Solid(Shape.Blob($"{x - 8} -16, {x - 7} -40, {x + 5} -64!, {x + 9} -38, {x + 8} -16"), "#FFF3D9", 3, 2);
                ink.Solid(Shape.Oval(0, -2, 32, 28), spec.Colours.Skin, 9, 4).Mark(Shape.Oval(0, 6, 10, 8), SKColor.Parse("#E8785A"));
                break;
            case Weapon.Rocket:
                // The gold bands go over the body, the nose joins it at x 54, and the fuse leads
                // from its back to the spark.
                ink.Solid(Shape.Blob("-14 -4, 8 -6, 8 22, -10 26"), Handle, 5, 2).Solid(Shape.Box(-46, -44, 100, 42, 10), "#3B4A9E", 10, 4).Solid(Shape.Box(-30, -44, 14, 42, 2), "#FFD84F", 3, 2).Solid(Shape.Box(20, -48, 14, 50, 4), "#FFD84F", 4, 2)
                   .Solid(Shape.Blob("54 -42!, 92 -23!, 54 -4!"), "#FF5FA2", 6, 3).Line(Shape.Curve("-46 -24, -62 -30, -70 -20"), Ink.Outline, 5).Solid(Shape.Star(-74, -18, 4, 13, 5), "#FFE66B", 0, 0, 2.5f);
                break;
        }
    }
}
