/*
 * Fires bullets from a standing hero and checks what they do in flight, on contact and in the
 * pool. A test plants the rows it needs through Fire, Hits or Planted.Row and places its
 * creatures, then calls Launch, steps the game and reads health, velocity, Flying or the starts
 * that Watch records. The launcher sits one Lift above the hero's place, so a creature at height
 * -2 stands straight ahead. Unless a test shortens it, a bullet lives five seconds, so one that is
 * gone sooner was ended by something else.
 */
using System.Numerics;
using static ZovGame.FireStrategyModel;

namespace Client.Tests;

public sealed class BulletTests : RangeTest
{
    [Theory, InlineData(1, false, "x--"), InlineData(2, false, "xx-"), InlineData(1, true, "--x")]
    public void ABulletPassesFriendsAndHurtsAsManyEnemiesAsItMay(int hits, bool targetOnly, string expected)
    {
        Hits(hits);
        var friend = Enter(CreatureType.partner, new(0.4f, -2));
        // The enemies are listed in the order of flight, which is also the order of the letters
        // expected. With two hits the bullet spends them at 0.9 and 1.4 and leaves 1.9 unhurt;
        // with TargetOnly it passes both and spends its one hit on the target.
        CreatureRuntimeData[] enemies = [Enter(CreatureType.enimy, new(0.9f, -2)), Enter(CreatureType.enimy, new(1.4f, -2)), target];
        target.Pos = new(1.9f, -2);

        Launch(Fire(First, THROW, [3, 0], row => row.TargetOnly = targetOnly));
        game.Run(1);

        Assert.Equal(expected, string.Concat(enemies.Select(enemy => enemy.Hp < enemy.MaxHP ? 'x' : '-')));
        Assert.Equal(friend.MaxHP, friend.Hp);
        Assert.Empty(layer.AllBelow<Bullet>());
    }

