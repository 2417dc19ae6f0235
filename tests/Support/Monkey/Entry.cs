/*
 * Weighs one upload of the player's document against the one before it, and reports goods that no
 * claim or deed accounts for. The constructor finds the changed keys and sends each through three
 * readings: what was gained or lost, which claims were ticked off, and which deeds make an amount
 * uncertain. These fill the shared Gains, due, gives and takes, which Unexplained then compares
 * item by item. The Ledger makes one entry for each upload that it books, may add claims through
 * Owe, and only then collects Faults and Unexplained.
 */
using static ZovGame.ConfigInGame;
using static ZovGame.DataModule;
using static ZovGame.ItemTools;

namespace Support;

/// <summary>
/// One upload, read like an entry in a book of accounts: its goods must be what the tables give for the claims that it ticks off.
/// As no claim may be unticked within its period, none can pay twice; and no kill can part goods and claim, since they travel together.
/// </summary>
sealed class Entry
{
    public const string LastGrant = "ILastGrant", Order = "SOrder";
    /// <summary>
    /// Renewal ends in digits, so it is sought among Keys as a whole key and never as a family.
    /// </summary>
    const string PaidFloor = "IPaidFloor", LevelEndOwed = "BLevelEndOwed", Renewal = Key_DailyRefreshNew + "666";
    /// <summary>
    /// The item id under which batteries are booked, so that the change of their own key can meet
    /// what a drop owes.
    /// </summary>
    const int Battery = 5000;

    readonly Dictionary<string, string> before, after;
    /// <summary>
    /// Looks up a grant by its number; null means that the server's replies never held it.
    /// </summary>
    readonly Func<int, Grant?> grants;
    readonly Due due = new();
    /// <summary>For deeds whose goods chance or a formula decides: which items they may give, and which they may take.</summary>
    readonly List<Func<int, bool>> gives = [], takes = [];
    /// <summary>A hero with a new star is shown like a reward.</summary>
    readonly HashSet<int> promoted = [];

    public Entry(Dictionary<string, string> before, Dictionary<string, string> after, IEnumerable<string> written, Func<int, Grant?> grants)
    {
        this.before = before;
        this.after = after;
        this.grants = grants;
        // Must be complete before the first Read, since several readings ask whether another key
        // changed in the same upload. A key that was absent before counts as changed unless its
        // new text is empty.
        Keys = [.. after.Keys.Where(key => after[key] != before.GetValueOrDefault(key, ""))];
        foreach (string key in Keys) Read(key);
        // At its top the count of spins is written, and rises no more.
        if (written.Contains(Key_LuckyDrawTimes) && Value<int>(after, Key_LuckyDrawTimes) is > 0 and var spins
            && spins == LuckyDrawModule.Instance.DrawTimesMax) AllowASpin();
    }

    public List<string> Keys { get; }
    public Dictionary<int, long> Gains { get; } = [];
    /// <summary>The kinds of claim that it ticks off.</summary>
    public List<string> Claims { get; } = [];
    public List<string> Faults { get; } = [];

    /// <summary>
    /// Worked out anew at each enumeration, so an Owe that comes later can still clear an item.
    /// Owed items are joined in because one that never arrived has no entry in Gains: with 20 to 20
    /// due and a gain of 0 it falls below the least. Gives excuses only a surplus, Takes only a
    /// shortfall.
    /// </summary>
    public IEnumerable<string> Unexplained => Gains.Keys.Union(due.Items)
        .Where(item => Gain(item) > due[item].Most && !Gives(item) || Gain(item) < due[item].Least && !Takes(item))
        .Select(item => $"Item {item} changed by {Gain(item)}, where {due[item].Least} to {due[item].Most} are due.");

    /// <summary>What the player was given, before what he paid in the same item.</summary>
    public long Received(int item) =>
        Gives(item) && Takes(item) || promoted.Contains(item) ? Due.Plenty : Math.Max(Gain(item) + due.Price(item), Math.Max(due[item].Least, 0));

    /// <summary>Adds a claim that the document has no mark for.</summary>
    public void Owe(string kind, int drop)
    {
        Claims.Add(kind);
        due.Owe(drop);
    }

