/*
 * Plays through the equipment windows as a player would: from the key at home to the collection, a
 * piece's details, the upgrade bench and the tree. A test sets prices, stock and levels, opens a
 * window with Open or Bench, taps keys, lets time run, and then compares what is on show with what
 * DataModule holds. Many cases turn on timing, because an upgrade waits for earlier uploads and
 * its key stays busy until its own is saved. Cell and Costs read the windows, and Reported reads
 * the latest analytics entry.
 */
using static EventReport.EventEnum;

namespace Client.Tests;

public sealed class EquipWindowTests : EquipmentTest
{
    static HomeUI Home => (HomeUI)ZovFrameManager.Instance!.FFrame!;

    /// <summary>
    /// The player is at main level 6. A key that shows from 7 is absent, one that shows from 6 but
    /// opens at 7 leads to a tip naming the 7, and one that opens at 6 leads to the collection.
    /// </summary>
    [Theory]
    [InlineData(8, 7, null)]
    [InlineData(7, 6, FrameEnum.PreviewNewTips)]
    [InlineData(6, 6, FrameEnum.EquipCollisionFrame)]
    public void TheKeyAtHomeIsUnseenThenLockedThenOpen(int opensAt, int showsAt, FrameEnum? window)
    {
        Some.Change(() => DataModule.MainLv = 6);
        Planted.Row(UnlockData.Get(TreeEntrance.UnlockRow), row =>
        {
            row.Level = opensAt;
            row.ShowLevel = showsAt;
        });
        // Home is turned to only after the level and the unlock row are set, so that the key is
        // judged by them.
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(1);

        Button[] keys = [.. Home.Equipment.Node.AllBelow<Button>().Where(key => key.Live)];
        Assert.Equal(window == null ? 0 : 1, keys.Length);
        foreach (var key in keys) game.Tap(key);
        Assert.True(window == null || game.Shows(window.Value));
        if (window == FrameEnum.PreviewNewTips) Assert.Contains("7", game.Window<PreviewNewTips>().btntext.Value);
    }

    /// <summary>
    /// The preview itself still opens during the fight; only its key to the equipment draw is
    /// withheld, since that would lead out of the fight.
    /// </summary>
    [Fact]
    public void APreviewThatComesLateOffersNoWayOutOfAFight()
    {
        game.StartFight();
        game.Run(1);
        var preview = Open<EquipDetailFrame>(() => EquipDetailFrame.ShowPreview(Sword, 30));
        Assert.True(preview.PreviewPart.Active);
        Assert.False(preview.TurnLotteryEquipBtn.Live);
    }

    /// <summary>He has paid to see them. On a slow line they come while he looks at something else.</summary>
    [Fact]
    public void ALookAtAHerosGearLeadsNobodyAwayFromCardsThatAreStillFaceDown()
    {
        var preview = Open<EquipDetailFrame>(() => EquipDetailFrame.ShowPreview(Sword, 30));
        // The key is live before the cards come, so its going dark below is due to them. The
        // preview isn't opened again in between and must react while it is on show.
        Assert.True(preview.TurnLotteryEquipBtn.Live);

        CardsFrame.Show(FrameEnum.GetTenCardFrame, [.. Enumerable.Repeat(new ItemObj(6016, 3), 10)], []);
        game.Run(1);

        Assert.False(preview.TurnLotteryEquipBtn.Live);
    }

    /// <summary>
    /// The same look is taken twice, before and during the spin. The first one is closed before the
    /// wheel's key is tapped, and Offers then opens a new one, which must come without the way to
    /// the draw.
    /// </summary>
    [Fact]
    public void ALookAtAPieceLeadsNobodyAwayFromAWheelThatTurns()
    {
        var wheel = Open<LuckyDrawFrame>(() => ZovFrame.ShowFrame(FrameEnum.LuckyDrawFrame));
        Assert.True(Offers());
        ZovFrame.HideFrame(FrameEnum.EquipDetailFrame);
        game.Run(1);
        game.Tap(wheel.BtnSpin);
        game.Run(1);
        Assert.False(Offers());

        bool Offers() => Open<EquipDetailFrame>(() => EquipDetailFrame.ShowPreview(Sword, 1)).TurnLotteryEquipBtn.Live;
    }

