/*
 * Turns a clip name and a time into a Pose, a set of joint offsets built afresh on each call with
 * no state kept. Play is the entry for whole clips: it picks the recipe by clip, body and weapon,
 * then blends in the figure's stance with a weight that depends on the clip. Joint values come in
 * the order turn, x, y, width, height, where negative y is up, and those left out are not set by
 * the recipe. Key reads a track of (time, value) pairs, while Wave supplies the swinging motions.
 * Time has to stay within 0 to 1, since the fades are computed straight from it.
 */
using static System.MathF;
using static Baker.Art.Figures.Easing;
using static Baker.Art.Figures.Joint;

namespace Baker.Art.Figures;

/// <summary>Animation recipes: time runs from 0 to 1 over one cycle.</summary>
public static class Motions
{
    /// <summary>
    /// Breathing narrows the torso as it grows taller: at a Wave of 1 it is 0.988 wide and 1.022
    /// high. The second argument of Wave shifts the phase, so head, arms, hair and cape move out of
    /// step with the chest instead of as one block. The eyes shut only strictly between 0.86 and
    /// 0.93 of the cycle.
    /// </summary>
    public static Pose Idle(float t) => new()
    {
        Mood = t is > 0.86f and < 0.93f ? Mood.Blink : Mood.Open,
        [Torso] = new(0, 0, 0, 1 - 0.012f * Wave(t), 1 + 0.022f * Wave(t)),
        [Head] = new(1.2f * Wave(t, -0.12f), 0, -1.5f * Wave(t, -0.08f)),
        [HairBack] = new(2.5f * Wave(t, -0.22f)),
        [Cape] = new(3 * Wave(t, -0.2f)),
        [Tail] = new(7 * Wave(t, -0.2f)),
        [NearArm] = new(4 * Wave(t, -0.1f)),
        [FarArm] = new(-4 * Wave(t, -0.1f)),
        [Held] = new(2 * Wave(t, -0.2f)),
    };

    /// <summary>
    /// Near and far limbs take opposite signs so that they alternate. Abs keeps the body's bounce
    /// upwards, and the terms with 2 * t run at double rate, once per step rather than once per
    /// cycle. Min(0, ...) lets a foot rise but never sink below its rest height; as the two lifts
    /// share a phase with opposite signs, only one foot is up at a time: a Wave of 0.5 lifts the
    /// near leg by 4 and leaves the far leg at 0.
    /// </summary>
    public static Pose Run(float t) => new()
    {
        [Root] = new(0, 0, -9 * Abs(Wave(t))),
        [Torso] = new(9 + 2 * Wave(2 * t)),
        [Head] = new(-6 + 2 * Wave(2 * t, -0.15f)),
        [NearLeg] = new(-42 * Wave(t), 0, Min(0, -8 * Wave(t, 0.25f))),
        [FarLeg] = new(42 * Wave(t), 0, Min(0, 8 * Wave(t, 0.25f))),
        [NearArm] = new(13 * Wave(t)),
        [Held] = new(-6 - 9 * Wave(t, -0.1f)),
        [FarArm] = new(-38 * Wave(t)),
        [FarHand] = new(-30),
        [HairBack] = new(13 + 5 * Wave(2 * t, -0.2f)),
        [Cape] = new(24 + 7 * Wave(2 * t, -0.2f)),
        [Tail] = new(12 * Wave(2 * t, -0.2f)),
    };

    /// <summary>The whole clip list of a figure: idle, run, attack, special, hit, die. Stances are blended in here.</summary>
    public static Pose Play(string clip, float t, FigureSpec spec)
    {
        var stance = Stances.Of(spec);
        // Rises from 0 to 1 over the first 0.12 of the clip and falls back over the last 0.12. At
        // t = 0.03 it is 0.25, so an attack still carries 0.75 of the stance; from 0.12 to 0.88
        // the attack plays without it. This lets the clip begin and end in the stance that idle
        // shows.
        float edge = MathF.Min(1, MathF.Min(t, 1 - t) / 0.12f);
        // Any name not listed, not just "die", plays the fall, so a misspelt clip raises no error.
        // There the stance fades out early: its weight is 0.6 at t = 0.1 and 0 from t = 0.25 on.
        return clip switch
        {
            "idle" => Idle(t).With(stance, 1),
            "run" => (spec.Body == Body.Tumble ? Roll(t) : Run(t)).With(stance, 0.35f),
            "attack" => Attack(t, spec).With(stance, 1 - edge),
            "special" => Attacks.Special(t, spec).With(stance, 1 - edge),
            "hit" => Hit(t, spec).With(stance, 0.8f),
            _ => Fall(t, spec).With(stance, MathF.Max(0, 1 - t * 4)),
        };
    }

    /// <summary>
    /// The body decides first; only a hero's weapon matters, through the overload that takes a
    /// Weapon. Bodies not named here use Lunge, which squats to 0.78 of its height at 0.25, peaks
    /// 44 up at 0.36, is 50 forward at 0.45 and is back at rest at 1.
    /// </summary>
    public static Pose Attack(float t, FigureSpec spec) => spec.Body switch
    {
        Body.Hero => Attack(t, spec.Weapon),
        Body.Golem or Body.Machine or Body.Keelrock or Body.Kiln or Body.Oreling => Attacks.Swing(t),
        _ => Lunge(t),
    };

