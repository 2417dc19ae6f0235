/*
 * Does the collecting, opening, claiming and drawing for the player of a career, in the order that
 * Career's visits and daily work call for. Each action goes through Hands, which also knows which
 * plays he watches; a chore that depends on a play is skipped or done the plain way if he doesn't.
 * Most chores ask the game's own rules whether something is due before they act. Counts of draws
 * and the record of tasks seen and done last for the whole career, and feed its diary and its list
 * of tasks never done.
 */
using ItemEnum = ItemData.ItemEnum;

namespace Support;

/// <summary>All that the player of a career collects, opens and draws.</summary>
sealed class Chores(Hands hands)
{
    /// <summary>
    /// Doorstep, PlayForSale and HamperForEggs are keys of rows in StoreData; the others are limits
    /// and counts.
    /// </summary>
    const int Doorstep = 10, PlayForSale = 11, HamperForEggs = 14, BoxesAtOnce = 10, OwnPieces = 3, TriesForAnErrand = 3, DaysOfMonth = 30;

    /// <summary>With fewer of the eggs that a branch asks for he would sit in the theatre all evening.</summary>
    const double FairChance = 0.5;

    /// <summary>
    /// The place of a parcel in the array is the quality that MostWanted gets, 0 for 1167 up to 2
    /// for 1169, so the order matters.
    /// </summary>
    static readonly int[] Parcels = [1167, 1168, 1169], GuaranteedHeroes = [30002, 30003];
    /// <summary>Tasks that want a play in the theatre.</summary>
    static readonly int[] Plays = [12, 15, 27, 30];

    /// <summary>
    /// Jobs are records and compare by value, so a task met on many days of a month counts once,
    /// and a single claim in that month clears it.
    /// </summary>
    readonly HashSet<Career.Job> seen = [], done = [];
    /// <summary>
    /// Both run on across visits, so the pattern of draws and the turns of the guaranteed heroes
    /// don't start over each evening.
    /// </summary>
    int tens, picks;

    /// <summary>The share of its steps that the egg tree has taken.</summary>
    public static double TreeGrown =>
        TreeModule.Branches.Sum(branch => TreeModule.RowOf(branch).Level1) / (double)TreeData.All.Count(row => !TreeModule.IsTop(row));

    public int HeroesDrawn { get; private set; }
    public int PiecesDrawn { get; private set; }
    /// <summary>The daily and weekly tasks that stood in his list in a month, and that he claimed on no day of it.</summary>
    public IEnumerable<Career.Job> NeverDone => seen.Except(done);

    Game Game => hands.Game;

    public void Harvest()
    {
        if (!MachineModule.Instance.ShowOffline()) return;
        var window = hands.Open<OfflineHarvestFrame>(() => ZovFrame.ShowFrame(FrameEnum.OfflineHarvestFrame));
        if (hands.Watches(AdReason.OfflineDouble)) hands.Watch(window.adgetbtn);
        else hands.Do(() => window.getbtn.Click(Game.Stage.Pointer));
    }

    /// <summary>What each visit offers for a play outside the modes.</summary>
    public void GoToTheTheatre()
    {
        if (hands.Watches(AdReason.BatteryGift) && DataModule.MainLv > Parameters.BatteryGiftAboveLevel && Has(BatteryGift.DailyCounter))
            hands.Watch(hands.Open<GetBatteryADFrame>(() => ZovFrame.ShowFrame(FrameEnum.GetBatteryADFrame)).WatchBtn);
        // Here null means that nothing stands against the purchase, whereas the Refusal of
        // CountTaskModule says so with 0.
        if (hands.Watches(AdReason.Store) && StoreRules.Refusal(StoreData.Get(PlayForSale)) == null)
            hands.Watch(() => StoreModule.Instance.BuyItem(PlayForSale));
        if (hands.Watches(AdReason.Lottery_Equip) && Has(LotteryModule.EquipAdsLeft))
            hands.Watch(AdReason.Lottery_Equip, DrawActions.EquipmentForPlay);
        // The tasks below count these plays, so without them there is nothing to claim. The play
        // comes first, so that a stage it completes is claimed in the same visit.
        if (!hands.Watches(AdReason.GetGoldCard)) return;
        hands.Watch(AdReason.GetGoldCard, CountTaskActions.CountPlay);
        foreach (int task in CountTaskModule.PlayTasks)
            for (int stage = 0; stage < CountTaskData.Get(task).DropIDs.Length; stage++)
                if (CountTaskModule.Refusal(task, stage) == 0) hands.Do(() => CountTaskActions.Claim(task, stage));

        static bool Has(int counter) => TimeLeftCountModule.Instance.GetCount(counter) > 0;
    }

