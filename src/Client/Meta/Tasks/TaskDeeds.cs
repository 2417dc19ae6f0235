/*
 * Turns a task or an achievement into an icon and an action that leads to where it is done. A
 * daily or weekly task is looked up by the Kind of its table row, while an achievement's id is
 * itself the kind. DailyItem takes the icon and the lock to draw a row and runs Go when the row is
 * tapped, and TaskRules.Sorted uses the lock to put closed places behind open ones among the
 * unfinished.
 */
namespace ZovGame;

/// <summary>The deed behind each task: its sign, and the way to where it is done.</summary>
public static class TaskDeeds
{
    public static Deed Of(TaskEnum tab, int id) => tab == TaskEnum.Ach ? Of((AchievementKind)id) : Of(DailyTask.Get(id).Kind);

    static Deed Of(TaskKind kind) => kind switch
    {
        TaskKind.MainLevel => new("fight"),
        TaskKind.EggChallenge => Gated("egg_thieves", ExplorePages.Eggs, "unlock_egg_info", ChallengeMode.Eggs.Show),
        TaskKind.BossChallenge => Gated("boss", ExplorePages.Boss, "unlock_gold_info", ChallengeMode.Boss.Show),
        TaskKind.LadderChallenge => Gated("ladder", ExplorePages.Ladder, "unlock_diamond_info", ChallengeMode.Ladder.Show),
        TaskKind.TowerFloor => Gated("tower_dust", ExplorePages.Towers, "unlock_dust_info", DustTaskUI.Show),
        TaskKind.Errand => Gated("dispatch", ExplorePages.Errands, "unlock_dispatch_info", DisPatchUI.Show),
        TaskKind.HeroDraw => new("draw", DrawHeroes),
        TaskKind.LevelUp => new("heroes", OpenFirstHero),
        TaskKind.StarUp => new("star_up", () => ZovFrame.TurnFrame(FrameEnum.HeroStarUpUI)),
        TaskKind.NewGear => new("ticket_gear", DrawGear),
        TaskKind.GearUpgrade => new("cog", EquipCollisionFrame.Show),
        TaskKind.Heating => new("battery"),
        TaskKind.Harvest => new("gold"),
        TaskKind.Box => new("bag", () => ZovFrame.ShowFrame(FrameEnum.BagFrame)),
        TaskKind.Play => new("watch_ad"),
        _ => new("tasks"),
    };

    static Deed Of(AchievementKind kind) => kind switch
    {
        AchievementKind.MainLevels => new("fight"),
        AchievementKind.SideDeeds => new("explore", Explore),
        AchievementKind.Heroes => new("draw", DrawHeroes),
        AchievementKind.NewGear => new("ticket_gear", DrawGear),
        AchievementKind.HighestHero => new("heroes"),
        AchievementKind.TreeLevel => new("cog", EquipCollisionFrame.Show),
        AchievementKind.TowerFloors => new("tower_dust", Explore),
        _ => new("achievement"),
    };

    /// <summary>
    /// The page is asked when the deed is built, not when Go runs, so ask for a new deed rather
    /// than keep one across an unlock. The locked branch has an action too: it shows the tip.
    /// </summary>
    static Deed Gated(string icon, int page, string lockedTip, Action open) =>
        ExplorePages.IsOpen(page) ? new(icon, open) : new(icon, () => ZovFrame.ShowTips("TIPS", lockedTip), Locked: true);

    static void DrawHeroes() => LotteryFrame.TurnTo(LotteryFrame.Tag.hero);

    static void DrawGear() => LotteryFrame.TurnTo(LotteryFrame.Tag.equip);

    static void Explore() => ZovFrame.TurnFrame(FrameEnum.ExploreUI);

    static void OpenFirstHero()
    {
        // Team slots come before the other owned heroes, and ids of 0 or below are passed over: a
        // team of [0, 7] gives 7. With no hero at all the result is 0 and nothing opens.
        int hero = DataModule.GetTeamList().Concat(DataModule.GetHeroDataDic().Values.Select(owned => owned.id)).FirstOrDefault(id => id > 0);
        if (hero > 0) HeroDetailFrame.Show(hero, "H");
    }

    /// <param name="Go">Null for what is done at home.</param>
    /// <param name="Locked">Its place has not opened yet, and <paramref name="Go"/> only says when it will.</param>
    public sealed record Deed(string Icon, Action? Go = null, bool Locked = false);
}
