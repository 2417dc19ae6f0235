/*
 * Drives the line-up window through a running game and checks that its cards, the stored team and
 * the figures on the field agree. A test opens the window with `game.LineUp`, taps cards or keys,
 * lets game time pass and then compares the window with the static modules and with
 * GameController. Team lists are positional, with 0 for an empty slot, so whole lists are compared
 * and not just who is in them. Server answers and queued events can be delayed or held, which
 * shows whether an edit survives until they arrive.
 */
using static ZovGame.GameController;

namespace Client.Tests;

public sealed class LineUpTests : IDisposable
{
    readonly Game game = Game.Home("veteran");

    static GameController World => GameController.Instance;
    static ArenaModule Arena => ArenaModule.Instance;
    /// <summary>
    /// Worked out anew at each read, one flag per slot in field order, so an empty second slot
    /// reads as true, false, true, true.
    /// </summary>
    static bool[] Standing => [.. World.FakeCreatueList.Select(figure => figure.Exists())];
    static bool TipShows => ZovFrameManager.Instance!.HaveFrame(FrameEnum.TipsFrame);

    public void Dispose() => game.Dispose();

    [Fact]
    public void ATappedCardLeavesOrJoinsTheTeamWhichIsStoredAtOnce()
    {
        var window = game.LineUp();
        var before = DataModule.GetTeamList();
        var member = window.Cells.First(cell => cell.HeroID == before[1]);
        var other = window.Cells.First(cell => !cell.Selected);

        // The team is full at this point, so the tap must change nothing. Comparing the whole
        // toast list also shows that no other toast came before.
        Tap(other);
        Assert.Equal(before, DataModule.GetTeamList());
        Assert.Equal(["ui_prebattle_full"], game.Toasts);

        Tap(member);
        Assert.Equal([true, false, true, true], Standing);
        Assert.Contains("3/4", window.TeamNumberText.Value);

        Tap(other);
        // The newcomer takes the gap and nobody moves up: from a, b, c, d, taking out b and adding
        // e gives a, e, c, d.
        Assert.Equal([before[0], other.HeroID, before[2], before[3]], DataModule.GetTeamList());
        Assert.Equal([true, true, true, true], Standing);
        Assert.True(other.Selected && !member.Selected);
    }

    /// <summary>A list that was made anew would begin at its top.</summary>
    [Fact]
    public void TheCardsStayAfterALevelUpUntilSomebodyIsBackFromAnErrand()
    {
        // The flag is set before the window opens, so the list starts without this hero's card.
        int away = DataModule.GetHeroDataDicOrder1().Values.Last().id;
        ErrandBoard.Flag([away], taken: true);
        var window = game.LineUp();
        game.Run(2);
        var card = window.Cells.First();

        HeroActions.LevelUp(card.HeroID, 1);
        game.Run(2);
        // Compares references, so a new card for the same hero would fail here.
        Assert.Same(card, window.Cells.First());
        Assert.DoesNotContain(window.Cells, cell => cell.HeroID == away);

        ErrandBoard.Flag([away], taken: false);
        // Clearing the flag comes first, so that the refresh after this level-up is the one that
        // finds the hero back.
        HeroActions.LevelUp(card.HeroID, 1);
        game.Run(2);
        Assert.Contains(window.Cells, cell => cell.HeroID == away);
    }

    /// <summary>The cards lie where that key was.</summary>
    [Theory]
    [InlineData(0.12f, 4)]
    [InlineData(0.5f, 2)]
    public void WhoTapsTheFightKeyAtHomeTooOftenSendsNobodyOff(float apart, int taps)
    {
        Some.Team([.. DataModule.GetHeroDataDicOrder1().Values.Take(Slots)]);
        // A copy, so that later changes to the stored list cannot alter the expected value.
        var before = DataModule.GetTeamList().ToArray();
        // Taken once, before the first tap, because the later taps must land on the same spot even
        // when another page has come up under it.
        var at = game.Middle(game.Page<HomeUI>().FightBtn.Node);
        for (; taps > 0; taps--)
        {
            // A drag of no distance lasting one frame is a tap on a bare point, whatever widget
            // lies there by then.
            game.Drag(at, by: default, Clock.Frame);
            game.Run(apart);
        }
        game.Run(0.7f);
        Assert.Equal(before, DataModule.GetTeamList());

        var window = game.Page<PreBattleFrame>();
        // The window must obey again after the wait: taking out the second of four leaves three.
        Tap(window.Cells.First(cell => cell.HeroID == before[1]));
        Assert.Contains("3/4", window.TeamNumberText.Value);
    }

