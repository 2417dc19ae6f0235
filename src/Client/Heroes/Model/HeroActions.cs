/*
 * Turns requests about heroes into events and carries them out. The public methods send ids to
 * EventModule, and the handlers marked for the same events check the request first, returning a
 * nonzero code before any hero or reward changes. Accepted requests give Deliver two delegates,
 * the first for changing stored data, the second for notices and windows, and the handler returns
 * 0.
 */
using static ZovFramework.AnalyticsKeys;
using Report = EventReport.EventEnum;

namespace ZovGame;

/// <summary>The actions that raise, reset and dismiss a hero, and that pay for a first meeting.</summary>
public static class HeroActions
{
    /// <summary>
    /// The negative values are refusals returned by the handlers. FirstMeetingDrop is a drop id
    /// instead, the same for every creature.
    /// </summary>
    public const int MustStay = -404, AlreadyClaimed = -1201, FirstMeetingDrop = 30219;

    static HeroModule Heroes => HeroModule.Instance;

    /// <summary>Never waits in the queue, which would drop it behind an earlier one: the player has already seen these levels.</summary>
    public static void LevelUp(int id, int levels) => EventModule.Instance.HandleAtOnce(EventEnum.HERO_LEVELUP, id, levels);

    public static void Reset(int id) => EventModule.Instance.HandleEvent(EventEnum.HERO_RESET, id);

    public static void Resolve(int id) => EventModule.Instance.HandleEvent(EventEnum.HERO_RESOLVE, id);

    public static void ClaimFirstMeeting(int cid) => EventModule.Instance.HandleEvent(EventEnum.FIRST_REWARD_GOT, cid);

    [Handles(EventEnum.HERO_LEVELUP)]
    static int HERO_LEVELUP(object[] objs)
    {
        // The id must be a boxed int, while the levels are parsed from their text and so may
        // arrive as another type that prints a whole number.
        int id = (int)objs[0], levels = int.Parse($"{objs[1]}");
        int refusal = Heroes.CanLevelUp(id, levels);
        if (refusal != 0)
        {
            // His window shows them already.
            NoticeTool.Broadcast(NoticeEnum.HEROLV_CHANGED, id);
            return refusal;
        }

        // The report derives both levels from this record, so it has to keep the level from before
        // LevelUpHero.
        var before = DataModule.GetHeroData(id)!;
        EventModule.Instance.Deliver(() =>
        {
            Heroes.LevelUpHero(id, levels);
            // The hero is read again here because LevelUpHero has just stored the new level.
            ResonanceModule.Instance.FollowLevel(DataModule.GetHeroData(id)!);
            Saved.Count(DataModule.Key_Alv_uplv, levels);
            AnalyticsModule.Instance.ReportEvent(Report.E_HERO_UP, "EventModule/HERO_LEVELUP",
                P_HERO_CREATURE_ID, before.c, P_HERO_LV_BEFORE, before.l, P_HERO_LV_AFTER, before.l + levels);
            // A call with 0 levels is still reported but counts as no deed for the tasks.
            if (levels == 0) return;
            GameController.CountDeed(TaskKind.LevelUp);
        }, () =>
        {
            NoticeTool.Broadcast(NoticeEnum.HEROLV_CHANGED, id);
            NoticeTool.Broadcast(NoticeEnum.HERO_LEVEL_UP);
            Heroes.AnnounceRoster();
        });
        return 0;
    }

    [Handles(EventEnum.HERO_RESET)]
    static int HERO_RESET(object[] objs)
    {
        int id = (int)objs[0];
        int refusal = Heroes.CanResetHero(id);
        if (refusal != 0) return refusal;

        var before = DataModule.GetHeroData(id)!;
        EventModule.Instance.Deliver(() =>
        {
            // Paid before ResetHero puts the level back to 1: the price belongs to the level being
            // given up, the same row that CanResetHero tested.
            CostTool.PayCost(CreatureLevelData.Get(before.level).ResetCostID, "reset");
            Heroes.ResetHero(id);
            if (before.isCrystalSacrifice) ResonanceModule.Instance.RefreshSacrificeAndSpace();
        }, () =>
        {
            NoticeTool.Broadcast(NoticeEnum.HERO_RESET, id);
            Heroes.AnnounceRoster();
        });
        AnalyticsModule.Instance.ReportEvent(Report.E_HERO_LV_RESET, "EventModule/HERO_RESET", P_HERO_CREATURE_ID, before.c);
        return 0;
    }

    [Handles(EventEnum.HERO_RESOLVE)]
    static int HERO_RESOLVE(object[] objs)
    {
        if (DataModule.GetHeroData((int)objs[0]) is not { } hero) return HeroModule.NoSuchHero;
        // Each reason ends in the same code: the hero is on dispatch, is above star 6, or has no
        // other available hero of his creature.
        if (Heroes.CheckResolve(hero) != HeroModule.ResolveType.none) return MustStay;

        EventModule.Instance.Deliver(() =>
        {
            // Has to be asked before ResolveHero, which takes the id out of the teams.
            if (DataModule.GetTeamList().Contains(hero.id)) Saved.Count(DataModule.Key_Alv_team, 1);
            Heroes.ResolveHero(hero.id, () => Log.Debug("分解成功"));
            if (hero.isResonance || hero.isCrystalSacrifice) ResonanceModule.Instance.RefreshSacrificeAndSpace();
        }, () =>
        {
            Heroes.AnnounceRoster();
            AnalyticsModule.Instance.ReportEvent(Report.E_HERO_RESOLVE, "HeroDetailFrame/ResolveBtn", P_HERO_CREATURE_ID, hero.c);
        });
        return 0;
    }

    [Handles(EventEnum.AD_GET_HERO)]
    static int AD_GET_HERO(object[] objs)
    {
        DataModule.AdNum++;
        return 0;
    }

    [Handles(EventEnum.FIRST_REWARD_GOT)]
    static int FIRST_REWARD_GOT(object[] objs)
    {
        int cid = (int)objs[0];
        var claimed = DataModule.FirstGetRewardList;
        if (claimed.Contains(cid)) return AlreadyClaimed;

        // Drawn once, outside both delegates, so that the items given and the items shown are the
        // same list.
        var items = ItemTools.GetDrops(FirstMeetingDrop);
        EventModule.Instance.Deliver(() =>
        {
            // The claim is recorded in the same delegate that gives the items, and the Contains
            // test above then refuses a second claim for this creature.
            DataModule.FirstGetRewardList = [.. claimed, cid];
            ItemModule.Instance.GetDrop(items);
        }, () =>
        {
            GetItemsFrame.ShowAny(items);
            RedModule.Announce(RedModule.RedPointTools.HeroPath(cid));
            NoticeTool.Broadcast(NoticeEnum.FIRSTGET_REWARD_GOT, cid);
        });
        return 0;
    }
}
