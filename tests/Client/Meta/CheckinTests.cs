/*
 * Plays the daily check-in through its window and checks diamonds, row states and red points. Each
 * test starts a game and claims by a tap on a row or through CheckinActions; PassMidnight moves
 * the clock where a new cup is due. Where a test goes on after a claim, it first shuts the reward
 * window with CloseRewards. Row finds the list entry that is read or pressed.
 */
namespace Client.Tests;

public sealed class CheckinTests : MetaTest
{
    static int Waiting => RedModule.Instance.GetRedNum(CheckinModule.RedPath);

    [Fact]
    public void TheFirstCupComesByItselfPaysOnceAndTheSecondIsPouredAtMidnight()
    {
        game = Game.Launch().LetCheckinCome().Play("new");
        var window = game.Window<CheckinFrame>();
        int diamonds = DataModule.Diamond;
        // The one-second delay keeps the tapped claim under way while Claim asks for the same cup,
        // so a double payment would show in the diamonds.
        game.Server.Spoil("user/setmany", Faults.Late(1));

        game.Tap(Row(window, 0).getbtn);
        CheckinActions.Claim(0, "again");
        CloseRewards();
        Assert.Equal((diamonds + DiamondsIn(CheckinData.Get(0).DropID), 0), (DataModule.Diamond, Waiting));
        Assert.True(Row(window, 0).Got.Active && Row(window, 1).NotRealy.Active);

        PassMidnight();
        Assert.Equal((true, 1), (Row(window, 1).Ready.Active, Waiting));
        Tap(window.close);
        ZovFrame.TurnFrame(FrameEnum.HomeUI);
        game.Run(1);
        Assert.False(game.Shows(FrameEnum.CheckinFrame));
    }

    [Fact]
    public void MidnightLightsTheRedPointsOfANewCupAndANewGiftOnTheHomePage()
    {
        game = Game.Home();
        Image[] dots = [.. ((Button[])[Home.checkinbtn, Home.storebtn]).Select(key => key.Node.GetBelow<Redpoint>()!.Node.Get<Image>()!)];
        CheckinActions.Claim(0, "test");
        CloseRewards();
        StoreActions.Complete(StoreData.All.First(row => row.CostType == StoreModule.FREE_TAG).storeIndex);
        CloseRewards();
        Assert.Equal([false, false], dots.Select(dot => dot.Enabled));

        PassMidnight();

        Assert.Equal([true, true], dots.Select(dot => dot.Enabled));
    }

    [Fact]
    public void TheListScrollsPastClaimedDaysAndTheLastDayTakesTheKeyOffTheHomePage()
    {
        game = Game.Home();
        Some.Change(() =>
        {
            // With cups 0, 1 and 3 taken, the first free one is 2, so the list opens two rows
            // down. Taking 6 as well leaves 2, 4 and 5, hence 3 waiting.
            CoreDataModule.Instance.Set(DataModule.Key_LoginDays, 7);
            foreach (int day in (int[])[0, 1, 3]) CoreDataModule.Instance.Set(DataModule.Key_CheckinN + day, 1);
        });
        var window = game.Enter<CheckinFrame>(Home.checkinbtn);
        game.Run(0.5f);
        Assert.Equal(2 * CheckinItem.Height, window.Days.Offset, 1f);

        window.Days.Offset = window.Days.Range;
        Tap(Row(window, 6).getbtn);

        Assert.Equal((false, 3), (Home.checkinbtn.Node.Active, Waiting));
    }

    /// <summary>
    /// Inactive children are skipped, so day counts the visible rows from zero.
    /// </summary>
    static CheckinItem Row(CheckinFrame window, int day) => window.content.Children.Where(row => row.Active).ElementAt(day).Get<CheckinItem>()!;
}
