namespace ZovGame;

/// <summary>How well a creature suits a skill as its target, and whom a bullet may hit.</summary>
public static class ConditionTool
{
    /// <summary>The condition of skills that also shoot at the neighbours of their target.</summary>
    public const int ManyTargets = 19;
    /// <summary>The condition of skills that a bullet's splash sets off.</summary>
    public const int Splash = 20;

    const float Unfit = -10000, WoundWeight = 10, LeastLuck = 0.01f;

    /// <param name="thresholdPass">It is good enough to be taken without a look at the others.</param>
    public static float GetPoint(SkillData skill, int selfIndex, OtherDistance other, ref bool thresholdPass)
    {
        var battle = BattlefieldModule.Instance;
        var condition = SkillConditionData.Get(skill.SkillConditionID);
        float range = skill.Range, score = 0;
        foreach (int id in condition.ConditionArray)
            score += TermOf(id) switch
            {
                Term.Near or Term.NearWithNeighbours or Term.NearForSplash => range > 0 ? range / (range + other.distance) : 0,
                Term.Anybody => battle.Random.Range(LeastLuck, 1),
                var term => Fitness(term, battle.creatures[selfIndex], battle.creatures[other.index]),
            };
        thresholdPass = score >= condition.Threshold.Value;
        return score;
    }

    public static bool BulletCollidePoint(int conditionID, int ownerIndex, int hitIndex)
    {
        var battle = BattlefieldModule.Instance;
        if (battle.GetCreatureRuntime(ownerIndex) is not { } owner || battle.GetCreatureRuntime(hitIndex) is not { } hit) return false;
        float score = 0;
        foreach (int id in SkillConditionData.Get(conditionID).ConditionArray) score += Fitness(TermOf(id), owner, hit);
        return score >= 0;
    }

    static Term TermOf(int id) => id == 0 ? Term.None : (Term)SingleConditionData.Get(id).ConditionType.Value;

    /// <summary>The terms that need neither distance nor chance.</summary>
    static float Fitness(Term term, CreatureRuntimeData self, CreatureRuntimeData other) => term switch
    {
        Term.Wounded when other.MaxHP > 0 => WoundWeight * (1 - other.Hp / other.MaxHP),
        Term.Enemy when other.IsHero == self.IsHero => Unfit,
        Term.Ally when other.IsHero != self.IsHero => Unfit,
        Term.Self when other != self => Unfit,
        Term.NotSelf when other == self => Unfit,
        _ => 0,
    };

    enum Term { None, Wounded, Near, Enemy = 4, Ally, Self, NotSelf, Anybody, NearWithNeighbours = 19, NearForSplash }
}
