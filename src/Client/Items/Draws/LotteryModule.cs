using Event = EventReport.EventEnum;

namespace ZovGame;

/// <summary>The hero draw, which the server decides, and the equipment draw, which is rolled here.</summary>
public sealed class LotteryModule : Module<LotteryModule>
{
    public const string RedPath = StringConfig.RED_POINT_PATH_BOTTOM_LOTTERY;
    public const int Ten = 10;
    /// <summary>Daily counters.</summary>
    public const int HeroAdsLeft = 1, EquipAdsLeft = 46;

    const int ServerFailed = 0, ListFull = 1, TooPoor = 2;
    const float LongestWait = 30;

    readonly List<Drawn> LotterySuccessCallbacks = [];

    /// <summary>Hears of a hero draw whose cards are already in the document.</summary>
    public delegate void Drawn(int lotteryIndex, List<ItemObj> drops, List<int> newlist);

    /// <summary>The last hero draw that was asked of the server.</summary>
    public int lotteryIndexTemp { get; private set; }

    /// <summary>The guide's draw is free also for whoever has found the day's free draw before his lesson.</summary>
    public static bool LessonIsDue => LogicModule.Instance.IsPrepared(GuideStep.FirstDraw);

    static ThinkingModule Contexts => ThinkingModule.Instance;
    static string RebuyOfferKey => Contexts.GetKeyByEventAndProp(Event.E_LOTTERY_HERO, AnalyticsKeys.P_LOTTERY_HERO_10XA_SHOWBTN);
    static bool Guided => LessonIsDue || LogicModule.Instance.IsPrepared(GuideStep.DrawTab);

    public override void Init() => DataModule.RefreshDailyFreeLotteryOne_Times();

    protected override void WhenEnabled() => this.Listen(NoticeEnum.UPDATE_DAYS, RefreshFreeDraws);

    public bool IsFreeDaily() => DataModule.DailyLotteyOne_Times > 0 || LessonIsDue;

    public void RefreshFreeDraws()
    {
        DataModule.RefreshDailyFreeLotteryOne_Times();
        NoticeTool.Broadcast(NoticeEnum.UPDATE_LOTTERY);
        RedModule.Announce(RedPath);
    }

    /// <summary>The chance that a pool's next roll is a good one.</summary>
    public static float GetPercent(int lotteryID)
    {
        var row = LotteryData.Get(lotteryID);
        return Saved.Read(row.Tag, (float)row.GoodBasePercent);
    }

    /// <summary>The diamonds that a paid hero draw costs.</summary>
    public static int Price(int times) => CostData.Get(CostOf(times)).NumArray[0];

    /// <summary>The next hero draw is reported with this key and reason, and so are its heroes.</summary>
    public static void NoteSource(Component key, string reason, bool free = false)
    {
        string trigger = UITools.GetTriggerPath(key.Node);
        Contexts.SetProperty(Event.E_LOTTERY_HERO, trigger, free ? "True" : "false", reason);
        Contexts.SetProperty(Event.E_HERO_GET, trigger, reason);
    }

    /// <summary>Starts a hero draw. Exactly one of the callbacks runs.</summary>
    public void DrawHeroes(int index, Drawn drawn, Action failed, Action listFull, Action tooPoor)
    {
        HandleLottery([CostOf(DrawIndex.Times(index)), index], [drawn], [failed, listFull, tooPoor]);
    }

    public void HandleLottery(int[] ids, Drawn[]? success, Action?[]? fails)
    {
        var (cost, index) = (ids[0], ids[1]);
        ClearSuccessCallBack();
        foreach (var callback in success ?? []) AddSuccessCallBack(callback);

        if (HeroModule.Instance.HeroListOverMax()) fails?.ElementAtOrDefault(ListFull)?.Invoke();
        else if (!DrawIndex.IsFree(index) && !CostTool.CostCanAfford(cost)) fails?.ElementAtOrDefault(TooPoor)?.Invoke();
        else DrawActions.Heroes(index, fails?.ElementAtOrDefault(ServerFailed));
    }

    public void ClearSuccessCallBack() => LotterySuccessCallbacks.Clear();

    public void AddSuccessCallBack(Drawn callback) => LotterySuccessCallbacks.Add(callback);

    public void EventLotteryHero(int lotteryIndex, Action? failGetResult)
    {
        if (lotteryIndex == DrawIndex.FreeHero && Guided)
        {
            DrawFirstHero();
            return;
        }
        LoadingFrame.Show(LongestWait);
        lotteryIndexTemp = lotteryIndex;
        GrantModule.Instance.Draw(DrawIndex.Times(lotteryIndex), DrawIndex.IsFree(lotteryIndex), ServerCallBack, EndWait + failGetResult);
    }

    public void ServerCallBack(Json reply, Haul haul)
    {
        EndWait();
        Show(lotteryIndexTemp, haul);
    }

    /// <summary>Writes heroes, dust and counters of a decided draw. The caller uploads them as one, with the price.</summary>
    /// <param name="today">False for a draw that a closed game left over from an earlier day, which uses up nothing of this one.</param>
    public Haul LotterySuccess(int lotteryIndex, List<int> resultIds, bool today = true)
    {
        var cards = resultIds.SelectMany(id => ItemTools.GetDrops(id)).ToList();
        var newHeroes = cards.Select(card => card.ID).Where(id => Dust(id) == 0 && HeroModule.Instance.NewHeroCheck(id, false)).ToList();
        ReportEvent();
        ItemModule.Instance.GetDrop(cards);
        int dust = cards.Sum(card => Dust(card.ID));
        if (dust > 0) DataModule.Dust += dust;
        EventLotteryHeroLate(lotteryIndex, today);
        return new(cards) { NewHeroes = newHeroes };
    }

