/*
 * Turns a time t into a pose for one way of attacking. A method builds a new Pose and sets the
 * joints that take part from Key lists of time and value pairs. The lists run from 0 to 1 and end
 * on the value they began with, so a figure leaves its stance and comes back to it. The peak is
 * not at one time for all: Shoot kicks at 0.38, Thrust lands at 0.42, Cast at 0.58. Grip and
 * ReachBack switch at times chosen to match the arm keys, so move them together. Special picks a
 * full leap for heroes and a squash and stretch for others.
 */
using static Baker.Art.Figures.Easing;
using static Baker.Art.Figures.Joint;

namespace Baker.Art.Figures;

/// <summary>Fast strike, long hold, soft return. Each way of fighting has a silhouette of its own at the moment of the strike (t = 0.45).</summary>
public static class Attacks
{
    /// <summary>
    /// The spacing of the keys makes the blow: Root goes from -12 to 26 between 0.3 and 0.45, then
    /// gives back just 4 until 0.7, which is the hold. ReachBack is on strictly between 0.1 and
    /// 0.36, around the arm's farthest point at 0.28; if that key moves, the window has to follow.
    /// Head runs against Torso (-10 against 17 at the strike) and the legs go opposite ways. Cape
    /// and HairBack peak at 0.55, a tenth later, so they trail behind the body.
    /// </summary>
    public static Pose Swing(float t) => new()
    {
        ReachBack = t is > 0.1f and < 0.36f,
        [Root] = new(0, Key(t, (0, 0), (0.3f, -12), (0.45f, 26), (0.7f, 22), (1, 0))),
        [Torso] = new(Key(t, (0, 0), (0.3f, -13), (0.45f, 17), (0.65f, 15), (1, 0))),
        [Head] = new(Key(t, (0, 0), (0.3f, 6), (0.45f, -10), (0.65f, -8), (1, 0))),
        [NearArm] = new(Key(t, (0, 0), (0.28f, -110), (0.45f, -10), (0.65f, -4), (1, 0)), Key(t, (0, 0), (0.28f, -30), (0.45f, 8), (1, 0)),
            Key(t, (0, 0), (0.12f, -34), (0.28f, -84), (0.36f, -60), (0.45f, 0), (1, 0))),
        [NearHand] = new(Key(t, (0, 0), (0.3f, -7), (0.45f, 0), (0.65f, 0), (1, 0))),
        [Held] = new(Key(t, (0, 0), (0.12f, 36), (0.28f, 60), (0.45f, 58), (0.65f, 62), (1, 0))),
        [FarArm] = new(Key(t, (0, 0), (0.3f, -50), (0.45f, 45), (0.65f, 40), (1, 0))),
        [NearLeg] = new(Key(t, (0, 0), (0.3f, 8), (0.45f, 24), (0.7f, 22), (1, 0))),
        [FarLeg] = new(Key(t, (0, 0), (0.3f, -14), (0.45f, -24), (0.7f, -22), (1, 0))),
        [Cape] = new(Key(t, (0, 0), (0.35f, -8), (0.55f, 30), (1, 0))),
        [HairBack] = new(Key(t, (0, 0), (0.35f, -8), (0.55f, 16), (1, 0))),
    };

    /// <summary>
    /// Sharper than Swing: Root covers 54 units, from -16 to 38, in 0.12 of the film. NearArm and
    /// Held work as a pair. While the arm goes from 58 to -12, Held goes from 24 to 92, and during
    /// the hold they shift by 4 in opposite directions, so their sum is 80 at both 0.42 and 0.65;
    /// change one and the other has to follow. FarArm and the legs have no key for the wind-up and
    /// head straight for the strike. Grip and ReachBack are not set here, and Cape peaks at 0.5,
    /// shortly after the hit.
    /// </summary>
    public static Pose Thrust(float t) => new()
    {
        [Root] = new(0, Key(t, (0, 0), (0.3f, -16), (0.42f, 38), (0.65f, 32), (1, 0))),
        [Torso] = new(Key(t, (0, 0), (0.3f, -8), (0.42f, 16), (0.65f, 14), (1, 0))),
        [NearArm] = new(Key(t, (0, 0), (0.3f, 58), (0.42f, -12), (0.65f, -8), (1, 0))),
        [Held] = new(Key(t, (0, 0), (0.3f, 24), (0.42f, 92), (0.65f, 88), (1, 0))),
        [FarArm] = new(Key(t, (0, 0), (0.42f, 50), (1, 0))),
        [NearLeg] = new(Key(t, (0, 0), (0.42f, 28), (0.65f, 26), (1, 0))),
        [FarLeg] = new(Key(t, (0, 0), (0.42f, -28), (0.65f, -26), (1, 0))),
        [Cape] = new(Key(t, (0, 0), (0.5f, 28), (1, 0))),
    };

