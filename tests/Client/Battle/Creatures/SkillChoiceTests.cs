/*
 * Checks how a fighter picks its next skill from priority, cooldown, energy, range, target
 * condition and the player's tap. A test plants rows for skill groups, places heroes and enemies,
 * starts the fight and runs the game for a set time. Marking makes uses readable from hurts, and
 * Shots makes targets readable from bullets. Fighters are numbered in the order in which they are
 * placed, and expected targets are those numbers.
 */
namespace Client.Tests;

public sealed class SkillChoiceTests : BoutTest
{
    const int Special = 1011, Normal = 1012, Trick = 1013;
    const int Wounded = 1, Near = 2, Foe = 4, Ally = 5, Self = 6, NotSelf = 7, Unreachable = 1000;

    /// <summary>
    /// With a threshold of 0 the enemy meets it, so the hero holds out for the cooling trick and
    /// lands nothing else. With 1000 nobody does: the trick goes first by its priority of 20, then
    /// three normal attacks follow, three ticks of 0.1 seconds apart.
    /// </summary>
    [Theory]
    [InlineData(Unreachable, 3)]
    [InlineData(0, 0)]
    public void ACoolingSkillLetsTheNextThroughOnlyWhenNobodyReachesItsThreshold(int threshold, int normalAttacks)
    {
        var trick = Marking(Trick, row =>
        {
            row.Priority = 20;
            row.CD = 9f;
            row.SkillConditionID = Condition(2, threshold, Foe, Near);
        });
        var normal = Marking(Normal);
        Hero(0, Rhea, 0, Normal, Trick);
        Enemy();

        Field.StartFight();
        game.Run(1.3f);
        Assert.Equal([trick.ID, .. Enumerable.Repeat(normal.ID, normalAttacks)], hurts.Select(hurt => hurt.skillid));
    }

    // The hero stands between the others: 1 and 3 are enemies, 2 and 4 allies, and the far ones are wounded.
    [Theory]
    [InlineData(new[] { Foe, Near }, 1)]
    [InlineData(new[] { Foe, Wounded }, 3)]
    [InlineData(new[] { Ally, Wounded }, 4)]
    [InlineData(new[] { Ally, NotSelf }, 2)]
    [InlineData(new[] { Self }, 0)]
    [InlineData(new[] { Foe, Self }, null)]
    public void TheConditionPicksTheTargetAndOnlyThatWayBulletsHit(int[] terms, int? target)
    {
        int condition = Condition(2, Unreachable, terms);
        Skill(Normal, row => row.SkillConditionID = condition);
        var shots = Shots(Normal);
        Hero(0, Rhea, 0, Normal);
        Enemy(0.6f);
        Hero(-0.4f, Linnet);
        Enemy(1.2f).Hp = 300;
        Hero(-0.8f, Linnet).Hp = 600;

        Field.StartFight();
        game.Run(0.18f);
        // SingleOrDefault gives null when no bullet flies, as for the contradictory Foe and Self,
        // and throws on a second bullet, so the run has to stop early.
        Assert.Equal(target, shots().SingleOrDefault()?.TargetIndex);
        // Fighter 1 is an enemy, so a bullet may hit it just when the terms ask for a foe and
        // leave somebody to choose.
        Assert.Equal(terms[0] == Foe && target != null, ConditionTool.BulletCollidePoint(condition, 0, 1));
    }

    /// <summary>
    /// The nearest foe is number 2 at 0.6. Nums of 2 adds the two enemies closest to it, 0.5 and
    /// 0.7 away, while number 1 at 1.5 is 0.9 away and gets nothing.
    /// </summary>
    [Fact]
    public void ASkillOfManyTargetsAlsoShootsAtTheNearestCompanionsOfItsTarget()
    {
        Skill(Normal, row => row.SkillConditionID = Condition(ConditionTool.ManyTargets, 0, Foe, Near));
        Planted.Row(SkillConditionData.Get(ConditionTool.ManyTargets), row => (row.Field, row.Nums) = (1, 2));
        var shots = Shots(Normal);
        Hero(0.3f, Rhea, 0, Normal);
        foreach (float x in (float[])[1.5f, 0.6f, 1.3f, 1.1f]) Enemy(x);

        Field.StartFight();
        game.Run(0.18f);
        Assert.Equal([2, 3, 4], shots().Select(shot => shot.TargetIndex).Order());
    }

