/*
 * Tests when colliders report touching and parting, in which order, and how shapes and bodies
 * move. Most scenes are built by Shape, which puts circles at the origin, where they overlap at
 * once. An Ear on the body's node writes what it hears to the shared list Heard, and News hands
 * that list over and empties it. Nothing is reported until the game runs a step, so each test sets
 * its scene first and runs it afterwards.
 */
namespace Engine.Tests;

public sealed class BodiesTests : StageTest
{
    [Fact]
    public void AShapePutDownInsideAnotherTouchesAtTheNextStepAndOnceUntilItStartsAfresh()
    {
        Shape("hero");
        var bullet = Shape("bullet");
        Assert.Empty(Heard);
        Game.Run(0.1f);
        Assert.Equal(["hero touched bullet", "bullet touched hero"], News());

        // Switching off and on between two steps makes the bullet start afresh, so the touch is
        // told again although nothing has moved.
        bullet.Active = false;
        bullet.Active = true;
        Game.Run(0.1f);

        Assert.Equal(["hero touched bullet", "bullet touched hero"], News());
    }

    [Fact]
    public void PartingsComeBeforeTouchesAndOlderBulletsBeforeNewer()
    {
        // The bullets lie on one another and would otherwise fill the list with their own touches.
        Game.Stage.Bodies.Ignore("bullet", "bullet");
        var hero = Shape("hero");
        var old = Shape("old", "bullet");
        Game.Run(0.1f);
        News();

        // The targets of a chained assignment are evaluated from left to right, so "first" is made
        // before "second". Hero and both bullets move to 3 while "old" stays at the origin, which
        // parts it from the hero.
        Shape("first", "bullet").Position = Shape("second", "bullet").Position = hero.Position = new(3, 0, 0);
        // A disabled Ear hears nothing, so the parting is told from the hero's side alone.
        old.Get<Ear>()!.Enabled = false;
        Game.Run(0.1f);

        Assert.Equal(["hero left old", "hero touched first", "first touched hero", "hero touched second", "second touched hero"], Heard);
    }

    [Theory, InlineData("switched off"), InlineData("destroyed"), InlineData("shot anew")]
    public void ABulletThatIsSpentByItsFirstHitHasNoSecond(string fate)
    {
        Game.Stage.Bodies.Ignore("hero", "hero");
        Shape("a", "hero");
        Shape("b", "hero");
        // The bullet is spent while it hears of "a", before the pair with "b" is told. In the last
        // case it is live again by then, but at 9, where its overlap with "b" no longer holds.
        Shape("bullet").Get<Ear>()!.Spend = fate switch
        {
            "switched off" => bullet => bullet.Active = false,
            "destroyed" => bullet => bullet.Destroy(),
            _ => bullet => (bullet.Active, bullet.Position, bullet.Active) = (false, new(9, 0, 0), true),
        };

        Game.Run(0.1f);

        Assert.Equal(["a touched bullet", "bullet touched a"], Heard);
    }

    [Fact]
    public void ALiveColliderFollowsItsNodeToANewBodyAndANewLayer()
    {
        Game.Stage.Bodies.Ignore("hero", "asleep");
        Shape("hero");
        // The circle has no body above it yet, and its layer is one that heroes ignore. Both must
        // change while it is live before the hero can touch it.
        var box = new Node("box", new Circle()) { Layer = "asleep" };
        var slash = new Node("slash", new Ear(Heard), box) { Parent = Game.Stage.Scene };
        Game.Run(0.1f);
        Assert.Empty(Heard);

        slash.Add(new Body { Kind = BodyKind.Static });
        box.Layer = "bullet";
        Game.Run(0.1f);

        Assert.Equal(["hero touched slash", "slash touched hero"], Heard);
    }

    /// <summary>
    /// Half the width is 1, so the circle reaches it at 1.05 but not at 1.15. A scale of -2 gives a
    /// half width of 2 with the sign dropped. At 90 degrees a turned box would reach out only 0.5,
    /// yet 1.05 still touches.
    /// </summary>
    [Theory, InlineData(0, 1, 1.05f, true), InlineData(0, 1, 1.15f, false), InlineData(0, -2, 2.05f, true), InlineData(90, 1, 1.05f, true)]
    public void ABoxGrowsWithItsNodeButNeitherTurnsNorShrinksWithATurn(float angle, float scale, float distance, bool touches)
    {
        _ = new Node("wall", new Body(), new Box { Size = new(2, 1) }) { Angle = angle, Scale = new(scale, 1, 1), Parent = Game.Stage.Scene };
        Shape("hero").Position = new(distance, 0, 0);

        Game.Run(0.1f);

        Assert.Equal(touches, Heard.Contains("hero touched wall"));
    }

    /// <summary>
    /// The capsule runs from its node to one side: at 0 degrees it covers (1, 0), at 180 it does
    /// not. Upright, it reaches a circle straight above its end at 2.15, but not the one at (0.18,
    /// 2.18), which lies off the rounded corner.
    /// </summary>
    [Theory]
    [InlineData(45, 1, 1, true), InlineData(45, 1, 0, false), InlineData(0, 1, 0, true), InlineData(180, 1, 0, false)]
    [InlineData(90, 0, 2.15f, true), InlineData(90, 0.18f, 2.18f, false)]
    public void ACapsuleTurnsWithItsNodeAndHasRoundEnds(float angle, float x, float y, bool touches)
    {
        _ = new Node("beam", new Body(), new Capsule { Length = 2 }) { Angle = angle, Parent = Game.Stage.Scene };
        Shape("hero").Position = new(x, y, 0);

        Game.Run(0.1f);

        Assert.Equal(touches, Heard.Contains("hero touched beam"));
    }

    [Fact]
    public void AForceCountsForOneStepAndDragSlowsDown()
    {
        var body = Hang(new Body { Mass = 2, Drag = 8 });

        // The two frames hold one step of 0.02 seconds. The force gives 116 / 2 * 0.02 = 1.16,
        // drag divides that by 1 + 8 * 0.02 = 1.16, and the speed of 1 then moves the body by
        // 0.02.
        body.AddForce(new(116, 0));
        Game.Frame();
        Game.Frame();

        Assert.Equal(1, body.Velocity.X, 4);
        Assert.Equal(0.02f, body.Node.Position.X, 4);
    }

    /// <summary>
    /// The circle sits on a child of the node with the body, so what it touches must find its way
    /// up to the Ear there. Without a layer the name serves as one.
    /// </summary>
    Node Shape(string name, string? layer = null) =>
        new(name, new Ear(Heard), new Body(), new Node("box", new Circle()) { Layer = layer ?? name }) { Parent = Game.Stage.Scene };

    sealed class Ear(List<string> log) : Component
    {
        /// <summary>
        /// Called after the touch is logged, so the log holds the hit that spends the bullet.
        /// </summary>
        public Action<Node>? Spend;

        protected override void WhenLeft(Collider other) => log.Add($"{Node.Name} left {other.Body!.Node.Name}");

        protected override void WhenTouched(Collider other)
        {
            log.Add($"{Node.Name} touched {other.Body!.Node.Name}");
            Spend?.Invoke(Node);
        }
    }
}
