/*
 * Checks when, where, how turned and how fast the bullets of each fire pattern start, and that
 * volleys which last a while keep their origin, outlive their shooter and scatter repeatably. Each
 * test builds a fire with the base class, launches it and compares what Watch saw, mostly as the
 * text of its Start records. Positions count from the launcher, and angles are in degrees.
 */
using System.Numerics;
using static ZovGame.FireStrategyModel;

namespace Client.Tests;

public sealed class PatternTests : RangeTest
{
    /// <summary>Each bullet as "when, where, how turned, how fast".</summary>
    [Theory]
    [InlineData(SPEED, 90, new[] { 2.5f, 2, 0.5f, 0.2f, 0.1f, 0 }, "0.1s 0,0.5 90° 0,2 | 0.3s 0,0.5 90° 0,2 | 0.5s 0,0.5 90° 0,2")]
    [InlineData(CIRCLE, 90, new[] { 3, 1, 0, 90, 0.2f }, "0.2s 0,1 0° 0,0 | 0.2s -1,0 0° 0,0 | 0.2s 0,-1 0° 0,0")]
    [InlineData(CIRCLE_SPEED, 0, new[] { 2, 0.5f, 0, 90, 90, 3 }, "0s 0,0.5 90° 0,3 | 0.02s -0.5,0 180° -3,0")]
    [InlineData(NET1, 0, new[] { 3f, 90 }, "0s 0,0 -45° 0,0 | 0s 0,0 0° 0,0 | 0s 0,0 45° 0,0")]
    [InlineData(NET2, 0, new[] { 4f, 360, 1 }, "0s 0,0 -180° -1,0 | 0s 0,0 -90° 0,-1 | 0s 0,0 0° 1,0 | 0s 0,0 90° 0,1")]
    [InlineData(NET3, 90, new[] { 3f, 180, 1 }, "0s 0,0 0° 1,0 | 0s 0,0 90° 0,1 | 0s 0,0 180° -1,0")]
    [InlineData(NET2, 90, new[] { 1f, 60, 1 }, "0s 0,0 90° 0,1")]
    [InlineData(MULTI_SECTORS, 90, new[] { 2, 180, 1, 2, 0.5f }, "0s 0,0 0° 1,0 | 0s 0,0 180° -1,0 | 0.5s 0,0 0° 1,0 | 0.5s 0,0 180° -1,0")]
    [InlineData(MAGICBALL, 0, new[] { 2f, 1, 0 }, "0s 1,0.25 0° 0,0 | 0s -1,0.25 0° 0,0")]
    [InlineData(THROW, 90, new[] { 2, 0.5f }, "0s 0,0.5 0° 0,2")]
    [InlineData(SPUTTER_SECTORS, 90, new[] { 0, 0.9f, 1, 0.5f }, "0s 0,0.5 90° 0,0.5")]
    [InlineData(CUT, 180, new[] { 1f, 0 }, "0s -1,0 180° 0,0")]
    [InlineData(CUT, 180, new[] { 1f, 1 }, "0s -1,0 0° 0,0")]
    [InlineData(PLACE_FIRE, 90, new[] { 1f }, "0s 0,1 90° 0,0")]
    [InlineData(STAB_ROW, 90, new[] { 2, 1, 0.5f, 0, 0 }, "0s 0,1 90° 0,0 | 0s 0,1.5 90° 0,0")]
    [InlineData(STAB_ROW, 90, new[] { 2, 1, 0.5f, 0.1f, 1 }, "0s 0,1 0° 0,0 | 0.1s 0,1.5 0° 0,0")]
    [InlineData(RAIN, 0, new[] { 2, 0, 0.3f }, "0s 0,0 0° 0,0 | 0.3s 0,0 0° 0,0")]
    [InlineData(ROAD, 0, new[] { 2, 0.4f }, "0.5s 0,0 0° 0,0 | 0.9s 0,0 0° 0,0")]
    [InlineData(HUTI, 0, new[] { 0.5f }, "0s 0,0.5 0° 0,0")]
    [InlineData(TRAP, 180, new[] { 1f }, "0s 1,1 0° 0,0")]
    [InlineData(NONE, 0, new float[0], "")]
    [InlineData((FireStrategyModel)2, 0, new float[0], "")]
    public void EachPatternPlacesTurnsAndSpeedsItsBullets(FireStrategyModel pattern, float aim, float[] parameters, string expected)
    {
        // The parameters mean something else for each pattern. STAB_ROW with 2, 1, 0.5, 0.1, 1
        // places two bullets, the first at 1 and the next 0.5 further and 0.1 s later, both
        // unturned. NET2 puts four bullets 90 degrees apart on a full circle, so that none lies on
        // another, while NET3 puts three on a half circle with one at each end. NONE and the bare
        // value 2 must launch nothing.
        Launch(Fire(First, pattern, parameters), aim);

        Assert.Equal(expected, string.Join(" | ", Watch(1)));
    }

