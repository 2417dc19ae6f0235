/*
 * Plays the tower page through its own buttons and checks which floors can be fought, what a win
 * pays and which team is sent. The constructor starts the game from a saved "level40" home. A test
 * usually sets a tower's level with Stand, opens the page with Open and then fights, either with
 * Fight on the one open floor or with SetOutIn, which builds an element team first. The helpers
 * share the game field and read the window through Page, so the tower page must be open whenever
 * Page is used.
 */
using static ZovGame.ConfigInGame;

namespace Client.Tests;

public sealed class TowerTests : ExploreTest
{
    const string SetScore = "user/tower_score_set";

    public TowerTests() => game = Game.Home("level40");

    /// <summary>
    /// Looked up anew at each read, so it follows a page that was closed and opened again. The cast
    /// throws while a window of another type is open.
    /// </summary>
    static DustTaskUI Page => (DustTaskUI)OpenPage!;
    /// <summary>
    /// Numbers of the floors whose button can be pressed, in page order; empty when there is
    /// nothing to fight.
    /// </summary>
    static int[] OpenFloors => [.. Page.Floors.Where(floor => floor.Btn.Live).Select(floor => floor.Floor)];

    [Theory]
    [InlineData(0, 2, 1, "won")]
    [InlineData(20, 22, 13, "lost")]
    [InlineData(20, 22, 13, "given up")]
    public void OnlyTheNextFloorIsOpenAndOnlyAWinClimbsAndPays(int level, int top, int lowest, string end)
    {
        // With level 20 the page lists floors 22 down to 13, and only 21 is open. A win opens 22
        // and pays the dust of floor 21; a defeat or giving up leaves 21 open and pays nothing.
        Stand(Tower.Dust, level);
        Open();
        Assert.Equal((top, lowest), (Page.Floors[0].Floor, Page.Floors[^1].Floor));
        Assert.Equal([level + 1], OpenFloors);
        int dust = DataModule.Dust;

        Fight(end);

        Assert.Equal([level + (end == "won" ? 2 : 1)], OpenFloors);
        Assert.Equal(dust + (end == "won" ? DustOn(level + 1) : 0), DataModule.Dust);
    }

    [Fact]
    public void EachElementTowerKeepsItsOwnTeamAndLevelAndLeavesTheMainTeamAlone()
    {
        (Tower Tower, CreatureElement Element)[] visits =
            [(Tower.Water, CreatureElement.water), (Tower.Wind, CreatureElement.wind), (Tower.Fire, CreatureElement.fire)];
        // Copied into an array of its own, so a later change to the live list cannot change the
        // expected value too.
        int[] mainTeam = [.. DataModule.GetTeamList()];
        var sent = new Dictionary<Tower, int>();

        foreach (var (tower, element) in visits)
        {
            sent[tower] = SetOutIn(element);
            Assert.Equal((int)element, DataModule.GetHeroData(sent[tower])!.ele());
            Finish("won");
            Reach<DustTaskUI>();
            Assert.True(TabOf(element).IsOn);
        }

        Reopen();
        // Zeros are empty places in a team. What remains must be just the one hero sent to that
        // tower, and the next check wants level 1 for the three visited towers and 0 for the
        // others.
        Assert.All(sent, visit => Assert.Equal([visit.Value], DataModule.GetTowerTeamList(visit.Key.Attribute).Where(id => id != 0)));
        Assert.All(Tower.All, tower => Assert.Equal(sent.ContainsKey(tower) ? 1 : 0, tower.Level));
        Assert.Equal(mainTeam, DataModule.GetTeamList());
    }

    [Fact]
    public void OnATowerThatIsClimbedNobodyIsToldWhoMayEnter()
    {
        // Fire stands at the full count of its table, so its tab shows the top message. Wind was
        // not climbed and still shows the element hint.
        Stand(Tower.Fire, DustFightData1.GetNum());
        Open();
        Tap(Page.Fire);
        Assert.Equal("tips_tower_top", ((TextEx)Page.Sentence).storekey);

        Tap(Page.Wind);
        Assert.Equal("ui_towers_element", ((TextEx)Page.Sentence).storekey);
    }

