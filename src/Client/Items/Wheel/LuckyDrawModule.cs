using static EventReport.EventEnum;
using static ZovFramework.AnalyticsKeys;

namespace ZovGame;

public enum LuckyDrawAccumulationState { LOCK, AVAILIBLE, GOT }

/// <summary>The prize wheel: its seasons, its spins and the rewards for their number. The window only shows what is decided here.</summary>
public sealed partial class LuckyDrawModule : Module<LuckyDrawModule>
{
    public const int SingleCost = ConfigInGame.COST_ID_ONE, MultiCost = ConfigInGame.COST_ID_FIVE, FreeCost = ConfigInGame.COST_ID_ONE_HALF;

    const int Rolls = 100, GemPicture = 2;
    const float ResultAfter = 0.1f;

    readonly Random rand = new((int)TimeModule.Instance.NowTickUtc);
    LuckyDrawAward luckyDrawAward = null!;
    List<float> RateList = [];
    /// <summary>The draw that was answered last, or that is being decided.</summary>
    Prizes current = new(Spins: 0, IsFree: false);

    /// <summary>One stack for each spin.</summary>
    public Queue<ItemObj> Drop => current.Drop;
    public Queue<ItemObj> DropHero => current.DropHero;
    public Queue<int> DropBoxes => current.DropBoxes;
    /// <summary>What the draw put into the document: its stacks, and the material for doubles among them.</summary>
    public List<ItemObj> Granted => current.Granted;
    public List<ItemObj> AccumulationReward { get; private set; } = [];

    public static int Price(int cost) => CostData.Get(cost).NumArray[0];

    public static LuckyDrawAccumulationState StateOf(int index) =>
        (LuckyDrawAccumulationState)DataModule.LuckyDrawAccumulationList.ElementAtOrDefault(index);

    /// <summary>The picture of an item that is neither a hero nor a piece.</summary>
    public static Sprite? IconOf(int item) => (int)ItemTools.KindOf(item)!.MinID switch
    {
        ItemTools.ID_Diamond => Stage.Current.Assets.Sprites(ConfigInGame.LuckyDrawGemCut).ElementAtOrDefault(GemPicture),
        ItemTools.ID_Gold => CacheModule.Instance.LoadResources<Sprite>(ConfigInGame.LuckyDrawGoldCut),
        _ => CacheModule.Instance.LoadResources<Sprite>(ItemTools.KindOf(item)!.IconArray[0]),
    };

    public Xint GetRewardIdByIndex(int index) => luckyDrawAward.RewardID[index];

    public int GetRewardNumByIndex(int index) => luckyDrawAward.RewardNum[index];

    public bool CheckIsHeroByIndex(int index) => ItemTools.IsHeroID(GetRewardIdByIndex(index));

    public Sprite? GetDrawItemIconByIndex(int index)
    {
        int item = GetRewardIdByIndex(index);
        if (!CheckIsHeroByIndex(index)) return IconOf(item);
        return SpriteResMgr.Instance.GetHeroItemSprite(CreatureData.Get(IDTools.GetCreatureIdFromLongID(item, out _)).IconPath);
    }

    /// <summary>
    /// Price, count and prizes go up together, so that nothing is lost with a window or a game that closes while the light runs.
    /// </summary>
    public void Draw(int times, Action<Prizes>? success, Action? fail)
    {
        CheckDailyFirstDraw();
        int cost = times > 1 ? MultiCost : IsNewDay ? FreeCost : SingleCost;
        EventModule.Instance.InOneUpload(() =>
        {
            string tip = "";
            if (CostTool.CostCanAfford(CostTool.CostConvert(cost), ref tip) && (cost != FreeCost || IsNewDay))
            {
                var prizes = new Prizes(times, IsFree: cost == FreeCost);
                EventModule.Instance.Deliver(() => Spin(prizes, cost), show: () => Drawn(prizes, success));
                return;
            }
            if (tip != "") SystemTip.Show(tip);
            fail?.Invoke();
        });
    }

    public void GenerateDrops()
    {
        Drop.Clear();
        DropBoxes.Clear();
        DropHero.Clear();
        for (int spin = 0; spin < current.Spins; spin++)
        {
            int box = GetDropBox(rand.Next(Rolls) / (float)Rolls);
            DropBoxes.Enqueue(box);
            Drop.Enqueue(StackOf(box));
            if (CheckIsHeroByIndex(box)) DropHero.Enqueue(StackOf(box));
        }

        ItemObj StackOf(int box) => new(GetRewardIdByIndex(box), GetRewardNumByIndex(box));
    }

    public int GetDropBox(float rateNum)
    {
        for (int box = 0; box + 1 < RateList.Count; box++)
            if (RateList[box] <= rateNum && rateNum < RateList[box + 1]) return box;
        return 0;
    }

    public void GenerateDropsComplete() => NoticeTool.Broadcast(NoticeEnum.SHOW_DRAW_RESULT);

