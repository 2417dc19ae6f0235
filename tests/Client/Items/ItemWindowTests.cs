/*
 * Checks the item windows, the battery windows and the equipment cell against what the player
 * owns. Each test puts the stock in place through Some or DataModule, then opens a window with
 * Open or hangs a cell with Hang, and reads what it displays. Cells are driven by Init, by taps
 * and by notices from NoticeTool, so the order of those calls is part of what is tested. The
 * inherited list asked holds the windows requested by taps and introductions, as text with their
 * arguments.
 */
namespace Client.Tests;

public sealed class ItemWindowTests : ItemWindowTest
{
    // Or the machine would use up the batteries that are counted here.
    public ItemWindowTests() => MachineModule.Inited = false;

    [Theory]
    [InlineData(Gold)]
    [InlineData(Diamond)]
    [InlineData(2001)]
    [InlineData(5000)]
    [InlineData(7000)]
    [InlineData(Screw)]
    public void TheItemWindowKnowsHowManyThePlayerHasWhereverTheyAreKept(int id)
    {
        // Currencies live in fields of their own, so they are emptied first; the 1,234 expected
        // below then comes from Some.Items alone.
        Some.Change(() =>
        {
            DataModule.Gold = 0;
            DataModule.Diamond = 0;
            DataModule.Dust = 0;
            DataModule.Battery = 0;
            DataModule.Egg = 0;
        });
        Some.Items(id, 1234);

        Assert.Equal("1,234", Open<ItemFrame>(FrameEnum.ItemFrame, id, true, false).icon.numText!.Value);
    }

    [Fact]
    public void ItShowsMoreGoldThanFitsAStackAndOnlyTheLinesThatWereAskedFor()
    {
        Some.Change(() => DataModule.Gold = 25_000_000_000_000);
        var window = Open<ItemFrame>(FrameEnum.ItemFrame, Gold, true, false);

        // 25,000,000,000,000 lies far beyond the range of an int. The arguments true and false
        // come back as a live number and a Kind line that stays off.
        Assert.Equal(("25 B", true, false), (window.icon.numText!.Value, window.icon.numText.Live, window.Kind.Live));
    }

    [Theory]
    [InlineData(Rhea, "creature_6001", true)]
    [InlineData(Diamond, "item_diamond", false)]
    [InlineData(Screw, "item_thing", false)]
    public void TheDetailWindowKnowsHeroesAndCurrencies(int id, string name, bool pictured)
    {
        var window = Open<ItemDetailFrame>(FrameEnum.ItemDetailFrame, new ItemObj(id, 2));

        Assert.Equal((name, name + "_desc", pictured), (Key(window.title), Key(window.text), window.icon is { Live: true, Sprite: not null }));
    }

    [Fact]
    public void TheBatteryGiftIsGivenOnceHoweverFastThePlayerTaps()
    {
        var window = Open<GetBatteryFrame>(FrameEnum.GetBatteryFrame);
        var before = DataModule.Battery;
        Tap(window.btn);
        // A drag without distance that lasts one frame is a second tap, aimed at the place and not
        // at the button, right behind the first.
        game.Drag(game.Middle(window.btn.Node), default, Clock.Frame);
        game.Settle();

        Assert.Equal(before + 1, DataModule.Battery);
    }

    [Fact]
    public void TheBatteryOfferPaysAfterItsPlay()
    {
        var window = Open<GetBatteryADFrame>(FrameEnum.GetBatteryADFrame);
        var before = DataModule.Battery;
        Tap(window.WatchBtn);
        game.Run(1);
        // One second after the tap nothing is paid yet; the battery has to be there once the
        // rewards window appears.
        Assert.Equal(before, DataModule.Battery);

        game.RunUntil(() => game.Shows(FrameEnum.GetItemsFrame), 60);
        Assert.Equal(before + 1, DataModule.Battery);
    }

