/*
 * Plays the challenge pages for bosses, ladder and eggs through their own buttons and checks what
 * a fight costs, what it pays and when the tries return. Most tests get to a page through Open,
 * spend tries by a fight or directly with UseUp, and then compare the page's text with the
 * counters and DataModule. They share the inherited game field, which the constructor fills. A
 * test that relaunches must put the new game into that field before it goes on, and must reach its
 * pages afresh.
 */
namespace Client.Tests;

public sealed class ChallengeTests : ExploreTest
{
    public ChallengeTests() => game = Game.Home("level40");

    /// <summary>
    /// Reads the instance anew at each use, so no test holds on to one across a relaunch.
    /// </summary>
    static TimeLeftCountModule Counters => TimeLeftCountModule.Instance;

    [Theory]
    [InlineData(ExplorePages.Boss, "won")]
    [InlineData(ExplorePages.Boss, "given up")]
    [InlineData(ExplorePages.Ladder, "won")]
    [InlineData(ExplorePages.Ladder, "lost")]
    [InlineData(ExplorePages.Ladder, "given up")]
    [InlineData(ExplorePages.Boss, "lost")]
    [InlineData(ExplorePages.Eggs, "won")]
    [InlineData(ExplorePages.Eggs, "lost")]
    [InlineData(ExplorePages.Eggs, "given up")]
    public void AFightCostsOneTryAndLeadsBackToItsPage(int id, string end)
    {
        var page = Open(id);
        int counter = SpTaskUIData.Get(id).DayCountLimitIndex;
        // The expected number is the day's maximum less one, which presumes that no try has been
        // used yet.
        int left = Counters.MaxCount(counter) - 1;

        game.SetOut(() => game.Tap(page.FightBtn));
        Finish(end);
        var again = Reach<ChallengePage>();
        game.Run(1);

        Assert.Equal((page.FrameEnum, $"Left today: {left}"), (again.FrameEnum, again.DayLeftText.Value));
        // The tickets must tell the same as the text: one live ticket for each try that is left.
        Assert.Equal(left, again.Tickets.Whole.Count(ticket => ticket.Live));
        Tap(again.BackBtn);
        Assert.IsType<ExploreUI>(OpenPage);
    }

    [Fact]
    public void ThePlusKeyLightsUpWhenTheTriesAreGoneUntilItIsPressed()
    {
        var page = Open(ExplorePages.Boss);
        var dot = page.AddRedPoint.Node.Get<Image>()!;
        Assert.False(dot.Enabled);

        UseUp(ExtraTry.Gold.Tries);
        // UseUp spends the tries on the counter itself and not through the page, so the test
        // announces the change for the open page.
        TriesPage.TriesChanged(ExtraTry.Gold.Tries);
        Assert.True(dot.Enabled);

        Tap(page.AddTimeBtn);
        Assert.False(dot.Enabled);
    }

    [Theory]
    [InlineData(ExplorePages.Boss)]
    [InlineData(ExplorePages.Errands)]
    public void MidnightBringsTheTriesBackToAnOpenPage(int id)
    {
        int counter = SpTaskUIData.Get(id).DayCountLimitIndex;
        UseUp(counter);
        var hub = Hub();
        // The errand board has its own button on the hub. Both pages are then read as a TriesPage,
        // so the same assertions serve for either.
        Tap(id == ExplorePages.Errands ? hub.DisPatch : hub.GoldBtn);
        var page = Reach<TriesPage>();
        Assert.Equal("Left today: 0", page.DayLeftText.Value);

        // The page stays open over midnight and the same object is read again, so the text has to
        // refresh without a new opening.
        PassMidnight();

        Assert.Equal($"Left today: {Counters.MaxCount(counter)}", page.DayLeftText.Value);
    }

    [Fact]
    public void MidnightLightsThePointsOfAllWhoseTriesWereGone()
    {
        // All four counters are emptied before the hub is reached, so both points start dark and
        // it is midnight that lights them.
        foreach (var extra in (ExtraTry[])[ExtraTry.Gold, ExtraTry.Diamond, ExtraTry.Egg, ExtraTry.Dispatch]) UseUp(extra.Tries);
        Tap(Open(ExplorePages.Boss).BackBtn);
        var hub = Reach<ExploreUI>();
        // Looks at the images anew at each call, first the point on the gold button, then the one
        // below the bottom bar's tab.
        bool[] Lit() => [.. ((Redpoint[])[hub.GoldBtn.redpoint, ZovFrameManager.Instance!.bottom!.SpTaskTog.Node.GetBelow<Redpoint>()!])
            .Select(point => point.Node.Get<Image>()!.Enabled)];
        Assert.Equal([false, false], Lit());

        PassMidnight();

        Assert.Equal([true, true], Lit());
    }