    public void ReportDraw()
    {
        Log.Debug("LuckyDrawModule ReportDraw");
        if (ThinkingModule.Instance.GetReportInfo(E_DRAW) is not [var trigger, var kind]) return;
        foreach (var stack in Drop)
        {
            AnalyticsModule.Instance.ReportEvent(E_DRAW, trigger, P_COST_FREE, current.IsFree, P_REWARD_ID, stack.ID,
                P_REWARD_COUNT, stack.Value, P_LUCKYDRAW_TIMES, int.Parse(kind), P_LUCKYDRAW_PROGRESS, DataModule.LuckyDrawTimes);
            if (ItemTools.IsEquipID(stack.ID)) ItemModule.Report(E_EQUIP_GET, P_EQUIP_GET_TYPE, P_EQUIP_ID, stack.ID);
            else if (ItemTools.IsHeroID(stack.ID))
                ItemModule.Report(E_HERO_GET, P_HERO_GET_TYPE, P_HERO_CREATURE_ID, stack.ID, P_HERO_STAR, stack.Value);
        }
    }

    /// <summary>Gives every reward its state, and unlocks those that the count has reached.</summary>
    public void InitAccumulationData()
    {
        List<int> states = [.. Accumulation.Frequency.Select((spins, index) =>
            StateOf(index) == LuckyDrawAccumulationState.LOCK && DataModule.LuckyDrawTimes >= spins
                ? (int)LuckyDrawAccumulationState.AVAILIBLE
                : (int)StateOf(index))];
        if (!states.SequenceEqual(DataModule.LuckyDrawAccumulationList)) SetAccumulationDatas(states);
    }

    public void SetAccumulationDatas(List<int> states, Action? callback = null) =>
        EventModule.Instance.InOneUpload(() => DataModule.LuckyDrawAccumulationList = states, callback);

    public void GetAccumulationRewardByIndex(int index) =>
        WheelActions.Claim(Accumulation.RewardID[index], Accumulation.RewardNum[index], index);

    /// <summary>The place of the first such reward that can be taken, or -1.</summary>
    public int FindReward(int item, int count) => Enumerable.Range(0, Accumulation.RewardID.Length).FirstOrDefault(index =>
        StateOf(index) == LuckyDrawAccumulationState.AVAILIBLE
        && Accumulation.RewardID[index] == item && Accumulation.RewardNum[index] == count, defaultValue: -1);

    /// <summary>The mark and the goods go up together.</summary>
    public void TakeAccumulationReward(int index, ItemObj stack, Action<List<ItemObj>> saved)
    {
        List<int> states = [.. DataModule.LuckyDrawAccumulationList];
        states[index] = (int)LuckyDrawAccumulationState.GOT;
        // On a slow line the next reward may be taken before this one is saved.
        List<ItemObj> given = [];
        EventModule.Instance.Deliver(() =>
        {
            given = AccumulationReward = ItemModule.Give([stack]);
            SetAccumulationDatas(states);
        }, show: () =>
        {
            AnnounceChange();
            saved(given);
        });
    }

    /// <summary>For developers: the season begins anew.</summary>
    public void ClearDrawData() => EventModule.Instance.InOneUpload(() =>
    {
        ResetCount();
        DataModule.LuckyDrawDailyFirstTimeStamp = 0;
    }, success: () => Log.Debug("重制幸运抽奖数据成功！"));

    static void AnnounceChange() => NoticeTool.Broadcast(NoticeEnum.UPDATE_LUCKY_DRAW_UI);

    void Spin(Prizes prizes, int cost)
    {
        current = prizes;
        CostTool.PayCost(cost, "luckydraw");
        DataModule.LuckyDrawTimes += prizes.Spins;
        InitAccumulationData();
        if (prizes.IsFree) UseFreeSpin();
        GenerateDrops();
        prizes.Granted = ItemModule.Give([.. Drop.Select(stack => new ItemObj(stack.ID, stack.Value))]);
    }

    /// <summary>On a slow line another draw may have been decided since.</summary>
    void Drawn(Prizes prizes, Action<Prizes>? success)
    {
        current = prizes;
        AnnounceChange();
        After(ResultAfter, GenerateDropsComplete);
        success?.Invoke(prizes);
        ReportDraw();
    }

    void ResetCount()
    {
        DataModule.LuckyDrawTimes = 0;
        SetAccumulationDatas([.. Accumulation.RewardID.Select(_ => (int)LuckyDrawAccumulationState.LOCK)]);
    }

    void LoadWheel(int award)
    {
        luckyDrawAward = LuckyDrawAward.Get(award);
        RateList = [0];
        // Summed as floats, the bounds drift past the rolls, and a block gains or loses a whole hundredth.
        decimal sum = 0;
        foreach (var weight in luckyDrawAward.RewardWeight)
        {
            sum += (decimal)weight.Value;
            RateList.Add((float)sum);
        }
    }

    /// <summary>One draw and what it brings.</summary>
    public sealed record Prizes(int Spins, bool IsFree)
    {
        public Queue<ItemObj> Drop { get; } = [];
        public Queue<ItemObj> DropHero { get; } = [];
        public Queue<int> DropBoxes { get; } = [];
        public List<ItemObj> Granted { get; set; } = [];
    }
}
