namespace ZovGame;

/// <summary>What one hero dealt, took and healed, wave by wave.</summary>
public sealed class HeroCountData
{
    public int cid;
    public string herocountid = "";
    public readonly List<float> causedamage = [], getdamage = [], heal = [], causeBossdamage = [];

    /// <summary>In a fight a hero has no id: creature, level and star tell it apart.</summary>
    public static string KeyOf(BaseInfo hero) => $"{hero.creatureID}_{hero.Lv}_{hero.star}";

    /// <param name="cause">Whether the hero caused the change or suffered it.</param>
    public void AddDamageData(bool cause, int group, float dam, float bossDam)
    {
        foreach (var waves in (ReadOnlySpan<List<float>>)[causedamage, getdamage, heal, causeBossdamage])
            while (waves.Count <= group) waves.Add(0);
        if (bossDam > 0) causeBossdamage[group] += bossDam;
        if (dam > 0) (cause ? causedamage : getdamage)[group] += dam;
        else if (cause) heal[group] -= dam;
    }

    public float WholeCause() => causedamage.Sum();
    public float WholeGet() => getdamage.Sum();
    public float WholeHeal() => heal.Sum();
    public float WholeBossCause() => causeBossdamage.Sum();
}
