/// <summary>A page of the explore hub; it opens after main level UnlockLevel.</summary>
public sealed class SpTaskUIData : Row<int, SpTaskUIData>
{
    public int Index;
    public Xint LastPage;
    public string Title, ItemPrefab;
    public Xint DayCountLimitIndex, AdCountLimitIndex, UnlockLevel;
}

/// <summary>An entry on a page of the explore hub.</summary>
public sealed class SpTaskItemData : Row<int, SpTaskItemData>
{
    public int Index;
    public Xint Page, NextPage, BattleID, DayCountLimitIndex;
    public string[] Texts, Images;
}

/// <summary>A stage of a daily challenge.</summary>
public sealed class SpTaskFightData : Row<int, SpTaskFightData>
{
    public int Index;
    public Xint TaskType, TaskLv, MainLvLimit, ThemeID, MapID;
    public Xint EnimyDGroupTag, PreviewLevel, EnimyLevelAdd, EnimyStarAdd, BreakDropID, FirstDrop;
    public Xbool AdDouble;
}

/// <summary>A challenge's opponents from Monday to Sunday: 1 the boss, 2 the monsters, 3 the heroes.</summary>
public sealed class AdventurePlayData : Row<int, AdventurePlayData>
{
    public int id;
    public Xint type, date1, date2, date3, date4, date5, date6, date7;
}

/// <summary>The damage to deal for a challenge's next reward, and the candidates for it.</summary>
public abstract class DamageTier<TRow> : Row<int, TRow> where TRow : DamageTier<TRow>
{
    public int ID;
    public Xint DamageValue;
    public Xint[] PropID, PropNum;
    public Xfloat[] PropWeight;
}

/// <summary>The tiers of the boss of the day.</summary>
public sealed class BossRewardData : DamageTier<BossRewardData>;

/// <summary>The tiers of the hero tower.</summary>
public sealed class HeroRewardData : DamageTier<HeroRewardData>;

/// <summary>The tiers of the egg tree's monsters.</summary>
public sealed class MobsRewardData : DamageTier<MobsRewardData>;
