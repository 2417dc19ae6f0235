namespace ZovGame;

public enum ResonanceSpaceState { LOCK, ADD, WAIT, RESONANCE }

/// <summary>One slot of the resonance as it is saved.</summary>
public sealed class ResonanceSpaceData
{
    public int id;
    public int idRealHero;
    public ResonanceSpaceState state;
    /// <summary>The Unix second at which the slot began to wait.</summary>
    public long timestamp;
}