    [Fact]
    public void APieceThatIsNotOwnedIsGreyUntilItsOwnNoticeComes()
    {
        var cell = Hang(SingleEquipItem.Make(Middle));
        cell.scaleRate = 1.1f;
        cell.Init(Sword);
        // A notice about the neighbouring piece, 41012, must leave this cell grey; the next one
        // carries its own number, 41011, and level 1.
        NoticeTool.Broadcast(NoticeEnum.EQUIP_UPGRADED, Sword + 1, 5);
        Assert.Equal("grey", Looks(cell));

        NoticeTool.Broadcast(NoticeEnum.EQUIP_UPGRADED, Sword, 1);
        Tap(cell);

        Assert.Equal(("+1", 1.1f), (Looks(cell), cell.BG.Node.Scale.X));
        Assert.Equal(["EquipDetailFrame 41011 True"], asked);
    }

    [Theory]
    [InlineData(0, "grey", "False 50")]
    [InlineData(7, "+7", "False 50")]
    [InlineData(50, "+50", "True")]
    public void ShownAtItsBestAPieceIsAPreviewUnlessItIsThereAlready(int level, string own, string opened)
    {
        Some.Change(() => DataModule.SetEquip(Sword, level));
        var cell = Hang(SingleEquipItem.Make(Middle));
        cell.Init(Sword);

        NoticeTool.Broadcast(NoticeEnum.EQUIP_SHOW_FULL, true);
        Tap(cell);
        Assert.Equal("+50", Looks(cell));
        Assert.Equal([$"EquipDetailFrame 41011 {opened}"], asked);

        // Leaving the preview must bring back the piece's own state: level 7 reads "+50" while it
        // lasts and "+7" again afterwards.
        NoticeTool.Broadcast(NoticeEnum.EQUIP_SHOW_FULL, false);
        Assert.Equal((own, level, true), (Looks(cell), cell.lv, cell.real));
    }

    [Fact]
    public void PiecesFoundTogetherAreIntroducedTogetherAndLaterOnesAfterThem()
    {
        Some.Items(Sword, 1);
        Some.Items(Sword + 1, 1);
        var cell = Hang(SingleEquipItem.Make(Middle));
        cell.Init(Sword);
        game.Run(1);
        Some.Items(Sword + 2, 1);
        game.Run(1);
        // The whole list is compared, so 41013, found while the first window is up, must not have
        // been requested before that window is hidden.
        Assert.Equal(["EquipNewShowFrame newEquipShow 41011 41012"], asked);

        ZovFrame.HideFrame(FrameEnum.EquipNewShowFrame);
        game.Run(1);

        Assert.Equal("EquipNewShowFrame newEquipShow 41013", asked[^1]);
        Assert.True(cell.redPoint.Node.Get<Image>()!.Live);
    }

    [Theory]
    [InlineData(Sword, false)]
    [InlineData(41201, true)]
    public void InABoxACellShowsItsWearerInsteadOfLevelAndRedPoint(int piece, bool stranger)
    {
        HeroModule.Instance.RefreshCreatureList();
        var cell = Hang(SingleEquipItem.Make(Middle));
        cell.Init(piece, 1, FrameEnum.BoxEquipFrame, 43001);
        Tap(cell);

        Assert.Equal((true, stranger), (cell.HeroIcon.Live, cell.HeroIcon.Look != null));
        Assert.False(cell.LvText.Live || cell.redPoint.Live);
        Assert.Equal([$"EquipDetailFrame {piece} False BoxEquipFrame 43001"], asked);
    }

    /// <summary>
    /// Grey needs a Look on both icon and background. The level is appended, so a grey cell that
    /// also showed one would read "grey+7" and match neither expectation.
    /// </summary>
    static string Looks(SingleEquipItem cell) => (cell.Icon.Look != null && cell.BG.Look != null ? "grey" : "") + (cell.LvText.Live ? cell.LvText.Value : "");
}