    /// <summary>
    /// Two finds in a row share one window. It starts with the first, and a tap on the second entry
    /// of the list turns the detail panel to that piece.
    /// </summary>
    [Fact]
    public void EachOfSeveralFindsCanBeLookedAt()
    {
        var found = Open<EquipNewShowFrame>(() =>
        {
            Some.Items(Sword, 1);
            Some.Items(Sword + 1, 1);
        });
        Assert.Equal((Sword, "+1"), (found.EquipDetailUI.id, found.EquipDetailUI.LvText.Value));

        game.Tap(found.Finds.Node.Children[1]);

        Assert.Equal(Sword + 1, found.EquipDetailUI.id);
    }

    [Fact]
    public void OnlyTheFirstPieceIsPointedOutAfterAWindowHasShownIt()
    {
        // The sword is entered as found and as seen, so the two pieces that follow are not the
        // player's first. Closing the window marks both as seen, and no red point may remain for
        // them.
        Some.Change(() => DataModule.FirstGetEquipList = DataModule.FirstSeeEquipList = [Sword]);

        var found = Open<EquipNewShowFrame>(() =>
        {
            Some.Items(Apron, 1);
            Some.Items(Keepsake, 1);
        });
        game.Tap(found.BackBtn);

        Assert.Equal([Sword, Apron, Keepsake], DataModule.FirstSeeEquipList);
        Assert.Equal(0, RedModule.Instance.GetRedNum("bottom.homeui.equipcollision.equip"));
    }

    /// <summary>
    /// Follows one upgrade through four windows. With 5 screws against a price of 4 the dot at home
    /// is lit and the report says the piece can be raised. Afterwards the cell, the detail and the
    /// bench, all opened before the upgrade, must each show +2, and with 1 screw left the dot goes
    /// out.
    /// </summary>
    [Fact]
    public void AFoundPieceIsPointedOutAndRaisedFromHome()
    {
        Price(2, screws: 4);
        Hold(Screw, 5);
        game.Tap(Open<EquipNewShowFrame>(() => Some.Items(Sword, 1)).BackBtn);
        game.Run(0.5f);
        var dot = Home.Equipment.button.Node.GetBelow<Redpoint>()!.Node.Get<Image>()!;
        Assert.True(dot.Enabled);

        var cell = Cell(Open<EquipCollisionFrame>(() => game.Tap(Home.Equipment.button)), Sword);
        var detail = game.Enter<EquipDetailFrame>(cell);
        var upgrade = game.Enter<EquipUpgradeFrame>(detail.LvUpBtn);
        Assert.Equal(["5/4"], Costs(upgrade));
        Assert.Equal($"{Sword} True", Reported(E_EQUIP_DETAIL_LV_UCLICK, "equip_id", "equip_can_levelup"));
        game.Enter<EquipUpgradeFrame>(upgrade.UpGradeBtn);

        Assert.Equal(["+2", "+2", "+2"], ((Text[])[cell.LvText, detail.EquipDetailUI.LvText, upgrade.Panel.LvText]).Select(text => text.Value));
        Assert.Equal((false, 1), (dot.Enabled, DataModule.GetItem(Screw)));
        Assert.Equal(3, game.Heard.Count(sound => sound.Contains("anvil")));
    }

