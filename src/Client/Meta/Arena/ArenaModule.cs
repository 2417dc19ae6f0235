namespace ZovGame;

/// <summary>The player's standing in the arena, and the rival of the coming or last fight.</summary>
public sealed class ArenaModule : Module<ArenaModule>
{
    public PvpstatusRes? UserPvpStatus;
    public string OtherGid = "";
    public List<UserPvpDefence> OtherDefenceInfo = [];

    List<int>? ArenaTeamList;

    /// <summary>The rival's creatures.</summary>
    public List<int> GetOtherTeam() => OtherDefenceInfo.ConvertAll(entry => entry.id);

    /// <summary>Four hero ids, or none at all before a defence was stored.</summary>
    public List<int> GetDefenceTeam()
    {
        if (ArenaTeamList == null && UserPvpStatus?.def_lineup is { } lineup)
            ArenaTeamList = [.. Enumerable.Range(0, GameController.Slots)
                .Select(slot => (lineup is [{ pos: >= 1 }, ..]
                    ? lineup.Find(entry => entry.pos == slot + 1)
                    : lineup.ElementAtOrDefault(slot))?.od ?? 0)];
        ArenaTeamList = ArenaTeamList?.ConvertAll(id => DataModule.GetHeroData(id) == null ? 0 : id);
        return ArenaTeamList ?? [];
    }

    public void SetDefenceTeam(List<int> team) => ArenaTeamList = [.. team];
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