    [Fact]
    public void WhoPicksACardRightAfterTheFightKeyIsHeard()
    {
        game.Tap(game.Page<HomeUI>().FightBtn);
        var window = game.Page<PreBattleFrame>();
        var card = window.Cells.First();
        // Ends as soon as a touch at the card's middle would hit this very card, so the tap below
        // comes at the first moment at which it can count.
        game.RunUntil(() => game.Stage.Pointer.Hit(game.Middle(card.Node))?.Node.GetAbove<HeroListItem>() == card, limit: 2);

        Tap(card);

        Assert.Contains("3/4", window.TeamNumberText.Value);
    }

    [Fact]
    public void WhoIsToldTwiceThatTheTeamIsFullAndMakesRoomIsHeard()
    {
        var window = game.LineUp();
        var other = window.Cells.First(cell => !cell.Selected);
        var member = window.Cells.First(cell => cell.Selected);

        // With a full team the first two touches are refused, the third makes room and the fourth
        // fills it. If the third or fourth were swallowed, the final selection would differ.
        foreach (var card in (HeroListItem[])[other, other, member, other])
        {
            game.Drag(game.Middle(card.Node), by: default, Clock.Frame);
            game.Run(0.2f);
        }

        Assert.True(other.Selected && !member.Selected);
    }

    [Fact]
    public void TapsDoNotWaitForASlowUpload()
    {
        var window = game.LineUp();
        Some.Change(() => DataModule.AutoHeroTeamUp = false);
        game.Server.Spoil("user/setmany", Faults.Late(2));
        // The array fixes the three cards beforehand, since each tap changes the `Selected` that
        // the query filters by. `game.Tap` is called directly so that the half second of the local
        // `Tap` does not pass in between.
        foreach (var cell in window.Cells.Where(cell => cell.Selected).Take(3).ToArray()) game.Tap(cell);
        // Three of four have left the field while the upload is still delayed. The stored team is
        // checked only after everything has settled.
        Assert.Single(Standing, stands => stands);

        game.Settle();
        Assert.Single(DataModule.GetTeamList(), id => id != 0);
    }

    /// <summary>As while a letter's goods are on their way.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NeitherTheFightNorTheWayBackWaitsForTheServer(bool fights)
    {
        var window = game.LineUp();
        // The expected team is built before the tap, with the second slot emptied: a, b, c, d
        // becomes a, 0, c, d.
        int[] team = [DataModule.GetTeamList()[0], 0, .. DataModule.GetTeamList()[2..]];
        // The returned action ends the hold, so the edit and the way out both happen before it is
        // called.
        var release = EventModule.Instance.Hold();
        Tap(window.Cells.First(cell => cell.HeroID == DataModule.GetTeamList()[1]));

        Tap(fights ? window.FightBtn : window.BackBtn);
        if (fights) Assert.Equal(3, Fights.Standing(CreatureType.partner).Count);
        else game.Page<HomeUI>();
        release();
        // Gives the held work time to run, as it could still overwrite the edited team.
        game.Run(0.5f);

        Assert.Equal(fights, World.IsFight);
        Assert.Equal(team, DataModule.GetTeamList());
    }

    [Fact]
    public void AHeroWhoIsDrawnLateDoesNotUndoWhatTheLineUpHasChangedMeanwhile()
    {
        var window = game.LineUp();
        int[] team = [DataModule.GetTeamList()[0], 0, .. DataModule.GetTeamList()[2..]];
        var release = EventModule.Instance.Hold();
        Tap(window.Cells.First(cell => cell.HeroID == DataModule.GetTeamList()[1]));
        // The draw enters after the tap, yet through `PutFirst` and while the hold lasts. The
        // emptied slot must stay empty both in the fight and in the stored team.
        EventModule.Instance.PutFirst(() => ItemModule.Instance.GetDrop([new(6001, 1)]));

        release();
        game.Run(0.5f);
        Tap(window.FightBtn);

        Assert.Equal(3, Fights.Standing(CreatureType.partner).Count);
        Assert.Equal(team, DataModule.GetTeamList());
    }

    [Fact]
    public void ASecondHeroOfOneCreatureAndAnEmptyTeamAreRefusedWithATip()
    {
        var first = DataModule.GetTeamHeroes()[0];
        Some.Team(first);
        Some.Change(() => DataModule.AutoHeroTeamUp = false);
        // Same creature, level and star as the one hero in the team, but with an id of its own.
        // Had he been let in, `teamNum` would be 2.
        var twin = Some.Hero(first.c, first.l, first.s);
        var window = game.LineUp();

        Tap(window.Cells.First(cell => cell.HeroID == twin.id));
        Assert.True(TipShows);
        Assert.Equal(1, window.teamNum);

        // The first tip has to go, or the next check for a tip would pass on the old one.
        ZovFrame.HideFrame(FrameEnum.TipsFrame);
        game.Run(0.5f);
        // Empties the team through the button on the figure instead of through a card.
        Tap(World.FakeCreatueList[0]!.GetBelow<FakeCreatureUI>()!.TeamDownBtn);
        Tap(window.FightBtn);
        Assert.True(TipShows);
        Assert.False(World.IsFight);
        Assert.DoesNotContain(window.Cells, cell => cell.Selected);
    }

