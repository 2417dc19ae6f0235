/*
 * Draws the floor graphics of a hero drag: a plate that grows in and then sways while enabled, and
 * the static rings from Mark, both laid out as flat discs through Floor.
 */
namespace ZovGame;

/// <summary>The golden plate on the slot where a carried hero would land.</summary>
[Template(TeamDrag.EffectGoPaht)]
public sealed class SlotLight : Component
{
    /// <summary>How flat a circle on the floor looks.</summary>
    const float Tilt = 0.36f;

    public required Node Light;

    float age;

    /// <summary>
    /// Order 2 against Mark's 1, since plate and ring can lie on the same slot.
    /// </summary>
    protected override Node Tree() => new("select_light", this, Light = new("Light",
        new Node("Glow", new SpriteView { Sprite = Art.Prop("glow"), Size = new(1.2f, 0.56f), Layer = Layers.Ground }),
        Floor(order: 2, Disc(58, Lacquer.Ink, -5), Disc(58, Lacquer.Ink, 3),
            Disc(55, Lacquer.Sun.Lip, -3), Disc(55, Lacquer.Sun.Face, 1.5f),
            Disc(45, Color.White, 1.5f), Disc(39, Lacquer.Sun.Light, 1.5f)),
        new Node("Rays", Films.Make("ready")) { Position = new(0, 0.26f, 0) }));

    protected override void WhenEnabled()
    {
        // Each enabling starts the growth again from nothing.
        age = 0;
        Light.Scale = Vector3.Zero;
    }

    protected override void EachFrame()
    {
        age += Clock.Frame;
        // The sine outlasts the growth and sways the scale by 0.03 either way, about every 0.7
        // seconds (2π / 9).
        Light.Scale = new(Eases.OutBack(age.Between(0, 0.14f)) + 0.03f * MathF.Sin(age * 9));
    }

    /// <summary>A pale ring that shows a slot during a drag, also an empty one.</summary>
    public static Node Mark(Vector3 place) =>
        new("Mark", Floor(order: 1, Disc(54, Lacquer.Ink.WithAlpha(0.2f), -4), Disc(54, Hues.Cream), Disc(45, Lacquer.Sand.Lip),
            Stroke(22, 7), Stroke(4, 28)))
        { Position = place };

    /// <summary>
    /// A hundred canvas pixels make one world unit, and Tilt flattens heights and offsets alike: a
    /// disc of 58 appears 0.58 wide and about 0.21 high.
    /// </summary>
    static Node Floor(int order, params ReadOnlySpan<Thing?> discs) =>
        new("Floor",
            [At.Centre(0, 0), new WorldCanvas { Layer = Layers.Ground, Order = order }, .. discs])
        { Scale = new(0.01f, 0.01f * Tilt, 1) };

    /// <summary>
    /// Mark crosses two of these into a plus. The upright is drawn long because Tilt shortens it:
    /// 28 shows as about 0.1 units.
    /// </summary>
    static Node Stroke(float width, float height) =>
        new("Stroke", At.Centre(width, height), new RoundFill { Color = Hues.Cream, Radius = 2, Catches = false });

    static Node Disc(float width, Color color, float y = 0) =>
        new("Disc", At.Centre(width, width, 0, y), new RoundFill { Color = color, Radius = width / 2, Catches = false });
}
