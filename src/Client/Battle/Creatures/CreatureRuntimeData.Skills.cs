/*
 * Builds the list of a creature's skills and carries out their use. UseSkill books the busy time,
 * cooldown and energy, then hands over to ActiveSkillByID, which costs nothing itself and is also
 * the way in for splashes. That gives the shooter its own buffs and sends one bullet per target
 * through the figure. A bullet carries only indices and ids, so its damage is worked out when it
 * hits. Positions given to UseSkill are places in the sorted list and hold only until SetSkill
 * runs again.
 */
namespace ZovGame;

// Which skills a creature has, and what using one costs and sets off.
public sealed partial class CreatureRuntimeData
{
    /// <summary>
    /// Places in SkillGroupArray, not ids of groups.
    /// </summary>
    const int SpecialGroup = 0, NormalGroup = 1;
    /// <summary>The share of its times that a normal attack takes when its speed has been brought down to nothing.</summary>
    const float StalledPace = 0.01f;

    /// <summary>The highest priority first.</summary>
    public readonly List<SkillRuntimeData> SkillRuntimeDataList = [];

    public void SetSkill(int creatureID)
    {
        List<SkillRuntimeData> skills = [];
        foreach (var (place, group) in CreatureData.Get(creatureID).SkillGroupArray.Index())
        {
            int id = IDTools.GetSkillID(group, baseInfo.Lv);
            // An empty group is skipped without moving the places of those after it, as they are
            // counted in the array.
            if (id <= 0) continue;
            if (place == SpecialGroup) baseInfo.spskillid = id;
            skills.Add(new(SkillData.Get(id), isSpecial: place == SpecialGroup, ofHero: IsHero));
        }
        if (WearsEquipment)
            skills.AddRange(from id in Granted(FType.SKILL) where id > 0 select new SkillRuntimeData(SkillData.Get(id), ofHero: true));
        SkillRuntimeDataList.Clear();
        // The sort is stable, so among equal priorities the creature's own skills stay ahead of
        // those from equipment.
        SkillRuntimeDataList.AddRange(skills.OrderByDescending(skill => skill.data.Priority.Value));
    }

    /// <summary>
    /// Null when the creature has no special skill.
    /// </summary>
    public SkillRuntimeData? GetSpSkill() => SkillRuntimeDataList.Find(static skill => skill.sp);

    /// <summary>
    /// Without a normal group SkillOf gives 0, which matches no listed skill, since ids of 0 or
    /// less are never added.
    /// </summary>
    public bool IsNormalAttack(SkillRuntimeData skill) => skill.data.ID == SkillOf(NormalGroup);

    /// <summary>A skill that still cools down only makes the creature busy.</summary>
    public void UseSkill(int position, int targetIndex, List<int>? otherTargets)
    {
        var skill = SkillRuntimeDataList[position];
        float pace = IsNormalAttack(skill) ? AttackPace() : 1;
        // A short skill must not cut short a longer busy time that still runs.
        BusyTime = Math.Max(BusyTime, pace * skill.data.Busy);
        if (skill.curCD > 0) return;

        skill.curCD = Math.Max(skill.curCD, pace * skill.data.CD);
        // Emptied before the gain, which goes to this skill too: it starts again from GetEnergy
        // and not from 0.
        skill.curEnergy = 0;
        GainEnergy(skill.data.GetEnergy.Value);
        if (skill.sp) skill.use = false;
        if (skill is { sp: true, partner: true })
        {
            creature?.SetSkillTheme(Row.Element, skill.data.ID, Row.ID);
            battle.SPCommonTime = battle.RealTime;
        }
        ActiveSkillByID(skill.data.ID, targetIndex, otherTargets);
    }

    public void ActiveSkillByID(int skillID, int targetIndex, List<int>? otherTargets)
    {
        var skill = SkillData.Get(skillID);
        // The main target alone decides which of these buffs are given, however many others are
        // shot at.
        foreach (int buff in Granted(OwnBuffsAgainst(targetIndex))) AddRunningBuff(buff, skillID, baseInfo);
        if (skill.AttachSelf > 0) AddRunningBuff(skill.AttachSelf, skillID, baseInfo);

        GenerateBulletCarry(skillID, index, targetIndex);
        // The main target has had its bullet by now, so the others must not include it, or it is
        // shot at twice.
        if (skill.SkillConditionID != ConditionTool.ManyTargets || otherTargets == null) return;
        foreach (int other in otherTargets) GenerateBulletCarry(skillID, index, other);
    }

    /// <summary>The splash of a bullet is a skill of the creature that it touched.</summary>
    public void ActiveSkillBySpcialSkill(int skillID, int targetIndex)
    {
        // Skills with any other condition are ignored here, and no further targets are passed on.
        if (SkillData.Get(skillID).SkillConditionID == ConditionTool.Splash) ActiveSkillByID(skillID, targetIndex, null);
    }

    /// <summary>
    /// Without a figure no bullet is made, though the buffs of ActiveSkillByID have been given by
    /// then.
    /// </summary>
    public void GenerateBulletCarry(int skillID, int fromIndex, int targetIndex) => creature?.ActiveSkill(skillID, new BulletStaticCarry
    {
        TargetIndex = targetIndex,
        SkillConditionID = SkillData.Get(skillID).SkillConditionID,
        fromIndex = fromIndex,
        fromSkillID = skillID,
    });

    int SkillOf(int group) => group < Row.SkillGroupArray.Length ? IDTools.GetSkillID(Row.SkillGroupArray[group], baseInfo.Lv) : 0;

    /// <summary>
    /// A factor on times, so the inverse of speed: 0.25 faster gives 1 / 1.25 = 0.8, and a cooldown
    /// of 2 seconds becomes 1.6.
    /// </summary>
    float AttackPace()
    {
        float speed = 1 + GetFightPercent(FType.ATK_SPEED_UP_P, FType.ATK_SPEED_DOWN_P);
        return speed > 0 ? 1 / speed : StalledPace;
    }

    void GainEnergy(float amount)
    {
        foreach (var skill in SkillRuntimeDataList) skill.curEnergy += amount;
    }

    /// <summary>
    /// The creature is on its own side too, so the test for itself has to come before partners are
    /// assumed.
    /// </summary>
    FType OwnBuffsAgainst(int targetIndex) =>
        !IDTools.IsSameSide(index, targetIndex) ? FType.ATK_ENIMY_SELF_ATTACH_BUFF
        : IDTools.IsSelf(index, targetIndex) ? FType.ATK_SELF_SELF_ATTACH_BUFF
        : FType.ATK_PARTENER_SELF_ATTACH_BUFF;
}