    [Theory, InlineData(30, true), InlineData(0, false)]
    public void ABeamHitsAlongItsAim(float aim, bool hits)
    {
        // The target stands at -30 degrees from the hero, so a launch at -30 points at it and a
        // launch at 0 passes it.
        target.Pos = hero.Pos + AngleTools.Direction(-30);

        Launch(Fire(First, PLACE_FIRE, [0], row => row.BulletID = 4078), -aim);
        game.Run(0.1f);

        Assert.Equal(hits, target.Hp < target.MaxHP);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void AHitPushesAwayFromTheBulletWhoeverCanBePushed(bool repel)
    {
        Planted.Row(target.Row, row => row.Repel = repel);
        target.Pos = new(1, -2);

        Launch(Fire(First, THROW, [3, 0], row => (row.AtkBackType, row.AtkBack) = ((int)CollisionType.CENTER_FORCE, 50f)));
        // At speed 3 the bullet needs about a third of a second to arrive, which leaves over a
        // second for the push to die out.
        game.Run(1.5f);

        // A force of 50 for one step is a speed of 1, which a drag of 8 stops within an eighth.
        Assert.Equal(repel ? 1.125f : 1, target.Pos.X, tolerance: 0.005f);
    }

    [Fact]
    public void HomingTurnsBySoMuchAFrameAndNotWhileTimeStands()
    {
        target.Pos = new(0, -3.5f);
        // The target is 1.5 away and the range is 3, so one frame turns the flight by 5 of the 10
        // degrees. It turns clockwise from 0, which reads as 355.
        Launch(Fire(First, THROW, [0.01f, 0], row => (row.FollowRange, row.FollowAngle) = (3, 10f)));
        var body = Flying.Single().rigid;

        game.Frame();
        // A turn counted by frames alone would go on through this second and move the angle far
        // from 355.
        game.Stage.Clock.Scale = 0;
        game.Run(1);

        // Halfway inside the radius it turns by half of the most.
        Assert.Equal(355, AngleTools.GetAngle(body.Velocity), tolerance: 0.01f);
    }

    [Fact]
    public void ABulletStaysForItsFollowUpsWhichLeaveOneLiftLowerAlongItsWay()
    {
        // The first bullet lives about 0.1 s, and the delays of 0.2 and 0.6 count from its end,
        // hence the starts at 0.3 and 0.7. It lay at 1 along the aim, and its followers leave at 1
        // - 0.25 = 0.75.
        var fire = Fire(First, THROW, [0.001f, 1], row => row.BulletLastTime = 0.09f);
        fire.next.Add(Fire(Second, PLACE_FIRE, [0], row => (row.FireDelay, row.BulletID) = (0.2f, Drop + 1)));
        fire.next.Add(Fire(Third, THROW, [1, 0], row => (row.FireDelay, row.BulletID) = (0.6f, Drop + 1)));

        Launch(fire, angle: 90);
        var starts = Watch(0.95f);

        Assert.Equal("0s 0,1 0° 0,0 | 0.3s 0,0.75 90° 0,0 | 0.7s 0,0.75 0° 0,1", string.Join(" | ", starts));
        // Its flight ended long ago, yet the bullet is still on the layer; only a little later is
        // it back under the pool's node.
        Assert.Equal(layer, starts[0].Bullet.Node.Parent);
        game.Run(0.1f);
        Assert.Equal(BulletPool.Instance.Node, starts[0].Bullet.Node.Parent);
    }

    [Theory, InlineData(true, 3), InlineData(false, 1)]
    public void AStrikeJumpsOnFromItsHitsUpToItsLastGeneration(bool hits, int strikes)
    {
        // Each jump starts one lift lower, so the enemies form a ladder going down. Five rungs are
        // more than the three strikes that a last generation of 2 allows (0, 1 and 2), so the
        // strikes do not stop for want of somebody to hit.
        for (int generation = 0; hits && generation < 5; generation++)
            Enter(CreatureType.enimy, new(0.11f, -2 - generation * Lift)).creature!.OpenRepulsion(false);

        Launch(Fire(First, Shining, [0, 2], row => row.BulletLastTime = 0.3f));

        Assert.Equal(strikes, Watch(1.5f).Count);
    }

    [Fact]
    public void ASplashMakesTheTouchedShootAtItsNeighboursButNotAtItself()
    {
        var splash = SkillData.All.First(skill => skill.SkillConditionID == ConditionTool.Splash);
        Planted.Row(FireData.Get(splash.FireArray[0]), row => row.FireDelay = 0f);
        var near = Enter(CreatureType.enimy, new(1, -2.6f));
        var far = Enter(CreatureType.enimy, new(1, -3.5f));
        target.Pos = new(1, -2);
        // The target is put in its own list at distance 0, so the shot has to leave it out. Near
        // is 0.6 away and far is 1.5, and only near is shot at.
        foreach (var other in (CreatureRuntimeData[])[target, near, far])
            target.OtherDistanceList.Add(new(other.index, Vector2.Distance(target.Pos, other.Pos), CreatureType.enimy));

        Launch(Fire(First, SPUTTER_SECTORS, [splash.ID, 1, 1, 0.95f]));
        game.Run(0.1f);

        Assert.Equal([(target.index, near.index)], Flying.Select(bullet => (bullet.StaticCarry.fromIndex, bullet.StaticCarry.TargetIndex)));
    }

    [Theory]
    [InlineData(MAGICBALL, new[] { 1f, 1, 90 }), InlineData(CUT, new[] { 1f, 1 }), InlineData(Shining, new[] { 0f, 9 })]
    [InlineData(SPUTTER_SECTORS, new[] { 1f, 1, 9, 1 })]
    public void ABulletFromThePoolRemembersNothingOfItsFirstLife(FireStrategyModel before, float[] parameters)
    {
        // Each case gives the bullet a different first life, turned by 180 degrees. It lasts 0.1
        // s, so after half a second the bullet is in the pool and the next launch takes the same
        // one.
        Launch(Fire(First, before, parameters, row => row.BulletLastTime = 0.1f), angle: 180);
        var used = Flying.Single();
        game.Run(0.5f);
        target.Pos = new(1, -2);
        target.OtherDistanceList.Add(new(hero.index, 1, CreatureType.partner));

        Launch(Fire(Second, PLACE_FIRE, [1]));

        Assert.Equal((Vector3.One, BodyKind.Dynamic), (used.Node.Scale, used.rigid.Kind));
        // Just one start is accepted, although the target now has a neighbour listed to whom a
        // leftover splash could shoot.
        Assert.Equal([used], Watch(0.5f).Select(start => start.Bullet));
        Assert.True(target.Hp < target.MaxHP);
    }

    [Fact]
    public void TheEndOfTheFightEndsBulletsAndAPauseDoesNot()
    {
        Launch(Fire(First, PLACE_FIRE, [1]));

        // The same bullet must live through a tenth of a second of pause and then be gone one
        // frame after the state turns normal.
        Field.BattleState = BattleState.pause;
        game.Run(0.1f);
        Assert.Single(Flying);

        Field.BattleState = BattleState.normal;
        game.Frame();
        Assert.Empty(Flying);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void AWallStopsOnlyTheBulletsThatMindIt(bool minds)
    {
        Planted.Row(BulletData.Get(Drop), row => row.WallCollision = minds);
        // At speed 3 the bullet reaches the middle of the wall, 1.5 away, within the half second.
        // The target stands well below this line and cannot stop it.
        _ = new Node("wall", new Box()) { Layer = "wall", Position = new(1.5f, 0, 0), Parent = layer };

        Launch(Fire(First, THROW, [3, 0]));
        game.Run(0.5f);

        Assert.Equal(minds, Flying.Count == 0);
    }

    [Theory, InlineData("4001", 30), InlineData("4134", 0)]
    public void ParticlesLeaveTurnedLikeThePictureButForThoseOfTheDarkBall(string name, float angle)
    {
        // The emitter starts at 77, so neither expected angle can be a value that was merely left
        // alone. Only the name of the parent node differs between the cases.
        var (setUp, emitter) = (new BulletTest(), new Particles { Angle = 77 });
        _ = new Node(name, setUp, new Node("box"), new Node("spritepoint", emitter) { Angle = 30 }) { Parent = layer };

        setUp.GenerateBullet();
        setUp.SetRotation();

        Assert.Equal(angle, emitter.Angle.Most, tolerance: 0.01f);
    }

    [Fact]
    public void EveryPictureThatAStyleNamesIsBaked()
    {
        var styles = BulletData.All.Select(row => BulletPool.Instance.Spawn(layer, row.bulletID)!.Get<ShotView>()!.Style);
        // OfType drops the pictures that a style leaves null, so only names that are really given
        // are looked up.
        var named = styles.SelectMany(style => style.Guises.Append(style.Litter.Picture).Append(style.Emblem)).OfType<string>().Distinct();

        Assert.All(named, name => Assert.NotNull(game.Stage.Assets.Find<Sprite>("Bullets/" + name)));
    }

    [Fact]
    public void ThePoolHandsOutTheLastInAndPrunesWhatWasRarelyUsed()
    {
        var pool = BulletPool.Instance;
        pool.Preload(Drop, 2);
        // Preloading fills up to a count and does not add to it: 2 and then 3 leave three nodes.
        pool.Preload(Drop, 3);
        var favourite = pool.Node.Children[^1];
        Assert.Equal(3, pool.Node.Children.Count);

        // Spawning takes the last child and recycling puts it back last, so all three rounds use
        // the favourite and the other two stay unused.
        for (int i = 0; i < 3; i++) pool.Recycle(Drop, pool.Spawn(layer, Drop)!);
        pool.ClearUnused();
        Assert.Equal([favourite], pool.Node.Children);

        // Nothing was spawned since the first pruning, so now the favourite goes too, and the
        // spawn below has to work from an empty pool.
        pool.ClearUnused();
        Assert.True(favourite.Gone);
        Assert.True(pool.Spawn(layer, Drop).Exists());
    }
}
