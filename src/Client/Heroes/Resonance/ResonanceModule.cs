namespace ZovGame;

/// <summary>Lends the level of the best heroes to those who stand in its slots.</summary>
public sealed class ResonanceModule : Module<ResonanceModule>
{
    /// <summary>The color of a level that is lent.</summary>
    public Color ColorLv { get; } = Color.Hex(0xFFBC00);
    public int LevelResonance => DataModule.GetResonanceLevel();
    public bool IsOpenResonance => DataModule.GetCanOpenResonance();

    public bool RedPoint() => IsOpenResonance && DataModule.GetResonanceSpaceDataList()
        .TakeWhile(space => space.state != ResonanceSpaceState.LOCK)
        .Any(space => space.state == ResonanceSpaceState.ADD);
}