    /// <summary>Bow: raise, draw until the whole body is a bow too, loose, follow through.</summary>
    public static Pose Draw(float t) => new()
    {
        Grip = t is > 0.12f and < 0.46f ? Grip.Drawn : t is >= 0.46f and < 0.8f ? Grip.Loose : Grip.Rest,
        [Root] = new(0, Key(t, (0, 0), (0.4f, -14), (0.5f, 12), (0.7f, 6), (1, 0)), 0, Key(t, (0, 1), (0.4f, 1.05f), (0.5f, 0.96f), (0.7f, 1), (1, 1)),
            Key(t, (0, 1), (0.4f, 0.96f), (0.5f, 1.05f), (0.7f, 1), (1, 1))),
        [Torso] = new(Key(t, (0, 0), (0.4f, -15), (0.46f, -16), (0.53f, 9), (0.72f, 5), (1, 0))),
        [Head] = new(Key(t, (0, 0), (0.4f, 9), (0.46f, 9), (0.53f, -7), (1, 0))),
        [NearArm] = new(Key(t, (0, 0), (0.2f, -34), (0.46f, -30), (0.53f, -44), (0.72f, -36), (1, 0)), Key(t, (0, 0), (0.4f, 16), (0.53f, 20), (1, 0))),
        [NearHand] = new(Key(t, (0, 0), (0.2f, 22), (0.7f, 22), (1, 0))),
        [Held] = new(Key(t, (0, 0), (0.2f, 18), (0.46f, 17), (0.53f, 18), (0.72f, 22), (1, 0)), Key(t, (0, 0), (0.3f, 8), (0.5f, 10), (1, 0))),
        [FarArm] = new(Key(t, (0, 0), (0.2f, -52), (0.46f, -52), (0.55f, 66), (0.75f, 56), (1, 0))),
        [NearLeg] = new(Key(t, (0, 0), (0.3f, 22), (0.75f, 18), (1, 0))),
        [FarLeg] = new(Key(t, (0, 0), (0.3f, -20), (0.75f, -18), (1, 0))),
        [HairBack] = new(Key(t, (0, 0), (0.4f, -6), (0.58f, 16), (1, 0))),
        [Cape] = new(Key(t, (0, 0), (0.4f, -8), (0.58f, 22), (1, 0))),
    };

    /// <summary>Guns: brace low, then the kick lifts the front foot.</summary>
    public static Pose Shoot(float t) => new()
    {
        [Root] = new(Key(t, (0, 0), (0.3f, 3), (0.38f, -9), (0.6f, -3), (1, 0)), Key(t, (0, 0), (0.28f, 12), (0.38f, -34), (0.62f, -18), (1, 0)),
            Key(t, (0, 0), (0.28f, 3), (0.38f, -8), (0.5f, 0), (1, 0)), Key(t, (0, 1), (0.28f, 1.06f), (0.38f, 0.93f), (0.55f, 1.02f), (1, 1)),
            Key(t, (0, 1), (0.28f, 0.93f), (0.38f, 1.06f), (0.55f, 0.99f), (1, 1))),
        [Torso] = new(Key(t, (0, 0), (0.28f, 12), (0.38f, -19), (0.65f, -2), (1, 0))),
        [Head] = new(Key(t, (0, 0), (0.28f, -6), (0.38f, 9), (0.65f, 0), (1, 0))),
        [NearArm] = new(Key(t, (0, 0), (0.2f, -14), (0.28f, -14), (0.38f, -4), (0.65f, -8), (1, 0)), Key(t, (0, 0), (0.28f, 10), (0.38f, 6), (1, 0)),
            Key(t, (0, 0), (0.38f, 6), (1, 0))),
        [Held] = new(Key(t, (0, 0), (0.2f, 8), (0.28f, 4), (0.38f, 2), (0.65f, 8), (1, 0))),
        [FarArm] = new(Key(t, (0, 0), (0.22f, -70), (0.38f, -50), (0.7f, -60), (1, 0))),
        [NearLeg] = new(Key(t, (0, 0), (0.28f, 20), (0.7f, 14), (1, 0))),
        [FarLeg] = new(Key(t, (0, 0), (0.28f, -18), (0.38f, -36), (0.7f, -16), (1, 0))),
        [HairBack] = new(Key(t, (0, 0), (0.42f, 18), (1, 0))),
        [Cape] = new(Key(t, (0, 0), (0.42f, 26), (1, 0))),
    };

