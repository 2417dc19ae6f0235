namespace ZovGame;

public enum BattleState { normal, fighting, pause }

/// <summary>Knows whether a fight is on and who is in it, and lets them all decide ten times a second.</summary>
public sealed partial class BattlefieldModule : Module<BattlefieldModule>
{
    /// <summary>Seconds between two ticks.</summary>
    public const float delay = 0.1f;
    const float SpeedUnit = 10000;

    /// <summary>A creature's place in this list is its battle index, so during a fight it only grows.</summary>
    public readonly List<CreatureRuntimeData> creatures = [];
    /// <summary>Those in play when this tick began.</summary>
    public readonly List<CreatureRuntimeData> activeCreatures = [];
    /// <summary>The further targets of the skill that is being chosen.</summary>
    public readonly List<int> otherTargetList = [];
    public BattleState BattleState;
    public int BossID;
    public bool InArtTestScene;
    /// <summary>The joystick is held.</summary>
    public bool controlling;
    /// <summary>The <see cref="RealTime"/> of the last hero's special.</summary>
    public float SPCommonTime = float.NegativeInfinity;

    int frames;

    /// <summary>The game's speed as the player's switch asks for it.</summary>
    public static float ChosenSpeed => (ConfigInGame.DoubleSpeed ? Parameters.DoubleSpeed : Parameters.NormalSpeed) / SpeedUnit;

    public FightRandom Random { get; private set; } = new(0);
    /// <summary>Seconds since the fight began, whatever its speed. They are counted in frames: neither a pause nor a stall adds any.</summary>
    public float RealTime => frames * Clock.Frame;
    /// <summary>The fight is decided, and only its last second is still playing: no wave, no cut-in and no pause begins any more.</summary>
    public bool Decided { get; set; }

    /// <summary>Comes before the first creature is placed: from here on the seed decides everything.</summary>
    public void Prepare(int seed)
    {
        Random = new(seed);
        frames = 0;
        SPCommonTime = float.NegativeInfinity;
        Decided = false;
        Stage.RestartSteps();
    }

    public int CreaturesCount() => creatures.Count;

    public void AddCreatureData(CreatureRuntimeData data) => creatures.Add(data);

    public CreatureRuntimeData? GetCreatureRuntime(int index) => index >= 0 && index < creatures.Count ? creatures[index] : null;

    public List<int> GetHeroRuntimeIDList() => Side(CreatureType.partner);
    public List<int> GetEnimy() => Side(CreatureType.enimy);
    public int[] GetFriendCreaturesIndex() => [.. Side(CreatureType.partner)];
    public CreatureRuntimeData[] GetAllEnimyRuntime() => [.. GetEnimy().Select(index => creatures[index])];

    /// <summary>After a hero's special all the others wait a moment with theirs.</summary>
    public bool IsInSPCommonState()
    {
        float apart = Parameters.MillisecondsBetweenSpecials / 1000f;
        return RealTime - SPCommonTime < (ConfigInGame.DoubleSpeed ? apart / 2 : apart);
    }

    /// <summary>The boss of the day.</summary>
    public int GetBossID() => ChallengeMode.Boss.OpponentToday;

    List<int> Side(CreatureType side) => [.. Enumerable.Range(0, creatures.Count).Where(index => creatures[index].baseInfo.ctype == side)];
}
