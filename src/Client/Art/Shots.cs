/*
 * Adds a template for each bullet of the art index: an animator, a circle or capsule for its box,
 * and a picture below "spritepoint". Bullets with the same flight share one motion set, so the
 * clips keep no state and look up the picture below the node they are given.
 */
namespace ZovGame;

/// <summary>What is seen of bullets. Whoever flies one turns its "spritepoint"; the picture below it spins or stays upright by itself.</summary>
public static class Shots
{
    public const string Templates = "SkillEffectRes/bullet_";

    static readonly Clip Hit = new("hit", 0.2f, static (node, share) => Swell(node, share));

    internal static void Register(Assets assets)
    {
        var motions = Enum.GetValues<Flight>().ToDictionary(flight => flight, flight => new MotionSet("fly", Fly(flight), Hit));
        foreach (var (name, flight, radius, reach) in Art.Index.Bullets)
            assets.Add(Templates + name, () => new Node("bullet_" + name, new Animator { Motions = motions[flight] }, new BulletTest(),
                new Node("box", reach > 0 ? new Capsule { Radius = radius, Length = reach } : new Circle { Radius = radius }) { Layer = Layers.Bullet },
                new Node("spritepoint",
                    new Node("picture", new SpriteView
                    {
                        Sprite = assets.Sprite("Bullets/" + name),
                        Layer = flight == Flight.Ground ? Layers.Ground : Layers.Bullet
                    }))));
    }

    static Clip Fly(Flight flight) => new("fly", 0.6f, (node, share) =>
    {
        var picture = node.GetBelow<SpriteView>()!;
        // A hit leaves the picture clear and swollen; this makes it whole before it flies again.
        if (picture.Color.A < 255) Swell(node, 0);
        // A spin is one turn per loop. The upright kinds cancel their parent's angle: 30 degrees
        // there gives -30 here.
        if (flight == Flight.Spin) picture.Node.Angle = -360 * share;
        else if (flight is Flight.Upright or Flight.Ground or Flight.Fall) picture.Node.Angle = -picture.Node.Parent!.Angle;
    }, loop: true);

    /// <summary>
    /// At share 0 the picture is opaque and of plain size, at 1 invisible and half as large again.
    /// </summary>
    static void Swell(Node node, float share)
    {
        var picture = node.GetBelow<SpriteView>()!;
        picture.Color = picture.Color.WithAlpha(1 - share);
        picture.Node.Scale = new(new Vector2(1 + share / 2), 1);
    }
}
