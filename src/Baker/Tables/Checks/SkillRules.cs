/*
 * Checks the skill tables for broken links, bad ranges and combinations that the game could not
 * play. Check hands each table's rows to a method of its own: Group, Skill and Launches for
 * skills, Fire for their launches, Buff for buffs. The ids tie them together: a skill's id divided
 * by 100 is its group, and a launch's id modulo 1000 is its sound key. Rules that need more than
 * one row, such as shared sounds or stacked slows, stand in Check itself.
 */
using ZovGame;

namespace Baker.Tables.Checks;

/// <summary>Skills, their target rules, launches, bullets and buffs.</summary>
sealed class SkillRules(Content content) : Rules(content)
{
    /// <summary>
    /// Splash is at once a launch pattern in Parameters and the id of a target rule; Fire ties the
    /// two together. AttackMotion is a value of FireDisplayID.
    /// </summary>
    const int Splash = 20, AttackMotion = 11;

    /// <summary>How many parameters each launch pattern takes. Pattern 15 is not here: it orbits the middle of the world, not the shooter.</summary>
    static readonly Dictionary<int, int> Parameters = new (int Pattern, int Count)[]
    {
        (1, 6), (3, 5), (4, 2), (5, 6), (6, 1), (7, 5), (8, 3), (9, 2), (10, 2),
        (11, 1), (12, 2), (13, 3), (14, 3), (16, 3), (17, 1), (18, 2), (19, 5), (Splash, 4),
    }.ToDictionary();

    /// <summary>
    /// Besides the rules for all rows, some ids are asked for by name, so these rows have to stay
    /// even if no other table links to them.
    /// </summary>
    protected override void Check()
    {
        Named<SkillGroupData>([8161]);
        Each<SkillGroupData>(Group);
        Each<SkillData>(Skill);
        Each<SkillData>(Launches);
        Dictionary<int, int> groupOfSound = [];
        // The first launch with a sound key claims it for its skill group, and later ones pass if
        // they come from the same group. Launches 12005 and 34005 both have the key 5, so skills
        // 816101 and 816102 may use them side by side, but a skill of group 8162 may not. Key 0 is
        // exempt. The dictionary must outlive the single skill, so it is made outside the lambda.
        Each<SkillData>(skill => Expect(Plain(skill.FireArray).All(fire => fire % 1000 == 0 || groupOfSound.TryAdd(fire % 1000, skill.ID / 100)
            || groupOfSound[fire % 1000] == skill.ID / 100), "a launch shares its sound key, the id modulo 1000, with one of another skill"));

        Named<SingleConditionData>([1, 2, 4, 5, 6, 7, 8, 19, Splash], term => Is(term.ConditionType.Value, term.ID));
        Named<SkillConditionData>([19, Splash]);
        Each<SkillConditionData>(rule =>
        {
            Filled(rule.ConditionArray);
            Link<SingleConditionData>(rule.ConditionArray);
        });

        Each<FireData>(Fire);
        Named<BulletData>([4250, 4251]);
        Named<BulletData>([4134], bullet => Shaped(bullet.Prefab, ".*/bullet_bullet_dark"));
        Each<BulletData>(bullet =>
        {
            AtLeast(bullet.OnlyCollisionOnetime, 1);
            Shaped(bullet.Prefab, "SkillEffectRes/.+");
            Filled(bullet.HitAction);
        });

        Named<BuffData>([ConfigInGame.FourSameEleBuff]);
        Each<BuffData>(Buff);
        Unique<BuffData>(buff => IsOfEggTree(buff) ? null : buff.DisplayID, "another buff has this display, and would take it away");
        // Takes the attributes of all buffs together, so one that two buffs list counts twice. A
        // missing attribute is null and drops out. The four strongest must stay below 0.95: 0.3 +
        // 0.25 + 0.2 + 0.15 = 0.9 passes, four times 0.25 does not.
        var slows = Rows<BuffData>().SelectMany(buff => buff.AttrArray).Select(Find<AttributeData>)
            .Where(slow => slow?.FTypeNum.Value == (int)FType.ATK_SPEED_DOWN_P);
        ExpectOf<BuffData>(slows.Select(slow => slow!.Value.Value).OrderDescending().Take(4).Sum() < 0.95, "has four slows that together stop an attacker");
    }

    /// <summary>
    /// Both ends belong to the range. These buffs are let off two rules: the one on displays of
    /// their own and the one on a time limit.
    /// </summary>
    static bool IsOfEggTree(BuffData buff) => buff.buffID is >= 9101 and <= 9151;