    /// <summary>
    /// Both recipes end away from rest, as the figure does not get up again. Die reaches -86
    /// degrees at 0.45, rebounds to -76 at 0.58 and lies at -86 from 0.72; Pop ends 1.5 wide and
    /// 0.12 high.
    /// </summary>
    public static Pose Fall(float t, FigureSpec spec) => spec.Body == Body.Hero ? Die(t) : Pop(t);

    /// <summary>One attack per kind of weapon.</summary>
    public static Pose Attack(float t, Weapon weapon) => weapon switch
    {
        Weapon.Bow => Attacks.Draw(t),
        Weapon.Blaster or Weapon.Rocket or Weapon.Lamp => Attacks.Shoot(t),
        Weapon.Staff or Weapon.MoonStaff or Weapon.SunStaff or Weapon.Snuffer or Weapon.Flag or Weapon.Dipper or Weapon.Book => Attacks.Cast(t),
        Weapon.Cards or Weapon.Needle or Weapon.Scythe or Weapon.Fan or Weapon.Ladle => Attacks.Throw(t),
        Weapon.Trident or Weapon.Dagger => Attacks.Thrust(t),
        Weapon.Claws or Weapon.Tongue => Attacks.Pounce(t),
        _ => Attacks.Swing(t),
    };

    /// <summary>Everybody takes a blow after his own nature.</summary>
    public static Pose Hit(float t, FigureSpec spec)
    {
        // The blow dies away in a straight line, and shake swings two and a half times under it:
        // at t = 0.1 the sine is 1 and fade 0.9, giving 0.9. Shake is zero at both ends, so parts
        // driven by it start and finish at rest. Factors such as Min(1, t * 6) do the same for
        // fade, easing it in over the first sixth of the clip.
        float fade = 1 - t, shake = Sin(t * 5 * PI) * fade;
        // A body missing from the lists gets the plain knock-back at the end, so a new kind works
        // before it has a reaction of its own. Every branch sets the Hurt mood.
        return spec.Body switch
        {
            Body.Hero => Hit(t),
            // Jelly travels through the body as a wave.
            Body.Slime or Body.Puddle or Body.Blot => new()
            {
                Mood = Mood.Hurt,
                [Root] = new(-4 * shake, -14 * fade * Min(1, t * 6), 0, 1 + 0.22f * shake, 1 - 0.24f * shake),
                [Head] = new(22 * shake),
                [Held] = new(16 * shake),
            },
            // Four legs rear up.
            Body.Beast or Body.ForestBoar or Body.NightcapWolf or Body.Cloudlamb => new()
            {
                Mood = Mood.Hurt,
                [Root] = new(Key(t, (0, 0), (0.3f, -17), (1, 0)), Key(t, (0, 0), (0.3f, -20), (1, 0)), Key(t, (0, 0), (0.3f, -8), (1, 0))),
                [Head] = new(Key(t, (0, 0), (0.3f, -20), (1, 0))),
                [NearArm] = new(-40 * fade * Min(1, t * 5)),
                [FarArm] = new(-54 * fade * Min(1, t * 5)),
                [Tail] = new(30 * shake),
            },
            // Feathers and pages fly up.
            Body.Bird or Body.Gull or Body.Admiral or Body.Librarian or Body.Bookmoth => new()
            {
                Mood = Mood.Hurt,
                [Root] = new(Key(t, (0, 0), (0.25f, -13), (1, 0)), Key(t, (0, 0), (0.25f, -18), (1, 0)), Key(t, (0, 0), (0.25f, -22), (0.6f, 0), (1, 0))),
                [NearArm] = new(70 * fade * Abs(Sin(t * 3 * PI))),
                [FarArm] = new(-70 * fade * Abs(Sin(t * 3 * PI))),
                [Head] = new(-10 * shake),
            },
            // Ghosts are blown thin and spring back.
            Body.Ghost or Body.Whistler or Body.Chandelier or Body.Mitten or Body.Clerk => new()
            {
                Mood = Mood.Hurt,
                [Root] = new(Key(t, (0, 0), (0.25f, -20), (0.6f, 7), (1, 0)), Key(t, (0, 0), (0.25f, -22), (1, 0)), 0, 1 - 0.2f * fade * Min(1, t * 6),
                    1 + 0.15f * fade * Min(1, t * 6)),
                [Head] = new(18 * shake),
                [NearArm] = new(40 * fade),
                [FarArm] = new(-40 * fade),
            },
            // Machines rattle, stones lean back as one piece.
            Body.Machine or Body.Clock or Body.Chest or Body.Tongs or Body.Stove or Body.Scales => new()
            {
                Mood = Mood.Hurt,
                [Root] = new(7 * shake, -8 * fade + 7 * shake),
                [Head] = new(-14 * shake, 0, -12 * fade * Min(1, t * 6)),
                [NearArm] = new(26 * shake),
                [FarArm] = new(-26 * shake),
            },
            Body.Plant or Body.Cactus or Body.Tumble => new()
            {
                Mood = Mood.Hurt,
                [Root] = new(-16 * shake, -8 * fade),
                [Head] = new(-22 * shake),
                [Tail] = new(-50 * fade * t * 3),
                [NearArm] = new(44 * fade),
                [FarArm] = new(-44 * fade),
            },
            _ => new()
            {
                Mood = Mood.Hurt,
                [Root] = new(Key(t, (0, 0), (0.25f, -11), (0.6f, 2), (1, 0)), Key(t, (0, 0), (0.25f, -12), (1, 0))),
                [NearArm] = new(22 * fade),
                [FarArm] = new(-22 * fade),
                [Head] = new(Key(t, (0, 0), (0.25f, -8), (1, 0))),
            },
        };
    }

