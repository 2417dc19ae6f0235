/*
 * Taps through the bag, box and parcel windows and checks what leaves the stock, what is given and
 * how many uploads it takes. The constructor makes a Tin give two Screws and a repeated Sword
 * three Rivets, so results can be worked out from the counts. Tests stock up with Hold, reach a
 * window through EnterBag, OpenParcel or Open, and read DataModule afterwards. BlockTheLine and
 * Spoil delay the server, and Reopen replaces game to show what outlasts a restart.
 */
namespace Client.Tests;

public sealed class BagTests : EquipmentTest
{
    const int Tin = 2101, FineParcel = 43002;

    public BagTests()
    {
        Drops(BoxData.Get(Tin).dropID, (Screw, 2));
        Drops(EquipData.Get(Sword).RepeatDropID, (Rivet, 3));
    }

    static int Waiting => RedModule.Instance.GetRedNum(BagModule.RedPath);

    [Fact]
    public void AMaterialIsNewForOneVisitAndABoxUntilItIsOpened()
    {
        Hold(Tin, 1);
        Hold(Rivet, 4);
        var bag = EnterBag();
        Assert.True(Pocket(bag, Tin).redpointobj.Active && Pocket(bag, Rivet).redpointobj.Active);
        game.Tap(bag.close);
        game.Run(0.5f);

        // The first visit takes the mark off the Rivets. The unopened box keeps its own and is the
        // one that Waiting still counts.
        bag = EnterBag();
        Assert.Equal((true, false, 1), (Pocket(bag, Tin).redpointobj.Active, Pocket(bag, Rivet).redpointobj.Active, Waiting));
        Assert.Equal("4", game.Enter<ItemFrame>(Pocket(bag, Rivet).itemui).icon.numText!.Value);
    }

    [Fact]
    public void BoxesOpenTenAtATimeInOneUploadAndTheBagFollows()
    {
        Hold(Tin, 13);
        var bag = EnterBag();
        var box = game.Enter<BoxFrame>(Pocket(bag, Tin).itemui);
        // One opening takes ten boxes at most, so the add button cannot lift the count to 11.
        game.Tap(box.addbtn);
        Assert.Equal("10/13", box.settext.Value);
        // Forgetting earlier requests lets the check below count the uploads of this opening
        // alone.
        game.Server.Heard.Clear();

        var reward = game.Enter<GetItemsFrame>(box.usebtn);
        Assert.Single(game.Server.Paths, Uploads);
        Assert.Equal(("3/3", 20), (box.settext.Value, DataModule.GetItem(Screw)));
        Assert.Equal("x20", Assert.Single(reward.icons).lineup.Value.Trim());
        reward.Hide();
        game.Run(0.5f);

        // The second opening takes the remaining three, which closes the box window and leaves the
        // Screws as the one cell in the bag. Thirteen boxes at two each make 26.
        game.Enter<GetItemsFrame>(box.usebtn);
        Assert.False(game.Shows(FrameEnum.BoxFrame));
        Assert.Equal(1, bag.loopRect.Count);
        game = game.Reopen();
        Assert.Equal((0, 26, 13), (DataModule.GetItem(Tin), DataModule.GetItem(Screw), DataModule.GetTaskAchievementData(4)!.Value));
        Assert.Equal([13, 13, 13, 13], ((int[])[10, 25, 14, 29]).Select(Progress));
    }

    [Fact]
    public void WithNoBoxChosenNothingIsOpened()
    {
        Hold(Tin, 1);
        var box = Open<BoxFrame>(() => BoxFrame.Show(Tin));
        // The first tap brings the count from 1 to 0, the second must not take it to -1, and using
        // 0 boxes opens none.
        foreach (var key in (Button[])[box.delbtn, box.delbtn, box.usebtn]) game.Tap(key);
        Assert.Equal(("0/1", 1), (box.settext.Value, DataModule.GetItem(Tin)));

        game.Tap(box.maxbtn);
        Assert.Equal("1/1", box.settext.Value);
    }

    [Theory]
    [InlineData(3, false, 3)]
    [InlineData(3, true, 3)]
    [InlineData(12, true, 10)]
    [InlineData(12, false, 10)]
    public void PressingTwiceOnASlowLineOpensNoBoxThatIsNotThere(int held, bool blocked, int opened)
    {
        Hold(Tin, held);
        var box = Open<BoxFrame>(() => BoxFrame.Show(Tin));
        if (blocked) BlockTheLine();
        else game.Server.Spoil(Uploads, Faults.Late(3));

        game.Tap(box.usebtn);
        // A drag without movement is a second press while the first opening still waits. If it
        // counted, the rows with 12 boxes would lose the last two as well; the run of 4 then
        // outlasts the delay of 3.
        game.Drag(game.Middle(box.usebtn.Node), default, Clock.Frame);
        game.Run(4);

        Assert.Equal((held - opened, 2 * opened), (DataModule.GetItem(Tin), DataModule.GetItem(Screw)));
    }