    /// <summary>
    /// Called once the entry is read, for a challenge whose fight has ended.
    /// </summary>
    public void Owe(string kind, RoomFight challenge)
    {
        // With boss items the drop is 0, which Due ignores: the claim is still noted, and the
        // items are owed one by one below.
        Owe(kind, challenge.BossItemInfo.Count > 0 ? 0 : challenge.fs.DropID);
        foreach (var (item, count) in challenge.BossItemInfo) due.Owe(item, count);
        // The first drop is due only if the record of this challenge's type rose in the same
        // upload. Beside boss items it is merely possible, so its absence is no fault.
        if (Rise("I" + challenge.fs.Type) > 0) due.Owe(challenge.fs.FirstDropID, sure: challenge.BossItemInfo.Count == 0);
    }

    long Gain(int item) => Gains.GetValueOrDefault(item);
    bool Gives(int item) => gives.Exists(may => may(item));
    bool Takes(int item) => takes.Exists(may => may(item));

    static bool Anything(int item) => true;
    static bool IsDiamond(int item) => item == ID_Diamond;
    static bool IsGrowth(int item) => item is ID_Gold or ID_Dust;
    static bool IsBox(int item) => GetIDEnum(item) is ItemData.ItemEnum.Box or ItemData.ItemEnum.EquipmentBox;
    static bool IsGear(int item) => GetIDEnum(item) is ItemData.ItemEnum.Equip or ItemData.ItemEnum.Material;

    void Read(string key)
    {
        // Splits a key into its name and the number behind it: "SOrder7" becomes "SOrder" and 7,
        // and a key without a number gets 0. A constant that is matched against the family must
        // therefore not end in a digit.
        string family = key.TrimEnd("0123456789".ToCharArray());
        int id = family == key ? 0 : int.Parse(key[family.Length..]);
        ReadGoods(key, family, id);
        ReadClaims(key, family, id);
        ReadDeeds(key, family, id);
    }

    void ReadGoods(string key, string family, int id)
    {
        switch (family)
        {
            case Key_Diamond: Count(ID_Diamond, Rise(key)); break;
            case Key_Gold: Count(ID_Gold, Rise(key)); break;
            case Key_Dust: Count(ID_Dust, Rise(key)); break;
            case Key_Egg: Count(ID_Egg, Rise(key)); break;
            case Key_battery: Count(Battery, Rise(key)); break;
            case Key_Achieve: Count(TaskRules.PointsItem, Rise(key)); break;
            case Key_ItemN: Count(id, Rise(key)); break;
            // Gear counts as owned or not, whatever the number says: from 0 to 3 is a gain of 1,
            // from 3 to 7 is none. Due likewise allows at most one for each piece.
            case Key_EquipN: Count(id, Math.Sign(Value<int>(after, key)) - Math.Sign(Value<int>(before, key))); break;
            case Key_NewHeroDic:
                // The old creature is taken off and the new one added, so a hero that only changed
                // its level or star comes to zero.
                if (Value<RealHeroData>(before, key) is { } gone) Count(gone.c, -1);
                if (Value<RealHeroData>(after, key) is { } come) Count(come.c, 1);
                break;
        }
    }

