/*
 * Checks how buffs tick, stack, run out and end, and which buffs equipment grants to whom. Tests
 * build a buff with the base class, give it through a skill's blow, as a running buff or as a
 * stable one, and step the game past its ticks. Results are read from the HURT notices, fight
 * values and skill energy; a buff ticks once per second of game time unless its row says
 * otherwise.
 */
namespace Client.Tests;

public sealed class BuffTests : BoutTest
{
    const int Normal = 1012, Burning = 200;

    [Fact]
    public void ABuffKillsWithItsLastTickAndTakesOnlyWhatIsLeft()
    {
        // Each tick takes 340 plus a tenth of 1000, which is 440. Health goes 1000, 560, 120, and
        // the third tick takes only the 120 that are left.
        int poison = Buff(row =>
        {
            row.ActiveTime = 3;
            row.UnsafeChangeHp = -340f;
            row.ChangeHpByMax = -0.1f;
        }, (FType.DEF, 50));
        var (hero, enemy) = (Hero(), Enemy());
        var skill = Skill(Normal, row => row.AttachEnimy = poison);
        Hit(hero, enemy, skill, ratio: 0);
        // The blow with ratio 0 left a notice of its own, which must not be counted with the
        // ticks.
        hurts.Clear();

        game.Run(2.9f);
        Assert.Equal((120, 50), (enemy.Hp, enemy.GetFightValue(FType.DEF)));
        game.Run(0.2f);
        Assert.Equal([(440, false), (440, false), (120, true)], hurts.Select(hurt => (hurt.damage, hurt.dead)));
        // Every tick names the one who gave the buff, the skill that attached it and the buff
        // itself.
        Assert.All(hurts, hurt => Assert.Equal((hero.baseInfo, skill.ID, poison), (hurt.from, hurt.skillid, hurt.buffid)));
        Assert.Equal((RuntimeState.Dead, 0), (enemy.runtimeState, enemy.GetFightValue(FType.DEF)));
    }

    [Theory]
    [InlineData(0, 1, 0.64f, new[] { 1, 2, 2.4, 3.4 })]
    [InlineData(1, 1, 0.8f, new[] { 1, 2.4 })]
    [InlineData(1, 2, 0.8f, new[] { 1, 2.4 })]
    [InlineData(2, 1, 0.8f, new[] { 1.0, 2, 3 })]
    public void GivenAgainABuffStacksOrDelaysItsTickOrRefillsItsTicks(int kind, float speed, float attackLeft, double[] ticks)
    {
        // The second grant comes at 1.4 s. Kind 0 runs both copies, so attack falls to 0.8 × 0.8 =
        // 0.64 and the new copy ticks at 2.4 and 3.4. Kind 1 starts the wait again, so the tick
        // due at 2 comes at 2.4. Kind 2 keeps the beat and refills the count, so ticks come at 2
        // and 3.
        int buff = Buff(row =>
        {
            row.MultiType = kind;
            row.ActiveTime = 2;
            row.UnsafeChangeHp = -1f;
            row.DisplayID = Burning;
        }, (FType.ATK_DOWN_P, 0.2f));
        var hero = Hero();
        AppControlModule.Instance.ScaleGame(speed);
        double start = game.Stage.Clock.Game;

        hero.AddRunningBuff(buff, 0, null);
        // Dividing by the speed keeps the second grant at 1.4 s of game time, the clock in which
        // the ticks are compared.
        game.Run(1.4f / speed);
        Assert.Equal(0.8f, hero.GetFightValueXXX(FType.ATK_DOWN_P), 0.001f);
        hero.AddRunningBuff(buff, 0, null);
        Assert.Equal(attackLeft, hero.GetFightValueXXX(FType.ATK_DOWN_P), 0.001f);
        game.Run(3);

        Assert.Equal(ticks, hurts.Select(hurt => Math.Round(hurt.time - start, 1)));
        Assert.Equal(1, hero.GetFightValueXXX(FType.ATK_DOWN_P));
        Assert.DoesNotContain(hero.creature!.displayObjList, display => display.data.CreatureDisplayID == Burning);
    }