    [Fact]
    public void ASlashWithTheBodyLiesAlongTheAimOfAMirroredShooterAndGoesWithIt()
    {
        target.Pos = new(-0.8f, -3.5f);
        hero.FaceToward(target.index);
        Launch(Fire(First, CUT, [1, 1], row => row.WithBody = true), angle: 135);

        // At 135 degrees and distance 1 the slash lies at -0.71, 0.71. The hero's step of 1
        // carries it to 0.29, 0.71.
        hero.Pos += Vector2.UnitX;

        Assert.Equal("0s 0.29,0.71 0° 0,0", $"{Watch(0).Single()}");
    }

    [Fact]
    public void RainKeepsItsOriginWhenTheBulletThatBeganItFliesForSomebodyElse()
    {
        var seed = Fire(First, PLACE_FIRE, [1], row => row.BulletLastTime = 0.1f);
        // Four drops without scatter, 0.4 s apart, start from about 0.1 s on, so two are still to
        // come when the run of 0.6 s ends.
        seed.next.Add(Fire(Second, YunShi, [4, 0, 0.4f], row => row.BulletID = Drop + 1));
        Launch(seed);
        var began = Flying.Single();
        game.Run(0.6f);

        // This launch takes the recycled first bullet and puts it at -1. Drops that asked it for
        // their origin would now fall there and not at 1.
        Launch(Fire(Third, PLACE_FIRE, [-1]));

        Assert.Contains(began, Flying);
        Assert.Equal([1, 1, 1, 1], Watch(1).Where(start => start.Fire == Second).Select(start => MathF.Round(start.At.X, 2)));
    }

    [Fact]
    public void AVolleyOutlivesItsShooterButDoesNotReachIntoTheNextFight()
    {
        // Twenty drops at 0.1 s apart take two seconds, so the volley is unfinished at both
        // checks.
        Launch(Fire(First, YunShi, [20, 0.1f, 0.1f]));
        hero.Hp = 0;
        Assert.Equal(4, Watch(0.35f).Count);

        Field.RemoveAllCreature();
        // The hero's figure is left: a figure that goes stops its own last volley.
        layer.AllBelow<Creature>().Last().Node.DestroyNow();

        // Watch starts with an empty memory and counts the four drops still in the air again, so a
        // fifth would be a new one.
        Assert.Equal(4, Watch(1).Count);
    }

    [Fact]
    public void ScatterComesFromTheFightsSeedAlone()
    {
        var rain = Fire(First, YunShi, [5, 1, 0], row => row.BulletLastTime = 0.1f);
        Launch(rain);
        var once = Watch(1).ConvertAll(start => start.At);

        Field.Prepare(seed: 1);
        // Drawing from the stage's own generator would shift the second rain if the scatter used
        // it.
        game.Stage.Random.Next();
        Launch(rain);

        Assert.Equal(5, once.Distinct().Count());
        Assert.Equal(once, Watch(1).Select(start => start.At));
    }
}
