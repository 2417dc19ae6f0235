/*
 * Builds a scene of a machine and three runners on a round hill, then keeps it moving. Tree places
 * them around one centre, Radius below the origin, and fills the fields that the later callbacks
 * use. The runners are siblings of the hill node, so they keep their places while it turns and
 * carries the scenery from right to left.
 */
namespace ZovGame;

/// <summary>The machine hops ahead and loses coins, the band runs after it, and the hill turns under them with the sights of the road.</summary>
public sealed class Parade : Component
{
    const float Radius = 2.5f, Road = Radius - 0.42f, DegreesASecond = 11, HopEvery = 0.72f;
    /// <summary>
    /// Country sets them 60 degrees apart, which closes the circle evenly only with six.
    /// </summary>
    const int Sights = 6;

    public required Node Hill;
    public required MachineBody Machine;
    public required Particles Coins;

    protected override Node Tree()
    {
        Machine = Template.Make<MachineBody>();
        (Machine.Coins, Machine.Smile, Machine.Mercury, Machine.Pace) = (0.85f, 1, 0.6f, 2.5f);
        // A coin outlives one hop interval but not two (1.05 against 0.72 and 1.44), so at most
        // two bursts overlap.
        Coins = new Particles { Life = 1.05f, Speed = (1.3f, 2), Heading = (105, 140), Gravity = new(0, -4.4f), Size = (0.12f, 0.16f), Spin = (-400, 400), Growth = static t => 1 - t.Between(0.85f, 1) }
            .On(new ParticleView { Sprite = Art.Prop("coin"), Layer = Layers.Bullet });
        (Coins.Node.Position, Coins.Node.Parent) = (new(-0.47f, 0.76f, 0), Machine.Hull);
        return new("Parade", this, new ViewFit(), new Node("Centre",
            Hill = new("Hill", [TitleSky.Show("hill", default, TitleSky.Far + 10), .. Enumerable.Range(0, Sights).SelectMany(Country)]),
            Upright(Machine.Node, -16, Road, 1.08f, lean: 10),
            Upright(Cast.Make("big/rhea"), 6.5f, Road - 0.12f, 1.3f),
            Upright(Cast.Make("big/pepper"), 17, Road + 0.1f, 1.25f, lean: -4),
            Upright(Cast.Make("big/marlo"), 29.5f, Road - 0.06f, 1.25f, lean: -10))
        { Position = new(0, -Radius, 0) });
    }

    protected override void WhenEnabled() => Every(HopEvery, () =>
    {
        Machine.Hop();
        Coins.Emit(4);
    });

    protected override void WhenStarted()
    {
        foreach (var (i, runner) in Node.AllBelow<Animator>().Index()) runner.Play("run", i * 0.37f);
    }

    /// <summary>
    /// A full turn takes about 33 seconds, and a new sight comes up every 5.5.
    /// </summary>
    protected override void EachFrame() => Hill.Angle += DegreesASecond * Clock.Delta;

    /// <summary>
    /// Integer division lets neighbours share the third tree: 0 and 1 take tree_0, 2 and 3 take
    /// tree_2.
    /// </summary>
    static Node[] Country(int i) =>
    [
        Upright(TitleSky.Show($"sight_{i}", default, TitleSky.Far + 5), 13 - i * 60, Radius - 0.09f, 0.62f),
        Upright(TitleSky.Show($"tree_{i}", default, TitleSky.Far + 6), -12 - i * 60, Radius - 0.04f, 0.62f),
        Upright(TitleSky.Show($"tree_{i / 2 * 2}", default, TitleSky.Far + 7), -22 - i * 60, Radius - 0.04f, 0.8f),
    ];

    /// <summary>Stands something on the hill, some degrees to the left of its top.</summary>
    static Node Upright(Node thing, float degrees, float radius, float size, float lean = 0)
    {
        // Zero is the top and left is positive: -16 degrees on Road gives x 0.57, y 2.0.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new("place", thing) { Position = new(-sin * radius, cos * radius, 0), Angle = degrees + lean, Scale = new(size, size, 1) };
    }
}
