/*
 * Checks how a price row becomes a list of items, how it is tested against what the player owns,
 * and how it is paid. The constructor lends a made-up row under key 1, which the base class
 * removes after each test. Tests set the stock first, then ask or pay, and read the tips and the
 * document to see what happened.
 */
namespace Client.Tests;

public sealed class CostTests : DocumentTest
{
    const int Price = 1, Gold = ItemTools.ID_Gold, Diamond = ItemTools.ID_Diamond, Screw = 44001;

    string tips = "untouched";

    /// <summary>
    /// Gold stands twice and must sum to 200, while the diamonds with amount 0 and the entry with
    /// ID 0 must vanish.
    /// </summary>
    public CostTests() => Lend(Price, new CostData { IDArray = [Gold, Diamond, Screw, Gold, 0], NumArray = [100, 0, 5, 100, 3] });

    [Fact]
    public void ARowSumsUpForEachItemWithoutItsEmptyEntries() => Assert.Equal("3000x200 44001x5", Listed(CostTool.CostToList(Price)));

    [Fact]
    public void ExactlyEnoughPaysDownToNothingWithTheGoldOfTheMachine()
    {
        // The purse and the machine's cache are counted together: 150 + 50 meets the 200 exactly.
        DataModule.Gold = 150;
        DataModule.GoldCache = 50;
        Some.Items(Screw, 5);
        Assert.True(CostTool.CostCanAfford(Price, ref tips));

        CostTool.PayCost(Price);

        Assert.Equal(("", 0, 0), (tips, (int)DataModule.Gold, DataModule.GetItem(Screw)));
    }

    [Fact]
    public void OneLackingItemIsNamedAndColoredAndNothingIsPaid()
    {
        LocalModule.Instance.InitSaveLanguage();
        DataModule.Gold = 200;
        Some.Items(Screw, 4);

        // Paying is all or nothing: one missing screw also keeps the gold where it is.
        CostTool.PayCost(Price);

        Assert.Equal((200, 4), ((int)DataModule.Gold, DataModule.GetItem(Screw)));
        Assert.False(CostTool.CostCanAfford(Price, ref tips));
        Assert.Equal("Not enough: " + LocalModule.Local("item_screw"), tips);
        Assert.Equal("""<sprite name="icon_gold">200<sprite name="icon_screw"><color=#E5484D>5</color>""", CostTool.CostString(Price));
    }

    /// <summary>
    /// Each price asks for 200 gold, so 399 covers either one alone but not both.
    /// </summary>
    [Theory]
    [InlineData(399, false)]
    [InlineData(400, true)]
    public void SeveralPricesMustBeAffordableTogether(int gold, bool affordable)
    {
        DataModule.Gold = gold;
        Some.Items(Screw, 10);
        Assert.Equal(affordable, CostTool.CostCanAfford([Price, Price], ref tips));
    }

    [Fact]
    public void NoPriceAtAllIsNotAffordable()
    {
        Assert.False(CostTool.CostCanAfford(0, ref tips));
        Assert.False(CostTool.CostCanAfford(new List<int>(), ref tips));
        Assert.Equal(("untouched", ""), (tips, CostTool.CostString(0)));
    }

    [Theory]
    [InlineData(Diamond, NoticeEnum.DIAMOND)]
    [InlineData(ItemTools.ID_Egg, NoticeEnum.EGG)]
    [InlineData(ItemTools.ID_Dust, NoticeEnum.DUST)]
    [InlineData(5000, NoticeEnum.BATTERY)]
    public void TheScreensHearOfEveryCurrencyThatWasPaid(int item, NoticeEnum notice)
    {
        Some.Items(item, 9);
        // Flushes the notices caused by giving the items, so that only the payment is heard below.
        DataModule.ApplyValueChangedToUI();
        var heard = Hear(notice);

        CostTool.PayCost(new Dictionary<int, int> { [item] = 2 });
        DataModule.ApplyValueChangedToUI();

        Assert.Single(heard);
        Assert.Equal(7, Core.Get(ItemTools.KindOf(item)!.KeyPath, 0));
    }
}
