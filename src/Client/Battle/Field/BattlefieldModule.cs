namespace ZovGame;

public enum BattleState { normal, fighting, pause }

/// <summary>Knows whether a fight is on.</summary>
public sealed class BattlefieldModule : Module<BattlefieldModule>
{
    public BattleState BattleState;
}