    public void OpenBoxes()
    {
        foreach (var stack in DataModule.GetItems())
        {
            // The number is noted once and counted down here. With 23 boxes the loop opens 10, 10
            // and 3, and ends as the count falls below zero.
            int held = stack.Value;
            if (stack.ItemType == ItemEnum.Box)
                for (; held > 0; held -= BoxesAtOnce) hands.Do(() => BagActions.Open(stack.ID, Math.Min(held, BoxesAtOnce)));
            // Opened singly, because the piece chosen from one parcel changes what is most wanted
            // from the next.
            if (stack.ItemType == ItemEnum.EquipmentBox)
                for (; held > 0; held--)
                    hands.Do(() => BagActions.Choose(MostWanted(Array.IndexOf(Parcels, ItemTools.GetItemID(stack.ID))), stack.ID));
        }
    }

    public void TakeGifts()
    {
        foreach (int day in CheckinData.GetKeys().Where(day => CheckinModule.Instance.GetState(day) == CheckinStateEnum.Ready))
            hands.Do(() => CheckinActions.Claim(day, nameof(Career)));
        if (MailModule.Instance.GetAllNotReadMail() is [_, ..] letters) hands.Do(() => MailActions.ReadAll([.. letters]));
        foreach (int row in (int[])[Doorstep, PromotionsModule.NovastoreID, PromotionsModule.GizmostoreID])
            if (StoreRules.Refusal(StoreData.Get(row)) == null) hands.Do(() => StoreModule.Instance.BuyItem(row));
        LotteryModule.Instance.RefreshFreeDraws();
        if (LotteryModule.Instance.IsFreeDaily()) DrawHeroes(DrawIndex.FreeHero);
        Spin();
    }

    /// <summary>Of every three draws of ten, two are of heroes and one is of gear.</summary>
    public void Draw()
    {
        // The way out is the return below, when the next draw can't be paid. The counter moves on
        // after a paid draw alone, so he saves for the gear that is due and doesn't slip in a
        // cheaper draw of heroes.
        for (; ; tens++)
        {
            bool heroes = tens % 3 < 2;
            int cost = Con.Int(heroes ? Con.TenPayCostID : Con.TenPayCostID_Equip);
            if (!CostTool.CostCanAfford(cost)) return;
            if (heroes) DrawHeroes(DrawIndex.TenHeroes);
            else
            {
                hands.Do(() => DrawActions.Equipment(DrawIndex.TenPieces, cost));
                PiecesDrawn += LotteryModule.Ten;
            }
            // Checked after each ten, since that draw may have filled the guarantee. The two
            // heroes take turns: 30002, 30003, then 30002 again.
            if (IsDue(CountTaskModule.HeroGuarantee)) hands.Do(() => DrawActions.PickGuaranteed(GuaranteedHeroes[picks++ % GuaranteedHeroes.Length]));
            if (IsDue(CountTaskModule.EquipGuarantee)) hands.Do(() => CountTaskActions.Claim(CountTaskModule.EquipGuarantee, 0));
        }

        static bool IsDue(int task) => CountTaskModule.Refusal(task, 0) == 0;
    }

