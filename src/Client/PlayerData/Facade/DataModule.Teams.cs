using static ZovGame.Saved;

namespace ZovGame;

// The main team and the three tower teams: four hero ids each, 0 for an empty slot.
public sealed partial class DataModule
{
    const int Slots = 4;
    const string DefendersKey = "OArenaDefenders";

    public static bool AutoHeroTeamUp { get => Read(Key_AutoHeroTeamUp, 1) == 1; set => Write(Key_AutoHeroTeamUp, value ? 1 : 0); }

    /// <summary>The heroes who were sent to defend the arena and have stayed in the band since; null before the first were noted.</summary>
    public static List<int>? Defenders { get => ReadRecord<List<int>>(DefendersKey); set => Write(DefendersKey, value); }

    public static void RefreshKeyTeamList() => Instance.TeamList = Stored(Key_Team);

    /// <summary>The one list that all readers share. It has no slots before the login has filled the document.</summary>
    public static List<int> GetTeamList() => WithoutGoneHeroes(Instance.TeamList);

    /// <summary>Who is on an errand climbs all the same, as he also defends the arena. The plain tower has no team of its own.</summary>
    public static List<int> GetTowerTeamList(GameController.TowerAttribute attribute) =>
        attribute == GameController.TowerAttribute.none ? [] : WithoutGoneHeroes(Stored(Tower.Of(attribute).TeamKey));

    public static List<RealHeroData?> GetTeamListData() => [.. GetTeamList().Select(id => GetHeroData(id))];

    /// <summary>The heroes of the main team without its empty slots.</summary>
    public static List<RealHeroData> GetTeamHeroes() => [.. GetTeamListData().OfType<RealHeroData>()];

    public static int[] GetTeamCIDs()
    {
        var team = GetTeamListData();
        return [.. Enumerable.Range(0, Slots).Select(slot => team.ElementAtOrDefault(slot)?.c ?? 0)];
    }

    public static int GetTeamListLvSum() => GetTeamHeroes().Sum(hero => hero.l);
    public static int GetTeamStarSum() => GetTeamHeroes().Sum(hero => hero.s);

    /// <summary>Empties the slots of a hero who is gone, so that the next owner of the id does not inherit them.</summary>
    public static void RemoveFromTeams(int heroId)
    {
        Vacate(Instance.TeamList, id => id == heroId);
        foreach (string key in Tower.All.Select(tower => tower.TeamKey).Append(DefendersKey))
        {
            var team = Stored(key);
            if (team.Contains(heroId)) Write(key, Vacate(team, id => id == heroId));
        }
    }

    static List<int> Stored(string key) => Read<List<int>>(key, [.. new int[Slots]]);

    static List<int> WithoutGoneHeroes(List<int> team) => Vacate(team, id => !Exists(HeroDataStr(id)));

    static List<int> Vacate(List<int> team, Predicate<int> leaves)
    {
        for (int slot = 0; slot < team.Count; slot++)
            if (leaves(team[slot])) team[slot] = 0;
        return team;
    }
}
