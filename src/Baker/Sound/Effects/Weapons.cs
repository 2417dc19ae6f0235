/*
 * Builds the attack sound of each weapon from a few layers, usually a movement of air with
 * something struck or plucked. Only the sword has two takes, made by one method with a different
 * pitch factor.
 */
using Baker.Sound.Instruments;
using static Baker.Sound.Effects.Tuned;
using static Baker.Sound.Instruments.Strokes;

namespace Baker.Sound.Effects;

/// <summary>The swing or shot of each kind of weapon.</summary>
public static class Weapons
{
    /// <summary>
    /// The swing starts first, and the ring and tap answer at about 0.06 s. With p = 1.13 the metal
    /// rises from 1500 to 1695 Hz, while the tap still ends on 210 Hz in both takes.
    /// </summary>
    static IEnumerable<Layer> Sword(double p, Random r) =>
        [
            new(Air(900 * p, 2600 * p, 1.2, 0.055, 0.024, r)), new(Metal(1500 * p, 0.045, 1, 1.47, 2.09), 0.06, -9, 0.15),
            new(Tone(330 * p, 210, 0.012, 0.015), 0.062, -7),
        ];

    /// <summary>
    /// The hammer swings for 0.08 s before three layers strike at that same moment; shift them
    /// together, or the blow falls apart.
    /// </summary>
    public static IEnumerable<Effect> All =>
    [
        new("weapon_sword_1", Level.Weapon, 0.05, r => Sword(1, r)),
        new("weapon_sword_2", Level.Weapon, 0.05, r => Sword(1.13, r)),
        new("weapon_hammer", Level.Weapon, 0.08, r => [new(Air(400, 1100, 1, 0.07, 0.02, r), 0, -7), new(Tone(340, 120, 0.025, 0.06), 0.08, 0),
            new(Drums.Hit("anvil"), 0.08, -7), new(Air(1400, 600, 0.8, 0.001, 0.03, r), 0.08, 0)]),
        new("weapon_bow", Level.Weapon, 0.04,
            r => [Note(PluckedString.Pizzicato, "D4"), new(Tone(420, 230, 0.02, 0.02), 0, -4), new(Air(1700, 3900, 1.8, 0.03, 0.045, r), 0.02, -4, 0.3)]),
        new("weapon_staff", Level.Weapon, 0.15, r => [.. Run(StruckBar.Celesta, "A5 D6 F6", 0, 0.03), new(Air(900, 2900, 1.8, 0.07, 0.04, r), 0, -6)]),
        new("weapon_blaster", Level.Weapon, 0.05,
            r => [new(Tone(1250, 340, 0.035, 0.035, 0.1)), new(Tone(480, 900, 0.03, 0.015), 0.06, -6, 0.2), new(Air(2600, 1200, 1, 0.002, 0.02, r), 0, -8)]),
        new("weapon_pan", Level.Weapon, 0.08,
            r => [new(Metal(392, 0.11, 1, 2.31, 3.68, 5.1), 0, 0), new(Tone(250, 140, 0.015, 0.03), 0, -1), new(Air(1500, 1000, 1, 0.001, 0.008, r), 0, -5)]),
    ];
}
