namespace ZovGame;

/// <summary>The player's standing in the arena, and the rival of the coming or last fight.</summary>
public sealed class ArenaModule : Module<ArenaModule>
{
    public PvpstatusRes? UserPvpStatus;
    public string OtherGid = "";
}

/// <summary>The reply of "pvp/status". <see cref="def_lineup"/> is null until a defence was stored.</summary>
public sealed class PvpstatusRes
{
    public int result, rank;
    public string message = "";
    public float credit;
    public bool rank_up, season_reward;
    public List<UserPvpDefence>? def_lineup;
}
