// The towers' boards come from the server, and none is saved.

namespace ZovGame;

/// <summary>A saved line of the tower board.</summary>
public sealed class RankDataInfo
{
    public int RankID;
    public string Name = "";
    public int TowerNormal, TowerFire, TowerWind, TowerWater, Headportrait;

    public RankDataInfo() { }

    public RankDataInfo(int rankID, string name, int towerNormal, int towerFire, int towerWind, int towerWater, int headportrait)
    {
        RankID = rankID;
        Name = name;
        TowerNormal = towerNormal;
        TowerFire = towerFire;
        TowerWind = towerWind;
        TowerWater = towerWater;
        Headportrait = headportrait;
    }
}
