/*
 * Carries the draws from the keys that start them to the code that grants them. The public methods
 * pack their arguments into an event, and the private handler for that event unpacks them by
 * position, so both sides have to change together. A handler returns 0 when it went ahead and
 * another number when it refused, and it refuses before anything is paid or counted. Hero draws go
 * on to LotteryModule and finish later through its callbacks, while equipment and guaranteed
 * heroes are granted within the handler.
 */
namespace ZovGame;

/// <summary>The actions that draw heroes and equipment, and take the hero that the guarantee offers.</summary>
public static class DrawActions
{
    public const int CannotPay = -1402, ListIsFull = -1404;

    public static void Heroes(int index, Action? failed) => EventModule.Instance.HandleEvent(EventEnum.LOTTERY, index, failed!);

    public static void Equipment(int index, int cost) => EventModule.Instance.HandleEvent(EventEnum.LOTTERY_EQUIP, index, cost);

    /// <summary>
    /// Passes no cost, so the handler skips the payment and uses up one of the day's plays instead.
    /// </summary>
    public static void EquipmentForPlay() => EventModule.Instance.HandleEarned(EventEnum.LOTTERY_EQUIP, DrawIndex.AdPiece);

    public static void PickGuaranteed(int drop) =>
        EventModule.Instance.HandleEvent(EventEnum.LOTTERY_SSR_CHOSE, new[] { CountTaskModule.HeroGuarantee, 0, drop });

    [Handles(EventEnum.LOTTERY)]
    static int LOTTERY(object[] objs)
    {
        int index = (int)objs[0];
        var failed = objs.ElementAtOrDefault(1) as Action;
        // The server never hears of the guide's free draw, so it could not refuse a second one.
        if (index == DrawIndex.FreeHero && IsUsedUp(ConfigInGame.Lottery_One_Free_Daily_ID) && !LotteryModule.LessonIsDue)
        {
            // Each refusal here also calls failed, because a caller waiting on its callbacks does
            // not see the returned code.
            failed?.Invoke();
            return TimeLeftCountModule.NoneLeftToday;
        }
        if (HeroModule.Instance.HeroListOverMax())
        {
            failed?.Invoke();
            DrawSkin.SayListIsFull();
            return ListIsFull;
        }
        LotteryModule.Instance.EventLotteryHero(index, failed);
        // Says only that the draw has started; a refusal by the server arrives through failed.
        return 0;
    }

    [Handles(EventEnum.LOTTERY_EQUIP)]
    static int LOTTERY_EQUIP(object[] objs)
    {
        int index = (int)objs[0];
        // Null when the event carried no cost, which means that there is nothing to pay.
        var cost = objs.ElementAtOrDefault(1) as int?;
        bool watched = index == DrawIndex.AdPiece;
        if (cost != null && !CostTool.CostCanAfford(cost.Value)) return CannotPay;
        if (watched && IsUsedUp(LotteryModule.EquipAdsLeft)) return TimeLeftCountModule.NoneLeftToday;

        List<ItemObj> drops = [];
        int times = DrawIndex.Times(index);
        // Payment, pieces and counters belong to one delivery, so they are written together. The
        // pieces are kept in drops, which the show step reads afterwards.
        EventModule.Instance.Deliver(() =>
        {
            if (cost != null) CostTool.PayCost(cost.Value, "lottery");
            if (watched) TimeLeftCountModule.Instance.Use(LotteryModule.EquipAdsLeft);
            drops = LotteryModule.Instance.EventLottery_Equip(index);
            if (watched) CountTaskModule.Instance.AddOne(CountTaskModule.PlayTasks);
            // A draw of ten moves the guarantee on by 10, any other by 1, whether it was paid for
            // or watched.
            CountTaskModule.Instance.Add([CountTaskModule.EquipGuarantee], times);
            GameController.CountDeed(TaskKind.NewGear, times);
            GameController.CountAchievement(AchievementKind.NewGear, times);
        }, show: () =>
        {
            GetItemsFrame.Show(drops);
            NoticeTool.Broadcast(NoticeEnum.UPDATE_LOTTERY);
        });
        return 0;
    }

    [Handles(EventEnum.LOTTERY_SSR_CHOSE)]
    static int LOTTERY_SSR_CHOSE(object[] objs)
    {
        var order = (int[])objs[0];
        // The order of these three has to match the array that PickGuaranteed builds.
        var (task, stage, drop) = (order[0], order[1], order[2]);
        int refusal = CountTaskModule.Refusal(task, stage);
        if (refusal != 0) return refusal;

        EventModule.Instance.InOneUpload(() =>
        {
            // Finishing the task and granting its heroes share one upload, so the guarantee is not
            // spent without its reward.
            CountTaskModule.Instance.FinishTask(task, stage);
            var heroes = ItemTools.GetDrops(drop);
            ItemModule.Instance.GetDrop(heroes);
            GetItemsFrame.ShowAny(heroes);
            NoticeTool.Broadcast(NoticeEnum.SSR_CHOOSEN);
        });
        // Announced after the task is finished, so that the red point is judged by the new state.
        RedModule.Announce(LotteryModule.RedPath);
        return 0;
    }

    static bool IsUsedUp(int counter) => TimeLeftCountModule.Instance.GetCount(counter) < 1;
}
