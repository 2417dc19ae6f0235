using static ZovGame.GameController;

namespace ZovGame;

/// <summary>The player's change of a team.</summary>
public static class TeamActions
{
    const int WrongSize = -801, UnknownHero = -802, SameCreature = -803, NotAdmitted = -804;

    /// <summary>Changes the team that is being edited, also when its turn comes only after the player has gone on to another.</summary>
    /// <param name="done">Hears whether that has changed anything in front of the player, unless the team is refused.</param>
    public static void Change(List<int> team, Action<bool>? done = null) =>
        EventModule.Instance.HandleAtOnce(EventEnum.TEAM_CHANGED, (List<int>)[.. team], done!, EditedTeam.Now);

    /// <param name="objs">The four hero ids, then the callback or null, then which team it is if not the one in front.</param>
    [Handles(EventEnum.TEAM_CHANGED)]
    static int TEAM_CHANGED(object[] objs)
    {
        var team = (List<int>)objs[0];
        var callback = objs.ElementAtOrDefault(1) as Action<bool>;
        var edited = objs.ElementAtOrDefault(2) as EditedTeam ?? EditedTeam.Now;
        int fault = Check(team, edited.Tower);
        if (fault < 0) return fault;
        if (edited.Heroes.SequenceEqual(team))
        {
            callback?.Invoke(false);
            return 0;
        }
        edited.Store(team);
        if (DataModule.AutoHeroTeamUp && !team.Contains(0)) DataModule.AutoHeroTeamUp = false;
        Saved.Count(DataModule.Key_Alv_team);
        callback?.Invoke(edited == EditedTeam.Now);
        // On a slow line the player may have gone home meanwhile.
        GameController.Instance.RenewBand();
        return 0;
    }

    static int Check(List<int> team, Tower tower)
    {
        if (team.Count != Slots) return WrongSize;
        var heroes = team.Where(id => id != 0).Select(id => DataModule.GetHeroData(id)).ToList();
        if (heroes.Contains(null)) return UnknownHero;
        if (heroes.DistinctBy(hero => hero!.c).Count() < heroes.Count) return SameCreature;
        return heroes.TrueForAll(hero => tower.Admits(hero!)) ? 0 : NotAdmitted;
    }
}
