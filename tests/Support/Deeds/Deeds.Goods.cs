/*
 * Prepares and finds the keys of the bag, the store and the fund, and those that pay out for
 * tasks, achievements, letters and seasons. Stall, Climb and Finish plant rows and progress so
 * that a press moves known amounts; Card, Pack, Step, Book, Task and Award lead through the
 * windows to the key. Some Finds give null when the goods or the reward are gone, others throw
 * when their key isn't there. Reading the lists already looks up rows of StoreData and ArenaRank,
 * so those tables must be loaded by then.
 */
namespace Support;

// The bag and the store, and what is paid for patience: tasks, letters, seasons.
public static partial class Deeds
{
    const int FreeRow = 10, PlayRow = 11, ScrewRow = 30, DiamondRow = 20, Code = 1;
    /// <summary>
    /// The first, second, third and fourth are rows of DailyTask. Achievement is both a row of
    /// AchievementTask and, by a cast, the kind that is counted, so the two must agree.
    /// </summary>
    const int DaysTask = 3, WeeksTask = 18, FirstTask = 1, Chest = 31, Achievement = 2;

    static Deed[] Purchases =>
    [
        new("boxes", () =>
        {
            // One press takes ten tins and pays 10 × 2 screws. The stock goes 33, 23, 13, 3, and
            // Find gives null once less than BoxFrame.MaxOnce is left.
            DataModule.SetItem(Tin, 33);
            Drops(BoxData.Get(Tin).dropID, Screw, 2);
        }, game => DataModule.GetItem(Tin) < BoxFrame.MaxOnce ? null : game.Paper<BoxFrame>(() => BoxFrame.Show(Tin)).usebtn,
            ("box_tin", -10), ("screw", 20)),
        new("a parcel", () =>
        {
            // The piece is set back to 0 because the deed promises a new one. Once it is owned,
            // Find gives null, though two parcels are left.
            DataModule.SetItem(FineParcel, 3);
            DataModule.SetEquip(Lace, 0);
        }, game => DataModule.GetEquip(Lace) > 0 ? null
            : game.Paper<EquipDetailFrame>(() => EquipDetailFrame.ShowChoice(Lace, FineParcel)).ConfirmEquipBtn, ("parcel_fine", -1), ("pieces", 1)),
        new("the store's gift", () => Stall(FreeRow), game => Card(game, FreeRow), ("screw", 4), Daily(FreeRow)),
        new("the store's play", () => Stall(PlayRow), game => Card(game, PlayRow), ("plays", 1), ("screw", 4), Daily(PlayRow)),
        new("a thing in the store", () => Stall(ScrewRow), game => Card(game, ScrewRow), ("diamonds", -30), ("screw", 4), Daily(ScrewRow)),
        new("diamonds", () => Stall(DiamondRow), game => game.Yes(Card(game, DiamondRow)), ("screw", 4)),
        new("the basket", () => Stall(PromotionsModule.NovastoreID), game => Pack(game, FrameEnum.PromotionsFrame), ("screw", 4)),
        new("the crate", () => Stall(PromotionsModule.GizmostoreID), game => Pack(game, FrameEnum.PromotionsGizmoFrame), ("screw", 4)),
        new("the fund", () => Climb(bought: false), game => game.Yes(game.Paper<GrowthFundWindow>(GrowthFundWindow.Show).BuyBtn), ("fund", 1)),
    ];

    static Deed[] Rewards =>
    [
        new("a paid step of the fund", () => Climb(bought: true), game => DataModule.GrowthFundPay > 0 ? Step(game).Pay.GetBtn : null,
            ("diamonds", 40)),
        new("a step of the fund", () => Climb(bought: false), game => Step(game).Free.GetBtn, ("diamonds", 9)),
        new("a day's task", () => Finish(DaysTask), game => Task(game, TaskEnum.Daily, DaysTask), ("screw", 5)),
        new("a week's task", () => Finish(WeeksTask), game => Task(game, TaskEnum.Week, WeeksTask), ("screw", 5)),
        new("a chest", () =>
        {
            // Finish completes the first task and Tick then enters it in the book, which must
            // happen before the chest is looked for. The chest needs a progress of just 1. Only
            // its own 6 screws are listed, not the 5 that Finish plants for the task.
            Planted.Row(DailyTask.Get(Chest), row => (row.TaskProgress, row.PropType, row.PropsNum) = (1, Screw, 6));
            Finish(FirstTask);
            TaskBook.Tick(TaskEnum.Daily, FirstTask);
        }, game => Book(game, TaskEnum.Daily).DailyPointList[0].Key, ("screw", 6)),
        new("an achievement", () =>
        {
            // First all achievements move out of reach, then one gets the steps 5 and 9999. A
            // count of 5 completes its first step alone, which pays 8 diamonds and 3 points. The
            // other order would put this row out of reach too.
            foreach (var row in AchievementTask.All) Planted.Row(row, deed => deed.TaskProgress = "9999");
            Planted.Row(AchievementTask.Get(Achievement), row => (row.TaskProgress, row.GemsNum, row.AchievementNum) = ("5,9999", "8,8", "3,3"));
            GameController.CountAchievement((AchievementKind)Achievement, 5);
        }, game => Task(game, TaskEnum.Ach, Achievement), ("diamonds", 8), ("points", 3)),
        new("a stage of points", () =>
        {
            // The points are set to just what the first stage needs, not added to, so earlier
            // achievements don't change the outcome.
            Planted.Row(AchievementAccumulation.Get(1), row => (row.PropType, row.PropsNum) = (Screw, 6));
            DataModule.Achieve = AchievementAccumulation.Get(1).need;
        }, game => Book(game, TaskEnum.Ach).AchPointList[0].Key, ("screw", 6)),
        new("a cup of tea", () => Drops(CheckinData.Get(0).DropID, Screw, 4), game => game.Paper<CheckinFrame>(() => CheckinFrame.Show(false, ""))
            .Node.AllBelow<CheckinItem>().FirstOrDefault(day => day.getbtn.Live)?.getbtn, ("screw", 4)),
        new("a gift code", () => Drops(GiftData.Get(Code).DropID, Screw, 4), game =>
        {
            // The text typed in comes from the same row whose drop was planted, so code and reward
            // belong together.
            var window = game.Paper<GiftFrame>(() => ZovFrame.ShowFrame(FrameEnum.PresentCode));
            window.inputField.Value = GiftData.Get(Code).text;
            return window.okbtn;
        }, ("screw", 4)),
        new("a letter", () => { }, game => MailModule.Instance.GetMails() is [var letter, ..]
            ? game.Paper<MailDetailFrame>(() => MailDetailFrame.Show(letter.MailID)).button
            : null, ("diamonds", 300)),
        new("all letters", () => { }, game => game.Paper<MailListFrame>(() => ZovFrame.ShowFrame(FrameEnum.MailListFrame)).getall, ("diamonds", 300)),
        // The server reads its badges once for all worlds, so their rewards can't be planted.
        new("a season's award", () => { }, Award, ("diamonds", ArenaRank.Get(1).SeasonRewardsNum[0])) { Alone = true },
    ];