    [Fact]
    public void AChallengeIsFoughtWithTheMainTeamWhicheverTowerWasSeenLast()
    {
        Open();
        Tap(Page.Fire);
        Tap(Page.BackBtn);
        Tap(Reach<ExploreUI>().GoldBtn);

        Assert.Equal(DataModule.GetTeamList(), game.LineUp(() => game.Tap(Reach<SpTaskDragon>().FightBtn)).teamlist);
    }

    [Theory]
    [InlineData(CreatureElement.fire, "lost")]
    [InlineData(CreatureElement.wind, "given up")]
    [InlineData(CreatureElement.water, "lost")]
    public void ADefeatInAnElementTowerLeadsBackToTheSameFloor(CreatureElement element, string end)
    {
        int dust = DataModule.Dust;
        SetOutIn(element);

        Finish(end);
        Reach<DustTaskUI>();

        Assert.True(TabOf(element).IsOn);
        Assert.Equal([1], OpenFloors);
        Assert.Equal((dust, 0), (DataModule.Dust, Tower.AllLevels));
    }

    [Fact]
    public void ADefeatsShortcutLeavesTheTowersTeamBehind()
    {
        SetOutIn(CreatureElement.fire);
        game.Lose();
        game.Tap(game.Result<BattleResultFrame>().ToLotteryBtn);
        Reach<LotteryFrame>();

        // As the tip of a hero who lacks gold does it: past the hub and past home.
        ChallengeMode.Boss.Show();
        var boss = Reach<SpTaskDragon>();

        Assert.Equal(DataModule.GetTeamList(), game.LineUp(() => game.Tap(boss.FightBtn)).teamlist);
    }

    [Theory]
    [InlineData("visits again")]
    [InlineData("starts again")]
    public void AFloorWhoseScoreGotLostIsNotOfferedTwice(string player)
    {
        Open();
        int dust = DataModule.Dust;
        // The win is paid while its score gets zero results, so the level stays 0. Floor 1 must
        // not open again meanwhile, or its reward could be earned twice.
        game.Server.Spoil(SetScore, Faults.Result(0), Faults.Result(0), Faults.Result(0));

        Fight("won");
        Assert.Equal(0, Tower.Dust.Level);
        Assert.Empty(OpenFloors);

        game.Server.Calm();
        if (player == "starts again")
        {
            Reopen();
            Open();
        }
        else
        {
            Tap(Page.BackBtn);
            Tap(Reach<ExploreUI>().DustBtn);
        }
        // Either way back ends at floor 2 with the dust of floor 1 paid once.
        Assert.Equal([2], OpenFloors);
        Assert.Equal(dust + DustOn(1), DataModule.Dust);
    }

    /// <summary>
    /// Losing either upload still leaves the win restorable, so floor 2 is open and the dust is
    /// kept. Only when the device's copy is deleted as well do both go, leaving floor 1 open and
    /// the old dust.
    /// </summary>
    [Theory]
    [InlineData(SetScore, false, 1)]
    [InlineData("user/setmany", false, 1)]
    [InlineData("user/setmany", true, 0)]
    public void ClosingTheGameWhileHalfOfAWinIsUnderWayKeepsFloorAndRewardOrNeither(string lost, bool deviceLost, int floorsWon)
    {
        Open();
        int dust = DataModule.Dust;
        game.SetOut(() => game.Tap(Page.Floors[^1].Btn));
        game.Settle();
        game.Server.Spoil(lost, Enumerable.Repeat(Faults.NoConnection, 9));
        // Stops as soon as the reward shows in the dust, so the game is closed shortly afterwards
        // with the win's uploads still failing.
        game.RunUntil(() =>
        {
            Fights.Fell(CreatureType.enimy);
            return DataModule.Dust > dust;
        });
        game.Run(0.2f);

        // The copy's key contains the Gid, so it is built before the relaunch. The deletion has to
        // come before Arrive, where the start goes on.
        string copy = "Unsaved" + CoreDataModule.Instance.Gid;
        game = game.Relaunch();
        if (deviceLost) game.Stage.Preferences.Delete(copy);
        game.Server.Calm();
        game.Arrive().Run(2);
        Open();

        Assert.Equal([floorsWon + 1], OpenFloors);
        Assert.Equal(dust + floorsWon * DustOn(1), DataModule.Dust);
    }

