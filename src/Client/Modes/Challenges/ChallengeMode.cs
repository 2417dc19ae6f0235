using static ZovFramework.AnalyticsKeys;
using Reported = EventReport.EventEnum;

namespace ZovGame;

/// <summary>What tells the three daily challenges apart.</summary>
/// <param name="Week">Its row of <see cref="AdventurePlayData"/>.</param>
/// <param name="TriesProperty">Under this name its reports tell the tries that are left.</param>
public sealed record ChallengeMode(FrameEnum Window, int Page, int Week, ExtraTry Extra, Action<Action> Offer,
    Reported Entered, Reported TryAdded, string TriesProperty)
{
    public static readonly ChallengeMode
        Boss = new(FrameEnum.SpTaskDragon, ExplorePages.Boss, Week: 1, ExtraTry.Gold, SpTaskAddTools.GoldAddTip,
            Reported.E_EXPLORE_BOSS_UI_ENTER, Reported.E_EXPLORE_BOSS_FIGHT_ADD_TIMES_BY_AD, P_EXPLORE_BOSS_REMAIN_TIMES),
        Ladder = new(FrameEnum.SpTaskTower, ExplorePages.Ladder, Week: 3, ExtraTry.Diamond, SpTaskAddTools.DiamondAddTip,
            Reported.E_EXPLORE_HERO_UI_ENTER, Reported.E_EXPLORE_HERO_FIGHT_ADD_TIMES_BY_AD, P_EXPLORE_HERO_REMAIN_TIMES),
        Eggs = new(FrameEnum.SpTaskTree, ExplorePages.Eggs, Week: 2, ExtraTry.Egg, SpTaskAddTools.EggAddTip,
            Reported.E_EXPLORE_MONSTERS_UI_ENTER, Reported.E_EXPLORE_MONSTERS_FIGHT_ADD_TIMES_BY_AD, P_EXPLORE_MONSTERS_REMAIN_TIMES);

    public static readonly ChallengeMode[] All = [Boss, Ladder, Eggs];

    /// <summary>The boss's entry, or the group of enemies. It changes at this device's midnight, not with the tries.</summary>
    public int OpponentToday
    {
        get
        {
            var week = AdventurePlayData.Get(Week);
            Xint[] fromSunday = [week.date7, week.date1, week.date2, week.date3, week.date4, week.date5, week.date6];
            return fromSunday[(int)GameController.Instance.ConvertIntDateTime(TimeModule.Instance.CurSeverTimeStamp()).DayOfWeek];
        }
    }

    public void Show() => ZovFrame.ShowFrame(Window, [Page]);

    public void Suggest(string why, string label) => ZovFrame.Turn2Tips("WARNING", why, label, Window, [Page]);
}
