// What no fight asks of a creature.

namespace ZovGame;

public sealed partial class CreatureRuntimeData
{
    public Vector2 TargetPos
    {
        // Without a figure it reads as the origin, which the figure takes for nowhere.
        get => creature?.TargetPos.AsVector2() ?? default;
        // Writing needs a living figure, and unlike MoveTo it starts no running motion.
        set => creature!.TargetPos = new(value, 0);
    }

    public void SetDirty(int ftype)
    {
        // The stores of a type are marked together, or one would go on giving a value that another
        // has dropped.
        cachedfloats[ftype] = cachedProducts[ftype] = provided[ftype] = Stale;
        cachedIds[ftype] = null;
    }

    public void SetDirty(FType[] fTypes)
    {
        foreach (var ftype in fTypes) SetDirty((int)ftype);
    }

    public void Move(Vector2 dir) => creature?.Move(dir);

    public bool IsSpAttack(int skillID) => skillID == SkillOf(SpecialGroup);

    /// <summary>It comes before the skills of its own priority.</summary>
    public void AddTmpSkill(int skillID)
    {
        var row = SkillData.Get(skillID);
        // Counts on a list that falls in priority. With 5, 3, 3, 1 and a new 3, one skill ranks
        // higher, so it goes in at position 1, before its equals.
        SkillRuntimeDataList.Insert(SkillRuntimeDataList.Count(skill => skill.data.Priority.Value > row.Priority.Value), new(row));
    }

    public void RemoveTmpSkill(int skillID)
    {
        // Takes out only the first skill with that ID; an unknown ID changes nothing.
        int position = SkillRuntimeDataList.FindIndex(skill => skill.data.ID == skillID);
        if (position >= 0) SkillRuntimeDataList.RemoveAt(position);
    }

    public float GetElementATKP() => GetElementAtkUp() - GetElementAtkDown();

    public float GetElementDETP(CreatureElement bulletEle) =>
        GetFightPercent(OfElement(FType.DEF_FIRE_UP_P, bulletEle), OfElement(FType.DEF_FIRE_DOWN_P, bulletEle));

    /// <summary>Ends the ticks only: what is shown and the kept values stay.</summary>
    public void ClearBuffs(bool stable)
    {
        var buffs = stable ? stablebuffdict : runningbuffdict;
        // The tasks go before the dictionary is emptied, as their ids are read from it.
        foreach (int tid in buffs.Values.SelectMany(stacks => stacks)) bufftimer.DeleteTimeTask(tid);
        buffs.Clear();
    }

    public void SkillCDTimeChange(BuffData _)
    {
        foreach (var skill in SkillRuntimeDataList) skill.curCD -= Clock.Step;
    }
}
