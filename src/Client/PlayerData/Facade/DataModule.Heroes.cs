/*
 * Keeps each hero as a record of its own, under the family's key joined with the hero's id. A
 * change to a hero or list that was read reaches the document only when it is handed back, through
 * SetHeroData or the property's setter.
 */
using static ZovGame.Saved;

namespace ZovGame;

// The heroes, and what the player has met for the first time. Every read gives new objects.
public sealed partial class DataModule
{
    /// <summary>
    /// Cleaned records do not count. At 0 the login gives the first heroes.
    /// </summary>
    public static int HeroCount => CoreDataModule.Instance.CountAll(Key_NewHeroDic);
    public static int HeroListMax { get => Read(Key_HeroListMax, Parameters.RosterSize); set => Write(Key_HeroListMax, value); }
    public static List<int> FirstGetHeroList { get => Read<List<int>>(Key_FirstGetHero, []); set => Write(Key_FirstGetHero, value); }
    public static List<int> FirstGetRewardList { get => Read<List<int>>(Key_FirstGetReward, []); set => Write(Key_FirstGetReward, value); }
    public static List<int> FirstGetEquipList { get => Read<List<int>>(Key_FirstGetEquip, []); set => Write(Key_FirstGetEquip, value); }
    public static List<int> FirstSeeEquipList { get => Read<List<int>>(Key_FirstSeeEquip, []); set => Write(Key_FirstSeeEquip, value); }

    public static string HeroDataStr(int id) => CombineKey(Key_NewHeroDic, id);
    public static RealHeroData? GetHeroData(int id) => ReadRecord<RealHeroData>(HeroDataStr(id));
    public static Dictionary<string, RealHeroData> GetHeroDataDic() => ReadAll<RealHeroData>(Key_NewHeroDic);

    public static void SetHeroData(int id, RealHeroData hero)
    {
        // Written before the notice, so that listeners who read the hero find the new values.
        Write(HeroDataStr(id), hero);
        NoticeTool.Broadcast(NoticeEnum.UPDATE_HEROS_POWER);
    }

    /// <summary>
    /// The single bar runs both checks even when the first is true.
    /// </summary>
    public static bool HaveStarUpHero() => HeroStarUpModule.Instance.RedPoint() | ResonanceModule.Instance.RedPoint();
}
