/// <summary>A badge, worn from Point credits on.</summary>
public sealed class ArenaRank : Row<int, ArenaRank>
{
    public int Id;
    public string Name;
    public Xint Point, Reset, K1, K2, RankRewards;
    public Xint[] SeasonRewards, SeasonRewardsNum;
}

/// <summary>An arena season, in local time.</summary>
public sealed class ArenaSeason : Row<int, ArenaSeason>
{
    public int SeasonID;
    public string StartTime, EndTime;
}
