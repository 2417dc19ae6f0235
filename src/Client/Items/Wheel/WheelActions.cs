using static ZovFramework.AnalyticsKeys;

namespace ZovGame;

/// <summary>The actions that show the prizes of the wheel, and take a reward for the number of spins.</summary>
public static class WheelActions
{
    static LuckyDrawModule Wheel => LuckyDrawModule.Instance;

    public static void ShowPrizes(LuckyDrawModule.Prizes prizes) =>
        EventModule.Instance.HandleAtOnce(EventEnum.LUCKY_DRAW_GET_RESULT, prizes.Granted, prizes.DropHero);

    public static void Claim(int item, int count, int index) =>
        EventModule.Instance.HandleEvent(EventEnum.LUCKY_DRAW_GET_ACCUMULATION, item, count, index);

    /// <param name="objs">What a draw has brought and the heroes among that, or nothing for the latest draw.</param>
    [Handles(EventEnum.LUCKY_DRAW_GET_RESULT)]
    static int LUCKY_DRAW_GET_RESULT(object[] objs)
    {
        var granted = objs.ElementAtOrDefault(0) as List<ItemObj> ?? Wheel.Granted;
        var heroes = objs.ElementAtOrDefault(1) as Queue<ItemObj> ?? Wheel.DropHero;
        // Under the heroes' tag, so that they wait until it has closed.
        FrameAnimModule.Instance.AddStruct(HeroNewShowFrame.Turns, null,
            new FrameAct(HeroNewShowFrame.Turns, FrameEnum.GetItemsFrame, FrameAniType.In, objects: [granted]));
        while (heroes.TryDequeue(out var hero)) HeroNewShowFrame.Queue(hero.ID, hero.Value);
        return 0;
    }

    /// <param name="objs">An item and how many of it, then the reward's place, for there may be several of the same goods.</param>
    [Handles(EventEnum.LUCKY_DRAW_GET_ACCUMULATION)]
    static int LUCKY_DRAW_GET_ACCUMULATION(object[] objs)
    {
        int item = (int)objs[0], count = (int)objs[1];
        int index = objs.ElementAtOrDefault(2) as int? ?? Wheel.FindReward(item, count);
        if (LuckyDrawModule.StateOf(index) != LuckyDrawAccumulationState.AVAILIBLE) return 0;
        Wheel.TakeAccumulationReward(index, new(item, count), saved: GetItemsFrame.Show);
        AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_DRAW_ACCUMULATION_REWARD_GET, "EventModule/LUCKY_DRAW_GET_ACCUMULATION",
            P_REWARD_ID, item, P_REWARD_COUNT, count, P_LUCKYDRAW_PROGRESS, DataModule.LuckyDrawTimes);
        return 0;
    }
}
