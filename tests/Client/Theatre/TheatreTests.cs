/*
 * Checks the rewarded plays that AdModule stages, from the request to the payout, in a complete
 * game driven by a simulated clock. Each test starts a game, requests a play through Ask and lets
 * time pass with game.Run, while both callbacks write into the shared list heard. Comparing that
 * whole list shows what was paid, in which order and that nothing else was. The remaining tests
 * look at the sounds, the cue times and the pixels of the plays.
 */
namespace Client.Tests;

public sealed class TheatreTests
{
    readonly List<string> heard = [];

    [Fact]
    public void APlayWatchedToItsEndPaysOnceAndIsHeardAlone()
    {
        using var game = Game.Start();
        // Task progress goes into the same list as the reward, so the assertions also check their
        // order.
        NoticeTool.RegisterNotice(NoticeEnum.UPDATE_DAILYTASK, (_, task) => heard.Add($"task {task[0]}"));

        Ask(AdReason.Store);
        game.Run(15);
        Assert.Equal(["task 15", "task 30"], heard);
        Assert.True(AudioModule.Instance.PlayingAd);

        game.Run(5);
        // Twenty seconds are enough for a play to pay, so this extra report of success comes after
        // the reward and must not add a second "Store".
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
        // A hit close to the corner already belongs to the curtain, so taps do not reach the game
        // behind it.
        Assert.NotNull(game.Stage.Pointer.Hit(new(5, 5))?.Node.GetAbove<Curtain>());

        game.Tap(game.Stage.Root.GetBelow<Curtain>()!.Leave);
        Assert.False(AudioModule.Instance.PlayingAd);
        Ask(AdReason.Machine);
        game.Run(20);

        // "Store" must be missing here: leaving drops its callback instead of keeping it for the
        // next success.
        Assert.Equal(["Machine"], heard);
    }

    [Theory]
    [InlineData(AdReason.Store)]
    [InlineData(AdReason.OfflineDouble)]
    public void OnePlayCanFollowAnotherAtOnce(AdReason reason)
    {
        using var game = Game.Start();

        for (int play = 0; play < 2; play++)
        {
            Ask(reason);
            game.Run(Curtain.Seconds + 0.1f);
        }

        Assert.Equal([$"{reason}", $"{reason}"], heard);
    }

    [Fact]
    public void ASecondTapDuringAPlayCannotTakeItsReward()
    {
        using var game = Game.Start();

        Ask(AdReason.Store);
        Ask(AdReason.Machine);
        // Forty seconds would do for two plays in a row, so a second request that was merely
        // queued would show up as well.
        game.Run(40);

        Assert.Equal(["Store"], heard);
    }

    [Fact]
    public void TheRewardOfAFailedPlayStaysPendingAndIsPaidOnce()
    {
        using var game = Game.Start();
        Ask(AdReason.Store);

        // A failure keeps the callback waiting. The first success uses it up and the second finds
        // nothing to pay.
        AdModule.Instance.Callback(AdEvent.onShowFailed, "");
        Assert.Empty(heard);
        AdModule.Instance.Callback(AdEvent.onShowSuccess, "");
        AdModule.Instance.Callback(AdEvent.onShowSuccess, "");

        Assert.Equal(["Store"], heard);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void InAQuietMonthOrWithTheTheatreClosedEveryOfferPaysAtOnce(bool quietMonth)
    {
        using var game = Game.Start();
        if (quietMonth) Some.Change(() => DataModule.SkipAdTime = TimeModule.Instance.Days);
        else PuppetTheatre.Instance.Enabled = false;

        // No time runs after these requests, so both rewards must be paid within the calls
        // themselves.
        Ask(AdReason.Store);
        Ask(AdReason.Machine);

        Assert.Equal(["Store", "Machine"], heard);
    }

    [Fact]
    public void ThePlaysTakeTurnsAlsoAcrossANewStartAndNoneMissesAPropOrASound()
    {
        var game = Game.Start();
        List<string> complaints = [];
        HashSet<string> performances = [];
        void Complain(LogLevel level, string line) => complaints.AddRange(level == LogLevel.Warning ? [line] : []);
        Log.Written += Complain;
        try
        {
            foreach (var _ in Repertoire.All)
            {
                game.Heard.Clear();
                // Reopen replaces the game at the end of each round, so this subscription and the
                // debug switch are set again every time.
                game.Stage.Assets.Missed += (_, path) => complaints.Add(path);
                Log.DebugEnabled = true;
                Ask(AdReason.Store);
                game.Run(Curtain.Seconds - 0.1f);
                // The sounds in their order identify a play. The final count equals the repertoire
                // only if every round performed a different one.
                performances.Add(string.Join(' ', game.Heard));
                game = game.Reopen();
            }
        }
        finally
        {
            Log.Written -= Complain;
            game.Dispose();
        }

        Assert.Empty(complaints);
        Assert.Equal(Repertoire.All.Length, performances.Count);
    }

    [Fact]
    public void EveryScriptIsInOrderAndOverBeforeTheBow() => Assert.All(Repertoire.All, play =>
    {
        // With the end appended, one comparison with the sorted copy shows that the cues ascend
        // and that none comes after the end. Equal times pass.
        float[] seconds = [.. play.Cues.Select(cue => cue.At), PlayDirector.Ends];
        Assert.Equal(seconds.Order(), seconds);
    });

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void APlayIsHeardWhileTheGameIsSilentButHeedsThePlayersSwitches(bool sounds, bool music)
    {
        using var game = Game.Start();
        AudioModule.Instance.Audio = sounds;
        AudioModule.Instance.Music = music;
        // Drops whatever the start has played, so that only the play's own sounds and music are
        // counted.
        game.Heard.Clear();

        Ask(AdReason.Store);
        game.Run(Curtain.Seconds - 1);

        Assert.Equal((sounds, music), (game.Heard.Any(name => !name.Contains("bgm_")), game.Heard.Any(name => name.Contains("bgm_"))));
    }

    [Fact]
    public void APlayLooksTheSameWhileTheGameBehindItIsPausedOrSpedUp()
    {
        Assert.Equal(StageAt(speed: 1), StageAt(speed: 0));
        Assert.Equal(StageAt(speed: 1), StageAt(speed: 2));

        byte[] StageAt(float speed)
        {
            using var game = Game.Start();
            game.Stage.Clock.Scale = speed;
            Ask(AdReason.Store);
            game.Run(3.7f);
            using var pixels = game.Pixels();
            using var opening = new SkiaSharp.SKBitmap();
            // Only this section has to be equal: of a picture of 540 by 960 it takes 135 to 405
            // across and 288 to 576 down.
            pixels.ExtractSubset(opening, SkiaSharp.SKRectI.Create(pixels.Width / 4, pixels.Height * 3 / 10, pixels.Width / 2, pixels.Height * 3 / 10));
            // A subset shares the memory and row length of the whole picture. The copy packs it,
            // so Bytes holds no pixels from beside the section.
            using var copy = opening.Copy();
            return copy.Bytes;
        }
    }

    /// <summary>
    /// A refusal is written down too, as "not ready", so an unexpected one fails every comparison
    /// of the list.
    /// </summary>
    void Ask(AdReason reason) => AdModule.Instance.CheckAndShow(reason, "", (paid, _) => heard.Add($"{paid}"), () => heard.Add("not ready"));
}