    /// <summary>Staffs and books: gather low, rise on tiptoe, then bring the light down forward.</summary>
    public static Pose Cast(float t) => new()
    {
        [Root] = new(0, Key(t, (0, 0), (0.2f, -8), (0.5f, 0), (0.58f, 18), (0.78f, 14), (1, 0)),
            Key(t, (0, 0), (0.2f, 6), (0.44f, -38), (0.52f, -34), (0.6f, 0), (1, 0)),
            Key(t, (0, 1), (0.2f, 1.08f), (0.44f, 0.95f), (0.6f, 1.07f), (0.75f, 1), (1, 1)),
            Key(t, (0, 1), (0.2f, 0.9f), (0.44f, 1.07f), (0.6f, 0.92f), (0.75f, 1), (1, 1))),
        [Torso] = new(Key(t, (0, 0), (0.2f, 10), (0.46f, -14), (0.58f, 15), (0.78f, 12), (1, 0))),
        [Head] = new(Key(t, (0, 0), (0.2f, 8), (0.46f, -9), (0.58f, -4), (1, 0))),
        [NearArm] = new(Key(t, (0, 0), (0.2f, 26), (0.46f, -92), (0.58f, -34), (0.78f, -30), (1, 0)), Key(t, (0, 0), (0.46f, 6), (0.58f, 16), (1, 0)),
            Key(t, (0, 0), (0.46f, -20), (0.58f, 0), (1, 0))),
        [Held] = new(Key(t, (0, 0), (0.2f, -10), (0.46f, 96), (0.58f, 92), (0.78f, 84), (1, 0))),
        [FarArm] = new(Key(t, (0, 0), (0.2f, -20), (0.46f, 108), (0.58f, 30), (0.78f, 34), (1, 0))),
        [NearLeg] = new(Key(t, (0, 0), (0.46f, 16), (0.6f, 24), (0.78f, 20), (1, 0))),
        [FarLeg] = new(Key(t, (0, 0), (0.46f, 10), (0.6f, -22), (0.78f, -18), (1, 0))),
        [HairBack] = new(Key(t, (0, 0), (0.5f, -8), (0.66f, 16), (1, 0))),
        [Cape] = new(Key(t, (0, 0), (0.5f, 10), (0.66f, 26), (1, 0))),
    };

    /// <summary>Cards, wool, cups, sickles: the arm goes far back, whips over and the hand is empty until the thing returns.</summary>
    public static Pose Throw(float t) => new()
    {
        Grip = t is > 0.42f and < 0.82f ? Grip.Loose : Grip.Rest,
        ReachBack = t is > 0.12f and < 0.34f,
        [Root] = new(0, Key(t, (0, 0), (0.28f, -18), (0.44f, 28), (0.7f, 22), (1, 0)), Key(t, (0, 0), (0.34f, -14), (0.44f, 0), (1, 0))),
        [Torso] = new(Key(t, (0, 0), (0.28f, -20), (0.44f, 22), (0.7f, 16), (1, 0))),
        [Head] = new(Key(t, (0, 0), (0.28f, 10), (0.44f, -12), (0.7f, -8), (1, 0))),
        [NearArm] = new(Key(t, (0, 0), (0.28f, -128), (0.42f, -20), (0.5f, 22), (0.75f, 10), (1, 0)), Key(t, (0, 0), (0.28f, -34), (0.44f, 10), (1, 0)),
            Key(t, (0, 0), (0.28f, -60), (0.42f, 0), (1, 0))),
        [Held] = new(Key(t, (0, 0), (0.28f, 44), (0.42f, 70), (0.8f, 0), (1, 0))),
        [FarArm] = new(Key(t, (0, 0), (0.28f, -70), (0.44f, 60), (0.7f, 46), (1, 0))),
        [NearLeg] = new(Key(t, (0, 0), (0.28f, -10), (0.44f, 30), (0.7f, 26), (1, 0))),
        [FarLeg] = new(Key(t, (0, 0), (0.28f, 12), (0.44f, -30), (0.7f, -26), (1, 0))),
        [HairBack] = new(Key(t, (0, 0), (0.3f, -8), (0.52f, 18), (1, 0))),
        [Cape] = new(Key(t, (0, 0), (0.3f, -8), (0.52f, 30), (1, 0))),
    };