    /// <summary>
    /// Reached through the public Hit when the body is Hero. Offsets start and end at 0 and scales
    /// at 1, so the clip closes at rest. Width and height pull against each other: 0.92 by 1.05 at
    /// the blow, then 1.04 by 0.96 on the rebound.
    /// </summary>
    static Pose Hit(float t) => new()
    {
        Mood = Mood.Hurt,
        [Root] = new(Key(t, (0, 0), (0.2f, -12), (1, 0)), Key(t, (0, 0), (0.2f, -24), (1, 0)), 0, Key(t, (0, 1), (0.2f, 0.92f), (0.5f, 1.04f), (1, 1)),
            Key(t, (0, 1), (0.2f, 1.05f), (0.5f, 0.96f), (1, 1))),
        [Head] = new(Key(t, (0, 0), (0.2f, -18), (0.5f, 6), (1, 0))),
        [NearArm] = new(Key(t, (0, 0), (0.2f, 44), (1, 0))),
        [FarArm] = new(Key(t, (0, 0), (0.2f, -44), (1, 0))),
        [FarLeg] = new(Key(t, (0, 0), (0.2f, -26), (1, 0))),
        [HairBack] = new(Key(t, (0, 0), (0.3f, -12), (1, 0))),
    };

    /// <summary>A ball of thorns does not walk.</summary>
    static Pose Roll(float t) => new() { [Root] = new(0, 0, -16 * Abs(Wave(t))), [Tail] = new(360 * t) };

    /// <summary>Heroes fall on their back and bounce once.</summary>
    static Pose Die(float t) => new()
    {
        Mood = Mood.Hurt,
        [Root] = new(Key(t, (0, 0), (0.45f, -86), (0.58f, -76), (0.72f, -86), (1, -86)), Key(t, (0, 0), (0.45f, 36), (1, 40)),
            Key(t, (0, 0), (0.2f, -50), (0.45f, -70), (0.58f, -84), (0.72f, -70), (1, -70))),
        [NearArm] = new(Key(t, (0, 0), (0.45f, -40), (1, -20))),
        [Held] = new(Key(t, (0, 0), (0.45f, 110), (1, 120))),
        [NearLeg] = new(Key(t, (0, 0), (0.45f, -24), (1, -10))),
        [FarLeg] = new(Key(t, (0, 0), (0.45f, 20), (1, 8))),
    };

    /// <summary>Monsters without a weapon crouch, leap and land.</summary>
    static Pose Lunge(float t) => new()
    {
        [Root] = new(Key(t, (0, 0), (0.25f, -5), (0.42f, 9), (0.6f, 0), (1, 0)), Key(t, (0, 0), (0.25f, -14), (0.45f, 50), (0.65f, 40), (1, 0)),
            Key(t, (0, 0), (0.25f, 0), (0.36f, -44), (0.5f, 0), (1, 0)),
            Key(t, (0, 1), (0.25f, 1.16f), (0.36f, 0.88f), (0.5f, 1.14f), (0.65f, 1), (1, 1)),
            Key(t, (0, 1), (0.25f, 0.78f), (0.36f, 1.16f), (0.5f, 0.84f), (0.65f, 1), (1, 1))),
        [NearArm] = new(Key(t, (0, 0), (0.25f, 34), (0.45f, -40), (1, 0))),
        [FarArm] = new(Key(t, (0, 0), (0.25f, -34), (0.45f, 40), (1, 0))),
        [Tail] = new(Key(t, (0, 0), (0.25f, 20), (0.45f, -20), (1, 0))),
    };

    /// <summary>Monsters swell and are pressed flat; the game covers the end with a puff.</summary>
    static Pose Pop(float t) => new()
    {
        Mood = Mood.Hurt,
        [Root] = new(0, 0, Key(t, (0, 0), (0.3f, -20), (0.5f, 0), (1, 0)), Key(t, (0, 1), (0.3f, 0.9f), (0.55f, 1.35f), (1, 1.5f)),
            Key(t, (0, 1), (0.3f, 1.18f), (0.55f, 0.42f), (1, 0.12f))),
    };
}
