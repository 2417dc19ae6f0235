/*
 * Puts creatures with known health, values and skills on a battlefield, so that tests can state
 * exact results. Hero and Enemy enter creatures, Give and Buff hand out values through planted
 * buffs, Skill plants a bare skill, and Hit lands a blow without a bullet having to fly. The
 * constructor starts the fight and collects every HURT notice in hurts from then on. Tests that
 * give a creature a skill group plant the skill first and let the creature enter afterwards.
 */
using System.Numerics;

namespace Client.Tests;

/// <summary>A few creatures on the field, without a room around them. They have only the values and skills that a test gives them.</summary>
public abstract class BoutTest : IDisposable
{
    protected const int Rhea = 6001, Linnet = 6002, Marlo = 6005, Cato = 6028, Bramble = 6201, Jelly = 6300, Tusker = 6302;
    protected const float Health = 1000;

    protected readonly Game game = Game.Home();
    protected readonly List<HurtData> hurts = [];

    /// <summary>
    /// Each buff and each value takes a fresh row from these queues, so two grants in one test do
    /// not overwrite each other. A test that used up a queue would fail on Dequeue.
    /// </summary>
    readonly Queue<BuffData> freeBuffs = new(BuffData.All);
    readonly Queue<int> freeAttributes = new(AttributeData.GetKeys());

    protected static BattlefieldModule Field => BattlefieldModule.Instance;

    protected BoutTest()
    {
        // Modules left here could add values of their own to those that a test gives.
        FightValueModule.Instance.fightmodules.Clear();
        Field.Prepare(seed: 1);
        Field.BattleState = BattleState.fighting;
        NoticeTool.RegisterNotice(NoticeEnum.HURT, (_, objects) => hurts.Add((HurtData)objects[0]));
    }

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// The order of the groups is the order of the creature's skill slots. A 0 leaves a slot
    /// without a skill, so Hero(0, Rhea, 0, Normal) has Normal in the second slot and at index 0 of
    /// its runtime list.
    /// </summary>
    protected CreatureRuntimeData Hero(float x = 0, int creature = Rhea, params int[] skillGroups) => Enter(CreatureType.partner, creature, x, skillGroups);

    protected CreatureRuntimeData Enemy(float x = 1, int creature = Jelly, params int[] skillGroups) => Enter(CreatureType.enimy, creature, x, skillGroups);

    /// <summary>A buff that does nothing but give these values for ever, until the test says more.</summary>
    protected int Buff(Action<BuffData>? more, params (FType Type, float Value)[] values)
    {
        var buff = freeBuffs.Dequeue();
        Planted.Row(buff, row =>
        {
            row.DisplayID = row.ActiveDisplayID = row.ActiveTime = row.MultiType = 0;
            row.UnsafeChangeHp = row.ChangeHpByMax = row.ChangeEnergyByMax = 0f;
            row.ActiveInterval = 1f;
            // Each pair gets an attribute row of its own, so a type may be given twice and both
            // values count.
            row.AttrArray = [.. values.Select(value => (Xint)Attribute(value.Type, value.Value))];
            more?.Invoke(row);
        });
        return buff.buffID;
    }

    protected void Give(CreatureRuntimeData creature, params (FType Type, float Value)[] values) => creature.AddStableBuff(Buff(null, values));

    /// <summary>The first step of a group, made into a skill that costs nothing and fires nothing, until the test says more.</summary>
    protected static SkillData Skill(int group, Action<SkillData>? more = null)
    {
        var skill = SkillData.Get(SkillGroupData.Get(group).IDArray[0]);
        // Creatures enter at level 1 here, so the first step of the group is set to that level;
        // the other steps keep theirs.
        Planted.Row(SkillGroupData.Get(group), row => row.LvArray = [1, .. row.LvArray[1..]]);
        Planted.Row(skill, row =>
        {
            row.AttachSelf = row.AttachEnimy = row.GetEnergy = row.Priority = 0;
            row.NeedEnergy = row.CD = row.Busy = 0f;
            row.InheritCreatureElement = false;
            row.Range = 5f;
            // Every skill made here shares condition row 1, so planting that row again changes the
            // condition for all of them.
            row.SkillConditionID = Condition(1, threshold: 0, 4, 2);
            row.FireArray = [];
            more?.Invoke(row);
        });
        return skill;
    }

    protected static int Condition(int id, int threshold, params int[] terms)
    {
        Planted.Row(SkillConditionData.Get(id), row =>
        {
            row.Threshold = threshold;
            row.ConditionArray = [.. terms.Select(term => (Xint)term)];
        });
        return id;
    }

    /// <summary>One bullet of a skill lands.</summary>
    protected static void Hit(CreatureRuntimeData from, CreatureRuntimeData to, SkillData skill, float ratio = 1, int display = 1)
    {
        // One fire row serves all blows and is rewritten for each. A ratio of 0 still raises a
        // HURT notice, with damage 0, and a negative ratio heals.
        var fire = FireData.All.First();
        Planted.Row(fire, row =>
        {
            row.Atkr = ratio;
            row.BigAtkr = 1.5f;
            row.ColliderDisplayIDArray = [display];
        });
        to.ButtleCollideMe(-Vector2.UnitX, new() { fromIndex = from.index, fromSkillID = skill.ID }, new(0, new(fire.ID), to.creature!.Node, 0, 0));
    }

    protected static List<object[]> Hear(NoticeEnum notice)
    {
        // The returned list goes on growing with later notices, so call this before the act that
        // should raise them.
        List<object[]> heard = [];
        NoticeTool.RegisterNotice(notice, (_, objects) => heard.Add(objects));
        return heard;
    }

    CreatureRuntimeData Enter(CreatureType side, int creature, float x, int[] skillGroups)
    {
        int physique = IDTools.GetPhysicsID(creature, 1);
        // The row belongs to the kind of creature, so the groups are written before this
        // creature's runtime data is built.
        Planted.Row(CreatureData.Get(creature), row => row.SkillGroupArray = [.. skillGroups.Select(group => (Xint)group)]);
        var data = new CreatureRuntimeData(Field.CreaturesCount(), side, creature, physique, lv: 1, star: 1) { runtimeState = RuntimeState.Active };
        Field.AddCreatureData(data);
        Creature.CreateCreature(GameController.Instance.UnitsLayer, data.index);
        // The maximum is given first and health is then filled up to it.
        Give(data, (FType.MAXHP, Health));
        data.Hp = Health;
        data.Pos = new(x, -2.5f);
        return data;
    }

    int Attribute(FType type, float value)
    {
        int id = freeAttributes.Dequeue();
        Planted.Row(AttributeData.Get(id), row =>
        {
            row.FTypeNum = (int)type;
            row.Value = value;
        });
        return id;
    }
}
