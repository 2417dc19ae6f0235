/*
 * Draws the mark as a pure function of its age in seconds. Enabling sets the first pose, and
 * unless Still is set, a routine then poses it anew in each frame while timers change the coin's
 * picture and throw the sparks.
 */
namespace ZovGame;

/// <summary>Our mark: a coin is tossed into a cog, and winks.</summary>
public sealed class LogoMark : Component
{
    const float Lands = 0.7f, Winks = 1.05f, Looks = 1.45f;

    public required Image Coin, Cog;
    public required Rays Rays;
    public required Particles Sparks;
    /// <summary>The coin is in its cog from the beginning.</summary>
    public bool Still;

    protected override Node Tree() => new("Mark", this, At.Centre(600, 600, 0, 60),
        Rays = Skin.Rays(At.Centre(1200, 1200), Lacquer.Plum.Light.Fade(0.6f)),
        Cog = Skin.Picture(Picture("cog"), At.Centre(580, 580)),
        Sparks = new Particles
        {
            Life = (0.5f, 0.8f),
            Speed = (1100, 1700),
            Drag = 3.5f,
            Size = (40, 90),
            Spin = (-200, 200),
            Growth = static t => 1 - t * t,
            Colors = [Hues.PaleGold],
        }
            .On(At.Fill(), new ParticleImage { Sprite = Art.Prop("spark") }),
        Coin = Skin.Picture(Picture("coin"), At.Centre(396, 396)));

    /// <summary>
    /// Pose(0) scales the coin, cog and rays to nothing, so none of them shows before the toss
    /// begins. Still has to be set before this runs.
    /// </summary>
    protected override void WhenEnabled() => Pose(Still ? Looks : 0);

    protected override void WhenStarted()
    {
        if (!Still) Run(Toss());
    }

    /// <summary>In real time like the logo's fades, and like them from the frame after the first, which is a long one.</summary>
    IEnumerator<Wait> Toss()
    {
        // The timers and the start time are taken after this wait, in the same frame, so sparks
        // and wink match the pose.
        yield return Wait.Frame;
        After(Lands, () => Sparks.Emit(16), real: true);
        After(Winks, () => Coin.Sprite = Picture("wink"), real: true);
        After(Looks, () => Coin.Sprite = Picture("coin"), real: true);
        for (double start = Clock.Real; ;)
        {
            Pose((float)(Clock.Real - start));
            yield return Wait.Frame;
        }
    }

    void Pose(float age)
    {
        float flight = age.Between(0, Lands);
        float settling = age.Between(Lands, Lands + 0.35f);
        // One swing that dies away: a quarter through settling it is 0.16 * 1 * 0.75 = 0.12, so
        // the coin is 1.12 wide and 0.88 high.
        float squash = 0.16f * MathF.Sin(settling * MathF.Tau) * (1 - settling);
        Coin.Node.Area!.Anchored = new(0, 520 * Eases.Hump(flight) - 420 * (1 - flight));
        // Two whole flips per flight end at a cosine of 1, face up. The last factor lets the coin
        // grow in the first quarter.
        Coin.Node.Scale = new(new Vector2(1 + squash, MathF.Cos(flight * 2 * MathF.Tau) - squash) * flight.Between(0, 0.25f), 1);
        Coin.Node.Angle = -12 * Eases.Hump(age.Between(Winks - 0.1f, Looks + 0.1f));
        Cog.Node.Scale = new(new Vector2(Eases.OutBack(age.Between(Lands - 0.3f, Lands + 0.1f))), 1);
        Rays.Node.Scale = new(new Vector2(Eases.OutCubic(settling)), 1);
        Cog.Node.Angle = -20 * age - 60 * Eases.OutCubic(age.Between(Lands, Looks));
    }

    public static Sprite Picture(string name) => Stage.Current.Assets.Sprite("Logo/" + name);
}
