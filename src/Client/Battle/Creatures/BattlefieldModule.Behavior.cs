namespace ZovGame;

// What a creature does with its turn.
public sealed partial class BattlefieldModule
{
    /// <summary>Whoever scores no more than this is no target.</summary>
    const float WorstScore = -1;

    /// <summary>
    /// Uses the first ready skill that has a target in range, else walks to a target, else stands. The skills know the sides themselves.
    /// </summary>
    public void Behavior(int index, CreatureType friends, CreatureType hostiles)
    {
        var self = creatures[index];
        if (IsCalled(self)) self.BusyTime = 0;
        if (self.BusyTime > 0) return;
        if (Choose(self, inRange: true) is var (position, target)) Use(self, position, target);
        else if (Choose(self, inRange: false) is var (_, far)) self.MoveTo(new(creatures[far.index].Pos, 0));
        else self.Idle();
    }

    /// <summary>Adds the nearest companions of a target.</summary>
    public void FindOtherTargets(SkillData skillData, OtherDistance selfInfo, List<int> targets)
    {
        if (skillData.SkillConditionID != ConditionTool.ManyTargets) return;
        var condition = SkillConditionData.Get(skillData.SkillConditionID);
        var target = creatures[selfInfo.index];
        foreach (var other in target.OtherDistanceList)
        {
            if (other.distance > condition.Field.Value || targets.Count >= condition.Nums) return;
            if (other.index != target.index && other.type != target.GetHostileType()) targets.Add(other.index);
        }
    }

    /// <summary>
    /// Whether the player has asked for a special that can go now: it does not wait for the pause after the last blow.
    /// Were that pause cut short by the tap itself, drumming on the cards would win every fight.
    /// </summary>
    static bool IsCalled(CreatureRuntimeData self) =>
        self.GetSpSkill() is { use: true } special && special.Ready() && BestTarget(self, special, inRange: true) != null;

    static (int Position, OtherDistance Target)? Choose(CreatureRuntimeData self, bool inRange)
    {
        var skills = self.SkillRuntimeDataList;
        for (int position = 0; position < skills.Count; position++)
            if (skills[position].Ready() && BestTarget(self, skills[position], inRange) is { } target) return (position, target);
        return null;
    }

    /// <summary>
    /// One who passes the threshold is taken even while the skill cools down: so a creature waits for it instead of walking off.
    /// Nobody else is, near or far: on the way to the target of a skill that can't be used it would pass by those whom it can hit.
    /// </summary>
    static OtherDistance? BestTarget(CreatureRuntimeData self, SkillRuntimeData skill, bool inRange)
    {
        OtherDistance? best = null;
        float bestScore = WorstScore, range = skill.data.Range;
        bool cooling = skill.curCD > 0;
        foreach (var other in self.OtherDistanceList)
        {
            if (other.distance <= range != inRange) continue;
            bool passes = false;
            float score = ConditionTool.GetPoint(skill.data, self.index, other, ref passes);
            if (passes) return other;
            if (score > bestScore && !cooling) (best, bestScore) = (other, score);
        }
        return best;
    }

    void Use(CreatureRuntimeData self, int position, OtherDistance target)
    {
        self.Idle();
        self.FaceToward(target.index);
        otherTargetList.Clear();
        FindOtherTargets(self.SkillRuntimeDataList[position].data, target, otherTargetList);
        self.UseSkill(position, target.index, otherTargetList);
        otherTargetList.Clear();
    }
}
