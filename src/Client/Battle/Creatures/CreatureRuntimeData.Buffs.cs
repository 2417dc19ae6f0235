/*
 * Gives a creature its buffs, counts their stacks, and lets them act on its health, its skill
 * energy and its fight values. Adding a buff either renews the stack that is there or starts a new
 * timer task, whose id the dictionaries list under the buff's id. Every tick acts through
 * ActiveBuff. Attributes do not wait for ticks: Sum and Reduce read them from the dictionaries
 * when a fight value is worked out, so whatever adds or removes a stack must call ForgetValues, or
 * the cached value stays in force.
 */
using Stacks = System.Collections.Generic.Dictionary<int, System.Collections.Generic.List<int>>;

namespace ZovGame;

// Running buffs end with their last tick, stable ones stay for the fight. Each stack is one task of the creature's timer.
public sealed partial class CreatureRuntimeData
{
    /// <summary>The skill group whose buff gives its bearer the second body.</summary>
    const int Transformation = 8161;

    readonly Stacks runningbuffdict = [], stablebuffdict = [];
    readonly VaskTimer bufftimer = VaskTimer.ByFrames();

    public void AddRunningBuff(int buffID, int fromSkillID, BaseInfo? fromInfo)
    {
        if (FindBuff(buffID) is not { } buff) return;
        // The second body comes before Renew is asked, so a renewal that adds no stack transforms
        // too.
        if (IDTools.GetSkillGroupID(fromSkillID) == Transformation) creature?.Transform();
        if (Renew(runningbuffdict, buff)) return;
        AddStack(runningbuffdict, buff, tid =>
        {
            // At a count of 1 the stack goes before the tick acts, so MaxHP in ActiveBuff is
            // already without what this stack gave.
            if (bufftimer.GetCount(tid) == 1) RemoveBuff(tid, buffID, stable: false);
            ActiveBuff(buffID, fromSkillID, fromInfo);
        });
    }

    public void AddStableBuff(int buffID)
    {
        // Its ticks name the creature itself as their source, with 0 for the skill, and none of
        // them removes the stack.
        if (FindBuff(buffID) is { } buff && !Renew(stablebuffdict, buff))
            AddStack(stablebuffdict, buff, _ => ActiveBuff(buffID, 0, baseInfo));
    }

    public void AddAllStables(List<int> buffIDs)
    {
        foreach (int buffID in buffIDs) AddStableBuff(buffID);
    }

    public void LoadEquipStableBuff()
    {
        // A second call would add another stack of each granted buff whose type is Stacks.
        if (WearsEquipment) AddAllStables(Granted(FType.BUFF));
    }

    public void RemoveBuff(int tid, int buffID, bool stable)
    {
        var buffs = stable ? stablebuffdict : runningbuffdict;
        // A stack that is gone already changes nothing, so no display is ended twice for it.
        if (!buffs.TryGetValue(buffID, out var stacks) || !stacks.Remove(tid)) return;
        // Renew takes stacks[0] of whatever list it finds, so an empty list must not stay behind.
        if (stacks.Count == 0) buffs.Remove(buffID);
        var buff = BuffData.Get(buffID);
        creature?.RemoveDisplay(buff.DisplayID);
        ForgetValues(buff);
    }

    /// <summary>One tick. Attack, defence and elements have no part in it.</summary>
    public void ActiveBuff(int buffID, int fromSkillID, BaseInfo? fromInfo)
    {
        // Two stacks can be due in one frame, and the second must not heal whom the first has felled.
        if (runtimeState == RuntimeState.Dead) return;
        var buff = BuffData.Get(buffID);
        float change = buff.UnsafeChangeHp + MaxHP * buff.ChangeHpByMax;
        if (change != 0)
        {
            // With 1000 MaxHP, a flat -50 and a share of -0.02 the change is -70. At 30 Hp it is
            // cut to -30, so that no more is shown and reported than there was to lose.
            change = Math.Max(change, -Hp);
            Hp += change;
            creature?.ShowHpChange(Vector2.Zero, buff.ActiveDisplayID, change, isbig: false);
            // Stands after the change of Hp, which may fell the creature, because Report reads the
            // state.
            Report(fromInfo, fromSkillID, buffID, lost: -change, curDamage: 0);
        }
        SkillEnergyChange(buff);
    }