    [Fact]
    public void HarmonyNeedsAllFourOfOneElement()
    {
        Outing.Harmony(CreatureElement.wind, level: 130);
        var window = game.LineUp();
        Assert.True(window.FourSame.Active && !window.FourUnSame.Active);

        // One tap breaks the set of four, and the two marks must change places.
        Tap(window.Cells.First());
        Assert.True(!window.FourSame.Active && window.FourUnSame.Active);
    }

    [Fact]
    public void ATowerListsItsElementFirstAdmitsNoOtherAndKeepsItsOwnTeam()
    {
        var main = DataModule.GetTeamList();
        var window = game.LineUp(Outing.ToTower(TowerAttribute.water));
        Assert.Equal(("Floor 1", "Water Tower"), (window.TaskLvText.Value, window.ThemeIDText.Value));
        bool[] water = [.. window.Cells.Select(cell => DataModule.GetHeroData(cell.HeroID)!.ele() == (int)CreatureElement.water)];
        // Descending order puts true before false, so true, true, false passes and true, false,
        // true fails: no other element may stand before a water card.
        Assert.Equal(water.OrderDescending(), water);
        Assert.Equal(water, window.Cells.Select(cell => cell.Node.Get<Button>()!.Interactable));

        Tap(window.Cells.First());
        // The first pick goes to the first slot of the tower's own team, while the main team stays
        // as it was.
        Assert.Equal([window.Cells.First().HeroID, 0, 0, 0], DataModule.GetTowerTeamList(TowerAttribute.water));
        Assert.Equal(main, DataModule.GetTeamList());
    }

    [Theory]
    [InlineData("challenge", true)]
    [InlineData("challenge", false)]
    [InlineData("tower", false)]
    [InlineData("arena", true)]
    [InlineData("arena", false)]
    [InlineData("defence", true)]
    public void EveryWayOutBringsHomeBack(string mode, bool byBackKey)
    {
        // Noted before the window opens, because leaving must bring the camera back to within 0.02
        // of this place.
        var view = game.Stage.Camera!.Node.WorldPosition;
        var window = game.LineUp(mode switch
        {
            "challenge" => Outing.ToChallenge,
            "tower" => Outing.ToTower(TowerAttribute.fire),
            "arena" => Outing.ToArena,
            _ => Outing.ToDefence,
        });
        Tap(window.OpenToggle);

        if (byBackKey) game.Tap(window.BackBtn); else ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(1);

        // Turning the page leads home in every mode. Of the modes tried with the back key,
        // challenge returns to its task page, arena and defence to the arena page.
        var page = !byBackKey ? FrameEnum.HomeUI : mode == "challenge" ? FrameEnum.SpTaskUI : FrameEnum.ArenaFrame;
        Assert.Equal(page, ZovFrameManager.Instance!.FFrame?.FrameEnum);
        Assert.True(World.GetMachine()!.Active);
        Assert.Equal([true, true, true, true], Standing);
        Assert.DoesNotContain(World.FakeArenaCreatueList, figure => figure.Exists());
        Assert.Equal(DataModule.GetTeamList(), World.GetTeamListInCurScene());
        Assert.InRange(Vector3.Distance(view, game.Stage.Camera.Node.WorldPosition), 0, 0.02f);
    }

    [Theory]
    [InlineData("saved")]
    [InlineData("refused")]
    [InlineData("left")]
    [InlineData("pushed aside")]
    public void ADefenceStandsOnlyOnceTheServerHasIt(string outcome)
    {
        // A defence of one hero leaves slots free, so the tap on an unselected card can add
        // somebody.
        Arena.UserPvpStatus = new() { def_lineup = [UserPvpDefence.Of(DataModule.GetTeamList()[0], pos: 1)!] };
        var before = Arena.GetDefenceTeam();
        var window = game.LineUp(Outing.ToDefence);
        Tap(window.Cells.First(cell => !cell.Selected));
        // Copied, because the window's own list may change once it is left.
        List<int> edited = [.. window.teamlist];
        if (outcome == "refused") game.Server.Spoil("pvp/defend", Faults.Result(-1));

        if (outcome == "pushed aside") LotteryFrame.TurnTo(LotteryFrame.Tag.equip);
        else Tap(outcome == "left" ? window.BackBtn : window.FightBtn);
        game.Run(1);

        // Without a real edit the two lists would be equal, and the next check could not tell
        // saving from discarding.
        Assert.NotEqual(before, edited);
        Assert.Equal(outcome == "saved" ? edited : before, Arena.GetDefenceTeam());
        Assert.Equal(Arena.GetDefenceTeam(), Arena.oldTeamList);
        Assert.Equal(outcome == "refused", TipShows);
    }