    [Theory]
    [InlineData(ExplorePages.Boss)]
    [InlineData(ExplorePages.Ladder)]
    [InlineData(ExplorePages.Eggs)]
    public void WithoutTriesAPlayAddsOneForFreeAndMidnightBringsAllBack(int id)
    {
        var row = SpTaskUIData.Get(id);
        // With a limit of one play a day, the second press of the plus key below is already
        // refused.
        Planted.Row(EverydayCountData.Get(row.AdCountLimitIndex), plays => plays.MaxCount = 1);
        UseUp(row.DayCountLimitIndex);
        var page = Open(id);
        // Taken before the play as the state expected after it: the same diamonds, and one more
        // play counted.
        var before = (DataModule.Diamond, DataModule.AdNum + 1);

        Tap(page.FightBtn);
        Tap(game.Window<ShowAdTips>().okbtn);
        Dismiss("buy_success");
        Assert.Equal("Left today: 1", page.DayLeftText.Value);
        Tap(page.AddTimeBtn);
        Dismiss("No_Extra_Times");

        // Reopening first makes the assertions read what was saved and not what was only in
        // memory.
        Reopen();
        Assert.Equal(before, (DataModule.Diamond, DataModule.AdNum));
        Assert.Equal(1, Counters.GetCount(row.DayCountLimitIndex));
        // Spends the added try again. As the day's one play is used too, the fight key now only
        // reports that there are no tries.
        UseUp(row.DayCountLimitIndex);
        Tap(Open(id).FightBtn);
        Dismiss("no_challenge_times");

        // The thirteen hours have to carry the clock into the next day, because the full count is
        // expected afterwards.
        Reopen(TimeSpan.FromHours(13));
        Assert.Equal($"Left today: {Counters.MaxCount(row.DayCountLimitIndex)}", Open(id).DayLeftText.Value);
    }

    [Fact]
    public void ClosingTheGameOnADeadLineKeepsWhatTheTryHasWon()
    {
        var page = Open(ExplorePages.Eggs);
        game.SetOut(() => game.Tap(page.FightBtn));
        int dust = DataModule.Dust;
        // Queues nine connection failures for the upload before anything is won, so the result
        // meets a dead line.
        game.Server.Spoil("user/setmany", Enumerable.Repeat(Faults.NoConnection, 9));
        GameController.CountDailyTask(1);
        GameController.Instance.roomFight!.BossItemInfo[2001] = 77;
        NoticeTool.Broadcast(NoticeEnum.BOSS_FINASH);
        game.Page<BattleResultBossFrame>();
        // Read from the fight after the result page has opened, so the expected sum follows the
        // fight's own final amount and does not rely on the planted 77.
        int won = GameController.Instance.roomFight.BossItemInfo[2001];

        game = game.Relaunch();
        // The line is restored only after the relaunch, so the closing game gets no help from it.
        game.Server.Calm();
        game.Arrive();

        Assert.Equal((dust + won, 1), (DataModule.Dust, Counters.UsedCount(ExtraTry.Egg.Tries)));
    }

    /// <summary>A game that closes goes on, unseen, until its last upload has arrived.</summary>
    [Theory]
    [InlineData("the fight", "good")]
    [InlineData("the fight", "slow")]
    [InlineData("the fight", "dead")]
    [InlineData("its last second", "good")]
    [InlineData("its last second", "slow")]
    [InlineData("the result", "good")]
    public void WhoClosesTheGameInAChallengeKeepsWhatHasFallenSoFarOnce(string moment, string line)
    {
        var page = Open(ExplorePages.Eggs);
        game.SetOut(() => game.Tap(page.FightBtn));
        int dust = DataModule.Dust;
        GameController.Instance.roomFight!.BossItemInfo[2001] = 77;
        if (line == "slow") game.Server.Delay = 0.25f;
        if (line == "dead") game.Server.Spoil("user/setmany", Enumerable.Repeat(Faults.NoConnection, 9));
        // Another upload is under way when the game closes.
        GameController.CountDailyTask(1);
        if (moment != "the fight") NoticeTool.Broadcast(NoticeEnum.BOSS_FINASH);
        if (moment == "the result") game.Page<BattleResultBossFrame>();

        game.Stage.Tell(AppChange.Quits);
        // The game that was told to quit runs on for a while, so that its uploads can finish
        // before the relaunch replaces it.
        game.Run(2);
        game = game.Relaunch();
        game.Server.Calm();
        game.Arrive();

        // Both halves guard against counting twice: a second payment would give dust + 154, and a
        // second booking two used tries.
        Assert.Equal((dust + 77, 1), (DataModule.Dust, Counters.UsedCount(ExtraTry.Egg.Tries)));
    }

