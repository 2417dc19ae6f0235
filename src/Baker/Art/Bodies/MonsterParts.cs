/*
 * Supplies the shared pieces from which monster bodies are put together. Methods that take a Rig
 * place joints or add named parts to it, while those that take an Ink draw at once and belong
 * inside a part's callback. Face and Glimmer both add one part per mood under the same names, so a
 * body uses one or the other. Sizes are in the units of the joint or Ink they are drawn on.
 */
using Baker.Art.Core;
using Baker.Art.Figures;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Figures.Joint;

namespace Baker.Art.Bodies;

/// <summary>What monsters have in common. Of their colors, Skin is the main mass, Hair the second color, Cloth the dark one, Trim the spice.</summary>
public static class MonsterParts
{
    public static readonly Tone White = "#FFF7EA", Gold = "#FFC63F", Gum = "#8E2F52";

    /// <summary>
    /// The eyes sit half a gap to either side of x, the left one slightly larger. Only the eyes
    /// scale with size, not the gap or position. The mouth callback runs after them and gets the
    /// mood; null means no mouth.
    /// </summary>
    public static void Face(Rig rig, Joint joint, float x, float y, float gap, float size, FigureSpec spec, Action<Ink, Mood>? mouth = null)
    {
        foreach (var mood in Enum.GetValues<Mood>())
            rig.Add($"face-{mood.ToString().ToLowerInvariant()}", joint, ink =>
            {
                Faces.Eye(ink, x - gap / 2, y, 12 * size, 17 * size, spec.Accent.Base, spec.Eyes, mood, -1);
                Faces.Eye(ink, x + gap / 2, y, 11 * size, 16.5f * size, spec.Accent.Base, spec.Eyes, mood, 1);
                mouth?.Invoke(ink, mood);
            }, mood);
    }

    /// <summary>An open mouth with teeth: w and h are its half sizes.</summary>
    public static void Maw(Ink ink, float x, float y, float w, float h, int fangs = 2)
    {
        using var maw = Shape.Blob($"{x - w} {y - h * 0.5f}!, {x} {y - h * 0.2f}, {x + w} {y - h * 0.6f}!, {x + w * 0.7f} {y + h * 0.7f}, {x} {y + h}, {x - w * 0.75f} {y + h * 0.7f}");
        // Tongue and teeth overshoot the mouth and are clipped to it; the outline goes on last to
        // cover the cut edges.
        ink.Mark(maw, Gum.Line).Within(maw, () =>
        {
            ink.Mark(Shape.Oval(x, y + h, w * 0.6f, h * 0.6f), Hex("#FF7F86"));
            for (int i = 0; i < fangs; i++)
            {
                // Spreads the teeth evenly over 1.25 w. A single tooth is centered separately,
                // because fangs - 1 would be a zero divisor. With x 20, w 15 and two fangs, the
                // centers are 10.6 and 29.4 and r is 4.3.
                float tx = x + (fangs == 1 ? 0 : (i / (fangs - 1f) - 0.5f) * w * 1.25f), r = w / (fangs + 1.5f);
                ink.Mark(Shape.Blob($"{tx - r} {y - h}!, {tx + r} {y - h}!, {tx} {y + h * 0.25f}!"), White.Base);
            }
        }).Line(maw, Ink.Outline, 3.5f);
    }

    /// <summary>
    /// The origin is the middle of the crown's base, and the tips rise from there.
    /// </summary>
    public static void Crown(Ink ink, float x, float y, float scale, Tone gem) => ink.At(x, y, () => ink
        .Solid(Shape.Blob("-46 0!, -58 -48!, -26 -28, 0 -64!, 26 -28, 58 -48!, 46 0!, 0 8"), Gold, 8, 4)
        .Solid(Shape.Oval(0, -18, 10, 11), gem, 4, 3).Solid(Shape.Oval(0, -66, 8, 8), gem, 3, 2), scale: scale);

    /// <summary>Two legs on the walking joints.</summary>
    public static void Feet(Rig rig, Tone leg, Tone shoe, float spread, float length, float width = 8)
    {
        // Places the leg joints itself, so Hip has to be placed by the caller, at about -length.
        // Both shoes reach further right than left: the toes point right.
        rig.Put(FarLeg, Hip, spread, 0); rig.Put(NearLeg, Hip, -spread, 0);
        foreach (var (name, j) in ((string, Joint)[])[("foot-far", FarLeg), ("foot-near", NearLeg)])
            rig.Add(name, j, ink => ink.Solid(Shape.Limb(0, -4, width, 0, length - 8, width), leg, 4, 0)
                .Solid(Shape.Blob($"{-width - 6} {length - 12}, 0 {length - 17}, {width + 12} {length - 12}, {width + 15} {length}, 0 {length + 3}, {-width - 7} {length}"),
                    shoe, 5, 2));
    }

    public static void Cheeks(Ink ink, float x, float y, float gap)
    {
        // Here gap is the distance from the center, not between the two as in Face.
        foreach (int s in (int[])[-1, 1]) ink.Mark(Shape.Oval(x + s * gap, y, 10, 6), Hex("#FF7A7A").Fade(0.4f));
    }