    [Fact]
    public void TheTopFloorIsWonOnce()
    {
        Stand(Tower.Dust, DustFightData.GetNum() - 1);
        Open();

        Fight("won");

        Assert.Empty(OpenFloors);
        Assert.All(Page.Floors, floor => Assert.True(floor.Lights.Live && !floor.MsgGo.Live && !floor.MaskGo.Live));
    }

    [Fact]
    public void OnePressCollectsEveryReachedStepOfTheFundAndThePaidSideWantsThePurchase()
    {
        var steps = FundFrameData.All.Take(3).ToList();
        // The fund counts the towers together: one level short in Dust plus one level in Wind just
        // reaches the third step.
        Stand(Tower.Dust, steps[^1].NeedLevel - 1);
        Stand(Tower.Wind, 1);
        Open();
        var fund = game.Enter<GrowthFundWindow>(Page.FundBtn);
        var rows = fund.FundParent.AllBelow<FundItemLong>().ToList();
        int diamonds = DataModule.Diamond;

        // The fourth step is not reached, so pressing it pays nothing. Pressing the third then
        // collects all three, and a second press adds neither diamonds nor an upload.
        Tap(rows[3].Free.GetBtn);
        Assert.Equal(diamonds, DataModule.Diamond);
        int uploads = Uploads;
        Tap(rows[2].Free.GetBtn);
        CloseRewards();
        Tap(rows[2].Free.GetBtn);
        diamonds += steps.Sum(step => step.FreeRewardNum.Sum(amount => amount.Value));
        Assert.Equal((diamonds, uploads + 1), (DataModule.Diamond, Uploads));
        var dot = Page.FundBtn.Node.GetBelow<Redpoint>()!.Node.Get<Image>()!;
        Assert.False(dot.Enabled);

        Tap(rows[2].Pay.GetBtn);
        Assert.Equal(diamonds, DataModule.Diamond);
        game.Answer();
        game.RunUntil(() => !fund.BuyBtn.Node.Active);
        game.Run(1);
        // The purchase makes the paid rewards collectable, so the dot that went out after the free
        // ones lights again.
        Assert.True(dot.Enabled);
        if (game.Shows(FrameEnum.GetItemsFrame)) CloseRewards();
        // Read afresh, because the purchase may have changed the diamonds by itself.
        diamonds = DataModule.Diamond + steps.Sum(step => step.PaymentRewardNum.Sum(amount => amount.Value));
        Tap(rows[2].Pay.GetBtn);

        Reopen();
        Assert.Equal(diamonds, DataModule.Diamond);
        Assert.Equal([true, true, true, false], FundFrameData.All.Take(4).Select(step => GrowthFundDataMgr.IsClaimed(step, paid: true)));
    }