    [Fact]
    public void WhoeverIsOutOfRangeWalksUpAndStandsWhenNobodyIsLeft()
    {
        Marking(Normal, row => row.Range = 0.4f);
        var (hero, enemy) = (Hero(1.8f, Rhea, 0, Normal), Enemy(0));

        Field.StartFight();
        game.Run(0.5f);
        Assert.Equal(("run", -1), (hero.creature!.creatureAnimator.State, hero.creature.flipXtrans.Scale.X));
        game.RunUntil(() => hurts.Count > 0, 3);
        // Range counts from the edge of the enemy's circle. The lower bound shows that the hero
        // stops soon after the gap has shrunk to 0.4.
        Assert.InRange(hero.Pos.X - enemy.Circle, 0.25f, 0.4f);

        // Puts the enemy out of reach again, so that the hero is under way when its last enemy
        // dies and "idle" means that it has stopped.
        enemy.Pos = enemy.Pos with { X = 2 };
        game.Run(0.5f);
        enemy.Hp = 0;
        game.Run(0.2f);
        Assert.Equal("idle", hero.creature.creatureAnimator.State);
    }

    [Fact]
    public void OnTheWayToItsNextBlowNobodyIsPassedByForTheSakeOfACoolingSkill()
    {
        Marking(Normal, row => row.Range = 0.4f);
        Marking(Trick, row =>
        {
            row.Range = 0.6f;
            row.Priority = 20;
            row.SkillConditionID = Condition(2, Unreachable, Foe, Near);
        });
        var hero = Hero(0, Rhea, 0, Normal, Trick);
        // The inner call places another enemy behind the hero and lends its circle, which puts the
        // near one's edge 0.5 away: within the trick's range of 0.6, but beyond the normal
        // attack's 0.4.
        var near = Enemy(0.5f + Enemy(-1.5f).Circle);
        hero.SkillRuntimeDataList[0].curCD = 9;

        Field.StartFight();
        game.RunUntil(() => hurts.Count > 0, limit: 1);

        // A position below 0 would mean that the hero had turned to the enemy behind it.
        Assert.InRange(hero.Pos.X, 0, near.Pos.X);
    }

    // A blow takes ten ticks. The special is ready after the first of them and takes another ten, in seven of which time stands.
    [Theory]
    [InlineData("ready", 1, new[] { 0.1, 0.5, 1.5 }, 0.2)]
    [InlineData("ready", 130, new[] { 0.1, 0.5, 1.5 }, 0.2)]
    [InlineData("not charged", 130, new[] { 0.1, 1.1, 2.1 }, 0)]
    [InlineData("out of reach", 130, new[] { 0.1, 1.1, 2.1 }, 0)]
    public void OneEarlyTapBringsTheSpecialAsSoonAsItCanGoAndDrummingHastensNothing(string state, int taps, double[] blows, double special)
    {
        ConfigInGame.AutoSpSkill = false;
        var called = Marking(Special, row =>
        {
            row.Busy = 0.95f;
            row.NeedEnergy = 100f;
            row.Priority = 30;
            if (state == "out of reach") row.Range = 0.01f;
        });
        Marking(Normal, row => row.Busy = 0.95f);
        var hero = Hero(0, Rhea, Special, Normal);
        Enemy();
        double start = game.Stage.Clock.Game;

        Field.StartFight();
        // This tap comes before the energy is set below, so it has to be kept until the special
        // can go.
        hero.GetSpSkill()!.use = true;
        game.Run(0.13f);
        hero.GetSpSkill()!.curEnergy = state == "not charged" ? 99 : 100;
        for (int frame = 1; frame <= 130; frame++)
        {
            // With taps at 1 this fails from the first frame on and the early tap stays the only
            // one; 130 adds 129 more.
            if (frame < taps) hero.GetSpSkill()!.use = true;
            game.Frame();
        }

        // The game clock stands during seven of the special's ten ticks, so a special at 0.2 lets
        // the next blow come at 0.2 + 0.3 = 0.5.
        var times = hurts.ToLookup(hurt => hurt.skillid == called.ID, hurt => Math.Round(hurt.time - start, 1));
        Assert.Equal(blows, times[false]);
        // Without a special SingleOrDefault yields 0, which the last two cases expect.
        Assert.Equal(special, times[true].SingleOrDefault());
    }

