namespace ZovGame;

/// <summary>What every reply of the arena begins with, and all that "pvp/defend" answers.</summary>
public class CommonRes
{
    public int result;
    public string message = "";
}

/// <summary>The reply of "pvp/status". <see cref="def_lineup"/> is null until a defence was stored.</summary>
public sealed class PvpstatusRes : CommonRes
{
    public int rank;
    public float credit;
    public bool rank_up, season_reward;
    public List<UserPvpDefence>? def_lineup;
}

/// <summary>The reply of "pvp/battle/upload". <see cref="credit_diff"/> has no sign.</summary>
public sealed class PvpBattleUploadRes : CommonRes
{
    public int rank, credit_new, credit_diff;
    public bool rankup;
}

/// <summary>The reply of "pvp/top".</summary>
public sealed class PvptopRes : CommonRes
{
    public List<PvpTopUserInfo>? rankers;
}

/// <summary>A player on the board.</summary>
public sealed class PvpTopUserInfo
{
    public string gid = "", SiconPath = "", SplayerName = "", Spowerdefence = "";
    public int rank;
    public float Credit;
    public List<UserPvpDefence>? Lineup;
}

/// <summary>The reply of "pvp/battle/rival".</summary>
public sealed class PvpBattleRivalRes : CommonRes
{
    public List<PvpRivalInfo>? rival_list;
}

/// <summary>The reply of "pvp/battle/history".</summary>
public sealed class PvpHistoryInfoRes : CommonRes
{
    public List<PvpHistoryInfo>? history;
}

/// <summary>The reply of "pvp/rankup": item ids, and their amounts.</summary>
public sealed class PvpRankUpRes : CommonRes
{
    public List<int> RankRewards = [], RankRewardsNum = [];
}

/// <summary>The reply of "pvp/award".</summary>
public sealed class PvpAwardRes : CommonRes
{
    public List<AwardInfo>? award_list;
}

/// <summary>What a finished season pays. <see cref="title"/> is the text key of the badge.</summary>
public sealed class AwardInfo
{
    public int season, credit;
    public string title = "";
    public bool claimed;
    public List<int> SeasonRewards = [], SeasonRewardsNum = [];
}
