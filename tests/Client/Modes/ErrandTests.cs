/*
 * Plays the errand board, where heroes leave on timed jobs, come back with pay and use up daily
 * tries. Bench adds strong heroes and puts one planted job on the notes, Open walks from the
 * explore page to the board, and the private Tap presses keys with a pause after each. Open and
 * Bench plant the job anew, so a test that wants other terms must change the row after calling
 * them. Progress is read from the notes on the page and from the strings in
 * DataModule.DispatchList.
 */
namespace Client.Tests;

public sealed class ErrandTests : IDisposable
{
    const int Job = 1, Diamonds = 2000, Pay = 7, Minutes = 30;
    /// <summary>
    /// The automatic picks further down rest on these traits: Fighter and Healer both have element
    /// 1, of the three only Healer has career 3, and OfAnotherElement has element 2.
    /// </summary>
    const int Fighter = 6001, Healer = 6003, OfAnotherElement = 6002;

    Game game = Game.Home("level80");

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("answered")]
    [InlineData("never arrives")]
    [InlineData("answer lost")]
    public void AnErrandOutlastsARestartAndPaysOnceWheneverTheGameIsClosed(string collecting)
    {
        int hero = Bench(Fighter)[0];
        var before = DataModule.Diamond;
        int tries = DisPatchUI.TriesLeft;
        var note = Open().Notes[0];
        Tap(note.SelectBtn, note.SendBtn);
        // The last digit is left open, because a moment of the thirty minutes has passed by the
        // time the text is read.
        Assert.StartsWith("00:29:5", note.Time.Value);

        game = game.Reopen(TimeSpan.FromMinutes(Minutes));
        Assert.True(DataModule.GetHeroData(hero)!.isDisPatch);
        note = Open().Notes[0];
        Assert.Equal(DisType.Done, note.Type);
        // The fault hits the upload that collects the pay. Whether the payment was stored before
        // the game closes can therefore differ from case to case.
        if (collecting != "answered") game.Server.Spoil("user/setmany", collecting == "answer lost" ? Faults.NoAnswer : Faults.NoConnection);
        game.Tap(note.SendBtn);
        // A short run, so that the game is closed soon after the tap.
        game.Run(0.3f);
        game = game.Reopen();
        note = Open().Notes[0];
        // Collects again only if the errand still waits for it, so every case must end with
        // exactly one payment and one used try.
        if (note.Type == DisType.Done) Tap(note.SendBtn);

        Assert.Equal((before + Pay, tries - 1), (DataModule.Diamond, DisPatchUI.TriesLeft));
        Assert.False(DataModule.GetHeroData(hero)!.isDisPatch);
        Assert.Equal(DisType.None, note.Type);
        // A collected note draws a new task, which must be one of the listed keys other than the
        // job just done.
        Assert.Contains(note.TaskID, DispatchItem.GetRandKeyInfo().Except([Job]));
    }

    [Fact]
    public void WhoeverIsAwayHelpsNobodyToAStarUntilHeIsBack()
    {
        // Three copies are just enough for the star. With one of them away the remaining two are
        // not, and the red point goes out.
        int[] doubles = [.. Enumerable.Range(0, 3).Select(_ => Some.Hero(Healer).id)];
        Some.Change(HeroModule.Instance.AnnounceRoster);
        Open();
        Assert.True(HeroStarUpModule.Instance.RedPoint());

        ErrandBoard.Start(0, [doubles[0]]);
        game.Settle();
        Assert.False(HeroStarUpModule.Instance.RedPoint());

        ErrandBoard.End(0);
        game.Settle();
        Assert.True(HeroStarUpModule.Instance.RedPoint());
    }

    [Fact]
    public void AHeroPickedByHandAndTakenByAnotherNoteGoesOnlyOnce()
    {
        int hero = Bench(Fighter)[0];
        var page = Open();
        // Nobody has been chosen yet, so this tap must send nobody.
        Tap(page.Notes[0].SendBtn);
        Assert.Equal(DisType.None, page.Notes[0].Type);
        game.Tap(page.Notes[0].ItemParent.Children[0]);
        game.Run(0.5f);
        Tap(page.HeroParent.Children[0].Get<Button>()!, page.OkBtn);
        Assert.Equal([hero], page.Notes[0].HeroIDList);

        // The second note picks the same hero, who is only reserved by the first, and sends him.
        // The first note then has nobody to send and must stay idle.
        Tap(page.Notes[1].SelectBtn, page.Notes[1].SendBtn, page.Notes[0].SendBtn);
        string running = DataModule.DispatchList[1];
        Assert.Equal((DisType.None, DisType.ING), (page.Notes[0].Type, page.Notes[1].Type));

        Tap(page.RefreshBtn);
        // A refresh may change idle notes, but the running one must keep its string to the letter.
        Assert.Equal(running, DataModule.DispatchList[1]);
        Assert.True(DataModule.GetHeroData(hero)!.isDisPatch);
    }

    [Fact]
    public void APartyThatWaitsForItsTurnStaysWhenSomebodyHasLeftTheBandMeanwhile()
    {
        int hero = Bench(Fighter)[0];
        var note = Open().Notes[0];
        Tap(note.SelectBtn);
        // While this hold lasts, actions wait in line. The removal is queued before the sending,
        // so the hero is gone when the party's turn comes.
        var release = EventModule.Instance.Hold();
        EventModule.Instance.InOneUpload(() => HeroModule.Instance.RemoveHero(hero));
        Tap(note.SendBtn);

        release();
        game.Run(0.5f);

        Assert.Equal(($"{Job}-0-0-0", DisType.None), (DataModule.DispatchList[0], note.Type));
        Assert.Equal(["Dispatch008"], game.Toasts);
    }

    [Fact]
    public void WhoIsOnAnErrandKeepsHisPlaceInATowersTeamWhateverHappensBesideHim()
    {
        int hero = Bench(Fighter)[0];
        // Takes a second hero of the fire element, as both are to stand in the fire tower's team.
        int other = Some.Hero(CreatureData.All.First(row => row.isHero && row.Element == (int)CreatureElement.fire && row.ID != Fighter).ID).id;
        Some.Change(() => CoreDataModule.Instance.Set<List<int>>(DataModule.Key_FireTeam, [0, hero, other, 0]));
        var note = Open().Notes[0];
        Tap(note.SelectBtn, note.SendBtn);
        Assert.True(DataModule.GetHeroData(hero)!.isDisPatch);

        var lineUp = game.LineUp(Outing.ToTower(GameController.TowerAttribute.fire));
        // Clears index 2, where the other hero stands. The hero on the errand must keep index 1,
        // and the saved team must be 0, hero, 0, 0.
        lineUp.TeamRemove(2);
        game.Tap(lineUp.BackBtn);
        game = game.Reopen(TimeSpan.FromMinutes(Minutes));
        Tap(Open().Notes[0].SendBtn);

        Assert.Equal([0, hero, 0, 0], DataModule.GetTowerTeamList(GameController.TowerAttribute.fire));
    }

    [Fact]
    public void CallingBackFreesThePartyAndCostsNoTry()
    {
        int hero = Bench(Fighter)[0], tries = DisPatchUI.TriesLeft;
        var note = Open().Notes[2];
        // The second press of the send key meets a running errand and asks whether to call the
        // party back.
        Tap(note.SelectBtn, note.SendBtn, note.SendBtn);
        Confirm();

        Assert.Equal(($"{Job}-0-0-0", tries, false), (DataModule.DispatchList[2], DisPatchUI.TriesLeft, DataModule.GetHeroData(hero)!.isDisPatch));
    }

    [Fact]
    public void APartyThatCameHomeWhileTheQuestionStoodKeepsItsReward()
    {
        Bench(Fighter);
        var note = Open().Notes[0];
        Tap(note.SelectBtn, note.SendBtn);
        // Shortened only after the party has left, so the errand ends within the 65 seconds while
        // the question is still open.
        Planted.Row(DisPatchData.Get(Job), task => task.Time = 1);
        Tap(note.SendBtn);
        game.RunUntil(() => note.Type == DisType.Done, 65);
        Confirm();

        // The note takes Done from the clock, while the board's entry stays at ING because nothing
        // has been collected. Confirming the old question must not turn this into a call back.
        Assert.Equal((DisType.Done, DisType.ING), (note.Type, ErrandBoard.At(0).State));
    }

    [Fact]
    public void LeavingThePageAnyWayFreesTheReservedAndKeepsTheSentAway()
    {
        var heroes = Bench(Fighter, Healer);
        var notes = Open().Notes;
        // The first note is sent, the second only reserves its hero, so the two heroes differ in
        // what leaving the page may undo.
        Tap(notes[0].SelectBtn, notes[0].SendBtn, notes[1].SelectBtn);
        Assert.Equal([true, true], Taken());

        // Leaves by showing another page and not by the back key, so the release must not hang on
        // that key.
        ZovFrame.ShowFrame(FrameEnum.HomeUI);
        game.Run(1);

        Assert.Equal([true, false], Taken());

        IEnumerable<bool> Taken() => heroes.Select(id => DataModule.GetHeroData(id)!.isDisPatch);
    }

    [Fact]
    public void TheFirstNotesAppearOnceTheDrawIsOverThatHeldThemUp()
    {
        var release = EventModule.Instance.Hold();
        // The page is opened, left and opened again while the draw is still held up, so the second
        // opening has to wait for it as well.
        Tap(Open().BackBtn);
        var page = Open();
        Assert.DoesNotContain(page.Notes, note => note.Live);

        release();
        game.Run(0.5f);

        Assert.All(page.Notes, note => Assert.True(note.Live && note.TaskID > 0));
    }

    [Fact]
    public void WithoutTriesNobodyLeavesUntilAPlayAddsOne()
    {
        Bench(Fighter);
        Some.Change(() =>
        {
            while (ErrandBoard.HasTry) TimeLeftCountModule.Instance.Use(ErrandBoard.Tries);
        });
        var page = Open();
        var note = page.Notes[0];
        Tap(note.SelectBtn, note.SendBtn);
        Assert.Equal(["no_challenge_times"], game.Said);
        Confirm();
        Assert.Equal(DisType.None, note.Type);

        WatchForATry(page, triesAfter: 1);
        // The party chosen before the refusal must still be there, for it is sent without choosing
        // again.
        Tap(note.SendBtn);

        Assert.Equal(DisType.ING, note.Type);
    }

    /// <summary>
    /// Tries are used on collecting and not on sending, so a full board can leave with fewer tries
    /// than errands and push the number below zero. The day starts with four: six collected errands
    /// leave -2, four leave 0. The play must then cover the debt and the errands still under way
    /// and add one: -2 becomes 1, and 0 with two errands out becomes 3.
    /// </summary>
    [Theory]
    [InlineData(3, -2, 1)]
    [InlineData(1, 0, 3)]
    public void AfterTwoFullBoardsAPlayStillBringsOneMoreErrand(int collectedBefore, int triesBefore, int triesAfter)
    {
        Collect(Send(notes: 3));
        var second = Send(notes: 3);
        Collect(second[..collectedBefore]);
        Assert.Equal(triesBefore, DisPatchUI.TriesLeft);

        WatchForATry(game.Page<DisPatchUI>(), triesAfter);
        Collect(second[collectedBefore..]);
        var before = DataModule.Diamond;
        Collect(Send(notes: 1));

        Assert.Equal((before + Pay, 0), (DataModule.Diamond, DisPatchUI.TriesLeft));
    }

    [Fact]
    public void AClockThatIsPutRightBesideTheBoardStopsNoErrand()
    {
        Bench(Fighter);
        var note = Open().Notes[0];
        Tap(note.SelectBtn, note.SendBtn);

        // Setting the clock back two hours must not lengthen the errand: thirty minutes later it
        // has to pay.
        game.Stage.Clock.Set(game.Stage.Clock.Now.AddHours(-2));
        game.Run(1);
        game.Stage.Clock.Skip(TimeSpan.FromMinutes(Minutes));
        game.Run(1);
        Tap(note.SendBtn);

        Assert.True(game.Shows(FrameEnum.GetItemsFrame));
    }

    [Fact]
    public void AnErrandThatOnlyAWrongClockHadEndedIsUnderWayAgainWhenThatIsPutRight()
    {
        Bench(Fighter);
        var note = Open().Notes[0];
        Tap(note.SelectBtn, note.SendBtn);

        game.Stage.Clock.Set(game.Stage.Clock.Now.AddHours(2));
        game.Run(1);
        // Nothing is collected while the clock is wrong, so putting it right can still return the
        // note to ING.
        Assert.Equal(DisType.Done, note.Type);
        game.Stage.Clock.Set(game.Stage.Clock.Now.AddHours(-2));
        game.Run(1);

        Assert.Equal(DisType.ING, note.Type);
    }

    [Fact]
    public void ATopGradeErrandIsRefreshedAwayOnlyAfterAQuestion()
    {
        Bench(Fighter);
        var page = Open();
        // Must come after Open, which plants the job again and would overwrite the grade.
        Planted.Row(DisPatchData.Get(Job), task => task.Bg = ErrandBoard.TopGrade);

        Tap(page.RefreshBtn);
        Assert.All(page.Notes, note => Assert.Equal(Job, note.TaskID));
        Confirm();

        // The notes all showed the same job before, so a different task on each proves that the
        // refresh went through.
        Assert.Equal(ErrandBoard.Slots, page.Notes.DistinctBy(note => note.TaskID).Count());
    }

    [Fact]
    public void ThePickerRemembersTheChoiceAndTakesNoMoreThanTheErrandWants()
    {
        var heroes = Bench(Fighter, Healer, OfAnotherElement);
        var page = Open();
        var note = page.Notes[0];
        // The automatic choice takes the first hero, and the picker then opens with him already
        // marked.
        Tap(note.SelectBtn, note.ItemParent.Children[0].Get<Button>()!);
        var cards = heroes.ConvertAll(id => page.HeroParent.AllBelow<DisPatchSelectItem>().Single(card => card.HeroID == id));

        // The errand wants one person and has him, so a tap on a second fitting card must change
        // nothing.
        Tap(cards[1]);
        Assert.Equal([true, false, false], cards.Select(card => card.SelectItem.Active));
        Assert.False(cards[2].Node.Get<Button>()!.Interactable);
        // The first card has to be released before the second can be taken.
        Tap(cards[0], cards[1], page.OkBtn);

        Assert.Equal([heroes[1]], note.HeroIDList);
        Assert.False(note.Cover.Active);
    }

    [Fact]
    public void AHeroWhoLeavesWhileThePickerFillsGetsNoCard()
    {
        var heroes = Bench(Fighter, Healer, OfAnotherElement);
        var page = Open();
        var note = page.Notes[0];
        Tap(note.SelectBtn);
        // Uses the game's own tap without the usual pause, so that the picker is caught while it
        // is still filling.
        game.Tap(note.ItemParent.Children[0].Get<Button>()!);
        // Picks somebody who has no card yet. Were all of them listed already, Last would throw
        // and the test would not pass unnoticed.
        int gone = heroes.Except(Listed()).Last();
        Some.Change(() => HeroModule.Instance.RemoveHero(gone));
        game.Run(1);

        Assert.Equal([gone], heroes.Except(Listed()));

        IEnumerable<int> Listed() => page.HeroParent.AllBelow<DisPatchSelectItem>().Select(card => card.HeroID);
    }

    [Fact]
    public void CollectingReportsTheErrandThatWasDoneAndTheTriesAfterIt()
    {
        int hero = Bench(Fighter)[0], tries = DisPatchUI.TriesLeft;
        // The entry reads job, start, state and heroes. A start of 5 lies so far back that the
        // errand is done when the page opens.
        Some.Change(() => DataModule.DispatchList = [$"{Job}-5-1-{hero}", .. DataModule.DispatchList[1..]]);
        var note = Open().Notes[0];
        List<AnalyticsEntry> entries = [];
        AnalyticsService.Sink = entries.Add;

        Tap(note.SendBtn);

        string victory = EventReport.Get(EventReport.EventEnum.E_EXPLORE_DISPATCH_VICTORY).EventName;
        // Two notes are idle besides the collected one. The id must be that of the finished job,
        // although the note draws another on collecting. The space at the end of the first key is
        // part of the comparison.
        Assert.Equal([new("explore_dispatch_idle_count ", 2), new("explore_dispatch_remain_times", tries - 1), new("explore_dispatch_id", Job)],
            entries.First(entry => Equals(entry.Subject, victory)).Properties!.Take(3));
        Assert.True(game.Shows(FrameEnum.GetItemsFrame));
    }

    [Fact]
    public void AnErrandWhoseHeroIsGoneOrWhoseRowIsGoneComesBackIdle()
    {
        int hero = Bench(Fighter)[0];
        // Three entries that cannot run: one names a hero nobody has beside a real one, one a task
        // without a row, and one is empty. Each must come back idle, and the real hero must be
        // free again.
        Some.Change(() => DataModule.DispatchList = [$"{Job}-5-1-{hero}/99999", "4242-0-0-0", ""]);

        Assert.All(Open().Notes, note => Assert.Equal(DisType.None, note.Type));
        Assert.Equal((3, false), (DataModule.GetDispatchIdleCount(), DataModule.GetHeroData(hero)!.isDisPatch));
    }

    /// <summary>
    /// The full time is 1800 seconds. A start 500 seconds in the future still gives 1800 and not
    /// 2300, 1799 elapsed seconds leave 1, and 1800 leave 0.
    /// </summary>
    [Theory]
    [InlineData(0, Minutes * 60)]
    [InlineData(-500, Minutes * 60)]
    [InlineData(Minutes * 60 - 1, 1)]
    [InlineData(Minutes * 60, 0)]
    public void TheTimeLeftFollowsTheClock(int elapsed, int left)
    {
        Plant();
        Assert.Equal(left, new Errand(Job, TimeModule.Instance.CurSeverTimeStamp() - elapsed, DisType.ING, []).SecondsLeft);
    }

    /// <summary>
    /// The expected numbers are places on the bench in the order the heroes joined, and null means
    /// that no party can be formed. Elements 2 and 1 with career 3 give places 1 and 2: the first
    /// hero has element 1 too, but only the second also brings the career.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1, 2 }, new int[0], 2, new[] { 0, 2 })]
    [InlineData(new[] { 1 }, new[] { 3 }, 1, new[] { 1 })]
    [InlineData(new[] { 2, 1 }, new[] { 3 }, 2, new[] { 1, 2 })]
    [InlineData(new[] { 1 }, new int[0], 2, null)]
    [InlineData(new[] { 2 }, new[] { 3 }, 1, null)]
    public void TheAutomaticPickTakesTheOldestWhoFit(int[] elements, int[] careers, int people, int[]? picked)
    {
        var bench = Bench(Fighter, Healer, OfAnotherElement);
        // Must follow Bench, which plants the job with its usual terms.
        Planted.Row(DisPatchData.Get(Job), task =>
        {
            task.RequiredElement = [.. elements.Select(element => (Xint)element)];
            task.RequiredOccupation = [.. careers.Select(career => (Xint)career)];
            task.People = people;
        });

        Assert.Equal(picked, new Wishes(DisPatchData.Get(Job)).Pick(Wishes.Bench())?.Select(hero => bench.IndexOf(hero.id)).ToArray());
    }

    [Fact]
    public void ARollOverThreeTasksAlwaysOffersAllThree()
    {
        // Twenty seeds keep a lucky draw from hiding a task that is offered twice. Sorting makes
        // the order of the draw irrelevant.
        for (int seed = 0; seed < 20; seed++)
        {
            var keys = new int[ErrandBoard.Slots];
            ErrandBoard.Roll([4, 5, 6], keys, new(seed));
            Assert.Equal([4, 5, 6], keys.Order());
        }
    }

    /// <summary>Nobody but these is strong enough for the planted job, which all three notes offer.</summary>
    static List<int> Bench(params int[] creatures)
    {
        Plant();
        Some.Change(() => DataModule.DispatchList = [.. Enumerable.Repeat($"{Job}-0-0-0", ErrandBoard.Slots)]);
        return [.. creatures.Select(creature => Some.Hero(creature, star: 6).id)];
    }

    /// <summary>
    /// Asks for six stars and one person of element 1, which matches the heroes that Bench adds.
    /// </summary>
    static void Plant() => Planted.Row(DisPatchData.Get(Job), task =>
    {
        task.Bg = 3;
        task.PropType = Diamonds;
        task.PropsNum = Pay;
        task.Time = Minutes;
        task.People = 1;
        task.RequiredStars = 6;
        task.RequiredElement = [1];
        task.RequiredOccupation = [];
    });

    DisPatchUI Open()
    {
        // Plants the job again for tests that have reopened the game or never called Bench.
        Plant();
        ExploreUI.Show();
        game.Run(0.7f);
        Tap(game.Page<ExploreUI>().DisPatch);
        return game.Page<DisPatchUI>();
    }

    /// <summary>
    /// Adds one new fighter for each note and sets the whole board idle, so earlier errands must be
    /// collected first. It returns when the time is up but nothing has been collected.
    /// </summary>
    DispatchItem[] Send(int notes)
    {
        Bench([.. Enumerable.Repeat(Fighter, notes)]);
        DispatchItem[] sent = [.. Open().Notes.Take(notes)];
        foreach (var note in sent) Tap(note.SelectBtn, note.SendBtn);
        game.Stage.Clock.Skip(TimeSpan.FromMinutes(Minutes));
        game.Run(2);
        return sent;
    }

    void Collect(DispatchItem[] done)
    {
        foreach (var note in done)
        {
            Tap(note.SendBtn);
            // The reward window has to go before the next note can be tapped.
            ZovFrame.HideFrame(FrameEnum.GetItemsFrame);
            game.Run(0.8f);
        }
    }

    /// <summary>
    /// The play's end shows itself by a message box, which is checked and then confirmed, so the
    /// page is free for the next tap.
    /// </summary>
    void WatchForATry(DisPatchUI page, int triesAfter)
    {
        Tap(page.AddTimeBtn);
        Tap(game.Window<ShowAdTips>().okbtn);
        game.RunUntil(() => game.Boxes.Count > 0, 60);
        game.Run(0.8f);
        Assert.Equal(("buy_success", $"Left today: {triesAfter}"), (game.Said.Single(), page.DayLeftText.Value));
        Confirm();
    }

    /// <summary>
    /// Takes the last live key of the box, so it serves boxes with one key as well as those with
    /// two.
    /// </summary>
    void Confirm() => Tap(game.Window<TipsFrame>().Node.AllBelow<TipsKey>().Last(key => key.Live).Key);

    /// <summary>
    /// Pauses after each key so that the next one finds its window. Tests that must act in the very
    /// moment after a tap call game.Tap instead.
    /// </summary>
    void Tap(params Component[] keys)
    {
        foreach (var key in keys)
        {
            game.Tap(key);
            game.Run(0.8f);
        }
    }
}
