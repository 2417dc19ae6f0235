/*
 * Cuts the game off in the middle of a deed, starts it again from the same preferences file and
 * checks that both sides of the deed agree. The constructor plays as "veteran" and settles, so a
 * test begins with nothing unsent. Faults on the upload keep a deed from the server until Kill.
 * Kill replaces the game field, and the static modules then speak for the restarted game, so
 * values from before must be held in locals.
 */
using static ZovGame.ConfigInGame;

namespace Client.Tests;

/// <summary>The process vanishes without a quit. A deed may be undone by that, but never by half.</summary>
public sealed class KillTests : IDisposable
{
    readonly Folder folder = new();
    Game game;

    public KillTests()
    {
        game = Game.Launch(preferences: new(Preferences)).Play("veteran");
        EventModule.Instance.SyncData();
        game.Settle();
    }

    string Preferences => folder.File("preferences.json");

    public void Dispose()
    {
        // The game goes first, since it may still write into the folder that is deleted next.
        game.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void ATowerFloorThatCountsIsPaid()
    {
        game.SetOut(Outing.ToTower(default));
        game.Server.Spoil("user/setmany", Faults.Late(8));
        // The condition also acts: it fells the enemies at each look until the floor counts as
        // paid. The upload, held back for 8 seconds, is still unanswered at the kill.
        game.RunUntil(() =>
        {
            Fights.Fell(CreatureType.enimy);
            return DataModule.GetPaidFloor(TaskType.Task_Dust) == 1;
        });
        game.Run(0.2f);

        Kill();

        // Compares the two counters and not a number: floor and pay may both be kept or both be
        // lost.
        Assert.Equal(DataModule.GetPaidFloor(TaskType.Task_Dust), DataModule.GetSpTaskLv(TaskType.Task_Dust));
    }

    [Fact]
    public void TheFreeBatteryIsNotUsedUpWithoutBeingGiven()
    {
        int batteries = DataModule.Battery;
        EventModule.Instance.HandleEvent(EventEnum.BATTERY_GIFT);

        Kill();

        // No frame runs between gift and kill, and still both the used count and the battery must
        // be there.
        Assert.Equal(1, TimeLeftCountModule.Instance.UsedCount(BatteryGift.DailyCounter));
        Assert.True(DataModule.Battery > batteries);
    }

    [Fact]
    public void APriceThatOvertakesARefusedUploadBringsItsGoodsAlong()
    {
        var (diamonds, dust) = (DataModule.Diamond, DataModule.Dust);
        // The first change is refused whole. If the second price arrived alone, 20 diamonds would
        // be gone without the dust.
        game.Server.Spoil("user/setmany", Faults.Status(500));
        EventModule.Instance.InOneUpload(() => (DataModule.Diamond, DataModule.Dust) = (diamonds - 10, dust + 1));
        EventModule.Instance.InOneUpload(() => DataModule.Diamond -= 10);
        game.Run(0.2f);

        Kill();

        Assert.Equal((diamonds - 20, dust + 1), (DataModule.Diamond, DataModule.Dust));
    }

    [Fact]
    public void ARefusedPriceIsNotPaidAgainWhenARewardHasMadeUpForIt()
    {
        int dust = DataModule.Dust;
        game.Server.Spoil("user/setmany", Faults.Status(500));
        EventModule.Instance.InOneUpload(() => DataModule.Dust -= 50);
        game.Run(0.2f);
        // Minus 50 and plus 50 cancel out. A refused price that was kept and applied again after
        // the kill would leave 50 too few.
        EventModule.Instance.InOneUpload(() => DataModule.Dust += 50);

        Kill();

        Assert.Equal(dust, DataModule.Dust);
    }

    void Kill() => game = game.Kill(Preferences).Arrive();
}