    void ReadClaims(string key, string family, int id)
    {
        switch (family)
        {
            case Key_CheckinN:
                Claim<int>("check-in day", key, times => times, _ => due.Owe(CheckinData.Get(id).DropID));
                break;
            case Key_GetGift:
                Claim<int>("gift code", key, times => times, _ => due.Owe(GiftData.Get(id).DropID));
                break;
            case Key_NewTaskDailyDic:
                var task = DailyTask.Get(id);
                // After a renewal the old tick counts for nothing, so a task that was done in both
                // periods is paid again.
                Claim<DailyData>("task", key, record => record?.isDnoe == true ? 1 : 0, _ => due.Owe(task.PropType, task.PropsNum), IsRenewed(task));
                break;
            case Key_TaskAchievementDic:
                // A finished stage counts one above the level reached. Steps begin at 1 and the
                // lists of rewards at 0, so a count that goes from 2 to 3 pays the third number.
                Claim<AchievementData>("achievement", key, record => record == null ? 0 : record.AchieveLevel + (record.isDnoe ? 1 : 0), level =>
                {
                    due.Owe(ID_Diamond, int.Parse(AchievementTask.Get(id).GemsNum.Split(',')[level - 1]));
                    due.Owe(TaskRules.PointsItem, int.Parse(AchievementTask.Get(id).AchievementNum.Split(',')[level - 1]));
                });
                break;
            case Key_PlayerAchieveInfo:
                var stage = AchievementAccumulation.Get(id);
                Claim<AchievementData>("stage of points", key, record => record?.isDnoe == true ? 1 : 0, _ => due.Owe(stage.PropType, stage.PropsNum));
                break;
            case Key_DustFund:
                var step = FundFrameData.Get(id);
                // The free and the paid reward share one record, so each is claimed by itself and
                // one upload may tick off both.
                Claim<FundDataInfo>("fund step", key, record => record?.Free == true ? 1 : 0, _ => OweDiamonds(step.FreeRewardNum));
                Claim<FundDataInfo>("fund step", key, record => record?.Pay == true ? 1 : 0, _ => OweDiamonds(step.PaymentRewardNum));
                break;
            case Key_mainlv:
                // What counts is the levels left behind: from level 4 to 6 the count goes from 3
                // to 5, and the drops of levels 4 and 5 are due. The floor at 0 makes a missing
                // key equal to level 1.
                Claim<int>("level", key, level => Math.Max(level - 1, 0), level => due.Owe(FloorFightData.Get(level).BreakDropID));
                break;
            case Key_RoadWon:
                Claim<bool>("level", key, won => won ? 1 : 0, _ => due.Owe(FloorFightData.Get(FloorFightData.GetNum()).BreakDropID));
                break;
            case var _ when key.StartsWith(PaidFloor):
                // The key ends in the name of a task type, not in a number, so it is matched by
                // its beginning and the name is parsed back to find the tower.
                Claim<int>("tower floor", key, floor => floor, floor => due.Owe(Tower.Of(Enum.Parse<TaskType>(key[PaidFloor.Length..]))!.Floor(floor).Drop));
                break;
            case Key_FirstGetReward:
                // A hero listed twice is met once, hence the distinct count.
                Claim<List<int>>("first meeting", key, met => met?.Distinct().Count() ?? 0, _ => due.Owe(HeroActions.FirstMeetingDrop));
                break;
            case Key_LuckyDrawAccumulationList:
                ReadWheelSteps(key);
                break;
            case Key_StoreBuyCountN:
                Claim<int>("purchase", key, times => times, time => Buy(StoreData.Get(id), time));
                break;
            case LastGrant:
                // The key holds the number of the last grant taken, so going from 4 to 6 takes
                // both 5 and 6.
                Claim<int>("grant", key, number => number, Take);
                break;
            case var _ when key.StartsWith("ITask_"):
                // Pays nothing here, since a challenge's goods are owed through Owe. The claim is
                // still counted, and a level that falls is reported.
                Claim<int>("challenge's level", key, level => level, _ => { });
                break;
            // The claim is the flag's turn to false; a key that appears for the first time already
            // false owes nothing.
            case LevelEndOwed when !bool.Parse(after[key]) && before.ContainsKey(key):
                Owe("level's battery", Con.Int("BatteryGiftDropID"));
                break;
            case Key_Dispatch:
                ReadErrands(key);
                break;
        }
    }

    void ReadDeeds(string key, string family, int id)
    {
        switch (family)
        {
            // A play, a count task's stage and an opened box bring what chance wills.
            case Key_adnum:
            // The condition belongs to this label alone; an advertisement count that changed at
            // all lets anything come in.
            case Key_NewCountTaskDic when Stages(after, key) > Stages(before, key) || IsRestarted(key):
                gives.Add(Anything);
                break;
            case Key_ItemN when IsBox(id) && Rise(key) < 0:
                gives.Add(Anything);
                // Only the opened kind of box may go; anything else lost in the same upload still
                // needs a reason.
                takes.Add(item => item == id);
                break;
            case Key_LuckyDrawTimes or Key_LuckyDrawDailyFirstTimeStamp when Rise(key) > 0:
                AllowASpin();
                break;
            case Key_Alv_lotteryequipgem when Rise(key) > 0:
                gives.Add(IsGear);
                takes.Add(IsDiamond);
                break;
            // The opening's gold is the first that a player ever has, unless a kill undid it: then the machine or a skipped guide may be first.
            case Key_Gold when Value<long>(before, key) == 0 && Value<int>(after, Key_mainlv) == 1
                && !Keys.Contains(Key_LastClickMachineST) && !Keys.Contains(Key_FirstGetHero):
                Owe("opening", Con.Int("TutorialDrop"));
                break;
            // The guide's draw asks no server.
            case Key_Alv_lotterygem when Rise(key) > 0 && !Keys.Contains(LastGrant) && LotteryModule.LessonIsDue:
                // Owed without naming a claim, so it is not tallied among the checked ones.
                due.Owe(Con.Int(Con.FirstLotteryDropID));
                break;
            case Key_GetGoldTime or Key_BoxValue or Key_LastClickMachineST:
                gives.Add(item => IsBox(item) || item == ID_Gold);
                break;
            case Key_BatteryStartST:
                // One battery may be used up, but need not be, as the start can change without a
                // loss.
                due.Allow(Battery, -1, 0);
                break;
            case Key_CollectEgg or Key_TreeRowN:
                // Wide bounds instead of gives and takes: eggs may change freely, yet Received
                // still returns their true gain and not Plenty.
                due.Allow(ID_Egg, -Due.Plenty, Due.Plenty);
                break;
            // Only gear that was already owned may cost something when it changes; a new piece has
            // to be due.
            case Key_EquipN when Value<int>(before, key) > 0:
                takes.Add(item => IsGear(item) || IsGrowth(item));
                break;
            case Key_ResonanceSpaceList:
                takes.Add(IsDiamond);
                break;
            // A hero that was not there before gets no allowance here, and must be covered by a
            // claim or another deed.
            case Key_NewHeroDic when Value<RealHeroData>(before, key) is { } was:
                ReadGrowth(was, Value<RealHeroData>(after, key));
                break;
        }
    }