    /// <summary>It is still on its way when he looks at it again, and thinks better of a change that must wait for a late draw.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ADefenceOnItsWayToTheServerStandsWhenLaterEditsAreLeft(bool byBackKey)
    {
        Arena.UserPvpStatus = new() { def_lineup = [UserPvpDefence.Of(DataModule.GetTeamList()[0], pos: 1)!] };
        var window = game.LineUp(Outing.ToDefence);
        Tap(window.Cells.First(cell => !cell.Selected));
        List<int> saved = [.. window.teamlist];
        // The answer is late by 4 and only 1 has passed when the window opens again, so the saved
        // team must show before the server has replied.
        game.Server.Spoil("pvp/defend", Faults.Late(4));
        game.Tap(window.FightBtn);
        game.Run(1);

        window = game.LineUp(Outing.ToDefence);
        Assert.Equal(saved, window.teamlist);
        var release = EventModule.Instance.Hold();
        Tap(window.Cells.First(cell => !cell.Selected));
        if (byBackKey) game.Tap(window.BackBtn); else LotteryFrame.TurnTo(LotteryFrame.Tag.equip);
        // Long enough for the late answer to arrive while the second edit is still held. Only then
        // is the hold released.
        game.Run(4);
        release();
        game.Settle();

        Assert.Equal(saved, Arena.GetDefenceTeam());
        Assert.Equal(saved, Arena.oldTeamList);
    }

    [Fact]
    public void ANewHeroJoinsTheListButASecondRefreshWithinASecondIsDropped()
    {
        var window = game.LineUp();
        int cells = window.Cells.Count();

        Some.Hero();
        NoticeTool.Broadcast(NoticeEnum.HERO_LIST_UI_REFRESH);
        game.Run(0.6f);
        Some.Hero();
        // Comes 0.6 seconds after the first broadcast. The second hero is still missing another
        // 0.6 seconds later, so the count grows by one and not by two.
        NoticeTool.Broadcast(NoticeEnum.HERO_LIST_UI_REFRESH);
        game.Run(0.6f);

        Assert.Equal(cells + 1, window.Cells.Count());
    }

    [Fact]
    public void ALongPressOnACardChangesNoTeam()
    {
        var window = game.LineUp();

        game.Hold(window.Cells.First().Node, seconds: 1);

        Assert.True(ZovFrameManager.Instance!.HaveFrame(FrameEnum.HeroDetailFrame));
        // The press must not count as a tap as well, which would leave three.
        Assert.Equal(4, window.teamNum);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AHeroWhoIsDismissedFromHisCardLeavesListAndFieldAlsoJustAfterAnotherRefresh(bool tower)
    {
        // A water hero, so that the water tower admits him too.
        var row = CreatureData.All.First(row => row.isHero && row.Element == (int)CreatureElement.water);
        Some.Hero(row.ID);
        int leaving = Some.Hero(row.ID).id;
        var window = game.LineUp(tower ? Outing.ToTower(TowerAttribute.water) : null);
        window.TeamAdd(leaving, slot: 3);
        // Slot 3 is the last of four, counted from zero, so the first three ids stay and a 0
        // follows.
        int[] staying = [.. window.teamlist[..3], 0];

        NoticeTool.Broadcast(NoticeEnum.HERO_LIST_UI_REFRESH);
        // Follows the broadcast with no time between, so the card must vanish even though a
        // refresh has only just been asked for.
        HeroActions.Resolve(leaving);
        game.Run(0.9f);

        Assert.Null(DataModule.GetHeroData(leaving));
        Assert.DoesNotContain(window.Cells, cell => cell.HeroID == leaving);
        Assert.Equal(staying, window.teamlist);
        Assert.Equal(staying.Select(id => id != 0), Standing);
    }

    /// <summary>
    /// The half second lets window and field catch up before the next check. Tests about quick or
    /// early touches go through `game` instead.
    /// </summary>
    void Tap(Component widget)
    {
        game.Tap(widget);
        game.Run(0.5f);
    }
}
