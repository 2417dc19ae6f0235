/*
 * Checks the size of a blow and what a fatal one reports. Blows land directly through Hit, with
 * attack and defence given as buffs, so each expected number can be worked out by hand from the
 * values in the test. Damage is spread from 97 to 102 percent, so the tests compare against the
 * whole spread or a range, while small blows and healing are compared exactly.
 */
namespace Client.Tests;

public sealed class DamageTests : BoutTest
{
    const int Normal = 1012;

    // Attack 100 at ratio 2 against defence 40: 200² / (200 + 200) = 100.
    // Plain: bonus 1 + 0.2 + 0.1, reductions 0.8 × 0.8 × 0.5. With the element: bonus + 0.3 + 0.4, reductions × 0.9 × 0.75, restraint 2.
    [Theory]
    [InlineData(false, false, 41.6f)]
    [InlineData(false, true, 41.6f * 1.75f)]
    [InlineData(true, false, 86.4f)]
    public void ABlowIsWhatTheHandCalculationSaysWithinItsSpread(bool elemental, bool critical, float expected)
    {
        Planted.Row(CreatureData.Get(Rhea), row => row.Element = (int)CreatureElement.fire);
        Planted.Row(CreatureData.Get(Jelly), row => row.Element = (int)CreatureElement.wind);
        // Only the third entry, the one for wind, is 2. Any other entry read by mistake would
        // multiply by 9.
        Planted.Row(CElementRestrain.Get((int)CreatureElement.fire), row => row.Arr = [9f, 9f, 2f, 9f, 9f, 9f, 9f]);
        var skill = Skill(Normal, row => row.InheritCreatureElement = elemental);
        var (hero, enemy) = (Hero(), Enemy());
        // Plain, 1.3 × 0.32 × 100 = 41.6; with the element, 2 × 0.216 × 2 × 100 = 86.4. A critical
        // blow multiplies by 1.5 from the fire row plus 0.25 from here.
        Give(hero, (FType.ATK, 100), (FType.ATK_UP_P, 0.2f), (FType.ATK_DOWN_P, 0.2f), (FType.ATK_DOWN_P, 0.2f), (FType.BIG_ATK, 0.25f));
        // The attacker is fire and the defender wind, so the attacker's wind bonus of 5, like the
        // defender's fire value of 0.9 below, must not count.
        Give(hero, (FType.ATK_FIRE_UP_P, 0.3f), (FType.ATK_FIRE_DOWN_P, 0.1f), (FType.ATK_WIND_UP_P, 5), (FType.BIGP_UP_P, critical ? 2 : 0));
        Give(enemy, (FType.DEF, 40), (FType.DEF_DOWN_P, 0.1f), (FType.DEF_UP_P, 0.5f));
        Give(enemy, (FType.DEF_WIND_DOWN_P, 0.4f), (FType.DEF_WIND_UP_P, 0.25f), (FType.DEF_FIRE_UP_P, 0.9f));

        for (int i = 0; i < 60; i++)
        {
            // Refilling health keeps a blow from being cut down to what is left and the enemy from
            // dying. Sixty blows are enough to meet all six steps of the spread.
            enemy.Hp = Health;
            Hit(hero, enemy, skill, ratio: 2);
        }
        Assert.Equal([97, 98, 99, 100, 101, 102], hurts.Select(hurt => Math.Round(hurt.damage / expected * 100, 1)).Distinct().Order());
    }

    [Theory]
    [InlineData(0.3f, 1, 1)]
    [InlineData(0, 1, 1)]
    [InlineData(100, 0, 0)]
    [InlineData(100, -0.005f, -1)]
    [InlineData(100, -2, -200)]
    [InlineData(100, -9, -500)]
    public void TheLeastBlowIsOneAndHealingEndsAtFullHealth(float attack, float ratio, float lost)
    {
        var (hero, other) = (Hero(), Hero(x: 1));
        Give(hero, (FType.ATK, attack));
        other.Hp = 500;
        // A healing of half a point is rounded up to one. At ratio -9 the healing would be 900,
        // but only 500 are missing, and the notice also tells 500.
        Hit(hero, other, Skill(Normal), ratio);
        Assert.Equal(500 - lost, other.Hp);
        Assert.Equal(lost, hurts.Single().damage);
    }

    [Fact]
    public void TheLastBlowTellsWhatWasLeftAndWhatItWasWorthAndNobodyDiesTwice()
    {
        var skill = Skill(Normal);
        var (hero, enemy) = (Hero(), Enemy(1, Jelly, 0, Normal));
        var deaths = Hear(NoticeEnum.ENIMY_DEAD);
        Give(hero, (FType.ATK, 400));
        enemy.Hp = 120;

        Hit(hero, enemy, skill);
        // The second blow and the zero health after it must raise neither another HURT nor another
        // death.
        Hit(hero, enemy, skill);
        enemy.Hp = 0;

        var hurt = Assert.Single(hurts);
        Assert.Equal((120, true, -1), (hurt.damage, hurt.dead, hurt.buffid));
        Assert.InRange(hurt.curDamage, 388, 408);
        // Energy is earned from the full worth of the blow, about 400, and not from the 120 that
        // were left.
        Assert.Equal(Con.Float(Con.HitEnergy) * hurt.curDamage / Health, enemy.SkillRuntimeDataList[0].curEnergy, 0.001f);
        Assert.Equal([enemy.index], Assert.Single(deaths));
    }

    [Theory]
    [InlineData(true, 2.1589f, RuntimeState.Active)]
    [InlineData(false, 1, RuntimeState.Dead)]
    public void OnlyInTheGoldChallengeBlowsGrowAndTheEnemyNeverFalls(bool gold, float growth, RuntimeState state)
    {
        var (hero, enemy) = (Hero(), Enemy());
        var world = GameController.Instance;
        world.Fight = new() { Type = gold ? ConfigInGame.TaskType.Task_Coin : ConfigInGame.TaskType.Task_Egg };
        world.BossLeftTime = 10;
        Give(hero, (FType.ATK, 5000));
        Give(enemy, (FType.ATK, 100));

        Hit(hero, enemy, Skill(Normal));
        // The enemy has no health left in either case, but Hit lands the blow all the same, so its
        // attack of 100 can be measured with and without the growth.
        Hit(enemy, hero, Skill(Normal));
        Assert.InRange((Health - hero.Hp) / growth, 96.9f, 102.1f);
        Assert.Equal((0, state), (enemy.Hp, enemy.runtimeState));
    }
}