    /// <summary>
    /// Asking for 4 with 3 held is refused outright, not cut down to 3.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(-2)]
    [InlineData(4)]
    public void ACountThatIsNotHeldIsRefused(int count)
    {
        Hold(Tin, 3);
        BagActions.Open(Tin, count);
        Assert.Equal((3, 0), (DataModule.GetItem(Tin), DataModule.GetItem(Screw)));
    }

    [Fact]
    public void APieceOutOfABoxIsPresentedOnceAndItsDoublesBecomeMaterial()
    {
        // This replaces the drop set in the constructor. Of three Swords the first is the new
        // piece, and the other two turn into 2 * 3 = 6 Rivets, shown as the fourth icon.
        Drops(BoxData.Get(Tin).dropID, (Sword, 1));
        Hold(Tin, 3);
        var rewards = game.Enter<GetItemsFrame>(Open<BoxFrame>(() => BoxFrame.Show(Tin)).usebtn);
        game.Run(5);

        Assert.False(ZovFrameManager.Instance!.HaveFrame(FrameEnum.EquipNewShowFrame), "The piece waits until the rewards have been seen.");
        Assert.Equal([false, true, true, false], rewards.icons.Select(icon => icon.isRepeatEquip));
        var found = game.Enter<EquipNewShowFrame>(rewards.close);

        Assert.Equal((Sword, 1, 6), (found.EquipDetailUI.id, DataModule.GetEquip(Sword), DataModule.GetItem(Rivet)));
        Assert.Equal("box", Reported(EventReport.EventEnum.E_EQUIP_GET, "equip_get_type"));
    }

