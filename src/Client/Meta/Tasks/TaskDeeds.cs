namespace ZovGame;

/// <summary>The deed behind each task: its sign, and the way to where it is done.</summary>
public static class TaskDeeds
{
    /// <summary>A weekly task counts the deed of the daily one whose id is this much lower.</summary>
    public const int WeeklyOffset = 15;

    public static Deed Of(TaskEnum tab, int id) => tab switch
    {
        TaskEnum.Daily => OfTask(id),
        TaskEnum.Week => OfTask(id - WeeklyOffset),
        _ => OfAchievement(id),
    };

    static Deed OfTask(int id) => id switch
    {
        1 => new("fight"),
        2 => Gated("egg_thieves", ExplorePages.Eggs, "unlock_egg_info", ChallengeMode.Eggs.Show),
        3 => Gated("boss", ExplorePages.Boss, "unlock_gold_info", ChallengeMode.Boss.Show),
        4 => Gated("ladder", ExplorePages.Ladder, "unlock_diamond_info", ChallengeMode.Ladder.Show),
        5 => Gated("tower_dust", ExplorePages.Towers, "unlock_dust_info", DustTaskUI.Show),
        6 => Gated("dispatch", ExplorePages.Errands, "unlock_dispatch_info", DisPatchUI.Show),
        7 => new("draw", DrawHeroes),
        8 => new("heroes", OpenFirstHero),
        9 => new("star_up", () => ZovFrame.TurnFrame(FrameEnum.HeroStarUpUI)),
        10 => new("ticket_gear", DrawGear),
        11 => new("cog", EquipCollisionFrame.Show),
        12 => new("battery"),
        13 => new("gold"),
        14 => new("bag", () => ZovFrame.ShowFrame(FrameEnum.BagFrame)),
        15 => new("watch_ad"),
        _ => new("tasks"),
    };

    static Deed OfAchievement(int id) => id switch
    {
        1 => new("fight"),
        2 => new("explore", Explore),
        3 => new("draw", DrawHeroes),
        4 => new("ticket_gear", DrawGear),
        5 => new("heroes"),
        6 => new("cog", EquipCollisionFrame.Show),
        7 => new("tower_dust", Explore),
        _ => new("achievement"),
    };

    static Deed Gated(string icon, int page, string lockedTip, Action open) =>
        ExplorePages.IsOpen(page) ? new(icon, open) : new(icon, () => ZovFrame.ShowTips("TIPS", lockedTip), Locked: true);

    static void DrawHeroes() => LotteryFrame.TurnTo(LotteryFrame.Tag.hero);

    static void DrawGear() => LotteryFrame.TurnTo(LotteryFrame.Tag.equip);

    static void Explore() => ZovFrame.TurnFrame(FrameEnum.ExploreUI);

    static void OpenFirstHero()
    {
        int hero = DataModule.GetTeamList().Concat(DataModule.GetHeroDataDic().Values.Select(owned => owned.id)).FirstOrDefault(id => id > 0);
        if (hero > 0) HeroDetailFrame.Show(hero, "H");
    }

    /// <param name="Go">Null for what is done at home.</param>
    /// <param name="Locked">Its place has not opened yet, and <paramref name="Go"/> only says when it will.</param>
    public sealed record Deed(string Icon, Action? Go = null, bool Locked = false);
}