    /// <summary>Claws and tongues: a leap with both hands in front.</summary>
    public static Pose Pounce(float t) => new()
    {
        [Root] = new(Key(t, (0, 0), (0.25f, -6), (0.42f, 16), (0.6f, 4), (1, 0)), Key(t, (0, 0), (0.25f, -20), (0.45f, 54), (0.68f, 44), (1, 0)),
            Key(t, (0, 0), (0.25f, 8), (0.36f, -40), (0.5f, 0), (1, 0)), Key(t, (0, 1), (0.25f, 1.1f), (0.36f, 0.93f), (0.5f, 1.08f), (0.66f, 1), (1, 1)),
            Key(t, (0, 1), (0.25f, 0.86f), (0.36f, 1.1f), (0.5f, 0.9f), (0.66f, 1), (1, 1))),
        [Torso] = new(Key(t, (0, 0), (0.25f, -12), (0.42f, 24), (0.66f, 18), (1, 0))),
        [Head] = new(Key(t, (0, 0), (0.25f, 8), (0.42f, -20), (0.66f, -12), (1, 0))),
        [NearArm] = new(Key(t, (0, 0), (0.25f, -100), (0.42f, -8), (0.5f, 34), (0.7f, 24), (1, 0))),
        [FarArm] = new(Key(t, (0, 0), (0.25f, 100), (0.42f, -96), (0.66f, -70), (1, 0))),
        [NearLeg] = new(Key(t, (0, 0), (0.25f, 22), (0.38f, -26), (0.5f, 26), (1, 0))),
        [FarLeg] = new(Key(t, (0, 0), (0.25f, -22), (0.38f, -50), (0.5f, -24), (1, 0))),
        [Cape] = new(Key(t, (0, 0), (0.45f, 34), (1, 0))),
        [HairBack] = new(Key(t, (0, 0), (0.45f, 14), (1, 0))),
    };

    /// <summary>The big moment, one second: deep crouch, leap with a half turn of the body, hang in the air with arms wide, land heavily.</summary>
    public static Pose Special(float t, FigureSpec spec) => spec.IsHero ? new()
    {
        Grip = spec.Weapon == Weapon.Bow && t is > 0.3f and < 0.62f ? Grip.Drawn : Grip.Rest,
        [Root] = new(Key(t, (0, 0), (0.18f, 0), (0.36f, -12), (0.62f, -6), (0.72f, 8), (0.84f, 0), (1, 0)), 0,
            Key(t, (0, 0), (0.18f, 10), (0.36f, -96), (0.62f, -104), (0.72f, 0), (1, 0)),
            Key(t, (0, 1), (0.18f, 1.16f), (0.3f, 0.86f), (0.42f, 1), (0.62f, 1), (0.74f, 1.18f), (0.86f, 1), (1, 1)),
            Key(t, (0, 1), (0.18f, 0.78f), (0.3f, 1.18f), (0.42f, 1), (0.62f, 1), (0.74f, 0.8f), (0.86f, 1), (1, 1))),
        [Torso] = new(Key(t, (0, 0), (0.18f, 14), (0.36f, -10), (0.62f, -8), (0.74f, 12), (1, 0))),
        [Head] = new(Key(t, (0, 0), (0.36f, -10), (0.62f, -6), (0.74f, 4), (1, 0))),
        [NearArm] = new(Key(t, (0, 0), (0.18f, 40), (0.36f, -84), (0.62f, -76), (0.74f, 10), (1, 0))),
        [Held] = new(Key(t, (0, 0), (0.36f, 66), (0.62f, 60), (0.74f, 34), (1, 0))),
        [FarArm] = new(Key(t, (0, 0), (0.18f, -40), (0.36f, 112), (0.62f, 104), (0.74f, 40), (1, 0))),
        [NearLeg] = new(Key(t, (0, 0), (0.18f, 20), (0.36f, 44), (0.62f, 36), (0.74f, 26), (1, 0))),
        [FarLeg] = new(Key(t, (0, 0), (0.18f, -20), (0.36f, -34), (0.62f, -26), (0.74f, -26), (1, 0))),
        [Cape] = new(Key(t, (0, 0), (0.36f, -20), (0.62f, 20), (0.76f, -16), (1, 0))),
        [HairBack] = new(Key(t, (0, 0), (0.36f, -14), (0.6f, 10), (0.76f, -10), (1, 0))),
    }
    : new()
    {
        [Root] = new(5 * Wave(t * 6) * (t < 0.4f ? t * 2.5f : 0), 0, Key(t, (0, 0), (0.4f, 0), (0.52f, -70), (0.66f, 0), (1, 0)),
            Key(t, (0, 1), (0.4f, 1.22f), (0.52f, 0.84f), (0.68f, 1.28f), (0.82f, 0.96f), (1, 1)),
            Key(t, (0, 1), (0.4f, 0.74f), (0.52f, 1.24f), (0.68f, 0.7f), (0.82f, 1.05f), (1, 1))),
        [NearArm] = new(Key(t, (0, 0), (0.4f, 40), (0.52f, 110), (0.68f, -20), (1, 0))),
        [FarArm] = new(Key(t, (0, 0), (0.4f, -40), (0.52f, -110), (0.68f, 20), (1, 0))),
        [Head] = new(0, 0, Key(t, (0, 0), (0.4f, 4), (0.55f, -16), (0.68f, 8), (1, 0))),
        [Tail] = new(20 * Wave(t * 3)),
    };
}