    void Group(SkillGroupData group)
    {
        Within(group.SkillGroupID, 1000, 9999);
        Expect(Find<CreatureDisplayData>(group.SkillGroupID) == null && Find<ZZZ_MapData>(group.SkillGroupID) == null,
            "shares its sound key with a display or a map");
        Shaped(group.Icon, "Images/skill_icon/.+");
        MayLink<CreatureDisplayData>(group.skillFlagDisplayID);
        Link<SkillData>(group.IDArray);
        // Group 8161 needs 816101, 816102 and so on without a gap. Skill goes the other way and
        // finds the group by dividing the id by 100.
        Expect(group.IDArray.Index().All(step => step.Item == group.SkillGroupID * 100 + step.Index + 1),
            "the steps must count up from the group times 100 plus 1");
        Length(group.LvArray, group.IDArray.Length);
        Expect(Plain(group.LvArray) is [1, ..] && Rises(Plain(group.LvArray)), "must begin with 1 and rise");
        // A level whose row costs dust is a breakthrough: if level 20 costs some, no step may
        // stand at 21. The step at level 1 looks for level 0, and where there is no such row the
        // null passes.
        Expect(!group.LvArray.Any(level => Find<CreatureLevelData>(level - 1)?.DustCost.Value >= 1), "a step must not come right after a breakthrough");
    }

    void Skill(SkillData skill)
    {
        Link<SkillGroupData>(skill.ID / 100);
        Text(skill.Name, room: 30);
        Text(skill.Description);
        Positive(skill.Range);
        Positive(skill.Busy);
        MayLink<BuffData>(skill.AttachSelf);
        MayLink<BuffData>(skill.AttachEnimy);
        Link<SkillConditionData>(skill.SkillConditionID);
        Expect(skill.CD == 0 || Get<SkillConditionData>(skill.SkillConditionID).Threshold >= 1000,
            "a skill that cools down with a threshold in reach blocks all below it");
    }

    void Launches(SkillData skill)
    {
        MayLink<FireData>(skill.FireArray);
        Expect(skill.FireArray.Count(fire => fire > 0) <= 3, "a skill has three launches at most");
        Length(skill.PosArray, skill.FireArray.Length);
        // PosArray holds for each launch the number of the one it follows, counted from 1, while
        // place counts from 0. So parent <= place means strictly earlier: the third launch, place
        // 2, may follow 1 or 2 but not 3. A 0 follows none and is skipped.
        foreach (var (place, parent) in Plain(skill.PosArray).Index().Where(launch => launch.Item != 0))
        {
            Expect(skill.PosArray[place] > 0 && parent <= place, "a launch must come after the one that it follows");
            var fire = Get<FireData>(skill.FireArray[place]);
            if (fire.StrategyType.Value is 1 or 8 or 10 or 16 or 19)
                Expect(fire.BulletID != Get<FireData>(skill.FireArray[parent - 1]).BulletID, "a slow follow-up must not use the bullet that it starts from");
        }
    }

    void Fire(FireData fire)
    {
        Link<BulletData>(fire.BulletID);
        Expect(fire.BulletLastTime >= 0.05f || fire.BulletLastTime == -1, "must be at least 0.05, or -1 for the length of the animation");
        // A bullet that does not exist gives null here and passes; the Link above is what covers
        // it.
        Expect(fire.BulletLastTime != -1 || Find<BulletData>(fire.BulletID)?.FlyAction != "", "the bullet has no FlyAction whose length could be taken");
        AtLeast(fire.BigAtkr, 1);
        OneOf(fire.AtkBackType.Value, [0, 2]);
        MayLink<CreatureDisplayData>(fire.FireDisplayID);
        Expect(fire.FireDisplayID != AttackMotion || fire.FireDelay >= 0.15f, "the blow would land before the weapon: it needs a FireDelay");
        Link<CreatureDisplayData>(fire.ColliderDisplayIDArray);
        OneOf(fire.StrategyType.Value, [.. Parameters.Keys]);
        // A new pattern needs an entry in Parameters, which supplies both the allowed patterns and
        // the length of StrategyArray.
        Length(fire.StrategyArray, Parameters[fire.StrategyType]);
        // One bullet is enough if the second parameter is above 180: 1 and 200 pass, 1 and 90
        // fail.
        if (fire.StrategyType.Value is 12 or 13 or 14 or 19) Expect(fire.StrategyArray[0] >= 2 || fire.StrategyArray[1] > 180, "a fan needs two bullets");
        if (fire.StrategyType == Splash)
            Expect(Find<SkillData>((int)fire.StrategyArray[0].Value)?.SkillConditionID.Value == Splash,
                $"must begin with a skill whose target rule is {Splash}");
    }

    void Buff(BuffData buff)
    {
        Text(buff.Name);
        Text(buff.Desc);
        Link<CreatureDisplayData>(buff.DisplayID);
        MayLink<CreatureDisplayData>(buff.ActiveDisplayID);
        Expect(buff.ActiveTime > 0 || buff.buffID == ConfigInGame.FourSameEleBuff || IsOfEggTree(buff), "the buff would never end");
        Positive(buff.ActiveInterval);
        Within(buff.MultiType, 0, 2);
        Link<AttributeData>(buff.AttrArray);
    }
}
