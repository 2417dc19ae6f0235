// Ids that nothing in the game asks for.

namespace ZovGame;

public static partial class IDTools
{
    const int FirstBoss = 6200, BeyondBosses = 6290;

    /// <summary>
    /// A star must stay below StarDigits, or the result runs into the ids of the next creature.
    /// </summary>
    public static int GetCreatureStarUpID(int id, int star) => id * StarDigits + star;
    /// <summary>
    /// True from 6200 to 6289.
    /// </summary>
    public static bool IsBossCId(int creatureId) => creatureId is >= FirstBoss and < BeyondBosses;
    public static int GetNewCountTaskID() => FreeId(DataModule.CountTaskDataStr, ConfigInGame.MaxCountTaskNumber);
}