    [Fact]
    public void AStableBuffOutlastsItsTicksWhichFollowPauseAndSpeed()
    {
        Skill(Normal, row => row.NeedEnergy = 40f);
        var hero = Hero(0, Rhea, 0, Normal);
        hero.AddStableBuff(Buff(row =>
        {
            row.ActiveTime = 2;
            row.ChangeEnergyByMax = 0.5f;
        }, (FType.HP_P, 0.5f)));

        AppControlModule.Instance.PauseAll(true);
        game.Run(3);
        AppControlModule.Instance.PauseAll(false);
        AppControlModule.Instance.ScaleGame(2);
        // At double speed this is 1.2 s of game time, enough for one tick of half the 40 needed.
        // The three seconds of pause added nothing.
        game.Run(0.6f);
        Assert.Equal(20, hero.SkillRuntimeDataList[0].curEnergy);
        game.Run(2);
        // Both ticks are spent, but the raised maximum stays because the buff is stable. Raising
        // the maximum does not fill up health.
        Assert.Equal((40, Health, 1.5f * Health), (hero.SkillRuntimeDataList[0].curEnergy, hero.Hp, hero.MaxHP));
        Assert.Empty(hurts);
    }

    // Each kind grants a buff whose defence is one digit of the sums.
    [Theory]
    [InlineData(0, 2001, 2001)]
    [InlineData(1, 30001, 101)]
    [InlineData(2, 400001, 10)]
    public void WhatEquipmentGrantsDependsOnWhomASkillMeets(int target, float own, float theirs)
    {
        var skill = Skill(Normal);
        // The grants are in place before anybody enters, and the counts below show that the skill
        // goes to the heroes only. Against a partner the user gets 1 + 30000 and the partner 1 +
        // 100; an enemy has no basic grant and gets just 10.
        FightValueModule.Instance.fightmodules.Add(new Grants(new()
        {
            [FType.BUFF] = Buff(null, (FType.DEF, 1)),
            [FType.ATK_ENIMY_ATTACH_BUFF] = Buff(null, (FType.DEF, 10)),
            [FType.ATK_PARTERNER_ATTACH_BUFF] = Buff(null, (FType.DEF, 100)),
            [FType.ATK_SELF_SELF_ATTACH_BUFF] = Buff(null, (FType.DEF, 2000)),
            [FType.ATK_PARTENER_SELF_ATTACH_BUFF] = Buff(null, (FType.DEF, 30000)),
            [FType.ATK_ENIMY_SELF_ATTACH_BUFF] = Buff(null, (FType.DEF, 400000)),
            [FType.SKILL] = skill.ID,
        }));
        CreatureRuntimeData[] all = [Hero(), Hero(0.5f), Enemy()];
        Assert.Equal([1, 1, 0], all.Select(creature => creature.SkillRuntimeDataList.Count));

        // The planted skill fires nothing, so using it and landing its blow are two separate
        // calls.
        all[0].UseSkill(0, target, null);
        Hit(all[0], all[target], skill, ratio: 0);
        Assert.Equal((own, theirs), (all[0].GetFightValue(FType.DEF), all[target].GetFightValue(FType.DEF)));
    }

    sealed class Grants(Dictionary<FType, int> ids) : FightValueInterface
    {
        public double CalculateValue(BaseInfo baseinfo, FType ftype) => 0;
        /// <summary>
        /// A kind that is missing from the dictionary throws here, so it has to name every kind the
        /// game asks for by list.
        /// </summary>
        public List<int>? GetAttribIDList(BaseInfo baseinfo, FType ftype) => [ids[ftype]];
        public List<float>? GetAttribValueList(BaseInfo baseinfo, FType ftype) => null;
        public FType[] GetMask(BaseInfo baseinfo) => [];
    }
}
