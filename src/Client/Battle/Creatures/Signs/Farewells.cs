/*
 * Registers three death effects and poses their bits. Register gives each a clip that turns its
 * share into seconds and calls Burst, Dizzy or Dethrone, which set place, size and angle anew from
 * the time alone. No state is kept between frames. The poses find bits by node name and index, so
 * the names and counts given to Bits must match those they loop over.
 */
namespace ZovGame;

/// <summary>What a death throws up. Each hangs on the top point of a figure, and takes its size from how high that is.</summary>
public static class Farewells
{
    const int Puffs = 9, Sparks = 5, Coins = 9, Stars = 3;
    const float PuffSeconds = 0.5f, CrownSeconds = 1.9f, StarSeconds = 1.7f;
    /// <summary>The turn from one flying bit to the next, by which no two ever take the same way.</summary>
    const float GoldenAngle = 2.4f;

    internal static void Register(Assets assets)
    {
        Add("die_puff", Poise.BurstsAfter + PuffSeconds, Burst, Cloud);
        Add("die_stars", StarSeconds, Dizzy, () => [Bits("star", Stars, order: 2)]);
        Add("die_crown_off", CrownSeconds, Dethrone,
            () => [.. Cloud(), Bits("coin", Coins, order: 3), Bits("crown", 1, order: 4)]);

        void Add(string name, float seconds, Action<Node, float> pose, Func<Node[]> bits)
        {
            // The poses think in seconds: halfway through die_stars, 0.5 becomes 0.85. The motion
            // set is shared by all copies of an effect, while the bits are made for each.
            var motions = new MotionSet(name, new Clip(name, seconds, (node, share) => pose(node, share * seconds)));
            assets.Add(Films.Effects + name, () => new Node(name, [new Animator { Motions = motions }, .. bits()]));
        }
    }

    static Node[] Cloud() => [Bits("puff", Puffs, order: 2), Bits("star", Sparks, order: 3)];

    static Node Bits(string picture, int count, int order) => new(picture, [.. Enumerable.Range(0, count).Select(_ =>
        new Node("bit", new SpriteView { Sprite = Art.Prop(picture), Layer = Layers.Bullet, Order = order }))]);

    /// <summary>
    /// The effect's own origin is the top point, so minus this height is the floor.
    /// </summary>
    static float Height(Node effect) => effect.Parent!.Position.Y;

    /// <summary>1 when the figure has its back to the right.</summary>
    static float Backwards(Node effect) => -effect.Parent!.Parent!.Find("flipX")!.Scale.X;

    static void Put(Node bit, Vector2 at, float size, float angle = 0)
    {
        bit.Position = new(at, 0);
        bit.Scale = new(size, size, 1);
        bit.Angle = angle;
    }

    static void Burst(Node effect, float time)
    {
        // The cloud starts 0.05 seconds before a monster's body is switched off, so that it hides
        // the vanishing.
        float height = Height(effect), share = time.Between(Poise.BurstsAfter - 0.05f, Poise.BurstsAfter + PuffSeconds);
        // Swell opens in the first tenth and is back at zero at the end, so nothing shows before
        // or after the burst.
        float flown = Eases.OutCubic(share), swell = share.Between(0, 0.1f) * (1 - share * share * share);
        var middle = new Vector2(0, -0.66f * height);
        var puffs = effect.Find("puff")!.Children;
        var sparks = effect.Find("star")!.Children;
        for (int i = 0; i < Puffs; i++)
        {
            // The root spreads the puffs evenly over a disc: puff 0 stays in the middle, puff 2
            // goes half way out, puff 8 to the rim.
            var way = Way(i) * MathF.Sqrt(i / (Puffs - 1f)) * new Vector2(1, 0.75f);
            var drift = way * (0.22f + 0.3f * flown) + new Vector2(0, 0.2f * share);
            Put(puffs[i], middle + height * drift, height * (5.4f - 0.3f * i) * swell, i * 40);
        }
        // The half step sends the sparks out between the ways of the puffs.
        for (int i = 0; i < Sparks; i++) Put(sparks[i], middle + Way(i + 0.5f) * height * (0.3f + 0.7f * flown), 0.6f * swell, 200 * flown);
    }

    /// <summary>The crown leaps out of the cloud, bounces twice and lies askew, in a shower of what the boss had saved.</summary>
    static void Dethrone(Node effect, float time)
    {
        Burst(effect, time);
        float floor = -Height(effect);
        float since = time - Poise.BurstsAfter;
        float shown = since < 0 ? 0 : 1 - time.Between(CrownSeconds - 0.2f, CrownSeconds);
        var coins = effect.Find("coin")!.Children;
        for (int i = 0; i < Coins; i++)
        {
            // Each coin takes a little longer than the one before, from 0.8 seconds up to 1.12, so
            // they do not settle together.
            float share = since.Between(0, 0.8f + 0.04f * i);
            // Floor is negative, so the coins start a third of the height above the ground.
            var hop = new Vector2(0, floor + Hops(share, -floor / 3, 0.3f + 0.06f * (i % 4)));
            var roll = Way(i) * new Vector2(0.45f, 0.16f) * Eases.OutQuad(share);
            Put(coins[i], hop + roll, 0.68f * shown);
        }

        float flight = since.Between(0, 1), rolled = Eases.OutQuad(flight), side = Backwards(effect);
        var place = new Vector2(side * 0.2f * rolled, floor + 0.04f - 0.14f * rolled + Hops(flight, -floor * 0.7f, 1.05f));
        // The crown rolls to the side of the figure's back. 738 degrees are two full turns and 18
        // more, which leave it askew.
        Put(effect.Find("crown")!.Children[0], place, shown * (1 + 0.5f * Eases.Hump(flight.Between(0, 0.62f))), -side * 738 * rolled);
    }

    static void Dizzy(Node effect, float time)
    {
        // The stars circle 0.3 above the floor, on the side of the back.
        var head = new Vector2(Backwards(effect) * 0.24f, 0.3f - Height(effect));
        // Grows from 0.3 to 0.45 seconds and shrinks away over the last 0.3.
        float size = time.Between(0.3f, 0.45f) - time.Between(StarSeconds - 0.3f, StarSeconds);
        var stars = effect.Find("star")!.Children;
        for (int i = 0; i < Stars; i++)
        {
            var (sin, cos) = MathF.SinCos(time * 7 + i * MathF.Tau / Stars);
            // The flat circle looks deep because a star at its upper, far side is smaller, 0.5
            // against 0.74 at the near one.
            Put(stars[i], head + new Vector2(0.12f * cos, 0.035f * sin), size * (0.62f - 0.12f * sin), time * 200);
        }
    }

    static Vector2 Way(float number) => new(MathF.Cos(number * GoldenAngle), MathF.Sin(number * GoldenAngle));

    /// <summary>The height of something that is thrown up from a height, and bounces twice.</summary>
    static float Hops(float share, float from, float arc) => share switch
    {
        < 0.62f => from * (1 - share / 0.62f) + arc * Eases.Hump(share / 0.62f),
        < 0.87f => 0.2f * arc * Eases.Hump(share.Between(0.62f, 0.87f)),
        _ => 0.05f * arc * Eases.Hump(share.Between(0.87f, 1)),
    };
}