    [Fact]
    public void TheBoardsShowWhatTheServerRanksAndNamesAsTheyAreWritten()
    {
        const string twoClimbers = """
            {"result":1,"ranked_users":[{"rank":1,"score":9,"SplayerName":"<color=red>Mo</color>","hero_id":[0,6002,99,6003,6004]},
            {"rank":2,"score":3,"SplayerName":"cancel"}]}
            """;
        Stand(Tower.Dust, DustFightData.GetNum());
        Stand(Tower.Wind, 2);
        Open();
        var board = game.Enter<RankWindow>(Page.RankBtn);
        int lines = board.Downinfo!.ranked_users!.Count;
        Assert.True(lines > 0);
        Assert.Equal($"Floors: {DustFightData.GetNum() + 2}", board.Mine.Level.Value);

        // The first reply fills the two top places and the second, without a list, leaves the
        // player unranked. Of the heroes 0, 6002, 99 and 6003 only the second and fourth get an
        // icon.
        game.Server.Spoil("tower_top", Faults.Reply(twoClimbers), Faults.Reply("""{"result":1}"""));
        Tap(board.Fire);
        Assert.Equal((false, "cancel", false), (board.FirstObj.Name.Rich, board.SecondObj.Name.Value, board.ThirdObj.Live));
        Assert.Equal([false, true, false, true], board.FirstObj.IconList.Select(icon => icon.Live));
        Assert.Equal(("Unranked", 0), (board.Mine.Rank.Value, board.ItemParent.Children.Count));

        Tap(board.NomalTower);
        Assert.Equal(("1", DataModule.Name), (board.Mine.Rank.Value, board.FirstObj.Name.Value));
        Tap(board.All);
        // The three top places have objects of their own, so the list starts at 4: seven lines
        // would read 4 to 10.
        Assert.Equal(Enumerable.Range(4, lines).Select(place => $"{place}"), board.ItemParent.AllBelow<RankItem>().Select(line => line.Rank.Value));
    }

    [Fact]
    public void AnAnswerForABoardThatIsNoLongerChosenIsPassedOver()
    {
        Open();
        var board = game.Enter<RankWindow>(Page.RankBtn);
        Tap(board.Water);
        game.Run(1);
        string[] Names() => [board.FirstObj.Name.Value, .. board.ItemParent.AllBelow<RankItem>().Select(row => row.Name.Value)];
        var water = Names();
        Tap(board.All);
        // Both answers are late, so Fire's arrives when Water is already chosen again. Had it been
        // shown, the names would differ from those noted before.
        game.Server.Spoil("tower_top", Faults.Late(3), Faults.Late(3));

        game.Tap(board.Fire);
        game.Run(1);
        game.Tap(board.Water);
        game.Run(6);

        Assert.Equal(water, Names());
    }

    /// <summary>
    /// Adds up only the dust among a floor's drops; a floor without any gives 0.
    /// </summary>
    static int DustOn(int floor) => ItemTools.GetDrops(DustFightData.Get(floor).BreakDropID)
        .Where(stack => stack.ItemType == ItemData.ItemEnum.Dust).Sum(stack => stack.Value);

    static Toggle TabOf(CreatureElement element) =>
        element switch { CreatureElement.fire => Page.Fire, CreatureElement.wind => Page.Wind, _ => Page.Water };

    /// <summary>Sends one hero onto the first floor of an element's tower, and tells which.</summary>
    int SetOutIn(CreatureElement element)
    {
        if (OpenPage is not DustTaskUI) Open();
        // The new hero guarantees that the line-up has a card of this element to press.
        Some.Hero(CreatureData.All.First(row => row.isHero && row.Element == (int)element).ID, level: 60);
        Tap(TabOf(element));
        var lineUp = game.LineUp(() => game.Tap(Page.Floors[^1].Btn));
        Tap(lineUp.ItemParent.AllBelow<HeroListItem>().First(card => card.Live));
        // Single throws unless exactly one place is filled, so the tower's team must be empty
        // beforehand.
        int hero = lineUp.teamlist.Single(id => id != 0);
        game.Tap(lineUp.FightBtn);
        Reach<BattleBottomFrame>();
        return hero;
    }

    /// <summary>
    /// Sets the level directly, without a fight, and lets the change settle. Tests call it before
    /// Open so that the page is built from the new level.
    /// </summary>
    void Stand(Tower tower, int level)
    {
        DataModule.SetSpTaskLv(tower.Type, level);
        game.Settle();
        game.Run(0.5f);
    }

    void Open()
    {
        Tap(Hub().DustBtn);
        Reach<DustTaskUI>();
    }

    /// <summary>
    /// Needs the tower page open with exactly one live floor, since Single throws on none or
    /// several. It ends on the tower page again, ready for the next check.
    /// </summary>
    void Fight(string end)
    {
        game.SetOut(() => game.Tap(Page.Floors.Single(floor => floor.Btn.Live).Btn));
        Finish(end);
        Reach<DustTaskUI>();
        game.Run(2);
    }
}
