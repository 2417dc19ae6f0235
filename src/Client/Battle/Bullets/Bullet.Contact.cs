/*
 * Handles a bullet's touches: a living creature that it is meant for may be pushed, is reported to
 * the battlefield and uses up one hit, while a wall can use up all of them. Meet does the first
 * and may also set off splash shots at others nearby, and Spend keeps the count for both.
 */
namespace ZovGame;

// What a bullet does to those whom it touches.
public sealed partial class Bullet
{
    const string WallLayer = "wall";

    protected override void WhenTouched(Collider other)
    {
        if (other.Node.Parent?.Get<Creature>() is { } creature) Meet(creature, other);
        else if (other.Node.Layer == WallLayer && bulletdata.WallCollision) Spend(leftcollision);
    }

    void Meet(Creature creature, Collider touched)
    {
        if (field.BattleState != BattleState.fighting) return;
        if (field.GetCreatureRuntime(creature.index) is not { runtimeState: not RuntimeState.Dead } runtime) return;
        bool meant = firedata.TargetOnly
            ? creature.index == StaticCarry.TargetIndex
            : ConditionTool.BulletCollidePoint(StaticCarry.SkillConditionID, StaticCarry.OwnerIndex, creature.index);
        if (meant)
        {
            var dir = Node.World.Translation - creature.Node.World.Translation;
            if (runtime.Repel) Push(creature, touched, dir);
            field.BulletColide(creature.index, dir, StaticCarry, DynamicCarry);
            Spend(1);
        }
        if (sputterNum < 1) return;
        // Reached even if the creature touched was not meant, as long as it lives and the fight is
        // on.
        foreach (var other in runtime.OtherDistanceList)
            if (other.index != creature.index && other.distance < sputterField) GenerateSputterBullet(runtime, other.index);
    }

    void Push(Creature creature, Collider touched, Vector2 dir)
    {
        // dir points from the creature to the bullet, so its opposite drives the creature away.
        // SPEED_FORCE pushes along the velocity of the touched body, not the bullet's.
        var way = (CollisionType)(int)firedata.AtkBackType switch
        {
            CollisionType.CENTER_FORCE => -dir,
            CollisionType.SPEED_FORCE => touched.Body?.Velocity ?? default,
            _ => default,
        };
        // Normalizing a zero vector would give NaN, so no direction means no push.
        if (way.LengthSquared() > 0) creature.AddForce(Vector2.Normalize(way) * firedata.AtkBack * TimeTools.TimeUnit);
    }

    void Spend(int hits)
    {
        leftcollision -= hits;
        if (Spent) rigid.Velocity = default;
    }

    /// <summary>The splash is a shot of the creature that was touched, and is credited to it.</summary>
    void GenerateSputterBullet(CreatureRuntimeData creature, int index)
    {
        if (field.GetCreatureRuntime(index) is not { runtimeState: RuntimeState.Active }) return;
        Log.Debug($"GenerateSputterBullet-> {sputterSkillId} {index}");
        creature.ActiveSkillBySpcialSkill(sputterSkillId, index);
    }
}