    public static SKPath Cloud(float x, float y, float rx, float ry, float r, int lobes)
    {
        var path = Shape.Oval(x, y, rx, ry);
        // Lobe widths cycle through r, 1.14 r and 1.28 r around the oval; with no lobes the plain
        // oval is returned.
        for (int i = 0; i < lobes; i++)
            path = path.Plus(Shape.Oval(x + MathF.Cos(i * MathF.Tau / lobes + 0.3f) * rx, y + MathF.Sin(i * MathF.Tau / lobes + 0.3f) * ry,
                r * (1 + i % 3 * 0.14f), r));
        return path;
    }

    public static void Quadruped(Rig rig, Tone skin, Tone hoof, float size)
    {
        rig.ShadowWidth = 104; rig.Put(Hip, Root, 0, -46); rig.Put(Tail, Torso, -88, -42); rig.Put(Joint.Head, Torso, 54, -52);
        rig.Put(FarArm, Torso, 52, -2); rig.Put(FarLeg, Torso, -34, -2); rig.Put(NearArm, Torso, 24, 2); rig.Put(NearLeg, Torso, -62, 2);
        // Size changes the thickness of the leg, not its length or the hoof, so the stance stays
        // the same.
        void Paw(string n, Joint j, Tone t) => rig.Add(n, j, ink => ink.Solid(Shape.Limb(0, -6, 19 * size, 0, 26, 16 * size), t, 6, 0)
            .Solid(Shape.Blob("-19 24, 0 19, 20 24, 27 36, 24 47, 0 48, -20 46"), hoof, 6, 2));
        // NearArm is placed above but gets no paw here.
        Paw("paw-far-front", FarArm, skin.Shade); Paw("paw-far-back", FarLeg, skin.Shade); Paw("paw-near-back", NearLeg, skin);
    }

    /// <summary>Heavy arms with fists, shared by the stone folk.</summary>
    public static void Fists(Rig rig, Tone skin, float reach, float y, Action<Ink>? mark = null)
    {
        rig.Put(FarArm, Torso, reach, y, -12);
        rig.Put(FarHand, FarArm, 0, 38, 4);
        rig.Put(NearArm, Torso, -reach, y, 12);
        rig.Put(NearHand, NearArm, 0, 38, -8);
        void Arm(string side, Joint upper, Joint lower)
        {
            rig.Add($"arm-{side}-upper", upper, ink => ink.Solid(Shape.Limb(0, 0, 19, 0, 30, 16), skin.Shade, 7, 3));
            // The mark is drawn on both fists, in hand coordinates and on top of the fist.
            rig.Add($"arm-{side}-lower", lower,
                ink => { ink.Solid(Shape.Blob("-26 -4!, 24 -8!, 34 28, 28 56!, -26 60!, -34 30"), skin, 11, 4); mark?.Invoke(ink); });
        }
        Arm("far", FarArm, FarHand); Arm("near", NearArm, NearHand);
    }

    public static void Glimmer(Rig rig, Joint joint, Tone glow, float size, params (float X, float Y)[] eyes)
    {
        foreach (var mood in Enum.GetValues<Mood>())
            rig.Add($"face-{mood.ToString().ToLowerInvariant()}", joint, ink =>
            {
                foreach (var (x, y) in eyes)
                    if (mood == Mood.Open) ink.Glow(x, y, 26 * size, glow.Base, 0.6f).Mark(Shape.Oval(x, y, 10 * size, 12 * size), glow.Light);
                    else ink.Line(Shape.Curve($"{x - 10 * size} {y}, {x + 10 * size} {y}"), glow.Light, 5);
            }, mood);
    }

    public static void Bricks(Ink ink, SKPath within, Tone t, float top, float bottom) => ink.Within(within, () =>
    {
        int row = 0;
        for (float y = top; y < bottom; y += 24, row++)
        {
            ink.Line(Shape.Curve($"-130 {y}!, 130 {y}!"), t.Line.Fade(0.55f), 3);
            // Odd rows shift by half a brick, 22 of 44. Lines cover -130 to 130, so a wider shape
            // would show bare edges.
            for (float x = -130 + row % 2 * 22; x < 130; x += 44) ink.Line(Shape.Curve($"{x} {y}!, {x} {y + 24}!"), t.Line.Fade(0.55f), 3);
        }
    });

    /// <summary>
    /// The origin is the foot of the candle, so scaling keeps it standing in place.
    /// </summary>
    public static void Candle(Ink ink, float x, float y, float size, Tone wax) => ink.At(x, y,
        () => ink.Solid(Shape.Blob("-9 0!, -9 -34!, 9 -34!, 9 0!"), wax, 4, 0)
        .Solid(Shape.Blob("-6 -38, -12 -54, 2 -80!, 13 -54, 7 -38"), "#FF9A3D", 0, 2, 3)
        .Mark(Shape.Blob("-3 -40, -4 -52, 2 -64!, 7 -50, 4 -40"), Hex("#FFF0A8")).Glow(0, -54, 44, Hex("#FFC86B"), 0.6f), scale: size);
}
