/*
 * Grants an equipment piece that the player already owns and expects the material of its
 * RepeatDropID in its place, whichever way it comes. One theory covers five sources: three have a
 * table row pointed at the piece for a moment, two take a handmade Grant. The material held before
 * and after must differ by exactly the drop's value.
 */
namespace Client.Tests;

public sealed class DoublePieceTests : MetaTest
{
    const int Amends = 55;

    [Theory]
    [InlineData("store")]
    [InlineData("gift")]
    [InlineData("checkin")]
    [InlineData("mail")]
    [InlineData("season")]
    public void APieceThatIsOwnedAlreadyBecomesItsMaterial(string source)
    {
        game = Game.Home();
        var piece = EquipData.All.First();
        var material = ItemTools.GetDrops(piece.RepeatDropID)[0];
        Some.Change(() => DataModule.SetEquip(piece.EquipID, 1));
        var before = ItemModule.Held(material.ID);
        var gift = GiftData.All.First();

        switch (source)
        {
            case "store": Planting(ref StoreData.Get(Amends).GetValue, () => StoreModule.Instance.BuyItem(Amends)); break;
            case "gift": Planting(ref gift.DropID, () => StoreActions.Redeem(gift.GiftID)); break;
            case "checkin": Planting(ref CheckinData.Get(0).DropID, () => CheckinActions.Claim(0, "test")); break;
            case "mail": Take($$"""{"letters":[{"MailID":9,"DropID":{{piece.EquipID}},"DropNum":1}]}"""); break;
            case "season": Take($$"""{"SeasonRewards":[{{piece.EquipID}}],"SeasonRewardsNum":[1]}"""); break;
        }

        Assert.Equal(before + material.Value, ItemModule.Held(material.ID));

        void Take(string goods) => Some.Change(() => new Grant(1, source, 0, Json.Parse(goods)).Take());

        // The row belongs to a static table that outlives this test, so its own drop is put back
        // even when the claim throws.
        void Planting(ref Xint drop, Action claim)
        {
            var own = drop;
            drop = piece.EquipID;
            try { claim(); }
            finally { drop = own; }
        }
    }
}
