/*
 * Drives a whole client through carries, drops, slow or refused uploads and rebuilt worlds, and
 * checks that the team list and the figures on the map still agree. Each test gets a fresh running
 * game, and its starting team is kept as the measure for what follows. Swap carries one hero onto
 * another slot and lets the figures settle; AssertShown then compares both the data and the scene
 * with the expected order. Tests that care about saving reopen the game and compare once more.
 */
using System.Numerics;

namespace Client.Tests;

public sealed class BandTests : IDisposable
{
    /// <summary>
    /// Field initializers run in textual order, so the game must stay above the band, which reads
    /// the team list of the running game.
    /// </summary>
    readonly Game game = Game.Home();
    /// <summary>
    /// The spread makes a copy, so this keeps the starting order while the tests change the team.
    /// </summary>
    readonly int[] band = [.. DataModule.GetTeamList()];

    static GameController World => GameController.Instance;

    /// <summary>
    /// What Swap(2, 1) should leave: slots 1 and 2 trade places, so [a, b, c, d] becomes [a, c, b,
    /// d].
    /// </summary>
    int[] Swapped => [band[0], band[2], band[1], band[3]];

    public void Dispose() => game.Dispose();

    [Fact]
    public void AtHomeNobodyCanBeDragged()
    {
        // There is no LineUp before this carry, so it is tried on the home page, where no drag may
        // begin.
        game.Carry(2, 1);
        game.Run(0.5f);
        Assert.False(World.Drag.Carrying);

        game.Drop();
        game.Run(0.5f);
        AssertShown(band);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ASwapIsStillThereAfterReopening(bool refusedOnce)
    {
        // In the refused case the upload gets status 500, so the swap has to outlive a failed
        // save.
        if (refusedOnce) game.Server.Spoil("user/setmany", Faults.Status(500));

        Swap(2, 1);
        AssertShown(Swapped);
        if (refusedOnce)
        {
            // After a refusal the game gets another notice and time to settle before it is
            // reopened.
            NoticeTool.Broadcast(NoticeEnum.UPDATE_DAILYTASK, 1, 1);
            game.Settle();
        }

        using var again = game.Reopen();
        AssertShown(Swapped);
    }

    [Fact]
    public void ASwapIsNotUndoneByAFillFromBeforeIt()
    {
        Some.Change(() => DataModule.AutoHeroTeamUp = true);
        // The answer to the upload is held back for 3 while the automatic fill and then the swap
        // take place. Running for 4 after the swap outlasts it, so a late result of the fill would
        // show as a changed order.
        game.Server.Spoil("user/setmany", Faults.Late(3));
        NoticeTool.Broadcast(NoticeEnum.UPDATE_DAILYTASK, 1, 1);
        HeroModule.Instance.AutoHeroTeam();

        Swap(2, 1);
        game.Run(4);

        AssertShown(Swapped);
        using var again = game.Reopen();
        AssertShown(Swapped);
    }

    [Fact]
    public void TheOtherHeroMakesRoomAndGoesBackWhenTheDragMovesOn()
    {
        game.LineUp();
        game.Carry(2, 1);
        game.Run(0.5f);
        // While hero 2 hovers over slot 1, the figure of slot 1 waits at place 2 and the light
        // marks the slot under the pointer.
        Assert.Equal(Place(2), World.FakeCreatueList[1]!.WorldPosition);
        Assert.Equal((Place(1), true), (World.Drag.EffectGoSelectedLight!.WorldPosition, World.Drag.EffectGoSelectedLight.Active));

        // The release is a third of the stage's width to the right of slot 1, away from the slot
        // just lit, so both heroes must return.
        game.Stage.Pointer.Release(game.Over(1) + new Vector2(game.Stage.Size.X / 3, 0));
        game.Run(1);

        AssertShown(band);
        Assert.False(World.Drag.EffectGoSelectedLight.Active);
    }

    [Fact]
    public void NobodyJumpsWhenTheFiguresAreBuiltAnewAtTheDrop()
    {
        game.LineUp();
        game.Carry(2, 1);
        var before = Seen();

        game.Drop();
        game.Frame();

        Assert.Equal(Swapped, DataModule.GetTeamList());
        // The figures are compared by name, since their objects may have been replaced at the
        // drop. Just one frame has passed, so a figure put down elsewhere would be farther off
        // than 0.12.
        Assert.All(Seen(), figure => Assert.InRange(Vector3.Distance(figure.Value, before[figure.Key]), 0, 0.12f));

        // Measures the body inside the figure. ToDictionary throws on equal keys, so the four
        // figures need different names.
        static Dictionary<string, Vector3> Seen() => World.FakeCreatueList.ToDictionary(figure => figure!.Name, figure => figure!.Find("body")!.WorldPosition);
    }

    [Fact]
    public void AHeroMovesToAnEmptySlotEvenWithAFlickOfTheMouse()
    {
        // Leaves one hero in slot 0, with automatic filling off so that the other slots stay
        // empty. The figures are then rebuilt to match before the line-up opens.
        Some.Team(DataModule.GetHeroData(band[0]));
        Some.Change(() => DataModule.AutoHeroTeamUp = false);
        World.CreateFakeCreatures();
        game.LineUp();

        game.Drag(game.Over(0), game.Over(3) - game.Over(0), seconds: 0.04f);
        game.Run(1);

        AssertShown([0, 0, 0, band[0]]);
    }

    [Fact]
    public void SwapsDuringASlowUploadShowAtOnceAndAreAllKept()
    {
        // Traced from [a, b, c, d]: swapping 2 and 1 gives [a, c, b, d], 0 and 3 gives [d, c, b,
        // a], and 0 and 1 gives [c, d, b, a].
        int[] last = [band[2], band[3], band[1], band[0]];
        game.Server.Spoil("user/setmany", Faults.Late(4));

        Swap(2, 1);
        Swap(0, 3);
        AssertShown([band[3], band[2], band[1], band[0]]);
        Swap(0, 1);
        AssertShown(last);
        game.Settle();

        using var again = game.Reopen();
        AssertShown(last);
    }

    [Fact]
    public void RebuildingTheWorldInMidDragSwapsNobody()
    {
        game.LineUp();
        game.Carry(2, 1);

        // The world is rebuilt while the pointer is still down, so the drop one frame later must
        // not act on the old drag.
        World.ToMainFrameState([FrameEnum.HomeUI]);
        game.Frame();
        game.Drop();
        game.Run(1);

        AssertShown(band);
        Assert.False(World.Drag.EffectGoSelectedLight!.Active);
    }

    [Fact]
    public void BackFromATowerADragChangesTheMainTeam()
    {
        // Sets the tower attribute by hand instead of playing a tower. After the turn to the home
        // page, a swap must reach the list that AssertShown reads.
        World.TA = GameController.TowerAttribute.fire;
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(1);

        Swap(2, 1);

        AssertShown(Swapped);
    }

    [Fact]
    public void TheBandStillHasItsBadgesAfterARewardAndAfterADismissal()
    {
        ZovFrame.ShowFrame(FrameEnum.GetItemsFrame, [new List<ItemObj> { new(ItemTools.ID_Gold, 1) }]);
        game.Run(4);
        game.Tap(game.Window<GetItemsFrame>().close);
        game.Run(1);
        AssertBadges();

        // The dismissed hero is a newly made second one of the first member's kind, so the band
        // itself loses nobody.
        HeroActions.Resolve(Some.Hero(DataModule.GetHeroData(band[0])!.c).id);
        game.Run(1);
        AssertBadges();

        static void AssertBadges() =>
            Assert.All(World.FakeCreatueList, figure => Assert.True(figure!.GetBelow<FakeCreatureUI>()!.UpgradeBtn.Live));
    }

    [Fact]
    public void TheArenasFartherCameraStillFindsTheSlots()
    {
        // Opening the arena's line-up first means that Swap no longer finds the home page and
        // won't open the ordinary one.
        game.LineUp(Outing.ToArena);

        Swap(2, 1);

        AssertShown(Swapped);
    }

    [Fact]
    public void AfterADuelTheBandsBadgesAreAsLargeAtHomeAsBefore()
    {
        float before = BadgeWidth();
        game.SetOut(Outing.ToArena);
        // A canned answer to the duel's upload lets the fight be ended by hand on the next line.
        game.Server.Spoil("pvp/battle/upload", Faults.Reply("""{"result":1}"""));
        World.roomFight!.TaskFinish(true);
        game.Tap(game.Result<BattleResultFrame>().Back2MainBtn_1);
        game.Page<ArenaFrame>();

        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(1);

        // The comparison is exact, so any scale left over from the arena fails.
        Assert.Equal(before, BadgeWidth());

        static float BadgeWidth() => World.FakeCreatueList[0]!.GetBelow<FakeCreatureUI>()!.Tag.Node.Parent!.Scale.X;
    }

    [Fact]
    public void TheLevelBadgeFollowsTheGoldAndTheRemoveButtonNeedsAFifthHero()
    {
        var tag = World.FakeCreatueList[0]!.GetBelow<FakeCreatureUI>()!;
        Assert.True(tag.UpgradeBtn.Node.Active);
        Some.Change(() => DataModule.Gold = 0);
        // Setting the gold alone is followed by this call, which brings the new value to the badge
        // before it is checked.
        DataModule.ApplyValueChangedToUI();
        Assert.False(tag.UpgradeBtn.Node.Active);

        World.ActiveFakeBtn(FrameEnum.PreBattleFrame);
        Assert.False(tag.TeamDownBtn.Node.Active);
        Some.Hero(6005);
        // The buttons are evaluated again after the fifth hero joins; the same call with four
        // heroes left the remove button off.
        World.ActiveFakeBtn(FrameEnum.PreBattleFrame);
        object[] removed = [];
        NoticeTool.RegisterNotice(NoticeEnum.TEAM_REMOVE, (_, objects) => removed = objects);
        game.Run(0.3f);
        game.Tap(tag.TeamDownBtn);
        // The notice carries the slot and then the hero's id.
        Assert.Equal([0, band[0]], removed);
    }

    [Fact]
    public void AHeroAtTheCapWithOthersToSpareIsOfferedAStar()
    {
        var capped = Some.Hero(6002, level: 20);
        Some.Team(capped);
        World.ToMainFrameState([FrameEnum.HomeUI]);
        var tag = World.FakeCreatueList[0]!.GetBelow<FakeCreatureUI>()!;
        Assert.False(tag.StarUpBtn.Live);
        Assert.Equal(1, StorageModule.LoadInt(StorageKey.TopUpstar));

        // The number of spares comes from the star table, so the test follows a changed cost. The
        // notice afterwards makes the badge look again.
        for (int spare = 0; spare < CreatureStarUpData.Get(1).CostNum; spare++) Some.Hero(6002);
        NoticeTool.Broadcast(NoticeEnum.HEROLV_CHANGED, capped.id);
        game.Run(1);

        Assert.False(tag.UpgradeBtn.Live);
        game.Tap(tag.StarUpBtn);
        Assert.True(ZovFrameManager.Instance!.HaveFrame(FrameEnum.TipsFrame));
    }

    [Fact]
    public void ARewardThatIsClosedDuringAFightPutsNoSecondBandOnTheField()
    {
        game.SetOut();

        TakeReward();

        // At home closing a reward may rebuild the band, but during a fight every slot of the list
        // must stay null.
        Assert.All(World.FakeCreatueList, Assert.Null);
    }

    [Fact]
    public void AHeroWhoJoinsOverTheLineUpGoesIntoTheFight()
    {
        Some.Team(DataModule.GetHeroData(band[0]));
        Some.Change(() => DataModule.AutoHeroTeamUp = false);
        var lineUp = game.LineUp();
        // Filling is off while the line-up opens, so it starts with gaps, and on before the
        // reward, whose closing must fill them.
        Some.Change(() => DataModule.AutoHeroTeamUp = true);

        TakeReward();

        Assert.DoesNotContain(0, lineUp.teamlist);
        AssertShown([.. lineUp.teamlist]);
    }

    [Fact]
    public void AChangeThatHasWaitedForASlowAnswerMovesTheBandAtHome()
    {
        // Hold keeps the team change waiting until the returned action is called, so the old band
        // must still stand in between.
        var release = EventModule.Instance.Hold();
        TeamActions.Change([.. Swapped]);
        AssertShown(band);

        release();
        game.Run(0.5f);

        AssertShown(Swapped);
    }

    [Fact]
    public void TheCameraComesDownToTheWholeBandAlsoWhenItHasFilledItself()
    {
        Some.Team(DataModule.GetHeroData(band[0]));
        Some.Change(() => DataModule.AutoHeroTeamUp = true);

        using var again = game.Relaunch();
        // Stops as soon as one figure exists. The list must be complete at that moment, so a band
        // that appeared one by one would fail.
        again.RunUntil(() => World.FakeCreatueList.Exists(figure => figure != null), 30);

        Assert.False(again.Playing);
        Assert.DoesNotContain(null, World.FakeCreatueList);
    }

    static Vector3 Place(int slot) => World.OnMap(GameController.TeamPlaces)!.Children[slot].WorldPosition;

    /// <summary>
    /// Checks the data first, then each slot's figure. The expected name is the last part of the
    /// hero's prefab path, and a slot without hero data expects no figure. Positions may be off by
    /// 0.002 at most, so the figures must have come to rest before the call.
    /// </summary>
    static void AssertShown(int[] team)
    {
        Assert.Equal(team, DataModule.GetTeamList());
        foreach (var (slot, figure) in World.FakeCreatueList.Index())
        {
            Assert.Equal(DataModule.GetHeroData(team[slot]) is { } hero ? Path.GetFileName(CreatureData.Get(hero.c).PrefabPath) : null, figure?.Name);
            if (figure != null) Assert.InRange(Vector3.Distance(Place(slot), figure.WorldPosition), 0, 0.002f);
        }
    }

    void TakeReward()
    {
        // The reward fills the team only up to this level, so a start beyond it would make the
        // callers' checks meaningless.
        Assert.True(DataModule.MainLv <= Parameters.AutoTeamUpToLevel);
        GetItemsFrame.Show([]);
        game.Run(1.2f);
        game.Tap(game.Window<GetItemsFrame>().close);
        game.Run(1);
    }

    /// <summary>In the line-up, where the player goes first from home.</summary>
    void Swap(int from, int to)
    {
        // Goes to the line-up only from home, so several swaps in a row stay in the one already
        // open.
        if (ZovFrameManager.Instance!.FFrame is HomeUI) game.LineUp();
        game.Carry(from, to);
        game.Drop();
        game.Run(0.5f);
    }
}
