/*
 * Runs one rule over the ways a piece can reach the player: a Sword already owned must turn into
 * its repeat drop and keep its level. Sources maps a name to an action that gives one Sword, Names
 * feeds the keys to the theory, and the test compares level and Rivets after the action has
 * settled.
 */
namespace Client.Tests;

public sealed class DoubleTests : EquipmentTest
{
    const int Tin = 2101, FineParcel = 43002, Code = 1, FreeInTheStore = 10;

    /// <summary>Each is made to give one sword.</summary>
    static readonly Dictionary<string, Action<Game>> Sources = new()
    {
        ["a box"] = _ => From(BoxData.Get(Tin).dropID, () => BagActions.Open(Tin, 1)),
        ["a parcel"] = _ => BagActions.Choose(Sword, FineParcel),
        ["a code"] = _ => From(GiftData.Get(Code).DropID, () => StoreActions.Redeem(Code)),
        ["the store"] = _ => From(StoreData.Get(FreeInTheStore).GetValue, () => StoreActions.Complete(FreeInTheStore)),
        ["the check-in"] = _ => From(CheckinData.Get(0).DropID, () => CheckinActions.Claim(0, "test")),
        ["a letter"] = _ => Some.Change(() => MailModule.Instance.ReadMails([new() { DropID = Sword, DropNum = 1 }])),
        ["the wheel"] = _ =>
        {
            // Each prize of the season becomes one Sword, so the result does not hang on where the
            // wheel stops. Init comes after the planting so that the draw works with the changed
            // row.
            Planted.Row(LuckyDrawAward.Get(LuckyDrawModule.Instance.Season.OrdinaryReward), row =>
            {
                row.RewardID = [.. row.RewardID.Select(_ => (Xint)Sword)];
                row.RewardNum = [.. row.RewardNum.Select(_ => (Xint)1)];
            });
            LuckyDrawModule.Instance.Init();
            LuckyDrawModule.Instance.Draw(1, null, null);
        },
        ["many spins"] = _ =>
        {
            // The reward for many spins has to be marked as available before it can be claimed.
            LuckyDrawModule.Instance.SetAccumulationDatas([(int)LuckyDrawAccumulationState.AVAILIBLE]);
            WheelActions.Claim(Sword, count: 1, index: 0);
        },
        ["a draw"] = _ => From(DrawIndex.AdPiece, DrawActions.EquipmentForPlay),
        ["a task"] = _ => Some.Change(() => ItemModule.Give([new(Sword, 1)])),
        ["a new rank"] = _ => Some.Change(() => new Grant(1, "rankup", 0, Json.From(new RankUp())).Take()),
        ["a won level"] = game => From(FightBuild.DownFloor(DataModule.MainLv).DropID, () =>
        {
            game.StartFight();
            game.Win();
        }),
    };

    public static TheoryData<string> Names => [.. Sources.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void APieceThatIsOwnedAlreadyBecomesMaterialWhereverItComesFrom(string source)
    {
        Drops(EquipData.Get(Sword).RepeatDropID, (Rivet, 3));
        Some.Piece(Sword, 5);
        // The box and the parcel are spent by two of the sources; the others leave them alone.
        Hold(Tin, 1);
        Hold(FineParcel, 1);

        Sources[source](game);
        game.Settle();

        Assert.Equal((5, 3), (DataModule.GetEquip(Sword), DataModule.GetItem(Rivet)));
    }

    /// <summary>
    /// The drop must be planted before take runs, since take is what unfolds it.
    /// </summary>
    static void From(int drop, Action take)
    {
        Drops(drop, (Sword, 1));
        take();
    }

    sealed class RankUp
    {
        public int[] RankRewards = [Sword], RankRewardsNum = [1];
    }
}
