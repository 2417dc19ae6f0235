/// <summary>What it costs to leave a hero level; CostID is the formula of the gold.</summary>
public sealed class CreatureLevelData : Row<int, CreatureLevelData>
{
    public int Level;
    public string CostID;
    public Xint DustCost, ResetCostID;
}

/// <summary>The heroes that are used up to leave a star.</summary>
public sealed class CreatureStarUpData : Row<int, CreatureStarUpData>
{
    public int StarupID;
    public Xint CostStar, CostNum;
    public Xbool IsSameCreature, IsSameElement;
}

/// <summary>Level cap and stat curves; the id is the physique group times 100 plus the star.</summary>
public sealed class PhysiqueStarData2 : Row<int, PhysiqueStarData2>
{
    public int PhysiqueID;
    public Xint LevelUpMax, AtkFormula;
    public Xfloat[] AtkParameterArray;
    public Xint DefFormula;
    public Xfloat[] DefParameterArray;
    public Xint HpFormula;
    public Xfloat[] HpParameterArray;
    public Xfloat BigP;
}

/// <summary>The grades of a kind of hero, by star.</summary>
public sealed class PhysiqueScoreData : Row<int, PhysiqueScoreData>
{
    public int ID;
    public string[] AtkScore, DefScore, HpScore;
}

/// <summary>The dust that a resolved hero leaves, by star and rarity.</summary>
public sealed class HeroResolve : Row<int, HeroResolve>
{
    public int Star;
    public Xint Rare, Epic, Legendary;
}

/// <summary>A resonance slot: it opens after a main level, or earlier for diamonds.</summary>
public sealed class ResonanceCrystal : Row<int, ResonanceCrystal>
{
    public int LatticeNum;
    public Xint level, GemNum;
}

/// <summary>A bond between heroes; the id is the bond times 10 plus half the star.</summary>
public sealed class BondageData : Row<int, BondageData>
{
    public int BondageID;
    public string Name, Icon;
    public Xint[] E2BuffArray, E3BuffArray, E4BuffArray;
    public Xbool ShowDesc;
    public string[] DescArray, IconPathArray;
    public Xint[] BondageArray;
}

/// <summary>A fixed amount of one fight value.</summary>
public sealed class AttributeData : Row<int, AttributeData>
{
    public int AttributeID;
    public Xint Score, Quality, FTypeNum;
    public Xfloat Value;
    public string Desc;
    public Xbool IsShow;
    public string RandAttrDesc;
}

/// <summary>An amount of one fight value that grows with a level.</summary>
public sealed class AttributeFormulaData : Row<int, AttributeFormulaData>
{
    public int AttrFormulaID;
    public Xint Quality, FTypeNum;
    public string Formula;
    public Xint[] ShowWithArr;
    public string Desc;
    public Xbool IsShow;
}

/// <summary>How the attributes of one fight value are put into words.</summary>
public sealed class A_GenusData : Row<int, A_GenusData>
{
    public int GenusID;
    public string Desc, DescShort;
    public StyleEnum Style;

    public enum StyleEnum { None, Value, Scale, Buff, AttachBuff, Skill, Desc }
}