    void AllowASpin()
    {
        gives.Add(Anything);
        takes.Add(IsDiamond);
    }

    void ReadGrowth(RealHeroData was, RealHeroData? now)
    {
        if (now?.level > was.level) takes.Add(IsGrowth);
        if (now?.level < was.level) takes.Add(IsDiamond);
        // The same creature with more stars is shown in a reward window though nothing was gained,
        // so Received must cover it.
        if (now?.c == was.c && now.s > was.s) promoted.Add(now.c);
        // Matches the -1 that ReadGoods books when a hero leaves or its place goes to another
        // creature.
        if (now?.c != was.c) due.Allow(was.c, -1, -1);
        // Gold and dust may come back when a hero is gone, is set to a lower level or changes its
        // stars.
        if (now == null || now.level < was.level || now.s != was.s) gives.Add(IsGrowth);
    }

    /// <summary>Pays for each step by which a count of claims has risen. It may fall only when a new period begins.</summary>
    void Claim<T>(string kind, string key, Func<T?, int> count, Action<int> pay, bool renewed = false)
    {
        // A count that goes from 2 to 5 pays steps 3, 4 and 5. A renewed one starts from 0, so a
        // tick that stands in both documents pays once more.
        int had = renewed ? 0 : count(Value<T>(before, key)), has = count(Value<T>(after, key));
        // Here had is above 0, so the old document surely has the key. The loop below then runs no
        // step and nothing is paid.
        if (has < had) Faults.Add($"A claim went backwards ({kind}): {key} was {before[key]}, and is {after[key]}.");
        for (int step = had + 1; step <= has; step++)
        {
            Claims.Add(kind);
            pay(step);
        }
    }

    bool IsRenewed(DailyTask task)
    {
        // Without a change of the refresh time in this very upload no period can have begun.
        if (!Keys.Contains(Renewal)) return false;
        return Period(before) < Period(after);

        DateTime Period(Dictionary<string, string> document)
        {
            var day = Stage.Current.Device.Local(DateTime.UnixEpoch.AddSeconds(Value<DailyTimeRefresh>(document, Renewal)?.Value ?? 0)).Date;
            // Daily tasks turn with the local day, the others with the week from Sunday: a
            // Wednesday goes back three days. A missing time counts as 1970, and so as an earlier
            // period.
            return (int)task.TaskType is TaskRules.Daily or TaskRules.DailyChest ? day : day.AddDays(-(int)day.DayOfWeek);
        }
    }

    void ReadWheelSteps(string key)
    {
        var steps = LuckyDrawModule.Instance.Accumulation;
        // One list holds the state of every step, so each index is claimed separately on the same
        // key. A missing or shorter list reads as not yet taken, and a new season lets all be
        // taken again.
        foreach (var (index, reward) in steps.RewardID.Index())
            Claim<List<int>>("wheel step", key, states => states?.ElementAtOrDefault(index) == (int)LuckyDrawAccumulationState.GOT ? 1 : 0,
                _ => due.Owe(reward, IsHeroStarID(reward) ? 1 : steps.RewardNum[index]), renewed: Keys.Contains(Key_luckyDrawLastSeason));
    }

