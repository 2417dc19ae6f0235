namespace ZovGame;

/// <summary>Notices that a wave will never be decided: the last healers of the two sides can outheal each other for ever.</summary>
sealed class Stalemate
{
    const int PatientSeconds = 45;
    /// <summary>A side has lost ground when it is lower than ever by this share of one creature's health.</summary>
    const float Ground = 0.1f;

    readonly float[] lowest = [float.MaxValue, float.MaxValue];
    int idleSeconds;

    /// <summary>Another second has passed. True when neither side has lost any ground for too long.</summary>
    public bool Holds(List<CreatureRuntimeData> creatures)
    {
        Span<float> health = [0, 0];
        foreach (var creature in creatures)
            if (creature.runtimeState == RuntimeState.Active) health[(int)creature.baseInfo.ctype] += creature.Hp / creature.MaxHP;
        idleSeconds++;
        for (int side = 0; side < health.Length; side++)
        {
            if (health[side] > lowest[side] - Ground) continue;
            lowest[side] = health[side];
            idleSeconds = 0;
        }
        return idleSeconds >= PatientSeconds;
    }
}
