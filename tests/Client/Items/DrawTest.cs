/*
 * Gives draw tests their starting purse, the way to the hero and equipment pages, and short
 * readings of prices, counters and uploads. HeroPage must have been opened before Page is used,
 * because Page casts whatever window is in front.
 */
namespace Client.Tests;

/// <summary>A player with diamonds to spare, on his way to the draw page.</summary>
public abstract class DrawTest : EquipmentTest
{
    protected const int Purse = 5000, Snow = 6016, DustCard = 6901;
    protected const string Draws = "user/card/draw";

    protected DrawTest()
    {
        // The purse is uploaded and settled before the server's memory is cleared, so UploadCount
        // starts at zero.
        EventModule.Instance.InOneUpload(() => DataModule.Diamond = Purse);
        game.Settle();
        game.Server.Heard.Clear();
    }

    protected static LotteryFrame Page => (LotteryFrame)ZovFrameManager.Instance!.FFrame!;

    protected int UploadCount => game.Server.Paths.Count(path => path == Uploads);

    protected static int Counted(int task) => DataModule.GetRealCountTask(task)!.C;

    protected static int Price(string cost) => CostData.Get(Con.Int(cost)).NumArray[0];

    protected static void UseTheFreeDraw() => Some.Change(() => TimeLeftCountModule.Instance.Use(ConfigInGame.Lottery_One_Free_Daily_ID));

    protected static void Count(int task, int count) => Some.Change(() => CountTaskModule.Instance.Add([task], count));

    protected LotteryHero HeroPage()
    {
        Press(ZovFrameManager.Instance!.bottom!.StoreTog);
        return Page.LotteryHero;
    }

    protected LotteryEquip GearPage()
    {
        // The equipment tab is part of the draw page, so that page has to be opened first.
        HeroPage();
        Press(Page.EquipTog);
        return Page.LotteryEquip;
    }

    protected void Press(Component key, float seconds = 1)
    {
        game.Tap(key);
        game.Run(seconds);
    }

    /// <summary>Closes one introduction after the other, and says how many there were.</summary>
    protected int MeetNewHeroes()
    {
        int met = 0;
        // Press lets a second pass after each tap, time for the next introduction to appear before
        // the condition looks again.
        for (; game.Shows(FrameEnum.HeroNewShowFrame); met++) Press(game.Window<HeroNewShowFrame>().OkBtn);
        return met;
    }
}
