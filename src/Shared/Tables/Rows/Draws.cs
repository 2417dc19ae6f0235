/// <summary>A draw whose chance rises with every miss.</summary>
public sealed class LotteryData : Row<int, LotteryData>
{
    public int LotteryID;
    public Xint DropNormal, DropGood;
    public Xfloat GoodBasePercent, GoodPerPercent;
    public string Tag;
    public Xint Num;
}

/// <summary>A season of the wheel; its days are written as yyyymmdd.</summary>
public sealed class LuckyDrawSeason : Row<int, LuckyDrawSeason>
{
    public int Index;
    public Xint start, end, OrdinaryReward, CumulativeRewards, Exhibition;
    public string BgPath, DisplayPrefab, Background;
}

/// <summary>The blocks of a wheel.</summary>
public sealed class LuckyDrawAward : Row<int, LuckyDrawAward>
{
    public int Index;
    public Xint[] RewardID, RewardNum;
    public Xfloat[] RewardWeight;
}

/// <summary>The rewards for spinning often in one season.</summary>
public sealed class LuckyDrawAccumulation : Row<int, LuckyDrawAccumulation>
{
    public int Index;
    public Xint[] Frequency, RewardID, RewardNum;
}
