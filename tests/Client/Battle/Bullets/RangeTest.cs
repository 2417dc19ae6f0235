/*
 * Sets up a firing range for the bullet tests: a game, a layer, one hero and one target, with rows
 * planted so that a launched bullet behaves plainly. A test adjusts the rows with Fire and Hits,
 * adds creatures with Enter, calls Launch and then steps the game itself or through Watch. xUnit
 * makes a new instance for each case, so the constructor and Dispose frame every case with a game
 * of its own.
 */
using System.Numerics;

namespace Client.Tests;

/// <summary>A hero who launches planted fires, and creatures who only stand there.</summary>
public abstract class RangeTest : IDisposable
{
    /// <summary>
    /// The first three are ids of fire rows that Fire overwrites, and Drop is the bullet row that
    /// Hits changes. Lift is the height of the launcher above the hero's place.
    /// </summary>
    protected const int First = 1001, Second = 1002, Third = 1003, Drop = 4001;
    protected const float Lift = 0.25f;

    const int Rhea = 6001, Jelly = 6300, AnyEnemy = 1;

    protected readonly Game game = Game.Home();
    protected readonly Node layer;
    protected readonly CreatureRuntimeData hero, target;

    protected RangeTest()
    {
        layer = new("units") { Parent = game.Stage.Scene };
        Field.Prepare(seed: 1);
        Field.BattleState = BattleState.fighting;
        hero = Enter(CreatureType.partner, new(0, -2));
        target = Enter(CreatureType.enimy, new(2, -3.5f));
        // The launcher on the layer's origin makes places easy to read.
        layer.Position = new(0, -2 + Lift, 0);
        // Moving the layer carried the figures with it, so both get their places again. The
        // launcher then lies at -2 + 0.25 = -1.75, which is the layer's own height.
        hero.Pos = new(0, -2);
        target.Pos = new(2, -3.5f);
        Launcher.Node.Position = new(0, Lift, 0);
        Planted.Row(SingleConditionData.Get(4), row => row.ConditionType = 4);
        Planted.Row(SkillConditionData.Get(AnyEnemy), row => row.ConditionArray = [4]);
        Hits(1);
    }

    protected static BattlefieldModule Field => BattlefieldModule.Instance;
    protected BulletLauncher Launcher => hero.creature!.launcher;
    /// <summary>
    /// An ended bullet can stay on the layer while its follow-ups wait, so being there is not
    /// enough.
    /// </summary>
    protected List<Bullet> Flying => [.. layer.AllBelow<Bullet>().Where(bullet => !bullet.Ended)];

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected CreatureRuntimeData Enter(CreatureType side, Vector2 at)
    {
        int kind = side == CreatureType.partner ? Rhea : Jelly;
        // The count before adding serves as the index, and the data must be on the field before
        // the figure is made from that index.
        var creature = new CreatureRuntimeData(Field.CreaturesCount(), side, kind, IDTools.GetPhysicsID(kind, 1), lv: 60, star: 1);
        Field.AddCreatureData(creature);
        creature.runtimeState = RuntimeState.Active;
        Creature.CreateCreature(layer, creature.index);
        creature.Pos = at;
        return creature;
    }

    /// <summary>A fire of drops that live for five seconds, hurt a little and neither home nor push, until the test says more.</summary>
    protected static FireNode Fire(int id, FireStrategyModel pattern, float[] parameters, Action<FireData>? more = null)
    {
        Planted.Row(FireData.Get(id), row =>
        {
            row.StrategyType = (int)pattern;
            row.StrategyArray = [.. parameters.Select(value => (Xfloat)value)];
            row.BulletID = Drop;
            row.BulletLastTime = 5f;
            row.Atkr = 0.1f;
            row.FireDelay = 0f;
            row.FollowRange = row.AtkBackType = row.FireDisplayID = 0;
            row.TargetOnly = row.WithBody = false;
            // The test's changes run last and so win over the defaults above.
            more?.Invoke(row);
        });
        return new(id);
    }

    protected static void Hits(int count) => Planted.Row(BulletData.Get(Drop), row => row.OnlyCollisionOnetime = count);

    protected void Launch(FireNode fire, float angle = 0)
    {
        // The shot carries the last skill in the hero's list, so the hero must have at least one.
        var shot = new BulletStaticCarry(hero.index, target.index, target.creature!.Node, Lift, hero.index, hero.SkillRuntimeDataList[^1].data.ID)
        {
            SkillConditionID = AnyEnemy,
        };
        Launcher.Launch(fire.fireID, shot, new(Collisions: 0, fire, Launcher.Node, angle, Generation: 0));
    }

    /// <summary>Every bullet that starts within a time, as it starts.</summary>
    protected List<Start> Watch(float seconds)
    {
        List<Start> starts = [];
        HashSet<(Bullet, int)> known = [];
        // The first look comes before any step, so bullets already in flight are reported at time
        // 0, and Watch(0) still looks once.
        for (int frame = 0; frame <= seconds / Clock.Frame; frame++)
        {
            // A pooled bullet comes back as the same object, but with more flights ended, so the
            // pair makes it count as a new start.
            foreach (var bullet in Flying.Where(bullet => known.Add((bullet, bullet.FlightsEnded))))
            {
                // A bullet's node lies one lift lower than the place its pattern gave: a node at
                // 0.75 is reported as 1.
                var at = layer.ToLocal(bullet.Node.World.Translation) + new Vector2(0, Lift);
                starts.Add(new(bullet, bullet.FireID, frame * Clock.Frame, at, bullet.boxtrans.Angle, bullet.rigid.Velocity));
            }
            game.Frame();
        }
        return starts;
    }

    /// <param name="At">From the launcher, before the lift was taken off.</param>
    protected sealed record Start(Bullet Bullet, int Fire, float Time, Vector2 At, float Angle, Vector2 Velocity)
    {
        public override string ToString() => FormattableString.Invariant($"{R(Time)}s {R(At.X)},{R(At.Y)} {R(Angle)}° {R(Velocity.X)},{R(Velocity.Y)}");

        /// <summary>
        /// Adding 0 turns a rounded negative zero into 0, which would otherwise print as "-0".
        /// </summary>
        static double R(float value) => Math.Round(value, 2) + 0;
    }
}
