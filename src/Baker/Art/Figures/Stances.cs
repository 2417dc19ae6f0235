/*
 * Holds one fixed pose per stance and picks the one a figure stands in. The table is built once,
 * when the class is first used, and Of is the way in: heroes get the pose of their own stance,
 * other figures get Ready. Ready sets no joints, so it is the neutral pose that the rest depart
 * from.
 */
using static Baker.Art.Figures.Joint;

namespace Baker.Art.Figures;

/// <summary>Standing still in character. Motions blend these in: fully when idle, half when running, not at all in the middle of an attack.</summary>
public static class Stances
{
    /// <summary>
    /// A pose names just the joints it changes, and the numbers go by position, so their order
    /// matters. The indexer form means that a stance or joint entered twice does not throw: the
    /// later entry silently replaces the earlier one. A new Stance value needs an entry here before
    /// a hero can use it.
    /// </summary>
    static readonly Dictionary<Stance, Pose> All = new()
    {
        [Stance.Ready] = new(),
        [Stance.Proud] = new()
        { [Torso] = new(-5), [Head] = new(-4), [FarArm] = new(42, -4, 2), [FarHand] = new(-96), [NearLeg] = new(8, -4), [FarLeg] = new(-8, 4) },
        [Stance.Shoulder] = new()
        {
            [Torso] = new(-4),
            [Head] = new(-5, -3),
            [NearArm] = new(-10, 8, 2),
            [NearHand] = new(-44),
            [Held] = new(40),
            [FarArm] = new(30),
            [FarHand] = new(-80),
        },
        [Stance.Crouch] = new()
        {
            [Root] = new(0, 0, 6),
            [Hip] = new(0, 0, 8),
            [Torso] = new(13, 4),
            [Head] = new(-8, 4, 2),
            [NearLeg] = new(26, -8, -4, 1, 0.94f),
            [FarLeg] = new(-26, 8, -4, 1, 0.94f),
            [FarArm] = new(40),
            [NearArm] = new(14),
        },
        [Stance.Shy] = new()
        {
            [Torso] = new(2),
            [Head] = new(9, 2, 1),
            [FarArm] = new(-44),
            [FarHand] = new(-40),
            [NearLeg] = new(-5, 5),
            [FarLeg] = new(9, -5),
            [NearArm] = new(10),
        },
        [Stance.Float] = new()
        {
            [Root] = new(0, 0, -22),
            [Torso] = new(7),
            [Head] = new(-5),
            [NearLeg] = new(26),
            [FarLeg] = new(16),
            [FarArm] = new(34),
            [HairBack] = new(6),
            [Cape] = new(12),
        },
        [Stance.March] = new() { [Torso] = new(4), [NearLeg] = new(20), [FarLeg] = new(-22), [FarArm] = new(-32), [FarHand] = new(-30), [Head] = new(-4) },
        [Stance.Cheer] = new()
        { [Torso] = new(-4), [Head] = new(-6), [FarArm] = new(100, -4, -4), [FarHand] = new(34), [NearLeg] = new(6, -3), [FarLeg] = new(-12, 4) },
        [Stance.Slouch] = new()
        { [Torso] = new(9, -3, 2), [Head] = new(7, 5, 4), [FarArm] = new(-26), [NearArm] = new(8), [NearLeg] = new(4), [FarLeg] = new(-8) },
        [Stance.Mighty] = new()
        {
            [Hip] = new(0, 0, 4),
            [Torso] = new(-3),
            [Head] = new(0, 0, 2),
            [NearLeg] = new(17, -9),
            [FarLeg] = new(-17, 9),
            [FarArm] = new(30),
            [FarHand] = new(-26),
        },
    };

    /// <summary>
    /// Hands out the entry of the table itself, so treat the result as read-only. A hero whose
    /// stance has no entry ends in a KeyNotFoundException, while the stance of a non-hero is not
    /// even looked at.
    /// </summary>
    public static Pose Of(FigureSpec spec) => All[spec.IsHero ? spec.Stance : Stance.Ready];
}
