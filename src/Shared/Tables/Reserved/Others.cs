/// <summary>A window that opens by itself.</summary>
public sealed class FramePopData : Row<int, FramePopData>
{
    public int framePopID;
    public PopEnum PopType;
    public FrameEnum Frame;
    public string[] CustomConditionsArray;
    public Xint[] CustomValuesArray;

    public enum PopEnum { None, HomeIn, FightFailed }

    public enum FrameEnum { None, CheckinFrame, HeroBuyActivityFrame, FirstRechargeActivityFrame }
}

/// <summary>Stat curves as formula texts.</summary>
public sealed class PhysiqueStarData : Row<int, PhysiqueStarData>
{
    public int PhysiqueID;
    public string AtkFormula, DefFormula, HpFormula;
    public Xint LevelUpMax;
}

/// <summary>A buff that a hit attaches by chance.</summary>
public sealed class A_AttachBuffData : Row<int, A_AttachBuffData>
{
    public int AttachBuffID;
    public Xfloat Percent;
    public Xint BuffID;
}

/// <summary>A reward for damage dealt.</summary>
public sealed class AdventureRewardData : Row<int, AdventureRewardData>
{
    public int id;
    public Xint DamageAmount, reward;
}

/// <summary>How often something may be done in a week.</summary>
public sealed class EveryweekCountData : Row<int, EveryweekCountData>
{
    public int index;
    public Xint MaxCount;
}

/// <summary>A fund step with one list of gifts.</summary>
public sealed class @fund : Row<int, fund>
{
    public int TaskID;
    public Xint NeedLevel;
    public Xint[] GiftID, GiftNum;
}

/// <summary>A fund step of one type.</summary>
public sealed class GrowthFundData : Row<int, GrowthFundData>
{
    public int TaskID;
    public Xint Type;
    public Xint[] GiftID, GiftNum;
    public Xint NeedLevel;
}

/// <summary>A made-up arena rival.</summary>
public sealed class ArenaRobot : Row<int, ArenaRobot>
{
    public int ID;
    public string Name, Icon;
    public Xint Point, Position, PowerDefence, HeroID, HeroLevel, HeroStar, EquipLevel;
}

/// <summary>A made-up line of the tower ranking.</summary>
public sealed class RankData : Row<int, RankData>
{
    public int RankID;
    public string Name;
    public Xint TowerNormal, TowerFire, TowerWind, TowerWater, Headportrait;
}

/// <summary>What a subscription grants.</summary>
public sealed class VipPrivilege : Row<int, VipPrivilege>
{
    public int Id;
    public Xint PrivilegedTime, ChargeId, AdsFree, RainforestFight, DesertDuel, BraveChallenge, HeroDispatch, HeroicResonance, MiningMachine;
}