    /// <summary>
    /// The collection is shown without Open, because its full second of running would hide how the
    /// rows arrive. After 0.4 seconds only 20 to 26 are there, and the other tab stays locked
    /// meanwhile.
    /// </summary>
    [Fact]
    public void TheCollectionListsTheTeamFirstARowAFrameAndLateRowsJoinThePreview()
    {
        int[] team = [.. DataModule.GetTeamCIDs().Where(id => id != 0)];
        int[] heroes = [.. CreatureData.All.Where(row => row.isHero).Select(row => row.ID).Except(team)];
        Some.Piece(Equip.GetCreatureEquip(heroes[^1])[0], 50);
        Some.Piece(Equip.GetGodEquip()[^1], 2);
        EquipCollisionFrame.Show();
        var collection = game.Window<EquipCollisionFrame>();
        var rows = collection.PersonalEquipUI.peItemList;
        game.Run(0.4f);
        Assert.InRange(rows.Count, 20, 26);
        Assert.False(collection.GlobalTog.Interactable);

        // The full-level key is pressed while rows are still being added, so those that come later
        // must take the preview's +50 as well. Order is the team, then the hero with an owned
        // piece, then the rest. A cell counts as real in the preview only if its piece is truly at
        // 50.
        game.Enter<EquipCollisionFrame>(collection.FullLvBtn);
        Assert.Equal([.. team, heroes[^1], .. heroes[..^1]], rows.Select(row => SuitModule.Instance.EquipID2CreatureID(row.Items[0].id)));
        Assert.Equal((team.Length, $"2/{EquipData.GetNum()}"), (rows.Count(row => row.InTeamTag.Active), collection.CurMaxText.Value));
        Assert.All(rows.SelectMany(row => row.Items), cell =>
            Assert.Equal(("+50", DataModule.GetEquip(cell.id) == 50), (cell.LvText.Value, cell.real)));

        game.Tap(collection.GlobalTog);
        game.Tap(collection.CurLvBtn);
        game.Tap(collection.FullLvBtn);
        game.Tap(collection.CurLvBtn);
        Assert.Equal("EquipCollisionFrame/GlobalTog", Reported(E_EQUIP_ARTIFACT_UI_ENTER, "c_trigger"));
        Assert.Equal("EquipCollisionFrame/CurLvBtn", Reported(E_EQUIP_CURRENT_LV_CLICK, "c_trigger"));
        // Back at current levels, the one owned piece of this tab was last in its list and must
        // now stand first with its +2.
        var first = collection.GlobalEquipUI.Node.AllBelow<GlobalEquipItem>().First(cell => cell.Live);
        Assert.Equal(("+2", Equip.GetGodEquip()[^1]), (first.LvText.Value, game.Enter<EquipDetailFrame>(first).id));
    }

    /// <summary>
    /// An unowned piece is at level 0 but is shown as +1. It can't be raised, so the key to the
    /// draw takes the place of the upgrade key. Looking at it already enters it as seen.
    /// </summary>
    [Fact]
    public void APieceThatIsMissingShowsItsFirstLevelAndTheWayToTheDraw()
    {
        var detail = Open<EquipDetailFrame>(() => EquipDetailFrame.ShowOwn(Sword));

        Assert.Equal(("+1", false, true), (detail.EquipDetailUI.LvText.Value, detail.LvUpBtn.Live, detail.TurnLotteryEquipBtn.Live));
        Assert.Contains(Sword, DataModule.FirstSeeEquipList);
    }

    /// <summary>
    /// Only the material that falls short is coloured: 3/4 is, 31/30 is not. The refused tap leaves
    /// the level at 1, and the screw that comes in afterwards changes the count in the open window
    /// to 4/4.
    /// </summary>
    [Fact]
    public void TooLittleMaterialOffersTheStoreAndWhatComesInIsCountedAtOnce()
    {
        Planted.Row(CostData.Get(Equip.CostOfLevel(Sword, 2)), row =>
        {
            row.IDArray = [Screw, ItemTools.ID_Dust];
            row.NumArray = [4, 30];
        });
        Some.Change(() => DataModule.Dust = 31);
        var upgrade = Bench(level: 1, screws: 3);
        Assert.Equal([string.Format(ColorData.Get(6).ColorTextCode, "3/4"), "31/30"], Costs(upgrade));

        game.Tap(upgrade.UpGradeBtn);
        Assert.Equal(["lack_of_material"], game.Said);
        Assert.Equal(1, DataModule.GetEquip(Sword));

        Some.Items(Screw, 1);
        Assert.Equal(["4/4", "31/30"], Costs(upgrade));
    }

