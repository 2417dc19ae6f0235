/*
 * Checks how creatures grow: stat curves, level costs, star-up steps and resonance slots. Check
 * first works out topLevel, the highest level at which curves are tried, from the level table and
 * the enemies' bonuses. For each row of PhysiqueStarData2, Curve then fills the parameters into a
 * stored formula and tries it from level 1 up to there, as PowerFault does for the power formula.
 * StarUp judges one step, partly by comparing it with other rows of its table.
 */
using ZovGame;
using Source = System.Runtime.CompilerServices.CallerArgumentExpressionAttribute;

namespace Baker.Tables.Checks;

/// <summary>Stat curves, levels, stars and resonance.</summary>
sealed class GrowthRules(Content content) : Rules(content)
{
    protected override void Check()
    {
        // Resonance lifts a hero above the cap of its star, and enemies know no cap at all.
        int[] bonuses =
        [
            .. Rows<FloorFightData>().Select(stage => stage.EnimyLevelAdd), .. Rows<SpTaskFightData>().Select(stage => stage.EnimyLevelAdd),
            .. Bonuses<DustFightData>(), .. Bonuses<DustFightData1>(),
            .. Bonuses<DustFightData2>(), .. Bonuses<DustFightData3>(), StageRules.MonstersLevelBonus,
        ];
        int topEnemy = bonuses.Max() + (Rows<ZZZ_EnimyData>().Max(enemy => enemy.AddLv)?.Value ?? 0);
        // 300 hero levels and a top enemy of 450 give 450; an enemy of 2000 is held at 999.
        int topLevel = Math.Max(Count<CreatureLevelData>(), Math.Min(topEnemy, Formulas.HighestLevel));
        Each<MathFormulaData>(stored => NoFault(Formulas.Misspelling(stored.Formula, "xyzabcdf")));
        Each<PhysiqueStarData2>(physique =>
        {
            Within(physique.BigP, 0, 1);
            Curve(physique.AtkFormula, physique.AtkParameterArray, topLevel);
            Curve(physique.DefFormula, physique.DefParameterArray, topLevel);
            Curve(physique.HpFormula, physique.HpParameterArray, topLevel);
            // PhysiqueID 1203 is star 3 of group 12, so whole division by 100 finds the group.
            // Groups that no hero uses are exempt.
            if (Heroes.Any(hero => hero.PhysicsGroupID == physique.PhysiqueID / 100))
                Expect(Find<CreatureLevelData>(physique.LevelUpMax)?.DustCost.Value >= 1, "a level cap must be a breakthrough level");
        });
        if (Find<ConfigData>(Con.FormulaID_CE) is { } power && Find<MathFormulaData>(power.Int) != null)
            Named<MathFormulaData>([power.Int], stored => NoFault(PowerFault(stored.Formula, topLevel)));

        Numbered<CreatureLevelData>();
        Last<CreatureLevelData>(level =>
            Is(level.Level, Heroes.Max(hero => Get<PhysiqueStarData2>(hero.PhysicsGroupID * 100 + hero.MaxStar).LevelUpMax.Value)));
        Each<CreatureLevelData>(level =>
        {
            // Each row has its own formula, so it is tried at its own level alone; whether costs
            // rise is left to the next rule.
            NoFault(Formulas.Fault(level.CostID, [level.Level], least: 1));
            Link<CostData>(level.ResetCostID);
        });
        // Written as not <= so that a NaN passes here: the rule before has already reported it.
        Neighbours<CreatureLevelData>((above, level) =>
            Expect(!(Formulas.Value(level.CostID, level.Level) <= Formulas.Value(above.CostID, above.Level)), "must cost more than the level before"));

        Numbered<CreatureStarUpData>(atLeast: 9);
        Each<CreatureStarUpData>(StarUp);
        Numbered<HeroResolve>(atLeast: 10, atMost: 10);
        Each<PhysiqueScoreData>(grades =>
        {
            Length(grades.AtkScore, 10);
            Length(grades.DefScore, 10);
            Length(grades.HpScore, 10);
        });
        Numbered<ResonanceCrystal>();
        Named<ResonanceCrystal>([1], slot => Expect(slot.level <= Get<SpTaskUIData>(7).UnlockLevel, "the first slot must be open when resonance opens"));
        Neighbours<ResonanceCrystal>((above, slot) => AtLeast(slot.level, above.level));
    }

    IEnumerable<int> Bonuses<T>() where T : TowerFloor<T> => Rows<T>().Select(floor => floor.EnimyLevelAdd.Value);

    /// <summary>
    /// Ten stars and three rarities make up to 30 formulas, and the search is lazy, so it ends at
    /// the first that fails.
    /// </summary>
    static string? PowerFault(string formula, int topLevel) =>
        Span(1, 10).SelectMany(star => Span(0, 2).Select(rarity => CalculateTool.Substitute(formula, 'y', [star, rarity])))
            .Select(ofLevel => Formulas.Fault(ofLevel, Span(1, topLevel), least: 1)).FirstOrDefault(fault => fault != null);

    void Curve(int id, Xfloat[] letters, int topLevel, [Source(nameof(id))] string ofId = "", [Source(nameof(letters))] string of = "")
    {
        // Must not be 1: then f would be 1 in both texts below, and a curve that reads the scale
        // another way could go unseen.
        const float scale = 1.1f;
        float[] parameters = Xfloat.ConvertArray(letters);
        Link<MathFormulaData>(id, ofId);
        bool fits = parameters.Length == 4 && parameters.All(Formulas.CanBeWritten);
        Expect(fits, "needs four parameters, each 0 or from 0.0001 to below ten million", of);
        if (!fits || Find<MathFormulaData>(id) is not { Formula: var formula } || Formulas.Misspelling(formula, "xyzabcdf") != null) return;
        // A creature's stats and the enemies' health bar hand the scale over in different ways.
        string stat = Formulas.Curve(formula, [.. parameters, ConfigInGame.PhysiquePer, scale], 1);
        string bar = Formulas.Curve(formula, [.. parameters, scale], scale);
        NoFault(Formulas.Fault(stat, Span(1, topLevel), least: double.Epsilon), of);
        // A bar of 1002 against a stat of 1000 is off by 0.002 and fails. A NaN passes, since it
        // isn't greater than anything.
        Expect(!(Math.Abs(Formulas.Value(bar, topLevel) / Formulas.Value(stat, topLevel) - 1) > 0.001), "the health bar would read this curve otherwise", ofId);
    }

    void StarUp(CreatureStarUpData step)
    {
        Within(step.CostStar, 1, 10);
        Within(step.CostNum, 1, 2);
        Expect(step.IsSameCreature != step.IsSameElement, "exactly one of IsSameCreature and IsSameElement must hold");
        // The first row with the same star and kind sets the number, and each later one must
        // agree.
        Is(step.CostNum, Rows<CreatureStarUpData>().First(other => other.CostStar == step.CostStar && other.IsSameCreature == step.IsSameCreature).CostNum);
        if (!step.IsSameCreature) return;
        // Up to row 6 the star must equal the row's number; after that, row 8 must cost star 7
        // unless row 7 isn't for the same hero.
        if (step.StarupID <= 6) Is(step.CostStar.Value, step.StarupID);
        else Expect(step.CostStar == step.StarupID - 1 || !Get<CreatureStarUpData>(step.StarupID - 1).IsSameCreature,
            "the one-key list can't gather these heroes");
    }
}