    static void Stall(int store)
    {
        var row = StoreData.Get(store);
        Drops(row.GetValue, Screw, 4);
        // Cost is a key of CostData only for this type of price. For the other rows just the 4
        // screws are planted.
        if (row.CostType == StoreModule.COST_TAG) Price(row.Cost, 30);
    }

    /// <summary>
    /// Worked out while the list is built, not when the deed is done: the row names its daily
    /// counter, and a purchase takes one try from it.
    /// </summary>
    static (string, long) Daily(int store) => ($"tries of {StoreData.Get(store).DailyMaxKey}", -1);

    /// <summary>
    /// The frame is opened at the row's own page, but the card is sought on all pages in the
    /// dictionary. A missing card throws here instead of giving null.
    /// </summary>
    static Button Card(Game game, int store) => game.Paper<StoreFrame>(() => StoreFrame.Show(StoreData.Get(store).Page)).pagedict.Values
        .SelectMany(page => page.content.AllBelow<StoreItem>()).First(card => card.index == store).buybtn;

    static Button Pack(Game game, FrameEnum kind)
    {
        ZovFrame.ShowFrame(kind);
        game.Run(1);
        return game.Window<PackFrame>().buybtn;
    }

    /// <summary>One step of the fund is reached.</summary>
    static void Climb(bool bought)
    {
        // Step 1 needs level 1, which is set below, and the others need 9999. So one step is
        // reached, paying 9 for free and 40 to those who bought the fund.
        foreach (var row in FundFrameData.All) Planted.Row(row, step => step.NeedLevel = step.TaskID == 1 ? 1 : 9999);
        Planted.Row(FundFrameData.Get(1), row => (row.FreeRewardNum, row.PaymentRewardNum) = ([9], [40]));
        // Each step gets a fresh record with nothing but its number, so a reward taken earlier
        // doesn't stand in the way.
        foreach (int step in FundFrameData.GetKeys()) DataModule.SetFundDataInfo(step, new() { FundID = step });
        DataModule.SetSpTaskLv(ConfigInGame.TaskType.Task_Dust, 1);
        // All deeds of the fund share this flag and the last Climb decides. That is why the paid
        // step looks at it again in Find.
        DataModule.GrowthFundPay = bought ? 1 : 0;
    }

    static FundItemLong Step(Game game) =>
        game.Paper<GrowthFundWindow>(GrowthFundWindow.Show).FundParent.AllBelow<FundItemLong>().First(step => step.Live);

    /// <summary>One key pays all that are complete, so no deed may complete another.</summary>
    static void Finish(int task)
    {
        // The three tasks used by deeds keep their own goals, so preparing one doesn't put another
        // out of reach. The rest need 9999, far more than the 999 counted below.
        foreach (int other in TaskRules.Tasks(TaskEnum.Daily).Concat(TaskRules.Tasks(TaskEnum.Week)).Except([DaysTask, WeeksTask, FirstTask]))
            Planted.Row(DailyTask.Get(other), row => row.TaskProgress = 9999);
        Planted.Row(DailyTask.Get(task), row => (row.PropType, row.PropsNum) = (Screw, 5));
        GameController.CountDailyTask(task, 999);
    }

    static Dailytasks Book(Game game, TaskEnum tab)
    {
        var book = game.Paper<Dailytasks>(() => ZovFrame.ShowFrame(FrameEnum.Dailytasks));
        if (tab != TaskEnum.Daily) game.Press(tab == TaskEnum.Week ? book.we : book.ac);
        return book;
    }

    /// <summary>
    /// Null when the row is missing or has nothing to collect, as after its reward was taken.
    /// </summary>
    static Button? Task(Game game, TaskEnum tab, int task) =>
        Book(game, tab).Rows.FirstOrDefault(row => row.TaskID == task && row.State == BtnType.Get)?.ButtonGet;

    /// <summary>A season with a single duel, seen from the next one.</summary>
    static Button Award(Game game)
    {
        // The duel gives the player a place in this season, and 31 days away bring him into the
        // next one, where the record holds the award. Both happen on the way to the key, so the
        // deed stands alone.
        game.EnterArena();
        game.Duel(win: false);
        var page = game.StayAway(TimeSpan.FromDays(31));
        return game.Press<ArenaRecordFrame>(page.RewardBtn).ItemParent.GetBelow<ArenaRewardItem>()!.claimBtn;
    }
}
