/*
 * Draws a pack as a button and plays its opening. Of stacks the layers from back to front: halo,
 * rays, floor, the container's back, the hero in a mask, the container's front and the cloth. Each
 * time it is enabled the cloth stirs, then Pull takes it away while Rise lifts the hero and
 * spreads the light.
 */
namespace ZovGame;

/// <summary>A basket or a crate under a cloth that stirs. The cloth is pulled off, and the hero comes up.</summary>
public sealed class PackPicture : Component
{
    /// <summary>
    /// The hero's centre moves from 560 / 2 - 300 = -20 to 560 / 2 - 30 = 250 above the mask's
    /// lower edge. That edge lies Rim above the button's bottom, and cuts off what would show below
    /// it.
    /// </summary>
    const float Width = 660, Height = 620, HeroHeight = 560, Rim = 190;
    const float PullAfter = 0.7f, PullSeconds = 0.5f, Ducked = -300, Risen = -30;

    static readonly Color Halo = Color.Hex(0xB5E2F8);

    public required Image Cloth;
    public required Showcase Hero;
    public required Rays Light;

    /// <param name="wrapping">Its pictures are named so, with "_back", "_front" and "_cloth".</param>
    public static Button Of(string wrapping, CreatureData hero, Area at)
    {
        var picture = new PackPicture
        {
            Cloth = Layer("cloth"),
            Hero = Skin.Figure("big/" + Path.GetFileName(hero.PrefabPath), At.Spot(Anchor.Bottom, Width, HeroHeight)),
            Light = Skin.Rays(At.Centre(720, 720, y: 10), Color.White),
        };
        return Skin.Catcher(at, picture, Skin.Click(),
            new RoundFill { Color = Halo, Radius = Height }.On(At.Centre(Height, Height, y: 10)), picture.Light,
            new Node("Floor", At.Spot(Anchor.Bottom, 700, 48, y: 22), new RoundFill { Color = Hues.Sand, Radius = 24 }),
            Layer("back"), new Node("Inside", At.Inset(top: -80, bottom: Rim), new Mask(), picture.Hero), Layer("front"), picture.Cloth);

        Image Layer(string name) =>
            Skin.Picture(Art.Picture($"Images/packs/{wrapping}_{name}"), At.Spot(Anchor.Bottom, Width, Height, y: Height / 2));
    }

    protected override void WhenEnabled()
    {
        // Sets the start at once, because the tween that raises the hero begins only after 0.8
        // seconds.
        Rise(0);
        // Three swings that widen up to 2.5 degrees. The sine ends at zero, which is also the
        // angle Pull starts from, so the cloth does not jump.
        this.Tween(PullAfter, share => Cloth.Node.Angle = 2.5f * share * MathF.Sin(share * MathF.Tau * 3), real: true);
        this.After(PullAfter, () => AudioModule.Instance.Sound_Custom("cloth_pull"), real: true);
        this.Tween(PullSeconds, Pull, delay: PullAfter, real: true);
        this.Tween(PullSeconds, Rise, Eases.OutBack, delay: PullAfter + 0.1f, real: true);
    }

    /// <summary>
    /// At 0 the cloth sits at (0, 310), its place in Of; at 1 it is at (420, 690), turned by -50
    /// degrees.
    /// </summary>
    void Pull(float share)
    {
        Cloth.Node.Area!.Anchored = new(420 * share * share, Height / 2 + 380 * Eases.OutQuad(share));
        Cloth.Node.Angle = -50 * share;
        Cloth.Color = Color.White.Fade(1 - share.Between(0.55f, 1));
    }

    /// <summary>
    /// OutBack carries share past 1 for a moment, so hero and rays overshoot and settle back.
    /// </summary>
    void Rise(float share)
    {
        Hero.Node.Area!.Anchored = new(0, HeroHeight / 2 + float.Lerp(Ducked, Risen, share));
        Light.Node.Scale = new(share, share, 1);
    }
}
