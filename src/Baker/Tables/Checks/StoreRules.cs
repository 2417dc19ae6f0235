/*
 * Checks the products of the store, the gift codes and the steps of the growth fund. Check first
 * holds fast the products that need a certain shape, then the order and the ids of all, and
 * Product goes through the columns of a single one. There GotType and CostType decide how GetValue
 * and Cost are to be read, so a new kind of either needs a rule of its own beside its name.
 */
using ZovGame;

namespace Baker.Tables.Checks;

/// <summary>The store, gift codes and the growth fund.</summary>
sealed class StoreRules(Content content) : RewardRules(content)
{
    protected override void Check()
    {
        Named<StoreData>([55]);
        Named<StoreData>([ConfigInGame.StoreRedpointStoreID], gift => Link<EverydayCountData>(gift.DailyMaxKey));
        Named<StoreData>([49], growthFund => Is(growthFund.ItemID, "growth_fund1"));
        Named<StoreData>([16, 49, 50], pack => AtLeast(pack.AccountMax, 1));
        Named<StoreData>([17, 51], formerPrice => Expect(formerPrice.Page < 0 && formerPrice.ItemID != "", "a former price has a product id and no page"));
        ExpectOf<StoreData>(Rows<StoreData>().Select(product => product.Page.Value).ToHashSet().IsSupersetOf([0, 2]),
            "must fill the pages 0 and 2, to which a shortage leads");
        // Rows must stand in the order of their storeIndex, with no number used twice.
        Neighbours<StoreData>((above, product) => AtLeast(product.storeIndex, above.storeIndex + 1));
        // Products that are not sold for money all have an empty id, so null takes its place and
        // they don't clash.
        Unique<StoreData>(product => product.ItemID == "" ? null : product.ItemID);
        Each<StoreData>(Product);

        Unique<GiftData>(gift => gift.text);
        Each<GiftData>(gift =>
        {
            Shaped(gift.text, @"\S+");
            Reward(gift.DropID);
        });

        Numbered<FundFrameData>();
        Neighbours<FundFrameData>((above, step) => AtLeast(step.NeedLevel, above.NeedLevel + 1));
        Each<FundFrameData>(step =>
        {
            // The four towers count together: with 100 floors in the plain one the limit is 400.
            // This leans on StageRules, which demands the same number of floors in all four.
            Within(step.NeedLevel, 0, 4 * Count<DustFightData>());
            Expect(Plain(step.FreeRewardID).All(id => id is 0 or Diamonds), "the fund pays diamonds whatever it shows");
            Expect(Plain(step.PaymentRewardID).All(id => id is 0 or Diamonds), "the fund pays diamonds whatever it shows");
            Length(step.FreeRewardNum, step.FreeRewardID.Length);
            Length(step.PaymentRewardNum, step.PaymentRewardID.Length);
        });
    }

    void Product(StoreData product)
    {
        Text(product.Title);
        Text(product.Description);
        Text(product.FirstRechargeDescription);
        Text(product.QuickPayItemName);
        if (product.Page >= 0) Link<StorePageData>(product.Page);
        MayLink<EverydayCountData>(product.DailyMaxKey);
        OneOf(product.GotType, ["drop", "skipads", "fund"]);
        // GetValue is a reward's id for "drop" alone; for the other kinds it is not checked here.
        if (product.GotType == "drop") Reward(product.GetValue);
        MayReward(product.FirstRechargeExtraDrop);
        OneOf(product.CostType, ["free", "money", "ad", "costid"]);
        if (product.CostType == "costid") Link<CostData>(product.Cost);
        // Reads as (ItemID != "") == (CostType == "money"), so it works both ways: a price in
        // money without an id fails, and so does an id on something free.
        Expect(product.ItemID != "" == (product.CostType == "money"), "what costs money has a product id, and nothing else has");
        Expect(!product.FirstRechargeEffect.Value, "we put no pressure on a first purchase");
        Expect(!product.TotalFirstChargeEffect.Value, "we put no pressure on a first purchase");
        if (product.CostType == "money" && product.Cost != 0)
            Expect(English(product.Description).Contains("Test purchase"), "must say \"Test purchase\": no money is taken");
    }
}
