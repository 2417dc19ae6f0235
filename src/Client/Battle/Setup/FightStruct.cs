using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>All that a fight starts from: who meets whom and where, what it pays, and the window to return to.</summary>
public sealed class FightStruct
{
    /// <summary>In the order of the team's slots; null for an empty one.</summary>
    public List<CreatureBuild?> herobuildlist = [];
    /// <summary>The waves. The room takes each out when it enters.</summary>
    public List<List<CreatureBuild>> enimybuildlist = [];
    public Xint EnimyLevelAdd = 0, EnimyStarAdd = 0, ThemeID = 0;
    public TaskType Type;
    /// <summary>The row of its table.</summary>
    public int Stage;
    public int TaskLv;
    public Xint DropID = 0, FirstDropID = 0;
    public Xbool AdDouble = false;
    /// <summary>The last level, for one who has won it already.</summary>
    public bool IsEncore;
    /// <summary>The kind of a window, then its arguments.</summary>
    public List<object> Back2Framedatas = [];
    /// <summary>The daily counter that a challenge spends.</summary>
    public Xint DayCountIndex = 0;
    /// <summary>Nobody fights: the line-up is for the player's defence of the arena.</summary>
    public bool IsDefence;
    /// <summary>The same seed gives the same fight. Without one the room draws its own.</summary>
    public int? Seed;

    /// <summary>A challenge runs against the clock, pays by damage and can't be lost.</summary>
    public bool IsChallenge => Type is TaskType.Task_Coin or TaskType.Task_Diamond or TaskType.Task_Egg;
    public bool IsArena => Type == TaskType.Arena;
    public bool IsTower => Tower.Of(Type) != null;

    /// <summary>Whether every slot is filled, and all with one element.</summary>
    public bool fourSameEle() =>
        !herobuildlist.Contains(null) && herobuildlist.DistinctBy(hero => (int)CreatureData.Get(hero!.creatureid).Element).Count() <= 1;

    /// <summary>Each kind of enemy once, in the order in which they appear.</summary>
    public List<int> GetSingleEnimy() => [.. enimybuildlist.SelectMany(wave => wave).Select(enemy => enemy.creatureid).Distinct()];
}

/// <summary>One creature to place.</summary>
public sealed class CreatureBuild
{
    /// <summary>The hero's id; 0 for an enemy.</summary>
    public int id;
    /// <summary>A hero's slot, or the number of an enemy's birth area.</summary>
    public int posID;
    public int lv;
    public int star;
    public int creatureid;
    /// <summary>Seconds. The room lets a whole wave in at once and does not ask.</summary>
    public float delay;
}
