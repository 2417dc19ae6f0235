/*
 * Turns the enter, start and end of a fight into analytics events. Callers pass a task type to one
 * of the three general methods, which hand it with a moment to Report; its switch picks the event
 * and calls the reporter for that kind of fight. The reporters, also public, gather alternating
 * keys and values from the hero, counter, arena and tower data and pass them to ReportEvent.
 * Nothing is stored here, so a report shows the game as it stands at the call.
 */
using static ZovGame.ConfigInGame;
using static EventReport.EventEnum;
using Event = EventReport.EventEnum;

namespace ZovFramework;

// The reports of a fight's three moments. The kind of fight picks the event and its properties.
public sealed partial class AnalyticsModule
{
    const int BossPage = 3, HeroPage = 4, MonstersPage = 5;

    /// <summary>
    /// The numbers count: Report adds them to an enter event, so Enter must stay 0, Start 1 and End
    /// 2.
    /// </summary>
    enum Moment { Enter, Start, End }

    public void EventFightEnterReport(TaskType taskType, string trigger) => Report(taskType, Moment.Enter, false, trigger);

    public void EventFightStartReport(TaskType taskType, string trigger) => Report(taskType, Moment.Start, false, trigger);

    public void EventFightEndReport(TaskType taskType, bool isWin, string trigger) => Report(taskType, Moment.End, isWin, trigger);

    public void EventReportFightMainEnter(string trigger) => ReportEvent(E_MAIN_FIGHT_ENTER, trigger, Team());

    /// <summary>
    /// The list becomes the params array itself, so its entries must stay in pairs; an odd count
    /// makes EventTrack drop the event.
    /// </summary>
    public void EventReportFightMainStart(string trigger) => ReportEvent(E_MAIN_FIGHT_START, trigger, [.. Team(), .. Switches()]);

    public void EventReportFightMainEnd(bool isWin, string trigger) =>
        ReportEvent(E_MAIN_FIGHT_END, trigger, [.. Team(), .. Switches(), P_FIGHT_RESULT, isWin]);

    public void EventFightBoss(Event kind, string trigger) => ReportEvent(kind, trigger, P_EXPLORE_BOSS_REMAIN_TIMES, TriesOn(BossPage));

    public void EventFightHero(Event kind, string trigger) => ReportEvent(kind, trigger, P_EXPLORE_HERO_REMAIN_TIMES, TriesOn(HeroPage));

    public void EventFightMonster(Event kind, string trigger) =>
        ReportEvent(kind, trigger, P_EXPLORE_MONSTERS_REMAIN_TIMES, TriesOn(MonstersPage));

    public void EventFightTower(Event kind, TaskType taskType, string trigger) => ReportEvent(kind, trigger, Height(taskType));

    public void EventFightTowerEnd(TaskType taskType, bool isWin, string trigger) =>
        ReportEvent(E_EXPLORE_TOWER_FIGHT_END, trigger, [.. Height(taskType), P_FIGHT_RESULT, isWin]);

    /// <summary>
    /// A player without a PvP status is reported with rank 0.
    /// </summary>
    public void EventReportFightArena(Event kind, string trigger) => ReportEvent(kind, trigger,
        P_EXPLORE_ARENA_REMAIN_TIMES, TimeLeftCountModule.Instance.GetCount(Parameters.ArenaCounter),
        P_EXPLORE_ARENA_RANK, ArenaModule.Instance.UserPvpStatus?.rank ?? 0,
        P_EXPLORE_VS_TEAM_UID, ArenaModule.Instance.OtherGid);

    /// <summary>
    /// Only the main and tower end events carry isWin. Task_Coin at Moment.Start, for example,
    /// gives E_EXPLORE_BOSS_FIGHT_ENTER + 1 and goes to EventFightBoss.
    /// </summary>
    void Report(TaskType type, Moment moment, bool isWin, string trigger)
    {
        Log.Debug($"Fight {moment}: {type}");
        switch (type)
        {
            case TaskType.Task_Main when moment == Moment.Enter: EventReportFightMainEnter(trigger); break;
            case TaskType.Task_Main when moment == Moment.Start: EventReportFightMainStart(trigger); break;
            // Needs no guard: Enter and Start are taken above, so only End is left.
            case TaskType.Task_Main: EventReportFightMainEnd(isWin, trigger); break;
            case TaskType.Task_Coin: EventFightBoss(From(E_EXPLORE_BOSS_FIGHT_ENTER), trigger); break;
            case TaskType.Task_Diamond: EventFightHero(From(E_EXPLORE_HERO_FIGHT_ENTER), trigger); break;
            case TaskType.Task_Egg: EventFightMonster(From(E_EXPLORE_MONSTERS_FIGHT_ENTER), trigger); break;
            case TaskType.Arena: EventReportFightArena(From(E_EXPLORE_ARENA_FIGHT_ENTER), trigger); break;
            // Types that are no tower end here without a report. This has to come before the tower
            // cases, because Height dereferences Tower.Of(type).
            case var _ when Tower.Of(type) == null: break;
            case var _ when moment == Moment.End: EventFightTowerEnd(type, isWin, trigger); break;
            default: EventFightTower(From(E_EXPLORE_TOWER_FIGHT_ENTER), type, trigger); break;
        }

        // The three events of each kind of fight follow one another.
        Event From(Event enter) => enter + (int)moment;
    }

    static object[] Team() =>
    [
        P_TEAM_HERO_COUNT, HeroModule.Instance.GetTeamCount(),
        P_TEAM_HERO_SAME_ELE, HeroModule.Instance.IsTeamSameElement(),
        P_TEAM_HERO_RESONANCE, HeroModule.Instance.IsTeamHaveResonanceHero(),
    ];

    static object[] Switches() => [P_FIGHT_AUTO, ConfigInGame.AutoSpSkill, P_FIGHT_SPEED, ConfigInGame.DoubleSpeed ? 2 : 1];

    static object[] Height(TaskType type) =>
        [P_EXPLORE_TOWER_TYPE, Tower.Of(type)!.Name, P_EXPLORE_TOWER_LV, DataModule.GetSpTaskLv(type)];

    /// <summary>
    /// The page leads to its counter: its UI data holds the index that GetCount reads.
    /// </summary>
    static int TriesOn(int page) => TimeLeftCountModule.Instance.GetCount(SpTaskUIData.Get(page).DayCountLimitIndex);
}
