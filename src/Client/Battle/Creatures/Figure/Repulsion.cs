namespace ZovGame;

/// <summary>An unseen ring around an enemy that pushes it off the heroes, so that nobody stands inside another.</summary>
[Template(Path)]
public sealed class Repulsion : Component
{
    public const string Path = "Prefabs/repulsion";

    const float Margin = 0.08f, Push = 20;

    List<CreatureRuntimeData> creatures = null!;
    Creature self = null!;

    protected override void WhenEnabled()
    {
        creatures = BattlefieldModule.Instance.creatures;
        self = Node.GetAbove<Creature>()!;
        this.Listen(NoticeEnum.ENIMY_DEAD, objects => Node.Active &= (int)objects[0] != self.index);
    }

    protected override void EachFrame()
    {
        // While time stands no step would use the force up, and it would all come at once.
        if (Clock.Delta == 0) return;
        var push = Vector2.Zero;
        float radius = self.GetCircle() + Margin;
        foreach (var other in creatures)
        {
            if (other is not { IsHero: true, runtimeState: RuntimeState.Active }) continue;
            var away = self.Node.World.Translation - other.Pos;
            float distance = away.Length();
            if (distance > 0 && distance <= radius + other.Circle) push += away / distance;
        }
        if (push != Vector2.Zero) self.AddForce(push * Push);
    }
}
