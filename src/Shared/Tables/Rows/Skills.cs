/// <summary>The steps of one skill, and the level from which each applies.</summary>
public sealed class SkillGroupData : Row<int, SkillGroupData>
{
    public int SkillGroupID;
    public Xint skillFlagDisplayID;
    public string Icon;
    public Xint[] IDArray, LvArray;
}

/// <summary>One step of a skill; its id is its group times 100 plus the step.</summary>
public sealed class SkillData : Row<int, SkillData>
{
    public int ID;
    public string Name;
    public Xint LevelNum, NextLevelNum, NextLastNum;
    public Xfloat Range;
    public Xint SkillConditionID, Priority;
    public Xfloat NeedEnergy;
    public Xint GetEnergy;
    public Xbool InheritCreatureElement;
    public string Description;
    public Xbool CheckBusy;
    public Xfloat Busy;
    public Xbool CheckCD;
    public Xfloat CD;
    public Xint[] FireArray, PosArray;
    public Xint AttachSelf, AttachEnimy;
    public Xbool NormalAtk;
}

/// <summary>How a skill scores its possible targets.</summary>
public sealed class SkillConditionData : Row<int, SkillConditionData>
{
    public int ID;
    public Xint Threshold;
    public Xint[] ConditionArray;
    public Xint Field, Nums;
}

/// <summary>One term of a target's score.</summary>
public sealed class SingleConditionData : Row<int, SingleConditionData>
{
    public int ID;
    public Xint ConditionType;
    public Xfloat ConditionValue, Priority;
}

/// <summary>One launch of bullets in the pattern StrategyType.</summary>
public sealed class FireData : Row<int, FireData>
{
    public int ID;
    public string Name, Icon, Info;
    public Xint BulletID;
    public Xbool CanBigAtk;
    public Xint FollowRange;
    public Xfloat FollowAngle;
    public Xint AtkBackType;
    public Xfloat AtkBack, BulletLastTime, Atkr, BigAtkr;
    public Xbool WithBody;
    public Xfloat FireDelay;
    public Xint StrategyType;
    public Xfloat[] StrategyArray;
    public Xbool IsSuckBlood, TargetOnly;
    public Xint FireDisplayID;
    public Xint[] ColliderDisplayIDArray;
}

/// <summary>How a kind of bullet looks and what stops it.</summary>
public sealed class BulletData : Row<int, BulletData>
{
    public int bulletID;
    public string Prefab, AnimControllerPath, FlyAction, HitAction;
    public Xint OnlyCollisionOnetime;
    public Xbool Ground, WallCollision;
}

/// <summary>A state that changes a creature's attributes, health or energy.</summary>
public sealed class BuffData : Row<int, BuffData>
{
    public int buffID;
    public string Name;
    public Xint DisplayID, ActiveDisplayID, ActiveTime;
    public Xfloat ActiveInterval;
    public Xint MaxNum;
    public Xbool IsForever;
    public Xint MultiType, ActiveSkillId;
    public Xfloat SafeChangeHp, UnsafeChangeHp, ChangeHpByMax, ChangeEnergyByMax;
    public Xint[] AttrArray;
    public string Desc, Icon;
}

/// <summary>An attacking element's damage factors, by the defender's element.</summary>
public sealed class CElementRestrain : Row<int, CElementRestrain>
{
    public int ID;
    public Xfloat[] Arr;
}
