using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>The ladder of damage that a challenge pays by. The last rung is never passed.</summary>
public sealed class DamageTiers(IReadOnlyList<DamageTiers.Tier> tiers)
{
    /// <summary>Dealt since the last tier was passed.</summary>
    public float WholeDamage { get; private set; }
    /// <summary>The tier being climbed, from 1.</summary>
    public int DamageIndex { get; private set; } = 1;
    /// <summary>What that tier asks for.</summary>
    public int DamageValue => ValueOf(DamageIndex);
    /// <summary>The damage as the bar's text shows it: never above <see cref="DamageValue"/>.</summary>
    public int Shown => MathF.Round(WholeDamage) > DamageValue ? DamageValue : (int)WholeDamage;
    /// <summary>How full the bar is, from 0 to 1.</summary>
    public float Share => Math.Min(MathF.Round(WholeDamage) / DamageValue, 1);

    /// <summary>Told before the tier is tested, so that the bar is seen full.</summary>
    public event Action? Changed;

    /// <summary>Null for the modes that pay otherwise.</summary>
    public static DamageTiers? Of(TaskType mode) => mode switch
    {
        TaskType.Task_Coin => From(BossRewardData.All),
        TaskType.Task_Diamond => From(HeroRewardData.All),
        TaskType.Task_Egg => From(MobsRewardData.All),
        _ => null,
    };

    /// <param name="tier">From 1.</param>
    public int ValueOf(int tier) => tiers[tier - 1].DamageValue;

    /// <summary>The tier that this hit passes, if any. It passes one at most, and what it deals beyond is lost.</summary>
    public Tier? Add(float damage)
    {
        WholeDamage += damage;
        Changed?.Invoke();
        if (WholeDamage < DamageValue || DamageIndex >= tiers.Count) return null;
        WholeDamage = 0;
        return tiers[DamageIndex++ - 1];
    }

    static DamageTiers From<TRow>(IEnumerable<TRow> rows) where TRow : DamageTier<TRow> =>
        new([.. rows.OrderBy(row => row.ID).Select(row => new Tier(row.DamageValue, row.PropID, row.PropNum, row.PropWeight))]);

    /// <summary>The damage that a rung asks for, and the rewards of which it gives one.</summary>
    public sealed record Tier(int DamageValue, Xint[] PropID, Xint[] PropNum, Xfloat[] PropWeight)
    {
        public (int ID, int Num) Pick(FightRandom random)
        {
            int index = random.RandPick(PropWeight);
            return (PropID[index], PropNum[index]);
        }
    }
}