    /// <summary>An errand pays when it leaves the board for a try; one that is called back leaves for nothing.</summary>
    void ReadErrands(string key)
    {
        if (!Keys.Contains(Key_EverydayLastTickN + ErrandBoard.Tries) && !Keys.Contains(Key_EverydayLeftN + ErrandBoard.Tries)) return;
        // Task and start time together identify an errand, so the same task offered anew is not
        // mistaken for the one that left.
        var left = Value<List<string>>(after, key)!.Select(Errand.Parse).Select(errand => (errand?.TaskID, errand?.StartTime)).ToList();
        foreach (var errand in (Value<List<string>>(before, key) ?? []).Select(Errand.Parse).OfType<Errand>())
        {
            // An errand that never began, or is still on the board, earns nothing.
            if (errand.State == DisType.None || left.Contains((errand.TaskID, errand.StartTime))) continue;
            Claims.Add("errand");
            due.Owe(errand.Task.PropType, errand.Task.PropsNum);
        }
    }

    /// <summary>
    /// Runs once for each purchase, with time as its running number for that row. Limits and orders
    /// only add faults; the price and goods are booked in any case.
    /// </summary>
    void Buy(StoreData row, int time)
    {
        // A maximum of 0 means no limit.
        if (row.AccountMax > 0 && time > row.AccountMax) Faults.Add($"Row {row.storeIndex} of the store was sold {time} times.");
        if (row.CostType == StoreModule.MONEY_TAG && !Keys.Contains(Order + row.storeIndex))
            Faults.Add($"Row {row.storeIndex} of the store was delivered without a new order.");
        // A sale must touch the day's counter, either by what is left or by its last tick.
        if (row.DailyMaxKey > 0 && !Keys.Contains(Key_EverydayLeftN + row.DailyMaxKey) && !Keys.Contains(Key_EverydayLastTickN + row.DailyMaxKey))
            Faults.Add($"Row {row.storeIndex} of the store was sold beyond the day's limit.");
        if (row.CostType == StoreModule.COST_TAG) due.Charge(row.Cost);
        if (row.GotType == StoreModule.DROP_TAG) due.Owe(row.GetValue);
        if (row.FirstRechargeEffect && time == 1) due.Owe(row.FirstRechargeExtraDrop);
        if (Keys.Contains(Key_AccountFirstBuy)) due.Owe(Con.Int("AccountFirstBuyDropID"));
    }

    void Take(int number)
    {
        // An unknown grant owes nothing, so goods that came with it are also reported as
        // unexplained.
        if (grants(number) is not { } grant)
        {
            Faults.Add($"Grant {number} was taken, and the server has never given it.");
            return;
        }
        Claims.Add(grant.Kind);
        // The price lowers both bounds and is remembered, so that Received can add it back to the
        // diamonds.
        due.Charge(ID_Diamond, grant.Price);
        if (grant.Kind == "draw")
            foreach (int card in grant.Numbers("draw_result")) due.Owe(card);
        else if (grant.Kind == "mail")
            foreach (var stack in grant.Goods["letters"]!.To<List<Mail>>().SelectMany(letter => letter.Rewards())) due.Owe(stack.ID, stack.Value);
        else
        {
            // Items and amounts stand in two lists, the second named with "Num" at its end, and
            // are paired by position. Whatever is not a draw, mail or season is read as a ranking.
            string rewards = grant.Kind == "season" ? "SeasonRewards" : "RankRewards";
            foreach (var (item, count) in grant.Numbers(rewards).Zip(grant.Numbers(rewards + "Num"))) due.Owe(item, count);
        }
    }

    void OweDiamonds(Xint[] amounts) => due.Owe(ID_Diamond, amounts.Sum(amount => amount.Value));

    /// <summary>
    /// Adds up, because several keys may concern one item, such as two heroes of the same creature.
    /// </summary>
    void Count(int item, long by) => Gains[item] = Gain(item) + by;

    long Rise(string key) => Value<long>(after, key) - Value<long>(before, key);

    bool IsRestarted(string key) => Value<RealCountTask>(after, key)?.C < Value<RealCountTask>(before, key)?.C;

    static int Stages(Dictionary<string, string> document, string key) => Value<RealCountTask>(document, key)?.L.Sum() ?? 0;

    /// <summary>
    /// A missing key and an empty text both give the default: 0, false or null. The counts passed
    /// to Claim rely on this to start at 0.
    /// </summary>
    static T? Value<T>(Dictionary<string, string> document, string key) =>
        document.GetValueOrDefault(key, "") is { Length: > 0 } text ? Json.Parse(text).To<T>() : default;
}