    /// <summary>
    /// The bench opens with 4 screws, enough for the price. The earlier deed leaves 3, and since
    /// the tap is carried out only after release(), the price has to be checked again at that
    /// moment and not taken from what the window showed.
    /// </summary>
    [Fact]
    public void AnUpgradeWhoseMaterialAnEarlierDeedHasTakenIsRefusedAloud()
    {
        Price(2, screws: 4);
        var upgrade = Bench(level: 1, screws: 4);
        var release = EventModule.Instance.Hold();
        EventModule.Instance.InOneUpload(() => DataModule.SetItem(Screw, 3));

        game.Tap(upgrade.UpGradeBtn);
        release();
        game.Run(1);

        Assert.Equal(["lack_of_material"], game.Said);
        Assert.Equal((1, 3), (DataModule.GetEquip(Sword), DataModule.GetItem(Screw)));
    }

    /// <summary>
    /// The upgrade is slow in two ways: either an earlier upload holds the line, or its own takes
    /// three seconds. A tap made meanwhile must be dropped and not kept for later, so after six
    /// seconds just one level has been paid: 20 - 5 = 15. Once that is saved the key works again.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ASecondPressCountsOnlyOnceTheFirstIsSaved(bool blocked)
    {
        Price(3, screws: 5);
        Price(4, screws: 5);
        var upgrade = Bench(level: 2, screws: 20);
        if (blocked) BlockTheLine();
        else game.Server.Spoil(Uploads, Faults.Late(3));

        game.Tap(upgrade.UpGradeBtn);
        // The key doesn't turn busy at the tap itself, only when the answer is still missing a
        // second later.
        Assert.False(upgrade.UpGradeBtn.Busy);
        game.Run(1);
        Assert.True(upgrade.UpGradeBtn.Busy);
        game.Tap(upgrade.UpGradeBtn);
        game.Run(6);
        Assert.Equal((3, 3, 15), (DataModule.GetEquip(Sword), upgrade.curlv, DataModule.GetItem(Screw)));

        game.Tap(upgrade.UpGradeBtn);
        game.Settle();
        Assert.Equal((4, 4, 10), (DataModule.GetEquip(Sword), upgrade.curlv, DataModule.GetItem(Screw)));
    }

    /// <summary>
    /// The counterpart to the test above: with a prompt server no tap may be lost. Eight taps, 0.2
    /// seconds apart, lead from 1 to 9 and use up 8 * 5 = 40 screws.
    /// </summary>
    [Fact]
    public void WhoDrumsOnTheKeyGetsALevelForEveryTap()
    {
        for (int level = 2; level <= 9; level++) Price(level, screws: 5);
        var upgrade = Bench(level: 1, screws: 40);

        for (int tap = 0; tap < 8; tap++)
        {
            game.Tap(upgrade.UpGradeBtn);
            game.Run(0.2f);
        }

        Assert.Equal((9, 9, 0), (DataModule.GetEquip(Sword), upgrade.curlv, DataModule.GetItem(Screw)));
    }

    /// <summary>
    /// The step to 50 asks for confirmation in a second window, and nothing is paid until its key
    /// is pressed. Pressing that key twice still costs 5 only once, and the back key doesn't cut
    /// the show short: the window stays for 3.2 seconds and is gone by 3.6. The detail window was
    /// opened before, so it too must learn that the top is reached.
    /// </summary>
    [Fact]
    public void TheLastLevelIsConfirmedOnceAndLeavesNothingToPay()
    {
        Price(50, screws: 5);
        Some.Piece(Sword, 49);
        var detail = Open<EquipDetailFrame>(() => EquipDetailFrame.ShowOwn(Sword));
        var upgrade = Bench(level: 49, screws: 20);
        var band = game.Enter<EquipUpgradeNextFrame>(upgrade.UpGradeBtn);
        Assert.Equal(49, DataModule.GetEquip(Sword));

        foreach (var key in (Button[])[band.UpGradeBtn, band.UpGradeBtn, band.BackBtn]) game.Tap(key);
        game.Run(3.2f);
        Assert.True(game.Shows(FrameEnum.EquipUpgradeNextFrame));
        game.Run(0.4f);

        Assert.False(game.Shows(FrameEnum.EquipUpgradeNextFrame));
        Assert.Equal((50, 15), (DataModule.GetEquip(Sword), DataModule.GetItem(Screw)));
        Assert.Empty(Costs(upgrade));
        Assert.All([upgrade.UpGradeBtn, detail.LvUpBtn], key =>
            Assert.Equal((false, "equip_max_level"), (key.Interactable, Key(key.Node.GetBelow<Text>()!))));
    }

