namespace ZovGame;

public enum BattleState { normal, fighting, pause }

/// <summary>A creature in a fight.</summary>
public sealed class CreatureRuntimeData(BaseInfo baseInfo)
{
    public readonly BaseInfo baseInfo = baseInfo;
}

/// <summary>Knows whether a fight is on, and who is in it.</summary>
public sealed class BattlefieldModule : Module<BattlefieldModule>
{
    /// <summary>A creature's place in this list is its battle index, so during a fight it only grows.</summary>
    public readonly List<CreatureRuntimeData> creatures = [];
    public BattleState BattleState;

    public CreatureRuntimeData? GetCreatureRuntime(int index) => index >= 0 && index < creatures.Count ? creatures[index] : null;
}
