namespace Client.Tests;

public class CostTests : DocumentTest
{
    const int Price = 1, Gold = ItemTools.ID_Gold, Diamond = ItemTools.ID_Diamond, Screw = 44001;

    string tips = "untouched";

    public CostTests() => Lend(Price, new CostData { IDArray = [Gold, Diamond, Screw, Gold, 0], NumArray = [100, 0, 5, 100, 3] });

    [Fact]
    public void A_row_sums_up_for_each_item_without_its_empty_entries() => Assert.Equal("3000x200 44001x5", Listed(CostTool.CostToList(Price)));

    [Fact]
    public void Exactly_enough_pays_down_to_nothing_with_the_gold_of_the_machine()
    {
        DataModule.Gold = 150;
        DataModule.GoldCache = 50;
        Some.Items(Screw, 5);
        Assert.True(CostTool.CostCanAfford(Price, ref tips));

        CostTool.PayCost(Price);

        Assert.Equal(("", 0, 0), (tips, (int)DataModule.Gold, DataModule.GetItem(Screw)));
    }

    [Fact]
    public void One_lacking_item_is_named_and_coloured_and_nothing_is_paid()
    {
        LocalModule.Instance.InitSaveLanguage();
        DataModule.Gold = 200;
        Some.Items(Screw, 4);

        CostTool.PayCost(Price);

        Assert.Equal((200, 4), ((int)DataModule.Gold, DataModule.GetItem(Screw)));
        Assert.False(CostTool.CostCanAfford(Price, ref tips));
        Assert.Equal("Not enough: " + LocalModule.Local("item_screw"), tips);
        Assert.Equal("""<sprite name="icon_gold">200<sprite name="icon_screw"><color=#E5484D>5</color>""", CostTool.CostString(Price));
    }

    [Theory]
    [InlineData(399, false)]
    [InlineData(400, true)]
    public void Several_prices_must_be_affordable_together(int gold, bool affordable)
    {
        DataModule.Gold = gold;
        Some.Items(Screw, 10);
        Assert.Equal(affordable, CostTool.CostCanAfford([Price, Price], ref tips));
    }

    [Fact]
    public void No_price_at_all_is_not_affordable()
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
    public void The_screens_hear_of_every_currency_that_was_paid(int item, NoticeEnum notice)
    {
        Some.Items(item, 9);
        DataModule.ApplyValueChangedToUI();
        var heard = Hear(notice);

        CostTool.PayCost(new Dictionary<int, int> { [item] = 2 });
        DataModule.ApplyValueChangedToUI();

        Assert.Single(heard);
        Assert.Equal(7, Core.Get(ItemTools.KindOf(item)!.KeyPath, 0));
    }
}