    /// <summary>
    /// The screw is taken away while the confirmation is open, so the upgrade is refused after the
    /// window has been entered. The bench must then still show 49 and let the player try again.
    /// </summary>
    [Fact]
    public void ARefusedTenthLevelIsNotLeftOnShow()
    {
        Price(50, screws: 5);
        var upgrade = Bench(level: 49, screws: 5);
        var band = game.Enter<EquipUpgradeNextFrame>(upgrade.UpGradeBtn);
        Hold(Screw, 4);

        game.Tap(band.UpGradeBtn);
        game.Run(4);

        Assert.Equal(("+49", true), (upgrade.Panel.LvText.Value, upgrade.UpGradeBtn.Interactable));
    }

    [Fact]
    public void NodesAreLitOneAfterTheOtherHoweverOftenTheKeyIsPressed()
    {
        int total = EquipTreeModule.NodeAt(5).TotalLevel;
        // The pieces start at 0, and each takes up to 50 of what is still missing, so the sum is
        // exactly what node 5 requires. A total of 120, for instance, would be spread as 50, 50,
        // 20 and then zeros.
        foreach (int piece in EquipData.GetKeys()) Some.Piece(piece, Math.Min(50, total - Equip.TotalLevel()));
        Some.Change(() => DataModule.EquipTreeLv = 3);
        var tree = game.Enter<EquipTreeFrame>(Open<EquipCollisionFrame>(EquipCollisionFrame.Show).TreeBtn);
        Assert.Equal(EquipTreeFrame.RowHeight, tree.Boards.Offset, 0.1f);
        // These are nodes 3 to 6: lit, next in turn, reached but waiting for its predecessor, and
        // not reached yet.
        Assert.Equal("Actived Active Unlock Lock", States());

        BlockTheLine();
        game.Tap(Board(4).Btn);
        // The second tap falls while the first waits for the blocked line. It must not light node
        // 5 in its place.
        game.Tap(Board(4).Btn);
        game.Run(4);
        Assert.Equal("Actived Actived Active Lock", States());
        Assert.StartsWith("4/", tree.ActiveNumText.Value);

        game.Tap(Board(5).Btn);
        // With node 5 lit, no further node can be reached with these levels, so the red point of
        // the tree goes out.
        Assert.Equal(0, RedModule.Instance.GetRedNum(EquipTreeModule.RedPath));
        Assert.Equal("5 5", Reported(E_EQUIP_TECH_LV_UNLOCK, "equip_tech_lv", "equip_tech_can_unlock_count"));
        tree.Boards.ScrollTo(int.MaxValue);
        Assert.Equal($"5/{tree.Boards.Cells[^1].Get<EquipTreeItem>()!.lv}", tree.ActiveNumText.Value);
        game = game.Reopen();
        Assert.Equal(5, DataModule.EquipTreeLv);

        // The board is searched for by its level on each call, and Single throws if no board or
        // more than one carries it.
        EquipTreeItem Board(int lv) => tree.Parent.AllBelow<EquipTreeItem>().Single(board => board.lv == lv);

        string States() => string.Join(' ', Enumerable.Range(3, 4).Select(lv => Board(lv).state));
    }

    static SingleEquipItem Cell(EquipCollisionFrame collection, int piece) =>
        collection.PersonalEquipUI.peItemList.SelectMany(row => row.Items).Single(cell => cell.id == piece);

    /// <summary>
    /// Only live cells are read, so a bench with nothing left to pay gives an empty list.
    /// </summary>
    static IEnumerable<string> Costs(EquipUpgradeFrame upgrade) =>
        upgrade.RewardShow.Node.AllBelow<EquipUpgradeIconItem>().Where(cell => cell.Live).Select(cell => cell.lineup.Value);

    /// <summary>
    /// Level and stock are set before the window is shown, as its first display is part of what is
    /// tested. Open then lets a second pass.
    /// </summary>
    EquipUpgradeFrame Bench(int level, int screws)
    {
        Some.Piece(Sword, level);
        Hold(Screw, screws);
        return Open<EquipUpgradeFrame>(() => EquipUpgradeFrame.Show(Sword));
    }
}