    /// <summary>For the report: whether the balance would pay for ten more.</summary>
    public void NoteRebuyOffer(bool offered) => Contexts.SetProperty(RebuyOfferKey, offered.ToString());

    /// <summary>Rolls, reports and grants an equipment draw.</summary>
    public List<ItemObj> EventLottery_Equip(int lotteryEquipIndex)
    {
        bool watched = lotteryEquipIndex == DrawIndex.AdPiece;
        Saved.Count(watched ? DataModule.Key_Alv_lotteryequipad : DataModule.Key_Alv_lotteryequipgem, DrawIndex.Times(lotteryEquipIndex));
        if (watched) CountPlay(CountdownModule.LotteryFree_Equip);
        var drops = watched ? ItemTools.GetDrops(lotteryEquipIndex) : Lottery_Equip(lotteryEquipIndex);
        var granted = EquipModule.Instance.HandleEquipDrop(drops);

        var source = Contexts.GetReportInfo(Event.E_LOTTERY_EQUIP) ?? [ItemGetReason.UNKNOWN, ItemGetReason.UNKNOWN];
        foreach (var piece in granted.Where(stack => ItemTools.IsEquipID(stack.ID)))
            AnalyticsModule.Instance.ReportEvent(Event.E_LOTTERY_EQUIP, source[0],
                AnalyticsKeys.P_EQUIP_ID, piece.ID, AnalyticsKeys.P_LOTTERY_EQUIP_TYPE, source[1]);
        ItemModule.Instance.GetDrop(granted);
        return granted;
    }

    /// <summary>Rolls a pool, whose chance rises with every miss and falls back after a hit. Grants nothing.</summary>
    public List<ItemObj> Lottery_Equip(int lotteryequipindex)
    {
        var row = LotteryData.Get(lotteryequipindex);
        List<ItemObj> rolled = [];
        for (int roll = 0; roll < row.Num; roll++)
        {
            float chance = GetPercent(lotteryequipindex);
            bool hit = RandomTools.Rand1(chance);
            Saved.Write(row.Tag, hit ? (float)row.GoodBasePercent : chance + (float)row.GoodPerPercent);
            rolled.AddRange(ItemTools.GetDrops(hit ? row.DropGood : row.DropNormal));
        }
        return rolled;
    }

    /// <summary>Grants one piece, or what a double of it turns into.</summary>
    public List<ItemObj> DropEquipbyeid(int eid) => ItemModule.Give([new(eid, 1)]);

    /// <summary>The guide's draw asks nobody.</summary>
    void DrawFirstHero()
    {
        Haul haul = new([]);
        EventModule.Instance.Deliver(() => haul = LotterySuccess(DrawIndex.FreeHero, [Con.Int(Con.FirstLotteryDropID)]),
            show: () => Show(DrawIndex.FreeHero, haul));
    }

    static int CostOf(int times) => Con.Int(times == Ten ? Con.TenPayCostID : Con.OnePayCostID);

    static void EndWait() => NoticeTool.Broadcast(NoticeEnum.BUY_WAIT_END);

    void Show(int index, Haul haul)
    {
        foreach (var callback in LotterySuccessCallbacks.ToArray()) callback(index, haul.Stacks, haul.NewHeroes);
    }

    static int Dust(int creature) => CreatureData.Get(creature).DustNum;

    static void ReportEvent()
    {
        // A draw that comes with a login was started by no key of this run.
        var source = Contexts.GetReportInfo(Event.E_LOTTERY_HERO) ?? [ItemGetReason.UNKNOWN, "false", ItemGetReason.UNKNOWN];
        AnalyticsModule.Instance.ReportEvent(Event.E_LOTTERY_HERO, source[0],
            AnalyticsKeys.P_COST_FREE, source[1] == "True",
            AnalyticsKeys.P_LOTTERY_TYPE, source[2],
            AnalyticsKeys.P_LOTTERY_HERO_10XA_SHOWBTN, Contexts.GetReportInfo(RebuyOfferKey) is ["True"]);
    }

    void EventLotteryHeroLate(int lotteryIndex, bool today)
    {
        int times = DrawIndex.Times(lotteryIndex);
        bool watched = lotteryIndex == DrawIndex.AdHero;
        if (watched) CountTaskModule.Instance.AddOne(CountTaskModule.PlayTasks);
        else if (lotteryIndex != DrawIndex.FreeHero) CountTaskModule.Instance.Add([CountTaskModule.HeroGuarantee], times);
        Saved.Count(watched ? DataModule.Key_Alv_lotteryad : DataModule.Key_Alv_lotterygem, times);
        if (today && DrawIndex.IsFree(lotteryIndex))
            TimeLeftCountModule.Instance.Use(watched ? HeroAdsLeft : ConfigInGame.Lottery_One_Free_Daily_ID);
        if (watched) CountPlay(CountdownModule.LotteryFree);

        if (LessonIsDue) LogicModule.Instance.Active(GuideStep.FirstDraw);
        GameController.CountDeed(TaskKind.HeroDraw, times);
        RefreshFreeDraws();
    }

    static void CountPlay(int countdown)
    {
        CountdownModule.Instance.StartCount(countdown);
        DataModule.AdNum++;
    }
}
