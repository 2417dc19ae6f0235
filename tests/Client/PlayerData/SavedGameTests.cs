/*
 * Plays a whole game to show that a reward whose upload was refused is kept locally and sent
 * later.
 */
namespace Client.Tests;

public sealed class SavedGameTests
{
    [Fact]
    public void ARewardWhoseUploadWasRefusedReachesTheServerWithTheNextMinuteOfPlay()
    {
        using var game = Game.Start();
        game.Server.Spoil("user/setmany", Faults.Result(-100));
        EventModule.Instance.InOneUpload(() => ItemModule.Instance.GetDrop([new(600203, 1), new(41011, 1), new(44001, 5), new(ItemTools.ID_Gold, 900)]));
        game.Settle();
        Assert.NotEmpty(CoreDataModule.Instance.DirtyKeys);
        var power = DataModule.Power;

        // Long enough for the next upload of play time, which takes the waiting keys along.
        game.Run(75);
        using var again = game.Reopen();

        Assert.Equal([6001, 6002], DataModule.GetHeroDataDic().Values.Select(hero => hero.c));
        Assert.Equal((1, 5, 900, power), (DataModule.GetEquip(41011), DataModule.GetItem(44001), (int)DataModule.Gold, DataModule.Power));
    }
}
