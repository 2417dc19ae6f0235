namespace ZovGame;

/// <summary>A creature in a fight.</summary>
public sealed class CreatureRuntimeData(BaseInfo baseInfo)
{
    public readonly BaseInfo baseInfo = baseInfo;
}
