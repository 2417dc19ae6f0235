using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>How a mode gets one more try for a play: its daily counters, its red points and the action that grants it.</summary>
/// <param name="Tries">The counter of its tries.</param>
/// <param name="Plays">The counter of the plays that add one.</param>
/// <param name="FirstClick">The counter that the day's first press on its plus key uses up.</param>
/// <param name="RedPath">Of the mode's card in the hub: it is lit while tries are left.</param>
/// <param name="ListRedPath">Of the plus key on the list page.</param>
public sealed record ExtraTry(int Tries, int Plays, int FirstClick, string RedPath, string ListRedPath, AdReason Reason, EventEnum Action)
{
    public static readonly ExtraTry
        Gold = new(GoldTaskTime, GoldTaskOther, BossRedAd,
            "boss.red.ad", "bottom.explore.goldadd", AdReason.AddGoldTaskTime, EventEnum.ADD_SPTASK_COIN_TIMES),
        Diamond = new(DiamondTaskTime, DiamondTaskOther, DiaRedAd,
            "dia.red.ad", "bottom.explore.diamondadd", AdReason.AddDiamondTaskTime, EventEnum.ADD_SPTASK_DIAMOND_TIMES),
        Egg = new(EggTaskTime, EggTaskOther, EggRedAd,
            "egg.red.ad", "bottom.explore.eggadd", AdReason.AddEggTaskTime, EventEnum.ADD_SPTASK_EGG_TIMES),
        Dispatch = new(DisTaskTime, DisTaskOther, DisPatchRedAd,
            "dis.red.ad", "bottom.explore.Disadd", AdReason.AddDisPatchTime, EventEnum.ADD_DIS_ADD_TIMES);

    /// <summary>Of the plus key on the mode's own page.</summary>
    public string PlusRedPath => "plus." + RedPath;
    /// <summary>The tries are gone, a play would bring another, and the player has not heard of it today.</summary>
    public bool IsNews => Counters.GetCount(Tries) < 1 && Counters.GetCount(Plays) > 0 && Counters.GetCount(FirstClick) > 0;

    static TimeLeftCountModule Counters => TimeLeftCountModule.Instance;

    public static string LeftToday(int counter) =>
        string.Format(LocalModule.Local("sp_today_left:{0}"), Math.Max(Counters.GetCount(counter), 0));

    /// <summary>What a press on the plus key of a mode's page does.</summary>
    /// <param name="offer">One of the <see cref="SpTaskAddTools"/>.</param>
    public void Ask(SpTaskUIData page, Action<Action> offer, Action onFinish)
    {
        EventModule.Instance.InOneUpload(() =>
        {
            if (Counters.GetCount(FirstClick) < 1) return;
            Counters.Use(FirstClick);
            RedModule.Announce(PlusRedPath);
        });
        if (Counters.GetCount(page.AdCountLimitIndex) < 1) ZovFrame.ShowTips("TIPS", "No_Extra_Times");
        else offer(onFinish);
    }

    [Handles(EventEnum.ADD_SPTASK_COIN_TIMES)]
    static int ADD_SPTASK_GOLD_TIMES(object[] objs) => Gold.Grant((Action)objs[0]);

    [Handles(EventEnum.ADD_SPTASK_DIAMOND_TIMES)]
    static int ADD_SPTASK_DIAMOND_TIMES(object[] objs) => Diamond.Grant((Action)objs[0]);

    [Handles(EventEnum.ADD_SPTASK_EGG_TIMES)]
    static int ADD_SPTASK_EGG_TIMES(object[] objs) => Egg.Grant((Action)objs[0]);

    [Handles(EventEnum.ADD_DIS_ADD_TIMES)]
    static int ADD_DIS_ADD_TIMES(object[] objs) => Dispatch.Grant((Action)objs[0], ErrandBoard.Running);

    int Grant(Action onFinish, int begun = 0)
    {
        if (Counters.GetCount(Plays) < 1) return TimeLeftCountModule.NoneLeftToday;
        EventModule.Instance.Deliver(() =>
        {
            CountTaskModule.BookPlay();
            Counters.AddCount(Tries, begun);
            Counters.Use(Plays);
            RedModule.Announce(ListRedPath);
        }, show: onFinish);
        return 0;
    }
}

/// <summary>Offers one more try for a play. <c>onFinish</c> runs once the try is granted, and never otherwise.</summary>
public static class SpTaskAddTools
{
    const string Question = "sp_ad_text({0}/{1})";

    public static void GoldAddTip(Action onFinish) => Offer(ExtraTry.Gold, Question, onFinish);

    public static void DiamondAddTip(Action onFinish) => Offer(ExtraTry.Diamond, Question, onFinish);

    public static void EggAddTip(Action onFinish) => Offer(ExtraTry.Egg, Question, onFinish);

    public static void DIsAddTip(Action onFinish)
    {
        int left = TimeLeftCountModule.Instance.GetCount(SpTaskUIData.Get(ExplorePages.Errands).DayCountLimitIndex);
        AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_EXPLORE_DISPATCH_ADD_TIMES_BY_AD, "SpTaskAddTools/DIsAddTip",
            AnalyticsKeys.P_EXPLORE_DISPATCH_IDLE_COUNT, DataModule.GetDispatchIdleCount(),
                AnalyticsKeys.P_EXPLORE_DISPATCH_REMAIN_TIMES, left);
        Offer(ExtraTry.Dispatch, "DISPATCH_ADS", onFinish);
    }

    static void Offer(ExtraTry extra, string question, Action onFinish)
    {
        var counters = TimeLeftCountModule.Instance;
        string text = string.Format(LocalModule.Local(question), counters.UsedCount(extra.Plays), counters.MaxCount(extra.Plays));
        ZovFrame.ShowAdTips("TIPS", text, "OK", "cancel", extra.Reason, seq =>
        {
            AdModule.Instance.CheckAndShow(extra.Reason, seq, OnReward, () => ZovFrame.ShowTips("TIPS", "ad_not_load"));
            ZovFrame.HideFrame(FrameEnum.ShowAdTips);
        });

        void OnReward(AdReason reason, bool finished)
        {
            if (finished) EventModule.Instance.HandleEarned(extra.Action, onFinish);
        }
    }
}