    [Fact]
    public void AParcelOffersWhatIsMissingFirstAndOfThatTheBandsOwn()
    {
        var pieces = Equip.GetEquipsIdListByQuality(1)!;
        // Seven pieces are missing: Sword and Apron, whose wearers are in the band, and five
        // without a wearer. The rest are owned, so the missing ones fill a row of five and a row
        // of two, between rows that hold no cells.
        int[] missing = [Sword, Apron, .. pieces.Where(id => !HasWearer(id)).Take(5)];
        foreach (int piece in pieces.Except(missing)) Some.Piece(piece, 1);
        Hold(FineParcel, 1);

        int[][] rows = [.. OpenParcel().content2.Children.Skip(1).Select(row => Cells(row).Select(cell => cell.id).ToArray())];

        Assert.Equal([0, 5, 2, 0, 5], rows[..5].Select(row => row.Length));
        Assert.Equal([Apron, Sword, .. missing[2..].OrderDescending()], rows[1].Concat(rows[2]));

        static bool HasWearer(int piece) => DataModule.GetHeroDataDic().Values.Any(hero => hero.c == SuitModule.Instance.EquipID2CreatureID(piece));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void APieceThatWasOfferedAsMissingAndHasComeMeanwhileTakesNoSecondParcel(bool beforeTheTap)
    {
        Hold(FineParcel, 2);
        var parcel = OpenParcel();
        var offer = game.Enter<EquipDetailFrame>(Sought());
        // The piece arrives either before the tap or while the choice waits on the blocked line.
        // Ownership therefore has to be looked at again when the choice is carried out, or a
        // parcel would be spent on a repeat.
        if (!beforeTheTap) BlockTheLine();
        else Some.Piece(Sword, 1);

        game.Tap(offer.ConfirmEquipBtn);
        if (!beforeTheTap) Some.Piece(Sword, 1);
        game.Settle();

        Assert.Equal((2, 0), (DataModule.GetItem(FineParcel), DataModule.GetItem(Rivet)));
        Assert.Equal(1, Sought().lv);

        SingleEquipItem Sought() => Cells(parcel.content2).Single(cell => cell.id == Sword);
    }

    [Fact]
    public void EachChoiceUsesUpOneParcelAndTheLastClosesIt()
    {
        Hold(FineParcel, 2);
        var parcel = OpenParcel();
        var offer = game.Enter<EquipDetailFrame>(Cells(parcel.content2).Single(cell => cell.id == Sword));
        Assert.Equal(("+30", true), (offer.EquipDetailUI.LvText.Value, offer.EquipDetailUI.NotOwnedFlag.Active));
        Assert.StartsWith("+1 ", offer.GainText.Value);
        game.Server.Heard.Clear();

        var reward = game.Enter<GetItemsFrame>(offer.ConfirmEquipBtn);
        Assert.Single(game.Server.Paths, Uploads);
        Assert.Equal((1, "1"), (DataModule.GetEquip(Sword), parcel.TxtOwnNum.Value));
        game.Run(2);
        game.Tap(reward.close);
        game.Run(1);
        Assert.False(game.Shows(FrameEnum.EquipNewShowFrame), "What was chosen is no surprise.");

        // The Sword is owned by now, so the same choice offers its three Rivets instead. It also
        // uses the last parcel, which closes the parcel window.
        var again = Open<EquipDetailFrame>(() => EquipDetailFrame.ShowChoice(Sword, FineParcel));
        Assert.EndsWith("x3", again.GainText.Value);
        game.Tap(again.ConfirmEquipBtn);
        game.Settle();
        Assert.False(game.Shows(FrameEnum.BoxEquipFrame));
        game = game.Reopen();
        Assert.Equal((0, 3, 2), (DataModule.GetItem(FineParcel), DataModule.GetItem(Rivet), Progress(14)));
    }

    /// <summary>
    /// With two parcels and a blocked line the second choice is dropped while the first waits; with
    /// one parcel it can no longer be paid. Either way the Apron is not given.
    /// </summary>
    [Theory]
    [InlineData(2, true, 1)]
    [InlineData(1, false, 0)]
    public void ASecondChoiceThatIsDroppedOrUnpaidTakesAndGivesNothing(int parcels, bool blocked, int left)
    {
        Hold(FineParcel, parcels);
        if (blocked) BlockTheLine();

        BagActions.Choose(Sword, FineParcel);
        BagActions.Choose(Apron, FineParcel);
        game.Run(4);

        Assert.Equal((1, 0, left), (DataModule.GetEquip(Sword), DataModule.GetEquip(Apron), DataModule.GetItem(FineParcel)));
    }

    [Theory]
    [InlineData(Tin)]
    [InlineData(99_999)]
    public void WhatIsNoParcelOffersNothing(int item)
    {
        var parcel = game.Enter<BoxEquipFrame>(Open<BoxEquipFrame>(() => BoxEquipFrame.Show(item)).usebtn);
        Assert.True(parcel.SelectEquipFrame.Active);
        Assert.Empty(Cells(parcel.content2));
    }

    [Theory]
    [InlineData(1, "")]
    [InlineData(25_000, "x25 K")]
    public void TheBagsIconCountsOnlyMoreThanOne(int count, string shown)
    {
        var icon = Template.Make<BagIconItem>();
        icon.Init(new(Screw, count), canClick: false);
        Assert.Equal(shown, icon.lineup.Value);
    }

    [Fact]
    public void TheCountOfABoxNeverFallsBelowZero()
    {
        // The 7 shows that left is overwritten: with no parcel held, both it and the stock end at
        // 0, not at -1.
        int left = 7;
        ItemModule.Instance.DeleteBox(FineParcel, ref left);
        Assert.Equal((0, 0), (left, DataModule.GetItem(FineParcel)));
    }

    /// <summary>
    /// Cells are matched by the name of the item's kind. Single throws unless exactly one cell
    /// fits, so the item must be held and its cell in view.
    /// </summary>
    static BagItemVirtual Pocket(BagFrame bag, int item) =>
        bag.loopRect.Cells.Select(cell => cell.Get<BagItemVirtual>()!).Single(pocket => Key(pocket.Name) == ItemTools.KindOf(item)!.Name);

    static IEnumerable<SingleEquipItem> Cells(Node below) => below.AllBelow<SingleEquipItem>().Where(cell => cell.Live);

    BagFrame EnterBag() => game.Enter<BagFrame>(((HomeUI)ZovFrameManager.Instance!.FFrame!).bagbtn);

    /// <summary>
    /// Needs the home page in front and a FineParcel in the bag. The same window is entered twice:
    /// the pocket opens it, and its use button brings up the choice of pieces.
    /// </summary>
    BoxEquipFrame OpenParcel() => game.Enter<BoxEquipFrame>(game.Enter<BoxEquipFrame>(Pocket(EnterBag(), FineParcel).itemui).usebtn);
}
