/*
 * Works out what a bullet does on impact: the buffs it leaves, the damage or healing, and the
 * notice about it. ButtleCollideMe runs on the creature that is hit and reads the attacker's
 * values at that moment, not those from when the bullet was shot. The sign of the fire's Atkr
 * chooses between DamageFrom and HealingFrom, and from there on healing is damage below 0. Setting
 * Hp may fell the creature, so Report, which the ticks of buffs use too, has to come after it.
 */
namespace ZovGame;

// What a bullet does to the creature that it hits.
public sealed partial class CreatureRuntimeData
{
    /// <summary>A defence of a fifth of the attack halves the damage.</summary>
    const float DefenceWeight = 5;
    /// <summary>
    /// In hundredths: chance alone moves a blow between 0.97 and 1.02 of its strength.
    /// </summary>
    const int LeastSpread = 97, MostSpread = 102;
    const float GoldChallengeGrowth = 1.08f;
    const int NoBuff = -1;

    /// <summary>
    /// Settled when first asked for and then kept, so a later change in what CurLvEnimyEle gives is
    /// not seen.
    /// </summary>
    int? element;

    /// <summary>A creature without an element of its own has that of the country.</summary>
    public int GetElementIndex() => element ??= DataModule.CurLvEnimyEle(Row.Element);

    public CreatureElement GetElement() => (CreatureElement)GetElementIndex();

    /// <summary>
    /// An element two places after fire reads the value four places after ATK_FIRE_UP_P. One
    /// outside fire to physics reads FType.NULL.
    /// </summary>
    public float GetElementAtkUp() => GetFightValue(OfElement(FType.ATK_FIRE_UP_P, GetElement()));

    public float GetElementAtkDown() => GetFightValue(OfElement(FType.ATK_FIRE_DOWN_P, GetElement()));

    public float GetElementDefUp() => GetFightValue(OfElement(FType.DEF_FIRE_UP_P, GetElement()));

    public float GetElementDefDown() => GetFightValue(OfElement(FType.DEF_FIRE_DOWN_P, GetElement()));

    /// <summary>The factor by which blows of an element hurt it.</summary>
    public float GetElementRestrain(CreatureElement bulletEle) => CElementRestrain.Get((int)bulletEle).Arr[GetElementIndex()];

    /// <summary>The buffs that a hit of this creature leaves on another.</summary>
    public List<int> GetBulletAttachBuff(int fromIndex, int toIndex, int skillID)
    {
        // A list of its own, since the one from Granted is shared and would keep whatever is added
        // to it.
        List<int> buffs = [];
        if (!IDTools.IsSameSide(fromIndex, toIndex)) buffs.AddRange(Granted(FType.ATK_ENIMY_ATTACH_BUFF));
        else if (!IDTools.IsSelf(fromIndex, toIndex)) buffs.AddRange(Granted(FType.ATK_PARTERNER_ATTACH_BUFF));
        // Goes to whoever is hit, on either side, even to the shooter.
        int own = SkillData.Get(skillID).AttachEnimy;
        if (own > 0) buffs.Add(own);
        return buffs;
    }