    public void ClaimTasks()
    {
        // Those met for the first time, less those whose reward has been taken.
        foreach (int creature in DataModule.FirstGetHeroList.Except(DataModule.FirstGetRewardList))
            hands.Do(() => HeroActions.ClaimFirstMeeting(creature));
        var window = hands.Open<Dailytasks>(() => ZovFrame.ShowFrame(FrameEnum.Dailytasks));
        foreach (var tab in (Toggle[])[window.da, window.we, window.ac])
        {
            hands.Await(() => tab.IsOn = true);
            // The rows are searched again after each claim, because a claim changes their state;
            // the loop ends when none is ready.
            while (window.Rows.FirstOrDefault(row => row.State == BtnType.Get) is { } done)
            {
                hands.Press(done.ButtonGet);
                // Without this wait the row could still look ready and be pressed a second time.
                hands.Await(() => Game.RunUntil(() => !window.Claiming));
            }
            // The place of a prize in this sequence is the index that AddItem takes, so those not
            // due must stay in it as false. The query is lazy and judges each prize when its turn
            // comes.
            var prizes = window.TaskEnum == TaskEnum.Ach
                ? AchievementAccumulation.All.Select(TaskRules.CanClaim)
                : TaskRules.Chests(window.TaskEnum).Select(chest => TaskRules.CanOpen(window.TaskEnum, chest));
            foreach (var (index, due) in prizes.Index())
                if (due) hands.Await(() => window.AddItem(index));
            // Comes after the claims, because it records whether a task has been claimed.
            if (window.TaskEnum != TaskEnum.Ach) Note(window.TaskEnum);
        }
        hands.GoHome();
    }

    public void RunErrands()
    {
        // He goes if he has a try left or can earn one by a play; otherwise there is no use in
        // opening the page.
        if (!ExplorePages.IsOpen(ExplorePages.Errands) || !ErrandBoard.HasTry && !hands.Watches(AdReason.AddDisPatchTime)) return;
        var page = hands.Open<DisPatchUI>(() => ZovFrame.ShowFrame(FrameEnum.DisPatchUI, [false]));
        if (!ErrandBoard.HasTry) hands.GetsAnotherTry(ExtraTry.Dispatch);
        // Finished errands are collected before new ones are sent out.
        foreach (var note in page.Notes)
            if (note.Type == DisType.Done && ErrandBoard.HasTry) hands.Do(note.BtnOnClick);
        // The first round takes the errands as they lie, and each later one refreshes the page
        // first, up to three rounds in all. It stops early when the tries or the idle notes run
        // out.
        for (int tries = 0; tries < TriesForAnErrand && ErrandBoard.HasTry && page.Notes.Exists(IsIdle); tries++)
        {
            if (tries > 0) hands.Do(() => Refresh(page));
            foreach (var note in page.Notes.Where(IsIdle))
            {
                // The automatic choice might send away somebody whom the next line-up needs.
                var bench = Wishes.Bench().Where(hero => !hero.isResonance && !hero.isCrystalSacrifice);
                // No fitting party among the free heroes leaves the note idle, and a later round
                // may offer something else.
                if (new Wishes(DisPatchData.Get(note.TaskID)).Pick(bench) is not { } party) continue;
                // The place of a note is counted from 1 here, while IndexOf counts from 0.
                hands.Do(() => DispatchItem.Answer(ok: true, [.. party.Select(hero => hero.id)], page.Notes.IndexOf(note) + 1, note.TaskID));
                hands.Do(note.BtnOnClick);
            }
        }
        hands.GoHome();

        static bool IsIdle(DispatchItem note) => note.Type == DisType.None;
    }

    /// <summary>Only when it is certain to grow, and the branch that asks for least. What a full-grown tree leaves goes to the shop.</summary>
    public void FeedTree()
    {
        // The choice is made anew after each feeding, since both the eggs left and the need of the
        // branch have changed. It ends when no branch can be fed what it needs.
        while (TreeFrame.IsOpen
            && TreeModule.Branches.Where(branch => TreeModule.CanFeed(branch, Need(branch))).OrderBy(Need).ToList() is [var next, ..])
            hands.Do(() => TreeActions.Feed(next, Need(next)));
        // Stakes all the eggs that are left on the least demanding branch, provided the chance is
        // at least one half and he watches the plays that pay for failures.
        if (hands.Watches(AdReason.EggReupgrade) && TreeFrame.IsOpen
            && TreeModule.Branches.Where(branch => TreeModule.CanFeed(branch, DataModule.Egg)).OrderBy(Need).ToList() is [var easiest, ..]
            && TreeModule.GetPercentage(DataModule.treeData[easiest], DataModule.Egg) >= FairChance) Gamble(easiest);
        // The exact comparison works because a whole number divided by its equal gives exactly 1.
        if (TreeGrown == 1 && StoreRules.Refusal(StoreData.Get(HamperForEggs)) == null)
            hands.Do(() => StoreModule.Instance.BuyItem(HamperForEggs));

        static int Need(int branch) => TreeModule.RowOf(branch).NeedEgg;
    }

