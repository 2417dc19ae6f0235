namespace ZovGame;

/// <summary>
/// One hero of an arena line-up: <see cref="id"/> is the creature, <see cref="od"/> its owner's hero id, <see cref="pos"/> the slot from 1.
/// </summary>
public sealed class UserPvpDefence
{
    public int id, lv, star, equip1, equip2, equip3, artifact1, artifact2, od, pos;
}

/// <summary>The team that defends the player's place in the arena.</summary>
public sealed class PvpDefendSend
{
    public string Spowerdefence = "";
    public List<UserPvpDefence> Lineup = [];
}

/// <summary>How an arena fight ended.</summary>
public sealed class PvpBattleUploadSend
{
    public bool result;
    public string rival_gid = "", lineup_power = "";
    public List<UserPvpDefence> lineup = [];
    public bool revenge;
    public int time;
}
