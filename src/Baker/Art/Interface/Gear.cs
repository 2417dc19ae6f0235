/*
 * Makes the three icons of each hero from the same FigureSpec that describes the figure. Weapon
 * and Hat reuse the drawing code of the figures and only turn it or put a backing behind it, with
 * a lily pad or a cloak where a hero has no such piece. All joins them with the keepsake under
 * names made from the hero's slug.
 */
using Baker.Art.Core;
using Baker.Art.Figures;

namespace Baker.Art.Interface;

/// <summary>Three pieces for each hero: what he fights with, what he wears on his head, and a keepsake.</summary>
public static class Gear
{
    /// <summary>
    /// Long arms lean 35 degrees left, the lamp stands upright and the rest lean 40 degrees right.
    /// </summary>
    public static Stamp Weapon(FigureSpec hero) => hero.Weapon == Figures.Weapon.Tongue
        ? new(LilyPad)
        : new(ink => ink.At(0, 0, () => Weapons.Draw(ink, hero),
            hero.Weapon is Figures.Weapon.Bow or Figures.Weapon.Blaster or Figures.Weapon.Rocket ? -35 : hero.Weapon == Figures.Weapon.Lamp ? 0 : 40));

    /// <summary>Ribbert fights with his tongue; what he carries is a piece of home.</summary>
    static void LilyPad(Ink ink)
    {
        ink.Solid(Shape.Blob("-50 10, -34 -16, 8 -24, 46 -8, 52 14, 30 32, 14 14!, 4 38, -30 34"), "#6FBF5A", 9, 4)
            .Line(Shape.Curve("12 10, -20 -4"), Tone.Of("#6FBF5A").Shade, 4).Line(Shape.Curve("12 10, -14 24"), Tone.Of("#6FBF5A").Shade, 4);
        // Five petals fan out 35 degrees apart from one point, the second and fourth lighter; the
        // yellow middle then covers their feet.
        foreach (float a in (float[])[-70, -35, 0, 35, 70])
            ink.At(4, 2, () => ink.Solid(Shape.Blob("-9 0, -13 -24, 0 -44!, 13 -24, 9 0"), a is -35 or 35 ? "#FFB0D0" : "#FF8FB8", 5, 3), a);
        ink.Solid(Shape.Oval(4, -2, 10, 8), "#FFD84F", 3, 2);
    }

    public static Stamp Hat(FigureSpec hero) => new(ink =>
    {
        if (hero.Hat == Figures.Hat.None) { Trinkets.Cloak(ink, hero.Colors.Cloth, hero.Colors.Hair, hero.Accent); return; }
        // These hats get a dark oval behind them, drawn first so that it shows only where the hat
        // leaves it open.
        if (hero.Hat is Figures.Hat.EmptyHood or Figures.Hat.OwlHood or Figures.Hat.BunnyHood or Figures.Hat.SharkHood or Figures.Hat.FrogHood
            or Figures.Hat.DivingBell or Figures.Hat.Wool or Figures.Hat.Sunflower or Figures.Hat.Dandelion)
            ink.Solid(Shape.Oval(12, 8, 76, 70), "#4B3D6E", 12, 0);
        Hats.Front(ink, hero);
    });

    /// <summary>
    /// The query runs anew each time it is walked, so its stamps are not shared between walks.
    /// </summary>
    public static IEnumerable<(string Name, Stamp Icon)> All =>
        Roster.Heroes.SelectMany(h => new[] { ($"{h.Slug}_weapon", Weapon(h)), ($"{h.Slug}_garment", Hat(h)), ($"{h.Slug}_keepsake", Keepsakes.Of(h.Slug)) });
}