    public void SkillEnergyChange(BuffData buff)
    {
        foreach (var skill in SkillRuntimeDataList) skill.curEnergy += skill.NeedEnergy * buff.ChangeEnergyByMax;
    }

    public void UpdateTimer() => bufftimer.Update();

    public void DeleteTimer() => bufftimer.Reset();

    public void OnPause(bool pause) => bufftimer.PauseAllTask(pause);

    public void OnTimeScale(float scaleNum) => bufftimer.MutiSpeedChangeAllTask(scaleNum);

    static BuffData? FindBuff(int buffID)
    {
        var buff = BuffData.GetData(buffID);
        if (buff == null) Log.Error("没有得到buff:" + buffID);
        return buff;
    }

    /// <summary>True when the buff is there already and takes no second stack.</summary>
    bool Renew(Stacks buffs, BuffData buff)
    {
        // Any type but Stacks keeps at most one stack in a dictionary, so stacks[0] is the whole
        // buff. A value outside the enum changes nothing and still counts as renewed.
        var again = (Again)buff.MultiType.Value;
        if (again == Again.Stacks || !buffs.TryGetValue(buff.buffID, out var stacks)) return false;
        // This one call of the timer takes real seconds, whatever the speed.
        float interval = buff.ActiveInterval / bufftimer.GettimeMutiNum();
        if (again == Again.DelaysTick) bufftimer.ResetTimeTaskDesttime(stacks[0], interval, VaskTimeUnit.Second);
        else if (again == Again.RefillsTicks) bufftimer.ResetTimeTaskCount(stacks[0], buff.ActiveTime);
        return true;
    }

    void AddStack(Stacks buffs, BuffData buff, Action<int> tick)
    {
        if (!buffs.TryGetValue(buff.buffID, out var stacks)) buffs[buff.buffID] = stacks = [];
        stacks.Add(bufftimer.AddTimeTask(tick, buff.ActiveInterval.Value, VaskTimeUnit.Second, buff.ActiveTime));
        ForgetValues(buff);
        if (runtimeState != RuntimeState.Dead) creature?.AddNewDisplay(buff.DisplayID, Creature.Endless);
    }

    /// <summary>
    /// Sums and products both go stale, as one attribute can feed either. A lower MAXHP reaches Hp
    /// at its next read, which trims it.
    /// </summary>
    void ForgetValues(BuffData buff)
    {
        foreach (int id in buff.AttrArray)
        {
            if (id <= 0) continue;
            int ftype = AttributeData.Get(id).FTypeNum;
            cachedfloats[ftype] = cachedProducts[ftype] = Stale;
        }
    }

    /// <summary>
    /// Stacks add up here: three of 0.1 give 0.3.
    /// </summary>
    static float Sum(Stacks buffs, FType ftype)
    {
        float sum = 0;
        foreach (var (buffID, stacks) in buffs)
            foreach (int id in BuffData.Get(buffID).AttrArray)
                sum += Amount(id, ftype) * stacks.Count;
        return sum;
    }

    /// <summary>
    /// Each stack takes its share of what the last one left: three of 0.1 turn a left of 1 into
    /// 0.729.
    /// </summary>
    static float Reduce(float left, Stacks buffs, FType ftype)
    {
        foreach (var (buffID, stacks) in buffs)
            foreach (int id in BuffData.Get(buffID).AttrArray)
                for (int stack = 0; stack < stacks.Count; stack++) left *= 1 - Amount(id, ftype);
        return left;
    }

    /// <summary>
    /// An empty slot or another type gives 0, which leaves a sum as it is and makes a factor of 1
    /// in Reduce.
    /// </summary>
    static float Amount(int attributeID, FType ftype)
    {
        if (attributeID <= 0) return 0;
        var attribute = AttributeData.Get(attributeID);
        return attribute.FTypeNum == (int)ftype ? attribute.Value.Value : 0;
    }

    /// <summary>What a buff does when it is given to somebody who has it.</summary>
    enum Again { Stacks, DelaysTick, RefillsTicks }
}
