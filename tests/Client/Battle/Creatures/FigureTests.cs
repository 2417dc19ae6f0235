/*
 * Checks what a creature's figure shows and how it moves: motions by priority, damage numbers, the
 * health bar, bodies, death, pushing and the cut-in of a special skill. Tests drive the figure
 * directly through displays and ShowHpChange, or through skills and health, and read its animator,
 * nodes and texts after running the game. Most timings are checked on both sides, just before and
 * just after the moment something should change. The cut-in is measured in real time, because it
 * stops the game's clock.
 */
using System.Numerics;

namespace Client.Tests;

/// <summary>What the figure of a fighter does and shows.</summary>
public sealed class FigureTests : BoutTest
{
    const int Special = 1011, Normal = 1012, LionSpecial = 8161;
    const int Flash = 1, Healed = 2, Attack = 11, Stagger = 12, SpecialMotion = 31, Burning = 200;

    static Clock Clock => Stage.Current.Clock;
    /// <summary>
    /// Each use searches the layer again, and texts that have finished flying are found too, so a
    /// single result after several calls means that one text was used again.
    /// </summary>
    static IEnumerable<FlyText> Numbers => GameController.Instance.UnitsLayer.AllBelow<FlyText>();

    [Fact]
    public void TheDisplayOfHighestPriorityMovesTheBodyUntilItIsGone()
    {
        var figure = Hero().creature!;
        // The attack outranks the stagger that is added after it and the walk that is asked for.
        // Taking it away uncovers the stagger, which runs out after its one second, and then the
        // walk that was waiting all the time.
        figure.AddNewDisplay(Attack, Creature.Endless);
        figure.AddNewDisplay(Stagger, 1);
        figure.MoveTo(new(1, -2.5f, 0));
        Assert.Equal("attack", figure.creatureAnimator.State);
        Assert.NotNull(figure.bodyrenderer.Look);

        figure.RemoveDisplay(Attack);
        Assert.Equal("hit", figure.creatureAnimator.State);
        game.Run(1.1f);
        Assert.Equal("run", figure.creatureAnimator.State);
        Assert.Null(figure.bodyrenderer.Look);
    }

    [Fact]
    public void NumbersAreSpacedOutAndUsedAgainAndTheBarShowsForAWhile()
    {
        var hero = Hero();
        var figure = hero.creature!;
        Assert.False(figure.topbar.hpgo.Active);
        hero.Hp = 250;
        // Damage is cut to whole points, so 152.7 shows as 152. The second call in the same frame
        // does not put up a second text at once.
        figure.ShowHpChange(Vector2.UnitX, Flash, 152.7f, isbig: true);
        figure.ShowHpChange(Vector2.UnitX, Flash, 99, isbig: false);
        Assert.Equal(ConfigInGame.FLYTEXT_CRI + "152", Numbers.Single().Text);
        Assert.Equal(("152", true), (Numbers.Single().Digits.Value, Numbers.Single().Sign.Live));

        game.Run(2);
        figure.ShowHpChange(Vector2.UnitX, Flash, 7, isbig: false);
        Assert.Equal(("7", false), (Numbers.Single().Digits.Value, Numbers.Single().Sign.Live));
        Assert.InRange(Vector3.Distance(Numbers.Single().Digits.Node.WorldPosition, figure.uipoint.WorldPosition), 0, 0.3f);
        // The bar stays for three seconds after the last change: still there at 2.9 s, gone at 3.1
        // s. It shows 250 of 1000 as 0.25.
        game.Run(2.9f);
        Assert.Equal((true, 0.25f), (figure.topbar.hpgo.Active, figure.topbar.hp.Shown.X));
        game.Run(0.2f);
        Assert.False(figure.topbar.hpgo.Active);

        figure.ShowHpChange(Vector2.UnitX, Healed, -20.4f, isbig: false);
        Assert.Contains(Numbers, number => number.Digits.Value == "+20");
    }

