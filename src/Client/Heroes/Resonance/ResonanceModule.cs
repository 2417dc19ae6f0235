namespace ZovGame;

/// <summary>Lends the level of the best heroes to those who stand in its slots.</summary>
public sealed class ResonanceModule : Module<ResonanceModule>
{
    public int LevelResonance => DataModule.GetResonanceLevel();
    public bool IsOpenResonance => DataModule.GetCanOpenResonance();

    public bool RedPoint() => IsOpenResonance && DataModule.GetResonanceSpaceDataList()
        .TakeWhile(space => space.state != ResonanceSpaceState.LOCK)
        .Any(space => space.state == ResonanceSpaceState.ADD);
}
