// What no fight asks of its field.

namespace ZovGame;

public sealed partial class BattlefieldModule
{
    /// <param name="heroID">The creature: a fighter does not know its hero's id.</param>
    public void SetHeroDirty(int heroID, FType[] fTypes) =>
        creatures.Find(creature => creature.baseInfo.creatureID == heroID)?.SetDirty(fTypes);

    /// <summary>Lets in the waiting enemies who have this position in their wave, and tells how many.</summary>
    public int ActiveEnimyByPass(int pass)
    {
        var waiting = Array.FindAll(GetAllEnimyRuntime(), enemy => enemy.Pass == pass && enemy.runtimeState == RuntimeState.Preload);
        foreach (var enemy in waiting) enemy.runtimeState = RuntimeState.Active;
        return waiting.Length;
    }

    /// <summary>Not during a fight: those behind a dead enemy would no longer stand at their battle index.</summary>
    public void RemoveDeadEnimy() => Remove(creature => creature is { baseInfo.ctype: CreatureType.enimy, runtimeState: RuntimeState.Dead });
}
