/*
 * Checks when a play behind the Curtain pays its reward, and how long offers are barred
 * afterwards. Ask goes through AdModule and writes down which callback came; game.Run then lets
 * the play go on. The list is compared whole, so a reward that comes twice, late or in the wrong
 * order fails the test.
 */
namespace Client.Tests;

public sealed class TheatreTests
{
    /// <summary>
    /// xUnit creates the class anew for each test, so the list starts empty.
    /// </summary>
    readonly List<string> heard = [];

    [Fact]
    public void APlayWatchedToItsEndPaysOnceAndIsHeardAlone()
    {
        using var game = Game.Start();
        NoticeTool.RegisterNotice(NoticeEnum.UPDATE_DAILYTASK, (_, task) => heard.Add($"task {task[0]}"));

        Ask(AdReason.Store);
        game.Run(15);
        Assert.Equal(["task 15", "task 30"], heard);
        Assert.True(AudioModule.Instance.PlayingAd);

        game.Run(5);
        // The play has had its 20 seconds by now, so this is a second report of success and must
        // not add another "Store".
        AdModule.Instance.Callback(AdEvent.onShowSuccess, "");
        Assert.Equal(["task 15", "task 30", "Store"], heard);
        Assert.False(AudioModule.Instance.PlayingAd);
        Assert.Null(game.Stage.Root.GetBelow<Curtain>());
    }

    [Fact]
    public void APlayThatIsLeftPaysNothingNotEvenWithTheNextOne()
    {
        using var game = Game.Start();
        Ask(AdReason.Store);
        game.Run(5);
        // Even a point near the corner hits the curtain, so no tap gets through to the game behind
        // it.
        Assert.NotNull(game.Stage.Pointer.Hit(new(5, 5))?.Node.GetAbove<Curtain>());

        game.Tap(game.Stage.Root.GetBelow<Curtain>()!.Leave);
        Assert.False(AudioModule.Instance.PlayingAd);
        // Longer than the three minutes' wait, so the next request cannot be refused on that
        // account.
        game.Run(181);
        Ask(AdReason.Machine);
        game.Run(20);

        Assert.Equal(["Machine"], heard);
    }

    [Fact]
    public void AnOfferIsOffForThreeMinutesAfterAPlayAlsoAcrossANewStart()
    {
        using var game = Game.Start();
        Ask(AdReason.Store);
        game.Run(Curtain.Seconds + 0.1f);
        using var again = game.Reopen(after: TimeSpan.FromMinutes(2));
        // The second button was off before the wait began. The end of the wait must not switch it
        // on.
        var (offer, soldOut) = (new Button(), new Button { Interactable = false });
        foreach (var button in new[] { offer, soldOut }) new Node("offer", button, new AdShowCount { reason = AdReason.Machine }).Parent = again.Stage.Scene;

        // Two minutes and 50 seconds are still within the three minutes; the 10 seconds further
        // down complete them.
        again.Run(50);
        Ask(AdReason.Machine);
        Assert.Equal(["Store", "not ready"], heard);
        Assert.False(offer.Interactable);

        again.Run(10);
        Assert.Equal((true, false), (offer.Interactable, soldOut.Interactable));
    }

    /// <summary>
    /// The last row sets the clock back by two days: a play that seems to lie in the future must
    /// not bar the offer.
    /// </summary>
    [Theory]
    [InlineData(5.9, false)]
    [InlineData(6, true)]
    [InlineData(-48, true)]
    public void TheHarvestIsDoubledOnceInSixHours(double hours, bool ready)
    {
        using var game = Game.Start();
        Ask(AdReason.OfflineDouble);
        game.Run(20);

        using var again = game.Reopen(after: TimeSpan.FromHours(hours));

        Assert.Equal((ready, true), (AdModule.Instance.ReadyReward(AdReason.OfflineDouble), AdModule.Instance.ReadyReward(AdReason.Store)));
    }

    [Fact]
    public void ASecondTapDuringAPlayCannotTakeItsReward()
    {
        using var game = Game.Start();

        Ask(AdReason.Store);
        Ask(AdReason.Machine);
        // Time enough for two plays in a row, so a second one that had merely been queued would
        // show in the list.
        game.Run(40);

        Assert.Equal(["not ready", "Store"], heard);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void InAQuietMonthOrWithTheTheatreClosedEveryOfferPaysAtOnce(bool quietMonth)
    {
        using var game = Game.Start();
        if (quietMonth) DataModule.SkipAdTime = TimeModule.Instance.Days;
        else PuppetTheatre.Instance.Enabled = false;

        // No game time passes between these calls and the check, so both must pay before they
        // return, and the first must not bar the second.
        Ask(AdReason.Store);
        Ask(AdReason.Machine);

        Assert.Equal(["Store", "Machine"], heard);
    }

    /// <summary>
    /// Writes the reason that the callback hands back, not the one asked for, so a reward paid for
    /// the wrong play is noticed.
    /// </summary>
    void Ask(AdReason reason) => AdModule.Instance.CheckAndShow(reason, "", (paid, _) => heard.Add($"{paid}"), () => heard.Add("not ready"));
}
