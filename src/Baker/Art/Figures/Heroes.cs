/*
 * Assembles a hero as a rig: Build hangs the joints on one another from Root outwards, then adds
 * named parts, each with a callback that paints it on an Ink at its joint. Parts go in from back
 * to front, so moving an Add call changes what covers what. The small helpers at the end fit the
 * drawings to head size, cheeks and girth.
 */
using Baker.Art.Core;
using static Baker.Art.Figures.Joint;

namespace Baker.Art.Figures;

/// <summary>Builds the part list of a two-legged hero.</summary>
public static class Heroes
{
    public static Rig Build(FigureSpec spec, bool fine = false)
    {
        var rig = new Rig(spec, fine);
        // Up is negative y, so Legs of 1 puts the hip 62 above Root, and longer legs lift
        // everything that hangs from it.
        float hip = -60 * spec.Legs - 2, g = spec.Girth, skull = -66;
        rig.Put(Hip, Root, 0, hip);
        rig.Put(Torso, Hip, 0, 0);
        rig.Put(Joint.Head, Torso, 2, -62);
        rig.Put(HairBack, Joint.Head, 0, skull);
        rig.Put(Cape, Torso, -4, -58);
        rig.Put(FarArm, Torso, -34 * g, -48, 34);
        rig.Put(FarHand, FarArm, 0, 19, -14);
        rig.Put(NearArm, Torso, 41 * g, -47, -50);
        rig.Put(NearHand, NearArm, 0, 20, -26);
        rig.Put(Held, NearHand, 0, 23, 76 + Weapons.Lean(spec.Weapon));
        rig.Put(FarLeg, Hip, 19 * g, 2, -4);
        rig.Put(NearLeg, Hip, -19 * g, 2, 4);
        rig.ShadowWidth = 60 * g;

        // These hats wrap the head, so the hair behind it is left out unless it is long.
        bool hooded = spec.Hat is Hat.Hood or Hat.BunnyHood or Hat.SharkHood or Hat.EmptyHood or Hat.OwlHood or Hat.FrogHood or Hat.DivingBell or Hat.Wool
            or Hat.Dandelion or Hat.LionMane;
        if (spec.Hat is Hat.Bobble or Hat.LionMane) rig.Add("hat-back", HairBack, ink => Scaled(ink, spec, () => Hats.Behind(ink, spec)));
        rig.Add("cape", Cape, ink => Outfits.OnBack(ink, spec));
        if (!hooded || spec.Hair is Hair.Long) rig.Add("hair-back", HairBack, ink => Scaled(ink, spec, () => Hairs.Behind(ink, spec)));
        rig.Add("arm-far-lower", FarHand, ink => Outfits.LowerArm(ink, spec));
        rig.Add("arm-far-upper", FarArm, ink => Outfits.UpperArm(ink, spec));
        rig.Add("leg-far", FarLeg, ink => Outfits.Leg(ink, spec));
        rig.Add("leg-near", NearLeg, ink => Outfits.Leg(ink, spec));
        rig.Add("torso", Torso, ink => Wide(ink, g, () => { Outfits.Trunk(ink, spec); Outfits.Sewing(ink, spec); Outfits.ChinShadow(ink); }));
        rig.Add("head", Joint.Head, ink => OnSkull(ink, spec, skull, () => Faces.DrawSkull(ink, spec)));
        // Each mood gets its own tagged face part, so a new enum value adds one without an edit
        // here.
        foreach (var mood in Enum.GetValues<Mood>())
            rig.Add($"face-{mood.ToString().ToLowerInvariant()}", Joint.Head, ink => OnSkull(ink, spec, skull, () => Faces.Draw(ink, spec, mood)), mood);
        rig.Add("hair-front", Joint.Head, ink => OnSkull(ink, spec, skull, () =>
        {
            if (spec.Mouth == Mouth.Beard) Faces.Beard(ink, spec.Colors.Hair);
            if (spec.Mouth == Mouth.Moustache) Faces.Moustache(ink, spec.Colors.Hair, spec.Look + 3);
            // Ears and horns go under the front hair, which covers their roots; other hats go over
            // it. The two tests are opposites, so the hair is drawn once.
            if (spec.Hat is not (Hat.CatEars or Hat.FoxEars or Hat.Horns)) Hairs.Front(ink, spec);
            Hats.Front(ink, spec);
            if (spec.Hat is Hat.CatEars or Hat.FoxEars or Hat.Horns) Hairs.Front(ink, spec);
        }));
        foreach (var (name, grip) in Weapons.Grips(spec.Weapon))
            rig.Add(name, Held, ink => Weapons.Draw(ink, spec, grip), grip: grip);
        rig.Add("arm-near-lower", NearHand, ink => Outfits.LowerArm(ink, spec));
        rig.Add("arm-near-upper", NearArm, ink => Outfits.UpperArm(ink, spec));
        return rig;
    }

    static void OnSkull(Ink ink, FigureSpec spec, float skull, Action draw) => ink.At(2, skull * spec.Head, draw, scale: spec.Head, wide: spec.Cheeks);
    static void Scaled(Ink ink, FigureSpec spec, Action draw) => ink.At(2, 0, draw, scale: spec.Head, wide: spec.Cheeks);
    /// <summary>
    /// Averaging with 1 halves the effect: girth 1.4 scales the torso by 1.2, while the arm and leg
    /// offsets take the full 1.4.
    /// </summary>
    static void Wide(Ink ink, float girth, Action draw) => ink.At(0, 0, draw, scale: (1 + girth) / 2);
}
