/*
 * Works out a creature's base values from a BaseInfo and keeps no state of its own. The star's row
 * picks the formula and its parameters, the creature's row gives the scale, and CalculateTool
 * evaluates them at the level.
 */
namespace ZovGame;

/// <summary>What a creature has by its level and star alone: attack, defence, health and the chance of a big attack.</summary>
public sealed partial class PhysiqueModule : Module<PhysiqueModule>, FightValueInterface
{
    public double CalculateValue(BaseInfo baseinfo, FType ftype)
    {
        // Other kinds of value leave before a row is looked up, so the last arm of the switch
        // below can only mean MAXHP.
        if (ftype is not (FType.ATK or FType.DEF or FType.MAXHP or FType.BIGP_UP_P)) return 0;
        var physique = PhysiqueStarData2.Get(baseinfo.physiqueIDIndex);
        // Neither the level nor the creature's scale changes this chance.
        if (ftype == FType.BIGP_UP_P) return (float)physique.BigP;
        var creature = CreatureData.Get(baseinfo.creatureID);
        return ftype switch
        {
            FType.ATK => Grown(physique.AtkFormula, physique.AtkParameterArray, creature.ATKScale),
            FType.DEF => Grown(physique.DefFormula, physique.DefParameterArray, creature.DEFScale),
            _ => Grown(physique.HpFormula, physique.HpParameterArray, creature.HPScale),
        };

        // The order counts: a row with parameters a and b hands over a, b, PhysiquePer, scale.
        double Grown(int formula, Xfloat[] parameters, float scale) => CalculateTool.CalculateFormula(
            baseinfo.Lv, formula, [.. Xfloat.ConvertArray(parameters), ConfigInGame.PhysiquePer, scale], true, 1);
    }

    public List<int>? GetAttribIDList(BaseInfo baseinfo, FType ftype) => null;
    public List<float>? GetAttribValueList(BaseInfo baseinfo, FType ftype) => null;
    public FType[] GetMask(BaseInfo baseinfo) => [];
}
