/*
 * Plays short, hand-built fights through the running game and checks the rules of the room: when
 * waves enter, who may stand where, how time is counted and how a fight ends. A test shapes its
 * fight first, with Waves, FightBuild or a planted team, and only then calls StartFight. After
 * that nothing moves by itself: Run, Frame, RunUntil or PlayOut advance the clock, and the state
 * is read from Field, World, Enemies and Heroes. Checks made straight after StartFight or Fell
 * therefore cover what happens at once, without a frame in between.
 */
using System.Numerics;

namespace Client.Tests;

public sealed class RoomTests : FightTest
{
    [Fact]
    public void WavesComeOneAfterAnotherAndTheLastBehindItsWarning()
    {
        var room = game.StartFight(Waves(1, 2, 3));
        Assert.Single(Enemies);

        Fights.Fell(CreatureType.enimy);
        // The second wave of two is already in, though no frame has run since the first fell. With
        // one of the two at zero health a single enemy is left, and the third wave must not come
        // yet.
        Enemies[0].Hp = 0;
        Assert.Single(Enemies);

        Fights.Fell(CreatureType.enimy);
        // The last wave is held back while its warning shows, so a second later there is a warning
        // but no enemy. All three must be in within the next two.
        game.Run(1);
        Assert.True(Manager.HaveFrame(FrameEnum.WarningFrame));
        Assert.Empty(Enemies);

        game.RunUntil(() => Enemies.Count == 3, 2);
        Fights.Fell(CreatureType.enimy);
        Assert.True(room.isFinash);
        Assert.True(game.PlayOut(2));
        Assert.Equal(3, BattleCountModule.Instance.groupfinishlist.Count);
        Assert.Equal((BattleState.normal, false), (Field.BattleState, World.IsFight));
    }

    /// <summary>
    /// The last wave is the one with a warning. A lone wave is announced from the start with a text
    /// of its own; of two, the first has to fall before the other is announced.
    /// </summary>
    [Theory]
    [InlineData(1, "ui_only_wave")]
    [InlineData(2, "ui_last_wave")]
    public void AFightOfOneWaveHasNoLastOne(int waves, string call)
    {
        game.StartFight(Waves([.. Enumerable.Repeat(1, waves)]));
        Fights.Fell(CreatureType.enimy);
        game.Frame();
        Assert.Equal(LocalModule.Local(call), game.Stage.Root.GetBelow<WarningFrame>()!.War.Value);
    }

    [Fact]
    public void InAnotherCountryAMonsterIsStillPaintedAsItFights()
    {
        const int Jelly = 6300;
        int water = LevelOf(CreatureElement.water).Index, elsewhere = LevelOf(CreatureElement.fire).ThemeID;
        // The player's level lies in the water country while the fight is set in the fire country.
        // Element and motions must both follow the water level.
        Some.Change(() => DataModule.MainLv = water);
        var fight = FightBuild.DownFloor(water);
        fight.ThemeID = elsewhere;
        // Two waves, because a single one would wait behind its warning and Enemies[0] is read
        // right after the start.
        fight.enimybuildlist = [[new() { creatureid = Jelly, lv = 1, star = 1 }], [new() { creatureid = Jelly, lv = 1, star = 1 }]];

        game.StartFight(fight);

        Assert.Equal(CreatureElement.water, Enemies[0].GetElement());
        Assert.Same(game.Stage.Assets.Find<MotionSet>(Cast.MotionSets + "jellywater"), Enemies[0].creature!.creatureAnimator.Motions);

        static FloorFightData LevelOf(CreatureElement element) =>
            FloorFightData.All.First(level => ThemeData.Get(level.ThemeID).EnimyElement == (int)element);
    }

    [Fact]
    public void WhoeverCannotEnterIsNotWaitedFor()
    {
        // The first wave is empty and is passed over at once. In the second, one of two monsters
        // has a place number that does not exist, so only the other enters. Win can succeed only
        // if the missing one is not counted among those still to be beaten.
        var fight = Waves(0, 2, 1);
        fight.enimybuildlist[1][1].posID = 99;

        game.StartFight(fight);
        Assert.Single(Enemies);
        game.Win();

        Assert.True(World.roomFight!.Won);
        // The same message may come several times, hence Distinct; a second kind of error would
        // make Single fail.
        Assert.Equal("hero找不到出生点", errors.Distinct().Single());
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(0.003f, false)]
    public void AFightInWhichNobodyLosesGroundIsLostButASlowOneGoesOn(float lossASecond, bool ended)
    {
        game.StartFight(Waves(1, 1));
        var monster = Enemies[0];

        // At most 70 seconds are played. At 0.003 a second the monster loses about a fifth of its
        // health in that time, so it cannot die and decide the fight that way.
        for (int second = 0; second < 70 && !Field.Decided; second++)
        {
            // Renewed each second, the busy time keeps both sides from acting, so the loss set
            // below is the only change of health.
            foreach (var creature in Field.creatures) creature.BusyTime = 10;
            monster.Hp -= monster.MaxHP * lossASecond;
            game.Run(1);
        }

        // isFinash stays false in both rows: the still fight has ended without a victory, the
        // other has not ended.
        Assert.Equal((ended, false), (Field.Decided, World.roomFight!.isFinash));
    }

    [Fact]
    public void AFightWithoutWavesLeadsHomeAndCostsNoTry()
    {
        var fight = GoldChallenge();
        fight.enimybuildlist.Clear();

        game.StartFight(fight);
        game.Run(1);

        Assert.Single(errors);
        Assert.Equal((FrameEnum.HomeUI, false, true), (Manager.FFrame!.FrameEnum, World.IsFight, World.MachineObj!.Active));
        Assert.Equal(0, TimeLeftCountModule.Instance.UsedCount(fight.DayCountIndex));
    }