    /// <summary>A failure costs a play instead of the eggs.</summary>
    void Gamble(int branch) => hands.Do(() =>
    {
        hands.Press(hands.Open<TreeUpGradingFrame>(() => TreeActions.Feed(branch, DataModule.Egg)).closebtn);
        // Each play opens the growing window again, and closing it shows whether that try failed
        // too; the loop ends with the first one that leaves no failure window.
        while (hands.Shown<TreeUpGradeFailedFrame>() is { } failed)
            hands.Press(hands.Open<TreeUpGradingFrame>(() => hands.Watch(failed.upgradebtn)).closebtn);
    });

    /// <summary>A task of the week is judged on the last evening of that week.</summary>
    void Note(TaskEnum tab)
    {
        if (tab == TaskEnum.Week && hands.Now.DayOfWeek != DayOfWeek.Saturday) return;
        // Tasks that want a play are left out for a player who doesn't watch those of the machine,
        // or they would count as never done.
        foreach (int task in TaskRules.Tasks(tab).Where(task => hands.Watches(AdReason.Machine) || !Plays.Contains(task)))
        {
            // Days 0 to 29 are month 1, and day 30 begins month 2.
            Career.Job job = new(1 + hands.Age.Days / DaysOfMonth, task);
            seen.Add(job);
            if (TaskRules.Progress(tab, task).Claimed) done.Add(job);
        }
    }

    static void Refresh(DisPatchUI page)
    {
        page.ShowCurDisPatchData();
        page.ResetPage(ExplorePages.Errands);
    }

    /// <summary>A piece that the team lacks, else one that anybody lacks.</summary>
    static int MostWanted(int quality)
    {
        var gear = EquipModule.Instance;
        var worn = DataModule.GetTeamHeroes().SelectMany(hero => gear.GetCreatureEquip(hero.c).Take(OwnPieces)).ToHashSet();
        // Pieces not yet owned come first, and among them those of the team's heroes. If he owns
        // them all, a piece of the team still leads. First needs at least one piece of that
        // quality.
        return gear.GetEquipsIdListByQuality(quality)!.OrderBy(gear.CheckHave).ThenByDescending(worn.Contains).First();
    }

    void Spin()
    {
        var wheel = LuckyDrawModule.Instance;
        // The day is refreshed before IsNewDay is read, which limits him to the free spin of a new
        // day.
        wheel.RefreshDay();
        if (!wheel.CanShowEntrance || !wheel.IsNewDay) return;
        hands.Do(() => wheel.Draw(times: 1, WheelActions.ShowPrizes, fail: () => Log.Error("The free spin was refused.")));
        // Looked through after the spin, which may have brought a prize within reach.
        for (int prize = 0; prize < wheel.Accumulation.Frequency.Length; prize++)
            if (LuckyDrawModule.StateOf(prize) == LuckyDrawAccumulationState.AVAILIBLE) hands.Do(() => wheel.GetAccumulationRewardByIndex(prize));
    }

    /// <summary>
    /// Heroes are counted in the success callback, so a failed draw adds nothing. A failure is
    /// logged and the career goes on, but a full list or a lack of means stops it with an
    /// exception.
    /// </summary>
    void DrawHeroes(int index) => hands.Do(() => LotteryModule.Instance.DrawHeroes(index, (_, _, _) => HeroesDrawn += DrawIndex.Times(index),
        failed: () => Log.Error("A draw has failed."),
        listFull: () => throw new InvalidOperationException("There is no room for more heroes."),
        tooPoor: () => throw new InvalidOperationException("The draw costs more than its key says.")));
}
