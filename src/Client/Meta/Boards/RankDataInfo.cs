namespace ZovGame;

/// <summary>A saved line of the tower board.</summary>
public sealed class RankDataInfo
{
    public int RankID;
    public string Name = "";
    public int TowerNormal, TowerFire, TowerWind, TowerWater, Headportrait;
}