    [Fact]
    public void RivalsEnterAtOnceOnTheirOwnPlacesAndFaceTheBand()
    {
        game.StartFight(Duel());

        // The places are children of the map in the opposite order to that in which the rivals
        // enter, so they are reversed before comparing. No frame has run, so nobody has walked
        // yet.
        var places = World.OnMap(GameController.EnemyPlaces)!.Children.Reverse().Select(place => place.WorldPosition.AsVector2());
        Assert.Equal(places, Enemies.Select(rival => rival.Pos));
        Assert.All(Enemies, rival => Assert.Equal(-1, rival.creature!.flipXtrans.Scale.X));
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(3, false)]
    public void OnlyAFullTeamOfOneElementIsInHarmony(int heroes, bool harmony)
    {
        Some.Team([.. CreatureData.All.Where(row => row.isHero && row.Element == 1).Take(heroes).Select(row => Some.Hero(row.ID))]);

        game.StartFight();

        // Each hero is measured against the bonus from his own equipment. The count equals the
        // team only if all four are above it, or, with three, none is.
        Assert.Equal(heroes, Heroes.Count(hero => harmony == hero.GetFightValue(FType.ATK_UP_P) > FromEquipment(hero)));

        static float FromEquipment(CreatureRuntimeData hero) => FightValueModule.Instance.CalculateValue(hero.baseInfo, FType.ATK_UP_P);
    }

    /// <summary>
    /// A tenth of game time is six frames at normal speed and three at double speed.
    /// </summary>
    [Theory]
    [InlineData(1, 6)]
    [InlineData(2, 3)]
    public void ATickIsATenthOfGameTimeAndNeitherAPauseNorAStallAddsOne(int speed, int framesApart)
    {
        AppControlModule.Instance.ScaleGame(speed);
        game.StartFight(Waves(1, 1));
        var monster = Enemies[0];
        monster.BusyTime = 10;

        // One frame short of a tick, that is five frames or two. The pause and the skipped 100
        // milliseconds that follow must not complete it; the single frame after them must.
        game.Run((framesApart - 1) * Clock.Frame);
        AppControlModule.Instance.PauseAll(true);
        game.Run(0.2f);
        AppControlModule.Instance.PauseAll(false);
        game.Stage.Clock.Skip(TimeSpan.FromMilliseconds(100));
        Assert.Equal(10, monster.BusyTime);

        game.Frame();
        Assert.Equal(9.9f, monster.BusyTime, 0.001f);
        game.Run(framesApart * Clock.Frame);
        Assert.Equal(9.8f, monster.BusyTime, 0.001f);
    }

    [Fact]
    public void DistancesReachToTheOthersEdgeAndEqualsKeepTheirOrder()
    {
        Some.Team(Some.Hero());
        game.StartFight(Waves(3, 1));
        // Index 0 is the hero, 1 to 3 are the monsters. Number 1 is 2 away from him; 2 and 3 are
        // both 1.25 away, so they must stay in that order. He heads his own list at distance 0.
        Vector2[] places = [new(0, -2.75f), new(2, -2.75f), new(1, -2), new(1, -3.5f)];
        foreach (var (creature, place) in Field.creatures.Zip(places)) creature.Pos = place;

        game.Run(BattlefieldModule.delay);

        var (hero, monster) = (Heroes[0], Enemies[0]);
        Assert.Equal([0, 2, 3, 1], hero.OtherDistanceList.Select(other => other.index));
        Assert.Equal((0, 2 - monster.Circle), (hero.OtherDistanceList[0].distance, hero.OtherDistanceList[^1].distance));
        Assert.Equal(2 - hero.Circle, monster.OtherDistanceList[^1].distance);
    }

    [Fact]
    public void NobodyIsPushedOffTheMapOrOutOfANarrowWindow()
    {
        game.Stage.Resize(new(400, 900));
        game.StartFight(Waves(5, 1));
        var flung = Enemies[0];
        flung.BusyTime = 100;

        // Thrown to the right and down, and too busy to walk back. The lower bound of 1.5 for X
        // shows that the push really moved it, the others that it was stopped.
        flung.creature!.AddForce(new(5000, -5000));
        game.Run(1.5f);

        Assert.InRange(flung.Pos.X, 1.5f, Maps.FieldTo.X);
        Assert.InRange(flung.Pos.Y, Maps.FieldFrom.Y, -3);
        Assert.All(Enemies, enemy => Assert.InRange(game.Stage.Camera!.Screen(new(enemy.Pos, 0)).X, 25, 375));
    }

    [Fact]
    public void TheCameraGlidesWhenHeroesFall()
    {
        game.StartFight(Waves(1, 1));
        game.Run(1);
        var camera = game.Stage.Camera!;
        var start = camera.Screen(default);

        // With one hero left the camera has to move, at least 50 pixels within the second. No
        // single frame may contribute more than 25, so a jump to the new view fails.
        foreach (var hero in Heroes.Skip(1)) hero.Hp = 0;

        for (int frame = 0; frame < 60; frame++)
        {
            var before = camera.Screen(default);
            game.Frame();
            Assert.InRange(Vector2.Distance(before, camera.Screen(default)), 0, 25);
        }
        Assert.InRange(Vector2.Distance(start, camera.Screen(default)), 50, 1000);
    }
}
