namespace ZovGame;

/// <summary>The player's standing in the arena, and the rival of the coming or last fight.</summary>
public sealed class ArenaModule : Module<ArenaModule>
{
    public PvpstatusRes? UserPvpStatus;
    public string OtherGid = "";
    public List<UserPvpDefence> OtherDefenceInfo = [];
    public int OtherEquipTreeLv;
    /// <summary>The rival who was picked from the list.</summary>
    public PvpRivalInfo? OtherInfo;
    /// <summary>The duel that is being avenged.</summary>
    public PvpHistoryInfo? CurChallengeHistory;
    /// <summary>The coming fight answers the rival's attack of this time.</summary>
    public bool isRevenge;
    public int RevengeTime;
    /// <summary>What the last fight did to the player's standing; null when the server never heard of it.</summary>
    public PvpBattleUploadRes? battleEndInfo;

    List<int>? ArenaTeamList;

    /// <summary>The defence as the server has it: what edits that were not saved go back to.</summary>
    public List<int> oldTeamList { get; private set; } = [];

    /// <summary>The rival's creatures.</summary>
    public List<int> GetOtherTeam() => OtherDefenceInfo.ConvertAll(entry => entry.id);

    /// <summary>Four hero ids, or none at all before a defence was stored.</summary>
    public List<int> GetDefenceTeam()
    {
        if (ArenaTeamList == null && UserPvpStatus?.def_lineup is { } lineup)
            oldTeamList = ArenaTeamList = [.. Enumerable.Range(0, GameController.Slots)
                .Select(slot => (lineup is [{ pos: >= 1 }, ..]
                    ? lineup.Find(entry => entry.pos == slot + 1)
                    : lineup.ElementAtOrDefault(slot))?.od ?? 0)];
        ArenaTeamList = ArenaTeamList?.ConvertAll(id => DataModule.GetHeroData(id) == null ? 0 : id);
        return ArenaTeamList ?? [];
    }

    /// <summary>Without any slot the server's defence is read anew.</summary>
    public PvpBattleUploadSend GetSelfBattleInfo(bool isWin) => new()
    {
        result = isWin,
        rival_gid = OtherGid,
        lineup_power = $"{HeroModule.Instance.GetCurTeamPower()}",
        lineup = DataModule.GetTeamHeroes().ConvertAll(hero => UserPvpDefence.Of(hero.id, pos: 0)!),
        revenge = isRevenge,
        time = RevengeTime,
    };

    public void SetDefenceTeam(List<int> team) => ArenaTeamList = team.Count == 0 ? null : [.. team];

    public void SetOldTeamList(List<int> team) => oldTeamList = [.. team];

    public PvpDefendSend GetSelfDefenceInfo(List<int> teamlist) => new()
    {
        Spowerdefence = $"{HeroModule.Instance.GetCurTeamPower(teamlist)}",
        Lineup = [.. teamlist.Select((id, slot) => UserPvpDefence.Of(id, slot + 1)).OfType<UserPvpDefence>()],
    };

    /// <summary>A defence counts as saved when the server says so. If it refuses, the player hears of it and the last one stands.</summary>
    public void SaveDefence(List<int> team, Action saved)
    {
        List<int> sent = [.. team];
        ServerModule.Instance.SetArenaDefence(GetSelfDefenceInfo(sent), _ =>
        {
            SetOldTeamList(sent);
            saved();
        }, (code, message) => Log.Error($"返回错误码{code}>>{message}"), failed: () =>
        {
            SetDefenceTeam(oldTeamList);
            ZovFrame.ShowTips(StringConfig.Tips, "ui_prebattle_not_saved");
        });
    }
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

/// <summary>The reply of "pvp/battle/upload". <see cref="credit_diff"/> has no sign.</summary>
public sealed class PvpBattleUploadRes
{
    public int result, rank, credit_new, credit_diff;
    public string message = "";
    public bool rankup;
}
