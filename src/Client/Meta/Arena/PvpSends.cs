namespace ZovGame;

/// <summary>
/// One hero of an arena line-up: <see cref="id"/> is the creature, <see cref="od"/> its owner's hero id, <see cref="pos"/> the slot from 1.
/// </summary>
public sealed class UserPvpDefence
{
    public int id, lv, star, equip1, equip2, equip3, artifact1, artifact2, od, pos;

    /// <summary>One of the player's heroes with the levels of his gear, or null for one that is not owned.</summary>
    public static UserPvpDefence? Of(int heroId, int pos)
    {
        if (DataModule.GetHeroData(heroId) is not { } hero) return null;
        var gear = EquipModule.Instance.GetCreatureEquip(hero.c).ConvertAll(piece => DataModule.GetEquip(piece));
        return new()
        {
            id = hero.c,
            lv = hero.l,
            star = hero.s,
            od = hero.id,
            pos = pos,
            equip1 = gear.ElementAtOrDefault(0),
            equip2 = gear.ElementAtOrDefault(1),
            equip3 = gear.ElementAtOrDefault(2),
            artifact1 = gear.ElementAtOrDefault(3),
            artifact2 = gear.ElementAtOrDefault(4),
        };
    }
}

/// <summary>A player whom the arena offers as a rival.</summary>
public sealed class PvpRivalInfo
{
    public string gid = "", SiconPath = "", SplayerName = "", Spowerdefence = "";
    public int rank, Iequiptreelv;
    public float Credit;
    public List<UserPvpDefence> def_lineup = [];
}

/// <summary>A duel of the past. What begins with R is the other player's.</summary>
public sealed class PvpHistoryInfo
{
    public string gid = "", Rgid = "", Rpower = "", RplayerName = "", RiconPath = "", Rpowerdefence = "";
    public long battle_time;
    public int Iequiptreelv, Rrank;
    public bool battle_result, revengeable;
    public float credit_diff;
    public List<UserPvpDefence> Rlineup = [], Rdeflineup = [];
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
    public long time;
}
