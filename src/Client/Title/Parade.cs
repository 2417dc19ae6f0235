/*
 * Keeps the runners in place and turns the hill beneath them, which looks like running. Runners
 * and hill share one centre, set a radius below the origin, so the hill's top lies at the origin.
 * A timer makes the machine hop and lose coins.
 */
namespace ZovGame;

/// <summary>
/// The machine hops ahead and loses coins, the band runs after it, and the hill turns under them with the sights of the road.
/// </summary>
public sealed class Parade : Component
{
    /// <summary>
    /// At 11 degrees a second, a round takes about 33 seconds.
    /// </summary>
    const float Radius = 2.5f, Road = Radius - 0.42f, DegreesASecond = 11, HopEvery = 0.72f;
    /// <summary>
    /// Country spaces its groups 60 degrees apart, so six fill the circle; change both together.
    /// </summary>
    const int Sights = 6;

    public required Node Hill;
    public required MachineBody Machine;
    public required Particles Coins;

    protected override Node Tree()
    {
        Machine = Template.Make<MachineBody>();
        Machine.Coins = 0.85f;
        Machine.Smile = 1;
        Machine.Mercury = 0.6f;
        Machine.Pace = 2.5f;
        Coins = new Particles
        {
            Life = 1.15f,
            Speed = (1.5f, 2.5f),
            Heading = (98, 135),
            Gravity = new(0, -4.4f),
            Size = (0.12f, 0.16f),
            Spin = (-400, 400),
            Growth = static t => 1 - t.Between(0.85f, 1),
        }
            .On(new ParticleView { Sprite = Art.Prop("coin"), Layer = Layers.Bullet });
        Coins.Node.Position = new(-0.47f, 0.76f, 0);
        // Hung on the hull, so that the coins spring from the machine wherever it hops.
        Coins.Node.Parent = Machine.Hull;
        return new("Parade", this, new ViewFit(), new Node("Centre",
            Hill = new("Hill", [TitleSky.Show("hill", default, TitleSky.Far + 10), .. Enumerable.Range(0, Sights).SelectMany(Country)]),
            Upright(Machine.Node, -17.5f, Road, 1.05f, lean: 11),
            Upright(Cast.Make("big/pepper"), 4.5f, Road - 0.1f, 1.22f),
            Upright(Cast.Make("big/marlo"), 17, Road - 0.04f, 1.2f, lean: -9),
            Upright(Cast.Make("big/snow"), 28.5f, Road + 0.04f, 1.15f, lean: -18))
        { Position = new(0, -Radius, 0) });
    }

    protected override void WhenEnabled() => Every(HopEvery, () =>
    {
        Machine.Hop();
        Coins.Emit(4);
    });

    protected override void WhenStarted()
    {
        // Different starting points keep the runners out of step.
        foreach (var (i, runner) in Node.AllBelow<Animator>().Index()) runner.Play("run", i * 0.37f);
    }

    protected override void EachFrame() => Hill.Angle = (Hill.Angle + DegreesASecond * Clock.Delta) % 360;

    /// <summary>
    /// These lie behind the hill, whose order is higher, so it covers their feet. Halving and
    /// doubling rounds i down to even: group 3 gets tree_2 as its second tree.
    /// </summary>
    static Node[] Country(int i) =>
    [
        Upright(TitleSky.Show($"sight_{i}", default, TitleSky.Far + 5), -3 - i * 60, Radius - 0.09f, 0.92f),
        Upright(TitleSky.Show($"tree_{i}", default, TitleSky.Far + 6), -32 - i * 60, Radius - 0.04f, 0.9f),
        Upright(TitleSky.Show($"tree_{i / 2 * 2}", default, TitleSky.Far + 7), -44 - i * 60, Radius - 0.04f, 1.15f),
    ];

    /// <summary>Stands something on the hill, some degrees to the left of its top.</summary>
    static Node Upright(Node thing, float degrees, float radius, float size, float lean = 0)
    {
        // At 90 degrees the thing stands at (-radius, 0), turned by 90, so its feet still point at
        // the centre.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new("place", thing) { Position = new(-sin * radius, cos * radius, 0), Angle = degrees + lean, Scale = new(size, size, 1) };
    }
}