    public void ButtleCollideMe(Vector2 dir, BulletStaticCarry staticCarry, BulletDynamicCarry dynamicCarry)
    {
        if (battle.GetCreatureRuntime(staticCarry.fromIndex) is not { } attacker) return;
        int skillID = staticCarry.fromSkillID;
        var fire = FireData.Get(dynamicCarry.Firenode.fireID);
        // Stands before the damage, so a buff that lowers defence counts in this very hit, and
        // before the check for the dead, who thus take stacks too.
        foreach (int buff in attacker.GetBulletAttachBuff(attacker.index, index, skillID)) AddRunningBuff(buff, skillID, attacker.baseInfo);
        if (runtimeState == RuntimeState.Dead) return;

        bool critical = battle.Random.Rand1(attacker.GetFightPercent(FType.BIGP_UP_P, FType.BIGP_DOWN_P));
        float damage = fire.Atkr > 0 ? DamageFrom(attacker, SkillData.Get(skillID), fire, critical) : HealingFrom(attacker, fire);
        if (damage > 0)
        {
            // A blow of a quarter of MaxHP brings each skill a quarter of HitEnergy. It is
            // reckoned before the growth below, which therefore brings no energy.
            GainEnergy(Con.Float(Con.HitEnergy) * damage / MaxHP);
            if (IsHero && IsGoldChallenge) damage *= (float)Math.Pow(GoldChallengeGrowth, GameController.Instance.BossLeftTime);
        }

        // The setter keeps Hp between 0 and MaxHP, so the loss is measured and not assumed: 50
        // damage at 30 Hp is reported as 30 lost, while curDamage stays 50 if no hero was hit.
        float before = Hp;
        Hp = before - damage;
        foreach (int display in fire.ColliderDisplayIDArray) creature?.ShowHpChange(dir, display, damage, critical);
        Report(attacker.baseInfo, skillID, NoBuff, lost: before - Hp, curDamage: damage > 0 && !IsHero ? damage : 0);
    }

    /// <summary>The values of the elements lie in pairs, from fire on.</summary>
    static FType OfElement(FType ofFire, CreatureElement element) =>
        element is >= CreatureElement.fire and <= CreatureElement.physics ? ofFire + 2 * (element - CreatureElement.fire) : FType.NULL;

    float DamageFrom(CreatureRuntimeData attacker, SkillData skill, FireData fire, bool critical)
    {
        // Bonuses are added up before they multiply, while reductions multiply one by one: 0.2 and
        // 0.1 more make 1.3, and 0.2 and 0.1 less leave 0.72.
        float bonus = 1 + attacker.GetFightValue(FType.ATK_UP_P) + GetFightValue(FType.DEF_DOWN_P);
        float left = attacker.GetFightValueXXX(FType.ATK_DOWN_P) * GetFightValueXXX(FType.DEF_UP_P);
        float restraint = 1;
        if (skill.InheritCreatureElement)
        {
            bonus += attacker.GetElementAtkUp() + GetElementDefDown();
            // Reductions by element are summed first, unlike those above: two of 0.2 on one side
            // leave 0.6, not 0.64.
            left *= (1 - attacker.GetElementAtkDown()) * (1 - GetElementDefUp());
            restraint = GetElementRestrain(attacker.GetElement());
        }

        float attack = attacker.GetFightValue(FType.ATK) * fire.Atkr;
        // An attack of 100 against a defence of 60 passes 10000 / (100 + 300) = 25.
        float passed = attack * attack / (attack + DefenceWeight * GetFightValue(FType.DEF));
        float luck = critical ? fire.BigAtkr + attacker.GetFightValue(FType.BIG_ATK) : 1;
        float spread = battle.Random.GetRandomInt(LeastSpread, MostSpread + 1) / 100f;
        // No attack against no defence is not a number, and counts as the least blow too.
        return float.MaxNumber(restraint * (left * (passed * bonus)) * luck * spread, 1);
    }

    /// <summary>As damage, so below 0.</summary>
    static float HealingFrom(CreatureRuntimeData healer, FireData fire)
    {
        float damage = healer.GetFightValue(FType.ATK) * fire.Atkr * (1 + healer.GetFightValue(FType.ATK_UP_P));
        // A heal of 0.4 is raised to a whole point, and one of 0 stays 0.
        return damage is > -1 and < 0 ? -1 : damage;
    }

    void Report(BaseInfo? from, int skillID, int buffID, float lost, float curDamage) => NoticeTool.Broadcast(NoticeEnum.HURT, new HurtData
    {
        from = from,
        to = baseInfo,
        skillid = skillID,
        buffid = buffID,
        damage = lost,
        time = (float)battle.Clock.Game,
        dead = runtimeState == RuntimeState.Dead,
        curDamage = curDamage,
    });
}
