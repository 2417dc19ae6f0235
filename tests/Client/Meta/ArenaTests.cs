/*
 * Plays the arena against the test server: duels and badges, season awards, the rivals on offer
 * and the defence that others attack. Tests act through game, whose EnterArena, Duel and StayAway
 * lead back to the arena page, and compare the client's state in Arena and DataModule with what
 * the server was asked or has stored. Spoil makes a chosen call fail, to show that nothing is
 * lost, paid twice or overwritten. Credit needs a status from the server, so a test has to enter
 * the arena before reading it. After a restart game holds the new instance, which is the one
 * Dispose closes.
 */
namespace Client.Tests;

public sealed class ArenaTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new object for each test case, so each begins with a fresh veteran.
    /// </summary>
    Game game = Game.Home("veteran");

    static ArenaModule Arena => ArenaModule.Instance;
    static float Credit => Arena.UserPvpStatus!.credit;
    static bool BadgeTurns => ZovFrameManager.Instance!.HaveFrame(FrameEnum.ArenaUpFrame);

    public void Dispose() => game.Dispose();

    [Fact]
    public void ASeasonOfDuelsPaysForTheNewBadgeAndOnceMoreAtItsEnd()
    {
        var page = game.EnterArena();
        var diamonds = DataModule.Diamond;
        while (Credit < ArenaRank.Get(2).Point)
        {
            // Whatever the last win put in front is closed before the next duel.
            game.Dismiss();
            float before = Credit;
            page = game.Duel(win: true);
            Assert.True(Credit > before);
        }
        // The climb passes the first badge as well as the second, so both rewards are due, once
        // each.
        Assert.Equal(diamonds + ArenaRank.Get(1).RankRewards + ArenaRank.Get(2).RankRewards, DataModule.Diamond);
        Assert.False(page.Arena_challenge.Active);
        game.Press<ArenaFrame>(game.Stage.Root.GetBelow<ArenaUpFrame>()!.closeBtn);

        float best = Credit;
        game.Duel(win: false);
        Assert.True(Credit < best);
        Assert.False(BadgeTurns);

        page = game.StayAway(TimeSpan.FromDays(31));
        var awards = game.Press<ArenaRecordFrame>(page.RewardBtn);
        var award = Assert.Single(awards.PvpRewardnfo!.award_list!);
        var cell = awards.ItemParent.GetBelow<ArenaRewardItem>()!;
        Assert.Equal(("Season 13 Rewards", "1/1/2027 – 1/31/2027"), (cell.SeasonText.Value, cell.Time.Value));
        diamonds = DataModule.Diamond;
        // The first claim is refused and must change nothing; the second finds the same cell still
        // on offer and pays.
        game.Server.Spoil("pvp/claim", Faults.Result(-1));
        game.Press<ArenaFrame>(cell.claimBtn);
        Assert.Equal((false, diamonds), (cell.claimed, DataModule.Diamond));
        game.Dismiss();
        game.Press<ArenaFrame>(cell.claimBtn);
        Assert.Equal((true, diamonds + award.SeasonRewardsNum[0]), (cell.claimed, DataModule.Diamond));
    }

    [Fact]
    public void APageThatStaysOpenOverTheEndOfTheSeasonShowsTheNewOne()
    {
        game.EnterArena();
        game.Duel(win: true);
        game.Dismiss();
        var page = game.InArena();
        string score = page.MyScore.Value;

        // The page is left open here, unlike with StayAway, so it has to notice the new season by
        // itself.
        game.Stage.Clock.Skip(TimeSpan.FromDays(26));
        game.Run(1);
        page = game.InArena();

        Assert.Equal("2/1/2027 – 2/28/2027", page.leftTime.Value);
        Assert.NotEqual(score, page.MyScore.Value);
    }

    [Fact]
    public void AnAwardWhoseAnswerWasLostIsPaidOnceAndNoLongerOffered()
    {
        game.EnterArena();
        game.Duel(win: true);
        var awards = game.Press<ArenaRecordFrame>(game.StayAway(TimeSpan.FromDays(31)).RewardBtn);
        var cell = awards.ItemParent.GetBelow<ArenaRewardItem>()!;
        int diamonds = DataModule.Diamond;
        // serve() still runs, so the server books the claim; only its answer is replaced by a
        // failure. The client cannot tell this from a claim that did not arrive.
        game.Server.Spoil("pvp/claim", (_, serve) => Task.FromResult(serve() with { Status = 500 }));

        game.Press<ArenaFrame>(cell.claimBtn);
        game.Dismiss();
        game.Settle();

        Assert.Equal((true, diamonds + awards.PvpRewardnfo!.award_list![0].SeasonRewardsNum[0]), (cell.claimed, DataModule.Diamond));
        Assert.True(game.Shows(FrameEnum.GetItemsFrame));
    }

    /// <summary>Also when the seconds since 1970 no longer fit an int.</summary>
    [Theory]
    [InlineData(2027)]
    [InlineData(2040)]
    public void ASavedDefenceIsAttackedAndItsDefeatIsAvengedOnce(int year)
    {
        // Restarts at noon on 3 February of the given year. An int of seconds ends at
        // 2,147,483,647, early in 2038, so 2040 lies beyond it.
        game = game.Reopen(new DateTime(year, 2, 3, 12, 0, 0, DateTimeKind.Utc) - game.Stage.Clock.Now);
        Some.Team(Some.Hero(), Some.Hero(6002));
        var page = game.EnterArena();
        Assert.Equal(2, page.UserPvpStatus!.def_lineup!.Count);
        var editor = game.LineUp(() => game.Tap(page.DefenceBtn));
        // The main team of two became the defence; choosing the first hero not yet in it makes
        // three.
        game.Press<PreBattleFrame>(editor.Cells.First(cell => !cell.Selected).Node.GetBelow<Button>()!);
        int sent = Asked("pvp/defend");
        game.Tap(editor.FightBtn);
        page = game.InArena();
        Assert.Equal((3, sent + 1), (page.UserPvpStatus!.def_lineup!.Count, Asked("pvp/defend")));

        ArenahistoryItem? defeat = null;
        // Attacks by others come while the player is away, so up to five days pass until a defeat
        // that can be avenged turns up.
        for (int day = 0; day < 5 && defeat == null; day++)
        {
            page = game.StayAway(TimeSpan.FromDays(1));
            defeat = History(page).Find(cell => cell.challengeBtn.Node.Active);
        }
        int open = Revenges();
        float before = Credit;
        page = game.Duel(defeat!.challengeBtn, win: true);

        Assert.True(Credit > before);
        game.Dismiss();
        if (page.Arena_challenge.Active) game.Press<ArenaFrame>(page.CloseRivalsBtn);
        Assert.StartsWith("+", History(page)[0].Count.Value);
        // History has just opened the record again, so Revenges counts from the fresh list, in
        // which this defeat is no longer open.
        Assert.Equal(open - 1, Revenges());

        int Revenges() => game.Stage.Root.GetBelow<ArenaBattlerecordFrame>()!.HistoryInfo!.history!.Count(duel => duel.revengeable);
    }

    [Fact]
    public void AVisitTellsTheServerHowTheDefendersHaveGrown()
    {
        var hero = Some.Hero(6002);
        // The first place stays empty, so the hero is expected at pos 2 below.
        Some.Team(null, hero);
        game.EnterArena();
        hero.level = 9;
        Some.Change(() => DataModule.SetHeroData(hero.id, hero));

        // Leaves and returns without time passing: the visit alone must send the new level.
        game.StayAway(TimeSpan.Zero);

        var stored = Assert.Single(StoredDefence());
        Assert.Equal((6002, 9, 2), (stored.id, stored.lv, stored.pos));
    }

    /// <summary>Each visit refreshes the defence, and what the line has lost is sent again seconds later.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ADefenceThatGotLostAndIsSentAgainUndoesNoLaterOne(bool isRefresh)
    {
        var (first, second) = (Some.Hero(), Some.Hero(6002));
        Some.Team(first);
        game.EnterArena();
        game.Server.Spoil("pvp/defend", Faults.NoConnection);
        if (isRefresh) Arena.CheckDefenceTeamNew();
        else Arena.SaveDefence([first.id, second.id, 0, 0], () => { });
        game.Run(1);

        // The lost defence is still waiting to be sent again. This later one must win on the
        // server as well as on the device.
        Arena.SaveDefence([second.id, 0, 0, 0], () => { });
        game.Settle();

        // In a stored defender od is the hero's own id, while id is the creature, such as 6002.
        Assert.Equal([second.id], StoredDefence().Select(defender => defender.od));
        Assert.Equal([second.id, 0, 0, 0], Arena.GetDefenceTeam());
    }

    /// <summary>A visit refreshes the defence that the server has, and without one the main team becomes it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ADefenceThatGotLostAndIsSentAgainIsNotUndoneByAVisitMeanwhile(bool hadOne)
    {
        int defender = LoseADefence(hadOne);

        var page = game.EnterArena();

        // Without the pending save, the visit would store the main team, whose hero is another
        // one.
        Assert.Equal([defender], page.UserPvpStatus!.def_lineup!.Select(entry => entry.od));
        Assert.Equal([defender], StoredDefence().Select(entry => entry.od));
    }

    [Fact]
    public void ADefenceThatGotLostIsHandedOverWhenTheGameIsClosedThoughAnUploadGetsNoAnswer()
    {
        int defender = LoseADefence(hadOne: true);
        game.Server.Spoil("user/setmany", Faults.NoConnection, Faults.NoConnection, Faults.NoConnection);
        // Gives the game something to upload, so that closing runs into the three failed
        // connections before the defence is handed over.
        EventModule.Instance.InOneUpload(() => DataModule.Exp++);

        game = game.Reopen();

        Assert.Equal([defender], StoredDefence().Select(entry => entry.od));
    }

    [Theory]
    [InlineData(6003, false)]
    [InlineData(6003, true)]
    [InlineData(6002, false)]
    [InlineData(6002, true)]
    public void ANewHeroWithTheIdOfADismissedDefenderDoesNotTakeHisPlace(int creature, bool restarts)
    {
        var (stays, leaves) = (Some.Hero(), Some.Hero(6002, level: 9));
        Some.Team(stays, leaves);
        game.EnterArena();
        Some.Change(() => HeroModule.Instance.RemoveHero(leaves.id));
        // A new hero at level 1 takes over the id. When he is also a 6002, the level is what tells
        // him from the dismissed one at 9.
        Some.Change(() => DataModule.SetHeroData(leaves.id, new() { id = leaves.id, c = creature, s = 1, level = 1 }));
        if (restarts) game = game.Reopen();

        game.StayAway(TimeSpan.Zero);

        // The server keeps the dismissed defender as he was, while the player's own line-up drops
        // him instead of adopting the newcomer.
        Assert.Equal((6002, 9), (StoredDefence()[1].id, StoredDefence()[1].lv));
        Assert.Equal([stays.id, 0, 0, 0], Arena.GetDefenceTeam());
        Assert.Equal([stays.id, 0, 0, 0], Arena.oldTeamList);
    }

    [Fact]
    public void DefendersOfTwoLineUpsThatWaitedBehindADrawAreAllKnown()
    {
        int[] heroes = [Some.Hero().id, Some.Hero(6002).id];
        // Uploads wait until release is called, so both line-ups are queued together and the
        // second could displace the first.
        var release = EventModule.Instance.Hold();
        foreach (int hero in heroes) ArenaModule.SendDefence(Arena.GetSelfDefenceInfo([hero, 0, 0, 0]), _ => { });

        release();
        game.Settle();

        Assert.All(heroes, hero => Assert.Contains(hero, DataModule.Defenders!));
    }

    [Fact]
    public void AReportCarriesTheDuelsLeftAndThePlaceAndWaitsForTheStatus()
    {
        List<AnalyticsEntry> entries = [];
        AnalyticsService.Sink = entries.Add;
        string rulesRead = EventReport.Get(EventReport.EventEnum.E_EXPLORE_ARENA_RULE_UI_ENTER).EventName;
        // The status is refused on the first visit, so the rules are opened while the number of
        // duels and the rank are unknown.
        game.Server.Spoil("pvp/status", Faults.Result(-1));
        var page = game.EnterArena();
        game.Dismiss();
        game.Press<ArenaFrame>(page.InfoBtn);
        Assert.True(page.Arena_illustrate.Active);

        page = game.StayAway(TimeSpan.Zero);
        // Uses up one duel, so the report has to carry the present number and not that of a fresh
        // day.
        Arena.SetChallengeCount();
        game.Settle();
        game.Press<ArenaFrame>(page.InfoBtn);

        // The rules were opened twice, yet one report is expected, with the values of the second
        // visit.
        var told = Assert.Single(entries, entry => entry.Service == "first" && entry.Subject == rulesRead).Properties!;
        Assert.Equal($"{Arena.TriesLeft} {page.UserPvpStatus!.rank}", $"{told["explore_arena_remain_times"]} {told["explore_arena_rank"]}");
    }

    [Fact]
    public void TheHubLeadsInAndTheBackKeyOut()
    {
        ExploreUI.Show();
        game.Run(1);
        game.Tap(game.Page<ExploreUI>().BattleBtn);
        game.Tap(game.InArena().backBtn);
        game.Page<ExploreUI>();
    }

    [Fact]
    public void ARefusedUploadLeadsBackToThePageAndNewRivals()
    {
        game.EnterArena();
        float before = Credit;
        game.Server.Spoil("pvp/battle/upload", Faults.Result(-1));

        var page = game.Duel(win: true);

        // Rivals are asked for twice, for the duel and again after the refusal; the credit stays
        // as it was.
        Assert.Equal((before, true, 2), (Credit, page.Arena_challenge.Active, Asked("pvp/battle/rival")));
        Assert.True(game.Stage.Camera!.Enabled);
    }

    [Fact]
    public void TheLastDuelOfTheDayEndsTheOfferAndNoOtherStarts()
    {
        while (Arena.TriesLeft > 1) Arena.SetChallengeCount();
        game.EnterArena();
        var page = game.Duel(win: false);
        Assert.False(page.Arena_challenge.Active);

        game.Press<ArenaFrame>(page.ChallengeBtn);
        var tip = game.Press<TipsFrame>(page.Rivals[0].challengeBtn);

        Assert.NotNull(tip);
        // One request for the duel and one for opening the list again; pressing a rival without
        // duels left brings a tip and no battle.
        Assert.Equal(2, Asked("pvp/battle/rival"));
        Assert.Same(page, ZovFrameManager.Instance!.FFrame);
    }

    [Fact]
    public void RefreshLeafsThroughAShortLastPageBeforeItAsksAgain()
    {
        var page = game.EnterArena();
        // Seven rivals at five to a page: the second page holds "5" and "6", and its other cells
        // must be off.
        Arena.PvpRivalinfo = new() { rival_list = [.. Enumerable.Range(0, 7).Select(i => new PvpRivalInfo { SplayerName = $"{i}" })] };
        game.Press<ArenaFrame>(page.ChallengeBtn);

        game.Press<ArenaFrame>(page.RefreshBtn);
        Assert.Equal(["5", "6"], page.Rivals.Where(cell => cell.Live).Select(cell => cell.Name.Value));
        Assert.DoesNotContain(page.Rivals, cell => cell.challengeBtn.Live);
        Assert.Equal(0, Asked("pvp/battle/rival"));

        // The list is used up, so this time the server is asked and the page starts again at 0
        // with five new rivals.
        game.Press<ArenaFrame>(page.RefreshBtn);
        Assert.Equal((0, 5), (page.RefreshIndex, page.Rivals.Count(cell => cell.challengeBtn.Live)));
    }

    [Fact]
    public void ABadgeIsWornFromItsFirstPointOn()
    {
        int second = ArenaRank.Get(2).Point;
        // One point below the second badge still gives the first, the exact number gives the
        // second, and the largest int stays at the last badge instead of running past it.
        Assert.Equal([1, 1, 2, ArenaRank.GetNum()], ((int[])[0, second - 1, second, int.MaxValue]).Select(Arena.GetCurRank));
    }

    /// <summary>Saves another defence than the main team, of one hero, which is still to be sent again.</summary>
    int LoseADefence(bool hadOne)
    {
        var (first, second) = (Some.Hero(), Some.Hero(6002));
        Some.Team(first);
        // The visit stores the main team as a defence; without it the server has none when the
        // save fails.
        if (hadOne) game.EnterArena();
        game.Server.Spoil("pvp/defend", Faults.NoConnection);
        Arena.SaveDefence([second.id, 0, 0, 0], () => { });
        // Long enough for the save to fail, and short enough that it has not been repeated yet.
        game.Run(1);
        return second.id;
    }

    /// <summary>
    /// Counts exact paths over the game so far, so a test that wants the calls of one step has to
    /// compare with an earlier count.
    /// </summary>
    int Asked(string path) => game.Server.Paths.Count(path.Equals);

    List<UserPvpDefence> StoredDefence()
    {
        PvpstatusRes? status = null;
        // Asks the server itself and not the client's copy. Settle lets the reply arrive; after a
        // refusal status would still be null and the test would fail here.
        ServerModule.Instance.GetUserPVPStatus(reply => status = reply.To<PvpstatusRes>(), ArenaModule.LogRefusal);
        game.Settle();
        return status!.def_lineup!;
    }

    /// <summary>
    /// Each call presses the button again and so reads a record opened at that moment; the latest
    /// duel comes first.
    /// </summary>
    List<ArenahistoryItem> History(ArenaFrame page) =>
        [.. game.Press<ArenaBattlerecordFrame>(page.HistoryInfoBtn).ItemParent.Children.Select(cell => cell.Get<ArenahistoryItem>()!)];
}