    [Fact]
    public void EachWeekdayHasItsBossUnderItsOwnNameAndWithItsOwnSkill()
    {
        var week = AdventurePlayData.Get(ChallengeMode.Boss.Week);
        // Each round moves the clock on by one day, so the order must begin with the entry for the
        // day on which the game starts. That is date3, and the list wraps round to date2.
        foreach (int entry in (Xint[])[week.date3, week.date4, week.date5, week.date6, week.date7, week.date1, week.date2])
        {
            ChallengeMode.Boss.Show();
            var page = Reach<SpTaskDragon>();
            Assert.Equal(entry, page.GetBossID());
            Assert.Equal(LocalModule.Local(CreatureData.Get(page.BossID).Name), page.TargetText.Value);

            Tap(page.Skill_1);
            Assert.Same(page.Skill_1.Node.Get<Image>()!.Sprite, page.Icon.Sprite);
            Assert.NotEqual(LocalModule.Local("Boss008"), page.desc.Value);
            // The skill window has to be closed again before the next round shows the page anew.
            Tap(page.MaskBtn);
            Assert.False(page.ItemFrame.Active);
            game.Stage.Clock.Skip(TimeSpan.FromDays(1));
        }
    }

    [Fact]
    public void AfterResetsAKeyStillActsOnce()
    {
        var page = Open(ExplorePages.Boss);
        // If a reset added a further handler to the keys, two of them would make one tap act
        // several times.
        NoticeTool.Broadcast(NoticeEnum.SPTASKUI_CHANGE, ExplorePages.Boss);
        NoticeTool.Broadcast(NoticeEnum.SPTASKUI_CHANGE, ExplorePages.Boss);

        // Cancelling the offer leaves the page free, so the next key is tried from the same state.
        Tap(game.Enter<ShowAdTips>(page.AddTimeBtn).cancel);

        Assert.NotNull(game.Enter<ItemFrame>(page.CoinBtn));
    }

    [Fact]
    public void TheListLocksLevelsBeyondTheNextAndOffersTheFightAfterAnExtraTry()
    {
        var entries = SpTaskUI.GetItemDatas(SpTaskUIData.Get(ExplorePages.Boss));
        // Gives the entries the levels 1, 2, 3 and so on in list order. With the task level at 1,
        // the first two rows are open and the third is locked.
        foreach (var (place, entry) in entries.Index()) Planted.Row(SpTaskFightData.Get(entry.BattleID), stage => stage.TaskLv = place + 1);
        Some.Change(() => DataModule.SetSpTaskLv(ConfigInGame.TaskType.Task_Coin, 1));
        UseUp(ExtraTry.Gold.Tries);
        SpTaskUI.Show(ExplorePages.Boss);
        var list = Reach<SpTaskUI>();
        var rows = list.ItemParent.AllBelow<LevelRow>().ToList();
        Assert.Equal([true, true, false], rows.Take(3).Select(row => row.Button.Interactable));

        // The second row is the next level. As the tries are gone, its button leads to the offer
        // of a play and not to the fight.
        Tap(game.Enter<ShowAdTips>(rows[1].Button).okbtn);
        game.RunUntil(() => game.Boxes.Count > 0, 60);
        Assert.Equal("Left today: 1", list.DayLeftText.Value);
        game.Answer();

        // No row is tapped again: once the message is answered, the preparation for the fight has
        // to open by itself.
        Tap(Reach<PreBattleFrame>().BackBtn);
        Assert.IsType<SpTaskUI>(OpenPage);
    }

    /// <summary>
    /// Counts down to zero from whatever is left, and does nothing if the counter is empty already.
    /// </summary>
    static void UseUp(int counter) => Some.Change(() =>
    {
        while (Counters.GetCount(counter) > 0) Counters.Use(counter);
    });

    /// <summary>
    /// An id other than Boss or Ladder leads to the egg page, so the errand board cannot be opened
    /// this way.
    /// </summary>
    ChallengePage Open(int id)
    {
        var hub = Hub();
        Tap(id switch { ExplorePages.Boss => hub.GoldBtn, ExplorePages.Ladder => hub.DiamondBtn, _ => hub.EggBtn });
        return Reach<ChallengePage>();
    }
}