    /// <summary>
    /// A haste of 0.5 divides times by 1.5, so busy time falls from 3 to 2 and the cooldown from 6
    /// to 4. At -1, where that divisor would be 0, a hundredth of the time is expected.
    /// </summary>
    [Theory]
    [InlineData(Normal, 0.5f, 2 / 3f)]
    [InlineData(Normal, -1, 0.01f)]
    [InlineData(Trick, 0.5f, 1)]
    public void UsingASkillFeedsAllSkillsAndOnlyTheNormalAttackIsHastened(int used, float haste, float pace)
    {
        foreach (int group in (int[])[Normal, Trick])
            Skill(group, row =>
            {
                row.Busy = 3f;
                row.CD = 6f;
                row.GetEnergy = 30;
            });
        var hero = Hero(0, Rhea, 0, Normal, Trick);
        Give(hero, (FType.ATK_SPEED_UP_P, haste));
        var skills = hero.SkillRuntimeDataList;
        int position = used == Normal ? 0 : 1;
        skills[0].curEnergy = skills[1].curEnergy = 5;

        hero.UseSkill(position, Enemy().index, null);
        Assert.Equal(3 * pace, hero.BusyTime, 0.001f);
        Assert.Equal(6 * pace, skills[position].curCD, 0.001f);
        // The used skill is emptied before it gains, from 5 to 0 and then 30, while the other adds
        // to what it has: 5 + 30 = 35.
        Assert.Equal((30, 35), (skills[position].curEnergy, skills[1 - position].curEnergy));
    }

    [Fact]
    public void AHerosSpecialWaitsForATapAndForTheSpecialBefore()
    {
        ConfigInGame.AutoSpSkill = false;
        Skill(Special, row => row.NeedEnergy = 100f);
        SkillRuntimeData[] specials = [Hero(0, Rhea, Special).GetSpSkill()!, Hero(0.3f, Rhea, Special).GetSpSkill()!];
        Enemy();
        specials[0].curEnergy = specials[1].curEnergy = 100;

        Field.StartFight();
        game.Run(1);
        Assert.Equal([100, 100], specials.Select(skill => skill.curEnergy));
        specials[0].use = specials[1].use = true;
        game.Run(Parameters.MillisecondsBetweenSpecials / 1000f);
        // Both were tapped together, but after this pause only the first is spent; the second
        // keeps its energy and its tap until its turn.
        Assert.Equal([(0, false), (100, true)], specials.Select(skill => (skill.curEnergy, skill.use)));
        game.Run(0.3f);
        Assert.Equal(0, specials[1].curEnergy);
    }

    /// <summary>
    /// Steps start at levels 1 and 10, and the 0 stands for no third step. At level 10 the first
    /// and the last line are both the second step, so nothing is announced after it.
    /// </summary>
    [Theory]
    [InlineData(9, true)]
    [InlineData(10, false)]
    public void ASkillsTextShowsItsNextStepUntilThereIsNone(int level, bool more)
    {
        var group = SkillGroupData.Get(Special);
        Planted.Row(group, row => row.LvArray = [1, 10, 0]);
        string[] steps = [.. group.IDArray[..2].Select(id => LocalModule.Local(SkillData.Get(id).Description))];
        string[] lines = SkillTools.GetSkillDesc(Special, level).Split('\n');
        Assert.Equal(more ? [steps[0], $"<color=#B4B4B4>{steps[1]}</color>"] : [steps[1], steps[1]], new[] { lines[0], lines[^1] });
        Assert.True(!more || lines[1].Contains("10"));
    }

    /// <summary>A skill that keeps its user busy for three ticks, and leaves a line in the hurts each time it is used.</summary>
    SkillData Marking(int group, Action<SkillData>? more = null) => Skill(group, row =>
    {
        row.Busy = 0.25f;
        // The buff takes a point of the user's own health, so a use shows up in hurts even if the
        // skill fires no bullet.
        row.AttachSelf = Buff(buff =>
        {
            buff.ActiveTime = 1;
            buff.ActiveInterval = 0.01f;
            buff.UnsafeChangeHp = -1f;
        });
        // Runs last, so that a test can override the values above, as the one with a Busy of 0.95
        // does.
        more?.Invoke(row);
    });

    /// <summary>Gives a skill a real fire without delay, and tells of its bullets.</summary>
    Func<BulletStaticCarry[]> Shots(int group)
    {
        var fire = FireData.All.First(row => row.StrategyType == (int)FireStrategyModel.PLACE_FIRE);
        Planted.Row(fire, row => row.FireDelay = 0f);
        Planted.Row(SkillData.Get(SkillGroupData.Get(group).IDArray[0]), row => (row.FireArray, row.PosArray) = ([fire.ID], [0]));
        // Looks up the bullets anew at each call, so it tells of those on the layer at that moment
        // and not of all that were fired.
        return () => [.. GameController.Instance.UnitsLayer.AllBelow<Bullet>().Select(bullet => bullet.StaticCarry)];
    }
}
