using static ZovGame.GameController;

namespace ZovGame;

/// <summary>The player's change of the team that is being edited.</summary>
public static class TeamActions
{
    const int WrongSize = -801, UnknownHero = -802, SameCreature = -803;

    /// <summary>Never waits in the queue: by its turn the player might be editing another team, or have changed this one again.</summary>
    /// <param name="done">Hears whether anything changed, unless the team is refused.</param>
    public static void Change(List<int> team, Action<bool>? done = null) =>
        EventModule.Instance.HandleAtOnce(EventEnum.TEAM_CHANGED, team, done!);

    /// <param name="objs">The four hero ids, then a callback or null that hears whether anything changed.</param>
    [Handles(EventEnum.TEAM_CHANGED)]
    static int TEAM_CHANGED(object[] objs)
    {
        var team = (List<int>)objs[0];
        var callback = objs.ElementAtOrDefault(1) as Action<bool>;
        int fault = Check(team);
        if (fault < 0) return fault;
        if (GameController.Instance.GetTeamListInCurScene().SequenceEqual(team))
        {
            callback?.Invoke(false);
            return 0;
        }
        Store(team);
        if (DataModule.AutoHeroTeamUp && !team.Contains(0)) DataModule.AutoHeroTeamUp = false;
        Saved.Count(DataModule.Key_Alv_team);
        callback?.Invoke(true);
        return 0;
    }

    static int Check(List<int> team)
    {
        if (team.Count != Slots) return WrongSize;
        var heroes = team.Where(id => id != 0).Select(id => DataModule.GetHeroData(id)).ToList();
        if (heroes.Contains(null)) return UnknownHero;
        return heroes.DistinctBy(hero => hero!.c).Count() < heroes.Count ? SameCreature : 0;
    }

    static void Store(List<int> team)
    {
        var world = GameController.Instance;
        if (world.TA != TowerAttribute.none) Saved.Write(Tower.Of(world.TA).TeamKey, team);
        else if (world.isArenaDefence) ArenaModule.Instance.SetDefenceTeam(team);
        else
        {
            Saved.Write(DataModule.Key_Team, team);
            DataModule.RefreshKeyTeamList();
        }
    }
}