    [Theory]
    [InlineData(99_999, "99999")]
    [InlineData(100_000, "100K")]
    [InlineData(1_234_567, "1,234K")]
    [InlineData(-10_076_878, "10M")]
    public void ANumberOfMoreThanFiveDigitsFliesInItsShortForm(float damage, string shown)
    {
        // From 100,000 on, whole thousands are shown, and from ten million on, whole millions. The
        // rest is cut off and not rounded, so 1,234,567 becomes 1,234K.
        Hero().creature!.ShowHpChange(Vector2.UnitX, Flash, damage, isbig: true);
        Assert.Equal((ConfigInGame.FLYTEXT_CRI + shown, shown), (Numbers.Single().Text, Numbers.Single().Digits.Value));
        // Commas and the letters K and M need a picture too, not only the digits.
        Assert.All(shown, character => Assert.NotNull(FightLooks.Instance.Golden[character].Sprite));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void ANumberAtTheEdgeOfTheFieldStaysInSight(float side)
    {
        var camera = Stage.Current.Camera!;
        var size = Stage.Current.Size;
        var figure = side == 0 ? Hero().creature! : Enemy().creature!;
        // The figure is put exactly on the left or right edge of the screen, at half its height.
        figure.Node.WorldPosition = camera.World(size * new Vector2(side, 0.5f));

        figure.ShowHpChange(Vector2.UnitX, Flash, 99_999, isbig: true);
        game.Run(0.3f);

        var digits = Numbers.Single().Digits;
        // Half the drawn width of the number: the steps of its glyphs added up, brought to world
        // units and scaled. Both ends are then checked, because the middle alone could be in sight
        // with a digit cut off.
        float reach = digits.Value.Sum(digit => digits.Glyphs[digit].Step) / 400 * digits.Node.Scale.X / 2;
        foreach (float end in (float[])[-reach, reach])
            Assert.InRange(camera.Screen(digits.Node.WorldPosition + new Vector3(end, 0, 0)).X, 0, size.X);
    }

    [Theory, InlineData(true, false), InlineData(false, true), InlineData(false, false)]
    public void NumbersThatWouldCoverEachOtherStandOneAboveTheOther(bool firstIsCritical, bool secondIsCritical)
    {
        var figure = Hero().creature!;
        figure.ShowHpChange(Vector2.UnitX, Flash, 86_540, firstIsCritical);
        // The second number starts 0.2 s after the first, while that one is still in the air over
        // the same figure.
        game.Run(0.2f);
        figure.ShowHpChange(Vector2.UnitX, Flash, 36_220, secondIsCritical);
        game.Run(0.32f);

        var heights = Numbers.Select(number => number.Digits.Node.WorldPosition.Y).ToArray();

        Assert.InRange(Math.Abs(heights[0] - heights[1]), 0.1f, 0.4f);
    }

    [Fact]
    public void TheSecondBodyStaysThroughEveryMotionAndDeath()
    {
        // The buff itself does nothing. It changes the body only because the lion's skill attaches
        // it to its user.
        int roar = Buff(null);
        var skill = Skill(LionSpecial, row => row.AttachSelf = roar);
        var hero = Hero(0, Cato);
        var figure = hero.creature!;
        var cat = figure.bodyrenderer.Figure;
        figure.AddNewDisplay(Attack, Creature.Endless);
        // The skill is used in the middle of an endless attack, so the change of body must not
        // wait for a motion to end.
        hero.ActiveSkillByID(skill.ID, hero.index, null);

        foreach (int display in (int[])[Attack, Stagger, SpecialMotion])
        {
            figure.AddNewDisplay(display, Creature.Endless);
            game.Frame();
            Assert.NotSame(cat, figure.bodyrenderer.Figure);
            figure.RemoveDisplay(Attack);
            figure.RemoveDisplay(display);
        }
        // Motions of the second body carry the ending _2, for resting and dying alike.
        Assert.Equal("idle_2", figure.creatureAnimator.State);
        hero.Hp = 0;
        Assert.Equal("die_2", figure.creatureAnimator.State);

        var victim = Enemy();
        // The same buff from the same skill leaves another creature its own body, so its attack is
        // the plain "attack".
        victim.AddRunningBuff(roar, skill.ID, hero.baseInfo);
        victim.creature!.AddNewDisplay(Attack, 0);
        Assert.Equal("attack", victim.creature.creatureAnimator.State);
    }

    [Fact]
    public void TheFallenLaunchNothingMoreAndAreGoneAfterTwoSeconds()
    {
        var fire = FireData.All.First();
        Planted.Row(fire, row => row.FireDelay = 0.5f);
        var skill = Skill(Normal, row => (row.FireArray, row.PosArray) = ([fire.ID], [0]));
        var (hero, enemy) = (Hero(), Enemy());
        // The figure is kept in a variable because the enemy lets go of it once it is gone.
        var figure = enemy.creature!;
        hero.ActiveSkillByID(skill.ID, enemy.index, null);
        enemy.ActiveSkillByID(skill.ID, hero.index, null);

        game.Run(0.4f);
        Assert.Null(hero.creature!.launcher.routine);
        // Both skills fire after 0.5 s, so the enemy falls while its shot is still waiting. The
        // hero's shot goes out and the enemy's never does.
        enemy.Hp = 0;
        game.Run(1.9f);
        Assert.NotNull(hero.creature.launcher.routine);
        Assert.Null(figure.launcher.routine);
        // During the two seconds the figure is still shown, but it can no longer be hit and pushes
        // nobody.
        Assert.Equal((true, false, false), (figure.Node.Active, figure.box.Active, figure.RepulsionObj!.Active));
        game.Run(0.2f);
        Assert.False(figure.Node.Active);
        Assert.Null(enemy.creature);
    }

    [Fact]
    public void AnEnemyIsPushedOffAHeroAndAPauseAddsNothingToThat()
    {
        var (hero, enemy) = (Hero(), Enemy(0.1f));
        AppControlModule.Instance.PauseAll(true);
        // If force were gathered during these five seconds, the enemy would be thrown far beyond
        // 0.6 once the pause ends.
        game.Run(5);
        AppControlModule.Instance.PauseAll(false);
        game.Run(2);
        Assert.Equal(0, hero.Pos.X);
        Assert.InRange(enemy.Pos.X, 0.24f, 0.6f);
    }

    [Fact]
    public void TwoWhoStandTooCloseAreDrawnApartAndStayWhereTheyAre()
    {
        var (left, right) = (Hero().creature!, Hero(0.05f).creature!);
        game.Run(1);
        Assert.InRange(right.bodyrenderer.Node.WorldPosition.X - left.bodyrenderer.Node.WorldPosition.X, 0.35f, 0.6f);
        // Only the drawn bodies move apart. The hit box and the launcher stay in place, so the
        // shift does not change where a figure is hit or shoots from.
        Assert.Equal((0, FigureBodies.Muzzle.X), (left.box.WorldPosition.X, left.launcher.Node.WorldPosition.X));
    }

    [Theory]
    [InlineData(BattleState.fighting, RuntimeState.Dead)]
    [InlineData(BattleState.normal, RuntimeState.Active)]
    public void AnEnemyThatLeavesTheAreaOfAFightDies(BattleState state, RuntimeState after)
    {
        // The room is 1 wide around the origin, so it ends at 0.5 on either side. Both start
        // inside it and are then put at 1.5.
        _ = new Node("activeroom_1", new Box { Size = new(1, 9) }) { Parent = game.Stage.Scene };
        var (hero, enemy) = (Hero(-0.3f), Enemy(0.3f));
        game.Run(0.1f);
        Field.BattleState = state;
        hero.Pos = enemy.Pos = new(1.5f, -2.5f);
        game.Run(0.1f);
        Assert.Equal((RuntimeState.Active, after), (hero.runtimeState, enemy.runtimeState));
    }

    [Fact]
    public void ChoosingWalkingPushingAndCarryingBuffsAllocateNothing()
    {
        // Nobody is ever in range, so nobody shoots.
        Skill(Normal, row => row.Range = -1f);
        var hero = Hero(0, Rhea, 0, Normal);
        Enemy(1, Jelly, 0, Normal).AddRunningBuff(Buff(row => row.DisplayID = Burning), 0, hero.baseInfo);
        // Windows and the machine are put away so that only the fight is measured.
        ZovFrame.HideAllFrame();
        GameController.Instance.ActiveMachineObj(false);
        Field.StartFight();
        // Seven seconds of running let everything that is made once be made before the counting
        // starts.
        game.Run(7);

        // The clock of the day has something to do now and then, but not in every tick.
        int allocating = Enumerable.Range(0, 60).Count(_ =>
        {
            // The counter covers this thread only, so work on other threads does not disturb the
            // result.
            long before = GC.GetAllocatedBytesForCurrentThread();
            game.Frame();
            return GC.GetAllocatedBytesForCurrentThread() > before;
        });
        Assert.InRange(allocating, 0, 4);
    }

    [Fact]
    public void OldBrambleFacesTheHeroesWhoeverStandsBehindHim()
    {
        var (hero, boss, tusker) = (Hero(2), Enemy(1, Bramble), Enemy(0, Tusker));
        boss.FaceToward(hero.index);
        tusker.FaceToward(hero.index);
        // The hero stands to the right of both, so the same request turns Tusker to 1 and leaves
        // Bramble at -1.
        Assert.Equal((-1, 1), (boss.creature!.flipXtrans.Scale.X, tusker.creature!.flipXtrans.Scale.X));
    }

    [Fact]
    public void TheSpecialOfARivalIsCalledOutOverItsHeadAndAHerosIsNot()
    {
        var skill = Skill(Special);
        var (hero, rival) = (Hero(0, Rhea, Special), Enemy(1, Rhea, Special));

        hero.ActiveSkillByID(skill.ID, rival.index, null);
        rival.ActiveSkillByID(skill.ID, hero.index, null);
        game.Run(0.3f);

        var (own, theirs) = (hero.creature!.toppoint.GetBelow<Text>()!, rival.creature!.toppoint.GetBelow<Text>()!);
        // Both figures have the text, but only the rival's is switched on. It is off again 1.8 s
        // after the skill.
        Assert.Equal((false, true), (own.Live, theirs.Live));
        Assert.Equal(LocalModule.Local(skill.Name), theirs.Value);
        game.Run(1.5f);
        Assert.False(theirs.Live);
    }

    // The figures are drawn with the weapon out in front at 0.45 of an attack.
    [Theory, InlineData(Rhea, 1012), InlineData(Marlo, 1052), InlineData(Jelly, 2002), InlineData(Tusker, 2022)]
    public void ABlowLandsWhenTheWeaponDoes(int creature, int normal)
    {
        var attacker = Hero(0, creature, 0, normal);
        Enemy(0.35f);
        var begun = double.NaN;
        Give(attacker, (FType.ATK, 10));

        Field.StartFight();
        game.RunUntil(() =>
        {
            // The start of the attack is noted before the hurts are counted, and only once. The
            // enemy has no skill, so the first hurt is the attacker's blow.
            if (double.IsNaN(begun) && attacker.creature!.creatureAnimator.State == "attack") begun = Clock.Game;
            return hurts.Count > 0;
        }, limit: 2);

        float length = SkillTools.GetAnimatonTime(attacker.creature!.creatureAnimator, "attack");
        // The window lies around 0.45 and is given as a share of the motion, so it holds for long
        // and short attacks alike.
        Assert.InRange((hurts[0].time - begun) / length, 0.38, 0.52);
    }

    [Theory]
    [InlineData(false, 0.7f, 1.05f)]
    [InlineData(true, 0.35f, 0.525f)]
    public void ACutInStopsTimeForTwoOfItsThreeSteps(bool fast, float thaws, float ends)
    {
        ConfigInGame.DoubleSpeed = fast;
        var skill = Skill(Special);
        var hero = Hero(0, Rhea, Special);
        var notices = Hear(NoticeEnum.NoticeRoleSkillEffectShow);
        // Game time stands still during the cut-in, so only the real clock can measure it. Each
        // step takes 0.35 s, so time goes on after 0.7 s and the end comes at 1.05 s; double speed
        // halves both.
        double start = Clock.Real;

        hero.UseSkill(0, hero.index, null);
        Assert.Equal((0, Layers.Role), (Clock.Scale, hero.creature!.bodyrenderer.Node.Layer));
        Assert.True(BattlefieldModule.RoleBigSkillLightCircle.Live);
        game.RunUntil(() => Clock.Scale > 0);
        Assert.Equal(thaws, Clock.Real - start, 0.04);
        // Time goes on at the chosen speed, not simply at 1.
        Assert.Equal(fast ? 2 : 1, Clock.Scale);
        Assert.False(BattlefieldModule.RoleBigSkillLightCircle.Live);
        game.RunUntil(() => notices.Count == 3);
        Assert.Equal(ends, Clock.Real - start, 0.04);

        object[][] expected = [[hero.GetElementIndex(), true, skill.ID, Rhea], [-100, false, -1, -1], [-1, false, -1, -1]];
        Assert.Equal(expected, notices);
        Assert.Equal(Layers.Creature, hero.creature.bodyrenderer.Node.Layer);
    }

    [Fact]
    public void TheEndOfTheFightClosesACutInAndNoNewOneBegins()
    {
        Skill(Special);
        var (first, second) = (Hero(0, Rhea, Special), Hero(1, Rhea, Special));
        var notices = Hear(NoticeEnum.NoticeRoleSkillEffectShow);
        first.UseSkill(0, first.index, null);
        // With the fight decided, the second hero's skill must send no opening notice. Destroying
        // the first figure has to send the closing one, as no frame is run here in which the
        // cut-in could end by itself.
        Field.Decided = true;
        second.UseSkill(0, second.index, null);
        first.creature!.Node.DestroyNow();
        Assert.Equal([first.GetElementIndex(), Creature.CutInEnds], notices.Select(notice => notice[0]));
    }
}
